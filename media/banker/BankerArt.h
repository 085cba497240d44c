// What the packs of the games against the banker hold. Each folder in games/ has a `tile`, a `look`, and adds the rest.
#pragma once

#include "media/paint/Texts.h"
#include "media/tables/TableArt.h"
#include "records/banker/BankerSpec.h"

namespace art {

Gallery bankerGallery(const banker::BankerSpec&);

std::string wordOf(banker::Do, std::string_view language);  // the word on the action's button
const Hue& hueOf(banker::Do);

extern const Texts wonWord, lostWord, pushWord;  // the result of a hand

}  // namespace art
