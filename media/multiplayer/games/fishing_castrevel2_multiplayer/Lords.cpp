/*
 * Draws the crab, the shark, the narwhal and the dragon turtle, each as a pose for one `phase` of
 * a repeating movement. Nothing is kept between calls, so a pose depends on the phase alone. In
 * each function a few values derived from the phase drive the moving parts, and parts that move
 * together have to share the same value. Colours and skins are mostly laid out in the coordinates
 * of the picture, which lets separate pieces match where they meet. Order matters throughout,
 * since a later part covers an earlier one.
 */
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Swimmers.h"
#include "media/paint/Clay.h"
#include "media/parts/Coins.h"
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"

namespace art::fishing_castrevel2_multiplayer {

// A crab that carries an overfull treasure chest.
void crab(Figure& figure, double phase) {
    const Paint shell = down(50, 104, {{0, 0xff9a4a}, {.5, 0xf04c20}, {1, 0xa01c18}});
    const double step = swing(phase), snap = pulse(phase, 2);
    for (const double side : {-1., 1.})
        for (int leg = 0; leg < 3; ++leg) {
            // Neighbouring legs are 2 radians apart, and the right side is half a turn behind the
            // left, so a leg rises while its partner opposite sinks. Knee and foot share the lift;
            // the root stays put and is later covered by the shell.
            const double lift = 5 * std::sin(fullTurn * phase + leg * 2 + (side > 0 ? pi : 0)), x = 80 + side * (24 + 4 * leg);
            figure.add(matter::lacquered, strand({{x, 82}, {80 + side * (46 + 9. * leg), 76 + 9 * leg + lift, corner},
                                                  {80 + side * (54 + 7. * leg), 96 + 4. * leg + lift}}, 8, 3), shell);
        }
    for (const double side : {-1., 1.}) {
        // `side` flips the sign of the step, so one claw goes up as the other goes down.
        const Point claw{80 + side * 57, 44 - 4 * side * step};
        // The outlines are written for the right claw, relative to its middle. The loop mirrors x
        // for the left one and moves the points into place. The angle is mirrored as well, and the
        // two fingers turn opposite ways, so the claw opens on both sides.
        const auto finger = [&](Line outline, double opens) {
            for (LinePoint& node : outline) node = LinePoint(claw + Point{side * node.x, node.y}, node.corner);
            figure.add(matter::lacquered, turned(blob(std::move(outline)), claw, side * opens * snap), shell);
        };
        figure.add(matter::lacquered, strand({{80 + side * 34, 78}, {80 + side * 54, 72}, claw + Point{0, 10}}, 10, 9), shell);
        finger("-2,10 | -13,2 -17,-14 -11,-29 1,-38 | -3,-26 -2,-14 4,-4 |", -.1);
        finger("0,8 | 2,-4 8,-12 9,-24 8,-33 | 17,-22 18,-6 11,7 |", .2);
    }
    const auto gold = [&](Point at, double radius) { figure.stamp([=](cairo_t* c) { coin(c, at, radius); }); };
    // The chest is built from back to front: lid, coins and beads, then the box. The coins reach
    // down to y 42 and the box begins at 36, so it cuts off the lower ones and they seem to lie
    // inside. The crab's shell in turn covers the bottom of the box.
    figure.add(matter::wood, blob("46,26 | 50,8 64,3 96,3 110,8 114,26 |"), down(2, 28, {0x9a5c28, 0x5a2c10}), [](cairo_t* c) {
        for (const double y : {10., 18.}) drawn(curve({{44, y}, {116, y}}), {0x2c1408, .6}, 1.2)(c);
    });
    figure.add(matter::forged(metal::gold, 1.6), together({plate(56, 4, 7, 22, 2), plate(97, 4, 7, 22, 2)}));
    for (const Point at : {Point{58, 30}, {70, 25}, {84, 24}, {98, 28}, {64, 33}, {78, 31}, {92, 33}, {104, 34}}) gold(at, 8);
    bead(figure, {72, 20}, 5, 0xe02c4a), bead(figure, {92, 19}, 4.4, 0x2cc87a);
    figure.add(matter::wood, plate(46, 36, 68, 30, 4), down(34, 66, {0xb46c30, 0x6a3614}), [](cairo_t* c) {
        for (const double y : {46., 56.}) drawn(curve({{44, y}, {116, y}}), {0x2c1408, .6}, 1.2)(c);
    });
    figure.add(matter::forged(metal::gold, 1.6),
               together({plate(55, 35, 8, 32, 2), plate(97, 35, 8, 32, 2), plate(45, 34, 70, 5, 2), plate(73, 38, 14, 14, 3)}));
    figure.mark(together({disc({80, 43}, 2.2), plate(78.8, 43, 2.4, 6)}), 0x2c1408);
    figure.add(matter::lacquered, blob("80,62 112,66 122,80 108,98 80,103 52,98 38,80 48,66"), shell, spots(22, {46, 66}, {114, 80}, 1, 2.6, {0xffe0a0, .6}));
    for (const double x : {68., 92.}) {
        figure.add(matter::lacquered, strand({{x, 74}, {x, 66}}, 5, 4), 0xf04c20);
        roundEye(figure, {.centre = {x, 66}, .radius = 6, .bright = 0x8af0ff, .dark = 0x0c5c9c, .lid = 0xf04c20, .closed = moment(phase, .5, .16)});
    }
    figure.mark(drawn(curve("68,88 74,93 80,94 86,93 92,88"), 0x5a0c10, 2.4));
}

static void crown(Figure& figure, Point foot, double width, double lean) {
    // Turns a point by `lean` and scales it by `width`, with `foot` as the origin and negative y
    // upwards. For the shark, with width 38 and lean .16, the middle spike (0, -.78) lands at
    // about (184.7, 8.7), to the right of the foot at x 180.
    const auto at = [&](double x, double y) { return foot
        + Point{std::cos(lean) * x * width - std::sin(lean) * y * width, std::sin(lean) * x * width + std::cos(lean) * y * width}; };
    Line points{{at(-.5, 0), corner}};
    for (const auto& [x, y] : {Point{-.62, -.62}, {-.28, -.3}, {0, -.78}, {.28, -.3}, {.62, -.62}, {.5, 0}}) points.push_back({at(x, y), corner});
    figure.add(matter::forged(metal::gold, 2), facet(points));
    for (const auto& [x, y] : {Point{-.62, -.66}, {0, -.84}, {.62, -.66}}) figure.add(matter::gem, disc(at(x, y), width * .085), 0xf0283c);
    for (const double x : {-.3, 0., .3}) figure.add(matter::gem, disc(at(x, -.12), width * .07), x == 0 ? 0x2cd890 : 0x3c9aff);
}

// A shark with a crown, the king of the hall.
void shark(Figure& figure, double phase) {
    const Paint back = down(30, 100, {{0, 0x8494b8}, {.3, 0x34446c}, {1, 0x141c3c}});
    const double beat = swing(phase), bite = 3 * pulse(phase);
    // The tail, the back fin and the belly fin come before the body, which hides their roots. The
    // squeeze about (36, 64) keeps the root in place.
    figure.add(matter::hide, scaled(blob("36,62 | 22,40 6,12 2,10 | 10,46 20,62 | 10,84 8,100 | 26,84 40,72 |"), {36, 64}, .8 + .2 * beat, 1), back);
    figure.add(matter::hide, blob("126,40 | 116,14 98,6 | 96,24 86,44 |"), back);
    figure.add(matter::hide, leaf({88, 86}, {66, 104}, 6, 2), 0x3c5888);
    figure.add(matter::hide, blob("228,62 | 214,46 188,36 146,34 100,42 62,54 32,62 | 32,70 | 66,78 106,94 152,98 192,90 214,78"), back, [](cairo_t* c) {
        painted(blob("230,64 | 200,66 160,68 110,74 60,72 | 90,110 230,110"), down(64, 100, {0xffffff, 0xc4d4e8}))(c);
        for (const double x : {150., 158., 166.}) drawn(curve({{x, 54}, {x - 4, 64}, {x - 2, 74}}), 0x1c2c50, 2)(c);
    });
    // The upper edge of the mouth is fixed and only the lower edge takes `bite`, as do the lower
    // teeth.
    figure.mark(blob({{229, 64, corner}, {206, 66}, {180, 74, corner}, {187, 91 + bite}, {212, 89 + bite}}), 0x8a0c20);
    for (int tooth = 0; tooth < 6; ++tooth) {
        // `gum` climbs 1.6 per tooth to follow the slanting upper edge, from 73.4 at the back to
        // 65.4 at the front.
        const double x = 183 + 7.4 * tooth, gum = 73.4 - tooth * 1.6;
        figure.mark(facet({{x, gum}, {x + 7, gum - 1.5}, {x + 4, gum + 10}}), white);
        if (tooth < 4) figure.mark(facet({{x + 5, 90 + bite - tooth * .4}, {x + 12, 89.6 + bite - tooth * .4}, {x + 8.6, 81 + bite - tooth * .4}}), white);
    }
    figure.add(matter::hide, turned(blob("150,82 | 136,92 112,116 | 134,112 166,92 |"), {150, 84}, .1 * beat), back);
    // Three columns of seven tufts. The sine of y only serves to shift them unevenly: by 1.5 at y
    // 40 and by -1.5 at y 48. A random shift that changed from frame to frame would make the fur
    // flicker.
    for (double x = 136; x < 150; x += 6.6)  // an ermine collar
        for (double y = 40; y < 92; y += 8) figure.add(matter::fur, disc({x + 2 * std::sin(y), y}, 6), 0xfffaf0);
    for (const Point spot : {Point{140, 50}, {146, 62}, {139, 72}, {146, 84}}) figure.mark(leaf(spot, spot + Point{-1, 7}, 2), 0x1c1420);
    eyeIn(figure, {.centre = {197, 54}, .radius = 5, .bright = 0xffe040, .dark = 0xe81c08, .lid = 0x34446c, .slit = .5}, oval({197, 54}, 8.4, 6));
    figure.lamp({197, 54}, 22, {0xff4010, .8});
    figure.mark(strand("183,42 198,47 209,53", 6, 2), 0x0c1228);
    figure.mark(drawn(together({curve("158,42 170,60"), curve("166,40 176,54")}), 0xd8a0a8, 2.4));  // old scars
    crown(figure, {180, 38}, 38, .16);
}

// A narwhal dressed for a joust: his tusk is a lance, and he wears a horse's chequered drape.
void narwhal(Figure& figure, double phase) {
    const double beat = swing(phase);
    const Paint coat = down(28, 98, {{0, 0x3c5aa4}, {.34, 0x7ca4dc}, {.62, 0xc4d8f2}, {.8, 0xa0b6de}, {1, 0x6074b0}});
    const Line lance = "196,56 226,50 258,42";
    // The red rungs are built from the same line and width as the horn, so they stay on it if the
    // lance is moved. The gold disc added later covers the joint with the head.
    figure.add(matter::horn, strand(lance, 10, 2), 0xfff4d8, drawn(rungs(lance, 10, 3, 13, .6), 0xd8203c, 2.2));
    const Shape flukes = turned(blob("40,62 | 18,54 4,38 2,30 | 20,36 32,48 | 30,62 28,78 | 14,90 4,100 | 8,82 22,70 |"), {34, 62}, .14 * beat);
    // Flukes and body are joined as two masses and finished with one skin. The paint on the flukes
    // thins to an opacity of .4 towards the body, so that the coat shows through and the change of
    // colour is soft.
    Clay(figure).mass(flukes, .5).mass(blob("206,62 202,44 182,32 146,30 104,36 66,48 30,57 | 30,67 | 66,80 110,96 158,96 190,84"), .9)
        .finish(matter::hide, all({filled(coat), painted(flukes, along({2, 60}, {46, 60}, {{0, 0x4c6cb0}, {1, {0x8cb0e4, .4}}})),
                                   spots(60, {40, 26}, {200, 54}, 1, 3.6, {0x2c4888, .6})}));
    const Shape drape = blob("158,28 | 150,46 152,74 160,98 | 128,102 92,92 | 88,72 92,52 100,36 |");
    figure.add(matter::silk, drape, 0xd82840, [](cairo_t* c) {
        // Four by four fields of 20 by 19 reach from (86, 28) to (166, 104), which covers the
        // whole drape. Fields with an even sum are left out and show the red silk.
        for (int row = 0; row < 4; ++row)
            for (int column = 0; column < 4; ++column)
                if ((row + column) % 2) painted(plate(86 + 20 * column, 28 + 19 * row, 20, 19), 0xfff4e0)(c);
    });
    figure.add(matter::cast(metal::gold), drawn(drape, white, 3));
    figure.add(matter::cast(metal::gold), disc({195, 56}, 7));
    figure.add(matter::hide, turned(leaf({168, 82}, {146, 110}, 9, 4), {168, 82}, .16 * beat), along({168, 80}, {146, 110}, {0x9cc0ec, 0x4c6cb0}));
    roundEye(figure, {.centre = {182, 56}, .radius = 5, .bright = 0x58c8ff, .dark = 0x0c3c8c, .lid = 0xa0bce0, .closed = moment(phase, .4, .14)});
    figure.mark(drawn(curve("202,68 194,72 184,71"), 0x3c5080, 2.2));
}

// `top` is where the wall begins; the roof rises 1.25 times the width above it and overhangs the
// wall on both sides. The middle tower, with top 36 and width 30, therefore ends at y -1.5, and
// the flag is fixed just below that.
static void tower(Figure& figure, double x, double top, double width, double height) {
    figure.add(matter::stone, plate(x - width / 2, top, width, height, 1), along({x - width / 2, 0}, {x + width / 2, 0}, {0xf4ecff, 0xa894d0}));
    figure.add(matter::lacquered, facet({{x - width * .72, top + 2}, {x, top - width * 1.25}, {x + width * .72, top + 2}}),
               along({x - width, 0}, {x + width, 0}, {0xff7a6a, 0xc01c3c}));
    figure.mark(painted(plate(x - width * .13, top + height * .28, width * .26, height * .3, width * .13), 0xffe880));
    figure.lamp({x, top + height * .42}, width * .6, {0xffc040, .5});
}

// A turtle with a dragon's head, who carries a ruined castle.
void dragonturtle(Figure& figure, double phase) {
    const double stroke = swing(phase);
    const Paint hide = down(60, 180, {{0, 0x5ae0a0}, {.5, 0x1c9a70}, {1, 0x0c5448}});
    const Drawing skin = [](cairo_t* c) { scales({0, 40}, {280, 200}, 9, pi, [](Point at) { return mix(0x4ad898, 0x0c6a54, smooth(70, 180, at.y)); })(c); };
    // The parameter `swing` hides the function of that name, so callers pass a finished angle.
    // Only the shape turns about the joint; the scales are laid out for the whole picture and do
    // not turn with it.
    const auto flipper = [&](Line shape, Point joint, double swing) { figure.add(matter::hide, turned(blob(std::move(shape)), joint, swing), hide, skin); };
    figure.add(matter::hide, strand({{52, 132}, {30, 136 + 5 * stroke}, {6, 126 - 8 * stroke}}, 20, 3), hide, skin);
    flipper("78,138 | 54,148 34,172 30,186 | 60,182 92,160 |", {80, 144}, .18 * stroke);
    figure.add(matter::hide, strand("190,122 216,112 232,90", 46, 34), hide, skin);
    // Only the tips of the mane take `stroke`, so the tufts sway while their roots stay at the
    // neck.
    for (int i = 0; i < 5; ++i)
        figure.add(matter::fur, leaf(polar({216, 80}, -2.9 + i * .42, 10), polar({208, 82}, -3.3 + i * .4 + .05 * stroke, 40), 6, 3),
                   along({170, 46}, {220, 86}, {0xffe070, 0xf07a1c}));

    // The castle is complete before the shell is added, because the shell's upper edge covers the
    // feet of the towers and the wall.
    tower(figure, 86, 50, 22, 34), tower(figure, 162, 50, 22, 34);
    figure.add(matter::stone, together({plate(84, 58, 80, 26), plate(92, 52, 9, 10), plate(108, 52, 9, 10), plate(132, 52, 9, 10),
                                        plate(148, 52, 9, 10)}), 0xc4b4e8);
    tower(figure, 124, 36, 30, 44);
    figure.mark(blob({{124, -2 + 4.5, corner}, {134, 4 + stroke}, {143, 2 - stroke, corner}, {134, 10 + stroke}, {124, 9, corner}}), 0xffd040);

    Clay shell(figure);
    shell.mass(blob("40,134 | 46,102 80,76 124,68 168,76 202,104 208,134 | 160,150 90,150"), .9);
    shell.finish(matter::horn, filled(around({112, 84}, 110, {0xd8f0a0, 0x8aa83c, 0x3c5418})));
    const auto scute = [&](const char* outline) {
        figure.add(matter::lacquer(4), facet(outline), around({110, 76}, 100, {0x9affd0, 0x28b088, 0x0c6a5c}), drawn(facet(outline), {0xe0ffc0, .45}, 2.4));
    };
    // The side plates are mirror images about x = 124, so matching x values add up to 248, as 98
    // and 150 do. The gaps between the plates let the shell show as seams.
    for (const char* outline : {"104,75 144,75 157,95 144,114 104,114 91,95", "98,76 85,95 99,115 74,126 50,121 57,99 76,83",
                                "150,76 163,95 149,115 174,126 198,121 191,99 172,83",
                                "105,119 143,119 151,136 124,144 97,136", "99,120 77,131 52,127 50,134 91,143", "149,120 171,131 196,127 198,134 157,143"})
        scute(outline);
    figure.add(matter::cast(metal::gold), drawn(curve("40,136 90,152 160,152 208,136"), white, 7));
    // The beads follow the gold band on a parabola, with 124 as its middle and 84 as half its
    // span. At the middle y would be 151.5, and the first bead, at x 56, lies at 142.
    for (double x = 56; x < 200; x += 19.5) bead(figure, {x, 137 + 14.5 * (1 - std::pow((x - 124) / 84, 2))}, 3.4, 0xf0384a);

    const double jaw = 4 * pulse(phase);
    figure.add(matter::horn, strand({{222, 62}, {206, 44}, {196, 22}}, 9, 2), 0xfff0c0);
    figure.add(matter::horn, strand({{230, 60}, {220, 38}, {216, 16}}, 9, 2), 0xfff0c0);
    figure.add(matter::hide, blob({{226, 92, corner}, {246, 96 + jaw}, {268, 96 + jaw, corner}, {256, 108 + jaw}, {232, 108}}), hide);
    figure.mark(blob({{232, 90, corner}, {272, 84, corner}, {266, 97 + jaw, corner}, {240, 98}}), 0x8a1430);
    // The teeth belong to the upper jaw and do not take `jaw`. The head is added after them, and
    // its lower edge hides their roots.
    for (const double x : {246., 255., 264.}) figure.mark(facet({{x - 3, 86}, {x + 3, 86}, {x, 94}}), white);
    figure.add(matter::hide, blob("212,78 218,60 234,52 248,60 256,70 270,68 278,76 | 274,87 250,90 230,96 216,92"), hide, skin);
    for (const double lift : {-8., 6.})
        figure.add(matter::wax, drawn(curve({{270, 78}, {276, 92 + lift}, {264, 108 + lift + 4 * stroke}, {272, 120 + lift}}), 0xffd040, 2.4));
    figure.add(matter::hide, leaf({246, 56}, {228, 58}, 5), 0xffc040);
    eyeIn(figure, {.centre = {244, 67}, .radius = 5, .bright = 0xffe040, .dark = 0xd83c10, .lid = 0x1c9a70, .slit = .45}, oval({244, 67}, 7.4, 5.4, .1));
    // This flipper comes last, in front of the shell. Its angle has the opposite sign to the hind
    // one, so the two row against each other.
    flipper("186,126 | 214,142 232,172 232,184 | 200,176 164,148 |", {186, 132}, -.2 * stroke);
}

}  // namespace art::fishing_castrevel2_multiplayer
