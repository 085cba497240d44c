// A player at a board: moves the fingers, and reads what the board shows. Throws when a move is impossible.
#pragma once

#include "client/screens/board/BoardGame.h"
#include "tour/World.h"

#include <map>

class BoardPlayer {
public:
    BoardPlayer(World& world, std::string_view game) : world(world), spec(*boards::find(game)) {}

    World& world;
    const boards::BoardSpec& spec;

    void enter();  // opens the game from the lobby; the player can't bet yet
    void awaitBetting();
    bool can(boards::ButtonAct) const;  // the button is visible and takes touches
    bool reaches(boards::ButtonAct) const;
    void press(boards::ButtonAct);
    void hold(std::string_view box, int chips = 1);  // until `chips` chips have fallen, or no more chips fall

    bool betting() const;   // the board is in view, and the player can bet
    Money shown() const;    // the balance in the header
    Money balance() const;  // the balance in the stand-in's ledger
    boards::BoardGame& game() const;

    bool seesPicture(const Node& in, std::string_view key) const;
    // The visible buttons, and whether each looks alive, not grey.
    std::map<boards::ButtonAct, bool> buttonsShown() const;
    bool looksSwitched(boards::ButtonAct,
                       bool switchedOn) const;  // always true for a button that never changes its look

private:
    mutable NodeLink screen;
};
