/*
 * Shapes a furry head and its paws from a handful of proportions. For a head, one fur mass is
 * passed through skull, ears and mouth and then given its eyes; nose, tongue and fangs are masses
 * of their own because their surfaces differ. Paws are built apart from the head: the arm, its
 * toes, the claws and the pads share one way of spreading four digits, and their numbers have to
 * agree.
 */
#include "media/parts/BeastHead.h"

namespace art {

namespace {

// Holds references to the sculpture and the beast, so it must not outlive either. beastHead uses
// it for a single call and hands on the reference to the fur.
class FurryHead {
public:
    FurryHead(Sculpture& sculpture, const BeastHead& beast)
        : sculpture(sculpture), beast(beast), u(beast.size), fur(sculpture.mass(furOf(beast), .3 * beast.size).on(beast.joint)) {}

    Mass& whole() {
        skull();
        ears();
        mouth();
        for (const double side : {-1., 1.}) {
            // A wink shuts only the eye on the right, and never opens it wider than closed allows:
            // closed .2 with wink 1 gives 1 there and .2 on the left.
            const double closed = side > 0 ? std::max(beast.closed, beast.wink) : beast.closed;
            // open falls from .76 to -.4 as the eye shuts and passes 0 at about .66.
            eye(sculpture, fur, beast.joint,
                {.at = at(.37, -.08, .7), .radius = .27 * beast.eye * u, .iris = beast.iris, .lid = mix(beast.coat, black, .12), .gaze = beast.gaze, .open = .76 * (1 - closed) - .4 * closed,
                 .lower = .58, .stern = beast.stern, .wide = .98, .size = .8, .lashes = mix(beast.coat * .3, 0x1c0c12, .5)}, side);
        }
        return fur;
    }

private:
    // A small head has finer hair.
    static Finish furOf(const BeastHead& beast) {
        // Works on a copy, so the beast's own finish stays as it was. At size 30 relief, width and
        // length are halved; from 60 upwards they are left alone.
        Finish fur = beast.fur;
        const double share = std::min(1., beast.size / 60);
        fur.relief *= share, fur.width *= share, fur.length *= share;
        return fur;
    }
    // Scales places and the three radii of balls. A plain radius, as limb and chain take it, has
    // to be multiplied by u by hand.
    Vec at(double x, double y, double z) const { return Vec{x, y, z} * u; }
    void skull();
    void ears();
    void mouth();

