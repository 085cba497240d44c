// The model of the slots with a bottom bar: lines that the player selects, won pictures that blink, free games under a
// bar, and no double-up. A game's record is this with its changes:
//
//     extern const SlotSpec slot_xScreen = like(bottomBarSlot("slot_x"), [](SlotSpec& game) { game.symbols = …; });
//
// It must give symbols and, with `furnish`, its scene.
#pragma once

#include "records/slots/selector.h"

#include <array>

namespace slots {

SlotSpec bottomBarSlot(Name id);

// An empty name: the game has no such picture.
struct BottomBarScene {
    Name   freeBack = {};
    Art    logo = {};
    double logoTop = 0, barTop = 0;
};
void furnish(SlotSpec&, const BottomBarScene&);

// Scatter and wild move when they win; five pictures named by their codes and the letters blink.
std::vector<Symbol> twoClipsAndFive(Name scatterClip, Name wildClip);

// Two pages, and a row of these three buttons in the middle.
void twoPageGuide(SlotSpec&, Name previous, Name back, Name forward, Name pressedEnding);

// The grand, major and minor meter on plates of these names, whose tops lie `above` their figures.
void plateMeters(SlotSpec&, const std::array<Name, 3>& plates, const std::array<double, 3>& above);

inline constexpr std::uint32_t bottomBarYellow = 0xffea00;

}  // namespace slots
