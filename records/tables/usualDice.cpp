/*
 * Builds the record of a sic bo table from its cloth, shaker, settlement steps and screen layout.
 * For the cloth, spread gives x positions, inLine joins them with one y, pairs gives names, and
 * areaRow turns names, size and places into one row. Names and places are separate lists, so both
 * must have the same length and order. putBefore changes a list of steps that already exists.
 */
#include "records/tables/usualDice.h"

#include <algorithm>
#include <cmath>

namespace tables {

std::vector<Spot> inLine(const std::vector<double>& xs, double y) {
    std::vector<Spot> places;
    for (const double x : xs) places.push_back({x, y});
    return places;
}

std::vector<double> spread(double first, double last, int count) {
    std::vector<double> xs;
    // Each value is worked out from `first`, so rounding errors don't add up: spread(12, 885, 14)
    // steps by 873 / 13, about 67.15, and gives 12, 79, 146 and so on to 885. The count must be at
    // least 2 because of the division.
    for (int i = 0; i < count; ++i) xs.push_back(std::round(first + (last - first) * i / (count - 1)));
    return xs;
}

std::vector<std::string> pairs(Name prefix, int faces) {
    std::vector<std::string> list;
    // The lower face is the tens digit: with 6 faces, 1 gives 12 to 16, 2 gives 23 to 26, and 5
    // gives 56 alone, 15 names without a repeated pair. This needs faces of one digit.
    for (int first = 1; first < faces; ++first)
        for (const auto& id : ids(prefix, first * 11 + 1, first * 10 + faces)) list.push_back(id);
    return list;
}

AreaRow areaRow(std::vector<std::string> areas, Extent size, std::vector<Spot> places, std::optional<Spot> anchor,
                Name dark, Name light, AreaStyle style) {
    const int width = static_cast<int>(size.width), height = static_cast<int>(size.height);
    // The row's box is the first place with the common size, so `places` must not be empty. The
    // panels get the same size in whole units.
    return {.ids = std::move(areas), .box = {places[0].x, places[0].y, size.width, size.height}, .style = style,
            .places = places, .anchor = anchor, .dark = {{dark, width, height}}, .light = {{light, width, height}}};
}

void putBefore(StepAct next, StepAct added, std::vector<Step>& steps) {
    // Only the first step with the act `next` counts, even if the act occurs again later. If there
    // is none, the search ends at the end of the list and the new step is appended.
    steps.insert(std::ranges::find(steps, next, &Step::act), Step{added});
}

TableSpec sicBoTable(Name id) {
    // The anchors centre a square of about 54 units in each box: a double's box is 58 by 178,
    // which is 2 + 54 + 2 by 62 + 54 + 62.
    static const std::vector<AreaRow> cloth{
        // Each row lists the areas, their size, the corners of their boxes, the chips' place in a box, and the panels
        // that show a result.
        areaRow({"bigsmall_s", "bigsmall_b"}, {118, 198}, inLine({12, 831}, 82), Spot{32, 72}, "dark_bigsmall"),
        areaRow(ids("double_", 1, 6), {58, 178}, inLine({132, 192, 252, 652, 711, 771}, 102), Spot{2, 62}, "dark_double"),
        areaRow(ids("triple_", 1, 6), {107, 58}, {{312, 102}, {312, 162}, {312, 222}, {542, 102}, {542, 162}, {542, 222}},
                Spot{26, 2}, "dark_triple"),
        areaRow({"any_triple"}, {118, 178}, {{422, 102}}, Spot{32, 62}, "dark_triple_any"),
        areaRow(ids("three_total_", 4, 17), {64, 77}, inLine(spread(12, 885, 14), 283), Spot{5, 11}, "dark_threedice"),
        areaRow(pairs("two_dice_", 6), {58, 118}, inLine(spread(53, 891, 15), 363), Spot{2, 32}, "dark_twodice"),
        areaRow(ids("single_", 1, 6), {154, 58}, inLine(spread(12, 795, 6), 483), Spot{50, 2}, "dark_single", {}, lowestArea),
    };

    // Plate and cover both move by 680 between rest and use, so the cover's y stays 137 less than
    // the plate's. Change their positions together.
    static const ShakerSpec shaker{
        .plate = {"plate", 440, 300}, .cover = {"cap", 380, 520}, .piece = {"dice#_", 114, 114},
        .rest = {.plate = {480, -360}, .cover = -497}, .inUse = {.plate = {480, 320}, .cover = 183},
        .coverAtFirst = {480, -497}, .coverDropsFrom = -497, .ring = {0, -10}, .radius = 50, .shakes = {0, 0.2, 0.45},
        .calls = ShakerSpec::facesAndSize, .callGap = 0.2};

    // Each step: its act, the seconds to wait after it, the kinds of rounds that have the step, and a sound.
    static const std::vector<Step> settlement{
        {StepAct::showWinners, 1.0},
        {StepAct::updateHistory, 0.4},
        {StepAct::sound, 0, won, "win_sound"},
        {StepAct::sound, 0.3, won, "player_wins"},
        {StepAct::pause, 0.6, playerUnpaid},
        {StepAct::removeLostChips, 1.2},
        {StepAct::pause, 0.5, playerUnpaid},
        {StepAct::addWinChips, 3.9, won},
        {StepAct::collectChips, 1.2},
        {StepAct::showWin},
        {StepAct::pause, 1.0, won},
        {StepAct::countWin, 0.2, won},
    };
    using enum Layer;
    // Open at x 249, the history tray of width 711 ends at 960, the background's right edge.
    // Closed at 936, it leaves 24 units in view.
    return {
        .id = id, .module = "casino", .init = "initsicbo", .draw = "drawsicbo",
        .background = {"bgSicbo", 960, 570},
        .areas = cloth,
        .bar = {.buttons = {{.act = ButtonAct::clear, .picture = {"btnClear", 150, 65}},
                            {.act = ButtonAct::rebet, .picture = {"btnRebet", 150, 65}},
                            {.act = ButtonAct::commit, .picture = {"btnDeal", 150, 65}}},
                .chip = {386, 560}, .row = {486, 565, 466, 65},
                .total = {{8, 565, 180, 65}, "totalbets"}, .win = {{196, 565, 160, 65}, "win"}, .chipSunk = 10},
        .chipSounds = {"chip_place"},
        .guide = {.pages = 3,
                  .previous = {{"backin", Media::Game, {63, 63}}, "backout", {314, 565}},
                  .back = {{"returnin", Media::Game, {190, 63}}, "return-out", {385, 565}},
                  .next = {{"nextin", Media::Game, {63, 63}}, "nextout", {583, 565}}},
        .show = DiceSpec{.resultKey = "winsicbo", .sorted = true, .view = shaker},
        .history = HistoryTraySpec{.background = {"history", 711, 214}, .closed = {936, 70}, .open = {249, 70},
                                   .entry = {"history_", 60, 60}, .most = 9, .first = {44, 13}, .second = {133, 13},
                                   .nextThrow = {72, 0}, .nextFace = {0, 64}},
        .settlement = settlement,
        .count = {.percent = 5, .least = 0, .rounding = CountRule::roundsUp},
        .chipStyle = {.holdTakesBack = false, .valueSize = 12, .showsZero = true, .stake = {0, 45},
                      .amountColour = 0xffea00},
        .winMark = {.dim = 0.7, .uncovers = true},
        .layers = {.atRest = {areas, stake, history, header, tray, bar, veil, show}, .veilTakesTouches = true},
    };
}

}  // namespace tables
