// A line of fire that burns down while bets are taken, from the middle of a frame's upper edge to its lower ends.
#pragma once

#include "engine/display/Node.h"
#include "records/tables/ClockSpec.h"

class Quad;

namespace tables {

class Fuse : public Node {
public:
    explicit Fuse(const ClockSpec&);

    void light(int seconds);               // whole, for so long
    void burn(int seconds, bool hurried);  // so many are left

private:
    struct Half {
        Quad *above, *beside;
        Node* spark;
    };
    void lay();

    const Area frame;
    Half halves[2];
    double left = 0;  // its share
    int whole = 1;
};

}  // namespace tables
