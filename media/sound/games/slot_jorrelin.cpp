#include "media/sound/kit/Noise.h"
#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_jorrelin {

// Two guns of a broadside: the crack of the powder, the blast, and its echo over the water.
static Clip cannon(const World&) {
    Mix mix(hall);
    for (const unsigned gun : {0u, 1u}) {
        const double at = .25 * gun, side = gun ? .3 : -.3;
        mix.add(bigDrum({hertzOf(33 + int(gun)), .8, 1, gun}), at, {-3, side, -8}).add(snap(stroke(1.2, 1, gun)), at, {-2, side, -8});
        mix.add(noiseOf({{140, -10, .002, .6, 2}, {420, -8, .003, .7, 2}, {1100, -12, .002, .5, 2}, {3400, -19, .001, .35, 2}}, .9, gun + 3), at, {0, side, -6});
    }
    return win(mix.all(), -18, 1.6);
}

void add(Packs& packs) {
    addSlot(packs, "slot_jorrelin", {
        .world = {"buccaneers", 62, {0, 3, 5, 7, 10}, horns, guitar, bass, frameDrum, 40, .13, "X.xx.x", hall, "Dm | C | Dm | Am",
                  {"A5:.5 A5 F5:1 D5 F5 | G5:.5 G5 E5:1 C5:2 | A5:.5 A5 D6:1 A5 F5 | E5:.5 C5 A4:3"}},
        .own = {{"captain", calls(trumpets, {3, 5, 3, 5, 7}, .12)},
                {"bird", calls(flute, {10, 8, 10, 8}, .08)},
                {"ship", calls(chime, {5, 5}, .3)},
                {"canon", cannon},
                {"win3", winMedium}, {"win4", winWild}, {"win5", winBig},
                {"scatterBonus", freeGamesAppear},
                {"boardFallDown", calls(woodBlock, {-3, -5, -5}, .14)},
                {"ballShot", calls(frameDrum, {-10, -12}, .5)},
                {"iconLoop", tenseReels},
                {"mysScatterLoopComplete", freeGamesAppear},
                {"bop", coverOpens}}});
}

}  // namespace sound::slot_jorrelin
