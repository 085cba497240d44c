/*
 * Builds the record, the bar of the free games and the bonus stage from which similar games start.
 * The total and the stage's result both show `goOn`, so a change to its picture or size reaches
 * both panels. Each function returns a new value for the game to change.
 */
#include "records/slots/chained.h"

#include "records/slots/selector.h"

namespace slots {

constexpr Art goOn = chainedButton("btn_continue", 154, 66);

SlotSpec chainedSlot(Name id, Money small) {
    // `small` governs the win field alone; cash and total count small amounts in steps of 10.
    SlotSpec game{.id = id,
                  .winFrame = {.outlined = false, .lit = false},
                  .payLineY = 150,
                  .counts = {.win = {.percent = 4, .from = 200, .small = small},
                             .cash = {.percent = 1, .from = 201, .small = 10},
                             .total = {.percent = 4, .from = 200, .small = 10}}};
    // `named` reads the record, so the id has to be set before.
    game.total = totalWin(named(game, "figures"), "totalwin");
    game.total.button = goOn;
    game.total.buttonAt = {243, 327};
    game.total.veil = 0.1;
    game.total.stays = game.total.fades = 0.6;
    return game;
}

FreeBar spinsLeftBar(Area games, Area win, unsigned colour) {
    return {.picture = {"bar_spinleft", 960, 98},
            .games = barDigits(games, 34, Side::Centre, colour),
            .win = barDigits(win, 34, Side::Centre, colour),
            .comesFrom = -10, .leavesTo = -10, .comesIn = 0.4, .leavesIn = 0.6};
}

RevealSpec chainedStage(Name font, std::vector<Cover> covers, std::vector<PrizeKind> prizes) {
    RevealSpec stage = usualStage(font, 3, std::move(covers), std::move(prizes));
    stage.result.button = goOn;
    stage.result.buttonAt = {233, 238};
    return stage;
}

}  // namespace slots
