// Shows a dot for each page. A tap to the left or right of the selected dot goes one page in that direction.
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

    Signal<> changed;  // sent when the page has changed, by a tap or by page()

    const Look& look() const { return look_; }
    Look& look();
    int pages() const { return pages_; }
    void pages(int);
    int page() const { return page_; }
    void page(int);

protected:
    const std::type_info& kind() const override { return typeid(PageIndicator); }
    void resetLook() override { look() = {}; }
    void usePlainLook() override;
    Size measure(Size given) const override;
    void layOut() override;
    void touched(std::span<const Touch>) override;
    Size leastTouch() const override;

private:
    Look look_;
    std::vector<Image*> dots;
    int pages_, page_ = 0;
};
