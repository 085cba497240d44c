/*
 * Places bets on one of two animals and checks the dice, their total and the animal that sinks at
 * the showdown. The base class asks where to tap for a bet, and the amount must be chosen before
 * that place is returned.
 */
#include "client/assets.h"
#include "tour/multiplayer/BankVisit.h"

namespace multiplayer::p2p_bigsmall_multiplayer_tour {

class BigSmallVisit : public BankVisit {
public:
    using BankVisit::BankVisit;

private:
    std::string pictureOf(const Json& player) const override { return "bet/" + textOf(player.at("on")); }

    Point placesBy(const Json& move) override {
        const std::string amount = world.written(move.at("bet"));
        press(amount);
        must(buttonOf(amount)->look().up.picture ==
                 assets.gameAssetsManager.texture(hueButtons[std::size_t(Hue::go)].key),
             "the chosen amount isn't marked");
        Node& animal = *find(std::string(move.at("on")));
        // The middle of the animal is worked out in its own coordinates and then carried over to
        // the stage.
        return animal.toStage({animal.width() / 2, animal.height() / 2});
    }

    void judgeOthersMove() override { judge(); }
    void judge() override {
        BankVisit::judge();
        for (const char* side : {"bigsmall_s", "bigsmall_b"})
            must(world.sees(translate(side), near(*find(side), {120, 240})), std::string(side) + " is misnamed");
    }

    void judgeShowdown() override {
        const std::vector<int> dice = table().at("match").at("dice");
        const int total = dice[0] + dice[1] + dice[2];
        const bool triple = dice[0] == dice[1] && dice[1] == dice[2];
        // Counts pictures, so equal dice must each be shown: 2, 2 and 5 need two pictures of the 2
        // and one of the 5.
        for (const int face : dice)
            must(count("die/" + std::to_string(face)) == std::ranges::count(dice, face), "other dice are shown");
        must(world.sees(triple ? translate("triple") : std::to_string(total), within({380, 230, 200, 40})),
             "the total of the dice isn't shown");
        // Positive if the animal for big lies lower. Dice of 4, 4 and 3 make 11, so big must be
        // the lower one, while at 10 it mustn't be. With a triple neither wins, and both must be
        // level to within 1.
        const double fall = middleOf(*find("bigsmall_b")).y - middleOf(*find("bigsmall_s")).y;
        must(triple ? std::abs(fall) < 1 : (fall > 0) == (total > 10), "another animal sinks than has won");
    }
};

void visit(Visit& visit) { BigSmallVisit(visit).play(); }

}  // namespace multiplayer::p2p_bigsmall_multiplayer_tour
