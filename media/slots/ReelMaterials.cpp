/*
 * Computes reel surfaces pixel by pixel. Each material is a function that returns a light value
 * for a point: above 0 it brightens the reel's own colour, below 0 it darkens it. `materialOnReel`
 * calls the look's chosen function with x measured from the reel's middle, y from its top and the
 * reel's number as `piece`, by which many materials vary from reel to reel. Joints, nails and
 * rivets return early with values of their own, so the grain doesn't run across them.
 */
#include "media/slots/ReelMaterials.h"

#include "media/paint/Noise.h"
#include "media/slots/Machine.h"

#include <algorithm>
#include <cmath>

namespace art {

namespace reelMaterial {

// Lies between 0 and 1 for negative values too: -.25 gives .75. The patterns rely on this, because
// x is negative on the left half of a reel.
static double partOf(double value) { return value - std::floor(value); }

// Light along the edges that face the lamp, and shade along the others. `lit` and `shaded` are the distances to these
// edges.
static double bevel(double lit, double shaded, double wide) { return smooth(wide, 0, lit) - smooth(wide, 0, shaded); }

// Each column of planks gets its own `chance`, which shifts its ends along the reel, so that
// joints of neighbouring planks rarely line up. It also sets the plank's basic brightness.
double planks(double x, double y, double piece) {
    constexpr double wide = 36, length = 260;
    const double number = std::floor(x / wide) + piece, across = partOf(x / wide) * wide;
    const double chance = noise(number * 3.7, 5), end = partOf(y / length + chance * 5) * length;
    if (std::min({across, wide - across, end * 1.4}) < 1.2) return -.74;
    // Folding `across` about the plank's middle draws two nails with one test, at 7.2 and 28.8 of
    // the 36 units, 9 units from the plank's end.
    if (std::hypot(std::abs(across - wide / 2) - wide * .3, end - 9) < 1.9) return -.62;  // nails
    // The noise is stretched far more along y than along x, which makes the grain run down the
    // plank.
    const double grain = fractalNoise(x / 3.2 + piece, y / 75 + number * 9, 4, 3), rings = std::sin(26 * fractalNoise(x / 34 + piece, y / 240 + number * 7, 3, 8));
    return .44 * (grain - .5) + .06 * rings + .3 * (chance - .5) + .2 * bevel(across - 1, wide - across - 1, 3.4);
}

double stones(double x, double y, double piece) {
    constexpr double wide = 62, high = 38;
    // Each course is moved sideways by an amount of its own, which staggers the upright joints.
    // The 9 whole widths in it don't change where the joints lie.
    const double course = std::floor(y / high), down = partOf(y / high) * high, moved = x + wide * (2 * noise(course * 4.3, piece) + 9);
    const double number = std::floor(moved / wide), across = partOf(moved / wide) * wide, rough = fractalNoise(moved / 11, y / 11, 4, 6) - .5;
    // The roughness is added to the distances themselves, so the joints become ragged and the
    // bevel follows the same outline.
    const double upper = std::min(across, down) + 3 * rough, lower = std::min(wide - across, high - down) + 3 * rough;
    if (std::min(upper, lower) < 1.5) return -.45;
    return .3 * rough + .24 * (noise(number * 5.1, course * 3.3 + piece) - .5) + .16 * bevel(upper, lower, 6);
}

// A point on a reel that is covered with square pieces: three tiles or two sheets side by side. `chance` is random for
// each piece; the others are the distances from the point to the piece's upper or left edge, its lower or right edge,
// and the nearest rivet.
struct Square {
    double chance, upper, lower, rivet;
};

// The half step in x puts the middle of a piece at x = 0, so the joints of tiles 47.4 wide lie at
// -23.7 and 23.7. `rivet` is measured after folding the piece onto one quarter, which gives a
// rivet in each corner, 7 units from both edges.
static Square squareAt(double x, double y, double side) {
    const double across = partOf(x / side + .5) * side, down = partOf(y / side) * side;
    return {noise(std::floor(x / side + .5) * 3.1, std::floor(y / side) * 5.3), std::min(across, down), side - std::max(across, down),
            std::hypot(std::min(across, side - across) - 7, std::min(down, side - down) - 7)};
}

constexpr double third = 47.4;  // a third of a reel's width

double tiles(double x, double y, double) {
    const auto [chance, upper, lower, rivet] = squareAt(x, y, third);
    // The joint takes .8 units, and the bevel below subtracts the same amount so that it starts
    // where the joint ends. Change both together.
    if (std::min(upper, lower) < .8) return -.36;
    return .1 * (chance - .5) + .15 * bevel(upper - .8, lower - .8, 3);
}

double sheets(double x, double y, double piece) {
    const auto [chance, upper, lower, rivet] = squareAt(x, y + piece, 71);
    if (std::min(upper, lower) < 1) return -.44;
    // The head of a rivet falls from .22 in its middle to about -.09 at 2.8 units; from there to 4
    // units a dark ring sets it off from the sheet.
    if (rivet < 4) return rivet < 2.8 ? .22 - .11 * rivet : -.28;
    return .11 * (fractalNoise(x / 40 + piece, y * 1.1, 3, 6) - .5) + .14 * (chance - .5) + .13 * bevel(upper - 1, lower - 1, 3);
}

double silk(double x, double y, double piece) {
    return .03 * (noise(x / 9, y * 1.3) - .5) + .05 * std::sin(x / 17 + 2.5 * noise(x / 60 + piece, y / 150));
}

double felt(double x, double y, double piece) {
    return .16 * (fractalNoise(x / 2.4 + 60 * piece, y / 2.4, 3, 5) - .5) + .08 * (noise(x / 50, y / 40 + piece) - .5);
}

// Two sets of slanting seams cross each other, and a button sits at each crossing, where both
// distances are 0. Away from the buttons, the light is -.26 on a seam and rises with the swelling,
// which is complete 14.2 units from the nearest seam.
double quilt(double x, double y, double) {
    constexpr double wide = third;
    const double one = partOf((x + y * .8) / wide), other = partOf((x - y * .8) / wide);
    const double toOne = std::min(one, 1 - one) * wide, toOther = std::min(other, 1 - other) * wide, button = std::hypot(toOne, toOther);
    if (button < 3.4) return .18 - .06 * button;
    const double swelling = smooth(0, wide * .3, std::min(toOne, toOther));
    return -.06 - .2 * (1 - swelling) + (.13 * (1 - one) + .09 * (other - .5)) * swelling;
}

double wool(double x, double y, double) {
    // Each stitch has the form of a V.
    const double across = partOf(x / 13) * 2 - 1, along = partOf(y / 9 + .9 * std::abs(across));
    return .22 * std::sin(pi * along) * std::sin(pi * std::abs(across)) - .15;
}

double canvas(double x, double y, double piece) {  // striped like a tent, in soft folds
    constexpr double wide = third / 2;
    const double bent = x + 3 * noise(x / 40 + piece, y / 130, 4), stripe = std::sin(bent * pi / wide);
    return (stripe > 0 ? .1 : -.12) + .1 * std::sin(bent * pi / wide * 2 + 1);
}

double paper(double x, double y, double piece) {
    const double cloud = fractalNoise(x / 90 + piece, y / 34, 5, 12), fibre = fractalNoise(x / 16, y / 2.4, 3, 4) - .5;
    // The last product is above 0 only for cloud values from .5 to .72 and peaks at .56, so it
    // draws dark creases along the cloud's contours.
    return .15 * fibre + .22 * (cloud - .5) - .15 * smooth(.5, .56, cloud) * smooth(.72, .56, cloud);
}

double ice(double x, double y, double piece) {
    const double bent = 26 * fractalNoise(x / 50, y / 50, 3, 2) + 58 * piece;
    // Adding `bent` before the division makes the cracks wavy, and its share from `piece` gives
    // each reel other shards.
    const Shard shard = shardAt((x + bent) / 58, (y + bent) / 70, 5);
    return .16 * (shard.chance - .5) + .07 * (shard.x - shard.y) + .28 * smooth(.05, 0, shard.edge);
}

double water(double x, double y, double piece) {  // a pool with light playing on its bottom
    const double bent = 30 * fractalNoise(x / 40, y / 40, 3, 2) + 44 * piece;
    const double net = smooth(.28, 0, shardAt((x + bent) / 44, (y - bent) / 34, 4).edge), finer = smooth(.3, 0, shardAt((x - bent) / 27, (y + bent) / 21, 8).edge);
    // Squaring the nets narrows their bright lines and keeps the space between them dark. The
    // finer net is bent the opposite way, so the two don't run in parallel.
    return .14 * net * net + .06 * finer * finer + .08 * (noise(x / 60, y / 60) - .5) - .03;
}

// Scales are circles of radius 20 around points on the upper edge of their row, with odd rows
// moved by half a width. Where the row's own circle ends, at a distance of 1, the row beneath
// shows, darkest close to that edge as if in its shadow.
double scales(double x, double y, double) {
    constexpr double wide = 40, high = wide / 2;
    const auto from = [&](double row) { return std::hypot((partOf(x / wide + .5 * row) - .5) * wide, y - row * high) / high; };
    const double row = std::floor(y / high), upper = from(row);  // each row lies on the one beneath
    return upper < 1 ? .13 * smooth(.7, .96, upper) - .03 : -.06 - .2 * smooth(1.35, 1, upper);
}

double turf(double x, double y, double piece) {  // mown in stripes
    const double bent = x + 3 * noise(x / 6, y / 14, 2), blade = fractalNoise(bent / 1.7 + 90 * piece, y / 11, 3, 7) - .5;
    return .3 * blade + (partOf(y / 132) < .5 ? .04 : -.09);
}

double combs(double x, double y, double) {
    constexpr double wide = 30, high = wide * 1.732;
    // The direction and distance from the middle of the nearest comb cell. `shift` selects the odd or the even rows.
    const auto from = [&](double shift) {
        return Point{(partOf(x / wide + shift) - .5) * wide, (partOf(y / high + shift) - .5) * high};
    };
    const Point one = from(0), other = from(.5), at = std::hypot(one.x, one.y) < std::hypot(other.x, other.y) ? one : other;
    // The distance to the nearest side of the hexagon: 0 on the wall, 15 in the middle. The
    // absolute values fold the six sides into two cases.
    const double wall = wide / 2 - std::max(std::abs(at.x), std::abs(at.x) * .5 + std::abs(at.y) * .866);
    return wall < 2.2 ? .13 - .04 * wall : -.18 + .13 * smooth(-12, 14, at.y + at.x * .5) + .09 * smooth(2, 9, wall);
}

double night(double x, double y, double piece) {  // stars, and the mist between them
    const Shard star = shardAt(x / 17 + 9 * piece, y / 17, 3);
    // Squaring `chance` keeps most stars tiny, and the factor below also dims the small ones.
    const double shine = smooth(.02 + .07 * star.chance * star.chance, 0, std::hypot(star.x, star.y));
    return .4 * (fractalNoise(x / 70 + 2 * piece, y / 90, 5, 21) - .6) + .6 * shine * star.chance;
}

}  // namespace reelMaterial

// The game's own motif, woven into silk or painted on tiles.
static void motifs(cairo_t* c, const SlotLook& look, const Area& reel, Colour own, bool onTiles) {
    const double apart = onTiles ? reelMaterial::third : 36, size = apart * .38;
    std::vector<Shape> all;
    // On tiles each motif falls in the middle of a tile, because rows and columns use the tile's
    // own width. On silk, odd rows move by half a step.
    for (int row = 0; row * apart < reel.h; row++)
        for (int place = -3; place <= 3; place++)
            all.push_back(look.pattern({reel.middle().x + (place + (row % 2 && !onTiles ? .5 : 0)) * apart, reel.y + (row + .5) * apart}, size));
    painted(together(all), alpha(mix(own, white, .6), .14))(c);
}

Drawing materialOnReel(const SlotLook& look, const Area& reel, Colour own) {
    if (!look.reelMaterial) return {};
    // The drawing keeps a reference to the look, which must outlive it, but copies of the reel and
    // the colour.
    return [&look, reel, own](cairo_t* c) {
        Layer layer(c, reel);
        perPixel(layer, [&](double x, double y) {
            // Dividing by the width turns the reel's place into a number, and rounding absorbs the
            // gaps: a reel 142 wide at x = 300 gives 2.11 and so 2.
            const double light = look.reelMaterial(x - reel.middle().x, y - reel.y, std::round(reel.x / reel.w));
            // A light of .2 mixes in a fifth of white; the gap between planks, -.74, leaves .26 of
            // the colour.
            return light > 0 ? mix(own, white, light) : own * (1 + light);
        });
        // Motifs must follow the pixels, which would cover them. The material is recognised by
        // comparing functions, so a wrapper around `silk` or `tiles` would get no motifs.
        if (look.reelMaterial == reelMaterial::silk || look.reelMaterial == reelMaterial::tiles) motifs(layer, look, reel, own, look.reelMaterial == reelMaterial::tiles);
        layer.put(c);
    };
}

}  // namespace art
