// Blackjack: the banker's hand, three boxes with room for two hands each, the shoe and the discard pile. The server
// decides totals, moves and outcomes.
#pragma once

#include "client/screens/banker/BankerGame.h"
#include "client/screens/banker/replies.h"
#include "client/widget/banker/HandBox.h"

namespace banker {

class Blackjack : public BankerGame {
public:
    Blackjack(const BlackjackSpec&, Table);

    HandBox& box(Name id) override { return *boxes.find(id)->second; }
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
    double sweep(Name hand) override { return box(hand).discardCards(*pile); }
    double tidy() override { return pile->removeIfHigh(); }
    void reset() override;

private:
    const CardHand& latestOf(Name hand) const { return latest.find(hand)->second; }
    void dealRest(Name hand);  // deals the cards of the latest reply that aren't shown yet, and shows the total
    double splitCard(Name hand);
    void putOnTop(Name hand, bool);  // the two hands of a box overlap

    Clock& clock;
    ByHand<HandBox*> boxes;
    Image* insuranceLight = nullptr;
    DiscardPile* pile = nullptr;
    ByHand<CardHand> latest;
    std::string openCard;
    CardDraw drawn;
};

}  // namespace banker
