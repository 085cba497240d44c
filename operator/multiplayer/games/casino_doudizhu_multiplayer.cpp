// Dou Dizhu. A call is {"point": 0 to 3}; a play is {"cards": […]}, and without cards it passes.
#include "operator/multiplayer/Round.h"
#include "records/Cards.h"
#include "rules/cards/doudizhu.h"

#include <algorithm>

namespace standin::multiplayer::casino_doudizhu_multiplayer {
namespace doudizhu = ::rules::doudizhu;
using doudizhu::CardNames;

// A hand goes from dealing to calling and called, then either to a new deal or through revealing
// and playing to over. In calling and playing, the player `next` moves through act(); the phases
// in between end by elapse(). Players are indexes into `seats`, and deal.seatOf() turns them into
// seat numbers.
class Doudizhu : public Round {
public:
    using Round::Round;

private:
    // After `mostDeals` deals in which nobody has called, the hand is void.
    static constexpr int dealt = 17, highestCall = 3, mostDeals = 3;
    static constexpr double dealSeconds = 4.5, lastCallSeconds = 1, lordSeconds = 1.3;

    // The order matters, since view() takes every phase after `called` as one in which the lord
    // may be known.
    enum class Phase { dealing, calling, called, revealing, playing, over };
    // A call of -1 means not asked yet, and 0 means declined. `plays` counts only plays with
    // cards, not passes.
    struct Seat {
        CardNames hand;
        int call = -1, plays = 0;
        // The last play, until the player's next turn; without cards, the player has passed.
        std::optional<CardNames> laid = {};
    };
    Seat& seatOf(int player) { return seats[std::size_t(player)]; }
    const Seat& seatOf(int player) const { return seats[std::size_t(player)]; }

    // Also deals again when nobody has called. Clearing the seats then resets the calls, while
    // `deals` and `turns` go on counting.
    void begin() override {
        CardNames cards = allCards();
        cards.insert(cards.end(), {std::string(doudizhu::smallJoker), std::string(doudizhu::bigJoker)});
        cards = deal.shuffled(std::move(cards));
        seats.clear();
        // Three players get 17 cards each, 51 of the 54, and the last three become the bottom.
        for (auto first = cards.begin(); std::ssize(seats) < deal.count(); first += dealt)
            seats.push_back({{first, first + dealt}});
        bottom.assign(cards.end() - 3, cards.end());
        // One dealt card is shown to all, and its owner calls first. Card 20 belongs to player 20
        // / 17 = 1, at index 3 of the hand.
        const int known = deal.random.below(dealt * deal.count());
        next = known / dealt;
        enter(Phase::dealing);
        addEvent(news::deal,
                 {{"seatindex", deal.seatOf(next)}, {"card", cards[std::size_t(known)]}, {"index", known % dealt}});
    }

    // Each change of phase or player must go through here, because the new number is what tells
    // one turn from the next.
    void enter(Phase now) { phase = now, ++turns; }

    Turn turn() const override {
        if (phase == Phase::dealing) return {turns, {}, dealSeconds};
        if (phase == Phase::called) return {turns, {}, lastCallSeconds};
        return phase == Phase::revealing ? Turn{turns, {}, lordSeconds} : Turn{turns, {next}};
    }

    void elapse() override {
        if (phase == Phase::called) return endCalls();
        addEvent(phase == Phase::dealing ? news::nextCall : news::firstPlay);
        enter(phase == Phase::dealing ? Phase::calling : Phase::playing);
    }

    Json legal(int) const override {
        return phase == Phase::calling ? Json{{"callpoint", point}} : Json{{"playcards", last}};
    }

    bool act(int player, const Json& move) override {
        return phase == Phase::calling ? call(player, partOf(move, "point")) : play(player, partOf(move, "cards"));
    }

    bool call(int player, const Json& called) {
        // A call must beat the highest so far: after a 1, only 0, 2 and 3 are accepted.
        if (!called.is_number_integer() || (called != 0 && (called <= point || called > highestCall))) return false;
        seatOf(player).call = called;
        if (called != 0) point = called, lord = player;
        addEvent(news::call, {{"seatindex", deal.seatOf(player)}, {"point", called}});
        next = (player + 1) % deal.count();
        // The calls end at once with a 3, or when the next player has already called, so everybody
        // is asked at most once.
        enter(point < highestCall && seatOf(next).call < 0 ? Phase::calling : Phase::called);
        return true;
    }

    void endCalls() {
        // After the first and second deal without a call the cards are dealt again; after the
        // third the hand ends with `point` 0, which makes all incomes 0.
        if (point == 0) return ++deals < mostDeals ? begin() : enter(Phase::over);
        next = leader = lord;
        seatOf(lord).hand.insert(seatOf(lord).hand.end(), bottom.begin(), bottom.end());
        enter(Phase::revealing);
        addEvent(news::lord);
    }

    bool play(int player, const Json& names) {
        if (!names.is_array()) return false;
        // The cards are taken from a copy, so a refused move leaves the hand untouched. A card
        // named twice fails too, because the second erase finds nothing.
        CardNames cards, left = seatOf(player).hand;
        for (const Json& name : names) {
            if (!name.is_string() || std::erase(left, name.get<std::string>()) == 0) return false;
            cards.push_back(name);
        }
        // Passing is allowed only when there is a play to beat; whoever leads must lay cards.
        if (cards.empty() ? last.empty() : !doudizhu::mayFollow(cards, last)) return false;
        seatOf(player).hand = left;
        seatOf(player).laid = CardNames{};
        cards.empty() ? addEvent(news::pass, {{"seatindex", deal.seatOf(player)}})
                      : lay(player, *doudizhu::classify(cards));
        enter(left.empty() ? Phase::over : Phase::playing);
        if (phase == Phase::over) return true;
        next = (player + 1) % deal.count();
        seatOf(next).laid.reset();
        // If the turn comes back to the leader, everybody else has passed, and the leader may
        // start with any play.
        if (next == leader) last.clear();
        return true;
    }

