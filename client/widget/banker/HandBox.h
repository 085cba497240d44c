// A place for one hand of blackjack: for the player's first hand, where bets are placed; for the second hand after a
// split; or for the banker's hand. The coordinates of its parts are those of the stage.
#pragma once

#include "client/widget/banker/Box.h"
#include "client/widget/banker/DiscardPile.h"
#include "client/widget/banker/hands.h"

class Text;

namespace banker {

class HandBox : public Box {
public:
    static constexpr double cardSize = 0.82;  // scale of the cards' pictures

    HandBox(const BetContext&, const BlackjackSpec&, const HandPlace&);

    BetChips& mainBet() override { return bet; }
    BetChips& insuranceBet() { return insuranceChips; }
    void takeBets(bool on) override { touchable(on); }

    void spawnCard(std::string_view code);
    void spawnFaceDown();
    void openHoleCard(std::string_view code);
    const std::vector<Card*>& cards() const { return held; }
    void showTotal(int total);  // also plays the voice that says the total

    void enlarge(bool playing);
    void showCurrentTurn(bool on);
    void darken();
    void splitInto(HandBox& second);  // gives the second card to the other hand; both bets move aside

    // Each of these starts an animation, and returns its length in seconds.
    double settle(const HandOutcome&);  // settles the insurance first
    double discardCards(DiscardPile&);

    void resetTable();

private:
    Card& spawn();
    void splitPlayer(double higher);
    double cardScale() const;
    void mark(HandOutcome::Result);
    double settleInsurance(const HandOutcome&);

    const BlackjackSpec& game;
    const Spot centre, firstCard;
    Image &spot, &litSpot;
    Node &cardContainer, &totalBox, &verdict;
    Text* totalText = nullptr;
    BetChips &bet, &insuranceChips;
    std::vector<Card*> held;
    double scaleRate;
    bool isSplit = false;  // after a split: this hand shares its place with another
};

}  // namespace banker
