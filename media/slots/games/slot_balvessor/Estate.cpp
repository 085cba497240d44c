/*
 * Draws the rice, the bale of rice and the two castles, each as a stack of shapes added from back
 * to front. `crest`, `riceEar` and `whiteCastle` are building blocks: they take their place and
 * size from the caller and set no outline, so that several of them can share one figure.
 * `riceBale` and `castle` are complete symbols, which add an outline after their last shape. Their
 * movement comes from `phase` alone, so the same phase gives the same picture.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Masonry.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_balvessor/Symbols.h"

namespace art::slot_balvessor {

// The five grains sit a fifth of a turn apart, and each oval is turned by the same angle as its
// place, so its long axis points away from the centre. The grains end at .6 + .38 = .98 of the
// radius: with a radius of 24 they reach 23.5. The result is one shape, which a caller can fill,
// cast or squeeze as a whole.
Shape crest(Point centre, double radius) {
    std::vector<Shape> grains{disc(centre, radius * .17)};
    for (int i = 0; i < 5; i++) grains.push_back(oval(centre + dial(i * fullTurn / 5, radius * .6), radius * .25, radius * .38, i * fullTurn / 5));
    return together(grains);
}

// `grain` scales everything but the stalk's course: the stem's thickness, the distance between
// grains and their size. The direction of the line matters, because the stem thins and the grains
// hang towards its end.
void riceEar(Figure& figure, const Line& stalk, double grain) {
    figure.add(matter::leaf, strand(stalk, grain * .36, grain * .2), 0x98b838);
    // Places are .62 of a grain apart while a grain is 1.24 long, so neighbours overlap and the
    // ear looks dense.
    const Line places = placesAlong(stalk, grain * .62);
    std::vector<Shape> grains[2];
    // The first two fifths stay bare stem: of 20 places, 8 to 19 bear grains. The stalk must be
    // long enough for three places, since the start is then at least 1 and there is a place before
    // it to take the direction from.
    for (std::size_t i = places.size() * 2 / 5; i < places.size(); i++) {
        // Odd places lean .55 radians to one side of the stalk, even places as far to the other.
        // The grain's centre lies .5 of a grain out and its half length is .62, so its inner end
        // still covers the stem.
        const double angle = angleOf(places[i - 1], places[i]) + (i % 2 ? .55 : -.55);
        grains[i % 2].push_back(oval(polar(places[i], angle, grain * .5), grain * .62, grain * .32, angle));
    }
    for (const auto& side : grains) figure.add(matter::horn, together(side), 0xffe070);
}

void riceBale(Figure& figure, double phase) {
    // y grows downwards, so the negative hop lifts the bale. Hop and sway both run twice in a
    // phase.
    const double hop = -5 * pulse(phase, 2), sway = 3 * swing(phase, 2);
    for (const double side : {-1., 1.}) {
        greenLeaf(figure, {75, 60}, {75 + side * 34, 6}, 4.4, summerGreen, side * 5);
        riceEar(figure, {{75, 56}, {75 + side * 20, 22}, {75 + side * 44, 13 + sway}, {75 + side * 62, 30 + sway}}, 8);
    }
    // Only shapes passed through `laid` hop. The ears, the gradient's range, the shine and the
    // nameplate keep their places.
    const auto laid = [&](const Shape& shape) { return moved(shape, {0, hop}); };
    figure.add(matter::silk, laid(blob("40,42 | 80,35 122,44 | 134,74 122,104 | 80,111 40,106 |")),
               down(36, 110, {0xfff4a0, 0xf8c030, 0xb06c0c}), [&](cairo_t* c) {
        // The straw lines bulge away from mid-height, which makes the bale look round: at y = 74
        // the line is straight, at y = 42 its middle rises by 5.
        for (double y = 42; y < 110; y += 4.6) drawn(laid(curve({{30, y}, {82, y + (y - 74) * .16}, {136, y}})), {0x8c4c08, .45}, 1)(c);
    });
    for (const double x : {66., 88., 110.}) {
        const Line rope{{x, 37}, {x + 11, 73}, {x, 109}};
        figure.add(matter::cloth, laid(wire(rope, 6.4)), 0xe82818, drawn(laid(rungs(rope, 6.4, 6.4, 16)), 0x780810, 1));
    }
    // The end of the bale is 25 by 33, seen at a slant. Star and crest are drawn round and then
    // narrowed to .76, about 25 / 33, to lie in the same plane.
    figure.add(matter::silk, laid(oval({40, 74}, 25, 33)), 0xf8c838, drawn(laid(scaled(star({40, 74}, 22, 36, 10), {40, 74}, .76, 1)), {0x8c4c08, .6}, 1));
    figure.add(matter::enamel, laid(oval({39, 74}, 15, 20)), 0xd82018, painted(laid(scaled(crest({39, 74}, 17), {39, 74}, .76, 1)), 0xfff4d8));
    // The glint crosses the bale from x = 40 to x = 120 in one phase and is at 80 halfway.
    figure.shine({40 + 80 * phase, 56}, 34, {0xffffff, .6 * pulse(phase)});
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x301404, .95});
}

void whiteCastle(Figure& figure, Point foot, double size, Colour wall, Colour window) {
    // Scaling about the origin must come before the move to `foot`; the other way round, the
    // foot's own coordinates would be scaled too. The textures take areas instead of shapes, so
    // each area below repeats this sum by hand and must change with its shape.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::stone, laid(blob("-46,-22 | 46,-22 | 50,-10 58,0 | -58,0 | -50,-10")), wall * .62,
               ashlar({foot.x - 60 * size, foot.y - 24 * size, 120 * size, 26 * size}, 15 * size, 3));
    // Half widths are 42, 31 and 20, and wall tops -44, -69 and -94. Walls are 23 high but 25
    // apart; the roof below, from top - 10 to top + 4, fills the gap of 2.
    for (int floor = 0; floor < 3; floor++) {
        const double half = 42. - floor * 11, top = -44. - floor * 25, rise = floor == 2 ? 15 : 10;
        figure.add(matter::paper, laid(plate(-half, top, 2 * half, 23)), wall, [&](cairo_t* c) {
            plaster({foot.x - half * size, foot.y + top * size, 2 * half * size, 23 * size}, 5 * size, floor)(c);
            // The row shrinks with the storey: seven windows at half width 42, five at 31 and
            // three at 20.
            for (double x = 7 - half; x < half - 8; x += 11) painted(laid(plate(x, top + 8, 5, 8)), window)(c);
        });
        // The tips stand 17 outside the wall at top - 5, nine units above the lower edge, so the
        // eaves swing up. `corner` keeps a point sharp where the curve would otherwise round it.
        const Shape roof = laid(blob({{-half - 17, top - 5, corner}, {-half, top - 3}, {12 - half, top - rise, corner},
                                      {half - 12, top - rise, corner}, {half, top - 3}, {half + 17, top - 5, corner},
                                      {half + 4, top + 4, corner}, {-half - 4, top + 4, corner}}));
        // The roof takes in some of the wall's colour, so a castle with darker walls gets a darker
        // roof without another argument.
        figure.add(matter::lacquer(1.5), roof, mix(0x209898, wall * .3, .3), [&](cairo_t* c) {
            tiling({foot.x - (half + 18) * size, foot.y + (top - rise) * size, 2 * (half + 18) * size, (rise + 5) * size}, 3.4 * size, floor)(c);
            // Each rib starts at .8 of its distance from the middle, so the ribs spread towards
            // the eaves.
            for (double x = -half - 8; x < half + 10; x += 5) drawn(laid(curve({{x * .8, top - rise}, {x, top + 4}})), {0x042830, .5}, size)(c);
        });
        if (floor < 2)
            figure.add(matter::paper, laid(facet({{-15, top + 2}, {0, top - 12}, {15, top + 2}})), wall,
                       drawn(laid(curve({{-16, top + 2}, {0, top - 12, corner}, {16, top + 2}})), 0x106068, 5 * size));
    }
    for (const double side : {-1., 1.}) figure.add(matter::cast(metal::gold), laid(strand({{side * 6, -108}, {side * 11, -112}, {side * 8, -118}}, 5, 1.5)));
}

// The castle, seen from the foot of its rock: each storey shows two walls and a roof that swings up at its corners.
void castle(Figure& figure, double phase) {
    // Both walls use this one colour, so all the windows flicker together.
    const Colour lit = mix(0xffc850, 0xfff0a0, pulse(phase, 2));
    figure.add(matter::stone, blob("14,134 | 26,108 36,98 | 88,94 124,102 | 132,118 140,134 |"), down(94, 134, {0xd0c8c0, 0x6c6878}),
               leather({10, 94}, {142, 136}, 11, 0x28283c, .8));
    struct Storey {
        double foot, high, left, ridge, right;  // `ridge`: where the corner between the walls stands
    };
    // Storeys go from the bottom up, and each wall covers part of the roof below it: the first top
    // is at 104 - 26 = 78 and the next foot at 76. `corner_` has its underscore because plain
    // `corner` is the mark for sharp points in the roof below.
    for (const auto& [foot, high, left, corner_, right] : {Storey{104, 26, 30, 82, 122}, {76, 23, 40, 81, 112}, {50, 20, 49, 80, 102}}) {
        // The right wall's far edge rises by a tenth of the wall's width at top and foot alike: 40
        // wide gives 4. Both edges stay parallel.
        const double top = foot - high, drop = (right - corner_) * .1;
        figure.add(matter::paper, facet({{left, foot - 2}, {left, top - 2}, {corner_, top}, {corner_, foot}}), 0xfffaf0, [&, foot = foot, left = left,
                                                                                                                          corner_ = corner_](cairo_t* c) {
            for (double x = left + 6; x < corner_ - 7; x += 12) painted(plate(x, top + high * .4, 7, high * .36, 1), lit)(c);
            painted(plate(left, foot - 5, 60, 3), 0x584038)(c);
        });
        figure.add(matter::paper, facet({{corner_, foot}, {corner_, top}, {right, top - drop}, {right, foot - drop}}), 0xb8b4d0, [&, corner_ = corner_,
                                                                                                              right = right](cairo_t* c) {
            for (double x = corner_ + 6; x < right - 6; x += 11) painted(plate(x, top + high * .34, 5.4, high * .36, 1), mix(lit, 0xd07020, .4))(c);
        });
        const Shape roof = blob({{left - 19, top - 6, corner}, {left + 4, top - 6}, {left + 14, top - 17, corner}, {corner_ + 6, top - 20},
                                 {right - 8, top - 19, corner}, {right, top - 8},
                                 {right + 17, top - 11, corner}, {right + 6, top + 1}, {corner_ + 2, top + 6, corner}, {left - 4, top + 3}});
        figure.add(matter::lacquered, roof, down(top - 20, top + 6, {0x58d8c8, 0x18889c, 0x084858}), [&, left = left, corner_ = corner_,
                                                                                                      right = right](cairo_t* c) {
            // The upper end of each rib is drawn towards the corner between the walls, by .24 on
            // this side and .3 on the other, so the ribs of both slopes lean to the same ridge.
            for (double x = left - 16; x < corner_; x += 6.4) drawn(curve({{lerp(x, corner_, .24), top - 18}, {x, top + 6}}), {0x042c38, .55}, 1.5)(c);
            for (double x = corner_ + 4; x < right + 16; x += 6) drawn(curve({{lerp(x, corner_, .3), top - 19}, {x, top + 6}}), {0x042c38, .7}, 1.5)(c);
        });
        figure.add(matter::cast(metal::gold), together({strand({{left - 10, top - 1}, {left - 18, top - 5}, {left - 22, top - 13}}, 5, 2),
                                                        strand({{right + 9, top - 4}, {right + 17, top - 10}, {right + 19, top - 18}}, 5, 2)}));
    }
    figure.add(matter::cast(metal::gold), together({strand("64,12 60,4 65,-1", 6, 2), strand("96,11 100,3 95,-2", 6, 2), wire("63,13 97,12", 5)}));
    // A branch in blossom, near enough to touch.
    const double sway = 2 * swing(phase, 2);
    // Only the outer points of the branch sway; its first two points stay still.
    figure.add(matter::wood, together({strand({{-4, 132}, {24, 124}, {48, 128 + sway}, {72, 118 + sway}}, 8, 2.4), strand({{24, 124}, {30, 108},
                                                                                                              {20, 94 + sway}}, 5, 1.6)}), 0x6c3c2c);
    int number = 0;
    // Blossoms 0, 3 and 6 are the large ones, and the two pinks alternate.
    for (const Point at : Line("20,94 32,104 14,112 36,120 52,128 70,116 60,112 8,126")) {
        blossom(figure, at + Point{0, sway}, number % 3 ? 9.4 : 12, number % 2 ? 0xff98c8 : 0xffc0dc, 5, number);
        number++;
    }
    figure.outline({0x101428, .95});
}

}  // namespace art::slot_balvessor
