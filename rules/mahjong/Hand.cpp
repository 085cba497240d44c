#include "rules/mahjong/Hand.h"

#include <algorithm>
#include <bit>
#include <numeric>

namespace rules::mahjong {

Tiles Meld::tiles() const {
    if (kind == chow) return {tile, tile + 1, tile + 2};
    return Tiles(kind == kong ? 4 : 3, tile);
}

int Fans::total() const { return std::min(mostFan, std::reduce(of.begin(), of.end())); }

namespace {

// Finds the shortest way to a winning hand, by trying every pair with every combination of sets. It counts the tiles
// that the player lacks and that no joker can replace.
class Planner {
public:
    Planner(const Hand& hand, int fan, int mostMissing)
        : hand(hand),
          fan(fan),
          jokers(int(std::ranges::count(hand.tiles, joker))),
          mostMissing(mostMissing),
          sets(hand.melds) {
        for (const Tile tile : hand.tiles)
            if (tile != joker) ++held[std::size_t(tile)];
        countBonus();
    }

    std::optional<Hand::Way> plan() {
        for (pair = 0; pair < joker; ++pair) without(pair, 0, 2, [this] { addSets(0); });
        return std::move(best);
    }

private:
    static constexpr int combinations = joker + 7;  // pungs of each kind, then seven chows

    void countBonus() {
        for (const Tile tile : hand.bonus) {
            const int family = (tile - firstBonus) / 4, number = (tile - firstBonus) % 4;
            if (family == 2) ++bonus.of[Fans::animals];
            if (family == 3) ++bonus.of[Fans::faces];
            if (family < 2 && number == hand.wind) ++bonus.of[Fans::flowers];
        }
    }

    template <class Then>
    void without(Tile tile, int step, int count, Then then) {
        unsigned taken = 0;
        for (int i = 0; i < count; ++i)
            if (int& number = held[std::size_t(tile + i * step)]; number > 0) --number, taken |= 1u << i;
        const int lacking = count - std::popcount(taken);
        missing += lacking;
        if (missing - jokers <= mostMissing) then();
        missing -= lacking;
        for (int i = 0; i < count; ++i) held[std::size_t(tile + i * step)] += int(taken >> i & 1);
    }

    void addSets(int from) {
        if (sets.size() == 4) return judge();
        for (int next = from; next < combinations; ++next) {
            const bool chow = next >= joker;
            sets.push_back({chow ? Meld::chow : Meld::pung, chow ? next - joker : next});
            without(sets.back().tile, chow, 3, [&] { addSets(next); });
            sets.pop_back();
        }
    }

    void judge() {
        const Fans fans = fansOf();
        const int lacking = missing - jokers;
        if (fans.total() < fan || (best && lacking == best->missing && fans.total() <= best->fans.total())) return;
        mostMissing = lacking;
        best = Hand::Way{lacking, fans, {}};
        for (Tile tile = 0; tile < joker; ++tile)
            best->spare.insert(best->spare.end(), std::size_t(held[std::size_t(tile)]), tile);
    }

    Fans fansOf() const {
        Fans fans = bonus;
        bool pungs = true, dots = isDot(pair);
        for (const auto& [kind, tile] : sets) {
            pungs &= kind != Meld::chow;
            dots &= isDot(tile);
            fans.of[Fans::kongs] += kind == Meld::kong;
            fans.of[Fans::dragons] += isDragon(tile);
            fans.of[Fans::ownWind] += tile == firstWind + hand.wind;
        }
        fans.of[Fans::allPungs] = pungs ? 2 : 0;
        fans.of[Fans::dotsOnly] = dots ? 3 : 0;
        return fans;
    }

    const Hand& hand;
    const int fan, jokers;
    int mostMissing;
    Melds sets;
    Fans bonus;
    std::array<int, joker> held{};
    Tile pair = 0;
    int missing = 0;
    std::optional<Hand::Way> best;
};

}  // namespace

std::optional<Hand::Way> Hand::wayTo(int fan, int mostMissing) const { return Planner(*this, fan, mostMissing).plan(); }

std::optional<Fans> Hand::win() const {
    const auto way = wayTo(leastFan, 0);
    return way ? std::optional(way->fans) : std::nullopt;
}

}  // namespace rules::mahjong
