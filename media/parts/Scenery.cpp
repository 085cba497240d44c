/*
 * Paints the parts of a landscape, which a caller stacks from far to near. Sky, moon, mist, rays
 * and sea are computed per pixel from noise; ridges, rocks, leaves and grass are filled outlines.
 * Seeds make a part come out the same each time, except that foliage and glitter draw on the
 * caller's random numbers and so depend on what was drawn before. For rock, `carve` breaks the
 * outline first and then lights the surface that is left. Mist, rays and facets use half the
 * resolution, as they are soft or costly.
 */
#include "media/parts/Scenery.h"

namespace art {

// How dense the clouds are at a place: above 0 there is cloud, and from 1 on it lets no light through.
static double cloudAt(const Clouds& clouds, double x, double y) {
    const double form = fractalNoise(x / (85 * clouds.stretch) + y / 150, y / 75 - x / 300, 3, clouds.seed);
    const double wide = 44 * std::sqrt(clouds.stretch);
    double heads = 0, size = .5;
    // Folding the noise at .5 gives round heads with creases between them; each pass adds detail
    // half as wide and .56 as strong.
    for (int i = 0, fine = 1; i < 4; i++, size *= .56, fine *= 2)
        heads += size * std::abs(2 * noise((x + y * .6) / wide * fine, (y - x * .3) / 34 * fine, clouds.seed + 40 + i) - 1);
    // `amount` lowers the threshold: at .5 cloud begins where the sum passes .55, at 1 already at
    // .37. It is opaque .3 above that.
    return (form + .4 * (heads - .4) - .73 + clouds.amount * .36) / .3;
}

void sky(Layer& scene, const Tones& downwards, const SunOrMoon& lamp, const Clouds& clouds) {
    const Area whole = extentOf(scene);
    perPixel(scene, [&](double x, double y) {
        Colour colour = toneAt(downwards, (y - whole.y) / whole.h);
        const Point direction{lamp.at.x - x, lamp.at.y - y};
        const double away = std::hypot(direction.x, direction.y);
        // A tight glow and a wide one are added: 1.45 times the strength at the lamp, .68 at 95
        // units away.
        const double halo = (std::exp(-away / 95) + .45 * std::exp(-away / 260)) * lamp.strength;
        // Clouds fade out downwards: with `lowest` at 200 they are full above y = 90 and gone at
        // 200. Where this is 0 the costly noise is skipped.
        const double height = clouds.amount > 0 ? smooth(clouds.lowest, clouds.lowest * .45, y) : 0;
        const double thick = height > 0 ? std::min(1.6, cloudAt(clouds, x, y)) : 0;
        if (thick > 0) {
            // Clouds nearer to the lamp keep its light off those behind them; thin edges glow.
            const Point step = direction * (13 / std::max(away, 40.));
            // Where the cloud is thinner towards the lamp, this place is lit. The extra 4 units
            // upwards brighten the tops even when the lamp stands at the side.
            const double facing = std::clamp(.5 + .85 * (thick - cloudAt(clouds, x + step.x * 1.5, y + step.y - 4)), 0., 1.);
            const Colour bright = mix(clouds.colour, lamp.halo, std::min(.9, .12 + halo)), shaded = mix(clouds.colour, colour, .5) * .84;
            const double glow = .5 * halo * smooth(.8, 0, thick);
            colour = mix(colour, mix(shaded, bright, std::min(1., facing + glow)), smooth(0, .6, thick) * height * .88);
        }
        // The halo is added after the clouds, so it shines over them too.
        colour.r = std::min(1., colour.r + lamp.halo.r * halo * .62);
        colour.g = std::min(1., colour.g + lamp.halo.g * halo * .62);
        colour.b = std::min(1., colour.b + lamp.halo.b * halo * .6);
        colour.a = 1;
        return colour;
    });
}

void stars(Layer& scene, int count, double lowest, int seed) {
    const Area whole = extentOf(scene);
    SeededRandom random(seed);
    for (int i = 0; i < count; i++) {
        // The second random factor crowds the stars near the top: they lie on average a third of
        // the way down to `lowest`.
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
        // Dividing by 1 + bulge halves the coordinates in the middle and leaves them whole at the
        // rim, so the seas look squeezed there, as on a ball.
        double sea = smooth(.5, .66, fractalNoise(dx / (1 + bulge) * 5 + 9, dy / (1 + bulge) * 5 + 4, 6, 21));
        Colour colour = mix(light, seas, sea * .75) * (.8 + .2 * bulge);
        // Opacity rises to full within about two thirds of a unit, whatever the radius, which
        // smooths the rim.
        colour.a = std::clamp((1.008 - away) * radius * 1.5, 0., 1.);
        return colour;
    });
    moon.put(scene);
}

