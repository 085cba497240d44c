// A table at which each player in turn lays cards that beat the last ones laid, or passes.
#pragma once

#include "client/screens/multiplayer/PlainTable.h"
#include "client/widget/multiplayer/Hand.h"

namespace multiplayer {

class ClimbingTable : public PlainTable {
protected:
    ClimbingTable(const MultiplayerSpec&, const Hand::Layout&);

    virtual bool mayLay(const Names&) const = 0;  // whether the player may lay these cards now

    void offerPlay(bool mayPass, std::vector<Names> hints);  // each tap on HINT selects the next of `hints`
    void lay(const Names&);                                  // no cards: the player passes
    void showEvent(const Event&) override;

    Hand& hand;

private:
    void select(const Names&);
    void updatePlayButton();
    void backgroundTouched() override { select({}); }

    Button* playButton = nullptr;  // null while it isn't offered
    std::size_t hintsShown = 0;    // how many hints the player has seen in this turn
};

}  // namespace multiplayer
