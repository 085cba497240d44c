// Shows progress from 0 to 1.
#pragma once

#include "engine/ui/Control.h"

// A control with two skinned images, one for the track and one for the part of it that is filled.
class ProgressBar : public Control {
public:
    struct Look {
        Skin track, fill;
        Padding padding;  // of the fill within the track
    };

    ProgressBar();

    Signal<> changed;

    const Look& look() const { return look_; }
    Look& look();
    double value() const { return value_; }
    void value(double);

protected:
    const std::type_info& kind() const override { return typeid(ProgressBar); }
    void resetLook() override { look() = {}; }
    void usePlainLook() override;
    Size measure(Size given) const override;
    void layOut() override;

private:
    Look look_;
    // Made by the constructor in this order of declaration, so that the fill lies above the track.
    Image &track, &fill;
    double value_ = 0;
};
