// The brand that this client was built for, and its settings, which are read from a file.
#pragma once

#include "records/Brand.h"
#include "records/Money.h"

#include <array>
#include <string_view>

class Enviroment {
public:
    // Fills `global` with the brand's name, endpoints, key and agent codes. If the settings can't be read, there are no
    // endpoints, and every request fails with a message. `country` is the brand's id, and `serverStatus` "live",
    // "staging" or "sandbox".
    Enviroment(std::string_view country, std::string_view serverStatus);

    static const Brand& brand();
    static std::string_view appendhandler();  // the text that a login appends to the player's name
    static std::string_view loginPlat() { return "mobile"; }
    static int defaultFontHandler();  // sets the brand's language and font; returns the language's row in the picker
    static MoneyRule moneyRule();

    // The pieces of the lobby's music.
    static constexpr std::array soundHandler{"lobby_music1", "lobby_music2"};
};
