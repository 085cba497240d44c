// The pictures of the lines over the reels, and the boxes with the lines' numbers at both sides.
#pragma once

#include "engine/display/Clip.h"
#include "records/slots/SlotSpec.h"

#include <vector>

class LineBoard {
public:
    LineBoard(const slots::SlotSpec&, int played, Node& pictures, Node& boxes);  // at first all lines are shown

    void pick(int lines);                      // the player chooses how many lines to play
    void plays(int lines) { played = lines; }  // for the next spin, without showing it yet
    void clear(bool inFree = false);           // hides all pictures; the boxes show which lines are played
    void won(int line, bool lit = true);       // shows a won line; a blinking line is lit and unlit in turn
    void only(int line);                       // shows this line's picture and lights its boxes, and no others
    void boxesOf(int line, bool lit);          // lights or dims the line's boxes, without its picture
    void hideBoxes();                          // doesn't hide the pictures
    // Moves the boxes so that `cover` hides none of them, and lit boxes, which are larger, don't hide each other.
    void arrange(const Rect& cover = {});

private:
    void dimFor(int lines);
    void show(int line, bool picture, int frame);
    void light(Clip& box, int frame);

    const slots::LineSpec& spec;
    int played;
    std::vector<Node*> pictures;  // line 1 first; empty in a game without pictures
    std::vector<std::vector<Clip*>> boxes;
    std::vector<double> tops;  // the upper edge of the space for lit boxes, for each column of boxes
    double foot = 0;           // the lower edge of that space, where the controls begin
};
