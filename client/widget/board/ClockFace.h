// What a board on the server's clock shows of it: the seconds left, and a notice on a dimmed stage.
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

// Takes every touch, also those meant for the header.
class Notice : public Node {
public:
    explicit Notice(const Art&);
};

}  // namespace boards
