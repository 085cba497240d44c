// One texture of the graphics driver.
#pragma once

#include "engine/draw/Pixels.h"

#include <algorithm>
#include <functional>
#include <memory>
#include <vector>

// A page that knows the sources of its pictures leaves its pixels to the driver, and is painted again when that has
// lost or dropped them. Any other keeps them.
struct Page {
    static constexpr int widest = 2048, highest = 1792;  // of pages that pictures share
    static constexpr int border = 1;  // each picture's edge is repeated around it, so that no neighbour shines through

    using Source = std::function<void(Pixels& page, int x, int y)>;  // draws there; called from any thread
    struct Inlay {
        int x, y, width, height;
        Source source;
    };

    static bool isSharedBy(int width, int height);  // a larger picture gets a page of its own

    std::int64_t bytes() const { return std::int64_t(width) * height * 4; }
    void put(const Pixels&, int x, int y);  // with its border, where the page is shared
    enum class Cores { one, all };
    Pixels painted(Cores) const;           // by its sources
    static constexpr int glimpseStep = 8;  // each pixel of a glimpse stands for 8 x 8 of the page
    static Pixels glimpseOf(const Pixels&);

    void changed(int fromRow, int toRow) {
        if (changedFrom == changedTo) changedFrom = fromRow, changedTo = toRow;
        changedFrom = std::min(changedFrom, fromRow);
        changedTo = std::max(changedTo, toRow);
    }
    static void repeatEdges(Pixels&, int x, int y, int width, int height);
    void unchanged() { changedFrom = changedTo = 0; }

    int width = 0, height = 0;
    std::vector<Inlay> inlays = {};
    Pixels pixels = {};
    Pixels glimpse = {};                  // smaller; it is shown while others paint the page again
    int changedFrom = 0, changedTo = 0;   // rows that the driver hasn't got yet
    std::shared_ptr<void> onDriver = {};  // its texture, while it has one
    bool shared = true;                   // the edges of what it holds are repeated around it
};
