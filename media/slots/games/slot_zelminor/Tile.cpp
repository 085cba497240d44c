// The game's tile in the lobby: a golden character that bursts out of a drum.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

static void tilePicture(Figure& figure) {
    const Point heart{90, 66};
    for (const double side : {-1., 1.}) {
        figure.add(matter::lacquered, wire({{90 + side * 66, 20}, {90 - side * 58, 110}}, 7), 0x9a4c18);
        figure.add(matter::fur, disc({90 + side * 66, 20}, 10), 0x28d0b8);
    }
    figure.add(matter::lacquered, disc(heart, 56), around({74, 46}, 70, {0xffb048, 0xf06018, 0x9c2404}));
    figure.add(matter::cast(metal::gold), drawn(disc(heart, 48), white, 5));
    for (int i = 0; i < 20; i++) figure.add(matter::cast(metal::gold), disc(polar(heart, i * pi / 10, 52), 3));
    figure.add(matter::hide, disc(heart, 46), 0xfff0d0);
    // Light that comes out of the drum's torn skin.
    figure.mark(star(heart, 11, 45, 30), around(heart, 45, {0xfffff0, 0xffd040, 0xe04810}));
    luckSign(figure, heart - Point{0, 3}, 82, metal::gold, 0x8c0414);
}

TileLook tile() { return {"slot_zelminor", "Midnight Gate Drums", 0x7c0e4c, 0xffd02c, metal::gold, tilePicture, typeface::brush, "午夜城门鼓"}; }

}  // namespace art::slot_zelminor
