/*
 * Paints a bear in a tunic and a horned helmet, layer over layer on one Figure. The axe is placed
 * before the arm that holds it, and the other paw goes in before the shield that hides it. The
 * white pelt waits for both arms because it has to cover the shoulders. The head comes last and
 * overlaps the pelt.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Paws.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Longship.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"

namespace art::greeter {

namespace ashore {

constexpr Hue coat{0xd8a070, 0x8a5030, 0x3c1c14}, muzzle{0xffe8c8, 0xe0b080, 0x8a5834}, tunic{0x8ac0ff, 0x2858b0, 0x0c1c5a}, hide{0xd89a5c, 0x8a4a1c, 0x4a200c};

void axe(Figure& p, Point grip, double lean) {
    // The axe is drawn upright with the gripping point at 0,0, then turned, then moved. The other
    // way round, the turn would swing it about the figure's origin and take it out of the paw.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, lean), grip); };
    p.add(matter::wood, laid(wire("0,60 0,-104", 11)), across(grip - Point{5, 0}, grip + Point{5, 0}, {0xe0a868, 0x9a6030, 0x4a2810}));
    for (const double side : {-1., 1.}) {
        // A scale of -1 mirrors the blade for the other edge. Both blades begin 4 from the middle,
        // and the brass plate, 9 to either side, covers the joint.
        const Shape blade = scaled(blob("4,-96 | 18,-104 34,-118 | 40,-86 34,-54 | 18,-70 4,-74 |"), {0, 0}, side, 1);
        p.add(matter::cast(metal::steel), laid(blade));
        p.mark(drawn(laid(scaled(curve("32,-112 36,-86 31,-60"), {0, 0}, side, 1)), {0xffffff, .8}, 2.4));
    }
    p.add(matter::cast(metal::brass), laid(plate(-9, -100, 18, 30, 3)));
}

void body(Figure& p) {
    for (const double side : {-1., 1.}) Clay(p).mass(strand({{side * 44, -70}, {side * 50, -14}}, 72, 62), .8).finish(matter::fur,
          filled(lit({side * 44 - 12, -40}, 60, coat)));
    for (const double side : {-1., 1.}) frontPaw(p, {side * 54, -12}, 38, coat);
    // The tunic is laid over the tops of both legs, so only their lower parts and the paws stick
    // out below the hem.
    Clay(p).mass(blob("-62,-244 62,-244 | 88,-180 92,-90 | 70,-56 0,-44 -70,-56 | -92,-90 -88,-180"), .72)
        .finish(matter::cloth, all({filled(lit({-16, -170}, 130, tunic)), folds({0, -260}, .9, 240, 9, alpha(tunic.deep, .5), alpha(tunic.light, .25)),
              drawn(curve("-94,-74 -70,-62 0,-52 70,-62 94,-74"), 0xf0b840, 9)}));
    p.add(matter::hide, strand({{-94, -128}, {0, -112}, {94, -128}}, 19, 19), hide.body);
}

void pelt(Figure& p) {
    // Each step lays two locks, the second 14 lower and over the first. The squares of x bend the
    // collar: at -1 the upper root is at (-62,-240) and its tip at (-86,-208), while near the
    // middle they lie at about -246 and -204.
    for (double x = -1; x <= 1.01; x += .16)
        for (const double y : {.0, 14.})
            lock(p, {.root = {x * 62, -246 + y + x * x * 6}, .tip = {x * 86, -204 + y - x * x * 4}, .halfWidth = 13, .rootColour = 0xc8c0c8,
                     .tipColour = 0xffffff});
}

void head(Figure& p) {
    const auto at = [](double x, double y) { return Point{x + 2, y - 296}; };
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, disc(at(side * 54, -38), 21), lit(at(side * 50, -44), 24, coat));
        p.mark(disc(at(side * 55, -35), 11), muzzle.deep);
    }
    Clay(p).mass(blob({at(-66, 0), at(-50, -46), at(0, -64), at(50, -46), at(66, 0), at(56, 38), at(0, 58), at(-56, 38)}), .75)
        .finish(matter::fur, all({filled(lit(at(-14, -14), 80, coat)), dab(at(-46, 18), 13, 8, {0xff6a4a, .4}), dab(at(46, 18), 13, 8, {0xff6a4a, .4})}));
    Clay(p).mass(oval(at(0, 24), 39, 30), .85).finish(matter::fur, filled(lit(at(-6, 12), 48, muzzle)));
    // The mouth is painted on top of the single round muzzle. The line from nose to lip comes
    // next, and the nose then covers its upper end.
    laugh(p, {.lip = {at(-26, 24), at(0, 33), at(26, 24)}, .depth = 24, .teeth = .2, .fangs = true});
    p.mark(drawn(curve({at(0, 14), at(0, 31)}), {0x3a1810, .8}, 2.6));
    p.add(matter::wax, blob({at(-17, 4), at(0, -3), at(17, 4), at(0, 18)}), lit(at(-5, 2), 16, {0x9a8aa0, 0x2c1c28, 0x0c0810}));
    for (const double side : {-1., 1.}) {
        merryEye(p, {.at = at(side * 27, -13), .size = 13.5, .iris = 0x2a90d8, .lid = coat.body, .gaze = {.16, .08}, .hooded = .14, .lean = side * .12});
        // The horns go in before the helmet, whose steel hides their thick ends.
        p.add(matter::horn, strand({at(side * 50, -62), at(side * 92, -66), at(side * 100, -122)}, 27, 3),
              across(at(-100, -120), at(100, -60), {0xffffff, 0xf0dcb0, 0x8a6440}));
    }
    p.add(matter::cast(metal::steel), blob({{at(-62, -34), corner}, at(0, -48), {at(62, -34), corner}, at(54, -80), at(26, -106), at(-26, -106), at(-54, -80)}));
    p.add(matter::cast(metal::brass), strand({at(-64, -38), at(0, -52), at(64, -38)}, 13, 13));
    p.add(matter::cast(metal::brass), strand({at(0, -110), at(0, -52)}, 11, 11));
    // The studs follow the bend of the brow band: at 21 from the middle they sit at about -47.4,
    // at 42 at about -39.4. None is set in the middle, where the crest comes down.
    for (const double x : {-42., -21., 21., 42.}) p.add(matter::cast(metal::gold), disc(at(x, -50 + x * x * .006), 4.4));
}

}  // namespace ashore

// A bear who sits like a king, with an axe and a shield.
void seaKing(Figure& p) {
    using namespace ashore;
    body(p);
    // The grip and the lean of -.06 are repeated in the arm below; change both together.
    axe(p, {-88, -192}, -.06);
    holdingArm(p, {.shoulder = {-64, -212}, .elbow = {-98, -152}, .paw = {-88, -192}, .width = 50, .coat = coat, .sleeve = tunic, .cuff = 0xf0b840,
                   .upright = -.06});
    holdingArm(p, {.shoulder = {64, -212}, .elbow = {98, -160}, .paw = {54, -120}, .width = 50, .coat = coat, .sleeve = tunic, .cuff = 0xf0b840, .upright = 0});
    pelt(p);
    roundShield(p, {44, -104}, 62, 0);
    head(p);
}

}  // namespace art::greeter
