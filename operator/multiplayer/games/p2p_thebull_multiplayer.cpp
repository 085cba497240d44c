// Niu niu against a banker. Its moves are those of any `BankRound`.
#include "operator/multiplayer/BankRound.h"
#include "rules/cards/bull.h"

namespace standin::multiplayer::p2p_thebull_multiplayer {
namespace bull = ::rules::bull;

// All cards are fixed in the constructor, and hands are only slices of them: player 2 has the
// cards 10 to 14.
class TheBull : public BankRound {
public:
    explicit TheBull(Deal dealt) : BankRound(std::move(dealt), bull::mostOdds, 6), cards(deal.shuffledCards()) {}

private:
    bull::Five handOf(int player) const { return bull::Five(&cards[5 * std::size_t(player)], 5); }

    // The banker's hand comes first; the factor is then the one for the player against the banker.
    int factorOf(int player) const override { return bull::factorAgainst(handOf(banker), handOf(player)); }

    Json view(int) const override {
        Json view = bankView();
        // Until the round is open the loop doesn't run at all, so not even a player's own cards
        // are sent.
        for (int player = 0; open() && player < deal.count(); ++player) {
            Json& one = view["players"][std::size_t(player)];
            one["cards"] = namesOf(bull::laidOut(handOf(player)));
            one["bull"] = bull::bullOf(handOf(player));
        }
        return view;
    }

    const ::rules::Cards cards;
};

Rules rules() { return {.deal = roundOf<TheBull>, .least = 2}; }
}  // namespace standin::multiplayer::p2p_thebull_multiplayer
