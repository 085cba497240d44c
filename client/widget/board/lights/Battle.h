// Plays a battle between the hero and a foe. The winner is known from the start. The hero runs off, two banners
// announce the fighters, both attack in turn, and the winner ends the battle with his strongest attack.
#pragma once

#include "client/widget/board/lights/Arena.h"
#include "client/widget/board/Sequence.h"

namespace boards {

// Returns who attacks in each turn. The loser attacks `endured` times, and the last turn is the winner's.
std::vector<Who> turnsOf(Who opener, Who winner, int endured);

class Battle {
public:
    struct Views {
        Arena& arena;
        Node& grounds;  // the layer for the battle's own background, above the scenery
        Node& slot;
    };
    Battle(Views, Scope&);

    void fight(const Fighter& boss, Who winner, Done);

private:
    void addVersus(const Fighter& boss);
    void addTurn(Who, const Fighter&, bool ultimate);

    Views views;
    Scope& scope;
    Sequence steps;
};

}  // namespace boards