// Noise of .5 gives `y` itself, 1 the highest point at `y - height`, 0 the lowest at `y + height`.
// Roughness adds octaves: .5 makes seven. `ridge` uses the same function, so things placed by it
// stand exactly on the crest.
double heightOf(const Ridge& r, double x) {
    return r.y -
           r.height * (2 * fractalNoise(x / r.width + r.seed * 7.3, r.seed, 2 + int(r.roughness * 10), r.seed) - 1);
}

void ridge(Layer& scene, const Ridge& r) {
    const Area whole = extentOf(scene);
    const double left = whole.x - 2, right = whole.x + whole.w + 2, bottom = whole.y + whole.h + 2;
    const double top = std::max(whole.y, r.y - r.height - 2);
    // A ridge that lies wholly beneath the scene would need a layer without height.
    if (top >= bottom) return;
    Layer land(scene, {whole.x, top, whole.w, bottom - top});
    Line crest;
    for (double x = left; x <= right; x += 2) crest.push_back({x, heightOf(r, x), corner});
    // The right corner comes before the left one, so the outline closes without crossing itself.
    crest.insert(crest.end(), {{right, bottom, corner}, {left, bottom, corner}});
    painted(blob(crest), down(r.y - r.height * .5, r.y + r.fade, {{0, r.crest}, {1, r.foot}}))(land);

    // Spurs run down from the crest. One side of each is lit, the other lies in the shade.
    const double size = r.width * (.34 - .2 * std::min(1., r.roughness)), strength = .25 + 1.6 * r.roughness;
    Layer spurs(land, {whole.x, top, whole.w, std::min(bottom - top, r.height + r.fade * 1.2)});
    const auto form = [&](double x, double y) { return fractalNoise((x + y * .5) / size, y / size, 4, r.seed + 5); };
    perPixel(spurs, [&](double x, double y) {
        // Compares the form with a place up and to the left; where it rises from there, the slope
        // is lit.
        const double facing = form(x, y) - form(x - size * .3, y - size * .2);
        const double share = strength * smooth(r.y + r.fade, r.y - r.height * .4, y) * std::min(.6, 3 * std::abs(facing));
        return facing > 0 ? alpha(mix(r.crest, white, .45), share) : alpha(mix(r.crest, r.foot, .7) * .7, share);
    });
    // Spurs colour only what the land already covers, so none shows above the crest.
    spurs.put(land, 1, CAIRO_OPERATOR_ATOP);
    land.put(scene);
}

void sideRocks(Layer& scene, const SideRocks& r) {
    const Area whole = extentOf(scene);
    cairo_t* c = scene;
    const double middle = whole.x + whole.w / 2, left = whole.x - 2, right = whole.x + whole.w + 2,
                 bottom = whole.y + whole.h + 2;
    cairo_move_to(c, left, bottom);
    for (double x = left; x <= right; x += 2) {
        // Zero within `free` of the middle and 1 at the scene's edges, so the rocks rise at the
        // sides and leave the view open.
        double off = smooth(r.free, whole.w / 2, std::abs(x - middle));
        // Crags have flat tops and steep sides, so the outline has steps instead of waves.
        double crag = fractalNoise(x / r.width + r.seed * 3.7, r.seed * 1.3, 2, r.seed),
               steps = std::floor(crag * 7) / 7 + smooth(.75, 1, crag * 7 - std::floor(crag * 7)) / 7;
        double chips = fractalNoise(x / 9, r.seed, 3, r.seed + 4) - .5;
        // A step is flat for three quarters of its width and then climbs: a crag of .5 gives 3/7,
        // one of .55 about .48. At the edges the rise varies from .45 to 1.55 of `rise`; the small
        // chips and steps remain in the middle too.
        cairo_line_to(c, x, r.y - r.rise * off * (.45 + 1.1 * steps) - 8 * chips - 10 * steps);
    }
    cairo_line_to(c, right, bottom);
    cairo_close_path(c);
    down(r.y - r.rise, r.y + 60, {{0, r.crest}, {1, r.foot}})(c);
    cairo_fill(c);
}

