// The stake in its box, between the buttons that step through the ladder, round and round.
#pragma once

#include "client/widget/poker/Amount.h"
#include "records/poker/PokerSpec.h"

namespace poker {

class StakeSelector : public Node {
public:
    // The ladder isn't empty. Where it lacks the usual stake, its first is chosen.
    StakeSelector(const BarSpec&, std::vector<Money> ladder, Money usual);

    Signal<> changed;
    Money stake() const { return betArr[betSelect]; }
    void unlock(bool);

    Node *minusBtn = nullptr, *plusBtn = nullptr;

private:
    void choose(std::size_t index);

    const std::vector<Money> betArr;
    std::size_t betSelect = 0;
    std::optional<Amount> betTxt;
};

}  // namespace poker
