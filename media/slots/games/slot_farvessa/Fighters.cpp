// The tiger of the arena, and its champion.
#include "media/paint/Clay.h"
#include "media/parts/Dolls.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Limbs.h"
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

// From the thighs up, with both gloves inside the reel; half turned to whoever stands on the left.
static void champion(Figure& figure, double phase, double punch) {
    constexpr Colour skin = 0xc88050;
    const double bounce = 2.4 * swing(phase, 2);
    const Face look{.centre = {80, 56}, .size = 27, .skin = skin, .blush = 0xd85840, .lips = 0xb02838, .iris = 0x784018,
                    .lidColour = 0xd84070, .eyeSize = .9, .smile = 1, .chin = .14, .turn = -.42, .frown = .5, .wry = -.4};
    const auto sleeve = [&](Point shoulder, Point elbow) {
        const Point hem = between(shoulder, elbow, .62);
        figure.add(matter::silk, together({disc(shoulder, 15), strand({shoulder, hem}, 30, 31)}), 0x18b0b8,
                   drawn(curve({hem - Point{15, 0}, hem + Point{15, 0}}), white, 4));
    };
    figure.view({8, 3 + bounce}, 132);
    for (const Line& leg : {Line{{62, 240}, {52, 282}, {42, 340}}, Line{{96, 240}, {108, 284}, {116, 340}}})
        figure.add(matter::cloth, strand(leg, 42, 31), along({20, 0}, {130, 0}, {0x5868a0, 0x202c58}));
    constexpr Hue hair{0x785060, 0x38202c, 0x140810};
    tail(figure, {{94, 22}, {118, 18}, {126, 52 + 5 * swing(phase, 2)}, {116, 96}}, 22, 4, hair);

    // The far arm guards her chin.
    figure.add(matter::skin, arm({{112, 122}, {122, 166}, {106, 112}}, 25, skin));
    sleeve({112, 122}, {122, 166});
    neck(figure, look, 112, 23);
    figure.add(matter::silk, blob("43,120 | 54,109 62,106 | 77,117 96,104 | 108,108 120,122 | 112,150 104,180 106,212 | 52,212 | 54,180 46,150"),
               down(106, 212, {0x40f0e0, 0x087888}),
               all({painted(plate(40, 157, 80, 12), white), drawn(curve("61,106 77,118 97,104"), white, 5)}));
    figure.add(matter::silk, blob("50,204 | 106,204 | 120,232 128,272 | 84,280 | 78,250 | 70,282 | 28,272 | 38,232"),
               down(204, 280, {0xffd040, 0xf07810}), [](cairo_t* c) {
        for (double y = 224; y < 276; y += 13)
            for (const double side : {-1., 1.}) painted(leaf({78 + side * 50, y}, {78 + side * 16, y + 9}, 4), 0x20100c)(c);
    });
    figure.add(matter::lacquer(2), plate(48, 196, 60, 20, 5), 0x202838);
    figure.add(matter::forged(metal::gold, 4), oval({76, 206}, 21, 15));
    cabochon(figure, {76, 206}, 12, 9, 0xe82838, metal::gold);
    {
        const LargeHead head(figure, look, 1, .1);
        ears(figure, look);
        face(figure, look);
        partedHair(figure, look, hair, .4);
        figure.add(matter::cloth, wire("52,37 80,26 108,37", 8), 0xffb222, drawn(rungs("52,37 80,26 108,37", 10, 10, 8), 0x20100c, 2.2));
    }
    boxingGlove(figure, {108, 98}, .52, .3, 0xe82028);

    // The near one strikes.
    const Point fist = Point{50, 134} + Point{9, -6} * punch;
    figure.add(matter::skin, arm({{47, 128}, {38, 178}, fist + Point{2, 26}}, 27, skin));
    sleeve({47, 128}, {38, 178});
    boxingGlove(figure, fist, .64 + .22 * punch, -.3, 0xf02428);
    figure.view();
}

void boxerOnGuard(Figure& figure, double phase) { champion(figure, phase, 0); }
void boxerPunching(Figure& figure, double phase) { champion(figure, phase, pulse(phase, 2)); }

}  // namespace art::slot_farvessa
