#include "records/skins/tabbed.h"

BrandSkins palliskSkins() { return selkirtSkins(); }
