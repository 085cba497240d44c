// The base class of the pages that the home page leads to. They have a button that leads back, and a title above a
// list.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"
#include "records/skins/StackedSkin.h"

class BaseListPage : public Node {
public:
    Signal<> complete;  // sent when the player goes back

protected:
    explicit BaseListPage(const PageHead&, std::span<const Placed> ornaments = {});

    void title(const Picture&);

private:
    const PageHead& head;
    Image* titleImg = nullptr;
};
