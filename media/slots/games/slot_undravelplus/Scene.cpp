// The background of the reels: a stage before its red curtain. In free games, before a painted curtain that shows a
// river valley in spring.
#include "media/paint/Noise.h"
#include "media/parts/Actor.h"
#include "media/parts/Architecture.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Eaves.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"

namespace art::slot_undravelplus {

// Heavy satin: folds of different depth, dark valleys between them.
static void redCloth(cairo_t* c, double width, double gathered = 0) {
    filled(0x48040c)(c);
    // The fixed seed gives the same folds on every call, so the cloth doesn't change between
    // drawings. Each fold draws four numbers in a set order (width, bow, ridge, shine); one draw
    // more or less would change all the folds after it.
    SeededRandom random(4);
    for (double x = -20; x < width + 10;) {
        // gathered moves the left foot of a fold sideways by a fifth of its width while the right
        // foot stays: a fold 30 wide is 24 wide at the hem with 1, and 36 with -1.
        const double wide = random.between(22, 46), foot = x + gathered * wide * .2, bow = random.between(-5, 5);
        const Line left{{x, -10}, {x + bow, 190}, {foot - bow, 400}, {foot, 580}}, right{{x + wide, 580}, {x + wide + bow * .5, 400}, {x + wide - bow, 190},
                {x + wide, -10}};
        const double ridge = random.between(.3, .5), shine = random.between(.55, 1);
        // The stops must stay in rising order. ridge is at most .5, so ridge + .14 reaches .64 and
        // stays below the fixed .84.
        painted(blob(joined({left, right})), along({x - 3, 0}, {x + wide + 3, 0},
                {{0, 0x480410}, {ridge * .5, 0xa00c20}, {ridge, mix(0xe02034, 0xff8070, .5 * shine)}, {ridge + .14, 0xd0182c}, {.84, 0x70081a},
                 {1, 0x38040c}}))(c);
        // The step is shorter than the fold, so the next one covers its last 6 percent: after a
        // fold 30 wide it starts 28.2 further on. As a fold is at least 22 wide, the loop ends.
        x += wide * .94;
    }
    filled(down(0, 570, {{0, {0x20020a, .7}}, {.25, {0x20020a, 0}}, {.8, {0x20020a, 0}}, {1, {0x20020a, .5}}}))(c);
}

// A phoenix's wing: three rows of feathers in gold and fire.
void phoenixWing(Figure& figure, Point shoulder, double side, double length, double spread) {
    raisedWing(figure, shoulder, side, length, {Hue{0xfff4a0, 0xffc030, 0xc05808}, Hue{0xffe080, 0xff8a1c, 0xb83408}, Hue{0xffb060, 0xe83820, 0x880c14}},
               spread);
}

// One half of a phoenix on one half of the curtain. His head and breast lie at the gap, his tail sweeps outwards and
// down.
static void halfPhoenix(Figure& gold, double edge, double out) {
    // Measures x outwards from the gap, so one set of numbers serves both halves: with out at -1
    // the point 60 lies 60 to the left of edge. Values that aren't points, such as bends and the
    // direction of the eye, have to be multiplied by out themselves, or they wouldn't be mirrored.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint{edge + out * x, y, sharp}; };
    const Matter thread = matter::cast(metal::gold);
    for (int i = 0; i < 5; i++) {  // the tail, with an eye on every feather
        const Point root = at(8, 288), tip = at(22 + i * 40., 486 - i * i * 8.);
        feather(gold, {root, tip, 10, 0xc03810, i % 2 ? 0xffb030u : 0xffe080u, out * 22.});
        gold.add(thread, disc(tip, 17));
        gold.add(matter::enamel, disc(tip, 12), i % 2 ? 0x28c8b0 : 0x2868e0);
        gold.add(thread, disc(tip, 5));
    }
    phoenixWing(gold, at(12, 262), out, 224, 1.5);
    gold.add(matter::silk, blob({at(0, 186, true), at(30, 196), at(42, 236), at(30, 290), at(0, 316, true)}), down(186, 316, {0xfff0a0, 0xff9828, 0xe04820}),
             drawn(together({arc(at(0, 214), 22, -.2, pi + .2), arc(at(0, 240), 26, -.2, pi + .2), arc(at(0, 266), 24, -.2, pi + .2)}), 0xa04010, 1.8));
    // The phoenix's face is seen from the front. The curtain's gap runs between his eyes.
    for (int i = 0; i < 4; i++) gold.add(matter::silk, leaf(at(10, 104), at(10 + i * 22., 40 + i * 14.), 8, out * -5), i % 2 ? 0xff7828 : 0xffe890);
    gold.add(matter::silk, blob({at(0, 84, true), at(32, 90), at(52, 116), {at(60, 146, true)}, at(40, 164), {at(36, 182, true)}, at(16, 190), at(0, 194, true)}),
             down(84, 194, {0xfffce0, 0xffe070, 0xff9828}));
    gold.smudge(oval(at(38, 154), 11, 7), {0xff3828, .6}, 4);
    gold.add(matter::silk, leaf(at(8, 110), at(50, 116), 6, out * 9), 0xd83818);
    livelyEye(gold, at(25, 132), 14, 0x18a8a0, 0xf08820, {out * -.15, .05}, .06);
    gold.add(matter::horn, blob({at(0, 138, true), at(13, 148), at(12, 160), at(0, 182, true)}), down(138, 182, {0xffa840, 0xd84810}));
}

// One half of the curtain, with a golden fringe at the edge where it overlaps the other half.
void curtainHalf(cairo_t* under, Size size, bool right) {
    // The hem is drawn away from the gap: to the right in the right half, to the left in the left
    // half.
    redCloth(under, size.w, right ? 1 : -1);
    Figure gold(under, size);
    const double edge = right ? 8 : size.w - 8, out = right ? 1 : -1;
    halfPhoenix(gold, edge, out);
    gold.add(matter::cast(metal::gold), wire({{edge, -10}, {edge, 580}}, 9));
    gold.add(matter::cast(metal::gold), plate(-10, 516, size.w + 20, 9));
    for (double x = 6; x < size.w; x += 15) gold.add(matter::silk, strand({{x, 520}, {x + 1, 545}, {x, 572}}, 9, 13),
            along({x - 6, 0}, {x + 7, 0}, {0xffe898, 0xe09820, 0x8c4c08}));
    // The embroidery has to be placed before the light is added, or the glow would lie under the
    // gold.
    place(under, gold.canvas, 2);
    // Warm light from the gap falls on the folds beside it.
    added(filled(along({edge, 0}, {edge + out * 150, 0}, {{0, {0xff9838, .5}}, {1, {0xff9838, 0}}})))(under);
}

static void crane(Figure& figure, Point at, double size) {
    // A negative size mirrors the bird but keeps it upright, as the height takes the absolute
    // value: with -1 the end of the beak goes from {38, -4} to {-38, -4}. Scaling comes before
    // moving, since it works about the origin.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, std::abs(size)), at); };
    figure.mark(laid(together({leaf({0, 0}, {-34, -26}, 9, 5), leaf({4, 0}, {30, -30}, 9, -5)})), white);
    figure.mark(laid(together({leaf({-34, -26}, {-22, -20}, 4), leaf({30, -30}, {19, -22}, 4), strand("10,2 26,4 38,-4", 4, 2.6),
                               strand("-6,4 -30,12", 2, 1)})), 0x283048);
    figure.mark(laid(oval({0, 2}, 15, 5)), white);
    figure.mark(laid(disc({39, -5}, 3.4)), 0xf02838);
}

static void paintedCloth(Layer& scene) {
    // The light stands at {480, 300} both here and in the sea below, so that its gleam on the
    // water belongs to the sky above; move both together.
    sky(scene, {0x58c8e0, 0xffe8c0, 0xffb898}, {{480, 300}, 0xfff0b0, .7}, {.colour = white, .amount = .3, .lowest = 200});
    ridge(scene, {.y = 150, .height = 130, .width = 120, .crest = 0x38a0b0, .foot = 0xc8f0e0, .fade = 170, .seed = 5});
    ridge(scene, {.y = 270, .height = 90, .width = 150, .crest = 0x1c8878, .foot = 0xa8e8b0, .fade = 150, .seed = 9});
    sea(scene, {400, 570, 0x78d0d8, 0x1868a0, {480, 300}, 0xfff0c0});
    Figure spring(scene);
    // The boughs come in pairs that mirror each other about x = 480: the x values of a pair add up
    // to 960.
    for (const Line& bough : {Line("-10,330 40,230 30,120 110,60 210,34"), Line("970,330 920,230 930,120 850,60 750,34"),
                              Line("-10,500 30,450 96,430"), Line("970,500 930,450 864,430")})
        bloomingBough(spring, bough, 14, 13, 0xf84880);
    // The two birds on the left get size 1 and the two on the right -1, so they all fly towards
    // the middle.
    for (const Point at : Line("62,190 320,40 640,46 900,196")) crane(spring, at, at.x < 480 ? 1 : -1);
    place(scene, spring.canvas, 2);
}

// A theatre box at the side of the stage, with guests who fan themselves.
static void stageBox(Figure& figure, double x, double side, double y, int guests) {
    // from runs from the outer side of the box towards the middle of the stage, side being 1 at
    // the left and -1 at the right.
    const auto at = [&](double from, double down) { return Point{x + side * from, y + down}; };
    figure.mark(blob({{at(-8, 0), corner}, at(-4, -78), at(36, -104), at(78, -78), {at(82, 0), corner}}),
                around(at(34, -30), 96, {0xffc868, 0xd05828, 0x500c18}));
    constexpr Hue robes[] = {{0x78f0dc, 0x28a898, 0x0c5048}, {0xffe890, 0xe8a020, 0x8c4c08}, {0xc8a0ff, 0x8050d0, 0x381880}, {0xb8f090, 0x58a030, 0x204c10}};
    constexpr std::uint32_t fans[] = {0xfff0d0, 0xff7898, 0xa8f0ff, 0xffe070};
    for (int i = 0; i < guests; i++) {
        // Picks robe, fan, hair and sex, and indexes two tables of four, so it must stay from 0 to
        // 3; a y far below zero would break that. At y = 214 the middle term is 2: the left box
        // gets 2 and 3, the right one 0 and 1, so no guest appears twice.
        const int who = (i + int(y) / 100 + (side < 0 ? 2 : 0)) % 4;
        const bool man = who % 2 == 0;
        const Actor guest{.face = {.centre = at(15 + i * 37, -56 - i % 2 * 5), .size = 10, .skin = who % 3 ? 0xf0b890 : 0xf6c8a0, .iris = 0x3a2010,
                                   .eyeSize = .8, .smile = .7,
                                   .man = man, .skull = man ? Skull::square : Skull::slender, .turn = side * (i % 2 ? -.2 : .35)},
                          .hair = {who == 0 ? hairHue::grey : hairHue::black, man ? Haircut::cropped : Haircut::bun}, .build = 1.2};
        // Back to front: hair, neck, robe, head, beard, fan. The rail comes after all the guests
        // and hides where their bodies end.
        hairBehind(figure, guest.face, guest.hair);
        neck(figure, guest.face, guest.at(0, .1).y, 9);
        figure.add(matter::silk, guest.covering(toTheThroat), across(guest.at(-1, 0), guest.at(1, 1), robes[who]),
                   drawn(curve({guest.at(-.4, -.06), guest.at(0, .3), guest.at(.4, -.06)}), 0xffe8b0, 3));
        head(figure, guest);
        if (man) trimmedBeard(figure, guest.face, guest.hair.hue);
        const Point fan = guest.at(side * .7, .76);
        figure.add(matter::paper, facet({fan, polar(fan, -pi / 2 - .9, 13), polar(fan, -pi / 2 - .3, 15), polar(fan, -pi / 2 + .3, 15),
                                         polar(fan, -pi / 2 + .9, 13)}), fans[who]);
    }
    const Shape rail = blob({{at(-14, -2), corner}, at(34, 4), {at(92, -2), corner}, {at(88, 34), corner}, at(34, 48), {at(-10, 34), corner}});
    figure.add(matter::lacquered, rail, down(y - 2, y + 48, {0xff5848, 0xa81020, 0x500410}));
    figure.add(matter::cast(metal::gold), together({wire({at(-16, -2), at(34, 4), at(92, -2)}, 8), wire({at(-10, 34), at(34, 48), at(88, 34)}, 5)}));
    for (const double from : {8., 36., 64.}) blossom(figure, at(from, 23), 11, 0xffc038);
    for (const double from : {-12., 88.}) figure.add(matter::cast(metal::gold), wire({at(from, 0), at(from, -84)}, 6));
    figure.add(matter::silk, blob({{at(-16, -84), corner}, at(34, -122), {at(92, -84), corner}, at(72, -70), at(56, -86), at(34, -72), at(14, -86),
            at(0, -70)}),
               down(y - 120, y - 70, {0xff5058, 0x98081c}));
}

// A painted opera mask on its cord.
static void paintedMask(Figure& figure, Point middle, Colour face, Colour flames) {
    const auto on = [&](double x, double y) { return middle + Point{x, y}; };
    const Matter gilt = matter::cast(metal::gold);
    // The cord ends at -26, inside the crown, which is drawn later and hides the end.
    figure.add(gilt, wire({on(0, -60), on(0, -26)}, 2.6));
    for (const double side : {-1., 1.}) {
        figure.add(matter::silk, disc(on(side * 25, -13), 6.4), flames);
        figure.add(gilt, disc(on(side * 22, 5), 4));
    }
    figure.add(gilt, blob({on(-25, -8), on(-18, -25), on(0, -31), on(18, -25), on(25, -8), on(0, -15)}));
    figure.add(matter::enamel, blob({on(-21, -7), on(-12, -18), on(0, -20), on(12, -18), on(21, -7), on(17, 13), on(0, 25), on(-17, 13)}), face);
    for (const double side : {-1., 1.}) {
        figure.mark(leaf(on(side * 3, -4), on(side * 20, -18), 5, side * 4), flames);
        figure.mark(oval(on(side * 9.5, -1), 7.4, 5.6, side * -.3), white);
        figure.mark(disc(on(side * 9, -.6), 3.9), 0x180c20);
        // The glint is moved to the left in both eyes, not mirrored, as light from one side would
        // make it.
        figure.mark(disc(on(side * 9 - 1.3, -2.2), 1.3), white);
        figure.mark(disc(on(side * 14, 9), 4), alpha(flames, .55));
    }
    figure.mark(leaf(on(0, -19), on(0, -5), 3.2), 0xffd040);
    figure.mark(blob({{on(-9, 11), corner}, on(0, 13.5), {on(9, 11), corner}, on(0, 22)}), 0x8c1020);
    figure.mark(blob({{on(-6.6, 12.4), corner}, on(0, 14), {on(6.6, 12.4), corner}, on(0, 16.6)}), white);
}

void scene(cairo_t* under, bool free) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    free ? paintedCloth(scene) : redCloth(scene, sceneWidth);
    glowSpot(scene, {480, 60}, 330, {0xffe0a0, free ? .25 : .5});
    Figure stage(scene);
    stage.add(matter::wood, plate(-10, 480, 980, 100), down(480, 570, {0xe09850, 0x6c3014}), [](cairo_t* c) {
        // The plank joints run towards the middle at the back: x = 200 in front becomes 256
        // behind, and 480 stays. The loop starts and ends far outside the stage, because joints
        // from out there still cross its back corners.
        for (double x = -200; x < 1160; x += 56) drawn(curve({{480 + (x - 480) * .8, 478}, {x, 570}}), {0x401808, .7}, 2)(c);
    });
    if (free)
        for (const bool right : {false, true}) curtain(stage, right ? 862 : -24, right ? 984 : 98, -20, 520, 0xd0182c, right);
    // The gilded posts at both sides, with theatre boxes, paper lamps and tassels.
    for (const double x : {10., 950.}) {
        column(stage, {{x, 560}, 560, 34, 0xd02030, 0x6c0814, &metal::gold});
        const double side = x < 480 ? 1 : -1;
        if (!free) {
            stageBox(stage, x, side, 214, 2);
        }
        // In the normal game the lamp hangs above the box, whose canopy reaches up to 92; without
        // a box it hangs lower. The tassel keeps 24 below it in both cases.
        paperLamp(stage, {x + side * 34, free ? 190. : 50.}, 17, 0xffa020, true);
        silkTassel(stage, {x + side * 34, free ? 214. : 74.}, 24, 0xf02838);
    }
    for (double x = 14; x < 960; x += 32) {  // footlights
        stage.add(matter::cast(metal::gold), blob({{x - 11, 490, corner}, {x - 9, 476}, {x + 9, 476}, {x + 11, 490, corner}}));
        stage.mark(oval({x, 477}, 8, 3.4), 0xfffbe0);
    }
    for (double x = -16; x < 970; x += 62) {
        // Each swag is 66 wide at a step of 62, so neighbours overlap by 4 and no gap shows the
        // cloth behind.
        const Shape swag = blob({{x, -14, corner}, {x + 66, -14, corner}, {x + 60, 6}, {x + 33, 15}, {x + 6, 6}});
        stage.add(matter::silk, swag, down(-14, 15, {0xff5058, 0xa00c1c}));
        stage.add(matter::cast(metal::gold), wire({{x, -4}, {x + 12, 11}, {x + 33, 17}, {x + 54, 11}, {x + 66, -4}}, 3.4));
    }
    if (!free) {  // three painted masks, to the right of the game's title
        paintedMask(stage, {674, 44}, 0xfff4e8, 0xf03048);
        paintedMask(stage, {739, 47}, 0xffb820, 0x2858d8);
        paintedMask(stage, {804, 44}, 0x30a8e8, 0xff7020);
    }
    if (!free) {  // the theatre company's main actors
        // The figures from the win celebration are reused at .55 of their size, so a change to
        // them also changes this background.
        pasted(stage, {300, 440}, {83, 372}, .55, starCheers);
        pasted(stage, {300, 440}, {878, 372}, .55, scholarCheers);
    }
    place(scene, stage.canvas, 3);
    // These lights follow the stage so that they fall on the posts and the floor. grade works on
    // everything in the layer, so it comes last before the layer is put on under.
    for (const double x : {40., 920.}) glowSpot(scene, {x, 470}, 120, {0xffc060, .6});
    grade(scene, .14, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_undravelplus
