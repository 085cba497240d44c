#include "media/sound/recipes/Shaker.h"

#include "media/sound/instruments/Objects.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Mix.h"

namespace sound {

Instrument sized(Clip (*thing)(const Note&), double size) {
    return [=](Note note) { return note.hertz /= size, thing(note); };
}

Clip shaken(const Instrument& piece, const Instrument& vessel, unsigned variant) {
    Mix mix(table);
    Chance chance(11 + variant);
    for (unsigned shake = 0; shake < 8; ++shake) {
        // At these moments the hand turns round, and feels the vessel's weight.
        const double turns = (.135 + .004 * variant) * shake;
        mix.add(thud(stroke(1, .8 - .06 * shake, shake)), turns, {-21, 0, -24});
        for (unsigned hit = 0; hit < 5; ++hit) {
            const double at = turns + .012 * hit + chance.between(0, .02);
            const double force = chance.between(.4, .8) * (1 - .07 * shake);
            mix.add(piece(stroke(chance.between(.9, 1.15), force, shake * 8 + hit)), at, {0, shake % 2 ? .15 : -.15, -12});
            if (hit < 2) mix.add(vessel(stroke(chance.between(.92, 1.08), force * .7, shake)), at, {-7, 0, -12});
        }
    }
    return effect(mix.all(), -20, 1.35);
}

}  // namespace sound
