// Measures a tick of a table with many chips. This includes drawing, but not the graphics driver.
#pragma once

#include <functional>
#include <string_view>

// Calls a tick 20 times, and returns how many microseconds one call takes.
using MeasureTick = std::function<double(const std::function<void()>&)>;

double tableTickTime(const MeasureTick&);  // a roulette with 60 stacks, while the ball runs
// Sic bo with a stack on every area, while lost chips leave and won chips arrive.
double diceTickTime(const MeasureTick&);
double shoeCutTickTime(const MeasureTick&);  // baccarat, in the worst third of a second while 250 cards are cut

// The slowest of the shared tables, in the worst third of a second while heaps of chips are paid.
double sharedTickTime(const MeasureTick&);

// A tick in the worst third of a second while three boxes are settled. The discards of six rounds lie on the table.
double bankerTickTime(std::string_view game, const MeasureTick&);

// A tick in the worst third of a second from the draw of seven cards until their bonus is counted.
double pokerTickTime(const MeasureTick&);
