// A page: one texture of the graphics driver, with one or several pictures.
#pragma once

#include "engine/draw/Pixels.h"

#include <algorithm>
#include <functional>
#include <memory>
#include <set>
#include <vector>

// A page with `inlays` doesn't keep its pixels once the driver has them: when the driver has lost or dropped them, the
// sources of the inlays paint the page again. A page without inlays keeps its pixels.
struct Page {
    static constexpr int widest = 2048, highest = 1344;  // the largest size of pages that several pictures share
    static constexpr int border = 1;  // each picture's edge is repeated around it, so that no neighbour shines through

    using Source = std::function<void(Pixels& page, int x, int y)>;  // draws a picture at x, y; called from any thread
    struct Inlay {
        int x, y, width, height;
        Source source;
    };

    static bool fitsOnSharedPage(int width, int height);  // a larger picture gets a page of its own

    std::int64_t bytes() const { return std::int64_t(width) * height * 4; }
    void put(const Pixels&, int x, int y);  // also repeats the picture's edge around it
    enum class Cores { one, all };
    Pixels painted(Cores) const;  // the page as its sources paint it
    // A thumbnail is a smaller copy of a page: each of its pixels stands for 8 x 8 pixels of the page.
    static constexpr int thumbnailStep = 8;
    static Pixels thumbnailOf(const Pixels&);

    void markChanged(int fromRow, int toRow) {
        if (changedFrom == changedTo) changedFrom = fromRow, changedTo = toRow;
        changedFrom = std::min(changedFrom, fromRow);
        changedTo = std::max(changedTo, toRow);
    }
    static void repeatEdges(Pixels&, int x, int y, int width, int height);
    void markUploaded() { changedFrom = changedTo = 0; }

    int width = 0, height = 0;
    std::vector<Inlay> inlays = {};
    Pixels pixels = {};
    Pixels thumbnail = {};                // a smaller copy, shown while another thread paints the page again
    int changedFrom = 0, changedTo = 0;   // rows that the driver hasn't got yet
    std::shared_ptr<void> onDriver = {};  // the page's texture, while the driver has it
    bool shared = true;                   // inlays lie side by side, so `painted` repeats the edge of each around it
    // Where clips that show a picture of this page have their other frames; asked for while this page is shown.
    std::set<std::weak_ptr<Page>, std::owner_less<>> next = {};
};
