/*
 * Deals a round, takes it through one box's moves at a time, and works out what each box gets
 * back. The first undecided box has the turn: call gives it a fourth tile and leaves it the turn
 * until confirm, while fold ends its part at once. These moves need such a box, so they may only
 * be made while turn isn't null. The order of the ids in the map decides both who is dealt first
 * and who moves first.
 */
#include "rules/domino/BankerRound.h"

#include <algorithm>

namespace rules::domino {

namespace {

bool undecided(const Box& box) { return box.step == Box::deciding || box.step == Box::arranging; }

}  // namespace

int bonusPays(Bonus bonus) {
    // Indexed by the value of the bonus, so the order must match the enumeration.
    constexpr int pays[] = {0, 5, 5, 10, 100};
    return pays[int(bonus)];
}

Returns returnsOf(const Box& box, const Tiles& banker) {
    if (!box.called()) return {};
    const std::int64_t each = strengthOf(box.tiles) > strengthOf(banker) ? 2 * box.ante : 0;
    return {each, each, box.ante * bonusPays(bonusOf(box.tiles))};
}

BankerRound::BankerRound(Tiles shuffled, const std::map<std::string, std::int64_t, std::less<>>& antes)
    : rest(std::move(shuffled)) {
    for (const auto& [id, ante] : antes) played.push_back({id, ante, draw(3)});
    bankers = bestOf(draw(4));
}

Tiles BankerRound::draw(std::size_t count) {
    // The rest must hold at least `count` tiles. A full set of 28 is enough for six boxes: 6 * 4 +
    // 4.
    const Tiles drawn(rest.begin(), rest.begin() + std::ptrdiff_t(count));
    rest.erase(rest.begin(), rest.begin() + std::ptrdiff_t(count));
    return drawn;
}

const Box* BankerRound::turn() const {
    const auto box = std::ranges::find_if(played, undecided);
    return box == played.end() ? nullptr : &*box;
}

Box& BankerRound::current() { return *std::ranges::find_if(played, undecided); }

void BankerRound::call() {
    Box& box = current();
    // The box must still be deciding, since with a fifth tile it would no longer count as called.
    box.tiles.push_back(draw(1).front());
    box.step = Box::arranging;
}

void BankerRound::fold() { current().step = Box::folded; }

void BankerRound::confirm(Tiles arranged) {
    Box& box = current();
    box.tiles = std::move(arranged);
    box.step = Box::ready;
}

void BankerRound::abandon() {
    while (const Box* box = turn()) box->called() ? confirm(bestOf(box->tiles)) : fold();
}

}  // namespace rules::domino
