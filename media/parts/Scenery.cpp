#include "media/parts/Scenery.h"

namespace art {

void sky(Layer& scene, const Tones& downwards, const Lamp& lamp, const Clouds& clouds) {
    const Area whole = extentOf(scene);
    perPixel(scene, [&](double x, double y) {
        Colour colour = toneAt(downwards, (y - whole.y) / whole.h);
        const double away = std::hypot(x - lamp.at.x, y - lamp.at.y);
        const double halo = (std::exp(-away / 95) + .45 * std::exp(-away / 260)) * lamp.strength;
        double cover = 0;
        if (clouds.amount > 0) {
            double thickness = fractalNoise(x / (60 * clouds.stretch), y / 60, 6, clouds.seed);
            cover = smooth(.72 - clouds.amount * .34, .86 - clouds.amount * .2, thickness) *
                    smooth(clouds.lowest, clouds.lowest * .3, y);
        }
        colour = mix(colour, mix(clouds.colour, lamp.halo, std::min(1., halo * .8)), cover * .8);
        colour.r = std::min(1., colour.r + lamp.halo.r * halo * .62);
        colour.g = std::min(1., colour.g + lamp.halo.g * halo * .62);
        colour.b = std::min(1., colour.b + lamp.halo.b * halo * .6);
        colour.a = 1;
        return colour;
    });
}

void stars(Layer& scene, int count, double lowest, int seed) {
    const Area whole = extentOf(scene);
    Dice random(seed);
    for (int i = 0; i < count; i++) {
        Point at{random.between(whole.x, whole.x + whole.w),
                 whole.y + lowest * random.between(0, 1) * std::sqrt(random.between(0, 1))};
        double size = random.between(.3, 1.2);
        painted(disc(at, size), {0xf0f6ff, random.between(.25, .95)})(scene);
        if (i % 16 == 0) painted(star(at, 4, size * 5, size * .7), {0xffffff, .7})(scene);
    }
}

void fullMoon(Layer& scene, Point centre, double radius, Colour light, Colour seas) {
    Layer moon(scene, Area{centre.x, centre.y, 0, 0}.grown(radius * 1.2));
    perPixel(moon, [&](double x, double y) {
        double dx = (x - centre.x) / radius, dy = (y - centre.y) / radius, away = std::hypot(dx, dy);
        if (away > 1.03) return Colour{0, 0, 0, 0};
        double bulge = std::sqrt(std::max(0., 1 - away * away));
        double sea = smooth(.5, .66, fractalNoise(dx / (1 + bulge) * 5 + 9, dy / (1 + bulge) * 5 + 4, 6, 21));
        Colour colour = mix(light, seas, sea * .75) * (.8 + .2 * bulge);
        colour.a = std::clamp((1.008 - away) * radius * 1.5, 0., 1.);
        return colour;
    });
    moon.put(scene);
}

double heightOf(const Ridge& r, double x) {
    return r.y -
           r.height * (2 * fractalNoise(x / r.width + r.seed * 7.3, r.seed, 2 + int(r.roughness * 10), r.seed) - 1);
}

void ridge(Layer& scene, const Ridge& r) {
    const Area whole = extentOf(scene);
    cairo_t* c = scene;
    const double left = whole.x - 2, right = whole.x + whole.w + 2, bottom = whole.y + whole.h + 2;
    cairo_move_to(c, left, bottom);
    for (double x = left; x <= right; x += 2) cairo_line_to(c, x, heightOf(r, x));
    cairo_line_to(c, right, bottom);
    cairo_close_path(c);
    down(r.y - r.height * .5, r.y + r.fade, {{0, r.crest}, {1, r.foot}})(c);
    cairo_fill(c);
}

void sideRocks(Layer& scene, const SideRocks& r) {
    const Area whole = extentOf(scene);
    cairo_t* c = scene;
    const double middle = whole.x + whole.w / 2, left = whole.x - 2, right = whole.x + whole.w + 2,
                 bottom = whole.y + whole.h + 2;
    cairo_move_to(c, left, bottom);
    for (double x = left; x <= right; x += 2) {
        double off = smooth(r.free, whole.w / 2, std::abs(x - middle));
        // Steps instead of waves: crags have flat heads and steep sides.
        double crag = fractalNoise(x / r.width + r.seed * 3.7, r.seed * 1.3, 2, r.seed),
               steps = std::floor(crag * 7) / 7 + smooth(.75, 1, crag * 7 - std::floor(crag * 7)) / 7;
        double chips = fractalNoise(x / 9, r.seed, 3, r.seed + 4) - .5;
        cairo_line_to(c, x, r.y - r.rise * off * (.45 + 1.1 * steps) - 8 * chips - 10 * steps);
    }
    cairo_line_to(c, right, bottom);
    cairo_close_path(c);
    down(r.y - r.rise, r.y + 60, {{0, r.crest}, {1, r.foot}})(c);
    cairo_fill(c);
}

Layer facets(const Layer& like, const Facets& f) {
    Layer relief(extentOf(like), like.scale() / 2);  // soft enough for half the pixels
    // A buttress has a face towards the lamp, on the left, and a narrower one in the shade.
    auto faces = [&](double x, double y, double width, int seed) {
        const double wandering = x + width * 2.4 * (fractalNoise(x / (width * 3.5), y / (width * 5), 2, seed) - .5);
        const double place = wandering / width, across = place - std::floor(place);
        return smooth(0, .06, across) - 2 * smooth(.52, .62, across) + smooth(.94, 1, across);
    };
    perPixel(relief, [&](double x, double y) {
        double facing = .75 * faces(x, y, f.width, f.seed) + .35 * faces(x, y, f.width * .37, f.seed + 3);
        // Ledges: a bright lip over a dark line, broken off here and there.
        const double level = (y + 9 * fractalNoise(x / 40, f.seed, 2, f.seed + 7)) / f.ledge,
                     below = level - std::floor(level);
        const double whole = smooth(.45, .6, fractalNoise(x / 50, std::floor(level) * 7.7, 2, f.seed + 5));
        facing += whole * (.9 * smooth(.86, .93, below) * smooth(1, .96, below) - .9 * smooth(.16, 0, below));
        facing *= f.strength;
        return facing > 0 ? alpha(f.light, std::min(.92, facing)) : alpha(f.shade, std::min(.92, -facing));
    });
    return relief;
}

void carve(Layer& rock, const Facets& f) { facets(rock, f).put(rock, 1, CAIRO_OPERATOR_ATOP); }

void mist(Layer& scene, double top, double bottom, Colour colour, double strength, int seed) {
    Layer layer(extentOf(scene), scene.scale() / 2);
    perPixel(layer, [&](double x, double y) {
        double band = smooth(top, lerp(top, bottom, .7), y) * smooth(bottom + (bottom - top) * .4, bottom, y);
        double thickness = (.35 + .9 * fractalNoise(x / 190 + seed, y / 46, 5, seed)) * strength;
        return alpha(colour, std::clamp(band * thickness, 0., 1.));
    });
    layer.put(scene);
}

void rays(Layer& scene, Point lamp, Colour colour, double strength, double reach, int seed) {
    Layer layer(extentOf(scene), scene.scale() / 2);
    perPixel(
        layer,
        [&](double x, double y) {
            double dx = x - lamp.x, dy = y - lamp.y, away = std::hypot(dx, dy), angle = std::atan2(dy, dx);
            double beam = std::pow(fractalNoise(std::cos(angle) * 9 + 40, std::sin(angle) * 9 + 40, 3, seed), 3);
            double value = beam * 1.9 * strength * smooth(30, 150, away) * std::exp(-away / reach);
            return alpha(colour, std::clamp(value, 0., .6));
        },
        true);
    layer.put(scene, 1, CAIRO_OPERATOR_ADD);
}

void foliage(cairo_t* c, Dice& random, Point centre, double rx, double ry, int leaves, double leafSize, Colour dark,
             Colour light, Point lamp) {
    const double toLamp = angleOf(centre, lamp);
    for (int i = 0; i < leaves; i++) {
        double angle = random.between(0, 2 * pi), away = std::sqrt(random.between(0, 1));
        Point at{centre.x + std::cos(angle) * away * rx, centre.y + std::sin(angle) * away * ry};
        double facing = .5 + .5 * std::cos(angle - toLamp) * away;
        Colour tone = mix(dark, light, std::pow(facing, 2.2) * random.between(.3, 1));
        painted(oval(at, leafSize * random.between(.7, 1.5), leafSize * random.between(.35, .7), random.between(0, pi)),
                tone)(c);
    }
}

void grass(Layer& scene, const Grass& g) {
    const Area whole = extentOf(scene);
    Dice random(g.seed);
    cairo_t* c = scene;
    for (int i = 0; i < g.blades; i++) {
        double x = random.between(whole.x - 10, whole.x + whole.w + 10), middle = whole.x + whole.w / 2;
        double off = std::abs(x - middle) / (whole.w / 2);
        if (std::abs(x - middle) < g.gap) continue;
        double foot = g.y - g.rise * off * off, height = random.between(g.shortest, g.longest) * (.5 + .8 * off),
               lean = random.between(-.35, .35) * height;
        cairo_move_to(c, x - 1.6, foot);
        cairo_curve_to(c, x - 1, foot - height * .5, x + lean * .4, foot - height * .8, x + lean, foot - height);
        cairo_curve_to(c, x + lean * .5 + 1, foot - height * .7, x + 1.4, foot - height * .4, x + 1.6, foot);
        cairo_close_path(c);
        down(foot - height, foot, {{0, mix(g.tip, g.foot, random.between(0, .5))}, {1, g.foot}})(c);
        cairo_fill(c);
    }
}

void glitter(cairo_t* c, Dice& random, double x, double top, double bottom, double halfWidth, Colour colour,
             int lines) {
    for (int i = 0; i < lines; i++) {
        double t = double(i) / lines, y = lerp(top, bottom, t);
        double width = halfWidth * (1 - .55 * std::abs(2 * t - 1)) * random.between(.35, 1);
        painted(oval({x + random.between(-.2, .2) * halfWidth, y}, width, random.between(.5, 1.3)),
                alpha(colour, colour.a * random.between(.25, .8)))(c);
    }
}

void sea(Layer& scene, const Sea& s) {
    const Area whole = extentOf(scene);
    Layer water(scene, {whole.x, s.horizon, whole.w, s.bottom - s.horizon});
    perPixel(water, [&](double x, double y) {
        const double t = (y - s.horizon) / (s.bottom - s.horizon), depth = 1 / (t + .04);
        const double u = (x - s.lamp.x) * depth * .0042, v = depth * 9;
        const double wave = fractalNoise(u * 1.6, v * 1.4, 4, s.seed);
        Colour colour = mix(s.far, s.near, std::pow(t, .6));
        colour = mix(colour, mix(s.far, s.light, .12), smooth(.42, .7, wave) * .75);
        colour = mix(colour, colour * .6, smooth(.5, .3, wave) * .7);
        // Light sits on the crests only: thin lines, many of them under the lamp.
        const double crest = std::pow(1 - std::abs(2 * fractalNoise(u * 2.6 + 9, v * 3.2, 3, s.seed + 5) - 1), 9);
        const double column = std::exp(-std::pow((x - s.lamp.x) / (60 + 150 * t), 2));
        return alpha(mix(colour, s.light, std::clamp(crest * (.22 + column) * s.strength, 0., .95)), 1);
    });
    water.put(scene);
}

void glowSpot(cairo_t* c, Point centre, double radius, Colour colour) {
    cairo_save(c);
    cairo_set_operator(c, CAIRO_OPERATOR_ADD);
    painted(disc(centre, radius),
            around(centre, radius, {{0, colour}, {.35, alpha(colour, colour.a * .4)}, {1, alpha(colour, 0)}}))(c);
    cairo_restore(c);
}

void motes(Layer& scene, int count, Point from, Point to, const std::vector<Colour>& colours, double largest,
           int seed) {
    Dice random(seed);
    for (int i = 0; i < count; i++) {
        Point at{random.between(from.x, to.x), random.between(from.y, to.y)};
        Colour colour = colours[size_t(i) % colours.size()];
        const bool soft = i % 8 == 0;  // out of focus, near the eye
        double size = soft ? largest * random.between(1.2, 2.6) : largest * random.between(.3, 1);
        Tones fade = soft ? Tones{{0, alpha(colour, .15)}, {.8, alpha(colour, .12)}, {1, alpha(colour, 0)}}
                          : Tones{{0, {0xffffff, .9}}, {.25, alpha(colour, .65)}, {1, alpha(colour, 0)}};
        cairo_save(scene);
        cairo_set_operator(scene, CAIRO_OPERATOR_ADD);
        painted(disc(at, size), around(at, size, fade))(scene);
        cairo_restore(scene);
    }
}

}  // namespace art
