#include "records/skins/BrandSkins.h"

BrandSkins pellorySkins();

BrandSkins pellory_mySkins() { return pellorySkins(); }
