// A double-up in which the player guesses something about a hidden card. A right guess multiplies what the player
// holds. The game's record names the choices, what they pay, and where everything stands.
#pragma once

#include "client/widget/slot/doubleUp/DoubleUpPanel.h"
#include "engine/motion/Steps.h"
#include "engine/motion/Timer.h"

class GuessPanel : public DoubleUpPanel {
public:
    GuessPanel(Host, const slots::GuessTable&);

protected:
    // Shows how the latest guess ended. In this class the hidden card turns over, the verdict appears, and after a win
    // the card turns back.
    virtual void showOutcome(Done shown);
    void reveal(Done shown);  // shows amounts, history and verdict, for as long as they take to read
    void showHistory();
    virtual void soundPick() const { click(); }
    virtual void picked(std::size_t /*choice*/) {}  // called when this choice is sent to the server
    virtual void offeredAgain() {}                  // after a won guess, and after one that the server didn't accept

    const slots::GuessTable& table;
    int wins = 0;          // so far, the latest guess included
    Node* back = nullptr;  // the hidden card, or what stands for it; its origin is the card's middle

private:
    void guess(std::size_t number);
    void goOn();
    void putBack();
    void turn(Node& away, Node& up, Fn done);
    void turnBack(Node& face);
    void glow();  // a light runs over the choices
    void tremble();

    Node* history = nullptr;
    Timer glowing, trembling;
    Scope twitch{scope()};
};
