// The result of a draw: what the reels show, the wins, and the features that follow. Columns, rows and lines count from
// 1.
#pragma once

#include "client/Json.h"
#include "records/slots/SlotSpec.h"

#include <any>
#include <cassert>
#include <memory>
#include <string>
#include <vector>

namespace slots {

// The codes of the symbols on a strip; after the last comes the first again.
using Ring = std::shared_ptr<const std::vector<std::string>>;

// The symbols that one column shows. A result has its own strips of symbols (`ring`), since they may differ from those
// of other results.
struct Column {
    Ring ring;
    int top = 0;  // the index in `ring` of the symbol in the highest row

    Column from(int row) const { return {ring, top + row - 1}; }
    const std::string& at(int row) const { return (*ring)[std::size_t(top + row - 1) % ring->size()]; }
    int count(std::string_view code, int rows) const {
        int found = 0;
        for (int row = 1; row <= rows; ++row) found += at(row) == code;
        return found;
    }
};

struct Win {
    int line = 0;  // the number of the won line; 0: a win by scatters; below 0: a kind of win that only this game has
    std::vector<Cell> cells = {};
    Money amount = 0;
    std::string symbol = {};
};

struct Award {
    // Some games show no jackpots. There a jackpot of money is of the kind `none`, but has its amount.
    enum Kind { none, item, cash } kind = none;
    Money amount = 0;  // money; for an item prize, the number that says which item was won
    int code = 0;      // which jackpot was won
};

// A prize that the player reveals. The server's "freespin_5" is read as {"freespin", 5, "5"}; a bare number has no
// kind.
struct Prize {
    std::string kind;
    Money value = 0;
    std::string word = {};  // the value, as the server wrote it
};

// Holds data that only one game reads from a reply, in a type of that game's own. `as` returns an empty object of that
// type if the game has read nothing.
class OwnData {
public:
    template <class Data>
    requires(!std::is_same_v<Data, OwnData>) void operator=(Data read) { data = std::move(read); }
    template <class Data>
    const Data& as() const {
        static const Data none{};
        const auto* read = std::any_cast<Data>(&data);
        assert(read || !data.has_value());  // a game must ask for the same type that it has stored
        return read ? *read : none;
    }

private:
    std::any data;
};

struct DrawResult {  // the result of a paid spin, of a free game, or of a spin that repeats some reels
    std::vector<Column> window;
    std::vector<Win> wins;
    Money amount = 0;
    int freeSpins = 0;   // how many free games this draw has won
    int multiplier = 0;  // the multiplier of the free games that follow a paid spin, or of this free game

    std::string bonus = {};  // the name of the bonus that was won; empty: none
    Money bonusAmount = 0;
    std::vector<Prize> prizes = {};  // in the order in which they are revealed
    OwnData own = {};                // what the game's `decodeOwn` has read from the reply

    const Column& column(int number) const { return window[std::size_t(number - 1)]; }
    const std::string& at(Cell cell) const { return column(cell.column).at(cell.row); }

    // Only the draw of a paid spin has these fields.
    Award award = {};
    std::vector<DrawResult> freeGames = {};
    Money freeTotal = 0;
    Json matchId = {}, bonusId = {};  // ids that the client sends back unchanged

    // All that this draw has added to the balance, free games included. The header hides it until it is counted, so a
    // game whose `decodeOwn` changes these amounts keeps their sum.
    Money pays() const { return amount + bonusAmount + freeTotal + (award.kind == Award::item ? 0 : award.amount); }
};

// An award that is paid because one symbol fills many cells. Some awards bring further spins (a "fever"), in which the
// symbol stays wherever it lands.
struct AllSameAward {
    std::string symbol;
    std::vector<Cell> cells = {};
    std::vector<DrawResult> spins = {};
    std::vector<Win> wins = {};  // the wins of all cells that have the symbol in the end
};

}  // namespace slots
