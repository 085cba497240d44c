// What the heroes do in their free games, on the reels and around them.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/games/slot_galdrift.h"

struct HeroTurn {  // what a hero does in one free game
    int multiplier = 0;
    bool rises = false;  // the multiplier rises with this game
    std::vector<slots::Cell> wilds = {};
};

class slot_galdrift_heroes {
public:
    explicit slot_galdrift_heroes(const Playfield&);

    void arrives(const slots::galdrift::Hero&, Node& bar);  // `bar` is the bar of free games
    void whenThere(Done);              // calls `Done` when the hero has arrived; the giant breaks through a wall first
    void plays(const HeroTurn&);       // call this when a free game starts
    void frameWilds(const HeroTurn&);  // frames the hero's wilds that have won in the shown result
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
    Node* emblem = nullptr;  // on the bar
    Text* times = nullptr;   // in the emblem
    bool breaksIn = false;
    Done isThere;
};
