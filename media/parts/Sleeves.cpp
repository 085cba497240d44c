/*
 * Draws arms that grow out of a body, bare or in sleeves, and a loose band of silk. `dressedArm`
 * takes the arm's middle line from `alongArm`, wraps stretches of it with `limb`, and has `grow`
 * set the piece on the figure, where `melt` dissolves its beginning into similar colours. `melt`
 * reads the canvas, so the trunk must be drawn before its arms. The far part of a bare arm, or the
 * hem of a sleeve, is then drawn a second time to lie on top.
 */
#include "media/parts/Sleeves.h"

#include "media/parts/Faces.h"

namespace art {

Line alongArm(const Joints& joints, double spacing) {
    const auto& [shoulder, elbow, wrist] = joints;
    const Point before = between(shoulder, elbow, .62), after = between(elbow, wrist, .38);
    Line path{shoulder, between(shoulder, elbow, .3)};
    // Rounds the elbow with a quadratic Bézier curve that has the elbow as its control point.
    // Halfway, at i = 2, the path is a quarter `before`, half `elbow` and a quarter `after`, so it
    // cuts the corner.
    for (int i = 0; i <= 4; i++) path.push_back(between(between(before, elbow, i / 4.), between(elbow, after, i / 4.), i / 4.));
    path.push_back(between(elbow, wrist, .7));
    path.push_back(wrist);
    return placesAlong(path, spacing);
}

// Joins tapered strands, with a disc at each point to close the gaps at bends. The width changes
// with the index and not with the length, so the points should be evenly spaced: from 20 to 10
// over five points, the third gets 15. A path needs two points, since one would divide 0 by 0.
Shape limb(const Line& path, double widthAtRoot, double widthAtTip) {
    std::vector<Shape> pieces;
    for (std::size_t i = 0; i < path.size(); i++) {
        const auto widthAt = [&](std::size_t at) { return lerp(widthAtRoot, widthAtTip, double(at) / double(path.size() - 1)); };
        pieces.push_back(disc(path[i], widthAt(i) / 2));
        if (i > 0) pieces.push_back(strand({path[i - 1], path[i]}, widthAt(i - 1), widthAt(i)));
    }
    return together(std::move(pieces));
}

namespace {

// How much two pixels differ in hue or in brightness, whichever is more.
double unlike(std::uint32_t a, std::uint32_t b) {
    const auto channel = [](std::uint32_t pixel, int shift) { return double(pixel >> shift & 255); };
    // At least 1, so that black does not divide by zero below.
    const auto brightest = [&](std::uint32_t pixel) { return std::max({channel(pixel, 0), channel(pixel, 8), channel(pixel, 16), 1.}); };
    const double most = brightest(a), mostBelow = brightest(b);
    if (channel(b, 24) < 250) return 1;  // transparent or at an edge
    // Compares brightness with the alpha divided out, since the colours are premultiplied. `melt`
    // skips empty pixels, so the alpha of `a` is not zero here.
    double other = std::abs(most / channel(a, 24) - mostBelow / channel(b, 24));
    // Dividing by the brightest channel leaves the hue alone: (200, 100, 50) and (100, 50, 25)
    // both give 1, .5, .25, so when opaque they differ only in brightness, by .39.
    for (int shift = 0; shift < 24; shift += 8) other = std::max(other, std::abs(channel(a, shift) / most - channel(b, shift) / mostBelow));
    return other;
}

// Hides the beginning of a limb where the colours below are similar.
void melt(Layer& limb, const Layer& below, Point root, double reach) {
    const PixelBox box = limb.boxOn(below);
    for (int y = 0; y < limb.rows(); y++) {
        std::uint32_t* pixels = limb.row(y);
        // Shifted by the box, so that x means the same place in both layers.
        const std::uint32_t* under = below.row(y + box.top) + box.left;
        for (int x = 0; x < limb.columns(); x++) {
            const double far = distance(root, limb.unitsAt(x + .5, y + .5)) / reach;
            if (far >= 1 || pixels[x] == 0) continue;
            // Either reason is enough to keep a pixel: its distance from the root or its contrast
            // with what lies below. At the root itself, a difference under .38 makes it vanish and
            // one over .56 keeps it whole.
            const double kept = std::max(smooth(.45, 1, far), smooth(.38, .56, unlike(pixels[x], under[x])));
            std::uint32_t faded = 0;
            // Alpha is scaled along with the colours, as premultiplied pixels require.
            for (int shift = 0; shift < 32; shift += 8) faded |= std::uint32_t((pixels[x] >> shift & 255) * kept) << shift;
            pixels[x] = faded;
        }
    }
    limb.changed();
}

// Adds a limb without an edge between the limb and the trunk. `width` is the limb's width there.
void grow(Figure& figure, Layer limb, const Matter& of, const Joints& joints, double width) {
    // The negative distance leads away from the elbow, to a point inside the trunk.
    const Point within = polar(joints.shoulder, angleOf(joints.shoulder, joints.elbow), -width * .4);
    Layer free = limb;  // the part of the limb off the trunk, which throws a shadow
    fade(free, filled(around(within, width * 1.9, {{.25, {0, 0}}, {1, black}})));
    const double length = distance(joints.shoulder, joints.elbow) + distance(joints.elbow, joints.wrist);
    // With a length of 1.7 widths this is .5, from 2.2 widths on it is 1, and at 1.2 or less
    // nothing melts.
    const double root = std::min(1., length / width - 1.2);  // a short limb keeps most of its beginning
    // Has to come before the limb is laid on the canvas, or the limb would be compared with its
    // own colours.
    if (root > 0) melt(limb, figure.canvas, within, 1.1 * root * width);
    figure.lay(free, of);
    figure.mark([&](cairo_t* c) { limb.put(c); });
}

// Two folds in the sleeve, which start at the bend of the elbow.
Drawing elbowFolds(const Joints& joints, double width) {
    // Captures by value, because the drawing runs after this function has returned.
    return [=](cairo_t* c) {
        const auto& [shoulder, elbow, wrist] = joints;
        // Points from the elbow into the bend, towards the middle between shoulder and wrist.
        const double inner = angleOf(elbow, between(shoulder, wrist, .5));
        for (const double fan : {-.5, .5}) {
            const Point fold = polar(polar(elbow, inner, width * .45), inner + pi + fan, width * .36);
            dab(fold, width * .34, width * .08, {0x180818, .24}, inner + fan)(c);
            dab(fold - Point{.05, .1} * width, width * .3, width * .05, {0xffffff, .25}, inner + fan)(c);
        }
    };
}

}  // namespace

void dressedArm(Figure& figure, const DressedArm& arm) {
    // Lights each piece by itself, before `grow` dissolves its beginning, so that the soft end is
    // not shaded like an edge.
    const auto made = [&](const Matter& of, const Drawing& drawing) {
        Layer part = figure.alone(drawing);
        illuminate(part, of, figure.light);
        return part;
    };
    const Line spine = alongArm(arm.joints, arm.width * .12);
    // Needs the `art::`, since the parameter `arm` hides the function.
    const Drawing bare = art::arm(arm.joints, arm.width, arm.skin);
    if (arm.covered <= 0) {
        Layer whole = made(matter::skin, all({bare, arm.hand}));
        grow(figure, whole, matter::skin, arm.joints, arm.width);
        // Cuts the layer down to the far half of the arm and the hand.
        fade(whole, all({painted(limb({spine.begin() + int(spine.size()) / 2, spine.end()}, arm.width * 1.2, arm.width), black), arm.hand}));
        return whole.put(figure.canvas);  // a hand that is bent back lies over the shoulder
    }
    // At least six points, because `end - 6` is read below: 40 points with a `covered` of .1 would
    // give 4. `covered` must not exceed 1, or `end` would pass the end of the line.
    const auto end = spine.begin() + std::max(6, int(arm.covered * double(spine.size())));
    // The longer the sleeve, the narrower its hem: with a `flare` of 1 it is 1.05 arm widths at
    // half cover and .8 at full.
    const double last = angleOf(end[-2], end[-1]), wide = arm.width * 1.3, hem = arm.width * lerp(1.3, .8, arm.covered) * arm.flare;
    // Only a sleeve that reaches past the elbow gets folds there.
    Layer sleeve = made(arm.weave, painted(limb({spine.begin(), end}, wide, hem), arm.cloth,
                                           arm.covered > .6 ? elbowFolds(arm.joints, wide) : Drawing([](cairo_t*) {})));
    grow(figure, sleeve, arm.weave, arm.joints, wide);
    // The bare part begins no further up, since its round end would show through the sleeve.
    const auto bared = spine.end() - std::max<std::ptrdiff_t>(2, spine.end() - end - 4);
    // The bare part starts four points past the sleeve's end, .48 of the width, and its round end
    // of .6 reaches back just under the hem. Under a full sleeve two points remain, as `limb`
    // needs.
    figure.add(matter::skin, all({clipped(limb({bared, spine.end()}, arm.width * 1.2, arm.width * 1.2), bare), arm.hand}));
    // Keeps only the last stretch of the sleeve, to be drawn again over the skin.
    fade(sleeve, painted(limb({end - 6, end}, wide * 1.1, wide * 1.1), black));
    figure.mark([&](cairo_t* c) { sleeve.put(c); });  // the sleeve's hem lies around the arm
    const auto across = [&](double side) { return polar(end[-1], last + side * pi / 2, hem * .44); };
    // The middle point lies a little further along the arm, so that the cuff curves around it. A
    // colour without alpha means no cuff.
    if (arm.cuff.a > 0) figure.add(arm.weave, wire({across(1), polar(end[-1], last, hem * .1), across(-1)}, hem * .27), arm.cuff);
}

// Counts an arm as the left one when its elbow lies left of its shoulder.
Paint sleeveOf(const Joints& joints, const Hue& cloth) { return sleeveOf(joints, cloth, joints.elbow.x < joints.shoulder.x); }

Paint sleeveOf(const Joints& joints, const Hue& cloth, bool left) {
    // The left shoulder starts out brighter; the other one starts in the plain body colour.
    const double lit = left ? .7 : 0;
    return along(joints.shoulder, joints.wrist, {{0, mix(cloth.body, cloth.light, lit)}, {.4, mix(cloth.body, cloth.light, .3)},
                                                 {1, mix(cloth.body, cloth.light, .4)}});
}

// Makes flat silk seem to twist by narrowing and widening it along its path, with shading in the
// same rhythm. The path must yield at least two places, since positions are divided by the last
// index.
void flyingSilk(Figure& figure, const Line& path, double width, Colour hem, double turns) {
    const Line spine = placesAlong(path, width * .2);
    const auto last = spine.size() - 1;
    Matter light = matter::silk;
    light.relief = Relief::bevelled;
    light.edge = width * .16;
    Line border[5];  // lines along the silk, from one edge to the other
    for (std::size_t i = 0; i <= last; i++) {
        // The direction comes from the neighbours on both sides; at the ends the place itself
        // stands in for the missing one.
        const double t = double(i) / double(last), across = angleOf(spine[i > 0 ? i - 1 : 0], spine[std::min(i + 1, last)]) + pi / 2;
        // With a `width` of 100 and one turn, half the silk measures 34 at the start, 48 * .24 =
        // 11.5 in the middle and 62 at the end.
        const double half = width * lerp(.34, .62, t) * (.62 + .38 * std::cos(t * turns * 2 * pi));
        // Gives -1, -.5, 0, .5 and 1, so that `border[0]` and `border[4]` are the edges.
        for (int k = 0; k < 5; k++) border[k].push_back(polar(spine[i], across, half * (k / 2. - 1)));
    }
    Line outline = border[0];
    // The outline goes out along one edge and back along the other. Its four ends are marked as
    // corners, so that the curve does not round them off.
    outline.back().corner = outline.front().corner = true;
    outline.insert(outline.end(), border[4].rbegin(), border[4].rend());
    outline.back().corner = true;
    outline[border[0].size()].corner = true;
    Tones shades;
    // Shifted by .7 radians against the width, so that the brightest place is not quite the
    // broadest.
    for (int i = 0; i <= 16; i++) shades.push_back({i / 16., mix(0xb4bce8, 0xffffff, .5 + .5 * std::cos(i / 16. * turns * 2 * pi + .7))});
    figure.add(light, blob(outline), along(spine.front(), spine.back(), shades),
               all({drawn(curve(border[1]), {0x7880c8, .35}, width * .05), drawn(curve(border[2]), {0xe080b0, .3}, width * .05),
                    drawn(curve(border[3]), {0x7880c8, .35}, width * .05), drawn(curve(border[0]), hem, width * .14),
                    drawn(curve({border[0].back(), border[4].back()}), hem, width * .3)}));
}

}  // namespace art
