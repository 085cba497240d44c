// An overlay that shows a jackpot won in cash. The amount falls while it is counted into the balance; at the end the
// whole win blinks.
#pragma once

#include "engine/motion/Steps.h"
#include "engine/text/Text.h"
#include "records/Money.h"
#include "records/skins/awards.h"

class jackpotAnimation : public Node {
public:
    explicit jackpotAnimation(Money, const CashAwardSkin&);

    // Waits until the amount has appeared, and then counts it down in steps. `gain` gets the sum counted so far. Then
    // the win blinks for five seconds, and the overlay disposes itself.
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
