// In-between for a common pot, played as shots at a goal. Players take turns: two cards are the posts of the player's
// gate, and the player bets that a third card, the ball, lies between them. A move is {"bet": amount}, where 0 passes.
#include "operator/multiplayer/Round.h"
#include "rules/cards/dragonGate.h"

#include <algorithm>

namespace standin::multiplayer::p2p_pokergoal_multiplayer {
namespace goals = ::multiplayer::goals;
namespace gate = ::rules::dragonGate;
using ::rules::Card;

class PokerGoal : public Round {
public:
    explicit PokerGoal(Deal dealt)
        : Round(std::move(dealt)),
          first(deal.playerAfter(deal.memory.value("first", 0))),
          cards(deal.shuffledCards()),
          pot(deal.count() * deal.stake),
          won(deal.players.size(), -deal.stake) {
        deal.memory["first"] = deal.seatOf(first);
    }

private:
    static constexpr double showSeconds = 2.6, noShotSeconds = 1.8, passSeconds = 0.7, dealSeconds = 1;

    struct Try {  // a player's turn
        Card low, high, ball;
        std::optional<Money> bet{};  // 0: the player has passed
    };

    int shooter() const { return (first + int(tries.size()) - 1) % deal.count(); }
    static bool open(const Try& one) { return gate::widthOf(one.low, one.high) > 0; }
    static bool shot(const Try& one) { return one.bet.value_or(0) > 0; }
    static gate::Shot resultOf(const Try& one) { return gate::shotAt(one.low, one.high, one.ball); }

    void begin() override { next(); }

    void next() {
        const Card* dealt = &cards[3 * tries.size()];
        const auto [low, high] =
            std::minmax(dealt[0], dealt[1], [](Card one, Card other) { return one.rank < other.rank; });
        tries.push_back({low, high, dealt[2]});
        addEvent(news::gate, {{"seatindex", deal.seatOf(shooter())}});
    }

    Turn turn() const override {
        const Try& now = tries.back();
        const int number = 2 * int(tries.size());
        if (!open(now)) return {.number = number, .players = {}, .seconds = noShotSeconds};
        if (!now.bet) return {.number = number, .players = {shooter()}, .showSeconds = dealSeconds};
        return {.number = number + 1, .players = {}, .seconds = shot(now) ? showSeconds : passSeconds};
    }

    void elapse() override {
        over = pot == 0 || int(tries.size()) == deal.count();
        if (!over) return next();
        for (int given = 0; given < deal.count(); ++given)
            won[std::size_t((first + given) % deal.count())] += pot / deal.count() + (given < pot % deal.count());
        pot = 0;
    }

    // The highest bet. If the third card equals one of the gate's cards, the player loses twice the bet, and must be
    // able to pay that.
    Money most(int player) const {
        const Money left = deal.players[std::size_t(player)].deposit + won[std::size_t(player)];
        return std::min(pot, left / 2) / deal.stake * deal.stake;
    }

    // Any number of stakes is allowed, but clients offer only these.
    Json legal(int player) const override {
        Json bets = Json::array();
        for (const int quarters : {0, 1, 2, 4})
            if (const Money bet = std::max(deal.stake, most(player) * quarters / 4 / deal.stake * deal.stake);
                bets.empty() || bet > bets.back())
                bets.push_back(bet);
        return {{"bets", bets}};
    }

    bool act(int player, const Json& move) override {
        const Json& bet = partOf(move, "bet");
        if (!bet.is_number_integer() || bet < 0 || bet > most(player) || bet.get<Money>() % deal.stake != 0)
            return false;
        Try& now = tries.back();
        now.bet = bet;
        const Money income = gate::factorOf(resultOf(now)) * *now.bet;
        won[std::size_t(player)] += income;
        pot -= income;
        addEvent(shot(now) ? news::shot : news::pass, {{"seatindex", deal.seatOf(player)}});
        return true;
    }

    // With seven ranks between the gate's cards, a bet wins as much as it loses on average. With more ranks, it wins
    // more.
    Json robotMove(int player) const override {
        const int width = gate::widthOf(tries.back().low, tries.back().high);
        const Json bets = legal(player).at("bets");
        return {{"bet", width < 7 ? Json(0) : bets.at(std::min(bets.size() - 1, std::size_t(width - 7)))}};
    }

    Json timeoutMove(int) const override { return {{"bet", 0}}; }

    Json view(int) const override {
        Json players = Json::array();
        for (int player = 0; player < deal.count(); ++player)
            players.push_back({{"seatindex", deal.seatOf(player)}, {"bettotal", -won[std::size_t(player)]}});
        for (std::size_t number = 0; number < tries.size(); ++number) {
            const Try& one = tries[number];
            Json& player = players[(std::size_t(first) + number) % players.size()];
            player["gate"] = namesOf({one.low, one.high});
            if (!open(one)) player["result"] = goals::closed;
            if (one.bet) player["result"] = goals::pass;
            if (!shot(one)) continue;
            player["ball"] = ::rules::nameOf(one.ball);
            player["income"] = gate::factorOf(resultOf(one)) * *one.bet;
            player["result"] = resultOf(one) == gate::Shot::goal   ? goals::goal
                               : resultOf(one) == gate::Shot::wide ? goals::wide
                                                                   : goals::post;
        }
        return {{"pot", pot}, {"shooter", deal.seatOf(shooter())}, {"players", players}};
    }

    std::optional<Incomes> incomes() const override { return over ? std::optional(won) : std::nullopt; }

    const int first;
    const ::rules::Cards cards;
    std::vector<Try> tries;
    Money pot;
    Incomes won;
    bool over = false;
};

Rules rules() { return {.deal = roundOf<PokerGoal>, .least = 2}; }
}  // namespace standin::multiplayer::p2p_pokergoal_multiplayer
