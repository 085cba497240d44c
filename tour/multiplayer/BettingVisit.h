// The player of a game that is bet on.
#pragma once

#include "client/global.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer {

class BettingVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

protected:
    void move(const Json& move) override {
        const Json legal = table().at("legal");
        const Money call = legal.at("call"), to = numberOf(field(move, "to"));
        visit.must(world.sees(translate("pot") + " " + shownMoney(numberOf(table().at("match").at("pot")))),
                   "the pot isn't shown");
        press(move.at("action") == "fold" ? translate("fold")
              : move.at("action") == "call"
                  ? (call == 0 ? translate("check") : translate("call") + " " + shownMoney(call))
              : to == legal.at("maxraise") ? translate("allin")
                                           : translate("raise") + " " + shownMoney(to));
    }
};

}  // namespace multiplayer
