// A model for slots with a bar at the bottom. The player selects the number of lines, won pictures blink, a bar appears
// in free games, and there is no double-up. A game's record copies this model and changes it:
//
//     extern const SlotSpec slot_xScreen = copyWith(bottomBarSlot("slot_x"), [](SlotSpec& game) { game.symbols = …; });
//
// The record must set the symbols and, with `furnish`, the scene.
#pragma once

#include "records/slots/selector.h"

#include <array>

namespace slots {

SlotSpec bottomBarSlot(Name id);

// An empty name means that the game has no such picture.
struct BottomBarScene {
    Name   freeBack = {};
    Art    logo = {};
    double logoTop = 0, barTop = 0;
};
void furnish(SlotSpec&, const BottomBarScene&);

// Symbols for such a game: a scatter and a wild with clips, and five pictures and the letters, which blink. The names
// of the five pictures are their codes.
std::vector<Symbol> twoClipsAndFive(Name scatterClip, Name wildClip);

// Two pages, with these three buttons in a row in the middle.
void twoPageGuide(SlotSpec&, Name previous, Name back, Name forward, Name pressedEnding);

// The grand, major and minor meters on plates with these names. Each plate's top lies `above` its amount.
void plateMeters(SlotSpec&, const std::array<Name, 3>& plates, const std::array<double, 3>& above);

inline constexpr std::uint32_t bottomBarYellow = 0xffea00;

}  // namespace slots
