#include "media/parts/Whirlwind.h"

#include "media/parts/Motion.h"

namespace art {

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
    for (int i = steps; i >= 0; i--) outline.push_back(edge(double(i) / steps, -1));
    const double left = funnel.top.x - funnel.halfWidth, right = funnel.top.x + funnel.halfWidth;
    const auto across = [&](double strength, Colour tone) {  // dense at both edges, clear between them
        return along({left, 0}, {right, 0}, {{0, alpha(tone, strength)}, {.34, alpha(tone, strength * .4)}, {.7, alpha(tone, strength * .5)}, {1, alpha(tone, strength)}});
    };
    figure.smudge(blob(outline), across(.5, body), funnel.halfWidth * .06);
    // Threads of air and dust that wind down around it: those behind it sag upwards, and are fainter.
    const int turns = int(funnel.height / funnel.halfWidth * 3) + 3;
    const auto thread = [&](double from, double bow, double thick) {
        std::vector<Node> above, below;
        for (int i = 0; i <= 8; i++) {
            const double x = i / 4. - 1, share = std::clamp(from + x * .03, 0., 1.), half = funnel.halfWidthAt(share) * 1.08;
            const Point at = funnel.middleAt(share) + Point{x * half, bow * half * .3 * std::sqrt(std::max(0., 1 - x * x))};
            const double swell = thick * half * (1.02 - x * x);
            above.push_back({at - Point{0, swell}, i == 0 || i == 8});
            below.push_back({at + Point{0, swell}, false});
        }
        above.insert(above.end(), below.rbegin(), below.rend());
        return blob(Line(above.begin(), above.end()));
    };
    for (const double bow : {-1., 1.})
        for (int i = 0; i <= turns; i++) {
            const double from = (i + std::fmod(funnel.phase, 1.)) / turns, strength = bow < 0 ? .4 : 1;
            figure.smudge(thread(from + .4 / turns, bow, .05), alpha(deep, .4 * strength), .8);
            figure.smudge(thread(from, bow, i % 3 ? .05 : .09), along({left, 0}, {right, 0}, {{0, alpha(light, .3 * strength)}, {.35, alpha(light, .95 * strength)}, {1, alpha(light, .15)}}), .6);
        }
}

}  // namespace art
