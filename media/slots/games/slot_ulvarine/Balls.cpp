#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/sculpt/Sculpture.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"

#include <algorithm>

namespace art::slot_ulvarine {

// Twelve patches and twenty panels; a patch faces the player.
static std::vector<Vec> patchesOfBall() {
    std::vector<Vec> patches{{0, 0, 1}, {0, 0, -1}};
    for (int i = 0; i < 5; i++)
        for (const double side : {-1., 1.}) {
            const Point way = dial((i + (side < 0 ? .5 : 0)) * fullTurn / 5, .8944);
            patches.push_back({way.x, way.y, side * .4472});
        }
    return patches;
}

void football(Figure& figure, Point centre, double radius, Colour leather, Colour patches, double turn) {
    const bool gold = leather.b < .5;
    Sculpture ball;
    ball.mass(gold ? finish::metal : finish::lacquer).on(Joint({centre.x, centre.y, 0}, {.turn = .16, .nod = .2}).at({}, {.tilt = turn})).ball({}, radius, gold ? leather * .92 : leather)
        .pattern([=, all = patchesOfBall()](Vec at, Colour before) {
            const Vec way = unit(at);
            std::vector<Vec> near = all;
            std::partial_sort(near.begin(), near.begin() + 4, near.end(), [way](Vec one, Vec other) { return dot(one, way) > dot(other, way); });
            const double inside = dot(way, near[0]) * .974 - dot(way, unit(near[0] + near[1] + near[2]));  // of a patch, above 0
            if (inside > .008) return patches;
            return inside > -.008 || dot(way, near[2] - near[3]) < .03 ? mix(leather * .4, patches, .4) : before;
        });
    ball.put(figure);
}

void goldenBallAlone(Figure& figure, double phase) {
    football(figure, {75, 62}, 52, 0xffd838, 0xb05c08, .2 + phase * fullTurn / 5);
    figure.shine({56, 40}, 36, {0xfffbe0, .45 + .3 * pulse(phase, 2)});
    figure.mark(star({110, 26}, 4, 13 + 5 * pulse(phase, 2), 2.4), white);
}

void goldenBall(Figure& figure, double phase) {
    goldenBallAlone(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x3c1c04, .95});
    figure.halo({75, 62}, 64, {{0, {0xfff0a0, .9}}, {.8, {0xffe070, .7}}, {1, {0xffd040, 0}}});
}

void matchBall(Figure& figure, double) {
    football(figure, {75, 66}, 62, white, 0x1c2038, .3);
    figure.outline({0x0c1024, .95});
}

}  // namespace art::slot_ulvarine
