// The operator's notice, running through its frame.
#pragma once

#include "client/widget/Marquee.h"
#include "engine/display/Image.h"

class noticePane : public Node {
public:
    explicit noticePane(const NoticeBar&);

    void update();                            // shows the newest notice, which starts where the former one was
    void stretch(double left, double right);  // the frame's edges

private:
    const NoticeBar& bar;
    Image* frame;
    Marquee& marquee;
};
