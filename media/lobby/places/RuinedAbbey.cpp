#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

Shape pointedArch(double x, double foot, double width, double height) {
    const double left = x - width / 2, right = x + width / 2, shoulder = foot - height * .55;
    return {[=](cairo_t* c) {
        cairo_move_to(c, left, foot);
        cairo_line_to(c, left, shoulder);
        cairo_curve_to(c, left, shoulder - height * .2, x - width * .2, foot - height * .92, x, foot - height);
        cairo_curve_to(c, x + width * .2, foot - height * .92, right, shoulder - height * .2, right, shoulder);
        cairo_line_to(c, right, foot);
        cairo_close_path(c);
    }};
}

// A wall that is broken off at its top, with windows through which fog shines.
void ruin(Layer& picture, const char* outline, const std::vector<Area>& windows, Colour stone) {
    for (const Area& w : windows)  // the glow of the fog behind the wall
        painted(pointedArch(w.x, w.y, w.w, w.h), down(w.y - w.h, w.y, {0x2c8a3a, 0xa8f05a, 0xfff8a0}))(picture);
    Layer wall(picture, {0, 0, 960, 640});
    painted(blob(outline), down(100, 560, {{0, stone}, {1, stone * .4}}), ashlar({-20, 0, 1000, 640}, 46, int(windows.size())))(wall);
    carve(wall, {.width = 44,
                 .ledge = 30,
                 .light = mix(stone, 0xb8ffb0, .2),
                 .shade = stone * .5,
                 .strength = .28,
                 .seed = int(windows.size())});
    cairo_set_operator(wall, CAIRO_OPERATOR_CLEAR);
    for (const Area& w : windows) painted(pointedArch(w.x, w.y, w.w, w.h), black)(wall);
    cairo_set_operator(wall, CAIRO_OPERATOR_OVER);
    Figure tracery(wall, extentOf(wall));
    Matter hewnStone = matter::stone;
    hewnStone.edge = 1.2;
    for (const Area& w : windows) {
        const Paint hewn = mix(stone, 0xd0ffc0, .12);
        const double thick = w.w * .11;
        for (const double side : {-.25, .25}) tracery.add(hewnStone, drawn(pointedArch(w.x + side * w.w, w.y, w.w * .5, w.h * .66), hewn, thick * .6));
        tracery.add(hewnStone, drawn(disc({w.x, w.y - w.h * .7}, w.w * .19), hewn, thick * .6));
        tracery.add(hewnStone, drawn(pointedArch(w.x, w.y, w.w, w.h), hewn, thick));
        tracery.add(hewnStone, plate(w.x - w.w * .62, w.y - 2, w.w * 1.24, thick * 1.1, 2), hewn);
    }
    tracery.canvas.put(wall);
    // The lower part of the wall disappears in fog.
    fade(wall, painted(plate(-20, 0, 1000, 640), down(450, 552, {{0, white}, {1, {0xffffff, 0}}})));
    shadow(picture, wall, {0x020804, .8}, {0, 0}, 14);
    wall.put(picture);
}

void bat(cairo_t* c, Point at, double size, double turn) {
    const Shape wings = blob(
        "0,-3 | 3,-7 4,-3 | 14,-9 30,-4 | 24,-1 22,5 | 17,0 12,6 | 7,3 0,10 | -7,3 -12,6 | -17,0 -22,5 | "
        "-24,-1 -30,-4 | -14,-9 -4,-3 | -3,-7 0,-3 |");
    placed(painted(turned(wings, {0, 0}, turn), 0x04080a), at, size)(c);
}

void thorns(Figure& p, const Line& stem, double width) {
    const Matter bark{.depth = .8, .ambient = .6, .diffuse = .6, .gloss = .15, .rim = 1.2};
    p.add(bark, strand(stem, width, width * .3), 0x2a4a34);
    int index = 0;
    for (Point at : placesAlong(stem, width * 2.1)) {
        const double angle = index * 2.3;
        p.add(bark, leaf(at, at + dial(angle, width * 1.5), width * .2), 0x5a8a4a);
        ++index;
    }
}

