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
    int lines;    // or, in a game with levels, the stakes that its level costs
    Money stake;  // on each line
    int level = 1;

    Money total() const { return stake * lines; }
};

struct SlotWin {
    int line = 0;      // 0: scatters
    PerColumn rows{};  // from 1, as they are sent
    PerColumn won{};   // 1 for the cells that count
    Money amount = 0;
    int symbol = 0;
    std::vector<int> cells{};  // in a game without lines, in place of those: row by row, from 0
    Name called{};             // in the reply, where that isn't its symbol
};

// What a spin is played on.
struct SlotTerms {
    std::size_t set = 0;  // of the record's sets of strips
    int multiplier = 1;   // of its wins
    int own = 0;          // what else a game's rules keep from spin to spin
};

struct SlotSpin {
    int game = 0;  // 0: the paid one; then the free games in turn
    SlotTerms terms{};
    PerColumn top{};     // the index on each strip of the highest cell seen
    SlotCells landed{};  // what the reels show
    SlotCells cells{};   // what pays
    std::vector<SlotWin> wins{};
    Money amount = 0;

    // ---- its feature
    int freeGames = 0;
    bool asks = false;  // they wait for the player to choose among several kinds
    SlotTerms next{};   // of the free games from now on
    int bonus = 0;
    Money bonusAmount = 0;            // paid on top of `amount`
    std::vector<SlotSpin> respins{};  // played at once after it
    Name brought{};                   // the word of scripts for what happened, where the game has one of its own
    Json own{};                       // merged into the spin's part of the reply

    Money total() const;  // all that it pays, with its respins
    bool plain() const { return freeGames == 0 && bonus == 0 && brought.empty(); }
};

struct SlotDraw {
    SlotSpin paid;
    std::vector<SlotSpin> free{};  // one for each free game, those won again included

    Money freeAmount() const;
    Money amount() const { return paid.total() + freeAmount(); }  // all that it pays
};
}  // namespace standin
