/*
 * Gives a fishing game its music and effects by handing named functions to addMultiplayer together
 * with the world ocean. The music is a fixed song in its own key. Shot and net are bursts of noise
 * from the lambda rush, while the catches and the power sound are played with the world's
 * instruments.
 */
#include "media/sound/kit/Noise.h"
#include "media/sound/instruments/Instruments.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Song.h"
#include "media/sound/packs/MultiplayerSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Slots.h"

namespace sound::fishing_castrevel2_multiplayer {

// Music for the sunken hall, where the band still plays: a slow bossa in E flat.
static Clip sunkenBand() {
    // Sixteen bars in two halves of eight. The vibraphone has the first half and the flute the
    // second, hence the 9 after the flute's notes: it is the bar where they start.
    Song song(hall, .5, 4,
              "Ebmaj9 | Cm7 | Fm7 | Bb9sus Bb9 | Gm7 | C7 | Fm7 Bb9 | Eb69 ||"
              "Abmaj9 | Abm6 | Gm7 | C7 | Fm7 | Dbmaj7 | Ebmaj9 Cm7 | Fm7 Bb9");
    song.extend(clarinet);
    song.notes(vibraphone, {-18, .1, -8},
               "Bb4:.5 D5 F5:1 G5:1.5 F5:.5 | Eb5:1.5 D5:.5 C5:1 G4 | Ab4:.5 C5 Eb5:1 G5:1.5 Eb5:.5 | F5:2.5 C5:.5 D5 F5 |"
               "G5:.5 F5 D5:1 Bb4:1.5 D5:.5 | E5:1.5 D5:.5 Bb4:1 G4 | Ab4:1 C5 D5 F5 | Eb5:3 -:1");
    song.notes(flute, {-18, -.12, -8},
               "C6:1 Bb5:.5 G5 Eb5:2 | B5:1 Ab5:.5 F5 Eb5:2 | D5:.5 F5 Bb5:2 F5:1 | E5:1.5 G5:.5 Bb5:2 |"
               "Ab5:1 G5:.5 F5 C5:2 | F5:1.5 Ab5:.5 C6:2 | Bb5:1 G5 Eb5 G5 | Ab5:1 F5 D5 C5",
               9);
    // At two steps a beat, the sixteen characters of the guitar and of the rim fill two bars, so
    // their accents shift from one bar to the next. The bass and the strings have one step a beat
    // and repeat after one bar.
    song.pattern(guitar, {-23, -.35, -10}, "s-.s-.s. ..s-.s-.", 2, "G3");
    song.pattern(strings, {-27, 0, -7}, "c---", 1, "A3");
    song.pattern(bass, {-21, 0, -22}, "wwww", 1, "E2");
    song.pattern(shaker, {-32, .35, -12}, "Xxxx", 2, "C4");
    song.pattern(rim, {-33, -.3, -10}, "x..x..x. ..x..x..", 2, "C4");
    return music(song.loop(), -18);
}

// Five shots a second may be heard, so each is short and soft.
void add(Packs& packs) {
    const World& in = world("ocean");
    // The inner lambda copies the bands with [=], because rush's own parameters are gone when the
    // sound is made.
    const auto rush = [](std::vector<Band> bands, double seconds, double lufs) {
        return [=] { return effect(noiseOf(bands, seconds, 7), lufs, seconds); };
    };
    // The lambdas with [&in] keep a reference to the world and not a copy, so the world has to
    // live as long as the pack. The shot rises within 3 to 6 ms and therefore cracks; the net
    // takes 20 to 30 ms and sounds softer at its start.
    addMultiplayer(packs, "fishing_castrevel2_multiplayer", in,
                   {{"fishing_bgm", sunkenBand},
                    {"fishing_shot", rush({{190, -6, .004, .16, 1}, {620, -14, .006, .12, 1.2}, {2600, -30, .003, .06, 2}}, .2, -27)},
                    {"fishing_net", rush({{1500, -16, .02, .2, 1.6}, {4200, -24, .03, .16, 1.4}}, .28, -29)},
                    {"fishing_catch", [&in] { return phrase(in, in.runs, {0, 2, 3, 5}, .07, -20); }},
                    {"fishing_bigcatch", [&in] { return winMedium(in); }},
                    {"fishing_power", [&in] { return phrase(in, in.low, {3}, .1, -25); }}});
}

}  // namespace sound::fishing_castrevel2_multiplayer
