/*
 * Draws the teachers as animated symbols, each for one `phase`. The pose on guard is passed on to
 * a shared drawing, while the leap and the old master are built here from back to front, so the
 * order of the steps decides what covers what. Motion comes from a few values taken from the
 * phase, which several parts share so that they move together. Held things are placed by the same
 * point as the hand, and the arm is drawn after them so that the fingers close over them.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Dolls.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/parts/Tessalin.h"
#include "media/slots/games/slot_rasventh/Symbols.h"

namespace art::slot_rasventh {

void tessalinOnGuard(Figure& figure, double phase) { tessalin(figure, {phase}); }

// Tessalin in the air, with her sword over her head. Hair, sash and coat trail behind her. A small panda rides on her
// back.
void tessalinStriking(Figure& figure, double phase) {
    constexpr Hue hair{0x707898, 0x282c48, 0x0c0c1c}, white{0xffffff, 0xe4eaf8, 0x7888b8};
    const Face look{.centre = {66, 74}, .size = 26, .skin = 0xffcca0, .iris = 0x38803c, .lidColour = 0xb87868, .eyeSize = .9, .smile = 1,
                    .skull = Skull::slender, .brows = 1.2, .turn = glance(-.3, phase), .frown = .1};
    // `wind` moves the hair, sash and hem together. `lift` goes only into the view, so the parts
    // below need not add it.
    const double wind = 6 * swing(phase), lift = 6 * pulse(phase);
    figure.view({0, 7 + lift}, 150);
    hairTail(figure, {{84, 44}, {110, 30 + wind}, {132, 52}, {144, 88 - wind}}, 22, 4, hair);
    for (const double far : {0., 18.})
        figure.add(matter::silk, strand({{96, 196}, {122, 190 + far}, {148, 208 + far + wind}}, 11, 17), 0xe83028);
    // The boot is drawn around its ankle at the origin, turned there and only then moved. The cuff
    // is painted in the figure's coordinates and so has to use the ankle and the turn again.
    const auto boot = [&](Point ankle, double turn) {
        figure.add(matter::hide, moved(turned(blob("-12,-10 | 12,-10 | 13,14 34,22 | 34,30 | -13,30 |"), {0, 0}, turn), ankle), 0x402820,
                   painted(disc(ankle - dial(turn, 6), 15), 0xe8b040));
    };
    // This leg is behind the lining of the coat and the other one in front of it, which gives the
    // leap its depth.
    figure.add(matter::cloth, strand({{66, 220}, {52, 276}, {28, 318}}, 46, 25), along({20, 0}, {90, 0}, {0x5068a0, 0x202c50}));
    boot({26, 322}, .9);
    // The lining of the coat.
    figure.add(matter::cloth, blob("52,186 | 106,186 | 134,214 148,258 | 128,262 110,290 | 82,262 50,300 | 22,262 |"), 0x2c50b0);
    figure.add(matter::cloth, strand({{92, 214}, {126, 236}, {112, 286}}, 46, 26), along({80, 0}, {140, 0}, {0x5068a0, 0x202c50}));
    boot({112, 290}, .25);
    // Three points of the hem move with the wind while the waist stays fixed under the sash.
    figure.add(matter::cloth, blob({{50, 184, corner}, {106, 184, corner}, {118, 214}, {126 + wind, 240, corner}, {92, 246}, {76, 262 + wind, corner},
                                    {44, 266}, {14 + wind, 246, corner}, {36, 216}}),
               along({20, 0}, {130, 0}, {{0, white.light}, {.5, white.body}, {1, white.deep}}),
               all({folds({78, 150}, 1, 130, 9, {0x5868a8, .35}, {0xffffff, .5}), drawn(curve("96,188 88,224 76,262"), 0xd82828, 6)}));
    // The panda's head precedes her neck and jacket because it looks out from behind her; its paw
    // is added after the jacket.
    pandaHead(figure, {25, 84}, 23, false);
    figure.add(matter::silk, wire({{4, 74}, {25, 68}, {46, 74}}, 5), 0xe83028);
    neck(figure, look, 118, 20);
    const RaisedArm left{{{44, 127}, {12, 156}, {30, 190}}, 25, white, look.skin, 0xe83028, Palm::clenched},
                    right{{{104, 128}, {134, 98}, {112, 52}}, 25, white, look.skin, 0xe83028, Palm::clenched};
    // The left arm goes under the jacket, whereas the right one waits until the sword is drawn.
    raisedArm(figure, left);
    figure.add(matter::cloth, blob("28,122 58,112 | 70,130 | 84,112 | 114,122 112,156 104,192 | 50,192 | 36,158"),
               along({28, 0}, {116, 0}, {{0, white.light}, {.5, white.body}, {1, white.deep}}),
               drawn(together({curve("57,112 78,150 104,180"), curve("85,112 70,138")}), 0xd82828, 6));
    figure.add(matter::silk, plate(46, 180, 62, 22, 5), 0xe83028, drawn(rungs("77,182 77,200", 64, 64, 3, .05), {0x700810, .5}, 1.4));
    figure.add(matter::fur, wire("24,112 36,113 45,121", 13), 0x282838);  // the panda's paw on her shoulder
    {
        const LargeHead head(figure, look, 1, .1);
        ears(figure, look);
        face(figure, look);
        partedHair(figure, look, hair, -.5);
        hairBun(figure, {76, 30}, 13, 11, hair);
        figure.add(matter::silk, wire("42,56 66,48 92,58", 5), 0xe83028);
    }
    const Point hand = gripOf(right);
    // The sword is drawn upright with the hand at the origin, from 26 below it to 104 above.
    // Turning it there before the move makes it swing about the grip, by .06 to either side of
    // -1.22.
    const auto sword = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -1.22 + .06 * swing(phase)), hand); };
    figure.add(matter::chased(metal::silver, 4), sword(blob("-7,-14 | -9,-60 0,-104 | 9,-60 6,-14 |")));
    figure.add(matter::cloth, sword(wire("0,-12 0,26", 9)), 0x902020, drawn(sword(rungs("0,-12 0,26", 10, 10, 6)), 0xffc850, 1.6));
    figure.add(matter::cast(metal::gold), sword(oval({0, -14}, 15, 5)));
    // Last, so that the hand closes over the hilt.
    raisedArm(figure, right);
}

void oldMaster(Figure& figure, double phase) {
    const Face he{.centre = {68, 56}, .size = 30, .skin = 0xf0b484, .blush = 0xf04c38, .iris = 0x604020, .lashes = 0xc8c8d8, .closed = 1, .man = true,
                  .skull = Skull::round, .nose = Nose::broad,
                  .brows = 1.6, .mood = Mood::laughing, .turn = glance(.3, phase)};
    const Paint hair = down(20, 134, {0xffffff, 0xe8ecfa, 0xa8b0d0});
    const double nod = .05 * swing(phase, 2);
    figure.add(matter::cloth, blob("2,134 | 14,106 44,90 | 92,90 | 122,106 136,134 |"), along({0, 0}, {136, 0}, {0x90b0ff, 0x3858b0, 0x141c50}),
               drawn(curve("42,92 68,132 | 96,92"), 0xf0c050, 6));
    {
        // The nod is added to a fixed lean and applies to the whole block, so bun, pin and beard
        // follow the face.
        const Leaning head(figure, he, -.08 + nod);
        ears(figure, he);
        figure.add(matter::fur, oval({66, 13}, 12, 10), 0xf4f6ff);
        figure.add(matter::wood, wire("44,14 90,9", 3.4), 0xc03020);
        face(figure, he);
        figure.smudge(oval(onHead(he, .04, .38), 7, 6), {0xf03820, .65}, 2);
        for (const double side : {-1., 1.}) {
            for (const double turn : {-.5, 0., .5})  // wrinkles beside his eyes
                figure.mark(drawn(curve({onHead(he, side * .74, -.06 + turn * .1), onHead(he, side * .92, -.06 + turn * .34)}), {0x9c4c28, .6}, 1.1));
            figure.add(matter::fur, strand({onHead(he, side * .14, -.36), onHead(he, side * .6, -.6), onHead(he, side * 1.2, -.9)}, 9, 1.6), hair);
        }
        for (int i = 0; i < 9; i++) {
            // Nine locks hang from an arc under the face. The middle one is 50 units long and the
            // outermost, at 1.2, about 19; the swing moves all the tips by the same amount.
            const double out = (i - 4) * .3;
            const Point root = Point{70, 68} + dial(pi - out, 27);
            lock(figure, {root, root + Point{out * 8 + 14 + 4 * swing(phase, 2), 50 - std::abs(out) * 26}, 7.6, -5, 0xd0d8f0, 0xffffff});
        }
        for (const double side : {-1., 1.}) figure.add(matter::fur, strand({onHead(he, 0, .6), onHead(he, side * .5, .66), onHead(he, side * 1.02, .44)}, 9,
                1.4), hair);
    }
    // Porcelain, tea, hand and steam are all placed from this point, so they rise and sink as one.
    const Point cup{120, 86 - 3 * pulse(phase, 2)};
    figure.add(matter::porcelain, moved(blob("-15,-11 | 15,-11 | 11,7 0,12 -11,7"), cup), down(cup.y - 11, cup.y + 12, {0xb8fff0, 0x28a8a0}));
    figure.add(matter::porcelain, oval(cup - Point{0, 11}, 15, 4.4), 0xf0fff8, painted(oval(cup - Point{0, 10.4}, 11.6, 3), 0x78b030));
    // The hand ends 12 below the cup's middle and is drawn after it, so the fingers lie over the
    // porcelain.
    holdingArm(figure, {112, 112}, {132, 122}, cup + Point{2, 12}, 17, he.skin, 0x3858b0);
    // The outline comes before the steam, which would get a dark edge otherwise.
    figure.outline({0x141428, .95});
    steam(figure, cup - Point{0, 15}, 28, phase);
}

}  // namespace art::slot_rasventh
