// The tables on the server's clock. Each is told as changes to the one that a player has to himself.
#include "records/skins/styles.h"
#include "records/tables/TableSpec.h"

#include <algorithm>

namespace tables {

// Builds the tables that run on the server's clock. `alone()` fetches a copy of a table from its
// family; each of the four builders then changes the id, clock, areas, bar and settlement of that
// copy. Baccarat and dragon tiger lay out their areas with `rowsOf()` and let `shareCards()` set
// what both have alike, so anything of their own in a part that it replaces has to come after that
// call. `sharedTables()` runs the builders once and hands out pointers to the results.
Family cardsTables(), diceTables(), rouletteTables();

namespace shared {

using enum Act;
using enum Layer;

constexpr std::uint32_t amountYellow = 0xffea00;

// The search compares the ids through the family's pointers; the two stars then go from iterator
// to pointer to table. The result is used unchecked, so the id has to be in the family. Returning
// by value leaves the family's own table as it was.
TableSpec alone(const Family& family, Text id) {
    TableSpec table = **std::ranges::find(family, id, &TableSpec::id);
    table.draw = {};
    return table;
}

// ---- Roulette

TableSpec casino_roulette_36_syncresScreen() {
    TableSpec table = alone(rouletteTables(), "roulette_36");
    table.id = "roulette_36_syncres";
    table.clock = {.game = "roulette", .rings = {{50, 485}, {920, 485}}, .dropsAtClose = true, .opensEarly = true,
                   .dimsWaiting = true};
    for (AreaRow& row : table.areas) {
        const Text id = row.ids.front();
        // These places apply to the whole row, so testing the first id is enough: rows never mix
        // zero or column bets with others.
        row.style.othersWin = id == "single_0" ? Spot{-32, 0} : id.starts_with("column") ? Spot{0, 60} : Spot{-98, 0};
        // Only areas that light up get a panel. It covers the printed field but is placed from the
        // corner of the box: for `single_3` the field starts at 100, 146 and the box at 115, 162,
        // so the panel of 65 by 97 lies at -15, -16.
        if (row.style.lights)
            row.dark = {{"dark_panel", int(row.field.width), int(row.field.height)}, {row.field.x - row.box.x, row.field.y - row.box.y}};
    }
    table.bar.buttons = {{.act = Do::rebet, .picture = {"rebet", 120, 65}}, {.act = Do::doubled, .picture = {"double", 120, 65}},
                         {.act = Do::clear, .picture = {"clear", 120, 65}}, {.act = Do::commit, .picture = {"confirm", 120, 65}}};
    table.bar.chip = {368, 560}, table.bar.row = {448, 565, 504, 65};
    table.bar.total.box.y = table.bar.win.box.y = 565;
    for (AmountField* field : {&table.bar.total, &table.bar.win}) field->colour = amountYellow, field->captionColour = 0x5bc5ff;
    table.bar.rebetClicks = true;
    table.history = PocketRowSpec{};
    // Chips are paid when somebody at the table wins, even if this player lost. His own sounds and
    // the counting of his win depend on `won` instead.
    table.settlement = {
        {winPhase, 1.2},
        {updateHistory, 0.2},
        {sound, 0, won, "roulette_win"},
        {sound, 0.3, won, "player_wins"},
        {pause, 0.6, nothing},
        {removeLoseChips, 1.2},
        {pause, 0.5, nobody},
        {addWinChips, 4.9, somebody},
        {getWinChips, 1.2},
        {updateWinBox},
        {pause, 1, won},
        {winMoneyLoop, 0.2, won},
        {retrieveChess, 1},
    };
    table.chipStyle.amountColour = amountYellow;
    table.winMark = {.dim = 0.6, .uncovers = true};
    table.layers = {.atRest = {history, areas, stake, marks, header, tray, bar, rings, veil, notice, stage}};
    return table;
}

// ---- What baccarat and dragon tiger share

struct Scattered {
    Text id, dark;
    Area box, field;  // takes the touches; is printed on the cloth
    Spot anchor;      // the middle of the win's column
    Area zone, own, others;
};

// Turns positions on the table into rows with one area each. Anchor and pictures are made relative
// to the box, while zone and totals are passed on as they are.
std::vector<AreaRow> rowsOf(std::initializer_list<Scattered> all) {
    // Taken from the default chip size. A table that sets another size in its `chipStyle` would
    // get its chips off the middle.
    constexpr double half = ChipStyle{}.size / 2;
    std::vector<AreaRow> rows;
    for (const auto& [id, dark, box, field, anchor, zone, own, others] : all) {
        const int  width = int(field.width), height = int(field.height);
        // Zero where box and field are the same. The tie of dragon tiger takes touches from 380 on
        // but is printed from 413 on, so its pictures start 33 lower than the box.
        const Spot by{field.x - box.x, field.y - box.y};
        rows.push_back({.ids = {std::string(id)}, .box = box, .style = {.win = {}, .winAmount = {0, 17.5}},
                        .field = field, .anchor = Spot{anchor.x - half - box.x, anchor.y - half - box.y},
                        .dark = {{dark, width, height}, by}, .light = {{"#_light", width, height}, by},
                        .zone = zone, .totals = {.own = own, .others = others}});
    }
    return rows;
}

// Needs a table with a `CardSpec` as its stage and a `RoadSpec` as its history; with others
// `std::get` throws. Guide, settlement, chip style, win mark and layers are replaced whole, so a
// caller has to make its own changes to them afterwards.
void shareCards(TableSpec& table, Text green, Text youWin, Text applause) {
    // One picture serves as both `off` and `on`, so the button looks the same in either state.
    const Picture face{green, Media::Game, {190, 70}};
    table.bar.buttons = {{.act = Do::rebet, .label = "rebet", .style = styles::BLUE_BUTTON, .box = {493, 570, 130, 65}},
                         {.act = Do::clear, .label = "clear", .style = styles::RED_BUTTON, .box = {631, 570, 125, 65}},
                         {.act = Do::commit, .label = "confirm", .style = styles::DEAL_BUTTON, .box = {764, 568, 190, 70},
                          .off = face, .on = face}};
    table.bar.largeLabels = table.bar.rebetClicks = true;
    table.bar.oddChip = {};
    // The old number of pages is read before the assignment, so 5 become 6. The other fields of
    // the guide return to their defaults.
    table.guide = {.pages = table.guide.pages + 1};

    auto& cards = std::get<CardSpec>(table.stage);
    cards.showsShoe = cards.redeals = false;
    cards.dealsAfterBets = true;
    cards.squeeze = {.first = 8, .third = 5};
    std::get<RoadSpec>(table.history).list = "lastresult";

    table.settlement = {
        {raiseChips},
        {winPhase, 0.2},
        {updateHistory},
        {play, 0, won, youWin},
        {play, 0, won, applause},
        {removeLoseChips, 1.2},
        {pause, 0.5, nobody},
        {addWinChips, 4.9, somebody},
        {getWinChips},
        {play, 0, refund | both, "move_chip"},
        {pause, 1.2},
        {updateWinBox},
        {pause, 1, paid},
        {winMoneyLoop, 0.2, paid},
        {lowerChips},
        {resetTable},
        {stopBlink},
        {removeCards, 1.7},
        {resetGame},
    };
    table.chipStyle = {.winBox = {180, 680}, .holdTakesBack = false, .amountColour = amountYellow, .tellsStake = false,
                       .takesBack = true};
    table.winMark = {.dim = 0.6, .uncovers = true};
    // While staging and paying, veil and notice are left out. Paying also moves the areas behind
    // the stage in the list; in the other two they come before it.
    table.layers = {.atRest = {marks, rings, areas, stage, history, tray, bar, veil, notice, header},
                    .staging = {marks, rings, areas, stage, history, tray, bar, header},
                    .paying = {marks, rings, stage, areas, history, tray, bar, header}};
}

TableSpec casino_baccarat_syncresScreen() {
    TableSpec table = alone(cardsTables(), "casino_baccarat");
    table.id = "casino_baccarat_syncres";
    table.clock = {.game = "baccarat", .rings = {{480, 505}}, .opensHistory = false, .callsForBets = true,
                   .pollsAfterClose = true, .pollNamesWallet = true};
    // Named because each serves as box and field at once. The areas of the upper row are 8 apart,
    // and the two pairs leave 436 to 524 free, with the ring at 480 in the middle.
    constexpr Area player{14, 332, 236, 226}, banker{710, 332, 236, 226}, tie{258, 332, 444, 116};
    constexpr Area playerPair{258, 454, 178, 104}, bankerPair{524, 454, 178, 104};
    table.areas = rowsOf({
        {"player", "big_dark", player, player, {132, 462}, {48, 440, 168, 52}, {24, 522, 105, 26}, {135, 522, 105, 26}},
        {"banker", "big_dark", banker, banker, {828, 462}, {744, 440, 168, 52}, {720, 522, 105, 26}, {831, 522, 105, 26}},
        {"tie", "long_dark", tie, tie, {480, 380}, {400, 366, 160, 20}, {337, 415, 140, 26}, {483, 415, 140, 26}},
        {"player_pair", "small_dark", playerPair, playerPair, {347, 496}, {292, 496, 110, 6}, {265, 529, 80, 22}, {349, 529, 80, 22}},
        {"banker_pair", "small_dark", bankerPair, bankerPair, {613, 496}, {558, 496, 110, 6}, {531, 529, 80, 22}, {615, 529, 80, 22}},
    });
    shareCards(table, "green btn", "baccarat_you_win", "baccarat_applause");
    for (CardSide& side : std::get<CardSpec>(table.stage).sides) side.third.preview = {480, 270};  // the countdown stays in sight
    table.count = {.percent = 10, .rounding = CountRule::restHalfUp};
    return table;
}

TableSpec casino_dragontiger_syncresScreen() {
    TableSpec table = alone(cardsTables(), "casino_dragontiger");
    table.id = "casino_dragontiger_syncres";
    table.clock = {.game = "dragontiger", .rings = {{480, 365}}, .opensHistory = false, .pollNamesWallet = true,
                   .callsAfterRefusal = false};
    constexpr Area dragon{10, 310, 278, 195}, tiger{672, 310, 278, 195};
    table.areas = rowsOf({
        {"dragon", "big_dark", dragon, dragon, {149, 409}, {41, 375, 219, 60}, {54, 468, 190, 32}, {54, 315, 190, 32}},
        {"tie", "long_dark", {293, 380, 374, 125}, {293, 413, 374, 92}, {480, 443}, {324, 435, 315, 10}, {310, 468, 165, 32},
         {483, 468, 165, 32}},
        {"tiger", "big_dark", tiger, tiger, {811, 409}, {703, 375, 219, 60}, {716, 468, 190, 32}, {716, 315, 190, 32}},
    });
    shareCards(table, "green_btn", "you_win", "applause");
    auto& cards = std::get<CardSpec>(table.stage);
    // Each side's list of places is replaced, not extended.
    cards.sides[0].first = {{{282, 200}, {280, 320}}}, cards.sides[1].first = {{{678, 200}, {680, 320}}};
    cards.emblems[0].at = {0, 80}, cards.emblems[1].at = {750, 80};
    for (Winner& winner : cards.winners) winner.banner.width = 270, winner.banner.height = 130;
    table.count = {.percent = 5, .least = 0, .rounding = CountRule::restCut};
    // Has to follow `shareCards`, which sets a new `chipStyle` and would wipe these sounds out.
    table.chipStyle.sounds.others = {"chip_call", "baccarat_chip_call"};
    return table;
}

// ---- Sedie

AreaRow mat(Text id, const Area& box, double panelX) {
    // The mats come in two widths, 378 and 183; 200 merely separates them.
    const bool big = box.width > 200;
    const int  width = int(box.width), height = int(box.height);
    // The panel may start beside the box: for `all_white` 5 - 6 = -1, for `even_number` 0.
    const Spot by{panelX - box.x, 0};
    // From the left: the player's win, his bet, the others' bet, their win.
    const double pitch = big ? 60 : 41;
    // The anchor is the player's own bet, the second of the four columns. Taking off half a pitch
    // centres the whole group: on a mat of 183 it is (183 - 55 - 41) / 2 = 43.5, so the columns
    // start at 2.5, 43.5, 84.5 and 125.5, and the last, 55 wide, ends at 180.5, again 2.5 from the
    // edge. The confirmed total, unlike the anchor, is given in positions on the table.
    return {.ids = {std::string(id)}, .box = box,
            .style = {.win = {-pitch, 0}, .winAmount = {0, 42}, .othersWin = {2 * pitch, 0}, .others = {pitch, 0}},
            .anchor = Spot{(box.width - 55 - pitch) / 2, big ? 62. : 52.},
            .dark = {{big ? "big_dark" : "small_dark", width, height}, by},
            .light = {{big ? "big_light" : "small_light", width, height}, by},
            .totals = {.confirmed = {box.x + box.width - (big ? 150 : 110), box.y + box.height - 31, big ? 140. : 102., 24}}};
}

TableSpec casino_sedie2Screen() {
    TableSpec table = alone(diceTables(), "casino_sedie");
    table.id = "casino_sedie_syncres";
    table.clock = {.game = "sedie", .rings = {{480, 340}}, .waiting = {"waitingForNextRound", 620, 150}, .opensWithRules = true,
                   .pollsAtEntry = false, .tellsTooDear = true, .refusesSmallRest = true, .confirmsNothing = true,
                   .keepsRebet = true, .opensEarly = true, .dimsBetween = true};
    table.areas = {mat("all_white", {6, 407, 183, 135}, 5),       mat("even_number", {5, 251, 378, 148}, 5),
                   mat("all_red", {196, 407, 183, 135}, 195),     mat("triple_white", {770, 407, 183, 135}, 770),
                   mat("odd_number", {576, 251, 378, 148}, 576),  mat("triple_red", {576, 407, 183, 135}, 576),
                   mat("double_double", {388, 407, 183, 135}, 388)};
    // Box and frame get the same width in one go; if only one changed, the frame would no longer
    // fit its field.
    for (AmountField* field : {&table.bar.total, &table.bar.win}) {
        field->box.width = field->frame.size.width = 185;
        field->colour = 0xffeb00, field->size = 23;
    }
    table.guide.previous.at.x = 249, table.guide.next.at.x = 557;

    // Both `std::get` calls throw unless the copied table shows dice in a shaker. The reference
    // leads into `table`, so the changes reach the result.
    auto& shaker = std::get<ShakerSpec>(std::get<DiceSpec>(table.stage).view);
    shaker.rest = {{480, 166}, 146, 0.5};
    shaker.coverAtFirst = {480, 146};
    table.history = ParityRoadSpec{.tray = {.background = {"bgHistory", 960, 180}, .closed = {901, 71}, .open = {0, 71},
                                            .opening = 0.5, .closing = 0.5, .entry = {"", 30, 30}, .most = 24,
                                            .first = {68, 10}, .second = {}, .nextThrow = {34, 0}, .nextFace = {0, 33}}};
    // The open history is as wide as the table, so it is closed before the chips move, yet only
    // after the new result has been entered.
    table.settlement = {
        {openHistory},
        {winPhase, 1},
        {updateHistory, 0.4},
        {sound, 0, won, "win_sound"},
        {sound, 0.3, won, "player_wins"},
        {pause, 0.6, nothing},
        {closeHistory},
        {removeLoseChips, 1.2},
        {pause, 0.5, nobody},
        {addWinChips, 3.9, somebody},
        {getWinChips, 2.2},
        {updateWinBox},
        {pause, 2.5, won},
        {winMoneyLoop, 0.2, won},
    };
    table.chipStyle = {.holdTakesBack = false, .amountColour = amountYellow, .sounds = {.others = {"chip_place"}}, .tellsStake = false,
                       .othersAlpha = 0.6};
    table.winMark = {.uncovers = true, .light = WinMark::flashing, .overChips = true};
    table.layers = {.atRest = {rings, areas, tray, bar, veil, stage, history, notice, header}, .veilTakesTouches = true};
    return table;
}

}  // namespace shared

// Made when they are asked for: only then do the other families stand for sure.
Family sharedTables() {
    using namespace shared;
    // Static, because the returned pointers have to outlive the call. The first call builds all
    // four; later calls return the same addresses.
    static const TableSpec wheel = casino_roulette_36_syncresScreen(), baccarat = casino_baccarat_syncresScreen(),
                           dragonTiger = casino_dragontiger_syncresScreen(), sedie = casino_sedie2Screen();
    return {&wheel, &baccarat, &dragonTiger, &sedie};
}

}  // namespace tables
