// The result of a slot's draw. Symbols are indexes into the record's list; columns and rows are counted from 0.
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
    int lines;    // in a game with levels: how many stakes the level costs
    Money stake;  // on each line
    int level = 1;

    Money total() const { return stake * lines; }
};

struct SlotWin {
    int line = 0;      // counted from 1; 0: scatters; -1: what has started a feature, or a mystery symbol's win
    PerColumn rows{};  // counted from 1, as in the reply
    PerColumn won{};   // 1 for each column whose cell is part of the win
    Money amount = 0;
    int symbol = 0;
    // In games without lines, instead of `rows` and `won`: the cells of the win, counted from 0, row by row.
    std::vector<int> cells{};
    Name nameInReply{};  // the symbol's name in the reply, if it isn't the symbol's code
};

// The conditions of a spin. Free games may have other strips or a multiplier.
struct SlotTerms {
    std::size_t set = 0;  // the index of the set of strips in the record
    int multiplier = 1;   // multiplies all wins of the spin
    int memory = 0;       // further data that a game's rules keep from spin to spin
};

struct SlotSpin {
    int game = 0;  // 0: the paid spin; free games count from 1
    SlotTerms terms{};
    PerColumn top{};     // for each column, the position on its strip of the topmost visible cell
    SlotCells landed{};  // the symbols that the reels show
    SlotCells cells{};   // the symbols that are paid, after wilds have spread
    std::vector<SlotWin> wins{};
    Money amount = 0;

    // ---- Other prizes of the spin
    int freeGames = 0;
    bool waitsForChoice = false;  // the free games wait until the player has chosen one of several kinds
    SlotTerms next{};             // the conditions of the next free games
    int bonus = 0;
    Money bonusAmount = 0;            // paid in addition to `amount`
    std::vector<SlotSpin> respins{};  // played directly after this spin
    Name event{};  // what is special about this spin, as one of `SlotMachine::outcomes`; empty: nothing
    Json own{};    // the game's own members of the spin in the reply

    Money total() const;  // everything that the spin pays, including respins
    // Whether the wins end the round, so that the player may stake them again.
    bool nothingFollows() const { return freeGames == 0 && bonus == 0 && respins.empty() && !waitsForChoice; }
    bool plain() const { return nothingFollows() && event.empty(); }
};

struct SlotDraw {
    SlotSpin paid;
    std::vector<SlotSpin> free{};  // all free games in order, including those won in free games

    Money freeAmount() const;
    Money amount() const { return paid.total() + freeAmount(); }  // everything that the draw pays
};
}  // namespace standin
