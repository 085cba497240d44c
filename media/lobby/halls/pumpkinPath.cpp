#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/places.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace pumpkins {

// Of violet stone, with candles in its windows. The moon shines on it from the left.
void castle(Layer& picture) {
    Figure p(picture, {0, 60, 960, 520});
    const Drawing stones = ashlar({60, 130, 840, 430}, 34, 5);
    const auto window = [&](Point at, double size) {
        const Shape arch = blob({{at + Point{-size, size * 2.4}, corner}, at + Point{-size, 0}, {at + Point{0, -size * 1.4}, corner},
                                 at + Point{size, 0}, {at + Point{size, size * 2.4}, corner}});
        p.lamp(at + Point{0, size}, size * 4.4, {0xffb040, .6});
        p.mark(arch, down(at.y - size, at.y + size * 2.6, {0xfffbd0, 0xffd04a, 0xff9a28}));
        p.mark(drawn(arch, 0x1c1048, 2.4));
    };
    const auto tower = [&](double x, double wide, double top, double roof) {
        p.add(matter::stone, plate(x - wide / 2, top, wide, 560 - top), across({x - wide / 2, 0}, {x + wide / 2, 0}, {0xa894f0, 0x6a54b8, 0x3a2a80}), stones);
        p.add(matter::stone, plate(x - wide * .58, top - 4, wide * 1.16, 16, 3), 0x8a78d8);
        p.add(matter::lacquer(4), facet({{x - wide * .7, top}, {x, top - roof}, {x + wide * .7, top}}),
              across({x - wide * .6, 0}, {x + wide * .6, 0}, {0xff8ad0, 0xc83a9a, 0x6a1464}));
        for (double y = top + 36; y < 500; y += 62) window({x, y}, 7);
    };
    for (double x = 176; x < 850; x += 40) p.add(matter::stone, plate(x, 226, 24, 26, 2), 0x7a68c8);
    p.add(matter::stone, plate(150, 244, 700, 316), down(244, 540, {0x7a68c8, 0x4a3a98, 0x2c3a70}), stones);
    for (double x = 250; x < 720; x += 76.6) window({x, 300}, 8);
    tower(850, 66, 178, 84);
    tower(176, 52, 216, 58);
    tower(748, 58, 196, 70);
    p.outline({0x140c3c, .9}, 1.4);
    place(picture, p.canvas, 3);
}

// Of an old tree beside the castle; somebody sits on it.
void bough(Layer& picture, Point seat) {
    Figure p(picture, {-40, 200, 300, 160});
    const auto at = [&](double x, double y) { return seat + Point{x, y}; };
    p.add(matter::wood, strand({at(-110, 34), at(-60, 10), at(0, 6), at(56, 14), at(92, 2)}, 26, 5), 0x8a5a6a);
    p.add(matter::wood, strand({at(-30, 10), at(-4, 26), at(24, 30)}, 9, 3), 0x8a5a6a);
    for (const auto& [x, y, way] : {std::tuple{-62., 14., 2.6}, {-44., 4., -.9}, {24., 30., 2.}, {40., 10., .6}, {56., 16., 2.7}, {92., 2., 1.2},
            {78., 6., 2.4}})
        greenLeaf(p, at(x, y), at(x, y) + dial(way, 26), 8, {0xa83a0c, 0xffc040});
    p.outline({0x140c3c, .95}, 1.2);
    place(picture, p.canvas, 4);
}

struct Pumpkin {
    Point foot;
    double size;
    int face;
};

