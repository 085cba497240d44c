/*
 * Draws the symbols of the reels and the moth that cheers beside a win. A symbol gets a figure and
 * a phase and works out its motion from that phase, with no state kept here between calls. Parts
 * are laid from back to front, and the outline follows once they are all there, so that it can go
 * round the whole. The moth is shared: the symbol joins beating wings to her body, while the
 * cheering figure has raised wings of its own and uses the same body, held still.
 */
#include "media/paint/Clay.h"
#include "media/paint/Noise.h"
#include "media/parts/Architecture.h"
#include "media/parts/Cheering.h"
#include "media/parts/Flames.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Lamplighters.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_marrovex {

constexpr std::uint32_t night = 0x180c20;

void cloudPuffs(Figure& figure, Point middle, double width, Colour light, Colour shade, int seed) {
    // The cloud is built anew on each call, so a caller that animates has to pass the same seed,
    // or the puffs would jump from picture to picture.
    SeededRandom random(seed);
    figure.mark(oval(middle, width / 2, width * .1), shade);
    for (int i = 0; i < 9; i++) {  // puffs of cloud, first those at both ends, last the middle one
        // place goes -1, .875, -.75 and so on to 0, closing in from both ends. The square makes
        // the middle largest and highest: at width 132 the last puff has a radius of 17 to 24 and
        // is raised by 13.5, while the first has 9 to 13 and is raised by 4.
        const double place = (i % 2 ? 1 : -1) * (1 - i / 8.), radius = width * random.between(.1, .14) * (1.3 - .6 * place * place);
        const Point at = middle + Point{place * width * .4, -width * .06 * (1.7 - 1.2 * place * place)};
        figure.smudge(disc(at, radius), around(at - Point{radius * .3, radius * .5}, radius * 1.5,
                                               {{0, light}, {.45, mix(light, shade, .25)}, {1, shade}}), width * .004);
    }
}

void eveningStar(Figure& figure, double phase) {
    const Point heart{75, 57};
    const double turn = .12 * swing(phase), grown = 1 + .07 * pulse(phase, 2);
    // Both stars take the same turn and growth, so they move as one piece; the gold one has longer
    // points and lies on top.
    figure.add(matter::chased(metal::silver, 8), star(heart, 8, 56 * grown, 17, turn));
    figure.add(matter::chased(metal::gold, 9), star(heart, 4, 60 * grown, 15, turn));
    figure.add(matter::cast(metal::brass), disc(heart, 20));
    figure.add(matter::glass, disc(heart, 16), around(heart - Point{4, 5}, 22, {0xffffff, 0xb8f4ff, 0x3c9ce8}));
    figure.lamp(heart, 34 + 12 * pulse(phase, 2), {0xd8f8ff, .75});
    nameplate(figure, "SCATTER", scatterViolet, metal::brass, {75, 119});
    figure.outline(night);
    figure.halo(heart, 74, {{0, {0xa8e8ff, .8}}, {1, {0xa8e8ff, 0}}});
}

void wildMarrovex(Figure& figure, double phase) {
    bustOf(figure, marrovex, phase);
    nameplate(figure, "WILD", wildGreen, metal::brass, {75, 119});
    figure.outline(night);
}

void lampOnCloud(Figure& figure, double phase) {
    const double lit = pulse(phase, 2);
    const Hue iron{0x8cd8e8, 0x1c6c8c, 0x082c48};
    figure.add(matter::lacquered, plate(70, 84, 10, 36, 3), glazed(84, 120, iron));
    figure.add(matter::cast(metal::gold), wire({{52, 78}, {60, 90}, {75, 92}, {90, 90}, {98, 78}}, 5));
    figure.add(matter::glass, facet("38,34 112,34 97,82 53,82"), around({75, 62}, 48, {{0, white}, {.35, 0xfff08c}, {.8, 0xffa020}, {1, 0xd85c10}}));
    // The flame follows the glass, which would otherwise cover it, and comes before the side bars,
    // which stand in front of it.
    flame(figure, {75, 80}, 44 + 4 * lit, .4 * swing(phase, 3));
    for (const double side : {-1., 1.}) figure.add(matter::lacquered, strand({{75 + side * 37, 34}, {75 + side * 22, 83}}, 6, 5), glazed(34, 84, iron));
    figure.add(matter::lacquered, blob("28,37 | 44,24 60,10 75,7 90,10 106,24 122,37 | 75,41"), glazed(6, 40, iron));
    figure.add(matter::cast(metal::gold), wire({{30, 37}, {75, 40}, {120, 37}}, 4.4));
    figure.add(matter::forged(metal::gold, 3), plate(48, 79, 54, 9, 3));
    figure.add(matter::cast(metal::gold), disc({75, 6}, 6));
    figure.lamp({75, 60}, 40 + 10 * lit, {0xffe080, .75});
    // The cloud comes last of the parts, to hide the foot of the post that ends at y 120.
    cloudPuffs(figure, {75, 120}, 132, 0xffffff, 0x98b4f0, 4);
    figure.outline({0x0c1c3c, .95});
}

