#include "client/widget/cards/turnOver.h"

void turnOver(Node& away, Node& up, double half, Clock& clock, Fn done) {
    up.visible(true);
    up.scaleX(0);
    up.skewY(1);
    clock.tween(away, half, {{Property::scaleX, 0}, {Property::skewY, 1}}, {.done = [&away] { away.visible(false); }});
    clock.tween(up, half, {{Property::scaleX, 1}, {Property::skewY, 0}}, {.delay = half, .done = std::move(done)});
}
