// Fingers and keys as nodes get them.
#pragma once

#include "engine/geometry.h"

#include <string>

class Node;

struct Touch {
    enum Phase { began, moved, ended, cancelled };
    int id = 0;
    Phase phase = began;
    Node& target;             // chosen when the touch begins, kept to the end wherever the finger goes
    Point at, before, begin;  // in units of the stage
};

// How a node, and all below it, went out of reach.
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
    bool word = false;      // by whole words: with the control key held
    std::string text = {};  // what was typed, when it was text
};
