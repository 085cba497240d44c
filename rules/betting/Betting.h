// The betting of a poker-like hand without a limit: who must act, what he may do, and who gets which pot.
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
        Chips bet = 0, total = 0;  // in this street, and in all
        bool folded = false;
        std::optional<Chips> actedAt = {};  // the highest bet when he last did, in this street
    };
    struct Options {
        Chips call;                   // more than he has bet; 0: he may check
        Chips leastRaise, mostRaise;  // what his bet would then be; 0: he can't
    };

    explicit Betting(const std::vector<Chips>& stacks);

    void post(int player, Chips);             // an ante before a street, a blind in it; at most what he has
    void openStreet(int first, Chips least);  // of a first bet

    std::optional<int> toAct() const;  // none: the street is over
    Options options() const;
    void fold();
    void call();
    bool raiseTo(Chips);  // false: he can't, and nothing has changed

    const std::vector<Player>& players() const { return all; }
    int inHand() const;
    Chips pot() const;

    // Each pot goes to the strongest of those in it; odd chips go round from a player on. Uncalled chips return.
    std::vector<Chips> incomes(const std::vector<int>& strengths, int oddFrom) const;

private:
    Chips highest() const;
    void acted();

    std::vector<Player> all;
    int next = 0;
    Chips lastRaise = 0;
};

}  // namespace rules
