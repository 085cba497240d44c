#include "tour/multiplayer/BankVisit.h"

namespace multiplayer::p2p_bigsmall_multiplayer_tour {

class BigSmallVisit : public BankVisit {
public:
    using BankVisit::BankVisit;

private:
    Point placesBy(const Json& move) override {
        press(shownMoney(move.at("bet")));
        Node& animal = *find(std::string(move.at("on")));
        return animal.toStage({animal.width() / 2, animal.height() / 2});
    }

    void judgeShowdown() override {
        for (const int face : table().at("match").at("dice"))
            visit.must(shows("die/" + std::to_string(face)), "a die isn't shown");
    }
};

void visit(Visit& visit) { BigSmallVisit(visit).play(); }

}  // namespace multiplayer::p2p_bigsmall_multiplayer_tour
