#include "client/widget/slot/GuidePager.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"

namespace {

constexpr Area sheet{0, 0, playArea.width, playArea.height};

}  // namespace

GuidePager::GuidePager(const slots::GuideSpec& spec) {
    const auto close = [this] {
        visible(false);
        closed();
    };
    if (spec.back.key.empty()) {
        putButton(*this, {numbered(spec.page, 1), int(sheet.width), int(sheet.height), ""}, {})
            .tapped.connect(scope(), close);
        return;
    }

    for (int page = 1; page <= spec.pages; ++page) {
        pages.push_back(&put(*this, {numbered(spec.page, page), Media::Game}, sheet));
        pages.back()->touchable(true);  // takes all touches, so that none reaches the game
    }

    const auto button = [&](const Art& art, double x, std::function<void()> act) {
        auto& made = putButton(*this, art, {x, sheet.height - art.height - spec.foot});
        made.tapped.connect(scope(), [act = std::move(act)] {
            act();  // called before the click is played, since it may silence all other sounds
            clickSound();
        });
        return &made;
    };
    const double right = sheet.width - spec.margin - spec.forward.width;
    button(spec.back, spec.backInMiddle ? (sheet.width - spec.back.width) / 2 : spec.margin, close);
    backward = button(spec.backward, spec.backInMiddle ? spec.margin : right - spec.gap - spec.backward.width,
                      [this] { turnTo(currPage - 1); });
    forward = button(spec.forward, right, [this] { turnTo(currPage + 1); });
    turnTo(1);
}

void GuidePager::turnTo(int page) {
    currPage = page;
    for (std::size_t i = 0; i < pages.size(); ++i) pages[i]->visible(int(i) + 1 == page);
    backward->enabled(page > 1);
    forward->enabled(page < int(pages.size()));
}
