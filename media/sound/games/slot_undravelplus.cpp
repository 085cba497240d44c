#include "media/sound/packs/SlotSounds.h"

#include "media/sound/kit/Mix.h"

namespace sound::slot_undravelplus {

// The music of the free games, in A.
static Clip freeGames() {
    Song song(hall, .46, 4, "A | F#m | D | E | A | Bm | E | A | D | A | Bm | F#m | D | E | A | A");
    song.extend(choir);
    song.notes(flute, {-18, .1, -9},
               "E5:1 F#5:.5 A5 B5:1 A5 | C#6:1.5 B5:.5 A5:1 F#5 | D5:.5 F#5 A5 B5 A5:1 F#5 | E5:3 -:1 |"
               "A5:1 B5:.5 C#6 E6:1 C#6 | B5:1 A5:.5 F#5 D5:1 F#5 | E5:.5 F#5 A5 B5 C#6:1 B5 | A5:3 -:1 |"
               "F#6:1 E6:.5 C#6 A5:2 | C#6:1 B5:.5 A5 E5:2 | D5:.5 F#5 B5 A5 F#5:1 B5 | A5:.5 F#5 E5 F#5 C#5:2 |"
               "D5:1 F#5 A5 D6 | E6:1 D6:.5 B5 E5:2 | C#6:1 B5 A5 F#5 | A5:3 -:1", 1);
    song.notes(strings, {-21, -.15, -8}, "C#5:4 | C#5:4 | D5:4 | B4:4 | C#5:4 | D5:4 | D5:2 B4 | C#5:4", 9);
    song.pattern(koto, {-24, -.4, -9}, "0.2.312.", 2, "A3");
    song.pattern(pizzicato, {-23, .2, -12}, "r.f.", 1, "E2");
    song.pattern(woodBlock, {-30, .35, -10}, "x..xx.x.", 2, "E5");
    song.pattern(handDrum, {-28, 0, -12}, "X.x.X.xx", 2, "D3");
    return music(song.loop());
}

// Music for the award that is won with the same symbol in all cells: a rising phrase, again and again.
static Clip award() {
    Song song(hall, .3, 4, "A | D | E | A");
    song.notes(trumpets, {-19, .1, -8}, "A4:.5 C#5 E5 A5:1 E5:.5 A5:1 | F#5:.5 A5 D6 A5:1 F#5:.5 A5:1 | G#5:.5 B5 E6 B5:1 G#5:.5 B5:1 | A5:.5 C#6 E6 C#6 A5:2");
    song.pattern(woodBlock, {-27, .3, -10}, "xx.xx.xx", 2, "E5");
    song.pattern(bigDrum, {-24, 0, -12}, "X...X.x.", 2, "A2");
    song.pattern(bass, {-22, 0, -22}, "r.f.", 1, "E2");
    return music(song.loop());
}

static Clip curtainOpens(const World& world) {
    Mix mix(hall);
    mix.add(whoosh({1, 1, .8, 3}), 0, {-4, 0, -10});
    for (int i = 0; i < 6; ++i) mix.add(woodBlock({world.tone(5), .1, .4 + .1 * i, unsigned(i)}), .5 - .5 / (i + 1), {-4, 0, -12});
    for (const int tone : {5, 8, 10}) mix.add(flute({world.tone(tone), 1, .7, unsigned(tone)}), .55 + .1 * tone - .5, {-3, .1, -8});
    return effect(mix.all(), -17, 1.8);
}

void add(Packs& packs) {
    const World world{"opera", 69, {0, 2, 4, 7, 9}, flute, koto, pizzicato, woodBlock, 76, .13, "X.xxX.x.", hall, "A | F#m | D | E"};
    addSlot(packs, "slot_undravelplus", {
        .world = world,
        .own = {{"slot_udplus_freegameBgmusic", always(freeGames)}, {"slot_udplus_bonusBgmusic", always(award)},
                {"slot_udplus_undravelopen", curtainOpens}, {"slot_udplus_flowerEffect", calls(santur, {8, 10, 13}, .08)},
                {"slot_udplus_undraveldown", coverOpens}, {"slot_udplus_freegametrigger", freeGamesWon}, {"slot_udplus_stop", calls(chime, {8, 10, 13}, .2)},
                {"slot_udplus_bonusWin", winBig}, {"slot_udplus_gongxizhongjiang_zp", calls(choir, {5, 8, 10, 13}, .3)}}});
}

}  // namespace sound::slot_undravelplus
