// The sounds of card tables. The instruments of the table's world play the calls.
#pragma once

#include "media/sound/kit/Clip.h"
#include "media/sound/recipes/World.h"

namespace sound {

Clip cardSlides();
Clip cardFlips();
Clip stackPushed();  // a few chips, briefly
Clip applause();

Clip betsCalled(const World&);
Clip youWin(const World&);

// Announcements without a voice: if the left side wins, the tones rise; if the right side wins, they fall; a tie
// repeats one tone.
enum class Winner { left, right, tie };
Clip winnerCalled(const World&, Winner);

}  // namespace sound
