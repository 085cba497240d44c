// The figures that cheer beside the amount won: the game's four heroes, two on either side.
#include "media/parts/Brandeval.h"
#include "media/parts/Cheering.h"
#include "media/parts/Ivrendal.h"
#include "media/parts/Lamplighters.h"
#include "media/parts/Solmere.h"
#include "media/slots/games/slot_galdrift/Symbols.h"

namespace art::slot_galdrift {

void captainAndDrummer(Figure& figure) {
    solmereCheers(figure);
    pasted(figure, {300, 280}, {194, 264}, .7, [](Figure& drummer) {
        brandevalDrumming(drummer, .3);
        drummer.outline({0x1c0810, .95}, 1.6);
    });
}

void giantAndPilot(Figure& figure) {
    zoomed(figure, {69, 20}, {214, 44}, 1.05, [](Figure& giant) { ivrendal(giant, .25); });
    pasted(figure, {flightWidth, flightHeight}, {116, 296}, 1.4, [](Figure& pilot) {
        inFlight(pilot, marrovex, {.flap = .5, .spread = .3});
        pilot.outline({0x241038, .95}, 1.6);
    });
}

}  // namespace art::slot_galdrift
