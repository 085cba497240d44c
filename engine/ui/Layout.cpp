/*
 * Calculates places as arithmetic on rectangles; only `putCorner` moves a node. `arrange` picks
 * the `place` for the kind of layout, which reads the children's present sizes, writes their new
 * places and returns the size of the box. Rows, columns and tiles take the padding off first,
 * settle the sides without a limit, and add the padding again at the end. Rows and columns share
 * `line`, and the two axes of the anchors share `pin`, by means of pointers to members that say
 * which axis is meant.
 */
#include "engine/ui/Layout.h"

#include <algorithm>
#include <cmath>

// Something longer than the room gets a negative start unless it is aligned to the start: 130
// centred in 100 begins at -15. Centring 61 in 100 gives 19.5, rounded down to 19.
double aligned(Align align, double room, double length) {
    if (align == Align::start) return 0;
    return align == Align::end ? room - length : std::floor((room - length) / 2);
}

Point corner(const Node& node) {
    return {node.x() - node.pivot().x * node.scaleX(), node.y() - node.pivot().y * node.scaleY()};
}

void putCorner(Node& node, Point at) {
    const Point now = corner(node);
    node.at(node.x() + at.x - now.x, node.y() + at.y - now.y);
}

namespace {

// The axis on which children follow each other. Rows and columns differ only in this.
struct Line {
    double Rect::*at, Rect::*length;  // along the axis
    double Rect::*acrossAt, Rect::*acrossLength;
};
constexpr Line rightwards{&Rect::x, &Rect::width, &Rect::y, &Rect::height};
constexpr Line downwards{&Rect::y, &Rect::height, &Rect::x, &Rect::width};

// Places children one after another in `room`. A side of `room` below 0 has no limit. Returns `room`, in which such
// a side is now as long as the children need.
Rect line(const Line& l, std::vector<Arranged>& children, double gap, Align along, Align across, bool stretch,
          Rect room) {
    // Without children, `size() - 1` would wrap around to a huge number, hence the separate 0.
    double needs = children.empty() ? 0 : gap * double(children.size() - 1), widest = 0;
    for (const Arranged& child : children) {
        needs += child.place.*l.length;
        widest = std::max(widest, child.place.*l.acrossLength);
    }
    if (room.*l.length < 0) room.*l.length = needs;
    if (room.*l.acrossLength < 0) room.*l.acrossLength = widest;
    // Lengths of 30 and 50 with a gap of 10 need 90. Aligned to the end of a room of 200, they
    // begin at 110 and 150.
    double at = room.*l.at + aligned(along, room.*l.length, needs);
    for (Arranged& child : children) {
        if (stretch) child.place.*l.acrossLength = room.*l.acrossLength;
        child.place.*l.at = at;
        child.place.*l.acrossAt = room.*l.acrossAt + aligned(across, room.*l.acrossLength, child.place.*l.acrossLength);
        at += child.place.*l.length + gap;
    }
    return room;
}

Rect inner(const Padding& padding, Size box) {
    // A side without a limit must stay below 0 here, and a limited one must not fall below 0 when
    // the padding is larger than the box, or it would count as unlimited.
    return {padding.left, padding.top, box.width < 0 ? -1 : std::max(0., box.width - padding.across()),
            box.height < 0 ? -1 : std::max(0., box.height - padding.down())};
}

Size outer(const Padding& padding, const Rect& room) {
    return {room.width + padding.across(), room.height + padding.down()};
}

Size place(const Row& row, std::vector<Arranged>& children, Size box) {
    return outer(row.padding,
                 line(rightwards, children, row.gap, row.across, row.down, row.stretch, inner(row.padding, box)));
}

Size place(const Column& column, std::vector<Arranged>& children, Size box) {
    return outer(column.padding, line(downwards, children, column.gap, column.down, column.across, column.stretch,
                                      inner(column.padding, box)));
}

// How many tiles fit into a side of length `room`. Below 0, there is no limit, and all tiles stand in a single line.
int fitting(double room, double tile, double gap, int count) {
    if (room < 0) return std::max(1, count);
    // The last tile has no gap after it, so one gap is added to the room: (300 + 20) / (60 + 20) =
    // 4. The small numbers guard against rounding errors and division by 0. At least 1 is
    // returned, because the caller divides by it.
    return std::max(1, int((room + gap + 1e-6) / std::max(1e-6, tile + gap)));
}

Size place(const Tiles& tiles, std::vector<Arranged>& children, Size box) {
    Size tile = tiles.tile;
    if (tile == Size{}) {
        for (const Arranged& child : children) {
            tile.width = std::max(tile.width, child.place.width);
            tile.height = std::max(tile.height, child.place.height);
        }
    }
    const int count = int(children.size());
    const bool rows = tiles.order == Tiles::rows;
    Rect room = inner(tiles.padding, box);
    const int inLine = rows ? fitting(room.width, tile.width, tiles.gapAcross, count)
                            : fitting(room.height, tile.height, tiles.gapDown, count);
    // Rounds up: 7 tiles with 3 in a line make 3 lines, and no tiles make none.
    const int lines = (count + inLine - 1) / inLine;
    const auto side = [](int many, double length, double gap) { return many ? many * (length + gap) - gap : 0; };
    // If the tiles don't fill a line, only those present count. Three tiles of 60 with gaps of 20
    // are 220 wide, so centring them in 300 leaves 40 on the left.
    const double across = side(rows ? std::min(inLine, count) : lines, tile.width, tiles.gapAcross);
    const double down = side(rows ? lines : std::min(inLine, count), tile.height, tiles.gapDown);
    if (room.width < 0) room.width = across;
    if (room.height < 0) room.height = down;
    const double left = room.x + aligned(tiles.across, room.width, across);
    const double top = room.y + aligned(tiles.down, room.height, down);
    for (int i = 0; i < count; ++i) {
        const int column = rows ? i % inLine : i / inLine, row = rows ? i / inLine : i % inLine;
        Rect& at = children[i].place;
        if (tiles.stretch) at.width = tile.width, at.height = tile.height;
        at.x = left + column * (tile.width + tiles.gapAcross) + aligned(Align::centre, tile.width, at.width);
        at.y = top + row * (tile.height + tiles.gapDown) + aligned(Align::centre, tile.height, at.height);
    }
    return outer(tiles.padding, room);
}

// One axis of the anchors: horizontal and vertical anchors follow the same rules.
struct Side {
    double Rect::*at, Rect::*length;
    Edge Anchor::*start, Anchor::*end, Anchor::*centre;
};
constexpr Side across{&Rect::x, &Rect::width, &Anchor::left, &Anchor::right, &Anchor::centreX};
constexpr Side down{&Rect::y, &Rect::height, &Anchor::top, &Anchor::bottom, &Anchor::centreY};

const Arranged* find(const std::vector<Arranged>& children, const Node* node) {
    const auto found = std::ranges::find(children, node, &Arranged::node);
    // A sibling that isn't among the children counts as none, so the edge is then measured from
    // the group itself.
    return node && found != children.end() ? &*found : nullptr;
}

// The length that the group needs for this child, including the siblings to which it is anchored. `depth` limits the
// search, since siblings may be anchored to each other in a ring.
double needs(const Side& s, const std::vector<Arranged>& all, const Arranged& child, std::size_t depth) {
    const Edge &start = child.anchor.*s.start, &end = child.anchor.*s.end;
    double length = child.place.*s.length;
    if (!start.set && !end.set) return (child.anchor.*s.centre).set ? length : child.place.*s.at + length;
    for (const Edge* edge : {&start, &end}) {
        if (!edge->set) continue;
        const Arranged* sibling = find(all, edge->sibling);
        // A child 50 wide at distance 10 needs 60. A sibling 30 wide, anchored 5 behind it, needs
        // 30 + 5 + 60 = 95, which is where `pin` makes it end.
        length += edge->distance + (sibling && depth > 0 ? needs(s, all, *sibling, depth - 1) : 0);
    }
    return length;
}

void pin(const Side& s, const std::vector<Arranged>& all, Arranged& child, double box) {
    const Edge &start = child.anchor.*s.start, &end = child.anchor.*s.end, &centre = child.anchor.*s.centre;
    double &at = child.place.*s.at, &length = child.place.*s.length;
    const Arranged *before = find(all, start.sibling), *behind = find(all, end.sibling);
    const double from = start.distance + (before ? before->place.*s.at + before->place.*s.length : 0);
    const double to = (behind ? behind->place.*s.at : box) - end.distance;
    // With both edges set the length follows from them: distances 10 and 20 in a box of 200 leave
    // 170. Otherwise the child keeps its length. The start goes before the end, and both before
    // the centre.
    if (start.set && end.set) length = std::max(0., to - from);
    if (start.set) {
        at = from;
    } else if (end.set) {
        at = to - length;
    } else if (centre.set) {
        const Arranged* beside = find(all, centre.sibling);
        const double middle = beside ? beside->place.*s.at + beside->place.*s.length / 2 : box / 2;
        at = std::floor(middle - length / 2 + centre.distance);
    }
}

double place(const Side& s, std::vector<Arranged>& children, double box) {
    if (box < 0) {
        box = 0;
        for (const Arranged& child : children) box = std::max(box, needs(s, children, child, children.size()));
    }
    // Children may be anchored to siblings that were added later. Each pass places at least the children whose siblings
    // have their places, so a few passes are enough.
    const auto sibling = [&](const Arranged& child) {
        return (child.anchor.*s.start).sibling || (child.anchor.*s.end).sibling || (child.anchor.*s.centre).sibling;
    };
    const std::size_t chained = std::size_t(std::ranges::count_if(children, sibling));
    // If the first child hangs on the second and the second on the third, `chained` is 2 and three
    // passes place the third, the second and then the first. The fixed number also ends the work
    // when siblings form a ring.
    for (std::size_t pass = 0; pass <= chained; ++pass)
        for (Arranged& child : children) pin(s, children, child, box);
    return box;
}

Size place(const Anchors&, std::vector<Arranged>& children, Size box) {
    return {place(across, children, box.width), place(down, children, box.height)};
}

}  // namespace

Size arrange(const Layout& layout, std::vector<Arranged>& children, Size box) {
    // The overload is chosen at compile time for each kind in the variant, so a new kind of layout
    // needs its own `place`.
    return std::visit([&](const auto& kind) { return place(kind, children, box); }, layout);
}
