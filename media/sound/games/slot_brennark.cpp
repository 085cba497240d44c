/*
 * Registers a slot game with many sounds of its own, most of them recipes that receive the game's
 * world when they are played. Short calls give each symbol its instrument and figure, while scenes
 * such as the torch run and the duel are mixed here from single strokes. `drummerGirl` has the
 * form of an instrument, so it can be passed wherever one is expected.
 */
#include "media/sound/kit/Held.h"
#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_brennark {

// Music for armies that meet by torchlight, in D minor.
static Clip nightMarch() {
    // The horns lead bars 1 to 8 and the trumpets the rest. The closing A, with the C#5 in the
    // last bar, leads back to D minor.
    Song song(hall, .4, 4, "Dm | Bb | C | Dm | F | C | Gm | A ||"
              "F | C | F | C | Bb | F | Gm | A");
    song.extend(clarinet);
    song.notes(horns, {-18, .1, -9},
               "D4:1.5 D4:.5 F4:1 A4 | Bb4:2 A4:1 F4 | G4:1.5 G4:.5 Bb4:1 G4 | A4:3 -:1 |"
               "A4:1.5 A4:.5 C5:1 F5 | E5:2 C5:1 G4 | Bb4:1 D5 C5 Bb4 | A4:3 -:1");
    song.notes(trumpets, {-18, -.12, -8},
               "C5:.5 C5 F5:1 C5:.5 C5 F5:1 | E5:.5 C5 G4:1 C5:2 | C5:.5 C5 F5:1 A5:2 | G5:1.5 E5:.5 C5:2 |"
               "D5:1 F5 Bb5:2 | A5:1.5 F5:.5 C5:2 | Bb4:1 D5 G5 F5 | E5:1 C#5 A4:2",
               9);
    song.pattern(strings, {-25, -.3, -9}, "c.cc c.cc", 2, "D3");
    song.pattern(bass, {-22, 0, -22}, "r-r-f-r-", 2, "D2");
    song.pattern(bigDrum, {-23, 0, -11}, "X..xX.xx", 2, "D2");
    // Sixteen steps at two per beat make two bars, so the rim varies every second bar while the
    // other patterns repeat in each.
    song.pattern(rim, {-32, .35, -9}, "x.xxx.xx x.xxxxxx", 2, "D4");
    return music(song.loop());
}

// A win's call that is repeated until the next spin, so it ends with some seconds of silence.
static Recipe callWithPause(const Instrument& player, const std::vector<int>& tones, double gap) {
    // The call is laid over five seconds of silence, which set the length of the clip. The player
    // and the tones are captured by value, as the recipe outlives the arguments.
    return [=](const World& world) { return Clip(5).add(motif(world, player, tones, gap)); };
}

// An instrument: a girl who shouts with every stroke of her drum.
static Clip drummerGirl(const Note& note) {
    // Built once and kept, since the shout is the same for each note; just pitch, force and seed
    // change.
    static const Held shout{.spectrum = {{300, -9}, {600, -3}, {1000, 0}, {1600, -3}, {2400, -13}, {3400, -8}, {4600, -20}, {9000, -50}},
                            .attack = .025, .release = .09, .vibrato = 6, .breath = -28, .scoop = 90};
    // The drum sounds at a quarter of the shout's pitch, two octaves below, and with the same
    // force and seed.
    return hold(shout, {note.hertz, .1, note.force, note.seed}).gain(.32).add(bigDrum({note.hertz / 4, .3, note.force, note.seed}));
}

// A torch that is carried from shield to shield, faster and faster.
static Clip torchRuns(const World& world) {
    Mix mix(world.room);
    for (unsigned beat = 0; beat < 16; ++beat) {
        // The drum climbs through 38, 40, 42 and 44 in each group of four, with the accent on the
        // first, and changes sides at every beat.
        mix.add(bigDrum({hertzOf(38 + beat % 4 * 2), .3, beat % 4 ? .45 : .8, beat}), beat * .125, {-3, beat % 2 ? .2 : -.2, -12});
        mix.add(pizzicato({world.tone(int(5 + beat % 8)), .2, .5, beat}), beat * .125, {-8, .1, -12});
    }
    // Sixteen beats of .125 fill exactly two seconds. If either number changes, the length of the
    // wrap must follow, or the loop stumbles.
    return loop(mix.all().wrap(2), -20);
}

