// What is heard on a table and around it, the same in every game.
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

// At a shared table.
Clip secondCalled(int left);  // 1 to 9; it rises as time runs out
Clip noMoreBets();

Clip wheelPushed();  // until the ball is thrown
Clip ballThrown();
Clip ballRolls();            // a loop
Clip ballHits(int variant);  // 0 to 2

// Announcements without a voice: bells count the tens, one tone of ten tells the last digit.
Clip numberCalled(int number);
Clip redCalled();
Clip blackCalled();
Clip oddCalled();
Clip evenCalled();

Clip chestOpens();  // its lid gives way after 1.7 s

}  // namespace sound
