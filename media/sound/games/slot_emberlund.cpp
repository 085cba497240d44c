/*
 * Composes a chase for the free games and one short flying sound, then registers both among the
 * cues of slot_emberlund. Most of the other cues are quick koto, flute or bell runs, and the whole
 * table goes through withRevealSounds with the bonus game's record.
 */
#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_emberlund.h"

namespace sound::slot_emberlund {

// The music of the free games: a chase, on D.
static Clip freeGames() {
    // Neither the chords nor the two tunes contain an F or F sharp, so D stays neither minor nor
    // major. A plain D or Dm chord would end that.
    Song song(hall, .4, 4, "Dsus | Gm | Dsus | Eb | Gm | Eb | Gm | Dsus ||"
              "Gm | Dsus | Eb | Gm | Eb | Dsus | Eb | Dsus");
    song.extend(clarinet);
    song.notes(flute, {-18, .1, -9},
               "D5:1.5 G5:.5 A5:2 | Bb5:1 A5:.5 G5 D5:2 | A5:1.5 G5:.5 A5:1 D6 | Bb5:1 G5 Eb5:2 |"
               "G5:1.5 Bb5:.5 D6:2 | Eb6:1 Bb5 G5:2 | Bb5:.5 A5 G5:1 D5 G5 | D5:3 -:1");
    song.notes(koto, {-18, -.12, -8},
               "G5:.5 D5 G5 Bb5 A5:1 G5 | D5:1 A5:.5 G5 D5:2 | Eb5:.5 G5 Bb5 G5 Eb5:1 D5 | G4:1 D5 G5:2 |"
               "Bb5:1.5 G5:.5 Eb5:2 | A5:.5 G5 D5 G5 A5:2 | Bb5:.5 Bb5 G5 G5 Eb5 Eb5 D5 Eb5 | D5:1 A4 D5 -",
               9);
    // The koto also plays the tune from bar 9; this figure stays lower and at -22 against -18, so
    // the tune stands out.
    song.pattern(koto, {-22, -.35, -10}, "0.12.1.2", 2, "D3");
    song.pattern(bigDrum, {-25, 0, -14}, "X..xX.x.", 2, "A2");
    song.pattern(woodBlock, {-33, .4, -10}, "..x...xx", 2, "G5");
    return music(song.loop());
}

// The whoosh and the effect around it share the length .5, so a longer whoosh needs both numbers
// raised.
static Clip starFlies() { return effect(whoosh({1, .5, .9, 5}), -20, .5); }

void add(Packs& packs) {
    addSlot(packs, "slot_emberlund", {
        .world = world("samurai"),
        .own = withRevealSounds(slots::emberlund::bonusGame, {
            {"ninjaWin", calls(koto, {5, 8, 5, 8, 10}, .08)}, {"scatterWin", winMedium}, {"dartWin", calls(koto, {12, 10, 8, 7, 5}, .05)},
            {"tongqianwin", calls(glassBell, {8, 10, 8, 10}, .1)}, {"dooropen", freeGamesAppear},
            {"bonus_txtAppear1", calls(flute, {5, 7, 8}, .2)}, {"bonus_dartShoot", always(starFlies)},
            {"bonus_magicninja", winWild}, {"bonus_evilninja", doubleLost}, {"bonusend", calls(koto, {10, 8, 7, 5, 3, 0}, .1)},
            {"freeSpin_bgMusic", always(freeGames)}})});
}

}  // namespace sound::slot_emberlund
