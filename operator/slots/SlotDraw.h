// What a slot's draw decided. Symbols are places in the record's list; columns and rows count from 0.
#pragma once

#include "operator/Action.h"
#include "records/slots/SlotSpec.h"

#include <array>
#include <vector>

namespace standin {
inline constexpr int mostColumns = 6, mostRows = 5;

using SlotCells = std::array<std::array<int, mostRows>, mostColumns>;  // column by column
using PerColumn = std::array<int, mostColumns>;

struct SlotBet {
    int lines;    // in a game with levels, the stakes that the level costs
    Money stake;  // on each line
    int level = 1;

    Money total() const { return stake * lines; }
};

struct SlotWin {
    int line = 0;      // 0: a win of scatters
    PerColumn rows{};  // from 1, as they are sent
    PerColumn won{};   // 1 for each column whose cell counts
    Money amount = 0;
    int symbol = 0;
    // The cells that count, row by row from 0, in a game without lines; it uses neither `rows` nor `won`.
    std::vector<int> cells{};
    Name called{};  // the symbol's name in the reply, where that isn't its code
};

// What a spin is played with. Free games may get other strips or a multiplier.
struct SlotTerms {
    std::size_t set = 0;  // which of the record's sets of strips
    int multiplier = 1;   // by which all wins of the spin are multiplied
    int own = 0;          // what else a game's rules keep from spin to spin
};

struct SlotSpin {
    int game = 0;  // 0: the paid spin; free games count from 1
    SlotTerms terms{};
    PerColumn top{};     // for each column, the place on its strip of the highest cell in sight
    SlotCells landed{};  // the symbols that the reels show
    SlotCells cells{};   // the symbols that pay: wilds may have spread
    std::vector<SlotWin> wins{};
    Money amount = 0;

    // ---- What the spin wins besides money
    int freeGames = 0;
    bool asks = false;  // the free games wait until the player has chosen among several kinds
    SlotTerms next{};   // for the free games from now on
    int bonus = 0;
    Money bonusAmount = 0;            // paid on top of `amount`
    std::vector<SlotSpin> respins{};  // played at once after this spin
    Name brought{};                   // what scripts call the thing that happened, where the game has a word of its own
    Json own{};                       // the game's own members of the spin in the reply

    Money total() const;  // all that the spin pays, with its respins
    bool plain() const { return freeGames == 0 && bonus == 0 && brought.empty(); }
};

struct SlotDraw {
    SlotSpin paid;
    std::vector<SlotSpin> free{};  // all free games in turn, also those that free games have won

    Money freeAmount() const;
    Money amount() const { return paid.total() + freeAmount(); }  // all that the draw pays
};
}  // namespace standin
