/*
 * Measures how far a place lies from each kind of solid, below 0 inside, which is what lets a look
 * move forward in long steps. A flat outline is painted once into a grid of distances and
 * afterwards only looked up; plates and turned solids build on it. Each measurement first brings
 * the place into the solid's own axes.
 */
#include "media/sculpt/Solids.h"

namespace art {

// Values up to 4 pass, so a colour may be brighter than white; negative ones become 0, as a broken
// power of them is not a number.
Vec3 linear(Colour colour) {
    const auto value = [](double v) { return float(std::pow(std::clamp(v, 0., 4.), 2.2)); };
    return {value(colour.r), value(colour.g), value(colour.b)};
}

// ---------------------------------------------------------------- outlines

static Area boundsOf(const Shape& shape) {
    // A recording surface without extents has no edge, so the path is measured whole wherever it
    // lies.
    cairo_surface_t* surface = cairo_recording_surface_create(CAIRO_CONTENT_ALPHA, nullptr);
    cairo_t* c = cairo_create(surface);
    shape(c);
    double left, top, right, bottom;
    cairo_path_extents(c, &left, &top, &right, &bottom);
    cairo_destroy(c);
    cairo_surface_destroy(surface);
    return {left, top, right - left, bottom - top};
}

Outline::Outline(const Shape& shape) : within(boundsOf(shape)) {
    constexpr double fineness = 160;
    // The longer side gets 160 pixels: an outline of 60 by 20 is held at about 2.67 pixels a unit.
    const double size = std::max(within.w, within.h), scale = fineness / size;
    perUnit = float(scale);
    Layer layer(within.grown(size * .06), scale);
    // The lookup counts from the grid's corner, so the bounds now become those of the layer,
    // margin included.
    within = extentOf(layer);
    painted(shape, white)(layer);
    distances = distanceInside(layer.coverage());
    // From pixels, positive inside, to units, negative inside.
    for (float& value : distances.values) value = -value / perUnit;
    blur(distances, 1);
}

float Outline::operator()(float x, float y) const {
    const float column = (x - float(within.x)) * perUnit - .5f, row = (y - float(within.y)) * perUnit - .5f;
    // Stopping just short of the last column keeps the right neighbour in the grid: with 100
    // columns, `left` is at most 98. Rows are held the same way.
    const float inX = std::clamp(column, 0.f, float(distances.columns) - 1.001f),
                inY = std::clamp(row, 0.f, float(distances.rows) - 1.001f);
    const int left = int(inX), top = int(inY);
    const float right = inX - float(left), down = inY - float(top), *upper = distances.row(top) + left,
                *lower = distances.row(top + 1) + left;
    const float value = (upper[0] + (upper[1] - upper[0]) * right) * (1 - down) + (lower[0] + (lower[1] - lower[0]) * right) * down;
    const float outX = column - inX, outY = row - inY;
    // Beyond the grid, the way back to its edge is added, so the distance keeps growing.
    return outX == 0 && outY == 0 ? value : value + std::sqrt(outX * outX + outY * outY) / perUnit;
}

// ---------------------------------------------------------------- solids

static float limb(const Solid& s, Vec3 p) {
    const float aside = std::sqrt(p.x * p.x + p.z * p.z), here = s.radii.x, there = s.radii.y;
    const float slope = (here - there) / std::max(s.height, 1e-6f);
    const auto toBall = [&](float y, float radius) { return std::sqrt(aside * aside + (p.y - y) * (p.y - y)) - radius; };
    // One end's ball holds the other, so no cone touches both.
    if (std::abs(slope) >= 1) return std::min(toBall(0, here), toBall(s.height, there));
    // `along` runs down the slanted side. With radii 10 and 4 and height 10, slope is .6 and
    // across .8; a place 10 aside at y 0 gives -6, so the first ball counts.
    const float across = std::sqrt(1 - slope * slope), along = p.y * across - aside * slope;
    if (along < 0) return toBall(0, here);
    if (along > across * s.height) return toBall(s.height, there);
    return aside * across + p.y * slope - here;
}

// `flat` lies outside an outline, `deep` beyond half a thickness; edges are round.
static float extruded(float flat, float deep, float round) {
    // With round 1, a place level with both faces (0, 0) lies .41 outside, since the corner is cut
    // to an arc.
    const float x = flat + round, y = deep + round, outX = std::max(x, 0.f), outY = std::max(y, 0.f);
    return std::min(std::max(x, y), 0.f) + std::sqrt(outX * outX + outY * outY) - round;
}

float Solid::distance(Vec3 place) const {
    const Vec3 p = axes.in(place);
    switch (kind) {
        case Kind::ball: {
            const Vec3 share{p.x / radii.x, p.y / radii.y, p.z / radii.z};
            const Vec3 steep{share.x / radii.x, share.y / radii.y, share.z / radii.z};
            const float from = length(share), slope = length(steep);
            // Exact for an even ball: radius 30 seen from 60 gives 2 * 1 / (2 / 30) = 30. At the
            // very middle this would be 0 / 0, hence the smallest radius.
            return slope < 1e-9f ? -std::min({radii.x, radii.y, radii.z}) : from * (from - 1) / slope;
        }
        case Kind::limb: return limb(*this, p);
        case Kind::plate: {
            // Bending shifts z by the square of the distance from the middle; curl.z then scales
            // the measured distance.
            const float z = p.z - curl.x * p.x * p.x - curl.y * p.y * p.y;
            return extruded((*outline)(p.x, p.y), std::abs(z) - radii.z, round) * curl.z;
        }
        case Kind::turnery: return (*outline)(std::sqrt(p.x * p.x + p.z * p.z), p.y);
        case Kind::ring: {
            const float aside = std::sqrt(p.x * p.x + p.y * p.y) - radii.x;
            return std::sqrt(aside * aside + p.z * p.z) - radii.y;
        }
    }
    return 0;
}

Vec3 Solid::grain(Vec3 place) const {
    const Vec3 p = axes.in(place);
    // Adding the length of the chain so far lets a pattern run on from piece to piece.
    return {p.x, p.y + since, p.z};
}

}  // namespace art
