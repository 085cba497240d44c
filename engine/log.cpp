#include "engine/log.h"

#include <cstdio>
#include <string>

void logLine(std::string_view text) {
    std::string line(text.substr(0, 1000));
    // A name from outside must not be able to write lines of its own.
    for (char& c : line)
        if (static_cast<unsigned char>(c) < 32 || c == 127) c = ' ';
    line += '\n';
    std::fwrite(line.data(), 1, line.size(), stderr);
}
