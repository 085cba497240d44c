// The backgrounds: a fruit stall at night. In free games juice splashes everywhere, and in the bonus the stall has two
// shelves.
#include "media/parts/Bulbs.h"
#include "media/parts/Cheering.h"
#include "media/parts/Citrus.h"
#include "media/parts/Faces.h"
#include "media/parts/JollyFace.h"
#include "media/parts/Limbs.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_vessarop {

// The other stalls of the market, out of focus.
static void farStalls(Layer& scene, Colour haze) {
    // The stalls need a layer of their own, or the blur would soften the sky too.
    Layer far = scene.blank();
    // A fixed seed gives the same market in every drawing. The numbers are taken in sequence, so
    // one more call in between changes all that follows.
    SeededRandom random(3);
    for (double x = -40; x < 1000; x += 150) {
        const double y = random.between(270, 300);
        painted(plate(x, y, 130, 300), down(y, 460, {{0, mix(haze, 0xffb050, .6)}, {1, haze * .5}}))(far);
        // Six triangles from one peak make the striped roof. It ends at x + 140, which is just
        // where the next stall's roof begins.
        for (int i = 0; i < 6; i++)
            painted(facet({{x + 65, y - 56}, {x - 10 + i * 25, y + 8}, {x + 15 + i * 25, y + 8}}), mix(haze, i % 2 ? 0xffd8b0 : 0xa00c30, .45))(far);
        for (int i = 0; i < 26; i++)
            painted(disc({x + random.between(8, 122), y + random.between(84, 120)}, 9), mix(haze, i % 3 ? 0xffa020 : 0x78c830, .6))(far);
    }
    blur(far, 5);
    far.put(scene, .8);
    for (int i = 0; i < 46; i++) {
        const Point at{random.between(0, 960), random.between(150, 330)};
        added(painted(disc(at, random.between(5, 15)), {i % 3 ? 0xffb84au : 0xff5a7au, .16}))(scene);
    }
}

static void awning(Figure& figure) {
    for (int i = 0; i < 16; i++) {
        // The upper ends are drawn in towards 480, as if the cloth sloped away: the stripe at x =
        // 0 starts at 86.4. They lie 49.2 apart but are 50 wide, so no gap opens between them.
        const double x = i * 60., top = 480 + (x - 480) * .82;
        const Tones canvas = i % 2 ? Tones{0x8a6a5c, 0xffe8c8, 0xffd8a0} : Tones{0x40040e, 0xd8143c, 0xf83a4a};
        figure.add(matter::cloth, blob({{top, -10, corner}, {top + 50, -10, corner}, {x + 60, 92, corner}, {x + 54, 116}, {x + 30, 128},
                                        {x + 6, 116}, {x, 92, corner}}), down(-10, 128, canvas));
    }
    figure.add(matter::cast(metal::chrome), plate(-10, 88, 980, 7));
}

static void garland(Figure& figure, Point from, Point to, double sag) {
    const Line flex{from, between(from, to, .5) + Point{0, sag}, to};
    figure.mark(drawn(curve(flex), 0x1c0810, 2));
    const Colour colours[] = {0xffd84a, 0xff6a4a, 0xffd84a, 0x8aff6a};
    int number = 0;
    for (Point at : placesAlong(flex, 42)) {
        // The loop gives only points, so a counter picks the colour. Yellow stands twice among the
        // four, which makes every second bulb yellow.
        const Colour colour = colours[number++ % 4];
        bulb(figure, at + Point{0, 6}, 5.5, colour);
        figure.lamp(at + Point{0, 6}, 30, alpha(colour, .55));
    }
}

