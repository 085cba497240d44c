#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_pastrevo.h"

namespace sound::slot_pastrevo {

// Music for a dance at an oasis, on D.
static Clip oasis() {
    Song song(lounge, .42, 4, "D | Eb | D | D | Gm | Cm | Eb | D ||"
              "Gm | D | Cm | D | Gm | Eb | Cm | D");
    song.extend(strings);
    song.notes(clarinet, {-18, .1, -9},
               "A5:1.5 Bb5:.5 A5:1 F#5 | G5:.5 Eb5 G5 Bb5 G5:2 | D5:.5 D5 F#5 A5 F#5:1 G5 | A5:3 -:1 |"
               "G5:1 Bb5:.5 C6 D6:2 | C6:1 G5:.5 C6 G5:1 Eb5 | G5:1 Bb5 G5 Eb5 | D5:3 -:1");
    song.notes(santur, {-18, -.12, -8},
               "Bb5:.5 A5 G5 A5 Bb5:1 D6 | F#5:.5 G5 A5 G5 F#5:1 D5 | Eb5:1.5 G5:.5 C6:1 Bb5 | A5:1 F#5 D5:2 |"
               "D6:1 Bb5:.5 G5 D5:2 | Eb5:.5 G5 Bb5 G5 Eb5:2 | G5:1 Eb5:.5 D5 C5:1 Eb5 | D5:.5 Eb5 F#5 Eb5 D5:2",
               9);
    song.pattern(santur, {-24, -.35, -9}, "0.121.2.", 2, "D4");
    song.pattern(bass, {-22, 0, -22}, "r--r--f-", 2, "E2");
    song.pattern(handDrum, {-28, .3, -12}, "xx.xx.x.", 2, "A3");
    return music(song.loop());
}

// Wind over the dunes, and camel bells far away.
static Clip desert() {
    Mix mix(hall);
    for (unsigned gust = 0; gust < 6; ++gust) mix.add(whoosh({300. + gust % 3 * 90, 4, .4, gust}), gust * 2., {0, gust % 2 ? .5 : -.5, -8});
    for (unsigned bell = 0; bell < 9; ++bell) mix.add(cowBell({bell % 2 ? 587. : 880., .5, .25, bell}), bell * 1.3, {-14, .4, -4});
    return music(mix.all().wrap(12), -30);
}

void add(Packs& packs) {
    addSlot(packs, "slot_pastrevo", {
        .world = {"caravan", 62, {0, 1, 5, 7, 10}, santur, guitar, pizzicato, frameDrum, 50, .15, "X..xx.x.", hall, "D | Cm | Gm | D",
                  {"F#5:1 G5:.5 A5 Bb5:1 A5 | G5:1 Eb5:.5 D5 C5:2 | D5:1 G5:.5 A5 Bb5:1 G5 | A5:1 F#5 D5:2",
                   "A5:.5 Bb5 A5 F#5 D5:2 | Eb5:1 G5:.5 C6 G5:2 | Bb5:1.5 A5:.5 G5:1 D5 | F#5:.5 G5 A5 F#5 D5:2"}},
        .own = withRevealSounds(slots::pastrevo::bonusGame, {
            {"bgm", gameMusic}, {"environment_bgm", always(desert)}, {"freespin_bgm", always(oasis)}, {"bonus_bgm", gambleMusic},
            {"freespin_win", freeGamesWon}, {"line", lineTick}, {"win", winSmall},
            {"stopRoll", calls(frameDrum, {-5, -5, -4, -3, 0}, .3)},  // a beat for each column
            {"icon_wild", winWild}, {"icon_forest", calls(harp, {5, 7, 8, 10, 12}, .09)},
            {"icon_camel", calls(cowBell, {8, 5, 8, 5}, .18)}, {"icon_robber", calls(pizzicato, {8, 7, 6, 5, 10}, .12)}})});
}

}  // namespace sound::slot_pastrevo
