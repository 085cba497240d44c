#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_ulvarine {

// The music of the free games: trumpets, a choir and drums, as of football fans, in B flat.
static Clip freeGames() {
    Song song(hall, .4, 4, "Bb | Bb | F | Bb | Eb | Bb | F | Bb | Gm | Eb | Bb | F | Gm | Eb | F | F7");
    song.extend(clarinet);
    song.notes(trumpets, {-18, .1, -9},
               "F4:1 Bb4 D5:1.5 Bb4:.5 | F5:2 D5 | C5:1 C5:.5 D5 C5:1 A4 | Bb4:3 -:1 |"
               "Eb5:.5 G5 Bb5:1 G5 Eb5 | D5:1 F5 Bb5:2 | A5:1.5 G5:.5 F5:1 C5 | D5:1 Bb4:3");
    song.notes(choir, {-19, -.1, -7},
               "Bb4:1 D5 G5:2 | G5:1 Eb5 Bb4:2 | F5:1.5 D5:.5 Bb4:1 F5 | A5:2 F5:1 C5 | D5:2 G5 | G5:1.5 F5:.5 Eb5:2 | C5:1 F5 A4 C5 | Eb5:2 C5", 9);
    song.pattern(horns, {-25, -.3, -9}, "c-.c-.c.", 2, "F3");
    song.pattern(bass, {-21, 0, -22}, "r.fr.rf.", 2, "E2");
    song.pattern(bigDrum, {-24, 0, -9}, "X.X.XxX.", 2, "B2");
    song.pattern(rim, {-31, .35, -9}, "..x...x. ..x..xx.", 2, "C4");
    song.sound(crash({1, 1, .5, 3}), {-12, 0, -8}, 1).sound(crash({1, 1, .5, 5}), {-12, 0, -8}, 9);
    return music(song.loop());
}

// A penalty kick: the boot, the ball in the air, and a crowd that draws breath.
static Clip kick(const World& world) {
    Mix mix(world.room);
    mix.add(felt(stroke(1.2, 1, 1)), 0, {2, 0, -12}).add(knock(stroke(1.3, .9, 2)), 0, {0, 0, -10});
    mix.add(whoosh({1, .7, .8, 3}), .03, {-2, 0, -12}).add(cymbalSwell({1, .9, .4, 2}), .1, {-12, 0, -6});
    for (const int tone : {0, 3, 5}) mix.add(choir({world.tone(tone), .8, .5, unsigned(tone)}), .3, {-10, 0, -5});
    return effect(mix.all(), -18, 1.6);
}

void add(Packs& packs) {
    addSlot(packs, "slot_ulvarine", {
        .world = {"stadium", 70, {0, 2, 4, 7, 9}, trumpets, marimba, marimba, bigDrum, 47, .125, "X.X.XxX.", hall, "Bb | Eb | Gm | F",
                  {"F5:1 F5:.5 G5 F5:1 D5 | Eb5:1 G5 Bb5:2 | Bb5:1 Bb5:.5 A5 G5:1 D5 | F5:1 C5 A4:2"}},
        .own = {{"freeGameWin", winMedium},
                {"bonusClick", coverOpens},
                {"bonusKick", kick},
                {"bonuswin", freeGamesWon},
                {"freeGameMusic", always(freeGames)}}});
}

}  // namespace sound::slot_ulvarine
