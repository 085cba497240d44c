// One tick of a lobby while its list of games turns a page, drawn but not sent to the graphics driver.
#pragma once

#include "bench/tableTick.h"

#include <string_view>

double lobbyTickTime(const TimeOf&, std::string_view brand);
