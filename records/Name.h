// The name of a picture, sound, game, button or result. Client, operator and pack builder all use it.
#pragma once

#include <string_view>

using Name = std::string_view;
