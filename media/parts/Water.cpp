/*
 * Draws water as solid shapes and as a mirror image. Bubbles, drops and foam are added to a figure
 * as lit pieces with highlights, while `waveScroll` returns just an outline for the caller to
 * paint. `reflect` works on a finished layer instead: it reads the pixels above a line and lays a
 * rippled copy below it. What should be mirrored must therefore be in the picture before the call.
 */
#include "media/parts/Water.h"
#include "media/paint/Noise.h"
#include "media/parts/Gems.h"

namespace art {

void bubble(Figure& figure, Point centre, double radius, Colour tint) {
    const Colour deep = tint * .35;
    // The film is most transparent at 0 and becomes opaque and pale at 1, so what lies behind the
    // bubble shows mainly through its middle.
    Tones film{{0, alpha(deep, .62)},
               {.55, alpha(mix(deep, tint, .3), .68)},
               {.86, alpha(tint, .85)},
               {1, mix(tint, 0xffffff, .55)}};
    figure.add({.depth = .5, .ambient = .95, .diffuse = .25, .gloss = .8, .focus = 30, .rim = .6}, disc(centre, radius),
               around(centre, radius, film));
    const double x = centre.x, y = centre.y, r = radius;
    figure.mark(oval({x - r * .36, y - r * .42}, r * .26, r * .15, -.7), {0xffffff, .95});
    figure.mark(crescent({x, y}, r * .8, .9, .1), {0xffffff, .45});
}

void drop(Figure& figure, Point tip, double length, Colour colour) {
    // The drop is widest at .72 of its length. A length of 50 makes it 18 wide to each side, 36
    // below the tip, which is the one sharp corner.
    const double x = tip.x, y = tip.y, w = length * .36;
    Shape shape = blob({{x, y, corner},
                        {x + w * .55, y + length * .42},
                        {x + w, y + length * .72},
                        {x, y + length},
                        {x - w, y + length * .72},
                        {x - w * .55, y + length * .42}});
    figure.add(matter::glass, shape,
               down(y, y + length, {{0, mix(colour, 0xffffff, .6)}, {.6, colour}, {1, mix(colour, 0xffffff, .3)}}));
    figure.mark(oval({x - w * .35, y + length * .62}, w * .2, length * .1, .3), {0xffffff, .9});
}

void foam(Figure& figure, const Line& line, double size, int seed) {
    // The same seed gives the same foam in every frame. Both layers and the flying drops draw from
    // this one sequence, so an extra draw early on changes all that follows.
    SeededRandom random(seed);
    const auto places = placesAlong(line, size * .34);
    // Froth in two layers, each lit as one piece: shaded bubbles below, white ones above. Drops fly around.
    const auto froth = [&](double largest, double spread, double lift) {
        std::vector<Shape> heads;
        for (size_t i = 0; i < places.size(); i++) {
            // A single place counts as the middle of the line, which also avoids a division by
            // zero.
            const double t = places.size() > 1 ? double(i) / double(places.size() - 1) : .5;
            // The froth is .4 of `size` high at the ends and 1.15 in the middle. The power makes
            // small bubbles more frequent; the smallest have about .28 of the largest radius.
            const double high = size * (.4 + .75 * std::sin(pi * t)), radius = high * largest * std::pow(random.between(.45, 1), 1.6);
            heads.push_back(oval(places[i] + Point{random.between(-spread, spread), random.between(-spread, spread) - lift} * high, radius * 1.15, radius));
        }
        return together(heads);
    };
    const Matter wet{.depth = .6, .ambient = .88, .diffuse = .36, .gloss = .12, .focus = 12, .rim = .3};
    // `line` must hold at least one point, since `min` and `max` need one. Both layers share this
    // range, so their shading runs over the whole foam and not over single bubbles.
    const double top = std::ranges::min(line, {}, &LinePoint::y).y - size, bottom = std::ranges::max(line, {}, &LinePoint::y).y + size;
    figure.add(wet, froth(.95, .3, 0), down(top, bottom, {0xd8f2ff, 0x9cd0ee}));
    figure.add(wet, froth(.55, .5, .25), down(top, bottom, {0xffffff, 0xe0f4ff}));
    for (size_t i = 0; i < places.size(); i += 4)
        figure.mark(disc(places[i] + Point{random.between(-1.2, 1.2), random.between(-1.9, -.9)} * size, size * random.between(.05, .16)), {0xffffff, .85});
}

void foamClaw(Figure& figure, Point root, double angle, double length, bool clockwise) {
    const double turn = clockwise ? 1 : -1;
    Line line{root};
    Point at = root;
    for (int i = 0; i < 4; i++) {
        // The steps shrink from .36 to .18 of `length` and add up to 1.08. Each turns .75 radians
        // further, so the last heads 2.25 radians away from the first and the claw curls in.
        at = polar(at, angle, length * (.36 - .06 * i));
        line.push_back(at);
        angle += turn * .75;
    }
    figure.add({.depth = .8, .ambient = .85, .diffuse = .42, .gloss = .2, .rim = .4},
               strand(line, length * .42, length * .08),
               along(root, at, {{0, 0xbfeaff}, {.4, 0xffffff}, {1, 0xffffff}}));
}

Shape waveScroll(double length, double height) {
    // The sizes are captured by value, because the shape is drawn after this function has
    // returned.
    return {[=](cairo_t* c) {
        const double l = length, h = height;
        // The crest rolls over to the right and ends in a hook.
        cairo_move_to(c, 0, 0);
        cairo_curve_to(c, l * .25, 0, l * .3, -h * .98, l * .66, -h);
        cairo_curve_to(c, l * .92, -h, l * .98, -h * .5, l * .8, -h * .36);
        cairo_curve_to(c, l * .68, -h * .28, l * .56, -h * .4, l * .6, -h * .56);
        cairo_curve_to(c, l * .66, -h * .42, l * .8, -h * .56, l * .74, -h * .7);
        cairo_curve_to(c, l * .66, -h * .84, l * .48, -h * .74, l * .46, -h * .5);
        // The outline meets the base line level at both ends, so waves set `length` apart join
        // without a kink.
        cairo_curve_to(c, l * .44, -h * .2, l * .7, 0, l, 0);
        cairo_line_to(c, l, h * .22);
        cairo_line_to(c, 0, h * .22);
        cairo_close_path(c);
    }};
}

void reflect(Layer& picture, double height, double strength, double ripple) {
    const Area whole = extentOf(picture);
    const double bottom = whole.y + whole.h;
    Layer image(picture, Area{whole.x, height, whole.w, bottom - height});
    // `place` tells where the image lies in pixels of the picture. At least one row must lie above
    // `height`, or the clamp below has an empty range.
    const PixelBox place = image.boxOn(picture);
    for (int y = 0; y < image.rows(); ++y) {
        const double depth = image.unitsAt(0, y).y - height, near = 1 + depth / 40;  // waves grow towards the viewer
        std::uint32_t* row = image.row(y);
        for (int x = 0; x < image.columns(); ++x) {
            // The logarithm packs the waves closely at the far edge and spreads them towards the
            // viewer: a step of the noise takes about .86 units at depth 0 and 8.6 at depth 108.
            const double wave = fractalNoise(x / image.scale() / (24 * near), 14 * std::log(1 + depth / 12), 2, 3) - .5;
            const int swell = int(ripple * near * wave * image.scale());
            // Rows are read upwards from the line, so the first row shows what stands just above
            // it. The swell shifts the source, half as much sideways, and the clamps repeat the
            // border pixels where it would leave the picture.
            row[x] = picture.row(std::clamp(place.top - 1 - y - swell, 0, place.top - 1))[std::clamp(place.left + x + swell / 2, 0, picture.columns() - 1)];
        }
    }
    // The pixels were written directly into the rows, so the layer is told before the blur works
    // on it.
    image.changed();
    blur(image, .7);
    // The fade aims at a point 60 units below the picture, so the image is still above .2 at the
    // bottom: with 140 units of water it ends at .44, before `strength`.
    fade(image, filled(down(height, bottom + 60, {{0, white}, {1, {0xffffff, .2}}})));
    image.put(picture, strength);
}

}  // namespace art
