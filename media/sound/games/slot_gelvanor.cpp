/*
 * Composes a rowing song for the free games and registers it with six short calls for
 * slot_gelvanor. Horns lead the first eight bars; from bar 9 the flute takes over while the horns
 * drop back to held pairs of notes. Patterns run beneath both halves, and two cymbal sounds mark
 * the form.
 */
#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_gelvanor {

// The music of the free games: a rowing song in D Dorian.
static Clip freeGames() {
    Song song(hall, .42, 4,
              "Dm     | C | Dm | Am7 | F      | C | G       | Dm |"
              "Bbadd9 | F | C  | Dm  | Bbadd9 | F | Csus C  | Am7");
    song.extend(clarinet);

    song.notes(horns, {-18, -.1, -9},
               "D4:1.5 F4:.5 A4:2 | G4:1.5 E4:.5 C4:2 | D4:1 F4 A4 C5 | A4:3 -:1 |"
               "C5:1.5 A4:.5 F4:2 | G4:1 E4 G4:2 | B4:1.5 A4:.5 G4:2 | A4:1 F4 D4:2");
    song.notes(flute, {-18, .12, -7},
               "D5:2 C5:1 Bb4 | A4:1.5 C5:.5 F5:2 | E5:1.5 D5:.5 C5:2 | D5:1 A4 F4:2 |"
               "D5:1 F5 D5:2 | C5:1.5 A4:.5 C5:2 | F5:2 E5 | A4:3 -:1",
               9);
    // Bar 15 holds two chords, Csus and C, so the pair moves from C4+F4 to C4+E4 after two beats.
    // The last bar must state :4 again, or the :2 would carry over and leave it half empty.
    song.notes(horns, {-22, -.2, -8}, "D4+F4:4 | C4+F4 | C4+G4 | A3+D4 | D4+F4 | C4+F4 | C4+F4:2 C4+E4 | C4+E4:4", 9);

    song.pattern(santur, {-24, .4, -9}, "02324232", 2, "D3");
    song.pattern(choir, {-24, 0, -7}, "c---", 1, "A3");
    song.pattern(strings, {-24, 0, -9}, "r---", 1, "D2");
    song.pattern(bass, {-22, 0, -22}, "w-ww", 1, "D2");
    // Sixteen steps at two a beat span two bars; the space only parts them for the eye.
    song.pattern(bigDrum, {-24, 0, -9}, "X...x.x. X...x...", 2, "B2");
    song.pattern(frameDrum, {-30, .2, -11}, "..x...xx", 2, "A2");
    // The crash opens bar 1, and the swell in bar 8 leads into the second half. Its 1.6 just fits
    // the bar of 4 × .42 = 1.68.
    song.sound(crash({1, 1, .5, 3}), {-12, 0, -8}, 1).sound(cymbalSwell({1, 1.6, .5, 4}), {-13, 0, -10}, 8);
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_gelvanor", {
        .world = {"north", 62, {0, 3, 5, 7, 10}, horns, santur, guitar, bigDrum, 47, .15, "X..x..X.x.x.", hall,
                  "Dm | C | Dm | Am7",
                  {"D5:1.5 E5:.5 F5:1 A5 | G5:2 E5 | F5:1.5 E5:.5 D5:1 A4 | C5:2 E5"}},
        .own = {{"ship", calls(horns, {0, 3, 5}, .28)},
                {"arrow", calls(santur, {15, 10, 5}, .07)},
                {"pot", calls(guitar, {3, 5, 8, 7}, .13)},
                {"shield", calls(chime, {3, 5}, .22)},
                {"sword", calls(glassBell, {12, 15, 13}, .1)},
                {"scatter", calls(flute, {5, 8, 10}, .18)},
                {"freegameBg", always(freeGames)}}});
}

}  // namespace sound::slot_gelvanor
