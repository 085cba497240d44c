#include "media/sound/instruments/Instruments.h"
#include "media/sound/kit/Chord.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Mix.h"
#include "media/sound/packs/SoundList.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Table.h"

namespace sound::videoPoker {

// A great bell strikes, and smaller ones ring down their scale.
static Clip peal() {
    Mix mix(hall);
    mix.add(chime({hertzOf(60), 1, .85, 9}), 0, {0, 0, -9}).add(chime({hertzOf(84), 1, .85, 8}), 0, {0, 0, -9});
    for (unsigned i = 0; const int key : {84, 81, 79, 76, 79, 84}) {
        mix.add(chime({hertzOf(key), .5, .7, i}), .12 + .12 * i, {-4, i % 2 ? .3 : -.3, -10});
        ++i;
    }
    return win(mix.all(), -17, 2);
}

static Clip handBell() {
    Mix mix(table);
    mix.add(glassBell({hertzOf(88), .15, .6, 1}), 0, {0, 0, -14});
    return effect(mix.all(), -26, .42);
}

void add(Packs& packs) {
    packs["poker_bellorvan"] = {{"click", click}, {"card_flip", cardFlips}, {"card_hold", handBell}, {"Bellorvancard_win", peal}};
    packs["poker_tangkas"] = {{"click", click}, {"card_flip", cardFlips}, {"card_win", [] { return youWin(world("neon")); }}};
}

}  // namespace sound::videoPoker
