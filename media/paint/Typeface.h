// Every brand and every game writes its name, its headings and its ranks in one face of its own mood.
#pragma once

#include "media/paint/Text.h"

#include <string_view>

namespace art {

struct Typeface {
    const char* name;
    double spacing = 1;       // share of `track` that is put between letters; 0 for joined ones
    bool vietnamese = false;  // it has Vietnamese letters
    const char* ranks = name;
    double swell = 3;  // thickens the letters of `ranks` on each side: thin strokes leave no room for enamel

    // A language whose letters it lacks gets the nearest face that has them.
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
