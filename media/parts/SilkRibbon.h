// Draws a silk ribbon with metal edges, for the words above a win. Its ends are folded back and hang a little lower.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// The ribbon's ends reach beyond `band` by 0.62 of its height, and below it by 0.2.
void silkRibbon(Figure& figure, const Area& band, const Hue& silk, const Tones& metal = metal::gold);

}  // namespace art
