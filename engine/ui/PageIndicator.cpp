/*
 * Draws a row of dots, one for each page, and turns taps into page changes. Both taps and callers
 * go through `page`, which keeps the number in range, asks for a new layout and signals. `layOut`
 * then matches the number of dots to the pages and gives each its skin.
 */
#include "engine/ui/PageIndicator.h"

#include "engine/ui/Theme.h"

PageIndicator::PageIndicator(int pages) : pages_(pages) {}

// Asks for the layout beforehand, since later writes through the reference go unnoticed.
PageIndicator::Look& PageIndicator::look() {
    askLayOut();
    return look_;
}

void PageIndicator::pages(int pages) {
    pages_ = std::max(0, pages);
    askLayOut();
    // Brings the current page back into range: on page 4 of 5, a change to 3 pages selects page 2
    // and signals.
    page(page_);
}

void PageIndicator::page(int page) {
    // Without pages, the page is 0.
    page = std::clamp(page, 0, std::max(0, pages_ - 1));
    if (page == page_) return;
    page_ = page;
    askLayOut();
    changed();
}

Size PageIndicator::measure(Size) const {
    const Size dot = look_.normal.natural(), chosen = look_.selected.natural();
    // Three dots of 10 with a gap of 8 take 2 * 18 + 10 = 46, to which the padding is added.
    const double dots = pages_ ? (pages_ - 1) * (dot.width + look_.gap) + chosen.width : 0;
    return {dots + look_.padding.across(), std::max(dot.height, chosen.height) + look_.padding.down()};
}

void PageIndicator::layOut() {
    while (int(dots.size()) > pages_) dots.back()->dispose(), dots.pop_back();
    while (int(dots.size()) < pages_) {
        dots.push_back(&make<Image>());
        dots.back()->touchable(false);
    }
    const Size size = box(), needs = measure(size);
    // Spare width is split evenly between both sides.
    double x = look_.padding.left + (size.width - needs.width) / 2;
    for (int i = 0; i < pages_; ++i) {
        const Skin& skin = i == page_ ? look_.selected : look_.normal;
        const Size dot = skin.natural();
        applySkin(*dots[i], skin, {x, (size.height - dot.height) / 2, dot.width, dot.height});
        x += dot.width + look_.gap;
    }
}

Size PageIndicator::leastTouch() const { return look_.leastTouch; }

void PageIndicator::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        if (touch.phase != Touch::ended || !contains(touch) || dots.empty()) continue;
        const Image& selected = *dots[std::size_t(page_)];
        const double at = toOwn(touch.at).x;
        // The distance doesn't matter, and a tap on the selected dot does nothing. At either end,
        // `page` clamps the step away.
        if (at < selected.x())
            page(page_ - 1);
        else if (at > selected.x() + selected.width())
            page(page_ + 1);
    }
}

void PageIndicator::usePlainLook() {
    if (look_.normal) return;
    look_ = {.normal = plainSkin(0x5b6470, 5),
             .selected = plainSkin(0xffffff, 5),
             .gap = 8,
             .padding = Padding::all(6),
             .leastTouch = {2 * metrics::smallControl, 2 * metrics::smallControl}};
    look_.normal.size = look_.selected.size = {10, 10};
}
