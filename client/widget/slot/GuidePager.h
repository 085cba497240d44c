// A slot's rules, page by page. When the rules are hidden and shown again, they are still on the same page.
#pragma once

#include "client/widget/PictureButton.h"
#include "records/slots/SlotSpec.h"

class GuidePager : public Node {
public:
    explicit GuidePager(const slots::GuideSpec&);

    Signal<> closed;  // the player has closed the rules with their own button

private:
    void turnTo(int page);

    std::vector<Image*> pages;
    PictureButton *backward = nullptr, *forward = nullptr;
    int currPage = 1;
};
