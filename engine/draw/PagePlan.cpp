/*
 * Lays the pieces of a picture on the page its group shares, or on a page of its own, and returns
 * a texture that knows these places. No pixels are touched: each piece's source goes to the page
 * as an inlay, to be painted later. A group has one open page with its skyline. When a picture no
 * longer fits there, a new page takes over and the old one gets no further pictures.
 */
#include "engine/draw/PagePlan.h"

namespace {

// Finds places for all pieces of a picture on one page, so that one draw call can draw them. Returns nothing if they
// don't all fit.
std::vector<Skyline::Step> placesIn(Skyline& skyline, const std::vector<PagePlan::Piece>& pieces) {
    std::vector<Skyline::Step> places;
    // Works on a copy, so that a picture that fits only in part leaves no places taken in the
    // caller's skyline.
    Skyline taken = skyline;
    for (const PagePlan::Piece& piece : pieces) {
        const auto place = taken.add(int(piece.part.width), int(piece.part.height));
        if (!place) return {};
        places.push_back(*place);
    }
    skyline = std::move(taken);
    return places;
}

}  // namespace

Texture PagePlan::add(Size pixels, std::vector<Piece> pieces, double scale, int group) {
    auto& [shared, skyline] = groups[group];
    const bool large =
        pieces.size() == 1 && !Page::fitsOnSharedPage(int(pieces[0].part.width), int(pieces[0].part.height));
    auto places = shared && !large ? placesIn(skyline, pieces) : std::vector<Skyline::Step>();
    if (places.empty()) {
        Skyline fresh{Page::widest, Page::highest};
        // A large picture has no places here and goes to `addAlone`, as does one whose pieces
        // don't fit together even on a fresh page. The group then keeps the page it had.
        places = large ? places : placesIn(fresh, pieces);
        if (places.empty()) return addAlone(pixels, std::move(pieces), scale);
        shared = pages.emplace_back(std::make_shared<Page>());
        skyline = std::move(fresh);
    }
    std::vector<Texture::Piece> laid;
    for (std::size_t i = 0; i < pieces.size(); ++i) {
        const auto [x, y] = places[i];
        const int width = int(pieces[i].part.width), height = int(pieces[i].part.height);
        // The page is only as large as its pictures and their borders need: a single piece of 100
        // x 50 at 1, 1 makes it 102 x 52.
        shared->width = std::max(shared->width, x + width + Page::border);
        shared->height = std::max(shared->height, y + height + Page::border);
        shared->inlays.push_back({x, y, width, height, std::move(pieces[i].source)});
        laid.push_back({pieces[i].part, {double(x), double(y)}});
    }
    return {shared, std::move(laid), pixels, scale};
}

// The page is the picture without its transparent borders.
Texture PagePlan::addAlone(Size pixels, std::vector<Piece> pieces, double scale) {
    Rect all;
    // Pieces from 10 to 30 and from 50 to 60 across give a page 50 wide, with the second piece at
    // 40.
    for (const Piece& piece : pieces) all = united(all, piece.part);
    const auto page = pages.emplace_back(std::make_shared<Page>(Page{int(all.width), int(all.height)}));
    page->shared = false;
    std::vector<Texture::Piece> laid;
    for (auto& [part, source] : pieces) {
        const Point place{part.x - all.x, part.y - all.y};
        page->inlays.push_back({int(place.x), int(place.y), int(part.width), int(part.height), std::move(source)});
        laid.push_back({part, place});
    }
    return {page, std::move(laid), pixels, scale};
}
