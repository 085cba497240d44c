/*
 * Builds the parts that running-light records share: bet boxes, bar, meter and lamp places. A
 * record calls lightGame with its LightSpec, then changes the BoardSpec it gets back. ovalOf and
 * meterAt come earlier, while the record fills in that LightSpec; trackGame also uses themedBar
 * and meterAt for races.
 */
#include "records/boards/usualLights.h"

#include <cmath>
#include <numbers>

#include "records/skins/styles.h"

namespace boards {

namespace {

// The boxes have a column for each figure and a row for each colour. The side bets stand at the right.
std::vector<Box> lightBoxes(const LightSpec& light, const std::vector<Name>& sideNames) {
    constexpr double top = 307, room = 255, width = 182, gap = 5;
    std::vector<Box> boxes;
    const auto add = [&](Name id, Name name, Area at) {
        const double left = at.height > 100 ? 96 : 82, wide = at.width - left - 8, middle = at.height / 2;
        boxes.push_back({std::string(id), std::string(name), at, {left, middle - 34, wide, 32},
                         {left + 3, middle + 2, wide - 6, 28}});
    };
    // The rows share the same room, however many colours there are. Three colours give a pitch of
    // 85 and boxes 80 high; two give 127.5 and 122.5, which is over 100, so their text starts at
    // 96 instead of 82.
    const double pitch = room / double(light.colours.size());
    for (std::size_t row = 0; row < light.colours.size(); ++row)
        for (int figure = 1; figure <= figures; ++figure) {
            const std::string symbol = symbolOf(light.colours[row], figure);
            add(symbol, symbol, {8 + (width + gap) * (figure - 1), top + pitch * double(row), width, pitch - gap});
        }
    // Names match `sides` by position, unchecked, so a record with its own list must name each
    // side.
    for (std::size_t side = 0; side < std::size(sides); ++side)
        add(sides[side], sideNames[side], {766, top + room / 3 * double(side), 186, room / 3 - gap});
    return boxes;
}

AmountField amountAt(double x, Name caption) {
    return {{tables::amountFrame, {x, 570}, {190, 65}},
            {.key = caption, .at = {x, 568, 190, 33}, .size = fontSize(23), .side = Side::Centre},
            {.at = {x + 6, 593, 178, 45}, .size = {35}, .side = Side::Centre, .font = "chineseFont"}};
}

}  // namespace

BarSpec themedBar() {
    using namespace styles;
    // trackGame widens the first button, so the chip must stay at the front.
    return {{tables::cardBar, {0, 565}}, amountAt(5, "win"), amountAt(200, "totalbets"),
            {{ButtonAct::chip,       "",           {395, 570, 100, 65}, "btn_bet",        BLUE_BUTTON},
             {ButtonAct::automatic,  "auto",       {500, 570, 115, 65}, "btn_auto",       VIOLET_BUTTON, LIT_BUTTON},
             {ButtonAct::rebet,      "rebet",      {620, 570, 120, 65}, "btn_rebet",      BLUE_BUTTON},
             {ButtonAct::clear,      "clear",      {620, 570, 120, 65}, "btn_clearbet",   RED_BUTTON},
             {ButtonAct::start,      "start",      {745, 570, 210, 65}, "btn_confirm",    START_BUTTON},
             {ButtonAct::lastResult, "lastresult", {745, 570, 210, 65}, "btn_lastResult", BLUE_BUTTON},
             {ButtonAct::newGame,    "newgame",    {745, 570, 210, 65}, "btn_lastResult", DEAL_BUTTON}}};
}

BoardSpec lightGame(Name id, LightSpec light, std::vector<Name> sideNames) {
    // The initialisers run in order: lightBoxes must read `light` before `show` takes it over. The
    // meter is then read back from `show`.
    BoardSpec game{.id = id,
                   .requests = {"runlight", "initlight", "drawlight", "lastmatch"},
                   .boxes = lightBoxes(light, sideNames),
                   .bar = themedBar(),
                   .show = std::move(light)};
    game.panel.view = {{"vista", Media::Game, {960, 244}}, {0, 58}};
    game.panel.meter = std::get<LightSpec>(game.show).meter;
    return game;
}

std::vector<LampPlace> ovalOf(int lamps, Spot middle, Extent radii) {
    constexpr int fine = 1440;
    const auto at = [&](int step) {
        const double angle = 2 * std::numbers::pi * step / fine;
        return Spot{middle.x + radii.width * std::sin(angle), middle.y - radii.height * std::cos(angle)};
    };
    // Equal angles would space the lamps unevenly on an oval, so `way` adds up the lengths of 1440
    // short chords from the top.
    std::vector<double> way{0};
    for (int step = 1; step <= fine; ++step)
        way.push_back(way.back() + std::hypot(at(step).x - at(step - 1).x, at(step).y - at(step - 1).y));
    std::vector<LampPlace> places;
    // Lamp n goes to the first step with at least n / lamps of the whole length behind it: of 24,
    // lamp 6 waits for a quarter. A step places at most one lamp, so `lamps` must stay well below
    // 1440, or the index would run past `way`.
    for (int step = 0; std::ssize(places) < lamps; ++step)
        if (way[std::size_t(step)] >= way.back() * double(places.size()) / lamps) places.push_back({at(step)});
    return places;
}

MeterSpec meterAt(Name jackpotField, Spot corner) {
    return {jackpotField, {{"jackpotBg", Media::Game, {195, 80}}, corner},
            {.at = {corner.x + 5, corner.y + 33, 185, 46}, .size = {36}, .colour = 0xffe98a, .side = Side::Centre, .font = "chineseFont"}};
}

}  // namespace boards
