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

// The train stands behind him like a window full of lamps.
void peacock(Figure& figure, double phase) {
    const double spread = 1 + .05 * pulse(phase, 2), nod = 3 * swing(phase, 2);
    const Point root{72, 292};
    const auto reach = [&](double way) { return std::min(282., 68 / std::max(.01, std::abs(std::sin(way)))); };
    for (int i = 0; i < 41; i++) {
        const double way = (i / 40. - .5) * 1.5 * spread, far = reach(way);
        figure.add(matter::feather, leaf(root, root + dial(way, far), 8),
                   along(root, root + dial(way, far), i % 2 ? Tones{0x0c4c40, 0x18a068, 0x98e048} : Tones{0x0c4c40, 0x107858, 0x48c050}));
    }
    for (int row = 4; row >= 0; row--)
        for (int i = 0, count = 5 + row % 2; i < count; i++) {
            const double way = (i - (count - 1) / 2.) * (.11 + row * .025) * spread;
            const Point eye = root + dial(way, 258. - row * 42);
            const double r = 12.6 - row * 1.3, lit = pulse(phase + .13 * i, 2);
            figure.add(matter::feather, oval(eye, r * 1.1, r * 1.26, way), 0xa0e050,
                       all({painted(oval(eye, r * .86, r, way), 0xffb838), painted(disc(eye, r * .66), 0x20e0e0),
                            painted(disc(eye + dial(way, -r * .14), r * .4), 0x1818a0)}));
            figure.mark(disc(eye + dial(way, r * .2), r * .2), mix(0xffe890, white, lit));  // a small flame in it
        }
    for (const double side : {-1., 1.}) {
        figure.add(matter::horn, wire({{75 + side * 13, 322}, {75 + side * 15, 356}, {75 + side * 24, 364}}, 6), 0xd89838);
        figure.add(matter::horn, wire({{75 + side * 15, 356}, {75 + side * 5, 365}}, 5), 0xd89838);
    }
    figure.add(matter::feather, blob("64,86 | 92,86 98,116 84,150 86,186 114,232 120,280 98,322 62,330 32,306 26,262 42,210 62,172 58,130"),
               along({26, 100}, {118, 320}, {0x80e0ff, 0x2068f8, 0x1020a0}),
               plumage({20, 80}, {126, 334}, 11, 10, [](Point at) { return mix(mix(0x50c0ff, 0x1848e0, smooth(90, 190, at.y)), 0x10b890,
                       smooth(220, 320, at.y)); }));
    for (const double side : {-1., 1.})  // one wing lifted
        for (int i = 5; i >= 0; i--) {
            const double way = side < 0 ? -.55 - i * .22 - .1 * pulse(phase, 2) : 2.0 + i * .14;
            const Point wing{75 + side * 26, 246};
            feather(figure, {wing, wing + dial(way, (side < 0 ? 62. : 66.) - i * 3), 10, 0xa85c18, 0xffd890, side * -3});
        }
    beadString(figure, "56,176 76,194 92,176", 5, {0xffd040, 0xff3050});
    cabochon(figure, {76, 198}, 7, 9, 0xf82050, metal::gold);
    for (int i = -2; i <= 2; i++) {
        const Point tip = Point{76, 50 + nod} + dial(i * .34 + .04 * swing(phase, 2), 30);
        figure.add(matter::gem, together({wire({{76, 50 + nod}, tip}, 2.2), leaf(tip - dial(i * .34, 3), tip + dial(i * .34, 9), 5)}),
                   i % 2 ? 0x38e8f8 : 0xffc830);
    }
    figure.add(matter::horn, moved(blob("98,56 | 122,58 132,72 | 114,70 100,72 |"), {0, nod}), along({98, 56}, {132, 70}, {0xf09820, 0xffe888}));
    figure.add(matter::horn, moved(blob("98,70 | 112,73 122,78 | 108,82 96,78 |"), {0, nod}), 0xe88820);
    figure.add(matter::feather, oval({78, 66 + nod}, 29, 25), around({70, 56}, 44, {0xa0f0ff, 0x2880ff, 0x1438c0}),
               painted(oval({90, 65 + nod}, 17, 15), white));
    roundEye(figure, {.centre = {91, 64 + nod}, .radius = 11, .bright = 0xffb848, .dark = 0xb05810, .lid = 0x50a8f8, .pupil = .64,
                      .closed = moment(phase, .5, .3)});
}

void princess(Figure& figure, double phase) {
    const Face look{.centre = {62, 52}, .size = 26, .skin = 0xe0a070, .blush = 0xe05848, .lips = 0xc01838, .iris = 0x583018,
                    .lidColour = 0x18a890, .eyeSize = 1.3, .closed = moment(phase, .5, .5), .smile = .75, .skull = Skull::heart, .nose = Nose::snub,
                    .eyes = EyeCut::almond, .jaw = .94, .chin = -.1, .brows = 1.2, .mouth = .84,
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
