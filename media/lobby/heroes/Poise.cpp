/*
 * Poses large people. Folded arms are drawn straight onto the figure, one after the other, with
 * places counted in the actor's own unit from the neck. The gown is modelled instead: it is added
 * to a sculpture, and its mass is returned so that the caller can go on with it.
 */
#include "media/lobby/heroes/Poise.h"

#include "media/lobby/heroes/Props.h"
#include "media/parts/Sleeves.h"

namespace art {

Bend hanging(const Actor& who, double side, Point wrist) {
    const auto at = [&](Point place) { return who.neck() + place * who.u(); };
    return {who.shoulder(side), at({side * 1.62 * who.build, 2.3}), at(wrist)};
}

void foldArms(Figure& p, const Actor& who, const FoldedArms& arms) {
    const double u = who.u();
    for (const double side : {-1., 1.}) {  // the right one lies on the other, its hand on the upper arm
        const bool above = side > 0;
        // The wrist crosses to the other side of the trunk: at a build of 1, the right one ends .5
        // left of the neck.
        const Bend bend = hanging(who, side, {side * -.5 * who.build, above ? 1.86 : 1.5});
        const double way = angleOf(bend.elbow, bend.wrist) + (above ? .12 : 0);
        dressedArm(p, {.bones = bend, .width = who.armWidth() * 1.08, .skin = who.face.skin, .grasp = above ? Grasp::open : Grasp::none,
                       .hand = {polar(bend.wrist, way, -u * .08), way, u * 1.6, who.face.skin, 1, .05, true}, .cloth = arms.cloth.body, .covered = arms.covered, .cuff = arms.cuff});
        if (arms.bracelet.a <= 0) continue;
        const Point from = between(bend.elbow, bend.wrist, .62), to = between(bend.elbow, bend.wrist, .95);
        Sculpture gold;
        gold.mass(gilded, 1).limb({from.x, from.y, 0}, u * .4, {to.x, to.y, 0}, u * .34, arms.bracelet);
        // Put at once, inside the loop, so that the second arm can cover the first one's bracelet.
        gold.put(p);
    }
}

Mass& bell(Sculpture& s, const Bell& gown) {
    const auto& [waist, girth, hem, silk, trim] = gown;
    // The gown stands on y = 0, so the waist's y must be negative.
    const double high = -waist.y;
    Mass& cloth = s.mass(finish::silk, 12).turnery(blob({{0, -high, corner}, {girth, -high, corner}, {lerp(girth, hem, .62), -high * .66}, {hem * .86, -high * .3}, {hem * .9, 0, corner}, {0, 0, corner}}),
                                                   {waist.x, 0, 0}, silk);
    constexpr int pleats = 15;
    for (int i = 0; i < pleats; i++) {
        const double way = (i + .3) * 2 * pi / pleats;
        const auto at = [&](double out, double y) { return Vec{waist.x + std::sin(way) * out, -high * y, std::cos(way) * out}; };
        // Each pleat thickens on its way down. Its last ball has its centre as high as its radius,
        // so it just touches the ground.
        cloth.blend(7).chain({{at(girth * .92, .97), 4}, {at(lerp(girth, hem, .6), .66), 9}, {at(hem * .88, .3), 13}, {at(hem * .92, .09), high * .09}}, silk);
    }
    return cloth.dye({waist.x, 0, 0}, {hem * 1.5, high * .09, hem * 1.5}, trim, .1);
}

}  // namespace art
