/*
 * Tries a spin once a second for a minute, then sorts the collected frame times and returns the
 * last one less the middle one.
 */
#include "bench/slotFrames.h"

#include "bench/Player.h"
#include "client/widget/slot/ControlBar.h"
#include "client/widget/slot/GuidePager.h"

#include <algorithm>

double slowestFrameExcess(std::string_view slot) {
    drawPacksFor(slot);
    Player player;
    // Forgets the frames from before the slot, so that the measurement starts with its loading.
    player.times.clear();
    player.enter(slot);
    player.world.find<GuidePager>()->visible(false);
    for (int second = 0; second < 60; ++second) {
        auto* bar = player.world.find<ControlBar>();
        if (bar) player.world.stage.tap(bar->button(slots::Role::spin));
        player.drawFor(1);
    }
    std::ranges::sort(player.times);
    return player.times.back() - player.times[player.times.size() / 2];
}
