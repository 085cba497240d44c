// Drawings that are kept after they have been drawn once, since several pictures of a pack share them: the scenery
// behind all pages of a guide, or behind a whole clip.
#pragma once

#include "media/paint/Layer.h"

#include <string_view>

namespace art {

// Keeps the pixels for the next picture with this drawing in the same place and size. Only the drawings used last are
// kept.
Drawing cachedDrawing(std::function<void(Layer&)> drawing);

// The same for a drawing with words. The pixels are kept for each language.
std::function<void(cairo_t* c, std::string_view language)> cachedDrawing(std::function<void(Layer&, std::string_view language)> drawing);

}  // namespace art
