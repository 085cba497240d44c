// What a brand is. One code base serves them all; everything in which they differ is a value in a brand's record, which
// stands in the file of its name in skins/brands/.
#pragma once

#include <span>
#include <string>
#include <string_view>

struct BrandSkins;

struct Brand {
    std::string_view id = {};               // the name of its file
    std::string_view name = {};             // several brands may have the same
    std::string_view country = "Malaysia";  // told to the lobby's bonus pop-ups
    std::string_view append = "", stagingAppend = "";
    std::string_view loginId = "login", lobbyId = "lobby_pellory", logoFolder = "pellory";
    std::string_view lang = "eng", font = "chineseFont";
    int              pickerRow = 0;      // the row of `lang` in the brand's own language picker
    bool             cents = false;      // amounts are shown in hundredths
    bool             firstLogo = false;  // a logo and a bar while the first media load
    int              endpoints = 2, agentCodes = 0;  // how many the brand's settings hold
    bool             wallets = false;  // players may have a wallet for each kind of game

    const BrandSkins* skins = nullptr;  // never null in `brands()`

    std::string title() const;  // the title of its window: "Tolvane"

    // What a login sends along with the name: "live" and "staging" may differ, "sandbox" has none.
    std::string_view appendAt(std::string_view tier) const;
};

std::span<const Brand> brands();

// An id without a record of its own gets the default brand.
const Brand& brandOf(std::string_view id);
