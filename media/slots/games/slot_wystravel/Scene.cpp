// The backgrounds: a valley with pines and channels in which gold is washed and, in free games and the bonus, a
// glittering mine.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Ground.h"
#include "media/parts/Menswear.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/parts/Strides.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_wystravel/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_wystravel {

// The boughs are laid tier by tier from the bottom up, so upper ones overlap lower ones. The
// generator belongs to the caller and moves on with each leaf: trees that share it differ, and one
// more tree changes those drawn after it.
void fir(Layer& scene, Point foot, double height, Colour green, SeededRandom& random) {
    painted(strand({foot, foot - Point{0, height}}, height * .05, 1), 0x3c2418)(scene);
    for (int tier = 0; tier < 15; tier++) {
        // For a height of 230 the lowest tier sits 18 above the foot and reaches 66 sideways; the
        // highest sits 212 up and reaches 8. The added 4 keeps the top from shrinking to nothing.
        const double t = tier / 15., y = foot.y - height * (.08 + .9 * t), reach = height * .27 * (1 - t) + 4;
        for (int i = -5; i <= 5; i++) {
            // The tips in the middle hang lower than the outer ones, by .2 of the reach against
            // .09, which rounds the tier.
            const Point root{foot.x, y - reach * .3}, tip{foot.x + i / 5. * reach * random.between(.85, 1.1),
                    y + reach * .2 * (1 - std::abs(i) / 9.) + random.between(-2, 2)};
            // Leaves on the left are warmer and lighter, on the side of the sun. The share is at
            // most .8 + .15, so some of the dark green remains.
            painted(leaf(root, tip, reach * .14, i < 0 ? -2 : 2), mix(green * .45, mix(green, 0xffd8a0, .3),
                    smooth(2, -5, i) * .8 + random.between(0, .15)))(scene);
        }
    }
}

// A signpost with the emblems of the three kinds of free games.
static void crossroads(Layer& scene) {
    Figure sign(scene, {-30, 20, 190, 480});
    sign.add(matter::wood, strand("30,500 27,300 30,64", 20, 14), 0x8c5428, drawn(together({curve("27,90 25,300 27,490"), curve("34,80 33,260 35,480")}),
            {0x3c1c0c, .6}, 1.6));
    // The loop passes 1, 2 and 3 on as the kind of emblem, so the number and order of the places
    // below must match the kinds.
    int kind = 1;
    // Places where the numbers of the pay lines don't cover the signs.
    for (const Point at : Line("26,92 24,160 27,228")) {
        const double turn = kind == 2 ? .07 : -.09;
        // The board is drawn round the origin, moved to its place and then turned about that
        // place. The nails go through the same steps and so stay on the tilted board.
        const auto laid = [&](const Shape& shape) { return turned(moved(shape, at), at, turn); };
        plank(sign, laid(facet("-22,-30 21,-30 21,30 -22,30")), kind == 2 ? 0xd89858 : 0xf0c078);
        signEmblem(sign, kind, at - Point{1, 0}, .58);
        for (const double y : {-25., 25.}) sign.add(matter::cast(metal::iron), laid(disc({16, y}, 2.4)));
        kind++;
    }
    nugget(sign, {30, 46}, 15);
    sign.outline({0x241004, .9});
    place(scene, sign.canvas, 5);
}

