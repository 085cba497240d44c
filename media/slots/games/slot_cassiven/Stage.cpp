// The bonus stage: six balls on a billiard table. If the player picks a ball, it spins away and leaves a cloud of
// chalk.
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"

namespace art::slot_cassiven {

void dressStage(SlotLook& look) {
    look.bonusScene = bonusScene;
    for (int number = 1; number <= 6; number++)
        look.covers.push_back({[number](Figure& figure, double phase) {
                                   // The ball's shadow falls away from the lamp.
                                   figure.mark(disc({92, 80}, 43), around({92, 80}, 43,
                                           {{0, {0x011c0c, .9}}, {.72, {0x011c0c, .7}}, {1, {0x011c0c, 0}}}));
                                   poolBall(figure, {75, 65}, 45, number, .2 * swing(phase));
                                   figure.mark(oval({60, 43}, 11, 5, -.6), {0xfff4d0, .85});
                               },
                               [number](Figure& figure, double t) {
                                   dust(figure, {75, 72}, 22 + 40 * t, {0x9ce0ff, 1 - .35 * t}, number);
                                   dust(figure, {75, 72}, 10 + 26 * t, {0xffffff, .9 - .3 * t}, number + 9);
                                   const Point to = Point{75, 67} + Point{50, -44} * t;
                                   if (t < .9) figure.smudge(strand({{75, 67}, between({75, 67}, to, .5), to}, 6, 80 * (1 - t)), {0xfff4d0, .6 * (1 - t)}, 3);
                                   if (t < .9) poolBall(figure, Point{75, 67} + Point{50, -44} * t, 46 * (1 - t), number, .7 * swing(t, 2));
                               }});
}

}  // namespace art::slot_cassiven
