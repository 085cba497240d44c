// Dragon tiger for many players.
#include "records/tables/usualCards.h"
#include "records/tables/usualShared.h"

namespace tables::casino_dragontiger_syncres {

TableSpec spec() {
    TableSpec table = dragonTigerTable("casino_dragontiger_syncres");
    table.draw = {};
    table.clock = {.game = "dragontiger", .rings = {{480, 365}}, .opensHistory = false, .pollNamesWallet = true,
                   .callsAfterRefusal = false};
    constexpr Area dragon{10, 310, 278, 195}, tiger{672, 310, 278, 195};
    // Each x in the tiger's row is the dragon's plus 662. Only the tie has two different
    // rectangles: both end at y = 505, but one begins at 380 and the other at 413.
    table.areas = rowsOf({
        {"dragon", "big_dark", dragon, dragon, {149, 409}, {41, 375, 219, 60}, {54, 468, 190, 32}, {54, 315, 190, 32}},
        {"tie", "long_dark", {293, 380, 374, 125}, {293, 413, 374, 92}, {480, 443}, {324, 435, 315, 10}, {310, 468, 165, 32},
         {483, 468, 165, 32}},
        {"tiger", "big_dark", tiger, tiger, {811, 409}, {703, 375, 219, 60}, {716, 468, 190, 32}, {716, 315, 190, 32}},
    });
    shareCards(table, "green_btn", "you_win", "applause");
    // A reference, so that the changes below reach the table and not a copy. `std::get` throws if
    // the show isn't a `CardSpec`.
    auto& cards = std::get<CardSpec>(table.show);
    // The x values of the two sides add up to 960, as in 282 + 678, so the cards lie mirrored
    // about the middle at 480.
    cards.sides[0].first = {{{282, 200}, {280, 320}}}, cards.sides[1].first = {{{678, 200}, {680, 320}}};
    cards.onlookers[0].place.at = {0, 80}, cards.onlookers[1].place.at = {705, 80};
    for (Winner& winner : cards.winners) winner.banner.width = 270, winner.banner.height = 130;
    // The lamps are mirrored in the same way: 150 + 810 = 960.
    cards.winners[0].lamp = {150, 190}, cards.winners[1].lamp = {810, 190};
    table.count = {.percent = 5, .least = 0, .rounding = CountRule::roundsUp};
    table.chipStyle.sounds.others = {"chip_call", "baccarat_chip_call"};
    return table;
}

}  // namespace tables::casino_dragontiger_syncres
