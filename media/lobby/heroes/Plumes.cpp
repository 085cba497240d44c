/*
 * Covers modelled beasts with many small balls: feathers in rows for a wing, tiles for a breast,
 * curls for a fleece. Each function works out a regular layout, shifts or varies it a little so
 * that it doesn't look like a grid, and adds the pieces to a mass. The caller puts the sculpture
 * on the figure afterwards.
 */
#include "media/lobby/heroes/Plumes.h"

namespace art {

void wingOfPlumes(Sculpture& sculpture, const Joint& joint, const WingOfPlumes& wing) {
    for (std::size_t row = 0; row < wing.rows.size(); row++) {
        Mass& plumes = sculpture.mass(finish::feather, 1);
        // With three rows the lengths are 1, .76 and .52 of the first, and each row lies a third
        // of a feather's width nearer than the last.
        const double shorter = 1 - .72 * double(row) / double(wing.rows.size()), nearer = double(row) * wing.width * .34;
        for (int i = 0; i < wing.count; i++) {
            // Odd rows are shifted by half a feather to cover the gaps. Dividing by count - .5
            // keeps `share` within 0 and 1 in both: with 9 feathers, even rows end at .94 and odd
            // ones at 1.
            const double share = (i + (row % 2 ? .5 : 0)) / (wing.count - .5), half = wing.length * (1 - .34 * share) * shorter / 2;
            const Joint quill = joint.at(between(wing.wrist, wing.shoulder, share) + Vec{0, 0, nearer + (i % 2 ? 1.4 : 0)}, {.nod = .1, .tilt = wing.from + (wing.to - wing.from) * share});
            plumes.on(quill).ball({0, -half, 0}, {wing.width / 2, half, wing.width * .16}, wing.rows[row]);
            if (row == 0 && wing.tips.a > 0) plumes.dye({0, -half * 2, 0}, {wing.width, half * .62, wing.width}, wing.tips, .5);
        }
    }
    // The arm covers the roots of the feathers. It takes the last row's colour, so `rows` must not
    // be empty.
    sculpture.mass(finish::feather, wing.width * .4).on(joint).limb(wing.wrist + Vec{0, 0, wing.width * .3}, wing.width * .5, wing.shoulder, wing.width * .9, wing.rows.back());
}

void breast(Sculpture& sculpture, const Mass& body, const Joint& joint, const Breast& breast) {
    Mass& plumes = sculpture.mass(finish::feather, .6).on(joint);
    const Point middle = breast.within.middle();
    const Size half{breast.within.w / 2, breast.within.h / 2};
    const double step = breast.width * .92;
    const int rows = int(half.h / step), columns = int(half.w / breast.width) + 1;
    for (int row = -rows; row <= rows; row++)
        for (int i = -columns; i <= columns; i++) {
            const Point off{(i + (row & 1) * .5) * breast.width, row * step};
            if (std::hypot(off.x / half.w, off.y / half.h) > 1) continue;
            // The tiles sink 1.5 into the body's surface. The max keeps a breast with only its
            // middle row from dividing by zero.
            plumes.ball(body.front(middle + off) - Vec{0, 0, 1.5}, {breast.width * .6, breast.width * .86, breast.width * .25}, mix(breast.above, breast.below, .5 + .5 * row / std::max(1, rows)), -off.x * .006);
        }
}

void curls(Mass& fleece, Vec middle, Vec radii, double size, Colour colour) {
    fleece.ball(middle, radii, colour);
    const double across = (radii.x + radii.y + radii.z) / 3;
    const int count = int(6.5 * across * across / (size * size));
    for (int i = 0; i < count; i++) {  // at even distances, along a spiral
        const double y = 1 - 2 * (i + .5) / count, out = std::sqrt(1 - y * y), way = i * 2.39996;
        // Curls far round the back are left out, as the viewer can't see them.
        if (const Vec to{out * std::cos(way), y, out * std::sin(way)}; to.z > -.4)
            fleece.ball(middle + Vec{to.x * radii.x, to.y * radii.y, to.z * radii.z}, size * (.9 + i % 3 * .1), colour);
    }
}

}  // namespace art
