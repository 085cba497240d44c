/*
 * Loads packs of assets in small steps, one for each tick, and hands out the results by name.
 * `enqueue` collects the files of opened packs, and `load` turns the whole queue into one `Load`,
 * whose progress is polled until everything is decoded. Only then are the descriptions worked
 * through, since atlases and bitmap fonts need their pictures. All results belong to a shared
 * `State`; the steps waiting in the ticker hold it weakly, so a load stops when its state is
 * replaced or destroyed.
 */
#include "engine/assets/AssetManager.h"

#include "engine/assets/Decoding.h"
#include "engine/assets/Description.h"
#include "engine/log.h"
#include "engine/text/Font.h"

#include <algorithm>
#include <map>
#include <set>

namespace {

struct Description {
    std::string name;
    XmlFile xml;

    pugi::xml_node root() const { return xml->document_element(); }
};

// One call of `load`.
struct Load {
    Load(Scope& scope, std::function<void(double)> progress, std::vector<Queued> files)
        : life(scope.lifeline()),
          progress(std::move(progress)),
          decoding(std::move(files), Ticker::current().beginWork()) {}

    // Tells whether the caller's scope is still open; once it has closed, `progress` is no longer
    // called.
    std::shared_ptr<const Scope::Life> life;
    std::function<void(double)> progress;
    Decoding decoding;
    std::vector<Description> descriptions;  // those of atlases come first
    // The number of files last reported as done, the number of atlases at the front of
    // `descriptions`, and the index of the next description.
    std::size_t reported = 0, atlases = 0, described = 0;
};

// Created when a picture is missing for the first time, and shared by all that are missing later.
Texture placeholder() {
    static const Texture faint = [] {
        Pixels pixels(32, 32);
        std::ranges::fill(pixels.bytes, std::uint8_t{60});
        return onOwnPage(std::move(pixels));
    }();
    return faint;
}

template <class Map>
auto* find(Map& map, std::string_view name) {
    const auto found = map.find(name);
    return found == map.end() ? nullptr : &found->second;
}

// `std::less<>` allows a search with a `string_view`, without building a string for it.
template <class T>
using Named = std::map<std::string, T, std::less<>>;

}  // namespace

struct AssetManager::State {
    std::vector<Queued> queue;
    std::vector<std::shared_ptr<Load>> loads;
    Named<Texture> pictures;
    Named<Sound> sounds;
    Named<nlohmann::json> jsons;
    Named<XmlFile> xmls;
    Named<std::string> bytes;
    std::set<std::string> missed;  // names that were asked for and don't exist, each logged once
    // Static, so it counts for all managers together and survives `purge`.
    static inline int misses = 0;
    bool damaged = false;

    State() { fonts::remove(this); }  // creates the registry of fonts first, so that the registry outlives this object
    ~State() { fonts::remove(this); }

    static void advanceNextTick(std::weak_ptr<State>, std::shared_ptr<Load>);

    // Does one tick's part of a load. Returns false once the load is over.
    bool advance(Load& load) {
        // A load whose scope has closed is removed here, and one that was cancelled is already
        // gone from the list. In both cases the search below fails, and the chain of ticks ends
        // without another report.
        if (!load.life->open) end(load);
        if (std::ranges::find(loads, &load, &std::shared_ptr<Load>::get) == loads.end()) return false;
        const std::size_t files = load.decoding.files();
        if (load.reported < files) {
            const std::size_t done = load.decoding.done();
            if (done == files)
                for (Decoded& file : load.decoding.take()) keep(load, std::move(file));
            // Decoding takes the first nine tenths of the progress: 5 of 10 files give 0.45. Ticks
            // in which no file was finished report nothing.
            if (std::exchange(load.reported, done) != done) load.progress(0.9 * double(done) / double(files));
        } else if (load.described < load.descriptions.size()) {
            describe(load.descriptions[load.described++]);
            // One description a tick spreads the work. With three of them the reports are 0.925,
            // 0.95 and 0.975; the + 1 leaves the last step to the branch below.
            load.progress(0.9 + 0.1 * double(load.described) / double(load.descriptions.size() + 1));
        } else {
            // Ended before the last report, so that `isLoading` no longer counts this load when
            // the callback asks. The next tick doesn't find it and stops.
            end(load);
            load.progress(1);
        }
        return true;
    }

    void end(Load& load) {
        std::erase_if(loads, [&](const auto& one) { return one.get() == &load; });
    }

    // A file with the name of an earlier one replaces it. One that holds none of these kinds marks
    // the manager as damaged.
    void keep(Load& load, Decoded file) {
        if (file.picture)
            pictures[file.name] = file.picture;
        else if (auto* sound = std::get_if<Sound>(&file.asset))
            sounds[file.name] = std::move(*sound);
        else if (auto* json = std::get_if<nlohmann::json>(&file.asset))
            jsons[file.name] = std::move(*json);
        else if (auto* plain = std::get_if<std::string>(&file.asset))
            bytes[file.name] = std::move(*plain);
        else if (auto* xml = std::get_if<XmlFile>(&file.asset))
            keep(load, Description{file.name, std::move(*xml)});
        else if (auto* font = std::get_if<FontFile>(&file.asset))
            keep(file.name, *font);
        else
            damaged = true;
    }

    void keep(const std::string& name, const FontFile& font) {
        if (!fonts::addBytes(name, font.bytes, this)) refuse(name + " is no font that can be drawn");
    }

