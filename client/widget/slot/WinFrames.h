// The frames around won cells. Each frame plays its symbol's clip and takes the colour of its line. Wilds that fill a
// whole column lie here, too.
#pragma once

#include "client/widget/slot/reels/ReelBoard.h"

#include <map>
#include <vector>

class WinFrames : public Node {
public:
    WinFrames(const slots::SlotSpec&, ReelBoard&);

    Signal<Node&> adds;  // sent for each new frame, after its symbol was added and before the line's colour

    // ---- for one result
    void show(const slots::Win&, const slots::DrawResult& of, bool inFree);  // keeps the frames that are there
    void showTall(int column, bool inFree);            // a wild over the whole column, in place of its cells' frames
    Node& replace(slots::Cell, const slots::Symbol&);  // puts this symbol's frame there, in place of any other
    // Lets the cell's frame play another clip, or hides its symbol if `clip` is empty. Returns the frame, or null if
    // the cell has none. Nodes that are added to the frame disappear with it.
    Node* turnInto(slots::Cell, Name clip, double rate);
    Node* frameOf(slots::Cell);  // null: the cell has no frame
    // Shows only the frames of this win, and those of symbols that stay. The win's other symbols blink on the reels.
    void turnTo(const slots::Win&, bool lit);
    void clearColours();
    void stopBlinking();
    void sweep();
    std::vector<slots::Cell> framed() const;  // all cells that are marked as won, by a frame or by blinking

    // ---- for free games, which may cover columns. A win puts a frame around the whole of a covered column.
    Node& cover(int column, bool turns);  // returns the node for the covering picture; `turns`: the reel turns beneath
    bool covers(int column) const { return covered.contains(column); }
    bool holds(int column) const { return covers(column) && !covered.at(column); }  // the reel stands still beneath
    void uncover();

private:
    struct Frame {
        slots::Cell cell;  // row 0: the whole column
        const slots::Symbol* kind;
        Node* node;
        Clip *symbol, *line;
        bool bare;  // the frame has no back, so the reel's own symbol is hidden while the frame is seen
    };
    Node& place(slots::Cell);
    Frame* at(slots::Cell);
    Frame& add(slots::Cell, const slots::Symbol*, bool inFree);
    void addBack(Node& into, slots::Cell, const Area&, bool inFree);
    void colour(Frame&, int line);
    void flareOnReels(std::span<const slots::Cell> bright);
    // Lights these cells from behind, and those without a line's colour also from the front.
    void light(std::span<const slots::Cell>);

    const slots::SlotSpec& spec;
    ReelBoard& reels;
    Clock clock;
    Node &coverLayer, &layer, &lights;
    std::vector<Frame> frames;
    std::vector<slots::Cell> frameless;
    std::map<int, bool> covered;  // the covered columns, and whether their reels turn
};
