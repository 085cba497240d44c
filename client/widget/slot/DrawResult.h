// The result of a draw, as the widgets need it. Columns, rows and lines count from 1.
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

// What one column shows. The column has its ring with it, so a result may use other strips than the one before.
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
    int line = 0;  // 0: scatters; below 0: a kind of win that only this game has
    std::vector<Cell> cells = {};
    Money amount = 0;
    std::string symbol = {};
};

struct Award {
    enum Kind { none, item, cash } kind = none;
    Money amount = 0;  // money, or the number of an item
    int code = 0;      // which of the jackpots
};

// What a pick reveals: "freespin_5" is {"freespin", 5, "5"}, a bare number has no kind.
struct Prize {
    std::string kind;
    Money value = 0;
    std::string word = {};  // the value as the server has written it
};

// Holds what a game has read from a reply for itself, in a struct of the game's own. `as` returns an empty struct if
// the game has read nothing.
class Own {
public:
    template <class Data>
    requires(!std::is_same_v<Data, Own>) void operator=(Data read) { data = std::move(read); }
    template <class Data>
    const Data& as() const {
        static const Data none{};
        const auto* read = std::any_cast<Data>(&data);
        assert(read || !data.has_value());  // a game must ask for the type that it has stored
        return read ? *read : none;
    }

private:
    std::any data;
};

struct DrawResult {  // the result of a paid spin, of a free game or of a respin
    std::vector<Column> window;
    std::vector<Win> wins;
    Money amount = 0;
    int freeSpins = 0;   // how many free games this draw has won
    int multiplier = 0;  // in a paid spin that of the free games, in a free game its own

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
    Json matchId = {}, bonusId = {};  // sent back to the server unchanged
};

// An award for one symbol that shows in many cells. In a fever further spins follow, in which the symbol stays where it
// lands.
struct AllSameAward {
    std::string symbol;
    std::vector<Cell> cells = {};
    std::vector<DrawResult> spins = {};
    std::vector<Win> wins = {};  // of the cells that the symbol has in the end
};

}  // namespace slots
