// Reads and checks the server's replies to video poker. The functions return nothing if a reply can't be used.
#pragma once

#include "client/Json.h"
#include "client/widget/poker/CardRow.h"
#include "client/widget/poker/PayTable.h"

namespace poker {

struct Setup {
    std::vector<Pays> pays;
    std::vector<Money> bonuses;
};
std::optional<Setup> setupOf(const PokerSpec&, const Json& reply);

struct Dealt {
    Money match;
    Cards cards;  // all cards that have been dealt up to this step
    Flags suggested;
    std::size_t payline;
    std::vector<Money> bonuses;
};
std::optional<Dealt> dealtOf(const PokerSpec&, const Json& reply, std::size_t step);

struct DrawResult {
    Dealt dealt;
    std::string bonusId;
    Money win, bonusWin;  // `win` includes `bonusWin`
    std::size_t row, bonus;
    Flags winners;
    int prize;  // the number of a won item; 0: none
};
std::optional<DrawResult> drawnOf(const PokerSpec&, const Json& reply);

struct Doubling {
    Money held;   // what the player has staked or won; 0 after a wrong guess
    Cards cards;  // cards that are turned up
};
std::optional<Doubling> stakedOf(const PokerSpec&, const Json& reply);
std::optional<Doubling> guessedOf(const PokerSpec&, const Json& reply);

}  // namespace poker
