// The pictures of the win lines over the reels, and the boxes with the lines' numbers at both sides.
#pragma once

#include "engine/display/Clip.h"
#include "records/slots/SlotSpec.h"

#include <vector>

class LineBoard {
public:
    LineBoard(const slots::SlotSpec&, int played, Node& pictures, Node& boxes);  // at first all lines are shown

    void showPlayed(int lines);                    // the player has chosen how many lines to play; shows them
    void setPlayed(int lines) { played = lines; }  // sets how many lines the next spin plays, without showing them yet
    void clear(bool inFree = false);               // hides all line pictures; the boxes show which lines are played
    void showWon(int line, bool lit = true);  // shows a won line; `lit`: false in the dark moments of a blinking line
    void showOnly(int line);                  // shows only this line and its boxes
    void lightBoxes(int line, bool lit);      // lights or dims the line's boxes, without its picture
    void hideBoxes();                         // hides the boxes, but not the line pictures
    // Moves the boxes so that none is hidden by `cover`, and lit boxes, which are larger, don't hide each other.
    void arrange(const Rect& cover = {});

private:
    void dimFor(int lines);
    void show(int line, bool picture, int frame);
    void light(Clip& box, int frame);

    const slots::LineSpec& spec;
    int played;
    std::vector<Node*> pictures;  // starting with line 1; empty if the game has no pictures of lines
    std::vector<std::vector<Clip*>> boxes;
    std::vector<double> tops;  // the upper edge of the space for lit boxes, for each column of boxes
    double bottom = 0;         // the lower edge of that space, where the controls begin
};
