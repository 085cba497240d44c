#include "media/sound/packs/Sheet.h"

#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"

namespace sound {

Event always(Clip (*make)()) {
    return [make](const World&) { return make(); };
}
Event calls(const Instrument& player, const std::vector<int>& tones, double gap) {
    return [=](const World& world) { return motif(world, player, tones, gap); };
}
Event spinsWith(const Instrument& figure) {
    return [=](const World& world) { return reelSpin(world, figure); };
}

Sheet lineSounds(const std::string& prefix, const World& world, int lines) {
    Sheet sheet;
    for (int number = 1; number <= lines; ++number)
        sheet.emplace_back(prefix + std::to_string(number), [=, &world] { return lineChosen(world, number, lines); });
    return sheet;
}

Sheet SlotSounds::sheet(const std::string& game) const {
    const World& place = sound::world(world);
    Sheet sheet = lineSounds(game + "_" + line, place, lines);
    sheet.emplace_back("click", click);
    for (int number = 1; number <= 5 && !scatter.empty(); ++number)
        sheet.emplace_back(game + "_" + scatter + std::to_string(number),
                           [&place, number] { return scatterStop(place, number); });
    for (const auto& [name, make] : events)
        sheet.emplace_back(game + "_" + name, [&place, make = make] { return make(place); });
    return sheet;
}

}  // namespace sound
