/*
 * Paints plain pictures in code, so that a control can be shown without a pack. A cover function
 * tells how much of each pixel a shape fills, and painted() puts the white result into an album
 * kept between calls. Round squares are painted once for each radius and stretched by nine slices,
 * while lineSkin() paints anew at each call, so its skins are best made once and kept. The colour
 * comes in only when applySkin() sets up an image.
 */
#include "engine/ui/Skin.h"

#include <cmath>
#include <functional>
#include <map>

namespace {

constexpr double density = 2;  // pixels a unit, so that round corners stay smooth on large screens

// Paints a white picture, so that it can be used in all colours. `cover` returns how much of a pixel is covered.
Texture painted(int side, const std::function<double(double x, double y)>& cover) {
    static Album album;
    Pixels pixels(side, side);
    for (int y = 0; y < side; ++y)
        for (int x = 0; x < side; ++x) {
            const double share = std::clamp(cover(x + 0.5, y + 0.5), 0., 1.);
            std::fill_n(pixels.at(x, y), 4, std::uint8_t(std::lround(255 * share)));
        }
    return album.add(pixels, density);
}

Texture roundSquare(double radius) {
    static std::map<double, Texture> made;
    // A new radius gets an empty texture here, which the next line takes as not painted yet.
    Texture& square = made[radius];
    if (square) return square;
    const double corner = radius * density;
    // Four pixels stay between the corners for the slice that is stretched: a radius of 4 gives
    // corners of 8 pixels and a side of 20.
    const int side = 2 * int(std::ceil(corner)) + 4;
    return square = painted(side, [&](double x, double y) {
               const double dx = corner - std::min(x, side - x), dy = corner - std::min(y, side - y);
               // The half pixel blends the edge: a pixel whose middle lies exactly on the arc is
               // half covered.
               return radius <= 0 ? 1 : corner + 0.5 - std::hypot(std::max(0., dx), std::max(0., dy));
           });
}

// The two ends must differ, as their squared distance is the divisor. Clamping `t` gives the line
// round ends.
double distance(Point p, Point a, Point b) {  // from p to the line between a and b
    const double dx = b.x - a.x, dy = b.y - a.y;
    const double t = std::clamp(((p.x - a.x) * dx + (p.y - a.y) * dy) / (dx * dx + dy * dy), 0., 1.);
    return std::hypot(p.x - a.x - t * dx, p.y - a.y - t * dy);
}

}  // namespace

Skin plainSkin(Colour colour, double radius) {
    const Texture picture = roundSquare(radius);
    const Size size = picture.size();
    const Rect middle{size.width / 2 - 0.5, size.height / 2 - 0.5, 1, 1};
    return {.picture = picture, .slices = Slices::nine(middle), .colour = colour};
}

Skin lineSkin(std::initializer_list<Point> points, double size, Colour colour) {
    // The line is an eighth of the side thick: size 16 gives 32 pixels, of which it covers 2 on
    // either side of its middle.
    const double side = size * density, half = side / 16;
    const auto cover = [&](double x, double y) {
        double nearest = side;
        for (const Point* p = points.begin(); p + 1 != points.end(); ++p)
            nearest = std::min(nearest, distance({x / side, y / side}, p[0], p[1]) * side);
        return half + 0.5 - nearest;
    };
    return {.picture = painted(int(side), cover), .colour = colour};
}

void applySkin(Image& image, const Skin& skin, const Rect& place) {
    image.scale(1);
    image.texture(skin.picture);
    image.slices(skin.slices);
    image.colour(skin.colour);
    if (skin) image.size(place.width, place.height);
    image.at(place.x, place.y);
}
