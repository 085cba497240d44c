/*
 * Makes feathers in two ways: `plumage` draws their edges as a pattern on a mass, while `pinions`
 * fans out flat ellipsoids as a spread wing and then adds a limb along its upper edge. Each takes
 * its proportions from one size or length, so the feathers scale as a whole.
 */
#include "media/parts/Plumes.h"

namespace art {

void plumage(Mass& bird, double size, Colour edge, std::function<bool(Vec)> covers) {
    bird.pattern([=](Vec at, Colour before) {
        if (covers && !covers(at)) return before;
        // Odd rows shift by half a feather, like roof tiles. `abs` keeps this true for negative
        // heights, where `fmod(-1, 2)` is -1 and would pass for an even row.
        const double row = std::floor(at.y / (size * .7)), x = at.x / size + (std::fmod(std::abs(row), 2) < .5 ? 0 : .5);
        const double aside = (x - std::floor(x) - .5) * 2, low = at.y / (size * .7) - row;
        const double rim = low - (1 - aside * aside * .9);  // 0 on the round edge of a feather
        return mix(before, edge, std::clamp(.55 - std::abs(rim) * 2.4, 0., .55));
    });
}

void pinions(Sculpture& sculpture, const Joint& joint, const Pinions& wing) {
    for (std::size_t row = 0; row < wing.rows.size(); row++) {
        const double share = 1 - .27 * double(row), long_ = wing.length * share;
        Mass& feathers = sculpture.mass(wing.plumes, wing.length * .012).on(joint);
        for (int i = 0; i < wing.count; i++) {
            // `count` must be at least 2, since `count - 1` divides here.
            const double t = double(i) / (wing.count - 1), angle = wing.from + (wing.to - wing.from) * t;
            const double reach = long_ * (.66 + .34 * t), width = wing.length * (.098 + .012 * double(row));
            const Vec way{wing.side * std::cos(angle), -std::sin(angle), 0};
            const Vec middle = wing.shoulder + way * (reach * .54) + Vec{0, 0, double(row) * wing.length * .045 + t * wing.length * .03};
            // The ellipsoid is long in y, so it turns by what `angle` lacks to pi / 2.
            feathers.ball(middle, {width, reach * .5, wing.length * .035}, wing.rows[row], wing.side * (pi / 2 - angle));
        }
    }
    Mass& arm = sculpture.mass(wing.plumes, wing.length * .08).on(joint);
    const Vec up{wing.side * std::cos(wing.to), -std::sin(wing.to), 0};
    arm.limb(wing.shoulder + Vec{0, 0, wing.length * .1}, wing.length * .16, wing.shoulder + up * (wing.length * .42) + Vec{0, 0, wing.length * .12},
             wing.length * .07, wing.rows.back());
}

}  // namespace art
