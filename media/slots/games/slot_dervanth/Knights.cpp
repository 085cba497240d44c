#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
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

// A maiden in arms, with the wings of a swan and a shout on her lips.
void whiteKnight(Figure& figure, double phase) {
    const Face her{.centre = {75, 56}, .size = 19.5, .skin = 0xffcca4, .iris = 0x2888f0, .lashes = 0x5a3414, .lidColour = 0x6890e0, .eyeSize = .9,
                   .closed = moment(phase, .5, .2),
                   .smile = 1, .skull = Skull::heart, .nose = Nose::straight, .chin = .1, .mood = Mood::shouting, .turn = glance(.32, phase), .frown = .7};
    constexpr Hue golden{0xfff0a0, 0xe8a838, 0x9c5c14};
    for (const double side : {-1., 1.})
        raisedWing(figure, {75 + side * 20, 100}, side, 82, {{{0xffffff, 0xdce8ff, 0x90a8e0}, {0xffffff, 0xe8f0ff, 0xa8bcec}, {0xffffff, 0xf4f8ff,
                                                                                                              0xb8c8f0}}}, 1.2 + .12 * pulse(phase, 2));
    const double blown = 4 * swing(phase, 2);
    for (const double side : {-1., 1.})
        tail(figure, {{75 + side * 14, 34}, {75 + side * 30, 56}, {75 + side * 27 + blown, 80}, {75 + side * 38 + blown, 104}}, 19, 4, golden);
    shoulders(figure, metal::silver, metal::gold, down(82, 114, {0x3888f8, 0x1438a8}));
    neck(figure, her, 84, 15);
    {
        const LargeHead head(figure, her, 1.06, .15);
        face(figure, her);
        for (const double side : {-1., 1.})
            tail(figure, {onHead(her, side * .1, -1), onHead(her, side * .8, -.7), onHead(her, side * 1.08, .2)}, 9, 3, golden);
        figure.add(matter::cast(metal::silver), blob("50,48 | 53,27 75,14 | 97,27 100,48 | 88,42 75,46 | 62,42"));
        figure.add(matter::cast(metal::gold), together({wire("50,48 62,42 | 75,46 | 88,42 100,48", 3.6), wire("75,14 75,44", 4)}));
        cabochon(figure, {75, 36}, 4.6, 5.6, 0x2c80ff, metal::gold);
    }
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x0c183c, .95});
}

}  // namespace art::slot_dervanth
