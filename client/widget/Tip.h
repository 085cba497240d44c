// The message boxes of the tables on the game server.
#pragma once

#include "engine/display/Node.h"

#include <string_view>

namespace Tip {
void show(Stage&, Scope& until, std::string_view text, std::string_view title);  // without buttons, and takes no touch
// `key` names a text or an error. The box stays open when the player leaves the table.
void showOK(std::string_view key, std::string_view title);
Node& confirmExit(Stage&, Scope& until, std::string question, std::string yes, std::string no, Fn confirmed);
}  // namespace Tip
