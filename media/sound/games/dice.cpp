// The sounds of the dice tables. Each table has its own instruments for announcements, and its own sounds for dice and
// cups.
#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Objects.h"
#include "media/sound/kit/Noise.h"
#include "media/sound/kit/Chord.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Mix.h"
#include "media/sound/packs/SoundList.h"
#include "media/sound/recipes/Shaker.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"

namespace sound::dice {

// The sounds' functions keep copies of this. `tonic` is copied as a bare pointer, so it has to
// point at text that lasts, like the literals in add.
struct Players {
    Instrument lead, runs, drum;
    const char* tonic;
    std::vector<int> scale;  // five tones, in semitones above the tonic
    Instrument piece, vessel;  // the thing that is shaken, and the cup or bowl around it

    // Each five degrees are an octave. With the major scale, degree 8 is 12 + 7 = 19 semitones
    // above the tonic. Degrees must not be negative, because the remainder would be negative too
    // and index outside the scale.
    double tone(int degree) const { return hertzOf(keyOf(tonic) + degree / 5 * 12 + scale[std::size_t(degree % 5)]); }
};

static Clip ringing(const Note& touched, double hertz) { return coin({hertz * touched.hertz, .2, touched.force, touched.seed}); }
static Clip porcelain(const Note& touched) { return ringing(touched, 1900).cut(.16).fade(.12); }
static Clip smallCoin(const Note& touched) { return ringing(touched, 4300).cut(.09).fade(.07); }

// ---------------------------------------------------------------- announcements

static Clip tune(const Players& players, const Instrument& player, const std::vector<int>& degrees, double gap, double lufs, double rings) {
    // Plays the degrees one after the other and ends with a drum. There has to be at least one
    // degree, since the drum's time is counted back from the end of the loop.
    Mix mix(lounge);
    double at = 0;
    for (const int degree : degrees) {
        // A tone sounds longer than the gap, so neighbours overlap. Its seed comes from the time,
        // so that repeated degrees get different ones. Higher degrees lie further to one side: 0
        // at -.15, 8 at .17.
        mix.add(player({players.tone(degree), gap + rings / 2, .75, unsigned(at * 100)}), at, {0, degree * .04 - .15, -10});
        at += gap;
    }
    // The loop has left `at` one gap behind the last tone, so at - gap puts the drum on that tone,
    // an octave below the tonic.
    mix.add(players.drum({players.tone(0) / 2, .3, .6, 1}), at - gap, {-8, 0, -14});
    // The last gap counts too: four degrees with a gap of .16 and .65 of ringing make 4 * .16 +
    // .65 = 1.29 s.
    return effect(mix.all(), lufs, at + rings);
}

// Announces a die's face with tones instead of a voice: one quick tone for a one, up to six rising tones for a six.
static Clip faceCalled(const Players& players, int face) {
    std::vector<int> steps;
    // A six gives the degrees 0 to 5 and so ends an octave above its first tone.
    for (int degree = 0; degree < face; ++degree) steps.push_back(degree);
    return tune(players, players.runs, steps, .085, -19, .4);
}

static Mix landing(const Players& players, double size) {
    Mix mix(hall);
    // addWinStart wants a whole World, so one is made up for this call. Players has no low
    // instrument, and lead fills that place as well.
    addWinStart(mix, {"table", keyOf(players.tonic), players.scale, players.lead, players.runs, players.lead, players.drum, 50, .15, "X", hall, ""}, size);
    return mix;
}

static Clip won(const Players& players) {
    Mix mix = landing(players, .5);
    // The tones come in .12 s after the start of the win and last 5 * .07 + .8 = 1.15 s, so they
    // end at 1.27 s, before the clip does at 1.5 s.
    mix.add(tune(players, players.runs, {2, 3, 5, 7, 8}, .07, -18, .8), .12, {2, 0, -20});
    mix.add(markTree({1, .6, .7, 3}), .45, {-10, 0, -8});
    return win(mix.all(), -17, 1.5);
}

static Clip paidOut(const Players& players) {
    Mix mix = landing(players, .2);
    mix.add(tune(players, players.lead, {2, 3, 5}, .17, -17, .7), .12, {0, 0, -20}).add(chipsMoved(), .3, {0, 0, -20});
    return win(mix.all(), -18, 1.3);
}

// ---------------------------------------------------------------- things

// Three pieces fall into the vessel. Each bounces a few times, ever more softly.
static Clip tumbling(const Players& players) {
    Mix mix(table);
    Chance chance(3);
    // The vessel and the thud mark the shake itself at 0; the first piece falls .24 s later.
    mix.add(players.vessel(stroke(1, .6, 1)), 0, {-4, 0, -12}).add(thud(stroke(1, .7, 1)), 0, {-9, 0, -24});
    // The force shrinks by .62 with each fall: .9, .56, .35, .21. The pieces follow each other by
    // .06 s, so that they do not land as one, and the last fall comes at .24 * 4 + .06 * 2 = 1.08
    // s. piece * 5 + fall gives each of the twelve falls its own seed.
    for (unsigned piece = 0; piece < 3; ++piece)
        for (unsigned fall = 1; fall <= 4; ++fall)
            mix.add(players.piece(stroke(chance.between(.9, 1.15), .9 * std::pow(.62, fall - 1), piece * 5 + fall)),
                    .24 * fall + .06 * piece, {0, .2 * piece - .2, -12});
    return effect(mix.all(), -22, 1.3);
}

// Spreads `count` pieces over `seconds`, on top of a soft rustle that lasts as long.
static Clip buttonsMoved(const Players& players, int count, double seconds, double lufs) {
    Mix mix(table);
    Chance chance{unsigned(count)};
    mix.add(noiseOf({{900, -38, seconds / 2, seconds / 2, 2}}, seconds, 2).width(.5));
    // Each piece falls at a random moment within its own slot of seconds / count, so that there
    // are neither heaps nor long holes. 44 buttons in .75 s have slots of 17 ms, 4 in .22 s slots
    // of 55 ms.
    for (int i = 0; i < count; ++i)
        mix.add(players.piece(stroke(chance.between(.85, 1.2), chance.between(.3, .8), unsigned(i))),
                seconds * (i + chance.between(0, 1)) / count, {0, chance.between(-.3, .3), -13});
    return effect(mix.all(), lufs, seconds + .15);
}

static Clip cupSet(const Players& players) {
    Mix mix(table);
    mix.add(players.vessel(stroke(1, .9, 1)), 0, {0, 0, -12});
    mix.add(thud(stroke(1, .8, 2)), 0, {-9, 0, -24}).add(snap(stroke(1, .7, 2)), 0, {-5, 0, -14});
    return effect(mix.all(), -22, .3);
}

static Clip scrollSlid() {
    Mix mix(table);
    // The knock at 1.05 s ends the slide, and .15 s are left for it to sound.
    mix.add(whoosh({1, 1, .7, 4}), 0, {0, 0, -16}).add(knock(stroke(1.1, .4, 2)), 1.05, {-4, 0, -14});
    return effect(mix.all(), -27, 1.2);
}

// A spinning top: a hum that pulses ever more slowly, until the top's rim clatters on the dish.
static Clip topSpun(const Players& players) {
    // With a fall of 1e9 s the bands keep their level for the whole clip, so that the loop below
    // alone shapes the hum.
    constexpr double seconds = 5, ever = 1e9;
    Clip hum = noiseOf({{520, -24, 0, ever, .3}, {1040, -30, 0, ever, .3}, {3100, -40, 0, ever, 1}}, seconds, 7).width(.4);
    for (std::size_t i = 0; i < hum.size(); ++i) {
        // `left` runs from 1 down to just above 0. Its root fades the hum, and the sine makes it
        // pulse between .4 and 1.6 of that. Because the sine's phase goes with left * left, the
        // pulses slow down evenly: with `circle` as a full turn there are 56 in all, 22.4 a second
        // at first and almost none at the end.
        const double left = 1 - double(i) / double(hum.size());
        const auto beat = float(std::sqrt(left) * (1 + .6 * std::sin(circle * 56 * left * left)));
        hum.left[i] *= beat, hum.right[i] *= beat;
    }
    Mix mix(table);
    mix.add(hum.swell(.4), 0, {0, 0, -16}).add(players.vessel(stroke(1, .9, 1)), .3, {0, 0, -12});
    // Counted from the end backwards: touched 0 is the last knock, at 5 s and with force .8, and
    // touched 4 the first, at about 2.96 s with .4. So the knocks grow louder and further apart.
    // The dot in 14. matters, as a whole-number division would give 0 for all five.
    for (unsigned touched = 0; touched < 5; ++touched)
        mix.add(players.vessel(stroke(1, .8 - .1 * touched, touched)), seconds * (1 - std::pow(touched / 14., 1 / 1.4)), {-2, 0, -12});
    return effect(mix.all(), -21, seconds + .3);
}

// ---------------------------------------------------------------- packs

static SoundList diceSounds(const Players& players, int faces) {
    SoundList list{{"click", click},
                   {"move_chip", chipsMoved},
                   {"chip_place", [] { return chipPlaced(0); }},
                   {"place_bet", [=] { return tune(players, players.lead, {0, 2, 3, 6}, .16, -19, .65); }},
                   {"win_sound", [=] { return won(players); }},
                   {"player_wins", [=] { return paidOut(players); }}};
    for (int face = 1; face <= faces; ++face) list.emplace_back("endSound_" + std::to_string(face), [=] { return faceCalled(players, face); });
    return list;
}

// Adds what a table with a shaken vessel needs: the tumble, four shakes numbered from 1, and a
// tune on the lead for each entry of `calls`, whose key becomes the sound's name.
static SoundList withShaker(const Players& players, int faces, const std::map<std::string, std::vector<int>>& calls = {}) {
    SoundList list = diceSounds(players, faces);
    list.emplace_back("tumble", [=] { return tumbling(players); });
    for (unsigned i = 1; i <= 4; ++i) list.emplace_back("shake_0" + std::to_string(i), [=] { return shaken(players.piece, players.vessel, i); });
    for (const auto& call : calls) list.emplace_back(call.first, [=] { return tune(players, players.lead, call.second, .15, -18, .5); });
    return list;
}

void add(Packs& packs) {
    const std::vector<int> major{0, 2, 4, 7, 9}, minor{0, 3, 5, 7, 10}, open{0, 2, 5, 7, 9};
    // The tune falls for small and rises for big, so the two can be told apart by direction alone.
    const std::map<std::string, std::vector<int>> sizes{{"endSound_small", {3, 2, 0}}, {"endSound_big", {3, 5, 8}}};
    packs["casino_sicbo"] = withShaker({chime, harp, timpani, "F4", major, die, sized(knock, .8)}, 6, sizes);
    packs["casino_sicboa"] = withShaker({flute, celesta, triangle, "D5", minor, sized(die, 1.5), sized(felt, .4)}, 6, sizes);
    packs["casino_sicbo_fish_prawn_crab"] = withShaker({clarinet, marimba, shaker, "C5", major, sized(die, 1.15), sized(latch, 1.8)}, 6);
    packs["casino_sicbo_gong_ji_bao"] = withShaker({trumpets, pizzicato, frameDrum, "G4", open, sized(die, 1.25), sized(porcelain, 1.5)}, 6);
    // Where a name speaks of colours, the tones stand for the four coins: 5 is a white one and 1 a
    // red one. So triple_white is 5, 5, 5, 1.
    const std::map<std::string, std::vector<int>> coins{
        {"even_number", {0, 0, 3, 3}},  {"odd_number", {0, 2, 3}},    {"all_white", {5, 5, 5, 5}},    {"all_red", {1, 1, 1, 1}},
        {"triple_white", {5, 5, 5, 1}}, {"triple_red", {1, 1, 1, 5}}, {"double_double", {1, 1, 5, 5}}};
    packs["casino_sedie"] = withShaker({guitar, glassBell, rim, "A4", minor, smallCoin, porcelain}, 0, coins);
    packs["casino_sedie_syncres"] = withCountdown(withShaker({flute, marimba, frameDrum, "G4", major, smallCoin, sized(knock, .7)}, 0, coins));

    const Players teaHouse{harp, musicBox, rim, "C5", open, sized(chip, .7), sized(porcelain, 2.4)};
    SoundList& fanTan = packs["casino_fantan"] = diceSounds(teaHouse, 4);
    fanTan.insert(fanTan.end(), {{"scroll", scrollSlid},
                                 {"pour", [=] { return buttonsMoved(teaHouse, 44, .75, -22); }},
                                 {"four", [=] { return buttonsMoved(teaHouse, 4, .22, -24); }},
                                 {"cup", [=] { return cupSet(teaHouse); }}});

    // There is no piece here, so this table has to use diceSounds. withShaker would add sounds
    // that strike the missing piece, whereas topSpun plays just the vessel.
    const Players shore{vibraphone, glassBell, frameDrum, "A4", {0, 1, 3, 7, 8}, {}, sized(porcelain, 1.3)};
    (packs["casino_belangkai"] = diceSounds(shore, 4)).emplace_back("spin", [=] { return topSpun(shore); });
}

}  // namespace sound::dice
