/*
 * Decodes UTF-8 strictly, one character at a time, and lowers the letters A to Z.
 */
#include "engine/text/Utf8.h"

char32_t takeCharacter(std::string_view& rest) {
    const auto first = static_cast<unsigned char>(rest.front());
    rest.remove_prefix(1);
    if (first < 0x80) return first;

    constexpr char32_t unreadable = 0xfffd;
    const int more = first >= 0xf8 ? 0 : first >= 0xf0 ? 3 : first >= 0xe0 ? 2 : first >= 0xc0 ? 1 : 0;
    // Here and below, a failure has used up only the first byte, so the next call tries the byte
    // after it.
    if (more == 0 || rest.size() < static_cast<std::size_t>(more)) return unreadable;
    // The mask keeps the first byte's share of the code: e4 b8 ad gives 4, then 138, then 4e2d in
    // hexadecimal.
    char32_t code = first & (0x3f >> more);
    for (int i = 0; i < more; ++i) {
        const auto next = static_cast<unsigned char>(rest[i]);
        if ((next & 0xc0) != 0x80) return unreadable;
        code = code << 6 | (next & 0x3f);
    }
    // By number of further bytes; a longer form than needed may hide a character from checks.
    constexpr char32_t least[] = {0, 0x80, 0x800, 0x10000};
    if (code < least[more] || code > 0x10ffff || (code >= 0xd800 && code < 0xe000)) return unreadable;
    rest.remove_prefix(more);
    return code;
}

std::string smallLetters(std::string_view text) {
    std::string result(text);
    for (char& c : result)
        if (c >= 'A' && c <= 'Z') c += 'a' - 'A';
    return result;
}
