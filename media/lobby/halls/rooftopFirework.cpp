/*
 * Paints a big firework over a city's roofs at night. Scenes for which beforeLobby holds go to
 * roofTerrace. The burst is added as light onto the sky and stars, then the towers cover its lower
 * part and the edges are darkened. Scene::lobby ends there, without the lady who enters otherwise.
 * Both dice start from fixed numbers, and the order of their rolls shapes the picture.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace rooftop {

constexpr Point burst{480, 190};

void firework(Layer& picture) {
    Dice dice(13);
    Layer threads = picture.blank();
    for (const auto& [reach, count, colour] : {std::tuple{336., 58, 0xff9a60u}, {230., 40, 0xff4a9au}, {130., 28, 0xffc860u}})
        for (int i = 0; i < count; ++i) {
            const double way = i * 2 * pi / count + dice.between(-.03, .03), far = reach * dice.between(.9, 1.06);
            // The end sinks by 9% of the thread's reach, about 30 for 336, while the middle stays
            // on the straight way, so the threads droop towards their tips.
            const Point end = burst + dial(way, far) + Point{0, far * .09}, middle = burst + dial(way, far * .6);
            const Paint light = along(burst, end, {{0, alpha(colour, .1)}, {.5, alpha(colour, .8)}, {1, colour}});
            painted(strand({burst + dial(way, 20), middle, end}, 1, 4.6), light)(threads);
            painted(star(end, 4, 9, 1.8, way), 0xfffbf0)(threads);
            for (const double t : {.7, .84}) painted(disc(between(burst, end, t) + Point{dice.between(-4, 4), 4}, 1.7), 0xffe8c0)(threads);
        }
    // A copy, so that the blur leaves the sharp threads for the last pass.
    Layer glow = threads;
    blur(glow, 9);
    for (int i = 0; i < 2; ++i) glow.put(picture, 1, CAIRO_OPERATOR_ADD);
    threads.put(picture, 1, CAIRO_OPERATOR_ADD);
    glowSpot(picture, burst, 380, {0xff5a90, .5});
}

void towers(Layer& picture) {
    Dice dice(31);
    for (int row = 0; row < 2; ++row)
        for (double x = -20; x < 970;) {
            // off is 0 in the middle and 1 at the picture's edges, where the back row rises 130
            // more and the front row 78, leaving a valley under the burst.
            const double wide = dice.between(44, 88), off = std::abs(x + wide / 2 - 480) / 480, top = 470 - dice.between(104, 148) - 130 * off * (row ? .6 : 1);
            painted(plate(x, top, wide, 640 - top), down(top, 560, row ? Tones{0x141044, 0x0a0828} : Tones{0x2c2068, 0x1c1450}))(picture);
            drawn(curve({{x, top}, {x + wide, top}}), {0xff9ac0, .8}, 2)(picture);
            // The second roll, for the colour, happens just for lit windows, so a change to the
            // odds also shifts the towers that follow.
            for (double y = top + 14; y < 560; y += 17)
                for (double in = 9; in < wide - 8; in += 13)
                    if (dice.between(0, 1) < .34 * smooth(top + 120, top, y)) painted(plate(x + in, y, 6, 8), dice.between(0, 1) < .5 ? Colour(0xff7ab0,
                            .9) : Colour(0xffb060, .7))(picture);
            x += wide - 1;
        }
}

}  // namespace rooftop

void rooftopFirework(Layer& picture, Scene scene) {
    using namespace rooftop;
    if (beforeLobby(scene)) return roofTerrace(picture, scene);
    filled(down(0, 500, {{0, 0x07061f}, {.5, 0x1c1258}, {.8, 0x4a1c7c}, {.94, 0xf0509a}, {1, 0xff9ab0}}))(picture);
    stars(picture, 80, 300);
    firework(picture);
    towers(picture);
    shadedEdges(picture, 0x06041c, .7);
    if (scene == Scene::lobby) return;
    enter(picture, greeter::roofLady, {874, 550}, -.55, 0x10041c, {0xffa0c0, 1});
}

}  // namespace art::hall
