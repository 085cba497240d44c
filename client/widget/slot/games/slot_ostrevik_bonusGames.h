// Ostrevik's two bonus games. Each ends on a panel with the shown result's bonus amount. The panel counts this amount
// into the balance, unless free games follow, whose total includes the amount.
#pragma once

#include "client/widget/slot/RevealStage.h"

class GardenStage : public RevealStage {
protected:
    GardenStage(const Playfield&, const slots::RevealSpec&, Picks, Done);

private:
    void showResult(Done) override;

    const Playfield& field;
};

// The player picks one of three gifts. That gift is worth the whole amount.
class slot_ostrevik_sendgiftGame : public GardenStage {
public:
    slot_ostrevik_sendgiftGame(const Playfield&, Done);
};

// Seven boxes, of which the player opens as many as the result has prizes.
class slot_ostrevik_pickboxGame : public GardenStage {
public:
    slot_ostrevik_pickboxGame(const Playfield&, Done);

private:
    void begin(Done) override;
    void open(int box, int pick, Done) override;
    void revealed(const slots::Prize&, Done) override;

    Node* prompt = nullptr;  // until the first pick
};
