#include "records/skins/tile.h"

BrandSkins zevevazaSkins() { return tile::corvelth; }
