#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace desert {

// Courses of stone, one side in the evening sun.
void pyramid(Layer& picture, Point foot, double half, double high) {
    const Point top = foot - Point{half * .1, high}, edge = foot + Point{half * .24, 4};
    const auto side = [&](Point end, Colour light, Colour joint) {
        painted(facet({end, top, edge}), along(top, between(end, edge, .5), {{0, mix(light, white, .25)}, {1, light}}), [&](cairo_t* c) {
            const int courses = int(high / 6.5);
            for (int i = 1; i < courses; ++i) {
                const double t = double(i) / courses, next = double(i + 1) / courses;
                drawn(curve({between(top, end, t), between(top, edge, t)}), alpha(joint, .6), 1.1)(c);
                for (double along = i % 2 ? .06 : .12; along < 1; along += .14 / t * .5)
                    drawn(curve({between(between(top, end, t), between(top, edge, t), along),
                                 between(between(top, end, next), between(top, edge, next), along)}), alpha(joint, .45), 1)(c);
            }
        })(picture);
    };
    side(foot - Point{half, 0}, 0xffb860, 0xa85a2c);
    side(foot + Point{half, 0}, 0xb8605a, 0x6a2c3c);
    painted(facet({top, between(top, foot - Point{half, 0}, .13), between(top, edge, .13), between(top, foot + Point{half, 0}, .13)}), 0xfff0a0)(picture);
}

void dunes(Layer& picture) {
    for (const auto& [y, height, width, crest, seed] : {std::tuple{364., 8., 240., 0xffdc98u, 5}, {396., 16., 330., 0xffc478u, 8},
            {452., 20., 420., 0xffb062u, 3}})
        ridge(picture, {.y = y, .height = height, .width = width, .crest = crest, .foot = 0xd87844, .fade = 84, .roughness = .03, .seed = seed});
    clipped(plate(0, 470, 960, 130), sand({.horizon = 380, .bottom = 620, .light = {0xffd890, .4}, .shade = {0x8a3c34, .4}, .size = 1, .seed = 3}))(picture);
}

void palm(Figure& p, Point foot, double high, double lean) {
    const Point top = foot + Point{lean, -high};
    p.add(matter::wood, strand({foot, foot + Point{lean * .2, -high * .5}, top}, high * .12, high * .06), 0xb87840);
    for (const double way : {-2.1, 2.1, -1.5, 1.5, -.9, .9, -.3, .4})
        greenLeaf(p, top, top + dial(way, high * .52), high * .08, {0x0c6a3c, 0x8ae05a}, way * high * .06);
    for (const double x : {-4., 3.}) p.add(matter::wax, disc(top + Point{x, 5}, high * .05), 0xd86a1c);
}

// A camel with a carpet on its back, on its way to the water.
void camel(Figure& p, Point foot, double size, std::uint32_t carpet) {
    const Hue coat{0xffe0a0, 0xe0a458, 0x9a5a2c};
    const auto at = [&](double x, double y) { return foot + Point{x, y} * size; };
    for (const double x : {-.5, -.3, .34, .54})
        p.add(matter::fur, strand({at(x, -.9), at(x + .04, -.5), at(x, 0)}, size * .2, size * .12), lit(at(x, -.6), size * .6, coat));
    p.add(matter::fur, strand({at(-.6, -1.1), at(-.76, -.9), at(-.74, -.6)}, size * .08, size * .05), coat.body);
    p.add(matter::fur, strand({at(.5, -1), at(.9, -.98), at(1, -1.36), at(1.02, -1.7)}, size * .34, size * .2), lit(at(.8, -1.3), size * .7, coat));
    p.add(matter::fur, blob({at(-.7, -1), at(-.42, -1.28), at(-.1, -1.7), at(.2, -1.66), at(.44, -1.26), at(.66, -1), at(.4, -.7), at(-.4, -.7)}),
          lit(at(-.1, -1.4), size * 1.1, coat));
    p.add(matter::fur, blob({at(.9, -1.86), at(1.1, -1.96), at(1.36, -1.8), at(1.5, -1.66), at(1.4, -1.52), at(1.1, -1.54)}),
          lit(at(1.1, -1.8), size * .5, coat));
    p.add(matter::fur, leaf(at(.98, -1.84), at(.86, -2.08), size * .07), coat.body);
    p.mark(disc(at(1.16, -1.78), size * .07), 0x1c0c0c);
    p.mark(drawn(curve({at(1.48, -1.62), at(1.34, -1.58), at(1.24, -1.64)}), 0x6a2c1c, size * .04));
    p.add(matter::cloth, blob({{at(-.3, -1.44), corner}, at(-.08, -1.72), at(.18, -1.7), {at(.36, -1.38), corner}, {at(.36, -.84), corner},
                                {at(-.34, -.84), corner}}), carpet, [&](cairo_t* c) {
        for (const double y : {-1.3, -1., -.9}) drawn(curve({at(-.4, y), at(.4, y)}), 0xffe080, size * .06)(c);
    });
}

