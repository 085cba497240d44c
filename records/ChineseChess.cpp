/*
 * Turns a piece's letter into a picture's key that ends in a capital: 'K' gives "red/K", 'k' gives
 * "black/K".
 */
#include "records/ChineseChess.h"

std::string chessPicture(char piece) { return std::string(piece < 'a' ? "red/" : "black/") + char(piece & ~0x20); }
