#include "records/poker/PokerSpec.h"
#include "records/skins/styles.h"

namespace poker {

const PokerSpec& poker_tangkas() {
    using namespace styles;
    const auto row = [](int column, int line) { return Area{40. + 316 * column, 104. + 43 * line, 310, 40}; };
    const auto light = [](int line) { return Area{716, 150. + 33 * line, 208, 32}; };
    static const PokerSpec spec{
        .id = "poker_tangkas", .init = "inittangkas",
        .versions = {"5001002"},
        .steps = {{.action = "dealtangkas", .lastCard = 3}, {.action = "dealtangkas", .lastCard = 5},
                  {.action = "dealtangkas", .lastCard = 6}, {.action = "drawtangkas", .lastCard = 7}},
        .draw = "drawtangkas", .holds = false,
        .cards = {{84, 398}, {216, 412}, {348, 398}, {480, 412}, {612, 398}, {744, 412}, {876, 398}}, .cardScale = .82,
        .background = {"tangkas_bg", 960, 570},
        .payTable = {.rows = {row(0, 0), row(0, 1), row(0, 2), row(0, 3), row(1, 0), row(1, 1), row(1, 2), row(1, 3)},
                     .names = 0x6cffdc, .amounts = 0xfff27a},
        .coins = {17, 297, 926, 268},
        .bonus = BonusSpec{.ful = {6, 570, 165, 65}, .title = {716, 93, 208, 30}, .rank = {716, 121, 208, 28},
                           .lights = {light(0), light(1), light(2), light(3)}},
        .doubleBy = DoubleBy::bigSmall,
        .bar = {.minus = {180, 570, 75, 65}, .stakeFrame = {180, 570, 335, 65}, .plus = {440, 570, 75, 65},
                .stake = {258, 570, 179, 65},
                .keys = {{ButtonAct::deal,     "deal",    START_BUTTON, rightKey},
                         {ButtonAct::collect,  "collect", BLUE_BUTTON,  rightKey},
                         {ButtonAct::next,     "next",    DEAL_BUTTON,  rightKey},
                         {ButtonAct::big,      "big",     BLUE_BUTTON,  rightKey},
                         {ButtonAct::draw,     "draw",    BLUE_BUTTON,  leftKey},
                         {ButtonAct::doubleUp, "double",  AMBER_BUTTON, leftKey},
                         {ButtonAct::small,    "small",   BLUE_BUTTON,  leftKey}}},
        .winSound = "card_win",
    };
    return spec;
}

}  // namespace poker
