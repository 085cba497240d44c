// They race across what is won: she on two wheels, he after her.
#include "media/parts/Cheering.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"

namespace art::slot_zorvandel {

void tubRaces(Figure& figure) {
    for (const auto& [at, size] : {std::pair{Point{18, 96}, 15.}, {Point{48, 56}, 11.}, {Point{14, 48}, 8.}, {Point{92, 36}, 13.},
            {Point{128, 66}, 7.}}) bubble(figure, at, size);
    zoomed(figure, {75, 70}, {116, 196}, 1.5, [](Figure& it) { bathtubCart(it, 0); }, -.24);
}

void barrelRaces(Figure& figure) {
    zoomed(figure, {75, 70}, {112, 186}, 1.5, [](Figure& it) { barrelCart(it, 0); }, -.16);
}

}  // namespace art::slot_zorvandel
