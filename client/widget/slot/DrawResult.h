// What the server decided, as the widgets show it. Columns, rows and lines count from 1.
#pragma once

#include "client/Json.h"

#include <memory>
#include <string>
#include <vector>

namespace slots {

using Ring = std::shared_ptr<const std::vector<std::string>>;  // symbol codes; the last is followed by the first

// What one column shows. It brings its ring along, so that another strip needs no further word.
struct Column {
    Ring ring;
    int top = 0;  // index of the highest row

    const std::string& at(int row) const { return (*ring)[std::size_t(top + row - 1) % ring->size()]; }
};

struct Cell {
    int column, row;
};

struct Win {
    int line = 0;  // 0: scatters
    std::vector<Cell> cells = {};
    Money amount = 0;
    std::string symbol = {};
};

struct Award {
    enum Kind { none, item, cash } kind = none;
    Money amount = 0;  // of an item: its number
};

struct DrawResult {  // a paid draw or one free game
    std::vector<Column> window;
    std::vector<Win> wins;  // those to show
    Money amount = 0;
    int freeSpins = 0;  // won by it
    int multiplier = 0;

    // only of a paid draw
    Award award = {};
    std::vector<DrawResult> freeGames = {};
    Money freeTotal = 0;
    Json matchId = {}, bonusId = {};  // sent back as they came
};

}  // namespace slots
