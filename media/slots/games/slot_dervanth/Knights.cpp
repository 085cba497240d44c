#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

static void shoulders(Figure& figure, const Tones& steel, const Tones& trim, const Paint& coat) {
    figure.add(matter::cloth, blob("34,114 | 40,90 75,82 110,90 116,114 |"), coat);
    for (int lame = 2; lame >= 0; lame--) {
        const Shape plate = moved(blob("14,100 | 20,82 38,76 54,84 | 48,96 32,96"), {-lame * 2., lame * 7.});
        figure.twins(matter::cast(trim), moved(plate, {0, 2.2}));
        figure.twins(matter::cast(steel), plate);
    }
    figure.add(matter::cast(steel), blob("52,76 | 98,76 | 100,90 75,99 50,90"));
}

void blackKnight(Figure& figure, double phase) {
    const double glare = .55 + .45 * pulse(phase, 3);
    for (int i = -2; i <= 2; i++)
        feather(figure, {{75, 30}, Point{75, 30} + dial(i * .42 + .12 * swing(phase, 2), 29), 7.5, 0x800818, 0xff4438, i * 1.5});
    figure.twins(matter::horn, strand("54,46 34,40 24,24 30,7", 15, 2), down(6, 50, {0xfff0c8, 0xd09c40, 0x6a4418}));
    shoulders(figure, metal::iron, metal::gold, down(82, 114, {0xd01c30, 0x700818}));
    figure.add(matter::cast(metal::iron), blob("75,22 96,28 103,50 | 101,80 | 75,92 | 49,80 | 47,50 | 54,28"));
    figure.add(matter::forged(metal::gold, 2), together({facet("47,44 75,49 103,44 103,62 75,67 47,62"), plate(71.5, 22, 7, 69, 2)}));
    figure.twinMarks(painted(facet("51,49 71,54 71,61 51,57"), 0x140408));
    figure.twinMarks(painted(facet("57,52.5 69,55.5 66,58.6 59,57"), mix(0xff3c14, 0xffe070, glare - .4)));
    for (const double x : {63., 87.}) figure.shine({x, 56}, 12, {0xff4010, .6 * glare});
    for (const double x : {56., 61., 66.}) figure.twinMarks(drawn(curve({{x, 68 + (x - 56) * .25}, {x, 77 + (x - 56) * .4}}), 0x08040c, 2));
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x0c0410, .95});
    figure.halo({75, 60}, 66, {{0, {0xff5028, .7}}, {1, {0xff5028, 0}}});
}

void whiteKnight(Figure& figure, double phase) {
    const Face him{.centre = {75, 58}, .size = 19.5, .skin = 0xe8a878, .iris = 0x2888f0, .lashes = 0x6a3c14, .eyeSize = 1.1, .closed = moment(phase, .5, .2),
                   .smile = .5, .man = true, .jaw = 1.14, .chin = .12, .turn = glance(.34, phase), .frown = .9, .wry = 1};
    figure.view({15, 5}, 120);
    for (const double side : {-1., 1.})
        for (int i = 4; i >= 0; i--) {
            const Point quill{75 + side * 22, 48};
            feather(figure, {quill, quill + dial(side * (.3 + i * .29 + .14 * pulse(phase, 2)), 46 - i * 2.5), 7, 0xa8c4f0, white, side * 3});
        }
    shoulders(figure, metal::silver, metal::gold, down(82, 114, {0x3888f8, 0x1438a8}));
    figure.add(matter::cast(metal::silver), blob("75,18 96,26 103,52 98,80 | 52,80 | 47,52 54,26"));
    face(figure, him);
    figure.twins(matter::forged(metal::silver, 3), blob("49,46 | 57,46 | 57,64 63,82 | 50,76"));
    figure.add(matter::forged(metal::silver, 5), blob("48,46 | 53,28 75,17 | 97,28 102,46 | 88,41 75,45 | 62,41"));
    figure.add(matter::cast(metal::gold), together({wire("48,46 62,41 | 75,45 | 88,41 102,46", 3.6), wire("75,14 75,44", 4)}));
    cabochon(figure, {75, 36}, 4.6, 5.6, 0x2c80ff, metal::gold);
    figure.view();
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x0c183c, .95});
}

}  // namespace art::slot_dervanth
