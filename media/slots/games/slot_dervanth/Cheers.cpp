// The figures that cheer beside the amount won: a knight with lance and shield, and a bride who waves a wreath.
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

// A striped lance, with the swan's colours below its point.
static void lance(Figure& figure, Point foot, Point tip) {
    // The flag is painted before the shaft, which then covers the edge where the cloth is
    // fastened. All its points are measured from `tip`, so it follows whatever tip the caller
    // picks.
    figure.add(matter::silk, blob({{tip + Point{-1, 14}, corner}, {tip + Point{30, 6}}, {tip + Point{78, 20}, corner}, {tip + Point{56, 32}, corner},
                                   {tip + Point{76, 50}, corner}, {tip + Point{28, 42}}, {tip + Point{-3, 54}, corner}}),
               down(tip.y, tip.y + 54, {0x78b8ff, 0x1c50d0}));
    swan(figure, tip + Point{26, 38}, .5);
    figure.add(matter::lacquered, strand({foot, tip}, 9, 6), white, drawn(rungs({foot, tip}, 13, 13, 15, .5), 0xd81c38, 5));
    figure.add(matter::chased(metal::silver, 3), leaf(tip + Point{0, 6}, tip + Point{2, -20}, 6));
}

void triumphantKnight(Figure& figure) {
    const Cheerer him{.face = swanKnight({138, 152}, 38, 1, .3), .cloth = {0xffffff, 0xb8c4dc, 0x58688c}, .sleeve = 1, .cuff = 0xffd050,
                      .weave = matter::cast(metal::silver), .palm = Palm::clenched};
    // `gripOf` and `raisedArm` must get the same elbow and wrist, or the lance would pass beside
    // the fist. The lance is drawn before the arm, so that the hand closes over the shaft.
    const Point elbow{-2.5, 2.7}, wrist{-2.4, .9}, held = gripOf(him, elbow, wrist);
    figure.add(matter::silk, blob("84,214 | 192,214 | 226,270 236,340 | 30,340 | 46,270"), down(210, 340, {0xf03848, 0xa01028, 0x580818}));
    lance(figure, held + Point{-4, 190}, {held.x + 6, 40});
    raisedArm(figure, him, -1, elbow, wrist, Palm::clenched);
    trunk(figure, him);
    figure.add(matter::cloth, blob("102,236 | 138,256 174,236 | 188,290 190,340 | 84,340 | 86,290"), along({90, 240}, {190, 330}, {0x70b0ff, 0x1c50d0, 0x0c2470}));
    // The plates go on from the lowest to the highest, so each overlaps the one below: plate 2
    // lies 18 lower and 8 further out than plate 0. The middle one is gold.
    for (const double side : {-1., 1.})
        for (int lame = 2; lame >= 0; lame--)
            figure.add(matter::cast(lame == 1 ? metal::gold : metal::silver), oval({138 + side * (66 + lame * 4), 236. + lame * 9}, 34 - lame * 2, 24, side * .5));
    helmetedHead(figure, him.face);
    pasted(figure, {150, 134}, {212, 256}, .82, [](Figure& arms) { shield(arms, 0); }, .1);
}

// Roses in a ring.
static void wreath(Figure& figure, Point middle, double radius, int count, double size) {
    // Leaves come before the rose they belong to, one on either side of the outward direction.
    // Colours alternate by number, so with an odd count the last and the first rose are both red;
    // a count of 0 draws nothing.
    for (int i = 0; i < count; i++) {
        const Point at = middle + dial(i * fullTurn / count, radius);
        for (const double turn : {-.6, .6}) greenLeaf(figure, at, polar(at, angleOf(middle, at) + turn, size * 1.6), size * .45);
        rose(figure, at, size, i % 2 ? 0xfff0f0 : 0xf02850, i);
    }
}

void cheeringBride(Figure& figure) {
    const Hair golden{{0xfff0a0, 0xe8a838, 0xa06018}, Haircut::waves, 0};
    const Cheerer her{.face = {.centre = {178, 150}, .size = 33, .iris = 0x38b070, .lidColour = 0xe07898, .eyeSize = .8, .smile = 1, .skull = Skull::slender,
                               .nose = Nose::straight, .chin = .16, .mood = Mood::laughing, .turn = -.34, .frown = -.4, .rouge = .15},
                      .cloth = {0xffb8d0, 0xe83878, 0x880c44}, .broad = 1.08, .sleeve = .5, .cuff = 0xffe080, .weave = matter::silk, .palm = Palm::clenched};
    figure.add(matter::silk, blob("178,92 | 218,104 236,160 256,260 268,340 | 96,340 | 110,250 122,160 140,104"), down(90, 340, {0xffffff, 0xd8e2ff, 0xa0b0e0}));
    hairBehind(figure, her.face, golden);
    const Point elbow{-2.9, 2.8}, wrist{-2.7, .8};
    // The ring of radius 30 is centred 34 above the grip, which puts its lower rim 4 above that
    // point. The arm is drawn next, so the fist lies over the wreath.
    wreath(figure, gripOf(her, elbow, wrist) - Point{0, 34}, 30, 9, 11);
    raisedArm(figure, her, -1, elbow, wrist, Palm::clenched);
    trunk(figure, her);
    beadString(figure, "154,212 164,222 178,226 192,222 202,212", 3.6, {0xfff4ec});
    raisedArm(figure, her, 1, {2.8, 3.1}, {2.9, 1.2}, Palm::open);
    face(figure, her.face);
    hairBefore(figure, her.face, golden);
    // Places are given in head sizes from the middle of the face, so the roses keep their seat
    // when the face is moved or resized: `on(0, -1.6)` is the point 178, 97.2.
    const auto on = [&](double x, double y) { return LinePoint(her.face.centre + Point{x, y} * her.face.size); };
    int number = 0;
    for (const Point at : placesAlong({on(-1.1, -.7), on(-.7, -1.3), on(0, -1.6), on(.7, -1.3), on(1.1, -.7)}, 17)) {
        greenLeaf(figure, at, polar(at, angleOf(her.face.centre, at) + .8, 17), 6);
        rose(figure, at, 9.6, number % 2 ? 0xfff0f0 : 0xf02850, number);
        number++;
    }
}

}  // namespace art::slot_dervanth
