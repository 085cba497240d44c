/*
 * Plays hands of mahjong to their end from decks laid out in advance and compares what each player
 * wins or loses. The loop moves only through `turn`, `legal` and `act`, so the order of the
 * offered moves decides how a hand runs.
 */
#include "operator/multiplayer/RoundForTest.h"
#include "records/split.h"

#include <gtest/gtest.h>

namespace standin::multiplayer {
namespace {

// Tiles of dots by their numbers: "3" is the third dot.
std::string dotted(std::string_view tiles) {
    // Each name gets a space before it, so the results for several hands can be joined into one
    // deck: "1 east" becomes " dot1 east".
    std::string names;
    for (const std::string_view tile : split(tiles, ' '))
        names += std::string(tile.size() == 1 ? " dot" : " ").append(tile);
    return names;
}

// In this test, all players take every win that is offered, discard the tile that they have drawn, and claim nothing
// else.
TEST(Mahjong, BothLosersPayAndTheDiscarderPaysDouble) {
    constexpr std::string_view fiveFan = "1 1 1 2 2 2 3 3 3 8 8 8 9",
                               oneOff = "4 4 5 6 7 east east south west north red green white",
                               another = "4 5 5 6 7 east south south west north red green white",
                               elevenFan =
                                   "animal1 animal2 animal3 animal4 face1 red red red green green green "
                                   "white white white east east east 9";
    // Hands and incomes are in the order of the players, and `drawn` is the first tile after the
    // deal.
    const struct {
        const char* name;
        std::string_view hands[3], drawn;
        Round::Incomes incomes;
    } cases[] = {
        {"by one's own tile, both pay double", {fiveFan, oneOff, another}, "9", {200, -100, -100}},
        {"by a discard, only its player does", {oneOff, fiveFan, another}, "9", {-100, 150, -50}},
        {"also the one before him may win by it", {oneOff, another, fiveFan}, "9", {-100, -50, 150}},
        {"more than ten fan pay ten",
         {elevenFan, "1 2 3 4 5 6 7 8 1 2 4 5 6", "1 2 3 4 5 6 7 8 1 2 7 7 8"},
         "9",
         {400, -200, -200}},
        {"an empty wall pays nobody", {oneOff, another, "1 4 7 2 5 8 3 6 9 west north green white"}, "1", {0, 0, 0}},
    };
    for (const auto& [name, hands, drawn, incomes] : cases) {
        SCOPED_TRACE(name);
        std::string deck;
        for (const std::string_view hand : hands) deck += dotted(hand);
        // With the last east in seat 3, the first player is now the east and is dealt his hand
        // first.
        const auto round =
            dealtForTest("casino_mahjongmy_multiplayer", 10, {2000, 2000, 2000}, deck + dotted(drawn), {{"east", 3}});
        while (!round->incomes()) {
            const int player = round->turn().players.front();
            // A win is listed first. The last move discards the tile just drawn or, while claims
            // are open, is the pass.
            const Json moves = round->legal(player).at("moves");
            ASSERT_TRUE(round->act(player, moves.front().at("do") == "win" ? moves.front() : moves.back()));
        }
        EXPECT_EQ(round->incomes(), incomes);
    }
}

}  // namespace
}  // namespace standin::multiplayer
