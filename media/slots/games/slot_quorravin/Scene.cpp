// The lamp-lit study, and in free games the courtyard that its moon gate opens on, at dawn.
#include "media/parts/Cheering.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_quorravin/Study.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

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

// What a surveyor of fortune keeps within reach.
static void curios(Figure& figure, double left) {
    figure.mark(plate(left, 190, 130, 390), 0x180604);
    const auto put = [&](const Shape& shape, double y) { return moved(shape, {left + 84, y}); };
    figure.add(matter::gem, put(together({strand("-24,-6 -8,-24 8,-8 24,-26", 8, 14), oval({28, -32}, 11, 8), leaf({24, -38}, {12, -54}, 3), leaf({30, -39}, {28, -56}, 3)}), 280), 0x30d890);  // a dragon
    figure.mark(put(disc({31, -34}, 2), 280), 0x180404);
    figure.add(matter::cast(metal::gold), put(together({plate(-16, -6, 32, 6, 2), wire("0,-6 0,-14", 4), ring({0, -36}, 26, 23)}), 372));
    figure.add(matter::enamel, put(disc({0, -36}, 21), 372), around({left + 78, 328}, 28, {0x80e8ff, 0x2878c8, 0x103c70}),
               painted(put(together({oval({-7, -40}, 9, 6, .3), oval({9, -28}, 7, 9)}), 372), 0x48b050));
    figure.add(matter::fur, put(blob("-30,0 | -32,-16 -14,-26 12,-26 30,-14 30,0 |"), 464), 0xf09840, drawn(put(rungs("-20,-12 26,-12", 30, 26, 6), 464), 0xb85818, 3));  // a cat
    figure.add(matter::fur, put(together({disc({-20, -16}, 14), leaf({-28, -24}, {-32, -38}, 5), leaf({-14, -27}, {-12, -40}, 5)}), 464), 0xf8a850);
    figure.mark(drawn(put(together({curve("-27,-16 -24,-13 -21,-16"), curve("-17,-16 -14,-13 -11,-16")}), 464), 0x4c1c08, 1.8));
    for (const auto& [x, length, colour] : {std::tuple{-26., 60., 0xf0d8a0u}, {-8., 44., 0xd83828u}, {10., 66., 0xf0d8a0u}, {28., 52., 0x289868u}})
        figure.add(matter::paper, put(plate(x - 7, -length, 14, length, 5), 556), colour,
                   drawn(put(curve({{x - 8, -length * .5}, {x + 8, -length * .5}}), 556), 0x8a1c14, 4));
    for (double y = 280; y < 600; y += 92) figure.add(matter::lacquer(3), plate(left, y, 130, 11), down(y, y + 11, {0xe07850, 0x7a2c18}));
    for (double x : {left - 6, left + 124}) figure.add(matter::lacquer(3), plate(x, 184, 12, 400), 0x7a2c18);
    figure.add(matter::lacquer(3), plate(left - 12, 178, 154, 14, 4), 0x8a3820);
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
    curios(figure, 844);
    tint(figure.canvas, filled({0x180608, .18}));  // behind the lines' numbers
    place(scene, figure.canvas, 4);
    // The old compass maker at his bench, by his own lamp.
    glowSpot(scene, {34, 330}, 150, {0xffa040, .7});
    placed(cheering(compassMaker, 0x1c0804), {-4, 262}, .4)(scene);
    Figure bench(scene);
    bench.add(matter::lacquer(4), plate(-10, 372, 124, 14, 3), 0xc86840);
    bench.add(matter::lacquer(3), plate(-10, 384, 124, 200), down(384, 580, {0x8a3820, 0x2c0c08}));
    compass(bench, {66, 356}, 16, 1);
    compass(bench, {12, 364}, 9, 2.4);
    bench.add(matter::cast(metal::brass), wire("40,372 46,352", 3));
    place(scene, bench.canvas, 3);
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

static void junk(cairo_t* c, Point keel, double size) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), keel); };
    painted(put(blob("-1.1,-.3 | 1.1,-.4 | .8,.05 0,.14 -.8,.05")), {0x8c3c14, .95})(c);
    for (const auto& [x, high, wide] : {std::tuple{-.45, 1.2, .42}, {.35, 1.5, .55}})
        painted(put(blob({{x - wide * .5, -.36, corner}, {x - wide * .7, -high * .7}, {x, -high, corner}, {x + wide * .6, -high * .7},
                          {x + wide * .5, -.36, corner}})), {0xd83818, .95}, [&, x = x, high = high, wide = wide](cairo_t* c) {
            for (double y = .5; y < high; y += .24) drawn(put(curve({{x - wide, -y}, {x + wide, -y - .06}})), {0x701408, .7}, size * .05)(c);
        })(c);
}

