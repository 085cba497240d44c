// Functions that add pictures and play sounds from the open game's pack, for running-light games and races.
#pragma once

#include "client/widget/put.h"
#include "records/boards/BoardSpec.h"

namespace boards {

// Adds a picture around `middle`, which is also its pivot. `part` replaces the `#` in the picture's name.
Image& putCentred(Node& into, const Art&, Spot middle, Name part = {});
Clip& putCentred(Node& into, const Art& clip, Spot middle, double rate, Clock&, Name part = {});
Node& groupAt(Node& into, Spot);  // returns an empty node that turns and scales around this spot

Image& putChipEdge(Node& into, Spot middle, double across);  // a ring around something that is `across` wide

// Adds outlined digits, which get smaller if they don't fit the area.
void putDigits(Node& into, std::string_view digits, const Area&, int size, Colour = 0xffe45c);

// Adds a particle effect that ends after `seconds`; 0: it never ends.
void putSpray(Node& into, Name name, Spot at, double seconds = 0);

void playEffect(Name name, Fn ended = {});
void playLoop(Name name);
void playMusic(Name name);  // replaces the current music; plays without end

std::string oddsText(double odds);  // "x12", "x2.5"

}  // namespace boards
