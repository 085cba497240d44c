/*
 * Keeps one table of sound recipes and answers from it by pack and name. `recipeOf` is the common
 * lookup. `packOfSound` uses it to decide which pack serves a game, and `renderSound` runs the
 * recipe found and writes its clip.
 */
#include "media/sound/Sounds.h"

#include "media/sound/kit/Ogg.h"
#include "media/sound/packs/SlotSounds.h"
#include "records/catalogue.h"

#include <algorithm>

namespace sound {
// The list is included twice: here to declare each file's `add`, and in `allPacks` to call it.
#define EACH(file) namespace file { void add(Packs&); }
#include "media/sound/games.list"
#undef EACH

// Built on the first call, while other threads wait, and constant from then on, so pointers into
// it stay valid.
static const Packs& allPacks() {
    static const Packs all = [] {
        Packs packs{
            {"default", defaultSounds()},
            {"lobby", lobby()},
        };
#define EACH(file) file::add(packs);
#include "media/sound/games.list"
#undef EACH
        addOtherSlots(packs);
        return packs;
    }();
    return all;
}

static const std::function<Clip()>* recipeOf(std::string_view pack, const std::string& name) {
    const auto list = allPacks().find(pack);
    if (list == allPacks().end()) return nullptr;
    const auto found = std::ranges::find(list->second, name, &SoundList::value_type::first);
    return found == list->second.end() ? nullptr : &found->second;
}
}  // namespace sound

std::vector<std::string> soundsOf(const std::string& pack) {
    std::vector<std::string> names;
    if (const auto found = sound::allPacks().find(pack); found != sound::allPacks().end())
        for (const auto& [name, make] : found->second) names.push_back(name);
    return names;
}

std::string packOfSound(const std::string& game, const std::string& name) {
    const GameRecord* record = gameOfPack(game);
    const std::string own(record ? record->id : game);
    if (sound::recipeOf(own, name)) return own;
    // Only a game with no pack at all borrows from its kind, and the first match in the catalogue
    // wins.
    if (record && !sound::allPacks().contains(own))
        for (const GameRecord& other : catalogue())
            if (other.spec.index() == record->spec.index() && sound::recipeOf(other.id, name))
                return std::string(other.id);
    for (const auto& [pack, list] : sound::allPacks())
        if (!findGame(pack) && sound::recipeOf(pack, name)) return pack;
    return {};
}

bool renderSound(const std::string& pack, const std::string& name, const std::string& path) {
    const auto* make = sound::recipeOf(pack, name);
    return make && sound::writeOgg(path, (*make)());
}
