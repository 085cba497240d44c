/*
 * Paints a gold coin from three lit layers and shows it at any angle. The flat coin is rendered
 * once into a few pictures of different sizes; a posed coin then squashes and turns the fitting
 * picture over a stack of discs that serves as its edge. The turning coin and the heaps are made
 * of such posed coins.
 */
#include "media/parts/Coins.h"

#include "media/paint/Noise.h"

namespace art {

void coin(cairo_t* c, Point at, double r) {
    Layer rim(c, Area{at.x, at.y, 0, 0}.grown(r + 1)), field = rim.blank(), relief = rim.blank();
    painted(disc(at, r), white)(rim);
    shadow(c, rim, {0, .6}, {0, r * .1}, r * .12);
    illuminate(rim, matter::forged(metal::gold, r * .16));
    rim.put(c);
    painted(disc(at, r * .76),
            along(at + Point{-.5, -.7} * r, at + Point{.5, .7} * r, {0xc07a14, 0xf2b83c, 0xffe99a}))(field);
    innerShadow(field, {0x5a2604, .9}, {0, r * .05}, r * .06, 1.2);
    field.put(c);
    painted(star({at.x, at.y + r * .02}, 5, r * .58, r * .26), white)(relief);
    illuminate(relief, matter::chased(metal::gold, r * .3));
    // The field is already on `c` here, so the star's shadow falls on it.
    shadow(c, relief, {0x4a1c02, .8}, {0, r * .05}, r * .04);
    relief.put(c);
}

namespace {

constexpr double faceRadius = 64;
constexpr double thickness = .17;  // as a share of the radius
constexpr double leastSeen = .3;   // the least visible share of a coin's face, so that a coin never turns into a rod

Layer drawFace(double scale) {
    Layer face(Area{0, 0, 0, 0}.grown(faceRadius), scale);
    clipped(disc({0, 0}, faceRadius), [](cairo_t* c) {
        coin(c, {0, 0}, faceRadius);
        for (int i = 0; i < 72; i++)  // fine lines near the rim
            drawn(curve({polar({0, 0}, i * pi / 36, 54), polar({0, 0}, i * pi / 36, 62)}), {0x5e2c05, .35}, 1.6)(c);
    })(face);
    return face;
}

// The coin's face is drawn only once, in a few sizes. Coins at any angle reuse these pictures.
const Layer& faceFor(double pixels) {
    // Must go from large to small: the loop moves on while the next picture still has enough
    // pixels. The radii are 192, 96, 48 and 24 pixels, so a request for 40 gets 48, and above 192
    // the largest is stretched.
    static const std::vector<Layer> sizes{drawFace(3), drawFace(1.5), drawFace(.75), drawFace(.375)};
    std::size_t i = 0;
    while (i + 1 < sizes.size() && sizes[i + 1].scale() * faceRadius >= pixels) i++;
    return sizes[i];
}

void edge(cairo_t* c, double radius, double squash, double depth) {
    const Paint milled = along({0, -radius}, {0, radius}, {0xc8801a, 0xffe08a, 0x9a5a10, 0xe0a030, 0x5e2c05});
    // Discs from the far end to the near one, .8 apart, merge into a solid side. A coin that faces
    // the player has depth 0 and gets none.
    for (double far = depth; far > 0; far -= .8) placed(painted(disc({0, 0}, radius), milled), {far, 0}, squash, 1)(c);
}

}  // namespace

void starCoin(cairo_t* c, Point at, double radius, CoinPose pose) {
    // Gives 1 at tilt 0 and .3 at pi / 2, with a smooth change between.
    const double squash = std::hypot(std::cos(pose.tilt), leastSeen * std::sin(pose.tilt));
    const Layer& face = faceFor(radius * scaleOf(c));
    cairo_save(c);
    cairo_translate(c, at.x, at.y);
    cairo_rotate(c, pose.towards);
    edge(c, radius, squash, thickness * radius * std::abs(std::sin(pose.tilt)));
    cairo_scale(c, squash, 1);
    // Taking `towards` back after the squash leaves the star turned by `spin` alone, whichever way
    // the coin leans.
    cairo_rotate(c, pose.spin - pose.towards);
    cairo_scale(c, radius / faceRadius, radius / faceRadius);
    face.put(c);
    cairo_restore(c);
}

void turningCoin(cairo_t* c, int frame, int frames, Size size) {
    // Half a turn is enough, since both sides look alike.
    starCoin(c, {size.w / 2, size.h / 2}, std::min(size.w, size.h) * .46, {frame * pi / frames, .5});
}

void coinHeaps(cairo_t* c, const Area& floor) {
    constexpr int rows = 4;
    SeededRandom random(5);
    for (const double side : {-1., 1.})
        for (int row = rows - 1; row >= 0; row--)
            for (int i = 0; i <= rows - row; i++) {
                // Upper rows are drawn first, so the lower ones lie in front. Row 3 has two coins
                // and row 0 has five.
                const double in = 17 + i * 21 + row * 7 + random.between(-4, 4), up = row * 11 + random.between(-2, 2);
                const CoinPose lying{random.between(.7, 1.25), pi / 2 + random.between(-.4, .4), random.between(0, 3)};
                starCoin(c, {floor.middle().x + side * (floor.w / 2 - in), floor.y + floor.h - up}, 15, lying);
            }
}

}  // namespace art
