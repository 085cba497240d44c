// Makes the brand's theme from its record.
#pragma once

#include "engine/ui/Theme.h"
#include "records/skins/ThemeSkin.h"

#include <memory>

std::unique_ptr<Theme> makeTheme(const ThemeSkin&);
