// The claims that players may make for a discarded tile, and who gets the tile.
#pragma once

#include "rules/mahjong/Hand.h"

namespace rules::mahjong {

struct Claim {
    enum Kind { pass, chow, pung, kong, win } kind;
    Tile lowest = 0;  // the lowest tile of the set that the claim completes

    bool operator==(const Claim&) const = default;
    Meld meld() const { return {kind == chow ? Meld::chow : kind == kong ? Meld::kong : Meld::pung, lowest}; }
};

// `ofPrevious`: the tile was discarded by the player before this one. Only then is a chow allowed.
std::vector<Claim> claimsOn(Tile discarded, const Hand&, bool ofPrevious);

// The player who gets the tile, or nothing if all pass. `claims` has a claim for each player; the discarder's is
// `pass`. The highest claim wins; pung and kong are equally high. Of equal claims, that of the next player after the
// discarder wins.
std::optional<int> winnerOf(const std::vector<Claim::Kind>& claims, int discarder);

// Moves a set from the player's hand to the table. `claimed`: the tile that another player has discarded, if the set
// contains such a tile.
void layDown(Hand&, const Meld&, std::optional<Tile> claimed = {});

// The kongs that a player can make without a discarded tile: from four equal tiles, or from the fourth tile for a pung
// that lies on the table.
Tiles kongsIn(const Hand&);

}  // namespace rules::mahjong
