// The log that developers and operators read when something is wrong.
#pragma once

#include <string_view>

// Writes one line to standard error, even if the text has several; callable from any thread.
void logLine(std::string_view);
