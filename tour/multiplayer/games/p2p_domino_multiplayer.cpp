#include "client/global.h"
#include "records/Dominoes.h"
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

    int firstSeat() const override { return 1; }  // wherever he sits

    void judge() override {
        const Json& match = table().at("match");
        const Json& own = entryOf(match.at("players"), table().at("seatindex")).at("cards");
        for (const auto tile : rules::domino::allTiles())
            visit.must(shows(nameOf(tile)) == (std::count(own.begin(), own.end(), nameOf(tile)) > 0),
                       "other tiles are shown than his own");
        mustLie(namesIn(own), within({300, 430, 340, 160}), "his");
        for (const Json& player : match.at("players"))
            visit.must(!field(player, "cards").empty() ||
                           count(cardback.key, before(player.at("seatindex"))) == player.at("count"),
                       "seat " + player.at("seatindex").dump() + " holds another number of tiles");
        judgeBets();
        const Json& dealer = match.at("dseatindex");
        visit.must(dealer == 0 || shows("player/banker", at(dealer)), "another is marked as the dealer");
    }
};

void visit(Visit& visit) { DominoVisit(visit).play(); }

}  // namespace multiplayer::p2p_domino_multiplayer_tour
