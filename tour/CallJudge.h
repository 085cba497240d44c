// Nobody is called to a treasure box out of a round. So a game that doesn't tell when one is over would keep him for
// ever.
#pragma once

#include <string>

class CallJudge {
public:
    void tick();
    bool reachesHim() const { return !kept || changes == 3; }

private:
    std::string game;
    bool kept = false;
    int changes = 0;  // since he entered it: he can be called, is in a round, and can be called again
};
