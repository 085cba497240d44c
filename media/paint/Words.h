// The client's own words, for pictures that carry them, with typefaces that have their letters.
#pragma once

#include <string>
#include <string_view>

namespace art {

struct Words {
    std::string text;
    const char *heavy, *ornate;  // typefaces
};

Words wordsOf(std::string_view key, std::string_view language);  // a key of the client's language file

}  // namespace art
