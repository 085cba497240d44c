#include "media/sound/recipes/Boards.h"

#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Objects.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Song.h"
#include "media/sound/recipes/Table.h"

namespace sound {

namespace {
void addPhrase(Mix& mix, const World& world, const Instrument& player, const std::vector<int>& degrees, double gap,
               double level = 0) {
    double at = 0;
    for (const int degree : degrees) {
        const Note note{world.tone(degree), gap + .2, .75, unsigned(at * 100)};
        mix.add(player(note), at, {level, degree * .03 - .15, -11});
        at += gap;
    }
}
}  // namespace

Clip phrase(const World& world, const Instrument& player, const std::vector<int>& degrees, double gap, double lufs) {
    Mix mix(lounge);
    addPhrase(mix, world, player, degrees, gap);
    const double length = gap * double(degrees.size());
    mix.add(world.drum({world.tone(-5), .3, .6, 1}), length - gap, {-8, 0, -14});
    return effect(mix.all(), lufs, length + .45);
}

Clip prize(const World& world, const Instrument& player, const std::vector<int>& degrees, double gap, double lufs) {
    Mix mix(lounge);
    addPhrase(mix, world, player, degrees, gap);
    const auto moved = [&](int steps) {
        std::vector<int> others = degrees;
        for (int& degree : others) degree += steps;
        return others;
    };
    addPhrase(mix, world, world.low, moved(-5), gap, -1);
    addPhrase(mix, world, glassBell, moved(5), gap, -12);
    mix.add(softKick({1, 1, .8, 1}), 0, {-9, 0, -24}).add(timpani({world.tone(-10), .4, .7, 1}), 0, {-8, 0, -14});
    mix.add(snap(stroke(1, .7, 2)), 0, {-11, 0, -14});
    for (unsigned i = 0; i < degrees.size(); ++i)
        mix.add(coin({world.tone(degrees[i] + 10), .3, .7, i}), i * gap, {-8, i % 2 ? .3 : -.3, -12});
    return win(mix.all(), lufs, gap * double(degrees.size()) + .45);
}

Clip boardTune(const World& world, int variant) {
    const auto number = std::size_t(variant);
    constexpr const char* figures[] = {"0.2.3.2.", "01231.2.", "0.12.3.2", "0213.2.1", "0..2.13."};
    Song song(world.room, (3.6 + .2 * (variant % 3)) * world.step, 4, world.chords + "|" + world.chords);
    song.extend(variant % 2 ? Instrument(clarinet) : strings);
    song.notes(world.lead, {-19, .1, -8}, world.tune(number)).notes(world.runs, {-19, -.1, -8}, world.tune(number + 1), 5);
    song.pattern(world.runs, {-24, -.35, -9}, figures[number % std::size(figures)], 2, "F3");
    song.pattern(strings, {-26, 0, -8}, "c---", 1, "A3");
    song.pattern(bass, {-22, 0, -22}, variant % 2 ? "wwww" : "w-ww", 1, "E2");
    song.pattern(world.drum, {-30, .05, -11}, variant % 2 ? "X...x.x." : "X..x..x.", 2, "A2");
    return music(song.loop(), -18);
}

void hurry(Song& song, const Instrument& runs, int variant) {
    song.pattern(runs, {-22, -.35, -9}, variant % 2 ? "01234321" : "02132431", 2, "F3");
    song.pattern(horns, {-24, .2, -9}, "c..c..c.", 2, "F3");
    song.pattern(bass, {-21, 0, -22}, "rr.rf.r.", 2, "E2");
    song.pattern(bigDrum, {-25, 0, -12}, "X..xX.x.", 2, "A2");
    song.pattern(shaker, {-32, .35, -10}, "xxXx", 2, "C4");
}

Clip hurriedTune(const World& world, int variant) {
    const auto number = std::size_t(variant);
    Song song(world.room, 2.5 * world.step, 4, world.chords + "|" + world.chords);
    const Instrument player = variant % 2 ? Instrument(trumpets) : world.lead;
    song.notes(player, {-18, .1, -8}, world.tune(number)).notes(player, {-18, .1, -8}, world.tune(number + 1), 5);
    hurry(song, world.runs, variant);
    return music(song.loop());
}

SoundList boardSounds(const World& world) {
    const auto pressed = [&world](std::vector<int> degrees) {
        return [=, &world] { return phrase(world, world.runs, degrees, .06, -23).add(click()); };
    };
    const auto chipsFalling = [] {
        Clip chips(.4);
        for (unsigned i = 0; i < 6; ++i) chips.add(chip(stroke(1 + .04 * (i % 3), .7, i)), i / 15.);
        return loop(chips.wrap(.4), -25);
    };
    return {{"click", click},
            {"betClick", chipsFalling},
            {"btn_bet", [] { return chipPlaced(1); }},
            {"btn_auto", pressed({5, 5})},
            {"btn_rebet", pressed({3, 5})},
            {"btn_clearbet", pressed({5, 3, 0})},
            {"btn_confirm", pressed({5, 7, 10})},
            {"btn_lastResult", pressed({7, 5})},
            {"bet_please", [&world] { return phrase(world, world.lead, {5, 7, 8, 10}, .15, -19); }}};
}

}  // namespace sound
