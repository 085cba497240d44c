/*
 * Dresses an actor who is seen from head to foot, in a long coat or in dungarees over a checked
 * shirt. Shoes or legs and the neck are added first, so that hem and collar cover their ends. The
 * garment then takes its upper outline from the actor, and its details are drawn on it. Lengths
 * follow the actor's unit, so the clothes scale with him.
 */
#include "media/parts/Menswear.h"

#include "media/parts/Cloth.h"
#include "media/parts/Strides.h"

namespace art {

void longCoat(Figure& figure, const Actor& who, const Hue& cloth, Colour trim, double hem) {
    const double u = who.u();
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(who.neck() + Point{x, y} * u, sharp); };
    // The angles .3 and 2.8 point the shoes outwards to the right and to the left, 2.8 being a
    // little short of half a turn.
    for (const double side : {-1., 1.}) shoe(figure, at(side * 1.1, 12.2), side > 0 ? .3 : 2.8, u * 1.7, {0x686880, 0x282838, 0x101018});
    neck(figure, who.face, who.at(0, .1).y, u);
    // The points carry the outline down the right side, along the hem and up the left. With hem
    // 2.6 the coat is 1.98 to each side at 6 and 2.6 at 12.
    figure.add(matter::silk, who.covering(toTheThroat, 1, 1.05, {at(hem * .76, 6), at(hem, 12, true), at(-hem, 12, true), at(-hem * .76, 6)}),
               across(who.at(-1.3, 0), at(1.8, 7), cloth),
               all({folds(who.at(0, .8), 1, u * 11, 9, alpha(cloth.deep, .4), alpha(cloth.light, .4)),
                    drawn(curve({at(hem, 11.9), at(-hem, 11.9)}), trim, u * .4),
                    drawn(together({curve({who.at(-.5, -.08), who.at(0, .26)}), curve({who.at(.5, -.08), who.at(0, .26), who.at(-.7, .76)})}), trim, u * .34)}));
}

void dungarees(Figure& figure, const Actor& who, const Hue& shirt, Colour checks, const Hue& denim, const Line& ankles) {
    const double u = who.u();
    // The comparison serves as an index: the left leg takes the first ankle and the right leg the
    // second, so the line must have at least two points.
    for (const double side : {-1., 1.}) stride(figure, who, {.side = side, .ankle = ankles[side > 0], .toes = side > 0 ? .3 : 2.8, .width = 2},
                                               denim, {0xb07848, 0x6c3c1c, 0x301808});
    neck(figure, who.face, who.at(0, .1).y, u);
    const Point middle = who.at(0, .5);
    figure.add(matter::cloth, who.covering(toTheThroat), across(who.at(-1.2, 0), who.at(1.2, 1), shirt), [&](cairo_t* c) {
        // The checks are 11 lines each way, from -4 to 3.5 in steps of .75 around the middle of
        // the chest. They turn with neither the body nor the sleeves.
        for (double offset = -4; offset <= 4; offset += .75)
            drawn(together({curve({middle + Point{offset, -4} * u, middle + Point{offset, 4} * u}), curve({middle + Point{-4, offset} * u, middle + Point{4, offset} * u})}),
                  alpha(checks, .45), u * .28)(c);
    });
    const auto on = [&](double x, double y) { return LinePoint(who.at(x, y), true); };
    // Points made by on are sharp corners; the two bare ones at 1.1 are smooth and round the lower
    // edge.
    figure.add(matter::cloth, blob({on(-.5, .4), on(.5, .4), on(.62, .68), on(1.07, .74), on(1.05, 1.04), {who.at(.5, 1.1)}, on(0, 1.16), {who.at(-.5, 1.1)},
                                    on(-1.05, 1.04), on(-1.07, .74), on(-.62, .68)}),
               across(who.at(-1.6, .2), who.at(1.8, 1.7), denim),
               drawn(facet({who.at(-.3, .5), who.at(.3, .5), who.at(.26, .68), who.at(-.26, .68)}), alpha(denim.light, .9), u * .09));
    // Straps come after the bib so that they overlap its top, and the buttons cover the straps'
    // ends.
    for (const double side : {-1., 1.}) {
        figure.add(matter::cloth, wire({who.at(side * .62, -.01), who.at(side * .52, .2), who.at(side * .42, .45)}, u * .34), denim.body);
        figure.add(matter::cast(metal::brass), disc(who.at(side * .42, .45), u * .17));
    }
}

}  // namespace art
