// Turns the bytes of a file into what it holds. What it is, its first bytes tell, not its name. From any thread.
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

using XmlFile = std::unique_ptr<pugi::xml_document>;
struct FontFile {
    std::string bytes;
};
// Nothing: damaged or hostile, and the log says so. Other bytes stay as they are.
using Content = std::variant<std::monostate, Pixels, Sound, nlohmann::json, XmlFile, FontFile, std::string>;

Content decode(std::string file, std::string_view name);

bool isData(std::string_view file);   // JSON or XML
bool tooDeep(std::string_view json);  // copying what is nested ever deeper would run out of stack

// WebP, PNG or JPEG; empty: none of them, or damaged or larger than the limits, and the log says so.
Pixels decodePicture(std::string_view file, std::string_view name);
bool decodePicture(std::string_view file, std::string_view name, Pixels& onto, int x, int y);  // where it has room
Texture readPicture(std::string_view file, std::string_view name);                             // on a page of its own

// What a picture's file says of itself before anything is decoded.
struct Claim {
    std::int64_t width = 0, height = 0;  // of what it holds
    Rect whole{0, 0, double(width),
               double(height)};  // with the clear borders that a WebP may leave out, seen from there
};
Claim claimOf(std::string_view file);
std::int64_t pixelsOf(std::string_view file);  // that decoding it would take; 0: no picture, or refused
