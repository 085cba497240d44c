#include "engine/ui/Group.h"

#include <cmath>

// The background, always the lowest child. The group finds it by its class, and keeps no pointer, since clear() may
// have disposed it.
class Group::Frame : public Image {
public:
    Frame() { touchable(false); }
};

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

void Group::background(Skin skin) {
    back = std::move(skin);
    askLayOut();
}

Group::Frame* Group::frame() const {
    return children().empty() ? nullptr : dynamic_cast<Frame*>(children().front().get());
}

Size Group::arranged(std::vector<Arranged>& placed) const {
    placed.clear();
    for (const auto& child : children().subspan(frame() ? 1 : 0)) {
        const auto found = anchors.find(child.get());
        const Point at = corner(*child);
        placed.push_back({{at.x, at.y, child->width(), child->height()},
                          child.get(),
                          found == anchors.end() ? Anchor{} : found->second});
    }
    const Size size = arrange(layout_, placed, set), least = back.natural();
    const Size grown{set.width < 0 ? std::max(size.width, least.width) : size.width,
                     set.height < 0 ? std::max(size.height, least.height) : size.height};
    return grown == size ? size : arrange(layout_, placed, grown);
}

Size Group::measured() const {
    if (set.width >= 0 && set.height >= 0) return set;
    auto placed = std::move(spare);
    const Size size = arranged(placed);
    spare = std::move(placed);
    return size;
}

void Group::validate() {
    auto placed = std::move(spare);
    Size size = arranged(placed);
    bool narrowed = false;
    for (const Arranged& child : placed) {
        if (child.place.width == child.node->width()) continue;
        child.node->width(child.place.width);
        narrowed = true;
    }
    if (narrowed) size = arranged(placed);  // texts with another width may have another height
    for (const auto& [place, node, anchor] : placed) {
        if (place.height != node->height()) node->height(place.height);
        putCorner(*node, {place.x, place.y});
    }
    spare = std::move(placed);
    if (!frame()) {
        if (!back) return;
        add(std::make_unique<Frame>(), children().empty() ? nullptr : children().front().get());
    }
    applySkin(*frame(), back, {0, 0, size.width, size.height});
}

double Group::width() const { return measured().width * std::abs(scaleX()); }
double Group::height() const { return measured().height * std::abs(scaleY()); }

void Group::width(double width) {
    set.width = scaleX() == 0 ? 0 : width / std::abs(scaleX());
    askLayOut();
}

void Group::height(double height) {
    set.height = scaleY() == 0 ? 0 : height / std::abs(scaleY());
    askLayOut();
}

void Group::autoSize() {
    set = {-1, -1};
    askLayOut();
}

void Group::layOut() { validate(); }

Rect Group::contents() const {
    const Size size = measured();
    return {0, 0, size.width, size.height};
}