static Clip gongStruck(const World& world) {
    Mix mix(hall);
    mix.add(bigDrum({hertzOf(33), 1, 1, 1}), 0, {0, 0, -10});
    // Adding 9 turns the tones -5, 0 and 3 into the seeds 4, 9 and 12; a negative number would
    // wrap around as unsigned.
    for (const int tone : {-5, 0, 3}) mix.add(chime({world.tone(tone), 2.4, .8, unsigned(tone + 9)}), .01, {-3, 0, -6});
    return effect(mix.all(), -15, 1.5);
}

// A blade that meets an axe, with a shout of drums.
static Clip bladesMeet(const World& world) {
    Mix mix(world.room);
    for (unsigned blow = 0; blow < 4; ++blow) {
        // The blows fall at .12, .32, .52 and .72. The .12 leaves room for the whoosh, which
        // starts .1 before its blow and so never before 0.
        const double at = .12 + blow * .2;
        mix.add(whoosh({1, .25, .8, blow}), at - .1, {-6, blow % 2 ? .4 : -.4, -12});
        mix.add(chime({world.tone(10 + int(blow) * 2), .3, .9, blow}), at, {-6, 0, -10});
        mix.add(latch(stroke(1.8, 1, blow)), at, {0, 0, -12}).add(bigDrum({hertzOf(36), .3, .9, blow}), at, {-2, 0, -10});
    }
    return effect(mix.all(), -17, 1.1);
}

static Recipe heroWins(const Instrument& player, bool asPicked) {
    // A win the player picked rises through the tones, any other falls.
    return calls(player, asPicked ? std::vector{5, 8, 10, 13} : std::vector{8, 7, 5, 3}, .14);
}

void add(Packs& packs) {
    addSlot(packs, "slot_brennark", {
        .world = {"march", 62, {0, 3, 5, 7, 10}, horns, flute, pizzicato, bigDrum, 38, .14, "X..xX.xx", hall, "Dm | Bb | C | Dm",
                  {"D5:2 A5:1 G5 | F5:1.5 D5:.5 Bb4:2 | C5:1 E5 G5 E5 | D5:4"}},
        .own = {{"bonusgame", freeGamesWon},
                {"yusai", callWithPause(flute, {5, 7, 8, 10}, .16)}, {"swordman", callWithPause(koto, {8, 10, 8, 13}, .12)},
                {"vellister", callWithPause(horns, {0, 3, 5}, .26)}, {"tessalin", callWithPause(strings, {5, 8, 10, 12}, .2)},
                {"girl", callWithPause(drummerGirl, {5, 5, 7, 5, 8}, .17)}, {"horse", callWithPause(woodBlock, {5, 3, 2, 5, 3, 2}, .1)},
                {"fan", callWithPause(harp, {5, 7, 8, 10, 12, 13}, .07)}, {"bow", callWithPause(pizzicato, {10, 5, 3}, .14)},
                {"gamble_bgloop", gambleMusic}, {"gamble_choose", calls(bigDrum, {0, 0, 3}, .2)}, {"gamble_startfight", bladesMeet},
                {"gamble_tessalinwinSelect", heroWins(strings, true)}, {"gamble_tessalinwin", heroWins(strings, false)},
                {"gamble_corbaxewinSelect", heroWins(horns, true)}, {"gamble_corbaxewin", heroWins(horns, false)},
                {"gamble_drawSelect", calls(koto, {5, 4, 5}, .2)},
                {"fevergame", totalAppears}, {"shing", calls(triangle, {10, 12}, .09)}, {"dong", gongStruck}, {"scatterTrigger", freeGamesWon},
                {"camp", freeGamesAppear}, {"torchRuns", torchRuns}, {"torchRests", winMedium}, {"fullpic_bgmusic", always(nightMarch)}}});
}

}  // namespace sound::slot_brennark