// Draws one fruit of radius r around `at`. The outlines are written for a radius of about 1, and
// `laid` brings them to size and place, while light and spots ignore the turn. A sort without a
// case draws nothing.
void fruit(Figure& figure, FruitKind sort, Point at, double r, double turn) {
    // Scaling and turning both work around (0, 0), so the move to `at` has to come last.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, r, r), {0, 0}, turn), at); };
    // The light's centre doesn't depend on the turn, so all the fruits in a crate are lit from the
    // upper left, however they lie.
    const auto lit = [&](std::uint32_t light, std::uint32_t body, std::uint32_t deep) { return around(at - Point{.35, .45} * r, r * 1.7,
            Tones{light, body, deep}); };
    switch (sort) {
        case FruitKind::orange:
            figure.add(rind, disc(at, r), lit(0xffd060, 0xff8a14, 0x983804), spots(int(r * 3), at - Point{r, r}, at + Point{r, r}, .4, .9, {0x8c3800, .45}));
            figure.mark(laid(star({.2, -.5}, 6, .17, .08)), 0x5c7820);
            if (turn > .6) greenLeaf(figure, at + dial(turn, r * .5), at + dial(turn + .4, r * 1.5), r * .3);
            return;
        case FruitKind::apple:
            figure.add(rind, laid(blob("0,-.72 .42,-.96 .96,-.6 .98,.1 .62,.86 .2,.96 0,.88 -.2,.96 -.62,.86 -.98,.1 -.96,-.6 -.42,-.96")),
                       lit(0xff9070, 0xe0182c, 0x6c0418),
                       all({dab(at + Point{.45, .1} * r, r * .6, r * .7, {0xffd848, .75}),
                            spots(int(r), at - Point{r, r}, at + Point{r, r}, .3, .7, {0xffe0a0, .6})}));
            figure.add(matter::wood, laid(strand("0,-.7 .06,-1 .2,-1.3", .16, .12)), 0x5c3418);
            return;
        case FruitKind::lime:
            figure.add(rind, laid(blob("1.06,0 .8,.5 0,.84 -.8,.5 -1.06,0 -.8,-.5 0,-.84 .8,-.5")), lit(0xe0ff80, 0x68b81c, 0x204c08),
                       spots(int(r * 2), at - Point{r, r}, at + Point{r, r}, .3, .8, {0x205008, .5}));
            return;
        case FruitKind::lemon:
            figure.add(rind, laid(blob("1.25,0 1,.2 .6,.62 0,.76 -.6,.62 -1,.2 -1.2,0 -1,-.2 -.6,-.62 0,-.76 .6,-.62 1,-.2")),
                       lit(0xfffab0, 0xffd820, 0xa86c04),
                       spots(int(r * 2), at - Point{r, r}, at + Point{r, r}, .4, .9, {0xa87808, .4}));
            return;
        case FruitKind::plum:
            figure.add(rind, laid(oval({0, 0}, .92, 1)), lit(0xc888f0, 0x6c1c98, 0x240838),
                       all({dab(at - Point{.2, .1} * r, r * .8, r * .7, {0xc8b0f8, .5}), drawn(laid(curve("0,-1 .34,0 0,1")), {0x240838, .7}, r * .1)}));
            return;
    }
}

// A crate of one sort of fruit. The fruits differ in size and turn; in a crate of citrus fruit one is cut open.
static void crate(Figure& figure, Area box, FruitKind sort, double radius) {
    // The seed comes from the crate's place, so a crate keeps its look while others differ: the
    // box at (-24, 262) gets 238, the one at (850, 262) gets 1112.
    SeededRandom random(int(box.x + box.y));
    figure.mark(blob({{box.x + 4, box.y + 8, corner}, {box.x + radius, box.y - radius * 2}, {box.x + box.w / 2, box.y - radius * 3},
                      {box.x + box.w - radius, box.y - radius * 2}, {box.x + box.w - 4, box.y + 8, corner}}), 0x1c0408);
    // The highest row lies at the back and comes first, so that nearer fruits cover it. Each row
    // further back starts and ends .9 of a radius further in: a box 134 wide with a radius of 15
    // holds 3, 4 and then 5 fruits. Steps of 1.72 radii make neighbours overlap.
    for (int row = 2; row >= 0; row--)
        for (double x = box.x + radius * (1 + row * .9); x < box.x + box.w - radius * (.5 + row * .9); x += radius * 1.72)
            fruit(figure, sort, {x + random.between(-2, 2), box.y - radius * (.15 + row * 1.1) + random.between(-2, 2)}, radius * random.between(.84, 1.12),
                  random.between(-1.2, 1.6));
    if (sort == FruitKind::orange || sort == FruitKind::lime || sort == FruitKind::lemon) {
        const Colour peel = sort == FruitKind::orange ? 0xff8a14 : sort == FruitKind::lime ? 0x68b81c : 0xffd820;
        citrusSlice(figure, {box.x + box.w * (box.x < 400 ? .34 : .66), box.y - radius * .3}, radius * 1.1, peel, mix(peel, white, .4), .4);
    }
    for (int slat = 0; slat < 2; slat++) {
        const double y = box.y + slat * box.h / 2;
        // The lambda holds y and `random` by reference, so it has to run before this pass of the
        // loop ends.
        figure.add(matter::lacquer(2), plate(box.x, y, box.w, box.h / 2 - 1, 2), down(y, y + box.h / 2, {0xd89850, 0x7a3c18}), [&](cairo_t* c) {
            for (int i = 0; i < 7; i++) {
                const double grain = y + random.between(1, box.h / 2);
                drawn(curve({{box.x, grain}, {box.x + box.w * .4, grain + random.between(-2, 2)}, {box.x + box.w, grain + random.between(-1, 1)}}),
                      {0x3c1808, .5}, .9)(c);
            }
            painted(oval({box.x + random.between(20, box.w - 20), y + 9}, 4, 2.6), {0x3c1808, .6})(c);
        });
    }
    for (double x : {box.x, box.x + box.w - 9}) figure.add(matter::lacquer(2), plate(x, box.y - 2, 9, box.h + 2, 1), 0x8a4a20);
}

