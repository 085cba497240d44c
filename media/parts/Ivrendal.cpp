/*
 * Builds a knitted giant out of body parts and arranges them in three poses. The parts take the
 * middle `x` of the figure but have fixed heights, so a pose shifts them sideways freely, while a
 * change of height needs `zoomed` or other numbers. Movement comes from `phase`, which the poses
 * pass through `swing` to obtain small offsets. The order of the calls decides what covers what:
 * legs or boots, then the garment, then scarf, head and hat, with arms placed before or after the
 * face as the pose needs.
 */
#include "media/parts/Ivrendal.h"

#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Wool.h"

namespace art {

namespace {

constexpr Colour skinShade{0x9c5034, .4}, cream = 0xfff2d8, coral = 0xff6a52, teal = 0x14a8a4;
constexpr Hue bobble{0xffd0b8, 0xff7a5c, 0xb02c30}, beard{0xc88058, 0x8c4c2c, 0x482010};

Paint skin(double top, double bottom) { return down(top, bottom, {0xffdcbc, 0xf8b48c, 0xd08058}); }

// `x` is the middle of the leg. The trousers reach down to 376 and the shoe starts at 368, so the
// shoe, added second, covers their lower edge.
void leg(Figure& figure, double x) {
    const Area trousers{x - 24, 300, 48, 78};
    figure.add(matter::knitted, blob({{x - 21, 300, corner}, {x + 21, 300, corner}, {x + 20, 376, corner}, {x - 20, 376, corner}}),
               down(300, 380, {0x2cc0bc, 0x0c7478}),
               all({stitches(trousers, 8, 0x04383c), painted(plate(x - 24, 352, 48, 9), alpha(cream, .75))}));
    figure.add(matter::knitted, blob({{x - 25, 384}, {x - 14, 368}, {x + 14, 368}, {x + 25, 384}, {x + 20, 397}, {x - 20, 397}}),
               down(366, 398, {0xff8a6c, 0xc83434}), stitches({x - 28, 364, 56, 36}, 7, 0x5c1018, 3));
}

// An arm from the shoulder. The sleeve ends in a ribbed cuff.
void arm(Figure& figure, const Line& path, double turn, bool mirror, const Hue& yarn = {0xff7e62, 0xf05844, 0x70141c}) {
    // `path` needs at least two points, as the last two give the direction in which the sleeve
    // arrives.
    const Point wrist = path.back(), before = path[path.size() - 2];
    woollenHand(figure, wrist, 1, turn, mirror);
    // Sleeve over hand, then cuff over both, hides the base of the palm and the open end of the
    // sleeve. The area for the stitches doesn't follow the arm: it is fixed at x from 0 to 440 and
    // y from 90 to 290, which takes in the arms of all three poses. An arm laid out elsewhere
    // needs a larger one.
    figure.add(matter::knitted, together({strand(path, 38, 29), disc(path.front(), 19)}), along(path.front(), wrist, {{0, yarn.body}, {1, yarn.light}}),
               stitches({0, 90, 440, 200}, 8, yarn.deep));
    // An unturned cuff lies level, which suits an arm that hangs straight down. The quarter turn
    // added to the direction of the forearm sets it across the sleeve at other angles.
    woollenCuff(figure, wrist, 34, angleOf(before, wrist) + pi / 2, {0xffffff, cream, 0xd8b890});
}

void jumper(Figure& figure, double x) {
    const Shape body = blob({{x - 42, 124}, {x, 114}, {x + 42, 124}, {x + 57, 176}, {x + 62, 244}, {x + 55, 306}, {x, 322}, {x - 55, 306},
                             {x - 62, 244}, {x - 57, 176}});
    // The layers are painted in the order of the list: ground colour, cream band, its two teal
    // lines, hearts, and the stitches last, so that the whole pattern looks knitted.
    std::vector<Drawing> pattern{filled(down(116, 322, {0xff8468, 0xf45a48, 0xc83440}))};
    pattern.push_back(painted(plate(x - 70, 196, 140, 44), cream));
    pattern.push_back(painted(together({plate(x - 70, 201, 140, 4), plate(x - 70, 231, 140, 4)}), teal));
    // Nine hearts stand 17 apart, from `x` - 68 to `x` + 68. For a negative odd `i` the remainder
    // is -1, which still counts as true, so the colours alternate evenly across the middle.
    for (int i = -4; i <= 4; i++) pattern.push_back(painted(heart({x + i * 17., 218}, 6.4), i % 2 ? teal : coral));
    pattern.push_back(stitches({x - 66, 110, 132, 216}, 8, 0x70141c, 7));
    figure.add(matter::knitted, body, coral, all(pattern));
    // One line serves both the band and its ribs, which keeps the ribs on the curve of the hem.
    const Line hem{{x - 55, 303}, {x, 315}, {x + 55, 303}};
    figure.add(matter::knitted, strand(hem, 17, 17), cream, drawn(rungs(hem, 30, 30, 17, 0), {0x90643c, .6}, 1.8));
}

// The hanging end is added before the part around the neck, which covers its upper edge. `breeze`
// moves just the lowest point of the end, by 4 units for a value of 1, so the scarf swings from
// the neck.
void knittedScarf(Figure& figure, double x, double breeze) {
    const Line end{{x + 25, 122}, {x + 32, 150}, {x + 30 + 4 * breeze, 184}};
    figure.add(matter::knitted, strand(end, 22, 27), teal, all({drawn(rungs(end, 40, 40, 5), cream, 6), stitches({x, 110, 80, 90}, 7, 0x04383c)}));
    const Shape around = blob({{x - 46, 106}, {x, 120}, {x + 46, 106}, {x + 50, 119}, {x + 30, 134}, {x, 139}, {x - 30, 134}, {x - 50, 119}});
    figure.add(matter::knitted, around, down(104, 140, {0x30c8c0, 0x0c8084}),
               all({drawn(rungs({{x - 52, 116}, {x, 130}, {x + 52, 116}}, 40, 40, 9), cream, 6), stitches({x - 54, 100, 108, 44}, 7, 0x04383c, -12)}));
}

void head(Figure& figure, double x, double phase) {
    for (const double side : {-1., 1.})
        figure.add(matter::knitted, oval({x + side * 45, 75}, 11, 14), skin(60, 92), stitches({x + side * 45 - 14, 58, 28, 34}, 6, skinShade));
    // The skull follows the ears and covers their inner halves.
    const Shape skull = blob({{x, 22}, {x + 30, 30}, {x + 41, 60}, {x + 42, 92}, {x + 30, 120}, {x, 128}, {x - 30, 120}, {x - 42, 92}, {x - 41, 60}, {x - 30, 30}});
    const Drawing cheeks = all({painted(oval({x - 29, 84}, 10, 7), {0xff5c50, .5}), painted(oval({x + 29, 84}, 10, 7), {0xff5c50, .5})});
    figure.add(matter::knitted, skull, skin(26, 122), all({cheeks, stitches({x - 50, 20, 100, 110}, 7, skinShade, 5)}));

    // The curls of the beard, and a smile in it.
    const double sway = swing(phase, 2);
    // Rows go from the innermost (7 curls at .6 of the radius) to the outermost (9 curls at the
    // full radius), so the outer curls end up on top.
    for (int row = 2; row >= 0; row--)
        for (int i = 0; i < 9 - row; i++) {
            // Spreads a row over the lower half of an ellipse, stopping .02 short of level at both
            // ends. In row 2 the middle curl, `i` = 3, gets an angle of pi / 2 and hangs at y = 98
            // + 40 * .6 = 122. The divisor is one less than the number of curls, so that the last
            // one reaches the far end.
            const double angle = .02 + (pi - .04) * i / (8 - row), far = 1 - row * .2;
            yarnBall(figure, {x + 42 * far * std::cos(angle) + sway * .6, 98 + 40 * far * std::sin(angle)}, 9.4, beard, angle + row);
        }
    figure.mark(blob({{x - 16, 103, corner}, {x, 107}, {x + 16, 103, corner}, {x + 9, 115}, {x, 118}, {x - 9, 115}}), 0x7a1c28);
    figure.mark(oval({x, 115}, 7, 3), 0xff7a6c);
    for (const double side : {-1., 1.})
        figure.add(matter::knitted, strand({{x + side * 2, 95}, {x + side * 16, 96}, {x + side * 30, 90 - sway}}, 15, 6), beard.body,
                   drawn(rungs({{x, 95}, {x + side * 16, 96}, {x + side * 30, 90}}, 16, 12, 6, side * .5), alpha(beard.deep, .7), 1.8));
    // Comes after both halves of the moustache, to cover part of the place where they meet.
    figure.add(matter::felt, oval({x, 86}, 9.5, 8), 0xf07050);
    const double glance = 2 * swing(phase);
    for (const double side : {-1., 1.}) {
        const Point eye{x + side * 18, 70};
        const Shape open = blob({{eye.x - 11, 71, corner}, {eye.x - 5, 65}, {eye.x + 5, 65}, {eye.x + 11, 71, corner}, {eye.x + 5, 76}, {eye.x - 5, 76}});
        figure.mark(open, 0xfffaf0);
        // The iris is 14 units high but the eye opens just 11, so it is cut to the outline of the
        // eye. Iris, pupil and highlight share `glance` and move together.
        figure.mark(clipped(open, [=](cairo_t* c) {
            painted(disc(eye + Point{glance, 0}, 7), around(eye + Point{glance, 3}, 8, {0x60d8d0, 0x0c6870}))(c);
            painted(disc(eye + Point{glance, 0}, 3.6), 0x180c10)(c);
            painted(disc(eye + Point{glance - 2.4, -2.8}, 2), white)(c);
        }));
        figure.mark(drawn(curve({{eye.x - 12, 71}, {eye.x - 5, 64.6}, {eye.x + 5, 64.6}, {eye.x + 12, 71}}), beard.deep, 3));
        figure.add(matter::knitted, strand({eye + Point{-side * 10, -13}, eye + Point{side * 2, -17}, eye + Point{side * 13, -12}}, 6.4, 4.4), beard.body);
    }
}

// The pompom goes first so that the crown covers its lower half, and the cream brim last to hide
// the lower edge of the crown.
void hat(Figure& figure, double x, double bob) {
    pompom(figure, {x + 2 * bob, 13}, 11, bobble, 3);
    figure.add(matter::knitted, blob({{x - 44, 46, corner}, {x - 34, 24}, {x, 13}, {x + 34, 24}, {x + 44, 46, corner}}), down(14, 48, {0x34ccc4, 0x0e888c}),
               all({painted(plate(x - 50, 27, 100, 6), cream), stitches({x - 50, 10, 100, 40}, 7, 0x04383c, 6)}));
    figure.add(matter::knitted, blob({{x - 48, 39}, {x, 32}, {x + 48, 39}, {x + 49, 51}, {x, 45}, {x - 49, 51}}), cream,
               stitches({x - 54, 28, 108, 30}, 6, 0x90643c, 7));
}

void jumperAndTrousers(Figure& figure, double x) {
    leg(figure, x - 29);
    leg(figure, x + 29);
    jumper(figure, x);
}

// The beard hangs down over the scarf and the hat sits over the top of the skull, so these three
// calls can't change places.
void faceAndHat(Figure& figure, double x, double phase) {
    knittedScarf(figure, x, swing(phase, 2));
    head(figure, x, phase);
    hat(figure, x, swing(phase, 2));
}

// `side` is -1 or 1 and pushes the foot outwards: by 4 units at the ankle and 8 at the sole, while
// the shaft stays centred on `x`.
void boot(Figure& figure, double x, double side) {
    figure.add(matter::knitted, blob({{x - 20, 238, corner}, {x + 20, 238, corner}, {x + 24, 296, corner}, {x - 24, 296, corner}}),
               down(238, 296, {0x0c7478, 0x2cc0bc}), stitches({x - 26, 236, 52, 64}, 8, 0x04383c));
    figure.add(matter::felt, blob({{x - 25, 290, corner}, {x + 25, 290, corner}, {x + 28 + side * 4, 316}, {x + 30 + side * 8, 340, corner},
                                   {x - 30 + side * 8, 340, corner},
                                   {x - 28 + side * 4, 316}}), down(288, 340, {0xffb080, 0xf04838, 0x982430}), fuzz({x - 40, 288, 80, 54}, white));
    figure.add(matter::knitted, wire({{x - 24, 292}, {x + 24, 292}}, 14), cream,
               drawn(rungs({{x - 30, 292}, {x + 30, 292}}, 24, 24, 9, 0), {0x90643c, .6}, 1.8));
    figure.add(matter::felt, plate(x - 34 + side * 8, 332, 68, 10, 4), 0xfff2d8);
}

// A coat of thick plaits, with buttons as large as wheels.
void coat(Figure& figure, double x) {
    const Shape body = blob({{x - 46, 140}, {x, 130}, {x + 46, 140}, {x + 64, 190}, {x + 70, 260, corner}, {x + 36, 268}, {x, 264}, {x - 36, 268},
                             {x - 70, 260, corner},
                             {x - 64, 190}});
    std::vector<Drawing> knit{filled(along({x - 70, 130}, {x + 70, 266}, {0xff9474, 0xf45a48, 0xb02c3c})), stitches({x - 72, 126, 144, 170}, 9, 0x70141c, 7)};
    for (const double side : {-1., 1.})
        for (const double cross : {-1., 1.}) {
            Line plait;
            // The sine runs 0, 1, 0, -1, so the two strands, with opposite `cross`, meet at even
            // `i` and lie 14 units apart at odd `i`. The term `i * .9` lets the plait drift
            // outwards by 10.8 on its way down, following the flare of the coat.
            for (int i = 0; i <= 12; i++) plait.push_back({x + side * (34 + i * .9) + cross * 7 * std::sin(i * pi / 2), 132. + i * 13});
            // A dark line of 11 under a light one of 7.5 leaves an edge of 1.75 on both sides,
            // which sets the second strand off from the first where they cross.
            knit.push_back(drawn(curve(plait), {0x70141c, .6}, 11));
            knit.push_back(drawn(curve(plait), 0xff9a80, 7.5));
        }
    figure.add(matter::knitted, body, coral, all(knit));
    figure.add(matter::knitted, wire({{x, 140}, {x, 262}}, 12), cream, stitches({x - 10, 136, 20, 154}, 7, 0x90643c));
    for (const double y : {172., 206., 240.}) sewnButton(figure, {x, y}, 13, 0xfcb424, 0x7a3c08, y);
}

}  // namespace

void woollenCuff(Figure& figure, Point wrist, double width, double turn, const Hue& yarn) {
    // The other measures derive from `width`: 34 gives a height of 13.6, corners of 4.76 and rib
    // lines of 1.7.
    const double height = width * .4;
    const Shape cuff = turned(plate(wrist.x - width / 2, wrist.y - height / 2, width, height, height * .35), wrist, turn);
    // Cuff and ribs are laid out level and then turned around the wrist by the same angle, or the
    // ribs would slant across the knitting.
    const Shape ribs = turned(rungs({{wrist.x - width / 2, wrist.y}, {wrist.x + width / 2, wrist.y}}, 2 * height, 2 * height, 7, 0), wrist, turn);
    figure.add(matter::knitted, cuff, glazed(wrist.y - width / 2, wrist.y + width / 2, yarn), drawn(ribs, alpha(yarn.deep * .6, .6), width * .05));
}

void woollenHand(Figure& figure, Point wrist, double size, double turn, bool mirror) {
    // Mirroring comes before the turn, so `turn` means the same direction for a left and a right
    // hand. Scaling and turning happen around (0, 0), which is the wrist until the final move.
    const auto put = [&](const Shape& shape) {
        const Shape sided = mirror ? mirrored(shape, 0) : shape;
        return moved(turned(scaled(sided, {0, 0}, size, size), {0, 0}, turn), wrist);
    };
    // The longest finger reaches about 48 units from the wrist, half its thickness included, so
    // this square holds the hand at any `turn`.
    const Area around{wrist.x - 60 * size, wrist.y - 60 * size, 120 * size, 120 * size};
    const Paint wool = along(polar(wrist, turn - pi / 2, 44 * size), wrist, {0xffdcbc, 0xf8b48c, 0xd08058});
    const Drawing knit = stitches(around, 6.4 * size, skinShade);
    // The fingers are added before the palm, which covers their roots.
    for (const Line& finger : {Line("10,-8 19,-14 25,-23"), Line("-9,-18 -13,-28 -15,-37"), Line("9,-18 12,-28 13,-38"), Line("0,-20 0,-32 -1,-42")})
        figure.add(matter::knitted, put(wire(finger, 12.5)), wool, knit);
    figure.add(matter::knitted, put(blob("-12,5 -16,-8 -15,-22 0,-28 15,-22 16,-8 12,5")), wool, knit);
}

void ivrendal(Figure& figure, double phase) {
    constexpr double x = 69;
    jumperAndTrousers(figure, x);
    arm(figure, {{x - 38, 144}, {x - 47, 190}, {x - 45, 234}}, pi, true);
    // A swing of 1 makes `wave` 7, which shifts the raised wrist by 2.8 and turns its hand by .21.
    // The raised arm is added after the face, to pass in front of it.
    const double wave = 7 * swing(phase, 2);
    faceAndHat(figure, x, phase);
    arm(figure, {{x + 40, 148}, {x + 58, 144}, {x + 60 + wave * .4, 112}}, .05 + wave * .03, true);
}

void ivrendalTowering(Figure& figure, double phase) {
    constexpr double x = 75;
    for (const double side : {-1., 1.}) boot(figure, x + side * 34, side);
    coat(figure, x);
    // Face and hat are laid out for the jumper, whose neck is at y = 114. The coat starts at 130,
    // hence the move from 122 to 146 along with the enlargement.
    zoomed(figure, {x, 122}, {x, 146}, 1.16, [&](Figure& figure) { faceAndHat(figure, x, phase); });
    // Ball and wrists take the same `toss`, so the wrists stay 26 units below the centre of the
    // ball. The arms follow the ball so that the hands lie over it.
    const double toss = 3 * swing(phase, 2);
    constexpr Hue sleeves{0x34ccc4, 0x0e888c, 0x04383c};  // this colour stands out from the coat
    yarnBall(figure, {x, 204 + toss}, 29, {0xfff0a0, 0xfcb424, 0x9c4c08}, .3 * swing(phase));
    arm(figure, {{x - 44, 164}, {x - 58, 204}, {x - 42, 230 + toss}}, .3, false, sleeves);
    arm(figure, {{x + 44, 164}, {x + 58, 204}, {x + 42, 230 + toss}}, -.3, true, sleeves);
}

void ivrendalEmbracing(Figure& figure, double phase) {
    constexpr double x = 220;
    const double lift = 5 * swing(phase, 2);
    jumperAndTrousers(figure, x);
    // The shoulders stay fixed, the elbows rise by .4 of `lift` and the wrists by all of it, so
    // the arms bend upwards from the body. One set of numbers serves both arms, with `side`
    // mirroring the path, the turn and the hand.
    for (const double side : {-1., 1.})
        arm(figure, {{x + side * 40, 142}, {x + side * 92, 150 - lift * .4}, {x + side * 150, 132 - lift}}, side * 1.15, side > 0);
    faceAndHat(figure, x, phase);
}

}  // namespace art
