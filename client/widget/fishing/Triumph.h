// Celebrates a great catch: shows the fish on golden rays while the win is counted. The node then disposes itself.
#pragma once

#include "client/widget/multiplayer/tableParts.h"

namespace multiplayer::fishing {

void putFish(Node& into, std::string_view kind, Spot middle, Extent room);  // at rest, no larger than its picture

class Triumph : public Node {
public:
    Triumph(std::string_view kind, Money income);
};

// Announces a fish that is worth much: it swims in through the window, which turns red, beside the multiple that it
// pays. The node then disposes itself.
class Entrance : public Node {
public:
    Entrance(std::string_view kind, int multiple);
};

}  // namespace multiplayer::fishing