// The height of ridges with gullies between them, from 0 to 1.
static double ridges(Point at, int seed) {
    double height = 0, share = .5;
    // Folded noise peaks sharply where it crosses .5. The five shares, from .5 down to .031, add
    // up to .97, so the sum stays below 1.
    for (int i = 0; i < 5; i++, share /= 2, at = at * 2.1)
        height += share * (1 - std::abs(2 * noise(at.x, at.y, seed + i) - 1));
    return height;
}

// How far the rock's surface faces the lamp at a place, from about -1 to 1. The rock is broken into blocks with worn
// edges.
static double facing(Point at, const Facets& f) {
    // `lean` tilts the blocks, since none stands upright
    const double tall = std::min(f.ledge, f.width * 2), lean = .35;
    // Shifts the place by noise before it is looked up, so the seams between blocks wander instead
    // of running straight.
    const auto wander = [&](int seed) { return fractalNoise(at.x / f.width, at.y / f.width, 4, f.seed + seed) - .5; };
    const Point worn = at + Point{wander(30), wander(31)} * (f.width * 1.1);
    const auto height = [&](Point at) { return ridges({(at.x + lean * at.y) / (f.width * 1.7), at.y / (tall * 2.4)}, f.seed); };
    double sum = 4.2 * (height(worn) - height(worn - Point{f.width, f.width} * .09));
    // Runs twice, for blocks of full size and of .45. Each block gets one even brightness of its
    // own, the smaller ones with less weight.
    for (double size = 1, share = .5; size > .4; size *= .45, share *= .7)
        sum += share * (shardAt((worn.x + lean * worn.y) / (f.width * size), worn.y / (tall * size), f.seed + int(9 * size)).chance - .5);
    return sum;
}

static Plane planeOver(const Layer& layer, const std::function<double(int x, int y)>& value) {
    Plane plane(layer.columns(), layer.rows());
    for (int y = 0; y < plane.rows; y++)
        for (int x = 0; x < plane.columns; x++) plane.row(y)[x] = float(value(x, y));
    return plane;
}

Layer facets(const Layer& rock, const Facets& f) {
    const Layer half(extentOf(rock), rock.scale() / 2);
    // The blurred coverage reaches slightly past the rock, so the surface is computed up to its
    // very edge and skipped further out. Each pixel of the half layer looks at twice its column
    // and row here.
    Plane near = rock.coverage();
    blur(near, 4);
    const Plane planes = planeOver(half, [&](int x, int y) { return near.at(2 * x, 2 * y) > 0 ? facing(half.unitsAt(x, y), f) : 0; });
    // Where two planes meet, the edge catches the light or throws a little shade.
    const auto light = [&](int x, int y) { return 2.3 * planes.at(x, y) - planes.at(x - 1, y - 1); };
    const auto shade = [&](int x, int y) { return -light(x, y); };
    Layer relief = coloured(planeOver(half, light), half, f.light, f.strength);
    relief.merge(coloured(planeOver(half, shade), half, f.shade, f.strength));
    return relief;
}

static void breakEdge(Layer& rock, const Facets& f) {
    const Plane inside = distanceInside(rock.coverage());
    // In pixels, like the distances: a width of 40 at scale 2 lets up to 12.8 pixels break away.
    const double deepest = f.width * .16 * rock.scale();
    Plane left = planeOver(rock, [&](int x, int y) {
        const double depth = inside.at(x, y) + .5;
        if (depth <= 0 || depth > deepest + 1) return std::clamp(depth, 0., 1.);
        const Point at = rock.unitsAt(x, y) * (1 / f.width);
        // A shard loses an even strip by its chance. At depth 5, of at most 12.8, a chance of .25
        // leaves the pixel and .5 removes it.
        return std::clamp(depth - deepest * shardAt(at.x * 3, at.y * 2.2, f.seed).chance, 0., 1.);
    });
    blur(left, 1.4 * rock.scale());  // removes splinters that would hang in the air
    // Together with the factor 4 below, this sharpens the blurred mask again: .375 becomes 0 and
    // .625 becomes 1.
    for (float& share : left.values) share -= .375f;
    rock.merge(coloured(left, rock, white, 4), CAIRO_OPERATOR_DEST_IN);
}

