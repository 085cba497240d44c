#include "records/skins/rooms.h"

BrandSkins vendrowSkins() { return rooms::sister(); }
