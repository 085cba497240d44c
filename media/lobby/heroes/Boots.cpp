/*
 * Draws the whole leg first and then the boot over it, from the joints that bones finds for the
 * same stride.
 */
#include "media/lobby/heroes/Boots.h"

namespace art {

void bootedLeg(Figure& p, const Actor& who, const Stride& of, const Hue& cloth, const Hue& leather) {
    stride(p, who, of, cloth, leather);
    const auto& [hip, knee, ankle] = bones(who, of);
    const double u = who.u(), shin = angleOf(knee, ankle);
    // The boot starts .7 u below the knee, so that the knee itself stays in cloth.
    const Point top = polar(knee, shin, u * .7), across = polar({0, 0}, shin + pi / 2, u * .72);
    p.add(matter::wax, together({strand({top, between(top, ankle, .5), polar(ankle, shin, u * .2)}, u * 1.4, u * .98), disc(ankle, u * .46)}),
          art::across(top - Point{u, u * .4}, top + Point{u, u * .6}, leather));
    p.add(matter::wax, strand({top + across, polar(top, shin, u * .2), top - across}, u * .46, u * .46), mix(leather.body, leather.light, .6));
}

}  // namespace art
