#include "records/slots/chained.h"

namespace slots {

SlotSpec chainedSlot(Text id, Money small) {
    return {.id = id,
            .winFrame = {.outlined = false, .lit = false},
            .total = threeAmounts(),
            .payLineY = 150,
            .counts = {.win = {4, 200, small}, .cash = {1, 201, 10}, .total = {4, 200, 10}},
            .controls = {.stakeBack = false}};
}

FreeBar spinsLeftBar(Area games, Area win, unsigned colour) {
    return {.picture = {"bar_spinleft", 960, 98},
            .games = chainedFigures(games, 34, Side::Centre, colour),
            .win = chainedFigures(win, 34, Side::Centre, colour),
            .comesFrom = -10, .leavesTo = -10, .comesIn = 0.4, .leavesIn = 0.6};
}

TotalWinSpec threeAmounts() {
    TotalWinSpec panel{.frame = {"totalwin", 654, 368},
                       .button = chainedButton("btn_continue", 154, 66),
                       .buttonAt = {250, 274},
                       .game = chainedFigures({66, 96, 200, 50}, 40),
                       .feature = chainedFigures({359, 96, 200, 50}, 40),
                       .total = chainedFigures({177, 196, 300, 70}, 56, Side::Centre, 0xffea00),
                       .middle = {465, 280}};
    panel.veil = 0.1;
    panel.stays = panel.fades = 0.6;
    return panel;
}

RevealSpec chainedStage(Text font, std::vector<Cover> covers, std::vector<PrizeKind> prizes) {
    RevealSpec stage = usualStage(font, 3, std::move(covers), std::move(prizes));
    stage.result.button = threeAmounts().button;
    stage.result.buttonAt = {233, 238};
    return stage;
}

}  // namespace slots
