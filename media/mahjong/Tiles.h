// Pictures of mahjong tiles: ivory on jade. Tiles with a Chinese sign also have a letter, and bonus tiles a digit.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Gallery.h"
#include "rules/mahjong/Tile.h"

namespace art {

// Draws an upright tile around `middle`. `width` includes the shadow.
void mahjongTile(cairo_t* c, Point middle, double width, rules::mahjong::Tile, double turn = 0);
void mahjongBack(cairo_t* c, Point middle, double width, double turn = 0);

void addMahjong(Gallery& gallery);  // adds the pictures of all faces and of the back

}  // namespace art
