/*
 * Puts together the sounds and the assets of games with a mystery symbol. `mysteryCues` joins a
 * shared list of cues with the game's own, and `assetsOf` goes through a spec and the game's
 * symbols to collect pictures, clips and sounds. Both build a new list from their arguments and
 * keep no state.
 */
#include "records/slots/MysterySpec.h"

#include "records/slots/usual.h"

namespace slots {

static Extent pictureSize(const Art& art) { return {double(art.width), double(art.height)}; }

std::vector<Cue> mysteryCues(const std::vector<Cue>& own) {
    // `moneyCount` is set to run `forever`, so the cue for `counted` has to stop the effects, or
    // the sound would outlast the count.
    std::vector<Cue> cues = {{Event::click, "click"}, {Event::lineUp, "click"}, {Event::lineDown, "click"},
                             {Event::lineUp, "line_#"}, {Event::lineDown, "line_#"},
                             spinOf(Event::spin, "startSpin", "spinning", Stop::everything),
                             {Event::landed, "", Stop::effects},
                             {Event::drawFailed, "", Stop::effects},
                             {Event::lineOver, "win0"},
                             {Event::count, "moneyCount", Stop::effects, forever},
                             {Event::counted, "", Stop::effects},
                             jackpotFanfare,
                             {Event::intro, "", Stop::effects},
                             {Event::freeOver, "", Stop::music},
                             musicOf(Event::doubleUpOpened, "gambleBgMusic"),
                             {Event::doubleUpLost, "", Stop::music}};
    // The own cues come last. A shared cue for the same event stays in the list.
    cues.insert(cues.end(), own.begin(), own.end());
    return cues;
}

std::vector<Asset> assetsOf(const MysterySpec& spec, const std::vector<Symbol>& symbols, Extent cell) {
    AssetList assets;
    for (const MysteryPart& act : spec.parts) {
        // A part whose rate is 0 is a still picture.
        assets.add(act.rate > 0 ? Asset::clip : Asset::picture, act.art.key, pictureSize(act.art));
        assets.add(Asset::sound, act.sound);
    }
    // Either clip may be left out: an empty name is skipped.
    for (const Name clip : {spec.trigger.clip, spec.trigger.then})
        if (!clip.empty()) assets.add(Asset::clip, clip, cell);
    assets.add(spec.scroll.back);
    assets.add(Asset::picture, spec.mark, cell);
    // Each symbol has its own picture: the key "pays_" and the code "A" would give "pays_A".
    for (const Symbol& symbol : symbols) assets.add(Asset::picture, spec.paysOf(symbol.code), pictureSize(spec.pays));
    for (const Name sound : {spec.scroll.loopSound, spec.scroll.restSound, spec.lineSound, spec.cellSound}) assets.add(Asset::sound, sound);
    return assets.list;
}

}  // namespace slots
