// The way from a lobby into a game.
#pragma once

#include "tour/World.h"

#include <string_view>

struct ClipArt;
struct WalletCategory;

// These return false if the button is out of reach.
bool tapClip(World&, const ClipArt&);
bool tapCategory(World&, const WalletCategory&);

// Opens the game's category, turns to its page and taps its tile; returns false if something on that way is out of
// reach. Of a game for several players it also chooses a table: `tourTable` or, in a list, the marked one.
bool enterByTile(World&, std::string_view game);
bool showTables(World&, std::string_view game);  // goes only as far as the list of tables, and chooses none

inline constexpr int tourTable = 5;  // its id; it starts with the chip of 500, as tables for one player do

bool tapTab(World&, std::string_view list);  // by the name of its list; empty for the live rooms

// Closes all pop-ups and goes back to the home page or, in a lobby of tabs, to the first tab by way of the last. In a
// lobby of tiles there is nothing to do.
bool goHome(World&);

// The brand at which the tour plays that game, since the usual one doesn't list them all.
std::string brandListing(std::string_view game);
