/*
 * Composes a parade for the free games and registers it with a short call for each of five sea
 * animals. The table first passes through withRevealSounds together with the bonus game's record,
 * and the result becomes the slot's own sounds.
 */
#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_dormelin.h"

namespace sound::slot_dormelin {

// The music of the free games: a parade, in C.
static Clip freeGames() {
    Song song(lounge, .46, 4, "C | F6 | G | C | Am7 | F6 | G | C ||"
              "Am7 | F6 | Am7 | F6 | Dm7 | G | Em7 | G7");
    song.extend(strings);
    // Two notes of .75 and one of .5 make two beats, so the second note falls at .75, between the
    // half-beat steps of the patterns below.
    song.notes(steelDrum, {-18, .1, -9},
               "E5:.75 G5 E5:.5 C5:1 G4 | A4:.75 C5 D5:.5 F5:2 | D5:.75 G5 D5:.5 B4:1 D5 | E5:1.5 C5:2 -:.5 |"
               "A5:.75 G5 E5:.5 C5:1 E5 | F5:.75 A5 F5:.5 D5:2 | G5:.75 D5 B4:.5 D5:1 G5 | C5:3 -:1");
    song.notes(marimba, {-18, -.12, -8},
               "E5:.75 A5 C6:.5 B5:1 A5 | F5:.75 A5 D6:.5 C6:2 | E5:.75 A5 C6:.5 E6:1 C6 | A5:1 F5 D5:2 |"
               "F5:1 D5:.5 F5 A5:1.5 F5:.5 | G5:1 D5:.5 G5 B5:2 | B5:1 G5:.5 E5 G5:1.5 E5:.5 | F5:.5 D5 B4 D5 G5:2",
               9);
    song.pattern(guitar, {-24, -.35, -10}, ".s.s.s.s", 2, "G3");
    song.pattern(marimba, {-25, .4, -10}, "0..2..1.", 2, "C4");
    song.pattern(bass, {-21, 0, -22}, "r--f--r-", 2, "E2");
    song.pattern(shaker, {-32, .35, -10}, "x.xxx.xx", 2, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    // Two names are easily confused here: bgMusic gets the ready-made freeGamesMusic, while the
    // parade composed above is under freegame_bgMusic.
    addSlot(packs, "slot_dormelin", {
        .world = world("reef"),
        .own = withRevealSounds(slots::dormelin::bonusGame, {
            {"turtle", calls(marimba, {3, 5, 7, 5}, .2)}, {"shark", calls(horns, {3, 4, 3, 4, 8}, .13)},
            {"fish", calls(steelDrum, {10, 8, 10, 8, 12}, .08)}, {"starfish", calls(celesta, {5, 7, 8, 10, 12}, .1)},
            {"seahorse", calls(harp, {8, 5, 10, 7, 12}, .11)}, {"freegame_bgMusic", always(freeGames)},
            {"bgMusic", freeGamesMusic}, {"guide", gambleMusic}, {"gamble_card", coverOpens}})});
}

}  // namespace sound::slot_dormelin
