/*
 * Times ticks of a lobby in a world with blank media. `lobbyTickTime` logs in, opens the list of
 * games and lets `pageChangeTime` turn its pages. `pollTickTime` instead leaves the lobby alone
 * and looks for the slowest tick in each poll interval.
 */
#include "bench/lobbyTick.h"

#include "client/global.h"
#include "engine/display/Renderer.h"
#include "records/Brand.h"
#include "records/skins/BrandSkins.h"
#include "tour/tiles.h"

#include <algorithm>
#include <stdexcept>
#include <vector>

namespace {

void login(World& world, const Brand& brand) {
    world.login("mira", "mira888");
    world.runUntil([&] { return world.screen() == brand.lobbyId; }, 60);
    world.run(2);
}

}  // namespace

double lobbyTickTime(const MeasureTick& timeOf, std::string_view id) {
    const Brand& brand = brandOf(id);
    const StackedSkin* stacked = brand.skins->stackedLobby;
    // A brand without a stacked lobby must have a tabbed one.
    const PagedGrid& list = stacked ? stacked->games.list : brand.skins->tabbedLobby->list;
    Stage stage;
    World world(stage, brand.id, World::Media::blank);
    const auto tap = [&](const Picture& button) {
        if (!world.tapPicture(button.key)) throw std::runtime_error(std::string(button.key) + " can't be tapped");
    };
    login(world, brand);
    goHome(world);
    // The stacked lobby first needs its category opened. The category must exist in the skin, as
    // the result of the search is used directly.
    if (stacked)
        tapCategory(world, *std::ranges::find(stacked->home.categories, "singleplayer_games", &WalletCategory::wallet));

    // Goes forward in even rounds and back in odd ones, so two pages are enough for all rounds.
    return pageChangeTime(world, timeOf, [&](int round) { tap(round % 2 == 0 ? list.next.up : list.previous.up); });
}

double pageChangeTime(World& world, const MeasureTick& timeOf, const std::function<void(int round)>& turn) {
    Canvas canvas;
    std::vector<double> times;
    for (int round = 0; round < 15; ++round) {
        // Lets the previous slide end first. This second and the tap itself stay outside the
        // measurement.
        world.run(1);
        turn(round);
        times.push_back(timeOf([&] {
            world.stage.tick();
            Renderer(canvas).draw(world.stage.root(), Stage::size, 1);
        }));
    }
    std::ranges::sort(times);
    // The eighth of the fifteen sorted times.
    return times[times.size() / 2];
}

double pollTickTime(double (*nowInMicroseconds)(), std::string_view id) {
    Stage stage;
    World world(stage, id, World::Media::blank);
    login(world, brandOf(id));
    Canvas canvas;
    std::vector<double> longest;  // for each poll, the longest tick until the next one
    for (int poll = 0; poll < 9; ++poll) {
        // Starts a new interval at 0, which its ticks then raise to the longest of them. An
        // average would hide the one tick that handles a reply among many quiet ones.
        longest.push_back(0);
        for (int ticksLeft = ticksOf(global.pollInterval() / 1000.); ticksLeft > 0; --ticksLeft) {
            const double before = nowInMicroseconds();
            stage.tick();
            Renderer(canvas).draw(stage.root(), Stage::size, 1);
            longest.back() = std::max(longest.back(), nowInMicroseconds() - before);
        }
    }
    std::ranges::sort(longest);
    return longest[longest.size() / 2];
}
