// Pictures and sounds of the open game's pack, as boards and shows use them.
#pragma once

#include "client/widget/put.h"
#include "records/boards/BoardSpec.h"

namespace boards {

// The picture's pivot is its middle. `part` takes the place of `#` in its name.
Image& putCentred(Node& into, const Art&, Spot middle, Name part = {});
Clip& putCentred(Node& into, const Art& clip, Spot middle, double rate, Clock&, Name part = {});
Node& groupAt(Node& into, Spot);  // to be turned and scaled around that spot

Image& putChipEdge(Node& into, Spot middle, double across);  // a ring around something that is `across` wide

// Outlined figures, shrunk where they don't fit the area.
void putFigures(Node& into, std::string_view figures, const Area&, int size, Colour = 0xffe45c);

// Sprays by its own clock for `seconds`; 0: without end.
void putSpray(Node& into, Name name, Spot at, double seconds = 0);

void playEffect(Name name, Fn ended = {});
void playLoop(Name name);
void playMusic(Name name);  // instead of what plays, without end

std::string oddsText(double odds);  // "x12", "x2.5"

}  // namespace boards
