// The background of the reels: a forest clearing under the full moon, with rows of trees in mist, a pond, glowing
// mushrooms and a lantern. In free games, it has violet light and more fireflies.
#include "media/parts/Cheering.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"
#include "media/slots/SlotLook.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

namespace {

// The sky's glow, the leaf light of the forest, the rays, the glitter on the pond and the last
// glow take their place from this point. The rows of trees use a literal 480 as the middle of the
// clearing, so moving the moon sideways would not move the clearing with it.
constexpr Point moon{480, 150};

// One mood of the scene. The same seeds and the same number of random draws serve both moods, so
// trees, leaves and stones stand in the same places in night and in awake.
struct TimeOfDay {
    // scene() reads sky[2] and wood[1] by index, and other code reads wood.back(), so a mood needs
    // at least three stops in sky and two in wood.
    Tones sky, wood;  // wood: from the farthest trees to the nearest
    Colour halo, mist, leafLight, bark;
    Tones pond;
    Light near;
    std::vector<Colour> fireflies;
    int count;
    double vignette;
};

// Designated initialisers must follow the order of the fields in TimeOfDay, so a new field takes
// the same place in the struct, here and in awake.
const TimeOfDay night{.sky = {{0, 0x050a26}, {.3, 0x0c2458}, {.55, 0x1c5a8e}, {.75, 0x3f9cb4}, {1, 0x2a7a94}},
                      .wood = {{0, 0x5fb4d0}, {.35, 0x3078a8}, {.7, 0x1c4c88}, {1, 0x143468}},
                      .halo = 0x9fe4ff,
                      .mist = 0x94e2f2,
                      .leafLight = 0x9ff4ff,
                      .bark = 0x7a6ac8,
                      .pond = {{0, 0x8fe8f8}, {.3, 0x2f8fb4}, {1, 0x0c2c5c}},
                      .near = {.x = .62,
                               .y = -.35,
                               .z = .40,
                               .backX = .95,
                               .backY = -.1,
                               .key = 0xbfeaff,
                               .sky = 0x5a7ad0,
                               .ground = 0x2a2a5a,
                               .rim = 0x8ff0ff},
                      .fireflies = {0xd8ff9a, 0xd8ff9a, 0x8ff4ff},
                      .count = 90,
                      .vignette = .05};

const TimeOfDay awake{.sky = {{0, 0x14062e}, {.3, 0x381468}, {.55, 0x7a3aa8}, {.75, 0xc46ac0}, {1, 0x7a3a90}},
                      .wood = {{0, 0xb070c0}, {.35, 0x6a3a98}, {.7, 0x341c66}, {1, 0x160a3a}},
                      .halo = 0xffb0f0,
                      .mist = 0xf0a8e8,
                      .leafLight = 0xffb8f4,
                      .bark = 0x9a5ac0,
                      .pond = {{0, 0xffc8f4}, {.3, 0xa85ac0}, {1, 0x341468}},
                      .near = {.x = .62,
                               .y = -.35,
                               .z = .40,
                               .backX = .95,
                               .backY = -.1,
                               .key = 0xffd0f4,
                               .sky = 0x9a6ad0,
                               .ground = 0x3a1c5a,
                               .rim = 0xff9cf0},
                      .fireflies = {0xffe890, 0xffa8e0, 0x9cf8ff},
                      .count = 190,
                      .vignette = .1};

// ---------------------------------------------------------------- trees

}  // namespace

// Paints one bough, then calls itself for two thinner ones until forks reaches 0. forks must not
// be negative, as 0 is the one value that stops the recursion. A call adds 2^(forks + 1) - 1 tips:
// 1 for forks 0, 3 for 1 and 7 for 2. tips is not cleared, so one list can gather several boughs.
void limb(cairo_t* c, SeededRandom& random, Point from, double angle, double length, double width, Colour wood, int forks,
          std::vector<Point>& tips) {
    Line spine{from};
    for (int i = 0; i < 4; i++) {
        // The bends add up: four steps of at most .28 can turn the bough by 1.12. The forks below
        // start from this changed angle, so they follow the bough's end, not its first direction.
        angle += random.between(-.28, .28);
        spine.push_back(polar(spine.back(), angle, length / 4));
    }
    painted(strand(spine, width, width * .55), wood)(c);
    tips.push_back(spine.back());
    if (forks == 0) return;
    for (int i = 0; i < 2; i++)
        limb(c, random, spine[std::size_t(2 + i % 3)], angle + random.between(.35, .95) * (i & 1 ? 1 : -1),
             length * random.between(.55, .8), width * .5, wood, forks - 1, tips);
}

