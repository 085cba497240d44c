#include "rules/mahjong/claims.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <functional>
#include <random>
#include <sstream>

namespace rules::mahjong {

static Tiles tilesIn(const std::string& names) {
    Tiles tiles;
    std::istringstream words(names);
    for (std::string name; words >> name;) tiles.push_back(*tileNamed(name.size() == 1 ? "dot" + name : name));
    return tiles;
}

TEST(Mahjong, FindsAsManyCompleteHandsOfDotsAsThereAre) {
    int all = 0, complete = 0;
    Hand hand;
    const std::function<void(Tile)> chooseFrom = [&](Tile tile) {
        if (hand.tiles.size() == 14) {
            ++all;
            complete += hand.wayTo(0, 0).has_value();
            return;
        }
        if (tile == firstWind) return;
        const auto before = hand.tiles.size();
        for (int copies = 0; copies <= 4 && hand.tiles.size() <= 14; ++copies) {
            chooseFrom(tile + 1);
            hand.tiles.push_back(tile);
        }
        hand.tiles.resize(before);
    };
    chooseFrom(0);
    EXPECT_EQ(all, 118'800);
    EXPECT_EQ(complete, 13'259);
}

// Replaces the hand's jokers by all possible tiles, and returns the fan of the best complete hand, or 0 if there is
// none.
static int bestWithout(Hand hand) {
    const auto wild = std::ranges::find(hand.tiles, joker);
    int best = 0;
    if (wild == hand.tiles.end()) {
        const auto way = hand.wayTo(1, 0);
        return way ? way->fans.total() : 0;
    }
    for (*wild = 0; *wild < joker; ++*wild) best = std::max(best, bestWithout(hand));
    return best;
}

TEST(Mahjong, LetsJokersStandForWhateverServesBest) {
    std::mt19937 random(7);
    const auto below = [&](int limit) { return int(random() % unsigned(limit)); };
    int complete = 0;
    for (int hands = 0; hands < 120; ++hands) {
        Hand hand{.bonus = {*tileNamed("animal1")}, .wind = below(3)};
        const bool dots = below(2);
        for (int set = 0; set < 4; ++set) {
            const bool chow = below(2);
            const Tiles tiles = Meld{chow ? Meld::chow : Meld::pung, below(chow ? 7 : dots ? 9 : 16)}.tiles();
            hand.tiles.insert(hand.tiles.end(), tiles.begin(), tiles.end());
        }
        hand.tiles.resize(14, below(dots ? 9 : 16));
        hand.tiles[std::size_t(below(14))] = below(16);
        for (int jokers = below(3); jokers >= 0; --jokers) hand.tiles[std::size_t(below(14))] = joker;
        const auto way = hand.wayTo(1, 0);
        complete += way.has_value();
        ASSERT_EQ(way ? way->fans.total() : 0, bestWithout(hand)) << hands;
    }
    EXPECT_GT(complete, 30);
    EXPECT_LT(complete, 90);
}

TEST(Mahjong, CountsTheFanOfTheBestArrangement) {
    const struct {
        const char *name, *tiles, *bonus;
        Melds melds;
        int fan;
    } cases[] = {
        {"dots only, and nothing else", "1 2 3 2 3 4 5 6 7 7 8 9 9 9", "", {}, 3},
        {"three chows that are also three pungs", "1 1 1 2 2 2 3 3 3 8 8 8 9 9", "", {}, 5},
        {"dragons, and the own wind but not another",
         "red red red south south south east east east 1 2 3 4 4",
         "",
         {},
         2},
        {"a kong and all pungs", "1 1 1 west west west 4 4 5 5 5", "", {{Meld::kong, 7}}, 3},
        {"animals and faces, of flowers only the second",
         "1 2 3 2 3 4 5 6 7 7 8 9 east east",
         "animal1 face3 flower2 season2 flower1 season4",
         {},
         4},
        {"never more than ten",
         "red red red green green green white white white south south south 9 9",
         "animal1 animal2 animal3 animal4 face1 face2",
         {},
         10},
    };
    for (const auto& [name, tiles, bonus, melds, fan] : cases) {
        const auto way = Hand{tilesIn(tiles), melds, tilesIn(bonus), 1}.wayTo(0, 0);
        ASSERT_TRUE(way) << name;
        EXPECT_EQ(way->fans.total(), fan) << name;
    }
}

TEST(Mahjong, OffersWhatADiscardCompletes) {
    const struct {
        const char *name, *discarded, *tiles;
        bool ofPrevious;
        std::vector<Claim> claims;
    } cases[] = {
        {"a chow in three ways",
         "5",
         "3 4 6 7 east east white",
         true,
         {{Claim::chow, 2}, {Claim::chow, 3}, {Claim::chow, 4}}},
        {"but only from the previous player", "5", "3 4 6 7 east east white", false, {}},
        {"none of winds", "south", "east west north 1", true, {}},
        {"a pung, also from the next player", "5", "5 5 1 9", false, {{Claim::pung, 4}}},
        {"a kong, which may stay a pung", "red", "red red red 1", false, {{Claim::kong, 13}, {Claim::pung, 13}}},
        {"no set with a joker", "5", "5 joker 1 9", true, {}},
        {"no joker", "joker", "joker joker 1 1", true, {}},
        {"a win, with jokers too", "9", "1 1 1 2 2 2 3 3 3 7 7 joker 9", false, {{Claim::win, 8}}},
        {"no win of fewer than five fan", "east", "1 2 3 2 3 4 5 6 7 7 8 9 east", false, {}},
    };
    for (const auto& [name, discarded, tiles, ofPrevious, claims] : cases)
        EXPECT_EQ(claimsOn(tilesIn(discarded).front(), {.tiles = tilesIn(tiles)}, ofPrevious), claims) << name;
}

TEST(Mahjong, GivesADiscardToTheHighestClaim) {
    using enum Claim::Kind;
    const struct {
        const char* name;
        std::vector<Claim::Kind> claims;
        int discarder;
        std::optional<int> winner;
    } cases[] = {
        {"nobody wants it", {pass, pass, pass}, 1, {}},
        {"a pung before a chow", {pass, chow, pung}, 0, 2},
        {"a win before a kong", {kong, pass, win}, 1, 2},
        {"of two wins the first after the discarder", {win, pass, win}, 1, 2},
        {"around the table", {win, win, pass}, 2, 0},
        {"a kong is no more than a pung", {kong, pass, pung}, 1, 2},
    };
    for (const auto& [name, claims, discarder, winner] : cases) EXPECT_EQ(winnerOf(claims, discarder), winner) << name;
}

}  // namespace rules::mahjong
