// A battle whose winner is known: the hero runs off, the banners meet, both attack in turn, the winner ends it.
#pragma once

#include "client/widget/board/lights/Arena.h"
#include "client/widget/board/Sequence.h"

namespace boards {

// Who attacks, turn by turn. The last turn is the winner's ultimate, which comes after `endured` attacks of the loser.
std::vector<Who> turnsOf(Who opener, Who winner, int endured);

class Battle {
public:
    struct Views {
        Arena& arena;
        Node& grounds;  // above the scenery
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
