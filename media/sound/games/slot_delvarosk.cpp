/*
 * Builds a six-beat loop for the free games and an instrument of its own, then registers both for
 * slot_delvarosk. The bell has the shape of an instrument, a Clip made from a Note, so add can
 * hand it to calls just as it does the clarinet. The loop needs neither note nor world and goes in
 * through always.
 */
#include "media/sound/kit/Struck.h"
#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_delvarosk {

// The music of the free games: a sailors' work song in E minor, where a beat is an eighth.
static Clip freeGames() {
    // The accordion has bars 1 to 8 and the clarinet 9 to 16. The closing B7, with D#5 in the
    // tune, leads back to E minor at the seam.
    Song song(hall, .2, 6, "Em | Em | D | D | Em | G | D | Em ||"
              "G | D | Am | Em | C | G | Am | B7");
    song.extend(flute);
    song.notes(accordion, {-18, .1, -9},
               "E5:1 F#5 G5 B5:2 G5:1 | A5:1 G5 F#5 E5:3 | F#5:1 G5 A5 D5:2 F#5:1 | A5:2 F#5:1 D5:3 |"
               "E5:2 G5:1 B5:3 | B5:1 A5 G5 D5:3 | F#5:2 A5:1 F#5:2 D5:1 | E5:5 -:1");
    song.notes(clarinet, {-18, -.12, -8},
               "B4:1 D5 G5 B5:2 G5:1 | A5:3 F#5 | C5:1 E5 A5 C6:2 A5:1 | B5:3 G5 |"
               "E5:2 G5:1 C6:3 | B5:2 G5:1 D5:3 | C5:1 E5 A5 G5 E5 C5 | D#5:2 F#5:1 B4:3",
               9);
    song.pattern(guitar, {-23, -.35, -10}, "0.c1.c", 1, "E3");
    song.pattern(bass, {-22, 0, -22}, "r--f--", 1, "E2");
    song.pattern(bigDrum, {-27, 0, -13}, "X..x..", 1, "A2");
    song.pattern(swish, {-33, .3, -8}, "x.....", 1, "C4");
    return music(song.loop());
}

// An instrument: a ship's bell, small, thick and bright.
static Clip shipsBell(const Note& note) {
    // Being static, the table is built on the first call and reused for each later note.
    static const Strike brass{{{.5, -14, 2.4}, {1, -5, 2}, {1.19, -12, 1.5}, {2, -2, 1.4}, {2.66, -4, 1}, {3.9, -2, .9}, {5.3, -6, .7}}, .0006, -14, 4000};
    return strike(brass, note).gain(.2);
}

void add(Packs& packs) {
    addSlot(packs, "slot_delvarosk", {
        .world = {"trawler", 64, {0, 3, 5, 7, 10}, accordion, clarinet, guitar, frameDrum, 45, .14, "X..x.x", hall, "Em | D | G | Em"},
        .own = {{"captain", calls(shipsBell, {8, 8, 5, 8, 8}, .16)}, {"squid", calls(clarinet, {0, 3, 1, 4, 2, 5}, .09)},
                {"mediumWin", winMedium}, {"freeSpin_bgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_delvarosk
