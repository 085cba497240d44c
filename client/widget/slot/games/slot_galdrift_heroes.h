// Shows the heroes of the free games, and what they do on the reels and around them.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/games/slot_galdrift.h"

struct HeroTurn {  // what a hero does in one free game
    int multiplier = 0;
    bool rises = false;  // true: the multiplier gets higher with this game
    std::vector<slots::Cell> wilds = {};
};

class slot_galdrift_heroes {
public:
    explicit slot_galdrift_heroes(const Playfield&);

    // Shows the hero; `bar`: the bar of free games, which gets the hero's emblem.
    void bringIn(const slots::galdrift::Hero&, Node& bar);
    void whenThere(Done);              // calls `Done` when the hero has arrived; the giant first breaks through a wall
    void playTurn(const HeroTurn&);    // shows the hero's turn; call this when a free game starts
    void frameWilds(const HeroTurn&);  // puts frames around the wilds of the hero that have won in the shown result
    void leave();

private:
    using Hero = slots::galdrift::Hero;

    void showHome();
    void showTimes(int multiplier);

    void raiseShield(int multiplier);
    void lightStar(int multiplier);
    void drum(const std::vector<slots::Cell>&);
    void strike(slots::Cell);
    void breakIn();
    void stepIn(Node& column);
    void shake();

    const Playfield& field;
    Node &home, &onReels, &above;
    const Hero* hero = nullptr;
    Node* emblem = nullptr;  // the hero's picture on the bar
    Text* times = nullptr;   // the multiplier on that picture
    bool breaksIn = false;
    Done isThere;
};
