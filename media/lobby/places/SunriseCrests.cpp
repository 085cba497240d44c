#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art {

namespace crests {

constexpr Point sun{480, 372};

// Its flank towards the sun is lit; the other lies in the shade, beyond a jagged spine.
void peak(Layer& picture, Point top, double halfWidth, Colour shade, Colour lit, Dice& dice) {
    const auto slope = [&](double reach) {
        Line line;
        for (int i = 0; i <= 12; ++i)
            line.push_back(Point{top.x + reach * i / 12 + (i ? dice.between(-11, 11) : 0), lerp(top.y, 660, std::pow(i / 12., .85))});
        return line;
    };
    const auto between = [](Line one, const Line& other) {
        one.insert(one.end(), other.rbegin(), other.rend());
        return facet(one);
    };
    const double towards = top.x < sun.x ? 1 : -1;
    const Line sunny = slope(towards * halfWidth), spine = slope(towards * halfWidth * .12);
    Layer rock(picture, {top.x - halfWidth - 20, top.y - 4, 2 * halfWidth + 40, 664 - top.y});
    painted(between(slope(-towards * halfWidth), sunny), down(top.y, top.y + 300, {{0, mix(shade, white, .22)}, {1, shade}}))(rock);
    painted(between(spine, sunny), down(top.y, top.y + 260, {{0, mix(lit, white, .5)}, {.3, lit}, {1, mix(shade, lit, .2)}}))(rock);
    carve(rock, {.width = 54, .ledge = 70, .light = lit, .shade = shade * .7, .strength = .16, .seed = int(top.x)});
    rock.put(picture);
}

// It hovers with its wings raised and its tail spread.
void kestrel(Layer& picture, Point at) {
    Figure p(picture, Area{at.x - 150, at.y - 120, 300, 230});
    for (int i = -3; i <= 3; ++i) {
        const Point tip = at + Point{0, 22} + dial(pi + i * .17, 68);
        p.add(matter::feather, leaf(at + Point{0, 20}, tip, 8),
              along(at, tip, {{0, 0x7a8cb0}, {.74, 0xb8c4dc}, {.78, 0x1c2030}, {.92, 0x1c2030}, {.95, white}}));
    }
    for (const double way : {-1., 1.}) motif::wing(p, at + Point{way * 8, -2}, way, 132, 0xd87c3c, 0x3a2c34);
    p.add(matter::feather, oval(at + Point{0, 8}, 17, 33), down(at.y - 20, at.y + 40, {0xfff0d8, 0xe8b47c}), [&](cairo_t* c) {
        Dice dice(2);
        for (int i = 0; i < 22; ++i) painted(oval(at + Point{dice.between(-13, 13), dice.between(-8, 34)}, 1.2, 2.4), 0x4a2c20)(c);
    });
    const Point head = at + Point{0, -26};
    p.add(matter::feather, disc(head, 14), down(head.y - 14, head.y + 14, {0x6a7ca4, 0x9aa8c8, 0xfff0d8}));
    for (const double way : {-1., 1.}) {
        p.mark(leaf(head + Point{way * 7, 0}, head + Point{way * 8, 13}, 2), 0x2a3048);
        p.mark(disc(head + Point{way * 6.5, -1}, 4), 0xffd040);
        p.add(matter::glass, disc(head + Point{way * 6.5, -1}, 3), 0x0c0810);
    }
    p.add(matter::horn, leaf(head, head + Point{0, 12}, 3.2), down(head.y, head.y + 12, {0xffd040, 0x30384c}));
    p.outline({0x2a1c24, .8}, .8);
    p.canvas.put(picture);
}

}  // namespace crests

void sunriseCrests(Layer& picture, Scene scene) {
    using crests::sun;
    sky(picture, {{0, 0x34487c}, {.25, 0x8a88b4}, {.45, 0xf7b48c}, {.62, 0xffdca8}, {1, 0xf7b48c}}, {sun, 0xffe0a8, .7},
        {.colour = 0xffd0b8, .amount = .3, .stretch = 5, .lowest = 330, .seed = 12});
    rays(picture, sun, 0xffe8c0, .22, 560);
    painted(disc(sun, 44), around(sun, 44, {0xffffff, 0xfffbe0, 0xffe8a0}))(picture);
    ridge(picture, {.y = 410, .height = 34, .width = 70, .crest = 0xb490a8, .foot = 0xf7c4a4, .roughness = .5, .seed = 4});
    Dice dice(11);
    for (const Point top : Line{"340,352 640,340 220,300 770,286"}) crests::peak(picture, top, 260, 0x7478a8, 0xffc0a0, dice);
    mist(picture, 400, 560, 0xffd8c0, .8);
    for (const Point top : Line{"70,216 900,236"}) crests::peak(picture, top, 330, 0x3c5080, 0xf7a880, dice);
    mist(picture, 500, 640, 0xe8b8b4, .6, 33);
    ridge(picture, {.y = 600, .height = 34, .width = 90, .crest = 0x26324f, .foot = 0x161e34, .roughness = .5, .seed = 6});
    // Where the word mark and the form stand in the middle, it keeps to the side.
    crests::kestrel(picture, scene == Scene::home ? Point{478, 250} : Point{820, 128});
    settle(picture, scene, 0x26324f);
}

}  // namespace art
