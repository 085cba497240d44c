// Shows the rounds of the card games baccarat and dragon tiger: deals the cards face down, reveals them in
// `revealOrder` when the server has sent their faces, announces the winner, and removes the cards.
#pragma once

#include "client/widget/cards/Card.h"
#include "client/widget/casino/cards/revealOrder.h"
#include "client/widget/casino/OnlookerFigure.h"
#include "client/widget/casino/Show.h"

namespace tables {

class CardShow : public Show {
public:
    CardShow(const CardSpec&, ShowPlace);

    void beginRound(Done) override;
    void reveal(const DrawResult&, Done) override;
    void refused(Done) override;
    void follow(StepAct, const DrawResult&) override;
    double lengthOf(StepAct, const DrawResult&) const override;

private:
    struct Dealt {
        Card* card;
        CardPlace place;
    };

    void announceShoe();
    void dealFaceDown();
    void revealAll(const DrawResult&, Done);
    Card& spawnCard(std::size_t side, const CardPlace&);
    void dealThird(std::size_t side, const std::string& code);
    void moveToTable(Card&, Spot);
    void show(const Reveal&, Done);
    void letSqueeze(const std::vector<Dealt>&, int seconds, Done);

    const Winner* winnerOf(const DrawResult&) const;  // null: the record has no such winner
    void showWinners(const DrawResult&);
    void removeCards();
    void clearTable();
    // Shows whether the onlookers are glad about the result; null: they wait for the next one.
    void showMoods(const DrawResult*);
    void dimTable(bool);
    void shineOn(const Winner&);

    const CardSpec& spec;
    Node &cardPool, &banner, &above;
    History& history;
    RoundDisplay* const display;
    Steps steps;
    std::array<std::vector<Dealt>, 2> currentCards;
    const BetAreas& areas;
    Node &gloom, &rays;                      // `gloom` darkens the room, and `rays` light the winner
    std::vector<OnlookerFigure*> onlookers;  // in the order of the record
    ShoeNews shoe;
    bool autoMode = false;
};

}  // namespace tables
