// Buttons, each in three looks: up, pressed, disabled.
#pragma once

#include "media/lobby/Brand.h"
#include "media/lobby/Glyphs.h"

namespace lobby {

using namespace art;

Layer textButton(const std::string& text, const Hue& hue, St state, Size size = {300, 55});   // no text: the bare skin
Layer wideButton(Glyph sign, const Hue& hue, St state, Size size = {200, 60});
Layer roundButton(Glyph sign, const Hue& hue, St state, Size size = {52, 52});
Layer pageArrow(const Brand& brand, St state, Size size = {64, 92});                          // points right

}  // namespace lobby
