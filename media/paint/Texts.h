// The words in pictures, each in every language.
#pragma once

#include <array>
#include <string>

#include "records/Languages.h"

namespace art {

// One text for each language, in the order of `languages`. If a language is missing, the code doesn't compile.
struct Texts : std::array<const char*, std::size(languages)> {
    constexpr Texts() : array{} {}  // an empty text

    template <class... Each>
        requires(sizeof...(Each) == std::size(languages))
    constexpr Texts(Each... each) : array{each...} {}
};

// Returns the text in the language. `number` replaces the sign `#`.
std::string in(const Texts& texts, std::string_view language, int number = 0);

}  // namespace art
