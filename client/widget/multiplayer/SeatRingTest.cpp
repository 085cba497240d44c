#include "client/widget/multiplayer/SeatRing.h"

#include <gtest/gtest.h>

namespace multiplayer {
namespace {

TEST(SeatRing, LetsNobodyWearThePlayersOwnFace) {
    struct {
        const char* name;
        int own;  // his seat
        int avatars[2], seen[2];
    } const cases[] = {
        {"different ones stay", 1, {2, 5}, {3, 6}},
        {"another of his own becomes the next", 1, {2, 2}, {3, 4}},
        {"after the last comes the first", 2, {faces - 1, faces - 1}, {1, faces}},
        {"a watcher sees all as they are told", 0, {2, 2}, {3, 3}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        TableState table;
        table.seat = c.own;
        for (const int seat : {1, 2}) table.seats[seat].avatar = c.avatars[seat - 1];
        for (const int seat : {1, 2}) EXPECT_EQ(faceAt(table, seat), c.seen[seat - 1]);
    }
}

}  // namespace
}  // namespace multiplayer
