// The rules, page by page, over everything below the header. They cover a table when it opens; the first time they are
// closed, the game starts.
#pragma once

#include "client/widget/Buttons.h"
#include "records/tables/TableSpec.h"

namespace tables {

class RulesGuide : public Node {
public:
    explicit RulesGuide(const GuideSpec&);

    Signal<> closed;

    void returnGame();  // closes them; they open at the first page again

protected:
    Rect touchArea() const override { return {sheet.x, sheet.y, sheet.width, sheet.height}; }

private:
    static constexpr Area sheet{0, 70, 960, 570};

    void turnTo(int page);

    std::vector<Image*> pages;
    Buttons *previous = nullptr, *next = nullptr;
    int pageNum = 1;
};

}  // namespace tables
