// The name of a picture, a sound, a game, a button or a result. Client, operator and pack builder use the same names.
#pragma once

#include <string_view>

using Name = std::string_view;
