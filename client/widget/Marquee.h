// A notice that runs from right to left through its window, again and again.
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

    void text(std::string_view notice);  // starts where the former notice was
    void window(double x, double width);

    Signal<> moved;
    double away() const;  // how far from its window the notice runs; 0 while any of it shows

protected:
    void build() override;

private:
    void step();

    NoticeBar bar;
    Text* words = nullptr;
    double length = 0;
    std::optional<Timer> timer;  // stands still while the notice isn't on the stage
};
