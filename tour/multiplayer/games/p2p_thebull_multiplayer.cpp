/*
 * Plays a table against a bank, where BankVisit leads through the rounds. The class here tells
 * which picture stands for a bet and where to tap for one, and judges the open hands at the
 * showdown.
 */
#include "records/Bulls.h"
#include "tour/multiplayer/BankVisit.h"

namespace multiplayer::p2p_thebull_multiplayer_tour {

class BullVisit : public BankVisit {
public:
    using BankVisit::BankVisit;

private:
    std::string pictureOf(const Json& player) const override {
        // A bet is pictured as a multiple of the stake: 600 at a stake of 200 asks for picture 3.
        return "bet/" + std::to_string(player.at("bettotal").get<Money>() / table().at("stake").get<Money>());
    }

    Point placesBy(const Json& move) override {
        Button* button = buttonOf(world.written(move.at("bet")));
        must(button, "the player can't bet so much");
        return button->toStage({20, 20});
    }

    void judgeResult() override { mustSeeAllCards(); }

    void judgeShowdown() override {
        for (const Json& player : table().at("match").at("players")) {
            const Where his = before(player.at("seatindex"));
            const std::string whose = "of seat " + player.at("seatindex").dump();
            mustLie(cardsIn(player.at("cards")), his, whose);
            const Node& card = *find(cardsIn(player.at("cards"))[2]);
            must(shows(bullRibbon(player.at("bull")), near(card, {20, 70})), "the hand " + whose + " is misnamed");
            const Node& maker = *find(cardsIn(player.at("cards"))[3]);
            // The fourth card is compared with the third: its y must be smaller by more than 2
            // exactly if the hand has a bull, so tiny differences don't count.
            must((middleOf(maker).y < middleOf(card).y - 2) == (player.at("bull") > 0),
                 "other cards stand out than those that make the bull " + whose);
            // The tone is read from the card's parent, and a negative factor means a lost hand.
            must((card.parent()->tone().brightness < 0) == (numberOf(field(player, "factor")) < 0),
                 "the hand " + whose + " looks as if it had lost and has won, or the other way round");
        }
    }
};

void visit(Visit& visit) { BullVisit(visit).play(); }

}  // namespace multiplayer::p2p_thebull_multiplayer_tour
