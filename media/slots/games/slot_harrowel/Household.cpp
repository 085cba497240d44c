// The animals that live in the manor: a bat, who is the butler, a cat and a raven.
#include "media/parts/Architecture.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_harrowel/Symbols.h"

namespace art::slot_harrowel {

// The half is drawn in units where the wing tip is at x 1, then mirrored about 0, scaled and
// moved. It begins at x -.02, so the two halves overlap and leave no seam. With a halfWidth of 30
// the bat is about 60 wide and 25 high, from 12.6 above the centre to 12.6 below.
Shape batShape(Point centre, double halfWidth) {
    const Shape half = blob("-.02,-.14 | .08,-.16 | .15,-.34 | .19,-.08 | .4,-.2 .56,-.42 | .84,-.26 1,.08 | .82,0 .68,.18 | .52,.1 .38,.28 | .18,.22 -.02,.42 |");
    return moved(scaled(together({half, mirrored(half, 0)}), {0, 0}, halfWidth, halfWidth), centre);
}

// The bat is symmetrical about x 66, not 75, which leaves room on the right for the candelabra. No
// outline is set here, since callers still add parts of their own.
void bat(Figure& figure, double phase) {
    const Paint fur = down(6, 80, {0xc0a0e0, 0x7858a8});
    // The second half is mirrored as a finished drawing, with its details, so the wing ribs and
    // the inner ears turn over together with the shape.
    const auto both = [](Figure& figure, const Matter& of, const Shape& shape, const Paint& paint, const Drawing& details = {}) {
        figure.add(of, shape, paint, details);
        figure.add(of, mirrored(painted(shape, paint, details), 66));
    };
    // The pivot is at the shoulder. The other wing is a mirror image of the turned one, so the two
    // rise and fall together. The ribs need the same turn as the wing, or they would slide across
    // it.
    const auto beat = [&](const Shape& shape) { return turned(shape, {50, 80}, .14 * swing(phase, 2)); };
    both(figure, matter::silk, beat(blob("52,76 | 34,62 22,44 | 8,66 4,98 | 14,90 22,106 | 32,96 44,112 |")), down(44, 112, {0xe060b0, 0x781c78}),
         drawn(beat(together({curve("22,44 22,106"), curve("22,44 44,112"), curve("52,76 34,62 22,44")})), 0x381050, 2.6));
    figure.add(matter::silk, blob("38,122 | 40,88 66,74 92,88 94,122 |"), 0x302848);
    figure.add(matter::cloth, facet("53,76 79,76 66,114"), white, painted(together({disc({66, 94}, 1.7), disc({66, 101}, 1.7)}), 0x201830));
    // Both points are the same, so the head grows by 1.2 about the neck and stays in its place.
    // Coordinates inside are those from before the enlargement.
    zoomed(figure, {66, 80}, {66, 80}, 1.2, [&](Figure& figure) {
        both(figure, matter::fur, leaf({52, 42}, {36, 13}, 14), fur, painted(leaf({51, 40}, {39, 19}, 7), 0xff98b8));
        figure.add(matter::fur, blob("66,24 86,30 96,52 88,70 66,78 44,70 36,52 46,30"), fur,
                   painted(blob("46,28 | 66,20 86,28 | 76,32 66,42 | 56,32"), 0x302050));
        figure.add(matter::skin, oval({66, 63}, 15, 11), 0xf8dce0);
        for (const double x : {54., 78.})
            roundEye(figure, {.centre = {x, 49}, .radius = 7.6, .bright = 0xffe060, .dark = 0xf07810, .lid = 0x9878c0, .closed = moment(phase, .5, .25)});
        figure.add(matter::cast(metal::gold), together({ring({78, 49}, 11, 8.8), wire("88,54 92,68 86,82", 1.3)}));
        figure.add(matter::wax, heart({66, 58}, 4.6), 0xe85880);
        both(figure, matter::porcelain, facet("58,66 63,67.6 60,74"), white);
        figure.mark(drawn(curve("55,64 66,68 77,64"), 0x481838, 1.6));
    });
    bow(figure, {66, 82}, 12, 0xff7818, swing(phase, 2));
}

void batWithCandles(Figure& figure, double phase) {
    bat(figure, phase);
    candelabra(figure, {121, 108}, 74, metal::gold, swing(phase, 3));
    // The sleeve and the glove come after the candelabra, so that the hand closes in front of its
    // stem.
    figure.add(matter::silk, strand("88,92 102,100 116,92", 12, 9), 0x302848);
    figure.add(matter::cloth, oval({120, 90}, 7, 6), white);
}

void butler(Figure& figure, double phase) {
    batWithCandles(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 119});
    figure.outline({0x140624, .95});
}

