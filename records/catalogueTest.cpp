/*
 * Checks that no two games share an id, as findGame returns only the first match.
 */
#include "records/catalogue.h"

#include <gtest/gtest.h>

#include <set>

namespace {

TEST(Catalogue, HasAnIdOfItsOwnForEachGame) {
    std::set<std::string_view> ids;
    for (const GameRecord& game : catalogue()) EXPECT_TRUE(ids.insert(game.id).second) << game.id;
}

}  // namespace
