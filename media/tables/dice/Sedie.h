// What both tables of sedie print and show: the bets on four coins, their rules, the coins, the frames of the amounts.
#pragma once

#include "media/tables/dice/DiceArt.h"

namespace art::dice {

inline constexpr int whiteFace = 1, redFace = 2;

struct SedieBet {
    std::string_view area;
    Texts name;
    std::vector<int> coins;         // that win the bet
    const char* reds = "";          // where many throws win the bet: how many coins may be red
    const Tones* field = nullptr;  // null: that of the look
};
const SedieBet& sedieBet(std::string_view area);

std::vector<Rule> sedieRules();
void addSediePieces(Gallery&, const Game&);  // the coins are the look's tokens

}  // namespace art::dice