// It lives in the clouds over the mountains.
static void cloudDragon(cairo_t* c, Point at) {
    const Line spine{at + Point{-96, 10}, at + Point{-60, -16}, at + Point{-24, 12}, at + Point{14, -14}, at + Point{50, 8}, at + Point{78, -12}};
    for (const Point back : placesAlong(spine, 9)) painted(leaf(back, back - Point{-3, 17}, 4), {0xd83818, .9})(c);
    painted(strand(spine, 5, 20), {0x18785c, .95}, drawn(rungs(spine, 8, 22, 20), {0xe8f0b0, .5}, 1.4))(c);
    const Point head = at + Point{88, -14};
    painted(together({oval(head, 16, 11, .1), oval(head + Point{14, 3}, 10, 6)}), {0x18785c, 1})(c);
    drawn(together({curve({head + Point{-6, -8}, head + Point{-16, -26}, head + Point{-8, -30}}),
                    curve({head + Point{0, -9}, head + Point{-4, -26}, head + Point{6, -32}}),
                    curve({head + Point{20, 2}, head + Point{34, -8}, head + Point{40, -2}}),
                    curve({head + Point{20, 6}, head + Point{34, 12}, head + Point{42, 6}})}), {0xd89820, 1}, 2.6)(c);
    painted(disc(head + Point{3, -4}, 3.4), white)(c);
    painted(disc(head + Point{4, -4}, 1.7), 0x200808)(c);
    for (const double x : {-70., -10., 40.}) painted(moved(scaled(cloudScroll({0, 0}, 30), {0, 0}, 1, .8), at + Point{x, 22}), {0xfff4d8, .9})(c);
}

// What lies around each envelope, so that no two have the same neighbourhood.
static void landmark(cairo_t* c, Point foot, int kind) {
    const auto put = [&](const Shape& shape) { return moved(shape, foot); };
    const Colour ink{0x183830, .9}, red{0xc83018, .95}, green{0x1c8458, .9};
    switch (kind) {
        case 0: return pagoda(c, foot);
        case 1:  // a bridge
            drawn(put(curve("-44,0 -20,-22 20,-22 44,0")), red, 7)(c);
            for (const double x : {-30., -10., 10., 30.}) drawn(put(curve({{x, -18 + std::abs(x) * .3}, {x, -32 + std::abs(x) * .3}})), red, 3)(c);
            return drawn(put(curve("-44,-12 -20,-34 20,-34 44,-12")), ink, 2.4)(c);
        case 2:  // bamboo
            for (int i = 0; i < 6; i++) {
                const double x = -30 + i * 12., high = 46 + i * 7 % 18;
                drawn(put(curve({{x, 0}, {x + 4, -high}})), green, 4)(c);
                for (const double side : {-1., 1.}) painted(put(leaf({x + 4, -high + 6}, {x + 4 + side * 16, -high + 14}, 3)), green)(c);
            }
            return;
        case 3:  // a cave with a light in it
            painted(put(blob("-44,0 | -34,-34 -8,-50 22,-42 42,0 |")), {0x5c7468, .9})(c);
            painted(put(blob("-16,0 | -14,-20 2,-28 16,-18 16,0 |")), around(foot - Point{0, 6}, 24, {0xffe070, 0x4c1c10}))(c);
            return;
        case 4:  // a waterfall
            painted(put(blob("-36,0 | -28,-48 0,-58 28,-44 38,0 |")), {0x3c7c68, .9})(c);
            painted(put(blob("-7,-50 | 7,-50 | 12,2 | -12,2 |")), {0xd8f8ff, .95})(c);
            return drawn(put(curve("-16,2 0,8 16,2")), {0x3898c0, .9}, 3)(c);
        case 5:  // a gate
            for (const double x : {-26., 26.}) painted(put(plate(x - 4, -44, 8, 44)), red)(c);
            painted(put(blob("-42,-54 | 0,-48 42,-54 | 36,-40 -36,-40 |")), ink)(c);
            return painted(put(plate(-30, -34, 60, 6)), red)(c);
        case 6:  // pines
            for (const auto& [x, size] : {std::pair{-20., 1.}, {14., 1.3}})
                for (int tier = 0; tier < 3; tier++) painted(put(facet({{x - 18 * size + tier * 4, -tier * 15 * size},
                        {x + 18 * size - tier * 4, -tier * 15 * size}, {x, -26 * size - tier * 15 * size}})), green)(c);
            return;
        default:  // a village
            for (const auto& [x, y] : {std::pair{-26., -8.}, {20., -10.}, {-2., 0.}}) {
                painted(put(plate(x - 12, y - 16, 24, 16)), {0xfff0d0, .95})(c);
                painted(put(facet({{x - 18, y - 15}, {x + 18, y - 15}, {x, y - 30}})), red)(c);
            }
    }
}

