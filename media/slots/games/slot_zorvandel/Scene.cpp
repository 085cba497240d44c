// The steep village street, the finish line in confetti, and the pits.
#include "media/paint/Text.h"
#include "media/paint/Typeface.h"
#include "media/parts/Cheering.h"
#include "media/parts/Faces.h"
#include "media/parts/Ground.h"
#include "media/parts/Hair.h"
#include "media/parts/Limbs.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_zorvandel {

static Colour festive(int number) {
    constexpr std::uint32_t colours[] = {0xf03428, 0xffd020, 0x28a0f8, 0x48e068, 0xffffff};
    return colours[number % 5];
}

static void bunting(Figure& figure, const Line& line) {
    figure.mark(drawn(curve(line), 0x3c2c28, 1.6));
    int number = 0;
    for (const Point at : placesAlong(line, 27))
        figure.add(matter::cloth, facet({at + Point{-10, 0}, at + Point{10, 0}, at + Point{0, 24}}), festive(number++));
}

static void window(Figure& figure, const std::function<Shape(const Shape&)>& at, Point corner, double size) {
    const auto [x, y] = corner;
    for (const double shutter : {x - 10, x + 21})
        figure.add(matter::wood, at(plate(shutter, y - 1, 10, 30, 1)), 0x38806c,
                   drawn(at(rungs({{shutter + 5, y}, {shutter + 5, y + 28}}, 10, 10, 7, 0)), {0x10302c, .7}, size));
    figure.add(matter::enamel, at(plate(x, y, 22, 28, 2)), 0x3c6890, all({painted(at(facet({{x, y}, {x + 22, y}, {x, y + 22}})), {0xd8f4ff, .6}),
                                                                         drawn(at(together({plate(x, y, 22, 28),
                                                                             curve({{x + 11, y}, {x + 11, y + 28}}),
                                                                             curve({{x, y + 12}, {x + 22, y + 12}})})), 0xfffaf0, 2.4 * size)}));
    for (int i = 0; i < 7; i++) figure.mark(at(disc({x - 2 + i * 4.4, y + 26 + i % 2 * 2}, 3.6)), i % 3 ? 0xf04868 : 0x58a848);
    figure.add(matter::wood, at(plate(x - 5, y + 28, 32, 7, 2)), 0x9c5830);
}

void house(Figure& figure, Point foot, double size, Colour wall) {
    const auto at = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    const Area front{foot.x - 50 * size, foot.y - 180 * size, 100 * size, 200 * size};
    figure.add(matter::paper, at(facet("-50,20 -50,-130 0,-180 50,-130 50,20")),
               along({front.x, 0}, {front.x + front.w, 0}, {{0, mix(wall, white, .2)}, {.5, wall}, {1, wall * .78}}),
               all({weathered(front, 11 * size, int(foot.x)), painted(at(facet("-50,-130 0,-180 50,-130 50,-112 0,-162 -50,-112")), {0x3c1c30, .35}),
                    drawn(at(curve("-50,-66 50,-66 | 50,-128 | -50,-128")), 0x6c3c24, 5 * size)}));
    for (const double side : {-1., 1.})  // tiles, from the eaves to the ridge
        for (int i = 0; i < 9; i++) {
            const Point tile = between({side * 62, -120}, {side * 3, -182}, i / 8.);
            figure.add(matter::wood, at(turned(plate(tile.x - 7, tile.y - 7, 14, 15, 4), tile, side * .8)),
                       mix(0xa83420, 0xf07048, noise(i, side, int(foot.x))));
        }
    for (const Point corner : Line("-34,-114 12,-114 -34,-50 -11,-160")) window(figure, at, corner, size);
    figure.add(matter::stone, at(plate(6, -2, 36, 10, 2)), 0xa89c94);
    figure.add(matter::wood, at(plate(12, -50, 24, 50, 10)), 0x287858,
               drawn(at(together({plate(16, -42, 16, 16, 3), plate(16, -20, 16, 14, 2)})), {0x0c3024, .7}, 1.6 * size));
    figure.add(matter::cast(metal::gold), at(disc({32, -23}, 2)));
}