// A lantern cut out of a pumpkin. `grimace` selects one of five faces.
void lantern(Figure& p, Point at, double size, int grimace) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    p.add(matter::wood, laid(strand("0,-.7 .04,-1 .24,-1.18", .3, .16)), 0x4a8a2c);
    for (const double x : {-.62, .62, -.34, .34, 0.})
        p.add(matter::lacquered, laid(oval({x, 0}, .5, .82 - .1 * std::abs(x))), around(at - Point{size * .4, size * .6}, size * 2,
                                                                                        {0xffc04a, 0xff7a14, 0xa8300c}));
    const Shape faces[] = {
        together({facet("-.66,-.04 -.42,-.42 -.2,-.06"), facet(".66,-.04 .42,-.42 .2,-.06"),
                  blob("-.76,.14 | -.4,.3 0,.34 .4,.3 .76,.14 | .5,.56 .2,.64 | .2,.5 | .02,.5 | .02,.66 -.3,.62 -.5,.54 |")}),
        together({facet("-.62,-.2 -.2,-.28 -.24,-.14 -.6,-.06"), disc({.42, -.2}, .19), blob("-.3,.22 | 0,.12 .5,.1 | .44,.5 .1,.62 -.2,.5")}),
        together({facet("-.74,-.44 -.16,-.16 -.5,.02"), facet(".74,-.44 .16,-.16 .5,.02"),
                  facet("-.7,.2 -.46,.36 -.24,.2 0,.36 .24,.2 .46,.36 .7,.2 .56,.58 .3,.44 .1,.62 -.1,.44 -.34,.6 -.56,.5")}),
        together({oval({-.38, -.2}, .2, .27), oval({.38, -.2}, .2, .27), oval({0, .34}, .2, .26)}),
        together({arc({-.4, -.1}, .24, pi, 2 * pi), arc({.4, -.1}, .24, pi, 2 * pi), blob("-.7,.1 | 0,.28 .7,.1 | .56,.5 0,.7 -.56,.5")})};
    const Shape& face = faces[grimace];
    p.mark(drawn(laid(face), 0x7a200c, size * .1));
    p.mark(laid(face), around(at + Point{0, size * .2}, size * .95, {0xffffff, 0xfffba0, 0xffe040}));
    p.lamp(at + Point{0, size * .2}, size * 1.3, {0xffb84a, .4});
}

// A path of stones, and a hand that reaches out of the ground.
void graveyard(Layer& picture) {
    for (int i = 0; i < 11; ++i) {
        const double t = i / 10., size = 9 + t * 26;
        painted(oval({lerp(520, 640, t) + 34 * std::sin(i * 1.3), lerp(470, 640, t)}, size * 1.6, size * .5),
                around({0, 0}, 2000, {0x8ab0a0, 0x4a7a6a}))(picture);
    }
    Figure p(picture, Area{0, 380, 960, 260});
    const Point wrist{690, 636};
    p.add(matter::porcelain, strand({wrist + Point{4, 20}, wrist - Point{0, 20}}, 15, 13), 0xe8f0d8);
    p.add(matter::porcelain, oval(wrist - Point{0, 30}, 15, 13), 0xe8f0d8);
    for (const double angle : {-1.1, -.5, -.1, .3, .8}) {
        const Point knuckle = wrist - Point{0, 32} + dial(angle, 20), tip = knuckle + dial(angle + .3, 17);
        p.add(matter::porcelain, strand({wrist - Point{0, 32} + dial(angle, 9), knuckle}, 7, 7), 0xf4f8e8);
        p.add(matter::porcelain, strand({knuckle, tip}, 7, 4), 0xf4f8e8);
    }
    p.outline({0x0c0820, .9}, 1.2);
    p.canvas.put(picture);
}

void gravestone(Figure& p, Point foot, double size) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    const Paint stone = down(foot.y - size * 2, foot.y, {0xa8c0c8, 0x5a7a8a, 0x24384a});
    p.add(matter::stone, laid(plate(-.95, -.3, 1.9, .34, .06)), stone);
    p.add(matter::stone, laid(blob("-.72,-.28 | -.74,-1.2 -.6,-1.7 0,-1.96 .6,-1.7 .74,-1.2 .72,-.28 |")), stone);
    p.mark(laid(crescent({0, -1.1}, .36, .6, .34)), 0x1c3040);
}

}  // namespace

