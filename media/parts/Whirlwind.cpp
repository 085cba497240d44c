#include "media/parts/Whirlwind.h"

#include "media/parts/Motion.h"

namespace art {

Point Funnel::middleAt(double share) const { return top + Point{halfWidth * .3 * share * swing(phase + share), height * share}; }

void whirlwind(Figure& figure, const Funnel& funnel) {
    const Hue& hue = funnel.hue;
    const int rings = int(funnel.height / funnel.halfWidth * 3) + 2;
    const double thick = funnel.height / rings;
    for (int i = rings; i >= 0; i--) {
        const double share = double(i) / rings, half = funnel.halfWidthAt(share), high = std::min(half, thick * .72 + half * .1);
        const Point at = funnel.middleAt(share);
        const double streak = at.x + half * .5 * swing(funnel.phase + i * .37);
        figure.add(matter::cloth, oval(at, half, high, .07 * swing(i * .3 + funnel.phase)),
                   along({at.x - half, 0}, {at.x + half, 0}, {{0, hue.body}, {.3, hue.light}, {.7, hue.body}, {1, hue.deep}}),
                   painted(leaf({streak - half * .5, at.y + high * .45}, {streak + half * .5, at.y + high * .45}, high * .12, high * .2), {0xffffff, .85}));
    }
    figure.mark(oval(funnel.top, funnel.halfWidth * .72, thick * .42), around(funnel.top, funnel.halfWidth * .72, {{0, hue.deep * .7}, {1, hue.body}}));
}

}  // namespace art
