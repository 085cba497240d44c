/*
 * Holds the table of fish from which the game takes prizes, sizes and movement. A larger multiple
 * means a smaller chance for each shot, by chanceOf: 0.96 / 2 = 0.48 for the minnow, but 0.96 /
 * 200 = 0.0048 for the dragonturtle. The body and the surge also feed the calculations of poses
 * and hits.
 */
#include "rules/fishing/Kind.h"

namespace rules::fishing {

// New rows must keep the multiples rising and above zero. A surge must stay below 1, or the fish
// would swim backwards for part of each second. The courses start 150 units outside of the sea,
// which covers half the longest body, 230 / 2 = 115.
std::span<const Kind> kinds() {
    // Static, because the returned span points into it. The frequencies add up to 112, so the
    // minnow's share is 20 / 112, about 18%.
    static constexpr Kind all[] = {
        {.name = "minnow", .multiple = 2, .length = 48, .height = 16, .speed = 92, .frequency = 20, .school = 7},
        {.name = "veiltail", .multiple = 3, .length = 54, .height = 30, .speed = 66, .frequency = 16, .school = 4},
        {.name = "puffer", .multiple = 5, .length = 58, .height = 50, .speed = 46, .frequency = 12, .school = 2},
        {.name = "seahorse",
         .multiple = 6,
         .length = 34,
         .height = 76,
         .speed = 40,
         .frequency = 10,
         .school = 3,
         .upright = true},
        {.name = "squid",
         .multiple = 8,
         .length = 104,
         .height = 30,
         .speed = 84,
         .frequency = 10,
         .school = 3,
         .surge = 0.8},
        {.name = "jellyfish",
         .multiple = 10,
         .length = 62,
         .height = 84,
         .speed = 36,
         .frequency = 8,
         .school = 3,
         .surge = 0.6,
         .upright = true},
        {.name = "eel", .multiple = 15, .length = 150, .height = 24, .speed = 74, .frequency = 7},
        {.name = "swordfish", .multiple = 20, .length = 150, .height = 36, .speed = 150, .frequency = 6},
        {.name = "ray", .multiple = 25, .length = 130, .height = 56, .speed = 62, .frequency = 6},
        {.name = "angler", .multiple = 30, .length = 108, .height = 76, .speed = 44, .frequency = 5},
        {.name = "nautilus", .multiple = 40, .length = 96, .height = 76, .speed = 50, .frequency = 4, .surge = 0.7},
        {.name = "crab", .multiple = 50, .length = 130, .height = 84, .speed = 42, .frequency = 3, .upright = true},
        {.name = "shark", .multiple = 80, .length = 210, .height = 70, .speed = 78, .frequency = 2},
        {.name = "narwhal", .multiple = 120, .length = 210, .height = 80, .speed = 60, .frequency = 2},
        {.name = "dragonturtle", .multiple = 200, .length = 230, .height = 130, .speed = 40, .frequency = 1},
    };
    return all;
}

}  // namespace rules::fishing