// Both wings of a moth whose body lies at (75, 66).
static void mothWings(Figure& figure, double beat) {
    // Shapes are given for the left wing and mirrored for the right. The beat narrows them towards
    // x 75 and leaves their height alone: a tip at x 1 moves to 30.6 at a beat of .6. The right
    // wing gets .92 of the beat, so the two are not quite alike.
    const auto sided = [&](const Shape& shape, double side) { return scaled(side < 0 ? shape : mirrored(shape), {75, 60}, beat * (side < 0 ? 1 : .92), 1); };
    for (const double side : {1., -1.}) {
        figure.add(matter::feather, sided(blob("70,66 44,72 26,90 26,114 | 40,108 48,120 | 58,108 68,116 | 73,92"), side),
                   around({75, 92}, 60, {0xffe8a0, 0xa8d8ff, 0x3878d0}),
                   all({drawn(sided(curve("27,113 40,104 48,116 58,104 68,112"), side), 0x1c4ca8, 5), painted(sided(disc({48, 90}, 8), side), 0xff8c38),
                        painted(sided(disc({48, 90}, 4), side), 0xfff4a0)}));
        figure.add(matter::feather, sided(blob("72,50 | 54,24 28,6 1,8 | 8,28 4,44 | 18,58 20,72 | 46,82 73,72 |"), side),
                   along({4, 10}, {74, 74}, {0xffffff, 0xc8e4ff, 0x5c98e8}),
                   all({drawn(sided(curve("3,10 10,28 6,44 20,58 22,71 46,80"), side), 0x2058b8, 8),
                        drawn(sided(together({curve("72,56 44,34 16,20"), curve("72,62 40,58 20,56")}), side), {0x3870c8, .6}, 2),
                        painted(sided(disc({38, 42}, 13), side), 0x123078), painted(sided(disc({38, 42}, 9.4), side), 0xff9c28),
                        painted(sided(disc({38, 42}, 5), side), 0xfff090), painted(sided(disc({35, 38}, 2.6), side), white)}));
    }
}

// The moth in a pilot's goggles and leather sleeves, with a lamp of her own.
static void mothHerself(Figure& figure, double phase, double joy) {
    const double lit = pulse(phase, 2);
    for (const double side : {-1., 1.})
        feather(figure, {{75 + side * 7, 24}, {75 + side * (42 + 2 * joy), 2}, 3.4, 0xfff4d8, 0xd89848, side * -9});
    const Line belly{{75, 62}, {75, 92}, {77 + 2 * swing(phase), 126}};
    figure.add(matter::fur, strand(belly, 36, 9), down(58, 124, {0xfff0c8, 0xf0b050, 0xb86020}), drawn(rungs(belly, 44, 18, 8, .4), 0x7c3c18, 3.4));
    // 17 spikes behind 15 do not line up, so the darker ruff shows between the points of the white
    // one. The first tuple fixes the types for the second, and the suffix u makes the colours
    // unsigned in both.
    for (const auto& [spikes, radius, colour] : {std::tuple{17, 25., 0xc8d8f8u}, {15, 21., 0xffffffu}})
        figure.add(matter::fur, star({75, 64}, spikes, radius, radius * .72, .1), colour);
    Clay(figure).mass(blob("75,17 91,22 97,37 90,51 75,61 60,51 53,37 59,22"), .9).swell(oval({75, 51}, 10, 7), 2.4)
        .finish(matter::fur, all({filled(down(18, 60, {0xffffff, 0xe8ecff, 0xc0ccf0})),
                                  hairs(420, {50, 14}, {100, 64}, {{{0, white}, {1, 0x8898c8}}, 5, .4, .35, awayFrom({75, 42})})}));
    for (const double side : {-1., 1.}) {
        livelyEye(figure, {75 + side * 9.2, 40}, 6.4, 0xe88818, 0x98a8d8, {.1, .2}, .26 + .7 * moment(phase, .5, .2));
        figure.mark(strand({{75 + side * 4, 32.4}, {75 + side * 10, 29.6}, {75 + side * 16, 32.6}}, 2, 3), 0x384878);
    }
    laughingMouth(figure, {75, 51.4}, 5.4, .5 + .5 * joy);
    figure.add(matter::hide, wire("55,27 75,21 95,27", 4.4), 0x6c3818);
    for (const double side : {-1., 1.}) {
        figure.add(matter::cast(metal::brass), disc({75 + side * 8.4, 22}, 8));
        figure.add(matter::glass, disc({75 + side * 8.4, 22}, 5.6), around({72 + side * 8.4, 19}, 8, {0xd8fcff, 0x38b8e8, 0x0c4878}));
    }
    // The lamp precedes the arms so that the fists close over it.
    handLamp(figure, {75, 64}, 1.16, 0xffd040, .8 + .4 * lit);
    for (const double side : {-1., 1.}) {
        const Joints joints{{75 + side * 17, 69}, {75 + side * 32, 88}, {75 + side * 21, 99}};
        constexpr Colour glove = 0xe8f0ff;
        raisedArm(figure, {.joints = joints, .width = 9, .cloth = {0x90a8f0, 0x3450b8, 0x142058}, .skin = glove, .cuff = 0xffc848, .palm = Palm::none});
        // The fist takes the place of the hand that Palm::none leaves out. Its angle on the right
        // is pi + .2, the mirror image of -.2 on the left, since pi - (-.2) = pi + .2.
        figure.add(matter::skin, fist({joints.wrist, side > 0 ? pi + .2 : -.2, 13, glove, side}));
    }
}

