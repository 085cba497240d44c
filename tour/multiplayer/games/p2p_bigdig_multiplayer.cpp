#include "client/widget/multiplayer/Hand.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer::p2p_bigdig_multiplayer_tour {

class BigTwoVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

private:
    void move(const Json& move) override {
        const auto cards = namesIn(move.at("cards"));
        if (cards.empty()) return press(translate("pass"));
        const Hand& hand = *world.find<Hand>();
        press(translate("hint"));
        visit.must(!hand.selected().empty(), "the hint raises nothing");
        tapAt({480, 110});
        visit.must(!tryToPress(translate("play")), "nothing can be played");
        for (const std::string& card : cards) tapAt(hand.spotOf(card));
        press(translate("play"));
    }

    void judge() override {
        for (const Json& player : table().at("match").at("players"))
            for (const char* seen : {"cards", "laid"})
                for (const std::string& card : namesIn(field(player, seen)))
                    visit.must(shows(cardPicture(card)), card + " isn't shown");
    }
};

void visit(Visit& visit) { BigTwoVisit(visit).play(); }

}  // namespace multiplayer::p2p_bigdig_multiplayer_tour
