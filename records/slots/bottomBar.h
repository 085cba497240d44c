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

SlotSpec bottomBarSlot(Text id);

// An empty name: the game has no such picture.
struct BottomBarScene {
    Text   freeBack = {};
    Art    logo = {};
    double logoTop = 0, barTop = 0;
};
void furnish(SlotSpec&, const BottomBarScene&);

// Scatter and wild move when they win; five pictures named by their codes and the letters blink.
std::vector<Symbol> twoClipsAndFive(Text scatterClip, Text wildClip);

// Two pages, and a row of these three buttons in the middle.
void twoPageGuide(SlotSpec&, Text previous, Text back, Text forward, Text pressedEnding);

// The grand, major and minor meter on plates of these names, whose tops lie so far above their figures.
void plateMeters(SlotSpec&, const std::array<Text, 3>& plates, const std::array<double, 3>& above);

inline constexpr std::uint32_t bottomBarYellow = 0xffea00;

}  // namespace slots