void silverMoth(Figure& figure, double phase) {
    // The beat goes from .6 to 1 and makes three whole strokes per phase, so phase 1 joins phase 0
    // without a jump. The wings come first because the body covers their roots.
    mothWings(figure, .8 + .2 * std::cos(fullTurn * 3 * phase));
    mothHerself(figure, phase, 0);
    figure.outline({0x10205c, .95});
}

// The moth's wings stand up as she lifts her lamp beside the amount won.
void cheeringMoth(Figure& figure) {
    for (const double side : {1., -1.}) {
        // The right wing is made narrower and a little lower before it is mirrored, as if it were
        // turned away: a point at x 30 first moves to 47.1. Both wings then shift 22 to the left.
        // The right one is drawn first, so the left overlaps it.
        const auto wing = [&](const Shape& shape) { return moved(side < 0 ? shape : mirrored(scaled(shape, {75, 70}, .62, .92)), {-22, 0}); };
        figure.add(matter::feather, wing(blob("76,70 | 56,76 34,92 28,116 | 42,114 50,126 | 62,114 70,116 | 78,96")),
                   around({53, 84}, 52, {0xffe8a0, 0xa8d8ff, 0x3878d0}),
                   all({drawn(wing(curve("28,115 42,108 50,122 62,110 70,112")), 0x1c4ca8, 6), painted(wing(disc({48, 96}, 8)), 0xff8c38),
                        painted(wing(disc({48, 96}, 4)), 0xfff4a0)}));
        figure.add(matter::feather, wing(blob("76,58 | 66,14 50,-24 30,-46 | 30,-20 22,-4 | 30,16 26,36 | 44,66 76,72 |")),
                   along({30, -40}, {70, 70}, {0xffffff, 0xa8d0ff, 0x3c78d8}),
                   all({drawn(wing(curve("30,-45 32,-20 24,-4 32,16 28,35 44,65")), 0x2058b8, 8),
                        drawn(wing(together({curve("76,60 58,16 40,-28"), curve("76,66 54,42 32,26")})), {0x3870c8, .6}, 2),
                        painted(wing(disc({47, 12}, 11)), 0x123078), painted(wing(disc({47, 12}, 8)), 0xff9c28), painted(wing(disc({47, 12}, 4)), 0xfff090),
                        painted(wing(disc({45, 9}, 2.2)), white)}));
    }
    // The body moves about as far left as the wings, from 75 to 54, and so stays between them. A
    // change to one shift needs the same change to the other. Joy of 1 spreads the feelers and
    // gives the mouth its full value, .5 + .5.
    zoomed(figure, {75, 39}, {54, 10}, 1.3, [&](Figure& figure) { mothHerself(figure, 0, 1); });
}

void oilCan(Figure& figure, double phase) {
    const double tip = .14 * pulse(phase, 2);
    // Every part of the can passes through this turn, so it tips as one piece. The drop does not,
    // and falls straight down.
    const auto placed = [&](const Shape& shape) { return turned(shape, {60, 108}, tip); };
    figure.add(matter::cast(metal::copper), placed(wire("34,62 12,58 9,90 32,98", 8)));
    figure.add(matter::cast(metal::copper), placed(strand("72,56 100,46 134,16", 14, 5)));
    figure.add(matter::cast(metal::copper), placed(blob("28,116 | 24,84 38,58 60,50 82,58 96,84 92,116 |")));
    figure.add(matter::enamel, placed(blob("30,106 | 29,84 60,78 91,84 | 90,106 60,112")), 0xd83c34, painted(placed(star({60, 95}, 5, 11, 5)), 0xffe8a0));
    figure.add(matter::forged(metal::brass, 3), placed(plate(24, 112, 72, 10, 4)));
    figure.add(matter::cast(metal::brass), placed(together({plate(50, 38, 20, 15, 4), disc({60, 36}, 8)})));
    // The fraction of phase * 2 lets a drop fall twice per phase. At phase .75 it is 1.5 - 1 = .5,
    // which puts the drop's point at y 18 + 23 = 41; after 46 units it starts again at the spout.
    const double fall = phase * 2 - std::floor(phase * 2);
    figure.add(matter::glass, blob({{137, 18 + 46 * fall, corner}, {143, 30 + 46 * fall}, {137, 37 + 46 * fall}, {131, 30 + 46 * fall}}), 0xffb428);
    figure.outline({0x30100c, .95});
}

