#include "records/skins/tile.h"

BrandSkins dravikSkins() { return tile::morvath; }
