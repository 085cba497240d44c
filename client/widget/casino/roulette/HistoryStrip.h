// A strip with the latest winning numbers, each in the colour of its pocket. The newest stands apart at the left.
#pragma once

#include "client/widget/casino/History.h"
#include "engine/motion/Timer.h"

class Text;

namespace tables {

class HistoryStrip : public History {
public:
    HistoryStrip(const StripSpec&, const WheelSpec&);

    void show(const PastRounds&) override;  // if there are fewer results than places, the other places don't change
    void flash(bool) override;

private:
    const WheelSpec& wheel;
    std::vector<Text*> slots;
    Node& highlight;
    Timer winTimer;
    bool updated = false;
};

}  // namespace tables
