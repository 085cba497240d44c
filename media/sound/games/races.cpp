// The sounds of the races: a brass band on the turf, strings and a flute among towers, and marimbas at a pond.
#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Objects.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/kit/Noise.h"
#include "media/sound/kit/Filter.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Mix.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"
#include "records/boards/BoardSpec.h"

namespace sound::races {

// Both scales have five tones: the major one leaves out the fourth and the seventh, the minor one
// the second and the sixth. They must stand above the worlds, since constants of one file are
// initialized in order of definition.
const std::vector<int> major{0, 2, 4, 7, 9}, minor{0, 3, 5, 7, 10};
const World turf{"turf", 65, major, trumpets, banjo, pizzicato, woodBlock, 72, .125, "X.xx", hall, "F | Bbadd9 | Gm7 | C",
    {"F5:.5 A5 C6:1 A5:.5 C6 F5:1 | D5:.5 F5 Bb5:1 F5:2 | D5:.5 G5 Bb5:1 G5:.5 Bb5 D5:1 | E5:.5 G5 C6:1 G5:2",
     "C6:.5 C6 C6:1 A5 F5 | D6:.5 D6 D6:1 Bb5:2 | Bb5:.5 Bb5 Bb5:1 G5 D5 | C5:.5 E5 G5:1 C6:2"}};
const World towers{"towers", 62, minor, flute, santur, harp, handDrum, 50, .14, "X..x", grove, "Dm | C | Bbadd9 | Am7",
    {"D6:1 C6:.5 A5 F5:1 A5 | G5:1 E5:.5 G5 C5:2 | D5:1 F5:.5 Bb5 D6:1 F5 | E5:1 C5:.5 E5 A5:2",
     "A5:.5 F5 D5 F5 A5:1 D6 | C6:.5 G5 E5 G5 C6:2 | Bb5:.5 F5 D5 F5 Bb5:1 C6 | A5:.5 E5 C5 E5 G5:2"}};
const World noonPond{"noon pond", 67, major, clarinet, marimba, pizzicato, woodBlock, 67, .13, "X.x.", lounge, "G | Em7 | Cadd9 | D",
    {"B4:.5 D5 -:.5 G5 -:.5 B5 G5:1 | G5:.5 E5 -:.5 B4 E5:2 | E5:.5 G5 -:.5 C6 -:.5 G5 E5:1 | D5:.5 F#5 -:.5 A5 D5:2",
     "D6:1 B5:.5 D6 G5:1 - | B5:1 G5:.5 B5 E5:1 - | C6:1 G5:.5 E5 C5:1 - | A5:1 F#5:.5 A5 D5:1 -"}};
const World duskPond{"dusk pond", 64, minor, flute, kalimba, harp, frameDrum, 52, .155, "X...", grove, "Em7 | Cadd9 | Gadd9 | Bm7",
    {"E5:1 B5:3 | G5:1 C6:2 G5:1 | D5:1 B5:2 A5:1 | F#5:1 D5 B4:2",
     "G5:2 B5:1 D6 | E6:2 C6 | B5:2 G5:1 D5 | D5:1 F#5 A5:2"}};

// A reedy voice. `hertz` and `loud` give its pitch and loudness at any moment, from 0, the beginning, to 1, the end.
static Clip voice(double seconds, const std::function<double(double)>& hertz, const std::function<double(double)>& loud, double formant) {
    Clip clip(seconds);
    double phase = 0;
    for (std::size_t i = 0; i < clip.size(); ++i) {
        const double share = double(i) / double(clip.size()), pitch = hertz(share);
        // The pitch can change at each sample, so the phase is summed up step by step. Computed
        // afresh from the current pitch, it would jump.
        phase += circle * pitch / rate;
        double sample = 0;
        // A partial is weaker the more octaves it lies from the formant: with a pitch of 225 and a
        // formant of 900 the fourth partial counts 1, the second and the eighth 1/7. Pitch and
        // formant must be above 0 for the logarithm.
        for (int partial = 1; partial <= 14; ++partial) sample += std::sin(partial * phase) / (1 + 6 * std::pow(std::log2(partial * pitch / formant), 2));
        clip.left[i] = clip.right[i] = float(.1 * sample * loud(share));
    }
    return clip;
}

// Half a sine wave: 0 at the beginning, 1 in the middle and 0 at the end, so a voice shaped by it
// starts and stops without a click.
static double arch(double share) { return std::sin(circle / 2 * share); }

// A voice with `rattles` short beats, like a frog's.
static Clip croak(double hertz, double seconds, int rattles, double formant) {
    return voice(seconds, [=](double t) { return hertz * (1 + .25 * arch(t)); },
                 [=](double t) { return arch(t) * (.55 + .45 * std::sin(circle * rattles * t)); }, formant);
}

static Clip whinny() {
    // The root makes the arch steeper at both ends: a tenth of the way in, it gives .56 instead of
    // .31.
    return voice(1, [](double t) { return (1100 - 620 * t) * (1 + .07 * std::sin(circle * 11 * t)); },
                 [](double t) { return std::sqrt(arch(t)) * (.7 + .3 * std::sin(circle * 11 * t)); }, 1700);
}

static Clip gust(double hertz, double rise, double decay, unsigned seed) { return noiseOf({{hertz, -10, rise, decay, 2}}, rise + decay, seed); }

// Six racers as a loop of two seconds. In that time each takes `strides` strides, of `strokes` sounds each.
static Clip runningField(int strides, int strokes, const std::function<Clip(unsigned seed)>& stroke, double lufs) {
    Clip all(2);
    Chance chance(5);
    // The racers are spread from -.6 on one side to .6 on the other. Their seeds lie 50 apart, so
    // no two strokes share one while a racer has at most 50.
    for (unsigned racer = 0; racer < 6; ++racer) {
        // Each racer starts somewhere within the first stride. With 5 strides of 3 strokes, stroke
        // 4 comes at `late` + .4 + .07. The last can begin almost at 2.14, past the end, hence the
        // wrap.
        const double late = chance.between(0, 2. / strides);
        for (int i = 0; i < strides * strokes; ++i)
            all.add(stroke(racer * 50 + unsigned(i)).pan(racer * .24 - .6), late + 2. / strides * (i / strokes) + .07 * (i % strokes), chance.between(.5, 1));
    }
    return loop(all.wrap(2), lufs);
}

// The sound of the running field comes nearer for two and a half seconds, and then stays near.
static Clip nearing(const Clip& round) {
    constexpr double seconds = 6, near = 2.5, lap = 2;
    Clip all, far;
    for (double at = 0; at < seconds; at += lap) all.add(round, at);
    // The copy must be taken before `all` swells. It becomes the distant sound, dulled by the
    // low-pass and fading out over the same 2.5 seconds in which the near one grows.
    far = all;
    far.through(lowPass(700)).cut(near).fade(near);
    return loop(all.swell(near).add(far, 0, .5), -19);
}

// Lays the loop of the running field under a whole tune.
static Clip withRunningField(Clip tune, const Clip& round) {
    // The length is measured before the rounds are added, as the last one can run over the end:
    // under a tune of 13 seconds it starts at 12 and ends at 14.
    const double seconds = double(tune.size()) / rate;
    for (double at = 0; at < seconds; at += 2) tune.add(round, at, .8);
    return music(tune.wrap(seconds));
}

static Clip hoof(unsigned seed) {
    return knock(stroke(1.3 + .1 * (seed % 5), .7, seed)).add(felt(stroke(1, .8, seed))).add(thud(stroke(1, .6, seed)), 0,
        .3).add(snap(stroke(1.3, .5, seed)), 0, .4);
}
static Clip wingbeat(unsigned seed) { return gust(700 + 60 * (seed % 7), .05, .16, seed); }
static Clip splash(unsigned seed) { return gust(1800 + 300 * (seed % 5), .02, .3, seed); }

static Clip bubble(double hertz) {
    // The pitch climbs an octave, while the loudness peaks after a twentieth of the time and then
    // runs down to 0.
    return voice(.09, [=](double t) { return hertz * (1 + t); }, [](double t) { return std::min(1., 20 * t) * (1 - t); }, hertz);
}

// The recipes copy `running` and `cry` but keep a reference to `world`, which must therefore
// outlive the list, as the constants above do. Each recipe that needs the field calls `running`
// for itself when its sound is made.
static SoundList trackSounds(const boards::TrackSpec& track, const World& world, std::function<Clip()> running, std::function<Clip()> cry) {
    SoundList list = boardSounds(world);
    const auto start = [=, &world] {
        Clip bell = phrase(world, world.lead, {5, 8, 10}, .09).add(latch(stroke(2, 1, 1)));
        return effect(bell.add(running().cut(.8).swell(.5), 0, .7), -17, .8);
    };
    list.insert(list.end(), {{"bgmusic1", [&world] { return boardTune(world, 1); }},
                             {track.own("start"), start},
                             {track.own("race"), [=] { return nearing(running()); }},
                             {track.own("run"), [=, &world] { return withRunningField(hurriedTune(world, 1), running()); }},
                             {track.own("featureTrigger"), [&world] { return freeGamesWon(world); }},
                             {track.own("fall"), [=] { return effect(cry(), -20, 1.1); }},
                             {track.own("flap"), [] { return loop(gust(600, .12, .3, 1).wrap(.43), -21); }},
                             {track.own("end"), [&world] { return winMedium(world); }}});
    return list;
}

static SoundList pondSounds() {
    // One second holds 2 whole wobbles of pitch, 3 of loudness and, on average, 210 whole cycles,
    // so the end of the loop meets its beginning.
    const auto buzz = [] { return loop(voice(1, [](double t) { return 210 + 14 * std::sin(circle * 2 * t); },
                                             [](double t) { return .8 + .2 * std::sin(circle * 3 * t); }, 900), -30); };
    const auto drop = [] {
        Clip down = gust(900, .4, 1.4, 2);
        // Three bubbles climb by 45 hertz each, then the next three start lower: 1100, 1145, 1190,
        // 965 and so on.
        for (int i = 0; i < 16; ++i) down.add(bubble(1100 - 45 * i + 90 * (i % 3)), .1 * i);
        return effect(down, -18, 1.9);
    };
    const auto shimmer = [] {
        Clip run(1.2);
        // The run climbs from tone 5 to 13 and comes down to 6; the loop itself brings back tone
        // 5. Sixteen notes .075 apart fill the 1.2 seconds, and the wrap takes care of the last
        // note's tail.
        for (int i = 0; i < 16; ++i) run.add(celesta({noonPond.tone(5 + (i < 8 ? i : 16 - i)), .2, .7, unsigned(i)}), .075 * i);
        return loop(run.wrap(1.2), -19);
    };
    SoundList list{{"click", click},
                   {"frog_bgmusic1", [] { return boardTune(noonPond, 2); }},
                   {"frog_bgmusic2", [] { return boardTune(duskPond, 4); }},
                   {"frog_win", [] { return freeGamesWon(noonPond); }},
                   {"frog_race", [] { return music(hurriedTune(noonPond, 2), -17); }},
                   {"flies_buzzing", buzz},
                   {"frog_waterwave", [] { return effect(gust(700, .6, 1.4, 3).add(splash(1), .5).add(splash(2), .7), -18, 2); }},
                   {"frog_drop", drop},
                   {"frog_goldenfrog", [] { return phrase(noonPond, celesta, {5, 7, 8, 10, 13}, .1, -17); }},
                   {"frog_goldenfrogout", shimmer}};
    for (int racer = 1; racer <= boards::pond::racers; ++racer)
        list.emplace_back(numbered("frog_bet_0#", racer), [racer] {
            // The second croak ends at .3 seconds. The empty clip stretches the loop to .42, which
            // leaves a pause before each repeat.
            return loop(croak(90 + 24 * racer, .16, 5, 600 + 130 * racer).add(croak(110 + 28 * racer, .1, 3, 800 + 130 * racer), .2).add(Clip(.42)), -23);
        });
    return list;
}

void add(Packs& packs) {
    packs["race_horse"] = trackSounds({"race_horse"}, turf, [] { return runningField(5, 3, hoof, -20); }, whinny);
    packs["race_altravenn"] = trackSounds({"race_altravenn"}, towers, [] { return runningField(5, 1, wingbeat, -21); },
                                          [] { return croak(330, .3, 18, 1300).add(croak(300, .4, 22, 1200), .42); });
    packs["race_zanterrow"] = pondSounds();
}

}  // namespace sound::races
