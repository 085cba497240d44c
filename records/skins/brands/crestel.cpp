#include "records/skins/rooms.h"

BrandSkins crestelSkins() { return rooms::sister(); }
