// The game's tile in the lobby: a scarlet billiard ball that leaps off a cue.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_cassiven/Billiards.h"

namespace art::slot_cassiven {

static void tilePicture(Figure& figure) {
    figure.mark(star({78, 78}, 9, 36, 17, .2), around({78, 78}, 36, {0xffffff, 0xfff0b0, 0xffb030}));
    poolBall(figure, {153, 110}, 17, 10);
    poolBall(figure, {32, 44}, 15, 1);
    cue(figure, {4, 124}, {76, 80}, 15);
    poolBall(figure, {115, 52}, 44, 3, -.1);
    dust(figure, {72, 84}, 13, 0x8ad8ff);
}

TileLook tile() { return {"slot_cassiven", "Chalkdust Saloon", 0x0a5634, 0xf4e6c0, metal::brass, tilePicture, typeface::saloon, "台球酒馆"}; }

}  // namespace art::slot_cassiven
