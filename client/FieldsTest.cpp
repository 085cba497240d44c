/*
 * Reads whole, damaged and incomplete replies into variables that already have values, and
 * compares the outcome. A field that was skipped instead of cleared would show as a leftover.
 */
#include "client/Fields.h"

#include <gtest/gtest.h>

namespace {

struct Player {
    std::string name;
    // Tells two cases apart: empty if the reply lacks the field, but an empty list if the field is
    // `[]`.
    std::optional<std::vector<std::string>> cards;
    void read(const Fields& reply) { reply("name", name)("cards", cards); }
    bool operator==(const Player&) const = default;
};

TEST(Fields, ClearWhatIsMissingOrDamaged) {
    using Players = std::map<int, Player>;
    const struct {
        const char* name;
        Json reply;
        int tiles;
        Players players;
    } cases[] = {
        {"players by their seats",
         {{"tiles", 5}, {"players", {{{"seatindex", 3}, {"name", "Bao"}, {"cards", {"AS"}}}}}},
         5,
         {{3, {"Bao", {{"AS"}}}}}},
        {"a player who has laid nothing, and a player who hasn't had his turn",
         {{"players", {{{"seatindex", 1}, {"cards", Json::array()}}, {{"seatindex", 2}}}}},
         0,
         {{1, {"", {{}}}}, {2, {}}}},
        {"numbers as texts", {{"tiles", "4"}, {"players", {{{"seatindex", "2"}, {"name", 7}}}}}, 4, {{2, {"7", {}}}}},
        {"a number that is too large to be read", {{"tiles", 1e300}}, 0, {}},
        {"a count beyond the largest", {{"tiles", 99}}, 7, {}},
        {"players without a seat, and entries that are no players",
         {{"players", {{{"name", "Bao"}}, 5, nullptr}}},
         0,
         {}},
        {"no list", {{"tiles", -1}, {"players", "many"}}, 0, {}},
        {"nothing at all", {}, 0, {}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        int tiles = 3;  // from an earlier message
        // Dewi must be gone after each case, even if the reply has no list of players.
        Players players{{1, {"Dewi", {}}}};
        // The limit of 7 turns 99 into 7 and -1 into 0. Players are filed by `seatindex`, and
        // entries without a seat above 0 are dropped.
        Fields(c.reply)("tiles", tiles, 7)("players", players);
        EXPECT_EQ(tiles, c.tiles);
        EXPECT_EQ(players, c.players);
    }
}

}  // namespace
