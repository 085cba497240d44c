#include "bench/serverTableTick.h"

#include "client/screens/multiplayer/ServerTable.h"
#include "client/widget/multiplayer/SeatRing.h"
#include "engine/display/Renderer.h"
#include "tour/tiles.h"

#include <algorithm>

double longestTickAt(std::string_view game, double (*nowInMicroseconds)()) {
    using namespace multiplayer;
    Stage stage;
    World world{stage, "tolvane_my_kiosk", World::Media::blank};
    world.enterLobby();
    enterByTile(world, std::string(game));
    world.runUntil([&] { return world.find<ServerTable>() && world.find<ServerTable>()->shownTable().contains("buy"); },
                   60);
    world.run(1);
    if (!world.find<BuyIn>()) world.find<SeatRing>()->chosen(1);
    world.find<BuyIn>()->bought(world.find<BuyIn>()->offer.most);
    world.runUntil([&] { return !world.find<BuyIn>(); }, 1);

    Canvas canvas;
    double longest = 0;
    const auto tick = [&] {
        stage.ticker().awaitPendingWork(60);  // waits for the network, which must not count
        const double before = nowInMicroseconds();
        stage.ticker().tick();  // the table gets the messages that the server has sent during the last `world.run`
        Renderer(canvas).draw(stage.root(), Stage::size, 1);
        longest = std::max(longest, nowInMicroseconds() - before);
        world.run(1. / ticksPerSecond);
    };
    const auto table = [&]() -> const Json& { return world.find<ServerTable>()->shownTable(); };
    // Fishing has no hands. Instead, half a minute of shooting with a held finger is measured.
    const bool fishing = !table().contains("playing");
    if (fishing) stage.press({480, 300});
    for (int hand = 0; hand < 2; ++hand) {
        while (!fishing && !flagOf(field(table(), "playing"))) {
            for (const char* word : {"continue", "ready", "imback"}) world.tap(translate(word));
            world.run(1);
        }
        longest = 0;
        for (int ticksLeft = 30 * ticksPerSecond; fishing ? ticksLeft-- > 0 : flagOf(field(table(), "playing"));)
            tick();
    }
    return longest;
}
