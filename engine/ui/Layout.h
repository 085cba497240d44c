// Ways in which a group can place its children: in a row, a column or tiles, or each by its edges.
#pragma once

#include "engine/text/Text.h"
#include "engine/ui/Skin.h"

#include <variant>
#include <vector>

struct Row {
    double gap = 0;
    Padding padding = {};
    Align across = Align::start, down = Align::start;
    bool stretch = false;  // gives all children the row's height
};

struct Column {
    double gap = 0;
    Padding padding = {};
    Align across = Align::start, down = Align::start;
    bool stretch = false;  // gives all children the column's width
};

struct Tiles {
    enum Order { rows, columns } order = rows;  // fills rows first, or columns first
    double gapAcross = 0, gapDown = 0;
    Padding padding = {};
    Align across = Align::start, down = Align::start;
    Size tile = {};        // 0: as large as the largest child
    bool stretch = false;  // gives all children the size of a tile
};

// The distance of an edge from the same edge of the group or, if there is a `sibling`, from the sibling's edge that
// faces it. It may be negative.
struct Edge {
    Edge() = default;
    Edge(double distance, const Node* sibling = nullptr) : set(true), distance(distance), sibling(sibling) {}

    bool set = false;
    double distance = 0;
    const Node* sibling = nullptr;
};

struct Anchor {
    Edge left = {}, top = {}, right = {}, bottom = {};  // setting two opposite edges stretches the child
    Edge centreX = {}, centreY = {};                    // distance from the middle of the group or of the sibling
};

struct Anchors {};  // places each child by its anchor (see Group::anchor); a child without an anchor keeps its place

using Layout = std::variant<Anchors, Row, Column, Tiles>;

// Where something of this length begins in a room of this size. The middle is rounded to whole units, so that pictures
// stay sharp.
double aligned(Align, double room, double length);

// `corner` returns the upper left corner of a node's box, which differs from its x and y if it has a pivot. `putCorner`
// moves the node so that this corner lies at the point.
Point corner(const Node&);
void putCorner(Node&, Point);

// `arrange` calculates each child's place in a box, without moving any node. A side of the box below 0 becomes as long
// as the children need. Returns the size of the box.
struct Arranged {
    Rect place;
    Node* node = nullptr;
    Anchor anchor = {};
};
Size arrange(const Layout&, std::vector<Arranged>& children, Size box);
