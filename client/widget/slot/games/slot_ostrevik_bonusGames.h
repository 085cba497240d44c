// The two bonus games of the slot Ostrevik. Each ends with a panel that shows the result's bonus amount. The panel
// counts this amount into the balance, unless free games follow: then it is a part of their total.
#pragma once

#include "client/widget/slot/RevealStage.h"

class GardenStage : public RevealStage {
protected:
    GardenStage(const Playfield&, const slots::RevealSpec&, Picks, Done);

private:
    void showResult(Done) override;

    const Playfield& field;
};

// The player picks one of three gifts, which is worth the whole amount.
class slot_ostrevik_sendgiftGame : public GardenStage {
public:
    slot_ostrevik_sendgiftGame(const Playfield&, Done);
};

// There are seven boxes, and the player opens as many as the result has prizes.
class slot_ostrevik_pickboxGame : public GardenStage {
public:
    slot_ostrevik_pickboxGame(const Playfield&, Done);

private:
    void begin(Done) override;
    void open(int box, int pick, Done) override;
    void revealed(const slots::Prize&, Done) override;

    Node* prompt = nullptr;  // the text that asks the player to pick; null after the first pick
};
