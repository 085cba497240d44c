// The background of the reels: a staircase by candlelight and, in free games, a roof garden under the moon.
#include "media/parts/Architecture.h"
#include "media/parts/Cheering.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_harrowel/Symbols.h"

namespace art::slot_harrowel {

// The foot is the middle of the lower edge, and height is measured up to the tip. The sides are
// straight up to 1.6 * half below the tip, so height must be greater than that. With foot y 196,
// half 25 and height 178, the tip is at y 18 and the arch starts at 58.
static Shape lancet(Point foot, double half, double height) {
    return moved(blob({{-half, 0, corner}, {-half, half * 1.6 - height, corner}, {-half * .66, half * .6 - height}, {0, -height, corner},
                       {half * .66, half * .6 - height}, {half, half * 1.6 - height, corner}, {half, 0, corner}}), foot);
}

// A lit window. Where it is `visited`, a bat's shadow falls on its panes.
static void litWindow(Figure& wall, Point foot, double half, double height, bool visited) {
    // The frame is the same arch made larger, so a rim of 5 at the sides and 7 at the tip shows
    // around the pane.
    const Shape frame = lancet(foot, half + 5, height + 7), pane = lancet(foot, half, height);
    wall.lamp(foot - Point{0, height / 2}, height * .9, {0xffa030, .7});
    wall.add(matter::stone, frame, 0xb8b0e0);
    // The shadow is drawn before the bars, which therefore stay visible across it. An unvisited
    // window gets a drawing that does nothing, as both branches must give a Drawing.
    wall.mark(painted(pane, around(foot - Point{0, height * .36}, height * .75, {0xfffbd0, 0xffc850, 0xe87018}), all({
        visited ? painted(batShape(foot - Point{0, height * .52}, half * .95), {0x481028, .85}) : Drawing([](cairo_t*) {}),
        drawn(together({curve({foot, foot - Point{0, height}}), curve({foot + Point{-half, -height * .3}, foot + Point{half, -height * .3}}),
                        curve({foot + Point{-half, -height * .62}, foot + Point{half, -height * .62}})}), 0x301848, 3)})));
    wall.add(matter::stone, plate(foot.x - half - 9, foot.y, half * 2 + 18, 8, 2), 0xc8c0f0);
}

// One side of the staircase, which gets wider towards the player. It has a carpet, and a gargoyle on its post.
static void stair(Figure& hall, double side) {
    // Distances count outwards from the middle of the hall at x 480, and side is -1 or 1. For 456
    // this gives x 24 on the left and 936 on the right.
    const auto x = [&](double out) { return 480 + side * out; };
    litWindow(hall, {x(456), 196}, 25, 178, true);
    for (int step = 0; step < 9; step++) {
        // The steps grow as they come nearer: y goes from 262 to 506.8, the height from 16 to
        // 51.2, and the inner end from 404 to 132 off the middle. The drop to the next step is
        // 15.2 + 4.4 * step and the height 16 + 4.4 * step, so each front overlaps the next tread
        // by .8 and no gap opens. Change the two formulas together.
        const double y = 262 + step * 13 + step * step * 2.2, high = 16 + step * 4.4, inner = 404 - step * 34, sag = 8 + step * 2.4;
        const auto tread = [&](double from, double to) {
            return blob({{x(from), y, corner}, {x((from + to) / 2), y + sag}, {x(to), y - 2, corner}, {x(to), y + high - 2, corner},
                         {x((from + to) / 2), y + high + sag}, {x(from), y + high, corner}});
        };
        hall.add(matter::lacquer(2), tread(506, inner), down(y, y + high, {0xb06838, 0x401828}));
        // The carpet covers the outer seven tenths of each step. On the first it ends 434.6 from
        // the middle, on the last 244.2. The outer end, 506, lies beyond the picture's edge.
        const double carpetEnd = lerp(506, inner, .7);
        hall.add(matter::cloth, tread(506, carpetEnd), down(y, y + high, {{0, 0xff6070}, {.35, 0xd81c40}, {1, 0x680c24}}));
        hall.mark(drawn(curve({{x(carpetEnd + 5), y + 2}, {x(carpetEnd + 5), y + high - 3}}), 0xffc850, 3.4));
        hall.add(matter::cast(metal::gold), wire({{x(506), y + high - 3}, {x((506 + carpetEnd) / 2), y + high + sag * .8 - 2},
                                                  {x(carpetEnd), y + high - 4}}, 3));
    }
    // The post comes after the steps so that it stands in front of them. The gargoyle and its eyes
    // are placed from this point and move with it.
    const Point post{x(412), 286};
    hall.add(matter::lacquered, together({plate(post.x - 12, post.y, 24, 214, 4), oval(post + Point{0, 60}, 16, 9), oval(post + Point{0, 150}, 16, 9)}),
             along(post - Point{14, 0}, post + Point{14, 0}, {0xc87c48, 0x582418}));
    hall.add(matter::stone, batShape(post + Point{0, -22}, 30), 0x7c78a0);
    hall.add(matter::stone, together({oval(post + Point{0, -14}, 13, 16), disc(post + Point{0, -32}, 12),
                                      facet({post + Point{-10, -36}, post + Point{-13, -56}, post + Point{-1, -42}}),
                                      facet({post + Point{10, -36}, post + Point{13, -56}, post + Point{1, -42}})}), 0xa8a4c8);
    for (const double eye : {-4.6, 4.6}) hall.mark(disc(post + Point{eye, -33}, 2.8), 0xffd040);
    candelabra(hall, {x(456), 250}, 44, metal::silver, side * .4);
}

static void staircase(Layer& scene) {
    filled(down(0, sceneHeight, {0x58247c, 0x381450, 0x200c30}))(scene);
    // Every second row is shifted by 30, half the distance between two bats, so the wallpaper is
    // staggered.
    for (int row = 0; row < 12; row++)
        for (int i = 0; i < 17; i++) painted(batShape({i * 60. + row % 2 * 30, row * 44. + 10}, 15), {0xd090ff, .13})(scene);
    Figure hall(scene);
    for (const double x : {190., 480., 770.}) {
        hall.add(matter::stone, lancet({x, 300}, 50, 296), 0x786898);
        hall.mark(painted(lancet({x, 292}, 40, 274), down(10, 290, {0x4878e0, 0x182868}),
                          drawn(together({curve({{x, 0}, {x, 300}}), curve({{x - 50, 70}, {x + 50, 70}}),
                                          curve({{x - 50, 170}, {x + 50, 170}})}), 0x181028, 4)));
    }
    for (const double side : {-1., 1.}) {
        stair(hall, side);
        chandelier(hall, {480 + side * 270, -22}, 56, 90, metal::gold);
    }
    hall.outline({0x140620, .5});
    place(scene, hall.canvas, 3);
    // The light goes on after the hall has been placed, so it falls over the stone too. The first
    // two spots belong to the candelabra at x 24 and 936, the next two to the chandeliers at 210
    // and 750. They must follow if those are moved.
    for (const Point at : Line("24,214 936,214 210,30 750,30 30,400 930,400")) glowSpot(scene, at, 120, {0xff9a2e, .3});
}

static void roofGarden(Layer& scene) {
    // Sky, moon disc and foliage share this one position, so the light on the leaves comes from
    // where the moon stands.
    const SunOrMoon moon{{800, 50}, 0xb0c0ff, .8};
    sky(scene, {0x140c48, 0x483098, 0xb060a8}, moon, {.colour = 0x6850a8, .amount = .4, .stretch = 4});
    stars(scene, 150, 380);
    fullMoon(scene, moon.at, 44);
    // Bats further from y 46 are smaller: 26 at y 46, but 14 at y 16. The sine of x only serves to
    // give each a different tilt, at most .4 either way.
    for (const Point at : Line("780,46 720,24 190,30 240,16 862,20"))
        painted(turned(batShape(at, 26 - std::abs(at.y - 46) * .4), at, std::sin(at.x) * .4), 0x140828)(scene);
    Figure roof(scene);
    // The fixed seed gives the same garden each time. Foliage and roses draw from it in turn, so
    // another call in between would shift all that follows.
    SeededRandom random(3);
    for (const double x : {24., 936.}) {
        roof.add(matter::stone, plate(x - 44, 110, 88, 460), down(110, 570, {0x8880c0, 0x302850}), ashlar({x - 44, 110, 88, 460}, 34, int(x)));
        const Shape gable = facet({{x - 58, 124}, {x, -20}, {x + 58, 124}});
        roof.add(matter::lacquer(3), gable, 0x4c4488, [&](cairo_t* c) {  // slates, each with a moonlit edge
            for (int row = 0; row < 13; row++)
                for (int i = -4; i <= 4; i++) {
                    // Rows are 11 apart and slates 13 high, so each row overlaps the one above by
                    // 2. Odd rows move by 7.5, half a slate's spacing, to cover the joints.
                    const Point tile{x + i * 15. + row % 2 * 7.5, row * 11. - 16};
                    painted(plate(tile.x - 7, tile.y, 14, 13, 4), mix(0x585098, 0x2c2858, noise(i * 3., row * 3.)))(c);
                    drawn(curve({tile + Point{-6, 12}, tile + Point{0, 13.4}, tile + Point{6, 12}}), {0xb8c4ff, .75}, 1.4)(c);
                }
        });
        // The two conditions are opposite, so each tower has one bat's shadow, in the upper window
        // on the left and in the lower one on the right.
        litWindow(roof, {x, 232}, 22, 84, x < 480);
        litWindow(roof, {x, 370}, 24, 92, x > 480);
    }
    for (double x = 10; x < 960; x += 26) roof.add(matter::cast(metal::iron), together({wire({{x, 570}, {x, 420}}, 4), leaf({x, 424}, {x, 398}, 6)}));
    place(scene, roof.canvas, 3);
    // Foliage is drawn straight into the scene while the roses gather in their own figure, which
    // is placed after the loop. No bush can thus cover the roses of its neighbour.
    Figure roses(scene);
    for (const Point at : Line("4,404 40,440 14,470 70,486 956,404 920,440 946,470 890,486")) {
        foliage(scene, random, at, 48, 42, 120, 9, 0x08282c, 0x388878, moon.at);
        for (int i = 0; i < 2; i++) rose(roses, at + Point{random.between(-22, 22), random.between(-22, 22)}, 15, i ? 0xe8e0ff : 0xff8830, at.y);
    }
    place(scene, roses.canvas, 2);
    mist(scene, 440, 520, 0xc8b8ff, .6, 7);
}

void scene(cairo_t* under, bool onTheRoof) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    // Either background gets the same motes and the same grading. The two cheering figures come
    // after grade, so they keep their own colours, and put comes last to hand over the finished
    // layer.
    onTheRoof ? roofGarden(scene) : staircase(scene);
    motes(scene, 50, {0, 0}, {960, 480}, {0xffc060, 0xd0a0ff}, 3);
    grade(scene, .18, 1.06, .08);
    placed(cheering(butlerCheers, 0x140624), {-16, 330}, .5)(scene);
    placed(cheering(catCheers, 0x140624), {832, 330}, .5)(scene);
    scene.put(under);
}

}  // namespace art::slot_harrowel
