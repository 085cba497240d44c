/*
 * Logs in, enters the lottery through its tile in the lobby and lets `pageChangeTime` measure the
 * slides of its form. The buttons are found by their translated labels, anew in each round.
 */
#include "bench/lotteryTick.h"

#include "bench/lobbyTick.h"
#include "client/screens/fourd/controls.h"
#include "records/Brand.h"
#include "tour/tiles.h"

#include <stdexcept>

double lotteryTickTime(const MeasureTick& timeOf) {
    const Brand& brand = brandOf("pellory");
    Stage stage;
    World world(stage, brand.id, World::Media::blank);
    world.login("mira", "mira888");
    world.runUntil([&] { return world.screen() == brand.lobbyId; }, 60);
    world.run(2);
    enterByTile(world, "tessory");
    world.runUntil([&] { return world.screen() == "tessory"; }, 60);

    return pageChangeTime(world, timeOf, [&](int round) {
        // Even rounds open the form with one button, and odd rounds return with the other, so each
        // round starts where the one before it ended.
        const std::string label = fourd::translate(round % 2 == 0 ? "betting" : "back");
        Node* button = world.find([&](Node& node) {
            const auto* one = dynamic_cast<Button*>(&node);
            return one && one->label() == label;
        });
        if (!button || !stage.tap(*button)) throw std::runtime_error(label + " can't be tapped");
    });
}
