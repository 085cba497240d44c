/*
 * Paints two knights as busts, one dark with glowing eyes and one bright with an open face. Both
 * stand on the same shoulders, which take their metals and coat from the caller. The bright
 * knight's face and helmet are functions of their own, so the same man can be drawn at another
 * place and size. The helmet draws the face itself, between its back and its brow, and callers
 * must not add another.
 */
#include "media/parts/Beards.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

static void shoulders(Figure& figure, const Tones& steel, const Tones& trim, const Paint& coat) {
    figure.add(matter::cloth, blob("34,114 | 40,90 75,82 110,90 116,114 |"), coat);
    // Counting down paints the lowest plate first and lets each higher one overlap it. Plate 2
    // lies 4 further out and 14 lower than plate 0; the copy in the trim metal, 2.2 further down,
    // shows as a rim.
    for (int lame = 2; lame >= 0; lame--) {
        const Shape plate = moved(blob("14,100 | 20,82 38,76 54,84 | 48,96 32,96"), {-lame * 2., lame * 7.});
        figure.addPair(matter::cast(trim), moved(plate, {0, 2.2}));
        figure.addPair(matter::cast(steel), plate);
    }
    figure.add(matter::cast(steel), blob("52,76 | 98,76 | 100,90 75,99 50,90"));
}

void blackKnight(Figure& figure, double phase) {
    // The eyes glow even at the lowest point: as `pulse` goes from 0 to 1, `glare` goes from .55
    // to 1, and the share of yellow in the eyes from .15 to .6.
    const double glare = .55 + .45 * pulse(phase, 3);
    for (int i = -2; i <= 2; i++)
        feather(figure, {{75, 30}, Point{75, 30} + dial(i * .42 + .12 * swing(phase, 2), 29), 7.5, 0x800818, 0xff4438, i * 1.5});
    figure.addPair(matter::horn, strand("54,46 34,40 24,24 30,7", 15, 2), down(6, 50, {0xfff0c8, 0xd09c40, 0x6a4418}));
    shoulders(figure, metal::iron, metal::gold, down(82, 114, {0xd01c30, 0x700818}));
    figure.add(matter::cast(metal::iron), blob("75,22 96,28 103,50 | 101,80 | 75,92 | 49,80 | 47,50 | 54,28"));
    figure.add(matter::forged(metal::gold, 2), together({facet("47,44 75,49 103,44 103,62 75,67 47,62"), plate(71.5, 22, 7, 69, 2)}));
    figure.markPair(painted(facet("51,49 71,54 71,61 51,57"), 0x140408));
    figure.markPair(painted(facet("57,52.5 69,55.5 66,58.6 59,57"), mix(0xff3c14, 0xffe070, glare - .4)));
    for (const double x : {63., 87.}) figure.shine({x, 56}, 12, {0xff4010, .6 * glare});
    // The slits sink and lengthen towards the middle: at x 56 they run from y 68 to 77, at x 66
    // from 70.5 to 81.
    for (const double x : {56., 61., 66.}) figure.markPair(drawn(curve({{x, 68 + (x - 56) * .25}, {x, 77 + (x - 56) * .4}}), 0x08040c, 2));
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x0c0410, .95});
    figure.halo({75, 60}, 66, {{0, {0xff5028, .7}}, {1, {0xff5028, 0}}});
}

Face swanKnight(Point centre, double size, double smile, double turn) {
    return {.centre = centre, .size = size, .skin = 0xf0b080, .iris = 0x2888f0, .lashes = 0x6a3c14, .eyeSize = .86, .smile = smile, .man = true,
            .skull = Skull::square, .nose = Nose::straight, .jaw = 1.08, .mood = Mood::laughing, .turn = turn};
}

// The knight's head in a helmet with a swan for a crest.
void helmetedHead(Figure& figure, const Face& look, double crest) {
    const double u = look.size;
    const auto on = [&](double x, double y, bool sharp = false) { return LinePoint(look.centre + Point{x, y} * u, sharp); };
    figure.add(matter::cast(metal::silver), blob({on(0, -1.4), on(1.05, -.9), on(1.22, .1), on(1, 1.3, true), on(-1, 1.3, true), on(-1.22, .1),
                                                  on(-1.05, -.9)}));
    face(figure, look);
    trimmedBeard(figure, look, hairHue::brown);
    figure.add(matter::cast(metal::silver), blob({on(-1.2, -.2, true), on(-1.06, -1.06), on(0, -1.6), on(1.06, -1.06), on(1.2, -.2, true),
                                                  on(.6, -.66), on(0, -.76),
                                                  on(-.6, -.66)}));
    // The gold rim follows the arch of the brow piece and hides the edge between metal and face.
    figure.add(matter::cast(metal::gold), wire({on(-1.16, -.24), on(-.6, -.68), on(0, -.78), on(.6, -.68), on(1.16, -.24)}, u * .16));
    swan(figure, on(0, -1.6), u * crest, .3);
}

// The white knight, with his pennant flying behind him.
void whiteKnight(Figure& figure, double phase) {
    const Face him = swanKnight({80, 64}, 26, 1, glance(.32, phase));
    const double wave = 3 * swing(phase, 2);
    // The edge at the pole, x 20, stays fixed. Middle and free end move in opposite directions,
    // while upper and lower points move alike, so the flag ripples without changing its height.
    const Shape cloth = blob({{20, 12, corner}, {34, 17 + wave}, {54, 11 - wave, corner}, {54, 46 - wave, corner}, {36, 52 + wave}, {20, 48, corner}});
    figure.add(matter::silk, cloth, 0x2868e8, drawn(cloth, 0xffd860, 5));
    figure.add(matter::lacquered, wire("26,112 19,8", 6), 0xf0d8a0);
    figure.add(matter::cast(metal::gold), disc({19, 8}, 5));
    shoulders(figure, metal::silver, metal::gold, down(82, 114, {0x3888f8, 0x1438a8}));
    neck(figure, him, 100, 24);
    helmetedHead(figure, him, .018);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x0c183c, .95});
}

}  // namespace art::slot_dervanth
