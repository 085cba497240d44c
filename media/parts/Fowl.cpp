/*
 * Models birds from balls and limbs that hang on a joint, with y growing downwards and z towards
 * the front. fowlHead starts the plumage, hands over to beak for the two halves of the bill, sets
 * the eyes, and returns the plumage so that a caller can add to it. Wings are separate masses, and
 * plumage colours a finished mass by a pattern instead of adding feathers to it.
 */
#include "media/parts/Fowl.h"

namespace art {

static void beak(Sculpture& sculpture, const FowlHead& bird) {
    const double u = bird.size, far = bird.length, deep = bird.deep, hook = bird.hook;
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    // The lower half turns on its own hinge while the upper stays with the head. `open` .3 gives a
    // nod of .33; at 0 a nod of .12 remains.
    const Joint hinge = bird.joint.at(at(0, .2, .6), {.nod = .12 + .7 * bird.open});
    sculpture.mass(finish::horn, .05 * u).on(hinge).limb(at(0, .02, 0), deep * .74 * u, at(0, .02, far * (.9 - .4 * hook)), .05 * u, bird.beak * .82);
    if (bird.open > .1) sculpture.mass(finish::wet, 0).on(hinge).limb(at(0, -deep * .5, .1), deep * .4 * u, at(0, -.06, far * (.6 - .3 * hook)), .06 * u, 0xf06478);
    Mass& upper = sculpture.mass(finish::horn, .05 * u).on(bird.joint);
    // `hook` lowers the far links and draws them back. With length .8 the tip lies at y .16 and z
    // 1.53 for hook 0, but at y 1.08 and z 1.24 for hook 1.
    upper.chain({{at(0, .06, .6), deep * u}, {at(0, .05 + hook * far * .12, .66 + far * .5), deep * (.62 + hook * .2) * u}, {at(0, .12 + hook * far * .6, .7 + far * (1 - hook * .12)), deep * (.14 + hook * .3) * u},
                 {at(0, .16 + hook * far * 1.15, .7 + far * (1.04 - hook * .36)), .03 * u}}, bird.beak);
    if (bird.tip.a > 0) upper.dye(at(0, .2 + hook * far, .72 + far), at(1, .3 + hook * .4, far * .42), bird.tip, .3);
    for (const double side : {-1., 1.}) upper.dye(at(side * deep * .8, -.02, .8 + far * .18), at(deep * .5, .05, .1), mix(bird.beak, black, .8), .2);
}

Mass& fowlHead(Sculpture& sculpture, const FowlHead& bird) {
    const double u = bird.size;
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& plumage = sculpture.mass(bird.plumes, .3 * u).on(bird.joint);
    plumage.ball({}, at(.94, .92, .92), bird.plumage).ball(at(0, -.3, .06), at(.72, .6, .7), bird.plumage);
    if (bird.face.a > 0)
        for (const double side : {-1., 1.}) plumage.dye(at(side * .5, .04, .7), at(.48, .56, .6), bird.face, .12, side * -.2);
    beak(sculpture, bird);
    // `closed` takes the opening from .86 at 0 to -.4 at 1, well past zero.
    eyes(sculpture, plumage, bird.joint,
         {.at = at(.46, -.12, .62), .radius = .32 * bird.eye * u, .iris = bird.iris, .lid = bird.face.a > 0 ? bird.face * .9 : mix(bird.plumage, black, .15), .gaze = bird.gaze,
          .open = .86 * (1 - bird.closed) - .4 * bird.closed, .lower = .62, .stern = bird.stern, .wide = .98, .size = .74});
    return plumage.on(bird.joint);
}

void fowlWing(Sculpture& sculpture, const Joint& joint, const FowlWing& wing) {
    const double far = wing.length, side = wing.side;
    struct Row {
        double length, width, forward;
        Colour colour;
    };
    // The shorter rows lie further forward, so they cover the roots of the longer ones.
    for (const Row& row : {Row{1, .115, 0, wing.far}, {.68, .12, .06, wing.middle}, {.4, .14, .12, wing.near}}) {
        Mass& feathers = sculpture.mass(wing.plumes, .02 * far).on(joint);
        for (int i = 0; i < wing.feathers; i++) {
            // Needs at least two feathers, since `t` divides by their number less one. The last
            // feather is turned down by the whole `spread` and has .66 of the first one's reach.
            const double t = double(i) / (wing.feathers - 1), angle = wing.angle - wing.spread * t, reach = far * row.length * (1 - .34 * t);
            const Vec way{side * std::cos(angle), -std::sin(angle), 0};
            feathers.ball(wing.shoulder + way * (reach * .54) + Vec{0, 0, (row.forward - .014 * i) * far}, {reach * .52, row.width * far, .05 * far}, i % 2 ? row.colour : row.colour * .9, std::atan2(way.y, way.x));
        }
    }
    sculpture.mass(wing.plumes, .1 * far).on(joint).limb(wing.shoulder + Vec{0, 0, .1 * far}, .16 * far, wing.shoulder + Vec{side * std::cos(wing.angle), -std::sin(wing.angle), .2} * (.34 * far), .1 * far, wing.near);
}

void plumage(Mass& bird, double size, Colour edge, std::function<bool(Vec)> covers) {
    bird.pattern([=](Vec at, Colour before) {
        if (covers && !covers(at)) return before;
        // Every second row is shifted by half a feather. The absolute value keeps this right for
        // negative rows, where fmod would give a negative remainder.
        const double row = std::floor(at.y / (size * .7)), x = at.x / size + (std::fmod(std::abs(row), 2) < .5 ? 0 : .5);
        const double aside = (x - std::floor(x) - .5) * 2, low = at.y / (size * .7) - row;
        const double rim = low - (1 - aside * aside * .9);  // 0 on the round edge of a feather
        // The edge colour is strongest on the rim, at .55, and is gone about .23 of a row away
        // from it.
        return mix(before, edge, std::clamp(.55 - std::abs(rim) * 2.4, 0., .55));
    });
}

}  // namespace art
