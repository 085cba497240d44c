// Makes what a slot's record names, from the game's pack and in the record's sizes.
#pragma once

#include "client/widget/put.h"
#include "records/Assets.h"

constexpr Area playArea{0, 70, 960, 570};  // below the header

Image& putArt(Node& into, const Art&, Spot at);
Node& putAround(Node& into, const Art&, Point middle);      // it scales around its middle, and takes no touch
Clip& putAround(Node& into, const ClipArt&, Point middle);  // running
PictureButton& putButton(Node& into, const Art&, Spot at, const Art& second = {});
// A button that starts free games or closes a result. The player waits for it, and it costs nothing.
PictureButton& putContinue(Node& into, const Art&, Spot at);
Quad& putVeil(Node& into);   // dims what has the size of the play area
void putGlory(Node& into);   // light behind what is won
void putGuests(Node& into);  // figures that stand before that light and celebrate

void popIn(Node&, double seconds);  // from twice its size, around its pivot
