/*
 * Plays one round of a board game and times every tick until the shown balance has caught up with
 * the real one. It bets on all boxes, tells the server which outcome to give, and only then
 * presses START. Ticks run back to back, without waiting for a display.
 */
#include "bench/boardTick.h"

#include "engine/display/Renderer.h"
#include "tour/boards/BoardPlayer.h"

#include <algorithm>
#include <chrono>

double boardTickTime(std::string_view game, const char* outcome) {
    Stage stage;
    World world{stage, "tolvane_my_kiosk", World::Media::blank};
    BoardPlayer player(world, game);
    world.enterLobby();
    player.enter();
    player.awaitBetting();
    for (const boards::Box& box : player.spec.boxes) player.hold(box.id);
    world.server.follow({.action = std::string(player.spec.requests.draw), .outcome = outcome});
    player.press(boards::ButtonAct::start);
    world.run(0.1);

    Canvas canvas;
    double busiest = 0;
    // Compared once per simulated second, so the last second is measured to its end.
    while (player.shown() != player.balance()) {
        std::vector<double> times;
        for (int tick = 0; tick < ticksPerSecond; ++tick) {
            const auto start = std::chrono::steady_clock::now();
            stage.tick();
            Renderer(canvas).draw(stage.root(), Stage::size, 1);
            times.push_back(
                std::chrono::duration<double, std::micro>(std::chrono::steady_clock::now() - start).count());
        }
        std::ranges::sort(times);
        // The median keeps a single slow tick from deciding the figure; the maximum then picks the
        // second with the slowest median.
        busiest = std::max(busiest, times[times.size() / 2]);
    }
    return busiest;
}
