// The machine of games in which three scatters win free games. In a free game, two or more scatters also win one
// further game for each of them.
#pragma once

#include "operator/slots/SlotMachine.h"

namespace standin {
class ExtraGameMachine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

private:
    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        SlotMachine::addFeatures(spin, bet, random, wanted);
        if (const int scatters = count(spin, slots::scatter); spin.game > 0 && scatters >= 2)
            spin.freeGames += scatters;
    }
};
}  // namespace standin
