/*
 * Models the heads of rhinoceros, zebra and buffalo, and one whole charging rhinoceros, as solid
 * forms instead of flat layers. Each function starts an empty Sculpture, lets grazerHead build the
 * common head on a joint, adds the horns, mane or ornaments of the species on that same joint, and
 * finally puts the result on the figure. Sizes are multiples of a head size u, so one set of
 * proportions serves any scale. The phase moves the joint, and what is fixed to it follows.
 */
#include "media/parts/GrazerHead.h"
#include "media/parts/HeavyBody.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

static void rhinocerosHead(Sculpture& sculpture, const Joint& head, double u, double closed) {
    // Positions are written in head sizes and scaled here. In these coordinates y grows downwards
    // and z points towards the muzzle, which is why the horns have negative y at their tips.
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& hide = grazerHead(sculpture, {.joint = head, .size = u, .coat = 0xa070e0, .muzzle = 0xc8a0f0, .within = 0xf090b8, .length = .96, .broad = 1.1, .ear = .76, .prick = .8, .iris = 0x8a4410,
                                        .closed = closed, .fur = finish::hide});
    // The neck joins the mass that grazerHead returned, so it blends into the hide with a soft
    // seam of .2 * u. The horns below get a mass of their own with blend 0 and keep a hard edge.
    hide.blend(.2 * u).limb(at(0, .1, -.4), .76 * u, at(.1, .6, -1.2), .8 * u, 0x8a5cd0);
    Mass& horns = sculpture.mass(finish::horn, 0).on(head);
    // Each link gives a centre and a radius. At u = 42 the front horn tapers from about 11.3 to
    // 1.3.
    horns.chain({{at(0, .7, 1), .27 * u}, {at(0, .36, 1.4), .19 * u}, {at(0, -.2, 1.66), .12 * u}, {at(0, -.74, 1.6), .03 * u}}, 0xffeec8);
    horns.chain({{at(0, .16, .84), .15 * u}, {at(0, -.14, 1.02), .1 * u}, {at(0, -.4, 1.06), .03 * u}}, 0xffeec8);
    strung(sculpture, hide, head, {{-.5 * u, -.52 * u}, {0, -.44 * u}, {.5 * u, -.52 * u}}, .085 * u);
}

void rhinoceros(Figure& figure, double phase) {
    Sculpture sculpture;
    rhinocerosHead(sculpture, Joint({74, 60, 0}, {.turn = -.42, .nod = -.04 - .08 * pulse(phase, 2), .tilt = .06}), 42, moment(phase, .5, .25));
    sculpture.put(figure);
    figure.outline({0x160a24, .95}, 1.1);
}

void chargingRhinoceros(Figure& figure) {
    Sculpture sculpture;
    heavyBody(sculpture, {.neck = {208, 206, -20}, .hide = 0xa070e0, .belly = 0xd0a8ff, .left = {-78, 2, 66}, .right = {68, -16, 60}});
    collar(sculpture, {208, 206, -14}, 50, 7);
    // The same head as in the symbol, with u = 58 instead of 42 and fixed values in place of the
    // phase, so this pose stands still.
    rhinocerosHead(sculpture, Joint({208, 138, 30}, {.turn = -.36, .nod = -.12, .tilt = .08}), 58, 0);
    sculpture.put(figure);
}

