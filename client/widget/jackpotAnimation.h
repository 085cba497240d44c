// The overlay of a cash jackpot. Its amount falls while it is counted into the balance; at last what was won blinks.
#pragma once

#include "engine/motion/Steps.h"
#include "engine/text/Text.h"
#include "records/Money.h"
#include "records/skins/awards.h"

class jackpotAnimation : public Node {
public:
    explicit jackpotAnimation(Money, const CashAwardSkin&);

    // Once the amount stands there, counts it away by steps; `gain` gets the sum moved so far. Then it blinks for five
    // seconds and disposes itself.
    void payOut(Money step, std::function<void(Money moved)> gain, Done counted, Done gone);

protected:
    void build() override;

private:
    void blink(Done gone);

    const Money won;
    Node* board = nullptr;
    Text* amount = nullptr;
    Steps steps{scope()};
};
