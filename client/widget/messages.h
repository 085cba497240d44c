// Messages that the player confirms with "OK". They outlive the screen that caused them.
#pragma once

#include "engine/motion/Ticker.h"

#include <string_view>

void showNews(std::string_view title, std::string_view message, Fn confirmed = {});
// Unless the same message is open already.
void showMessage(std::string_view title, std::string_view message, Fn confirmed = {});
void showError(std::string_view code);  // of a refused request, in the player's language
// What to do once the player has read the message: back to the login if the session is over.
Fn afterError(std::string_view code);
