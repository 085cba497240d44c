/*
 * Collects the parts of modelled bodies and hands them to a Tracer, which makes the picture. The
 * shape methods turn their arguments into solids, which all go through add(); it places them in
 * space and gives them a bounding ball and the current blend width. Joint and blend are therefore
 * settings for what follows and leave earlier parts as they are. Hollows are ordinary solids that
 * get a flag afterwards, while dyes and patterns share a second list that keeps the order of the
 * calls.
 */
#include "media/sculpt/Sculpture.h"

#include <utility>

#include "media/sculpt/Solids.h"
#include "media/sculpt/Tracer.h"

namespace art {

Mass::Mass(const Finish& finish, double blend) : finish(finish), flow(blend) {}
// Defined here because the header only declares Solid and Dye, and the vectors need the complete
// types to destroy them.
Mass::~Mass() = default;

Mass& Mass::on(const Joint& to) {
    joint = to;
    return *this;
}

Mass& Mass::blend(double width) {
    flow = width;
    return *this;
}

// `middle` is that of a ball around it, on the joint where it stands.
Solid& Mass::add(Solid solid, const Joint& where, Vec middle, double reach) {
    solid.axes = Axes(where);
    solid.flow = float(flow);
    // Two bounding balls: centre and reach are the solid's own, around and within belong to the
    // chain it is part of. They start out equal, and chain() widens the second pair.
    solid.centre = solid.around = Vec3(where.out(middle));
    solid.reach = solid.within = float(reach);
    // Taken before the solid is stored, so this is its own index: a single solid is a chain of
    // one.
    solid.chain = int(solids.size());
    // The reference holds only until the next add(), which may move the whole vector.
    return solids.emplace_back(std::move(solid));
}

Mass& Mass::ball(Vec at, Vec radii, Colour colour, double tilt) {
    add({.radii = Vec3(radii), .colour = linear(colour)}, joint.at(at, {.tilt = tilt}), {}, std::max({radii.x, radii.y, radii.z}));
    return *this;
}

// Its y runs along the limb.
static Joint towards(Vec from, Vec to, Vec x) {
    Joint result(from);
    result.y = unit(to - from);
    // Takes out the part of x that runs along the limb, so the axes stand at right angles. It
    // needs two different ends and an x that isn't parallel to the limb.
    result.x = unit(x - result.y * dot(x, result.y));
    result.z = cross(result.x, result.y);
    return result;
}

// A cross product with a nearly parallel vector almost vanishes, so limbs that run close to z are
// crossed with x instead. The length of the result doesn't matter, as towards() makes it a unit.
static Vec anyAcross(Vec way) { return std::abs(unit(way).z) < .9 ? cross(way, {0, 0, 1}) : cross(way, {1, 0, 0}); }

Mass& Mass::limb(Vec from, double radius, Vec to, double radiusThere, Colour colour) {
    return chain({{from, radius}, {to, radiusThere}}, colour);
}

// Needs at least two beads, and neighbours must lie apart, since their directions are made into
// unit vectors.
Mass& Mass::chain(const std::vector<Bead>& beads, Colour colour) {
    // Indices beyond the ends give the first or last bead, so the curve has neighbours to work
    // with there too.
    const auto bead = [&](std::ptrdiff_t i) -> const Bead& {
        return beads[std::size_t(std::clamp<std::ptrdiff_t>(i, 0, std::ptrdiff_t(beads.size()) - 1))];
    };
    std::vector<Bead> line{beads.front()};
    for (std::ptrdiff_t i = 0; i + 1 < std::ptrdiff_t(beads.size()); i++) {
        const Vec a = bead(i - 1).at, b = bead(i).at, c = bead(i + 1).at, d = bead(i + 2).at;
        const auto bend = [](Vec before, Vec after) { return std::acos(std::clamp(dot(unit(before), unit(after)), -1., 1.)); };
        // Adds up the bends at both ends of this stretch; the chain's own ends count as 0. A total
        // of .3 gives ceil(1.2) + 1 = 3 pieces, and a right angle reaches the limit of 5. Nearly
        // straight stretches stay whole, which saves solids.
        const double turn = (i > 0 ? bend(b - a, c - b) : 0) + (i + 2 < std::ptrdiff_t(beads.size()) ? bend(c - b, d - c) : 0);
        const int pieces = turn < .08 ? 1 : std::clamp(int(std::ceil(turn * 4)) + 1, 2, 5);
        for (int k = 1; k <= pieces; k++) {
            const double t = double(k) / pieces;
            // A Catmull-Rom curve: it gives b at t = 0 and c at t = 1, so it passes through every
            // bead. k starts at 1 because b is in the line already.
            const Vec at = (b * 2 + (c - a) * t + (a * 2 - b * 5 + c * 4 - d) * (t * t) + (b * 3 - a - c * 3 + d) * (t * t * t)) * .5;
            line.push_back({at, bead(i).radius + (bead(i + 1).radius - bead(i).radius) * t});
        }
    }
    Vec across = joint.along(anyAcross(line[1].at - line[0].at)), middle;
    double since = 0;
    const std::size_t first = solids.size();
    for (std::size_t i = 0; i + 1 < line.size(); i++) {
        const Vec from = joint.out(line[i].at), to = joint.out(line[i + 1].at);
        const Joint way = towards(from, to, across);
        const double height = length(to - from), widest = std::max(line[i].radius, line[i + 1].radius);
        // Each piece takes its sideways axis from the one before, so the surface's grain doesn't
        // jump at the joints.
        across = way.x;
        add({.kind = Solid::Kind::limb, .continued = i > 0, .radii = {float(line[i].radius), float(line[i + 1].radius), 0},
             .height = float(height), .since = float(since), .colour = linear(colour)},
            way, {0, height / 2, 0}, height / 2 + widest);
        since += height;
        middle = middle + between(from, to, .5) * (1. / double(line.size() - 1));
    }
    // The shared ball must hold the balls of all pieces, so it takes the largest distance from the
    // common middle plus reach. All pieces then carry the index of the first as their chain.
    double within = 0;
    for (std::size_t i = first; i < solids.size(); i++) within = std::max(within, double(length(solids[i].centre - Vec3(middle)) + solids[i].reach));
    for (std::size_t i = first; i < solids.size(); i++)
        solids[i].chain = int(first), solids[i].around = Vec3(middle), solids[i].within = float(within);
    return *this;
}

Mass& Mass::plate(const Shape& shape, double z, double thickness, double round, Colour colour, Point curl) {
    const auto outline = std::make_shared<const Outline>(shape);
    const Point middle = outline->within.middle();
    const Size half{outline->within.w / 2, outline->within.h / 2};
    // What bends is steeper than its distances say.
    const float steep = float(1 / std::hypot(1, 2 * curl.x / half.w, 2 * curl.y / half.h));
    // Curl is divided by the squared half size, so that times the squared distance it gives the
    // full curl at the edge. The slope there is 2 * curl / half: with curl 10 and half 20 it is 1,
    // and steep becomes .71. The edge radius can't exceed half the thickness.
    add({.kind = Solid::Kind::plate, .radii = {0, 0, float(thickness / 2)}, .round = float(std::min(round, thickness / 2)),
         .curl = {float(curl.x / (half.w * half.w)), float(curl.y / (half.h * half.h)), steep}, .outline = outline, .colour = linear(colour)},
        joint.at({0, 0, z}), {middle.x, middle.y, (curl.x + curl.y) / 2},
        std::hypot(half.w, half.h, thickness / 2 + std::abs(curl.x) + std::abs(curl.y)));
    return *this;
}

Mass& Mass::turnery(const Shape& profile, Vec at, Colour colour) {
    // The mirrored half makes the outline symmetrical, so half its width is the radius of the
    // turned body and the half diagonal reaches its farthest rim.
    const auto outline = std::make_shared<const Outline>(together({profile, mirrored(profile, 0)}));
    add({.kind = Solid::Kind::turnery, .outline = outline, .colour = linear(colour)}, joint.at(at), {0, outline->within.middle().y, 0},
        std::hypot(outline->within.w / 2, outline->within.h / 2));
    return *this;
}

Mass& Mass::ring(Vec at, double radius, double thickness, Colour colour) {
    add({.kind = Solid::Kind::ring, .radii = {float(radius), float(thickness), 0}, .colour = linear(colour)}, joint.at(at), {}, radius + thickness);
    return *this;
}

Mass& Mass::hollow(Vec at, Vec radii, Colour inside, double tilt) {
    ball(at, radii, inside, tilt);
    solids.back().hollow = true;
    return *this;
}

Mass& Mass::hollow(const Shape& shape, double near, double far, Colour inside) {
    // `near` has to be the larger z: 30 and 10 give a cut 20 thick around z 20.
    plate(shape, (near + far) / 2, near - far, 0, inside);
    solids.back().hollow = true;
    return *this;
}

Mass& Mass::picture(const Drawing& drawing, const Area& within) {
    constexpr double fineness = 4;
    // Drawn once, at four pixels per unit, and shared by all copies of the rule, which keeps it
    // alive.
    const auto sheet = std::make_shared<Layer>(within, fineness);
    drawing(*sheet);
    return pattern([=](Vec place, Colour before) {
        // Rounded down before the conversion, which would cut towards zero: -.4 must become column
        // -1, outside, and not 0. The place's z plays no part.
        const int column = int(std::floor((place.x - within.x) * fineness)), row = int(std::floor((place.y - within.y) * fineness));
        if (column < 0 || row < 0 || column >= sheet->columns() || row >= sheet->rows()) return before;
        const std::uint32_t pixel = std::as_const(*sheet).row(row)[column], covered = pixel >> 24;
        if (!covered) return before;
        // Cairo stores colours multiplied by their alpha; the division undoes this. Fully clear
        // pixels have returned before, so it never divides by 0.
        const auto channel = [&](int shift) { return double(pixel >> shift & 255) / covered; };
        return mix(before, {channel(16), channel(8), channel(0)}, covered / 255.);
    });
}

Mass& Mass::unseen() {
    ghost = true;
    return *this;
}

// Walks from z 2000 towards the body and stops at the first surface. It sees only the parts added
// so far and uses the current joint. If it meets nothing, z is 0.
Vec Mass::front(Point at) const {
    Group all;
    for (const Solid& solid : solids) all.add(solid);
    constexpr double farthest = 2000;
    const Vec3 way(joint.z), start(joint.out({at.x, at.y, 0}));
    for (float z = farthest; z > -farthest;) {
        const float gap = all.distance(start + way * z);
        if (gap < .02f) return {at.x, at.y, z};
        // Goes nine tenths of the free distance, so as not to overshoot where blended distances
        // are inexact, but at least .02, so that the walk ends.
        z -= std::max(gap * .9f, .02f);
    }
    return {at.x, at.y, 0};
}

Mass& Mass::dye(Vec at, Vec radii, Colour colour, double softness, double tilt) {
    // The colour's alpha becomes the strength of the dye, so a half clear colour tints only by
    // half.
    dyes.push_back({.axes = Axes(joint.at(at, {.tilt = tilt})), .radii = Vec3(radii), .softness = float(softness), .colour = linear(colour), .strength = float(colour.a)});
    return *this;
}

Mass& Mass::pattern(std::function<Colour(Vec, Colour)> rule) {
    // Keeps the joint of this moment, so a later on() doesn't shift the pattern.
    dyes.push_back({.joint = joint, .rule = std::move(rule)});
    return *this;
}

Layer Sculpture::render(cairo_t* under) const { return Tracer(*this, under).picture(); }

}  // namespace art
