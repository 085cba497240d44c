/*
 * Picks the font for a language; a Vietnamese fallback goes through `history.at`, so that
 * typeface's spacing scales `track`, not this one's.
 */
#include "media/paint/Typeface.h"

namespace art {

Font Typeface::at(double size, double track, std::string_view language) const {
    if (language == "zh-cn") return {"Noto Serif CJK SC Bold", size, track};
    if (language == "th") return {"Noto Serif Thai Black", size, track};
    if (language == "vi" && !vietnamese) return typeface::history.at(size, track);
    return {name, size, track * spacing};
}

}  // namespace art
