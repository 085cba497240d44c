#include "media/parts/Dolls.h"
#include "media/parts/Eyes.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

void princess(Figure& figure, double phase) {
    const Face look{.centre = {62, 52}, .size = 26, .skin = 0xe0a070, .blush = 0xe05848, .lips = 0xc01838, .iris = 0x583018,
                    .lidColour = 0x18a890, .eyeSize = .9, .closed = moment(phase, .5, .5), .smile = .75, .skull = Skull::heart, .nose = Nose::straight,
                    .eyes = EyeCut::almond, .jaw = .94, .chin = -.1, .brows = 1.2, .mouth = .84,
                    .turn = glance(.26, phase), .wing = 1.5};
    const Shape veil = blob("62,5 92,18 102,64 112,130 | 10,130 | 22,64 32,18");
    figure.add(matter::silk, veil, down(5, 130, {0xff58a0, 0xb81060}), all({spots(50, {10, 6}, {112, 130}, .9, 1.5, 0xffe070), drawn(veil, 0xffd050, 6)}));
    figure.add(matter::silk, oval({62, 66}, 39, 46), 0x1c1018);
    neck(figure, look, 98, 19);
    figure.add(matter::silk, blob("20,131 | 28,104 48,95 | 62,106 76,95 | 96,104 104,131 |"), 0x18a898);
    beadString(figure, "48,94 62,108 76,94", 3, {0xffd040, 0x20c890});
    {
        const LargeHead head(figure, look, 1.06, .15);
        face(figure, look);
        partedHair(figure, look, {0x584050, 0x241420, 0x0c040c});
        cabochon(figure, onHead(look, 0, -.95), 4.6, 5.6, 0xe81838, metal::gold);
        figure.mark(disc(onHead(look, 0, -.52), 2), 0xd01028);
        for (const double x : {36., 88.}) figure.add(matter::cast(metal::gold), facet({{x, 62}, {x + 6, 77}, {x - 6, 77}}));
    }
    const auto sitar = [&](const Shape& shape) { return turned(shape, {104, 112}, .3 + .06 * swing(phase, 2)); };
    figure.add(matter::cast(metal::silver), drawn(sitar(rungs("104,12 104,44", 26, 26, 3, 0)), white, 4));
    figure.add(matter::lacquered, sitar(together({plate(97, 8, 14, 96, 5), oval({104, 109}, 23, 21)})), 0xb85018,
               all({drawn(sitar(rungs("104,22 104,90", 14, 14, 9, .1)), 0xfff0c0, 1.4),
                    drawn(sitar(oval({104, 109}, 18, 16)), 0xfff0c0, 1.6),
                    drawn(sitar(together({curve("102,10 101,120"), curve("106,10 107,120")})), white, .7)}));
    const Point wrist{78, 118};
    arm(figure, {{36, 112}, {50, 124}, wrist}, 14, {wrist, -.3 + .3 * swing(phase, 3), 26, look.skin, -1}, Grasp::open);
    figure.outline({0x280818, .95});
}

}  // namespace art::slot_pavrenole
