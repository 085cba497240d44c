#include "media/sound/Sounds.h"

#include "media/sound/kit/Ogg.h"
#include "media/sound/packs/Sheet.h"

#include <map>

namespace {
using namespace sound;

const std::map<std::string, Sheet>& packs() {
    const std::vector<std::string> oneChip{"chip_place"}, threeChips{"chip_place1", "chip_place2", "chip_place3"};
    static const std::map<std::string, Sheet> all{
        {"default", defaultMedia()},
        {"lobby", lobby()},
        {"market_luckywheelvyd", luckyWheel()},
        {"market_treasurebox", treasureBox()},
        {"slot_velmoriad", slot_velmoriad.sheet("slot_velmoriad")},
        {"slot_cadrivex", slot_cadrivex.sheet("slot_cadrivex")},
        {"slot_quillomar", slot_quillomar.sheet("slot_quillomar")},
        {"slot_lissoma", slot_lissoma.sheet("slot_lissoma")},
        {"slot_gelvanor", slot_gelvanor.sheet("slot_gelvanor")},
        {"roulette_12", roulette(12, threeChips)},
        {"roulette_24", roulette(24, threeChips)},
        {"roulette_36", roulette(36, threeChips)},
        {"roulette_36a", roulette(36, oneChip)},
        {"roulette_36b", roulette(36, oneChip)},
    };
    return all;
}

const std::map<std::string, std::function<Clip()>>& recipes() {
    static const auto all = [] {
        std::map<std::string, std::function<Clip()>> found;
        for (const auto& [pack, sheet] : packs()) found.insert(sheet.begin(), sheet.end());
        return found;
    }();
    return all;
}
}  // namespace

std::vector<std::string> soundNames() {
    std::vector<std::string> names;
    for (const auto& [name, make] : recipes()) names.push_back(name);
    return names;
}

std::vector<std::string> soundsOf(const std::string& pack) {
    std::vector<std::string> names;
    if (const auto found = packs().find(pack); found != packs().end())
        for (const auto& [name, make] : found->second) names.push_back(name);
    return names;
}

bool renderSound(const std::string& name, const std::string& path) {
    const auto found = recipes().find(name);
    return found != recipes().end() && writeOgg(path, found->second());
}
