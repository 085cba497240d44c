// A reel whose symbols run down, get faster, and land on the result.
#pragma once

#include "client/widget/slot/reels/Reel.h"
#include "records/slots/SlotSpec.h"

class StripReel : public Reel {
public:
    // `ahead`: how many symbols the reel skips when it is too fast to read, so that neighbours with the same strip
    // don't look alike.
    StripReel(const slots::ReelSpec&, int rows, const Pictures&, slots::Column, int ahead = 0);

    void spinReel() override;
    void landBy(const slots::RunIn& way) override { runIn = &way; }
    void instanceSpinStop() override;
    void stopReel() override;
    void spinning() override;
    void showAtOnce(const slots::Column&) override;
    const std::string& shownAt(int row) const override;

protected:
    Rect contents() const override;
    void draw(Canvas&) const override;

private:
    double yAtRest(int top) const { return -top * height; }
    const std::string& onRing(int cell) const;
    void land(int ticks);  // draws the landing, of which this many ticks are over

    const Pictures& pictures;
    const slots::RunIn* runIn;
    const double gain;  // how much faster the reel gets each tick
    const int rows, ahead;
    const double width, height;  // of a cell

    enum { resting, turning, landing } state = resting;
    slots::Ring shown;
    double y;                    // the y of the first symbol on the ring, relative to the reel's upper edge
    double speed = 0, step = 0;  // `step`: how far the reel moved in the last tick
    int landed = 0;              // how many ticks of the landing are over
};
