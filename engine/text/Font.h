// One registry of fonts by name, without regard to case. A name stands for a bitmap font of a loaded pack or an outline
// font; callers never know which. What a font lacks comes from one shared fallback that covers every script in use.
#pragma once

#include "engine/draw/Texture.h"

#include <filesystem>
#include <map>
#include <string>
#include <string_view>
#include <vector>

struct BitmapGlyph {
    Texture picture;
    double offsetX = 0, offsetY = 0, advance = 0;  // in units at the font's own size; from the top of the line
};

struct BitmapFont {
    double size = 0, lineHeight = 0, baseline = 0;
    std::map<char32_t, BitmapGlyph> glyphs;
};

namespace fonts {
// Of fonts with the same name the newest is used. `remove` takes back all that an owner added.
void add(std::string_view name, BitmapFont, const void* owner = nullptr);
bool add(std::string_view name, const std::filesystem::path& outlineFont, const void* owner = nullptr);
bool addBytes(std::string_view name, std::string_view outlineFont, const void* owner = nullptr);  // false: unreadable
void remove(const void* owner);  // texts that use them keep them
bool has(std::string_view name);

// What letters that a font lacks are taken from, in this order: names of the registry or font files. What is missing
// is passed over. At first the fonts of a desktop system.
void fallback(std::vector<std::string> namesOrFiles);
}  // namespace fonts
