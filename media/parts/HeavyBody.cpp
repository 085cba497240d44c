/*
 * Joins belly, chest and two bent forelegs into one hide, measured from the neck with y downwards,
 * and adds three nails to each foot.
 */
#include "media/parts/HeavyBody.h"

namespace art {

Mass& heavyBody(Sculpture& sculpture, const HeavyBody& body) {
    const Joint neck(body.neck);
    Mass& hide = sculpture.mass(finish::hide, 16).on(neck);
    hide.ball({0, 84, -10}, {67, 78, 56}, body.hide).ball({0, 32, 0}, {57, 52, 46}, body.hide).dye({2, 96, 50}, {46, 56, 60}, body.belly, .4);
    for (const double side : {-1., 1.}) {
        // The elbow is pushed outwards, down and forward from the leg's midpoint, so the leg bends
        // even when the foot is straight ahead.
        const Vec foot = side < 0 ? body.left : body.right, elbow = between({side * 40, 34, 20}, foot, .5) + Vec{side * 20, 22, 8};
        hide.chain({{{side * 42, 34, 20}, 27}, {elbow, 24}, {foot, 22}}, body.hide);
        for (const double x : {-13., 0., 13.}) sculpture.mass(finish::horn, 0).on(neck).ball(foot + Vec{x, -16. - (x == 0 ? 3 : 0), 14}, {6, 7, 5}, 0xfff0dc);
    }
    return hide;
}

}  // namespace art
