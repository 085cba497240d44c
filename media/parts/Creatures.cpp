/*
 * Adds laughing mouths, outward-looking eyes and ring patterns to modelled creatures. The first
 * two cut into a mass that the caller already has and add new masses for tongue, teeth and
 * eyeballs, while the rings are a function from place and colour to colour. Depths of mouth and
 * teeth are measured on the face, so its shape must be in place before the mouth is made.
 */
#include "media/parts/Creatures.h"

namespace art {

void grin(Sculpture& sculpture, Mass& face, const Joint& joint, const Grin& grin) {
    face.on(joint);
    const double half = grin.half, low = grin.open * half;
    const Vec front = face.front(grin.at + Point{0, low * .3});
    const auto node = [&](double x, double y, bool sharp = false) { return Node(grin.at.x + x * half, grin.at.y + y, sharp); };
    // A closed smile has `low` 0 and would vanish, so the cut keeps at least .08 of the half
    // width.
    const double thin = std::max(low, .08 * half);
    face.blend(.06 * half).hollow(blob({node(-1, -.24 * half, true), node(-.5, -.03 * half), node(0, 0), node(.5, -.03 * half), node(1, -.24 * half, true), node(.66, thin * .66), node(0, thin), node(-.66, thin * .66)}),
                                  front.z + 2 * half, front.z - grin.deep * half, grin.inside);
    if (low <= 0) return;
    sculpture.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(joint).ball({grin.at.x, grin.at.y + low * .92, front.z - grin.deep * half * .7}, {half * .56, low * .42, half * .36}, 0xf46e80);
    if (grin.teeth <= 0) return;
    Mass& teeth = sculpture.mass({.gloss = .6, .focus = 60, .flesh = .3, .glow = .5}, 0).on(joint);
    for (int i = -3; i <= 3; i++) {
        // Roots follow the curve of the upper lip: y grows downwards, so the outermost tooth, i =
        // 3, sits .2 * (3 / 3.6)² = .14 half widths higher than the middle one.
        const double x = grin.at.x + i * half * .25, up = grin.at.y - .2 * half * std::pow(i / 3.6, 2);
        const double z = face.front({x, up - .06 * half}).z - .12 * half;
        teeth.limb({x, up, z}, half * .12, {x, up + grin.teeth, z}, half * .02, 0xfffaf0);
    }
}

void sideEyes(Sculpture& sculpture, Mass& head, const Joint& joint, Eyeball eyeball, double turn) {
    const Vec at = eyeball.at;
    // eye() adds the place again inside the joint, so it is cleared here and goes into the
    // mirrored joint instead. The eyeball is a copy; the caller's stays whole.
    eyeball.at = {};
    for (const double side : {-1., 1.}) eye(sculpture, head, joint.at({side * at.x, at.y, at.z}, {.turn = side * turn}), eyeball, side);
    // eye() leaves the head on the eye's socket.
    head.on(joint);
}

std::function<Colour(Vec, Colour)> ringed(std::vector<Vec> line, double width, double reach, Colour fold, double strength) {
    return [=, line = std::move(line)](Vec place, Colour before) {
        double nearest = reach, along = 0, since = 0;
        for (std::size_t i = 0; i + 1 < line.size(); i++) {
            const Vec way = line[i + 1] - line[i];
            const double far = length(way), t = std::clamp(dot(place - line[i], way) / (far * far), 0., 1.), off = length(place - between(line[i], line[i + 1], t));
            if (off < nearest) nearest = off, along = since + t * far;
            since += far;
        }
        // A place beyond reach, or nearest to either end of the line, keeps its colour. Folds peak
        // at multiples of `width`, and the sixth power makes them narrow: a quarter of the way to
        // the next one only .5^6 = .016 of the strength is left.
        return along <= 0 || along >= since ? before : mix(before, fold, strength * std::pow(.5 + .5 * std::cos(along / width * 2 * pi), 6));
    };
}

}  // namespace art
