// tour [--blank] [--shots DIR] [--brand ID] [--language CODE] [--jobs N] [SCREEN...]
// tour --rough [--seed N] [--seeds N] [--brand ID] [--jobs N] [SCREEN...]
// prints "ok ID" or "FAIL ID: reason" for every screen
#include "engine/assets/AssetManager.h"
#include "engine/storage/Store.h"
#include "operator/games.h"
#include "records/Languages.h"
#include "tour/processes.h"
#include "tour/rough/roughPlay.h"
#include "tour/Visit.h"

#include <algorithm>
#include <iostream>
#include <numeric>

namespace {

struct Wanted {
    World::Media media = World::Media::drawn;
    std::filesystem::path shots;
    std::string brand, language;
    int jobs = 4;  // a process can take a gigabyte of memory
    bool rough = false;
    int seed = 1, seeds = 1;  // of rough play: the first, and how many
    std::vector<std::string> screens;

    bool holds(const TourStop& stop) const {
        if (!screens.empty()) return std::ranges::count(screens, stop.screen) > 0;
        return brand.empty() || stop.brand == brand;
    }
};

Wanted read(int count, char** words) {
    Wanted wanted;
    for (int i = 1; i < count; ++i) {
        const std::string word = words[i];
        if (word == "--blank")
            wanted.media = World::Media::blank;
        else if (word == "--rough")
            wanted.rough = true;
        else if (word == "--seed" && i + 1 < count)
            wanted.seed = std::atoi(words[++i]);
        else if (word == "--seeds" && i + 1 < count)
            wanted.seeds = std::max(1, std::atoi(words[++i]));
        else if (word == "--shots" && i + 1 < count)
            wanted.shots = words[++i];
        else if (word == "--brand" && i + 1 < count)
            wanted.brand = words[++i];
        else if (word == "--language" && i + 1 < count)
            wanted.language = words[++i];
        else if (word == "--jobs" && i + 1 < count)
            wanted.jobs = std::max(1, std::atoi(words[++i]));
        else
            wanted.screens.push_back(word);
    }
    return wanted;
}

// Judges the size of the packs that the client had to load on the way to a screen.
void weighPacks() {
    for (const auto& file : std::filesystem::recursive_directory_iterator(folders::storage())) {
        const std::string name = file.path().stem();
        const int most = name == "lobby" ? 8 : 12;
        must(file.path().extension() != ".zip" || file.file_size() <= std::uintmax_t(most) << 20,
             "the pack " + name + " has more than " + std::to_string(most) + " MB");
    }
}

void play(const TourStop& stop, Visit& visit) {
    stop.visit(visit);
    weighPacks();
    must(AssetManager::misses() == 0, "the client asks for pictures or sounds that its packs lack");
    must(visit.world.treasureCalls.canReachPlayer(),
         "the player can't be called to a treasure box, not even after a round");
}

// With blank packs each screen is played in one of the languages, always the same.
std::string languageOf(std::string_view screen) {
    return std::string(languages[std::accumulate(screen.begin(), screen.end(), 0u) % std::size(languages)].code);
}

void go(const TourStop& stop, const std::string& brand, const Wanted& wanted) {
    const bool drawn = wanted.media == World::Media::drawn;
    const auto window = drawn ? std::make_unique<Application>("Tour") : nullptr;
    const auto blank = drawn ? nullptr : std::make_unique<Stage>();
    Stage& stage = drawn ? window->stage() : *blank;
    const auto notes =
        wanted.shots.empty() ? nullptr : std::make_unique<Notes>(stage, wanted.shots / stop.screen, drawn);
    // Sounds end only when they are mixed. Without mixing, the first sounds would leave no room for new ones.
    const auto mixing = notes ? nullptr : std::make_unique<Recording>(stage, "");
    World world(stage, brand, wanted.media);
    world.checksTexts = true;
    Visit visit(window.get(), world, stop.screen, notes.get());
    visit.language = wanted.language.empty() && !drawn ? languageOf(stop.screen) : wanted.language;
    play(stop, visit);
}

void addJobs(std::vector<Job>& jobs, const TourStop& stop, const Wanted& wanted) {
    const std::string& brand = wanted.brand.empty() ? stop.brand : wanted.brand;
    if (!wanted.rough) return jobs.push_back({stop.screen, [&] { go(stop, brand, wanted); }});
    const bool anywhere = wanted.brand.empty() && standin::gameOf(stop.screen);
    for (int seed = wanted.seed; seed < wanted.seed + wanted.seeds; ++seed) {
        // Half of the runs begin at a brand whose lobby calls players out of a game to the treasure box, since the
        // usual lobby doesn't.
        const std::string_view lobby = anywhere && seed % 2 == 1 ? "pellory" : std::string_view(brand);
        jobs.push_back({stop.screen + " --seed " + std::to_string(seed),
                        [&stop, lobby, seed] { playRough(lobby, stop.screen, std::uint64_t(seed)); }});
    }
}

}  // namespace

int main(int count, char** words) {
    const Wanted wanted = read(count, words);
    if (!wanted.shots.empty()) std::filesystem::create_directories(wanted.shots);
    const std::vector<TourStop> stops = allStops(wanted.brand);
    std::vector<Job> jobs;
    for (const TourStop& stop : stops)
        if (wanted.holds(stop)) addJobs(jobs, stop, wanted);
    for (const std::string& screen : wanted.screens)
        if (std::ranges::count(stops, screen, &TourStop::screen) == 0)
            jobs.push_back({screen, [] { throw std::runtime_error("there is no such screen"); }});
    if (jobs.empty()) std::cout << "FAIL: " << wanted.brand << " has no screens\n";
    const int failed = inProcesses(jobs, wanted.jobs);
    std::cout << "screens: " << int(jobs.size()) - failed << " passed, " << failed << " failed\n";
    return failed > 0 || jobs.empty();
}
