/*
 * Dresses an actor in silk, measured in the actor's own unit `u`. Gown and veil are outlines with
 * folds painted on, while sleevedArm passes the clothing on to drawArm.
 */
#include "media/parts/Garments.h"

#include "media/parts/Cloth.h"
#include "media/parts/Strides.h"

namespace art {

void gown(Figure& figure, const Actor& who, const Hue& silk, Colour trim, double hem) {
    const double u = who.u();
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(who.neck() + Point{x, y} * u, sharp); };
    neck(figure, who.face, who.at(0, .15).y, u * .74);
    // The extra points are the skirt, down the right side and up the left. With `hem` 3 it is 2.16
    // to each side at 6 units below the neck and 3 at 12.8.
    figure.add(matter::silk, who.covering({{-.6, 0, corner}, {0, .18}, {.6, 0, corner}, {1, .1}}, 1, 1.04,
                                          {at(hem * .72, 6), at(hem, 12.8, true), at(-hem, 12.8, true), at(-hem * .72, 6)}),
               across(who.at(-1.3, 0), at(1.8, 7), silk),
               all({folds(who.at(0, .7), 1, u * 11, 11, alpha(silk.deep * .6, .4), alpha(mix(silk.light, white, .5), .4)),
                    drawn(curve({who.at(-.62, 0), who.at(0, .18), who.at(.62, 0)}), trim, u * .28)}));
    figure.add(matter::cast(metal::gold), wire({who.at(-.97, .68), who.at(0, .74), who.at(.97, .68)}, u * .28));
}

void veil(Figure& figure, const Actor& who, const Hue& silk, double length, double wind) {
    // Mirrors the veil so that it falls behind the head, away from where the face turns.
    const double back = who.face.turn > 0 ? -1 : 1;
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(who.neck() + Point{x * back, y} * who.u(), sharp); };
    // `wind` moves just the outer edge from half the length down, so the top stays on the head.
    figure.add(matter::silk, blob({at(-.9, -2.7), at(0, -3.3), at(1, -2.7), at(1.35, -1), at(1.9, .8), at(2.5 + wind, length * .5), at(2.9 + wind, length, true),
                                   at(2, length - .4), at(1.2, length + .1, true), at(.9, length * .5), at(.2, .6), at(-.8, -1)}),
               along(at(-1, -3), at(2.4, 5), {{0, silk.light}, {.5, silk.body}, {1, silk.deep}}),
               folds(at(.1, -3.6), .7, who.u() * (length + 4), 9, alpha(silk.deep * .7, .4), alpha(mix(silk.light, white, .5), .45)));
}

// Works on its own copy of `pose` and returns the grip of the arm as drawn, so a held thing can be
// placed there.
Point sleevedArm(Figure& figure, const Actor& who, ArmPose pose, const Sleeves& sleeves) {
    pose.sleeve = sleeves.covered;
    pose.cloth = sleeves.cloth;
    pose.cuff = sleeves.cuff;
    pose.flare = sleeves.flare;
    drawArm(figure, who, pose);
    return gripOf(who, pose);
}

}  // namespace art
