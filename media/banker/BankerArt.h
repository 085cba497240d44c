// What the packs of the games against the banker hold. Each folder in games/ has a `tile`, a `look`, and adds the rest.
#pragma once

#include "media/paint/Texts.h"
#include "media/tables/TableArt.h"
#include "records/banker/BankerSpec.h"

namespace art {

Gallery bankerGallery(const banker::BankerSpec&);

std::string wordOf(banker::Do, std::string_view language);  // what stands on its button
const Hue& hueOf(banker::Do);

extern const Texts wonWord, lostWord, pushWord;  // what a hand comes to

}  // namespace art
