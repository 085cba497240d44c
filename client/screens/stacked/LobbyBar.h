// The base class of the fixed frame around a lobby's pages. The pages slide past it.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Signal.h"

class LobbyBar : public Node {
public:
    Signal<> liveChosen, homeChosen;

    virtual void update() = 0;  // shows the newest name, balance and notice
    virtual void pageChanged(bool atHome, bool inLiveRooms) = 0;
};
