#include "rules/cards/thirteen.h"

#include <algorithm>
#include <bit>

namespace rules::thirteen {

namespace {

// How often a hand wins in a row: between the shares of rows that hold less than its kind and less than the next one,
// by its highest rank. Counted among players who arrange by this.
double chanceOf(const poker::Hand& hand, int row) {
    static constexpr double below[rows][10] = {{0, .390, .993, .993, 1, 1, 1, 1, 1, 1},
                                               {0, .022, .430, .645, .759, .939, .996, 1, 1, 1},
                                               {0, 0, .031, .144, .153, .358, .654, .963, .990, 1}};
    const double *kind = &below[row][int(hand.kind)], rank = std::bit_width(hand.main) - 2;
    return kind[0] + (kind[1] - kind[0]) * rank / 13;
}

}  // namespace

std::span<const Card> rowOf(const Cards& cards, int row) {
    return std::span(cards).subspan(row == 0 ? 0 : row == 1 ? 3 : 8, row == 0 ? 3 : 5);
}

int strengthIn(const Cards& cards, int row) { return poker::handOf(rowOf(cards, row)).strength(); }

bool stands(const Cards& cards) {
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

Cards arranged(const Cards& hand) {
    using Chosen = unsigned;  // a bit for each card
    constexpr Chosen everything = (1u << 13) - 1;
    const auto chosenOf = [&](Chosen chosen) {
        Cards cards;
        for (std::size_t i = 0; i < hand.size(); ++i)
            if (chosen >> i & 1) cards.push_back(hand[i]);
        return cards;
    };
    struct Row {
        int strength;
        double chances[rows];
    };
    std::vector<Row> known(everything + 1);
    for (Chosen chosen = 0; chosen <= everything; ++chosen)
        if (const int count = std::popcount(chosen); count == 3 || count == 5) {
            const poker::Hand made = poker::handOf(chosenOf(chosen));
            known[chosen] = {made.strength(), {chanceOf(made, 0), chanceOf(made, 1), chanceOf(made, 2)}};
        }

    double most = -1;
    std::array<Chosen, rows> best{};
    for (Chosen front = 0; front <= everything; ++front) {
        if (std::popcount(front) != 3) continue;
        const Chosen rest = everything ^ front;
        for (Chosen middle = rest; middle > 0; middle = (middle - 1) & rest) {
            const Chosen back = rest ^ middle;
            if (std::popcount(middle) != 5 || known[front].strength > known[middle].strength ||
                known[middle].strength > known[back].strength)
                continue;
            const double chances = known[front].chances[0] + known[middle].chances[1] + known[back].chances[2];
            if (chances > most) most = chances, best = {front, middle, back};
        }
    }
    Cards all;
    for (const Chosen row : best) std::ranges::copy(chosenOf(row), std::back_inserter(all));
    return all;
}

}  // namespace rules::thirteen
