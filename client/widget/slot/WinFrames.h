// The frames around the cells that have won. Each frame plays the clip of its symbol, and has the colour of the won
// line. Wilds that fill a whole column are in the same layer.
#pragma once

#include "client/widget/slot/reels/ReelBoard.h"

#include <map>
#include <vector>

class WinFrames : public Node {
public:
    WinFrames(const slots::SlotSpec&, ReelBoard&);

    Signal<Node&> frameAdded;  // sent for each new frame, when it has its symbol but not yet the colour of its line

    // ---- for one result
    // Adds the frames of a win; those that are there already stay.
    void show(const slots::Win&, const slots::DrawResult& of, bool inFree);
    void showTall(int column, bool inFree);  // shows a wild that fills the column, over the frames of its cells
    // Puts a frame with this symbol on the cell, in place of any other frame.
    Node& replace(slots::Cell, const slots::Symbol&);
    // Lets the cell's frame play another clip, or hides its symbol if `clip` is empty. Returns the frame, or null if
    // the cell has none. Nodes that are added to the frame disappear with it.
    Node* replaceClip(slots::Cell, Name clip, double rate);
    Node* frameOf(slots::Cell);  // null: the cell has no frame
    // Shows only the frames of this win, and those of symbols that are always shown. `lit`: false in the dark moments
    // of a blinking line, in which the won symbols on the reels are brighter.
    void showOnly(const slots::Win&, bool lit);
    void clearColours();
    void stopBlinking();
    void sweep();
    std::vector<slots::Cell> markedCells()
        const;  // returns all cells that are marked as won, by a frame or by blinking

    // ---- for free games, which may cover columns. A win puts a frame around the whole of a covered column.
    // Returns the node for the picture that covers the column; `turns`: the reel turns beneath it.
    Node& cover(int column, bool turns);
    bool covers(int column) const { return covered.contains(column); }
    // Whether the reel stands still beneath a cover.
    bool holds(int column) const { return covers(column) && !covered.at(column); }
    void uncover();

private:
    struct Frame {
        slots::Cell cell;  // row 0: the whole column
        const slots::Symbol* kind;
        Node* node;
        Clip *symbol, *line;
        bool bare;  // the frame is transparent, so the reel's own symbol is hidden while the frame is visible
    };
    Node& addNode(slots::Cell);
    Frame* findFrame(slots::Cell);
    Frame& add(slots::Cell, const slots::Symbol*, bool inFree);
    void addBack(Node& into, slots::Cell, const Area&, bool inFree);
    void colour(Frame&, int line);
    void flareOnReels(std::span<const slots::Cell> bright);
    // Lights these cells from behind. Those without a coloured frame are also lit from the front.
    void light(std::span<const slots::Cell>);

    const slots::SlotSpec& spec;
    ReelBoard& reels;
    Clock clock;
    Node &coverLayer, &layer, &lights;
    std::vector<Frame> frames;
    std::vector<slots::Cell> frameless;
    std::map<int, bool> covered;  // the covered columns, and whether their reels turn
};
