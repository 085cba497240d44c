// Makes the brand's theme from its `ThemeSkin`.
#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Theme.h"
#include "records/skins/ThemeSkin.h"

#include <memory>

std::unique_ptr<Theme> makeTheme(const ThemeSkin&);

TextStyle::Edge letterEdge(double size);  // the dark line around a button's white words

// Gives the button a large label. In Vietnamese, whose words are long, a larger `vietFontSize` makes the label smaller.
// To be called once the button has its style name.
void buttonFontSizeUpdate(Button&, Colour, int vietFontSize = 1);
