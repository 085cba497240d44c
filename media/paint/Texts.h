// Texts of pictures, each in every language.
#pragma once

#include <array>
#include <string>

#include "records/Languages.h"

namespace art {

using Texts = std::array<const char*, std::size(languages)>;  // in the languages' order

// A number takes the place of `#`.
std::string in(const Texts& texts, std::string_view language, int number = 0);

}  // namespace art