static void waterfall(Layer& scene) {
    // The cliff gets a layer of its own, so that carve works on the rock and not on the sky behind
    // it.
    Layer cliff = scene.blank();
    painted(blob("880,90 | 900,60 940,50 980,40 | 980,570 | 850,570 | 870,420 860,300 884,200"), down(60, 560, {0xa88c98, 0x504460}))(cliff);
    carve(cliff, {.width = 26, .ledge = 50, .light = 0xffd8c8, .shade = 0x281c3c});
    cliff.put(scene);
    SeededRandom random(4);
    const auto left = [](double y) { return 918 - 5 * std::sin(y * .012) - y * .02; };
    Line stream;
    // The outline runs down the left edge and back up the right one, so the loop closes without
    // crossing itself. The fall widens on its way, from 38 + 2.1 at y 70 to 38 + 14.1 at y 470.
    for (double y = 70; y <= 470; y += 20) stream.push_back({left(y), y});
    for (double y = 470; y >= 70; y -= 20) stream.push_back({left(y) + 38 + y * .03, y});
    Layer water = scene.blank();
    painted(blob(stream), along({905, 0}, {965, 0}, {0xc8f4ff, 0xffffff, 0x70c8f0, 0xe8fcff, 0x58b0e8}), [&](cairo_t* c) {
        for (int i = 0; i < 150; i++) {
            const double x = random.between(900, 966), y = random.between(60, 460);
            // Two streaks of three are white and the third is blue, which gives 100 and 50.
            drawn(curve({{x, y}, {x + random.between(-1, 1), y + random.between(20, 80)}}), i % 3 ? Colour(0xffffff, .8) : Colour(0x3888c8, .5),
                  random.between(.8, 2.6))(c);
        }
    })(water);
    // The blur must come before the water joins the scene, or it would soften the cliff as well.
    blur(water, 1.2);
    water.put(scene);
    Layer lip(scene, {870, 30, 100, 90});  // two rocks, between which the waterfall begins
    painted(together({blob("880,64 | 904,50 922,60 918,84 896,96 |"), blob("944,66 | 962,48 990,50 990,100 956,92 |")}),
            down(48, 96, {0xd8b8b8, 0x504460}))(lip);
    carve(lip, {.width = 14, .ledge = 20, .light = 0xffd8c8, .shade = 0x281c3c});
    lip.put(scene);
    // The spray is centred on y 470, where the stream ends, and hides its cut edge.
    vapour(scene, {.middle = {930, 470}, .halfWidth = 70, .halfHeight = 34, .lit = white, .shaded = 0xa0d0e8, .strength = .95, .seed = 3});
    for (int i = 0; i < 26; i++) painted(star({random.between(892, 960), random.between(420, 560)}, 4, random.between(3, 8), 1.2), {0xffe060, .95})(scene);
}

// The mule bathes in a tub that he has put under the waterfall.
static void bathingMule(Layer& scene) {
    glowSpot(scene, {935, 430}, 60, {0xe0faff, .7});
    Figure bather(scene);
    // The point {75, 129} at the mule's lower edge lands at y 440, just above the rim of the tub
    // at 442. The tub and then the foam come later and cover the join.
    zoomed(bather, {75, 129}, {935, 440}, .47, [](Figure& it) { mule(it, .2); });
    plank(bather, facet("911,442 959,442 954,494 916,494"), 0xe09c50);
    bather.add(matter::cast(metal::brass), together({plate(912, 450, 46, 5, 2), plate(914, 476, 42, 5, 2)}));
    foam(bather, "913,441 924,438 935,442 946,438 957,441", 5);
    for (const Point at : Line("917,404 953,398 921,386")) drop(bather, at, 10, 0x70e0ff);
    bather.outline({0x241004, .9});
    place(scene, bather.canvas, 4);
}

static void valley(Layer& scene) {
    // The valley is painted from far to near. The sun stands at {180, 20}, and the sea below takes
    // the same point for its lamp; move both together, or the reflection no longer fits.
    sky(scene, {0x3c68d0, 0xa0a8f0, 0xffc0b0}, {{180, 20}, 0xffe0c0, .8}, {.colour = white, .amount = .4, .lowest = 140});
    ridge(scene, {.y = 100, .height = 80, .width = 130, .crest = 0xffd0d8, .foot = 0x6868b0, .fade = 110, .roughness = .6, .seed = 3});
    ridge(scene, {.y = 220, .height = 40, .crest = 0x508878, .foot = 0x98c098, .fade = 120, .roughness = .4, .seed = 7});
    ridge(scene, {.y = 330, .height = 14, .crest = 0x98b850, .foot = 0x585828, .fade = 200});
    sea(scene, {.horizon = 460, .bottom = 570, .far = 0x68d0e8, .near = 0x185888, .lamp = {180, 20}, .light = 0xfff4d0});
    SeededRandom random(6);
    // These firs are bluish and come before the mist, which veils them and makes them look far
    // away. The later rows are greener and stay clear.
    for (const Point at : Line("130,330 820,320 76,350 880,330")) fir(scene, at, 230, 0x5888a8, random);
    mist(scene, 230, 350, 0xffd8d0, .4);
    waterfall(scene);
    // The right fir is 250 high instead of 330, so its top ends at y 190 and the upper part of the
    // waterfall, which starts at 70, stays in view.
    for (const Point at : Line("104,440 858,440 72,470")) fir(scene, at, at.x > 480 ? 250 : 330, 0x2c8068, random);
    crossroads(scene);
    // The nearest firs come after the signpost, and the left one spreads over the foot of its
    // post.
    for (const Point at : Line("6,520 92,530 950,560")) fir(scene, at, 130, 0x38a060, random);
}

