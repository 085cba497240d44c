// Ravens over Altravenn: players bet on the raven that reaches the lantern tower first.
#include "records/boards/usualRaces.h"

namespace boards::race_altravenn {

BoardSpec spec() {
    BoardSpec game = trackGame({.form = {30, 23, 18, 13, 10, 6}, .course = TrackSpec{"race_altravenn", {76, 92}}},
                               {"", "", {14, 234, 304, 158}, {182, 28, 112, 54}, {184, 96, 106, 38}}, {314, 166}, 3);
    game.versions = {"5001003"};
    game.barColour = 0x6a4638;
    return game;
}

}  // namespace boards::race_altravenn
