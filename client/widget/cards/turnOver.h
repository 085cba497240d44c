// Turns a card over, around the vertical line through its middle.
#pragma once

#include "engine/display/Node.h"

// `half`: the seconds until only the card's edge can be seen, which is half of the turn.
void turnOver(Node& away, Node& up, double half, Clock&, Fn done = {});
