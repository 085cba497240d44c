// The backgrounds: a study by lamplight, with a round gate to the mountains; a courtyard at dawn in free games; and a
// desk for the bonus.
#include "media/parts/Cats.h"
#include "media/parts/Cheering.h"
#include "media/parts/Dragons.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_quorravin/Ornaments.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

// Paints the view from far to near, so that each ridge covers the foot of the one behind it. Dawn
// and night share the same layout and differ in their colours and in the light, a sun or a moon.
static void peaks(Layer& scene, bool dawn) {
    const Colour haze = dawn ? 0xffd8b8 : 0x2c6c78, rock = dawn ? 0x4c6488 : 0x081c2c;
    sky(scene, dawn ? Tones{0x5878c0, 0xf0a8b0, 0xffe0a8, 0xffe0a8} : Tones{0x081428, 0x14405c, 0x2c7c80, 0x2c7c80},
        {{560, 220}, dawn ? 0xffd090u : 0x9affe0u, .6},
        {.colour = haze, .amount = .4, .stretch = 5, .lowest = 280});
    // Stands at the same point as the glow in the sky above, so move both together. In the study
    // it must show through the round gate: it lies about 120 from the gate's centre, and 120 + 40
    // is well within the opening of 203.
    dawn ? painted(disc({560, 220}, 44), 0xfff4d8)(scene) : fullMoon(scene, {560, 220}, 40);
    for (int i = 0; i < 3; i++) {
        // Nearer ridges take more of the rock colour, .35, .65 and .95, and start lower, at 290,
        // 336 and 382. Each has a fixed seed of its own, so their outlines differ from one another
        // but not between drawings.
        ridge(scene, {.y = 290. + i * 46, .height = 110. - i * 20, .width = 70, .crest = mix(haze, rock, .35 + i * .3), .foot = haze,
                      .fade = 150, .seed = 11 + i});
        mist(scene, 310. + i * 46, 400. + i * 46, haze, .5, i);
    }
}

static void silkLantern(Layer& scene, Point middle, double size) {
    // The glow goes straight onto the scene because its radius, size * 5, is larger than the
    // figure's area, which reaches only size * 2 to each side.
    glowSpot(scene, middle, size * 5, {0xff9a40, .45});
    // For size 30 at y 116 the area ends at y 206. The tassel starts at 143 and is 39 long, so it
    // ends at 182; a much longer one needs a larger area.
    Figure figure(scene, {middle.x - size * 2, 0, size * 4, middle.y + size * 3});
    figure.mark(drawn(curve({{middle.x, 0}, middle}), 0x200804, 2));
    tassel(figure, middle + Point{0, size * .9}, size * 1.3);
    figure.mark(painted(oval(middle, size, size * .88), around(middle, size * 1.1, {0xfff0b0, 0xff9a30, 0xe0281c, 0x8a0c14}),
                        drawn(together({oval(middle, size * .3, size * .88), oval(middle, size * .68, size * .88)}), {0x8a1408, .5}, 1.3)));
    for (double side : {-1., 1.}) figure.add(matter::cast(metal::gold), plate(middle.x - size * .4, middle.y + side * size * .86 - 4, size * .8, 8, 2));
    figure.canvas.put(scene);
}

// A shelf with a jade dragon and a golden cat.
static void curios(Figure& figure, double left) {
    figure.mark(plate(left, 190, 130, 390), around({left + 70, 330}, 240, {0xd07830, 0x6c2c18, 0x30100c}));
    for (const double y : {366., 556.}) figure.add(matter::lacquer(3), plate(left, y, 130, 12), down(y, y + 12, {0xe07850, 0x7a2c18}));
    for (const double x : {left - 6, left + 124}) figure.add(matter::lacquer(3), plate(x, 184, 12, 400), 0x7a2c18);
    figure.add(matter::lacquer(3), plate(left - 12, 178, 154, 14, 4), 0x8a3820);
    const auto at = [&](double x, double y) { return Point{left + x, y}; };
    figure.add(matter::wood, blob({{at(40, 366), corner}, at(50, 350), at(78, 345), at(106, 350), {at(114, 366), corner}}), 0x8a4020);
    pasted(figure, {130, 190}, at(66, 273), -1, [](Figure& dragon) {  // mirrored, so that the dragon looks at the reels
        skyDragon(dragon, {.hide = {0xc0ffd8, 0x28c080, 0x0c6048}, .flame = 0xf0a020, .tip = 0xfff0a0, .belly = 0xf0ffe0, .legs = false},
                  "44,56 26,92 58,122 70,148 34,158 24,130 46,108", 27, .44);
    });
    const Paint gold = around(at(62, 424), 74, {0xfff4a8, 0xffc030, 0xb86808});
    const Point head = at(74, 418);
    figure.add(matter::lacquered, blob({{at(42, 556), corner}, at(38, 464), at(58, 440), at(92, 440), at(110, 464), {at(106, 556), corner}}), gold);
    figure.add(matter::lacquered, together({strand({at(46, 460), at(32, 442), at(36, 410)}, 17, 15), disc(at(36, 406), 10)}), gold);
    laughingCat(figure, {.middle = head, .size = 32, .coat = {0xffe880, 0xf8b828}, .leftEar = 0xffc030, .rightEar = 0xffc030, .blissful = true});
    figure.add(matter::silk, wire({at(50, 446), at(74, 454), at(98, 446)}, 7), cinnabar);
    cashCoin(figure, at(76, 474), 17);
}

