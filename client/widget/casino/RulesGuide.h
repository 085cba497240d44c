// The pages with a game's rules, which cover everything below the header. A table opens with them, and the game starts
// when the player closes them for the first time.
#pragma once

#include "client/widget/PictureButton.h"
#include "records/tables/TableSpec.h"

namespace tables {

class RulesGuide : public Node {
public:
    explicit RulesGuide(const GuideSpec&);

    Signal<> closed;

    void closeRules();  // the rules will open at their first page again

protected:
    Rect touchArea() const override { return {belowHeader.x, belowHeader.y, belowHeader.width, belowHeader.height}; }

private:
    void turnTo(int page);

    std::vector<Image*> pages;
    PictureButton *previous = nullptr, *next = nullptr;
    int pageNum = 1;
};

}  // namespace tables
