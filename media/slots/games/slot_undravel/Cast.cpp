// Undravel the singer, Hobrenn the painter, Pyrrow the matchmaker and Taskel the storyteller.
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Sleeves.h"
#include "media/slots/games/slot_undravel/Symbols.h"

namespace art::slot_undravel {

constexpr Hue blackHair{0x585878, 0x202034, 0x0a0a14};

void singer(Figure& figure, double phase) {
    const Face look{.centre = {70, 60}, .size = 26, .skin = 0xfff4ee, .blush = 0xf03868, .iris = 0x503020, .lidColour = 0xe02858,
                    .eyeSize = 1.12, .closed = moment(phase, .5, .4), .jaw = .92, .slant = .04, .mouth = .9, .turn = glance(.28, phase),
                    .wing = 1.6, .rouge = .7};
    const double wave = 7 * swing(phase);
    // The sleeve that she has thrown flies over her head.
    waterSleeve(figure, {{126, 74}, {140, 50}, {122 + wave * .3, 24}, {86, 17 + wave * .3}, {46, 22 - wave * .3}, {16, 44 + wave}}, 16, 30, 0xf02c70);
    mantle(figure, blob("42,50 98,50 106,110 100,170 | 40,170 | 34,110"), {34, 30, 72, 140}, blackHair);
    // Her gown swings out to one side, skirt over skirt.
    const double swirl = 12 + wave;
    const auto skirt = [&](double waist, double hem, double out, const Tones& silk, Colour border) {
        const Line edge{{6 - out * .3 + swirl, hem - 10, corner}, {38 + swirl * .6, hem + 4}, {72 + swirl * .6, hem - 8}, {108 + swirl * .6, hem + 6},
                        {128 + out + swirl * .8, hem - 14, corner}};
        Line outline{{46, waist, corner}, {34, between({0, waist}, {0, hem}, .4).y}};
        outline.insert(outline.end(), edge.begin(), edge.end());
        outline.push_back({106, between({0, waist}, {0, hem}, .4).y});
        outline.push_back({96, waist, corner});
        figure.add(matter::silk, blob(outline), down(waist, hem, silk),
                   all({folds({71, waist - 80}, .5, hem - waist + 100, 9, {0x90183c, .32}, {0xffffff, .4}), drawn(curve(edge), border, 13),
                        drawn(curve(edge), 0xffe89c, 2.6)}));
    };
    skirt(168, 372, 8, {0xff90b0, 0xe02c68, 0xa0104c}, 0x28b898);
    skirt(168, 316, 4, {0xffd8e4, 0xff88b0, 0xf84c88}, 0xfff4f8);
    skirt(168, 250, -6, {0xfff4e8, 0xffc8d8, 0xff90b4}, 0x28b898);
    figure.add(matter::silk, strand({{102, 118}, {124, 112}, {128, 82}}, 26, 20), along({100, 120}, {130, 80}, {0xf0608c, 0xffa0c0}));
    figure.add(matter::skin, openHand({{127, 80}, -1.75, 25, look.skin, -1, .22}));
    neck(figure, look, 104, 19);
    figure.add(matter::silk, blob("30,114 56,98 | 70,113 | 84,98 | 110,114 104,134 98,152 | 44,152 | 38,134"), down(96, 150, {0xff98b0, 0xf06080}),
               drawn(together({curve("54,96 70,117"), curve("86,96 70,117 52,143")}), 0x20a888, 6));
    figure.add(matter::silk, plate(42, 146, 58, 34, 6), 0x20a888, drawn(rungs("71,146 71,180", 60, 60, 2, .04), 0xffe070, 2));
    ribbon(figure, {{71, 176}, {74, 230}, {68 + wave, 310}}, 11, 0x20a888);
    cabochon(figure, {71, 166}, 8, 8, 0x90f8c8, metal::gold);
    figure.add(matter::silk, strand({{38, 118}, {22, 146}, {42, 166}}, 27, 21), along({20, 110}, {44, 170}, {0xffa0c0, 0xf0608c}));
    waterSleeve(figure, {{44, 166}, {20 - wave * .6, 200}, {34 + wave, 238}, {12, 276 - wave}, {26 - wave * .5, 322}}, 17, 44, 0xf02c70);
    figure.add(matter::silk, together({ring({57, 18}, 13, 5), ring({80, 17}, 13, 5)}), blackHair.body);
    face(figure, look);
    partedHair(figure, look, blackHair);
    figure.mark(leaf({70, 38}, {70, 47}, 2.2), 0xe02040);
    beadString(figure, "46,34 58,25 70,23 82,25 94,34", 2.8, {white});
    beadString(figure, {{38, 42}, {36 + wave * .3, 76}}, 2.6, {0xffd050, white});
    blossom(figure, {42, 38}, 12, 0xf83870);
}

void painter(Figure& figure, double phase) {
    const Face look{.centre = {68, 54}, .size = 27, .iris = 0x583820, .eyeSize = 1.1, .closed = moment(phase, .5, .3), .smile = .9,
                    .man = true, .turn = glance(.32, phase), .wry = .7};
    figure.add(matter::silk, together({leaf({46, 24}, {12, 60 + 5 * swing(phase)}, 6, 6), leaf({46, 24}, {24, 80}, 5, 4)}), 0x70b0f0);
    robe(figure, look, 118, {0x88c8ff, 0x3068c8}, white);
    ears(figure, look);
    face(figure, look);
    partedHair(figure, look, blackHair);
    figure.add(matter::silk, blob("39,31 | 42,14 50,3 | 86,3 | 94,14 97,31 | 68,25"), 0x3878d8, drawn(curve("38,28 68,22 98,28"), 0xffe080, 3));
    cabochon(figure, {68, 17}, 6, 5, 0x90f8c8, metal::gold);
    const auto brush = [&](const Shape& shape) { return turned(shape, {120, 92}, .2 + .25 * swing(phase, 2)); };
    figure.add(matter::wood, brush(wire("120,110 120,46", 6)), 0xe8b860);
    figure.add(matter::fur, brush(blob("116,48 | 112,36 120,14 | 128,36 124,48 |")), down(14, 48, {0xe01838, 0xe01838, 0xfff8f0}));
    holdingArm(figure, {98, 108}, {112, 120}, {119, 94}, 16, look.skin, 0x4888e0);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 120});
    figure.outline({0x101028, .95});
    figure.halo({75, 60}, 72, {{0, {0xfff0c0, .9}}, {1, {0xffd090, 0}}});
}

