// The message boxes of the tables on the game server.
#pragma once

#include "engine/display/Node.h"

#include <string_view>

namespace Tip {
void show(Stage&, Scope& until, std::string_view text, std::string_view title);  // without buttons, and takes no touch
void showOK(std::string_view key, std::string_view title);  // `key`: of a text or an error. The box outlives the table
Node& confirmExit(Stage&, Scope& until, std::string question, std::string yes, std::string no, Fn confirmed);
}  // namespace Tip
