/*
 * Builds a wide-mouthed head and a three-toed foot from soft shapes in a sculpture. The head's
 * steps run in order: skull, spots, eyes, then the mouth cut into that mass, and last a dark
 * lining and a tongue as separate masses on the same joint.
 */
#include "media/parts/Amphibians.h"

namespace art {

Mass& amphibianHead(Sculpture& sculpture, const AmphibianHead& beast) {
    const double size = beast.size;
    const Joint& joint = beast.joint;
    const auto at = [size](double x, double y, double z) { return Vec{x, y, z} * size; };
    Mass& head = sculpture.mass(beast.finish, 8 * size).on(joint);
    head.ball({}, at(47, 27, 34), beast.skin).ball(at(0, 10, 6), at(44, 20, 34), beast.skin).dye(at(0, 30, 10), at(46, 14, 50), beast.throat, .6);
    for (const Point spot : Line("-12,-18 12,-18 0,-22 -32,-2 32,-2")) head.blend(2 * size)
        .ball(head.on(joint).front({spot.x * size, spot.y * size}), 2.6 * size, beast.spots);
    eyes(sculpture, head, joint, {.at = at(25, -24, 8), .radius = 14.5 * size, .iris = beast.iris, .lid = mix(beast.skin, white, .2),
                                  .open = .86 - 1.3 * beast.closed, .lower = .76, .wide = 1.04, .size = .74});
    // At laugh 0 the lower lip still hangs at 18, 7 below the upper one; at the default .3 it is
    // at 23.1. The tongue is placed by the same value and sinks with it.
    const double low = 11 + 7 + 17 * beast.laugh;  // its mouth goes from one side to the other
    const auto node = [size](double x, double y, bool sharp = false) { return Node(x * size, y * size, sharp); };
    head.on(joint).blend(size).hollow(blob({node(-39, 4, true), node(-20, 10), node(0, 11), node(20, 10), node(39, 4, true), node(22, low - 3),
                                            node(0, low), node(-22, low - 3)}), 90 * size, 8 * size, 0x5c0c20);
    for (const double side : {-1., 1.}) head.hollow(at(side * 6, -4, 36), at(2, 1.6, 6), beast.skin * .3);
    sculpture.mass(finish::wet).on(joint).ball(at(0, 14, 0), at(38, 15, 24), 0x780c28);
    sculpture.mass(finish::wet, size).on(joint).ball(at(0, low - 6, 10), at(20, 5, 18), 0xf8667c);
    return head;
}

void webbedFoot(Sculpture& sculpture, const std::vector<Mass::Bead>& leg, Vec way, Colour skin, const Finish& finish) {
    // The leg needs at least one bead, as back() of an empty vector is undefined.
    const double r = leg.back().radius;
    // way must not run along z, or the product is zero. With r 10 and a way of length 1 the toes
    // end 20 ahead, at -15, 0 and 15 aside.
    const Vec across = unit(cross(way, {0, 0, 1}));
    Mass& limb = sculpture.mass(finish, r * .5).chain(leg, skin);
    for (const double spread : {-1., 0., 1.}) {
        const Vec tip = leg.back().at + way * (r * 2) + across * (spread * r * 1.5);
        limb.limb(leg.back().at, r * .6, tip, r * .5, skin).ball(tip, r * .66, skin);
    }
}

}  // namespace art
