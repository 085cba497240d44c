// What each word mark adds to its letters.
#pragma once

#include "media/lobby/marks/Lettering.h"

namespace art {

struct MarkLook {
    std::string text;
    std::string gone = {};  // letters whose place a device takes
    void (*behind)(Figure&, const Word&) = nullptr;
    void (*before)(Figure&, const Word&) = nullptr;
    double lean = 0;   // sideways for each unit up
    double right = 0;  // moved to the right, to make room
    const Tones& face = metal::gold;
    Colour side = 0x7a3a06;
    double track = 2;  // between its letters
    double narrower = 0;  // leaves room at both ends
};

const MarkLook& markLook(const std::string& brand);

}  // namespace art
