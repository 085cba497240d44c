// The parts that both tables of sedie share: the bets on four coins, their rules, the coins, and the frames of the
// amounts.
#pragma once

#include "media/tables/dice/DiceArt.h"

namespace art::dice {

inline constexpr int whiteFace = 1, redFace = 2;

struct SedieBet {
    std::string_view area;
    Texts name;
    std::vector<int> coins;        // the coins with which the bet wins
    const char* reds = "";         // if several throws win the bet: how many coins may be red
    const Tones* field = nullptr;  // null: the colours of the look
};
const SedieBet& sedieBet(std::string_view area);

std::vector<Rule> sedieRules();
void addSediePieces(Gallery&, const Game&);  // the look's tokens are the coins

}  // namespace art::dice
