// What lies over the reels: frames of won cells, each with its symbol's animation in the colour of its line, and wilds
// that fill a column.
#pragma once

#include "client/widget/slot/reels/ReelBoard.h"

#include <map>
#include <vector>

class WinFrames : public Node {
public:
    WinFrames(const slots::SlotSpec&, ReelBoard&);

    Signal<Node&> adds;  // a frame with its symbol, before the line's colour comes over that

    // ---- of one result
    void show(const slots::Win&, const slots::DrawResult& of, bool inFree);  // adds to what is there
    void showTall(int column, bool inFree);            // a wild over the whole column, in place of its cells' frames
    Node& replace(slots::Cell, const slots::Symbol&);  // a frame of free games with that symbol, whatever lies there
    // The cell's frame plays another clip, or none. What is added to it goes with it; null: the cell has no frame.
    Node* turnInto(slots::Cell, Name clip, double rate);
    Node* frameOf(slots::Cell);  // null: the cell has no frame
    // The line shown now: frames of others go, unless their symbol stays, and its symbols on the reels blink.
    void turnTo(const slots::Win&, bool lit);
    void clearColours();  // takes the lines' colours away
    void stopBlinking();
    void sweep();
    std::vector<slots::Cell> framed() const;  // all cells that are marked as won, by a frame or by blinking

    // ---- of free games: what covers a column takes nothing but the line's colour, around it as a whole
    Node& cover(int column, bool turns);  // returns the node that takes the covering picture
    bool covers(int column) const { return covered.contains(column); }
    bool holds(int column) const { return covers(column) && !covered.at(column); }  // the column stands still beneath
    void uncover();

private:
    struct Frame {
        slots::Cell cell;  // row 0: the whole column
        const slots::Symbol* kind;
        Node* node;
        Clip *symbol, *line;
        bool bare;  // it has no back, so the reel's own symbol is hidden while the frame is seen
    };
    Node& place(slots::Cell);
    Frame* at(slots::Cell);
    Frame& add(slots::Cell, const slots::Symbol*, bool inFree);
    void addBack(Node& into, slots::Cell, const Area&, bool inFree);
    void colour(Frame&, int line);
    void flareOnReels(std::span<const slots::Cell> bright);
    void light(std::span<const slots::Cell>);  // from behind; frames without a line's colour also in front

    const slots::SlotSpec& spec;
    ReelBoard& reels;
    Clock clock;
    Node &coverLayer, &layer, &lights;
    std::vector<Frame> frames;
    std::vector<slots::Cell> frameless;
    std::map<int, bool> covered;  // columns, and whether they turn
};
