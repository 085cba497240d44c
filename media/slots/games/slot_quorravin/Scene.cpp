// The lamp-lit study, and in free games the courtyard that its moon gate opens on, at dawn.
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_quorravin/Study.h"
#include "media/slots/games/slot_quorravin/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_quorravin {

static void peaks(Layer& scene, bool dawn) {
    const Colour haze = dawn ? 0xffd8b8 : 0x2c6c78, rock = dawn ? 0x4c6488 : 0x081c2c;
    sky(scene, dawn ? Tones{0x5878c0, 0xf0a8b0, 0xffe0a8, 0xffe0a8} : Tones{0x081428, 0x14405c, 0x2c7c80, 0x2c7c80},
        {{560, 220}, dawn ? 0xffd090u : 0x9affe0u, .6},
        {.colour = haze, .amount = .4, .stretch = 5, .lowest = 280});
    dawn ? painted(disc({560, 220}, 44), 0xfff4d8)(scene) : fullMoon(scene, {560, 220}, 40);
    for (int i = 0; i < 3; i++) {
        ridge(scene, {.y = 290. + i * 46, .height = 110. - i * 20, .width = 70, .crest = mix(haze, rock, .35 + i * .3), .foot = haze,
                      .fade = 150, .seed = 11 + i});
        mist(scene, 310. + i * 46, 400. + i * 46, haze, .5, i);
    }
}

static void silkLantern(Layer& scene, Point middle, double size) {
    glowSpot(scene, middle, size * 5, {0xff9a40, .45});
    Figure figure(scene, {middle.x - size * 2, 0, size * 4, middle.y + size * 3});
    figure.mark(drawn(curve({{middle.x, 0}, middle}), 0x200804, 2));
    tassel(figure, middle + Point{0, size * .9}, size * 1.3);
    figure.mark(painted(oval(middle, size, size * .88), around(middle, size * 1.1, {0xfff0b0, 0xff9a30, 0xe0281c, 0x8a0c14}),
                        drawn(together({oval(middle, size * .3, size * .88), oval(middle, size * .68, size * .88)}), {0x8a1408, .5}, 1.3)));
    for (double side : {-1., 1.}) figure.add(matter::cast(metal::gold), plate(middle.x - size * .4, middle.y + side * size * .86 - 4, size * .8, 8, 2));
    figure.canvas.put(scene);
}

static void shelves(Figure& figure, double left) {
    figure.mark(plate(left, 190, 130, 390), 0x180604);
    int number = int(left);
    for (double y = 280; y < 600; y += 92) {
        if (number++ % 2) {
            for (Point at : Line("26,-13 52,-13 78,-13 104,-13 39,-35 65,-35 91,-35"))
                figure.add(matter::paper, disc(at + Point{left, y}, 12), 0xf0d8a0,
                           all({drawn(disc(at + Point{left, y}, 8), 0xa07838, 1), painted(disc(at + Point{left, y}, 4), 0x8a1c14)}));
        } else {
            for (double x : {36., 92.})
                figure.add(matter::porcelain, moved(blob("-11,0 | -22,-26 -18,-46 -7,-55 -10,-68 | 10,-68 | 7,-55 18,-46 22,-26 11,0 |"), {left + x, y}),
                           x < 50 ? 0x78d8a8 : 0xf4f4ff, painted(cloudScroll({left + x, y - 30}, 16), x < 50 ? 0x1c7850 : 0x2448b8));
        }
        figure.add(matter::lacquer(3), plate(left, y, 130, 11), 0x8a3820);
    }
    for (double x : {left - 6, left + 124}) figure.add(matter::lacquer(3), plate(x, 184, 12, 400), 0x7a2c18);
    figure.add(matter::lacquer(3), plate(left - 12, 178, 154, 14, 4), 0x8a3820);
}

static void studyWall(Layer& scene) {
    const Point gate{480, 310};
    Layer wall = scene.blank();
    filled(around(gate, 620, {0xb06c34, 0x6a3018, 0x2c0e08}))(wall);
    for (int row = 0; row < 14; row++)
        for (double x = row % 2 * 22; x < 990; x += 44)
            drawn(together({plate(x - 14, row * 44. - 14, 28, 28), plate(x - 5, row * 44. - 5, 10, 10)}), {0x200804, .4}, 3)(wall);
    Layer hole = scene.blank();
    painted(disc(gate, 212), white)(hole);
    wall.merge(hole, CAIRO_OPERATOR_DEST_OUT);
    wall.put(scene);
    Figure figure(scene);
    figure.add(matter::lacquer(7), ring(gate, 230, 206), down(80, 540, rosewood));
    figure.add(matter::cast(metal::bronze), ring(gate, 209, 203));
    shelves(figure, -14);
    shelves(figure, 844);
    tint(figure.canvas, filled({0x180608, .3}));  // behind the lines' numbers
    place(scene, figure.canvas, 4);
}