namespace {

struct TreeRow {
    int number;   // 0 for the farthest of five rows of trees
    double near;  // 0 for the farthest row, 1 for the nearest
    Colour wood, leaf, light;
    double ground;
};

// The trunks stand on both sides of the clearing, and their branches leave the moon free.
std::vector<Point> trees(cairo_t* c, SeededRandom& random, const TreeRow& row) {
    std::vector<Point> tips;
    // From far to near the rows hold 15, 13, 11, 9 and 7 trunks, while the gap on either side of
    // the middle grows from 104 to 336.
    const int count = 15 - 2 * row.number;
    const double gap = 104 + 58 * row.number;
    for (int i = 0; i < count; i++) {
        const double side = i & 1 ? 1 : -1;
        // i / 2 drops the half, so trunks 0 and 1 share slot 0 on their two sides. In the farthest
        // row a slot is (500 - 104) / 8 = 49.5 wide, which puts the first pair 109 to 141 from the
        // middle.
        const double x = 480 + side * (gap + (i / 2 + random.between(.1, .75)) * (500 - gap) / ((count + 1) / 2));
        const double width = lerp(12, 27, row.near) * random.between(.75, 1.2),
                     foot = row.ground + random.between(-8, 8);
        // The trunk sways more the higher it gets. The lowest possible foot is 520 + 8 = 528, so
        // the top, 600 above it, lies at y -72 or higher and no cut end shows.
        painted(strand({{x + random.between(-6, 6), foot + 20},
                        {x, foot - 40},
                        {x + random.between(-14, 14), foot - 190},
                        {x + random.between(-22, 22), foot - 380},
                        {x + random.between(-30, 30), foot - 600}},
                       width, width * .5),
                row.wood)(c);
        painted(facet({{x - width * 1.3, foot + 14},
                       {x - width * .4, foot - 24},
                       {x + width * .4, foot - 24},
                       {x + width * 1.3, foot + 14}}),
                row.wood)(c);
        for (int k = 0; k < 4; k++) {
            const double y = foot - random.between(170, 420), reach = lerp(50, 120, row.near), towards = k & 1 ? 1 : -1;
            // Tests a rough end of the branch before drawing it. The limit grows from 190 in the
            // farthest row to 350 in the nearest. A branch left out takes no further random
            // numbers, so changing this limit shifts whatever is drawn later from the same
            // generator.
            if (distance({x + towards * reach, y - 60}, moon) < 190 + 40 * row.number) continue;
            // -pi / 2 points up, as y grows downwards. Trunks near the middle get shorter
            // branches: at 109 from it the factor is (109 - 40) / 200 = .345, and from 240 on it
            // is 1.
            limb(c, random, {x, y}, -pi / 2 + towards * random.between(.5, 1.15),
                 reach * random.between(.7, 1.2) * std::min(1., (std::abs(x - 480) - 40) / 200), width * .45, row.wood,
                 1, tips);
        }
    }
    return tips;
}

void leaves(cairo_t* c, SeededRandom& random, const TreeRow& row, const std::vector<Point>& tips) {
    auto clump = [&](Point at, double radius, double count, double size) {
        foliage(c, random, at, radius * 1.25, radius * .8, int(count), size, row.leaf, row.light, moon);
    };
    const double near = row.near;
    for (Point tip : tips)
        if (distance(tip, moon) > 100 + 36 * row.number)
            clump(tip, lerp(17, 40, near), lerp(70, 150, near), lerp(1.8, 4.2, near));
    for (int i = 0; i < 62; i++) {  // crowns along the top
        const double x = random.between(-20, 980), aside = std::abs(x - 480) / 480;
        // The crowns form an arch around the moon. In the middle their centres reach down to y 24
        // at most; at aside = 1 they reach 234 in the farthest row and 324 in the nearest.
        const Point at{x, random.between(-30, 24 + 300 * std::pow(aside, 1.25) * lerp(.7, 1, near))};
        if (distance(at, moon) > 112 + 30 * row.number)
            clump(at, lerp(24, 52, near), lerp(100, 220, near), lerp(2, 4.6, near));
    }
    for (int i = 0; i < 26; i++) {  // bushes along the ground
        // The bushes follow the dip of the soil, from 18 below row.ground in the middle to 16
        // above it at aside = 1, where they are also nearly three times as large.
        const double x = random.between(-10, 970), aside = std::abs(x - 480) / 480;
        clump({x, row.ground + 18 - 34 * aside * aside}, lerp(14, 30, near) * (.55 + aside), 90,
              lerp(1.6, 3.4, near));
    }
}

void ground(cairo_t* c, const TreeRow& row, const TimeOfDay& hour) {
    const double y = row.ground;
    const Shape soil = blob({{-10, sceneHeight + 10, corner},
                             {-10, y - 14, corner},
                             {240, y + 7},
                             {480, y + 24},
                             {720, y + 7},
                             {970, y - 14, corner},
                             {970, sceneHeight + 10, corner}});
    painted(soil, down(y - 14, y + 90, {{0, mix(row.wood, hour.leafLight, .22)}, {1, row.wood * .7}}))(c);
}

void forest(Layer& scene, SeededRandom& random, const TimeOfDay& hour) {
    // Rows go from far to near, so that a nearer one covers those behind it.
    for (int number = 0; number < 5; number++) {
        const double near = number / 4.;
        const Colour wood = toneAt(hour.wood, near);
        const TreeRow row{.number = number,
                          .near = near,
                          .wood = wood,
                          .leaf = wood * .85,
                          .light = mix(wood, hour.leafLight, .42 - .16 * near),
                          .ground = lerp(396, 520, near)};
        Layer layer = scene.blank();
        // trees() has to run first, as leaves() grows on the tips it returns. The soil comes last,
        // over the trunks and bushes.
        const std::vector<Point> tips = trees(layer, random, row);
        leaves(layer, random, row, tips);
        ground(layer, row, hour);
        layer.put(scene);
        // The mist lies in front of its row and behind the next. The farthest row is thus seen
        // through four bands and the nearest through none.
        if (number < 4) mist(scene, row.ground - 150, row.ground + 40, hour.mist, lerp(.5, .3, near), 30 + number);
        // The two nearest rows are painted after the rays and stand dark against them.
        if (number == 2) rays(scene, moon, hour.halo * .85, .6, 260);
    }
}

// ---------------------------------------------------------------- the clearing

void pond(Layer& scene, SeededRandom& random, const TimeOfDay& hour) {
    Layer water(scene, {280, 480, 400, 96});
    painted(
        blob("300,530 340,512 400,509 452,501 520,502 566,510 628,513 664,532 640,552 570,557 500,565 420,560 350,552"),
        down(500, 564, hour.pond))(water);
    tint(water, [&](cairo_t* c) {
        for (int i = 0; i < 90; i++)
            painted(oval({random.between(300, 660), random.between(502, 564)}, random.between(6, 26), random.between(.3, .8)),
                    alpha(i & 1 ? hour.halo : hour.wood.back().colour, random.between(.1, .35)))(c);
        glitter(c, random, moon.x, 502, 564, 46, {0xf4ffff, .9});
    });
    // The shadow follows the pond's edge because the water is still alone on its layer, so this
    // must come before put().
    innerShadow(water, alpha(hour.wood.back().colour, .8), {0, 3}, 4);
    water.put(scene);
    Figure stones(scene, {280, 470, 400, 100});
    stones.light = hour.near;
    for (Point at : Line("310,528 328,544 366,554 408,508 536,508 580,558 626,546 652,528 610,512 350,512")) {
        const double r = random.between(7, 15);
        // The outline is given for a radius of 1 and multiplied by r. At the largest r, 15, a
        // stone reaches 19.5 to the side, so the outermost ones span x 290 to 672 and fit the
        // figure's area of 280 to 680.
        stones.add(matter::stone,
                   blob({at + Point{-1.3, .4} * r, at + Point{-.8, -.5} * r, at + Point{.2, -.7} * r,
                         at + Point{1.2, -.1} * r, at + Point{1.3, .5} * r}),
                   down(at.y - r, at.y + r, {{0, toneAt(hour.wood, .3)}, {1, hour.wood.back().colour}}));
    }
    stones.canvas.put(scene);
}

}  // namespace

