// Dominoes against the banker: three tiles, call or fold, a fourth, and two sets that the player lays himself.
#pragma once

#include "client/screens/banker/BankerGame.h"
#include "client/screens/banker/replies.h"
#include "client/widget/banker/TileBox.h"

namespace banker {

class Domino : public BankerGame {
public:
    Domino(const DominoSpec&, On);

    TileBox& box(Text id) override { return *boxes.find(id)->second; }
    bool decode(const Json& reply, Do asked, Text hand) override;
    bool decodeDraw(const Json& reply) override;
    std::vector<Do> offered(Text hand) const override;
    void beginTurn(Text hand) override;
    void endTurn(Text hand) override;
    std::optional<Json> request(Do, Text hand, Money balance) override;
    double deal(Text hand) override;
    double dealBanker() override;
    double apply(Do, Text hand) override;
    double reveal() override;
    double settle(Text hand) override;
    double sweep(Text hand) override { return box(hand).closeCards(); }
    void reset() override;

private:
    const TileHand& told(Text hand) const { return latest.find(hand)->second; }
    void highlightBonus(Text bonus);

    const DominoSpec& game;
    Clock& clock;
    Image& paytable;
    ByHand<TileBox*> boxes;
    ByHand<TileHand> latest;
    TileDraw drawn;
};

}  // namespace banker
