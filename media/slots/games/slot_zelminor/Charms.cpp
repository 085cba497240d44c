// Symbols: the character for wealth in gold and in silver, a jade plaque, firecrackers and golden ingots.
#include "media/paint/Text.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

// Draws symbols whose motion comes entirely from the arguments: most take a phase, the bat a beat,
// and nothing is kept between calls. Parts are added from back to front, and the outline follows
// once the shapes it should enclose are there. luckSign() is the shared piece: goldFa() and
// silverFa() lay it on their medals in their own metal and enamel. Parts that must swing together
// go through one small helper, so that a single angle or offset moves them all.
void luckSign(Figure& figure, Point middle, double size, const Tones& metal, Colour enamel) {
    const Font brush{"Noto Serif CJK SC Bold", size};
    const Shape sign = lettering("發", brush, centred("發", brush, middle));
    // The sign is laid twice. The enamel has the wider stroke, so a rim of it stays around the
    // metal: at size 78 the strokes are 10.1 and 3.9 wide, which leaves about 3.1 on each side.
    figure.add(matter::lacquer(size * .03), [&](cairo_t* c) { all({painted(sign, enamel), drawn(sign, enamel, size * .13)})(c); });
    figure.add(matter::forged(metal, size * .026), [&](cairo_t* c) { all({painted(sign, white), drawn(sign, white, size * .05)})(c); });
}

void goldFa(Figure& figure, double phase) {
    const double flare = 4 * pulse(phase, 2);
    // The star's inner radius of 50 is larger than the 48 of the disc above it, so gold shows even
    // between the rays.
    figure.add(matter::forged(metal::gold, 3), star({75, 62}, 16, 66 + flare, 50, .06 * swing(phase)), {0xffe070});
    figure.add(matter::enamel, disc({75, 62}, 48), around({75, 50}, 56, {0xff5838, 0xd01018, 0x8a0414}), drawn(disc({75, 62}, 43), 0xffc848, 2));
    luckSign(figure, {75, 58}, 78, metal::gold, 0x7a0410);
    figure.shine({75, 58}, 60, {0xfff0a0, .5 * pulse(phase, 2)});
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x380408, .95});
}

void silverFa(Figure& figure, double phase) {
    const double tilt = .1 * swing(phase, 2);
    // Turns a shape about the middle of the medal. The sign and the nameplate are drawn without it
    // and stay upright while the lobes rock.
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 60}, tilt); };
    std::vector<Shape> lobes{disc({75, 60}, 40)};
    // Eight discs, 45 degrees apart, at distance 39 with radius 18 reach out to 57. The enamel
    // ends at 46, so the scalloped rim stays silver.
    for (int i = 0; i < 8; i++) lobes.push_back(disc(polar({75, 60}, i * pi / 4 + pi / 8, 39), 18));
    figure.add(matter::forged(metal::silver, 3.4), placed(together(lobes)));
    figure.add(matter::enamel, placed(disc({75, 60}, 46)), around({75, 46}, 56, {0x58b8ff, 0x1c50d0, 0x0c1c70}));
    luckSign(figure, {75, 57}, 74, metal::silver, 0x0c1450);
    figure.shine({75, 57}, 60, {0xd0f0ff, .5 * pulse(phase, 2)});
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 119});
    figure.outline({0x0a1038, .95});
}

void jadePlaque(Figure& figure, double phase) {
    const double sway = .09 * swing(phase, 2);
    const Point nail{75, 6};
    const auto placed = [&](const Shape& shape) { return turned(shape, nail, sway); };
    // Does for a single point what placed() does for a shape: same nail, same angle. The tassels
    // and the gleam take points, and without this they would come away from the swaying plaque.
    const auto spot = [&](Point at) { return polar(nail, angleOf(nail, at) + sway, distance(nail, at)); };
    figure.add(matter::silk, placed(together({wire("75,4 58,20", 4), wire("75,4 92,20", 4)})), 0xff3050);
    // The tassels are added before the body, whose lower edge at 106 covers their tops at 104. The
    // middle one is longer.
    for (const double x : {48., 75., 102.}) silkTassel(figure, spot({x, 104}), x == 75 ? 28 : 22, 0xff3050, 60 * sway);
    const Shape body = placed(blob("42,20 | 58,20 64,13 75,10 86,13 92,20 | 108,20 | 110,30 118,32 | 118,94 | 110,96 108,106 | 42,106 | 40,96 32,94 | 32,32 | 40,30"));
    figure.add(matter::gem, body, along({30, 10}, {120, 110}, {0xd0ffc0, 0x50e088, 0x0c9858, 0x38cc88}));
    figure.add(matter::wax, drawn(placed(plate(42, 30, 66, 66, 9)), 0xe0ffd0, 3.4));
    const Font chisel{"Noto Serif CJK SC Bold", 58};
    const Shape luck = placed(lettering("吉", chisel, centred("吉", chisel, {75, 63})));
    // Filling and stroking in one colour makes the sign bolder than the font alone.
    figure.add(matter::wax, [&](cairo_t* c) { all({painted(luck, 0xf4ffe4), drawn(luck, 0xf4ffe4, 2.6)})(c); });
    figure.shine(spot({40 + 70 * phase, 50}), 26, {0xffffff, .7 * moment(phase, .5, .9)});
    figure.outline({0x04301c, .95});
}

