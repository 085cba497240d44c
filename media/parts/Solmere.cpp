#include "media/parts/Solmere.h"

#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"

namespace art {

static void redCoat(Figure& figure, const Face& her) {
    figure.add(matter::cloth, blob("20,130 | 24,108 50,96 88,96 114,108 120,130 |"), down(94, 130, {0xf8403c, 0x9a0c20}));
    neck(figure, her, 102, 17);
    ruffle(figure, "60,101 69,106 78,101", 14, 0xfff8ec);
    for (double side : {-1., 1.}) {
        const auto put = [&](const Shape& shape) { return side < 0 ? shape : mirrored(shape, 69); };
        const Shape lapel = put(facet("54,90 60,104 62,130 52,130 40,110 46,106 42,98"));
        figure.add(matter::silk, lapel, 0x241c34, drawn(lapel, 0xffc850, 3.4));
        figure.add(matter::cast(metal::gold), put(oval({31, 106}, 12, 5.4, -.5)));
    }
}

static void tricorn(Figure& figure, double breeze) {
    feather(figure, {{84, 24}, {128, 6 + 3 * breeze}, 8, 0x1cb8a8, 0xd8fff4, -6});
    figure.add(matter::cloth, oval({69, 24}, 27, 19), 0x2c2440);
    const Shape brim = blob("14,40 | 30,24 48,17 69,30 | 90,17 108,24 124,40 | 96,41 69,50 | 42,41");
    figure.add(matter::cloth, brim, down(16, 50, {0x4a3c68, 0x181228}), drawn(brim, 0xffc850, 5));
    cabochon(figure, {69, 39}, 4.4, 4.4, 0x3fe0cc, metal::gold);
}

static void spyglass(Figure& figure, double drawnOut) {
    const Point eyepiece{106, 124};
    const auto at = [&](double far) { return eyepiece + dial(.42, far); };
    figure.add(matter::cast(metal::gold), strand({at(0), at(40)}, 8, 9));
    figure.add(matter::cast(metal::gold), strand({at(38), at(58 + drawnOut)}, 14, 15));
    figure.add(matter::lacquered, strand({at(16), at(46)}, 12, 14), 0x6a2c14);
    figure.add(matter::cast(metal::gold), oval(at(59 + drawnOut), 10.5, 5.4, .42));
    figure.add(matter::glass, oval(at(60 + drawnOut), 7.6, 3.2, .42), 0x9af4ff);
    holdingArm(figure, {96, 112}, {102, 122}, at(28), 17, 0xf0b484, 0xb01830);
}

void solmere(Figure& figure, double phase) {
    const Face her{.centre = {69, 63}, .size = 24, .skin = 0xf0b484, .iris = 0x18b8a0, .lidColour = 0x1888a0, .eyeSize = 1.08,
                   .closed = moment(phase, .5, .22), .smile = .8, .turn = glance(.3, phase), .frown = .3, .wry = .7, .wing = 1.3};
    const double breeze = swing(phase, 2);
    for (double side : {-1., 1.})
        for (int i = 3; i >= 0; i--)
            lock(figure, {{69 + side * 18, 42}, {69 + side * (26 + i * 8) + 2 * breeze, 108. - i * 9}, 10, side * -7, 0x2c1008, 0x9a3c18});
    redCoat(figure, her);
    face(figure, her);
    for (double side : {-1., 1.}) {
        lock(figure, {{69 + side * 6, 38}, {69 + side * 26, 68}, 6, side * -4, 0x3c140a, 0x8a3414});
        figure.add(matter::cast(metal::gold), ring({69 + side * 25, 80}, 6.4, 4));
    }
    tricorn(figure, breeze);
    spyglass(figure, 5 + 7 * pulse(phase));
    figure.outline({0x1c0810, .95});
}

}  // namespace art