static void stall(Layer& scene) {
    Figure figure(scene);
    for (double x : {14., 934.}) figure.add(matter::cast(metal::chrome), plate(x, 80, 12, 500));
    constexpr FruitKind sorts[] = {FruitKind::orange, FruitKind::apple, FruitKind::lime, FruitKind::lemon, FruitKind::plum};
    // The right side starts two sorts later: orange, apple, lime at the left stand opposite lime,
    // lemon, plum, so a tier never shows one sort twice.
    for (int tier = 0; tier < 3; tier++)
        for (double x : {-24., 850.}) crate(figure, {x, 262. + tier * 108, 134, 44}, sorts[(tier + (x > 0) * 2) % 5], 15);
    for (int i = 0; i < 7; i++) crate(figure, {-30 + i * 146., 540, 142, 44}, sorts[(i + 3) % 5], 17);
    awning(figure);
    for (int i = 0; i < 4; i++) garland(figure, {i * 240., 130}, {i * 240. + 240, 130}, 30);
    figure.outline({0x1c0208, .8}, 1.2);
    place(scene, figure.canvas, 4);
}

// Juice that splashes from the point `from`: drops in an arc, large ones near and small ones far away, with slices of
// fruit between them.
static void splash(Layer& scene, Point from, double towards, Colour juice, int seed) {
    Figure figure(scene);
    SeededRandom random(seed);
    // A drop flies straight out by reach * t, and its fall grows with t squared: at a reach of 100
    // it has fallen 10.5 at t = .5 and 42 at t = 1.
    const auto flown = [&](double angle, double reach, double t) { return polar(from, angle, reach * t) + Point{0, reach * .42 * t * t}; };
    for (int i = 0; i < 60; i++) {
        const double angle = towards + random.between(-.8, .8), reach = random.between(60, 330), t = random.between(.5, 1);
        const Point at = flown(angle, reach, t);
        // The drop points along its path, from where it was .02 earlier to where it is now. One
        // drop in five is large.
        flyingDrop(figure, at, angleOf(flown(angle, reach, t - .02), at), i % 5 ? random.between(2, 6) : random.between(7, 13), juice);
    }
    for (int i = 0; i < 3; i++) {
        const Point at = flown(towards + (i - 1) * .5, 130 + 50. * i, 1);
        citrusSlice(figure, at, 22 + 5 * (i % 2), juice, mix(juice, white, .35), random.between(0, 3));
    }
    figure.outline(alpha(juice * .25, .8), 1);
    place(scene, figure.canvas, 3);
}

