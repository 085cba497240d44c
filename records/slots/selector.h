// The model of the selector slots: twenty lines that the player selects, reels that glide to rest, won pictures that
// blink, free games that the win field gathers, and no double-up. A game's record is this with its changes:
//
//     extern const SlotSpec slot_xScreen = like(selectorSlot("slot_x"), [](SlotSpec& game) { game.symbols = …; });
//
// It must give symbols, scene, meters and bar.
#pragma once

#include "records/slots/usual.h"

namespace slots {

// Its sounds and the pages of its guide begin with the id: "slot_x_startSpin", "slot_x_gameGuide1".
SlotSpec selectorSlot(Name id);

FreeCounterSpec  selectorCounter();  // appears in the middle of the stage, and makes room for the reels as the games start
TotalWinSpec selectorTotal();    // a title, and beneath it the amount across the whole stage

// Like `selectorSlot`, with strips for free games, a logo that makes way for their counter, and no sound for big wins.
SlotSpec twoSetSlot(Name id);

Name named(const SlotSpec&, Name ending);  // "slot_x_" and the ending; the text lives as long as the records

// Whatever sounded at the events of these cues is replaced by them.
void replaceCues(SlotSpec&, const std::vector<Cue>&);

// The rule that plays "slot_x_" and the ending.
WinSound& soundNamed(SlotSpec&, Name ending);

// What a line through a wild sounds like, in paid spins and in free games.
void soundWildWins(SlotSpec&, Name paid, Name free, int paidTimes = 1, int freeTimes = 1);

// Ten times the stake on a line, and less than twenty.
WinSound mediumWin(const SlotSpec&);

// The letters from the ace down, under these codes.
std::vector<Symbol> withLetters(std::vector<Symbol>, Name codes, const std::vector<Name>& pictures = {});

// Where the bar's readouts write, on the stage. The screen keeps them by the corners of their pictures, so the scene
// must be there.
struct Readouts {
    Area lines = {}, bet = {}, total = {}, win = {};
    int  selectedSize = 30, totalSize = 25, winSize = 30;
};
void placeReadouts(SlotSpec&, const Readouts&);

// Each on a plate with its name above it. The grand one follows the lobby.
std::vector<Meter> metersAt(Area grand, Area major, Area minor);

// Lies on the symbols that win further free games, in a game that marks them.
inline constexpr Art extraMark{"icon_scatterExtra", 132, 132};

}  // namespace slots
