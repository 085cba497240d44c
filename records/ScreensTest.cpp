/*
 * Checks the id lists as a whole: no id occurs twice, and near misses are not accepted.
 */
#include "records/Screens.h"

#include <gtest/gtest.h>

#include <set>

namespace {

TEST(Screens, HaveOneIdEach) {
    std::set<std::string_view> ids;
    for (const ScreenKind kind : screenKinds) {
        for (const auto id : screens(kind)) EXPECT_TRUE(ids.insert(id).second) << id;
    }
    // Adding or removing an id changes this total.
    EXPECT_EQ(ids.size(), 176u);
}

TEST(Screens, AreKnownByTheirExactId) {
    EXPECT_EQ(kindOf("roulette_36_syncres"), ScreenKind::Table);
    for (const auto id : {"", "number_4d", "lobby_varesk", "SLOT_velmoriad", "../lobby", "casino_sedie_syncres1"}) {
        EXPECT_FALSE(knownScreen(id)) << id;
    }
}

}  // namespace
