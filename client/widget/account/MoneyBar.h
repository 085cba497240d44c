// A plate with a coin and the player's balance. The amount is always up to date while the plate is on the stage.
#pragma once

#include "engine/motion/Timer.h"
#include "engine/text/Text.h"
#include "records/Money.h"
#include "records/skins/AccountSkins.h"

class MoneyBar : public Node {
public:
    explicit MoneyBar(const MoneyBarSkin&);

protected:
    void shown() override { follow(); }

private:
    void follow();

    const Caption caption;
    Text* amount = nullptr;
    std::optional<Money> value;
    Timer frames;
};
