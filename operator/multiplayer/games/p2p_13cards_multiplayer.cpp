// Thirteen cards. A move is {"cards": […]} with all thirteen cards, row by row from the front.
#include "operator/multiplayer/Round.h"
#include "rules/cards/thirteen.h"

#include <algorithm>

namespace standin::multiplayer::p2p_13cards_multiplayer {
namespace thirteen = ::rules::thirteen;
using ::rules::Cards;

class ThirteenCards : public Round {
public:
    using Round::Round;

private:
    static constexpr std::size_t dealt = 13;

    void begin() override {
        const Cards cards = deal.shuffledCards();
        for (auto next = cards.begin(); std::ssize(seats) < deal.count(); next += dealt)
            seats.push_back({{next, next + dealt}});
        addEvent(news::cards);
    }

    // All players arrange their rows at the same time.
    Turn turn() const override {
        Turn turn{.number = 0, .players = {}, .seconds = 60, .showSeconds = 2};
        for (int player = 0; player < deal.count(); ++player)
            if (!seats[std::size_t(player)].laid) turn.players.push_back(player);
        return turn;
    }

    Json legal(int) const override { return Json::object(); }

    bool act(int player, const Json& move) override {
        Seat& seat = seats[std::size_t(player)];
        const auto cards = cardsAmong(partOf(move, "cards"), seat.hand);
        if (!cards || cards->size() != dealt || !thirteen::inOrder(*cards)) return false;
        seat = {*cards, true};
        addEvent(news::laid, {{"seatindex", deal.seatOf(player)}});
        return true;
    }

    Json robotMove(int player) const override {
        return {{"cards", namesOf(thirteen::arranged(seats[std::size_t(player)].hand))}};
    }

    Json timeoutMove(int player) const override { return robotMove(player); }

    bool over() const { return std::ranges::all_of(seats, &Seat::laid); }

    Json view(int player) const override {
        Json players = Json::array();
        for (int each = 0; const auto& [hand, laid] : seats) {
            Json& one = players.emplace_back(Json{{"seatindex", deal.seatOf(each)}, {"laid", laid}});
            if (each++ == player || over()) one["cards"] = namesOf(hand);
        }
        return {{"players", players}};
    }

    std::optional<Incomes> incomes() const override {
        if (!over()) return std::nullopt;
        Incomes all(seats.size());
        for (std::size_t own = 0; own < seats.size(); ++own)
            for (const Seat& other : seats) all[own] += deal.stake * thirteen::score(seats[own].hand, other.hand);
        return all;
    }

    struct Seat {
        Cards hand;
        bool laid = false;
    };
    std::vector<Seat> seats;
};

Rules rules() { return {.deal = roundOf<ThirteenCards>, .least = 2, .pause = 12}; }
}  // namespace standin::multiplayer::p2p_13cards_multiplayer
