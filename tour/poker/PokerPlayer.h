// A player of video poker: what his fingers do, and what he sees. Throws when he can't do what he is told to.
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
    void deal(const std::string& cards);  // the cards that come, in this order
    void await(Do);
    void press(Do);  // as soon as a finger reaches it
    void tap(Node&);
    void touchCard(std::size_t place);

    bool offers(Do) const;
    bool reaches(Do) const;
    std::string buttons() const;  // their labels from the left, those out of use in brackets
    bool mayLeave() const;
    Money shown() const;         // the balance that he sees
    Money balance() const;       // by the operator's books
    std::string faces() const;   // of the cards from the left: "-" for a back, in brackets when dark
    std::string marked() const;  // his picks from the left, such as "01100"
    std::string win() const;     // wherever it is shown now

    poker::PokerBar& bar() const;
    poker::CardRow& row() const;  // of the hand, or of the panel in its place
};
