// Blackjack: seven hand boxes, the shoe and the discard pile. Totals, moves and outcomes are all the server's.
#pragma once

#include "client/screens/banker/BankerGame.h"
#include "client/screens/banker/replies.h"
#include "client/widget/banker/HandBox.h"

namespace banker {

class Blackjack : public BankerGame {
public:
    Blackjack(const BlackjackSpec&, On);

    HandBox& box(Text id) override { return *boxes.find(id)->second; }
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
    double sweep(Text hand) override { return box(hand).closeCards(*pile); }
    double tidy() override { return pile->carryOff(); }
    void reset() override;

private:
    const CardHand& told(Text hand) const { return latest.find(hand)->second; }
    void dealRest(Text hand);  // what the server holds beyond what lies there, and the total
    double splitCard(Text hand);
    void putOnTop(Text hand, bool);  // of the two hands of its box

    Clock& clock;
    ByHand<HandBox*> boxes;
    Image* insuranceLight = nullptr;
    DiscardPile* pile = nullptr;
    ByHand<CardHand> latest;
    std::string openCard;
    CardDraw drawn;
};

}  // namespace banker
