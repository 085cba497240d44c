// A reel that doesn't move its symbols: while it turns, a clip replaces them.
#pragma once

#include "client/widget/slot/reels/Reel.h"
#include "engine/display/Clip.h"
#include "records/slots/SlotSpec.h"

class ClipReel : public Reel {
public:
    // `ahead`: how many pictures the clip skips at the start, so that neighbouring reels don't look alike.
    ClipReel(const slots::ReelSpec&, int rows, const Pictures&, slots::Column, int ahead = 0);

    void spinReel() override;
    void instanceSpinStop() override;
    void stopReel() override;
    void spinning() override;
    void clipPace(double pace) override { spin.rate(pace * rate); }
    void showAtOnce(const slots::Column& column) override { symbolsAtRest = column; }
    const std::string& shownAt(int row) const override { return symbolsAtRest.at(row); }

protected:
    Rect contents() const override { return {0, 0, width, rows * height}; }
    void draw(Canvas&) const override;

private:
    bool turns() const { return spin.visible(); }

    const Pictures& pictures;
    const int rows;
    const double width, height;  // of a cell
    const double rate;
    Clip& spin;
};
