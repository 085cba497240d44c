// Shows the won lines one after another while the win field adds up their amounts, and then all of them, blinking.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/cells.h"

// All that these functions show ends with the next result on the reels, at the latest.

void tallyLines(const Playfield&, const slots::TallySpec&, Done);  // counts the lines of the shown result

// Shows each win for `seconds` and plays its sound. `also` shows what belongs to that win.
void showEach(const Playfield&, const std::vector<slots::Win>&, double seconds,
              std::function<void(const slots::Win&)> also, Done);

// The boxes of the won lines blink without end, changing every `seconds`; with 0 seconds they stay lit. The other boxes
// don't change.
void blinkLines(const Playfield&, const std::vector<slots::Win>&, double seconds);
