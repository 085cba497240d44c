// The overlay of a cash jackpot. Its amount falls while it is counted into the balance; at last what was won blinks.
#pragma once

#include "engine/display/Clip.h"
#include "engine/motion/Timer.h"
#include "engine/text/Text.h"
#include "records/Money.h"

#include <vector>

class jackpotAnimation : public Node {
public:
    explicit jackpotAnimation(Money);

    void setJackpotAmt(Money left);
    void blinking();  // a step of it

protected:
    void build() override;

private:
    struct Coin {
        Clip* clip;
        double fall;  // units a tick
    };
    void throwIn(Coin&);
    void rain();

    const Money won;
    Node *rays = nullptr, *board = nullptr;
    Text* amount = nullptr;
    std::vector<Coin> coins;
    Timer raining;
};
