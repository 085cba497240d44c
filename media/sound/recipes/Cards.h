// What is heard on a card table. The calls are played by the instruments of the table's world.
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

// Without a voice: the left side's call rises, the right side's falls, and a tie stays on one tone.
enum class Called { left, right, tie };
Clip winnerCalled(const World&, Called);

}  // namespace sound
