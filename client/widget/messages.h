// Messages that the player confirms with "OK". They outlive the screen that caused them.
#pragma once

#include "engine/motion/Ticker.h"

#include <string_view>

void showNews(std::string_view title, std::string_view message, Fn confirmed = {});
void showMessage(std::string_view title, std::string_view message, Fn confirmed = {});  // unless it is open already
void showError(std::string_view code);  // of a refused request, in the player's language
Fn afterError(std::string_view code);   // to call when it has been read: leads to the login if the session is over
