// Functions that show a message, which the player confirms with "OK". The message stays when the screen that caused it
// is closed.
#pragma once

#include "engine/motion/Ticker.h"

#include <string_view>

// Shows the message even if the same one is open already.
void showNewMessage(std::string_view title, std::string_view message, Fn confirmed = {});
// Shows the message, unless the same one is open already.
void showMessage(std::string_view title, std::string_view message, Fn confirmed = {});
void closeMessage(std::string_view message);  // if it is open, since it isn't true any more
void showError(std::string_view code);        // explains in the player's language why a request was refused
// Returns what happens when the player has confirmed the error: if the session is over, the client goes back to the
// login.
Fn afterError(std::string_view code);
