/*
 * Finds a picture's text by language code and fills in its number.
 */
#include "media/paint/Texts.h"

#include <algorithm>

namespace art {

std::string in(const Texts& texts, std::string_view language, int number) {
    const auto place = std::ranges::find(languages, language, &Language::code) - std::begin(languages);
    // An unknown code gives the size as its place, which wraps to 0, the first language.
    std::string text = texts[std::size_t(place) % texts.size()];
    if (const auto gap = text.find('#'); gap != text.npos) text.replace(gap, 1, std::to_string(number));
    return text;
}

}  // namespace art
