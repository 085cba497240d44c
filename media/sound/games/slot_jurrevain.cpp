#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_jurrevain {

// The music of the free games: a swing in B flat.
static Clip freeGames() {
    Song song(lounge, .36, 4, "Bb6 | Gm7 | Cm7 | F7 | Bb6 | Eb6 | Cm7 F7 | Bb6 ||"
              "Eb6 | Ebm6 | Bb6 | G7 | Cm7 | F7 | Bb6 | F7");
    song.extend(choir);
    song.swing = .3;
    song.notes(trumpets, {-18, .1, -9},
               "F4:.5 Bb4 D5 F5:1.5 D5:1 | G5:1 F5:.5 D5:1.5 -:1 | Eb5:.5 G5 Eb5 C5:1.5 G4:1 | A4:.5 C5 F5:2 -:1");
    song.notes(clarinet, {-18, -.15, -9},
               "D5:.5 F5 G5 Bb5:1.5 G5:1 | Bb5:.5 G5 Eb5 C5:1.5 Eb5:1 | G5:1 Eb5 C5 A4 | Bb4:3 -:1", 5);
    song.notes(trumpets, {-18, -.12, -8},
               "G5:1.5 Eb5:.5 C5:1 G5 | Gb5:1.5 Eb5:.5 C5:1 Gb5 | F5:.5 D5 Bb4 D5 F5:1 G5 | B5:1.5 G5:.5 F5:1 D5 |"
               "Eb5:.5 F5 G5 Bb5:1.5 G5:1 | A5:.5 F5 Eb5 C5:1.5 A4:1 | Bb4:1 D5:.5 F5 G5:1 F5 | C5:1 Eb5 A5 -",
               9);
    song.pattern(guitar, {-24, -.4, -10}, "ssss", 1, "Bb3");
    song.pattern(bass, {-21, 0, -22}, "wwww", 1, "E2");
    song.pattern(ride, {-33, .35, -10}, "x.xxx.xx", 2, "C4");
    song.pattern(brush, {-32, -.1, -12}, ".x.x", 1, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_jurrevain", {
        .world = {"airfield", 70, {0, 2, 4, 7, 9}, trumpets, vibraphone, guitar, brush, 60, .1, "XxxxXxxx", lounge, "Bb6 | Gm7 | Cm7 | F7"},
        .own = {{"freeBgmusic", always(freeGames)}}});
}

}  // namespace sound::slot_jurrevain