void ruinedAbbey(Layer& picture, Scene scene) {
    constexpr Point moon{480, 150};
    sky(picture, {{0, 0x1c1048}, {.3, 0x2a3a7a}, {.56, 0x3ac87a}, {1, 0x0a3424}}, {moon, 0xd0ffa0, .6},
        {.colour = 0x0c2018, .amount = .5, .stretch = 3.4, .lowest = 380, .seed = 41});
    fullMoon(picture, moon, 84, 0xfffff0, 0xb8e0a0);
    ruin(picture,
         "236,440 | 236,262 | 270,238 300,256 | 330,232 340,250 | 372,214 | 388,196 | 402,232 470,216 | 500,246 560,222 | 574,196 | "
         "590,214 | 622,252 660,236 | 694,254 724,240 | 724,440 |",
         {{346, 430, 40, 130}, {616, 430, 40, 130}, {480, 440, 92, 190}}, 0x3c7a70);
    mist(picture, 360, 500, 0x8aff6a, .55, 12);
    ruin(picture,
         "-20,90 | 40,70 66,96 | 110,60 | 140,34 | 168,64 | 196,110 226,104 | 232,190 262,214 "
         "| 264,376 | 278,376 | 278,408 | 262,408 | 262,438 | 286,438 | 286,470 | 304,470 | 304,560 | -20,560 |",
         {{60, 520, 62, 250}, {168, 520, 74, 300}}, 0x34506c);
    ruin(picture,
         "980,130 | 930,96 902,118 | 872,66 | 846,50 | 820,96 790,90 | 772,176 740,190 | 722,270 694,300 "
         "| 696,376 | 680,376 | 680,404 | 698,404 | 698,436 | 674,436 | 674,470 | 656,470 | 656,560 | 980,560 |",
         {{906, 520, 64, 230}, {796, 520, 74, 270}}, 0x34506c);
    mist(picture, 440, 620, 0x8dff4a, .62, 5);
    for (const auto& [x, y, size, turn] : {std::tuple{402., 96., .8, -.2},
                                           {566., 80., 1.1, .25},
                                           {330., 160., .5, .1},
                                           {640., 150., .6, -.1},
                                           {520., 46., .5, 0.}})
        bat(picture, {x, y}, size, turn);

    Figure p(picture, {0, 0, 960, 640});
    for (const char* stem : {"-20,600 60,520 150,560 220,500 250,410", "-20,470 40,500 70,580 170,610 300,590 340,640",
                             "-10,640 90,600 130,500 80,420 100,350"}) {
        thorns(p, stem, 15);
        thorns(p, mirrored(Line(stem), 480), 15);
    }
    shadow(picture, p.canvas, {0x8dff4a, .35}, {0, 0}, 8);
    place(picture, p.canvas, 5);
    grass(picture, {.blades = 1400, .y = 646, .rise = 60, .shortest = 14, .longest = 40, .tip = 0x7ae05a, .foot = 0x0c3420});
    graveyard(picture);
    Figure foreground(picture, {-40, 0, 1040, 700});
    const bool loading = scene == Scene::loading;
    gravestone(foreground, {loading ? 98. : 126., 576}, 92);
    for (const auto& [x, y, size, grimace] : {std::tuple{770., 530., 44., 1}, {900., 530., 52., 3}, {836., 586., 66., 0},
                                              {46., 598., 42., 2}, {216., 608., 34., 4}})
        lantern(foreground, {x, y}, size, grimace);
    foreground.outline({0x0c0820, .9}, 1.4);
    place(picture, foreground.canvas, 7);
    motes(picture, 90, {0, 240}, {960, 620}, {0x8dff4a, 0xd8ff8a}, 4);
    finishPlace(picture, scene, 0x070d09);
    putHero(picture, greeter::blackKitten, {842, 536}, loading ? .94 : 1.1, 0x0c0820, {0xffc060, .8});
    putHero(picture, greeter::ghost, {loading ? 866. : 826., 300}, loading ? 1.1 : 1.4, 0x0c2830, {0xb0ffd0, .8});
    // The owl flies where it doesn't cover the brand's name.
    putHero(picture, greeter::witchOwl, loading ? Point{108, 394} : Point{138, 384}, loading ? .58 : .8, 0x0c0820, {0xa0ff70, .6});
}

}  // namespace art
