/*
 * Lays out a scrolling list as pages and puts an arrow for turning back and one for turning
 * forward beside it. A tap on an arrow scrolls by one page, and each scroll that the list reports
 * makes showArrows decide again which arrows are visible. Whoever changes the number of tiles must
 * call showArrows as well, as `fill` does, because the constructor settles only the arrow back.
 */
#include "client/widget/lobby/PagedTileList.h"

#include "client/assets.h"
#include "client/widget/put.h"
#include "records/skins/styles.h"

#include <algorithm>

PagedTiles::PagedTiles(const PagedGrid& grid, std::unique_ptr<ListBase> list)
    : tiles(add(std::move(list))), grid(grid), previous(putArrow(grid.previous, -1)), next(putArrow(grid.next, 1)) {
    const bool sideways = grid.turns == PagedGrid::sideways;
    const auto& [top, right, bottom, left] = grid.padding;
    tiles.layout(Tiles{.order = sideways ? Tiles::columns : Tiles::rows,
                       .gapAcross = grid.columnGap,
                       .gapDown = grid.rowGap,
                       .padding = {top, right, bottom, left},
                       .across = grid.fromLeft ? Align::start : Align::centre,
                       .down = Align::centre});
    tiles.rowStyle(styles::GAME_LIST_ITEM_RENDERER);
    tiles.rowSize({grid.tile.width, grid.tile.height});
    tiles.axis(sideways ? Scroller::Axis::across : Scroller::Axis::down);
    tiles.bar(Scroller::Bar::none);
    tiles.stopAtPages(true);
    tiles.pageLength(grid.page);
    tiles.size(grid.at.width, grid.at.height);
    tiles.at(grid.at.x, grid.at.y);
    tiles.scrolled.connect(scope(), [this] { showArrows(); });
    previous.visible(false);
}

PictureButton& PagedTiles::putArrow(const TouchPictures& pictures, int pages) {
    PictureButton& arrow = put(*this, pictures);
    arrow.tapped.connect(scope(), [this, pages] {
        assets.soundManager.playSfx(assets.lobbyAssetsManager, "lobby_arrow");
        tiles.scrollTo(std::clamp(tiles.nextPage() + pages, 0, tiles.pages() - 1), grid.seconds);
    });
    return arrow;
}

void PagedTiles::showArrows() {
    const int page = tiles.nextPage();
    previous.visible(page > 0);
    // With tilesPerArrow set, the pages are counted from the tiles and rounded up: 13 tiles at 6
    // per arrow make (13 + 5) / 6 = 3 pages, so the arrow forward disappears on page 2. Otherwise
    // the list's own count decides.
    const int each = grid.tilesPerArrow, pages = each > 0 ? (tiles.count() + each - 1) / each : tiles.pages();
    next.visible(page < pages - 1);
}
