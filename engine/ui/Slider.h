// A control with which the player chooses a value by dragging a thumb. Values are whole steps from the minimum, or the
// maximum: from 0 to 250 in steps of 100, they are 0, 100, 200 and 250.
#pragma once

#include "engine/ui/Button.h"

#include <cstdint>
#include <optional>

class Slider : public Control {
public:
    struct Look {
        Skin before, after;  // the track on either side of the thumb
        Skin thumb, thumbDown;
        double thickness = 0;     // of the track; 0: the whole height
        double pressedScale = 1;  // of the thumb
        double overhang = 0;      // how far the thumb may go beyond either end
        Size leastTouch;          // of the thumb
    };

    Slider(double minimum = 0, double maximum = 1, double step = 0);

    Signal<> changed;  // sent when the value changes, by a drag or by value()

    const Look& look() const { return look_; }
    Look& look();
    double value() const { return value_; }
    void value(double);
    void range(double minimum, double maximum, double step);
    double minimum() const { return minimum_; }
    double maximum() const { return maximum_; }
    double step() const { return step_; }

protected:
    const std::type_info& kind() const override { return typeid(Slider); }
    void resetLook() override { look() = {}; }
    void usePlainLook() override;
    Size measure(Size given) const override;
    void layOut() override;
    void touched(std::span<const Touch>) override;

    Size leastTouch() const override;

private:
    struct ThumbRange {
        double from, length;
    };
    ThumbRange thumbRange() const;
    bool missesButton(double at) const;

    Look look_;
    Image &before, &after, &thumb;
    double minimum_, maximum_, step_, value_;
    double grip = 0;  // the distance from the thumb's middle to the finger
    int finger = -1;
    std::optional<std::int64_t> stepped;  // when value() was last changed otherwise than by a finger on the slider
};
