#include "rules/cards/poker.h"
#include "tour/multiplayer/BettingVisit.h"

namespace multiplayer::casino_texas_multiplayer_tour {

class TexasVisit : public BettingVisit {
public:
    using BettingVisit::BettingVisit;

private:
    void judge() override {
        const Json& match = table().at("match");
        const std::string board = judgeCards(match);
        for (const Json& player : match.at("players")) {
            const std::string own = judgeCards(player);
            if (own.empty() || player.at("folded") == true) continue;
            const auto kind = int(rules::poker::handOf(*rules::cardsNamed(own + board)).kind);
            visit.must(world.sees(translate("hand" + std::to_string(kind))), own + "isn't told with its rank");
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
