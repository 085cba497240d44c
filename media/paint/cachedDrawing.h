// Drawings whose pixels are kept after they have been drawn once. Several pictures of a pack may share such a drawing:
// the scenery behind all pages of the rules, or behind a whole clip.
#pragma once

#include "media/paint/Layer.h"

#include <string_view>

namespace art {

// Draws `drawing` once and keeps its pixels for the next picture that needs it in the same place and size. Only the
// drawings that were used last are kept.
Drawing cachedDrawing(std::function<void(Layer&)> drawing);

// Does the same for a drawing with words, and keeps its pixels for each language.
std::function<void(cairo_t* c, std::string_view language)> cachedDrawing(std::function<void(Layer&, std::string_view language)> drawing);

}  // namespace art
