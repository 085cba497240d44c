#include "bench/memory.h"

#include "bench/Player.h"
#include "engine/heap.h"
#include "media/packs/contents.h"
#include "media/packs/drawing.h"
#include "records/catalogue.h"
#include "records/slots/SlotSpec.h"

#include <unistd.h>
#include <algorithm>
#include <cstdio>
#include <fstream>
#include <stdexcept>

namespace {

constexpr std::size_t gamesPlayed = 10;

double residentMegabytes() {
    double all = 0, resident = 0;
    std::ifstream("/proc/self/statm") >> all >> resident;
    return resident * double(sysconf(_SC_PAGESIZE)) / (1 << 20);
}

// Returns the most memory that the program has used since the last call.
double takePeakMegabytes() {
    double kilobytes = 0;
    std::ifstream status("/proc/self/status");
    for (std::string word; status >> word;)
        if (word == "VmHWM:") status >> kilobytes;
    std::ofstream("/proc/self/clear_refs") << 5;
    return kilobytes / 1024;
}

double areaOf(const slots::SlotSpec* slot) {
    double area = 0;
    for (const Asset& asset : gamePack(slot->id))
        for (const Still& still : stillsOf(asset, galleryOf({"eng", Player::brand, std::string(slot->id)})))
            area += still.size.width * still.size.height;
    return area;
}

// The ten slots with the largest pictures, the largest first. If there are fewer than ten, some come twice.
std::vector<std::string_view> largestSlots() {
    std::vector<std::pair<double, std::string_view>> slots;
    for (const auto* slot : slots::all()) slots.emplace_back(areaOf(slot), slot->id);
    std::ranges::sort(slots, std::greater());
    std::vector<std::string_view> ids;
    for (std::size_t i = 0; i < gamesPlayed; ++i) ids.push_back(slots[i % slots.size()].second);
    return ids;
}

Memory measure(const std::string& program) {
    std::string command = program + " " + std::string(memoryOption);
    for (const std::string_view game : largestSlots()) {
        drawPacksFor(game);
        command.append(" ").append(game);
    }
    Memory memory{};
    FILE* output = popen(command.c_str(), "r");
    const int figures = std::fscanf(output, "%lf %lf %lf", &memory.inSlot, &memory.loading, &memory.growth);
    if (pclose(output) != 0 || figures != 3) throw std::runtime_error(command + " failed");
    return memory;
}

}  // namespace

const Memory& measuredMemory(const std::string& program) {
    static const Memory memory = measure(program);
    return memory;
}

void playForMemory(std::span<const std::string_view> games) {
    heap::keepLittle();  // as the client does
    Player player;
    std::vector<double> inSlot, loading, inLobby;
    // How much of the lobby the graphics driver keeps in memory depends on the game that was played last. So the first
    // game is played again at the end, and the two visits to the lobby after this game are compared.
    std::vector<std::string_view> played(games.begin(), games.end());
    played.push_back(games.front());
    for (const std::string_view game : played) {
        takePeakMegabytes();
        player.enter(game);
        loading.push_back(takePeakMegabytes());
        inSlot.push_back(residentMegabytes());
        player.leave();
        inLobby.push_back(residentMegabytes());
    }
    std::printf("%f %f %f\n", std::ranges::max(inSlot), std::ranges::max(loading),
                (inLobby.back() / inLobby.front() - 1) * 100);
}
