// Functions that find the way from a lobby into a game and back.
#pragma once

#include "tour/World.h"

#include <string_view>

struct ClipArt;
struct WalletCategory;

// These return false if the button is out of reach.
bool tapClip(World&, const ClipArt&);
bool tapCategory(World&, const WalletCategory&);

// Opens the game's category, turns to the right page and taps the game's tile. Returns false if something on that way
// is out of reach. For a game with several players, a table is chosen as well: the table that is already marked if the
// list has a button to join, and otherwise `tourTable`.
bool enterByTile(World&, std::string_view game);
bool showTables(World&, std::string_view game);  // goes only as far as the list of tables

inline constexpr int tourTable = 5;  // the table's id; at this table the first chip is 500, as in games for one player

bool tapTab(World&, std::string_view list);  // by the name of the tab's list; empty for the live rooms

// Closes all pop-ups and goes back to the home page. In a lobby of tabs, opens the last tab and then the first. In a
// lobby of tiles there is nothing to do.
bool goHome(World&);

// The brand at which the tour plays this game. The usual brand doesn't list every game.
std::string brandListing(std::string_view game);
