/*
 * Deals and plays a round of blackjack, and settles each hand against the banker's cards. The
 * constructor deals, `play` acts on the first unfinished hand, and `finish` completes the banker's
 * hand. Results and returns are right only after that, as they are worked out from the cards as
 * they stand.
 */
#include "rules/blackjack/Round.h"

#include <algorithm>

namespace rules::blackjack {

namespace {

int valueOf(Card card) { return std::min(card.rank, 10); }
bool isAce(Card card) { return card.rank == 1; }
bool isNatural(const Cards& cards) { return cards.size() == 2 && totalOf(cards) == best; }

}  // namespace

int totalOf(const Cards& cards) {
    int total = 0;
    for (const Card card : cards) total += valueOf(card);
    // At most one ace can count 11, since two would make 22. Ace and 7 make 18; with a 9 more, 27
    // is too much and they stay at 17.
    return std::ranges::any_of(cards, isAce) && total + 10 <= best ? total + 10 : total;
}

Result resultOf(const Hand& hand, const Cards& banker) {
    const int own = totalOf(hand.cards), his = totalOf(banker);
    // The order of these checks matters: a bust loses even if the banker busts too, and the
    // banker's natural beats a 21 of three cards.
    if (own > best) return Result::bust;
    if (isNatural(banker)) return hand.natural() ? Result::push : Result::lose;
    if (hand.natural()) return Result::natural;
    if (his > best || own > his) return Result::win;
    return own == his ? Result::push : Result::lose;
}

std::int64_t returnOf(const Hand& hand, const Cards& banker) {
    // Indexed by `Result`, so it must keep the order of that enum. A natural with a stake of 5
    // returns 5 * 5 / 2 = 12.
    constexpr int halves[] = {5, 4, 2, 0, 0};
    return hand.stake * halves[int(resultOf(hand, banker))] / 2;
}

std::int64_t insuranceReturnOf(const Hand& hand, const Cards& banker) {
    return isNatural(banker) ? 3 * hand.insurance : 0;
}

Round::Round(Shoe shuffled, const std::map<std::string, std::int64_t, std::less<>>& stakes)
    : shoe(std::move(shuffled)) {
    // The map makes the boxes play in the order of their ids, and the braces make the draws happen
    // from left to right.
    for (const auto& [id, stake] : stakes) played.push_back({id, stake, {shoe.draw(), shoe.draw()}});
    bankers = {shoe.draw(), shoe.draw()};
}

const Hand* Round::turn() const {
    // A hand of 21 counts as finished, so naturals never get a turn.
    const auto hand = std::ranges::find_if_not(played, &Hand::finished);
    return hand == played.end() ? nullptr : &*hand;
}

bool Round::allows(const Hand& hand, Move move) const {
    if (hand.finished()) return false;
    if (move == Move::hit || move == Move::stand) return true;
    if (hand.cards.size() != 2) return false;
    if (move == Move::doubleDown) return true;
    if (hand.split) return false;
    if (move == Move::split) return valueOf(hand.cards[0]) == valueOf(hand.cards[1]);
    // With a stake of 1, half is 0, and there is nothing to insure.
    return isAce(bankers.front()) && hand.insurance == 0 && costOf(hand, move) > 0;
}

std::int64_t Round::costOf(const Hand& hand, Move move) {
    if (move == Move::insure) return hand.stake / 2;
    return move == Move::doubleDown || move == Move::split ? hand.stake : 0;
}

void Round::play(Move move) {
    const auto hand = std::ranges::find_if_not(played, &Hand::finished);
    if (move == Move::insure) hand->insurance = costOf(*hand, move);
    if (move == Move::hit || move == Move::doubleDown) hand->cards.push_back(shoe.draw());
    if (move == Move::doubleDown) hand->stake *= 2;
    // Insuring and hitting leave the hand in play. After a split, the loop below sets this anew
    // for both halves.
    hand->stands = move == Move::stand || move == Move::doubleDown;
    if (move != Move::split) return;

    Hand second{hand->id + "0", hand->stake, {hand->cards.back()}};
    hand->cards.pop_back();
    for (Hand* half : {&*hand, &second}) {
        half->split = true;
        half->stands = isAce(half->cards.front());
        half->cards.push_back(shoe.draw());
    }
    // Inserted last, because that may invalidate `hand`. The second half plays right after the
    // first, and the insurance stays with the first alone.
    played.insert(hand + 1, std::move(second));
}

void Round::finish() {
    while (turn()) play(Move::stand);
    // A natural is settled by the banker's first two cards, and a bust is lost already, so neither
    // makes him draw.
    const auto toBeat = [](const Hand& hand) { return !hand.natural() && totalOf(hand.cards) <= best; };
    if (std::ranges::none_of(played, toBeat)) return;
    while (bankerDraws(bankers)) bankers.push_back(shoe.draw());
}

}  // namespace rules::blackjack
