// Dominoes against the banker. The player gets three tiles, and folds or calls for a fourth. Then he lays two sets.
#pragma once

#include "client/screens/banker/BankerGame.h"
#include "client/screens/banker/replies.h"
#include "client/widget/banker/TileBox.h"

namespace banker {

class Domino : public BankerGame {
public:
    Domino(const DominoSpec&, Table);

    TileBox& box(Name id) override { return *boxes.find(id)->second; }
    bool decode(const Json& reply, ButtonAct asked, Name hand) override;
    bool decodeDraw(const Json& reply) override;
    std::vector<ButtonAct> offered(Name hand) const override;
    void beginTurn(Name hand) override;
    void endTurn(Name hand) override;
    std::optional<Json> requestFields(ButtonAct, Name hand, Money balance) override;
    double deal(Name hand) override;
    double dealBanker() override;
    double showMove(ButtonAct, Name hand) override;
    double reveal() override;
    double settle(Name hand) override;
    double sweep(Name hand) override { return box(hand).discardCards(); }
    void reset() override;

private:
    // The hand must be in the last decoded reply, since there is no test for a missing one.
    const TileHand& latestOf(Name hand) const { return latest.find(hand)->second; }
    void highlightBonus(Name bonus);

    // Held by reference, so the spec has to outlive the game: each reset still reads the bonuses
    // from it.
    const DominoSpec& spec;
    Clock& clock;
    Image& paytable;
    // The cloth makes the boxes, and the map only points to them, the banker's included.
    ByHand<TileBox*> boxes;
    // Replaced as a whole, and only by a reply that has passed the checks in decode.
    ByHand<TileHand> latest;
    TileDraw drawn;
};

}  // namespace banker
