// The tiger of the arena, and its champion.
#include "media/paint/Clay.h"
#include "media/parts/Faces.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

void tigerHead(Figure& figure, double phase) {
    const double roar = 7 * pulse(phase);
    figure.twins(matter::fur, oval({39, 20}, 14, 15, -.4), 0x30140c, painted(oval({41, 23}, 8, 9), 0xffe0c0));
    figure.twins(matter::fur, facet("44,36 22,44 28,50 10,60 22,64 12,78 27,78 24,92 40,88 46,102 75,96 75,50"), down(36, 100, {0xffb040, 0xfff8ec, 0xffffff}),
                 painted(together({leaf({18, 58}, {42, 72}, 2.6, 3), leaf({22, 78}, {46, 84}, 2.4, 2)}), 0x20100c));
    const Drawing stripes = all({painted(together({oval({56, 44}, 13, 11), oval({48, 72}, 15, 13)}), {0xfff8ec, .9}),
                                 painted(together({leaf({76, 20}, {56, 15}, 2.6, 2), leaf({76, 28}, {52, 24}, 2.8, 2),
                                                   leaf({76, 36}, {62, 33}, 2), leaf({32, 36}, {46, 28}, 2.6),
                                                   leaf({28, 46}, {44, 60}, 3, 3), leaf({28, 60}, {48, 72}, 2.8, 3)}), 0x20100c)});
    Clay(figure).mass(blob("75,10 106,18 120,48 114,78 96,96 75,100 54,96 36,78 30,48 44,18"), .7).swell(oval({75, 56}, 10, 22), 4)
        .finish(matter::fur, all({filled(down(10, 90, {0xffb030, 0xf07010})), stripes, mirrored(stripes)}));
    slantedEyes(figure, {.centre = {75, 47}, .radius = 5.6, .bright = 0xd8f040, .dark = 0x488810, .lid = 0xf08820, .pupil = .4, .rimWidth = 1.8}, 37, .7);
    figure.twinMarks(painted(leaf({68, 47}, {44, 35}, 2.6), 0x20100c));
    figure.add(matter::fur, oval({75, 90 + roar * .6}, 21, 17 + roar * .6), 0xfff8ec);
    figure.mark(oval({75, 86 + roar * .5}, 16, 14 + roar * .5), 0x500818);
    figure.add(matter::wax, oval({75, 93 + roar}, 9, 6), 0xf86078);
    figure.twins(matter::porcelain, together({facet("59,76 67,76 63,92"), moved(facet("62,97 68,99 66,89"), {0, roar})}));
    figure.twins(matter::fur, oval({63, 72}, 14, 9, -.2), 0xfffaf0, spots(7, {54, 68}, {68, 77}, .7, .9, 0x40201c));
    figure.add(matter::wax, blob("65,59 | 85,59 | 80,66 75,70 | 70,66"), 0xe86878);
    whiskers(figure, {75, 66}, 52);
}

void roaringTiger(Figure& figure, double phase) {
    tigerHead(figure, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 120});
    figure.outline({0x280c04, .95});
    figure.halo({75, 62}, 72, {{0, {0xffe070, .9}}, {1, {0xffb020, 0}}});
}

static void champion(Figure& figure, double phase, double punch) {
    constexpr Colour skin = 0xc88050;
    const Face look{.centre = {75, 50}, .size = 27, .skin = skin, .blush = 0xd85840, .lips = 0xa82838, .iris = 0x784018,
                    .lidColour = 0xd84070, .eyeSize = 1.15, .smile = .5, .turn = .3, .frown = .7, .wry = .9};
    const Paint limb = along({20, 0}, {130, 0}, {0xe0a070, 0xb87040});
    // In a fighter's stance: the weight on the hind leg, the other knee bent towards the opponent.
    const auto leg = [&](const Line& bones, double side) {
        const Point ankle = bones.back();
        const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, side, 1), ankle); };
        figure.add(matter::skin, strand(bones, 32, 18), limb);
        figure.add(matter::lacquered, laid(blob("-13,-20 | 12,-18 | 12,14 14,34 | -28,34 | -24,20 -11,12")), 0xf8f4ec,
                   all({drawn(laid(rungs("0,-16 -1,16", 11, 11, 5)), 0xd82028, 1.6), painted(laid(plate(-32, 29, 50, 6)), 0xd82028)}));
    };
    leg({{92, 234}, {110, 282}, {104, 338}}, -1);
    leg({{58, 236}, {36, 284}, {36, 338}}, 1);
    figure.view({0, 3 * swing(phase, 2)}, 150);
    constexpr Hue hair{0x785060, 0x38202c, 0x140810};
    tail(figure, {{88, 18}, {118, 12}, {134, 42 + 5 * swing(phase, 2)}, {128, 80}}, 21, 4, hair);
    figure.add(matter::skin, blob("34,104 75,92 116,104 106,150 98,192 | 52,192 | 44,150"), limb,
               drawn(together({curve("75,156 75,180"), curve("64,168 86,168")}), {0x703818, .35}, 1.6));
    figure.add(matter::silk, blob("50,186 | 100,186 | 112,220 120,256 | 80,260 | 75,232 | 70,260 | 30,256 | 38,220"),
               down(186, 260, {0xffc030, 0xf07810}), [](cairo_t* c) {
        for (double y = 208; y < 256; y += 14)
            for (const double side : {-1., 1.}) painted(leaf({75 + side * 46, y}, {75 + side * 14, y + 8}, 3.4), 0x20100c)(c);
    });
    figure.add(matter::lacquer(2), plate(47, 181, 56, 17, 4), 0x202838);
    cabochon(figure, {75, 189}, 14, 12, 0xe82838, metal::gold);
    neck(figure, look, 100, 22);
    figure.add(matter::silk, blob("48,98 | 58,96 | 75,118 92,96 | 102,98 | 108,128 103,154 | 47,154 | 42,128"),
               down(96, 154, {0x30d8d0, 0x087888}), painted(plate(40, 146, 70, 8), white));
    ears(figure, look);
    face(figure, look);
    partedHair(figure, look, hair, -.4);
    figure.add(matter::cloth, wire("47,32 75,22 103,32", 7), 0xffb222, drawn(rungs("47,32 75,22 103,32", 9, 9, 8), 0x20100c, 2));
    // One glove guards her chin, the other is out to strike.
    const Point strikes = Point{34, 124} + Point{24, -2} * punch;
    figure.add(matter::skin, strand({{113, 110}, {133, 142}, {126, 152}, {112, 116}}, 23, 17), limb);
    boxingGlove(figure, {107, 92}, .42, .25, 0xe82028);
    figure.add(matter::skin, strand({{37, 110}, {17, 138}, {19, 158}, strikes + Point{0, 18}}, 23, 17), limb);
    boxingGlove(figure, strikes, .5 + .34 * punch, -.35, 0xe82028);
    figure.view();
}

void boxerOnGuard(Figure& figure, double phase) { champion(figure, phase, 0); }
void boxerPunching(Figure& figure, double phase) { champion(figure, phase, pulse(phase, 2)); }

}  // namespace art::slot_farvessa
