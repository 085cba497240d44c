// A panel for doubling a win: the player guesses something about a hidden card, and a right guess multiplies the amount
// that the player holds. The game's record says which choices there are, what they pay, and where everything stands.
#pragma once

#include "client/widget/slot/doubleUp/DoubleUpPanel.h"
#include "engine/motion/Steps.h"
#include "engine/motion/Timer.h"

class GuessPanel : public DoubleUpPanel {
public:
    GuessPanel(Host, const slots::GuessPanelSpec&);

protected:
    // Shows whether the latest guess was right. In this class the hidden card turns over, the verdict appears, and
    // after a right guess the card turns back.
    virtual void showOutcome(Done shown);
    // Shows amounts, history and verdict, and calls `shown` when the player has had time to read them.
    void reveal(Done shown);
    void showHistory();
    virtual void playPickSound() const { click(); }
    virtual void picked(std::size_t /*choice*/) {}  // called when the player's choice is sent to the server
    // Called when the player can guess again: after a right guess, or if the server didn't accept the last one.
    virtual void offeredAgain() {}

    const slots::GuessPanelSpec& spec;
    int wins = 0;                   // the number of right guesses so far, including the latest
    Node* hiddenPicture = nullptr;  // the hidden card, or the picture that replaces it; its origin is the card's middle

private:
    void guess(std::size_t number);
    void goOn();
    void putHiddenCard();
    void turn(Node& away, Node& up, Fn done);
    void turnBack(Node& face);
    void glow();  // lets a light run over the choices
    void tremble();

    Node* history = nullptr;
    Timer glowing, trembling;
    Scope twitch{scope()};
};
