// Six balls on the trick-shot table; the one that is picked spins off and leaves its chalk.
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"

namespace art::slot_cassiven {

void dressStage(SlotLook& look) {
    look.bonusScene = trickShot;
    for (int number = 1; number <= 6; number++)
        look.covers.push_back({[number](Figure& figure, double phase) {
                                   poolBall(figure, {75, 67}, 56, number, .2 * swing(phase));
                                   figure.outline({0x02200c, .9});
                               },
                               [number](Figure& figure, double t) {
                                   figure.mark(ring({75, 67}, 58 * t + 3, 54 * t), {0xf4e6c0, .6});
                                   dust(figure, {75, 67}, 20 + 38 * t, {0x8ad8ff, 1 - .5 * t}, number);
                                   if (t < .9) poolBall(figure, Point{75, 67} + Point{50, -44} * t, 56 * (1 - t), number, .7 * swing(t, 2));
                               }});
}

}  // namespace art::slot_cassiven