// The stem rises from foot, and the cap sits .92 of size above it. The cap adds another .86, so a
// mushroom of size 46 is about 82 high. A negative lean tips it to the left. cap must hold at
// least one tone, as its last one colours the underside.
void mushroom(Figure& figure, Point foot, double size, const Tones& cap, double lean) {
    const Point head = foot + Point{lean * .5, -.92} * size;
    figure.add(matter::wax,
               strand({foot, foot + Point{lean * .3, -.45} * size, foot + Point{lean * .5, -.95} * size}, size * .34,
                      size * .22),
               down(foot.y - size, foot.y, {0xe8ffff, 0x8fc4d8, 0x2a4a6a}));
    // Parts of the cap are drawn around the origin in units of size. Scaling and turning must come
    // before the move, or they would shift the cap away from its stem.
    auto leaning = [&](Shape shape) {
        return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean * .2), head);
    };
    // The pale underside is added before the cap, which covers its upper part. Its high ambient
    // value makes it look lit from within.
    figure.add({.depth = .6, .ambient = .95, .diffuse = .2, .gloss = 0, .rim = 0}, leaning(oval({0, 0}, .62, .2)),
               mix(cap.back().colour, white, .5));
    std::vector<Shape> spots;
    for (int i = 0; i < 5; i++) {
        // t runs from -.5 to .5, so the spots follow the cap's curve: the middle one sits at y
        // -.42 and the outer ones at -.195. Odd spots are .1 lower to break the row.
        const double t = i / 4. - .5;
        spots.push_back(oval({t * .95, -.42 + t * t * .9 + (i & 1 ? .1 : 0)}, .085, .06));
    }
    figure.add(matter::gem, leaning(blob("-.68,0 | -.55,-.55 0,-.86 .55,-.55 .68,0 | 0,.13")),
               down(head.y - size * .86, head.y + size * .1, cap), painted(leaning(together(spots)), {0xffffff, .85}));
}

