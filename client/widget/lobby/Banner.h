// The operator's pictures, one at a time. The next comes five seconds after the last change, whatever caused that.
#pragma once

#include "engine/ui/PageIndicator.h"
#include "engine/ui/Scroller.h"

#include <span>
#include <string>

class Banner : public Node {
public:
    explicit Banner(Size);

    void update(std::span<const std::string> addresses);
    void outSideDot() { indi.y(page.height); }  // puts the dots below the picture instead of on it

private:
    void pageChange();
    void waitForNext();

    const Size page;
    Scroller& scroll;
    PageIndicator& indi;
    Clock::Call advance;
};
