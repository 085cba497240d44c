// Won lines one after another, with what each has won added up in the win field; and then all of them, blinking.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/cells.h"

// All of it ends with the next result on the reels, at the latest.

void tallyLines(const Playfield&, const slots::TallySpec&, Done);  // counts the lines of the shown result

// Shows each win for `seconds`: its picture, its boxes and its sound. `also` shows what else belongs to it.
void showEach(const Playfield&, const std::vector<slots::Win>&, double seconds,
              std::function<void(const slots::Win&)> also, Done);

// The boxes of won lines blink without end; with 0 seconds they stay lit. Other boxes keep the look that they have
// beside the last line.
void blinkLines(const Playfield&, const std::vector<slots::Win>&, double seconds);