void zebra(Figure& figure, double phase) {
    const double u = 31;
    const Joint head({80, 52, 0}, {.turn = .42, .nod = -.06 + .1 * pulse(phase, 2), .tilt = -.08});
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Sculpture sculpture;
    Mass& coat = grazerHead(sculpture, {.joint = head, .size = u, .coat = 0xfafaff, .muzzle = 0x3c3454, .length = 1.26, .broad = .94, .ear = .86, .prick = .84, .iris = 0xb06a18, .closed = moment(phase, .5, .2)});
    coat.blend(.3 * u).chain({{at(0, .1, -.4), .72 * u}, {at(-.4, .9, -1), .7 * u}, {at(-.6, 1.76, -1.4), .84 * u}}, 0xfafaff);
    coat.pattern([u](Vec p, Colour before) {
        // Dividing by u brings the point back to head sizes, so the stripes keep their number at
        // any scale. The absolute x makes both halves of the face alike.
        const double x = std::abs(p.x) / u, y = p.y / u, z = p.z / u;
        // The muzzle keeps the colour it already has.
        if (y > .9 && z > .2) return before;
        const double wave = z > -.1 ? std::sin(11 * y - 7 * x + 1) : std::sin(9 * (y - z * .5) + 1);
        // At x = .5, y = .3, z = 0 the wave is sin(3.3 - 3.5 + 1) = .72, above .3, so the point
        // turns dark. Close to the middle line, up to .14, stripes appear only above y = -.2.
        return wave > .3 && (x > .14 || y < -.2) ? Colour(0x241c3c) : before;
    });
    Mass& mane = sculpture.mass(finish::fur, .1 * u).on(head);
    for (int i = 0; i < 9; i++) {
        const double t = i / 8., sway = .1 * swing(phase, 2);
        const Vec root = at(-.1 - .5 * t, -.8 + 1.9 * t, -.1 - 1.3 * t);
        // Sway is added to the tip alone, so the tufts bend while their roots stay on the neck.
        mane.limb(root, .27 * u, root + at(-.56 - .3 * t + sway, -.7 + .5 * t, -.2), .1 * u, i % 2 ? 0xffffff : 0x2c2244);
    }
    sculpture.put(figure);
    figure.outline({0x0e0a20, .95}, 1.1);
}

// A little guest that picks the buffalo's ears clean.
static void bird(Sculpture& sculpture, Vec at, double hop) {
    const Joint body(at - Vec{0, 6 * hop, 0}, {.turn = -.7});
    sculpture.mass(finish::feather, 3).on(body).ball({0, 0, 0}, {7, 7.4, 8}, 0xffd040).ball({0, -8, 3}, {6.4, 6, 6}, 0xffe468).limb({0, 2, -6}, 4, {0, 4, -18}, 2, 0xc87818)
        .ball({7, 0, -1}, {2, 5, 8}, 0xd88a1c).ball({-7, 0, -1}, {2, 5, 8}, 0xd88a1c);
    sculpture.mass(finish::horn, 1).on(body).limb({0, -7, 8}, 2.6, {0, -6, 17}, .6, coral);
    for (const double side : {-1., 1.}) sculpture.mass(finish::wet, 0).on(body).ball({side * 4.4, -9.4, 6.4}, 2.2, 0x180c10);
}

void buffalo(Figure& figure, double phase) {
    const double u = 36, swings = swing(phase, 2);
    const Joint head({75, 62, 0}, {.turn = -.2, .nod = .04 * pulse(phase, 2), .tilt = .05 * swing(phase)});
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Sculpture sculpture;
    Mass& coat = grazerHead(sculpture, {.joint = head, .size = u, .coat = 0xd85430, .muzzle = 0xf0a890, .within = 0xffb498, .length = .98, .broad = 1.1, .ear = 1 + .06 * swings, .iris = 0x7a3010,
                                        .closed = moment(phase, .45, .25)});
    Mass& horns = sculpture.mass(finish::horn, .16 * u).on(head);
    for (const double side : {-1., 1.}) {
        // Only x and the tilt take the sign of the side, which makes the two horns mirror images.
        horns.ball(at(side * .36, -.84, .3), at(.44, .24, .4), 0xe8c898, side * .1);
        horns.chain({{at(side * .56, -.84, .2), .26 * u}, {at(side * 1.2, -.74, 0), .23 * u}, {at(side * 1.74, -.9, .1), .17 * u}, {at(side * 1.8, -1.34, .3), .1 * u}, {at(side * 1.5, -1.7, .4), .03 * u}}, 0xfff0d0);
    }
    strung(sculpture, coat, head, {{-.6 * u, -.56 * u}, {0, -.46 * u}, {.6 * u, -.56 * u}}, .09 * u);
    jewel(sculpture, coat, head, {0, -.48 * u}, .2 * u, sunYellow);
    // The perch is worked out from the head joint, so the bird rides along when the head nods. The
    // pulse adds its hop.
    bird(sculpture, head.out(at(.8, -1.2, .3)), pulse(phase, 2));
    sculpture.put(figure);
    figure.outline({0x140810, .95}, 1.1);
}

}  // namespace art::slot_cadrivex
