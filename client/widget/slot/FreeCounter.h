// A display in place of the game's logo that shows how many free games are left. In some slots it shrinks and moves
// aside when the first free game starts. If the free games have a multiplier, the display shows both numbers in turn.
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
        Node* node = nullptr;
        Text* number = nullptr;
    };
    Sign add(const slots::FreeCounterSpec::Sign&);
    void show(const Sign&);  // shows this sign and no other

    const slots::FreeCounterSpec& spec;
    Sign games, multiplier, won;  // empty if the record has no such sign
    bool multiplied = false;
};
