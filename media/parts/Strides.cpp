/*
 * Computes where knees and gripping hands go, and paints a clothed leg with its shoe from those
 * joints.
 */
#include "media/parts/Strides.h"

namespace art {

Joints jointsOf(const Actor& who, const Stride& stride) {
    const Point hip = who.at(stride.side * .46, 1), wanted = who.neck() + stride.ankle * who.u();
    // Thigh and shin are equally long. A wanted ankle that is too far away is pulled in to 1.98
    // bones, which keeps the root below positive and the knee bent by at least .14 of a bone.
    const double bone = who.u() * 4.1, reach = std::min(distance(hip, wanted), bone * 1.98), angle = angleOf(hip, wanted);
    const double out = std::sqrt(bone * bone - reach * reach / 4), bow = stride.bow != 0 ? stride.bow : stride.side;
    const Point middle = polar(hip, angle, reach / 2), bends[] = {polar(middle, angle - pi / 2, out), polar(middle, angle + pi / 2, out)};
    // Both bends fit the two bones. Multiplying by `bow` picks the one further right for 1 and
    // further left for -1. The ankle returned is the one in reach, not always the wanted one.
    return {hip, bow * bends[0].x > bow * bends[1].x ? bends[0] : bends[1], polar(hip, angle, reach)};
}

void stride(Figure& figure, const Actor& who, const Stride& stride, const Hue& cloth, const Hue& leather) {
    const auto& [hip, knee, ankle] = jointsOf(who, stride);
    const double u = who.u(), thick = stride.width * u;
    const double shin = angleOf(knee, ankle);
    // The calf bulges on the side away from the toes: toes to the right put it on the left of a
    // shin that points down.
    const Point calf = polar(polar(knee, shin, u * 1.3), shin + pi / 2 * (std::cos(stride.toes) > 0 ? 1 : -1), u * .12);
    figure.add(matter::cloth, together({leg(hip, knee, ankle, thick), oval(calf, u * 1.2, thick * .36, shin)}),
               along(hip, knee, {{0, mix(cloth.body, cloth.deep, .2)}, {1, mix(cloth.body, cloth.light, .4)}}),
               all({dab(polar(knee, shin + pi, u * .5), thick * .4, thick * .1, alpha(cloth.deep, .6), shin + pi / 2),
                    dab(polar(knee, shin, u * .55), thick * .4, thick * .08, alpha(cloth.deep, .6), shin + pi / 2)}));
    shoe(figure, ankle, stride.toes, u * 1.75, leather);
}

Point gripOf(const Actor& who, const ArmPose& pose) {
    const Hand hand = handOf(who, pose);
    return polar(hand.wrist, hand.angle, hand.length * .45);
}

}  // namespace art
