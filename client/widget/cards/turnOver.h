// Turns a card over, about the upright line through its middle.
#pragma once

#include "engine/display/Node.h"

// `half`: the seconds until the card is seen from its edge.
void turnOver(Node& away, Node& up, double half, Clock&, Fn done = {});
