// A silk ribbon between metal hems, for what is celebrated: its ends are folded back and hang a little lower.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// Its ends reach beyond the band by 0.62 of its height, and below it by 0.2.
void ribbon(Figure& figure, const Area& band, const Hue& silk, const Tones& metal = metal::gold);

}  // namespace art
