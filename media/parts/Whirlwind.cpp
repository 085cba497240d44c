/*
 * Paints a funnel as one closed outline, with bands of air as its details and an oval mouth added
 * last over its upper edge. Outline and bands take their middle from Funnel::middleAt and their
 * breadth from halfWidthAt, so a new phase bends them together. Nothing is kept between calls: the
 * phase alone decides the moment that is drawn.
 */
#include "media/parts/Whirlwind.h"

#include "media/parts/Motion.h"

namespace art {

// The sideways offset is multiplied by the share, so the top ring stays at `top` and the sway
// grows towards the foot.
Point Funnel::middleAt(double share) const { return top + Point{halfWidth * .3 * share * swing(phase + share), height * share}; }

void whirlwind(Figure& figure, const Funnel& funnel) {
    const auto& [light, body, deep] = funnel.hue;
    const auto edge = [&](double share, double side) {
        const double frayed = 1 + .05 * std::sin(share * 34 + fullTurn * funnel.phase + side);
        return funnel.middleAt(share) + Point{side * funnel.halfWidthAt(share) * frayed, 0};
    };
    Line outline;
    constexpr int steps = 26;
    for (int i = 0; i <= steps; i++) outline.push_back(edge(double(i) / steps, 1));
    // Runs back up the other side, so that the points form one loop that doesn't cross itself.
    for (int i = steps; i >= 0; i--) outline.push_back(edge(double(i) / steps, -1));
    // Streams of air that wind down around the funnel: bright where they face the light.
    const double left = funnel.top.x - funnel.halfWidth, right = funnel.top.x + funnel.halfWidth;
    // A height of 200 with a half width of 100 gives int(3.8) + 2 = 5 turns. The half width must
    // not be 0.
    const int turns = int(funnel.height / funnel.halfWidth * 1.9) + 2;
    const auto stream = [&](double from, double thick) {
        std::vector<LinePoint> above, below;
        for (int i = 0; i <= 8; i++) {
            // The right end lies .07 of the height lower than the left, which makes the band wind.
            // The clamp keeps 1 - share from going negative, where std::pow would give NaN.
            const double across = i / 4. - 1, share = std::clamp(from + across * .035, 0., 1.), half = funnel.halfWidthAt(share) * 1.06;
            const double sag = half * .3 * std::sqrt(std::max(0., 1 - across * across)), swell = thick * half * (1.05 - across * across);
            const Point at = funnel.middleAt(share) + Point{across * half, sag};
            above.push_back({at - Point{0, swell}, i == 0 || i == 8});
            below.push_back({at + Point{0, swell}, false});
        }
        Line band(above.begin(), above.end());
        band.insert(band.end(), below.rbegin(), below.rend());
        return blob(band);
    };
    figure.add(matter::silk, blob(outline), along({left, 0}, {right, 0}, {{0, body}, {.34, light}, {.7, body}, {1, deep}}), [&](cairo_t* c) {
        for (int i = 0; i <= turns; i++) {
            // With 5 turns and a phase of .5 the first band starts at .1. At phase 1 the fraction
            // is 0 again, so the cycle closes.
            const double from = (i + std::fmod(funnel.phase, 1.)) / turns;
            painted(stream(from + .35 / turns, .13), alpha(deep, .5))(c);
            painted(stream(from, .12), along({left, 0}, {right, 0}, {{0, {0xffffff, .35}}, {.4, {0xffffff, .95}}, {1, {0xffffff, .1}}}))(c);
        }
    });
    const double mouth = funnel.halfWidth;
    figure.add(matter::silk, oval(funnel.top, mouth * 1.08, mouth * .27), along({left, 0}, {right, 0}, {{0, light}, {.5, body}, {1, deep}}),
               all({painted(oval(funnel.top + Point{0, 2}, mouth * .86, mouth * .17),
                            around(funnel.top, mouth * .86, {{0, deep * .6}, {1, mix(deep, body, .6)}})),
                    drawn(oval(funnel.top + Point{mouth * .06 * swing(funnel.phase), 3}, mouth * .6, mouth * .1), {0xffffff, .5}, 2)}));
}

}  // namespace art
