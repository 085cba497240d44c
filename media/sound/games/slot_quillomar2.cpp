#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_quillomar2 {

// Music for a sunny morning on the divers' boat, in E flat.
static Clip bay() {
    Song song(grove, .4, 4, "Ebadd9 | Cm7 | Fm7 | Bb9sus | Ebadd9 | Gm7 | Abadd9 | Bb9sus ||"
              "Abadd9 | Ebadd9 | Fm7 | Cm7 | Abadd9 | Gm7 | Fm7 | Bb9sus");
    song.extend(vibraphone);
    song.notes(marimba, {-19, .15, -8},
               "Eb5:.5 G5 Bb5:1 G5:.5 F5 G5:1 | Eb5:1.5 C5:.5 G4:2 | Ab4:.5 C5 F5:1 Eb5:.5 C5 F5:1 | F5:3 -:1 |"
               "Eb5:.5 G5 Bb5:1 C6:.5 Bb5 G5:1 | F5:1.5 D5:.5 Bb4:2 | C5:.5 Eb5 Ab5:1 G5:.5 F5 Eb5:1 | F5:2 Bb4:1 D5");
    song.notes(flute, {-18, -.12, -8},
               "C6:2 Ab5:1 Eb5 | G5:3 Bb5:1 | Ab5:1.5 G5:.5 F5:2 | Eb5:1 G5 C5:2 |"
               "Eb5:1 Ab5 C6 Eb6 | D6:1.5 Bb5:.5 G5:2 | F5:.5 Ab5 C6 Ab5 F5:1 Eb5 | F5:1 Bb4 F5:2",
               9);
    song.pattern(harp, {-24, -.35, -9}, "0.2.4.2.", 2, "F3");
    song.pattern(strings, {-27, 0, -9}, "r---", 1, "E3");
    song.pattern(bass, {-22, 0, -22}, "r..fr...", 2, "E2");
    song.pattern(shaker, {-33, .35, -10}, "x.xxx.xx", 2, "C4");
    for (int bar = 1; bar < 9; bar += 4) song.sound(whoosh({1, 3, .4, unsigned(bar)}), {-15, .2, -10}, bar);  // waves
    return music(song.loop(), -18);
}

// Music for circling sharks: low strings that go round and round, in C minor.
static Song deep(const std::string& chords) {
    Song song(hall, .33, 4, chords);
    song.extend(trumpets);
    song.pattern(strings, {-23, -.3, -10}, "r.rrf.rf", 2, "C3");
    song.pattern(bass, {-21, 0, -22}, "r-r-r-f-", 2, "C2");
    song.pattern(bigDrum, {-24, 0, -11}, "X..x..X.", 2, "C2");
    song.pattern(shaker, {-32, .35, -10}, "xxxxxxxx", 2, "C4");
    return song;
}

static Clip fever() {
    Song song = deep("Cm | Ab | Fm | G | Cm | Eb | Ab | G || Fm | Cm | Bb | Eb | Fm | Cm | Ab | G");
    song.notes(horns, {-19, .1, -9},
               "C5:1.5 Eb5:.5 G5:2 | Ab5:1 G5 Eb5 C5 | F5:1.5 Ab5:.5 C6:1 Ab5 | G5:3 -:1 |"
               "C5:1.5 Eb5:.5 G5:2 | Bb5:1 G5 Eb5 G5 | Ab5:1 C6 Bb5 Ab5 | G5:2 B5");
    song.notes(trumpets, {-19, -.12, -9},
               "Ab5:1.5 G5:.5 F5:1 C5 | Eb5:3 C5:1 | D5:1.5 F5:.5 Bb5:2 | G5:1.5 F5:.5 Eb5:2 |"
               "C6:1.5 Ab5:.5 F5:2 | G5:1 Eb5 C5 Eb5 | Ab4:1 C5 Eb5 Ab5 | G5:1 F5 D5 B4",
               9);
    return music(song.loop());
}

static Clip lastSpin() {
    Song song = deep("Cm | Cm | Ab | G");
    song.pattern(vibraphone, {-20, .2, -9}, "0.1.2.1. 0.1.2.3.", 2, "C5");
    return music(song.loop());
}

static Clip victory() {
    Song song(hall, .34, 4, "Eb | Ab | Bb | Eb");
    song.notes(trumpets, {-18, .1, -9}, "Bb4:.5 Eb5 G5:1 Bb5:2 | C6:1 Bb5:.5 Ab5 C6:2 | D6:.5 C6 Bb5:1 F5 D5 | Eb5:2 G5:1 Bb5");
    song.pattern(strings, {-24, -.3, -9}, "c.cc c.cc", 2, "Eb3");
    song.pattern(bass, {-22, 0, -22}, "r.f.r.f.", 2, "Eb2");
    song.pattern(bigDrum, {-24, 0, -11}, "X.x.X.xx", 2, "C2");
    song.pattern(triangle, {-32, .4, -8}, "x.xxx.xx", 2, "C6");
    return music(song.loop());
}

static Clip lightRuns(const World& world) {
    Mix mix(world.room);
    for (unsigned beat = 0; beat < 16; ++beat)
        mix.add(glassBell({world.tone(int(5 + beat % 8)), .3, beat % 4 ? .45 : .8, beat}), beat * .125, {-3, beat % 2 ? .3 : -.3, -10});
    return loop(mix.all().wrap(2), -20);
}

// A deep rush of water, as if something large passed below the boat.
static Clip sharksCome(const World& world) {
    Mix mix(hall);
    mix.add(whoosh({1, 2.4, .9, 2}), 0, {-4, -.3, -8});
    for (unsigned step = 0; step < 8; ++step)
        mix.add(strings({hertzOf(36 + step % 2), .35, .5 + .06 * step, step}), .2 + step * (.34 - .02 * step), {0, 0, -10});
    mix.add(bigDrum({world.tone(-10), .8, 1, 5}), 2.3, {0, 0, -10});
    return effect(mix.all(), -16, 3.2);
}

static Clip bubblesRise(const World& world) {
    Mix mix(world.room);
    for (unsigned i = 0; i < 22; ++i)
        mix.add(marimba({world.tone(int(3 + i * 7 % 5 + i / 3)), .14, .3 + .02 * i, i}), .09 * i + .02 * (i * 5 % 3), {-4, (i % 3 - 1.) * .4, -9});
    mix.add(markTree({1, 1.6, .7, 3}), 1.4, {-8, .2, -8});
    return effect(mix.all(), -17, 3.2);
}

void add(Packs& packs) {
    addSlot(packs, "slot_quillomar2", {
        .world = world("ocean"),
        .own = {{"bgm", always(bay)},
                {"A", calls(vibraphone, {5, 8, 10, 13, 15}, .16)},
                {"fever_start", sharksCome}, {"fever_logo", freeGamesWon}, {"fever_number", calls(glassBell, {8, 10, 13}, .08)},
                {"fever_bgm", always(fever)}, {"fever_lastRollLoop", always(lastSpin)}, {"fever_win", always(victory)},
                {"bonus_start", bubblesRise}, {"bonus_youwin", always(victory)}, {"bonus_turns", lightRuns}, {"bonus_rests", winMedium},
                {"gamble_choose", calls(marimba, {5, 8}, .1)}, {"gamble_right", doubleWon}, {"gamble_wrong", doubleLost}}});
}

}  // namespace sound::slot_quillomar2
