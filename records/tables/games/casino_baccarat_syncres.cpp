// Baccarat for many players.
#include "records/tables/usualCards.h"
#include "records/tables/usualShared.h"

namespace tables::casino_baccarat_syncres {

TableSpec spec() {
    TableSpec table = baccaratTable("casino_baccarat_syncres");
    table.versions = {"5001002"};
    // Has to follow the line above, which replaces the whole struct and would reset `second`.
    table.versions.second = "5001001";
    // With a clock, the betting doesn't end by `draw`.
    table.draw = {};
    table.clock = {.game = "baccarat", .rings = {{480, 505}}, .opensHistory = false, .callsForBets = true,
                   .pollsAfterClose = true, .pollNamesWallet = true};
    // The banker's box mirrors the player's on a stage 960 wide. The pairs leave x = 436 to 524
    // free, and the clock's ring at (480, 505) lies in this gap.
    constexpr Area player{14, 332, 236, 226}, banker{710, 332, 236, 226}, tie{258, 332, 444, 116};
    constexpr Area playerPair{258, 454, 178, 104}, bankerPair{524, 454, 178, 104};
    // Each x in the banker's row is the player's plus 696, and the x values of the two pairs
    // differ by 266. If a box moves, the other places in its row have to move with it.
    table.areas = rowsOf({
        {"player", "big_dark", player, player, {132, 462}, {48, 440, 168, 52}, {24, 522, 105, 26}, {135, 522, 105, 26}},
        {"banker", "big_dark", banker, banker, {828, 462}, {744, 440, 168, 52}, {720, 522, 105, 26}, {831, 522, 105, 26}},
        {"tie", "long_dark", tie, tie, {480, 380}, {400, 366, 160, 20}, {337, 415, 140, 26}, {483, 415, 140, 26}},
        {"player_pair", "small_dark", playerPair, playerPair, {347, 502}, {292, 501, 110, 3}, {265, 529, 80, 22}, {349, 529, 80, 22}},
        {"banker_pair", "small_dark", bankerPair, bankerPair, {613, 502}, {558, 501, 110, 3}, {531, 529, 80, 22}, {615, 529, 80, 22}},
    });
    shareCards(table, "green btn", "baccarat_you_win", "baccarat_applause");
    // While the player squeezes the third card, it lies a little higher than usual, so that it doesn't hide the
    // countdown.
    for (CardSide& side : std::get<CardSpec>(table.show).sides) side.third.preview = {480, 270};
    // Replaces the whole rule, so members that aren't listed get the defaults of `CountRule`, not
    // values from `baccaratTable`.
    table.count = {.percent = 10, .rounding = CountRule::roundsToNearest};
    return table;
}

}  // namespace tables::casino_baccarat_syncres