    void lay(int player, const doudizhu::Play& play) {
        const bool leads = last.empty();
        seatOf(player).laid = last = play.cards;
        ++seatOf(leader = player).plays;
        // The lord's plays are subtracted first, so that the sum over all seats leaves those of
        // the farmers.
        int farmersPlays = -seatOf(lord).plays;
        for (const Seat& seat : seats) farmersPlays += seat.plays;
        // The last play is a spring if the lord wins before any farmer has laid cards, or if a
        // farmer wins when the lord has laid only once. The hand and the count must be up to date
        // by now.
        const bool spring =
            seatOf(player).hand.empty() && (player == lord ? farmersPlays == 0 : seatOf(lord).plays == 1);
        // Each reason doubles once, so a bomb that also ends the hand as a spring turns 2 into 8.
        multiple <<= int(play.isBomb() || play.isRocket()) + int(spring);
        addEvent(news::play, {{"seatindex", deal.seatOf(player)}, {"isfirst", leads}, {"spring", spring}});
    }

    // A robot calls by its high cards. It lets its partner's play stand, and keeps a bomb for the end.
    Json robotMove(int player) const override {
        const CardNames& hand = seatOf(player).hand;
        if (phase == Phase::calling) {
            int strength = 0;
            for (const std::string& card : hand) strength += std::max(0, doudizhu::valueOf(card) - 10);
            // A strength of 10 gives (10 - 3) / 3 = 2, so the robot calls 2, or 0 if somebody has
            // called 2 already. The clamp turns the negative result of a weak hand into 0.
            const int worth = std::clamp((strength - 3) / 3, 0, highestCall);
            return {{"point", worth > point ? worth : 0}};
        }
        const auto plays = doudizhu::suggestions(hand, last);
        const Json pass{{"cards", Json::array()}};
        if (plays.empty()) return pass;
        const doudizhu::Play& best = plays.front();
        const bool partners = player != lord && leader != lord;
        const bool early = (best.isBomb() || best.isRocket()) && seatOf(leader).hand.size() > 6;
        // A robot never waits when it leads, as it couldn't pass, nor when the play would empty
        // its hand and win.
        const bool waits = !last.empty() && best.cards.size() < hand.size() && (partners || early);
        return waits ? pass : Json{{"cards", best.cards}};
    }

    // A bomb doubles the stakes, so the server plays one for an absent player only if it wins the hand.
    Json timeoutMove(int player) const override {
        if (phase == Phase::calling) return {{"point", 0}};
        const Json move = robotMove(player);
        const auto play = doudizhu::classify(move.at("cards"));
        const bool doubles = play && (play->isBomb() || play->isRocket());
        return doubles && play->cards.size() < seatOf(player).hand.size() ? Json{{"cards", Json::array()}} : move;
    }

    Json view(int player) const override {
        // A void hand is over too, but has no lord, so the phase alone isn't enough.
        const bool lordKnown = phase > Phase::called && point > 0;
        Json view{{"point", point}, {"boom", multiple}, {"players", Json::array()}};
        if (lordKnown) view.update({{"lordseat", deal.seatOf(lord)}, {"lordcards", bottom}});
        for (int each = 0; const Seat& seat : seats) {
            Json& one =
                view["players"].emplace_back(Json{{"seatindex", deal.seatOf(each)}, {"cardsnum", seat.hand.size()}});
            if (!lordKnown && seat.call >= 0) one["callpoint"] = seat.call;
            // Once a new lead is due, the cards of the finished round are no longer shown, but the
            // passes still are.
            if (seat.laid && (seat.laid->empty() || !last.empty())) one["operate"] = *seat.laid;
            // Players see only their own cards until the hand is over; then all hands are open.
            if (each++ == player || phase == Phase::over) one["cards"] = seat.hand;
        }
        return view;
    }

    std::optional<Incomes> incomes() const override {
        if (phase != Phase::over) return std::nullopt;
        // The winner laid the last cards and so is the leader. With stake 10, point 2 and multiple
        // 4, a farmers' win gives each farmer 80 and costs the lord 160, so the sum is zero.
        const Money ofFarmer = (leader == lord ? -1 : 1) * deal.stake * point * multiple;
        Incomes all(seats.size(), ofFarmer);
        all[std::size_t(lord)] = -2 * ofFarmer;
        return all;
    }

    std::vector<Seat> seats;
    // `last` is the play to beat, and is empty when the next player leads.
    CardNames bottom, last;
    Phase phase = Phase::dealing;
    // `leader` made the play that stands, `point` is the highest call so far, and `lord` means
    // nothing while that is 0.
    int next = 0, lord = 0, leader = 0, point = 0, multiple = 1, turns = 0, deals = 0;
};

Rules rules() { return {.deal = roundOf<Doudizhu>, .least = 3, .waitsForReady = true, .pause = 12}; }
}  // namespace standin::multiplayer::casino_doudizhu_multiplayer
