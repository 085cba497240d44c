// Models of the games with nine fixed lines. A game's record copies one of the two models and changes it.
#pragma once

#include "records/slots/selector.h"

namespace slots {

// A game whose columns show a clip instead of their symbols while they turn, and whose server sends the symbols' codes.
SlotSpec nineOnClips(Name id);

// A game whose columns show their symbols running past. Free games have their own strips. A win can be staked again on
// the toss of a coin.
SlotSpec nineOnStrips(Name id);

// A symbol without a clip, which stands still in its frame when it wins.
constexpr Symbol framed(Name code, Name picture) { return {.code = code, .picture = picture, .showing = flashes}; }

// Thirteen symbols. The names of their pictures are their codes. Scatter and wild have clips; the others blink.
inline const std::vector<Symbol> twoClipsOfThirteen = {
    {"S1", "S1", "S1_", 12_fps, stays}, {"W1", "W1", "W1_", 12_fps, stays}, blinking("A", "A"), blinking("B", "B"),
    blinking("C", "C"), blinking("D", "D"), blinking("E", "E"), blinking("F", "F"), blinking("G", "G"),
    blinking("H", "H"), blinking("I", "I"), blinking("J", "J"), blinking("K", "K")};

// Adds the bar of games made by `nineOnClips` to a scene.
std::vector<Element> withTallBar(std::vector<Element> scene, Name lines, Name bet, Name total);

// The places of the bar's numbers in games made by `nineOnStrips`, counted from the corners of their pictures.
BarSpec barOfNine(Area lines, Area bet, Area total, Area win, int winSize);

}  // namespace slots