namespace {

// The cord starts at y 70, just under the bough of nearTree(), so at.y should be more than 86. The
// glow comes before the pane and the iron, which stay sharp in front of it.
void lantern(Figure& figure, Point at) {
    figure.mark(drawn(curve({{at.x, 70}, at + Point{0, -16}}), 0x14102c, 1.4));
    figure.mark(added(painted(disc(at, 70), fading(at, 70, {0xffb84a, .8}))));
    figure.add({.depth = .5, .ambient = 1, .diffuse = .3, .gloss = .4, .rim = 0}, plate(at.x - 8, at.y - 11, 16, 22, 5),
               around(at, 14, {0xffffff, 0xffe690, 0xf08a20}));
    std::vector<Shape> iron{facet({at + Point{-11, -10}, at + Point{0, -19}, at + Point{11, -10}}),
                            plate(at.x - 10, at.y + 10, 20, 4, 2)};
    for (double bar : {-7.5, 0., 7.5}) iron.push_back(plate(at.x + bar - .8, at.y - 10, 1.6, 21, .5));
    figure.add(matter::cast(metal::bronze), together(iron));
}

// The old tree at the picture's left edge, with ivy, mushrooms and a lantern. A mirrored one stands at the right edge.
Layer nearTree(Layer& scene, const TimeOfDay& hour, int seed) {
    Figure figure(scene, {0, 0, 260, sceneHeight});
    figure.light = hour.near;
    figure.contact.strength = .5;
    // The seed shapes the grain and the ivy. Its lowest bit also sets the ivy's length: an odd
    // seed ends it at y 370, an even one at 430, so the two sides of the picture differ.
    SeededRandom random(seed);
    const Matter bark{
        .depth = .8, .ambient = .42, .diffuse = .55, .gloss = .05, .focus = 8, .rim = 1.1, .shade = .4, .bump = 7};
    const Colour light = hour.bark, dark = light * .3;
    const Drawing grain = [&](cairo_t* c) {
        for (int i = 0; i < 360; i++) {
            const double x = random.between(-10, 200), y = random.between(-60, sceneHeight), length = random.between(20, 110),
                         sway = random.between(-6, 6);
            drawn(curve({{x, y}, {x + sway, y + length * .4}, {x + sway * .6, y + length}}),
                  i % 3 ? alpha(dark * .6, random.between(.3, .7)) : alpha(light, random.between(.15, .4)),
                  random.between(.5, 2))(c);
        }
    };
    // The bough starts at x 20, inside the trunk, and is added first, so the trunk covers its
    // thick end.
    figure.add(bark, strand("20,130 70,78 130,56 190,62 226,46", 34, 5),
               down(40, 140, {{0, light * .75}, {1, dark * 1.3}}), grain);
    figure.add(bark,
               blob("-20,-20 | 62,-20 | 57,60 58,140 57,215 52,290 51,360 57,420 68,470 84,510 | 100,530 125,545 "
                    "170,560 | 178,600 | -20,600 |"),
               along({0, 0}, {90, 0}, {{0, light * .66}, {.7, light * .9}, {1, mix(light, white, .2)}}), grain);

    const Tones cyan{0xeaffff, 0x4fe6f4, 0x1464b4}, pink{0xffeaff, 0xf07af0, 0x7a1fa8};
    // These fungi start inside the bark and stick out of it: the first reaches x 50 + 1.4 * 13 =
    // 68, about 10 past the trunk's edge.
    for (auto [x, y, size] : {std::tuple{50., 206., 13.}, {42., 224., 11.}, {54., 238., 9.}})
        figure.add(matter::wax,
                   blob({{x - size, y, corner},
                         {x, y - size * .68},
                         {x + size * 1.4, y, corner},
                         {x + size * .1, y + size * .25}}),
                   down(y - size, y + size * .3, cyan));
    for (auto [at, colour] : {std::pair{Point{54, 222}, Colour(0x3fd8ff, .55)},
                              {{120, 540}, {0xd05cff, .55}},
                              {{60, 520}, {0x3fd8ff, .55}}})
        figure.mark(added(painted(disc(at, 80), fading(at, 80, colour))));
    mushroom(figure, {96, 546}, 26, pink, -.3);
    mushroom(figure, {126, 560}, 20, cyan, .4);
    mushroom(figure, {72, 530}, 17, cyan, -.6);
    mushroom(figure, {150, 566}, 13, pink, .5);

    Line ivy;
    for (int i = 0; i < 11; i++) ivy.push_back({34 + 20 * std::sin(i * .9 + seed), -10. + i * (seed & 1 ? 38 : 44)});
    const LeafColours leaves{0x0a3a44, 0x3fb898};
    figure.add(matter::leaf, strand(ivy, 4, 2), 0x1f5a54);
    for (std::size_t i = 1; i < ivy.size(); i++)
        for (double side : {-1., 1.})
            greenLeaf(figure, ivy[i], polar(ivy[i], pi / 2 + side * random.between(.6, 1.3), 22), 8, leaves);
    // Blossoms sit on points 1, 3, 5, 7 and 9; 1, 5 and 9 are blue, 3 and 7 pink. They come after
    // the leaves so that none covers them.
    for (std::size_t i = 1; i < ivy.size(); i += 2) {  // blossoms on the ivy, which opens them by night
        const Colour bloom = i % 4 == 1 ? 0x8cecff : 0xffa0f0;
        figure.mark(added(painted(disc(ivy[i], 34), fading(ivy[i], 34, alpha(bloom, .6)))));
        blossom(figure, ivy[i], 11, bloom, 5, double(i));
    }
    lantern(figure, {176, 104});
    // canvas is a member of a local object, so the language does not move it on return without
    // this std::move.
    return std::move(figure.canvas);
}

// A large moon above the reels, with branches in front of it.
void greatMoon(Layer& scene, const TimeOfDay& hour) {
    constexpr Point at{480, 60};
    glowSpot(scene, at, 460, alpha(hour.halo, .7));
    fullMoon(scene, at, 212, 0xfbffff, mix(0xb8d0ec, hour.halo, .3));
    // A generator of its own keeps these boughs independent of the forest and the pond.
    SeededRandom random(14);
    std::vector<Point> tips;
    // The two upper boughs start above the picture and point down towards the middle; the two
    // lower ones point up towards it. With two forks they give 7 tips apiece, 28 in all.
    for (const auto& [from, angle, length] : {std::tuple{Point{250, -10}, .35, 250.}, {Point{710, -10}, pi - .3, 250.}, {Point{330, 130}, -.7, 130.},
            {Point{650, 140}, pi + .8, 130.}})
        limb(scene, random, from, angle, length, 11, hour.wood.back().colour * .5, 2, tips);
    for (const Point tip : tips) foliage(scene, random, tip, 24, 13, 40, 5, hour.wood.back().colour * .5, hour.leafLight, at);
}

// An owl that lands on the old tree, claws first.
void landingOwl(Layer& scene) {
    Figure bird(scene, {-10, -20, 170, 150});
    const Point chest{62, 50};
    for (const double side : {-1., 1.})
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 7; i++) {
                const Point root = chest + Point{side * (9 + i * 2.), -6};
                // The wing opens like a fan: feather 0 ends 26 below its root, feather 6 ends 34
                // above it. The second row is shorter and paler and lies over the first.
                feather(bird, {root, root + Point{side * (16 + i * 6.) * (row ? .62 : 1), lerp(26, -34, i / 6.) * (row ? .66 : 1)}, row ? 5.4 : 6.,
                               row ? 0x9484d8u : 0x4c3c90u, row ? 0xd8ccffu : 0xb0a0f0u});
            }
    bird.add(matter::feather, oval(chest + Point{0, 12}, 17, 23), 0xffe8c4, plumage({40, 36}, {86, 90}, 7, 5,
            [](Point p) { return mix(0xfff0d0, 0x7668b4, smooth(9, 20, std::abs(p.x - 62))); }));
    bird.add(matter::feather, blob("62,28 | 44,14 | 42,34 46,48 62,54 78,48 82,34 | 80,14 |"), 0x8878cc);
    for (const double side : {-1., 1.}) {
        const Point eye{62 + side * 9, 36};
        bird.add(matter::feather, disc(eye, 10), 0xffe9c0);
        bird.mark(disc(eye, 6.4), 0xffc830);
        bird.mark(disc(eye, 3.4), 0x180c20);
        bird.mark(disc(eye + Point{-1.6, -1.8}, 1.4), white);
        for (const double toe : {-4., 0., 4.}) bird.add(matter::horn, wire({chest + Point{side * 8, 32}, chest + Point{side * 10 + toe, 42}}, 3), 0xffc050);
    }
    // The eye discs reach x 63 and x 61, so they overlap in the middle. The beak is added after
    // them and covers part of that overlap.
    bird.add(matter::horn, facet("58,40 66,40 62,50"), 0xf09028);
    bird.outline({0x0c0828, .95});
    place(scene, bird.canvas, 4);
}

