// The fixed frame past which a lobby's pages slide.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Signal.h"

class LobbyBar : public Node {
public:
    Signal<> liveChosen, homeChosen;

    virtual void update() = 0;  // player, balance and notice
    virtual void pageChanged(bool atHome, bool inLiveRooms) = 0;
};
