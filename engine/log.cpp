#include "engine/log.h"

#include <cstdio>
#include <string>

void logLine(std::string_view text) {
    std::string line(text.substr(0, 1000));
    // A text from outside must not be able to forge further lines of the log.
    for (char& c : line)
        if (static_cast<unsigned char>(c) < 32 || c == 127) c = ' ';
    line += '\n';
    std::fwrite(line.data(), 1, line.size(), stderr);
}
