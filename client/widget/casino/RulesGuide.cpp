/*
 * Stacks all pages at one place and makes only the current one visible. The arrows turn by one
 * page through `turnTo`, which also disables the arrow that has no page left. `turnTo` doesn't
 * check its argument, so this disabling is what keeps `pageNum` within the pages.
 */
#include "client/widget/casino/RulesGuide.h"

#include "client/widget/put.h"

namespace tables {

namespace {

// Enables an arrow, or shows it pressed and grey if there is no further page in its direction.
void turnable(PictureButton& arrow, bool on) {
    arrow.pressed(!on);
    arrow.enabled(on);
}

}  // namespace

RulesGuide::RulesGuide(const GuideSpec& guide) {
    for (int page = 1; page <= guide.pages; ++page)
        pages.push_back(&put(*this, {numbered(guide.page, page), Media::Game}, guide.sheet));

    const auto turns = [this](PictureButton& arrow, int by) {
        arrow.tapped.connect(scope(), [this, by] {
            clickSound();
            turnTo(pageNum + by);
        });
        return &arrow;
    };
    put(*this, guide.back).tapped.connect(scope(), [this] { closeRules(); });
    // A single page gets no arrows: both pointers stay null, which `turnTo` checks for.
    if (guide.pages == 1) return;
    previous = turns(put(*this, guide.previous), -1);
    next = turns(put(*this, guide.next), 1);
    turnTo(1);
}

void RulesGuide::turnTo(int page) {
    pageNum = page;
    for (std::size_t i = 0; i < pages.size(); ++i) pages[i]->visible(int(i) + 1 == page);
    if (!previous) return;
    turnable(*previous, page > 1);
    turnable(*next, page < int(pages.size()));
}

void RulesGuide::closeRules() {
    clickSound();
    turnTo(1);
    visible(false);
    // Comes last, so that listeners find the guide hidden and back at page 1.
    closed();
}

}  // namespace tables
