#include "records/skins/tile.h"

BrandSkins tolvane_my_kioskSkins() { return tile::tolvane; }
