// A container that places its children and keeps them placed. Reading its size lays it out first.
//
//     auto& view = add(std::make_unique<Group>(Column{.gap = 2, .across = Align::centre}));
#pragma once

#include "engine/motion/Timer.h"
#include "engine/ui/Layout.h"

#include <map>

class Group : public Node {
public:
    explicit Group(Layout = Anchors{});

    void layout(Layout);
    void anchor(const Node& child, Anchor);  // for the layout `Anchors`; may change at any time
    void background(Skin);                   // beneath the children, as large as the group; at least its picture's size
    void validate();                         // places the children now

    // What was set, otherwise what the children need.
    double width() const override;
    double height() const override;
    void width(double) override;
    void height(double) override;
    void autoSize();

protected:
    void layOut() override;
    Rect contents() const override;

private:
    class Frame;
    Frame* frame() const;
    Size arranged(std::vector<Arranged>&) const;
    Size measured() const;

    Layout layout_;
    std::map<const Node*, Anchor> anchors;
    Skin back;
    Size set{-1, -1};
    mutable std::vector<Arranged> spare;  // kept for its memory: a tick at rest allocates nothing
    Timer watch;
};
