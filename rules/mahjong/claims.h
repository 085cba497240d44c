// What a player may do with a tile that another has discarded, and who of several gets it.
#pragma once

#include "rules/mahjong/Hand.h"

namespace rules::mahjong {

struct Claim {
    enum Kind { pass, chow, pung, kong, win } kind;
    Tile lowest = 0;  // of the set that it completes

    bool operator==(const Claim&) const = default;
    Meld meld() const { return {kind == chow ? Meld::chow : kind == kong ? Meld::kong : Meld::pung, lowest}; }
};

std::vector<Claim> claimsOn(Tile discarded, const Hand&, bool ofPrevious);  // a chow takes only from him

// By player; the discarder himself passes. The highest claim, where pung and kong are equals; of equal ones the first
// after the discarder.
std::optional<int> winnerOf(const std::vector<Claim::Kind>& claims, int discarder);

void layDown(Hand&, const Meld&, std::optional<Tile> claimed = {});  // what it claims isn't among his tiles

// Of his own tiles: four alike, or the fourth to a pung that lies there.
Tiles kongsIn(const Hand&);

}  // namespace rules::mahjong
