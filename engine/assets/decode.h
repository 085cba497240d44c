// Decodes files. The kind of a file is recognised by its first bytes, not by its name. Every function may be called
// from any thread.
#pragma once

#include "engine/draw/Pixels.h"
#include "engine/draw/Texture.h"
#include "engine/sound/Sound.h"

#include <cstdint>
#include <memory>
#include <nlohmann/json.hpp>
#include <pugixml.hpp>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

using XmlFile = std::unique_ptr<pugi::xml_document>;
struct FontFile {
    std::string bytes;
};
// std::monostate: the file is damaged or hostile, and the log says so. std::string: the bytes of a file of an unknown
// kind.
using Content = std::variant<std::monostate, Pixels, Sound, nlohmann::json, XmlFile, FontFile, std::string>;

Content decode(std::string file, std::string_view name);

bool isData(std::string_view file);   // JSON or XML
bool tooDeep(std::string_view json);  // nested so deeply that copying it could overflow the stack

// The size that the header of a WebP, PNG or JPEG file claims. Nothing is decoded for it.
struct PictureHeader {
    Size size;
    std::vector<Rect> pieces;  // the parts that the file holds; a WebP file may leave out transparent ones

    std::int64_t pixels() const { return std::int64_t(size.width) * std::int64_t(size.height); }
};
PictureHeader headerOf(std::string_view file);  // no pixels if the file is no picture, or is refused

// Returns an empty picture if the file is no picture, is damaged or exceeds the limits; the log says so.
Pixels decodePicture(std::string_view file, std::string_view name);
bool decodePiece(std::string_view file, std::string_view name, std::size_t piece, Pixels& onto, int x, int y);
