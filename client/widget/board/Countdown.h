// The countdown of a board whose rounds run on the server's clock, and the notices that appear in the middle of the
// dimmed screen.
#pragma once

#include "engine/display/Node.h"
#include "records/boards/BoardSpec.h"

namespace boards {

class Countdown : public Node {
public:
    explicit Countdown(const ClockSpec&);

    void show(int seconds);
    int seconds() const { return shown; }

private:
    const ClockSpec& spec;
    int shown = 0;
};

// A notice takes all touches, even those on the header.
class Notice : public Node {
public:
    explicit Notice(const Art&);
};

}  // namespace boards