// The edge must be broken first, because facets and crest both read the coverage that remains.
void carve(Layer& rock, const Facets& f) {
    breakEdge(rock, f);
    facets(rock, f).put(rock, 1, CAIRO_OPERATOR_ATOP);
    const Plane body = rock.coverage();
    const int thick = int(std::ceil(f.width * .03 * rock.scale()));
    // Positive where the rock is covered but the place up and to the left is not, which leaves a
    // bright line along the upper left edges and nothing inside.
    const Plane crest = planeOver(rock, [&](int x, int y) { return body.at(x, y) - body.at(x - thick, y - 2 * thick); });
    rock.merge(coloured(crest, rock, f.light, f.strength * 1.3), CAIRO_OPERATOR_ATOP);
}

void mist(Layer& scene, double top, double bottom, Colour colour, double strength, int seed) {
    Layer layer(extentOf(scene), scene.scale() / 2);
    perPixel(layer, [&](double x, double y) {
        // From 100 to 200 the mist thickens until 170, stays full to 200 and has faded out at 240,
        // below `bottom`.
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
            // Noise is read on a circle, by direction alone: beams run straight from the lamp,
            // without a seam where the angle jumps from pi to -pi. The cube keeps a few strong
            // ones, as .5 falls to .125 but .8 only to .51.
            double beam = std::pow(fractalNoise(std::cos(angle) * 9 + 40, std::sin(angle) * 9 + 40, 3, seed), 3);
            double value = beam * 1.9 * strength * smooth(30, 150, away) * std::exp(-away / reach);
            return alpha(colour, std::clamp(value, 0., .6));
        },
        true);
    layer.put(scene, 1, CAIRO_OPERATOR_ADD);
}

void foliage(cairo_t* c, SeededRandom& random, Point centre, double rx, double ry, int leaves, double leafSize,
             Colour dark, Colour light, Point lamp) {
    struct Leaf {
        Point at;
        double heading, lit;
    };
    const auto within = [&](double reach) {
        // The root spreads points evenly over the disc; without it they would crowd in the middle.
        const double angle = random.between(0, 2 * pi), away = reach * std::sqrt(random.between(0, 1));
        return Point{std::cos(angle) * away, std::sin(angle) * away};
    };
    const double toLamp = angleOf(centre, lamp), tuft = std::max(leafSize * 2.4, .46 * std::min(rx, ry));
    const Point bright{std::cos(toLamp), std::sin(toLamp)};
    const auto facing = [&](Point off) { return .5 + .5 * (off.x * bright.x + off.y * bright.y); };

    // Leaves grow in tufts. Each tuft is bright at its top and shaded below.
    const int tufts = std::max(1, int(1.9 * rx * ry / (tuft * tuft)));
    std::vector<Leaf> all;
    for (int i = 0; i < tufts; i++) {
        // Turning by 2.4 radians, close to the golden angle, spaces the tufts evenly without rows.
        const Point place = polar({}, i * 2.4, std::sqrt((i + .5) / tufts)),
            middle{place.x * std::max(0., rx - tuft * .45), place.y * std::max(0., ry - tuft * .45)};
        // Deals the leaves out in turn, so the tufts differ by one leaf at most and the total
        // stays exact.
        for (int k = i; k < leaves; k += tufts) {
            const Point off = within(1);
            all.push_back({centre + middle + off * tuft, std::atan2(off.y + .35, off.x) + random.between(-.7, .7),
                           .42 * facing(place) + .58 * facing(off) + random.between(-.16, .1)});
        }
    }
    // Dark leaves are painted first, so bright ones lie on top.
    std::ranges::sort(all, {}, &Leaf::lit);
    for (const Leaf& each : all) {
        const double length = leafSize * random.between(.9, 1.5);
        const Colour tone = mix(dark, light, std::pow(std::clamp(each.lit, 0., 1.), 2.1));
        painted(leaf(each.at - Point{std::cos(each.heading), std::sin(each.heading)} * length, polar(each.at, each.heading, length),
                     leafSize * random.between(.7, 1.05)), tone)(c);
    }
}

