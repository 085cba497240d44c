#include "client/global.h"
#include "rules/domino/Tile.h"
#include "tour/multiplayer/BettingVisit.h"

namespace multiplayer::p2p_domino_multiplayer_tour {

class DominoVisit : public BettingVisit {
public:
    using BettingVisit::BettingVisit;

private:
    void sitDown() override {
        if (table().at("seatindex") == 0) visit.must(world.tapPicture(emptySeat.key), "no seat can be chosen");
        world.run(0.2);
        TableVisit::sitDown();
    }

    void judge() override {
        const Json& player = entryOf(table().at("match").at("players"), table().at("seatindex"));
        visit.must(world.sees(shownMoney(world.deposits() - player.at("bettotal").get<Money>())),
                   "his seat doesn't show his deposit less his bets");
        const Json& own = player.at("cards");
        for (const auto tile : rules::domino::allTiles())
            visit.must(shows(nameOf(tile)) == (std::count(own.begin(), own.end(), nameOf(tile)) > 0),
                       "other tiles are shown than his own");
    }
};

void visit(Visit& visit) { DominoVisit(visit).play(); }

}  // namespace multiplayer::p2p_domino_multiplayer_tour
