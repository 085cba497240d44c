#include "tour/multiplayer/BettingVisit.h"

namespace multiplayer::casino_texas_multiplayer_tour {

class TexasVisit : public BettingVisit {
public:
    using BettingVisit::BettingVisit;

private:
    // After a look at what else he could raise to.
    void move(const Json& move) override {
        const Json legal = table().at("legal");
        const Money more = legal.at("minraise").get<Money>() + table().at("stake").get<Money>();
        if (more < legal.at("maxraise")) {
            press("+");
            visit.must(world.sees(translate("raise") + " " + shownMoney(more)), "a raise can't be chosen");
            press("−");
        }
        BettingVisit::move(move);
    }

    void judge() override {
        const Json& match = table().at("match");
        const std::string board = judgeCards(match);
        for (const Json& player : match.at("players")) {
            const std::string own = judgeCards(player);
            if (own.empty() || player.at("folded") == true) continue;
            visit.must(world.sees(nameOfHand(*rules::cardsNamed(own + board))), own + "isn't told with its rank");
        }
    }

    void judgeEnd() override { judge(); }

    std::string judgeCards(const Json& holder) {
        std::string names;
        for (const std::string& card : namesIn(field(holder, "cards"))) {
            visit.must(shows(cardPicture(card)), card + " isn't shown");
            names += card + " ";
        }
        return names;
    }
};

void visit(Visit& visit) { TexasVisit(visit).play(); }

}  // namespace multiplayer::casino_texas_multiplayer_tour
