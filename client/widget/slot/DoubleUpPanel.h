// The face of a double-up: shows what is held, and passes the player's choices on.
#pragma once

#include "client/widget/Buttons.h"
#include "client/widget/slot/DoubleUp.h"
#include "engine/text/Text.h"
#include "records/slots/SlotSpec.h"

#include <memory>

class DoubleUpPanel : public Node {
public:
    using Ended = std::function<void(Money collected)>;  // 0: lost. Called once; then it takes no more input

    virtual void setWinAmt(Money) = 0;  // while it is counted into the balance

    virtual Buttons& choice(int number = 0) = 0;
    virtual Buttons& take() = 0;
};

std::unique_ptr<DoubleUpPanel> makePanel(const slots::DoubleUpSpec&, DoubleUp&, DoubleUpPanel::Ended);

// "WIN" or "LOSE" over a card.
Text& putOutcome(Node& into, bool won, Colour, Point middle);
