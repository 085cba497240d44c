// What is heard on a table and around it, in every game alike.
#pragma once

#include "media/sound/kit/Clip.h"

namespace sound {

Clip click();
Clip pageTurned();

Clip chipPlaced(int variant);  // 0 to 2
Clip chipsMoved();
Clip placeYourBets();
Clip tableWon();
Clip playerWins();

// These are heard at shared tables only.
Clip secondCalled(int left);  // `left` is 1 to 9; it rises as time runs out
Clip noMoreBets();

Clip wheelPushed();  // lasts until the ball is thrown
Clip ballThrown();
Clip ballRolls();            // a loop
Clip ballHits(int variant);  // 0 to 2

// Calls a number without a voice: bells count its tens, and one of ten tones tells the last digit.
Clip numberCalled(int number);
Clip redCalled();
Clip blackCalled();
Clip oddCalled();
Clip evenCalled();

Clip chestOpens();  // the lid gives way after 1.7 s

}  // namespace sound
