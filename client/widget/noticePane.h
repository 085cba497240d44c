// A frame through which the operator's notice runs.
#pragma once

#include "client/widget/Marquee.h"
#include "engine/display/Image.h"

class noticePane : public Node {
public:
    explicit noticePane(const NoticeBar&);

    void update();                            // shows the newest notice, starting where the former one was
    void stretch(double left, double right);  // the frame's edges

private:
    const NoticeBar& bar;
    Image* frame;
    Marquee& marquee;
};
