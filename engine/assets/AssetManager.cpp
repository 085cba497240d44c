#include "engine/assets/AssetManager.h"

#include "engine/assets/Description.h"
#include "engine/assets/Pack.h"
#include "engine/assets/decode.h"
#include "engine/assets/limits.h"
#include "engine/log.h"
#include "engine/text/Font.h"

#include <algorithm>
#include <atomic>
#include <map>
#include <mutex>
#include <set>
#include <thread>

namespace {

// Pictures that one tick takes over, so that none lasts longer than the display shows it.
constexpr std::int64_t pixelsATick = 2'000'000;

struct Queued {
    std::shared_ptr<const Pack> pack;
    const Pack::File* file;

    std::string name() const { return std::filesystem::path(file->path).stem().string(); }
};

// The workers' side of a load: everything is read and decoded as soon as there is a hand free.
class Decoding {
public:
    Decoding(const std::vector<Queued>& files, const Ticker::Errand& errand) : files(files), results(files.size()) {
        const std::size_t hands = std::min<std::size_t>(files.size(), std::clamp(std::thread::hardware_concurrency(), 1u, 8u));
        // The errand goes home with the last of them.
        for (std::size_t i = 0; i < hands; ++i) workers.emplace_back([this, errand] { work(); });
    }
    ~Decoding() { next = files.size(); }  // what is begun is ended

    // In the order of the queue; none: not there yet.
    std::optional<Asset> take(std::size_t i) {
        const std::lock_guard lock(mutex);
        return std::exchange(results[i], std::nullopt);
    }

private:
    void work() {
        PackReader reader;
        for (std::size_t i = next++; i < files.size(); i = next++) {
            Asset asset = read(reader, files[i]);
            const std::lock_guard lock(mutex);
            results[i] = std::move(asset);
        }
    }

    Asset read(PackReader& reader, const Queued& one) {
        auto bytes = reader.read(*one.pack, *one.file);
        if (!bytes) return {};
        const std::string place = (one.pack->place / one.file->path).string();
        const std::int64_t more = pixelsOf(*bytes);
        if ((pixels += more) > limits::packPixels) {
            pixels -= more;
            logLine(place + " is one picture too many to keep in memory");
            return {};
        }
        return decode(std::move(*bytes), place);
    }

    const std::vector<Queued>& files;
    std::mutex mutex;
    std::vector<std::optional<Asset>> results;
    std::atomic<std::size_t> next = 0;
    std::atomic<std::int64_t> pixels = 0;
    std::vector<std::jthread> workers;  // last, so that they end first
};

struct Description {
    std::string name;
    XmlFile xml;

    pugi::xml_node root() const { return xml->document_element(); }
};

// One call of load(), from the queue to the names.
struct Load {
    std::vector<Queued> files;
    std::shared_ptr<const Scope::Life> life;
    std::function<void(double)> progress;
    Album album = {};
    std::vector<Description> descriptions = {};  // first those of atlases
    std::size_t taken = 0, atlases = 0, described = 0;
    std::unique_ptr<Decoding> decoding = {};  // last, for it reads the files
};

Texture placeholder() {
    static const Texture faint = [] {
        Pixels pixels(32, 32);
        std::ranges::fill(pixels.bytes, std::uint8_t{60});
        return Album().add(pixels);
    }();
    return faint;
}

template <class Map>
auto* find(Map& map, std::string_view name) {
    const auto found = map.find(name);
    return found == map.end() ? nullptr : &found->second;
}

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
    std::set<std::string> missed;  // said once

    State() { fonts::remove(this); }  // the registry of fonts is there first, so it goes last
    ~State() { fonts::remove(this); }

    static void advanceNextTick(std::weak_ptr<State>, std::shared_ptr<Load>);

    // What one tick does for a load; false: it is over.
    bool advance(Load& load) {
        if (!load.life->open) end(load);
        if (std::ranges::find(loads, &load, &std::shared_ptr<Load>::get) == loads.end()) return false;
        if (load.taken < load.files.size()) {
            if (takeFiles(load)) load.progress(0.9 * double(load.taken) / double(load.files.size()));
        } else if (load.described < load.descriptions.size()) {
            describe(load.descriptions[load.described++]);
            load.progress(0.9 + 0.1 * double(load.described) / double(load.descriptions.size() + 1));
        } else {
            end(load);
            load.progress(1);
        }
        return true;
    }

    void end(Load& load) {
        std::erase_if(loads, [&](const auto& one) { return one.get() == &load; });
    }

    bool takeFiles(Load& load) {
        const std::size_t before = load.taken;
        for (std::int64_t pixels = 0; load.taken < load.files.size() && pixels < pixelsATick; ++load.taken) {
            auto asset = load.decoding->take(load.taken);
            if (!asset) break;
            if (const auto* picture = std::get_if<Pixels>(&*asset)) pixels += std::int64_t(picture->width) * picture->height;
            keep(load, load.files[load.taken], std::move(*asset));
        }
        return load.taken > before;
    }

