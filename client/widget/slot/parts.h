// Adds the pictures, clips and buttons that a slot's record names, from the game's pack and in the record's sizes.
#pragma once

#include "client/widget/put.h"
#include "records/Assets.h"

constexpr Area playArea{0, 70, 960, 570};  // below the header

Image& putArt(Node& into, const Art&, Spot at);
Node& putAround(Node& into, const Art&, Point middle);      // the node scales around its middle, and takes no touch
Clip& putAround(Node& into, const ClipArt&, Point middle);  // the clip runs
PictureButton& putButton(Node& into, const Art&, Spot at, const Art& second = {});
// A button that starts free games or closes a result. The player waits for it, and it costs nothing.
PictureButton& putContinue(Node& into, const Art&, Spot at);
Quad& putVeil(Node& into);   // darkens an area of the play area's size
void putGlory(Node& into);   // adds light behind a won amount
void putGuests(Node& into);  // adds figures that stand in front of that light and celebrate

void popIn(Node&, double seconds);  // the node shrinks from twice its size, around its pivot
