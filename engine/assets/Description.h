// Reads XML files that describe a picture: where it holds the entries of an atlas, or the letters of a bitmap font.
#pragma once

#include "engine/draw/Texture.h"
#include "engine/text/Font.h"

#include <map>
#include <pugixml.hpp>
#include <string>

// What a file describes. `other`: no picture, so the file is plain data. `unknown`: a kind of font that isn't
// supported.
enum class Subject { other, atlas, font, unknown };

Subject subjectOf(pugi::xml_node root);
std::string pictureOf(pugi::xml_node root);  // the name of the picture that the file describes

std::map<std::string, Texture> readAtlas(pugi::xml_node root, const Texture& picture);
BitmapFont readFont(pugi::xml_node root, const Texture& picture);
