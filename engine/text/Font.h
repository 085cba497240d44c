// A registry of fonts by name; upper and lower case don't matter. A font is a bitmap font of a loaded pack or an
// outline font, and is used in the same way. Letters that a font lacks are taken from the fallback fonts, which cover
// every writing system in use.
#pragma once

#include "engine/draw/Texture.h"

#include <filesystem>
#include <map>
#include <string>
#include <string_view>
#include <vector>

struct BitmapGlyph {
    Texture picture;
    // In units, at the font's own size; `offsetY` is from the top of the line.
    double offsetX = 0, offsetY = 0, advance = 0;
};

struct BitmapFont {
    double size = 0, lineHeight = 0, baseline = 0;
    std::map<char32_t, BitmapGlyph> glyphs;
};

namespace fonts {
// If several fonts have the same name, the newest is used. `remove` removes all fonts that an owner has added.
void add(std::string_view name, BitmapFont, const void* owner = nullptr);
// These two return false if the font is unreadable.
bool add(std::string_view name, const std::filesystem::path& outlineFont, const void* owner = nullptr);
bool addBytes(std::string_view name, std::string_view outlineFont, const void* owner = nullptr);
void remove(const void* owner);  // texts that use these fonts keep them
bool has(std::string_view name);
}  // namespace fonts
