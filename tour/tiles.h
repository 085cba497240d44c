// The way from a lobby into a game.
#pragma once

#include "tour/World.h"

#include <string_view>

struct ClipArt;
struct WalletCategory;

// These return false if the button is out of reach.
bool tapClip(World&, const ClipArt&);
bool tapCategory(World&, const WalletCategory&);

// Opens the game's category, turns to its page and taps its tile. False: something on that way was out of reach.
// Of a game for several it chooses `tourTable`, or in a list of tables the one that is marked.
bool enterByTile(World&, std::string_view game);
bool showTables(World&, std::string_view game);  // goes only as far as the list of tables, and chooses none

inline constexpr int tourTable = 5;  // its id; it starts with the chip of 500, as tables for one player do

bool tapTab(World&, std::string_view list);  // by the name of its list; empty: that of the live rooms

// In a lobby of wallets: closes what lies over it and goes back to the home page, or by way of another tab to the
// first. Elsewhere there is nothing to do.
bool goHome(World&);

// The brand at which the tour plays that game: the usual one has no category for some.
std::string brandListing(std::string_view game);
