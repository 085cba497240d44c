// The player's balance on a plate with a coin. It follows the balance for as long as it is seen.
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