// Works from back to front, so the order of the calls decides what covers what; the grading
// changes the whole picture and therefore comes after all the rest. Free games only change colours
// and add rays and splashes.
static void market(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const Tones night{0x4c0c4c, 0xa82058, 0xff6848, 0x8c1c48}, feast{0x8a0c4a, 0xf0503c, 0xffb83c, 0xc8283c};
    sky(scene, freeGames ? feast : night, {{480, 300}, freeGames ? 0xffe890u : 0xff8a4au, .7}, {.colour = black});
    farStalls(scene, freeGames ? 0xf06a3c : 0xb83048);
    if (freeGames) rays(scene, {480, 300}, 0xffe04a, .7, 480);
    stall(scene);
    if (freeGames) {
        // The splashes come in mirrored pairs from the two sides: 1.25 - pi is -1.89, and .9 - pi
        // is -2.24. Each has a seed of its own, so that no two scatter alike.
        splash(scene, {-10, 540}, -1.25, 0xff9a14, 1);
        splash(scene, {970, 540}, -1.89, 0xf02858, 2);
        splash(scene, {-30, 250}, -.9, 0x8ae028, 3);
        splash(scene, {990, 250}, -2.24, 0xffd428, 4);
    }
    Figure sellers(scene);  // an orange and an apple with faces, on top of their crates
    for (const auto& [sort, at] : {std::pair{FruitKind::orange, Point{32, 180}}, {FruitKind::apple, {928, 180}}})
        zoomed(sellers, {0, 0}, at, 1, [sort](Figure& it) {
            fruit(it, sort, {0, 0}, 29, 0);
            jollyFace(it, {.middle = {0, 1}, .size = 15, .laughs = 1});
            it.outline({0x30020e, .95});
        });
    place(scene, sellers.canvas, 4);
    motes(scene, 50, {0, 130}, {960, 520}, {0xffe04a, 0xffa070}, 3.4);
    grade(scene, .2, 1.08, freeGames ? .2 : .25);
    scene.put(under);
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    market(scene, freeGames);
    // The figures that stand beside the amount won are used again here, at about half their size.
    Figure guests(scene);
    pasted(guests, {300, 340}, {80, 404}, .52, kingCheers);
    pasted(guests, {300, 340}, {882, 404}, .52, rubiesBurst);
    place(scene, guests.canvas, 4);
    scene.put(under);
}

// A pineapple with a crown and a large knife, who stands before the stall.
static void fruitSeller(Figure& figure) {
    const Point middle{898, 440};
    figure.add(matter::silk, blob("846,500 | 862,470 934,470 | 960,520 966,580 | 836,580 |"), 0xc01038);
    // The phase is fixed, so the seller is a still picture. The point (75, 84) of the pineapple
    // lands on `middle`.
    zoomed(figure, {75, 84}, middle, .98, [](Figure& it) { pineappleAlone(it, .25); });
    figure.add(matter::cloth, blob("858,492 | 898,506 938,492 | 944,580 | 852,580 |"), white, drawn(curve("858,540 898,552 940,540"), 0xe02040, 3));
    // The knife's blade.
    figure.mark(blob("843,449 | 843,325 | 816,362 809,400 810,449 |"), 0x28303c);
    // The bright blade is a little smaller than the dark shape below it, which stays visible as a
    // rim.
    figure.mark(blob("841,447 | 841,333 | 819,364 812,400 813,447 |"),
                along({812, 0}, {842, 0}, {{0, white}, {.28, 0xf4f8ff}, {.32, 0xa8b4c8}, {1, 0xd8e0ec}}));
    // Handle, sleeve and fist have to keep this order, since the fist closes over the other two.
    figure.add(matter::wood, plate(823, 440, 19, 62, 5), 0x2c2020);
    figure.add(matter::silk, strand("866,500 842,506 834,476", 20, 17), 0xc01038);
    figure.add(matter::skin, fist({{834, 484}, -1.5, 28, 0xfffaf0, -1}));
    for (const Point glint : Line("815,372")) figure.mark(star(glint, 4, 14, 2), white);
}

// This is the market of the normal games with two shelves in front. The shelves stay empty here:
// dressStage hands the fruits over as covers.
void bonusScene(cairo_t* under) {
    Layer stand(under, {0, 0, sceneWidth, sceneHeight});
    market(stand, false);
    Figure figure(stand);
    for (double x : {126., 822.}) figure.add(matter::cast(metal::chrome), plate(x, 300, 12, 280));
    // The boards reach from 336 to 507. The front of the upper shelf goes down to 340 and the
    // lower shelf starts at 502, so the shelves hide both edges, but only if they are drawn later.
    for (int board = 0; board < 4; board++)  // plain boards behind the lower fruits, so that these stand out
        figure.add(matter::lacquer(2), plate(134, 336 + board * 43., 692, 42, 2), down(336 + board * 43., 378 + board * 43., {0x6c2c28, 0x441420}));
    for (double y : {296., 502.}) {
        figure.add(matter::lacquer(2), facet({{140, y}, {820, y}, {860, y + 22}, {100, y + 22}}), down(y, y + 22, {0xd89850, 0xffd898}));
        figure.add(matter::lacquer(3), plate(100, y + 22, 760, 22, 3), down(y + 22, y + 44, {0xe8284a, 0x8a0624}));
        for (double x = 120; x < 850; x += 36) bulb(figure, {x, y + 33}, 5, 0xffd84a);
    }
    fruitSeller(figure);
    place(stand, figure.canvas, 6);
    stand.put(under);
}

}  // namespace art::slot_vessarop
