/*
 * Checks the mirrored view and the life of a shot on a bare stage, with calls in place of the
 * server's messages. The first test needs no running time; the second runs the stage so that the
 * sea's timer can find the hit.
 */
#include "client/widget/fishing/Sea.h"

#include "engine/display/Stage.h"

#include <gtest/gtest.h>

#include <cmath>

namespace multiplayer::fishing {
namespace {

using namespace rules::fishing;

TEST(Sea, ShowsEveryPlayerHisCannonAtTheLowerLeft) {
    Stage stage;
    auto& sea = stage.root().make<Sea>();
    const Position first = cannonOf(1);
    for (int seat = 1; seat <= seats; ++seat) {
        SCOPED_TRACE(seat);
        sea.viewFrom(seat);
        EXPECT_EQ(sea.asSeen(cannonOf(seat)), (Point{first.x, first.y}));
        for (const Point finger : {Point{480, 100}, {120, 300}, {900, 560}}) {
            const double angle = std::atan2(finger.y - first.y, finger.x - first.x);
            // The flight starts at the muzzle, so that distance is taken off. The angle goes from
            // screen to table and the resulting place back again, which has to end at the finger.
            const double seconds = (std::hypot(finger.y - first.y, finger.x - first.x) - muzzle) / shotSpeed;
            const Flight flight = flightOf(seat, sea.asSeen(angle), seconds);
            EXPECT_NEAR(sea.asSeen(flight.at).x, finger.x, 1);
            EXPECT_NEAR(sea.asSeen(flight.at).y, finger.y, 1);
            EXPECT_NEAR(sea.asSeen(flight.angle), angle, 1e-6);
        }
    }
}

TEST(Sea, ReportsAHitOnceAndCountsItsCostUntilTheReply) {
    Stage stage;
    auto& sea = stage.root().make<Sea>();
    std::vector<int> struck;
    sea.struck.connect(sea.scope(), [&](const Shot&, const Sea::Fish& fish) { struck.push_back(fish.id); });
    // Sets the table's time first, because the start times below are relative to 20,000.
    sea.syncTime(20'000);
    for (const Sea::Fish& damaged : {Sea::Fish{0, -1, -1, 0}, {1, 99, 0, 0}, {2, 0, -7, 0}}) sea.add(damaged);
    // Fish 3 to 59 make 57, with starts spread over the past from 19,400 back to 8,200. The three
    // damaged ones must not be among them.
    for (int id = 3; id < 60; ++id) sea.add({id, id % 15, 7 * id % ways(), 20'000 - 200 * id});
    ASSERT_EQ(sea.fish().size(), 57u);
    sea.shoot({1, 7, 3, -1, sea.now()});
    stage.runFor(20);
    // The shot goes on flying through a crowded sea, but once spent it must not report another
    // fish.
    ASSERT_EQ(struck.size(), 1u);
    EXPECT_EQ(sea.powerInFlight(1), 3);
    sea.removeShot(1, 7);
    EXPECT_EQ(sea.powerInFlight(1), 0);
}

}  // namespace
}  // namespace multiplayer::fishing
