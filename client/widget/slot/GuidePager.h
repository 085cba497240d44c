// The pages with a slot's rules. When the rules are hidden and shown again, they are still on the same page.
#pragma once

#include "client/widget/PictureButton.h"
#include "records/slots/SlotSpec.h"

class GuidePager : public Node {
public:
    explicit GuidePager(const slots::GuideSpec&);

    Signal<> closed;  // sent when the player closes the rules with the button on the page

private:
    void turnTo(int page);

    std::vector<Image*> pages;
    PictureButton *backward = nullptr, *forward = nullptr;
    int currPage = 1;
};
