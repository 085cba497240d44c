// How the fishing table announces a fish that pays much, and celebrates its catch.
#pragma once

#include "client/widget/multiplayer/tableParts.h"

namespace multiplayer::fishing {

// Adds a fish that doesn't move, no larger than its picture.
void putFish(Node& into, std::string_view kind, Spot middle, Extent room);

// Shows the caught fish on golden rays while the win is counted. Then the node disposes itself.
class CatchCelebration : public Node {
public:
    CatchCelebration(std::string_view kind, Money income);
};

// Announces a fish that pays much. The fish swims in through the window, which turns red, and beside it stands how many
// times the shot's price it pays. Then the node disposes itself.
class Entrance : public Node {
public:
    Entrance(std::string_view kind, int multiple);
};

}  // namespace multiplayer::fishing
