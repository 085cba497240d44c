// Mahjong tiles: ivory on jade, each with an index for those who can't read its sign.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Gallery.h"
#include "rules/mahjong/Tile.h"

namespace art {

// Upright around the middle, and `width` wide with the shadow that they throw.
void mahjongTile(cairo_t* c, Point middle, double width, rules::mahjong::Tile, double turn = 0);
void mahjongBack(cairo_t* c, Point middle, double width, double turn = 0);

void addMahjong(Gallery& gallery);  // all faces and their back

}  // namespace art
