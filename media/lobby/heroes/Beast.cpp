#include "media/lobby/heroes/Beast.h"

namespace art {

void merryEye(Figure& p, const MerryEye& eye) {
    const double r = eye.size;
    const Shape ball = oval(eye.at, r * .88, r);
    if (eye.hooded >= 1) {
        p.mark(drawn(curve({eye.at + Point{-r, r * .3}, eye.at + Point{0, -r * .5}, eye.at + Point{r, r * .3}}), 0x1c0a18, r * .3));
        return;
    }
    const Point iris = eye.at + Point{eye.gaze.x, eye.gaze.y} * r + Point{0, r * .06};
    const double brow = eye.at.y - r + 2 * r * eye.hooded;
    p.add({.depth = .3, .ambient = .95, .diffuse = .2, .gloss = .2, .rim = 0, .shade = 0}, ball, down(eye.at.y - r, eye.at.y + r,
            {0xc8c0d8, 0xffffff, 0xffffff}), all({
        painted(disc(iris, r * .68), around(iris + Point{0, r * .3}, r * .9, {{0, mix(eye.iris, white, .5)}, {.5, eye.iris}, {1, eye.iris * .3}})),
        painted(disc(iris, r * .38), 0x0c0612), painted(oval(iris + Point{-r * .24, -r * .26}, r * .2, r * .24), white),
            painted(disc(iris + Point{r * .24, r * .28}, r * .1), {0xffffff, .85}),
        painted(facet({{eye.at.x - 2 * r, eye.at.y - 2 * r}, {eye.at.x + 2 * r, eye.at.y - 2 * r}, {eye.at.x + 2 * r, brow + eye.lean * r},
                       {eye.at.x - 2 * r, brow - eye.lean * r}}), eye.lid),
        drawn(curve({{eye.at.x - 2 * r, brow - eye.lean * r}, {eye.at.x + 2 * r, brow + eye.lean * r}}), 0x1c0a18, r * .17)}));
    p.mark(drawn(ball, {0x1c0a18, .85}, r * .1));
}

void laugh(Figure& p, const Laugh& mouth) {
    const Line fine = placesAlong(mouth.lip, 4);
    const Point from = fine.front(), to = fine.back();
    const double width = distance(from, to), side = angleOf(from, to) + pi / 2;
    const auto below = [&](double t, double share) {
        return polar(fine[std::min(fine.size() - 1, std::size_t(t * double(fine.size())))], side,
                     mouth.depth * share * std::sqrt(std::max(0., std::sin(pi * t))));
    };
    Line outline{{from, corner}};
    for (std::size_t i = 1; i + 1 < fine.size(); ++i) outline.push_back(fine[i]);
    outline.push_back({to, corner});
    for (double t = .92; t > .05; t -= .14) outline.push_back(below(t, 1));
    const Point middle = below(.5, .5);
    p.add({.depth = .3, .ambient = 1, .diffuse = .1, .gloss = 0, .rim = 0}, blob(outline), along(below(.5, 0), below(.5, 1), {0x2a0414, 0x8a1830}),
          [&](cairo_t* c) {
        painted(oval(polar(middle, side, mouth.depth * .42), width * .3, mouth.depth * .42, side - pi / 2),
                lit(middle, width * .4, {mix(mouth.tongue, white, .4), mouth.tongue, mouth.tongue * .6}))(c);
        Line edge = fine;
        for (double t = .98; t > 0; t -= .08) edge.push_back(below(t, mouth.teeth * 1.15));
        painted(blob(edge), 0xfffdf4)(c);
        if (mouth.fangs)
            for (const double t : {.2, .8}) painted(facet({below(t - .08, 0), below(t + .08, 0), below(t, mouth.teeth * 2.6)}), 0xfffdf4)(c);
    });
    p.mark(drawn(curve(fine), {0x2a0414, .8}, 2.4));
}

}  // namespace art
