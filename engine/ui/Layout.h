// How a group places its children: in a row, a column, tiles, or each by its edges.
#pragma once

#include "engine/text/Text.h"
#include "engine/ui/Skin.h"

#include <variant>
#include <vector>

struct Row {
    double gap = 0;
    Padding padding = {};
    Align across = Align::start, down = Align::start;
    bool stretch = false;  // children take the row's height
};

struct Column {
    double gap = 0;
    Padding padding = {};
    Align across = Align::start, down = Align::start;
    bool stretch = false;  // children take the column's width
};

struct Tiles {
    enum Order { rows, columns } order = rows;  // filled across first, or downwards first
    double gapAcross = 0, gapDown = 0;
    Padding padding = {};
    Align across = Align::start, down = Align::start;
    Size tile = {};        // 0: as large as the largest child
    bool stretch = false;  // children fill their tile
};

// An edge's distance from the same edge of the group or, with a sibling, from the sibling's facing edge. It may be
// negative.
struct Edge {
    Edge() = default;
    Edge(double distance, const Node* sibling = nullptr) : set(true), distance(distance), sibling(sibling) {}

    bool set = false;
    double distance = 0;
    const Node* sibling = nullptr;
};

struct Anchor {
    Edge left = {}, top = {}, right = {}, bottom = {};  // opposite edges together stretch the child
    Edge centreX = {}, centreY = {};                    // distance from the middle of the group or of the sibling
};

struct Anchors {};  // each child by its Anchor (Group::anchor); without one it stays where it is

using Layout = std::variant<Anchors, Row, Column, Tiles>;

// Where something of a length begins in a room; at the middle on whole units, so that pictures stay sharp.
double aligned(Align, double room, double length);

// The upper left corner of a node's box, which its pivot may have shifted; and the node put so that it lies there.
Point corner(const Node&);
void putCorner(Node&, Point);

// Calculates each child's place in a box, without moving any node. A side of the box that is below 0 takes what the
// children need. Returns the size of the whole.
struct Arranged {
    Rect place;
    Node* node = nullptr;
    Anchor anchor = {};
};
Size arrange(const Layout&, std::vector<Arranged>& children, Size box);
