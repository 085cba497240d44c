#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_mornavelle.h"

namespace sound::slot_mornavelle {

// The music of the free games: a waltz in G minor.
static Clip freeGames() {
    Song song(hall, .4, 3, "Gm | Cm | D | Gm | Eb | Cm | D7 | Gm | Bb | F | Gm | D | Eb | Cm | D7 | Gm");
    song.extend(clarinet);
    song.notes(celesta, {-18, .1, -9},
               "G5:1.5 A5:.5 Bb5:1 | G5:1 Eb5 C5 | F#5:.5 G5 A5:1 D6 | Bb5:2 G5:1 | G5:1 Bb5 Eb6 | C6:2 Eb5:1 | D5:1 F#5 A5 | G5:2 -:1");
    song.notes(strings, {-19, -.1, -8},
               "D6:1 Bb5 F5 | A5:1.5 G5:.5 F5:1 | D5:1 G5:1.5 A5:.5 | F#5:2 D5:1 | G5:1 Eb5 Bb4 | C5:1 Eb5 G5 | A5:1 F#5 D5 | G5:2 -:1", 9);
    song.pattern(harpsichord, {-24, -.35, -10}, ".cc", 1, "G3");
    song.pattern(pizzicato, {-21, 0, -18}, "r..", 1, "G2");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_mornavelle", {
        .world = {"court", 67, {0, 3, 5, 7, 10}, celesta, harpsichord, pizzicato, timpani, 43, .15, "X..x..", hall, "Gm | Eb | Cm | D"},
        .own = withRevealSounds(slots::mornavelle::bonusGame, {
            {"mornavelle_reelsound", winSmall}, {"mornavelle_wild2", winWild},
            {"mornavelle_mornavellelogo", calls(trumpets, {0, 3, 5, 8, 10}, .14)},
            {"mornavelle_opendoorsound", freeGamesAppear}, {"mornavelle_freebg", always(freeGames)}})});
}

}  // namespace sound::slot_mornavelle
