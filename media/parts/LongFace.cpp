/*
 * Models a long-muzzled head, its halter and a foreleg from balls, limbs and hollows. The head
 * grows as one fur mass: skull and muzzle come first, then ears and nostrils, then the mouth and
 * the eyes. Tongue and teeth are masses of their own, which lets them have another finish. The
 * halter works out its places from the same description of the beast, so both need the same values
 * to fit.
 */
#include "media/parts/LongFace.h"

namespace art {

Mass& longFace(Sculpture& sculpture, const LongFace& beast) {
    // The muzzle's middle lies at low, .95 of the face's length beneath the joint, and the
    // nostrils and mouth are placed from it. A longer face therefore carries them all down with
    // it.
    const double u = beast.size, low = .95 * beast.face, broad = beast.broad;
    const auto at = [u](double x, double y, double z) { return Vec{x, y, z} * u; };
    const Joint& joint = beast.joint;
    Mass& fur = sculpture.mass(beast.fur, .3 * u).on(joint);
    fur.ball(at(0, -.1, 0), at(.86, .82, .8), beast.coat).limb(at(0, 0, .24), .64 * u, at(0, low * .8, .46), .5 * broad * u, beast.coat);
    fur.blend(.22 * u).ball(at(0, low, .5), at(.72 * broad, .46, .56), beast.muzzle).ball(at(0, low + .34, .42), at(.5 * broad, .26, .44), beast.muzzle);
    for (const double side : {-1., 1.}) {
        const Joint ear = joint.at(at(side * .62, -.56, -.1), {.turn = -side * .25, .tilt = side * beast.fall});
        // The ear is modelled upright in a joint of its own, which then turns and tilts it. With
        // ear .8 it reaches from .93 above that joint to .13 below, so its root sinks into the
        // skull.
        fur.on(ear).blend(.12 * u).ball(at(0, -.5 * beast.ear, 0), at(.25, .66 * beast.ear, .15), beast.coat);
        fur.blend(.04 * u).hollow(at(0, -.52 * beast.ear, .26), at(.15, .48 * beast.ear, .17), beast.within);
        // The mass goes back to the head's joint here, or the nostril would be placed in the ear's
        // tilted space.
        fur.on(joint).blend(.04 * u).hollow(at(side * .32 * broad, low - .14, 1.04), at(.1, .13, .14), beast.muzzle * .35, side * .4);
    }
    if (beast.laugh > 0) {
        // The default laugh of .4 opens the mouth by .22. Even the faintest laugh starts at .1, so
        // there is a jump from the shut mouth.
        const double half = .5 * broad, open = .1 + .3 * beast.laugh, y = low + .16;
        const auto node = [&](double x, double down, bool sharp = false) { return Node(x * half * u, (y + down) * u, sharp); };
        fur.hollow(blob({node(-1.1, -.1, true), node(-.5, 0), node(0, .03), node(.5, 0), node(1.1, -.1, true), node(.7, open * .8), node(0, open),
                         node(-.7, open * .8)}), 3 * u, .62 * u, 0x6a1020);
        sculpture.mass(finish::wet, 0).on(joint).ball(at(0, y + open * .86, .66), at(half * .6, .08, .24), 0xf46e80);
        if (beast.teeth)
            for (const double side : {-1., 1.}) sculpture.mass({.gloss = .6, .focus = 50, .glow = .3}, .02 * u).on(joint)
                .ball(at(side * .11 * broad, y + .07, .93), at(.105 * broad, .1, .05), 0xfffcf0);
    } else {
        // The shut mouth is two flat grooves with opposite tilts. They reach from .04 beyond the
        // middle out to .52, and so join into one line.
        for (const double side : {-1., 1.}) fur.blend(.02 * u)
            .hollow(at(side * .24 * broad, low + .2, 1), at(.28 * broad, .035, .4), beast.muzzle * .3, side * -.2);
    }
    // The lids' opening runs in a straight line from .78 for an open eye to -.5 for a closed one;
    // half closed gives .14.
    eyes(sculpture, fur, joint, {.at = at(.5, -.1, .5), .radius = .3 * beast.eye * u, .iris = beast.iris, .lid = mix(beast.coat, black, .1),
                                 .gaze = beast.gaze, .open = .78 * (1 - beast.closed) - .5 * beast.closed,
                                 .lower = .66, .stern = beast.stern, .wide = 1.06, .size = .84});
    // Leaves the mass on the head's joint, so that what a caller adds is measured from the brow.
    return fur.on(joint);
}

void halter(Sculpture& sculpture, const LongFace& beast, Colour leather) {
    // The strap's half width is the mean of the skull's 1 and the muzzle's broad, times .66, since
    // it sits about halfway between the two.
    const double u = beast.size, y = .52 * beast.face, w = .66 * (1 + beast.broad) / 2;
    Mass& strap = sculpture.mass(finish::leather, 0).on(beast.joint);
    strap.chain({{Vec{-w, y + .06, .2} * u, .09 * u}, {Vec{-w * .7, y, .84} * u, .09 * u}, {Vec{0, y - .02, 1.04} * u, .09 * u},
                 {Vec{w * .7, y, .84} * u, .09 * u}, {Vec{w, y + .06, .2} * u, .09 * u}}, leather);
    for (const double side : {-1., 1.}) {
        strap.limb(Vec{side * w, y, .3} * u, .08 * u, Vec{side * .88, -.3, .12} * u, .08 * u, leather);
        sculpture.mass(finish::metal, 0).on(beast.joint).ball(Vec{side * w * 1.04, y, .42} * u, .13 * u, 0xffc838);
    }
}

void foreleg(Sculpture& sculpture, Vec shoulder, Vec knee, Vec hoof, double width, Colour coat, Colour horn) {
    const double r = width / 2;
    // Across is at right angles to the lower leg within the picture's plane. For a leg straight
    // down it is (1, 0, 0). Knee and hoof must differ in x or y, or there is no such direction.
    const Vec way = unit(hoof - knee), across = unit(cross(way, {0, 0, 1}));
    sculpture.mass(finish::fur, r).chain({{shoulder, r * 1.2}, {between(shoulder, knee, .5), r * 1.05}, {knee, r * .95},
                                          {between(knee, hoof, .6), r * .74}, {hoof, r * .8}}, coat);
    // The two toes spread as they go down: at width 20 they start 3.6 from the leg's line and end
    // 5 from it, 11 beyond the hoof's place.
    for (const double side : {-1., 1.}) sculpture.mass(finish::horn, r * .2)
        .limb(hoof + across * (side * r * .36) + way * (r * .4), r * .66, hoof + across * (side * r * .5) + way * (r * 1.1), r * .7, horn);
}

}  // namespace art
