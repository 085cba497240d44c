#include "bench/tableTick.h"

#include "engine/display/Renderer.h"
#include "tour/tables/TablePlayer.h"

#include <algorithm>
#include <vector>

double tableTickTime(const std::function<double(const std::function<void()>&)>& timeOf) {
    Stage stage;
    World world(stage, "tolvane_my_kiosk");
    TablePlayer player(world, "roulette_36");
    world.login("mira", "mira888");
    world.runUntil([&] { return world.screen() == "lobby_tolvane"; }, 60);
    world.run(1);
    player.enter();
    player.startPlaying();
    const auto& areas = world.find<tables::BetAreas>()->all();
    for (int stack = 0; stack < 60; ++stack) player.place(areas[std::size_t(stack) * 2]->id, 4);
    player.draw();
    world.run(3);

    Canvas canvas;
    std::vector<double> times;
    for (int round = 0; round < 15; ++round)  // five seconds: the ball is still running
        times.push_back(timeOf([&] {
            stage.tick();
            Renderer(canvas).draw(stage.root(), Stage::size, 1);
        }));
    std::ranges::sort(times);
    return times[times.size() / 2];
}
