// What the player reads on the stage, by its words alone.
#pragma once

#include "tour/World.h"

const Node* labelled(const World&, std::string_view words);  // the text in sight that says exactly that; null: none
Money balanceInHeader(const World&);  // of an open game; throws if it is written as no player of the brand reads it
