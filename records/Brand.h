// The record of a brand. All brands run the same code; every difference between them is a value in a brand's record.
// Each record stands in a file with the brand's name in skins/brands/.
#pragma once

#include <span>
#include <string>
#include <string_view>

struct BrandSkins;

struct Brand {
    std::string_view id = {};               // the name of the brand's file
    std::string_view name = {};             // several brands may have the same name
    std::string_view country = "Malaysia";  // sent with the requests of promotions
    std::string_view loginSuffix = "", stagingLoginSuffix = "";
    std::string_view loginId = "login", lobbyId = "lobby_pellory", logoFolder = "pellory";
    std::string_view lang = "eng", font = "chineseFont";
    int              pickerRow = 0;        // the row of `lang` in the brand's language picker
    bool             cents = false;        // whether the brand shows amounts in hundredths
    bool             logoAtStart = false;  // whether a logo and a bar are shown while the first media load
    int              endpoints = 2, agentCodeCount = 0;  // how many endpoints and agent codes the brand's settings contain
    bool             wallets = false;                    // whether players may have a wallet for each kind of game

    const BrandSkins* skins = nullptr;  // never null for the brands in `brands()`

    std::string title() const;  // the title of the brand's window: "Tolvane"

    // The text that a login appends to the player's name. It may differ between the tiers "live" and "staging";
    // "sandbox" has none.
    std::string_view loginSuffixAt(std::string_view tier) const;
};

std::span<const Brand> brands();

// Returns the default brand if no brand has this id.
const Brand& brandOf(std::string_view id);
