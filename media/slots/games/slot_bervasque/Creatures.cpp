#include "media/parts/Eyes.h"
#include "media/parts/Herons.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_bervasque/Symbols.h"

namespace art::slot_bervasque {

void redCarp(Figure& figure, double phase) {
    const double beat = swing(phase, 2);
    const auto fin = [&](const Shape& shape, Point root) {
        figure.add(matter::silk, shape, around(root, 44, {0xff6838, 0xffb890, 0xfff4ec}), [&](cairo_t* c) {
            for (double angle = 0; angle < fullTurn; angle += .2) drawn(curve({root, polar(root, angle, 60)}), {0xc83018, .35}, 1)(c);
        });
    };
    fin(turned(blob("108,92 | 124,96 145,112 | 122,114 108,112 | 94,122 70,130 | 80,108 96,92 |"), {104, 92}, .25 * beat), {104, 90});
    fin(blob("66,22 | 92,6 | 120,20 134,48 124,62 | 100,44"), {92, 46});
    const Shape body = blob("10,62 20,40 50,21 86,22 114,44 120,74 110,100 | 96,98 | 94,76 78,72 50,80 24,78");
    figure.add(matter::wax, body, around({64, 34}, 76, {0xff8848, 0xf02818, 0xb80c18}), [](cairo_t* c) {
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

// It has caught something, and tells everybody.
void egret(Figure& figure, double phase) {
    for (const double x : {14., 24., 138.}) figure.add(matter::leaf, strand({{x, 130}, {x - 2, 100}, {x + 4, 74 + x / 5}}, 5, 1), 0x78d068);
    figure.add(matter::glass, blob("22,127 38,121 62,122 84,119 110,122 134,123 139,128 118,130 96,133 70,131 44,133"), down(119, 133, {0x98f0f8, 0x38a8d0}),
               drawn(together({oval({82, 126}, 34, 4), oval({82, 126}, 18, 2)}), {0xffffff, .75}, 1.4));
    figure.add(matter::horn, together({wire("74,108 72,126", 3.6), wire("86,108 92,118 | 90,126", 3.4)}), 0xf0a838);
    heron(figure, {.plumes = {0xffffff, 0xf0f4ff, 0xa8b8e0}, .wing = {0xffffff, 0xe8eeff, 0x98acdc}, .lift = .75 + .25 * pulse(phase, 2), .call = .5},
          {{147, 0}, .95, 0, true});
    const auto caught = [&](const Shape& shape) { return turned(shape, {14, 19}, .5 * swing(phase, 3)); };
    figure.add(matter::wax, caught(blob("14,10 | 22,18 20,32 14,40 | 8,32 6,18 |")), down(10, 40, {0xffa050, 0xf04020}));
    figure.add(matter::wax, caught(blob("14,38 | 22,48 14,45 6,48 |")), 0xff7030);
    figure.mark(caught(disc({14, 17}, 2)), 0x281008);
    figure.outline({0x141c40, .95});
}

void dragonfly(Figure& figure, double phase) {
    const auto laid = [](const Shape& shape) { return turned(shape, {75, 62}, -.3); };
    for (const double angle : {1.86, 1.34})
        for (const double side : {-1., 1.}) {
            const Point root{75, 46}, tip = root + dial(side * (angle + .12 * swing(phase, 5)), 69);
            figure.add(matter::glass, laid(together({strand({root, between(root, tip, .82)}, 6, 25), disc(between(root, tip, .82), 12.5)})),
                       around(root, 72, {0xffffff, 0xc8f0ff, 0xe0a8ff}), [&](cairo_t* c) {
                drawn(laid(together({rungs({root, tip}, 26, 26, 8), curve({root, tip})})), {0x3858b8, .55}, 1)(c);
            });
        }
    figure.add(matter::gem, laid(strand("75,56 75,96 80,132", 12, 6)), down(56, 130, {0x48e8ff, 0x2868f8, 0x7838e8}),
               drawn(laid(rungs("75,56 75,96 80,132", 14, 9, 8)), 0x101860, 1.6));
    figure.add(matter::gem, laid(oval({75, 47}, 10, 16)), 0x28b8f8);
    for (const double x : {67.5, 82.5}) figure.add(matter::gem, laid(disc({x, 26}, 9)), 0x68f890, painted(laid(disc({x, 25}, 3.6)), 0x083028));
    figure.outline({0x0c1440, .95});
}

}  // namespace art::slot_bervasque
