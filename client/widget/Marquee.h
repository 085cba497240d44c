// A line of text that runs through its window from right to left, again and again.
#pragma once

#include "engine/motion/Signal.h"
#include "engine/motion/Timer.h"
#include "engine/text/Text.h"
#include "records/skins/NoticeBar.h"

#include <optional>
#include <string_view>

class Marquee : public Node {
public:
    explicit Marquee(const NoticeBar&);

    void text(std::string_view notice);  // the new notice starts where the former one was
    void window(double x, double width);

    Signal<> moved;
    double distanceToWindow()
        const;  // the distance between the notice and its window; 0 while any part of the notice is visible

protected:
    void build() override;

private:
    void step();

    NoticeBar bar;
    Text* words = nullptr;
    double length = 0;
    std::optional<Timer> timer;  // pauses while the notice isn't on the stage
};
