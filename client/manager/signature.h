// The signature, the hash and the id that requests carry.
#pragma once

#include <string>
#include <string_view>

std::string hmacSha256(std::string_view key, std::string_view text);  // 64 lower-case hexadecimal digits
std::string sha1(std::string_view text);                              // 40 digits; passwords are sent in this form
std::string newRequestId();                                           // 32 digits that nobody can predict
