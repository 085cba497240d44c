// The rules, page by page, over everything below the header. They cover a table when it opens; the first time they are
// closed, the game starts.
#pragma once

#include "client/widget/PictureButton.h"
#include "records/tables/TableSpec.h"

namespace tables {

class RulesGuide : public Node {
public:
    explicit RulesGuide(const GuideSpec&);

    Signal<> closed;

    void closeRules();  // closes them; they open at the first page again

protected:
    Rect touchArea() const override { return {belowHeader.x, belowHeader.y, belowHeader.width, belowHeader.height}; }

private:
    void turnTo(int page);

    std::vector<Image*> pages;
    PictureButton *previous = nullptr, *next = nullptr;
    int pageNum = 1;
};

}  // namespace tables