void matchmaker(Figure& figure, double phase) {
    const Face look{.centre = {68, 56}, .size = 29, .blush = 0xff4860, .iris = 0x583820, .lidColour = 0x28a070,
                    .closed = moment(phase, .5, .4), .smile = 1, .jaw = 1.5, .slant = -.06, .brows = .7, .mouth = 1.2, .turn = glance(.22, phase)};
    for (const double x : {34., 102.}) knot(figure, {x, 26}, 16, 16, blackHair);
    robe(figure, look, 131, {0x98e858, 0x30a038}, 0xe82848);
    face(figure, look);
    partedHair(figure, look, blackHair);
    figure.add(matter::silk, wire("42,36 68,27 94,36", 7), 0x30a038);
    pearl(figure, {68, 28}, 5);
    figure.mark(disc({83, 76}, 1.8), 0x402018);
    rose(figure, {32, 36}, 13, 0xf02848);
    for (const double x : {39., 97.}) bead(figure, {x, 76}, 4.4, 0x40e0a0);
    const Point fan = polar({112, 130}, -1.45 + .3 * swing(phase, 2), 44);
    figure.add(matter::wood, wire({{112, 128}, fan}, 4), 0x803018);
    figure.add(matter::silk, disc(fan, 24), 0xfff4e0, all({drawn(disc(fan, 23), 0xd89828, 3.4), painted(heart(fan, 12), 0xe82848)}));
    holdingArm(figure, {96, 112}, {102, 123}, {113, 112}, 15, look.skin, 0x50b840);
    figure.outline({0x101808, .95});
}

void storyteller(Figure& figure, double phase) {
    const Face look{.centre = {70, 52}, .size = 28, .skin = 0xf8c8a0, .iris = 0x584030, .lashes = 0x584840, .closed = .2, .smile = 1, .man = true, .turn = .08};
    const Paint snow = down(30, 128, {0xffffff, 0xd8d8e4});
    robe(figure, look, 131, {0xc88048, 0x783820}, 0x381c10);
    const Leaning head(figure, look, .09 * std::cos(fullTurn * phase));
    ears(figure, look);
    face(figure, look);
    figure.add(matter::silk, blob("40,32 | 46,14 70,7 94,14 100,32 | 70,27"), 0x702890, drawn(curve("40,30 70,25 100,30"), 0xffc848, 5));
    bead(figure, {70, 7}, 5, 0xe82838);
    figure.add(matter::fur, blob({{43, 62, corner}, {54, 76}, {70, 72}, {86, 76}, {97, 62, corner}, {100, 92}, {86, 114},
                                  {70 + 4 * swing(phase), 130, corner}, {54, 114}, {40, 92}}), snow, folds({70, 40}, 1, 95, 13, {0x8888a8, .35}, white));
    figure.mark(oval({70, 78}, 7, 3 + 3 * pulse(phase, 3)), 0x882030);
    for (const double side : {-1., 1.}) {
        figure.add(matter::fur, leaf({70, 70}, {70 + side * 26, 80}, 5, -side * 3), snow);
        figure.add(matter::fur, leaf({70 + side * 5, 41}, {70 + side * 30, 42 - 3 * pulse(phase)}, 4.4, -side * 3), snow);
        figure.add(matter::cast(metal::gold), ring({70 + side * 13, 53}, 11, 9.2));
    }
    for (const double open : {0., 1.})
        figure.add(matter::lacquer(2), turned(plate(119, 66, 11, 46, 3), {124, 110}, open * (.1 + .3 * pulse(phase, 3))), 0xe8b058);
    holdingArm(figure, {100, 108}, {112, 122}, {123, 104}, 17, look.skin, 0x985428);
    figure.outline({0x201010, .95});
}

}  // namespace art::slot_undravel
