// Measures a tick of a lobby. This includes drawing, but not the graphics driver.
#pragma once

#include "bench/tableTick.h"
#include "tour/World.h"

#include <string_view>

double lobbyTickTime(const MeasureTick&, std::string_view brand);  // while its list of games turns a page
double pollTickTime(double (*nowInMicroseconds)(),
                    std::string_view brand);  // when the operator's reply to a poll arrives

// Turns a page fifteen times, a second apart. Measures what a tick takes while the page slides, with its drawing, and
// returns the median of the fifteen times.
double pageChangeTime(World&, const MeasureTick&, const std::function<void(int round)>& turn);
