// What several pictures of a pack share is drawn once: the scenery behind all pages of a guide, or behind a whole clip.
#pragma once

#include "media/paint/Layer.h"

#include <string_view>

namespace art {

using Worded = std::function<void(cairo_t* c, std::string_view language)>;

// Keeps the pixels for whoever wants it next in the same place, size and language, until some others have been kept.
Worded lasting(Worded drawing);

}  // namespace art
