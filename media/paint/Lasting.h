// What several pictures of a pack share is drawn once: the scenery behind all pages of a guide, or behind a whole clip.
#pragma once

#include "media/paint/Layer.h"

#include <string_view>

namespace art {

// Keeps the pixels for whoever wants the drawing next in the same place and size, until some others have been kept.
Drawing lasting(std::function<void(Layer&)> drawing);

// Keeps a drawing with words for each language, until some others have been kept.
std::function<void(cairo_t* c, std::string_view language)> lasting(std::function<void(Layer&, std::string_view language)> drawing);

}  // namespace art
