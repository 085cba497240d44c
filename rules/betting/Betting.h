// No-limit betting, as in poker: whose turn it is, which moves are possible, and who wins which pot.
#pragma once

#include <cstdint>
#include <optional>
#include <vector>

namespace rules {

class Betting {
public:
    using Chips = std::int64_t;

    struct Player {
        Chips stack;
        Chips bet = 0, total = 0;  // the player's bets in this street, and in all streets
        bool folded = false;
        // The highest bet when the player last acted in this street; nothing if the player hasn't acted.
        std::optional<Chips> actedAt = {};
    };
    struct Options {
        Chips call;                   // the chips needed to stay in the hand; 0: the player can check
        Chips leastRaise, mostRaise;  // the limits for the new height of the player's bet; 0: the player can't raise
    };

    explicit Betting(const std::vector<Chips>& stacks);

    // Takes an ante before a street, or a blind during it, but at most what the player has.
    void post(int player, Chips);
    void openStreet(int first, Chips least);  // `least`: the lowest first bet

    std::optional<int> toAct() const;  // the player whose turn it is; nothing if the street is over
    Options options() const;
    void fold();
    void call();
    bool raiseTo(Chips);  // false if this isn't possible; then nothing has changed

    const std::vector<Player>& players() const { return all; }
    int inHand() const;
    Chips pot() const;

    // The players' wins and losses. Each pot goes to the strongest players who have paid into it. If a pot can't be
    // divided equally, single chips go to players from `oddFrom` on. Chips that nobody has called are paid back.
    std::vector<Chips> incomes(const std::vector<int>& strengths, int oddFrom) const;

private:
    Chips highest() const;
    void acted();

    std::vector<Player> all;
    int next = 0;
    Chips lastRaise = 0;
};

}  // namespace rules
