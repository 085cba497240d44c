/*
 * Paints ground in perspective as light and shade over the colours already present. `footing`
 * turns a pixel into a place on the ground, a relief function gives that place a brightness, and
 * `cover` paints it through a layer. Turf then adds single blades, row by row. Each drawing keeps
 * its own copy of the Ground, so it can run after the caller's has gone.
 */
#include "media/parts/Ground.h"

#include "media/paint/Noise.h"

namespace art {

// Where a point of the picture lies on the ground: x across, y away from the viewer. `near` is 0 at the horizon and 1
// at the viewer.
struct Footing {
    Point at;
    double near;
};

static Footing footing(const Ground& g, double middle, double x, double y) {
    // The .06 keeps the distance finite at the horizon: `far` is about 16.7 there and .94 at the
    // viewer. `bottom` must differ from `horizon`, since their difference divides.
    const double near = std::clamp((y - g.horizon) / (g.bottom - g.horizon), 0., 1.), far = 1 / (near + .06);
    // Dividing by `size` makes the pattern larger: at size 2 a stone's width covers twice as many
    // pixels.
    return {Point{(x - middle) * far / 40, far * 9} * (1 / g.size), near};
}

// Draws light and shade where `relief` isn't 0. The ground is flat at 0.
static void cover(cairo_t* c, const Ground& g, const std::function<double(const Footing&, double x, double y)>& relief) {
    const Area whole = extentOf(c);
    Layer coat(c, {whole.x, g.horizon, whole.w, std::min(g.bottom, whole.y + whole.h) - g.horizon});
    perPixel(coat, [&](double x, double y) {
        const Footing foot = footing(g, whole.middle().x, x, y);
        // The relief fades out at the horizon, where it would be too fine to see.
        const double value = relief(foot, x, y) * smooth(0, .16, foot.near);
        const Colour& tone = value > 0 ? g.light : g.shade;
        // The sign chose the colour, and the amount becomes opacity: -.4 with a shade of alpha .5
        // gives .2. The cap of .85 lets the ground beneath show through.
        return alpha(tone, tone.a * std::min(.85, std::abs(value)));
    });
    coat.put(c);
}

Drawing turf(const Ground& g) {
    return [=](cairo_t* c) {
        const Area whole = extentOf(c);
        // Taking away .5 puts the patches on both sides of 0, so that they give shade as well as
        // light.
        const auto patch = [&](const Point& at) { return fractalNoise(at.x * .35, at.y * .22, 4, g.seed) - .5; };
        cover(c, g, [&](const Footing& foot, double, double) { return 1.5 * patch(foot.at); });
        // A new generator for each drawing, from the same seed, repeats the same blades whenever
        // the turf is redrawn.
        SeededRandom random(g.seed);
        // Rows go from far to near, so nearer blades cover those behind. The step is added at the
        // end, since it depends on the row's blade length. Rows run past the bottom so that tips
        // still fill the edge.
        for (double y = g.horizon + 6; y < g.bottom + 10;) {
            const Footing row = footing(g, whole.middle().x, 0, y);
            const double blade = (2.5 + 17 * row.near) * g.size;
            for (double x = whole.x; x < whole.x + whole.w; x += blade * random.between(.3, 1.5)) {
                // Uses the same patches as the ground, so blades are mostly light where it is
                // light.
                const double bright = 2.4 * patch(footing(g, whole.middle().x, x, y).at) + random.between(-.5, .5);
                const Point foot{x, y + random.between(-.3, .3) * blade}, tip = foot + Point{random.between(-.5, .5), -random.between(.6, 1.1)} * blade;
                painted(leaf(foot, tip, blade * .07, random.between(-.1, .1) * blade),
                        alpha(bright > 0 ? g.light : g.shade, std::min(.6, .12 + .5 * std::abs(bright))))(c);
            }
            y += blade * .42;
        }
    };
}

Drawing sand(const Ground& g) {
    return [=](cairo_t* c) {
        cover(c, g, [&](const Footing& foot, double, double) {
            const double drift = fractalNoise(foot.at.x * .2, foot.at.y * .2, 3, g.seed);
            // `drift` shifts the phase, which bends the ripples instead of leaving them in
            // straight rows. Below a drift of .3 they vanish, and towards the horizon they fade.
            const double ripple = std::sin(foot.at.y * 4 + foot.at.x * .5 + drift * 22);
            return .9 * (drift - .5) + .13 * ripple * smooth(.3, .6, drift) * foot.near +
                   .22 * (noise(foot.at.x * 30, foot.at.y * 30, g.seed) - .5) * foot.near;
        });
    };
}

Drawing cobbles(const Ground& g) {
    return [=](cairo_t* c) {
        cover(c, g, [&](const Footing& foot, double, double) {
            const Shard stone = shardAt(foot.at.x, foot.at.y, g.seed);
            // The bounds are reversed: `joint` is 1 at a stone's edge and 0 from .16 inwards,
            // `round` falls to 0 at .5.
            const double joint = smooth(.16, .04, stone.edge), round = smooth(.5, .1, stone.edge);
            const double dome = (-.9 * stone.x + .7 * stone.y) * (.4 + round);  // the light comes from the upper left
            return (.5 * (stone.chance - .5) + .6 * dome + .12 - .22 * round
                    + .3 * (fractalNoise(foot.at.x * 4, foot.at.y * 4, 2, g.seed) - .5)) * (1 - joint) -
                   .72 * joint;
        });
    };
}

Drawing contactShade(Point middle, double halfWidth, double halfHeight, Colour colour) {
    // A unit disc with a round gradient is stretched to the two half sizes, so the fading becomes
    // elliptical as well.
    return placed(painted(disc({}, 1), fading({}, 1, colour)), middle, halfWidth, halfHeight);
}

}  // namespace art
