#include "records/skins/tile.h"

BrandSkins morvathSkins() { return tile::morvath; }
