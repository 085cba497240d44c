/*
 * Decides from two neighbouring characters whether a line may end between them. `mayBreak` looks
 * at blanks first, then wants an ideographic character on either side and no punctuation that
 * forbids the break. Last it asks `maySplit`, which keeps marks, joiners and Thai or Lao vowels
 * with their neighbours.
 */
#include "engine/text/Breaks.h"

#include <hb.h>
#include <string_view>

namespace {

constexpr char32_t joiner = 0x200d;

// Chinese and Japanese characters and punctuation.
bool ideographic(char32_t c) {
    // Hangul syllables, from 0xac00, are outside these ranges, so Korean words aren't broken
    // between them.
    return (c >= 0x2e80 && c < 0xa4d0) || (c >= 0xf900 && c < 0xfb00) || (c >= 0xfe30 && c < 0xfe50) ||
           (c >= 0xff00 && c < 0xff66) || (c >= 0x20000 && c < 0x32000);
}

bool oneOf(std::u32string_view set, char32_t c) { return set.find(c) != std::u32string_view::npos; }
bool neverFirst(char32_t c) { return oneOf(U"、。，．：；！？）】》」』〕〉’”…—～·％々ー,.:;!?)]}%", c); }
bool neverLast(char32_t c) { return oneOf(U"（【《「『〔〈‘“￥＄([{$¥", c); }

// Thai and Lao write some vowels before the consonant that they follow, others after it.
bool leadingVowel(char32_t c) { return (c >= 0xe40 && c <= 0xe44) || (c >= 0xec0 && c <= 0xec4); }
bool trailingVowel(char32_t c) {
    return c == 0xe30 || c == 0xe32 || c == 0xe33 || c == 0xe45 || c == 0xe46 || c == 0xeb0 || c == 0xeb2 || c == 0xeb3;
}

bool isMark(char32_t c) {
    if (c >= 0x1f3fb && c <= 0x1f3ff) return true;  // skin colours of emoji
    const auto kind = hb_unicode_general_category(hb_unicode_funcs_get_default(), c);
    return kind == HB_UNICODE_GENERAL_CATEGORY_NON_SPACING_MARK || kind == HB_UNICODE_GENERAL_CATEGORY_SPACING_MARK ||
           kind == HB_UNICODE_GENERAL_CATEGORY_ENCLOSING_MARK;
}

}  // namespace

// 0x2007 is left out because Unicode defines it as a space that doesn't break.
bool isBlank(char32_t c) { return c == ' ' || c == '\t' || c == 0x3000 || (c >= 0x2000 && c <= 0x200b && c != 0x2007); }

bool isJoiner(char32_t c) { return c == 0x200c || c == joiner || (c >= 0xfe00 && c < 0xfe10); }

// Only `joiner` also binds the character after it; the other joiners and marks bind just to the
// one before.
bool joins(char32_t before, char32_t after) { return before == joiner || isJoiner(after) || isMark(after); }

bool mayBreak(char32_t before, char32_t after) {
    // In a run of blanks, the break comes after the last one, so the next line doesn't begin with
    // a blank.
    if (isBlank(after)) return false;
    if (isBlank(before)) return true;
    return (ideographic(before) || ideographic(after)) && !neverLast(before) && !neverFirst(after) &&
           maySplit(before, after);
}

bool maySplit(char32_t before, char32_t after) {
    return !staysTogether(before, after) && !leadingVowel(before) && !trailingVowel(after);
}
