/*
 * Gives a slot game its sounds by passing a world and a list of named recipes to addSlot. A recipe
 * takes the world and returns a clip, whereas the music is written out in full and needs no world,
 * so it is wrapped with always. The wins with qp in their names go through softened, and the
 * voices with the same six endings are passed as they are.
 */
#include "media/sound/packs/SlotSounds.h"

namespace sound::cslot_tarquessel {

// Music of young beasts that play in the yard, in F.
static Clip yard() {
    // Sixteen chords for sixteen bars, eight on each side of the double line. The marimba's four
    // lines hold four bars each, so a bar added to one part has to be added to the other too.
    Song song(grove, .44, 4, "F | C | Dm | Bb | F | Am | Bb | C || Dm | Am | Bb | F | Gm | C | F | F");
    song.extend(clarinet);
    song.notes(marimba, {-19, .1, -9},
               "C5:.5 F5 A5 F5 C5:1 A4 | E5:.5 G5 E5 C5 G4:2 | F5:.5 A5 D5 F5 A5:1 F5 | D5:3 -:1 |"
               "A5:.5 C6 A5 F5 C5:1 F5 | E5:.5 A5 C6 A5 E5:2 | D5:.5 F5 Bb5 A5 F5:1 D5 | C5:3 -:1 |"
               "A5:1 F5:.5 D5 A4:2 | C6:1 A5:.5 E5 C5:2 | Bb5:.5 A5 F5 D5 F5:1 Bb4 | A4:.5 C5 F5 A5 C6:2 |"
               "Bb5:.5 G5 D5 G5 Bb5:1 D6 | C6:.5 G5 E5 G5 C5:2 | F5:.5 A5 C6 A5 F5:1 C5 | F5:2 -:2");
    // Eight bars, placed from bar 1. The flute rests in the odd ones and answers the marimba in
    // the even ones, with tones of the chord there, such as G5 E5 C5 over the C of bar 2.
    song.notes(flute, {-22, -.2, -7}, "-:4 | G5:1 E5 C5:2 | -:4 | F5:1 D5 Bb4:2 | -:4 | A5:1 E5 C5:2 | -:4 | G5:1 E5 G5:2", 1);
    song.pattern(kalimba, {-26, -.4, -9}, "0.2.1.3.", 2, "F4");
    song.pattern(bass, {-23, 0, -22}, "r.f.", 1, "E2");
    song.pattern(handDrum, {-28, .2, -12}, "X..xX.x.", 2, "D3");
    return music(song.loop(), -18);
}

// A softer version of a sound that is heard together with the usual one of a win.
static Recipe softened(const Recipe& recipe) {
    // [=] copies the recipe although it comes in as a reference. That is needed, because the
    // callers pass temporaries such as the result of calls.
    return [=](const World& world) { return recipe(world).gain(.45); };
}

void add(Packs& packs) {
    const World world{"dragon yard", 65, {0, 2, 4, 7, 9}, marimba, kalimba, bass, handDrum, 50, .13, "X..xX.x.", grove, "F | C | Dm | Bb"};
    addSlot(packs, "cslot_tarquessel", {
        .world = world,
        .own = {{"bgm", always(yard)}, {"spinning_end", reelStop}, {"show_line", calls(kalimba, {5, 8}, .08)},
                {"scatter_end", freeGamesWon}, {"dragon_out", winWild}, {"slot_zelminor_gold_bigWin", totalAppears},
                {"win_qp_dragon", softened(winBig)}, {"win_qp_ferrobin", softened(calls(chime, {8, 10, 13}, .2))},
                {"win_qp_lomacet", softened(calls(woodBlock, {5, 7, 8, 10}, .2))},
                {"win_qp_vasprolt", softened(calls(glassBell, {10, 12, 13}, .2))},
                {"win_qp_gribelon", softened(calls(horns, {5, 8, 10}, .25))}, {"win_qp_ranks", softened(winMedium)},
                {"voice_qp_dragon", calls(choir, {5, 8, 10, 13}, .25)}, {"voice_qp_ferrobin", calls(celesta, {10, 13, 12, 15}, .12)},
                {"voice_qp_lomacet", calls(clarinet, {3, 5, 3}, .25)}, {"voice_qp_vasprolt", calls(flute, {8, 10, 8, 12}, .15)},
                {"voice_qp_gribelon", calls(trumpets, {5, 8, 12}, .2)}, {"voice_qp_ranks", calls(marimba, {5, 7, 8, 10}, .15)}}});
}

}  // namespace sound::cslot_tarquessel
