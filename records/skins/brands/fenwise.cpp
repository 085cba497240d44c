#include "records/skins/tile.h"

BrandSkins fenwiseSkins() { return tile::corvelth; }
