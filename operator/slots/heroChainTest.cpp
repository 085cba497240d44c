/*
 * Tests the chain of searches in a slot's free games, with five draws for each of six wanted
 * outcomes and a fixed seed. The paid spin and its free games are joined into one list, and `hero`
 * carries the result of one search to the entries after it.
 */
#include "operator/slots/SlotMachine.h"
#include "records/slots/games/slot_galdrift.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
// Reads the free games as a client does: entry by entry, with the strips of the hero who was found last, until the
// thief is found.
TEST(Heroes, PlayOneAfterAnotherUntilTheThiefIsFound) {
    const SlotMachine& machine = *machineOf("slot_galdrift");
    Random random(7);
    for (const char* wanted : {"jorrelin", "marrovex", "brandeval", "ivrendal", "more-games", "two-heroes"}) {
        SCOPED_TRACE(wanted);
        for (int draws = 0; draws < 5; ++draws) {
            const SlotDraw draw = machine.draw({20, 10}, random, wanted).value();
            std::vector<SlotSpin> entries = draw.free;
            entries.insert(entries.begin(), draw.paid);
            std::string hero;
            int searches = 0;
            for (const SlotSpin& entry : entries) {
                EXPECT_EQ(machine.spec.grid.sets[entry.terms.set], entry.game > 0 ? hero : "normal");
                // Entries without a search leave `hero` as it is, so the next entry must use the
                // same strips.
                if (entry.bonus == 0 && !entry.own.contains("bonus")) continue;
                const Json& data = entry.own.at("bonusdata");
                const std::vector<std::string> tiles = data.at("displaypick");
                hero = data.at("bonusgame");
                ++searches;
                EXPECT_EQ(tiles.size(), data.at("number_of_pick"));
                EXPECT_LE(tiles.size(), 20u);
                EXPECT_EQ(tiles.back(), hero.empty() ? "gessomir" : hero);
                // The tile found last lies there exactly three times, and no other tile does, so
                // the search ends with one clear result.
                for (const std::string& tile : tiles)
                    EXPECT_EQ(std::ranges::count(tiles, tile) == 3, tile == tiles.back()) << tile;
                // An empty name stands for the thief, who must turn up in the last entry and not
                // before.
                EXPECT_EQ(hero.empty(), &entry == &entries.back());
            }
            // Each hero takes one search, and the thief one more.
            EXPECT_EQ(searches, wanted == std::string("two-heroes") ? 3 : 2);
        }
    }
}
}  // namespace
}  // namespace standin
