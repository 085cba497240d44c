/*
 * Paints a hall of velvet with a valley of coins across its foot. Scenes before the lobby get
 * another picture; the others are painted from back to front: cloth, light, side drapes, coins,
 * heroes. The function crest gives the upper edge of the gold, and both the pile and its sparkles
 * take their height from it. The random numbers start from fixed seeds, so that the coins lie the
 * same way in every painting.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Architecture.h"
#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace dune {

// Y grows downward, so the gold is lowest in the middle, about 514 at x 480, and climbs to 404 at
// x 0.
double crest(double x) { return 512 - 108 * std::pow(std::abs(x - 480) / 480, 2.2) + 5 * std::sin(x * .045); }

void velvet(Layer& picture) {
    filled(down(60, 520, {0x34148c, 0x6c2cc8, 0xb85ae8}))(picture);
    Layer pleats = picture.blank();
    for (int i = 0; i < 26; ++i) {
        const double x = i * 38.5, sway = 9 * std::sin(i * 1.9);
        painted(strand({{x, -10}, {x + sway, 260}, {x - sway * .5, 560}}, 17, 25), {0x180448, .5})(pleats);
        painted(strand({{x + 19, -10}, {x + 19 + sway, 260}, {x + 20 - sway * .5, 560}}, 5, 9), {0xe0b0ff, .26})(pleats);
    }
    blur(pleats, 3.4);
    pleats.put(picture);
}

Layer heap(const Layer& picture, int firstRow, double left) {
    SeededRandom random(5);
    Layer gold = picture.blank();
    // Rows run from back to front: each lies 12 lower, has larger coins and covers part of the row
    // before.
    for (int row = firstRow; row < 16; ++row)
        for (double x = left; x < 975; x += 19) {
            const Point at{x + random.between(-9, 9), 0};
            const double y = crest(at.x) + row * 12 + random.between(-4, 4);
            // In the middle about seven rows fit above 590, while at the sides all 16 do.
            if (y > 590) continue;
            const double radius = 12 + row * .6 + random.between(-1, 2);
            painted(oval({at.x + 2, y + 6}, radius * 1.1, radius * .6), {0x2a0c08, .45})(gold);
            starCoin(gold, {at.x, y}, radius, {random.between(0, 1) < .2 ? random.between(.3, .7) : random.between(.9, 1.2), pi / 2 + random.between(-.6, .6),
                    random.between(-.5, .5)});
        }
    tint(gold, filled(down(400, 590, {{0, {0xfff4b0, .34}}, {.4, {0xffb030, .04}}, {1, {0x5a1408, .62}}})));
    return gold;
}

void coins(Layer& picture) {
    const Layer gold = heap(picture, 0, -10);
    // This is the glow behind the coins, so it has to come before they are put down.
    shadow(picture, gold, {0xffc050, .8}, {0, -5}, 22);
    gold.put(picture);
    SeededRandom random(8);
    for (int i = 0; i < 46; ++i) {
        const double x = random.between(0, 960), size = random.between(5, 15);
        const Point at{x, crest(x) + random.between(-6, 46)};
        added(all({painted(disc(at, size), fading(at, size, {0xfff0b0, .8})), painted(star(at, 4, size * 1.5, size * .12), white)}))(picture);
    }
}

}  // namespace dune

void seaOfGold(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return festiveNight(picture, scene);
    dune::velvet(picture);
    glowSpot(picture, {480, 520}, 560, {0xff9a30, .5});
    jackpotLight(picture, 0x08021c, .35);
    Figure drapes(picture, {-60, -60, 1080, 760});
    curtain(drapes, -60, 150, 60, 470, 0x640a58, false);
    curtain(drapes, 810, 1020, 60, 470, 0x640a58, true);
    place(picture, drapes.canvas, 6);
    dune::coins(picture);
    // The grading is done before the heroes come, so it leaves their colours alone.
    grade(picture, .06, 1.08, 0);
    putHero(picture, greeter::lampGenie, {60, 556}, .4, 0x240c04, {0xffd070, .8});
    putHero(picture, greeter::coinTiger, {904, 556}, .38, 0x240c04, {0xffd070, .8});
}

}  // namespace art::hall
