// Bets on three dice against a banker, see `BankRound`. A move also has {"on": "bigsmall_s" or "bigsmall_b"}, as at the
// sic bo table.
#include "operator/multiplayer/BankRound.h"
#include "rules/dice/bets.h"

#include <numeric>

namespace standin::multiplayer::p2p_bigsmall_multiplayer {
namespace dice = ::rules::dice;

// The dice are thrown in the constructor, before anyone bets, so `view` has to keep them back
// until the round is open.
class BigSmall : public BankRound {
public:
    explicit BigSmall(Deal dealt) : BankRound(std::move(dealt), 1, 5), sides(deal.players.size()) {
        std::vector<std::string> throws;
        for (const dice::Throw& one : dice::allThrows(3, 6))
            throws.push_back(std::accumulate(one.begin(), one.end(), std::string(),
                                             [](std::string name, int face) { return name + char('0' + face); }));
        // Each throw is a text of its faces, such as "346". After the shuffle, the first text is
        // the throw of this round, and its digits are turned back into numbers.
        throws = deal.shuffled(throws);
        for (const char face : throws.front()) thrown.push_back(face - '0');
    }

private:
    static constexpr const char *small = "bigsmall_s", *big = "bigsmall_b";

    // Odds only tell whether the side has won: whatever their size, the factor is 1 or -1.
    int factorOf(int player) const override { return dice::winningOdds(sides[std::size_t(player)], thrown) ? 1 : -1; }

    bool act(int player, const Json& move) override {
        const Json& on = partOf(move, "on");
        const bool bets = partOf(move, "bet") != 0;
        // The side is checked first, so that a bet on anything else never reaches the base class.
        // It is stored only once the base class has accepted the move.
        if ((bets && on != small && on != big) || !BankRound::act(player, move)) return false;
        if (bets) sides[std::size_t(player)] = on;
        return true;
    }

    Json robotMove(int player) const override {
        Json move = BankRound::robotMove(player);
        // The side depends on the bet in stakes plus the player's number: 3 stakes from player 1
        // make 4, which is even and means small, while the same bet from player 2 goes on big.
        move["on"] = (move.at("bet").get<Money>() / deal.stake + player) % 2 == 0 ? small : big;
        return move;
    }

    Json view(int) const override {
        Json view = bankView();
        for (int player = 0; Json & one : view.at("players"))
            if (const std::string& side = sides[std::size_t(player++)]; !side.empty()) one["on"] = side;
        if (open()) view["dice"] = thrown;
        return view;
    }

    dice::Throw thrown;
    std::vector<std::string> sides;  // what each player has bet on
};

Rules rules() { return {.deal = roundOf<BigSmall>, .least = 2}; }
}  // namespace standin::multiplayer::p2p_bigsmall_multiplayer
