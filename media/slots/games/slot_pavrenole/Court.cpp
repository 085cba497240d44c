#include "media/parts/Eyes.h"
#include "media/parts/Faces.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

void peacockEye(Figure& figure, Point quill, double angle, double length) {
    const Point eye = polar(quill, angle, length * .62);
    const double r = length * .24;
    figure.add(matter::feather, together({leaf(quill, polar(quill, angle, length), r), oval(eye, r * 1.35, r * 1.12, angle)}),
               around(eye, length * .7, {0x88e040, 0x18a060, 0x085840}),
               all({painted(oval(eye, r, r * .82, angle), 0xffb838), painted(oval(eye, r * .7, r * .62, angle), 0x20e0e0),
                    painted(disc(polar(eye, angle, -r * .12), r * .42), 0x1818a0)}));
}

void peacock(Figure& figure, double phase) {
    const double spread = 1 + .12 * pulse(phase);
    figure.add(matter::porcelain, together({plate(52, 190, 46, 186), plate(38, 362, 74, 14, 3)}), 0xfff4e8,
               drawn(rungs("52,290 98,290", 170, 170, 4, 0), {0x907860, .5}, 1.6));
    for (int row = 5; row >= 0; row--)
        for (int i = 0, count = 3 + (row > 0 && row < 5); i < count; i++) {
            const double off = (i - (count - 1) / 2.) * spread;
            peacockEye(figure, {75 + off * 21 + row * .8 * swing(phase), 150. + row * 31 - std::abs(off) * 8}, pi / 2 - off * .24, 64);
        }
    for (int i = 0; i < 7; i++) peacockEye(figure, {75, 112}, -pi / 2 + (i % 2 ? 1 : -1) * (3 - i / 2) * .47 * spread, 70);
    for (const double side : {-1., 1.})
        figure.add(matter::feather, leaf({75 + side * 20, 106}, {75 + side * 34, 184}, 16), 0xe8b878,
                   plumage({20, 100}, {130, 190}, 9, 8, [](Point) { return Colour(0xe0a860); }));
    // A slim neck that swells to the breast, feathered all over.
    figure.add(matter::feather, blob("64,44 | 84,44 | 88,62 92,84 108,124 98,162 75,176 52,162 42,124 57,84 61,62"),
               along({44, 0}, {108, 0}, {0x68d8ff, 0x2068f8, 0x1020a0}),
               plumage({38, 48}, {112, 180}, 9, 8, [](Point at) { return mix(mix(0x48b8ff, 0x1848e0, smooth(50, 110, at.y)), 0x10b890,
                                                                             smooth(100, 170, at.y)); }));
    for (int i = -2; i <= 2; i++) {
        const Point tip = Point{76, 26} + dial(i * .34 + .04 * swing(phase, 2), 25);
        figure.add(matter::gem, together({wire({{76, 24}, tip}, 2), leaf(tip - dial(i * .34, 3), tip + dial(i * .34, 8), 4.6)}), i % 2 ? 0x38e8f8 : 0xffc830);
    }
    figure.add(matter::horn, blob("94,30 | 118,38 122,49 | 108,46 94,48 |"), 0xffc050);
    figure.add(matter::feather, oval({78, 37}, 21, 18), around({70, 28}, 32, {0xa0f0ff, 0x2880ff, 0x1438c0}),
               painted(together({oval({86, 32}, 12, 6, .2), oval({86, 45}, 12, 5, -.1)}), white));
    roundEye(figure, {.centre = {84, 38}, .radius = 6.6, .bright = 0xc87830, .dark = 0x381008, .lid = 0x2878f0, .closed = moment(phase, .5, .3)});
    beadString(figure, "57,78 75,90 92,78", 4.4, {0xffd040, 0xff3050});
}

