// What the games with nine fixed lines have alike. Their records begin with one of these two and add what is their own.
#pragma once

#include "records/slots/selector.h"

namespace slots {

// Their columns turn in place, and the server tells the symbols themselves.
SlotSpec nineOnClips(Name id);

// Their columns run, free games on strips of their own, and a win may be staked on a coin.
SlotSpec nineOnStrips(Name id);

// When it wins it stands still in its frame.
constexpr Symbol framed(Name code, Name picture) { return {.code = code, .picture = picture, .showing = flashes}; }

// Named by their codes. Scatter and wild move when they win; the others blink.
inline const std::vector<Symbol> twoClipsOfThirteen = {
    {"S1", "S1", "S1_", 12_fps, stays}, {"W1", "W1", "W1_", 12_fps, stays}, blinking("A", "A"), blinking("B", "B"),
    blinking("C", "C"), blinking("D", "D"), blinking("E", "E"), blinking("F", "F"), blinking("G", "G"),
    blinking("H", "H"), blinking("I", "I"), blinking("J", "J"), blinking("K", "K")};

// The bar of the first kind, after a scene.
std::vector<Element> withTallBar(std::vector<Element> scene, Name lines, Name bet, Name total);

// The figures of the second kind's bar, each in its place on its picture.
BarSpec barOfNine(Area lines, Area bet, Area total, Area win, int winSize);

}  // namespace slots
