#include "media/parts/Scenery.h"
#include <thread>

namespace art {

double pick(Random& random, double from, double to) { return std::uniform_real_distribution<double>(from, to)(random); }

static uint32_t packed(C colour, bool add) {
    double alpha = add ? std::max({colour.r, colour.g, colour.b}) * colour.a : colour.a;
    alpha = std::clamp(alpha, 0., 1.);
    auto channel = [&](double value) { return uint32_t(std::clamp(value * colour.a, 0., alpha) * 255 + .5); };
    return uint32_t(alpha * 255 + .5) << 24 | channel(colour.r) << 16 | channel(colour.g) << 8 | channel(colour.b);
}

void perPixel(Layer& layer, const std::function<C(double, double)>& colour, bool add) {
    uint32_t* pixels = layer.px();
    const int workers = 8;
    std::vector<std::thread> threads;
    for (int first = 0; first < workers; first++)
        threads.emplace_back([&, first] {
            for (int row = first; row < layer.H; row += workers)
                for (int column = 0; column < layer.W; column++)
                    pixels[size_t(row) * layer.W + column] =
                        packed(colour(layer.x + (column + .5) / layer.k, layer.y + (row + .5) / layer.k), add);
        });
    for (auto& thread : threads) thread.join();
    layer.dirty();
}

void sky(Layer& scene, const Stops& downwards, const Lamp& lamp, const Clouds& clouds) {
    perPixel(scene, [&](double x, double y) {
        C colour = ramp(downwards, (y - scene.y) / scene.h);
        const double away = std::hypot(x - lamp.at.x, y - lamp.at.y);
        const double halo = (std::exp(-away / 95) + .45 * std::exp(-away / 260)) * lamp.strength;
        double cover = 0;
        if (clouds.amount > 0) {
            double thickness = fbm(x / (60 * clouds.stretch), y / 60, 6, clouds.seed);
            cover = smooth(.72 - clouds.amount * .34, .86 - clouds.amount * .2, thickness) * smooth(clouds.lowest, clouds.lowest * .3, y);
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
    Random random(static_cast<unsigned>(seed));
    for (int i = 0; i < count; i++) {
        P at{pick(random, scene.x, scene.x + scene.w), scene.y + lowest * pick(random) * std::sqrt(pick(random))};
        double size = pick(random, .3, 1.2);
        painted(disc(at, size), plain(hex(0xf0f6ff, pick(random, .25, .95))))(scene.c);
        if (i % 16 == 0) painted(starShape(at, 4, size * 5, size * .7), plain(hex(0xffffff, .7)))(scene.c);
    }
}

void fullMoon(Layer& scene, P centre, double radius, C light, C seas) {
    Layer moon(centre.x - radius * 1.2, centre.y - radius * 1.2, radius * 2.4, radius * 2.4, scene.k);
    perPixel(moon, [&](double x, double y) {
        double dx = (x - centre.x) / radius, dy = (y - centre.y) / radius, away = std::hypot(dx, dy);
        if (away > 1.03) return C{0, 0, 0, 0};
        double bulge = std::sqrt(std::max(0., 1 - away * away));
        double sea = smooth(.5, .66, fbm(dx / (1 + bulge) * 5 + 9, dy / (1 + bulge) * 5 + 4, 6, 21));
        C colour = mul(mix(light, seas, sea * .75), .8 + .2 * bulge);
        colour.a = std::clamp((1.008 - away) * radius * 1.5, 0., 1.);
        return colour;
    });
    moon.put(scene.c);
}

double heightOf(const Ridge& r, double x) {
    return r.y - r.height * (2 * fbm(x / r.width + r.seed * 7.3, r.seed, 2 + int(r.roughness * 10), r.seed) - 1);
}

void ridge(Layer& scene, const Ridge& r) {
    cairo_t* c = scene.c;
    const double left = scene.x - 2, right = scene.x + scene.w + 2, bottom = scene.y + scene.h + 2;
    cairo_move_to(c, left, bottom);
    for (double x = left; x <= right; x += 2) cairo_line_to(c, x, heightOf(r, x));
    cairo_line_to(c, right, bottom);
    cairo_close_path(c);
    lin(c, 0, r.y - r.height * .5, 0, r.y + r.fade, {{0, r.crest}, {1, r.foot}});
    cairo_fill(c);
}

void sideRocks(Layer& scene, const SideRocks& r) {
    cairo_t* c = scene.c;
    const double middle = scene.x + scene.w / 2, left = scene.x - 2, right = scene.x + scene.w + 2, bottom = scene.y + scene.h + 2;
    cairo_move_to(c, left, bottom);
    for (double x = left; x <= right; x += 2) {
        double off = smooth(r.free, scene.w / 2, std::abs(x - middle));
        // Steps instead of waves: crags have flat heads and steep sides.
        double crag = fbm(x / r.width + r.seed * 3.7, r.seed * 1.3, 2, r.seed),
               steps = std::floor(crag * 7) / 7 + smooth(.75, 1, crag * 7 - std::floor(crag * 7)) / 7;
        double chips = fbm(x / 9, r.seed, 3, r.seed + 4) - .5;
        cairo_line_to(c, x, r.y - r.rise * off * (.45 + 1.1 * steps) - 8 * chips - 10 * steps);
    }
    cairo_line_to(c, right, bottom);
    cairo_close_path(c);
    lin(c, 0, r.y - r.rise, 0, r.y + 60, {{0, r.crest}, {1, r.foot}});
    cairo_fill(c);
}

Layer facets(const Layer& like, const Facets& f) {
    Layer relief(like.x, like.y, like.w, like.h, like.k);
    // A buttress has a face towards the lamp, on the left, and a narrower one in the shade.
    auto faces = [&](double x, double y, double width, int seed) {
        const double wandering = x + width * 2.4 * (fbm(x / (width * 3.5), y / (width * 5), 2, seed) - .5);
        const double place = wandering / width, across = place - std::floor(place);
        return smooth(0, .06, across) - 2 * smooth(.52, .62, across) + smooth(.94, 1, across);
    };
    perPixel(relief, [&](double x, double y) {
        double facing = .75 * faces(x, y, f.width, f.seed) + .35 * faces(x, y, f.width * .37, f.seed + 3);
        // Ledges: a bright lip over a dark line, broken off here and there.
        const double level = (y + 9 * fbm(x / 40, f.seed, 2, f.seed + 7)) / f.ledge, below = level - std::floor(level);
        const double whole = smooth(.45, .6, fbm(x / 50, std::floor(level) * 7.7, 2, f.seed + 5));
        facing += whole * (.9 * smooth(.86, .93, below) * smooth(1, .96, below) - .9 * smooth(.16, 0, below));
        facing *= f.strength;
        return facing > 0 ? al(f.light, std::min(.92, facing)) : al(f.shade, std::min(.92, -facing));
    });
    return relief;
}

void carve(Layer& rock, const Facets& f) { facets(rock, f).put(rock.c, 1, CAIRO_OPERATOR_ATOP); }

void mist(Layer& scene, double top, double bottom, C colour, double strength, int seed) {
    Layer layer(scene.x, scene.y, scene.w, scene.h, scene.k / 2);
    perPixel(layer, [&](double x, double y) {
        double band = smooth(top, lerp(top, bottom, .7), y) * smooth(bottom + (bottom - top) * .4, bottom, y);
        double thickness = (.35 + .9 * fbm(x / 190 + seed, y / 46, 5, seed)) * strength;
        return al(colour, std::clamp(band * thickness, 0., 1.));
    });
    layer.put(scene.c);
}

void rays(Layer& scene, P lamp, C colour, double strength, double reach, int seed) {
    Layer layer(scene.x, scene.y, scene.w, scene.h, scene.k / 2);
    perPixel(
        layer,
        [&](double x, double y) {
            double dx = x - lamp.x, dy = y - lamp.y, away = std::hypot(dx, dy), angle = std::atan2(dy, dx);
            double beam = std::pow(fbm(std::cos(angle) * 9 + 40, std::sin(angle) * 9 + 40, 3, seed), 3);
            double value = beam * 1.9 * strength * smooth(30, 150, away) * std::exp(-away / reach);
            return al(colour, std::clamp(value, 0., .6));
        },
        true);
    layer.put(scene.c, 1, CAIRO_OPERATOR_ADD);
}

void foliage(cairo_t* c, Random& random, P centre, double rx, double ry, int leaves, double leafSize, C dark, C light, P lamp) {
    const double toLamp = angleOf(centre, lamp);
    for (int i = 0; i < leaves; i++) {
        double angle = pick(random, 0, 2 * PI), away = std::sqrt(pick(random));
        P at{centre.x + std::cos(angle) * away * rx, centre.y + std::sin(angle) * away * ry};
        double facing = .5 + .5 * std::cos(angle - toLamp) * away;
        C tone = mix(dark, light, std::pow(facing, 2.2) * pick(random, .3, 1));
        painted(oval(at, leafSize * pick(random, .7, 1.5), leafSize * pick(random, .35, .7), pick(random, 0, PI)), plain(tone))(c);
    }
}

void grass(Layer& scene, const Grass& g) {
    Random random(static_cast<unsigned>(g.seed));
    cairo_t* c = scene.c;
    for (int i = 0; i < g.blades; i++) {
        double x = pick(random, scene.x - 10, scene.x + scene.w + 10), middle = scene.x + scene.w / 2;
        double off = std::abs(x - middle) / (scene.w / 2);
        if (std::abs(x - middle) < g.gap) continue;
        double foot = g.y - g.rise * off * off, height = pick(random, g.shortest, g.longest) * (.5 + .8 * off),
               lean = pick(random, -.35, .35) * height;
        cairo_move_to(c, x - 1.6, foot);
        cairo_curve_to(c, x - 1, foot - height * .5, x + lean * .4, foot - height * .8, x + lean, foot - height);
        cairo_curve_to(c, x + lean * .5 + 1, foot - height * .7, x + 1.4, foot - height * .4, x + 1.6, foot);
        cairo_close_path(c);
        lin(c, 0, foot - height, 0, foot, {{0, mix(g.tip, g.foot, pick(random, 0, .5))}, {1, g.foot}});
        cairo_fill(c);
    }
}

void glitter(cairo_t* c, Random& random, double x, double top, double bottom, double halfWidth, C colour, int lines) {
    for (int i = 0; i < lines; i++) {
        double t = double(i) / lines, y = lerp(top, bottom, t);
        double width = halfWidth * (1 - .55 * std::abs(2 * t - 1)) * pick(random, .35, 1);
        painted(oval({x + pick(random, -.2, .2) * halfWidth, y}, width, pick(random, .5, 1.3)),
            plain(al(colour, colour.a * pick(random, .25, .8))))(c);
    }
}

void sea(Layer& scene, const Sea& s) {
    Layer water(scene.x, s.horizon, scene.w, s.bottom - s.horizon, scene.k);
    perPixel(water, [&](double x, double y) {
        const double t = (y - s.horizon) / (s.bottom - s.horizon), depth = 1 / (t + .04);
        const double u = (x - s.lamp.x) * depth * .0042, v = depth * 9;
        const double wave = fbm(u * 1.6, v * 1.4, 4, s.seed);
        C colour = mix(s.far, s.near, std::pow(t, .6));
        colour = mix(colour, mix(s.far, s.light, .12), smooth(.42, .7, wave) * .75);
        colour = mix(colour, mul(colour, .6), smooth(.5, .3, wave) * .7);
        // Light sits on the crests only: thin lines, many of them under the lamp.
        const double crest = std::pow(1 - std::abs(2 * fbm(u * 2.6 + 9, v * 3.2, 3, s.seed + 5) - 1), 9);
        const double column = std::exp(-std::pow((x - s.lamp.x) / (60 + 150 * t), 2));
        return al(mix(colour, s.light, std::clamp(crest * (.22 + column) * s.strength, 0., .95)), 1);
    });
    water.put(scene.c);
}

void glowSpot(cairo_t* c, P centre, double radius, C colour) {
    cairo_save(c);
    cairo_set_operator(c, CAIRO_OPERATOR_ADD);
    painted(disc(centre, radius), around(centre, radius, {{0, colour}, {.35, al(colour, colour.a * .4)}, {1, al(colour, 0)}}))(c);
    cairo_restore(c);
}

void motes(Layer& scene, int count, P from, P to, const std::vector<C>& colours, double largest, int seed) {
    Random random(static_cast<unsigned>(seed));
    for (int i = 0; i < count; i++) {
        P at{pick(random, from.x, to.x), pick(random, from.y, to.y)};
        C colour = colours[size_t(i) % colours.size()];
        const bool soft = i % 8 == 0;  // out of focus, near the eye
        double size = soft ? largest * pick(random, 1.2, 2.6) : largest * pick(random, .3, 1);
        Stops fade = soft ? Stops{{0, al(colour, .15)}, {.8, al(colour, .12)}, {1, al(colour, 0)}}
                          : Stops{{0, hex(0xffffff, .9)}, {.25, al(colour, .65)}, {1, al(colour, 0)}};
        cairo_save(scene.c);
        cairo_set_operator(scene.c, CAIRO_OPERATOR_ADD);
        painted(disc(at, size), around(at, size, fade))(scene.c);
        cairo_restore(scene.c);
    }
}

}  // namespace art
