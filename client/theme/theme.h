// Makes the brand's theme from its record.
#pragma once

#include "client/parameters/skins/ThemeSkin.h"
#include "engine/ui/Theme.h"

#include <memory>

std::unique_ptr<Theme> makeTheme(const ThemeSkin&);
