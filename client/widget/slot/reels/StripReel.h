// A column of symbols that runs down, gathers speed, and lands on its result.
#pragma once

#include "client/widget/slot/reels/Reel.h"
#include "records/slots/SlotSpec.h"

class StripReel : public Reel {
public:
    // Once the reel is a blur, it skips `ahead` symbols, so that neighbours on the same strip don't look alike.
    StripReel(const slots::ReelSpec&, int rows, const Pictures&, slots::Column, int ahead = 0);

    void spinReel() override;
    void landBy(const slots::RunIn& way) override { runIn = &way; }
    void instanceSpinStop() override;
    void stopReel() override;
    void spinning() override;
    void stand(const slots::Column&) override;
    const std::string& shownAt(int row) const override;

protected:
    Rect contents() const override;
    void draw(Canvas&) const override;

private:
    double restOf(int top) const { return -top * height; }
    const std::string& onRing(int cell) const;
    void land(int ticks);  // `ticks`: how many ticks of the landing are over

    const Pictures& pictures;
    const slots::RunIn* runIn;
    const double gain;  // how much speed the reel gains each tick
    const int rows, ahead;
    const double width, height;  // the size of a cell

    enum { resting, turning, landing } state = resting;
    slots::Ring shown;
    double y;                    // where the ring's first symbol stands, seen from the top of the window
    double speed = 0, step = 0;  // step: how far the reel came in the last tick
    int landed = 0;              // ticks of the landing that are over
};
