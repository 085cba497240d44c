#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art {

namespace paddy {

// Fields from the farthest to the nearest, each behind its bank; some are flooded and show the sky.
void terraces(Layer& picture, Dice& dice) {
    for (int step = 0; step < 15; ++step) {
        const double level = 356 + step * (9 + step * .85), bank = 4 + step * .9, haze = smooth(7, -2, step) * .6;
        const auto edge = [&](double x) {
            const double side = std::abs(x - 480) / 480;
            return level - side * side * (96 - step * 4) + (noise(x / (90 + step * 9), step * .22, 3) - .5) * (26 + step * 4);
        };
        Line line;
        for (double x = -20; x <= 980; x += 20) line.push_back({x, edge(x)});
        Line field = line;
        field.insert(field.end(), {{980, 700, corner}, {-20, 700, corner}});
        const auto far = [&](Colour colour) { return mix(colour, 0xdcf4c8, haze); };
        const bool flooded = step % 4 == 2;
        painted(blob(field), far(0x2c7a1c))(picture);
        drawn(curve(line), far(0xc8f05a), 2 + step * .25)(picture);
        const Tones tones = flooded ? Tones{0x8ad8f0, 0xfffbe0, 0x9ae0f0}
            : Tones{{0, far(0x6ac028)}, {.5, far(step % 2 ? 0xd0e84a : 0xa8e03a)}, {1, far(0x5ab828)}};
        painted(moved(blob(field), {0, bank}), along({0, 0}, {960, 0}, tones))(picture);
        for (double x = 0; x < 960; x += 2 + step * .3) {
            const Point root{x, edge(x) + dice.between(0, flooded ? bank * 3 : bank * 1.4)};
            drawn(curve({root, root + Point{dice.between(-2, 2), -2 - step * .55}}),
                  alpha(far(mix(0x2c8a1c, 0xc8f05a, dice.between(0, 1))), .8), .7 + step * .05)(picture);
        }
    }
}

void kite(Figure& p, Point at, double size, double turn, Colour one, Colour other) {
    const auto point = [&](double x, double y) { return at + dial(turn + pi / 2, x * size) + dial(turn, -y * size); };
    p.mark(drawn(curve({at, at + Point{-70, 190}, {at.x - 190, 440}}), {0xffffff, .5}, .8));
    motif::kiteTail(p, {point(0, 1.3), point(-.4, 1.9), point(.1, 2.6), point(-.5, 3.4), point(-.2, 4)}, size * .19);
    const Point tips[] = {point(0, -.85), point(.8, 0), point(0, 1.35), point(-.8, 0)};
    for (int i = 0; i < 4; ++i) p.add(matter::silk, facet({at, tips[i], tips[(i + 1) % 4]}), i % 2 ? one : other);
    p.mark(drawn(together({curve({tips[0], tips[2]}), curve({tips[1], tips[3]})}), 0xfff0d0, size * .045));
    p.add(matter::paper, star(at, 8, size * .26, size * .14, turn), white);
}

void bamboo(Figure& p, Dice& dice, Point foot, double lean, double width) {
    for (int joint = 0; joint < 8; ++joint) {
        const auto at = [&](int i) { return foot + Point{lean * i * (6 + i), -92. * i}; };
        const Point top = at(joint + 1);
        p.add(matter::horn, strand({at(joint), top}, width, width * .94), along(at(joint), top, {0x4a9a1c, 0xa8d83a, 0x7ac02a}));
        p.add(matter::horn, oval(top, width * .6, 3.4, lean * .2), 0xe0e88a);
        for (int i = 0; joint > 2 && i < 3; ++i)
            greenLeaf(p, top, top + dial((lean > 0 ? 1 : -1) * dice.between(.9, 2.4), dice.between(56, 96)), 7.5, {0x1c5a14, 0x9ae03a}, dice.between(-6, 6));
    }
}

}  // namespace paddy

void riceTerraces(Layer& picture, Scene scene) {
    sky(picture, {{0, 0x2a9ae8}, {.28, 0x8adcf8}, {.5, 0xfff8d0}, {1, 0xf0ffc0}}, {{330, 250}, 0xfffbd8, .7},
        {.colour = white, .amount = .42, .stretch = 3, .lowest = 300, .seed = 23});
    Layer volcano = picture.blank();
    painted(blob("330,380 | 500,286 592,190 | 610,196 632,186 | 730,280 900,380 |"), down(186, 360, {0x6a98c0, 0x8ac0c0, 0xd8f0d0}))(volcano);
    carve(volcano, {.width = 26, .ledge = 200, .light = 0xc8e0e0, .shade = 0x5a88b0, .strength = .3});
    volcano.put(picture);
    ridge(picture, {.y = 338, .height = 40, .width = 170, .crest = 0x7ac090, .foot = 0xd0f0c0, .seed = 13});
    Dice dice(9);
    paddy::terraces(picture, dice);
    mist(picture, 310, 400, 0xfffff0, .55);
    rays(picture, {330, 250}, 0xfff8c0, .25, 520);

    Figure p(picture, {-60, -120, 1080, 800});
    if (scene == Scene::home) {
        paddy::kite(p, {786, 74}, 32, .36, 0xff4a2a, 0xffc82a);  // the one that no button hides
    } else {
        paddy::kite(p, {826, 128}, 50, .36, 0xff4a2a, 0xffc82a);
        paddy::kite(p, {176, 120}, 40, .5, 0x1f6ae0, 0xff5a3a);
    }
    paddy::bamboo(p, dice, {44, 660}, -.2, 17);
    paddy::bamboo(p, dice, {6, 690}, .4, 24);
    paddy::bamboo(p, dice, {950, 680}, -.1, 24);
    p.outline({0x123008, .4}, .7);
    p.canvas.put(picture);
    settle(picture, scene, 0x23480f);
    enter(picture, scene, {Room::corners, {hero::kiteRunner, {158, 620}, 1.08}, {hero::waterBuffalo, {850, 618}, -.86}, 0x123008, {0xfffbd0, .7}});
}

}  // namespace art
