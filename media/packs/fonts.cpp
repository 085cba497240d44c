/*
 * Maps the name of a font to a path below the system's font folder; a name that isn't listed gets
 * the last typeface, and callers check whether the file exists.
 */
#include "media/packs/fonts.h"

std::filesystem::path fontFile(std::string_view name) {
    const std::filesystem::path folder = "/usr/share/fonts/truetype";
    if (name == "chineseFont" || name == "vietnamFont") return folder / "open-sans/OpenSans-Bold.ttf";
    if (name == "thaiFont") return folder / "noto/NotoSansThai-Bold.ttf";
    if (name == "jp_digital2") return folder / "dseg/DSEG7Classic-Bold.ttf";
    if (name == "fourdfnt") return folder / "noto/NotoSansDisplay-SemiCondensedExtraBold.ttf";
    return folder / "noto/NotoSansDisplay-CondensedBold.ttf";  // the typeface of figures
}
