/*
 * Runs the layout for two purposes: `measured` only calculates the size, while `validate` also
 * resizes and moves the children. Both start from the children's present sizes and corners, so a
 * child without an anchor can keep its place. Setters store their value and ask for a layout.
 */
#include "engine/ui/Group.h"

#include <cmath>

// Texts and pictures don't notify the group when their size changes, so a group on the stage checks them every tick.
Group::Group(Layout layout)
    : layout_(std::move(layout)),
      watch(
          scope(), everyTick, 0, [this] { askLayOut(); }, Fn{}, this) {
    watch.start();
    askLayOut();
}

void Group::layout(Layout layout) {
    layout_ = std::move(layout);
    askLayOut();
}

void Group::anchor(const Node& child, Anchor anchor) {
    anchors[&child] = anchor;
    askLayOut();
}

Size Group::arranged(std::vector<Arranged>& placed) const {
    placed.clear();
    for (const auto& child : children()) {
        const auto found = anchors.find(child.get());
        const Point at = corner(*child);
        placed.push_back({{at.x, at.y, child->width(), child->height()},
                          child.get(),
                          found == anchors.end() ? Anchor{} : found->second});
    }
    return arrange(layout_, placed, set);
}

Size Group::measured() const {
    if (set.width >= 0 && set.height >= 0) return set;
    // While the vector is moved out, a nested call would find an empty one instead of overwriting
    // this one.
    auto placed = std::move(spare);
    const Size size = arranged(placed);
    spare = std::move(placed);
    return size;
}

void Group::validate() {
    auto placed = std::move(spare);
    arranged(placed);
    bool narrowed = false;
    for (const Arranged& child : placed) {
        if (child.place.width == child.node->width()) continue;
        child.node->width(child.place.width);
        narrowed = true;
    }
    // If a column narrows a text from 300 to 200, its height may grow from 20 to 40, and the next
    // child must start lower.
    if (narrowed) arranged(placed);  // texts with another width may have another height
    for (const auto& [place, node, anchor] : placed) {
        if (place.height != node->height()) node->height(place.height);
        putCorner(*node, {place.x, place.y});
    }
    spare = std::move(placed);
}

double Group::width() const { return measured().width * std::abs(scaleX()); }
double Group::height() const { return measured().height * std::abs(scaleY()); }

void Group::width(double width) {
    // Stored without the scale: a width of 100 at scale 2 becomes 50, which `width()` multiplies
    // back to 100.
    set.width = scaleX() == 0 ? 0 : width / std::abs(scaleX());
    askLayOut();
}

void Group::height(double height) {
    set.height = scaleY() == 0 ? 0 : height / std::abs(scaleY());
    askLayOut();
}

void Group::layOut() { validate(); }

Rect Group::contents() const {
    const Size size = measured();
    return {0, 0, size.width, size.height};
}