// A branching seam of gold in the rock. It has a bright core, and glints in some places.
void vein(Layer& scene, const Line& path, double width, int seed) {
    // The fixed seed gives the same vein each time the scene is painted.
    SeededRandom random(seed);
    Figure gold(scene);
    // A seam is a jagged copy of the given line: its points are shifted a little and marked as
    // corners. The dark stroke is half as wide again as the gold and goes first, so it shows as a
    // shadow along both sides.
    const auto seam = [&](const Line& line, double wide) {
        Line broken;
        for (const Point at : placesAlong(line, 17)) broken.push_back({at + Point{random.between(-5, 5), random.between(-6, 6)}, true});
        gold.mark(drawn(curve(broken), {0x2c1008, .6}, wide * 1.5));
        gold.add(matter::chased(metal::gold, wide * .5), strand(broken, wide, wide * .4));
        // Lumps sit on every third point but not on the two ends. Writing i + 1 < size() also
        // holds for an empty line, where size() - 1 would wrap round.
        for (std::size_t i = 1; i + 1 < broken.size(); i += 3)
            gold.add(matter::chased(metal::gold, 2), facet({polar(broken[i], .4, wide), polar(broken[i], 2, wide * .9), polar(broken[i], 3.6, wide * 1.1),
                    polar(broken[i], 5.2, wide * .8)}));
        return broken;
    };
    const Line trunk = seam(path, width);
    // Branches leave the trunk at points 2, 6, 10 and so on, at half its width. Their own points
    // are not used further, so a branch doesn't fork again.
    for (std::size_t i = 2; i + 1 < trunk.size(); i += 4) seam({trunk[i], trunk[i] + Point{random.between(10, 26), random.between(-34, 34)},
            trunk[i] + Point{random.between(26, 60), random.between(-50, 50)}}, width * .5);
    // The gold goes into the scene before the glints, which would otherwise lie under it.
    gold.canvas.put(scene);
    for (std::size_t i = 1; i < trunk.size(); i += 3) {
        glowSpot(scene, trunk[i], 22, {0xffb838, .4});
        painted(star(trunk[i] - Point{2, 2}, 4, random.between(5, 13), 1.4), {0xffffe0, .95})(scene);
    }
}

// A tunnel that leads deep into the mountain. Farther frames of timber are smaller, and darker against the glow at the
// end.
static void tunnel(Layer& scene) {
    constexpr Point end{480, 250};
    painted(blob("352,330 | 352,190 400,96 480,76 560,96 608,190 608,330 |"), around(end, 190,
            {{0, 0xffe0a0}, {.22, 0xf08828}, {.5, 0x60280c}, {1, 0x0c0608}}))(scene);
    // The frames go from the farthest to the nearest, so that near timber covers far timber.
    for (const double near : {.3, .52, .8, 1.1}) {
        Figure frame(scene);
        // Each frame has the same measures, shrunk towards the point at the tunnel's end. The feet
        // of the posts, at y 66, come to 250 + 76 * .3 = 273 in the farthest frame and to 334 in
        // the nearest.
        const auto at = [&](double x, double y) { return end + Point{x * near, (y + 10) * near}; };
        // The share runs from .1 to .9 for the four values of near. A value above 1.2 would take
        // it past 1.
        const Colour wood = mix(0x4c2410, 0xa86c38, near - .2);
        for (const double side : {-1., 1.})
            frame.add(matter::wood, facet({at(side * 106, -136), at(side * 84, -136), at(side * 90, 66), at(side * 116, 66)}), wood,
                      drawn(together({curve({at(side * 98, -130), at(side * 106, 60)}), curve({at(side * 91, -120), at(side * 98, 50)})}), {0x1c0c04, .6},
                      1.6 * near));
        frame.add(matter::wood, facet({at(-128, -158), at(128, -158), at(124, -132), at(-124, -132)}), wood * 1.1,
                  drawn(curve({at(-120, -146), at(120, -144)}), {0x1c0c04, .6}, 2 * near));
        for (const double side : {-1., 1.}) frame.add(matter::wood, wire({at(side * 88, -96), at(side * 56, -134)}, 12 * near), wood * .85);
        place(scene, frame.canvas, 5 * near);
    }
}