// An old map: one river from the mountains to the harbour, and roads between the envelopes.
static void land(cairo_t* c) {
    for (const auto& [foot, wide, high] : {std::tuple{Point{110, 258}, 62., 92.}, {Point{190, 250}, 78., 118.}, {Point{270, 240}, 54., 74.},
                                           {Point{880, 300}, 40., 58.}, {Point{92, 530}, 44., 54.}})
        inkPeak(c, foot, wide, high);
    const Line river{{212, 236}, {250, 300}, {180, 370}, {320, 400}, {470, 360}, {620, 392}, {690, 380}, {800, 430}, {920, 500}};
    for (const auto& [width, colour] : {std::pair{34., Colour(0x8c5c20, .35)}, {28., Colour(0x30a0c8, .85)}, {14., Colour(0x78d0e8, .7)}})
        painted(strand(river, width * .15, width * 1.3), colour)(c);
    painted(blob("760,440 840,420 930,440 930,570 820,570 770,510"), {0x30a0c8, .7})(c);
    for (int i = 0; i < 9; i++) drawn(moved(curve("-9,0 0,-4 9,0"), {790. + i % 3 * 46, 470. + i / 3 * 30}), {0xe0f8ff, .8}, 2)(c);
    junk(c, {876, 470}, 24);
    cloudDragon(c, {760, 160});
    const Point envelopes[] = {{163, 341}, {333, 254}, {624, 254}, {797, 341}, {248, 485}, {400, 434}, {567, 434}, {709, 479}};
    for (int i = 0; i < 8; i++) landmark(c, envelopes[i] + Point{i % 2 ? 62. : -62., -22}, i);
    for (const Line& road : {Line("163,341 240,290 333,254"), Line("333,254 480,240 624,254"), Line("624,254 720,300 797,341"), Line("163,341 190,420 248,485"),
                             Line("248,485 330,470 400,434"), Line("400,434 484,450 567,434"), Line("567,434 640,470 709,479")})
        for (const Point at : placesAlong(road, 15)) painted(disc(at, 3), {0xc02818, .75})(c);
}

// From above: a chart on the desk, and the great compass that points to the luck in it.
void surveyorsDesk(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    perPixel(scene, [](double x, double y) { return toneAt(rosewood, .2 + .8 * fractalNoise(x / 220, y / 7, 4)); });
    Figure figure(scene);
    figure.add(matter::paper, plate(46, 118, 868, 434), around({480, 300}, 520, {0xffeab0, 0xf0b860, 0xb06c28}), [](cairo_t* c) {
        for (double radius = 150; radius < 560; radius += 62) drawn(disc({480, 240}, radius), {0x8a3c14, .3}, 1.4)(c);
        for (int i = 0; i < 24; i++) drawn(curve({{480, 240}, polar({480, 240}, i * pi / 12, 600)}), {0x8a3c14, .2}, 1)(c);
        land(c);
        filled({0xe09848, .4})(c);  // old ink, so that the envelopes are the only red
        filled(around({330, 220}, 640, {{0, {0xfff4c8, .4}}, {.45, {0xffd890, 0}}, {1, {0x401408, .72}}}))(c);
        for (const double x : {256., 480., 704.}) drawn(curve({{x, 118}, {x + 3, 552}}), {0x7c3c10, .28}, 5)(c);  // it has been folded
        Dice burnt(5);
        for (int i = 0; i < 60; i++) {
            const double x = burnt.between(46, 914);
            painted(disc({x, i % 2 ? 552. : 118.}, burnt.between(4, 13)), {0x40180c, .5})(c);
        }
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
