// The packs that belong to no game.
#include "media/sound/instruments/Instruments.h"
#include "media/sound/kit/Master.h"
#include "media/sound/packs/SoundList.h"
#include "media/sound/recipes/Music.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"

namespace sound {

SoundList defaultSounds() {
    // The game slot_cadrivex takes the sounds of its lines and its click from this pack, not from its own.
    SoundList list;
    for (int line = 1; line <= 15; ++line)
        list.emplace_back("slot_cadrivex_lineSound_" + std::to_string(line),
                          [line] { return lineChosen(world("savannah"), line, 15); });
    list.insert(list.end(), {{"slot_cadrivex_click", click},
                             {"btn_click", click},
                             {"countDownS", [] { return effect(chime({880, .4, .8, 1}), -19, .6); }},
                             {"moneyLoop", [] { return countLoop(world("forest")); }},
                             {"jackpotSfx", jackpot},
                             {"fireworksound", fireworks},
                             {"bgmusicfx", celebration}});
    return list;
}

SoundList withCountdown(SoundList list) {
    for (int secondsLeft = 1; secondsLeft <= 9; ++secondsLeft) list.emplace_back("timer" + std::to_string(secondsLeft), [secondsLeft] { return secondCalled(secondsLeft); });
    list.emplace_back("nomorebets", noMoreBets);
    return list;
}

SoundList lobby() { return {{"lobby_music1", lobbyOne}, {"lobby_music2", lobbyTwo}, {"lobby_arrow", pageTurned}}; }

}  // namespace sound
