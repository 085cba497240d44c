/*
 * Draws a starfish whose five arms curl as the phase runs. The arms and the rows of pearls take
 * their places from one function of arm and distance, so the pearls stay on the arms while these
 * bend.
 */
#include "media/parts/Gems.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

void starfish(Figure& figure, double phase) {
    const Point middle{75, 72};
    // The bend grows with t squared, so the root keeps still and the tip sways most. Taking off
    // sin(arm) makes the sway zero at phase 0, and 4 pi closes the loop after two sways.
    const auto on = [&](int arm, double t) {
        return middle + dial(arm * 2 * pi / 5 - .1 + t * t * (.2 + .22 * std::sin(phase * 4 * pi + arm) - .22 * std::sin(arm)), 61 * t);
    };
    std::vector<Shape> arms;
    for (int i = 0; i < 5; i++) arms.push_back(together({strand({on(i, 0), on(i, .35), on(i, .7), on(i, 1)}, 46, 10), disc(on(i, 1), 5)}));
    figure.add({.depth = .8, .ambient = .72, .gloss = .4, .focus = 12, .rim = .8, .bump = 1.4}, together(arms),
               around(middle, 66, {0xff8a5c, 0xf0282c, 0xc00c34}), spots(700, {8, 4}, {142, 132}, .6, 1.2, {0xffc8a0, .45}));
    for (int i = 0; i < 5; i++)
        for (double t : {.24, .43, .6, .75, .89}) pearl(figure, on(i, t), 4.8 - 2.8 * t, 0xffe8c0);
    pearl(figure, middle, 5.4, 0xffe8c0);
    figure.outline({0x3c0414, .95});
}

}  // namespace art::slot_dormelin
