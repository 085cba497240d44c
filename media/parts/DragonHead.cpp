/*
 * Models dragon heads and wings from balls, limbs and plates. The head is one blended mass, from
 * skull to jaw, to which separate masses for mouth, teeth, horns and eyeballs are added. A single
 * mass can be moved from joint to joint while it grows, so each part takes its place from the
 * joint set last. Sizes scale with the head's half width or the wing's length.
 */
#include "media/parts/DragonHead.h"

#include "media/parts/Creatures.h"

namespace art {

Mass& dragonHead(Sculpture& sculpture, const DragonHead& dragon) {
    const double u = dragon.size, far = dragon.muzzle;
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& head = sculpture.mass(dragon.skin, .24 * u).on(dragon.joint);
    head.ball({}, at(.9, .76, .86), dragon.hide).limb(at(0, .04, .4), .6 * u, at(0, .12, .7 + far), .4 * u, dragon.hide);
    for (const double side : {-1., 1.}) {
        head.blend(.12 * u).ball(at(side * .26, -.16, .84 + far), at(.25, .22, .26), dragon.hide);
        head.blend(.04 * u).hollow(at(side * .28, -.2, 1.1 + far), at(.1, .08, .1), dragon.hide * .25);
        head.blend(.12 * u).limb(at(side * .2, -.46, .66), .16 * u, at(side * .74, -.6, .3), .22 * u, dragon.hide);  // its brows
    }
    // The jaw has its own joint, so that its tongue and lower teeth swing with it. It stays a
    // little open even at gape 0.
    const Joint jaw = dragon.joint.at(at(0, .42, .16), {.nod = .1 + dragon.gape});
    head.blend(.06 * u).on(jaw).limb(at(0, .16, .1), .44 * u, at(0, .06, .5 + far * .9), .26 * u, dragon.belly);
    if (dragon.gape > .08) {
        sculpture.mass(finish::wet, 0).on(jaw).ball(at(0, -.1, .3 + far * .3), at(.42, .16, .3 + far * .45), 0x8c1430);
        sculpture.mass(finish::wet, 0).on(jaw).chain({{at(0, -.14, .2), .2 * u}, {at(0, -.26, .3 + far * .5), .18 * u}, {at(0, -.2, .62 + far * .9), .08 * u}}, 0xff6880);
    }
    Mass& teeth = sculpture.mass({.gloss = .6, .focus = 60, .flesh = .3, .glow = .4}, 0);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 4; i++) {
            // Teeth stand closer on a short muzzle: the step is .24 half widths at muzzle 1 and
            // .12 at muzzle 0. They also move outwards, from x .24 to .405, as they go back.
            const double z = .98 + far - i * .24 * (.5 + far * .5), x = side * (.24 + .055 * i);
            teeth.on(dragon.joint).limb(at(x, .34 + .03 * i, z), .08 * u, at(x, i == 0 ? .74 : .6, z + .04), .015 * u, 0xfffaf0);
            // Only the second and fourth tooth of a side have a partner below. These hang on the
            // jaw's joint, whose origin lies lower and further forward than the head's.
            if (i % 2) teeth.on(jaw).limb(at(x * .8, -.04, z - .42), .07 * u, at(x * .8, -.3, z - .42), .015 * u, 0xfffaf0);
        }
    Mass& horns = sculpture.mass(finish::horn, .02 * u).on(dragon.joint);
    for (const double side : {-1., 1.}) {
        const double h = dragon.horns;
        horns.chain({{at(side * .42, -.56, -.1), .2 * u}, {at(side * .7, -.6 - .5 * h, -.5 * h), .16 * u}, {at(side * .9, -.6 - .9 * h, -.9 * h), .1 * u}, {at(side * .8, -.6 - 1.3 * h, -1 * h), .02 * u}}, dragon.horn);
        for (int i = 0; i < 3; i++) {
            const double y = -.14 + i * .32;
            horns.limb(at(side * .7, y, -.1), .2 * u, at(side * (1.4 - i * .14), y + .04 + i * .12, -.5), .02 * u, dragon.spikes);
        }
    }
    // Three spikes along the middle of the skull. Their tips share one height and lie further back
    // than their roots, so the crest leans backwards.
    for (int i = 0; i < 3; i++) horns.limb(at(0, -.6 + i * .02, .2 - i * .4), .14 * u, at(0, -1.05, -.1 - i * .44), .02 * u, dragon.spikes);
    // `open` runs from .86 with the eyes open to -.4 when closed. Below 0 the upper lid passes the
    // middle of the eye and comes down towards the lower one.
    sideEyes(sculpture, head, dragon.joint,
         {.at = at(.52, -.2, .54), .radius = .29 * dragon.eye * u, .iris = dragon.iris, .lid = dragon.hide * .8, .open = .86 * (1 - dragon.closed) - .4 * dragon.closed, .lower = .6, .stern = dragon.stern, .wide = 1,
          .size = .8, .slit = .45}, .5);
    // The caller gets the head back on its main joint and can go on adding parts in the head's own
    // directions.
    return head.on(dragon.joint);
}

void dragonWing(Sculpture& sculpture, const DragonWing& wing) {
    // The shape is laid out for a length of 70, which is a scale rather than an exact reach: the
    // sharp corner at (56, -58) is then 80.6 units from the shoulder. `side` is 1 or -1 and
    // mirrors x.
    const double u = wing.length / 70, side = wing.side;
    const auto node = [&](double x, double y, bool sharp = false) { return Node(side * x * u, y * u, sharp); };
    const auto at = [&](double x, double y, double z) { return Vec{side * x * u, y * u, z * u}; };
    sculpture.mass({.gloss = .2, .fuzz = .3, .flesh = .5, .glow = .12}, 0).on(wing.shoulder)
        .plate(blob({node(0, 0, true), node(4, -36), node(18, -62, true), node(34, -66), node(56, -58, true), node(45, -46), node(58, -28, true), node(44, -22), node(48, -2, true), node(33, -4), node(26, 12, true)}), 0, 3 * u, u, wing.skin);
    Mass& bones = sculpture.mass(finish::scales, 2 * u).on(wing.shoulder);
    bones.chain({{at(0, 0, 2), 5 * u}, {at(5, -36, 2), 4 * u}, {at(18, -63, 6), 3.4 * u}}, wing.bones).limb(at(18, -63, 6), 2.6 * u, at(14, -74, 6), .6 * u, wing.bones);
    // The fingers start together at the wrist and lie in front of the skin. Their tips match its
    // sharp outer corners, so the two lists must change together.
    for (const Point tip : {Point{57, -59}, {59, -28}, {49, -2}}) bones.limb(at(18, -63, 6), 2.6 * u, at(tip.x, tip.y, 4), 1.2 * u, wing.bones);
}

}  // namespace art
