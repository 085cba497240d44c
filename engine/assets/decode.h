// Turns the bytes of a file into what it holds. The first bytes tell what a file is, not its name. From any thread.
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
// std::monostate: the file is damaged or hostile, and the log says so. std::string: bytes of no known kind, as they
// are.
using Content = std::variant<std::monostate, Pixels, Sound, nlohmann::json, XmlFile, FontFile, std::string>;

Content decode(std::string file, std::string_view name);

bool isData(std::string_view file);   // JSON or XML
bool tooDeep(std::string_view json);  // copying what is nested ever deeper would run out of stack

// What a WebP, PNG or JPEG says of itself before anything is decoded.
struct Claim {
    Size size;
    std::vector<Rect> pieces;  // parts that the file holds; the rest of a WebP may be transparent

    std::int64_t pixels() const { return std::int64_t(size.width) * std::int64_t(size.height); }
};
Claim claimOf(std::string_view file);  // what is no picture, or is refused, claims no pixels

// Empty: no picture, or damaged or larger than the limits, and the log says so.
Pixels decodePicture(std::string_view file, std::string_view name);
bool decodePiece(std::string_view file, std::string_view name, std::size_t piece, Pixels& onto, int x, int y);