// With a small lake under palms.
void oasis(Layer& picture, Point middle) {
    painted(oval(middle + Point{10, 14}, 124, 12), down(middle.y + 2, middle.y + 26, {0x5ae8e0, 0x1c8ac0}))(picture);
    painted(oval(middle + Point{0, 10}, 80, 3), {0xffffff, .5})(picture);
    Figure p(picture, {middle.x - 260, middle.y - 150, 520, 260});
    for (const auto& [x, y, high, lean] : {std::tuple{-112., 20., 60., -10.}, {-92., 26., 46., 12.}, {132., 18., 52., 12.}})
        palm(p, middle + Point{x, y}, high, lean);
    for (const auto& [x, y, size, carpet] : {std::tuple{-40., 42., 24., 0xe0304au}, {34., 52., 28., 0x1c6ae0u}}) camel(p, middle + Point{x, y}, size, carpet);
    p.outline({0x4a1c1c, .9}, 1);
    place(picture, p.canvas, 3);
}

}  // namespace desert

void lapisTemple(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return obeliskAvenue(picture, scene);
    sky(picture, {{0, 0x3a34b0}, {.26, 0xa050b0}, {.44, 0xff8a5a}, {.555, 0xffe080}, {1, 0x2a1430}}, {{480, 352}, 0xffa040, .7}, {.colour = 0xf0a0a0,
            .amount = .3, .stretch = 6, .lowest = 340, .seed = 8});
    glowSpot(picture, {430, 330}, 260, {0xff9a30, .7});
    painted(disc({430, 330}, 58), around({430, 320}, 62, {0xfffbd0, 0xffd060, 0xff8a30}))(picture);
    for (const auto& [x, half, high] : {std::tuple{470., 80., 66.}, {250., 150., 130.}, {700., 120., 104.}}) desert::pyramid(picture, {x, 362}, half, high);
    mist(picture, 320, 372, 0xffd890, .7);
    desert::dunes(picture);
    desert::oasis(picture, {570, 444});
    Figure p(picture, {-60, 60, 1080, 580});
    for (const double x : {14., 946.}) {  // columns in the shade, the last sun on one side
        const double sunny = x < 480 ? 1 : -1;
        p.add(matter::stone, plate(x - 27, 100, 54, 480), along({x + sunny * 27, 0}, {x - sunny * 27, 0}, {{0, 0xffe0a0}, {.3, 0xd88a4c}, {1, 0x6a2c3c}}));
    }
    place(picture, p.canvas, 6);
    shadedEdges(picture, 0x300c20, .4);
}

// As over the door of a temple: a sun between wings, on the bar's band of gold.
void wingedSun(cairo_t* c, Size bar) {
    const Point sun{bar.w / 2 + 50, 37};
    Figure p(c, Area{0, 0, bar.w, bar.h});
    constexpr std::uint32_t colours[] = {0xffffff, 0x14b4d8, 0xffffff, 0xe03c24};
    for (const double side : {-1., 1.}) {
        for (int row = 1; row >= 0; --row)
            for (int i = 25; i >= 0; --i) {
                const double t = i / 25., x = side * (20 + t * (row ? 268 : 190)), length = (row ? 25 : 15) * (1 - .45 * t);
                const Point root = sun + Point{x, -9 + 4 * t};
                const Colour colour = colours[(i + row) % 4];
                p.add(colour.b > .95 ? matter::forged(metal::gold, 1.6) : matter::enamel, leaf(root, root + Point{side * 17, length}, 5.6, side * 3), colour);
            }
        p.add(matter::cast(metal::gold), strand({sun + Point{side * 12, -9}, sun + Point{side * 150, -10}, sun + Point{side * 292, -3}}, 9, 3));
    }
    p.add(matter::forged(metal::gold, 3), disc(sun, 22));
    p.add(matter::gem, disc(sun, 16), around(sun - Point{5, 6}, 22, {0xffd0a0, 0xf0381c, 0x8a0c0c}));
    p.outline({0x040a2c, .95}, 1.1);
    place(c, p.canvas, 3);
}

}  // namespace art::hall
