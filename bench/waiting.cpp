/*
 * Goes through two waits of a player: the start of the client up to the login, and the loading of
 * one game's pack. The pack loads while this thread keeps ticking a stage at the usual rate, so
 * both the whole time and the longest tick come from one loop.
 */
#include "bench/waiting.h"

#include "bench/Player.h"
#include "client/Game.h"
#include "client/global.h"
#include "engine/Application.h"
#include "engine/assets/AssetManager.h"
#include "engine/storage/Store.h"
#include "media/checkout.h"
#include "media/packs/PackStore.h"

#include <algorithm>
#include <chrono>
#include <filesystem>
#include <thread>

namespace fs = std::filesystem;

namespace {

// A steady clock doesn't jump when the system's time is set, so differences between two calls
// hold.
double milliseconds() {
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now().time_since_epoch()).count();
}

struct Loading {
    double whole = 0, longestTick = 0;
};

// Loads a pack as the client does: sixty ticks a second go on while other threads decode.
Loading loadPack() {
    const auto archive = PackStore(checkout::packs()).get("games/android/eng/singleplayer/slot_velmoriad3001001.zip");
    Application window("Pack");
    window.takePicture();
    AssetManager media;
    Loading loading;
    bool done = false;
    // The pack has been fetched and the window opened by now, so neither counts.
    const double begin = milliseconds();
    media.enqueue(*archive);
    media.load(window.stage().scope(), [&](double part) { done = part == 1; });
    while (!done) {
        const double tick = milliseconds();
        window.stage().ticker().tick();
        loading.longestTick = std::max(loading.longestTick, milliseconds() - tick);
        // Sleeps for the rest of the tick's 16.7 ms: 11.7 ms after a tick of 5 ms. After one of 20
        // ms the rest is negative, and the next tick follows at once.
        std::this_thread::sleep_for(
            std::chrono::duration<double, std::milli>(1000. / ticksPerSecond - (milliseconds() - tick)));
    }
    // Includes the sleep after the last tick.
    loading.whole = milliseconds() - begin;
    return loading;
}

}  // namespace

void showLogin() {
    folders::set(PackStore(checkout::packs()).shipped(brandOf(Player::brand)),
                 fs::temp_directory_path() / "pellory-bench");
    Application window("Login");
    window.stage().root().make<Game>(Player::brand, "live");
    while (!global.lobbyNav) window.stage().tick();
    window.stage().runTicks(2);
    window.takePicture();
}

// Each of these two functions loads the pack anew, so their results come from different runs.
double packLoadTime() { return loadPack().whole; }
double longestPackTick() { return loadPack().longestTick; }
