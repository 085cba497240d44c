/*
 * Models a trunk and two raised arms around a neck joint, and returns the trunk so that more can
 * be added.
 */
#include "media/parts/BeastBody.h"

namespace art {

Mass& beastBody(Sculpture& sculpture, const BeastBody& body) {
    const double w = body.stout;
    Mass& trunk = sculpture.mass(body.fur, 20).on(Joint(body.neck + Vec{0, 72, 0}, {.turn = body.turn}));
    trunk.ball({0, -62, 6}, {32 * w, 34, 26}, body.coat).ball({0, 60, 0}, {48 * w, 62, 42 * w}, body.coat)
        .ball({0, -24, 0}, {36 * w, 46, 30 * w}, body.coat);
    if (body.marks) trunk.pattern(body.marks);
    trunk.dye({0, 10, 34 * w}, {28 * w, 84, 26}, body.belly, .25);
    // The arms hang on an unturned joint, so the trunk's turn leaves the paws where they were set.
    const Joint neck(body.neck);
    for (const double side : {-1., 1.}) {
        const Vec to = side < 0 ? body.left : body.right, from{side * 27 * w, 28, 4};
        // The elbow hangs below the lower of shoulder and paw. By default the left one goes from y
        // 28 to -16, so its elbow lies at 28 + 6 = 34.
        const Vec elbow{between(from, to, .62).x + side * 14, std::max(from.y, to.y) + body.droop, between(from, to, .5).z};
        paw(sculpture, neck, {.from = from, .elbow = elbow, .to = to, .width = 25, .coat = body.coat, .foot = body.foot, .way = side < 0 ? body.leftWay : body.rightWay, .claws = body.claws}, body.fur);
    }
    return trunk;
}

}  // namespace art
