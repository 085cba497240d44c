#include "tour/multiplayer/BettingVisit.h"

namespace multiplayer::casino_texas_multiplayer_tour {

class TexasVisit : public BettingVisit {
public:
    using BettingVisit::BettingVisit;

private:
    void judge() override {
        const Json& match = table().at("match");
        for (const std::string& card : namesIn(match.at("cards")))
            visit.must(shows(cardPicture(card)), "the board's " + card + " isn't shown");
        for (const std::string& card : namesIn(entryOf(match.at("players"), table().at("seatindex")).at("cards")))
            visit.must(shows(cardPicture(card)), "his own " + card + " isn't shown");
    }
};

void visit(Visit& visit) { TexasVisit(visit).play(); }

}  // namespace multiplayer::casino_texas_multiplayer_tour