static void bale(Figure& figure, Point middle, double size) {
    figure.add(matter::fur, plate(middle.x - size, middle.y - size * .55, 2 * size, size * 1.1, size * .2), 0xf0c858, [=](cairo_t* c) {
        for (const double side : {-.45, .45}) painted(plate(middle.x + side * size, middle.y - size, size * .07, 2 * size), 0x9c5c18)(c);
    });
}

void hill(Layer& scene, bool evening) {
    sky(scene, evening ? Tones{0x5838b8, 0xf87888, 0xffd080, 0xffd080} : Tones{0x1c80e8, 0x88d4ff, 0xe0f8ff, 0xe0f8ff}, {{620, 60}, 0xfff4c8, .6},
        {.colour = evening ? 0xffc0b0u : 0xffffffu, .amount = .35, .lowest = 200});
    ridge(scene, {.y = 150, .height = 36, .crest = 0x78c868, .foot = 0x389048});
    Dice random(3);
    for (double x = 6; x < sceneWidth; x += random.between(34, 90)) {
        const double size = random.between(11, 20);
        foliage(scene, random, {x, 158 + random.between(0, 26)}, size * 1.2, size, 110, 3, 0x1c5c38, evening ? 0xf0a868 : 0xa0dc60, {x - 60, 0});
    }
}

// Somebody leans out of a window and waves.
static void waving(Figure& figure, Point sill, double r, int number) {
    constexpr std::uint32_t skins[] = {0xffcfa6, 0xc88858, 0xf0b080}, hair[] = {0x7c3818, 0x201418, 0xe0a840};
    const double side = sill.x < 480 ? 1 : -1;
    const Face who{.centre = sill - Point{0, r * 1.9}, .size = r, .skin = skins[number % 3], .smile = 1, .man = number % 2 == 1, .turn = side * .3};
    const Hair cut{{Colour(hair[number % 3]) * 1.5, hair[number % 3], Colour(hair[number % 3]) * .5}, number % 2 ? Cut::cropped : Cut::bob, .3};
    const Point shoulder = sill + Point{side * r * 1.2, 0}, elbow = shoulder + Point{side * r * .9, -r * 1.1}, hand = elbow + Point{side * r * .1, -r * 1.7};
    hairBehind(figure, who, cut);
    figure.add(matter::cloth, blob({{sill + Point{-r * 1.9, r}, corner}, sill + Point{-r * 1.6, -r * .2}, sill + Point{0, -r * .7},
            sill + Point{r * 1.6, -r * .2}, {sill + Point{r * 1.9, r}, corner}}), festive(number));
    figure.add(matter::skin, all({arm({shoulder, elbow, hand}, r * .6, who.skin), openHand({hand, -pi / 2 + side * .2, r * 1.05, who.skin, -side, .24})}));
    face(figure, who);
    hairBefore(figure, who, cut);
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    hill(scene, freeGames);
    clipped(plate(0, 170, sceneWidth, 400), turf({.horizon = 150, .bottom = 570, .light = 0xb8f078, .shade = 0x1c5c38}))(scene);
    painted(facet("450,120 510,120 1040,570 -80,570"), down(120, 570, {0xd8c8b0, 0x8c7c78}),
            cobbles({.horizon = 118, .bottom = 570, .light = 0xfff4e0, .shade = 0x3c2c3c, .size = .8}))(scene);
    Figure village(scene);
    constexpr std::uint32_t walls[] = {0xffe8b0, 0xffb8a0, 0xc8e8f8, 0xfff8e8, 0xf8d060};
    for (int i = 0; i < 5; i++)
        for (const int side : {-1, 1}) {
            const Point foot{480 + side * (110 + i * 50 + i * i * 9.), 140 + i * 26 + i * i * 9.};
            house(village, foot, .5 + i * .27, walls[(i + side + 3) % 5]);
            bale(village, foot + Point{-side * 10., 34. + i * 16}, 14 + i * 9);
        }
    for (int i = 0; const Point sill : Line("26,214 934,226 22,372 938,380")) waving(village, sill, 12, i++);
    bunting(village, "-10,14 240,52 480,16");
    bunting(village, "480,16 720,52 970,14");
    if (freeGames) {
        for (const double x : {30., 930.}) {  // the posts of the finish, wound in red
            village.add(matter::lacquered, plate(x - 17, 20, 34, 520, 6), white, [x](cairo_t* c) {
                for (double y = 0; y < 560; y += 52) painted(facet({{x - 20, y + 24}, {x + 20, y}, {x + 20, y + 26}, {x - 20, y + 50}}), 0xe82818)(c);
            });
            village.add(matter::forged(metal::steel, 4), plate(x - 28, 516, 56, 26, 6));
        }
        village.add(matter::cloth, plate(0, -4, 960, 40), white, chequers({0, -4, 960, 40}, 20));
    }
    place(scene, village.canvas, 2);
    if (!freeGames) {  // over the crest comes the tub, and round the bend the barrel
        vapour(scene, {.middle = {20, 66}, .halfWidth = 60, .halfHeight = 18, .lit = white, .shaded = 0xa8d0f0, .strength = .95, .seed = 5});
        vapour(scene, {.middle = {936, 478}, .halfWidth = 60, .halfHeight = 26, .lit = 0xffe8c8, .shaded = 0xa88868, .strength = .95, .seed = 6});
        Figure race(scene);
        zoomed(race, {75, 70}, {58, 42}, .62, [](Figure& it) { bathtubCart(it, 0); }, .22);
        zoomed(race, {75, 70}, {924, 440}, .56, [](Figure& it) { barrelCart(it, 0); }, .2);
        place(scene, race.canvas, 4);
    }
    Dice dice(7);
    for (int i = 0; i < (freeGames ? 700 : 0); i++) {
        const Point at{dice.between(0, sceneWidth), dice.between(0, sceneHeight)};
        painted(turned(plate(at.x, at.y, 8, 4), at, dice.between(0, pi)), festive(i))(scene);
    }
    grade(scene, .15, 1.06, .25);
    scene.put(under);
}

