// The sounds of buttons, chips and calls at tables, and of the roulette wheel.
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

// The countdown at shared tables
Clip secondCalled(int secondsLeft);  // `secondsLeft` is 1 to 9; the tone rises as time runs out
Clip noMoreBets();

Clip wheelPushed();  // lasts until the ball is thrown
Clip ballThrown();
Clip ballRolls();            // a loop
Clip ballHits(int variant);  // 0 to 2

// Announces a number without a voice: bells count its tens, and one of ten tones stands for the last digit.
Clip numberCalled(int number);
Clip redCalled();
Clip blackCalled();
Clip oddCalled();
Clip evenCalled();

Clip chestOpens();  // the lid gives way after 1.7 s

}  // namespace sound
