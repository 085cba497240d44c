// What the games with nine fixed lines have alike. Their records begin with one of these two and add what is their own.
#pragma once

#include "records/slots/selector.h"

namespace slots {

// A game whose columns turn in place, and whose server tells the symbols themselves.
SlotSpec nineOnClips(Name id);

// A game whose columns run, in free games over strips of their own. A win may be staked on a coin.
SlotSpec nineOnStrips(Name id);

// A symbol that stands still in its frame when it wins.
constexpr Symbol framed(Name code, Name picture) { return {.code = code, .picture = picture, .showing = flashes}; }

// Symbols with pictures named by their codes. Scatter and wild move when they win; the others blink.
inline const std::vector<Symbol> twoClipsOfThirteen = {
    {"S1", "S1", "S1_", 12_fps, stays}, {"W1", "W1", "W1_", 12_fps, stays}, blinking("A", "A"), blinking("B", "B"),
    blinking("C", "C"), blinking("D", "D"), blinking("E", "E"), blinking("F", "F"), blinking("G", "G"),
    blinking("H", "H"), blinking("I", "I"), blinking("J", "J"), blinking("K", "K")};

// A scene, and after it the bar of the games made by `nineOnClips`.
std::vector<Element> withTallBar(std::vector<Element> scene, Name lines, Name bet, Name total);

// The bar's figures in games made by `nineOnStrips`, each in its place on its picture.
BarSpec barOfNine(Area lines, Area bet, Area total, Area win, int winSize);

}  // namespace slots
