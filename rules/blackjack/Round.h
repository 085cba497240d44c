// A round of blackjack. The banker stands on every 17, and looks at the hole card only after the players have acted. So
// a natural of the banker also takes the stakes that players have added for doubling and splitting. Any two cards may
// be doubled, also after a split. A box can be split once, and split aces get one card each.
#pragma once

#include "rules/cards/Shoe.h"

#include <cstdint>
#include <map>

namespace rules::blackjack {

inline constexpr int decks = 6, best = 21, bankerStands = 17;

int totalOf(const Cards&);  // an ace counts as 11 if the hand doesn't bust with that
inline bool bankerDraws(const Cards& cards) { return totalOf(cards) < bankerStands; }

struct Hand {
    std::string id;  // the id of the hand's box; for the second hand of a split, with a further "0"
    std::int64_t stake = 0;
    Cards cards{};
    std::int64_t insurance = 0;
    bool split = false, stands = false;

    bool natural() const { return !split && cards.size() == 2 && totalOf(cards) == best; }
    bool finished() const { return stands || totalOf(cards) >= best; }
};

enum class Move { hit, stand, doubleDown, split, insure };
enum class Result { natural, win, push, lose, bust };

Result resultOf(const Hand&, const Cards& banker);

// The amount paid back for the hand's bet, including the stake, rounded down.
std::int64_t returnOf(const Hand&, const Cards& banker);
std::int64_t insuranceReturnOf(const Hand&, const Cards& banker);

class Round {
public:
    // Deals two cards to each box, then the banker's open card and hole card.
    Round(Shoe, const std::map<std::string, std::int64_t, std::less<>>& stakes);

    const std::vector<Hand>& hands() const { return played; }  // in the order of play
    const Cards& banker() const { return bankers; }
    const Hand* turn() const;  // the hand whose turn it is, or null if all are finished

    // Whether the hand allows the move, now or when its turn comes.
    bool allows(const Hand&, Move) const;
    static std::int64_t costOf(const Hand&, Move);
    // Plays the hand whose turn it is. It must allow the move.
    void play(Move);

    void finish();  // all unfinished hands stand; the banker draws if there is still a hand to beat

private:
    Shoe shoe;
    std::vector<Hand> played;
    Cards bankers;
};

}  // namespace rules::blackjack
