/*
 * Builds furry paws out of soft clay masses, for arms in sleeves and for beasts that lean on a
 * front paw. An arm is drawn in two layers: the sleeve stops short of the paw, then the paw goes
 * over its end, either closed around a thing or open with its pads showing. Measures are shares of
 * the arm's width or of the given size, so a paw keeps its proportions at any scale.
 */
#include "media/lobby/heroes/Paws.h"

#include "media/paint/Clay.h"
#include "media/parts/Shades.h"
#include "media/parts/Sleeves.h"

namespace art {

void closedPaw(Figure& p, Point at, double size, double upright, const Hue& coat) {
    Clay paw(p);
    paw.mass(disc(at, size * .92), .8);
    // The toes lie one above the other along the held thing, and each is long across it, so they
    // seem to wrap around it when `upright` leans.
    for (const double toe : {-.58, 0., .58}) paw.mass(oval(at + dial(upright, toe * size), size * .98, size * .4, upright), .9);
    paw.finish(matter::fur, filled(lit(at, size * 1.3, coat)));
    // The creases sit at .29, halfway between toes that are .58 apart; move both together.
    for (const double gap : {-.29, .29}) {
        const Point middle = at + dial(upright, gap * size);
        p.mark(drawn(curve({middle - dial(upright + pi / 2, size * .5), middle + dial(upright + pi / 2, size * .7)}), alpha(coat.deep, .7), size * .09));
    }
}

static void sleeved(Figure& p, const PawArm& arm) {
    // The empty `hand` leaves the paw to the caller, which must draw it after the sleeve.
    const Joints joints{arm.shoulder, arm.elbow, between(arm.elbow, arm.paw, .84)};
    dressedArm(p, {.joints = joints, .width = arm.width / 1.3, .skin = arm.coat.body, .hand = [](cairo_t*) {}, .cloth = sleeveOf(joints, arm.sleeve),
                   .covered = .84, .cuff = arm.cuff,
                   .flare = 1.06, .weave = arm.weave});
}

void holdingArm(Figure& p, const PawArm& arm) {
    sleeved(p, arm);
    closedPaw(p, arm.paw, arm.width * .5, arm.upright, arm.coat);
}

void openArm(Figure& p, const PawArm& arm) {
    sleeved(p, arm);
    const double angle = angleOf(arm.elbow, arm.paw), size = arm.width * .52;
    Clay palm(p);
    palm.mass(disc(arm.paw, size), .8);
    // Four toes fan out evenly, .64 radians apart, around the direction of the forearm. The pads
    // below repeat these angles, so change both lists together.
    for (const double toe : {-.96, -.32, .32, .96}) palm.mass(disc(polar(arm.paw, angle + toe, size * 1.02), size * .46), .9);
    palm.finish(matter::fur, filled(lit(arm.paw, size * 1.6, arm.coat)));
    constexpr Colour pads = 0x7a3c3c;
    p.mark(oval(polar(arm.paw, angle, -size * .1), size * .5, size * .4, angle + pi / 2), pads);
    for (const double toe : {-.96, -.32, .32, .96}) p.mark(disc(polar(arm.paw, angle + toe, size * 1.04), size * .2), pads);
}

void frontPaw(Figure& p, Point at, double size, const Hue& coat) {
    Clay(p).mass(oval(at, size, size * .56), .8).mass(oval(at + Point{-size * .5, size * .16}, size * .36, size * .38), .9)
        .mass(oval(at + Point{0, size * .22}, size * .36, size * .38), .9).mass(oval(at + Point{size * .5, size * .16}, size * .36, size * .38), .9)
        .finish(matter::fur, filled(lit(at - Point{size * .2, size * .2}, size * 1.2, coat)));
    for (const double x : {-.25, .25}) p.mark(drawn(curve({at + Point{x * size, size * .06}, at + Point{x * size * 1.1, size * .46}}), alpha(coat.deep, .8),
          size * .08));
}

}  // namespace art
