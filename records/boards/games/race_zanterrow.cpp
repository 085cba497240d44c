// Five-Frog Regatta: the board lies on the pond where the frogs race.
#include "records/boards/usualRaces.h"

namespace boards::race_zanterrow {

// Heights inside the bar count from here, so a change moves the jetty, the scores and the buttons
// together.
constexpr double barTop = 550;

static AmountField score(double frameX, double textX, Name caption) {
    return {{{"score", Media::Game, {202, 82}}, {frameX, barTop + 3}},
            {.key = caption, .at = {textX, barTop + 10, 210, 28}, .size = fontSize(20), .side = Side::Centre},
            {.at = {textX, barTop + 32, 210, 46}, .size = {35}, .side = Side::Centre, .font = "chineseFont"}};
}

static BoardButton button(ButtonAct act, Name label, Name picture, Area at) {
    // `at` is a copy, so one area can serve several buttons. A height of 8 becomes 558 on the
    // stage.
    at.y += barTop;
    return {.act = act, .label = label, .at = at, .sound = "", .picture = {picture, int(at.width), int(at.height), "2"}};
}

// The buttons for start, last result and new game share the area `right`, so only one of them can
// be of use at a time.
static BarSpec bar() {
    constexpr Area right{740, 3, 204, 82};
    BoardButton chip = button(ButtonAct::chip, "", "bet", {438, 8, 110, 71});
    chip.caption = {.at = {4, 3, 102, 70}, .size = {40}, .side = Side::Centre, .font = "frogbet_Num"};
    // The jetty begins 60 above the bar, at 490, and with its height of 150 it ends at 640, like
    // the pond's pictures.
    return {{{"jetty", Media::Game, {960, 150}}, {0, barTop - 60}}, score(20, 15, "win"), score(228, 224, "totalbets"),
            {chip, button(ButtonAct::clear, "clear", "clear", {554, 8, 180, 71}), button(ButtonAct::start, "start", "start", right),
             button(ButtonAct::lastResult, "lastresult", "last", right), button(ButtonAct::newGame, "newgame", "newgame", right)}};
}

BoardSpec spec() {
    // raceGame returns a whole board, and the lines below replace parts of it, so they must come
    // after this call.
    BoardSpec game = raceGame("race_zanterrow", {.form = {32, 25, 20, 14, 9}, .course = PondSpec{}},
                              {"", "", {155, 190, 126, 236}, {8, 138, 110, 46}, {11, 188, 104, 34}}, {131, 0}, 5);
    game.versions = {"5001002"};
    game.bar = bar();
    // The picture behind the board ends at 143 + 407 = 550, exactly where the bar begins.
    game.panel.pictures = {{{"bet_bg", Media::Game, {713, 407}}, {123, 143}}, {{"logo", Media::Game, {194, 112}}, {595, 70}}};
    game.panel.meter = {"b", {{"bonusBg", Media::Game, {180, 113}}, {145, 70}},
                        {.at = {170, 138, 130, 55}, .size = {31}, .side = Side::Centre, .font = "frogbonus_Num"}};
    game.panel.boardAway = {0, -570};
    game.panel.lastAway = {0, 570};
    game.panel.awaySeconds = 0;
    game.row.first = {295, 438};
    game.row.place = {103, 90};
    game.row.winner = {"row/#", 82, 76};
    game.row.kind = {"row/kind_#", 96, 24};
    game.sounds = {.open = "", .hold = "frog_bet_0#", .music = "", .win = "frog_win"};
    game.barColour = 0x5c3418;
    return game;
}

}  // namespace boards::race_zanterrow
