// Something about a hidden card is guessed, and a right guess multiplies what is held. Which choices there are, what
// they pay and where everything stands, the game's record says.
#pragma once

#include "client/widget/slot/doubleUp/DoubleUpPanel.h"
#include "engine/motion/Steps.h"
#include "engine/motion/Timer.h"

class GuessPanel : public DoubleUpPanel {
public:
    GuessPanel(Host, const slots::GuessTable&);

protected:
    // Shows how the latest guess ended. Here the one card turns over, shows the verdict, and after a win turns back.
    virtual void showOutcome(Done shown);
    void reveal(Done shown);  // what is held, the history and the verdict, for as long as that is read
    void showHistory();
    virtual void soundPick() const { click(); }
    virtual void picked(std::size_t /*choice*/) {}  // the server is asked about that choice
    virtual void offeredAgain() {}                  // after a won guess, and where the last one had no answer

    const slots::GuessTable& table;
    int wins = 0;          // so far, the latest guess included
    Node* back = nullptr;  // holds what is hidden, around its origin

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
