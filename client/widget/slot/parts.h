// Functions that add the pictures, clips and buttons that a slot's record names. They come from the game's pack, in the
// sizes of the record.
#pragma once

#include "client/widget/put.h"
#include "records/Assets.h"

constexpr Area playArea{0, 70, 960, 570};  // below the header

Image& putArt(Node& into, const Art&, Spot at);
Node& putCentred(Node& into, const Art&, Point middle);      // the node scales around its middle, and takes no touch
Clip& putCentred(Node& into, const ClipArt&, Point middle);  // the same for a clip, which runs
PictureButton& putButton(Node& into, const Art&, Spot at, const Art& second = {});
Quad& putVeil(Node& into);     // adds a dark layer as large as the play area
void putGlory(Node& into);     // adds light and coins behind a won amount
void putCheerers(Node& into);  // adds figures that stand in front of that light and celebrate

void popIn(Node&, double seconds);  // lets the node appear: it shrinks from twice its size, around its pivot
