// What the server decided, as the widgets show it. Columns, rows and lines count from 1.
#pragma once

#include "client/Json.h"
#include "records/slots/SlotSpec.h"

#include <any>
#include <cassert>
#include <memory>
#include <string>
#include <vector>

namespace slots {

using Ring = std::shared_ptr<const std::vector<std::string>>;  // symbol codes; the last is followed by the first

// What one column shows. It brings its ring along, so that another strip needs no further word.
struct Column {
    Ring ring;
    int top = 0;  // index of the highest row

    Column from(int row) const { return {ring, top + row - 1}; }
    const std::string& at(int row) const { return (*ring)[std::size_t(top + row - 1) % ring->size()]; }
    int count(std::string_view code, int rows) const {
        int found = 0;
        for (int row = 1; row <= rows; ++row) found += at(row) == code;
        return found;
    }
};

struct Win {
    int line = 0;  // 0: scatters; below: no line either, but something of the game's own
    std::vector<Cell> cells = {};
    Money amount = 0;
    std::string symbol = {};
};

struct Award {
    enum Kind { none, item, cash } kind = none;
    Money amount = 0;  // money, or the number of an item
    int code = 0;      // tells the jackpots apart
};

// What a pick reveals: "freespin_5" is {"freespin", 5, "5"}, a bare number has no kind.
struct Prize {
    std::string kind;
    Money value = 0;
    std::string word = {};  // the value as it came
};

// What a game reads for itself, in a struct of its own, which is as it is at first where nothing has been read.
class Own {
public:
    template <class Told>
    requires(!std::is_same_v<Told, Own>) void operator=(Told read) { told = std::move(read); }
    template <class Told>
    const Told& as() const {
        static const Told none{};
        const auto* read = std::any_cast<Told>(&told);
        assert(read || !told.has_value());  // a game asks for what it has read
        return read ? *read : none;
    }

private:
    std::any told;
};

struct DrawResult {  // a paid draw, or one that it brought along
    std::vector<Column> window;
    std::vector<Win> wins;  // the wins to show
    Money amount = 0;
    int freeSpins = 0;   // how many free games this draw has won
    int multiplier = 0;  // of a paid draw's free games, or of this free game

    std::string bonus = {};  // the bonus that was won; empty: none
    Money bonusAmount = 0;
    std::vector<Prize> prizes = {};  // in the order in which they are revealed
    Own own = {};                    // what the game's `decodeOwn` has read

    const Column& column(int number) const { return window[std::size_t(number - 1)]; }
    const std::string& at(Cell cell) const { return column(cell.column).at(cell.row); }

    // Only a paid draw has these.
    Award award = {};
    std::vector<DrawResult> freeGames = {};
    Money freeTotal = 0;
    Json matchId = {}, bonusId = {};  // sent back as they came
};

// An award for one symbol that shows in many cells. With a fever further spins follow, in which it stays where it
// lands.
struct AllSameAward {
    std::string symbol;
    std::vector<Cell> cells = {};
    std::vector<DrawResult> spins = {};
    std::vector<Win> wins = {};  // of the cells that it has in the end
};

}  // namespace slots
