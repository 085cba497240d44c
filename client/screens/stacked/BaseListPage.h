// A page behind the home page: the way back, and a title above its list.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"
#include "records/skins/StackedSkin.h"

class BaseListPage : public Node {
public:
    Signal<> complete;  // the player goes back

protected:
    explicit BaseListPage(const PageHead&, std::span<const Placed> ornaments = {});

    void title(const Picture&);

private:
    const PageHead& head;
    Image* titleImg = nullptr;
};
