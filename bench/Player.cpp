/*
 * Drives the client through its screens and records the processor time that each picture takes.
 * The constructor, `enter` and `leave` start a change of screen, wait for it in `until` and then
 * draw one more second. All of these draw through `drawFrame`, so `times` also holds the frames of
 * the login and of the waiting.
 */
#include "bench/Player.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/lobby/enterGame.h"
#include "media/checkout.h"
#include "media/packs/PackStore.h"
#include "records/Packs.h"

#include <time.h>
#include <chrono>
#include <stdexcept>
#include <thread>

namespace {

// Counts no time in which the thread sleeps or waits, so other programs and the pause in
// `drawFrame` hardly touch the result.
double threadMilliseconds() {
    timespec now;
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &now);
    return double(now.tv_sec) * 1e3 + double(now.tv_nsec) / 1e6;
}

}  // namespace

Player::Player() : window("Player"), world(window.stage(), brand) {
    until([this] { return world.screen() == brandOf(brand).loginId; });
    world.login("mira", "mira888");
    until([this] { return world.screen() == brandOf(brand).lobbyId; });
    drawFor(1);
}

void Player::drawFrame() {
    using std::chrono::steady_clock;
    // Taken before the work, so that the sleep below fills up only what is left of the tick. At 60
    // ticks a second, a tick is 16,666 microseconds here.
    const auto next = steady_clock::now() + std::chrono::microseconds(1'000'000 / ticksPerSecond);
    world.ticksAwaitWork = !assets.lobbyAssetsManager.isLoading() && !assets.gameAssetsManager.isLoading();
    world.run(1. / ticksPerSecond);
    // The step of the world is already over, so only the picture is measured.
    const double before = threadMilliseconds();
    window.takePicture(Application::Seen::atThisMoment);
    times.push_back(threadMilliseconds() - before);
    if (!world.ticksAwaitWork) std::this_thread::sleep_until(next);
}

void Player::drawFor(double seconds) {
    for (int ticksLeft = ticksOf(seconds); ticksLeft > 0; --ticksLeft) drawFrame();
}

void Player::until(const std::function<bool()>& reached) {
    // The condition is tested before each frame: if it holds at once, nothing is drawn, and the
    // last tick still gets its test before the exception.
    for (int ticksLeft = ticksOf(60); !reached(); --ticksLeft) {
        if (ticksLeft == 0) throw std::runtime_error("The client stays in " + world.screen());
        drawFrame();
    }
}

void Player::enter(std::string_view game) {
    enterGame({.gameid = std::string(game), .status = "active", .type = "singleplayer", .multiplier = 1}, {});
    until([&] { return world.screen() == game; });
    drawFor(1);
}

void Player::leave() {
    backToLobby();
    until([this] { return world.screen() == brandOf(brand).lobbyId; });
    drawFor(1);
}

void drawPacksFor(std::string_view game) {
    const PackStore store(checkout::packs());
    store.shipped(brandOf(Player::brand));
    store.get(packFor(PackKind::Lobby, "lobby", Player::brand, "android", "eng").remote);
    store.get(packFor(PackKind::Singleplayer, game, Player::brand, "android", "eng").remote);
}
