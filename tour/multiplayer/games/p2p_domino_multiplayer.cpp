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
        const Json& own = entryOf(table().at("match").at("players"), table().at("seatindex")).at("cards");
        for (const auto tile : rules::domino::allTiles())
            visit.must(shows(nameOf(tile)) == (std::count(own.begin(), own.end(), nameOf(tile)) > 0),
                       "other tiles are shown than his own");
    }
};

void visit(Visit& visit) { DominoVisit(visit).play(); }

}  // namespace multiplayer::p2p_domino_multiplayer_tour
