// What developers and operators read when something isn't right.
#pragma once

#include <string_view>

void logLine(std::string_view);  // one line on standard error, whatever the text holds; from any thread
