// Functions that show the won lines one after another while the win field adds up their amounts, and then all of them,
// blinking. Everything that they show ends at the latest with the next result on the reels.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/cells.h"

void tallyLines(const Playfield&, const slots::TallySpec&, Done);  // adds up the lines of the shown result

// Shows each win for `seconds` and plays its sound. `also` is called to show more about that win.
void showEach(const Playfield&, const std::vector<slots::Win>&, double seconds,
              std::function<void(const slots::Win&)> also, Done);

// Lets the boxes of the won lines blink without end, changing every `seconds`; with 0 seconds they stay lit. The other
// boxes don't change.
void blinkLines(const Playfield&, const std::vector<slots::Win>&, double seconds);
