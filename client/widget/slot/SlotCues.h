// Plays a slot's sounds. For each event the slot's record names the sounds to stop and to start.
#pragma once

#include "client/manager/SoundManager.h"
#include "client/widget/slot/Round.h"
#include "records/slots/SlotSpec.h"

#include <functional>

class SlotCues {
public:
    explicit SlotCues(const slots::SlotSpec& spec) : spec(spec) {}

    void cue(slots::Event, int number = 0) const;

    // Whether the conditions of a sound are met by the shown result. Symbols in covered columns don't count. `also` is
    // a win that the result doesn't list.
    bool fits(const slots::WinSound&, const Round&, const std::function<bool(int column)>& covered,
              const slots::Win* also = nullptr) const;

private:
    const slots::SlotSpec& spec;
};

// Plays a sound from the game's pack; an empty name plays nothing.
void playEffect(std::string_view name, int times = 1, SoundVariation = {});
void addMusic(std::string_view name);  // plays music from the game's pack without end, beside the current music
void playWinSound(const slots::WinSound&, double bets = 1);  // `bets`: how many times the bet the win is worth
