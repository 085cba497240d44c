// A column of symbols that runs down, gathers speed, and lands on its result with a short swing.
#pragma once

#include "client/widget/slot/DrawResult.h"
#include "engine/display/Node.h"
#include "engine/motion/Steps.h"
#include "records/slots/SlotSpec.h"

#include <map>

class StripReel : public Node {
public:
    using Pictures = std::map<std::string, Texture, std::less<>>;  // by symbol code

    StripReel(const slots::ReelSpec&, const Pictures&, slots::Column);

    void spinReel();
    // Lands after `due` seconds, at full speed. `heard` comes shortly before it rests: the moment of its sound.
    void spinStop(slots::Column result, double due, Done heard, Done rested);
    void instanceSpinStop();  // at once
    void stopReel();          // no result came: what it showed before
    void spinning();          // a tick of it

protected:
    Rect contents() const override;
    void draw(Canvas&) const override;

private:
    double restOf(int top) const { return -top * height; }
    void land(int ticks);  // so many of its ticks are over
    void stand(const slots::Column&);

    const Pictures& pictures;
    const double width, height;  // of a cell

    enum { resting, turning, landing } state = resting;
    slots::Column held;    // what it rests on, or rested on before this spin
    slots::Column result;  // what it will land on; without a ring: none yet
    slots::Ring shown;
    double y;                    // where the ring's first symbol stands, seen from the top of the window
    double speed = 0, step = 0;  // step: how far it came in the last tick
    std::int64_t due = 0;        // the tick from which it may land
    int landed = 0;              // ticks of the landing that are over
    Done heard, rested;
};
