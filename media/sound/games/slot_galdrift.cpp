/*
 * Composes five loops and three effects, then registers them with many short calls as the sounds
 * of slot_galdrift. Four loops belong to the free games of four heroes, and the fifth plays while
 * tiles are turned. The loops and effects take no arguments, so always wraps each of them in the
 * table. withRevealSounds receives that table with the bonus game's record, and its result becomes
 * the slot's own sounds.
 */
#include "media/sound/packs/RevealSounds.h"
#include "media/sound/recipes/Table.h"
#include "records/slots/games/slot_galdrift.h"

namespace sound::slot_galdrift {

// Music for the free games of the hero Solmere: a jig on deck, in D minor.
static Clip onDeck() {
    // Bar 4 is A minor with C6 in the tune, while bar 16 is A major with C#5, which pulls back to
    // D minor when the loop restarts.
    Song song(hall, .34, 4, "Dm | C | Dm | Am | Dm | C | Bb | Dm ||"
              "F | C | Gm | Dm | F | C | Gm | A");
    song.extend(flute);
    song.notes(accordion, {-18, .1, -9},
               "D5:1 F5:.5 A5 D6:1 A5 | C6:.5 G5 E5 G5 C6:2 | A5:1 F5:.5 A5 D6:1 F5 | E5:1 A5 C6:2 |"
               "D6:1 A5:.5 F5 A5:1 D5 | E5:.5 G5 C6 G5 E5:2 | D5:1 F5 Bb5:1 F5 | A5:3 -:1");
    song.notes(clarinet, {-18, -.12, -8},
               "C5:.5 F5 A5 F5 C6:1 A5 | G5:1 E5 C5:2 | Bb4:.5 D5 G5 D5 Bb5:1 G5 | A5:1 F5 D5:2 |"
               "F5:1 A5:.5 C6 F6:1 C6 | E6:1 C6 G5:2 | D6:1 Bb5:.5 G5 D5:1 G5 | E5:1 C#5 A4:2",
               9);
    song.pattern(guitar, {-23, -.35, -11}, ".s.s", 1, "A3");
    song.pattern(bass, {-21, 0, -20}, "r.f.", 1, "D2");
    song.pattern(frameDrum, {-28, .1, -12}, "X.xxX.x.", 2, "A2");
    return music(song.loop());
}

// Music for the free games of the hero Marrovex: a waltz among the stars, in F.
static Clip amongStars() {
    // Three beats to the bar here, so each pattern has three steps and each bar of a tune must add
    // up to three: C6:2 A5:1, or F6:3.
    Song song(hall, .418, 3, "F | Bb | C | F | Dm | Bb | C | F ||"
              "Gm | C | Am | Dm | Gm | C | F | C");
    song.extend(clarinet);
    song.notes(flute, {-18, .1, -8}, "C6:2 A5:1 | Bb5:1 D6 F6 | E6:2 C6:1 | A5:3 | D6:2 F6:1 | D6:1 Bb5 F5 | G5:1 C6 E6 | F6:3");
    // One chord note a beat, with the lowest kept between D5 and F5: F5 A5 C6 on F, then D5 F5 Bb5
    // on B flat. Being spelled out, these notes must be changed by hand if the chords change.
    song.notes(celesta, {-24, -.3, -9}, "F5:1 A5 C6 | D5:1 F5 Bb5 | E5:1 G5 C6 | F5:1 A5 C6 | F5:1 A5 D6 | D5:1 F5 Bb5 | E5:1 G5 C6 | F5:1 A5 C6");
    // The strings take the tune at -18 while they also hold chords at -26 below. The last note,
    // E6, lies a half step under the F that opens the loop.
    song.notes(strings, {-18, -.12, -8},
               "Bb5:2 D6:1 | E6:1 C6 G5 | A5:2 C6:1 | F5:3 |"
               "G5:1 Bb5 D6 | C6:2 Bb5:1 | A5:1 C6 F6 | E6:3",
               9);
    song.pattern(strings, {-26, 0, -9}, "c--", 1, "F3");
    song.pattern(bass, {-22, 0, -20}, "r..", 1, "F2");
    song.pattern(triangle, {-36, .4, -10}, ".xx", 1, "C4");
    return music(song.loop());
}

// Music for the free games of the hero Brandeval: drums before the rain, on D.
static Clip beforeRain() {
    Song song(hall, .314, 4, "Dsus | Dsus | C | Dsus | Gm | Gm | C | Dsus ||"
              "Gm | Dsus | Bb | C | Gm | Bb | C | Dsus");
    song.extend(clarinet);
    song.notes(flute, {-19, -.1, -8},
               "D5:3 A5:1 | G5:1 A5 D5:2 | E5:2 G5:1 C6 | A5:4 | D6:2 Bb5:1 G5 | D5:1 G5 Bb5:2 | C6:1 G5 E5 G5 | A5:3 -:1");
    song.notes(horns, {-18, -.12, -8},
               "G4:2 Bb4:1 D5 | A4:4 | Bb4:1 D5 F5:2 | E5:3 C5:1 |"
               "D5:1 Bb4 G4:2 | F5:2 D5:1 Bb4 | G4:1 C5 E5 G5 | A5:4",
               9);
    // The drums lead this piece: at -20 the big drum is only 1 below the flute. Both drum lines
    // have 16 steps at four a beat, so each fills one bar.
    song.pattern(bigDrum, {-20, 0, -12}, "X..xX.xxX.x.X.xx", 4, "A2");
    song.pattern(frameDrum, {-24, .35, -12}, "..x...xX..x.x.xx", 4, "D3");
    song.pattern(woodBlock, {-32, -.4, -10}, "x..x..x.", 2, "D5");
    song.pattern(koto, {-25, -.3, -10}, "0.2.1.2.", 2, "D3");
    return music(song.loop());
}

// Music for the free games of the hero Ivrendal: a walk on tiptoe, in B flat.
static Clip onTiptoe() {
    Song song(grove, .42, 4, "Bb | Eb | F | Bb | Gm | Eb | F | Bb ||"
              "Gm | D7 | Gm | Cm | Eb | Bb | C7 | F7");
    song.extend(horns);
    song.notes(clarinet, {-19, .1, -9},
               "D5:1 F5 D5:.5 F5 Bb5:1 | G5:1 Eb5 G5:2 | F5:.5 A5 C6:1 A5 F5 | D5:3 -:1 | Bb5:1 G5 D5:.5 G5 Bb5:1 | G5:1 Bb5 Eb5:2 | C5:1 F5 A5 F5 | Bb4:3 -:1");
    // D7 in bar 10 needs the F#4 and C7 in bar 15 the E5; the F natural and E flat of the home key
    // would clash there.
    song.notes(accordion, {-18, -.12, -8},
               "G4:1 Bb4 D5 Bb4 | F#4:1 A4 D5:2 | G4:.5 A4 Bb4:1 G4 D5 | Eb5:1 C5 G4 - |"
               "G5:1 Eb5 Bb4:2 | F5:1 D5 Bb4:2 | E5:.5 D5 C5 Bb4 G4:1 C5 | A4:1 C5 F5 -",
               9);
    song.pattern(musicBox, {-25, -.35, -9}, ".1.2.1.2", 2, "F5");
    // The pizzicato stands in for a bass. It and the soft kick sound on beats 1 and 3, while the
    // music box sounds only between beats.
    song.pattern(pizzicato, {-20, 0, -14}, "r.f.", 1, "Bb2");
    song.pattern(softKick, {-27, 0, -14}, "X...X...", 2, "C4");
    return music(song.loop());
}

// Drops in the dark, while tiles are turned to find a hero.
static Clip behindTheFog() {
    // Eight bars of four beats at .44 make about 14 seconds before the loop repeats.
    Song song(hall, .44, 4, "Dm | Dm | Gm | A7 | Dm | Bb | Gm | A7");
    // Long notes alternate with bars that open on two beats of rest, up to bar 6. The last note,
    // A5, belongs both to A7 and to the D minor that follows at the seam.
    song.notes(chime, {-22, .2, -6}, "D5:4 | -:2 A5 | G5:4 | -:2 E5 | F5:4 | -:2 D5 | Bb5:4 | A5:4");
    song.pattern(pizzicato, {-21, -.3, -10}, "r.0.1.0.", 2, "D3");
    song.pattern(strings, {-27, 0, -8}, "c---", 1, "A3");
    song.pattern(frameDrum, {-28, .2, -12}, "X.......x.x.....", 4, "D3");
    return music(song.loop());
}

// The impact falls at the tail of a whoosh of .8: drum at .74, latch at .78, chime at .8. The
// chime's 1.2 then ends at 2.0, inside the 2.2 given to effect, so moving the hits later may call
// for a longer effect.
static Clip doorsMeet() {
    Clip all = whoosh({1, .8, .9, 3});
    all.add(bigDrum({70, .6, 1, 1}), .74);
    all.add(latch(stroke(2, 1, 4)), .78);
    all.add(chime({220, 1.2, .5, 2}), .8);
    return effect(all, -17, 2.2);
}

// The effect is .2 longer than the whoosh, which leaves room for its end.
static Clip fogRises() { return effect(whoosh({1, 2.2, .9, 9}), -19, 2.4); }

static Clip wallBursts() {
    Clip all = bigDrum({55, 1, 1, 1});
    // Seven blows start .07 apart, from .03 to .45, over the drum's boom. The first stroke value
    // cycles through 1.6, 1.8 and 2.0, and the third runs from 3 to 9, so no two blows are made
    // from the same values.
    for (unsigned blow = 0; blow < 7; ++blow) all.add(knock(stroke(1.6 + .2 * (blow % 3), .9, blow + 3)), .03 + .07 * blow);
    return effect(all, -15, 1.4);
}

// The heroes' names differ by small endings. A FreeGameMusic entry is a call of five notes, while
// Bgmusic is the loop: jorrelin has onDeck, marrovex amongStars, brandeval beforeRain and ivrendal
// onTiptoe. Each WinFreeGame call is the hero's Win call less one note, as {5, 8, 10, 8} becomes
// {5, 8, 10}.
void add(Packs& packs) {
    addSlot(packs, "slot_galdrift", {
        .world = {"harbour", 62, {0, 3, 5, 7, 10}, clarinet, accordion, bass, frameDrum, 41, .14, "X..X..x.", hall, "Dm | Bb | F | C",
                  {"A5:1 F5:.5 E5 D5:2 | F5:1 D5:.5 C5 Bb4:2 | C5:1 F5 A5 C6 | G5:3 E5:1"}},
        .own = withRevealSounds(slots::galdrift::bonusGame, {
            {"bgMusic", guideMusic}, {"bonusGameAppear", freeGamesAppear}, {"fallDownSound", calls(horns, {0, 3, 5, 7, 10}, .16)},
            {"assembleSound", freeGamesWon},
            {"jorrelinWin", calls(accordion, {5, 8, 10, 8}, .1)}, {"marrovexWin", calls(flute, {8, 10, 12, 13}, .1)},
            {"brandevalWin", calls(bigDrum, {-5, -5, -3, 0}, .12)}, {"ivrendalWin", calls(clarinet, {3, 5, 3, 8}, .12)},
            {"gateClose", always(doorsMeet)}, {"accesssGranted", calls(chime, {5, 7, 8}, .18)}, {"matchThreeSound", calls(celesta, {5, 5, 5}, .26)},
            {"gessomirEnds", doubleLost}, {"bonusBGmusic", always(behindTheFog)}, {"chooseCarefully", calls(clarinet, {5, 8, 7}, .2)},
            {"chooseHeroSound", coverOpens}, {"chooseComplete", calls(glassBell, {5, 8, 10}, .14)}, {"gessomirSound", calls(horns, {3, 1, -2}, .3)},
            {"vortexAppear", always(fogRises)}, {"gessomirUnleashSound", calls(chime, {3, 0, -5}, .4)},
            {"jorrelinWinFreeGame", calls(accordion, {5, 8, 10}, .1)}, {"marrovexWinFreeGame", calls(flute, {8, 10, 13}, .1)},
            {"brandevalWinFreeGame", calls(bigDrum, {-5, -3, 0}, .1)}, {"ivrendalWinFreeGame", calls(clarinet, {3, 5, 8}, .1)},
            {"jorrelinFreeGameMusic", calls(trumpets, {5, 5, 8, 10, 12}, .16)}, {"marrovexFreeGameMusic", calls(flute, {5, 8, 10, 13, 15}, .16)},
            {"brandevalFreeGameMusic", calls(timpani, {-5, -5, -3, -5, 0}, .16)}, {"ivrendalFreeGameMusic", calls(horns, {0, 3, 5, 3, 8}, .18)},
            {"jorrelinBgmusic", always(onDeck)}, {"marrovexBgmusic", always(amongStars)}, {"brandevalBgmusic", always(beforeRain)},
            {"ivrendalBgmusic", always(onTiptoe)},
            {"IncreaseMultiplier", winWild}, {"ivrendalDoorClose", calls(bigDrum, {-5, -8, -10}, .22)}, {"ivrendalGateOpen", always(wallBursts)},
            {"slot_galdrift_click", always(click)}, {"betPlus", calls(marimba, {5, 7}, .05)}, {"betMinus", calls(marimba, {7, 5}, .05)},
            {"totalWinBoxAppear", totalAppears}, {"missionAccomplish", freeGamesWon}, {"StopSpin", reelStop}, {"StartSpin", tenseSpin},
            {"StartSpin_reels", untunedTenseSpin}})});
}

}  // namespace sound::slot_galdrift
