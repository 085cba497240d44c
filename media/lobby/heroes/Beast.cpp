/*
 * Builds eyes, mouths, wings, paws, wool and notes on a figure, in the units the caller has set.
 * The larger parts are laid from back to front, and nothing is kept between calls. Sizes are
 * mostly shares of one measure, such as half the eye's height or the length of the wing's bone, so
 * a part keeps its proportions at any scale. Unlike the rest, posed has no shape of its own and
 * changes the units around a drawing function.
 */
#include "media/lobby/heroes/Beast.h"

#include "media/parts/Wings.h"

namespace art {

void merryEye(Figure& p, const MerryEye& eye) {
    const double r = eye.size;
    const Shape ball = oval(eye.at, r * .88, r);
    if (eye.hooded >= 1) {
        p.mark(drawn(curve({eye.at + Point{-r, r * .3}, eye.at + Point{0, -r * .5}, eye.at + Point{r, r * .3}}), 0x1c0a18, r * .3));
        return;
    }
    const Point iris = eye.at + Point{eye.gaze.x, eye.gaze.y} * r + Point{0, r * .06};
    // The height of the lid's edge: the top of the eye at hooded 0, its middle at .5. Size 16 and
    // hooded .06 put it 1.92 below the top.
    const double brow = eye.at.y - r + 2 * r * eye.hooded;
    // The lid is painted after iris, pupil and highlights, so that it covers them. It is 4 r wide
    // against the eye's 1.76 r, so that even a leaning edge shows no end.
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
    // The lip must hold points and run from left to right. Run the other way, side would point up
    // and the mouth would open above the lip.
    const Line fine = placesAlong(mouth.lip, 4);
    const Point from = fine.front(), to = fine.back();
    const double width = distance(from, to), side = angleOf(from, to) + pi / 2;
    // Steps down from the lip by a share of the depth. The root of the sine makes the step 0 at
    // the corners and full in the middle, with a steep start: .56 at t = .1. The min keeps t = 1
    // within the line, and the max keeps a negative sine out of the root.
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

void raisedWing(Figure& p, const RaisedWing& of) {
    const double bone = distance(of.wrist, of.root), angle = angleOf(of.wrist, of.root);
    for (std::size_t row = 0; row < of.rows.size(); ++row)
        for (int i = 14 - int(row); i >= 0; --i) {
            // Each further row loses a quarter of the full length, so a fifth would have none
            // left: rows must hold at most four colours.
            const double t = i / 14., reach = of.length * (1 - .24 * t) * (1 - .25 * double(row));
            // The quills up to t = .3, five of them in the first row, spring from the wrist
            // itself. The others spread along the arm to the root.
            const Point quill = between(of.wrist, of.root, smooth(.3, 1, t));
            feather(p, {quill, quill + dial(lerp(of.from, of.to, t), reach), of.length * .08 - double(row), of.rows[row] * .5,
                        mix(of.rows[row], white, i % 2 * .16), -5});
        }
    const auto at = [&](double along, double aside) { return LinePoint(polar(polar(of.wrist, angle, along * bone), angle - pi / 2, aside * bone)); };
    const auto [left, right] = std::minmax(of.wrist.x, of.root.x);
    const auto [top, bottom] = std::minmax(of.wrist.y, of.root.y);
    p.add(matter::feather, blob({at(-.14, .02), at(.04, .14), at(.5, .2), at(.94, .22), at(1.2, .12), at(1.24, -.1), at(1, -.22), at(.6, -.2), at(.1, -.13)}),
          across({left - 20, top}, {right + 20, bottom}, of.arm),
          plumage({left - 40, top - 30}, {right + 40, bottom + 30}, 11, 10, [=, &of](Point spot) { return mix(of.arm.light, of.arm.body, smooth(top - 10, bottom + 10, spot.y)); }));
}

void laidPaw(Figure& p, Point palm, double size, double angle, const Hue& coat) {
    std::vector<Shape> toes;
    for (const double off : {-.56, 0., .56}) toes.push_back(disc(polar(palm, angle + off, size * .94), size * .37));
    Clay(p).mass(oval(palm, size, size * .8, angle), .85).mass(together(std::move(toes)), .9).finish(matter::fur, filled(lit(palm, size * 1.22, coat)));
}

void fleece(Figure& p, Point middle, double across, double high, double curl, const Hue& wool) {
    p.add(matter::fur, oval(middle, across, high), wool.body);
    for (int i = 0; i < 26; ++i) {
        // 14 curls lie on the rim, 8 at .6 and 4 at .2 of the way out, the inner ones on top.
        // Those on the rim make the wool larger than its oval by the radius of a curl.
        const double out = i < 14 ? 1 : i < 22 ? .6 : .2, angle = i * 2 * pi / (i < 14 ? 14 : i < 22 ? 8 : 4);
        const Point at = middle + Point{std::cos(angle) * across * out, std::sin(angle) * high * out};
        p.add(matter::fur, disc(at, curl), lit(at, curl * 1.3, wool));
    }
}

void musicNote(Figure& p, Point at, double lean, double zoom) {
    const Shape made = together({oval({-6, 12}, 9, 6.6, -.3), plate(0, -22, 4, 34), blob("2,-22 | 16,-12 15,2 | 12,-6 2,-10 |")});
    p.add(matter::cast(metal::gold), moved(turned(scaled(made, {0, 0}, zoom, zoom), {0, 0}, lean), at));
}

void posed(Figure& p, const std::function<void(Figure&)>& part, Point pivot, Point to, double lean, double zoom) {
    cairo_matrix_t upright;
    cairo_get_matrix(p.canvas, &upright);
    // For a point the calls work in reverse order: the pivot goes to the origin, is zoomed and
    // turned there and then moved to its new place. Starting from the current matrix lets posed
    // parts be nested.
    cairo_matrix_t leaning = upright;
    cairo_matrix_translate(&leaning, to.x, to.y);
    cairo_matrix_rotate(&leaning, lean);
    cairo_matrix_scale(&leaning, zoom, zoom);
    cairo_matrix_translate(&leaning, -pivot.x, -pivot.y);
    p.canvas.useUnits(leaning);
    part(p);
    // Without this, whatever is drawn next would lean too.
    p.canvas.useUnits(upright);
}

}  // namespace art
