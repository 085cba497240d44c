// Descriptions of what a picture holds: the entries of an atlas or the letters of a bitmap font, in its pixels.
#pragma once

#include "engine/draw/Texture.h"
#include "engine/text/Font.h"

#include <map>
#include <pugixml.hpp>
#include <string>

enum class Describes { other, atlas, font, unknown };

Describes whatDescribes(pugi::xml_node root);
std::string pictureOf(pugi::xml_node root);  // the name of the picture that it is about

std::map<std::string, Texture> readAtlas(pugi::xml_node root, const Texture& picture);
BitmapFont readFont(pugi::xml_node root, const Texture& picture);
