#include "bench/memory.h"

#include "client/global.h"
#include "client/widget/lobby/enterGame.h"
#include "engine/Application.h"
#include "engine/heap.h"
#include "media/checkout.h"
#include "media/packs/contents.h"
#include "media/packs/drawing.h"
#include "media/packs/PackStore.h"
#include "records/catalogue.h"
#include "records/Packs.h"
#include "records/slots/SlotSpec.h"
#include "tour/World.h"

#include <unistd.h>
#include <algorithm>
#include <cstdio>
#include <fstream>
#include <stdexcept>

namespace {

constexpr const char* brand = "tolvane_my_kiosk";
constexpr std::size_t gamesPlayed = 10;

double residentMegabytes() {
    double all = 0, resident = 0;
    std::ifstream("/proc/self/statm") >> all >> resident;
    return resident * double(sysconf(_SC_PAGESIZE)) / (1 << 20);
}

double areaOf(const slots::SlotSpec* slot) {
    double area = 0;
    for (const Asset& asset : gamePack(slot->id))
        for (const Still& still : stillsOf(asset, galleryOf({"eng", brand, std::string(slot->id)})))
            area += still.size.width * still.size.height;
    return area;
}

// The largest first; with too few slots, some come twice.
std::vector<std::string_view> largestSlots() {
    std::vector<std::pair<double, std::string_view>> slots;
    for (const auto* slot : slots::all()) slots.emplace_back(areaOf(slot), slot->id);
    std::ranges::sort(slots, std::greater());
    std::vector<std::string_view> ids;
    for (std::size_t i = 0; i < gamesPlayed; ++i) ids.push_back(slots[i % slots.size()].second);
    return ids;
}

Memory measure(const std::string& program) {
    const PackStore store(checkout::packs());
    store.shipped(brandOf(brand));
    store.get(packFor(PackKind::Lobby, "lobby", brand, "android", "eng").remote);
    std::string command = program + " " + std::string(playsForMemory);
    for (const std::string_view game : largestSlots()) {
        store.get(packFor(PackKind::Singleplayer, game, brand, "android", "eng").remote);
        command.append(" ").append(game);
    }
    Memory memory{};
    FILE* output = popen(command.c_str(), "r");
    const int figures = std::fscanf(output, "%lf %lf", &memory.inSlot, &memory.growth);
    if (pclose(output) != 0 || figures != 2) throw std::runtime_error(command + " failed");
    return memory;
}

}  // namespace

const Memory& measuredMemory(const std::string& program) {
    static const Memory memory = measure(program);
    return memory;
}

void playForMemory(std::span<const std::string_view> games) {
    heap::keepLargeBlocksApart();  // as the client does
    Application window("Memory");
    World world(window.stage(), brand);
    // Long enough for the driver to have taken every page.
    const auto residentIn = [&](std::string_view screen) {
        const auto shown = [&] { return window.picture(), world.screen() == screen; };
        if (!world.runUntil(shown, 30)) throw std::runtime_error(std::string(screen) + " doesn't come");
        world.runUntil([&] { return !shown(); }, 1);
        return residentMegabytes();
    };
    const std::string_view lobby = brandOf(brand).lobbyId;
    residentIn(brandOf(brand).loginId);
    world.login("mira", "mira888");
    residentIn(lobby);

    std::vector<double> inSlot, inLobby;
    // The first game once more at the end: how much of the lobby the driver still holds depends on the game before.
    std::vector<std::string_view> played(games.begin(), games.end());
    played.push_back(games.front());
    for (const std::string_view game : played) {
        enterGame({.gameid = std::string(game), .status = "active", .type = "singleplayer", .multiplier = 1}, {});
        inSlot.push_back(residentIn(game));
        backToLobby();
        inLobby.push_back(residentIn(lobby));
    }
    std::printf("%f %f\n", std::ranges::max(inSlot), (inLobby.back() / inLobby.front() - 1) * 100);
}
