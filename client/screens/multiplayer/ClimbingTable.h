// A table at which a player lays cards from his hand that beat the last ones, or passes.
#pragma once

#include "client/screens/multiplayer/PlainTable.h"
#include "client/widget/multiplayer/Hand.h"

namespace multiplayer {

class ClimbingTable : public PlainTable {
protected:
    ClimbingTable(const HostSpec&, const Hand::Layout&);

    virtual bool mayLay(const Names&) const = 0;  // whether these cards may be laid in the player's turn

    void offerPlay(bool mayPass, std::vector<Names> hints);  // each touch of HINT raises the next of `hints`
    void lay(const Names&);                                  // none: the player passes
    void heard(const Event&) override;

    Hand& hand;

private:
    void select(const Names&);
    void allowPlay();
    void backgroundTouched() override { select({}); }

    Button* play = nullptr;  // while it is offered
    std::size_t hinted = 0;  // hints given in this turn
};

}  // namespace multiplayer