const Tones catsCoat{0x6a7098, 0x30344e, 0x1c1c30};

// The head with its ruff is apart from the body because catCheers sets it on a different one. It
// sets no outline, which is left to the caller.
static void catsHead(Figure& figure, double phase) {
    const Paint fur = down(8, 128, catsCoat);
    for (int i = -4; i <= 4; i++) {
        // The nine points lie on a half oval below the chin. For i = 0 the point is {75, 104}, and
        // for i = 4 it is about {116.6, 74.4}, nearly level with the centre. The head is added
        // later and hides the inner ends.
        const Point at = Point{75, 70} + Point{std::sin(i * .36) * 42, std::cos(i * .36) * 34};
        figure.add(matter::paper, together({star(at, 9, 11, 9), strand({at, {75, 72}}, 18, 18)}), 0xfff8f0,
                   all({drawn(disc(at, 5.4), 0xb090c8, 1.5), painted(disc(at, 1.8), 0x684880)}));
    }
    figure.addPair(matter::fur, blob("38,48 | 33,26 36,5 | 54,14 68,30 |"), fur, painted(facet("41,38 40,15 58,30"), 0xe888a8));
    figure.add(matter::fur, blob("75,22 102,30 114,54 120,66 | 110,68 | 113,75 | 96,84 75,90 54,84 37,75 | 40,68 | 30,66 | 36,54 48,30"), fur);
    // The side of -1 or 1 mirrors each eye about x 75, which puts the centres at 57 and 93. The
    // inner corner is at y 58 and the outer at 48, so the eyes slant upwards.
    for (const double side : {-1., 1.})
        eyeIn(figure, {.centre = {75 + side * 18, 53}, .radius = 10, .bright = 0xe8ff60, .dark = 0x38b830, .lid = 0x484c70,
                       .white = 0x58c838, .pupil = .75, .slit = .35, .closed = moment(phase, .5, .4)},
              almond({75 + side * 7, 58}, {75 + side * 31, 48}, 11, 9));
    figure.addPair(matter::fur, oval({68, 73}, 8.5, 6.4), 0x8088b0);
    figure.add(matter::wax, heart({75, 67}, 5), 0xff88a8);
    figure.markPair(drawn(together({curve("64,72 42,68 22,70"), curve("64,75 44,77 26,84")}), 0xf0f0ff, 1.1));
    cabochon(figure, {75, 101}, 7, 9, 0xff8818, metal::gold);
}

void blackCat(Figure& figure, double phase) {
    const Paint fur = down(8, 128, catsCoat);
    // Only the last point of the tail takes the swing, so the root stays fixed to the body while
    // the tip flicks.
    figure.add(matter::fur, wire({{100, 122}, {126, 112}, {128, 88}, {134 + 5 * swing(phase, 2), 68}}, 11), fur);
    figure.add(matter::fur, blob("40,130 | 46,98 75,82 104,98 110,130 |"), fur);
    catsHead(figure, phase);
    figure.outline({0xb898ff, .9});
}

// The butler dances on a chair.
void butlerCheers(Figure& figure) {
    // Point {75, 66} of the chair lands on {90, 250}. The phase is fixed at 0, as this picture has
    // no phase of its own.
    zoomed(figure, {75, 66}, {90, 250}, 1.34, [](Figure& figure) { armchair(figure, 0); });
    for (const Line& leg : {Line("78,176 74,214 78,252"), Line("104,176 138,196 122,232")}) {
        const Point ankle = leg.back();
        figure.add(matter::silk, strand(leg, 26, 17), 0x3c3460);
        // The second ankle, at x 122, is the raised one, 20 higher than the first, and only its
        // shoe is tilted.
        figure.add(matter::lacquered, oval(ankle + Point{6, 6}, 17, 8.5, ankle.x > 100 ? .5 : 0), 0x18142c);
    }
    // The bat comes after the legs and covers their upper ends. Its lowest point, y 122, lands at
    // 108 + 56 * 1.42, about 187, while the legs begin at 176.
    zoomed(figure, {66, 66}, {90, 108}, 1.42, [](Figure& figure) { bat(figure, .25); });
    // An open laugh goes over the thin smile that bat has drawn, which lands here at about y 101
    // to 107. If the bat's place or scale changes, this mouth has to move with it.
    figure.mark(painted(moved(scaled(blob("-9,0 | 0,2.4 9,0 | 6,10 -6,10"), {0, 0}, 1.7, 1.7), {90, 99}), 0x701838, painted(plate(76, 97, 29, 7), white)));
}

