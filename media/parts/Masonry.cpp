/*
 * Makes drawings that lay weathered surfaces over a wall or roof of any colour. Each maker hands a
 * function for the colour at a place to coated, which runs it over the pixels of a layer and puts
 * the layer on the canvas. The colours are mostly see-through, light where the surface is bright
 * and dark where it is dull, so the paint beneath still shows. The seeds alone vary the pattern,
 * and equal arguments give an equal wall.
 */
#include "media/parts/Masonry.h"

#include "media/paint/Noise.h"

namespace art {

// Rows are half a brick high and shift by half a brick from one to the next. Joints are a tenth of
// a brick wide both ways, as .2 of a row is .1 of a brick. With brick 10 the place (3, 12) is in
// row 2, at .3 across and .4 down, so it is brick.
static Colour brickAt(double x, double y, double brick) {
    const double row = std::floor(y / brick * 2), along = x / brick + row * .5;
    const double across = along - std::floor(along), down = y / brick * 2 - row;
    if (across < .1 || down < .2) return {0x3c2420, .4};
    return alpha(mix(0x7c3420, 0xb4643c, noise(std::floor(along), row, 5)), .55);
}

static Colour washedAt(double x, double y, double grain, double foot, int seed) {
    // The noise is stretched 4.5 times more in height than in width, which gives streaks running
    // down. Foot pulls the value towards dark.
    const double wash = fractalNoise(x / (grain * 2), y / (grain * 9), 4, seed) - .5 - .2 * foot;
    return wash > 0 ? Colour{0xfff8e0, std::min(.5, wash * 1.5)} : Colour{0x3c2840, std::min(.5, -wash * 1.1)};
}

static Drawing coated(const Area& wall, const std::function<Colour(double x, double y, double foot)>& coat) {
    // Everything is captured by value, since the drawing runs after this function has returned.
    // Foot is 0 in the upper half of the wall and rises to 1 at its bottom.
    return [=](cairo_t* c) {
        Layer layer(c, wall);
        perPixel(layer, [&](double x, double y) { return coat(x, y, smooth(wall.y + wall.h * .5, wall.y + wall.h, y)); });
        layer.put(c);
    };
}

Drawing weathered(const Area& wall, double brick, int seed) {
    return coated(wall, [=](double x, double y, double foot) {
        const double worn = fractalNoise(x / (brick * 5), y / (brick * 4), 4, seed) + .07 * foot;
        // The higher limit has to be asked first: the narrow band from .665 to .68 around the bare
        // bricks is what makes the edge.
        if (worn > .68) return brickAt(x, y, brick);
        if (worn > .665) return Colour{0x2c1810, .35};  // the shadow of the plaster's broken edge
        return washedAt(x, y, brick, foot, seed + 3);
    });
}

Drawing plaster(const Area& wall, double grain, int seed) {
    return coated(wall, [=](double x, double y, double foot) { return washedAt(x, y, grain, foot, seed); });
}

Drawing ashlar(const Area& wall, double stone, int seed) {
    return coated(wall, [=](double x, double y, double foot) {
        // A course is half a stone high. Its own shift and stretch keep the upright joints of
        // neighbouring courses from lining up.
        const double course = std::floor(y / stone * 2), shift = noise(course, 3, seed) * 3;
        const double along = x / stone * (.8 + .5 * noise(course, 9, seed)) + shift, number = std::floor(along);
        // The distances of a place from the stone's edges, in heights of a stone.
        const double left = (along - number) * 2, upper = y / stone * 2 - course, right = 2 - left, lower = 1 - upper;
        const double rough = .07 * (fractalNoise(x / stone * 5, y / stone * 5, 3, seed + 2) - .5);
        // The rough noise moves the limit, so the joints waver instead of being ruled lines.
        if (std::min({left, upper, right, lower}) < .055 + rough) return Colour{0x1c1420, .42};
        // The limits are given in reverse, so smooth is 1 at the edge and 0 from .2 inwards. Left
        // and upper edges gain light, right and lower ones lose rather more, as if lit from the
        // upper left.
        const double edge = smooth(.2, .06, std::min(left, upper)) - 1.2 * smooth(.2, .06, std::min(right, lower));
        const double own = .5 * (noise(number * 1.7, course * 1.3, seed + 5) - .5), worn = 4 * rough;
        const double light = own + worn + .3 * edge - .16 * foot;
        return light > 0 ? Colour{0xfff4dc, std::min(.5, light)} : Colour{0x2a2038, std::min(.55, -light)};
    });
}

Drawing tiling(const Area& roof, double tile, int seed) {
    return coated(roof, [=](double x, double y, double foot) {
        const double course = std::floor(y / tile), along = x / tile * 1.35 + .5 * course + 3 * noise(course, 1, seed);
        // Across is 0 in the middle of a tile and 1 or -1 at its sides. The shade of the lower end
        // sets in at .62 down in the middle but at .32 by the sides, which rounds the tile.
        const double across = 2 * (along - std::floor(along)) - 1, down = y / tile - course;
        const double worn = fractalNoise(x / (tile * 9), y / (tile * 6), 4, seed + 1) - .5;
        const double own = .45 * (noise(std::floor(along) * 1.7, course * 2.3, seed + 2) - .5);
        // Each tile ends in a curve, which throws shade on the next row.
        const double edge = .2 - .3 * smooth(.62, .95, down + .3 * across * across) - .12 * smooth(.8, 1, std::abs(across));
        // Moss needs height, wear and fine noise together: foot adds up to .26, so it gathers
        // towards the eaves but stays in patches.
        const double moss = smooth(.16, .42, .26 * foot + worn + .3 * (fractalNoise(x / tile * 2, y / tile * 2, 3, seed + 3) - .5));
        const double light = own + 1.1 * worn + edge;
        const Colour tone = light > 0 ? Colour{0xffe8c8, std::min(.45, light)} : Colour{0x1c1038, std::min(.5, -light)};
        return moss > 0 ? mix(tone, {light > .1 ? 0x9cb85cu : 0x5c8048u, .62}, .8 * moss) : tone;
    });
}

}  // namespace art
