#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace pumpkins {

// Dark against the fog, with green light in its windows.
void castle(Layer& picture) {
    const auto tower = [&](double x, double wide, double top, double roof) {
        painted(plate(x - wide / 2, top, wide, 560 - top), 0x143c50)(picture);
        painted(facet({{x - wide * .66, top + 2}, {x, top - roof}, {x + wide * .66, top + 2}}), 0x3a2c70)(picture);
        for (double y = top + 20; y < 300; y += 44) {
            glowSpot(picture, {x, y + 8}, 30, {0x6aff4a, .4});
            painted(blob({{x - 6, y + 18, corner}, {x - 6, y + 4}, {x, y - 6, corner}, {x + 6, y + 4}, {x + 6, y + 18, corner}}), 0xc8ff7a)(picture);
        }
    };
    painted(plate(90, 240, 720, 300), 0x184a58)(picture);
    for (double x = 90; x < 800; x += 34) painted(plate(x, 226, 20, 20), 0x184a58)(picture);
    tower(850, 66, 178, 84);
    tower(176, 52, 216, 58);
    tower(748, 58, 196, 70);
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
    mist(picture, 230, 540, 0x7affa0, .6, 12);
    limelight(picture, 0x020806, .4);
    motes(picture, 70, {0, 240}, {960, 560}, {0xa0ff6a, 0xfff08a}, 4);
    glowSpot(picture, moon, 190, {0xb0ffd0, .45});
    fullMoon(picture, moon, 82, 0xfbffe8, 0xb0d8b8);
    enter(picture, greeter::witchOwl, moon + Point{0, 114}, .48, 0x0c0818, {0xc8ffd0, .5});
    painted(blob("-10,528 | 200,518 480,524 760,516 970,528 | 970,660 | -10,660 |"), down(516, 640, {{0, 0x6ab04a}, {.16, 0x2c6a34}, {1, 0x0c2818}}))(picture);
    const std::vector<Pumpkin> first{{{252, 594}, 74, 1}, {{352, 606}, 92, 0}, {{432, 614}, 58, 2}, {{628, 606}, 64, 2}, {{716, 610}, 106, 0}, {{806, 600},
            76, 1}},
        list{{{236, 606}, 58, 1}, {{820, 598}, 58, 2}, {{752, 610}, 88, 0}};
    for (const Pumpkin& of : titled ? list : first) pumpkin(picture, of);
    grade(picture, .06, 1.1, 0);
}

}  // namespace art::hall
