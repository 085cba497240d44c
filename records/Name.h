// What client, operator and pack builder call the same thing: a picture, a sound, a game, a button, a result.
#pragma once

#include <string_view>

using Name = std::string_view;