// A lamp with warm light in the hollow of a tree.
void lampInHollow(Layer& scene, Point at) {
    Figure hollow(scene, Area{at.x, at.y, 0, 0}.grown(60));
    hollow.add(matter::wood, oval(at, 23, 33), 0x40286c);
    hollow.mark(oval(at + Point{0, 2}, 17, 27), around(at + Point{0, 8}, 30, {0xfff8c0, 0xffb030, 0x70280c}));
    hollow.add(matter::cast(metal::bronze), together({plate(at.x - 9, at.y + 20, 18, 5, 2), plate(at.x - 7, at.y - 10, 14, 4, 1),
            wire({at + Point{-6, -8}, at + Point{-7, 20}}, 2),
                                                      wire({at + Point{6, -8}, at + Point{7, 20}}, 2)}));
    hollow.canvas.put(scene);
    // The glow goes straight onto the scene, after the lamp, because its radius of 130 is larger
    // than the figure's area, and it should light the bark around the hollow too.
    glowSpot(scene, at, 130, {0xff9828, .8});
}

}  // namespace

// Paints from back to front on a layer of its own; under receives the picture in one step at the
// end. The order of the calls decides what covers what: the owl must follow the left tree, on
// whose bough its claws rest.
void scene(cairo_t* under, bool freeGames) {
    const TimeOfDay& hour = freeGames ? awake : night;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    // The fixed seed gives the same picture on each call. forest() and pond() share this
    // generator, so another number of draws in the forest also moves the ripples and stones of the
    // pond.
    SeededRandom random(5);
    sky(scene, hour.sky, {moon, hour.halo, .7},
        {.colour = mix(hour.sky[2].colour, hour.halo, .4), .amount = .5, .stretch = 2.8, .lowest = 380});
    stars(scene, 220, 280, 5);
    forest(scene, random, hour);
    fullMoon(scene, moon, 62, 0xf4f8ff, 0x9cb8dc);
    pond(scene, random, hour);
    grass(scene, {.blades = 700,
                  .y = 560,
                  .rise = 26,
                  .shortest = 12,
                  .longest = 34,
                  .tip = mix(hour.leafLight, hour.wood[1].colour, .45),
                  .foot = hour.wood.back().colour,
                  .gap = 200});
    grass(scene, {.blades = 1000,
                  .y = 584,
                  .rise = 26,
                  .shortest = 14,
                  .longest = 38,
                  .tip = toneAt(hour.wood, .45),
                  .foot = hour.wood.back().colour * .6,
                  .seed = 9});
    nearTree(scene, hour, 31).put(scene);
    // The second tree is also drawn for the left edge and then flipped about the middle. The
    // closure owns its layer, so the layer lives until the flipped drawing is done.
    mirrored([side = nearTree(scene, hour, 78)](cairo_t* c) { side.put(c); }, sceneWidth / 2)(scene);
    greatMoon(scene, hour);
    landingOwl(scene);
    Figure foot(scene);
    const Tones cyan{0xeaffff, 0x4fe6f4, 0x1464b4}, pink{0xffeaff, 0xf07af0, 0x7a1fa8};
    for (const auto& [x, y, size, lean] : {std::tuple{14., 478., 46., -.1}, {42., 486., 30., .25}, {950., 484., 34., -.2}})
        mushroom(foot, {x, y}, size, size > 40 ? cyan : pink, lean);
    pasted(foot, {300, 440}, {82, 349}, .95, spiritCheers);
    pasted(foot, {300, 340}, {906, 418}, .46, foxCheers);
    place(scene, foot.canvas, 4);
    // These glows surround the caps of the mushrooms at both edges, so they move with the
    // positions above.
    for (const Point lit : Line("18,446 950,462")) glowSpot(scene, lit, 90, {0x58d8ff, .5});
    lampInHollow(scene, {932, 230});
    lampInHollow(scene, {24, 170});
    motes(scene, hour.count, {0, 130}, {sceneWidth, sceneHeight}, hour.fireflies, 5);
    glowSpot(scene, moon, 420, alpha(hour.halo, .1));
    // Grading works on the whole picture, so it follows the last glow and the fireflies.
    grade(scene, .30, 1.12, hour.vignette);
    scene.put(under);
}

}  // namespace art::slot_velmoriad
