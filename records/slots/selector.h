// A model for slots in which the player selects up to twenty lines. Reels slow down softly, won pictures blink, the win
// field collects the wins of free games, and there is no double-up. A game's record copies this model and changes it:
//
//     extern const SlotSpec slot_xScreen = copyWith(selectorSlot("slot_x"), [](SlotSpec& game) { game.symbols = …; });
//
// The record must set the symbols, the scene, the meters and the bar.
#pragma once

#include "records/slots/usual.h"

namespace slots {

// The names of the game's sounds and of its pages of rules begin with the id: "slot_x_startSpin", "slot_x_gameGuide1".
SlotSpec selectorSlot(Name id);

// Appears in the middle of the stage, and moves above the reels when the free games start.
FreeCounterSpec selectorCounter();
TotalWinSpec selectorTotal();  // a title, and below it the amount, between the cheering figures

// Like `selectorSlot`, but in free games the counter takes the place of the logo, and large wins have no sound of their
// own.
SlotSpec hiddenLogoSlot(Name id);

// Returns "slot_x_" and the ending; the text stays valid as long as the program runs.
Name named(const SlotSpec&, Name ending);

// Replaces all cues that have the same events as these.
void replaceCues(SlotSpec&, const std::vector<Cue>&);

// Finds the rule that plays the sound "slot_x_" and the ending.
WinSound& soundNamed(SlotSpec&, Name ending);

// Sets the sounds of lines with a wild, for paid spins and for free games.
void soundWildWins(SlotSpec&, Name paid, Name free, int paidTimes = 1, int freeTimes = 1);

// The rule for wins of ten to twenty times the stake on a line.
WinSound mediumWin(const SlotSpec&);

// Adds the letters from A to 9. `codes` are their codes in this order.
std::vector<Symbol> withLetters(std::vector<Symbol>, Name codes, const std::vector<Name>& pictures = {});

// The places of the bar's texts on the stage. `placeReadouts` turns them into places that are counted from the corners
// of the texts' pictures, so the scene must be set before.
struct Readouts {
    Area lines = {}, bet = {}, total = {}, win = {};
    int  selectedSize = 30, totalSize = 25, winSize = 30;
};
void placeReadouts(SlotSpec&, const Readouts&);

// Three meters. Each stands on a plate, with its name above the amount. The lobby's polls keep the amount of the grand
// meter up to date.
std::vector<Meter> metersAt(Area grand, Area major, Area minor);

// Marks the symbols that win further free games.
inline constexpr Art extraMark{"icon_scatterExtra", 132, 132};

}  // namespace slots