static void shelves(Figure& figure, double left) {
    figure.mark(plate(left, 190, 130, 390), 0x180604);
    // The parity of left decides which kind of row comes first. With left = -14 the rows at y 280
    // and 464 hold vases, and those at 372 and 556 hold scrolls. A negative odd number leaves -1,
    // which still counts as true.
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
    // The wall needs a layer of its own: the gate is cut out of it below, and the same cut in the
    // scene itself would remove the mountains as well.
    Layer wall = scene.blank();
    filled(around(gate, 620, {0xb06c34, 0x6a3018, 0x2c0e08}))(wall);
    for (int row = 0; row < 14; row++)
        for (double x = row % 2 * 22; x < 990; x += 44)
            drawn(together({plate(x - 14, row * 44. - 14, 28, 28), plate(x - 5, row * 44. - 5, 10, 10)}), {0x200804, .4}, 3)(wall);
    Layer hole = scene.blank();
    painted(disc(gate, 212), white)(hole);
    // DEST_OUT erases the wall where the hole is opaque. The cut has radius 212, between the 230
    // and 206 of the lacquer ring, which hides its edge.
    wall.merge(hole, CAIRO_OPERATOR_DEST_OUT);
    wall.put(scene);
    Figure figure(scene);
    figure.add(matter::lacquer(7), ring(gate, 230, 206), down(80, 540, rosewood));
    figure.add(matter::cast(metal::bronze), ring(gate, 209, 203));
    shelves(figure, -14);
    curios(figure, 844);
    tint(figure.canvas, filled({0x180608, .18}));  // darker, so that the numbers of the pay lines stand out
    place(scene, figure.canvas, 4);
    glowSpot(scene, {44, 330}, 160, {0xffa040, .7});
    // The man gets a figure of his own after the tint, so that he keeps his full colours, and
    // after the glow, so that it lies behind him.
    Figure master(scene);
    pasted(master, {300, 440}, {84, 372}, .84, compassMaker);
    place(scene, master.canvas, 4);
}

static void courtyard(Layer& scene) {
    Figure figure(scene);
    figure.add(matter::paper, plate(-10, 420, 980, 110), down(420, 530, {0xc8a8a8, 0xfff0e0, 0xe0c8c0}));
    for (double x = 0; x < 970; x += 15) figure.add(matter::porcelain, wire({{x, 402}, {x, 422}}, 12), 0x3c5468);
    figure.add(matter::stone, plate(-10, 520, 980, 60), 0x8a8088);
    // The fixed seed gives the same bamboo each time. All stems draw from one sequence, so an
    // extra call to random changes the stems that come after it.
    SeededRandom random(3);
    for (double x : {18., 52., 84., 880., 912., 944.}) {
        for (double y = 580 + random.between(0, 40); y > 0; y -= 70) {
            figure.add(matter::leaf, plate(x - 6, y - 69, 12, 68, 3), mix(0x2c8c48, 0x9ad058, random.between(0, .6)));
            for (int i = 0; i < 2; i++) greenLeaf(figure, {x, y - 68}, polar({x, y - 68}, random.between(-.3, pi + .3), 56), 5.5);
        }
    }
    place(scene, figure.canvas, 3);
}

// Builds the background on a layer and puts it onto under at the end. The mountains come first
// because the gate in the study shows them, and grade comes last so that it covers the lanterns
// and motes too.
void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    peaks(scene, freeGames);
    freeGames ? courtyard(scene) : studyWall(scene);
    for (double x : {46., 914.}) silkLantern(scene, {x, 116}, 30);
    motes(scene, 50, {0, 60}, {960, 520}, {0xffc878, 0x4ee4a6}, 3);
    grade(scene, .2, 1.05, freeGames ? .25 : .42);
    scene.put(under);
}

