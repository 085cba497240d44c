// The bear takes your picture.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

static void bearBehindCamera(Figure& figure) {
    constexpr Colour mohair = 0xd88c34;
    Sculpture bear;
    bear.mass(finish::fur, 8).ball({90, 104, -16}, {46, 34, 26}, mohair);
    bearsHead(bear, Joint({90, 47, 14}, {.turn = .16, .tilt = .05}), 1);
    camera(bear, Joint({90, 103, 34}, {.turn = -.12}), .76);
    for (const double x : {49., 131.}) bear.mass(finish::fur, 4).limb({x, 106, 0}, 12, {x, 100, 38}, 12, mohair);
    bear.put(figure);
    figure.add(matter::pearl, star({146, 60}, 8, 24, 10), around({146, 60}, 24, {0xffffff, 0xffe858}));
}

GameLook tile() { return {"slot_palvorin", "Toyshop Snapshot", 0xa82a62, 0x7ff0d0, metal::seaSilver, bearBehindCamera, typeface::sweet, "玩具店留影"}; }

}  // namespace art::slot_palvorin
