/*
 * Draws the carp, the egret and the dragonfly, each built from back to front and outlined at the
 * end. `phase` drives their small movements: the beat of the fins, the turn of the egret's head,
 * the wings of the dragonfly. Parts that move or tilt together pass through one small function
 * that turns them about a shared point. What is not a shape, such as an eye or the centre of a
 * gradient, does not pass through it and needs its own position.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_bervasque/Symbols.h"

namespace art::slot_bervasque {

void redCarp(Figure& figure, double phase) {
    const double beat = swing(phase, 2);
    // Colour and rays both start from `root`, where the fin joins the body. The rays go all round,
    // about 32 of them, so the same function serves a fin pointing in any direction.
    const auto fin = [&](const Shape& shape, Point root) {
        figure.add(matter::silk, shape, around(root, 44, {0xff6838, 0xffb890, 0xfff4ec}), [&](cairo_t* c) {
            for (double angle = 0; angle < fullTurn; angle += .2) drawn(curve({root, polar(root, angle, 60)}), {0xc83018, .35}, 1)(c);
        });
    };
    // The tail and back fin come before the body, which hides their roots. The tail turns with the
    // beat, and the lower fin, added after the body, turns against it.
    fin(turned(blob("108,92 | 124,96 145,112 | 122,114 108,112 | 94,122 70,130 | 80,108 96,92 |"), {104, 92}, .25 * beat), {104, 90});
    fin(blob("66,22 | 92,6 | 120,20 134,48 124,62 | 100,44"), {92, 46});
    const Shape body = blob("10,62 20,40 50,21 86,22 114,44 120,74 110,100 | 96,98 | 94,76 78,72 50,80 24,78");
    figure.add(matter::wax, body, around({64, 34}, 76, {0xff8848, 0xf02818, 0xb80c18}), [](cairo_t* c) {
        // The scales start at x = 48 and leave the head smooth. The dark curve of the gill, drawn
        // last, runs along that edge and hides the seam; the pale belly covers the lower scales.
        clipped(plate(48, 0, 90, 110), scales({44, 14}, {126, 104}, 7, .4, [](Point at) { return mix(0xff5828, 0xd81418, at.y / 90); }))(c);
        painted(blob("8,72 40,70 76,62 96,70 94,86 40,92"), {0xfff0dc, .92})(c);
        drawn(curve("46,26 54,48 47,74"), 0x900c10, 2)(c);
    });
    fin(turned(blob("54,68 | 74,80 74,104 | 54,98 46,82"), {54, 68}, -.25 * beat), {54, 66});
    figure.add(matter::wax, oval({12, 63}, 5, 7.4, .2), 0xffc8a0, painted(oval({10, 63}, 2.2, 4), 0x580810));
    figure.mark(drawn(curve({{18, 68}, {20, 82}, {12 + 2 * beat, 92}}), 0xffd8a0, 2));
    eyeIn(figure, {.centre = {31, 49}, .radius = 5.4, .bright = 0xffd048, .dark = 0x583008, .lid = 0xf04020, .pupil = .62}, disc({32, 49}, 8));
    figure.outline({0x380408, .95});
}

// The egret stands in the shallows and looks for fish; its wings are folded.
void egret(Figure& figure, double phase) {
    const double look = .06 * swing(phase);
    const Hue plumes{0xffffff, 0xf4f8ff, 0xa0b4e4};
    // Neck, head, bill and crest plumes all turn about the same point in the neck. Any new part of
    // the head must go through here, or it will drift off as the bird looks round.
    const auto head = [&](const Shape& shape) { return turned(shape, {56, 62}, look); };
    for (const double x : {12., 22., 134., 142.}) figure.add(matter::leaf, strand({{x, 130}, {x - 2, 104}, {x + 5, 78 + x / 9}}, 5, 1), 0x78d068);
    figure.add(matter::glass, blob("18,126 40,120 66,122 92,118 120,122 138,124 136,131 110,133 70,133 34,133"), down(118, 133, {0x98f0f8, 0x38a8d0}),
               drawn(together({oval({86, 126}, 34, 4), oval({86, 126}, 18, 2)}), {0xffffff, .75}, 1.4));
    figure.add(matter::horn, together({wire("84,100 83,126", 4), wire("96,100 99,114 95,126", 4)}), 0x3c3048);
    for (int i = 0; i < 4; i++) feather(figure, {{104, 92. + i * 3}, {146. - i * 5, 108. + i * 4}, 6, plumes.deep, plumes.body, 3});
    // Body, neck and head are joined before the one finish, so the gradient runs through all three
    // without seams.
    Clay(figure).mass(blob("60,76 78,66 100,72 122,88 134,104 | 112,110 86,110 66,100 57,88"), .8)
        .mass(head(strand("70,92 58,80 60,66 72,54 78,42 72,28 58,21", 25, 12)), .9).mass(head(oval({55, 22}, 14, 10.4, .1)), .85)
        .finish(matter::feather, filled(along({60, 8}, {92, 118}, {{0, plumes.light}, {.6, plumes.body}, {1, plumes.deep}})));
    // Both loops count down so that the foremost, topmost feather is laid last and covers the
    // roots of those behind it.
    for (int row = 2; row >= 0; row--)  // the folded wing
        for (int i = 3; i >= 0; i--) {
            const Point root{78. + row * 11, 78. + i * 4.6 + row * 3};
            feather(figure, {root, root + Point{38. - i * 3 + row * 3, 13. + i * 1.4}, 6.4, mix(plumes.deep, plumes.body, .55 + .1 * i), white, 4});
        }
    for (const double fall : {0., 6., 12.}) {
        figure.add(matter::silk, strand({{66 + fall, 90 + fall * .4}, {64 + fall, 104}, {56 + fall * 1.3, 116}}, 5, 1), plumes.light);
        figure.add(matter::silk, head(strand({{64, 14}, {82, 8 + fall}, {98 - fall * .4, 16 + fall * 1.5}}, 5, 1)), 0xe8f0ff);
    }
    figure.add(matter::horn, head(blob("46,15 | 24,20 3,31 | 24,31 46,28 |")), down(14, 32, {0xffd850, 0xf08818}), drawn(head(curve("46,23 22,26 4,31")), 0x803808, 1.6));
    // The eye takes a centre, not a shape, so the head's turn is worked out here for small angles.
    // From the pivot {56, 62} the eye lies 5 to the left and 43 up, hence 43 * look across and -5
    // * look down: a look of .06 moves it by 2.6 and -.3.
    roundEye(figure, {.centre = {51 + 43 * look, 19 - 5 * look}, .radius = 5, .bright = 0xffe060, .dark = 0x804008, .lid = plumes.body, .pupil = .62});
    figure.outline({0x141c40, .95});
}

void dragonfly(Figure& figure, double phase) {
    // The insect is described upright and then tilted as a whole about its middle.
    const auto laid = [](const Shape& shape) { return turned(shape, {75, 62}, -.3); };
    // The lower pair comes first, so the upper pair overlaps it. The beat is added before
    // multiplying by `side`, which makes left and right wings move as mirror images.
    for (const double angle : {1.86, 1.34})
        for (const double side : {-1., 1.}) {
            const Point root{75, 46}, tip = root + dial(side * (angle + .12 * swing(phase, 5)), 69);
            // The wing widens to 25 at .82 of its length, where a disc of radius 12.5 rounds it
            // off. Since .82 * 69 + 12.5 is about 69, the rounding ends at `tip`.
            figure.add(matter::glass, laid(together({strand({root, between(root, tip, .82)}, 6, 25), disc(between(root, tip, .82), 12.5)})),
                       around(root, 72, {0xffffff, 0xc8f0ff, 0xe0a8ff}), [&](cairo_t* c) {
                drawn(laid(together({rungs({root, tip}, 26, 26, 8), curve({root, tip})})), {0x3858b8, .55}, 1)(c);
            });
        }
    // The rings follow the same line as the body, so both must be changed together.
    figure.add(matter::gem, laid(strand("75,56 75,96 80,132", 12, 6)), down(56, 130, {0x48e8ff, 0x2868f8, 0x7838e8}),
               drawn(laid(rungs("75,56 75,96 80,132", 14, 9, 8)), 0x101860, 1.6));
    figure.add(matter::gem, laid(oval({75, 47}, 10, 16)), 0x28b8f8);
    for (const double x : {67.5, 82.5}) figure.add(matter::gem, laid(disc({x, 26}, 9)), 0x68f890, painted(laid(disc({x, 25}, 3.6)), 0x083028));
    figure.outline({0x0c1440, .95});
}

}  // namespace art::slot_bervasque
