/*
 * Cuts a laughing mouth into a finished body and lays a tongue in it, with all measures taken from
 * half the mouth's width.
 */
#include "media/parts/Mouths.h"

namespace art {

void laughingMouth(Sculpture& sculpture, Mass& body, const Joint& face, Point at, double half, double open) {
    const double low = half * .95 * open;
    // The depth of the surface is asked for before the cut, as the cut itself would change it.
    const double deep = body.on(face).front(at + Point{0, low * .5}).z;
    const auto node = [&](double x, double y, bool sharp = false) { return Node(at.x + x * half, at.y + y, sharp); };
    // The cut starts well before the surface and ends .7 of half behind it.
    body.blend(half * .06).hollow(blob({node(-1, -half * .16, true), node(-.45, 0), node(0, half * .03), node(.45, 0), node(1, -half * .16, true),
                                        node(.68, low * .74), node(0, low), node(-.68, low * .74)}),
                                  deep + half * 3, deep - half * .7, 0x6a0c20);
    // The tongue is a separate mass, so it can be wet. At half 10 it reaches from 7 behind the
    // surface to .2 before it, which just fills the cut's depth.
    sculpture.mass(finish::wet).on(face).ball({at.x, at.y + low * .86, deep - half * .34}, {half * .52, half * .2, half * .36}, 0xf8667c);
}

}  // namespace art