// A compass as wide as the desk: rings with marks and the signs of the eight directions around a jade disc with the
// needle.
static void greatCompass(cairo_t* c) {
    constexpr Point heart{0, 0};
    const Matter brass = matter::forged(metal::brass, 6);
    // Centred on the origin, so that turned and dial need no offset. The area reaches 450 each
    // way, 20 more than the brass disc. The name hides the function plate, hence art::plate below.
    Figure plate(c, Area{0, 0, 0, 0}.grown(450));
    const auto laid = [](const Shape& shape, double angle, double far) { return moved(turned(shape, {0, 0}, angle), dial(angle, far)); };
    plate.add(matter::forged(metal::brass, 12), disc(heart, 430));
    plate.add(matter::lacquer(7), disc(heart, 410), around({-160, -260}, 800, {0xc86840, 0x702818, 0x300c0c}), [&](cairo_t* c) {
        // The 120 marks are 3 degrees apart. One in five is longer and thicker, and these 24 fall
        // on the borders of the hour sectors below.
        for (int mark = 0; mark < 120; mark++)
            drawn(curve({dial(mark * pi / 60, 404), dial(mark * pi / 60, mark % 5 ? 392. : 380.)}), {0xffd890, .85}, mark % 5 ? 2. : 4.)(c);
        drawn(disc(heart, 372), {0xffd890, .8}, 3)(c);
        for (int hour = 0; hour < 24; hour++) {
            const double angle = (hour + .5) * pi / 12;
            drawn(curve({dial(hour * pi / 12, 306), dial(hour * pi / 12, 372)}), {0xffd890, .45}, 2)(c);
            // The strokes imitate writing, varied by remainders of hour. With hour 1 and stroke 1
            // the left end is -17 + 3 = -14 and the length is 34 - 18 = 16.
            for (int stroke = 0; stroke < 4; stroke++)
                painted(laid(art::plate(-17 + hour * stroke % 3 * 3, -2.4, 34 - hour * (stroke + 2) % 4 * 6, 4.8, 2), angle, 322. + stroke * 12),
                        {0xffe0a0, .8})(c);
            // Where hour divides by 3 the opacity is 0, so the upright stroke is not seen.
            painted(laid(art::plate(-2.4, -20, 4.8, 38, 2), angle, 340), {0xffe0a0, hour % 3 ? .8 : 0})(c);
        }
    });
    plate.add(brass, ring(heart, 306, 292));
    plate.add(matter::lacquer(6), ring(heart, 292, 160), around({-100, -180}, 520, {0x504858, 0x1c1420, 0x0c080c}));
    for (int sign = 0; sign < 8; sign++)
        for (int line = 0; line < 3; line++) {  // each line is whole or broken, so that the eight signs differ
            const double far = 190. + line * 29;
            const Shape bar = sign >> line & 1 ? art::plate(-44, -8, 88, 16, 3) : together({art::plate(-44, -8, 38, 16, 3), art::plate(6, -8, 38, 16, 3)});
            plate.add(matter::forged(metal::gold, 3), laid(bar, sign * pi / 4, far));
        }
    plate.add(brass, ring(heart, 168, 150));
    plate.add(matter::gem, disc(heart, 150), around({-40, -60}, 210, {0xe0fff0, 0x48d8a0, 0x0c6c50, 0x043828}));
    // Each half of the needle is two triangles that meet along its middle, one lighter and one
    // darker, so that it looks ridged. The tips, 138 out, stay on the jade disc of radius 150.
    for (const double side : {-1., 1.}) {
        plate.add(matter::chased(metal::silver, 4), facet({dial(.5, 138), dial(.5 + side * pi / 2, 17), heart}), side < 0 ? 0xff6050 : 0xd02028);
        plate.add(matter::chased(metal::silver, 4), facet({dial(.5 + pi, 138), dial(.5 + side * pi / 2, 17), heart}), side < 0 ? 0xffffff : 0xb8c8d8);
    }
    plate.add(matter::cast(metal::gold), disc(heart, 17));
    place(c, plate.canvas, 16);
}

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    // Dividing x by 220 but y by 7 stretches the noise about 31 times along x, which gives the
    // long grain of wood.
    perPixel(scene, [](double x, double y) { return toneAt(rosewood, .2 + .8 * fractalNoise(x / 220, y / 7, 4)); });
    placed(greatCompass, {480, 312}, 1, .6)(scene);
    Figure trays(scene);  // a tray for each envelope
    // The points mirror each other about x = 480, as 150 does 810. Each is the centre of its tray,
    // hence the offsets 124 / 2 = 62 and 92 / 2 = 46.
    for (const Point at : Line("150,347 330,253 630,253 810,347 250,490 404,437 556,437 710,490")) {
        trays.add(matter::forged(metal::gold, 5), plate(at.x - 62, at.y - 46, 124, 92, 12));
        trays.add(matter::lacquer(4), plate(at.x - 57, at.y - 41, 114, 82, 8), down(at.y - 46, at.y + 46, {0x0c5c48, 0x20a078}));
    }
    place(scene, trays.canvas, 5);
    // Other things that lie on the desk.
    for (const auto& [thing, at, wide] : {std::tuple{SymbolArt(bottleGourd), Point{812, 436}, 146.}, {SymbolArt(tiedCoins), Point{8, 454}, 128.}})
        placed([&](cairo_t* c) { symbolAt(c, thing, 0, {wide, wide * symbolHeight / symbolWidth}); }, at)(scene);
    // One lamp lights the desk.
    filled(around({330, 200}, 760, {{0, {0xffd890, .26}}, {.35, {0xffb060, 0}}, {1, {0x401018, .4}}}))(scene);
    grade(scene, .2, 1.05, .08);
    scene.put(under);
}

}  // namespace art::slot_quorravin
