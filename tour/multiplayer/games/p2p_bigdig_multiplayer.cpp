#include "rules/cards/bigTwo.h"
#include "tour/multiplayer/ClimbingVisit.h"

namespace multiplayer::p2p_bigdig_multiplayer_tour {

class BigTwoVisit : public ClimbingVisit {
public:
    using ClimbingVisit::ClimbingVisit;

private:
    std::size_t hints(const Hand& hand) const override {
        const Json& legal = table().at("legal");
        return rules::bigTwo::legalPlays(cardsOf(hand.cards()),
                                         {cardsOf(namesIn(legal.at("last"))), flagOf(legal.at("first"))})
            .size();
    }

    void move(const Json& move) override {
        const auto cards = namesIn(move.at("cards"));
        cards.empty() ? press(translate("pass")) : lay(cards);
    }

    void judgeResult() override { mustSeeAllCards(); }

    void judge() override {
        for (const Json& player : table().at("match").at("players"))
            for (const char* seen : {"cards", "laid"})
                for (const std::string& card : namesIn(field(player, seen)))
                    visit.must(shows(cardPicture(card)), card + " isn't shown");
    }
};

void visit(Visit& visit) { BigTwoVisit(visit).play(); }

}  // namespace multiplayer::p2p_bigdig_multiplayer_tour
