// What lies over the reels: frames of won cells, each with its symbol's animation in the colour of its line, and wilds
// that fill a column.
#pragma once

#include "client/widget/slot/ReelBoard.h"

#include <vector>

class WinFrames : public Node {
public:
    WinFrames(const slots::SlotSpec&, const ReelBoard&);

    // ---- of one result
    void show(const slots::Win&, const std::vector<slots::Column>& window, bool inFree);  // adds to what is there
    void showTall(int column, bool inFree);  // a wild over the whole column, in place of its cells' frames
    void turnTo(const slots::Win&);          // the line shown now: frames of others go, unless their symbol stays
    void sweep();

    // ---- of free games: covered cells take nothing but the line's colour
    void cover(slots::Cell);  // row 0: the whole column
    bool covers(int column) const;
    void uncover();

private:
    struct Frame {
        slots::Cell cell;  // row 0: the whole column
        const slots::Symbol* kind;
        Node* node;
        Clip *symbol, *line;
    };
    Node& place(slots::Cell, Node& layer);
    Frame* at(slots::Cell);
    Frame& add(slots::Cell, const slots::Symbol*, bool inFree);
    void colour(Frame&, int line);

    const slots::SlotSpec& spec;
    const ReelBoard& reels;
    Clock clock, coverClock;
    Node &coverLayer, &layer;
    std::vector<Frame> frames;
    std::vector<int> covered;  // columns
};
