// A counter of free games that stands in the logo's place, or retreats there. It takes turns with the multiplier of a
// game that has one.
#pragma once

#include "client/widget/slot/FreeView.h"
#include "engine/text/Text.h"
#include "records/slots/SlotSpec.h"

class FreeCounter : public FreeView {
public:
    explicit FreeCounter(const slots::FreeCounterSpec&);

    void setRemainingSpin(int games) override;
    void gameStarts() override;
    void gamesWon(int) override;
    void setMultiplier(int) override;

private:
    struct Sign {
        Node* whole = nullptr;
        Text* number = nullptr;
    };
    Sign add(const slots::FreeCounterSpec::Sign&);
    void show(const Sign&);  // shows this sign and no other

    const slots::FreeCounterSpec& spec;
    Sign games, multiplier, won;  // empty where the record has none
    bool multiplied = false;
};
