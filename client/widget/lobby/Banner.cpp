/*
 * Keeps a row of picture pages and a row of dots in step. The dots hold the current page: the
 * timer and the end of a swipe both set it there, and the change then scrolls the pages and starts
 * the wait anew. `update` may come at any time and fits the number of pages to the addresses.
 */
#include "client/widget/lobby/Banner.h"

#include "engine/assets/RemoteImage.h"

namespace {

constexpr double bannerSeconds = 5;
constexpr std::size_t mostBanners = 20;  // there is no room for more dots

// A page with one of the pictures. It has its size even before the picture is loaded.
class BannerImg : public Group {
public:
    explicit BannerImg(Size page) : picture(make<RemoteImage>()) {
        size(page.width, page.height);
        picture.arrived.connect(scope(), [this] { fill(); });
    }

    void load(const std::string& address) {
        picture.url(address);
        fill();
    }

private:
    // Runs after a new address and again on arrival, so the picture gets its size whichever way
    // the texture comes. Without a texture it does nothing.
    void fill() {
        if (picture.texture()) picture.size(width(), height());
    }

    RemoteImage& picture;
};

}  // namespace

Banner::Banner(Size page) : page(page), scroll(make<Scroller>(Scroller::Axis::across)), indi(make<PageIndicator>()) {
    scroll.content().layout(Row{});
    scroll.content().make<BannerImg>(page);
    scroll.bar(Scroller::Bar::none);
    scroll.stopAtPages(true);
    scroll.elastic(false);
    scroll.size(page.width, page.height);
    scroll.scrollEnded.connect(scope(), [this] { indi.page(scroll.page()); });

    constexpr double dotsHeight = 24;
    indi.size(page.width, dotsHeight);
    indi.y(page.height - dotsHeight);
    indi.changed.connect(scope(), [this] { pageChange(); });
    waitForNext();
}

void Banner::update(std::span<const std::string> addresses) {
    Group& pages = scroll.content();
    // Pages that exist are used again; only the surplus at the end goes, or the missing ones are
    // added. Of 25 addresses the last five are ignored.
    const std::size_t count = std::min(addresses.size(), mostBanners);
    while (pages.children().size() > count) pages.children().back()->dispose();
    while (pages.children().size() < count) pages.make<BannerImg>(page);
    for (std::size_t i = 0; i < count; ++i) static_cast<BannerImg&>(*pages.children()[i]).load(addresses[i]);
    indi.pages(int(count));
}

void Banner::pageChange() {
    waitForNext();
    scroll.scrollTo(indi.page());
}

void Banner::waitForNext() {
    // Without this, the earlier call would still turn the page at its old time. Of three pages,
    // page 2 is followed by 0, since 2 + 1 isn't below 3; without pages the result is 0 too.
    advance.cancel();
    advance = scope().clock().after(
        bannerSeconds, [this] { indi.page(indi.page() + 1 < indi.pages() ? indi.page() + 1 : 0); }, 0);
}
