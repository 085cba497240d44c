// One tick of a lobby while its list of games turns a page, drawn but not sent to the graphics driver.
#pragma once

#include "bench/tableTick.h"

double lobbyTickTime(const TimeOf&);
