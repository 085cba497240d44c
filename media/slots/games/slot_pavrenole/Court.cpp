/*
 * Draws two of the slot's symbols, a woman with a sitar and a white tiger cub on a cushion. Both
 * are built back to front, so a part hides what was added before it, and the order of the calls is
 * part of the picture. The phase moves only some parts. The dark outline comes last, when the
 * silhouette is complete.
 */
#include "media/parts/Dolls.h"
#include "media/parts/Eyes.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

void princess(Figure& figure, double phase) {
    // The neck, head, hair and forehead jewels all take their place from this one description, and
    // the arm takes its skin colour. The veil, the dark oval behind the head and the earrings have
    // fixed coordinates, so they must be shifted by hand if the face moves.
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
        // The braces set how long this object lives: face, hair, jewels and earrings are drawn
        // while it exists, the sitar and the arm after it is gone. New parts of the head belong
        // inside the block.
        const LargeHead head(figure, look, 1.06, .15);
        face(figure, look);
        partedHair(figure, look, {0x584050, 0x241420, 0x0c040c});
        cabochon(figure, onHead(look, 0, -.95), 4.6, 5.6, 0xe81838, metal::gold);
        figure.mark(disc(onHead(look, 0, -.52), 2), 0xd01028);
        for (const double x : {36., 88.}) figure.add(matter::cast(metal::gold), facet({{x, 62}, {x + 6, 77}, {x - 6, 77}}));
    }
    // Pegs, neck, body and strings all pass through this one turn around (104, 112), near the
    // middle of the body, so they stay joined while the sitar rocks around a tilt of .3.
    const auto sitar = [&](const Shape& shape) { return turned(shape, {104, 112}, .3 + .06 * swing(phase, 2)); };
    figure.add(matter::cast(metal::silver), drawn(sitar(rungs("104,12 104,44", 26, 26, 3, 0)), white, 4));
    figure.add(matter::lacquered, sitar(together({plate(97, 8, 14, 96, 5), oval({104, 109}, 23, 21)})), 0xb85018,
               all({drawn(sitar(rungs("104,22 104,90", 14, 14, 9, .1)), 0xfff0c0, 1.4),
                    drawn(sitar(oval({104, 109}, 18, 16)), 0xfff0c0, 1.6),
                    drawn(sitar(together({curve("102,10 101,120"), curve("106,10 107,120")})), white, .7)}));
    // The arm ends and the hand begins at this point, so they cannot come apart while only the
    // hand strums.
    const Point wrist{78, 118};
    figure.add(matter::skin, all({arm({{36, 112}, {50, 124}, wrist}, 14, look.skin), openHand({wrist, -.3 + .3 * swing(phase, 3), 26, look.skin, -1})}));
    figure.outline({0x280818, .95});
}

void tigerCub(Figure& figure, double phase) {
    const Paint coat = down(8, 110, {0xffffff, 0xe0e0f0});
    constexpr Colour stripe = 0x484058;
    figure.add(matter::silk, blob("6,96 | 75,92 144,96 | 140,112 146,129 | 75,130 4,129 | 10,112"), 0xd82060,
               drawn(curve("6,112 75,118 144,112"), 0xffd050, 2.4));
    // Only the tip moves. The stripes are made from the same line, so they bend with the tail.
    const Line tail{{116, 92}, {138, 76}, {132 + 7 * swing(phase), 46}};
    figure.add(matter::fur, strand(tail, 12, 10), coat, drawn(rungs(tail, 16, 16, 5), stripe, 3.4));
    figure.add(matter::fur, oval({94, 84}, 34, 23), coat, drawn(rungs("96,68 126,80", 26, 26, 3), stripe, 3.4));
    for (const double x : {26., 92.}) figure.add(matter::fur, disc({x, 22}, 14), 0xd8d8e8, painted(disc({x, 24}, 8), 0xffb8c8));
    // Only the left half is listed. The head is centred on x 59, and mirroring there turns the
    // leaf from (59, 20) to (44, 18) into one that ends at (74, 18), so the two meet as one
    // forehead stripe.
    const Drawing stripes = painted(together({leaf({59, 20}, {44, 18}, 2.2), leaf({59, 28}, {47, 27}, 2), leaf({16, 50}, {32, 55}, 2.6),
                                              leaf({17, 62}, {32, 64}, 2.4), leaf({24, 74}, {36, 71}, 2)}), stripe);
    figure.add(matter::fur, blob("59,13 88,22 102,56 90,82 59,92 28,82 16,56 30,22"), coat, all({stripes, mirrored(stripes, 59)}));
    eyePair(figure, {.centre = {59, 50}, .radius = 8.6, .bright = 0x88e0ff, .dark = 0x2068d0, .lid = 0xf4f4fc, .pupil = .56,
                     .closed = moment(phase, .5, .3)}, 35);
    // The tongue goes in before the white muzzle, which reaches down to y 78.4 and hides its upper
    // part. With a pulse of 1 its lower end moves from 84 to 87.
    figure.add(matter::wax, oval({59, 79}, 5, 5 + 3 * pulse(phase)), 0xff8098);
    for (const double x : {51., 67.}) figure.add(matter::fur, oval({x, 71}, 10, 7.4), white);
    figure.add(matter::wax, blob("52,61 | 66,61 | 59,69"), 0xf88898);
    for (const double x : {34., 82.})
        figure.add(matter::fur, oval({x, 100 - (x < 50 ? 9 * pulse(phase, 2) : 0)}, 16, 12), coat,
                   drawn(rungs({{x - 10, 104}, {x + 10, 104}}, 12, 12, 2, 0), stripe, 1.5));
    figure.outline({0x201830, .95});
}

}  // namespace art::slot_pavrenole
