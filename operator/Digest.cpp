/*
 * Wraps OpenSSL's digests, random bytes and comparison for the rest of the operator. Raw bytes
 * stay within this code: results pass through hex(), so a digest has two digits per byte, 40 for
 * SHA-1 and 64 for HMAC-SHA-256.
 */
#include "operator/Digest.h"

#include <openssl/crypto.h>
#include <openssl/evp.h>
#include <openssl/hmac.h>
#include <openssl/rand.h>

#include <algorithm>
#include <stdexcept>
#include <vector>

namespace standin {
namespace {
using Bytes = std::vector<unsigned char>;

const unsigned char* bytes(std::string_view text) { return reinterpret_cast<const unsigned char*>(text.data()); }

std::string hex(const Bytes& bytes) {
    std::string text;
    for (const auto byte : bytes) {
        // The upper four bits come first, so 0x3f becomes "3f".
        text += "0123456789abcdef"[byte >> 4];
        text += "0123456789abcdef"[byte & 15];
    }
    return text;
}
}  // namespace

std::string sha1(std::string_view text) {
    Bytes digest(20);
    EVP_Digest(text.data(), text.size(), digest.data(), nullptr, EVP_sha1(), nullptr);
    return hex(digest);
}

std::string hmacSha256(std::string_view key, std::string_view text) {
    Bytes digest(32);
    HMAC(EVP_sha256(), key.data(), static_cast<int>(key.size()), bytes(text), text.size(), digest.data(), nullptr);
    return hex(digest);
}

std::string randomKey(std::size_t digits) {
    // Rounds up for an odd number: 5 digits take 3 bytes, whose 6 digits are then cut to 5.
    Bytes key((digits + 1) / 2);
    if (RAND_bytes(key.data(), static_cast<int>(key.size())) != 1) throw std::runtime_error("No random numbers");
    return hex(key).substr(0, digits);
}

bool sameSecret(std::string_view a, std::string_view b) {
    // CRYPTO_memcmp reads the same number of bytes from both texts, so the sizes must be compared
    // first.
    return a.size() == b.size() && CRYPTO_memcmp(a.data(), b.data(), a.size()) == 0;
}

bool isHex(std::string_view text, std::size_t digits) {
    // Capital letters don't count as hex digits here, in line with what hex() writes.
    return text.size() == digits &&
           std::ranges::all_of(text, [](char c) { return (c >= '0' && c <= '9') || (c >= 'a' && c <= 'f'); });
}
}  // namespace standin
