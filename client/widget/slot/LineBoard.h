// The pictures of the lines over the reels, and the boxes with their numbers on both sides.
#pragma once

#include "engine/display/Clip.h"
#include "records/slots/SlotSpec.h"

#include <vector>

class LineBoard {
public:
    LineBoard(const slots::SlotSpec&, int played, Node& pictures, Node& boxes);  // at first all lines are shown

    void pick(int lines);                      // the player chooses how many he plays
    void plays(int lines) { played = lines; }  // from the next spin on; nothing is shown otherwise yet
    void clear(bool inFree = false);           // no picture; the boxes tell which are played
    void won(int line, bool lit = true);       // a line that blinks is dark half of the time
    void only(int line);                       // the line's picture and its boxes, and no others
    void boxesOf(int line, bool lit);          // lights or dims the line's boxes, without its picture
    void hideBoxes();                          // the pictures stay
    // A column that reaches under the cover draws together beneath it, and tags that are lit don't hide each other.
    void arrange(const Rect& cover = {});

private:
    void dimFor(int lines);
    void show(int line, bool picture, int frame);
    void light(Clip& box, int frame);

    const slots::LineSpec& spec;
    int played;
    std::vector<Node*> pictures;  // line 1 first; none in a game without them
    std::vector<std::vector<Clip*>> boxes;
    std::vector<double> tops;  // the upper edge of the room for each column's lit tags
    double foot = 0;           // the lower edge of the tags' room: the controls begin
};
