// The pictures of a promotion's own pack.
#pragma once

#include "media/paint/Gallery.h"
#include "records/skins/promotions.h"

namespace art {

Gallery bonusGallery(const BonusSkin&);

void addGoldDigits(Gallery&, const DigitArt&);

}  // namespace art
