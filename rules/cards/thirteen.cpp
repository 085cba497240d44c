#include "rules/cards/thirteen.h"

#include <algorithm>
#include <bit>

namespace rules::thirteen {

namespace {

using Chosen = unsigned;  // a set with a bit for each card of a hand
constexpr Chosen everything = (1u << 13) - 1;

Cards cardsOf(const Cards& hand, Chosen chosen) {
    Cards cards;
    for (; chosen > 0; chosen &= chosen - 1) cards.push_back(hand[std::size_t(std::countr_zero(chosen))]);
    return cards;
}

// The chance that these cards win their row. `below` has the share of rows with a lower kind of hand. The hand's
// highest rank decides where the chance lies between this share and that of the next kind. The shares were counted in
// games of players who arrange their cards with `arranged`.
double chanceOf(const poker::Hand& hand, int row) {
    static constexpr double below[rows][10] = {{0, .390, .993, .993, 1, 1, 1, 1, 1, 1},
                                               {0, .022, .430, .645, .759, .939, .996, 1, 1, 1},
                                               {0, 0, .031, .144, .153, .358, .654, .963, .990, 1}};
    const double *kind = &below[row][int(hand.kind)], rank = std::bit_width(hand.main) - 2;
    return kind[0] + (kind[1] - kind[0]) * rank / 13;
}

struct Row {
    int strength;
    std::array<double, rows> chances;  // the chance to win, by the row in which the cards lie
};

// Rates all combinations of three and of five cards of a hand.
std::vector<Row> rowsOf(const Cards& hand) {
    std::vector<Row> known(everything + 1);
    for (Chosen chosen = 0; chosen <= everything; ++chosen)
        if (const int count = std::popcount(chosen); count == 3 || count == 5) {
            const poker::Hand made = poker::handOf(cardsOf(hand, chosen));
            known[chosen] = {made.strength(), {chanceOf(made, 0), chanceOf(made, 1), chanceOf(made, 2)}};
        }
    return known;
}

}  // namespace

std::span<const Card> rowOf(const Cards& cards, int row) {
    return std::span(cards).subspan(row == 0 ? 0 : row == 1 ? 3 : 8, row == 0 ? 3 : 5);
}

int strengthIn(const Cards& cards, int row) { return poker::handOf(rowOf(cards, row)).strength(); }

bool inOrder(const Cards& cards) {
    return strengthIn(cards, 0) <= strengthIn(cards, 1) && strengthIn(cards, 1) <= strengthIn(cards, 2);
}

int compared(const Cards& own, const Cards& other, int row) {
    const int mine = strengthIn(own, row), his = strengthIn(other, row);
    return (mine > his) - (mine < his);
}

int score(const Cards& own, const Cards& other) {
    int sum = 0;
    for (int row = 0; row < rows; ++row) sum += compared(own, other, row);
    return std::abs(sum) == rows ? 2 * sum : sum;
}

// Chooses the allowed arrangement with the highest sum of its rows' chances to win.
Cards arranged(const Cards& hand) {
    const std::vector<Row> known = rowsOf(hand);
    double most = -1;
    std::array<Chosen, rows> best{};
    for (Chosen back = 0; back <= everything; ++back) {
        if (std::popcount(back) != 5) continue;
        std::array<Chosen, 8> others{};
        for (Chosen rest = everything ^ back; Chosen & card : others) card = rest & -rest, rest ^= card;
        for (std::size_t i = 2; i < others.size(); ++i)
            for (std::size_t j = 1; j < i; ++j)
                for (std::size_t k = 0; k < j; ++k) {
                    const Chosen front = others[i] | others[j] | others[k], middle = everything ^ back ^ front;
                    const Row &first = known[front], &second = known[middle], &third = known[back];
                    if (first.strength > second.strength || second.strength > third.strength) continue;
                    const double sum = first.chances[0] + second.chances[1] + third.chances[2];
                    if (sum > most) most = sum, best = {front, middle, back};
                }
    }
    Cards all;
    for (const Chosen row : best) std::ranges::copy(cardsOf(hand, row), std::back_inserter(all));
    return all;
}

}  // namespace rules::thirteen
