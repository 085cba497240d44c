// How large a text is, without showing it. Remembers its answers, since layouts ask every tick.
#pragma once

#include "engine/text/Text.h"

#include <string>

class TextSize {
public:
    Size of(const std::string& text, const TextStyle&) const;
    Size within(double width, const std::string& text, const TextStyle&) const;  // wrapped where it is longer
    void forget() { whole = wrapped = {-1, -1}; }

private:
    mutable Size whole{-1, -1}, wrapped{-1, -1};
    mutable double room = 0;  // the width that `wrapped` is for
};
