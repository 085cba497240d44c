// A field that shows the stake, between two buttons that step through all stakes. After the highest stake comes the
// lowest again.
#pragma once

#include "client/replies.h"
#include "client/widget/poker/AmountText.h"
#include "client/widget/QuickTaps.h"
#include "records/poker/PokerSpec.h"

namespace poker {

class StakeSelector : public Node {
public:
    StakeSelector(const BarSpec&, const Stakes&);

    Signal<> changed;
    Money stake() const { return betArr[betSelect]; }
    void unlock(bool);

    Node *minusBtn = nullptr, *plusBtn = nullptr;

private:
    void choose(std::size_t index);

    const std::vector<Money> betArr;
    std::size_t betSelect = 0;
    QuickTaps minusTaps;
    std::optional<AmountText> betTxt;
};

}  // namespace poker
