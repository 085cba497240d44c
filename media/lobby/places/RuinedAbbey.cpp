#include "media/lobby/places/places.h"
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

// A wall broken off at its top, with windows that the fog shines through.
void ruin(Layer& picture, const char* outline, const std::vector<Area>& windows, Colour stone) {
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
        const double way = index * 2.3;
        p.add(bark, leaf(at, at + dial(way, width * 1.5), width * .2), 0x5a8a4a);
        ++index;
    }
}

}  // namespace

void ruinedAbbey(Layer& picture, Scene scene) {
    const Point moon{480, 150};
    sky(picture, {{0, 0x020806}, {.35, 0x0a2c1e}, {.62, 0x2c7a3c}, {1, 0x0a2414}}, {moon, 0xb8ff8a, .42},
        {.colour = 0x0c2018, .amount = .5, .stretch = 3.4, .lowest = 380, .seed = 41});
    fullMoon(picture, moon, 74, 0xf4ffd8, 0x8ac88a);
    ruin(picture,
         "300,440 | 300,250 | 330,232 340,250 | 372,214 | 388,196 | 402,232 470,216 | 500,246 560,222 | 574,196 | "
         "590,214 | 622,252 660,236 | 664,440 |",
         {{346, 430, 40, 130}, {616, 430, 40, 130}, {480, 440, 92, 190}}, 0x2a5a3c);
    mist(picture, 360, 500, 0x8aff6a, .55, 12);
    ruin(picture,
         "-20,90 | 40,70 66,96 | 110,60 | 140,34 | 168,64 | 196,110 226,104 | 232,190 262,214 | 270,560 | -20,560 |",
         {{60, 520, 62, 250}, {168, 520, 74, 300}}, 0x1c3c2c);
    ruin(picture,
         "980,130 | 930,96 902,118 | 872,66 | 846,50 | 820,96 790,90 | 772,176 740,190 | 722,270 694,300 | 690,560 | "
         "980,560 |",
         {{906, 520, 64, 230}, {796, 520, 74, 270}}, 0x1c3c2c);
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
    Dice dice(8);
    for (int i = 0; i < 7; ++i) {  // somebody looks out of the dark
        const Point at{dice.between(0, 1) < .5 ? dice.between(20, 230) : dice.between(730, 940),
                       dice.between(430, 600)};
        for (double side : {-7., 7.}) glowSpot(picture, at + Point{side, 0}, 6, {0xd8ff5a, .95});
    }
    motes(picture, 90, {0, 240}, {960, 620}, {0x8dff4a, 0xd8ff8a}, 4);
    settle(picture, scene, 0x070d09);
}

}  // namespace art
