// A player of video poker: moves the fingers, and reads what the game shows. Throws when a move is impossible.
#pragma once

#include "client/screens/poker/Poker.h"
#include "tour/World.h"

class PokerPlayer {
public:
    using ButtonAct = poker::ButtonAct;

    PokerPlayer(World&, std::string_view game);

    World& world;
    const poker::PokerSpec& spec;

    void enter();  // from the lobby
    void startPlaying() { await(ButtonAct::deal); }
    void deal(const std::string& cards);  // the server will deal these cards, in this order
    void await(ButtonAct);
    void press(ButtonAct);  // as soon as a finger can reach the button
    void tap(Node&);
    void touchCard(std::size_t place);

    bool offers(ButtonAct) const;
    bool reaches(ButtonAct) const;
    std::string buttons() const;  // their labels from left to right, in brackets if the button can't be used
    bool mayLeave() const;
    Money shown() const;    // the balance in the header
    Money balance() const;  // the balance in the stand-in's ledger
    // The cards from left to right: "-" for the back of a card, in brackets if the card is dark.
    std::string faces() const;
    std::string marked() const;  // which cards are picked, from left to right: "01100"
    std::string win() const;     // wherever it is shown now

    poker::PokerBar& bar() const;
    poker::CardRow& row() const;  // the cards of the hand or, during a double-up, those on its panel
};
