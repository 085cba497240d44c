// Sic bo and its sisters, sedie, fan tan and belangkai. All are told as changes to `casino_sicboScreen`.
#include "records/tables/TableSpec.h"

#include <algorithm>
#include <cmath>

namespace tables::dice {

using enum Layer;

// ---- What their areas share

// Win chips come to lie half over the bet, their amount below them; at the lower edge there is no room for that.
constexpr AreaStyle plain{.win = {-40, 0}, .winAmount = {0, 45}};
// For areas at the lower edge: the amount moves up from 45 to 3.75, and the stake is put above.
constexpr AreaStyle lowest{.stakeAbove = true, .win = {-40, 0}, .winAmount = {0, 3.75}};

// Pairs each x with the same y and keeps the order, which matters because places are matched to
// ids by position.
std::vector<Spot> inLine(const std::vector<double>& xs, double y) {
    std::vector<Spot> places;
    for (const double x : xs) places.push_back({x, y});
    return places;
}

// At whole units.
std::vector<double> spread(double first, double last, int count) {
    // Needs a count of at least two, since the distance is divided by `count - 1`.
    std::vector<double> xs;
    // Each place is worked out from `first`, so rounding errors don't add up. `spread(12, 885,
    // 14)` has steps of 873 / 13, about 67.15, and gives 12, 79, 146 and so on up to exactly 885.
    for (int i = 0; i < count; ++i) xs.push_back(std::round(first + (last - first) * i / (count - 1)));
    return xs;
}

// Every two different faces: "two_dice_12", "two_dice_13" and so on.
std::vector<std::string> pairs(Text prefix, int faces) {
    // The lower face comes first in each id and no pair appears twice, so six faces give 15 ids
    // and four faces give 6.
    std::vector<std::string> list;
    // Reads the two faces as one number: with six faces, `first` = 2 asks for 2 * 11 + 1 = 23 to 2
    // * 10 + 6 = 26. This holds only while faces have one digit.
    for (int first = 1; first < faces; ++first)
        for (const auto& id : ids(prefix, first * 11 + 1, first * 10 + faces)) list.push_back(id);
    return list;
}

// Describes areas of equal size with a single entry. `places` must not be empty, because its first
// corner becomes the box, and it should hold one corner for each id, in the same order. Without an
// anchor the chips' place is left open.
AreaRow row(std::vector<std::string> areas, Extent size, std::vector<Spot> places, std::optional<Spot> anchor,
            Text dark = {}, Text light = {}, AreaStyle style = plain) {
    // Both panels are given the size of the box, with fractions dropped. Callers whose panels
    // differ overwrite `dark` or `light` afterwards.
    const int width = static_cast<int>(size.width), height = static_cast<int>(size.height);
    return {.ids = std::move(areas), .box = {places[0].x, places[0].y, size.width, size.height}, .style = style,
            .places = places, .anchor = anchor, .dark = {{dark, width, height}}, .light = {{light, width, height}}};
}

// ---- From the result to the next round

const std::vector<Step> settlement{
    {Act::winPhase, 1.0},
    {Act::updateHistory, 0.4},
    {Act::sound, 0, won, "win_sound"},
    {Act::sound, 0.3, won, "player_wins"},
    {Act::pause, 0.6, nothing},
    {Act::removeLoseChips, 1.2},
    {Act::pause, 0.5, nothing},
    {Act::addWinChips, 3.9, won},
    {Act::getWinChips, 1.2},
    {Act::updateWinBox},
    {Act::pause, 1.0, won},
    {Act::winMoneyLoop, 0.2, won},
};

// Puts a step ahead of the first one whose act is `next`. If there is none, `find` returns the end
// and the new step lands last, without any error.
void putBefore(Act next, Act added, std::vector<Step>& steps) {
    // Only the act is set, so the wait, the kind of round and the sound take the defaults of
    // `Step`.
    steps.insert(std::ranges::find(steps, next, &Step::act), Step{added});
}

// Sedie, fan tan and belangkai count with this rule; the others keep the `restCut` of sic bo.
constexpr CountRule halfUp{.percent = 5, .rounding = CountRule::restHalfUp};

// ---- Sic bo

const std::vector<AreaRow> sicbo_Table{
    row({"bigsmall_s", "bigsmall_b"}, {118, 198}, inLine({12, 831}, 82), Spot{32, 72}, "dark_bigsmall"),
    row(ids("double_", 1, 6), {58, 178}, inLine({132, 192, 252, 652, 711, 771}, 102), Spot{2, 62}, "dark_double"),
    row(ids("triple_", 1, 6), {107, 58}, {{312, 102}, {312, 162}, {312, 222}, {542, 102}, {542, 162}, {542, 222}},
        Spot{26, 2}, "dark_triple"),
    row({"any_triple"}, {118, 178}, {{422, 102}}, Spot{32, 62}, "dark_triple_any"),
    row(ids("three_total_", 4, 17), {64, 77}, inLine(spread(12, 885, 14), 283), Spot{5, 11}, "dark_threedice"),
    row(pairs("two_dice_", 6), {58, 118}, inLine(spread(53, 891, 15), 363), Spot{2, 32}, "dark_twodice"),
    row(ids("single_", 1, 6), {154, 58}, inLine(spread(12, 795, 6), 483), Spot{50, 2}, "dark_single", {}, lowest),
};

// At rest, plate and cover lie at negative heights, outside the background, and they come to 320
// and 183 for use. The cover's height of -497 appears three times, at rest, at first and as the
// start of its drop, and should be changed in all three.
const ShakerSpec sicbo_dice{
    .plate = {"plate", 440, 300}, .cover = {"cap", 380, 520}, .piece = {"dice#_", 114, 114},
    .rest = {{480, -360}, -497}, .inUse = {{480, 320}, 183}, .coverAtFirst = {480, -497}, .coverDropsFrom = -497,
    .ring = {0, -10}, .radius = 50, .shakes = {0, 0.2, 0.45}, .calls = ShakerSpec::facesAndSize, .callGap = 0.2};

// The base for every other table here, so a change to a field reaches all tables that don't set it
// themselves. Objects in one file are built in the order they are written, so this must stay below
// `sicbo_Table`, `sicbo_dice` and `settlement`, and above the tables derived from it.
const TableSpec casino_sicboScreen{
    .id = "casino_sicbo", .module = "casino", .init = "initsicbo", .draw = "drawsicbo",
    .background = {"bgSicbo", 960, 570},
    .areas = sicbo_Table,
    .bar = {.buttons = {{.act = Do::clear, .picture = {"btnClear", 150, 65}},
                        {.act = Do::rebet, .picture = {"btnRebet", 150, 65}},
                        {.act = Do::commit, .picture = {"btnDeal", 150, 65}}},
            .chip = {386, 560}, .row = {486, 565, 466, 65},
            .total = {{8, 565, 180, 65}, "totalbets"}, .win = {{196, 565, 160, 65}, "win"}, .chipSunk = 10},
    .chipSounds = {"chip_place"},
    .guide = {.pages = 3,
              .previous = {{"backin", Media::Game, {63, 63}}, "backout", {314, 565}},
              .back = {{"returnin", Media::Game, {190, 63}}, "return-out", {385, 565}},
              .next = {{"nextin", Media::Game, {63, 63}}, "nextout", {583, 565}}},
    .stage = DiceSpec{.resultKey = "winsicbo", .sorted = true, .view = sicbo_dice},
    .history = HistoryTraySpec{.background = {"history", 711, 214}, .closed = {936, 70}, .open = {249, 70},
                        .entry = {"history_", 60, 60}, .most = 9, .first = {44, 13}, .second = {133, 13},
                        .nextThrow = {72, 0}, .nextFace = {0, 64}},
    .settlement = settlement,
    .count = {.percent = 5, .least = 0, .rounding = CountRule::restCut},
    .chipStyle = {.holdTakesBack = false, .valueSize = 12, .showsZero = true, .stake = {0, 45},
                  .amountColour = 0xffea00},
    .winMark = {.dim = 0.7, .uncovers = true},
    .layers = {.atRest = {areas, stake, history, header, tray, bar, veil, stage}, .veilTakesTouches = true},
};

// `like` hands the function a changeable copy and returns it, so the base stays as it is. This
// table differs in nothing but its id.
const TableSpec casino_sicboaScreen = like(casino_sicboScreen, [](TableSpec& table) { table.id = "casino_sicboa"; });

// ---- Fish prawn crab

// Their glow reaches far beyond the field.
AreaRow roundSingle(int face, double darkX, Spot light) {
    // The box starts one unit before the dark panel, which is then set in by one. For face 1 the
    // box is at {89, 449} and the panel at {90, 450}.
    AreaRow single = row(ids("single_", face, face), {84, 86}, {{darkX - 1, 449}}, Spot{15, 16});
    single.dark = {{"single_dark", 84, 84}, {1, 1}};
    // `light` is a screen position and is turned into an offset from the box: for face 1, 67 - 89
    // = -22 and 427 - 449 = -22. Light and dark panel then share a centre, as 67 + 65 and 90 + 42
    // are both 132.
    single.light = {{"#", 130, 130}, {light.x - single.box.x, light.y - single.box.y}};
    return single;
}

// Places are matched to ids by position: triples 1 to 3 stand in the left column and 4 to 6 in the
// right one, and the 15 positions for two dice follow the order of `pairs`.
const std::vector<AreaRow> fishprawncrab_Table{
    like(row({"any_triple"}, {156, 228}, {{402, 74}}, Spot{51, 95}, {}, "#"),
         [](AreaRow& any) { any.dark = {{"any_triple_dark", 152, 129}, {2, 97}}; }),
    row(ids("triple_", 1, 6), {140, 61}, {{248, 105}, {248, 169}, {248, 233}, {571, 105}, {571, 169}, {571, 233}},
        Spot{42, 0}, "triple_dark", "#"),
    row(ids("double_", 1, 6), {73, 177}, inLine({10, 84, 158, 728, 802, 876}, 114), Spot{10, 56}, "double_same_dark", "#"),
    row(pairs("two_dice_", 6), {60, 114},
        inLine({5, 69, 132, 196, 260, 324, 387, 451, 515, 578, 642, 706, 770, 833, 897}, 332), Spot{3, 30},
        "double_diff_dark", "#"),
    roundSingle(1, 90, {67, 427}),   roundSingle(2, 222, {199, 427}), roundSingle(3, 377, {355, 428}),
    roundSingle(4, 509, {486, 427}), roundSingle(5, 653, {630, 427}), roundSingle(6, 785, {763, 427}),
};

const TableSpec casino_sicbo_fish_prawn_crabScreen = like(casino_sicboScreen, [](TableSpec& table) {
    table.id = "casino_sicbo_fish_prawn_crab", table.init = "initsicbofpc", table.draw = "drawsicbofpc";
    // Only the key changes, so the size of 960 by 570 still comes from sic bo.
    table.background.key = "fpc_bg";
    table.areas = fishprawncrab_Table;
    // Sets this one field so that the guide keeps the sic bo buttons.
    table.guide.pages = 2;
    // The shaker starts from `sicbo_dice` and keeps its poses, ring and shakes. The `DiceSpec`
    // around it is new, however, so the key has to be repeated and `sorted` is not taken over from
    // sic bo.
    table.stage = DiceSpec{.resultKey = "winsicbo", .view = like(sicbo_dice, [](ShakerSpec& shaker) {
        shaker.piece = {"dice#_", 132, 132};  // pictures need more room than pips
        shaker.radius = 68;
        shaker.calls = ShakerSpec::faces;
    })};
    table.history = HistoryTraySpec{.background = {"history", 908, 214}, .closed = {1000, 110}, .open = {26, 110},
                             .opening = 2, .closing = 1.5, .entry = {"history_", 60, 60}, .most = 11,
                             .first = {32, 13}, .second = {136, 13}, .nextThrow = {76, 0}, .nextFace = {0, 64},
                             .button = {{"history_btn", Media::Game, {30, 96}}, {}, {930, 448}}};
    // Assigns the whole mark, which also drops the `dim` and `uncovers` that sic bo sets.
    table.winMark = {.light = WinMark::steady};
    // `switches` is added to the order of sic bo. Since only `atRest` is assigned,
    // `veilTakesTouches` stays on.
    table.layers.atRest = {areas, history, stake, header, tray, bar, switches, veil, stage};
});

// ---- Gong ji bao: six squares, and bets on two faces where their squares meet, as if the board wrapped around

// Its stacks stand centred on their points.
AreaRow centred(Text id, const Area& box, Spot chips, AreaStyle style = plain) {
    // Turns a middle on the screen into an anchor within the box by taking off the box's corner
    // and 27 in each direction. For "double_1", 454 - 27 - 359 = 68 and 105 - 27 - 92 = -14: the
    // stack starts above its box, which is only 26 high.
    return row({std::string(id)}, {box.width, box.height}, {{box.x, box.y}},
               Spot{chips.x - 27 - box.x, chips.y - 27 - box.y}, {}, {}, style);
}

// Squares start 193 apart across and 192 down, so with sides of 189 they leave gaps of 4 and 3.
AreaRow square(Text id, Spot corner, Spot chips) {
    AreaRow single = centred(id, {corner.x, corner.y, 189, 189}, chips);
    single.dark = {{"single_dark", 181, 181}, {4, 5}};
    single.light = {{"#", 189, 189}, {0, 1}};
    return single;
}

// A place where four squares meet serves both diagonals, so "two_dice_15" and "two_dice_24" have
// equal boxes, and so do "two_dice_26" and "two_dice_35". The bets along the bottom use `lowest`,
// since an amount below their chips would have no room.
const std::vector<AreaRow> tigerprawncrab_Table{
    square("single_1", {359, 125}, {453, 220}), square("single_2", {552, 125}, {647, 220}),
    square("single_3", {745, 125}, {840, 220}), square("single_4", {359, 317}, {453, 412}),
    square("single_5", {552, 317}, {647, 412}), square("single_6", {745, 317}, {840, 412}),
    centred("two_dice_13", {337, 147, 44, 145}, {359, 220}), centred("two_dice_12", {526, 147, 48, 145}, {548, 220}),
    centred("two_dice_23", {719, 147, 48, 145}, {741, 220}), centred("two_dice_46", {337, 340, 44, 145}, {359, 413}),
    centred("two_dice_45", {526, 340, 48, 145}, {548, 413}), centred("two_dice_56", {719, 340, 48, 145}, {741, 413}),
    centred("two_dice_14", {381, 291, 145, 48}, {453, 315}), centred("two_dice_25", {574, 291, 145, 48}, {646, 315}),
    centred("two_dice_36", {767, 291, 145, 48}, {839, 315}),
    centred("two_dice_16", {337, 104, 44, 44}, {359, 126}),
    centred("two_dice_34", {337, 484, 44, 44}, {359, 506}, lowest),
    centred("two_dice_15", {526, 292, 48, 48}, {550, 316}), centred("two_dice_24", {526, 292, 48, 48}, {550, 316}),
    centred("two_dice_26", {719, 292, 48, 48}, {743, 316}), centred("two_dice_35", {719, 292, 48, 48}, {743, 316}),
    centred("double_1", {359, 92, 189, 26}, {454, 105}), centred("double_2", {552, 92, 189, 26}, {647, 105}),
    centred("double_3", {745, 92, 189, 26}, {840, 105}),
    centred("double_4", {359, 512, 189, 26}, {454, 525}, lowest),
    centred("double_5", {552, 512, 189, 26}, {647, 525}, lowest),
    centred("double_6", {745, 512, 189, 26}, {840, 525}, lowest),
};

// The poses are filled by position: the plate's place, the cover's height and, where given, the
// scale.
const ShakerSpec tigerprawncrab_dice{
    .plate = {"plate", 290, 270}, .cover = {"bowl", 250, 280}, .piece = {"dice#_", 108, 108},
    .rest = {{152, 280}, 260}, .inUse = {{480, 320}, 280, 1.5}, .coverAtFirst = {152, -400},
    .firstFace = "3", .alikeAtFirst = true};

const TableSpec casino_sicbo_gong_ji_baoScreen = like(casino_sicboScreen, [](TableSpec& table) {
    table.id = "casino_sicbo_gong_ji_bao", table.init = "initsicbogjb", table.draw = "drawsicbogjb";
    table.background.key = "tpc_bg";
    table.areas = tigerprawncrab_Table;
    table.bar.chip.y = 590 - 35, table.bar.chipSunk = 0;  // by its middle, as all here
    // `crossings` lists the pairs of bets that share a box. The ids must be kept in step with
    // `tigerprawncrab_Table`.
    table.stage = DiceSpec{.resultKey = "winsicbo", .view = tigerprawncrab_dice,
                           .crossings = CrossingSpec{{{"two_dice_15", "two_dice_24"}, {"two_dice_26", "two_dice_35"}},
                                                     {{"left_2", Media::Game, {84, 66}}, "left_3", {60, 480}},
                                                     {{"right_2", Media::Game, {84, 66}}, "right_3", {170, 480}}}};
    table.history = HistoryTraySpec{.background = {"history", 304, 378}, .closed = {0, -274}, .open = {0, 70},
                             .entry = {"history_", 50, 50}, .most = 6, .first = {63, 12}, .second = {63, 76},
                             .nextThrow = {0, 53}, .nextFace = {64, 0}};
    // Both fields are set singly, so the colour and size of amounts still come from sic bo.
    table.chipStyle.stake = {0, 35}, table.chipStyle.stakeAbove = 27.5;
    table.winMark = {.dim = 0.7, .light = WinMark::steady};
    table.layers.atRest = {areas, stake, switches, tray, bar, stage, history, header};
    // While the dice are shown, `stage` moves behind `history` and the added `veil` in the list;
    // at rest it stands before `history`.
    table.layers.staging = {areas, stake, switches, tray, bar, history, veil, stage, header};
});

// ---- Sedie

const std::vector<AreaRow> sedie_Table{
    row({"all_white"}, {247, 130}, {{103, 265}}, Spot{123, 65}, "blackpanel"),
    row({"even_number", "all_red"}, {247, 130}, inLine({357, 611}, 265), Spot{124, 65}, "blackpanel"),
    row({"triple_white"}, {247, 130}, {{103, 403}}, Spot{123, 65}, "blackpanel"),
    row({"odd_number", "triple_red"}, {247, 130}, inLine({357, 611}, 403), Spot{124, 65}, "blackpanel"),
};

// `settling` gives the plate a third pose, at half its size, besides those for rest and use.
const ShakerSpec sedie_game{
    .plate = {"plate", 370, 370}, .cover = {"bowl", 300, 340}, .piece = {"", 72, 72},
    .rest = {{480, 0}, -20}, .inUse = {{480, 320}, 280}, .coverAtFirst = {480, -700},
    .baseAngles = 270, .firstAngle = 0, .firstFace = "W", .calls = ShakerSpec::twoWinners, .callGap = 0.3,
    .settling = ShakerSpec::Pose{{480, 166}, -360, 0.5}};  // between the header and the areas

const TableSpec casino_sedieScreen = like(casino_sicboScreen, [](TableSpec& table) {
    table.id = "casino_sedie", table.init = "initsedie", table.draw = "drawsedie";
    table.background.key = "bgSedie";
    table.areas = sedie_Table;
    // Replaces the whole bar, so the `chipSunk` of sic bo is not kept. The two amounts stand one
    // above the other: the total ends at 565 + 35 = 600 and the win starts at 602.
    table.bar = {.buttons = {{.act = Do::clear, .picture = {"btnClear", 154, 65}},
                             {.act = Do::rebet, .picture = {"btnRebet", 154, 65}},
                             {.act = Do::commit, .picture = {"btnStart", 154, 65}}},
                 .chip = {334, 565}, .row = {474, 568, 478, 65},
                 .total = {.box = {10, 565, 250, 35}, .frame = pictureOf({"currency_container_bets", 250, 35})},
                 .win = {.box = {10, 602, 250, 35}, .frame = pictureOf({"currency_container_win", 250, 35})}};
    table.guide = {.pages = 2,
                   .previous = {{"btnPrevious", Media::Game, {154, 65}}, "btnPrevious_down", {241, 575}},
                   .back = {{"btnReturn", Media::Game, {154, 65}}, "btnReturn_down", {403, 575}},
                   .next = {{"btnForward", Media::Game, {154, 65}}, "btnForward_down", {565, 575}}};
    // Four pieces with two faces each. The tray below sets the faces of a throw 41 apart, so the
    // last ends at 12 + 3 * 41 + 38 = 173, within its height of 186.
    table.stage = DiceSpec{.resultKey = "winsedie", .pieces = 4, .faces = {"W", "R"}, .view = sedie_game};
    table.history = HistoryTraySpec{.background = {"history", 620, 186}, .closed = {901, 71}, .open = {340, 71},
                             .entry = {"history_", 38, 38}, .most = 11, .first = {72, 12}, .second = {138, 12},
                             .nextThrow = {47, 0}, .nextFace = {0, 41}};
    // Works on this table's own list, so the shared `settlement` stays unchanged. The order
    // becomes `raiseChips`, `removeLoseChips`, a pause, `addWinChips`, `lowerChips`,
    // `getWinChips`.
    putBefore(Act::removeLoseChips, Act::raiseChips, table.settlement);
    putBefore(Act::getWinChips, Act::lowerChips, table.settlement);
    table.count = halfUp;
    table.chipStyle.stake = {-27.5, 27.5};
    // For paying, `stage` and `areas` swap places, and the rest of the order is the same.
    table.layers = {.atRest = {areas, stake, tray, bar, stage, history, header},
                    .paying = {stage, stake, tray, bar, areas, history, header}};
});

// ---- Fan tan. An id names the numbers that win, then the one that pushes, if any.

AreaRow band(std::vector<std::string> areas, double y, double height, Text dark) {
    // The count must be read before `areas` is moved into the row.
    const int    count = static_cast<int>(areas.size());
    // Each area gives up 4 units of its share, which become the gap to the next. Six areas get 756
    // / 6 - 4 = 122 and start at 152, 278, 404 and so on to 782, where the last ends at 904.
    const double width = std::floor(756. / count) - 4;
    return row(std::move(areas), {width, height}, inLine(spread(152, 904 - width, count), y), {}, dark, "#");
}

const std::vector<AreaRow> fantan_Table{
    band({"sam_123", "sam_124", "sam_134", "sam_234"}, 110, 60, "dark_sam"),
    band({"nga_123", "nga_124", "nga_132", "nga_134", "nga_142", "nga_143", "nga_231", "nga_234", "nga_241", "nga_243",
          "nga_341", "nga_342"}, 174, 102, "dark_nga"),
    band({"nim_12", "nim_13", "nim_14", "nim_21", "nim_23", "nim_24", "nim_31", "nim_32", "nim_34", "nim_41", "nim_42",
          "nim_43"}, 280, 84, "dark_nim"),
    band(pairs("kwok_", 4), 368, 66, "dark_kwok"),
    band(ids("fan_", 1, 4), 438, 106, "dark_fan"),
};

const TableSpec casino_fantanScreen = like(casino_sicboScreen, [](TableSpec& table) {
    table.id = "casino_fantan", table.init = "initfantan", table.draw = "drawfantan";
    table.background.key = "bgFantan";
    table.areas = fantan_Table;
    // Unlike `guide.pages = 2` above, this drops the sic bo buttons along with the page count.
    table.guide = {.pages = 3};
    table.stage = DiceSpec{.resultKey = "winfantan", .pieces = 1, .faces = {"1", "2", "3", "4"}, .view = FanTanSpec{}};
    table.history = HistoryTraySpec{.background = {"history", 630, 100}, .closed = {914, 70}, .open = {330, 70},
                             .entry = {"history_", 56, 56}, .most = 9, .first = {58, 22}, .second = {138, 22},
                             .nextThrow = {60, 0}, .nextFace = {}};
    table.count = halfUp;
    table.winMark = {.dim = 0.7, .light = WinMark::steady};
    // The order has no `veil`, and replacing all of `layers` also drops the `veilTakesTouches` of
    // sic bo.
    table.layers = {.atRest = {stage, areas, history, stake, tray, bar, header}};
});

// ---- Belangkai

constexpr AreaStyle blinking = like(plain, [](AreaStyle& style) { style.lights = true; });

// The four faces start 184 apart and end at 576 + 176 = 752, in line with the pairs below, which
// end at 515 + 237 = 752. The pairs fill two rows in the order of `pairs`: 12, 13 and 14 above,
// 23, 24 and 34 below. No panels are named, as these areas rely on the lights of their style.
const std::vector<AreaRow> belangkai_Table{
    row(ids("face_", 1, 4), {176, 222}, inLine(spread(24, 576, 4), 90), {}, {}, {}, blinking),
    row(pairs("faces_", 4), {237, 104}, {{24, 322}, {269, 322}, {515, 322}, {24, 434}, {269, 434}, {515, 434}}, {}, {},
        {}, blinking),
};

const TableSpec casino_belangkaiScreen = like(casino_sicboScreen, [](TableSpec& table) {
    table.id = "casino_belangkai", table.init = "initbelangkai", table.draw = "drawbelangkai";
    table.background.key = "belangkai_bg";
    table.areas = belangkai_Table;
    table.guide = {.pages = 3};
    table.stage = DiceSpec{.resultKey = "winbelangkai", .pieces = 1, .faces = {"1", "2", "3", "4"}, .view = TopSpec{}};
    table.history = ColumnSpec{};
    // The areas here use the `blinking` style, and this step ends the blinking before the lost
    // chips are removed.
    putBefore(Act::removeLoseChips, Act::stopBlink, table.settlement);
    table.count = halfUp;
    // Clears the mark, so the dimming and uncovering of sic bo don't apply here.
    table.winMark = {};
    table.layers.atRest = {history, areas, stake, header, tray, bar, veil, stage};
});

}  // namespace tables::dice

namespace tables {

// Hands out pointers to the tables above, which live as long as the program, so nothing is to be
// freed. A new table has to be added to this list to be part of the family.
Family diceTables() {
    using namespace dice;
    return {&casino_sicboScreen, &casino_sicboaScreen, &casino_sicbo_fish_prawn_crabScreen,
            &casino_sicbo_gong_ji_baoScreen, &casino_sedieScreen, &casino_fantanScreen, &casino_belangkaiScreen};
}

}  // namespace tables
