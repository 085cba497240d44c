// A container that places its children, and places them again whenever something changes. Its size is always up to
// date.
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
    void anchor(const Node& child, Anchor);  // for the layout `Anchors`; may be called again at any time
    void validate();                         // places the children now

    // The size that was set, otherwise the size that the children need.
    double width() const override;
    double height() const override;
    void width(double) override;
    void height(double) override;

protected:
    void layOut() override;
    Rect contents() const override;

private:
    Size arranged(std::vector<Arranged>&) const;
    Size measured() const;

    Layout layout_;
    std::map<const Node*, Anchor> anchors;
    Size set{-1, -1};
    mutable std::vector<Arranged> spare;  // reused, so that a tick without changes allocates nothing
    Timer watch;
};