void grass(Layer& scene, const Grass& g) {
    const Area whole = extentOf(scene);
    SeededRandom random(g.seed);
    cairo_t* c = scene;
    for (int i = 0; i < g.blades; i++) {
        double x = random.between(whole.x - 10, whole.x + whole.w + 10), middle = whole.x + whole.w / 2;
        double off = std::abs(x - middle) / (whole.w / 2);
        // Blades in the gap are dropped, not moved, so fewer than `blades` may be painted.
        if (std::abs(x - middle) < g.gap) continue;
        // The ground rises with the square of the distance: a rise of 40 lifts the foot by 10
        // halfway to the side. Blades grow taller there too, from .5 to 1.3 of their random
        // height.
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

void glitter(cairo_t* c, SeededRandom& random, double x, double top, double bottom, double halfWidth, Colour colour,
             int lines) {
    for (int i = 0; i < lines; i++) {
        double t = double(i) / lines, y = lerp(top, bottom, t);
        // Widest halfway down and .45 of that at the top, before the random share.
        double width = halfWidth * (1 - .55 * std::abs(2 * t - 1)) * random.between(.35, 1);
        painted(oval({x + random.between(-.2, .2) * halfWidth, y}, width, random.between(.5, 1.3)),
                alpha(colour, colour.a * random.between(.25, .8)))(c);
    }
}

void sea(Layer& scene, const Sea& s) {
    const Area whole = extentOf(scene);
    Layer water(scene, {whole.x, s.horizon, whole.w, s.bottom - s.horizon});
    perPixel(water, [&](double x, double y) {
        // `depth` falls from 25 at the horizon to about 1 at the bottom. It scales both noise
        // coordinates, so waves look small and dense far away. `bottom` must differ from the
        // horizon, as their distance is a divisor.
        const double t = (y - s.horizon) / (s.bottom - s.horizon), depth = 1 / (t + .04);
        const double u = (x - s.lamp.x) * depth * .0042, v = depth * 9;
        const double wave = fractalNoise(u * 1.6, v * 1.4, 4, s.seed);
        Colour colour = mix(s.far, s.near, std::pow(t, .6));
        colour = mix(colour, mix(s.far, s.light, .12), smooth(.42, .7, wave) * .75);
        colour = mix(colour, colour * .6, smooth(.5, .3, wave) * .7);
        // The light lies only on the crests, as thin lines. Most of these lie under the lamp.
        const double crest = std::pow(1 - std::abs(2 * fractalNoise(u * 2.6 + 9, v * 3.2, 3, s.seed + 5) - 1), 9);
        // The lamp's path widens from 60 units at the horizon to 210 at the bottom.
        const double column = std::exp(-std::pow((x - s.lamp.x) / (60 + 150 * t), 2));
        return alpha(mix(colour, s.light, std::clamp(crest * (.22 + column) * s.strength, 0., .95)), 1);
    });
    water.put(scene);
}

void glowSpot(cairo_t* c, Point centre, double radius, Colour colour) {
    cairo_save(c);
    cairo_set_operator(c, CAIRO_OPERATOR_ADD);
    // The stops fall ever more slowly to zero at the rim, so the added light has no visible edge.
    painted(disc(centre, radius),
            around(centre, radius, {{0, colour}, {.2, alpha(colour, colour.a * .62)}, {.4, alpha(colour, colour.a * .3)},
                                    {.6, alpha(colour, colour.a * .12)}, {.8, alpha(colour, colour.a * .03)}, {1, alpha(colour, 0)}}))(c);
    cairo_restore(c);
}

void motes(Layer& scene, int count, Point from, Point to, const std::vector<Colour>& colours, double largest,
           int seed) {
    SeededRandom random(seed);
    for (int i = 0; i < count; i++) {
        Point at{random.between(from.x, to.x), random.between(from.y, to.y)};
        // Colours are taken in turn; the list must not be empty, since its size is the divisor.
        Colour colour = colours[size_t(i) % colours.size()];
        const bool soft = i % 8 == 0;  // blurred, as if close to the eye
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
