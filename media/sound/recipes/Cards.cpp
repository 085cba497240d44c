#include "media/sound/recipes/Cards.h"

#include "media/sound/instruments/Objects.h"
#include "media/sound/kit/Noise.h"
#include "media/sound/kit/Chord.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Mix.h"
#include "media/sound/recipes/Slots.h"

namespace sound {

// Up to six cards move or turn at once, so each is quiet.
Clip cardSlides() {
    Mix mix(table);
    mix.add(noiseOf({{1100, -28, .04, .3, 2}, {4200, -24, .03, .22, 1.6}}, .3, 11).width(.4), 0, {0, 0, -18});
    mix.add(felt(stroke(.8, .4, 4)), .2, {-8, 0, -20}).add(thud(stroke(.9, .4, 4)), .2, {-17, 0, -24});
    return effect(mix.all(), -29, .36);
}

Clip cardFlips() {  // the card's edge snaps free, and it falls flat
    Mix mix(table);
    mix.add(noiseOf({{2600, -16, .002, .04, 1.6}, {6500, -20, .002, .03}}, .08, 5).width(.3), 0, {0, 0, -16});
    mix.add(noiseOf({{1600, -30, .12, .1, 2}}, .25, 8).width(.4), .04, {0, 0, -18});
    mix.add(noiseOf({{900, -18, .003, .06, 2}}, .1, 9).width(.3), .24, {0, 0, -16}).add(felt(stroke(.7, .6, 6)), .24, {-8, 0, -20});
    mix.add(snap(stroke(1, .5, 7)), .24, {-6, 0, -16}).add(thud(stroke(.9, .6, 6)), .24, {-16, 0, -24});
    return effect(mix.all(), -28, .42);
}

Clip stackPushed() {
    Mix mix(table);
    Chance chance(12);
    mix.add(noiseOf({{800, -36, .1, .25, 2}}, .35, 4).width(.5));
    for (int i = 0; i < 9; ++i)
        mix.add(chip(stroke(chance.between(.9, 1.12), chance.between(.3, .65), unsigned(i))),
                .03 * i + chance.between(0, .015), {0, 0, -14});
    return effect(mix.all(), -26, .45);
}

// The applause of nine people, who clap at different pitches and speeds.
Clip applause() {
    Mix mix(lounge);
    Chance chance(21);
    for (unsigned person = 0; person < 9; ++person) {
        const double hertz = chance.between(900, 2300), pace = chance.between(.17, .26), side = chance.between(-.7, .7);
        const double until = chance.between(.8, 1.35);
        const std::vector<Band> clap{{hertz, -14, .001, .05, .9},
                                     {hertz * 2.6, -27, .001, .03, 1.5},
                                     {hertz / 3, -16, .001, .06, 1},  // the hollow between the palms
                                     {150, -32, .002, .08, 1}};
        unsigned seed = person * 20;
        for (double at = chance.between(0, .25); at < until; at += pace + chance.between(-.015, .015))
            mix.add(noiseOf(clap, .09, ++seed).width(.1), at, {-chance.between(0, 4) - 6 * at / until, side, -8});
    }
    return effect(mix.all(), -22, 1.6);
}

namespace {

Mix calledOn(const World& world, const Instrument& player, std::initializer_list<int> degrees, double gap) {
    Mix mix(world.room);
    for (unsigned i = 0; const int degree : degrees) {
        const double held = ++i == degrees.size() ? .45 : gap;
        mix.add(player({world.tone(degree), held, .75, i}), gap * (i - 1), {0, .1, -10});
    }
    return mix;
}

}  // namespace

Clip betsCalled(const World& world) { return effect(calledOn(world, world.runs, {3, 5, 6, 8}, .14).all(), -19, 1.2); }

Clip youWin(const World& world) {
    Mix mix(world.room);
    addWinStart(mix, world, .4);
    mix.add(calledOn(world, world.runs, {5, 7, 8, 10, 12, 13}, .07).all(), .12, {-7, 0, -20});
    for (const int degree : {8, 10}) mix.add(world.lead({world.tone(degree), .6, .75, 2}), .55, {-7, -.2, -9});
    return win(mix.all(), -18, 1.5);
}

Clip winnerCalled(const World& world, Winner winner) {
    Mix mix = winner == Winner::left    ? calledOn(world, world.lead, {0, 3, 5}, .16)
              : winner == Winner::right ? calledOn(world, world.lead, {5, 3, 0}, .16)
                                        : calledOn(world, world.lead, {3, 3}, .32);
    for (const double at : {0., .32}) {
        mix.add(world.drum({hertzOf(world.drumKey), .4, .7, 1}), at, {-5, 0, -12});
        mix.add(thud(stroke(1, .8, 1)), at, {-8, 0, -24}).add(snap(stroke(1, .6, 2)), at, {-6, .1, -12});
    }
    return win(mix.all(), -18, 1.1);
}

}  // namespace sound
