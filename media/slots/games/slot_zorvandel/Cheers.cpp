// The figures that cheer beside the amount won: a bathtub and a barrel, which race as carts.
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"

namespace art::slot_zorvandel {

void tubRaces(Figure& figure) {
    foam(figure, "60,180 34,162 14,130 6,96", 21);  // water that the bathtub spills
    foam(figure, "60,214 24,204 0,180", 17);
    zoomed(figure, {75, 70}, {116, 206}, 1.68, [](Figure& it) {
        racingTub(it, 0, [](Figure& cup, Point hand) {
            zoomed(cup, {75, 112}, hand, .36, [](Figure& one) { goldenCupAlone(one, 0); }, .1);
            bow(cup, hand - Point{0, 5}, 8, 0xe82038);
        });
    }, .17);
    for (const auto& [at, size] : {std::pair{Point{30, 84}, 20.}, {Point{66, 142}, 16.}, {Point{92, 70}, 13.}, {Point{272, 196}, 18.}, {Point{288, 160}, 13.}})
        drop(figure, at, size, 0x88e0ff);
    for (const Point at : Line("182,98 234,122")) figure.mark(star(at, 4, 14, 2.8), white);
}

void barrelRaces(Figure& figure) {
    // The driver of the barrel waves to the winner.
    zoomed(figure, {75, 70}, {104, 190}, 1.6, [](Figure& it) {
        barrelWaving(it, 0, [](Figure& flag, Point hand) {
            const Point top = hand + Point{9, -80};
            flag.add(matter::silk, moved(blob("2,5 | -13,0 -28,9 -43,4 -58,8 | -54,38 | -40,36 -26,41 -12,32 -2,37 |"), top), white,
                     chequers({top.x - 60, top.y, 64, 44}, 7.5));
            flag.add(matter::wood, wire({top, hand + Point{-1, 14}}, 4), 0xe0a050);
        });
    }, -.12);
}

}  // namespace art::slot_zorvandel
