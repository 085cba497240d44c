/*
 * Runs facesAt on small tables and compares the faces, read in the order of the seats.
 */
#include "client/widget/multiplayer/SeatRing.h"

#include <gtest/gtest.h>

namespace multiplayer {
namespace {

TEST(SeatRing, GivesEverybodyAFaceOfHisOwn) {
    const struct {
        const char* name;
        int own;  // the seat of this client's player
        std::vector<int> avatars, seen;
    } cases[] = {
        {"different faces stay", 1, {2, 5, 7}, {3, 6, 8}},
        {"the player keeps his face, and others with the same one get the next men's", 3, {2, 2, 2}, {5, 7, 3}},
        {"after the last woman's comes the first", 1, {faces - 1, faces - 1}, {faces, 2}},
        {"when no man's face is left, a man gets a woman's", 1, {0, 0, 0, 0, 0, 0, 0}, {1, 3, 5, 7, 9, 11, 12}},
        {"a player who only watches needs no face", 0, {2, 2}, {3, 5}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        TableState table;
        table.seat = c.own;
        // Seats are numbered from 1 in the order of the avatars. In the second case seat 3 chooses
        // first and gets face 3; seat 1 then steps from 2 to 4, which is face 5, and seat 2 on to
        // face 7.
        for (int seat = 1; const int avatar : c.avatars) table.seats[seat++].avatar = avatar;
        std::vector<int> seen;
        for (const auto& [seat, number] : facesAt(table)) seen.push_back(number);
        EXPECT_EQ(seen, c.seen);
    }
}

}  // namespace
}  // namespace multiplayer