void princess(Figure& figure, double phase) {
    const Face look{.centre = {62, 52}, .size = 26, .skin = 0xe0a070, .blush = 0xe05848, .lips = 0xc01838, .iris = 0x583018,
                    .lidColour = 0x189880, .eyeSize = 1.22, .closed = moment(phase, .5, .5), .jaw = 1.12, .slant = -.04, .mouth = 1.15,
                    .turn = glance(.26, phase), .wing = 1.5};
    const Shape veil = blob("62,5 92,18 102,64 112,130 | 10,130 | 22,64 32,18");
    figure.add(matter::silk, veil, down(5, 130, {0xff58a0, 0xb81060}), all({spots(50, {10, 6}, {112, 130}, .9, 1.5, 0xffe070), drawn(veil, 0xffd050, 6)}));
    figure.add(matter::silk, oval({62, 60}, 31, 42), 0x1c1018);
    neck(figure, look, 98, 19);
    figure.add(matter::silk, blob("20,131 | 28,104 48,95 | 62,106 76,95 | 96,104 104,131 |"), 0xff9820);
    beadString(figure, "48,94 62,108 76,94", 3, {0xffd040, 0x20c890});
    face(figure, look);
    partedHair(figure, look, {0x584050, 0x241420, 0x0c040c});
    cabochon(figure, {62, 28}, 4.6, 5.6, 0xe81838, metal::gold);
    figure.mark(disc({62, 41}, 2), 0xd01028);
    for (const double x : {36., 88.}) figure.add(matter::cast(metal::gold), facet({{x, 62}, {x + 6, 77}, {x - 6, 77}}));
    const auto sitar = [&](const Shape& shape) { return turned(shape, {104, 112}, .3 + .06 * swing(phase, 2)); };
    figure.add(matter::cast(metal::silver), drawn(sitar(rungs("104,12 104,44", 26, 26, 3, 0)), white, 4));
    figure.add(matter::lacquered, sitar(together({plate(97, 8, 14, 96, 5), oval({104, 109}, 23, 21)})), 0xb85018,
               all({drawn(sitar(rungs("104,22 104,90", 14, 14, 9, .1)), 0xfff0c0, 1.4),
                    drawn(sitar(oval({104, 109}, 18, 16)), 0xfff0c0, 1.6),
                    drawn(sitar(together({curve("102,10 101,120"), curve("106,10 107,120")})), white, .7)}));
    const Point wrist{78, 118};
    figure.add(matter::skin, all({arm({{36, 112}, {50, 124}, wrist}, 14, look.skin), openHand({wrist, -.3 + .3 * swing(phase, 3), 26, look.skin, -1})}));
    figure.outline({0x280818, .95});
}

void tigerCub(Figure& figure, double phase) {
    const Paint coat = down(8, 110, {0xffffff, 0xe0e0f0});
    constexpr Colour stripe = 0x484058;
    figure.add(matter::silk, blob("6,96 | 75,92 144,96 | 140,112 146,129 | 75,130 4,129 | 10,112"), 0xd82060,
               drawn(curve("6,112 75,118 144,112"), 0xffd050, 2.4));
    const Line tail{{116, 92}, {138, 76}, {132 + 7 * swing(phase), 46}};
    figure.add(matter::fur, strand(tail, 12, 10), coat, drawn(rungs(tail, 16, 16, 5), stripe, 3.4));
    figure.add(matter::fur, oval({94, 84}, 34, 23), coat, drawn(rungs("96,68 126,80", 26, 26, 3), stripe, 3.4));
    for (const double x : {26., 92.}) figure.add(matter::fur, disc({x, 22}, 14), 0xd8d8e8, painted(disc({x, 24}, 8), 0xffb8c8));
    const Drawing stripes = painted(together({leaf({59, 20}, {44, 18}, 2.2), leaf({59, 28}, {47, 27}, 2), leaf({16, 50}, {32, 55}, 2.6),
                                              leaf({17, 62}, {32, 64}, 2.4), leaf({24, 74}, {36, 71}, 2)}), stripe);
    figure.add(matter::fur, blob("59,13 88,22 102,56 90,82 59,92 28,82 16,56 30,22"), coat, all({stripes, mirrored(stripes, 59)}));
    eyePair(figure, {.centre = {59, 50}, .radius = 8.6, .bright = 0x88e0ff, .dark = 0x2068d0, .lid = 0xf4f4fc, .pupil = .56,
                     .closed = moment(phase, .5, .3)}, 35);
    figure.add(matter::wax, oval({59, 79}, 5, 5 + 3 * pulse(phase)), 0xff8098);
    for (const double x : {51., 67.}) figure.add(matter::fur, oval({x, 71}, 10, 7.4), white);
    figure.add(matter::wax, blob("52,61 | 66,61 | 59,69"), 0xf88898);
    for (const double x : {34., 82.})
        figure.add(matter::fur, oval({x, 100 - (x < 50 ? 9 * pulse(phase, 2) : 0)}, 16, 12), coat,
                   drawn(rungs({{x - 10, 104}, {x + 10, 104}}, 12, 12, 2, 0), stripe, 1.5));
    figure.outline({0x201830, .95});
}

}  // namespace art::slot_pavrenole
