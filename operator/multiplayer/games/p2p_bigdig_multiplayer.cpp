// Big Two. A move is {"cards": […]}; without cards, the player passes.
#include "operator/multiplayer/Round.h"
#include "rules/cards/bigTwo.h"

#include <algorithm>

namespace standin::multiplayer::p2p_bigdig_multiplayer {
namespace bigTwo = ::rules::bigTwo;
using ::rules::Card, ::rules::Cards;

// `trick` holds the play to beat, `leader` is the player who made it, and `next` is the player to
// move. A trick ends when the turn comes back to the leader, and the round ends when the leader's
// hand is empty.
class BigTwo : public Round {
public:
    using Round::Round;

private:
    static constexpr std::size_t dealt = 13;
    static constexpr double dealSeconds = 1.5;

    void begin() override {
        const Cards cards = deal.shuffledCards();
        for (std::size_t player = 0; player < deal.players.size(); ++player) {
            Cards& hand = seats.emplace_back().hand;
            // Player 2 gets the cards 26 to 38 of the shuffled deck.
            hand.assign(&cards[player * dealt], &cards[player * dealt] + dealt);
            std::ranges::sort(hand, {}, bigTwo::orderOf);
            // The hand has to be sorted by now: only its lowest card is compared with the opener,
            // whose holder starts the round.
            if (hand.front() == bigTwo::opener) next = int(player);
        }
        addEvent(news::cards);
    }

    Turn turn() const override {
        return {.number = moves, .players = {next}, .showSeconds = moves == 0 ? dealSeconds : 0};
    }

    Json legal(int) const override { return {{"last", namesOf(trick.last)}, {"first", trick.first}}; }

    bool act(int player, const Json& move) override {
        Seat& seat = seats[std::size_t(player)];
        auto cards = cardsAmong(partOf(move, "cards"), seat.hand);
        // A pass is refused while there is nothing to beat, so whoever leads a trick must play
        // cards.
        if (!cards || (cards->empty() ? trick.last.empty() : !trick.allows(*cards))) return false;
        std::ranges::sort(*cards, {}, bigTwo::orderOf);
        // The first play of a trick clears what was laid in the one before. This must happen
        // before `trick` is set below, as an empty `last` is the only sign of a new trick.
        if (trick.last.empty())
            for (Seat& each : seats) each.laid.reset();
        for (const Card card : *cards) std::erase(seat.hand, card);
        // A pass leaves the trick and its leader alone, so the next player still has to beat the
        // same cards.
        if (!cards->empty()) trick = {*cards}, leader = player;
        seat.laid = cards;
        ++moves;
        next = (player + 1) % deal.count();
        seats[std::size_t(next)].laid.reset();
        // All others have passed since the leader's play, so the leader may now play freely. If
        // player 2 leads and 3, 0 and 1 pass, then (1 + 1) % 4 is 2 again.
        if (next == leader) trick = {};
        addEvent(cards->empty() ? news::pass : news::play, {{"seatindex", deal.seatOf(player)}});
        return true;
    }

    // A robot leads with the largest play that contains its lowest card, and follows with the weakest play that beats
    // the last one.
    Json robotMove(int player) const override {
        const Cards& hand = seats[std::size_t(player)].hand;
        auto plays = bigTwo::legalPlays(hand, trick);
        if (!trick.last.empty()) return moveOf(plays.empty() ? Cards{} : plays.front());
        // Only plays whose first card is the lowest of the hand remain. At least one has to,
        // because `max` below needs a range that isn't empty.
        std::erase_if(plays, [&](const Cards& cards) { return cards.front() != hand.front(); });
        return moveOf(std::ranges::max(plays, {}, &Cards::size));
    }

    Json view(int player) const override {
        Json players = Json::array();
        for (int each = 0; const Seat& seat : seats) {
            Json& one = players.emplace_back(Json{{"seatindex", deal.seatOf(each)}, {"count", seat.hand.size()}});
            if (seat.laid) one["laid"] = namesOf(*seat.laid);
            // `each++` stands first so that it counts every seat, even when the right side isn't
            // evaluated.
            if (each++ == player || incomes()) one["cards"] = namesOf(seat.hand);
        }
        return {{"players", players}};
    }

    std::optional<Incomes> incomes() const override {
        // Only a player who has just played can have run out of cards, and that player is the
        // leader, so no other hand needs a look.
        if (!seats[std::size_t(leader)].hand.empty()) return std::nullopt;
        Incomes all;
        Money won = 0;
        // The losers' amounts are negative, so subtracting them adds up the winnings. With a stake
        // of 10 and penalties of 3, 5 and 12, the others get -30, -50 and -120 and the leader 200.
        // The leader's own entry is overwritten afterwards.
        for (const Seat& seat : seats) won -= all.emplace_back(-bigTwo::penalty(int(seat.hand.size())) * deal.stake);
        all[std::size_t(leader)] = won;
        return all;
    }

    static Json moveOf(const Cards& cards) { return {{"cards", namesOf(cards)}}; }

    struct Seat {
        Cards hand;
        std::optional<Cards> laid;  // the player's last play in this trick; without cards, the player has passed
    };
    std::vector<Seat> seats;
    bigTwo::Trick trick{.first = true};
    int next = 0, leader = 0, moves = 0;
};

Rules rules() { return {.deal = roundOf<BigTwo>, .least = 4}; }
}  // namespace standin::multiplayer::p2p_bigdig_multiplayer
