#include "media/sound/packs/FiftySounds.h"

#include "media/sound/kit/Noise.h"
#include "media/sound/kit/Master.h"
#include "media/sound/recipes/Slots.h"
#include "records/slots/SlotSpec.h"

namespace sound {

void addFiftyLines(Packs& packs, std::string_view game, const World& world, const Recipe& wild, Clip (*tune)(), OwnSounds more) {
    const slots::SlotSpec* spec = slots::find(game);
    if (!spec) return;
    OwnSounds own;
    for (const Asset& asset : spec->moreAssets)
        if (asset.kind == Asset::sound) {
            const Recipe recipe = asset.key.ends_with("winFeature") ? Recipe(totalAppears) : wild;
            own.emplace_back(asset.key, isRepeated(*spec, asset.key) ? untilNextSpin(recipe) : recipe);
        }
    own.emplace_back(std::ranges::find(spec->winSounds, slots::Fact::games, &slots::WinSound::fact)->sound, freeGamesWon);
    own.emplace_back(std::ranges::find(spec->cues, slots::Event::freeMusic, &slots::Cue::event)->sound, always(tune));
    own.insert(own.end(), more.begin(), more.end());
    addSlot(packs, game, {world, own});
}

Clip windGust(const World&) {
    return win(noiseOf({{500, 0, .5, 1.3, 1.4}, {1100, -3, .7, 1, .25}, {1700, -6, .9, .8, .2}, {3200, -14, .6, .9}}, 1.8, 7), -19, 1.8);
}

}  // namespace sound
