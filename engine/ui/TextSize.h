// Measures a text without showing it. The result is kept, since layouts need it every tick.
#pragma once

#include "engine/text/Text.h"

#include <string>

class TextSize {
public:
    Size of(const std::string& text, const TextStyle&) const;
    Size within(double width, const std::string& text, const TextStyle&) const;  // wrapped if it is longer than `width`
    void forget() { whole = wrapped = {-1, -1}; }

private:
    mutable Size whole{-1, -1}, wrapped{-1, -1};
    mutable double room = 0;  // the width for which `wrapped` was measured
};
