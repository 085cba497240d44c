/*
 * Checks that freePlace centres a 400 by 100 sign on a 1000 by 500 table, or moves it just clear
 * of the taken areas. The expected spots are middles: at {500, 150} the sign ends at y = 200,
 * where the chips begin.
 */
#include "client/widget/casino/WinSign.h"

#include <gtest/gtest.h>

namespace tables {

namespace {

struct Case {
    const char* name;
    std::vector<Area> taken;
    Spot at;
};

const Case cases[] = {
    {"on an empty table in the middle", {}, {500, 250}},
    {"above chips that lie in the middle", {{450, 200, 100, 100}}, {500, 150}},
    {"beside a column that leaves no room above it", {{480, 0, 40, 500}}, {280, 250}},
    {"in the middle if all is taken", {{0, 0, 1000, 500}}, {500, 250}},
};

}  // namespace

TEST(WinSign, CoversNoChipsThatHaveWonIfThereIsRoom) {
    for (const auto& [name, taken, at] : cases) {
        SCOPED_TRACE(name);
        const Spot place = freePlace({400, 100}, {0, 0, 1000, 500}, taken);
        EXPECT_EQ(place.x, at.x);
        EXPECT_EQ(place.y, at.y);
    }
}

}  // namespace tables
