/*
 * Paints an elephant seen from the front, with a temple-like crown, a saddlecloth and a trunk that
 * sprays blossoms. Helpers make the legs and the crown; the main function sets the rest in fixed
 * coordinates, and its order of calls is what gives depth. The far legs lie behind the body and
 * the near ones in front of the cloth, then come ears, crown and head, and the trunk passes over
 * mouth and tusks. The trunk's line is kept and reused, so its wrinkles, its tip and the blossoms
 * follow it.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"
#include "media/parts/Treasure.h"

namespace art::greeter {

namespace mount {

constexpr Hue hide{0xe8e4ff, 0x8a94d8, 0x343c80}, ear{0xffd0dc, 0xd88ab0, 0x5a3c78}, cloth{0xff8a6a, 0xd82038, 0x6a0824},
      ivory{0xffffff, 0xfff0d0, 0xb89468},
    gold{0xfff4b0, 0xffb828, 0x9a500c};

void pillar(Figure& p, const Line& bones, bool near) {
    // The light sits on the second point, so bones needs at least two. A far leg is duller: its
    // light tone is mixed 80% towards the body tone, and that is cut to .7.
    p.add(matter::hide, strand(bones, 58, 46), lit(bones[1], 70, {mix(hide.light, hide.body, near ? 0. : .8), near ? hide.body : hide.body * .7,
          hide.deep}));
    const Point foot = bones.back();
    if (near)
        for (const int i : {-1, 0, 1}) p.add(matter::wax, oval(foot + Point{i * 14., 3}, 7, 6), ivory.body);
    p.add(matter::cast(metal::gold), strand({foot + Point{-24, -22}, foot + Point{0, -17}, foot + Point{24, -22}}, 8, 8));
}

// A crown in the shape of a small temple's roof.
void crown(Figure& p) {
    p.add(matter::cast(metal::gold), strand({{0, -250}, {0, -286}, {1, -318}}, 24, 3));
    // Tiers run from the top downwards, so each wider one overlaps the one above. In the lowest,
    // the jewels stand at 0, 13.6 and 27.2 to each side; the square of i lifts the outer ones by 2
    // to follow the rounded front.
    for (const auto& [y, half] : {std::pair{-284., 11.}, {-270., 17.}, {-255., 25.}, {-239., 34.}}) {
        p.add(matter::cast(metal::gold), oval({0, y}, half, 8));
        for (int i = -2; i <= 2; ++i) p.add(matter::gem, disc({i * half * .4, y + 2.5 - i * i * .5}, 2.8), i % 2 ? 0x14c8e0u : 0xff3a6au);
    }
}

}  // namespace mount

// An elephant that comes to meet the player, and throws blossoms out of its trunk.
void templeElephant(Figure& p) {
    using namespace mount;
    for (const double side : {-1., 1.}) pillar(p, {{side * 30, -90}, {side * 28, -50}, {side * 28, -14}}, false);
    const Shape back = blob({{-84, -110}, {-82, -190}, {-40, -238}, {40, -238}, {82, -190}, {84, -110}, {50, -58}, {-50, -58}});
    Clay(p).mass(back, .8).finish(matter::hide, filled(lit({0, -140}, 110, hide)));
    // Slightly wider than the back beneath it, so that the hide doesn't show at the sides. The
    // gold border that follows repeats its lower edge by hand.
    p.add(matter::silk, blob({{-86, -120, corner}, {-86, -196}, {-40, -243}, {40, -243}, {86, -196}, {86, -120, corner}, {0, -96}}),
          across({-80, -220}, {80, -110}, cloth));
    p.add(matter::cast(metal::gold), strand({{-86, -122}, {0, -98}, {86, -122}}, 8, 8));
    for (const double x : {-80., -66., 66., 80.}) silkTassel(p, {x, -118}, 22, 0xffc030, .2);
    for (const double side : {1., -1.}) pillar(p, {{side * 46, -112}, {side * 54, -60}, {side * 50, -6}}, true);
    for (const double side : {-1., 1.}) {
        // One outline serves the whole ear and its pink inside. With grow at 1 the top lies at
        // {82, -260}, and at -.6 it draws in to {72.4, -250.4}. The two points next to the head
        // don't depend on grow, so both shapes start there.
        const auto flap = [&](double grow) { return blob({{side * 30, -226}, {side * (76 + 6 * grow), -254 - 6 * grow}, {side * (102 + 6 * grow), -226},
              {side * (97 + 6 * grow), -164},
                                                          {side * (70 + 4 * grow), -112 + 6 * grow}, {side * 36, -132}}); };
        p.add(matter::hide, flap(1), lit({side * 70, -190}, 80, hide), painted(flap(-.6), lit({side * 64, -180}, 64, ear)));
    }
    crown(p);
    Clay(p).mass(oval({-19, -208}, 31, 28), .8).mass(oval({19, -208}, 31, 28), .8).mass(oval({0, -178}, 48, 42), .8).mass(oval({0, -146}, 38, 30), .8)
        .finish(matter::hide, filled(lit({0, -180}, 78, hide)));
    // Ends at x 6, where the trunk later covers it, so the smile shows at the left of the trunk.
    laugh(p, {.lip = {{-30, -138}, {-14, -128}, {6, -126}}, .depth = 24, .teeth = 0});
    for (const double side : {1., -1.})
        p.add(matter::horn, strand({{side * 25, -142}, {side * 36, -112}, {side * 60, -104}}, 15, 3), across({side * 20, -140}, {side * 50, -100}, ivory));
    // Runs from the face down, to the right and up again. The last point is the opening, and both
    // the pink end and the blossoms start from it.
    const Line trunk{{2, -166}, {8, -116}, {40, -84}, {76, -104}, {84, -164}, {74, -222}, {86, -270}};
    // The disc has half the trunk's first width as its radius and rounds off the root. The rungs
    // must get the same widths, 48 and 19, or the wrinkles would miss the edges.
    p.add(matter::hide, together({disc(trunk.front(), 24), strand(trunk, 48, 19)}), across({20, -180}, {100, -110}, hide),
          drawn(rungs(trunk, 48, 19, 24), alpha(hide.deep, .4), 1.8));
    p.add(matter::hide, oval(trunk.back(), 12, 7, .3), ear.body);
    for (const double side : {-1., 1.}) {
        const Point eye{side * 29, -180};
        merryEye(p, {.at = eye, .size = 11.5, .iris = 0x7a4a1c, .lid = hide.body, .gaze = {.2, .1}, .hooded = .08, .lean = side * -.1});
        p.mark(drawn(curve({eye + Point{-12, 9}, eye + Point{0, 14}, eye + Point{12, 9}}), alpha(hide.deep, .6), 2));
    }
    // Comes after the trunk so that its lower point lies over the root.
    p.add(matter::silk, blob({{-34, -222, corner}, {0, -236}, {34, -222, corner}, {20, -196}, {0, -166, corner}, {-20, -196}}),
          across({-30, -230}, {30, -180}, cloth));
    p.add(matter::cast(metal::gold), strand({{-36, -222}, {-20, -195}, {0, -166}, {20, -195}, {36, -222}}, 6, 6));
    p.add(matter::gem, disc({0, -204}, 8), 0x14c8e0);
    for (const double side : {-1., 1.}) p.add(matter::cast(metal::gold), disc({side * 14, -214}, 4));
    // A fixed seed keeps the spray the same each time it is painted.
    SeededRandom random(5);
    constexpr std::uint32_t colours[] = {0xff3a8c, 0xfff4fa, 0xffb81a};
    for (int i = 0; i < 14; ++i) {
        // Negative angles send the blossoms up and to the left, over the head. They go from 22 to
        // 105 away and grow from 6.5 to about 11 as they fly.
        const double angle = random.between(-1.2, -.12), far = 22 + i * 6.4;
        blossom(p, trunk.back() + dial(angle, far), 6.5 + i * .36, colours[i % 3], 5, angle);
    }
}

}  // namespace art::greeter