static void courtyard(Layer& scene) {
    Figure figure(scene);
    figure.add(matter::paper, plate(-10, 420, 980, 110), down(420, 530, {0xc8a8a8, 0xfff0e0, 0xe0c8c0}));
    for (double x = 0; x < 970; x += 15) figure.add(matter::porcelain, wire({{x, 402}, {x, 422}}, 12), 0x3c5468);
    figure.add(matter::stone, plate(-10, 520, 980, 60), 0x8a8088);
    Dice random(3);
    for (double x : {18., 52., 84., 880., 912., 944.}) {
        for (double y = 580 + random.between(0, 40); y > 0; y -= 70) {
            figure.add(matter::leaf, plate(x - 6, y - 69, 12, 68, 3), mix(0x2c8c48, 0x9ad058, random.between(0, .6)));
            for (int i = 0; i < 2; i++) greenLeaf(figure, {x, y - 68}, polar({x, y - 68}, random.between(-.3, pi + .3), 56), 5.5);
        }
    }
    place(scene, figure.canvas, 3);
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    peaks(scene, freeGames);
    freeGames ? courtyard(scene) : studyWall(scene);
    for (double x : {46., 914.}) silkLantern(scene, {x, 116}, 30);
    motes(scene, 50, {0, 60}, {960, 520}, {0xffc878, 0x4ee4a6}, 3);
    grade(scene, .2, 1.05, freeGames ? .25 : .42);
    scene.put(under);
}

// Brushed in ink that thins towards the foot.
static void inkPeak(cairo_t* c, Point foot, double wide, double high) {
    const auto at = [&](double x, double y) { return foot + Point{x * wide, -y * high}; };
    painted(blob({{at(-1, 0), corner}, at(-.62, .34), at(-.4, .72), at(-.12, 1), at(.14, .86), at(.34, .5), at(.66, .3), {at(1, 0), corner}}),
            down(foot.y - high, foot.y, {{0, {0x0c4c48, .95}}, {.45, {0x1c8468, .6}}, {1, {0x2c9070, 0}}}))(c);
    for (const double x : {-.3, -.02, .2})
        drawn(curve({at(x, .8 - std::abs(x)), at(x - .1, .5), at(x - .06, .24)}), {0x102c28, .28}, 2.2)(c);
}

static void pagoda(cairo_t* c, Point foot) {
    for (int floor = 0; floor < 4; floor++) {
        const double y = foot.y - floor * 17, wide = 19 - floor * 3;
        painted(plate(foot.x - wide * .6, y - 13, wide * 1.2, 13), {0xc83018, .9})(c);
        painted(blob({{{foot.x - wide - 5, y - 10}, corner}, {foot.x, y - 17}, {{foot.x + wide + 5, y - 10}, corner}, {foot.x, y - 12}}), {0x183830, .8})(c);
    }
    drawn(curve({{foot.x, foot.y - 66}, {foot.x, foot.y - 82}}), {0x183830, .8}, 2)(c);
}

// Mountains, a river, and in cinnabar the dragon's vein that runs from envelope to envelope.
static void land(cairo_t* c) {
    for (const auto& [foot, wide, high] : {std::tuple{Point{128, 296}, 72., 128.}, {Point{214, 300}, 84., 96.}, {Point{836, 296}, 78., 136.},
                                           {Point{744, 300}, 80., 92.}, {Point{92, 540}, 60., 90.}, {Point{872, 544}, 66., 104.}})
        inkPeak(c, foot, wide, high);
    const Line river{{50, 404}, {190, 396}, {300, 352}, {420, 372}, {540, 356}, {664, 346}, {780, 402}, {912, 394}};
    drawn(curve(river), {0x1c9cc8, .5}, 34)(c);
    for (const double shift : {-9., 0., 9.}) drawn(moved(curve(river), {0, shift}), {0xf0fcff, .7}, 2)(c);
    pagoda(c, {240, 352});
    pagoda(c, {720, 350});
    const Line vein = placesAlong({{150, 330}, {250, 474}, {404, 420}, {480, 236}, {556, 420}, {710, 474}, {810, 330}}, 13);
    for (const Point at : vein) painted(disc(at, 4), {0xe01c10, .95})(c);
}

// From above: a chart on the desk, and the great compass that points to the luck in it.
void surveyorsDesk(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    perPixel(scene, [](double x, double y) { return toneAt(rosewood, .2 + .8 * fractalNoise(x / 220, y / 7, 4)); });
    Figure figure(scene);
    figure.add(matter::paper, plate(46, 118, 868, 434), around({480, 300}, 520, {0xffeab0, 0xf0b860, 0xb06c28}), [](cairo_t* c) {
        for (double radius = 150; radius < 560; radius += 62) drawn(disc({480, 240}, radius), {0x8a3c14, .3}, 1.4)(c);
        for (int i = 0; i < 24; i++) drawn(curve({{480, 240}, polar({480, 240}, i * pi / 12, 600)}), {0x8a3c14, .2}, 1)(c);
        for (Point at : Line("130,180 830,180 110,510 850,510 480,526")) painted(cloudScroll(at, 42), {0x1c7858, .4})(c);
        land(c);
    });
    for (double x : {30., 908.}) {
        figure.add(matter::gem, plate(x + 3, 96, 16, 478, 8), 0x38c888);
        figure.add(matter::silk, plate(x - 3, 112, 28, 446, 4), cinnabar * .8);
    }
    compass(figure, {480, 236}, 84, .5);
    place(scene, figure.canvas, 4);
    // What else lies on the desk, over the chart's corners.
    for (const auto& [thing, at, wide] : {std::tuple{SymbolArt(bottleGourd), Point{812, 436}, 146.}, {SymbolArt(tiedCoins), Point{8, 454}, 128.}})
        placed([&](cairo_t* c) { symbolAt(c, thing, 0, {wide, wide * symbolHeight / symbolWidth}); }, at)(scene);
    glowSpot(scene, {480, 236}, 190, {0x4ee4a6, .2});
    glowSpot(scene, {120, 150}, 420, {0xffb850, .4});  // the desk lamp's
    grade(scene, .2, 1.05, .45);
    scene.put(under);
}

}  // namespace art::slot_quorravin
