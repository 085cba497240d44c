/*
 * Turns the XML that describes an atlas or a bitmap font into textures and glyphs cut from a
 * picture that is already loaded. The root element decides the kind, and pictureOf() names the
 * picture that has to be found before readAtlas() or readFont() can run. Both cut through
 * partOf(), which converts pixels to units by the scale of the picture.
 */
#include "engine/assets/Description.h"

#include "engine/log.h"

#include <cmath>
#include <filesystem>
#include <string_view>

namespace {

// The part of the picture that the element describes. If the part reaches outside the picture, that is logged, and the
// result is empty.
Texture partOf(const Texture& picture, pugi::xml_node element, const std::string& name) {
    const double scale = picture.scale();
    const auto units = [&](const char* attribute) { return element.attribute(attribute).as_double() / scale; };
    const Rect part{units("x"), units("y"), units("width"), units("height")};
    const Size whole = picture.size();
    // A coordinate that is NaN fails these comparisons and so counts as outside. The tolerance
    // absorbs rounding from the division by the scale.
    const bool inside = part.x >= 0 && part.y >= 0 && part.width >= 0 && part.height >= 0 &&
                        part.right() <= whole.width + 1e-6 && part.bottom() <= whole.height + 1e-6;
    // An empty part isn't logged, since a letter such as a space may have no pixels.
    if (inside) return part.empty() ? Texture{} : picture.part(part);
    logLine(name + " lies outside its picture");
    return {};
}

}  // namespace

Subject subjectOf(pugi::xml_node root) {
    const std::string_view name = root.name();
    return name == "TextureAtlas" ? Subject::atlas
           : name == "font"       ? Subject::font
           : name == "fontHTML"   ? Subject::unknown
                                  : Subject::other;
}

std::string pictureOf(pugi::xml_node root) {
    const auto file = subjectOf(root) == Subject::atlas ? root.attribute("imagePath")
                                                        : root.child("pages").child("page").attribute("file");
    // Missing elements lead to an empty name instead of a crash, because pugixml passes empty
    // nodes along.
    return std::filesystem::path(file.value()).stem().string();
}

std::map<std::string, Texture> readAtlas(pugi::xml_node root, const Texture& picture) {
    std::map<std::string, Texture> entries;
    for (const pugi::xml_node entry : root.children("SubTexture")) {
        const std::string name = entry.attribute("name").value();
        // If a name occurs twice, the later entry that has a picture wins.
        if (Texture part = partOf(picture, entry, name)) entries[name] = std::move(part);
    }
    return entries;
}

BitmapFont readFont(pugi::xml_node root, const Texture& picture) {
    const double scale = picture.scale();
    const auto units = [&](pugi::xml_node element, const char* attribute) {
        const double value = element.attribute(attribute).as_double() / scale;
        return std::isfinite(value) ? value : 0;
    };
    const pugi::xml_node common = root.child("common");
    BitmapFont font{
        std::abs(units(root.child("info"), "size")), units(common, "lineHeight"), units(common, "base"), {}};
    for (const pugi::xml_node letter : root.child("chars").children("char")) {
        const auto code = static_cast<char32_t>(letter.attribute("id").as_uint());
        // Unlike an atlas entry, a letter without a picture is kept, so that its advance still
        // counts.
        font.glyphs[code] = {partOf(picture, letter, "A letter of " + pictureOf(root)), units(letter, "xoffset"),
                             units(letter, "yoffset"), units(letter, "xadvance")};
    }
    return font;
}