    void refuse(const std::string& why) {
        logLine(why);
        damaged = true;
    }

    void keep(Load& load, Description xml) {
        const Subject what = subjectOf(xml.root());
        if (what == Subject::other)
            xmls[xml.name] = std::move(xml.xml);
        else if (what == Subject::atlas)
            load.descriptions.insert(load.descriptions.begin() + load.atlases++, std::move(xml));
        else
            load.descriptions.push_back(std::move(xml));
    }

    void missing(std::string_view what, std::string_view name) {
        const std::string line = std::string(what) + " " + std::string(name);
        // A name that is asked for in every frame is logged and counted only once.
        if (!missed.insert(line).second) return;
        logLine("Missing " + line);
        ++misses;
    }

    void describe(const Description& description) {
        const pugi::xml_node root = description.root();
        const bool atlas = subjectOf(root) == Subject::atlas;
        if (subjectOf(root) == Subject::unknown)
            return logLine(std::string("XML contents not recognized: ") + root.name());

        const std::string name = pictureOf(root);
        const auto found = pictures.find(name);
        if (found == pictures.end())
            return refuse((atlas ? "Cannot create atlas: texture '" : "Cannot create bitmap font: texture '") + name +
                          "' is missing.");
        const Texture picture = found->second;
        // The whole sheet gives up its name, so a second description of the same picture would be
        // refused. It has to go before the entries are added, since one of them may bear the same
        // name.
        pictures.erase(found);
        if (atlas)
            for (auto& [entry, texture] : readAtlas(root, picture)) pictures[entry] = texture;
        else
            fonts::add(name, readFont(root, picture), this);
    }
};

// Each step queues the next one. The callback shares the load, which therefore stays alive while
// `advance` removes it from the list.
void AssetManager::State::advanceNextTick(std::weak_ptr<State> state, std::shared_ptr<Load> load) {
    Ticker::current().queueArrival([state = std::move(state), load = std::move(load)] {
        if (const auto manager = state.lock(); manager && manager->advance(*load)) advanceNextTick(manager, load);
    });
}

AssetManager::AssetManager() : state(std::make_shared<State>()) {}
AssetManager::~AssetManager() = default;

bool AssetManager::enqueue(const std::filesystem::path& place) {
    const auto pack = OpenPack::open(place);
    if (!pack) return false;
    state->damaged |= pack->lacksFiles;
    // `&file` points into the pack, so each queued file also holds the pack to keep it alive.
    for (const OpenPack::File& file : pack->files) state->queue.push_back({pack, &file});
    return true;
}

void AssetManager::load(Scope& scope, std::function<void(double)> progress) {
    // With nothing to load, the callback runs before this method returns; otherwise it runs in a
    // later tick.
    if (state->queue.empty()) return progress(1);
    const auto load = std::make_shared<Load>(scope, std::move(progress), std::exchange(state->queue, {}));
    state->loads.push_back(load);
    State::advanceNextTick(state, load);
}

// Files still in the queue and assets already stored stay; the callbacks of the running loads
// aren't called again.
void AssetManager::cancel() { state->loads.clear(); }

bool AssetManager::isLoading() const {
    return std::ranges::any_of(state->loads, [](const auto& load) { return load->life->open; });
}

bool AssetManager::damaged() const { return state->damaged; }

bool AssetManager::has(std::string_view picture) const { return find(state->pictures, picture); }
bool AssetManager::hasSound(std::string_view name) const { return find(state->sounds, name); }

Texture AssetManager::texture(std::string_view name) const {
    if (const Texture* found = find(state->pictures, name)) return *found;
    state->missing("picture", name);
    return placeholder();
}

std::vector<Texture> AssetManager::frames(std::string_view prefix) const {
    // Each frame's number has four digits: "line_10001" is a frame of "line_1", "line_100001" isn't.
    constexpr std::size_t digits = 4;
    std::vector<Texture> found;
    // The names are sorted, so all those with the prefix lie next to each other, and four digits
    // each put the frames in the order of their numbers. Gaps in the numbering are skipped.
    for (auto i = state->pictures.lower_bound(prefix); i != state->pictures.end() && i->first.starts_with(prefix); ++i)
        if (i->first.size() == prefix.size() + digits &&
            i->first.find_first_not_of("0123456789", prefix.size()) == std::string::npos)
            found.push_back(i->second);
    return found;
}

Sound AssetManager::sound(std::string_view name) const {
    if (const Sound* found = find(state->sounds, name)) return *found;
    state->missing("sound", name);
    return {};
}

// Null if there is none, and unlike a missing picture or sound this isn't logged.
const nlohmann::json* AssetManager::json(std::string_view name) const { return find(state->jsons, name); }

pugi::xml_node AssetManager::xml(std::string_view name) const {
    const XmlFile* found = find(state->xmls, name);
    return found ? (*found)->document_element() : pugi::xml_node();
}

const std::string* AssetManager::bytes(std::string_view name) const { return find(state->bytes, name); }

const std::map<std::string, Texture, std::less<>>& AssetManager::pictures() const { return state->pictures; }

// Drops the assets, fonts, queue, running loads and the damage mark together. If a progress
// callback calls this, the old state lives on until that step is over.
void AssetManager::purge() { state = std::make_shared<State>(); }

int AssetManager::misses() { return State::misses; }
