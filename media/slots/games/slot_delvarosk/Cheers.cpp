// The figures that cheer beside the amount won: a squid that lifts a trawler out of the sea, and the trawler's captain.
#include "media/parts/Garments.h"
#include "media/parts/Strides.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"

namespace art::slot_delvarosk {

// Sets its own view for the wide picture and ends it with the bare view() call, so all drawing has
// to stay between the two. The order makes the grip: two arms behind the trawler, two across it,
// then the head, and three arms in front.
void squidWithItsCatch(Figure& figure) {
    figure.view({-24, -2}, 392);
    for (const char* arm : {"70,250 20,262 -4,220 10,176", "116,250 166,264 180,222 168,190"}) tentacle(figure, arm, 34);
    boat(figure, {88, 72}, .8, -.14);
    for (const Point at : Line("40,84 70,90 108,84 132,76")) drop(figure, at, 15, 0x9feaff);
    tentacle(figure, "62,262 12,236 6,170 16,110 44,76 62,66", 36);
    tentacle(figure, "122,262 172,240 166,176 160,120 140,84 116,66", 36);
    squidHead(figure, {92, 206}, 1.7, 0, -.3);
    // This patch carries the face. Cheeks and mouth are placed about its centre at x 92, so they
    // have to follow if it moves.
    figure.add(matter::wax, oval({92, 240}, 40, 30), down(206, 272, {0xb058f8, 0x7028c8}));
    for (const double side : {-1., 1.}) figure.smudge(oval({92 + side * 30, 236}, 8, 6), {0xff4880, .5}, 3);
    laughingMouth(figure, {92, 240}, 20, .9);
    for (const char* arm : {"64,264 40,296 50,330", "92,268 88,300 96,336", "120,264 146,296 136,330"}) tentacle(figure, arm, 32);
    figure.view();
}

// Nearly all measures are multiples of u, so the figure scales with the face. The parts go from
// back to front: legs, coat, belt, the arm on the hip, head and beard, hat, pipe, and last the
// saluting arm.
void laughingCaptain(Figure& figure) {
    constexpr Hue oilskin{0xfff880, 0xffc010, 0xb06c00}, trousers{0x6890c8, 0x284c80, 0x0c1c3c}, rubber{0x90e860, 0x3c9c28, 0x144c14};
    constexpr double u = 22;
    const Actor him{.face = {.centre = {206, 118}, .size = u, .skin = 0xf4b08c, .blush = 0xff5848, .iris = 0x38a8e8, .lashes = 0x8c8c98, .eyeSize = .9, .smile = 1,
                             .man = true, .skull = Skull::square, .nose = Nose::broad, .jaw = 1.08, .mood = Mood::laughing, .turn = -.3, .frown = -.3},
                    .hips = {0, 4.2}, .build = 1.3};
    // at measures from the neck and on from the centre of the face, both in units of u; on(0,
    // -2.4) is y 118 - 52.8 = 65.2. A true third argument marks a sharp corner, as at the hem,
    // where the outline would otherwise be rounded.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(him.neck() + Point{x, y} * u, sharp); };
    const auto on = [&](double x, double y, bool sharp = false) { return LinePoint(him.face.centre + Point{x, y} * u, sharp); };
    for (const double side : {-1., 1.}) stride(figure, him, {side, {side * 1.6, 12}, side < 0 ? 2.7 : .4, 0, 1.9}, trousers, rubber);
    figure.add(matter::lacquered, him.covering(toTheThroat, 1, 1.05, {at(1.9, 5.6), at(2.3, 8.6, true), at(-2.3, 8.6, true), at(-1.9, 5.6)}),
               across(him.at(-1.3, 0), at(1.8, 8), oilskin), [&](cairo_t* c) {
                   drawn(curve({him.at(0, -.1), him.at(0, 1), at(0, 9)}), 0xb06c00, u * .13)(c);
                   for (const double y : {.9, 2.2, 3.5, 5.4}) painted(disc(at(.34, y), u * .17), 0x38404c)(c);
                   // The folds start at .6 of their final distance from the middle, so one that
                   // ends at 1.8 begins at 1.08 and the coat seems to flare.
                   for (const double x : {-1.8, -.9, .9, 1.8}) painted(leaf(at(x * .6, 4.4), at(x, 8.6), u * .12, x), {0xa86000, .45})(c);
               });
    for (const double side : {-1., 1.}) {  // pockets
        figure.add(matter::lacquered, facet({at(side * .62, 5), at(side * 1.5, 4.9), at(side * 1.66, 6.5), at(side * .7, 6.6)}), 0xffc818);
        // The flap spans 4.8 to 5.5 and covers the top of the pouch, which begins at 4.9, so it
        // has to be drawn second.
        figure.add(matter::lacquered, facet({at(side * .56, 4.9), at(side * 1.54, 4.8), at(side * 1.58, 5.4), at(side * .6, 5.5)}), 0xffe860);
    }
    // Belt and buckle use him.at, the actor's own body coordinates, and not the local at, which
    // counts from the neck in units of u. The buckle is centred on almost the same point, .97
    // against .98, and stays on the belt if the build changes.
    figure.add(matter::hide, wire({him.at(-1.03, .92), him.at(0, .98), him.at(1.03, .92)}, u * .42), 0x7c4420);
    figure.add(matter::cast(metal::gold), drawn(plate(him.at(0, .97).x - u * .3, him.at(0, .97).y - u * .26, u * .6, u * .54, 3), white, 4));
    // One helper gives both arms the same sleeve. It draws at once, so the place of each call
    // decides what the arm covers: the first comes before the head, the second after the hat.
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, him, pose, {.88, oilskin, 0xffe880}); };
    arm({.side = -1, .hand = {-1.9, 3.6}, .grasp = Grasp::closed});  // one hand on his hip
    ears(figure, him.face);
    face(figure, him.face);
    beard(figure, him.face, {0xffffff, 0xe8ecf8, 0x98a0b8}, .5);
    // Crown and brim share this paint, which spans the whole hat from -2.4 to -.4, so the shading
    // runs on from one to the other without a break.
    const Paint shine = down(on(0, -2.4).y, on(0, -.4).y, {0xfff880, 0xffc010, 0xc88000});
    figure.add(matter::lacquered, blob({on(-1.1, -.9, true), on(-.9, -1.9), on(0, -2.3), on(.9, -1.9), on(1.1, -.9, true)}), shine,
               drawn(together({curve({on(0, -2.3), on(-.5, -1.7), on(-.6, -.9)}), curve({on(0, -2.3), on(.5, -1.7), on(.6, -.9)})}), {0xa86000, .6}, 2));
    figure.add(matter::lacquered, blob({on(-1.9, -.3, true), on(-1.3, -1), on(0, -1.3), on(1.3, -1), on(1.9, -.3, true), on(1, -.7), on(0, -.82), on(-1, -.7)}), shine);
    // The captain's pipe sits in the corner of his mouth.
    const Point bowl = on(-1.6, .9);
    // Stem and bowl are joined to one shape before they are added, so that they are worked as a
    // single piece of wood with no seam.
    figure.add(matter::wood, together({strand({on(-.5, .72), on(-1, 1.05), bowl + Point{0, 6}}, 4, 6), plate(bowl.x - 7, bowl.y - 11, 14, 19, 4)}), 0x904820);
    // The puffs drift up and to the left as they grow: the first is 22 above the bowl with radius
    // 6, the third 52 above it with radius 11.2.
    for (int i = 0; i < 3; i++) figure.add(matter::petal, disc(bowl + Point{-3. - i * 7, -22. - i * 15}, 6 + i * 2.6), 0xe8f0ff);
    arm({.side = 1, .hand = {2.7, -2.1}, .turn = -.5});  // the other hand salutes
}

}  // namespace art::slot_delvarosk
