#include "media/sound/packs/SlotSounds.h"

#include "media/sound/kit/Mix.h"

namespace sound::slot_tavrenic {

// Music for fair weather, in G: a flute over plucked strings, and a distant drum.
static Clip fairWeather() {
    Song song(hall, .46, 4, "G | Em | C | D | G | Am | D | G ||"
              "C | G | Am | Em | C | G | Am | D");
    song.extend(strings);
    song.notes(flute, {-19, .1, -8}, "D5:.5 G5 A5:1 B5:2 | G5:.5 E5 G5:1 B5:2 | C6:1 B5:.5 A5 G5:1 E5 | D5:1 F#5 A5:2 | B5:1.5 D6:.5 B5:1 G5 | A5:1 C6 A5 E5 | D5:1 G5 A5 B5 | G5:3 -:1");
    song.notes(koto, {-18, -.12, -8},
               "G5:.5 E5 G5 C6 E6:1 C6 | B5:1 D6 G5:2 | A5:.5 C6 E6 C6 A5:1 E5 | G5:1.5 F#5:.5 E5:2 |"
               "E5:1 G5 C6 E6 | D6:1.5 B5:.5 G5:2 | C6:1 B5:.5 A5 E5:1 G5 | F#5:1 A5 D5:2",
               9);
    song.pattern(koto, {-25, -.35, -9}, "0.12.321", 2, "G4");
    song.pattern(bass, {-23, 0, -22}, "r.f.", 1, "E2");
    song.pattern(bigDrum, {-26, .2, -9}, "X...x.x.", 2, "G2");
    return music(song.loop(), -18);
}

// Music for a storm: drummers who answer each other, in D minor.
static Clip stormDrums() {
    Song song(hall, .34, 4, "Dm | Dm | Bb | C | Dm | F | Gm | A ||"
              "F | C | Dm | Bb | F | C | Gm | A");
    song.extend(strings);
    song.notes(horns, {-19, .1, -9}, "D4:1 D4:.5 F4 A4:2 | D5:1.5 C5:.5 A4:2 | Bb4:1 A4:.5 F4 D4:2 | E4:1 G4 C5:2 | D5:1.5 E5:.5 F5:2 | C5:1 A4 F4:2 | G4:1 Bb4 D5:2 | C#5:1 E5 A4:2");
    song.notes(trumpets, {-18, -.12, -8},
               "A4:.5 A4 C5 F5 A5:2 | G5:1 E5:.5 C5 G4:2 | F5:.5 E5 D5 A4 D5:2 | F5:1 D5 Bb4:2 |"
               "C5:.5 F5 A5 C6 A5:1 F5 | E5:1.5 G5:.5 C5:2 | D5:.5 G5 Bb5 G5 D5:1 Bb4 | C#5:1 E5 A5:2",
               9);
    song.pattern(strings, {-25, -.3, -9}, "cccccccc", 2, "D3");
    song.pattern(bass, {-22, 0, -22}, "r-r-f-r-", 2, "D2");
    song.pattern(bigDrum, {-21, -.4, -11}, "X.xxX.x.", 2, "D2");
    song.pattern(bigDrum, {-22, .4, -10}, ".x..xxXx", 2, "A2");
    song.pattern(rim, {-31, .2, -9}, "x.xxx.xx", 2, "D4");
    return music(song.loop());
}

static Clip thunder(const World& world) {
    Mix mix(hall);
    mix.add(crash({1, 1.2, .8, 3}), 0, {-4, 0, -8});
    for (int i = 0; i < 7; ++i)
        mix.add(bigDrum({hertzOf(31 + i % 3), 1, 1 - i * .1, unsigned(i)}), .05 + i * .13 + i * i * .012, {-i * 1.5, i % 2 ? .4 : -.4, -8});
    return effect(mix.add(whoosh({world.tone(5), 1, .6, 2}), 0, {-8, 0, -10}).all(), -15, 2);
}

static Clip crackle(const World& world) {
    Mix mix(world.room);
    for (int i = 0; i < 14; ++i) mix.add(rim({world.tone(12 + i * 5 % 7), .1, .5 + .04 * (i % 5), unsigned(i)}), i * .035, {-6, i % 2 ? .6 : -.6, -12});
    return effect(mix.add(markTree({1, .6, .8, 4}), .05, {-8, 0, -9}).all(), -20, .8);
}

// The three reels of a panel turn: sticks that roll on a rim.
static Clip roll(const World& world) {
    Mix mix(world.room);
    for (int i = 0; i < 40; ++i) mix.add(rim({world.tone(5 + i % 3), .1, .35 + .3 * (i % 4 == 0), unsigned(i)}), i * .07, {-5, i % 2 ? .3 : -.3, -14});
    return effect(mix.all(), -22, 2.9);
}

static Clip stripsRoll(const World& world) {
    Mix mix(world.room);
    for (int i = 0; i < 16; ++i) mix.add(bigDrum({hertzOf(i % 4 ? 43 : 38), .3, i % 4 ? .3 : .7, unsigned(i)}), i * .1, {-4, i % 2 ? .4 : -.4, -14});
    return loop(mix.all().wrap(1.6), -21);
}

void add(Packs& packs) {
    addSlot(packs, "slot_tavrenic", {
        .world = {"storm drums", 67, {0, 2, 4, 7, 9}, flute, koto, pizzicato, bigDrum, 43, .13, "X.xxX.x.", hall, "G | Em | C | D",
                  {"D5:1 G5:.5 A5 B5:1 D6 | B5:1 G5 E5 - | G5:1 C6:.5 B5 G5:1 E5 | A5:1 D5 F#5 -"}},
        .own = {{"bgm", always(fairWeather)}, {"bonus_bgm", always(stormDrums)},
                {"rollWin_bgm", winMedium}, {"stick", calls(glassBell, {5, 7, 9, 12}, .12)},
                {"drum", calls(bigDrum, {0, 0, 2, 0, 4}, .13)}, {"cymbals", calls(triangle, {9, 12, 9}, .16)},
                {"flute", calls(flute, {7, 9, 12, 14}, .14)}, {"kite", calls(harp, {5, 7, 9, 10, 12}, .08)},
                {"cape", calls(rim, {5, 7, 5, 7, 9}, .1)}, {"jar", calls(celesta, {12, 9, 7, 5}, .12)},
                {"rooster", calls(clarinet, {7, 12, 12, 9}, .13)}, {"bowl", calls(woodBlock, {5, 9, 7, 9}, .12)},
                {"bonus_listenUp", freeGamesWon}, {"bonus_listenUpAgain", freeGamesAppear},
                {"bonus_S1", calls(flute, {5, 9, 12, 9, 14}, .09)}, {"bonus_S2", calls(choir, {5, 7, 9}, .2)},
                {"bonus_S3", calls(celesta, {14, 12, 9, 12, 7, 9}, .08)}, {"bonus_S4", calls(woodBlock, {12, 9, 12, 10, 9, 12}, .07)},
                {"bonus_S5", thunder}, {"bonus_roll", roll}, {"bonus_focus", winWild}, {"bonus_focusMove", calls(harp, {5, 7, 9, 12, 14, 16}, .09)},
                {"bonus_reward", totalAppears}, {"bonus_lightning", thunder}, {"bonus_electric", crackle},
                {"gamble_rollloop", stripsRoll}, {"gamble_rollstop", reelStop}, {"gamble_fail", doubleLost}, {"gamble_success", doubleWon},
                {"gamble_bgloop", gambleMusic}}});
}

}  // namespace sound::slot_tavrenic
