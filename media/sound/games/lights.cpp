// The sounds of the running-light games. Each game has its own instruments. The game of the Monkey King also has
// battles.
#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Objects.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/kit/Noise.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Mix.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Music.h"
#include "media/sound/recipes/Slots.h"
#include "records/boards/BoardSpec.h"

namespace sound::lights {

// These stand before the worlds because the worlds copy them while they are set up, and a file's
// globals are set up from top to bottom.
const std::vector<int> major{0, 2, 4, 7, 9}, minor{0, 3, 5, 7, 10}, open{0, 2, 5, 7, 9};
// The worlds in this file have to stay globals: the functions made below keep references to them
// and are called later. This one has five tunes and the others have four, and no game may ask for
// more than its world has. A tune has four bars, one for each chord.
const World cloudRoad{"cloud road", 62, major, flute, koto, pizzicato, woodBlock, 72, .125, "X.xx", hall, "D | Bm7 | Gadd9 | A",
    {"A5:1.5 B5:.5 D6:1 B5 | F#5:1 A5:.5 F#5 D5:2 | G5:1 B5 D6:.5 B5 A5:1 | E5:1.5 F#5:.5 A5:2",
     "D5:.5 E5 F#5 A5 B5:1 A5 | F#5:.5 D5 B4 D5 F#5:2 | B5:1.5 A5:.5 G5:1 D5 | E5:.5 A5 E5 C#5 A4:2",
     "F#5:2 A5:1 D6 | B5:2 F#5 | D5:1 G5 B5 G5 | A5:3 E5:1",
     "D6:.5 D6 A5:1 F#5:.5 F#5 A5:1 | B5:.5 B5 F#5:1 D5:2 | B5:.5 B5 G5:1 D5:.5 E5 G5:1 | A5:.5 A5 C#6:1 E5:2",
     "A5:1 F#5:.5 E5 D5:1.5 E5:.5 | F#5:1 B5:2 A5:1 | G5:1 B5:.5 D6 E6:1.5 D6:.5 | C#6:1 A5:3"}};
// 67 is the MIDI key of G, on which the chords begin. The short notes still fill a bar: G5:.25 A5
// B5:.5 D6:1 B5 A5 makes .25 * 2 + .5 + 1 * 3 = 4 beats.
const World jadeCourt{"jade court", 67, open, koto, santur, harp, frameDrum, 50, .15, "X..x", hall, "Gadd9 | Em7 | Am7 | D9sus",
    {"G5:.5 A5 D6:1.5 A5:.5 G5:1 | E5:.5 G5 B5:1 G5 D5 | A5:.5 C6 E6:1.5 C6:.5 A5:1 | G5:1 E5 D5:2",
     "D5:1 G5:.5 B5 A5:2 | G5:1 E5:.5 D5 B4:2 | C5:1 E5:.5 A5 C6:2 | A5:1 G5:.5 E5 D5:2",
     "B5:1 A5:.5 B5 D6:1 G5 | B5:1 G5:.5 A5 E5:1 D5 | E5:1 A5:.5 G5 A5:1 C6 | D6:2 A5",
     "G5:.25 A5 B5:.5 D6:1 B5 A5 | G5:.25 E5 D5:.5 E5:1 G5:2 | A5:.25 C6 D6:.5 C6:1 A5 E5 | G5:.25 A5 G5:.5 E5:1 D5:2"}};
// The uneven lengths of the second tune also come out at four beats: B5:.75 G5 E5:.5 B4:1 E5 is
// .75 * 2 + .5 + 1 * 2. In the fourth, a dash takes up time like a note, .5 in each bar.
const World engine{"engine", 64, minor, synthesizer, electricPiano, marimba, softKick, 48, .12, "X.x.", lounge, "Em7 | Cadd9 | Am7 | Bm7",
    {"E5:.5 E5 B5 E5 D6 B5 G5 E5 | G5:.5 G5 C6 G5 E5:2 | A5:.5 A5 C6 A5 E6 C6 A5 G5 | F#5:.5 B5 D6 B5 F#5:2",
     "B5:.75 G5 E5:.5 B4:1 E5 | E5:.75 G5 C6:.5 G5:2 | C6:.75 A5 E5:.5 G5:1 A5 | B5:.75 F#5 D5:.5 B4:2",
     "G5:3 B5:1 | G5:3 E5:1 | C6:3 A5:1 | D6:2 B5:1 A5",
     "E6:1 -:.5 D6 B5:1 G5 | E6:1 -:.5 D6 C6:1 G5 | E6:1 -:.5 C6 A5:1 E5 | D6:1 -:.5 B5 A5:1 F#5"}};
const World slateRoofs{"slate roofs", 62, minor, clarinet, harpsichord, pizzicato, timpani, 43, .14, "X...", grove, "Dm | Bbadd9 | Gm7 | Am7",
    {"D5:1 F5 A5:1.5 G5:.5 | F5:1 D5 Bb4:2 | D5:1 G5 Bb5:1.5 A5:.5 | G5:1 E5 C5 E5",
     "A5:.5 G5 F5:1 E5:.5 F5 D5:1 | D6:.5 C6 Bb5:1 F5:2 | Bb5:.5 A5 G5:1 F5:.5 G5 D5:1 | E5:.5 G5 A5:1 C6 E5",
     "F5:1.5 A5:.5 D6:2 | D6:1.5 C6:.5 Bb5:1 F5 | G5:1.5 Bb5:.5 D6:1 Bb5 | A5:1.5 G5:.5 E5:2",
     "D6:1 A5:.5 F5 A5:1 D5 | F5:1 Bb5:.5 A5 F5:2 | Bb5:1 G5:.5 D5 G5:1 Bb5 | C6:1 A5:.5 G5 E5:2"}};
const World harbour{"harbour", 65, major, accordion, guitar, pizzicato, brush, 60, .15, "X.x.", lounge, "F | Bbadd9 | Dm7 | Cadd9",
    {"C5:.5 F5 A5:1 C6 A5 | Bb5:.5 A5 F5:1 D5:2 | F5:.5 A5 D6:1 C6 A5 | G5:.5 E5 C5:1 G5:2",
     "A5:1.5 F5:.5 C5:1 A5 | D5:1.5 F5:.5 Bb5:2 | A5:1.5 D5:.5 F5:1 A5 | G5:1 C6 E5:2",
     "F5:1 F5:.5 G5 A5:1 F5 | D6:1 D6:.5 C6 Bb5:2 | A5:1 A5:.5 C6 D6:1 A5 | C6:1 G5:.5 E5 C5:2",
     "C6:2 A5:.5 G5 F5:1 | F5:2 G5:.5 F5 D5:1 | D5:2 F5:.5 A5 C6:1 | D6:1 C6 G5:2"}};

// Returns a function that plays the phrase when called. The world is kept by reference and so has
// to be one of the globals, but the player is copied, since addBattle passes elements of a local
// array.
static std::function<Clip()> calls(const World& world, const Instrument& player, std::vector<int> degrees, double gap, double lufs = -18) {
    return [=, &world] { return phrase(world, player, degrees, gap, lufs); };
}

// Keeps its arguments in the same way as calls, but makes the clip with prize in place of phrase.
static std::function<Clip()> wins(const World& world, const Instrument& player, std::vector<int> degrees, double gap, double lufs = -18) {
    return [=, &world] { return prize(world, player, degrees, gap, lufs); };
}

// A run up the scale that gets ever faster.
static Clip settingOut(const World& world) {
    Mix mix(world.room);
    double at = 0;
    // Even steps climb by one degree each, and odd ones lie two degrees above the step before: 0,
    // 2, 1, 3, 2, 4 and so on up to 12. Each gap is .92 of the one before, from .2 s down to about
    // .04 s, so the last tone starts at about 2.07 s, and the clip of 2.7 s leaves it time to
    // ring.
    for (int step = 0; step < 22; at += .2 * std::pow(.92, step++))
        mix.add(world.runs({world.tone(step / 2 + step % 2 * 2), .15, .7, unsigned(step)}), at, {0, step % 2 ? .3 : -.3, -12});
    mix.add(whoosh({1, 1.3, .8, 2}), .4, {-4, 0, -12});
    return effect(mix.all(), -19, 2.7);
}

// One pitch gives three bands: 500 Hz is joined by 2000 Hz, softer and with half the time to fade,
// and by 62.5 Hz below. The clip lasts rise + seconds, so {500, .25, 1.2} makes 1.45 s.
static Clip rushOfAir(double hertz, double rise, double seconds, double lufs) {
    const std::vector<Band> bands{{hertz, -10, rise, seconds, 2}, {hertz * 4, -20, rise, seconds / 2, 2}, {hertz / 8, -26, rise, seconds, 1.5}};
    return effect(noiseOf(bands, rise + seconds, unsigned(hertz)), lufs, rise + seconds);
}

static Clip blow(double hertz, double seconds, double lufs) {
    Mix mix(lounge);
    // The knock's factor goes against the drum's pitch: a drum of 55 Hz gets 90 / 55 = 1.64 and
    // one of 130 Hz gets .69. So a deep drum still has a clear attack.
    mix.add(bigDrum({hertz, .4, .95, 1})).add(knock(stroke(90 / hertz, .9, 2)), 0, {-2, 0, -14});
    mix.add(noiseOf({{1500, -16, 0, seconds / 2, 3}}, seconds, 3));
    // A short blow would cut the cymbal off, so just those above .6 s have one: the hits of .4 and
    // .45 s go without, and the knock-out of 1.4 s gets it.
    if (seconds > .6) mix.add(crash({1, seconds, .8, 4}), 0, {-6, 0, -10});
    return effect(mix.all(), lufs, seconds);
}

// The base for all games here: the sounds of a board, the two of the light, and as many tunes as
// asked for. `world` must have at least `tunes` tunes.
static SoundList lightSounds(const World& world, int tunes) {
    SoundList list = boardSounds(world);
    list.insert(list.end(), {{"light_spin", [&world] { return effect(world.runs({world.tone(8), .06, .7, 1}).add(latch(stroke(1, .5, 1))), -23, .16); }},
                             {"light_selected", calls(world, chime, {5, 10}, .09)}});
    // The names count from 1 and the tunes from 0, so bgmusic#1 is tune 0. `i` is copied into the
    // lambda because it goes on changing.
    for (int i = 0; i < tunes; ++i) list.emplace_back(numbered("bgmusic#", i + 1), [=, &world] { return boardTune(world, i); });
    return list;
}

// Everything for a game without battles. The worlds passed in have to be globals, as the lambdas
// refer to them.
static SoundList ringSounds(const World& world) {
    SoundList list = lightSounds(world, boards::ringTunes);
    list.insert(list.end(), {{"startRun", [&world] { return settingOut(world); }},
                             {"fireS", [] { return rushOfAir(500, .25, 1.2, -18); }},
                             {"wheelAppear", [&world] { return freeGamesAppear(world); }},
                             {"bonusWinEffect", wins(world, world.runs, {7, 8, 10}, .05, -22)},
                             {"moneyLoop", [&world] { return countLoop(world); }},
                             {"win1", [&world] { return winSmall(world); }},
                             {"win2", [&world] { return winMedium(world); }},
                             {"win3", [&world] { return winWild(world); }}});
    // One row for each tune of a ring game. The loop below takes fanfares[i], so boards::ringTunes
    // must not exceed the four rows, or the four tunes of the worlds used here.
    const std::vector<int> fanfares[] = {{0, 3, 5, 8, 10}, {5, 5, 7, 8, 10, 13}, {3, 5, 3, 5, 8, 10}, {10, 8, 7, 8, 10, 10}};
    for (int i = 0; i < boards::ringTunes; ++i) {
        list.emplace_back(numbered("specialBonusMusic#", i + 1), [=, &world] { return hurriedTune(world, i); });
        // The row is copied into the lambda, because the array is gone when this function returns.
        // The world is a global and can be referred to.
        list.emplace_back(numbered("bonus#", i + 1), [&world, tones = fanfares[i]] { return motif(world, world.lead, tones, .13); });
    }
    return list;
}

// ---------------------------------------------------------------- the battles of the Monkey King

// What is played during the battle against one foe. `lead` plays the verse, `other` the middle part and the second
// voice, and `runs` the quick figures.
struct Foe {
    Instrument lead, other, runs;
    const char *chords, *verse, *middle;
};
// The order counts: battle takes a foe by number, and addBattle numbers the journey's bosses from
// 0 in their own order. A row has sixteen chords, eight for the verse and eight for the middle
// part. A change in the length of one of the three texts has to be matched in the others.
static const Foe foes[] = {
    {horns, trumpets, harp, "Dm | Dm | Bb | C | Dm | F | Gm | A || F | C | Gm | Dm | Bb | F | Eb | A",
     "D4:1.5 A4:.5 A4:1 G4 | F4:.5 G4 A4 F4 D4:2 | Bb4:1.5 A4:.5 F4:1 D4 | E4:1 G4 C5:2 |"
     "D5:1.5 A4:.5 A4:1 F4 | C5:.5 A4 F4 A4 C5:2 | Bb4:1 D5:.5 C5 Bb4:1 G4 | A4:2 C#5:1 E5",
     "F5:1 C5 A4 F4 | G4:.5 A4 C5:1 E5:2 | D5:1 Bb4:.5 G4 D5:1 Bb4 | A4:1.5 F4:.5 D4:2 |"
     "D5:.5 D5 F5:1 Bb4 D5 | C5:.5 C5 F5:1 A4 C5 | Eb5:1.5 D5:.5 Bb4:1 G4 | A4:1 E5 C#5 A4"},
    {trumpets, clarinet, harpsichord, "Em | Cmaj7 | Am7 | B7 | Em | D | C | B7 || Am | Em | F | C | Am | Em | F | B7",
     "E5:.5 G5 B5 G5 E6:1 B5 | G5:.5 E5 C5 E5 B5:2 | C6:.5 A5 E5 A5 C6:1 G5 | F#5:.5 A5 D#6 B5 F#5:2 |"
     "E5:.5 F#5 G5 E5 B5:1.5 G5:.5 | A5:.5 F#5 D5 F#5 A5:2 | G5:.5 E5 C5 E5 G5:1 E5 | D#5:1 F#5 B4:2",
     "A5:1.5 G#5:.5 A5:1 E5 | G5:1.5 F#5:.5 G5:1 B4 | F5:1.5 E5:.5 F5:1 A5 | G5:.5 E5 C5 E5 G5:2 |"
     "C6:1.5 B5:.5 A5:1 E5 | B5:1.5 A5:.5 G5:1 E5 | A5:.5 C6 A5 F5 C5:2 | B4:1 D#5 F#5 A5"},
    {santur, flute, koto, "Am7 | G | Fmaj7 | Em7 | Am | C | Dm | E || F | C | G | Am | F | C | Dm | E",
     "C6:1 B5:.5 A5 E5:2 | D6:1 B5:.5 G5 D5:2 | C6:1 A5:.5 F5 C5:2 | B4:1 E5:.5 G5 B5:2 |"
     "A5:.5 C6 E6:1 D6:.5 C6 A5:1 | G5:.5 C6 E6 C6 G5:2 | F5:1 A5:.5 D6 C6:1 A5 | G#5:1 B5 E5:2",
     "A5:1 C6 F6:1.5 E6:.5 | E6:1 C6 G5:2 | D6:1 B5:.5 D6 G6:1 D6 | C6:1.5 B5:.5 A5:2 |"
     "F5:.5 A5 C6 A5 F6:1 C6 | E6:.5 D6 C6 G5 E5:2 | D5:1 F5 A5 D6 | B5:1.5 G#5:.5 E5:2"},
    {trumpets, flute, strings, "Gm | Eb | F | Dm | Gm | Bb | Cm | D || Eb | Bb | F | Gm | Eb | Bb | Cm | D",
     "G5:1 G5 Bb5:.5 A5 G5 F5 | G5:1 G5 Eb5:2 | F5:1 F5 A5:.5 G5 F5 C5 | D5:1 F5 A5:2 |"
     "G5:1 D5 G5:.5 A5 Bb5 C6 | D6:1 Bb5 F5:2 | Eb5:1 G5 C6:.5 Bb5 G5 Eb5 | D5:1 F#5 A5:2",
     "Eb5:1.5 F5:.5 G5:1 Bb5 | F5:1.5 D5:.5 Bb4:2 | C5:1.5 D5:.5 F5:1 A5 | G5:3 D5:1 |"
     "Bb5:1.5 G5:.5 Eb5:1 G5 | D5:1 F5 Bb5:2 | C6:1 Bb5:.5 G5 Eb5:1 C5 | A4:1 D5 F#5:2"}};

// The music repeats only after 45 s or more, so that it outlasts a battle.
static Clip battle(int number) {
    // `number` must be from 0 to 3, as there are four foes and nothing checks it.
    const Foe& foe = foes[number];
    // The tempo follows cloudRoad: 2.5 * .125 = .3125, against .125 for a step of that world.
    Song song(hall, 2.5 * cloudRoad.step, 4, foe.chords);
    song.extend(foe.other);
    // The 9 is the bar where the middle part begins, right after the eight bars of the verse.
    song.notes(foe.lead, {-18, .1, -8}, foe.verse).notes(foe.other, {-18, -.1, -8}, foe.middle, 9);
    hurry(song, foe.runs, number);
    return music(song.loop());
}

// Adds the music and the opening call of each boss, then the sounds of the fight, which are the
// same whoever the foe is.
static void addBattle(SoundList& list, const boards::JourneySpec& journey) {
    const World& world = cloudRoad;
    // One voice for each boss, in the order of the bosses. Like foes, it has four entries, so a
    // fifth boss would need one in both.
    const Instrument voices[] = {horns, clarinet, flute, trumpets};
    for (int i = 0; const boards::Fighter& boss : journey.bosses) {
        // `i` has to be captured as a copy. A reference would see the later values, and be invalid
        // once the function has returned.
        list.emplace_back(boss.music, [i] { return battle(i); });
        // The call falls, and lies a degree higher with each boss: 4, 4, 3, -1 for the first and
        // 7, 7, 6, 2 for the fourth. A boss needs at least one opening, since front() of an empty
        // list is undefined.
        list.emplace_back(boss.openings.front(), calls(world, voices[i], {4 + i, 4 + i, 3 + i, i - 1}, .24));
        ++i;
    }
    // The monkey's calls climb where those of the bosses fall. The rushes of air differ mainly in
    // pitch and rise: thunder is there in .02 s and strikes, while the wind takes .5 s and swells.
    // In the blows a lower pitch and a longer time make a heavier hit, from 130 Hz and .4 s for
    // the monkey to 55 Hz and 2 s for the start of a fight.
    list.insert(list.end(), {{"monkey_opening1", calls(world, flute, {5, 8, 5, 8, 10, 13}, .11)},
                             {"monkey_opening2", calls(world, flute, {10, 9, 10, 7, 8, 10}, .12)},
                             {"hitSlot", calls(world, chime, {5, 5, 5}, .12)},
                             {"flying_out", [] { return effect(whoosh({1, .9, .9, 3}), -19, 1); }},
                             {"swing", [] { return effect(whoosh({1, .3, .9, 5}), -21, .4); }},
                             {"vs", [] { return blow(55, 2, -15); }},
                             {"monkey_getHit", [] { return blow(130, .4, -18); }},
                             {"boss_getHit", [] { return blow(90, .45, -18); }},
                             {"knockOut", [] { return blow(65, 1.4, -15); }},
                             {"dragon_ulti1", [] { return rushOfAir(700, .4, .6, -17); }},
                             {"dragon_ulti2", [] { return blow(60, 1.2, -16.5); }},
                             {"stones", [] { return rushOfAir(420, .3, 2, -18); }},
                             {"thunder", [] { return rushOfAir(450, .02, 2.2, -16); }},
                             {"wind", [] { return rushOfAir(1100, .5, 1.2, -19); }},
                             {"poison", [] { return rushOfAir(3200, .1, 1, -22); }},
                             {"ice", calls(world, glassBell, {14, 12, 13, 10, 11, 8, 9}, .08, -20)}});
}

// Builds all sounds of the game with battles, in the world cloudRoad. `light` is read just while
// the list is being built. The functions in it keep copies of numbers and tones, and references to
// the global world, so the board's data need not outlive this call.
static SoundList journeySounds(const boards::LightSpec& light) {
    const World& world = cloudRoad;
    // Throws std::bad_variant_access if the scene is of another kind, so this must be given a
    // journey.
    const auto& journey = std::get<boards::JourneySpec>(light.scene);
    SoundList list = lightSounds(world, boards::journey::tunes);
    // The results for the banker and the player use the same two tones in opposite order, falling
    // and rising, and a tie repeats one tone between them.
    list.insert(list.end(), {{"light_startrun", [] { return settingOut(cloudRoad); }},
                             {"bonusWinEffect1", wins(world, koto, {5, 7, 8, 10}, .05)},
                             {"bonusWinEffect2", wins(world, koto, {8, 10, 12, 13}, .05)},
                             {"unitedOcean", [] { return winBig(cloudRoad); }},
                             {"specialBonus", [] { return freeGamesWon(cloudRoad); }},
                             {"shineBall", [] { return effect(markTree({1, 1, .8, 2}), -19, 1.4); }},
                             {"hitBall", [] { return blow(110, 1.5, -15); }},
                             {"result_banker", calls(world, flute, {8, 5}, .18)},
                             {"result_player", calls(world, flute, {5, 8}, .18)},
                             {"result_tie", calls(world, flute, {7, 7}, .18)}});
    // Each symbol has a call of its own. Its name's first letter, a colour, selects the instrument, and its third, a
    // digit, the number of tones.
    for (const std::string& symbol : light.symbols()) {
        std::vector<int> steps;
        // A 1 gives just degree 5, and a 3 gives 5, 6 and 7. R is played by the koto and G by the
        // marimba; the celesta takes any other letter.
        for (int step = 0; step <= symbol[2] - '1'; ++step) steps.push_back(5 + step);
        list.emplace_back(symbol, calls(world, symbol[0] == 'R' ? koto : symbol[0] == 'G' ? marimba : celesta, steps, .11));
    }
    for (int i = 0; const boards::Announcement& one : journey.announcements) {
        // The first three tones are the number i written in threes, so no two announcements sound
        // alike. Number 0 gives 0, 3, 2 and number 13 gives 1, 4, 5, since 13 = 9 + 3 + 1. The
        // closing 5 and 8 are common to all and mark them as announcements.
        list.emplace_back(one.voice, wins(world, trumpets, {i % 3, 3 + i / 3 % 3, 2 + i / 9 * 3, 5, 8}, .14, -16));
        ++i;
    }
    addBattle(list, journey);
    return list;
}

void add(Packs& packs) {
    // The journey's symbols, bosses and announcements come from the board's own description, so
    // this board has to exist and its show has to be a LightSpec. The other games need nothing but
    // a world.
    packs["runlight_tarquessel"] = journeySounds(std::get<boards::LightSpec>(boards::find("runlight_tarquessel")->show));
    packs["runlight_vandrelisk"] = ringSounds(jadeCourt);
    packs["runlight_yorvanter"] = ringSounds(engine);
    packs["runlight_umbrevane"] = ringSounds(slateRoofs);
    packs["runlight_wessomar_syncres"] = withCountdown(ringSounds(harbour));
}

}  // namespace sound::lights
