// Characters of a text in UTF-8.
#pragma once

#include <string>
#include <string_view>

// Removes the first character from `rest`, which mustn't be empty, and returns it. A byte that isn't UTF-8 is returned
// as U+FFFD.
char32_t takeCharacter(std::string_view& rest);

std::string smallLetters(std::string_view);  // converts A to Z to lower case, for names and tags
