#include "bench/tableTick.h"

#include "engine/display/Renderer.h"
#include "tour/tables/TablePlayer.h"

#include <algorithm>
#include <vector>

namespace {

// With four chips on each of up to 60 areas, from so many seconds after the draw.
double tickTimeAt(std::string_view table, double seconds, const TimeOf& timeOf) {
    Stage stage;
    World world(stage, "tolvane_my_kiosk");
    TablePlayer player(world, table);
    world.login("mira", "mira888");
    world.runUntil([&] { return world.screen() == "lobby_tolvane"; }, 60);
    world.run(1);
    player.enter();
    player.startPlaying();
    const auto& areas = world.find<tables::BetAreas>()->all();
    const std::size_t stacks = std::min<std::size_t>(60, areas.size());
    for (std::size_t stack = 0; stack < stacks; ++stack) player.place(areas[stack * (areas.size() / stacks)]->id, 4);
    player.draw();
    world.run(seconds);

    Canvas canvas;
    std::vector<double> times;
    for (int round = 0; round < 15; ++round)  // five seconds
        times.push_back(timeOf([&] {
            stage.tick();
            Renderer(canvas).draw(stage.root(), Stage::size, 1);
        }));
    std::ranges::sort(times);
    return times[times.size() / 2];
}

}  // namespace

double tableTickTime(const TimeOf& timeOf) { return tickTimeAt("roulette_36", 3, timeOf); }
double diceTickTime(const TimeOf& timeOf) { return tickTimeAt("casino_sicbo", 15, timeOf); }
