#include "media/sound/packs/RevealSounds.h"

namespace sound {

OwnSounds withRevealSounds(const slots::RevealSpec& stage, const OwnSounds& own) {
    OwnSounds all;
    const auto add = [&](std::string_view name, const Recipe& recipe) {
        if (!name.empty()) all.emplace_back(name, recipe);
    };
    add(stage.opening.sound, coverOpens);
    for (const slots::PrizeKind& prize : stage.prizes) add(prize.sound, winSmall);
    add(stage.rest.sound, lineTick);
    add(stage.result.sound, totalAppears);
    all.insert(all.end(), own.begin(), own.end());
    return all;
}

}  // namespace sound
