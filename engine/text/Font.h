// One registry of fonts by name, without regard to case. A name stands for a bitmap font of a loaded pack or an outline
// font; callers never know which. What a font lacks comes from one shared fallback that covers every script in use.
#pragma once

#include "engine/draw/Texture.h"

#include <filesystem>
#include <map>
#include <string>
#include <string_view>

struct BitmapGlyph {
    Texture picture;
    double offsetX = 0, offsetY = 0, advance = 0;  // in units at the font's own size
};

struct BitmapFont {
    double size = 0, lineHeight = 0, baseline = 0;
    std::map<char32_t, BitmapGlyph> glyphs;
};

namespace fonts {
void add(std::string_view name, BitmapFont);                                // the newest of a name holds
bool add(std::string_view name, const std::filesystem::path& outlineFont);  // false: unreadable
void remove(std::string_view name);                                         // texts that use it keep it
bool has(std::string_view name);
}  // namespace fonts
