#include "records/skins/tile.h"

BrandSkins vavariduSkins() { return tile::corvelth; }