// Glowing crystals that grow from the foot of the wall.
static void crystals(Layer& scene, Point foot, double size, Colour colour) {
    glowSpot(scene, foot - Point{0, 34 * size}, 90 * size, alpha(colour, .55));
    Figure cluster(scene);
    // The crystals that lean most come first, and the nearly upright one stands in front of them.
    for (const auto& [lean, high, wide] : {std::tuple{-.62, 52., 11.}, {.66, 58., 11.}, {-.26, 84., 14.}, {.3, 72., 13.}, {.02, 60., 13.}}) {
        // Here y counts along the leaning crystal and x across it, so the corners can be given as
        // if it stood upright.
        const auto at = [&](double x, double y) { return foot + (dial(lean, y) + dial(lean + pi / 2, x)) * size; };
        cluster.add(matter::gem, facet({at(-wide, 0), at(-wide, high * .72), at(-wide * .1, high), at(wide, high * .66), at(wide, 0)}),
                    along(at(-wide, 0), at(wide, 0), {{0, mix(colour, white, .6)}, {.5, colour}, {1, colour * .55}}));
        cluster.mark(drawn(curve({at(-wide * .1, high), at(wide * .2, high * .6), at(wide * .2, 0)}), {0xffffff, .6}, 1.6 * size));
    }
    place(scene, cluster.canvas, 4);
}

static void gallery(Layer& scene) {
    SeededRandom random(9);
    painted(plate(0, 0, 960, 340), along({0, 0}, {960, 0}, {0xd08848, 0x704848, 0x241828, 0x704848, 0xd08848}))(scene);
    Layer rock = scene.blank();
    painted(plate(0, 0, 960, 350), along({0, 0}, {960, 0}, {{0, 0xb87c50}, {.14, 0x80584c}, {.34, 0x342840}, {.66, 0x342840}, {.86, 0x80584c},
            {1, 0xb87c50}}))(rock);
    carve(rock, {.width = 92, .ledge = 84, .light = 0xffb878, .shade = 0x0c0814, .strength = .95, .seed = 7});
    rock.put(scene);
    // The dark veil is strongest in the middle and gone towards the sides. The veins come after it
    // and keep their full shine.
    painted(plate(0, 0, 960, 350), around({480, 210}, 560, {{0, {0x08040c, .6}}, {.4, {0x100818, .25}}, {.8, {0x100818, 0}}}))(scene);
    for (const auto& [path, width, seed] : {std::tuple{Line("-20,150 70,190 150,140 250,176 330,128"), 9., 3},
            {Line("980,120 880,170 800,130 700,186 630,140"), 9., 5}, {Line("-20,270 60,250 130,286 210,262"), 6., 8},
                                            {Line("980,280 900,246 830,280 760,252"), 6., 11}})
        vein(scene, path, width, seed);
    tunnel(scene);
    // A wet floor, which mirrors the light at the tunnel's end.
    painted(plate(0, 300, 960, 270), down(300, 570, {0x4c3028, 0x9c6c44, 0x5c3c2c}), spots(300, {0, 300}, {960, 570}, 1, 4, {0x140c10, .5}))(scene);
    // The floor starts at y 300 and covers the lower edge of the rock wall and of the tunnel; the
    // sand is clipped to the same area.
    clipped(plate(0, 300, 960, 270), sand({.horizon = 290, .bottom = 590, .light = 0xe8b068, .shade = 0x38201c}))(scene);
    glowSpot(scene, {480, 320}, 240, {0xff9030, .6});
    Figure rubble(scene);
    for (double x = -10; x < 980; x += random.between(16, 46)) {
        const double size = random.between(7, 26);
        // No stones lie within 128 of the middle, which is the width of the tunnel's mouth, from x
        // 352 to 608.
        if (std::abs(x - 480) < 128) continue;
        Line edge;
        for (int i = 0; i < 7; i++) edge.push_back(Point{x, 316 - size * .3} + dial(i * 2 * pi / 7, size * random.between(.7, 1.1)));
        rubble.add({.relief = Relief::chiselled, .edge = 8, .depth = .9, .gloss = .1}, facet(edge), mix(0x3c3048, 0xc08860, std::abs(x - 480) / 480));
    }
    place(scene, rubble.canvas, 5);
    // The first entry sets the type for all of them. Its 1. must keep the point: as an int it
    // would turn the .66 of the next crystal into 0.
    for (const auto& [x, size, colour] : {std::tuple{52., 1., 0x38c8ffu}, {262., .66, 0xff58b0u}, {306., .44, 0x58e890u}, {664., .5, 0x38c8ffu},
                                          {716., .74, 0xa868ffu}, {904., 1.06, 0xff58b0u}})
        crystals(scene, {x, 322}, size, colour);
    Figure works(scene);
    // The gaps between the sleepers grow with t: they lie at y 302, then 313, then 325. They also
    // widen from 100 towards 400, so the track seems to come nearer. The rails follow and lie on
    // top.
    for (double t = 0; t < 1; t += .04 + t * .16) works.add(matter::wood, plate(430 - 150 * t, 302 + 268 * t, 100 + 300 * t, 5 + 20 * t), 0x684020);
    for (const double side : {-1., 1.}) works.add(matter::cast(metal::steel), strand({{480 + side * 34, 300}, {480 + side * 150, 580}}, 4, 13));
    for (const double x : {-4., 938.})
        works.add(matter::wood, together({plate(x, 0, 26, sceneHeight + 10), wire({{x + 13, 110}, {x < 480 ? 110. : 850., 14}}, 18)}),
            0x985c2c);
    plank(works, plate(-10, -4, 980, 30), 0xa86834);
    for (const double x : {50., 910.}) {
        works.mark(drawn(curve({{x, 20}, {x, 70}}), 0x241008, 3));
        // At a scale of .64 the lamp's middle, x 75, lies 48 from its left edge, so x - 48 hangs
        // it straight under the cord. Its handle starts near y 61 and overlaps the cord's end at
        // 70.
        works.stamp(placed([](cairo_t* c) { drawnSymbol(c, minersLamp).put(c); }, {x - 48, 58}, .64));
    }
    for (const double x : {50., 910.}) {
        // The glow goes straight into the scene while lamps and beams still wait in works, so the
        // light lies behind them. Its centre is the lamp's: 58 + 75 * .64 = 106.
        glowSpot(scene, {x, 106}, 250, {0xffa838, .55});
        glowSpot(scene, {x, 106}, 90, {0xffe0a0, .6});
    }
    place(scene, works.canvas, 4);
    motes(scene, 120, {0, 30}, {960, 490}, {0xffca3a, 0xffffff}, 3);
}

