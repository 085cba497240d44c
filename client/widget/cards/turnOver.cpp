/*
 * Narrows `away` to its edge, then widens `up` after a delay of `half`; both nodes must live until
 * the tweens end.
 */
#include "client/widget/cards/turnOver.h"

static constexpr Angle slant = Angle::radians(1);

void turnOver(Node& away, Node& up, double half, Clock& clock, Fn done) {
    up.visible(true);
    up.scaleX(0);
    up.skewY(slant);
    clock.tween(away, half, {{Property::scaleX, 0}, {Tilt::skewY, slant}}, {.done = [&away] { away.visible(false); }});
    clock.tween(up, half, {{Property::scaleX, 1}, {Tilt::skewY, Angle{}}}, {.delay = half, .done = std::move(done)});
}