    void keep(Load& load, const Queued& file, Asset asset) {
        const std::string name = file.name();
        if (auto* picture = std::get_if<Pixels>(&asset)) pictures[name] = load.album.add(std::move(*picture), file.pack->scale);
        else if (auto* sound = std::get_if<Sound>(&asset)) sounds[name] = std::move(*sound);
        else if (auto* json = std::get_if<nlohmann::json>(&asset)) jsons[name] = std::move(*json);
        else if (auto* plain = std::get_if<std::string>(&asset)) bytes[name] = std::move(*plain);
        else if (auto* font = std::get_if<FontFile>(&asset)) {
            if (!fonts::addBytes(name, font->bytes, this)) logLine(name + " is no font that can be drawn");
        } else if (auto* xml = std::get_if<XmlFile>(&asset)) keep(load, {name, std::move(*xml)});
    }

    void keep(Load& load, Description xml) {
        const Describes what = whatDescribes(xml.root());
        if (what == Describes::other) xmls[xml.name] = std::move(xml.xml);
        else if (what == Describes::atlas) load.descriptions.insert(load.descriptions.begin() + load.atlases++, std::move(xml));
        else load.descriptions.push_back(std::move(xml));
    }

    void missing(std::string_view what, std::string_view name) {
        const std::string line = std::string(what) + " " + std::string(name);
        if (missed.insert(line).second) logLine("Missing " + line);
    }

    void describe(const Description& description) {
        const pugi::xml_node root = description.root();
        const bool atlas = whatDescribes(root) == Describes::atlas;
        if (whatDescribes(root) == Describes::unknown) return logLine(std::string("XML contents not recognized: ") + root.name());

        const std::string name = pictureOf(root);
        const auto found = pictures.find(name);
        if (found == pictures.end())
            return logLine((atlas ? "Cannot create atlas: texture '" : "Cannot create bitmap font: texture '") + name + "' is missing.");
        const Texture picture = found->second;
        pictures.erase(found);
        if (atlas)
            for (auto& [entry, texture] : readAtlas(root, picture)) pictures[entry] = texture;
        else fonts::add(name, readFont(root, picture), this);
    }
};

void AssetManager::State::advanceNextTick(std::weak_ptr<State> state, std::shared_ptr<Load> load) {
    Ticker::current().arrive([state = std::move(state), load = std::move(load)] {
        if (const auto manager = state.lock(); manager && manager->advance(*load)) advanceNextTick(manager, load);
    });
}

AssetManager::AssetManager() : state(std::make_shared<State>()) {}
AssetManager::~AssetManager() = default;

bool AssetManager::enqueue(const std::filesystem::path& place) {
    const auto pack = Pack::open(place);
    if (!pack) return false;
    for (const Pack::File& file : pack->files) state->queue.push_back({pack, &file});
    return true;
}

void AssetManager::load(Scope& scope, std::function<void(double)> progress) {
    if (state->queue.empty()) return progress(1);
    auto load = std::make_shared<Load>(std::exchange(state->queue, {}), scope.lifeline(), std::move(progress));
    load->decoding = std::make_unique<Decoding>(load->files, Ticker::current().errand());
    state->loads.push_back(load);
    State::advanceNextTick(state, load);
}

void AssetManager::cancel() { state->loads.clear(); }

bool AssetManager::isLoading() const {
    return std::ranges::any_of(state->loads, [](const auto& load) { return load->life->open; });
}

bool AssetManager::has(std::string_view picture) const { return find(state->pictures, picture); }
bool AssetManager::hasSound(std::string_view name) const { return find(state->sounds, name); }

Texture AssetManager::texture(std::string_view name) const {
    if (const Texture* found = find(state->pictures, name)) return *found;
    state->missing("picture", name);
    return placeholder();
}

std::vector<Texture> AssetManager::frames(std::string_view prefix) const {
    std::vector<Texture> found;
    for (auto i = state->pictures.lower_bound(prefix); i != state->pictures.end() && i->first.starts_with(prefix); ++i)
        if (i->first.find_first_not_of("0123456789", prefix.size()) == std::string::npos) found.push_back(i->second);
    return found;
}

Sound AssetManager::sound(std::string_view name) const {
    if (const Sound* found = find(state->sounds, name)) return *found;
    state->missing("sound", name);
    return {};
}

const nlohmann::json* AssetManager::json(std::string_view name) const { return find(state->jsons, name); }

pugi::xml_node AssetManager::xml(std::string_view name) const {
    const XmlFile* found = find(state->xmls, name);
    return found ? (*found)->document_element() : pugi::xml_node();
}

const std::string* AssetManager::bytes(std::string_view name) const { return find(state->bytes, name); }

void AssetManager::purge() { state = std::make_shared<State>(); }
