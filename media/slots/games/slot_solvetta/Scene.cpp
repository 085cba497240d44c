// The backgrounds: a terrace above a bay, at noon or, in free games, after sunset. In the bonus, a lemon tree stands on
// the terrace.
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_solvetta {

// Colours and light for one time of day. The alpha of `shade` is also the switch between day and
// evening: bay() draws stars only when it is above 0, and cliffTown() uses it to light the windows
// and darken walls and roofs. Another daytime set therefore needs alpha 0, as `noon` has.
struct TimeOfDay {
    Tones sky;
    SunOrMoon sun;
    Colour cloud, farSea, nearSea, hill, shade;  // `shade` lies over everything near the viewer
};

static const TimeOfDay noon{{0x1c6ce0, 0x6cc0ff, 0xe0f4ff, 0xe0f4ff}, {{640, 70}, 0xfff4c8, .6}, 0xffffff, 0x1c64c8, 0x20c8d0, 0x4a9a48, {0, 0}};
// The sun's y of 290 is a plain number that equals seaLine, so the sun stands right on the
// horizon. If seaLine moves, this has to move with it.
static const TimeOfDay evening{{0x141450, 0x7a3488, 0xff8a58, 0xff8a58}, {{520, 290}, 0xffa860}, 0x50246c, 0x8a4480, 0x141c58, 0x24284c, {0x1c1050, .5}};

static constexpr double seaLine = 290;

// Cliffs with houses on both sides of the picture. The caller fades out the left side.
static void cliffTown(Layer& scene, const TimeOfDay& hour) {
    Layer cliff = scene.blank();
    sideRocks(cliff, {.y = 420, .rise = 290, .free = 110, .width = 90, .crest = mix(hour.hill, 0xf0d8a0, .35), .foot = mix(hour.hill, 0x8a6a4a, .6) * .75,
                      .seed = 5});
    carve(cliff, {.width = 34, .ledge = 46, .light = mix(hour.sun.halo, 0xf0c890, .5), .shade = hour.hill * .35, .strength = .5});
    cliff.put(scene);
    // The seed is fixed, so each drawing gives the same town. Groves and houses draw from this one
    // generator in turn, so changing the number of groves also changes the houses.
    SeededRandom random(7);
    for (int i = 0; i < 60; i++) {  // lemon groves on the slopes
        const double out = random.between(170, 500), y = 420 - (out - 130) * random.between(.1, .72);
        foliage(scene, random, {480 + (i % 2 ? out : -out), y}, 30, 15, 120, 3.4, hour.hill * .4, mix(hour.hill * 1.25, hour.sun.halo, .2), hour.sun.at);
    }
    // Rows of houses, larger where they are nearer, with green between the rows.
    const Colour washes[] = {0xfff4e0, 0xffd89c, 0xf8b49c, 0xfff8f0, 0xffe8b0};
    // Farther rows come first, so that nearer houses cover them. The upper rows also start farther
    // out, at 168 + 184 * 1.2 = 389 from the middle against 149 in the lowest, so that the town
    // follows the cliffs.
    for (double y = 236; y < 440; y += 40) {
        const double size = .75 + (y - 236) / 400;
        for (const double side : {-1., 1.})
            for (double out = 168 + (420 - y) * 1.2; out < 500;) {
                const double wide = random.between(24, 32) * size, high = random.between(25, 37) * size;
                // `out` measures to the edge of the house that faces the middle, on either side.
                // With out 400 and wide 24, the right house starts at x 880, and the left one runs
                // from 56 to 80, which is 480 - 400.
                const double x = 480 + side * (out + wide / 2) - wide / 2, foot = y + (out - 300) * -.04, top = foot - high;
                const Colour wall = mix(washes[int(random.between(0, 5))], alpha(hour.shade, 1), hour.shade.a * 1.2),
                        roof = mix(0xc8643c, hour.hill, hour.shade.a);
                // The jump in tone between .66 and .68 is the corner between the lit front and the
                // wall in shade. The windows have to stay left of it: on a house 24 wide at size
                // 1, the second one ends at .44 * 24 + 4 = 14.6, and the corner lies at 15.8.
                painted(plate(x, top, wide, high), along({x, 0}, {x + wide, 0}, {{0, wall}, {.66, wall * .97}, {.68, wall * .76}, {1, wall * .7}}))(scene);
                painted(plate(x, foot - 5 * size, wide, 5 * size), alpha(hour.hill * .4, .35))(scene);
                painted(facet({{x - 2, top + 1}, {x + 4, top - 7 * size}, {x + wide - 4, top - 7 * size}, {x + wide + 2, top + 1}}),
                        down(top - 7 * size, top, {{0, mix(roof, white, .25)}, {1, roof * .8}}))(scene);
                for (double floor = top + 6 * size; floor < foot - 9 * size; floor += 12 * size)
                    for (const double window : {.16, .44})
                        painted(plate(x + window * wide, floor, 4 * size, 7 * size, 1.5), hour.shade.a > 0 ? 0xffd870 : 0x3c6488)(scene);
                out += wide + (random.between(0, 1) < .24 ? random.between(16, 34) : .5);
            }
        mist(scene, y - 30, y + 20, hour.sun.halo, .1);
    }
}

static void boats(Layer& scene, const TimeOfDay& hour) {
    for (Point at : Line("430,330 545,352 480,392")) {
        // Nearer boats lie lower and are larger: y 330 gives .86 and y 392 gives 1.74. A boat must
        // lie below y 270, where the size reaches 0.
        const double size = (at.y - 270) / 70;
        placed(all({painted(facet("0,-34 0,-3 -17,-3"), mix(white, hour.sun.halo, .4)), painted(facet("2,-28 2,-3 14,-3"), 0xffa048),
                    painted(facet("-18,0 18,0 12,6 -13,6"), 0x5a2418)}), at, size)(scene);
    }
}

static void balustrade(Figure& figure) {
    const Paint stone = down(440, 540, {0xfffaf0, 0xd8c4b0});
    std::vector<Shape> balusters;
    for (double x = 12; x < 960; x += 39)
        balusters.push_back(moved(blob("-7,0 | 7,0 | 4,16 12,44 6,62 9,72 | -9,72 | -6,62 -12,44 -4,16"), {x, 462}));
    // The balusters reach from y 462 to 534. They are added first, so that the rail, down to 464,
    // and the tiled base, from 530, cover their ends.
    figure.add(matter::porcelain, together(balusters), stone);
    figure.add(matter::lacquer(4), plate(-10, 446, 980, 18), stone);
    figure.add(matter::lacquer(3), plate(-10, 530, 980, 50), glaze, [](cairo_t* c) {
        for (double x = 0; x < 1000; x += 40) {
            painted(star({x, 552}, 8, 17, 9), cobalt)(c);
            painted(disc({x, 552}, 5.4), 0xffc828)(c);
            drawn(curve({{x + 20, 530}, {x + 20, 580}}), 0x8a8478, 1)(c);
        }
    });
}

static void pergola(Figure& figure) {
    for (const double x : {27., 933.}) {  // turned posts, whitewashed
        std::vector<Shape> post{plate(x - 9, -10, 18, 560)};
        for (double y = 20; y < 530; y += 92) {
            post.push_back(oval({x, y}, 15, 9));
            post.push_back(oval({x, y + 46}, 12, 30));
        }
        figure.add(matter::porcelain, together(post), along({x - 14, 0}, {x + 14, 0}, {0xffffff, 0xf4ece0, 0xb8b0c0}), [x](cairo_t* c) {
            // Repeats the steps of the loop that built the post, so that the blue rings lie on the
            // upper and lower edge of each collar. Both loops must change together.
            for (double y = 20; y < 530; y += 92) drawn(together({curve({{x - 20, y - 9}, {x + 20, y - 9}}), curve({{x - 20, y + 9}, {x + 20, y + 9}})}),
                    {0x1c4cd0, .7}, 2)(c);
        });
    }
    SeededRandom random(11);
    const auto bough = [&](const Line& line) {
        const Line places = placesAlong(line, 13);
        for (Point at : places) greenLeaf(figure, at, polar(at, random.between(0, 2 * pi), random.between(32, 50)), 10, lemonGreen, 3);
        for (std::size_t i = 2; i < places.size(); i += 5)
            lemonTwig(figure, places[i] + Point{random.between(-16, 16), 8}, pi / 2 + random.between(-.4, .4), 17);
    };
    bough("30,420 26,280 44,150 110,84 300,56 480,44");
    bough("930,420 934,280 916,150 850,84 660,56 480,44");
}

static void paperLamps(Layer& scene) {
    const Line cord = "20,330 56,190 140,120 310,112 480,96 650,112 820,120 904,190 940,330";
    const Colour papers[] = {0xff5a48, 0xffc038, 0x58c8ff, 0xff78c0};
    Figure figure(scene);
    figure.mark(drawn(curve(cord), 0x180c24, 1.6));
    int number = 0;
    for (Point at : placesAlong(cord, 82)) {
        const Colour paper = papers[number++ % 4];
        const Point middle = at + Point{0, 20};
        // Painted straight into the scene, while cord and lamps collect on the figure's own canvas
        // until the end. Every glow therefore lies behind all the lamps, not only its own.
        glowSpot(scene, middle, 70, alpha(paper, .55));
        figure.mark(painted(oval(middle, 19, 17), around(middle, 21, {{0, 0xfffbe0}, {.55, mix(paper, white, .25)}, {1, paper * .8}}),
                            drawn(together({oval(middle, 6, 17), oval(middle, 13, 17)}), alpha(paper * .6, .5), 1)));
        figure.add(matter::cast(metal::copper), together({plate(at.x - 7, at.y + 1, 14, 4, 1), plate(at.x - 7, at.y + 35, 14, 4, 1)}));
    }
    figure.canvas.put(scene);
}

static void bay(Layer& scene, const TimeOfDay& hour) {
    sky(scene, hour.sky, hour.sun, {.colour = hour.cloud, .amount = .4, .stretch = 4, .lowest = 270});
    if (hour.shade.a > 0) stars(scene, 90, 190);
    ridge(scene, {.y = seaLine - 4, .height = 22, .crest = mix(hour.farSea, toneAt(hour.sky, .6), .55), .foot = hour.farSea});
    sea(scene, {.horizon = seaLine, .bottom = sceneHeight, .far = hour.farSea, .near = hour.nearSea, .lamp = hour.sun.at, .light = hour.sun.halo});
    boats(scene, hour);
    // Fades out the left half of the town, where the open sea is.
    Layer town = scene.blank();
    cliffTown(town, hour);
    // The mask is clear at x 150 and full from 330 on, so at 240 the town is half visible. This
    // needs the town on a layer of its own, or sea and boats would fade too.
    fade(town, filled(along({150, 0}, {330, 0}, {{0, {0xffffff, 0}}, {1, white}})));
    town.put(scene);
    SeededRandom random(9);
    glitter(scene, random, 70, seaLine + 4, sceneHeight, 74, mix(hour.sun.halo, white, .5), 130);
}

void scene(cairo_t* under, bool freeGames) {
    const TimeOfDay& hour = freeGames ? evening : noon;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    bay(scene, hour);
    Figure near(scene);
    balustrade(near);
    pergola(near);
    // The place of this step matters. It darkens balustrade and pergola, while the win figures
    // pasted afterwards keep their own colours, and the paper lamps, drawn last into the scene,
    // are not dimmed either.
    tint(near.canvas, filled(hour.shade));
    pasted(near, {300, 340}, {84, 410}, .55, lemonPlays);
    pasted(near, {300, 340}, {878, 406}, -.55, scooterLeaps);
    place(scene, near.canvas, 3);
    if (freeGames) paperLamps(scene);
    grade(scene, .2, 1.08, freeGames ? .36 : .22);
    scene.put(under);
}

// Boughs of a lemon tree from back to front, as clouds of leaves that are lit from the upper left. Twigs with large
// leaves and blossoms hang out of them.
static void crown(Layer& scene) {
    SeededRandom random(6);
    struct Bough {
        Point at;
        double size, sun;
    };
    std::vector<Bough> boughs;
    for (int i = 0; i < 64; i++) {
        // Steps of 2.4 radians, close to the golden angle, with a radius that grows as a square
        // root, spread the boughs evenly over a disc. The radius runs from .09 to nearly 1, and
        // the next step stretches the disc into an oval that reaches farther down than up.
        const Point out = polar({}, i * 2.4, std::sqrt((i + .5) / 64));
        boughs.push_back({Point{480, 268} + Point{out.x * 352, out.y * (out.y > 0 ? 182 : 136)} + Point{random.between(-16, 16), random.between(-12, 12)},
                          random.between(50, 84), .5 - .3 * out.x - .42 * out.y});
    }
    // A smaller key is painted earlier. The key falls with the distance from the middle and with
    // y, so the middle ends up in front: it is -108 at (480, 270), -319 at the left rim (128, 270)
    // and -396 at the bottom (480, 450).
    std::ranges::sort(boughs, {}, [](const Bough& bough) { return bough.at.y * -.4 + std::hypot(bough.at.x - 480, bough.at.y * 2 - 540) * -.6; });
    // A dark layer of leaves for the whole tree, put down before the wood. It shows, together with
    // the branches, where the loop for the lit leaves skips a bough.
    for (const Bough& bough : boughs)
        foliage(scene, random, bough.at + Point{6, 14}, bough.size * 1.16, bough.size * .9, 150, 11, 0x04281c, 0x0c4828, bough.at - Point{80, 100});
    Figure wood(scene);
    wood.add(matter::wood, together({strand("474,470 430,370 350,290 262,262", 24, 4), strand("488,470 552,370 640,290 716,262", 24, 4),
                                     strand("480,470 474,330 486,200 480,132", 26, 4), strand("478,400 400,290 350,200 316,150", 18, 4),
                                     strand("484,400 570,290 620,210 652,152", 18, 4), plate(463, 440, 36, 60, 6)}), 0x7a4c28);
    place(scene, wood.canvas, 3);
    for (const Bough& bough : boughs) {
        if (random.between(0, 1) < .12) continue;  // a gap through which the inside of the tree can be seen
        // The clamp is needed because `sun` can pass 0 or 1 slightly at the rim: towards the upper
        // left it reaches .5 + hypot(.3, .42) = 1.016.
        const double sun = std::clamp(bough.sun, 0., 1.), wide = bough.size, high = bough.size * .62;
        painted(oval(bough.at + Point{5, high * .7}, wide, high * .7), fading(bough.at + Point{5, high * .7}, wide, {0x021c18, .5}))(scene);
        foliage(scene, random, bough.at, wide, high, 210, 8.4, mix(0x08402c, 0x14602c, sun), mix(0x4c9c3c, 0xd8f070, sun), bough.at - Point{70, 100});
    }
    Figure twigs(scene);
    for (const Bough& bough : boughs) {
        const double sun = std::clamp(bough.sun, 0., 1.), grows = random.between(-2.6, .2);
        const Point root = bough.at + Point{random.between(-30, 30), random.between(-26, 16)};
        if (random.between(0, 1) < .5)
            for (int i = int(random.between(2, 5)); i > 0; i--)
                greenLeaf(twigs, root, polar(root, grows + random.between(-1.5, 1.5), random.between(20, 44)), random.between(6, 9),
                          {mix(0x06341c, 0x1c6424, sun), mix(0x3c9c40, 0xb8ec60, sun)}, random.between(-7, 7));
        // The cast cuts towards zero, so draws below 1 give no blossom. That is 3 parts of a range
        // of 5.5, so about 55 percent of the boughs stay bare and the others get one to three.
        for (int i = int(random.between(-2, 3.5)); i > 0; i--)
            blossom(twigs, polar(root, grows + 2.2 * i, random.between(0, 16)), random.between(5, 11), mix(0xd8e0f8, 0xffffff, sun), 5, random.between(0, 2));
    }
    place(scene, twigs.canvas, 3);
}

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    bay(scene, noon);
    Figure near(scene);
    balustrade(near);
    // The trunk has the same wood colour as the branches that crown() lays over it later. Its foot
    // goes down to y 540, and the pot, added next from y 516, hides it.
    near.add(matter::wood, together({strand("480,540 474,460 484,380", 56, 36), strand("478,440 400,390 290,370", 30, 12),
                                     strand("482,430 570,385 690,375", 30, 12)}), 0x7a4c28);
    near.add(matter::porcelain, blob("390,516 | 570,516 | 556,560 540,600 | 420,600 | 404,560"), cobalt, painted(star({480, 552}, 8, 24, 12), 0xffd83c));
    near.add(matter::porcelain, wire("388,516 572,516", 16), glaze);
    place(scene, near.canvas, 3);

    crown(scene);
    grade(scene, .2, 1.08, .08);
    scene.put(under);
}

}  // namespace art::slot_solvetta
