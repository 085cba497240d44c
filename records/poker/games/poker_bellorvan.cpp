#include "records/poker/PokerSpec.h"
#include "records/skins/styles.h"

namespace poker {

const PokerSpec& poker_bellorvan() {
    using namespace styles;
    const auto row = [](int column, int line) { return Area{152. + 332 * column, 124. + 33 * line, 324, 32}; };
    static const PokerSpec spec{
        .id = "poker_bellorvan", .init = "initpoker",
        .steps = {{.action = "dealpoker", .lastCard = 5}},
        .draw = "drawpoker", .holds = true,
        .cards = {{140, 426}, {310, 426}, {480, 426}, {650, 426}, {820, 426}}, .cardScale = 1,
        .background = {"bellorvan_bg", 960, 570},
        .hanging = {{{"bell", 120, 128}, {74, 108}}, {{"bell", 120, 128}, {886, 108}}},
        .payTable = {.rows = {{318, 91, 324, 32},
                              row(0, 0), row(0, 1), row(0, 2), row(0, 3),
                              row(1, 0), row(1, 1), row(1, 2), row(1, 3)},
                     .names = 0xfff2d8, .amounts = 0xffd45c,
                     .figures = PayTableSpec::Figures{{152, 272, 250, 36}, {412, 267, 396, 46}}},
        .coins = {152, 306, 656, 259},
        .doubleBy = DoubleBy::pick,
        .bar = {.minus = {8, 570, 85, 65}, .stakeFrame = {98, 570, 200, 65}, .plus = {303, 570, 85, 65},
                .stake = {104, 570, 188, 65},
                .keys = {{ButtonAct::deal,     "deal",    START_BUTTON, rightKey},
                         {ButtonAct::draw,     "draw",    BLUE_BUTTON,  rightKey},
                         {ButtonAct::collect,  "collect", BLUE_BUTTON,  rightKey},
                         {ButtonAct::next,     "next",    DEAL_BUTTON,  rightKey},
                         {ButtonAct::confirm,  "confirm", DEAL_BUTTON,  rightKey},
                         {ButtonAct::doubleUp, "double",  AMBER_BUTTON, leftKey}}},
        .winSound = "Bellorvancard_win",
    };
    return spec;
}

}  // namespace poker
