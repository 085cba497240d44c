/*
 * Registers a slot game with its own world, some sounds of its own and music for its free games.
 * Entries such as `freeGamesWon` are recipes that are given the world, while `always` fits in
 * `freeGames`, which takes none.
 */
#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_abrentil {

// The music of the free games: a shanty in D minor, with the tones of an echo sounder.
static Clip freeGames() {
    // Sixteen bars of six beats, so the lengths in each bar of the tunes must add up to 6. The
    // accordion plays bars 1 to 8, the clarinet the rest from bar 9.
    Song song(grove, .2, 6, "Dm | Dm | C | C | Dm | F | A7 | Dm | F | C | Dm | Am | Bb | F | A7 | Dm");
    song.extend(flute);
    song.notes(accordion, {-18, .1, -9},
               "A4:2 D5:1 D5:2 E5:1 | F5:2 E5:1 D5:3 | G4:2 C5:1 C5:2 D5:1 | E5:2 D5:1 C5:3 |"
               "A4:2 D5:1 F5:2 G5:1 | A5:2 G5:1 F5:3 | E5:1 F5 G5 E5:2 C#5:1 | D5:5 -:1");
    song.notes(clarinet, {-19, -.15, -8},
               "A5:3 F5:2 A5:1 | G5:3 E5:3 | F5:2 E5:1 D5:2 F5:1 | E5:6 | D5:2 F5:1 Bb5:3 | A5:2 F5:1 C5:3 | C#5:1 E5 G5 A5:2 E5:1 | D5:5 -:1", 9);
    song.pattern(marimba, {-24, -.4, -9}, ".cc.cc", 1, "F3");
    song.pattern(bass, {-21, 0, -20}, "r--f--", 1, "E2");
    // Twelve steps at one per beat span two bars, so the bell sounds once in every second bar.
    song.pattern(glassBell, {-33, .4, -3}, "r...........", 1, "C6");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_abrentil", {
        .world = {"submarine", 62, {0, 3, 5, 7, 10}, accordion, marimba, bass, cowBell, 60, .14, "X..x.x", grove, "Dm | C | Bb | A7"},
        .own = {{"startSpin", reelStart}, {"scatterTrigger", freeGamesWon}, {"getcard", coverOpens},
                {"scatter", calls(glassBell, {10, 10}, .22)}, {"freeSpinwildAppear", calls(glassBell, {5, 8, 10, 8}, .18)},
                {"freeSpinbgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_abrentil
