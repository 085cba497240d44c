/*
 * Draws the seconds as two digit pictures, made anew at each call, and a notice as a picture on a
 * black veil over the whole stage.
 */
#include "client/widget/board/Countdown.h"

#include "client/widget/board/parts.h"
#include "engine/display/Stage.h"

#include <algorithm>

namespace boards {

Countdown::Countdown(const ClockSpec& spec) : spec(spec) {
    touchable(false);
    at(spec.countdown.x, spec.countdown.y);
}

void Countdown::show(int seconds) {
    clear();
    // Two digits are drawn in every case, so 7 appears as 07, and 120 as 99.
    shown = std::clamp(seconds, 0, 99);
    const double width = spec.digit.width, height = spec.digit.height;
    for (int place = 0; const int digit : {shown / 10, shown % 10}) {
        Image& flag = putCentred(*this, spec.digit, {width * (place++ + .5), height / 2}, std::to_string(digit));
        if (shown > spec.warning) continue;
        // Near the end, each digit starts a quarter too large and shrinks back to this size.
        const double size = flag.scaleX();
        flag.scale(size * 1.25);
        scope().clock().tween(flag, 0.4, {{Property::scaleX, size}, {Property::scaleY, size}});
    }
}

Notice::Notice(const Art& art) {
    make<Quad>(Stage::size.width, Stage::size.height, 0x000000).alpha(0.7);
    putCentred(*this, art, {Stage::size.width / 2, Stage::size.height / 2});
}

}  // namespace boards
