// Messages that the player confirms with "OK". They outlive the screen that caused them.
#pragma once

#include <string_view>

void showNews(std::string_view title, std::string_view message);
void showMessage(std::string_view title, std::string_view message);  // not twice while the same one is open
void showError(std::string_view code);                               // of a refused request, in the player's language
