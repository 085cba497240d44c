// Digests and keys, as lower-case hex digits. The client has functions of its own for this
// (client/manager/signature.cpp): since both sides are written independently, the stand-in refuses requests if either
// makes a mistake.
#pragma once

#include <string>
#include <string_view>

namespace standin {
std::string sha1(std::string_view text);
std::string hmacSha256(std::string_view key, std::string_view text);
std::string randomKey(std::size_t digits);  // can't be guessed
// Compares two texts in the same time wherever they differ, so that nobody can guess a secret digit by digit.
bool sameSecret(std::string_view a, std::string_view b);
bool isHex(std::string_view text, std::size_t digits);
}  // namespace standin
