// Texts of pictures, each in every language.
#pragma once

#include <array>
#include <string>

#include "records/Languages.h"

namespace art {

// In the languages' order. A text that lacks one of them doesn't compile.
struct Texts : std::array<const char*, std::size(languages)> {
    constexpr Texts() : array{} {}  // for where nothing is written

    template <class... Each>
        requires(sizeof...(Each) == std::size(languages))
    constexpr Texts(Each... each) : array{each...} {}
};

// A number takes the place of `#`.
std::string in(const Texts& texts, std::string_view language, int number = 0);

}  // namespace art
