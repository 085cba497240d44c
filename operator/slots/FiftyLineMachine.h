// A wild on the middle reel fills it; in free games it takes one or two other reels with it. Free games may end with
// a multiple of the whole bet.
#pragma once

#include "operator/slots/SlotMachine.h"
#include "records/slots/fiftyLines.h"

namespace standin {

class FiftyLineMachine : public SlotMachine {
public:
    FiftyLineMachine(const slots::SlotSpec&, const slots::FiftySpec&);

    // "win-wild" and "lose-wild": the middle reel turns wild, with a won line and without.
    std::vector<Name> outcomes() const override;

private:
    void stop(SlotSpin&, Random&, Name wanted) const override;
    void change(SlotSpin&, Random&) const override;
    void feature(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;

    const Name spreads;  // the outcome in which the first free game has wild reels
};

}  // namespace standin
