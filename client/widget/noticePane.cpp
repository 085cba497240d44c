/*
 * Fits a frame and the window of a running notice to given edges, and ties the frame's opacity to
 * the marquee's movement.
 */
#include "client/widget/noticePane.h"

#include "client/global.h"
#include "client/widget/put.h"

#include <algorithm>

noticePane::noticePane(const NoticeBar& bar)
    : bar(bar), frame(bar.frame ? &put(*this, bar.frame, bar.frameAt) : nullptr), marquee(make<Marquee>(bar)) {
    touchable(false);
    // The frame fades out while the notice is far from it.
    if (frame)
        marquee.moved.connect(scope(), [this] {
            constexpr double stays = 70, fades = 60;
            // A distance of 100 gives 1 - 30 / 60 = 0.5; from 130 on the frame is invisible.
            frame->alpha(std::clamp(1 - (marquee.distanceToWindow() - stays) / fades, 0., 1.));
        });
}

void noticePane::update() { marquee.text(global.notice); }

void noticePane::stretch(double left, double right) {
    if (frame) {
        frame->x(left);
        frame->width(right - left);
    }
    // The window shifts and widens by as much as the frame departs from `bar.frameAt`, so the
    // margins between the two stay the same.
    marquee.window(bar.window.x + left - bar.frameAt.x, bar.window.width + right - left - bar.frameAt.width);
}
