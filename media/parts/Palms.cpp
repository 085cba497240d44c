/*
 * Draws a palm as a tapering trunk, then seven fronds from its top and three fruits over their
 * roots. Each frond is one closed outline, toothed below and smooth above.
 */
#include "media/parts/Palms.h"

namespace art {

// A palm leaf: it arches from the crown, with narrow leaflets on both sides.
static void frond(Figure& p, Point crown, double angle, double length) {
    const Point tip = crown + dial(angle, length) + Point{0, length * .42}, rise = between(crown, tip, .5) - Point{0, length * .34};
    const Line spine = placesAlong({crown, rise, tip}, length / 9);
    Line edge{{crown, corner}};
    const double side = tip.x < crown.x ? -1 : 1;
    for (std::size_t i = 1; i < spine.size(); ++i) {
        // The reach is largest, .3 of the length, about 40% of the way out and shrinks towards the
        // tip. The .16 keeps the first leaflets from starting at nothing.
        const double t = double(i) / double(spine.size()), reach = length * .3 * std::sin(pi * std::min(1., .16 + t * .84));
        edge.push_back({spine[i] + Point{side * reach * .5, reach}, corner});
        edge.push_back({between(spine[i], spine[i] + Point{side * reach * .4, reach}, .3), corner});
    }
    edge.push_back({tip, corner});
    // Goes back along the upper side, a little above the spine. It stops at 1, since the crown
    // already opens the outline.
    for (std::size_t i = spine.size(); i-- > 1;) edge.push_back(spine[i] - Point{0, length * .03});
    p.add(matter::leaf, blob(edge), along(crown - Point{0, length * .3}, crown + Point{0, length * .5}, {0xd8f07a, 0x3a9a4a, 0x0c4a44}),
          drawn(curve(spine), {0xf4ffb0, .7}, length * .02));
}

void palm(Figure& p, Point foot, double high, double lean) {
    const Point top = foot + Point{lean, -high};
    const Line trunk{foot, foot + Point{lean * .2, -high * .5}, top};
    p.add(matter::wood, strand(trunk, high * .09, high * .05), along(foot - Point{high * .05, 0}, foot + Point{high * .05, 0}, {0xffc880, 0xa8683c, 0x4a2434}),
          drawn(rungs(trunk, high * .09, high * .05, 16), {0x3a1c24, .5}, high * .008));
    // The outer fronds come first, so that the nearly upright ones lie over their roots.
    for (const double angle : {-1.9, 1.9, -1.3, 1.3, -.7, .75, -.1}) frond(p, top, angle, high * .46);
    for (const double x : {-.05, .04, 0.}) p.add(matter::wax, disc(top + Point{x * high, high * (.05 + x * x)}, high * .028), 0xe8742c);
}

}  // namespace art
