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
        Chips bet = 0, total = 0;  // what he has bet in this street, and in all streets
        bool folded = false;
        std::optional<Chips> actedAt = {};  // the highest bet when he acted last in this street; nothing: he hasn't
    };
    struct Options {
        Chips call;                   // what he must add to stay in the hand; 0: he may check
        Chips leastRaise, mostRaise;  // the limits of what his bet may be raised to; 0: he can't raise
    };

    explicit Betting(const std::vector<Chips>& stacks);

    // Takes an ante before a street, or a blind in it: at most what the player has.
    void post(int player, Chips);
    void openStreet(int first, Chips least);  // `least`: the lowest first bet

    std::optional<int> toAct() const;  // the player who must act; nothing: the street is over
    Options options() const;
    void fold();
    void call();
    bool raiseTo(Chips);  // false: he can't, and nothing has changed

    const std::vector<Player>& players() const { return all; }
    int inHand() const;
    Chips pot() const;

    // Each pot goes to the strongest of those who have paid into it, and odd chips one by one to players from `oddFrom`
    // on. What nobody has called returns.
    std::vector<Chips> incomes(const std::vector<int>& strengths, int oddFrom) const;

private:
    Chips highest() const;
    void acted();

    std::vector<Player> all;
    int next = 0;
    Chips lastRaise = 0;
};

}  // namespace rules
