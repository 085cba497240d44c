/*
 * Fills the packs of blackjack and domino with recipes that make their sounds when called. `add`
 * starts both from the list of `bankerSounds`, each in its own world, and appends what only that
 * game needs. The lists hold functions, not finished clips, so whatever a recipe refers to must
 * last as long as the packs.
 */
#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Objects.h"
#include "media/sound/kit/Chord.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Mix.h"
#include "media/sound/packs/SoundList.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Table.h"

namespace sound::banker {

static const World& jazzCellar() {
    static const World cellar{"cellar", 65, {0, 3, 5, 7, 10}, trumpets, vibraphone, bass, brush, 60, .16, "X.xx.x", lounge,
                              "Fm7 | Bb7 | Fm7 | C7"};
    return cellar;
}

// The sound of a bust, a hand with too many points: horns that slide down by semitones.
static Clip bust() {
    Mix mix(lounge);
    // The notes 71, 70 and 69 start at 0, .17 and .34, and the last is held for .4 instead of .14.
    for (unsigned i = 0; i < 3; ++i) mix.add(horns({hertzOf(71 - int(i)), i == 2 ? .4 : .14, .75, i}), .17 * i, {0, 0, -10});
    return effect(mix.all(), -20, .95);
}

// A tile of ivory that is set down on felt over wood. `size` 1 is a usual tile; a larger one sounds deeper.
static Clip tileSetDown(double size, double loudness) {
    Mix mix(table);
    mix.add(die(stroke(size, .7, 3)), 0, {0, 0, -14}).add(knock(stroke(size, .5, 4)), .004, {-7, 0, -16});
    // A second tap just after the first, as if from a slightly smaller tile: size 1.3 becomes
    // 1.196.
    mix.add(die(stroke(size * .92, .3, 5)), .05, {-9, 0, -14});
    return effect(mix.all(), loudness, .25);
}

// The recipes keep a reference to `in`, so it must be a lasting World, never a temporary.
static SoundList bankerSounds(const World& in) {
    return {{"click", click},
            {"chip_call", [] { return chipPlaced(0); }},
            {"move_chip_long", chipsMoved},
            {"sound_playerwin", [&in] { return winnerCalled(in, Winner::left); }},
            {"sound_dealerwin", [&in] { return winnerCalled(in, Winner::right); }}};
}

void add(Packs& packs) {
    SoundList& blackjack = packs["casino_blackjack"] = bankerSounds(jazzCellar());
    blackjack.insert(blackjack.end(), {{"card_flip", cardFlips},
                                       {"sound_bust", bust},
                                       {"sound_insurance", [] { return betsCalled(jazzCellar()); }},
                                       {"sound_blackjack", [] { return youWin(jazzCellar()); }},
                                       {"sound_push", [] { return winnerCalled(jazzCellar(), Winner::tie); }}});
    // Two cards make at least 4, and above 21 the hand is bust. `total` is copied because the loop
    // variable is gone when the recipe runs.
    for (int total = 4; total <= 21; ++total)
        blackjack.emplace_back("sound_" + std::to_string(total), [total] { return numberCalled(total); });

    SoundList& domino = packs["casino_domino"] = bankerSounds(world("teahouse"));
    domino.insert(domino.end(), {{"card_flip", [] { return tileSetDown(.9, -30); }},
                                 {"tile_place", [] { return tileSetDown(1.3, -26); }},
                                 {"sound_bonus", [] { return youWin(world("teahouse")); }}});
}

}  // namespace sound::banker
