// A dot for each page. A tap beside the selected dot goes one page that way.
#pragma once

#include "engine/ui/Control.h"

#include <vector>

class PageIndicator : public Control {
public:
    struct Look {
        Skin normal, selected;
        double gap = 0;
        Padding padding;
        Size leastTouch;
    };

    explicit PageIndicator(int pages = 1);

    Signal<> changed;  // after a tap, and when another page was set

    const Look& look() const { return look_; }
    Look& look();
    int pages() const { return pages_; }
    void pages(int);
    int page() const { return page_; }
    void page(int);

protected:
    const std::type_info& kind() const override { return typeid(PageIndicator); }
    void resetLook() override { look() = {}; }
    void plain() override;
    Size measure(Size given) const override;
    void layOut() override;
    void touched(std::span<const Touch>) override;
    Size leastTouch() const override;

private:
    Look look_;
    std::vector<Image*> dots;
    int pages_, page_ = 0;
};