// Each box stands on a cart's own mat, beneath its starting number.
static void startingPlace(Figure& figure, int number, Point middle, Point pole) {
    const Colour colour = festive(number - 1);
    figure.mark(all({contactShade({middle.x, middle.y + 42}, 96, 23, {0x180c20, .8}),
                     painted(oval({middle.x, middle.y + 40}, 89, 21), down(middle.y + 18, middle.y + 66, {{0, mix(colour, white, .25)}, {1, colour * .7}})),
                     drawn(oval({middle.x, middle.y + 40}, 81, 16), {0xffffff, .8}, 3)}));
    figure.add(matter::cast(metal::chrome), wire({pole, pole + Point{0, -100}}, 5));
    const Point top = pole + Point{2, -98};
    figure.add(matter::cloth, blob({{top, corner}, top + Point{30, 5}, {top + Point{66, 0}, corner}, {top + Point{54, 22}, corner},
                                    {top + Point{66, 44}, corner}, top + Point{30, 49}, {top + Point{0, 44}, corner}}), colour);
    label(figure.canvas, std::to_string(number), {typeface::figures, 34}, top + Point{27, 24}, {.line = 0x281828, .lineWidth = 3});
}

void pits(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    hill(scene, false);
    painted(plate(0, 290, sceneWidth, 280), down(290, 570, {0xc8b8b0, 0x786c78}), [](cairo_t* c) {
        cobbles({.horizon = 284, .bottom = 590, .light = 0xfff0e0, .shade = 0x382c40})(c);
        for (const Point oil : Line("250,430 690,372 560,520"))
            contactShade(oil, 74, 17, {0x1c1428, .7})(c);
        for (const double side : {-1., 1.})  // where the carts roll out
            painted(facet({{375 + side * 70, 290}, {375 + side * 84, 290}, {375 + side * 190, 570}, {375 + side * 154, 570}}), {0x241c30, .22})(c);
    })(scene);
    Figure shed(scene);
    house(shed, {850, 286}, 1.05, 0xffe8b0);
    for (int i = 0; i < 18; i++)
        shed.add(matter::lacquer(2), plate(i * 41, 60, 40, 246), mix(0xc88848, 0x8c5428, i * 7 % 5 / 4.), plaster({i * 41., 60, 40, 246}, 7, i));
    // The workshop has depth: a back wall with its tools, a lamp over the door, and the tub on a jack.
    shed.mark(facet("220,112 530,112 530,306 220,306"), down(112, 306, {0x140c18, 0x3c2430}));
    shed.mark(facet("256,136 494,136 494,276 256,276"), around({375, 150}, 170, {0xc88850, 0x6c4030, 0x2c1820}));
    shed.mark(facet("256,276 494,276 530,306 220,306"), down(276, 306, {0x5c4440, 0x9c8070}));
    for (double x = 270; x < 490; x += 11)
        for (double y = 146; y < 200; y += 11) shed.mark(disc({x, y}, 1), {0x1c0c10, .6});
    for (const Point hook : Line("276,150 300,150")) shed.add(matter::cast(metal::steel),
            together({wire({hook, hook + Point{0, 40}}, 5), ring(hook + Point{0, 42}, 8, 4)}));
    shed.mark(painted(facet("452,120 498,120 524,300 300,300"), down(120, 300, {{0, {0xfff0b0, .5}}, {1, {0xffd070, 0}}})));
    shed.add(matter::lacquered, blob("444,122 | 456,104 494,104 | 506,122 |"), 0x28a068);
    shed.mark(oval({475, 123}, 24, 5), 0xfffbe0);
    glowSpot(shed.canvas, {375, 170}, 170, {0xffd890, .6});
    shed.add(matter::cast(metal::steel), facet("340,306 410,306 386,282 364,282"));
    const auto shown = [&](const SymbolArt& art, Point at, double zoom) { shed.stamp(placed([&](cairo_t* c) { drawnSymbol(c, art).put(c); }, at, zoom)); };
    shown(bathtubCart, {266, 118}, 1.45);
    shown(spanner, {550, 120}, .6);
    shown(helmet, {640, 122}, .55);
    for (const Point hub : Line("66,168 152,190 606,250")) spokedWheel(shed, hub, 38, hub.x);
    for (int i = 0; i < 13; i++) {
        const double x = i * 58 - 8;
        shed.add(matter::cloth, blob({{x, 30, corner}, {x + 58, 30, corner}, {x + 58, 76, corner}, {x + 29, 96}, {x, 76, corner}}),
                 i % 2 ? 0xfff8f0 : 0xe03020);
    }
    shed.add(matter::lacquer(2), plate(-8, 14, 760, 24), white, chequers({-8, 14, 760, 24}, 12));
    for (const Point at : Line("60,300 150,302 104,258 900,330")) bale(shed, at, 44);
    const Line boxes("109,433 309,510 467,384 700,369 868,505"), poles("200,420 246,498 566,372 640,356 806,490");
    for (const int i : {3, 2, 0, 4, 1}) startingPlace(shed, i + 1, boxes[i], poles[i]);
    for (const Area& foot : {Area{375, 300, 390, 26}, {850, 304, 90, 18}, {110, 326, 130, 20}, {900, 352, 70, 14}})
        contactShade({foot.x, foot.y}, foot.w, foot.h, {0x180c20, .8})(scene);
    place(scene, shed.canvas, 3);
    grade(scene, .15, 1.06, .3);
    scene.put(under);
}

}  // namespace art::slot_zorvandel
