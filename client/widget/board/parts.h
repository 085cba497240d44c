// Functions with which boards and shows put pictures and play sounds from the open game's pack.
#pragma once

#include "client/widget/put.h"
#include "records/boards/BoardSpec.h"

namespace boards {

// The picture's pivot is its middle. `part` takes the place of `#` in its name.
Image& putCentred(Node& into, const Art&, Spot middle, Name part = {});
Clip& putCentred(Node& into, const Art& clip, Spot middle, double rate, Clock&, Name part = {});
Node& groupAt(Node& into, Spot);  // to be turned and scaled around that spot

Image& putChipEdge(Node& into, Spot middle, double across);  // a ring around something that is `across` wide

// Outlined digits, smaller if they don't fit the area.
void putFigures(Node& into, std::string_view figures, const Area&, int size, Colour = 0xffe45c);

// A particle effect that lasts for `seconds`, on its own clock; 0: without end.
void putSpray(Node& into, Name name, Spot at, double seconds = 0);

void playEffect(Name name, Fn ended = {});
void playLoop(Name name);
void playMusic(Name name);  // replaces the current music; plays without end

std::string oddsText(double odds);  // "x12", "x2.5"

}  // namespace boards