void pumpkin(Layer& picture, const Pumpkin& of) {
    const auto [foot, size, face] = of;
    const auto at = [&](double x, double y) { return foot + Point{x, y} * size; };
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    glowSpot(picture, at(0, -.45), size * 2.3, {0xff7a14, .75});
    // Its grimace lies on the ground before it.
    Layer light = picture.blank();
    for (const double x : {-.26, 0., .26})
        painted(laid(facet({{x - .1, -.04}, {x + .1, -.04}, {x * 2.6 + .2, .8}, {x * 2.6 - .2, .8}})), down(foot.y, foot.y + size * .8, {{0, {0xffa020, .8}},
                {1, {0xff6a10, 0}}}))(light);
    blur(light, size * .05);
    light.put(picture, 1, CAIRO_OPERATOR_ADD);
    Figure p(picture, Area{foot.x, foot.y, 0, 0}.grown(size * 1.5));
    for (const double x : {-.5, .5, -.34, .34, 0.})
        p.add(matter::wax, laid(oval({x, -.42}, x == 0 ? .26 : .24, x == 0 ? .44 : .41 - std::abs(x) * .1)), down(foot.y - size * .9, foot.y, {0x8a3408,
                0xf07814, 0xffa838}));
    p.add(matter::wood, laid(strand({{0, -.8}, {.03, -.98}, {.16, -1.06}}, .14, .08)), 0x5a7a2c);
    const Paint blaze = around(at(0, -.36), size * .6, {0xffffff, 0xfff080, 0xffb81c});
    const auto cut = [&](const Shape& hole) { p.mark(drawn(laid(hole), 0x7a2404, size * .05)), p.mark(laid(hole), blaze); };
    const double wink = face == 1 ? .6 : 1;
    cut(facet({{-.4, -.46}, {-.26, -.46 - .24 * wink}, {-.12, -.44}}));
    cut(facet({{.4, -.46}, {.26, -.7}, {.12, -.44}}));
    cut(facet("-.06,-.34 0,-.44 .06,-.34"));
    cut(face == 2 ? blob("-.2,-.26 | 0,-.3 .2,-.26 | .17,-.08 0,-.03 -.17,-.08")
                  : facet("-.48,-.3 -.3,-.22 -.22,-.26 -.14,-.2 0,-.19 .1,-.2 .16,-.26 .26,-.21 .48,-.3 "
                          ".34,-.1 .14,-.03 .08,-.1 -.02,-.02 -.16,-.04 -.34,-.1"));
    p.outline({0x2a0c04, .95}, 1.2);
    place(picture, p.canvas, 5);
}

}  // namespace pumpkins

void pumpkinPath(Layer& picture, Scene scene) {
    using namespace pumpkins;
    if (beforeLobby(scene)) return ruinedAbbey(picture, scene);
    const bool titled = scene == Scene::lobby;  // a list's name lies on the path
    const Point moon{88, 176};
    sky(picture, {{0, 0x241c6c}, {.26, 0x2c5aa8}, {.56, 0x4ae09a}, {1, 0x0c3c28}}, {moon, 0xc8ffd8, .3}, {.colour = 0x2c5068, .amount = .5, .stretch = 4,
            .lowest = 320, .seed = 5});
    castle(picture);
    mist(picture, 440, 560, 0x7affa0, .5, 12);
    limelight(picture, 0x020806, .4);
    motes(picture, 70, {0, 240}, {960, 560}, {0xa0ff6a, 0xfff08a}, 4);
    glowSpot(picture, moon, 190, {0xb0ffd0, .45});
    fullMoon(picture, moon, 82, 0xfbffe8, 0xb0d8b8);
    bough(picture, moon + Point{0, 112});
    enter(picture, greeter::witchOwl, moon + Point{0, 110}, .48, 0x0c0818, {0xc8ffd0, .5});
    painted(blob("-10,528 | 200,518 480,524 760,516 970,528 | 970,660 | -10,660 |"), down(516, 640, {{0, 0x6ab04a}, {.16, 0x2c6a34}, {1, 0x0c2818}}))(picture);
    const std::vector<Pumpkin> first{{{252, 594}, 74, 1}, {{352, 606}, 92, 0}, {{432, 614}, 58, 2}, {{628, 606}, 64, 2}, {{716, 610}, 106, 0}, {{806, 600},
            76, 1}},
        list{{{250, 612}, 44, 1}, {{914, 582}, 40, 2}, {{840, 606}, 66, 0}};  // clear of the tiles
    for (const Pumpkin& of : titled ? list : first) pumpkin(picture, of);
    if (titled) {  // beside the tiles, and where a short list leaves room
        const auto joins = [&](greeter::Hero& who, Point foot, double zoom) { greeter::joins(picture, who, foot, zoom, 0x0c0818, {0xc8ffd0, .6}); };
        joins(greeter::blackKitten, {76, 518}, 1.2);
        joins(greeter::ghost, {486, 512}, 1);
    }
    grade(picture, .06, 1.1, 0);
}

}  // namespace art::hall