    Sculpture& sculpture;
    const BeastHead& beast;
    const double u;
    Mass& fur;
};

void FurryHead::skull() {
    const double far = beast.muzzle, broad = beast.broad, high = beast.high;
    fur.ball({}, at(1, .9, .86), beast.coat).ball(at(0, -.36, .12), at(.74, .56, .64), beast.coat);
    for (const double side : {-1., 1.}) {
        fur.blend(.3 * u).ball(at(side * .56, .36, .16), at(.5, .4, .5), beast.mask, side * .3);
        if (beast.cheeks > 0)
            for (const double low : {0., 1.}) {
                // The lower tuft is .22 shorter: with cheeks at .3 the tips lie at 1.3 and 1.08.
                const double tip = 1 + beast.cheeks - low * .22;
                fur.blend(.16 * u).limb(at(side * .8, .34 + low * .22, .06), .24 * u, at(side * tip, .5 + low * .28, -.04), .03 * u, beast.mask);
            }
    }
    fur.blend(.26 * u).limb(at(0, .1, .56), .34 * broad * u, at(0, .24, .72 + far), .2 * broad * u, beast.coat);
    for (const double side : {-1., 1.}) fur.blend(.1 * u).ball(at(side * .2 * broad, .42 * high, .66 + far * .74), at(.28 * broad, .23 * high, .3), beast.mask);
    // The jaw starts to sink only when laugh passes .4: at .5 it drops .02, at 1 it drops .12. A
    // heavy jaw lowers it further even with the mouth shut.
    const double drop = .2 * std::max(0., beast.laugh - .4) + beast.jaw * .6;  // of the lower jaw
    fur.blend(.12 * u).ball(at(0, .68 * high + drop, .54 + far * .6 - drop * .3), at((.28 + drop * .3) * broad + beast.jaw * .7, .19 * high + beast.jaw, .36 + beast.jaw * .6), beast.mask);
    // A wet nose, shining at upper left.
    sculpture.mass(finish::wet, .03 * u).on(beast.joint).ball(at(0, .23, .86 + far), at(.19 * broad, .14, .13), beast.nose).ball(at(0, .33, .86 + far), at(.07 * broad, .1, .08), beast.nose);
}

void FurryHead::ears() {
    const double e = beast.ear;
    for (const double side : {-1., 1.}) {
        // This wide blend joins the ear to the skull. The hollows then set a narrower one, which
        // keeps their rims clear.
        fur.blend(.14 * u);
        switch (beast.ears) {
            case Ears::none: break;
            case Ears::pointed:
                fur.limb(at(side * .6, -.6, -.06), .34 * e * u, at(side * (.76 + .18 * e), -.7 - .82 * e, -.14), .05 * u, beast.coat);
                fur.blend(.05 * u).hollow(at(side * (.66 + .1 * e), -.66 - .34 * e, .24 * e), at(.17 * e, .4 * e, .2 * e), beast.within, side * .24);
                // An alpha of 0, the default, means no tip colour. Pointed ears are tinted only
                // near the end, while hanging ears take the colour as a whole; the other kinds
                // ignore it.
                if (beast.tip.a > 0) fur.dye(at(side * (.76 + .18 * e), -.72 - .84 * e, -.14), at(.4, .44 * e, .6), beast.tip, .5);
                break;
            case Ears::round:
                fur.ball(at(side * .76, -.74, -.06), at(.34 * e, .34 * e, .16), beast.coat, side * .5);
                fur.blend(.04 * u).hollow(at(side * .77, -.72, .14), at(.2 * e, .21 * e, .16), beast.within, side * .5);
                break;
            case Ears::tall:
                fur.ball(at(side * .42, -.74 - .8 * e, -.12), at(.22 * e, .92 * e, .16), beast.coat, side * .2);
                fur.blend(.04 * u).hollow(at(side * .43, -.74 - .8 * e, .12), at(.11 * e, .7 * e, .13), beast.within, side * .2);
                break;
            case Ears::hanging:
                fur.chain({{at(side * .72, -.62, 0), .16 * u}, {at(side * 1.08, -.44, .06), .22 * e * u}, {at(side * 1.2, .16 * e, .1), .26 * e * u}, {at(side * 1.1, .62 * e, .12), .12 * e * u}},
                          beast.tip.a > 0 ? beast.tip : beast.coat);
                break;
        }
    }
}

void FurryHead::mouth() {
    // front repeats the depth at which skull() sets the muzzle's two halves, and y lies between
    // their middle, .42, and the lower jaw's, .68. Move them together, or the mouth misses the
    // muzzle.
    const double front = .66 + beast.muzzle * .74, half = .34 * beast.broad, y = .56 * beast.high, open = .34 * beast.laugh * beast.high;
    // A shut mouth is two shallow grooves that meet in the middle. The early return also leaves
    // out tongue and fangs.
    if (beast.laugh <= 0) {
        for (const double side : {-1., 1.})
            fur.blend(.02 * u).hollow(at(side * half * .5, y + .03, front + .26), at(half * .6, .03, .4), 0x3a1418, side * -.3);
        return;
    }
    // x counts in half widths of the mouth, low in half widths of the head from the mouth's line.
    const auto node = [&](double x, double low, bool sharp = false) { return Node(x * half * u, (y + low) * u, sharp); };
    fur.blend(.03 * u).hollow(blob({node(-1.1, -.1, true), node(-.5, .03), node(0, -.04), node(.5, .03), node(1.1, -.1, true), node(.72, open * .8), node(0, open), node(-.72, open * .8)}),
                              (front + 1) * u, (front - .34) * u, 0x6a1020);
    // The tongue lies at .78 of the opening, so it follows the lower lip as the laugh widens.
    sculpture.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(beast.joint).ball(at(0, y + open * .78, front - .24), at(half * .6, .1, .28), 0xf46e80);
    for (const double side : {-1., 1.})
        if (beast.fangs > 0)
            sculpture.mass({.gloss = .6, .focus = 60, .flesh = .3, .glow = .5}, 0).on(beast.joint).limb(at(side * half * .62, y - .04, front + .06), .05 * u, at(side * half * .56, y + .2 * beast.fangs, front + .1), .012 * u, 0xfffaf0);
}

}  // namespace

Mass& beastHead(Sculpture& sculpture, const BeastHead& beast) { return FurryHead(sculpture, beast).whole(); }

// Four, from a round palm.
static Vec toe(Vec palm, Vec way, double r, double aside, double far) {
    // way must have length 1 here, which both callers see to, and must not run along z. far pushes
    // the digit out and also spreads it: with r 10 and aside 1.5 it lies 10 to the side at far .4
    // and 10.8 at .84.
    const Vec across = unit(cross(way, {0, 0, 1}));
    return palm + way * (r * far) + across * (aside * r * (.62 + .12 * far)) + Vec{0, 0, r * .25};
}

void toes(Mass& fur, Vec palm, Vec way, double r, Colour foot) {
    way = unit(way);
    fur.blend(r * .5).ball(palm, {r * 1.2, r * 1.2, r * .95}, foot).blend(r * .22);
    // Outer toes are shorter: they reach .84 r from the palm, the inner ones .96 r. The fur keeps
    // the small blend afterwards, so shapes added later may need their own.
    for (const double aside : {-1.5, -.5, .5, 1.5}) fur.limb(toe(palm, way, r, aside, .4), r * .36, toe(palm, way, r, aside, 1.02 - .12 * std::abs(aside)), r * .32, foot);
}

Mass& paw(Sculpture& sculpture, const Joint& joint, const Paw& paw, const Finish& hair) {
    const double r = paw.width / 2;
    // The palm lies .3 r beyond to, so the arm's last bead sinks into it.
    const Vec way = unit(paw.way), palm = paw.to + way * (r * .3);
    Mass& arm = sculpture.mass(hair, r * .5).on(joint);
    arm.chain({{paw.from, r * 1.15}, {between(paw.from, paw.elbow, .5), r * 1.1}, {paw.elbow, r}, {between(paw.elbow, paw.to, .6), r * .9}, {paw.to, r * .95}}, paw.coat);
    toes(arm, palm, way, r, paw.foot);
    if (!paw.claws) return arm;
    Mass& claws = sculpture.mass(finish::horn, 0).on(joint);
    for (const double aside : {-1.5, -.5, .5, 1.5}) {
        // The same reach as in toes(), so that each claw grows from the end of its toe. If one
        // formula changes, the other must too.
        const double far = 1.02 - .12 * std::abs(aside);
        claws.limb(toe(palm, way, r, aside, far) + Vec{0, 0, r * .2}, r * .13, toe(palm, way, r, aside, far + .55), r * .02, 0xfff0d8);
    }
    return arm;
}

// Give it the same joint and Paw as paw(), since it finds the digits from those alone.
void pads(Sculpture& sculpture, const Joint& joint, const Paw& paw, Colour colour) {
    const double r = paw.width / 2;
    const Vec way = unit(paw.way), across = unit(cross(way, {0, 0, 1}));
    Mass& skin = sculpture.mass(finish::hide, r * .1).on(joint).ball(paw.to + way * (r * .2) + Vec{0, 0, r * .86}, {r * .62, r * .5, r * .3}, colour);
    for (int toe = -1; toe <= 2; toe++) {
        const double aside = toe - .5;
        // Measured from to and not from the palm: an inner pad lies at 1.08 r, its toe's end at .3
        // + .96 = 1.26 r. Each pad thus stays .18 r short of the tip. The z offset brings it to
        // the front of the paw.
        skin.ball(paw.to + way * (r * (1.14 - .12 * std::abs(aside))) + across * (aside * r * .68) + Vec{0, 0, r * .54}, {r * .2, r * .24, r * .16}, colour);
    }
}

}  // namespace art