// The black cat, with the raven on its paw.
void catCheers(Figure& figure) {
    const Beast cat{.neck = {200, 184}, .size = 42, .coat = down(110, 340, {0x8088b4, 0x464c70, 0x262842}), .belly = 0x8c94bc, .pads = 0xff98b8};
    figure.add(matter::fur, strand("232,322 290,318 288,270 268,240 284,214", 17, 13), cat.coat);
    beastTrunk(figure, cat, 345);
    // This arm is added before the head and the other one after it, so one passes behind the head
    // and one in front.
    raisedPaw(figure, cat, 1, {1.9, .1}, {1.5, -1.2});
    zoomed(figure, {75, 66}, {200, 142}, 1.16, [](Figure& figure) { catsHead(figure, 0); });
    raisedPaw(figure, cat, -1, {-1.9, 1.5}, {-.9, 2});
    // Point {80, 123}, between the raven's feet, is set on {266, 116}, where the raised paw is. It
    // comes last so that the feet stand on top of the paw.
    zoomed(figure, {80, 123}, {266, 116}, .74, [](Figure& figure) { raven(figure, .25); });
}

void raven(Figure& figure, double phase) {
    const double flap = .3 * pulse(phase, 2);
    const Paint plumes = down(8, 110, {0x6888e0, 0x283878, 0x181c48});
    for (int i = 0; i < 3; i++) feather(figure, {{98, 88}, {142. - i * 7, 112. + i * 8}, 7, 0x181c48, 0x4860c0});
    figure.add(matter::horn, together({wire("76,96 74,120", 3.6), wire("90,98 90,120", 3.6), wire("64,123 82,121", 3.4),
                                       wire("82,124 98,121", 3.4)}), 0xe8a038);
    figure.add(matter::feather, blob("58,10 76,14 86,36 108,60 112,88 92,104 66,96 52,70 54,58 | 46,56 | 50,48 | 42,28"), plumes,
               plumage({50, 52}, {112, 106}, 9, 9, [](Point at) { return mix(0x4860b8, 0x202860, (at.y - 50) / 56); }));
    // The first feather is the longest and swings the most, so the wing spreads as it lifts. With
    // flap at .3 the first angle goes from 2.05 to 1.30, but the fifth only from 2.61 to 2.46.
    // Lengths fall from 66 to 42.
    for (int i = 0; i < 5; i++)
        feather(figure, {{78, 50}, Point{78, 50} + dial(2.05 + i * .14 - flap * (5 - i) * .5, 66 - i * 6), 8.5, 0x6078d8, 0x6838b0, -3});
    // The pivot {22, 38} is within the upper band of the ring, so the key dangles from the beak.
    // It is added between the lower and the upper half of the beak, which makes the ring look
    // held.
    const auto hung = [&](const Shape& shape) { return turned(shape, {22, 38}, .25 * swing(phase, 2)); };
    figure.add(matter::horn, blob("48,32 | 48,43 | 28,42 12,38 |"), 0xc88020);
    figure.add(matter::cast(metal::gold),
               hung(together({ring({22, 48}, 12, 7.4), wire("22,60 22,106", 6), wire("16,66 28,66", 4), plate(22, 90, 15, 5.4), plate(22, 100, 15, 5.4)})));
    figure.add(matter::horn, blob("48,20 | 50,35 | 28,35 6,39 | 22,24"), down(20, 40, {0xffd868, 0xe89828}));
    roundEye(figure, {.centre = {60, 27}, .radius = 6.4, .bright = 0xfff0c0, .dark = 0xff9830, .lid = 0x4860b8, .closed = moment(phase, .7, .2)});
    figure.outline({0xa8b8ff, .85});
}

}  // namespace art::slot_harrowel
