// Thirteen cards. A move is {"cards": […]} with all thirteen cards, row by row from the front.
#include "operator/multiplayer/Round.h"
#include "rules/cards/thirteen.h"

#include <algorithm>

namespace standin::multiplayer::p2p_13cards_multiplayer {
namespace thirteen = ::rules::thirteen;
using ::rules::Cards;

// Each player lays once, in any order. `act` replaces the dealt hand with the arranged one and
// marks it as laid; when the last hand is laid, `over()` turns true, and both the open cards in
// `view` and the incomes follow from that.
class ThirteenCards : public Round {
public:
    using Round::Round;

private:
    static constexpr std::size_t dealt = 13;

    void begin() override {
        const Cards cards = deal.shuffledCards();
        // Hands are added in the order of the players, because a hand's index is its player's
        // number. Player 2 gets the cards 26 to 38.
        for (auto next = cards.begin(); std::ssize(hands) < deal.count(); next += dealt)
            hands.push_back({{next, next + dealt}});
        addEvent(news::cards);
    }

    // All players arrange their rows at the same time.
    Turn turn() const override {
        // The number stays 0, since the whole round is a single turn whose list of players shrinks
        // as they lay.
        Turn turn{.number = 0, .players = {}, .seconds = 60, .showSeconds = 2};
        for (int player = 0; player < deal.count(); ++player)
            if (!hands[std::size_t(player)].laid) turn.players.push_back(player);
        return turn;
    }

    Json legal(int) const override { return Json::object(); }

    bool act(int player, const Json& move) override {
        Hand& hand = hands[std::size_t(player)];
        const auto cards = cardsAmong(partOf(move, "cards"), hand.cards);
        // The move's list replaces the hand, so anything but thirteen cards would change its size.
        // The order of the list is kept, because it says which row a card is in.
        if (!cards || cards->size() != dealt || !thirteen::inOrder(*cards)) return false;
        hand = {*cards, true};
        addEvent(news::laid, {{"seatindex", deal.seatOf(player)}});
        return true;
    }

    Json robotMove(int player) const override {
        return {{"cards", namesOf(thirteen::arranged(hands[std::size_t(player)].cards))}};
    }

    // This is also true while there are no hands, so it means nothing before `begin()`.
    bool over() const { return std::ranges::all_of(hands, &Hand::laid); }

    Json view(int player) const override {
        Json players = Json::array();
        for (int each = 0; const auto& [cards, laid] : hands) {
            Json& one = players.emplace_back(Json{{"seatindex", deal.seatOf(each)}, {"laid", laid}});
            if (each++ == player || over()) one["cards"] = namesOf(cards);
        }
        return {{"players", players}};
    }

    std::optional<Incomes> incomes() const override {
        if (!over()) return std::nullopt;
        Incomes all(hands.size());
        // Every hand is scored against every other one. With a stake of 10 and scores of 3 and -1
        // against two opponents, a player gets 30 - 10 = 20.
        for (std::size_t own = 0; own < hands.size(); ++own)
            for (const Hand& other : hands) all[own] += deal.stake * thirteen::score(hands[own].cards, other.cards);
        return all;
    }

    struct Hand {
        Cards cards;
        bool laid = false;
    };
    std::vector<Hand> hands;
};

Rules rules() { return {.deal = roundOf<ThirteenCards>, .least = 2, .pause = 12}; }
}  // namespace standin::multiplayer::p2p_13cards_multiplayer
