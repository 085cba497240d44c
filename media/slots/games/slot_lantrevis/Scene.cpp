// The wet meadow and, in free games, the place where the rainbow ends.
#include "media/parts/Ground.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_lantrevis/Luck.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_lantrevis {

struct Weather {
    Tones sky;
    Lamp sun;
    Colour cloud, haze, meadow;
    double horizon;
    Point rainbow;  // its centre
    double bright;  // and how strongly it shines
};

static const Weather afterRain{{0x2c5c9c, 0x7cb8e0, 0xe8f8e8, 0xe8f8e8}, {{180, 110}, 0xfff4c0}, 0xdce8f8, 0x9cccc8, 0x4cc038, 300, {480, 560}, .5};
static const Weather rainbowsEnd{{0x4c2c8c, 0xe0789c, 0xffd878, 0xffd878}, {{880, 400}, 0xffd860}, 0xffc8a0, 0xd89888, 0x8cb428, 300, {450, 520}, .9};
static const Weather clearing{afterRain.sky, {{760, 40}, 0xfff4c0}, white, afterRain.haze, afterRain.meadow, 200, {480, 560}, .7};

// Two to four trees of different height, with their shade on the slope.
static void grove(Layer& scene, Dice& random, const Ridge& hill, double x, double size, Point lamp) {
    const Colour dark = mix(hill.crest, 0x0c3c28, .62), light = mix(hill.crest, 0xe0f080, .5);
    for (double place = -1.4; place < 1.5; place += random.between(.8, 1.6)) {
        const double own = size * random.between(.65, 1.15);
        const Point foot{x + place * size, heightOf(hill, x + place * size) + own * .3}, crown = foot - Point{0, own * 1.5};
        contactShade(foot + Point{own * .5, own * .1}, own * 1.5, own * .3, alpha(dark, .75))(scene);
        painted(strand({foot, crown}, own * .26, own * .14), dark * .7)(scene);
        foliage(scene, random, crown, own * random.between(.8, 1), own, 190, own * .13, dark, light, lamp);
    }
}

static void hills(Layer& scene, const Weather& weather) {
    sky(scene, weather.sky, weather.sun, {.colour = weather.cloud, .amount = .55, .stretch = 3.4, .lowest = weather.horizon});
    Layer bow = scene.blank();
    rainbow(weather.rainbow, 500, 74)(bow);
    blur(bow, 4);
    bow.put(scene, weather.bright);
    Dice random(4);
    for (int i = 0; i < 5; i++) {
        const double far = 1 - i / 4.;
        const Colour crest = mix(weather.meadow * 1.15, weather.haze, far * .8);
        const Ridge hill{.y = weather.horizon + i * i * 9. + i * 14, .height = 52. - i * 5, .width = 210. + i * 30, .crest = crest,
                         .foot = crest * .62, .fade = 120, .roughness = .04, .seed = 3 + i * 5};
        ridge(scene, hill);
        for (int k = 0; i > 0 && i < 4 && k < 7; k++) {
            grove(scene, random, hill, random.between(0, 960), 7 + i * 5, weather.sun.at);
        }
        Line land{{0, sceneHeight, corner}};
        for (double x = 0; x <= sceneWidth; x += 8) land.push_back({x, heightOf(hill, x), corner});
        land.push_back({sceneWidth, sceneHeight, corner});
        if (i > 1)
            clipped(blob(land), turf({.horizon = weather.horizon + 8, .bottom = sceneHeight, .light = weather.meadow * 1.6,
                                      .shade = weather.meadow * .4, .seed = i}))(scene);
        if (i < 2) mist(scene, hill.y, hill.y + 70, weather.haze, .5, 30 + i);
    }
}

static void standingStone(Figure& figure, Point foot, double height) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, height, height), foot); };
    Line spiral;
    for (double a = 0; a < 15; a += .5) spiral.push_back(polar({0, -.62}, a, a * .0075));
    figure.add(matter::stone, put(facet("-.24,0 -.2,-.3 -.21,-.52 -.13,-.74 -.11,-.94 -.02,-1 .08,-.86 .15,-.7 .14,-.48 .21,-.26 .26,0")),
               down(foot.y - height, foot.y, {0xb8b8a0, 0x7c8470, 0x2c5c2c}),
               all({spots(90, foot - Point{60, height}, foot + Point{60, 0}, 2, 9, {0x58a030, .4}), drawn(put(curve(spiral)), 0xffe070, 3)}));
}

static void nearGrass(Layer& scene, const Weather& weather) {
    grass(scene, {.blades = 1500, .y = 584, .rise = 60, .shortest = 18, .longest = 52, .tip = weather.meadow * 1.3, .foot = 0x084018});
    Figure figure(scene);
    Dice random(8);
    for (int i = 0; i < 44; i++) {
        const double out = random.between(330, 490);
        clover(figure, {480 + (i % 2 ? out : -out), random.between(640 - out * .3, 580)}, random.between(12, 22), 3, i);
    }
    place(scene, figure.canvas, 3);
    motes(scene, 80, {0, 300}, {960, 570}, {0xffffff, 0xfff0a0}, 3);
}

void scene(cairo_t* under, bool freeGames) {
    const Weather& weather = freeGames ? rainbowsEnd : afterRain;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    hills(scene, weather);
    rays(scene, weather.sun.at, weather.sun.halo, .25, 420);
    Figure figure(scene);
    standingStone(figure, {44, 530}, 250);
    if (freeGames) {
        goldHeap(figure, {896, 404}, 66);
        pot(figure, {896, 406}, 62, metal::gold);
    } else {
        standingStone(figure, {920, 530}, 200);
    }
    place(scene, figure.canvas, 3);
    if (freeGames) motes(scene, 120, {0, 60}, {960, 480}, {0xffd63c, 0xffffff}, 5, 3);
    nearGrass(scene, weather);
    grade(scene, .22, 1.08, .32);
    scene.put(under);
}

void potMeadow(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    hills(scene, clearing);
    rays(scene, clearing.sun.at, clearing.sun.halo, .25, 420);
    nearGrass(scene, clearing);
    grade(scene, .22, 1.08, .3);
    scene.put(under);
}

}  // namespace art::slot_lantrevis
