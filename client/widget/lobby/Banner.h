// Shows the operator's pictures, one at a time. The next one comes five seconds after the last change, whether that
// came by itself or from the player.
#pragma once

#include "engine/ui/PageIndicator.h"
#include "engine/ui/Scroller.h"

#include <span>
#include <string>

class Banner : public Node {
public:
    explicit Banner(Size);

    void update(std::span<const std::string> addresses);
    // Puts the dots, which show the number of pictures, below the picture instead of on it.
    void outSideDot() { indi.y(page.height); }

private:
    void pageChange();
    void waitForNext();

    const Size page;
    Scroller& scroll;
    PageIndicator& indi;
    Clock::Call advance;
};
