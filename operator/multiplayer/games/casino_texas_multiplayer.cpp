// No-limit Texas hold'em. Its moves are those of any `PokerRound`. If a test demands certain cards, they are dealt
// player by player, then to the board.
#include "operator/multiplayer/PokerRound.h"
#include "rules/cards/poker.h"

#include <algorithm>
#include <cmath>

namespace standin::multiplayer::casino_texas_multiplayer {
namespace poker = ::rules::poker;
using ::rules::Card, ::rules::Cards;

class Texas : public PokerRound {
public:
    explicit Texas(const Deal& deal) : PokerRound(deal, 4, 2 * deal.stake) {}

private:
    void begin() override {
        cards = deal.shuffledCards();
        betting.openStreet(after(bigBlind()), leastBet);
        betting.post(smallBlind(), deal.stake);
        betting.post(bigBlind(), leastBet);
        addEvent(news::begin);
    }

    void dealStreet() override { addEvent(news::cards); }

    // If there are only two players, the button posts the small blind.
    int smallBlind() const { return deal.count() == 2 ? button : after(button); }
    int bigBlind() const { return after(smallBlind()); }

    Cards heldBy(int player) const { return {&cards[std::size_t(2 * player)], &cards[std::size_t(2 * player)] + 2}; }

    Cards board() const {
        const auto first = cards.begin() + 2 * deal.count();
        return {first, first + (street == 0 ? 0 : street + 2)};
    }

    int strengthOf(int player) const override { return strengthWith(heldBy(player)); }

    int strengthWith(Cards held) const {
        const Cards open = board();
        held.insert(held.end(), open.begin(), open.end());
        return poker::handOf(held).strength();
    }

    // The share of all possible hands that the player's hand would beat now. Hands that are too weak for the present
    // bets are left out.
    double winChanceOf(int player) const override {
        const Cards own = heldBy(player), open = board();
        const int strength = strengthOf(player);
        Cards unseen = ::rules::deck();
        std::erase_if(unseen,
                      [&](Card card) { return std::ranges::count(own, card) + std::ranges::count(open, card) > 0; });
        int weaker = 0, all = 0;
        for (std::size_t first = 0; first < unseen.size(); ++first)
            for (std::size_t second = 0; second < first; ++second, all += 2) {
                const int other = strengthWith({unseen[first], unseen[second]});
                weaker += (other <= strength) + (other < strength);
            }
        const auto& players = betting.players();
        const Money most = std::ranges::max(players, {}, &::rules::Betting::Player::total).total;
        const double raises = std::log2(std::max(1., double(most) / double(leastBet))), left = raises / (raises + 2);
        return std::max(0., (double(weaker) / all - left) / (1 - left));
    }

    Json view(int player) const override {
        Json view = bettingView();
        view["cards"] = namesOf(board());
        view["blinds"] = {deal.seatOf(smallBlind()), deal.seatOf(bigBlind())};
        for (int each = 0; Json & one : view.at("players")) {
            if (each == player || shows(each)) one["cards"] = namesOf(heldBy(each));
            ++each;
        }
        return view;
    }

    Cards cards;
};

Rules rules() { return {.deal = roundOf<Texas>, .least = 2}; }
}  // namespace standin::multiplayer::casino_texas_multiplayer
