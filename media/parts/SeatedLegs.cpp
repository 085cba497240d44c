/*
 * Draws a pair of legs, seated or standing, and hands the joints of each leg to `boot` right after
 * that leg is drawn, so a boot covers its own leg and the second leg goes over both. `boot` is
 * called without a check, so it must hold a function: an empty std::function throws.
 */
#include "media/parts/SeatedLegs.h"

namespace art {

// Goes from the far end inwards: shoe, shin, then thigh, so that each part overlaps the one
// before. With a `width` of 1 the shin narrows from .74 to .46 of `u`.
static Joints seatedLeg(Figure& figure, const Actor& who, const SeatedLeg& leg, const Hue& cloth, const Hue& leather) {
    const double u = who.u(), thick = leg.width * u;
    const Point hip = who.at(leg.side * .46, 1), knee = who.neck() + leg.knee * u, ankle = who.neck() + leg.ankle * u;
    shoe(figure, ankle, leg.toes, u * 1.75, leather);
    figure.add(matter::cloth, strand({knee, between(knee, ankle, .35), ankle}, thick * .74, thick * .46),
               along(knee, ankle, {{0, cloth.deep}, {1, cloth.body}}));
    // The thigh's underside lies flat.
    figure.add(matter::cloth, together({disc(hip, thick * .56), strand({hip, between(hip, knee, .5) + Point{0, thick * .06}, knee}, thick * 1.12, thick * .92),
                                        disc(knee, thick * .46)}),
               across(knee - Point{0, thick * .5}, knee + Point{0, thick * .5}, cloth),
               dab(knee - Point{thick * .08, thick * .16}, thick * .26, thick * .2, alpha(cloth.light, .6)));
    return {hip, knee, ankle};
}

void bootedLegs(Figure& figure, const Actor& who, const BootedLegs& legs) {
    if (legs.seated) {
        for (const SeatedLeg& leg : legs.sitting) legs.boot(seatedLeg(figure, who, leg, legs.cloth, legs.leather));
        return;
    }
    for (const Stride& leg : legs.standing) {
        stride(figure, who, leg, legs.cloth, legs.leather);
        legs.boot(jointsOf(who, leg));
    }
}

}  // namespace art
