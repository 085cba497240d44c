// Characters of a text in UTF-8.
#pragma once

#include <string>
#include <string_view>

// Takes the next character off the front of `rest`, which mustn't be empty. What isn't UTF-8 reads as U+FFFD, byte by
// byte.
char32_t takeCharacter(std::string_view& rest);

std::string smallLetters(std::string_view);  // A to Z only: for names and tags
