/*
 * Builds the starting values that games with separately turning cells share: the record, the pages
 * of rules and the total. Each function returns a new value, which a game then changes. A game
 * that assigns a nested struct such as `grid` as a whole loses the values set here and must repeat
 * those it still needs.
 */
#include "records/slots/cells.h"

namespace slots {

SlotSpec cellSlot(Name id) {
    const std::vector<int> boxes{4, 2, 6, 8, 1, 9, 7, 3, 5};
    return {.id = id,
            .grid = {.window = WindowFormat::codes, .sets = {}, .cells = true},
            .lines = {.count = 9, .picture = "line_#", .boxes = {boxes, boxes}, .frames = {.won = 2, .between = 0},
                      .shapes = nineShapes},
            .reel = {.step = 0.2, .gain = 10},
            .winFrame = {.outlined = false, .lit = false},
            .steps = {Step::awards, Step::beforeWins, Step::firstPass, Step::wins, Step::collect, Step::bonus,
                      Step::intro, Step::openFree, Step::fillTotal},
            .controls = {.idleAfterPrize = false},
            .cash = false};
}

GuideSpec cellGuide(Name page) {
    return {.page = page,
            .pages = 3,
            .back = {"btn_return", 160, 76, "_active"},
            .backward = {"btn_left", 69, 69, "_active"},
            .forward = {"btn_right", 69, 69, "_active"},
            .margin = 0,
            .gap = 0,
            .foot = 8};
}

TotalWinSpec cellTotal(Name font, Name frame, double middle) {
    TotalWinSpec total = totalOnly(font, frame);
    total.total.at.y = 115;
    total.total.size = {70};
    total.middle.y = middle;
    total.seconds = 2;
    total.pops = true;
    total.veil = 0;
    total.stays = 3;
    return total;
}

}  // namespace slots
