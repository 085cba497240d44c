// A player of video poker: moves his fingers, and reads what the game shows. Throws when a move is impossible.
#pragma once

#include "client/screens/poker/Poker.h"
#include "tour/World.h"

class PokerPlayer {
public:
    using Do = poker::Do;

    PokerPlayer(World&, std::string_view game);

    World& world;
    const poker::PokerSpec& spec;

    void enter();  // from the lobby
    void startPlaying() { await(Do::deal); }
    void deal(const std::string& cards);  // the server will deal these cards, in this order
    void await(Do);
    void press(Do);  // as soon as a finger reaches it
    void tap(Node&);
    void touchCard(std::size_t place);

    bool offers(Do) const;
    bool reaches(Do) const;
    std::string buttons() const;  // their labels from the left, those out of use in brackets
    bool mayLeave() const;
    Money shown() const;         // the balance in the header
    Money balance() const;       // the balance in the stand-in's ledger
    std::string faces() const;   // of the cards from the left: "-" for a back, in brackets when dark
    std::string marked() const;  // the picked cards from the left, such as "01100"
    std::string win() const;     // wherever it is shown now

    poker::PokerBar& bar() const;
    poker::CardRow& row() const;  // of the hand, or of the panel in its place
};
