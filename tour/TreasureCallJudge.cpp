/*
 * Follows, tick by tick, whether the shown game lets the player be called before, during and after
 * a round.
 */
#include "tour/TreasureCallJudge.h"

#include "client/global.h"
#include "client/Screen.h"
#include "engine/display/Stage.h"
#include "engine/ui/Navigator.h"
#include "engine/ui/PopUps.h"

#include <utility>

void TreasureCallJudge::tick() {
    const Navigator* screens = global.lobbyNav;
    // An open message also keeps the player from being called.
    if (!screens || progress == 3 || !PopUps::of(*screens->stage()).empty()) return;
    if (std::exchange(game, screens->shownId()) != screens->shownId()) progress = 0;
    const auto* shown = dynamic_cast<const Screen*>(screens->shownScreen());
    const bool keeps = shown && shown->keepsPlayer();
    kept = kept || keeps;
    // Steps 0 and 2 wait for a screen that doesn't keep the player, step 1 for one that does.
    if (keeps == (progress == 1)) ++progress;
}
