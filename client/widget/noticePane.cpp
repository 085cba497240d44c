#include "client/widget/noticePane.h"

#include "client/global.h"
#include "client/widget/put.h"

noticePane::noticePane(const NoticeBar& bar)
    : bar(bar), frame(bar.frame ? &put(*this, bar.frame, bar.frameAt) : nullptr), marquee(make<Marquee>(bar)) {
    touchable(false);
}

void noticePane::update() { marquee.text(global.notice); }

void noticePane::stretch(double left, double right) {
    if (frame) {
        frame->x(left);
        frame->width(right - left);
    }
    marquee.window(bar.window.x + left - bar.frameAt.x, bar.window.width + right - left - bar.frameAt.width);
}
