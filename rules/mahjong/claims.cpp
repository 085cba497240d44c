#include "rules/mahjong/claims.h"

#include <algorithm>

namespace rules::mahjong {

std::vector<Claim> claimsOn(Tile discarded, const Hand& hand, bool ofPrevious) {
    std::vector<Claim> claims;
    if (discarded == joker) return claims;
    const auto holds = [&](Tile tile) { return std::ranges::count(hand.tiles, tile); };
    Hand whole = hand;
    whole.tiles.push_back(discarded);
    if (whole.win()) claims.push_back({Claim::win, discarded});
    if (holds(discarded) == 3) claims.push_back({Claim::kong, discarded});
    if (holds(discarded) >= 2) claims.push_back({Claim::pung, discarded});
    if (!ofPrevious || !isDot(discarded)) return claims;
    for (Tile lowest = std::max(0, discarded - 2); lowest <= std::min(discarded, firstWind - 3); ++lowest)
        if (std::ranges::all_of(Meld{Meld::chow, lowest}.tiles(),
                                [&](Tile tile) { return tile == discarded || holds(tile) > 0; }))
            claims.push_back({Claim::chow, lowest});
    return claims;
}

std::optional<int> winnerOf(const std::vector<Claim::Kind>& claims, int discarder) {
    const auto rankOf = [&](int player) {
        const Claim::Kind kind = claims[std::size_t(player)];
        return kind == Claim::kong ? Claim::pung : kind;
    };
    const int players = int(claims.size());
    int best = discarder;
    for (int player = discarder + 1; player < discarder + players; ++player)
        if (rankOf(player % players) > rankOf(best)) best = player % players;
    return best == discarder ? std::nullopt : std::optional(best);
}

Tiles kongsIn(const Hand& hand) {
    Tiles kongs;
    for (Tile tile = 0; tile < joker; ++tile) {
        const auto held = std::ranges::count(hand.tiles, tile);
        if (held == 4 || (held == 1 && std::ranges::count(hand.melds, Meld{Meld::pung, tile}) > 0))
            kongs.push_back(tile);
    }
    return kongs;
}

void layDown(Hand& hand, const Meld& meld, std::optional<Tile> claimed) {
    Tiles needed = meld.tiles();
    const auto pung = std::ranges::find(hand.melds, Meld{Meld::pung, meld.tile});
    if (claimed) needed.erase(std::ranges::find(needed, *claimed));
    if (!claimed && pung != hand.melds.end()) {
        needed.resize(1);
        *pung = meld;
    } else {
        hand.melds.push_back(meld);
    }
    for (const Tile tile : needed) hand.tiles.erase(std::ranges::find(hand.tiles, tile));
}

}  // namespace rules::mahjong
