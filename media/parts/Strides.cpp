#include "media/parts/Strides.h"

namespace art {

Bend bones(const Actor& who, const Stride& stride) {
    const Point hip = who.at(stride.side * .46, 1), wanted = who.neck() + stride.ankle * who.u();
    const double bone = who.u() * 4.1, way = std::min(distance(hip, wanted), bone * 1.98), angle = angleOf(hip, wanted);
    const double out = std::sqrt(bone * bone - way * way / 4), bow = stride.bow != 0 ? stride.bow : stride.side;
    const Point middle = polar(hip, angle, way / 2), bends[] = {polar(middle, angle - pi / 2, out), polar(middle, angle + pi / 2, out)};
    return {hip, bow * bends[0].x > bow * bends[1].x ? bends[0] : bends[1], polar(hip, angle, way)};
}

void stride(Figure& figure, const Actor& who, const Stride& stride, const Hue& cloth, const Hue& leather) {
    const Bend joints = bones(who, stride);
    shoe(figure, joints.wrist, stride.toes, who.u() * 1.75, leather);
    leg(figure, joints, stride.width * who.u(), matter::cloth, cloth.body);
}

Point gripOf(const Actor& who, const Reach& reach) {
    const Hand hand = handOf(who, reach);
    return polar(hand.wrist, hand.angle, hand.length * .5);
}

}  // namespace art
