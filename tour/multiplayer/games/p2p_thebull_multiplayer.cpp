#include "records/Bulls.h"
#include "tour/multiplayer/BankVisit.h"

namespace multiplayer::p2p_thebull_multiplayer_tour {

class BullVisit : public BankVisit {
public:
    using BankVisit::BankVisit;

private:
    Point placesBy(const Json& move) override {
        Button* button = buttonOf(shownMoney(move.at("bet")));
        visit.must(button, "he can't bet so much");
        return button->toStage({20, 20});
    }

    void judgeResult() override { mustSeeAllCards(); }

    void judgeShowdown() override {
        for (const Json& player : table().at("match").at("players")) {
            visit.must(shows(bullRibbon(player.at("bull"))), "a hand isn't named");
            for (const std::string& card : namesIn(player.at("cards")))
                visit.must(shows(cardPicture(card)), card + " isn't shown");
        }
    }
};

void visit(Visit& visit) { BullVisit(visit).play(); }

}  // namespace multiplayer::p2p_thebull_multiplayer_tour