// A string of firecrackers, knotted at the top and alight at its end.
void firecrackers(Figure& figure, double phase) {
    const double sway = .07 * swing(phase, 2);
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 12}, sway); };
    figure.add(matter::cloth, placed(wire("75,8 75,112", 5)), 0x28a868);
    for (int row = 0; row < 5; row++)
        for (const double side : {-1., 1.}) {
            const Point root{75 + side * 3, 32. + row * 17}, tip = root + Point{side * 40, 15};
            // A vector of length 12 at right angles to the cracker. A ring goes that far to both
            // sides, 24 in all, and so spans the full width of 15.4.
            const Point across = polar({0, 0}, angleOf(root, tip) + pi / 2, 12);
            const auto ringAt = [&](double share) { return curve({between(root, tip, share) - across, between(root, tip, share) + across}); };
            figure.add(matter::lacquered, placed(wire({root + Point{side * 7, 2}, tip}, 15.4)), row % 2 ? 0xff6830 : 0xf01838,
                       drawn(placed(together({ringAt(.34), ringAt(.94)})), 0xffdc60, 4));
        }
    bow(figure, {75, 18}, 30, 0xffc020, swing(phase, 2));
    const Point spark{75 + 60 * sway, 116};
    // The outline is drawn before the spark, so the flame gets no dark edge.
    figure.outline({0x380410, .95});
    const double flare = 21 + 6 * pulse(phase, 4);
    // The star has 10 points and turns by a tenth of a circle in one phase. It then covers itself
    // exactly, and the animation repeats without a jump.
    figure.mark(star(spark, 10, flare, flare * .4, phase * fullTurn / 10), around(spark, flare, {0xffffff, 0xfff080, 0xff9018}));
}

void goldenBat(Figure& figure, Point middle, double half, double beat) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half, half), middle); };
    const Point wrist{.46, -.4 - .16 * beat}, tips[] = {{1, -.16 - .34 * beat}, {.82, .2 - .22 * beat}, {.54, .32 - .1 * beat}, {.24, .3}};
    Line skin{{.07, -.14, corner}, {wrist, corner}};
    for (int i = 0; i < 4; i++) {
        // Between two tips the skin passes through their midpoint, drawn inwards and up, which
        // gives the lower edge its scallops. The tips themselves are corners.
        if (i > 0) skin.push_back(between(tips[i - 1], tips[i], .5) + Point{-.04, -.08});
        skin.push_back({tips[i], corner});
    }
    skin.push_back({.07, .14, corner});
    for (const double side : {-1., 1.}) {
        // A side of -1 mirrors the wing, so both wings come from the same points and beat in step.
        const auto sided = [&](const Shape& shape) { return laid(scaled(shape, {0, 0}, side, 1)); };
        std::vector<Shape> bones{strand({{.07, -.1}, {.26, -.3 - .06 * beat}, wrist}, .1, .06)};
        for (const Point tip : tips) bones.push_back(strand({wrist, between(wrist, tip, .5) + Point{.03, -.02}, tip}, .055, .02));
        figure.add(matter::silk, sided(blob(skin)), around(middle - Point{half * .3, half * .4}, half * 1.5, {0xfff0a0, 0xf0a020, 0x8c3c08}));
        figure.add(matter::cast(metal::gold), sided(together(bones)));
    }
    // The body comes after both wings and hides their roots, which begin at .07 inside its half
    // width of .13.
    figure.add(matter::cast(metal::gold), laid(together({oval({0, .08}, .13, .26), disc({0, -.2}, .15), leaf({-.07, -.28}, {-.15, -.52}, .07),
            leaf({.07, -.28}, {.15, -.52}, .07)})));
    figure.mark(laid(together({disc({-.055, -.21}, .034), disc({.055, -.21}, .034)})), 0xa00818);
}

// A golden ingot on two smaller ones.
void ingots(Figure& figure, double phase) {
    const double hop = 4 * pulse(phase, 2);
    for (const double x : {40., 110.}) ingot(figure, {x, 108}, 40, metal::gold);
    // Lifts the parts of the big ingot by the same hop; the two small ones behind it stay on the
    // ground.
    const auto up = [&](const Shape& shape) { return moved(shape, {0, -hop}); };
    // The dome goes in first, and the hull added next covers its lower part.
    figure.add(matter::cast(metal::gold), up(oval({75, 40}, 35, 31)));
    figure.add(matter::cast(metal::gold), up(blob("2,28 | 12,36 34,48 75,53 116,48 138,36 148,28 | 144,62 120,90 96,98 54,98 30,90 6,62")));
    figure.mark(drawn(up(curve("8,34 34,52 75,57 116,52 142,34")), {0x8c4808, .6}, 2.4));
    figure.add(matter::enamel, up(disc({75, 75}, 13)), 0xe01830, painted(up(star({75, 75}, 4, 11, 5, pi / 4)), 0xffe070));
    figure.shine({30 + 90 * phase, 40}, 26, {0xffffff, .9 * moment(phase, .5, .9)});
    figure.outline({0x381404, .95});
}

}  // namespace art::slot_zelminor
