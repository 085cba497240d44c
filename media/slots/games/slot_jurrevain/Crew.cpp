#include "media/parts/Hair.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

void pilot(Figure& figure, double phase) {
    const Face him{.centre = {75, 58}, .size = 24, .iris = 0x3898e8, .lashes = 0x502810, .eyeSize = 1.08, .closed = moment(phase, .5, .2),
                   .smile = .95, .man = true, .turn = .28, .wry = .6};
    const Paint leather = down(6, 110, {0xc87c3c, 0x8a4820, 0x582c14});
    const double wind = 4 * swing(phase, 3);
    figure.add(matter::silk, strand({{92, 92}, {114, 80 + wind}, {128, 78 - wind}, {145, 62 + wind}}, 12, 17), 0xf03030);
    figure.add(matter::hide, blob("20,116 | 30,94 75,84 120,94 130,116 |"), leather);
    figure.twins(matter::fur, blob("52,82 68,100 56,112 34,98"), 0xfff0d8);
    figure.add(matter::hide, blob("75,9 99,18 108,46 106,80 96,86 54,86 44,80 42,46 51,18"), leather);
    figure.add(matter::silk, blob("52,84 75,88 98,84 96,100 75,106 54,100"), 0xf03030);
    {
        const Leaning head(figure, him, -.08 * std::cos(fullTurn * phase));
        face(figure, him);
        figure.twins(matter::silk, strand("74,73 65,74 57,71 55,66", 5.4, 1.4), 0x70381c);
        figure.add(matter::hide, blob("46,48 | 50,22 75,10 100,22 104,48 | 94,41 75,39 56,41"), leather);
        figure.twins(matter::hide, oval({46, 60}, 7, 14), leather);
        figure.add(matter::hide, wire("45,35 75,28 105,35", 7), 0x382018);
        figure.twins(matter::cast(metal::brass), oval({61, 28}, 14, 12, -.12));
        figure.twins(matter::glass, oval({61, 28}, 10.4, 8.4, -.12), down(20, 37, {0xe8fcff, 0x38a8f0}));
    }
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 119});
    figure.outline({0x241008, .95});
}

void radioOperator(Figure& figure, double phase) {
    const Face her{.centre = {70, 54}, .size = 23, .skin = 0xf4bc90, .iris = 0x30a868, .lidColour = 0x30a088, .eyeSize = 1.14,
                   .closed = moment(phase, .5, .22), .smile = .8, .turn = glance(.32, phase)};
    const Hair auburn{hairHue::auburn, Cut::bob, .35};
    hairBehind(figure, her, auburn);
    neck(figure, her, 102, 9);
    figure.add(matter::cloth, blob("18,130 | 26,104 54,93 | 70,104 | 86,93 | 114,104 122,130 |"), down(92, 130, {0x48d8c8, 0x108888}));
    figure.add(matter::cloth, together({facet("55,90 70,104 58,114 45,98"), facet("85,90 70,104 82,114 95,98")}), white);
    figure.add(matter::silk, facet("70,103 76,110 73,128 67,128 64,110"), 0xe82838);
    face(figure, her);
    hairBefore(figure, her, auburn);
    figure.add(matter::cast(metal::silver), wire("39,52 43,24 70,11 97,24 101,52", 4.4));
    for (const double x : {41., 99.}) figure.add(matter::lacquered, oval({x, 56}, 9, 14), 0x303448, painted(oval({x + (x - 70) * .12, 56}, 3.4, 8), 0xd0d8e8));
    figure.add(matter::cast(metal::silver), together({wire("120,110 120,128", 5), oval({120, 128}, 14, 3.4), plate(108, 78, 24, 35, 12)}),
               white, [](cairo_t* c) {
        for (double y = 85; y < 108; y += 5) drawn(curve({{112, y}, {128, y}}), 0x202838, 2)(c);
    });
    figure.outline({0x240c10, .95});
    for (int wave = 0; wave < 3; wave++) figure.mark(drawn(arc({120, 80}, 12 + wave * 8 + 2 * pulse(phase, 3), -1.7, -.6), 0xffe860, 2.8));
}

}  // namespace art::slot_jurrevain
