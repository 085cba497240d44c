/*
 * Plays a climbing game by the rules of Big Two and checks the cards, passes and counts at every
 * seat. Moves come as lists of cards, which are laid on the table or, if empty, turned into a
 * pass. The number of possible plays is worked out by the rules from the hand and from what the
 * server says was laid last.
 */
#include "rules/cards/bigTwo.h"
#include "tour/multiplayer/ClimbingVisit.h"

namespace multiplayer::p2p_bigdig_multiplayer_tour {

class BigTwoVisit : public ClimbingVisit {
public:
    using ClimbingVisit::ClimbingVisit;

private:
    // Counts every legal play for the cards in hand, given the cards to beat and whether this is
    // the first play.
    std::size_t hints(const Hand& hand) const override {
        const Json& legal = table().at("legal");
        return rules::bigTwo::legalPlays(cardsOf(hand.cards()),
                                         {cardsOf(namesIn(legal.at("last"))), flagOf(legal.at("first"))})
            .size();
    }

    void move(const Json& move) override {
        const auto cards = namesIn(move.at("cards"));
        if (cards.empty()) return press(translate("pass"));
        lay(cards);
        must(world.hears(sfx::play), "the player's cards fall silently");
    }

    void judgeResult() override { mustSeeAllCards(); }

    void judgeOthersMove() override { judge(); }
    void judge() override {
        for (const Json& player : table().at("match").at("players")) {
            const Json &seat = player.at("seatindex"), &laid = field(player, "laid");
            const bool own = seat == table().at("seatindex");
            const Where his = before(seat);
            const std::string whose = "of seat " + seat.dump();
            mustLie(cardsIn(field(player, "cards")), own ? in(*world.find<Hand>()) : his, whose);
            // The player's own cards are laid in the middle.
            mustLie(cardsIn(laid), own ? within({380, 270, 200, 110}) : his, whose);
            // A laid field that is no list asks for nothing here. An empty list is a pass, which
            // must be written at the seat, and a filled one was checked above.
            must(!laid.is_array() || !laid.empty() || world.sees(translate("pass"), his),
                 "the pass " + whose + " isn't shown there");
            must(own || world.sees(player.at("count").dump(), his), "the number of cards " + whose + " is wrong");
        }
    }
};

void visit(Visit& visit) { BigTwoVisit(visit).play(); }

}  // namespace multiplayer::p2p_bigdig_multiplayer_tour