// The old prospector swings his pickaxe behind a full cart.
static void digger(Layer& scene) {
    constexpr Hue shirt{0xff7858, 0xe03028, 0x780c18};
    constexpr double u = 14.6;
    Figure man(scene);
    const Actor him{.face = {.centre = {140, 178}, .size = u, .skin = 0xf4b488, .man = true, .turn = .4}, .tilt = .1, .hips = {-.9, 4.4}, .shoulderDrop = .5, .spineBow = .5,
                    .build = 1.36};
    dungarees(man, him, shirt, 0x380810, {0x80a8f0, 0x2858a8, 0x0c1c58}, {{-1.4, 8}, {1.2, 8}});
    // The head gets the actor's tilt as well as his place, or it would sit upright on the leaning
    // body.
    zoomed(man, {72, 60}, him.face.centre, u / 23, [](Figure& head) { prospectorHead(head, 0, .4); }, him.tilt);
    const auto holding = [&](double side, Point hand) {
        return ArmPose{.side = side, .hand = hand, .grasp = Grasp::closed, .sleeve = .82, .cloth = shirt, .cuff = 0xffd060};
    };
    const ArmPose rear = holding(-1, {-1.6, -3.2}), front = holding(1, {2.1, -2.7});
    // The handle runs through both grips, so it follows the hands if a pose changes. With near at
    // 0 and far at 10 it starts at -3 and its tip lies at 21.
    const Point far = gripOf(him, rear), near = gripOf(him, front), tip = between(near, far, 2.1);
    man.add(matter::wood, strand({between(near, far, -.3), tip}, 8, 10), 0xc88848);
    // The parts of the pick are drawn round the origin, turned square to the handle and moved to
    // its tip.
    const auto iron = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, angleOf(near, far) + pi / 2), tip); };
    man.add(matter::chased(metal::silver, 4), iron(blob("-50,20 | -26,-6 0,-13 26,-6 | 50,20 | 24,7 0,2 -24,7 |")));
    man.add(matter::forged(metal::iron, 2), iron(plate(-8, -13, 16, 18, 3)));
    // The arms come after the pickaxe, so that the fists close round the handle.
    for (const ArmPose& arm : {rear, front}) drawArm(man, him, arm);
    // The point {193, 307}, on the ground midway between the wheels, lands at {128, 372}, and the
    // shade below lies at y 374.
    zoomed(man, {193, 307}, {128, 372}, .96, oreCart);
    man.outline({0x1c0804, .95}, 1.5);
    // The shade is painted before the man is placed and so lies under him and the cart.
    contactShade({128, 374}, 160, 14, {0x080408, .9})(scene);
    place(scene, man.canvas, 5);
}

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    gallery(scene);
    digger(scene);
    // The grading comes after both, so that miner and mine get the same tone.
    grade(scene, .15, 1.06, .08);
    scene.put(under);
}

void scene(cairo_t* under, bool mine) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    mine ? gallery(scene) : valley(scene);
    grade(scene, .15, 1.1, .05);
    // The mule comes after the grading and keeps his own colours. He belongs to the waterfall and
    // is left out in the mine.
    if (!mine) bathingMule(scene);
    scene.put(under);
}

}  // namespace art::slot_wystravel
