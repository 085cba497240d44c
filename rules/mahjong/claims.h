// What a player may do with a tile that another has discarded, and who of several gets it.
#pragma once

#include "rules/mahjong/Hand.h"

namespace rules::mahjong {

struct Claim {
    enum Kind { pass, chow, pung, kong, win } kind;
    Tile lowest = 0;  // the lowest tile of the set that the claim completes

    bool operator==(const Claim&) const = default;
    Meld meld() const { return {kind == chow ? Meld::chow : kind == kong ? Meld::kong : Meld::pung, lowest}; }
};

// `ofPrevious`: the player before has discarded the tile. Only then can it make a chow.
std::vector<Claim> claimsOn(Tile discarded, const Hand&, bool ofPrevious);

// Which player gets the tile; nothing: nobody. `claims` has one for each player, and the discarder himself passes. The
// highest claim wins, where pung and kong are equals, and of equal claims the first after the discarder.
std::optional<int> winnerOf(const std::vector<Claim::Kind>& claims, int discarder);

// `claimed` is a tile of the set that isn't among the player's own.
void layDown(Hand&, const Meld&, std::optional<Tile> claimed = {});

// The kongs that a player can make of his own tiles: four alike, or the fourth to a pung that he has laid down.
Tiles kongsIn(const Hand&);

}  // namespace rules::mahjong
