// Plays a slot's sounds: for each event, stops and starts those that the record names.
#pragma once

#include "client/manager/SoundManager.h"
#include "client/widget/slot/Round.h"
#include "records/slots/SlotSpec.h"

#include <functional>

class SlotCues {
public:
    explicit SlotCues(const slots::SlotSpec& spec) : spec(spec) {}

    void cue(slots::Event, int number = 0) const;

    // Whether a sound fits the shown result. Symbols in covered columns don't count. `also` is a win that the result
    // doesn't list.
    bool fits(const slots::WinSound&, const Round&, const std::function<bool(int column)>& covered,
              const slots::Win* also = nullptr) const;

private:
    const slots::SlotSpec& spec;
};

void playEffect(std::string_view name, int times = 1, Take = {});  // of the game's pack; no name: no sound
void addMusic(std::string_view name);  // plays a sound of the game's pack without end, beside the current music
void playWinSound(const slots::WinSound&, double bets = 1);  // `bets`: how many bets the win is worth
