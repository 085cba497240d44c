// Six at the Gate: players bet on the first two horses, in either order.
#include "records/boards/usualRaces.h"

namespace boards::race_horse {

BoardSpec spec() {
    BoardSpec game = trackGame({.form = {27, 21, 17, 14, 12, 9}, .pairs = true,
                                .course = TrackSpec{.game = "race_horse", .number = {89, 73}, .hints = true}},
                               {"", "", {10, 294, 184, 86}, {94, 9, 84, 34}, {96, 46, 80, 28}}, {189, 90}, 5);
    game.versions = {"5001002"};
    game.panel.pictures.push_back({{"parade", Media::Game, {960, 130}}, {0, 164}});
    game.barColour = 0x0c4024;
    return game;
}

}  // namespace boards::race_horse
