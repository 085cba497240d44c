// The machine of games in which a wild on the middle reel fills the whole reel. In free games, it also fills one other
// reel, or sometimes more. Free games may end with a multiple of the whole bet.
#pragma once

#include "operator/slots/SlotMachine.h"
#include "records/slots/fiftyLines.h"

namespace standin {

class FiftyLineMachine : public SlotMachine {
public:
    FiftyLineMachine(const slots::SlotSpec&, const slots::FiftySpec&);

    // "win-wild" and "lose-wild" are draws in which the middle reel turns wild, with and without a winning line.
    std::vector<Name> outcomes() const override;

private:
    void stop(SlotSpin&, Random&, Name wanted) const override;
    void change(SlotSpin&, Random&) const override;
    void addFeatures(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;

    const Name spreads;  // the outcome by which tests demand a draw whose first free game has wild reels
};

}  // namespace standin
