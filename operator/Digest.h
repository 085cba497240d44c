// Digests and keys, as lower-case hex digits.
#pragma once

#include <string>
#include <string_view>

namespace standin {
std::string sha1(std::string_view text);
std::string hmacSha256(std::string_view key, std::string_view text);
std::string randomKey(std::size_t digits);  // unguessable
// Takes the same time wherever the two differ, so that nobody can guess a secret digit by digit.
bool sameSecret(std::string_view a, std::string_view b);
bool isHex(std::string_view text, std::size_t digits);
}  // namespace standin
