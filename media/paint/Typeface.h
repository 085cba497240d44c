// The typeface of a brand or a game. It is used for the name, for headings and for the letters on a slot's reels.
#pragma once

#include "media/paint/Text.h"

#include <string_view>

namespace art {

struct Typeface {
    const char* name;
    // The share of `track` that is really added between letters; 0 for typefaces whose letters are joined.
    double spacing = 1;
    bool vietnamese = false;  // whether the typeface has Vietnamese letters
    const char* rankFace = name;  // the typeface of the letters on a slot's reels
    // How much the letters on a slot's reels are thickened on each side, since thin strokes leave no room for enamel.
    double swell = 3;

    // Returns the nearest typeface that has the language's letters, if this one lacks them.
    Font at(double size, double track = 0, std::string_view language = "eng") const;
};

namespace typeface {
constexpr Typeface myth{"Reggae One", .5, false, "Noto Serif Black,"}, history{"Vollkorn Black,", .5, true},
    fairground{"Apropal Bold", .5, false, "Cherry Bomb"},
    sweet{"Cherry Bomb", 1, true}, romance{.name = "Lobster Two Bold Italic", .spacing = 0, .swell = 4.5},
    brush{.name = "Kaushan Script", .spacing = 0, .swell = 6.5},
    sport{"League Spartan Black,", 1, true}, saloon{"Roboto Slab Bold"}, speed{"Play Bold"},
    castle{"Blankenburg_UNZ1A", 1, false, history.name}, poster{"Bebas Neue Bold"};
}  // namespace typeface

}  // namespace art
