// One texture of the graphics driver. It keeps its pixels, to refill the driver's copy after a lost context.
#pragma once

#include "engine/draw/Pixels.h"

#include <algorithm>
#include <memory>

struct Page {
    Page(int width, int height) : pixels(width, height) {}

    void changed(int fromRow, int toRow) {
        if (changedFrom == changedTo) changedFrom = fromRow, changedTo = toRow;
        changedFrom = std::min(changedFrom, fromRow);
        changedTo = std::max(changedTo, toRow);
    }
    void unchanged() { changedFrom = changedTo = 0; }

    Pixels pixels;
    int changedFrom = 0, changedTo = 0;  // rows that the driver hasn't got yet
    std::shared_ptr<void> onDriver;      // its texture, once it has one
};

// Pages that are full but not shown yet. The driver takes over one with each picture that it shows, so that a new
// screen doesn't begin with a halt. From any thread.
namespace fullPages {
void add(const std::shared_ptr<Page>&);
std::shared_ptr<Page> take();  // null: none
}  // namespace fullPages
