// The figures that cheer beside the amount won: a clock whose roof spouts cream, and a dancing gingerbread man.
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/JollyFace.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_nistrell/Symbols.h"

namespace art::slot_nistrell {

// Draws a single pose without a phase; setCheeringFigures hands it to cheering. The cream comes
// first and the roof next, so the jets seem to rise from behind the roof's top.
static void strikingTower(Figure& figure) {
    const Matter cream = matter::porcelain, gold = matter::cast(metal::gold);
    for (int i = 0; i < 9; i++) {  // the fountain of cream on the roof
        // The nine jets fan out from -1.1 to 1.1, with i = 4 straight up. The cosine varies their
        // reach between 50 and 72 without random numbers, so the drawing is the same each time:
        // 72, then about 52.8, then 71.3. The middle point has only .6 of the angle, so a jet
        // starts steeply and then bends outwards.
        const double angle = -1.1 + i * .275, reach = 50 + 22 * std::abs(std::cos(i * 1.7));
        const Point tip = Point{84, 84} + dial(angle, reach);
        figure.add(cream, together({strand({{84, 92}, Point{84, 84} + dial(angle * .6, reach * .7), tip}, 20, 8), disc(tip, 9 - i % 3)}),
                   down(10, 90, {0xffffff, 0xffe8e0}));
    }
    figure.add(matter::lacquered, blob("84,58 | 112,86 152,110 | 146,124 84,130 22,124 | 16,110 56,86 |"),
               along({20, 0}, {150, 0}, {0xff98b8, 0xf04080, 0x981848}),
               drawn(together({curve("84,58 60,126"), curve("84,58 108,126")}), 0xffd8e4, 4));
    for (const double side : {-1., 1.}) {  // a bell on each side, swinging out
        const Point hook{84 + side * 62, 124};
        // A bell is designed hanging from {0, 0}, its hook. It is turned there before it is moved,
        // and the sign of side sends the two bells in opposite directions.
        const auto bell = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -side * .5), hook); };
        figure.add(gold, bell(together({blob("-20,44 | -13,18 -8,6 8,6 13,18 20,44 |"), disc({0, 48}, 7), disc({0, 3}, 5)})));
    }
    const Shape body = plate(38, 120, 92, 230, 6);
    figure.add(matter::lacquer(8), body, along({38, 0}, {130, 0}, {0xc07848, 0x7c3c1c, 0x3c1408}), [](cairo_t* c) {
        for (double y = 226; y < 340; y += 34)
            for (double x = 44; x < 126; x += 28) drawn(plate(x, y, 24, 28, 4), {0xe0a070, .5}, 2)(c);
    });
    std::vector<Shape> icing{plate(32, 114, 104, 20, 10)};
    // The lower ends follow i * 5 % 4 * 6, read from left to right: 0, 6, 12, 18 and again from 0.
    // The drops thus end at y = 136, 142, 148, 154, 136, 142 and 148.
    for (int i = 0; i < 7; i++) icing.push_back(wire({{42. + i * 14, 124}, {42. + i * 14, 136. + i * 5 % 4 * 6}}, 12));
    figure.add(cream, together(std::move(icing)), white);
    figure.add(gold, disc({84, 190}, 52));
    figure.add(matter::enamel, disc({84, 190}, 44), around({74, 176}, 60, {0xffffff, 0xfff4d0, 0xffd090}), [](cairo_t* c) {
        for (int i = 0; i < 12; i++) painted(disc(Point{84, 190} + dial(i * pi / 6, 38), i % 3 ? 2.2 : 4), 0xe83868)(c);
    });
    jollyFace(figure, {.middle = {84, 190}, .size = 34, .laughs = 1});
    for (int i = 0; i < 6; i++) figure.add(cream, disc({24. + i * 24, 262. + std::abs(i - 2.5) * 3}, 17), i % 2 ? 0xffffffu : 0xffe8f0u);
    for (const auto& [at, colour] : {std::pair{Point{18, 40}, 0xff4878u}, {{152, 34}, 0x38c8f0u}, {{40, 16}, 0xffd030u}, {{128, 12}, 0x58d878u}})
        figure.add(matter::gem, disc(at, 8), colour);
    figure.add(matter::lacquered, disc({84, 26}, 13), 0xe81838);
    figure.mark(drawn(curve("84,16 90,2"), 0x388020, 3));
}

void dancingGingerbread(Figure& figure) {
    const Matter dough = matter::lacquer(10);
    const Paint baked = around({70, 90}, 200, {0xf0b068, 0xc87838, 0x8c4818});
    // Body, head and limbs are one shape, so no edges show where they meet. Parts that must stand
    // out in front of the body, such as the forearm and the hand on the cane, are added again
    // later with the same paint, whose fixed coordinates make the colours match.
    const Shape man = together({disc({86, 92}, 47), wire({{86, 168}, {86, 250}}, 74), wire({{62, 180}, {24, 164}, {24, 112}}, 35),
                                wire({{110, 184}, {147, 203}, {108, 230}}, 35), wire({{70, 262}, {48, 330}}, 38), wire({{104, 262}, {128, 330}}, 38)});
    figure.add(dough, man, baked);
    const auto icing = [&](const Line& line, double width) { figure.add(matter::porcelain, wire(line, width), white); };
    icing("10,126 20,132 30,124 40,132", 5);
    icing("48,64 60,54 70,62 82,50 94,60 106,52 122,64", 6);
    // The gingerbread man's other hand is on his hip.
    figure.add(dough, together({wire("147,203 116,224", 33), disc({110, 228}, 20), wire("106,222 100,206", 13)}), baked);
    icing("126,202 130,212 126,220 134,234", 5);
    jollyFace(figure, {.middle = {86, 96}, .size = 31, .laughs = 1});
    bow(figure, {86, 148}, 22, 0x28c078);
    // The lower two buttons sit 10 further left, clear of the hand on the hip, which reaches x =
    // 90.
    for (const double y : {186., 214., 242.}) figure.add(matter::gem, disc({y < 200 ? 86. : 76., y}, 9), y < 200 ? 0xff4878 : y < 230 ? 0xffd030 : 0x38c8f0);
    figure.add(matter::porcelain, wire("24,150 24,48 12,30 -4,42", 11), white, drawn(rungs("24,150 24,48 12,30 -4,42", 14, 14, 14, .6), 0xf02848, 5));
    figure.add(dough, disc({24, 110}, 16), baked);  // his hand closes round the cane
    peppermint(figure, {116, 44}, 19);  // his hat
}

// Both fields are overwritten. The companion is mirrored here only; the scene shows the same man
// unmirrored and tinted.
void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(strikingTower);
    look.companion = mirrored(cheering(dancingGingerbread), 150);
}

}  // namespace art::slot_nistrell
