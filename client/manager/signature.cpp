/*
 * Has OpenSSL fill a fixed buffer with raw bytes, then turns the part in use into lower-case
 * hexadecimal text.
 */
#include "client/manager/signature.h"

#include <openssl/evp.h>
#include <openssl/hmac.h>
#include <openssl/rand.h>
#include <array>
#include <stdexcept>

namespace {

// Writes the high half of each byte first and keeps leading zeros, so the length is always twice
// `count`: 175 gives "af" (10, then 15) and 5 gives "05".
std::string hex(const unsigned char* bytes, std::size_t count) {
    std::string out;
    for (std::size_t i = 0; i < count; ++i)
        for (const int half : {bytes[i] >> 4, bytes[i] & 15}) out += "0123456789abcdef"[half];
    return out;
}

using Digest = std::array<unsigned char, EVP_MAX_MD_SIZE>;

}  // namespace

std::string hmacSha256(std::string_view key, std::string_view text) {
    // The buffer fits OpenSSL's longest digest; `length` says how much of it is filled, here 32
    // bytes.
    Digest digest;
    unsigned int length = 0;
    HMAC(EVP_sha256(), key.data(), static_cast<int>(key.size()), reinterpret_cast<const unsigned char*>(text.data()),
         text.size(), digest.data(), &length);
    return hex(digest.data(), length);
}

std::string sha1(std::string_view text) {
    Digest digest;
    unsigned int length = 0;
    EVP_Digest(text.data(), text.size(), digest.data(), &length, EVP_sha1(), nullptr);
    return hex(digest.data(), length);
}

std::string newRequestId() {
    std::array<unsigned char, 16> bytes;
    // Two equal ids would make the server answer a new bet with an old one's result.
    if (RAND_bytes(bytes.data(), bytes.size()) != 1) throw std::runtime_error("No random numbers for request ids");
    return hex(bytes.data(), bytes.size());
}