void matchbox(Figure& figure, double phase) {
    // The lid and the two sides repeat each other's corners, and (44, 102) belongs to all three. A
    // corner moved in one outline must be moved in the others, or the box gapes.
    figure.add(matter::paper, facet("8,80 74,62 112,80 44,102"), down(60, 102, {0x58c8ff, 0x1c70d8}),
               all({painted(star({60, 81}, 5, 17, 7.4, .3), 0xffe060), drawn(facet("15,81 74,65 103,80 44,98"), 0xffffff, 2)}));
    figure.add(matter::paper, facet("8,80 44,102 44,126 8,103"), 0xe84838);
    figure.add(matter::paper, facet("44,102 112,80 112,103 44,126"), 0xa85c30, spots(70, {44, 76}, {112, 126}, .8, 1.6, 0x4c1c08));
    // A burning match, as long as its box.
    const Point head{62, 48};
    figure.add(matter::wood, wire({{132, 116}, head}, 11), along({130, 116}, head, {0xffe8b8, 0xe8a858}));
    figure.add(matter::wax, oval(head, 11, 9, .8), 0x6c1c10);
    // The flame is set 14 below the middle of the match's head and drawn over it, so that it wraps
    // the head.
    flame(figure, head + Point{0, 14}, 66 + 5 * swing(phase, 3), .4 * swing(phase, 4));
    figure.lamp(head - Point{0, 10}, 34 + 8 * pulse(phase, 2), {0xffc040, .6});
    figure.outline({0x280c10, .95});
}

void weatherBalloon(Figure& figure, double phase) {
    // Moving the view sways the whole picture at once, so the parts below keep fixed coordinates.
    figure.view({-5 * swing(phase), 3 * swing(phase, 2)}, 150);
    const Shape skin = blob("75,4 106,14 118,42 104,70 | 84,88 66,88 | 46,70 32,42 44,14");
    figure.add(matter::silk, skin, white, [](cairo_t* c) {
        constexpr std::uint32_t stripes[] = {0xe84838, 0xfff0d0, 0x28a8c8, 0xfff0d0, 0xffc038, 0xfff0d0, 0xe84838};
        for (int i = 0; i < 7; i++) {
            // Seven stripes share the width from -1 to 1, and the right edge of one is the left
            // edge of the next, which leaves no gap. The middle one, i = 3, runs from -1/7 to 1/7,
            // or x 68.4 to 81.6 where it is widest. The list of colours needs an entry for each
            // stripe.
            const double left = -1 + i * 2 / 7., right = left + 2 / 7.;
            painted(blob({{75, 2, corner}, {75 + left * 46, 40}, {75 + left * 12, 92, corner}, {75 + right * 12, 92, corner},
                          {75 + right * 46, 40}}), stripes[i])(c);
        }
    });
    // The factor -.2 leads away from the middle: a rope at x 66 ends at 64.2 and one at 84 ends at
    // 85.8. The basket, added next, covers the lower ends.
    for (const double x : {66., 84.}) figure.mark(drawn(curve({{x, 87}, {lerp(x, 75, -.2), 104}}), 0x5c3414, 2));
    figure.add(matter::wood, blob("60,102 | 90,102 | 87,126 75,129 63,126 |"), 0xb87030,
               drawn(together({rungs("75,102 75,130", 40, 40, 5, 0), curve("68,102 70,130"), curve("82,102 80,130")}), 0x5c2c0c, 1.5));
    // The cosine moves the two cups between 9 to either side of x 108 and the middle, where they
    // meet at phase .125. This looks like a wheel seen from its edge, turning twice per phase.
    const double spin = 9 * std::cos(fullTurn * 2 * phase);
    figure.mark(wire({{96, 108}, {108, 100}}, 3), 0x38302c);
    for (const double side : {-1., 1.}) figure.add(matter::cast(metal::silver), disc({108 + side * spin, 99}, 5));
    figure.outline({0x201838, .95});
}

}  // namespace art::slot_marrovex
