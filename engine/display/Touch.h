// Touches and key presses, in the form in which nodes get them.
#pragma once

#include "engine/geometry.h"

#include <string>

class Node;

struct Touch {
    enum Phase { began, moved, ended, cancelled };
    int id = 0;
    Phase phase = began;
    Node& target;             // the node on which the touch began; it stays the same wherever the finger goes
    Point at, before, begin;  // the place now, in the previous call and at the beginning, in units of the stage
};

constexpr double reactionTime = 0.3;  // the seconds that a player needs to react to a change on the screen

// Why touches can't reach a node and its children any more.
enum class Gone { untouchable, hidden, removed };

enum class Key {
    space,
    enter,
    tab,
    escape,
    backspace,
    remove,
    left,
    right,
    up,
    down,
    home,
    end,
    copy,
    cut,
    paste,
    all,
    other
};

struct KeyPress {
    Key key = Key::other;
    bool shift = false;
    bool byWords = false;   // the control key is held, so the caret moves by whole words
    std::string text = {};  // the text that was typed or pasted, if any
};
