// Measures how long players wait until the client has started, and until a game has loaded.
#pragma once

#include <string>

void showLogin();          // starts the client as a player does, until it shows the login
double packLoadTime();     // milliseconds until a game's pack is loaded
double longestPackTick();  // the longest tick while the pack loads, in milliseconds
