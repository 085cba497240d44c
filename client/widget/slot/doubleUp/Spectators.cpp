/*
 * Places up to two figures in the free corners of the table and slides them up or down within a
 * clipped area. The constructor keeps each picture together with its corner, and cheer() and
 * grieve() move them through show().
 */
#include "client/widget/slot/doubleUp/Spectators.h"

#include "client/widget/put.h"
#include "records/slots/celebration.h"

namespace {

constexpr double watching = 0.72;  // the part of both figures that can be seen while they watch
constexpr double moveSeconds = 0.35, cheerSeconds = 1.7;

}  // namespace

Spectators::Spectators(const slots::DoubleUpSpec& spec) {
    touchable(false);
    clipRect(Rect{0, 0, double(spec.background.width), double(spec.background.height)});
    for (const Side side : {Side::Left, Side::Right}) {
        const Area corner = slots::freeCorner(spec, side);
        if (corner.height <= 0) continue;
        const Picture& figure = (side == Side::Left ? slots::celebration.hero : slots::celebration.companion).picture;
        Image& image =
            put(*this, figure, {corner.x, corner.y + (1 - watching) * corner.height, corner.width, corner.height});
        figures.push_back({&image, corner});
    }
}

// The shift is measured from the corner, not from the present place: in a corner 100 high, a share
// of 0.72 puts the picture 28 below the corner's top.
void Spectators::show(double share, const TweenOptions& how) {
    for (const auto& [image, corner] : figures)
        scope().clock().tween(*image, moveSeconds, {{Property::y, corner.y + (1 - share) * corner.height}}, how);
}

void Spectators::cheer() {
    show(1, {.ease = backOut});
    // The return waits 1.7 seconds, longer than the 0.35 seconds of the jump, so the two tweens of
    // y don't overlap.
    show(watching, {.delay = cheerSeconds, .ease = sineOut});
}

void Spectators::grieve() { show(0, {.ease = sineIn}); }
