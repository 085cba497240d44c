// A list of tiles that the player turns page by page. There is an arrow for each direction in which there are more
// tiles.
#pragma once

#include "client/widget/PictureButton.h"
#include "engine/ui/List.h"
#include "records/skins/PagedGrid.h"

#include <vector>

// The code that doesn't depend on the type of the tiles. Use `PagedTileList<T>`.
class PagedTiles : public Node {
public:
    void showArrows();

protected:
    PagedTiles(const PagedGrid&, std::unique_ptr<ListBase>);

    ListBase& tiles;

private:
    PictureButton& putArrow(const TouchPictures&, int pages);

    const PagedGrid& grid;
    PictureButton &previous, &next;
};

template <class T>
class PagedTileList : public PagedTiles {
public:
    using Item = typename List<T>::Item;

    PagedTileList(const PagedGrid& grid, std::function<std::unique_ptr<typename List<T>::ItemRow>()> makeTile)
        : PagedTiles(grid, std::make_unique<List<T>>(std::move(makeTile))) {}

    List<T>& list() { return static_cast<List<T>&>(tiles); }

    void fill(std::vector<Item> items) {
        list().renew(std::move(items));
        showArrows();
    }
};
