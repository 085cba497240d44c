#include "media/parts/Cloth.h"
#include "media/parts/Goldsmith.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"

namespace art::slot_cassiven {

void silverCup(Figure& figure, double phase) {
    const Joint foot({75, 127, 0}, {.nod = .2, .tilt = .03 * swing(phase)});
    Sculpture cup;
    trophy(cup, {.foot = foot, .size = 116, .metal = 0xe4ecf8}, 0x7c3014);
    Mass& gold = cup.mass(finish::metal, 0).on(foot);
    gold.plate(plate(-13, -15, 26, 10, 2), 30, 3, 1, 0xffc040).plate(star({0, -84}, 5, 12, 5.2), 41, 7, 2, 0xffb830);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 5; i++) {  // laurel around the star
            const double angle = side * (2.8 - i * .42);
            gold.ball({20 * std::sin(angle), -84 - 20 * std::cos(angle), 40}, {2.4, 6, 2}, 0xffb830, angle + side * .9);
        }
    cup.put(figure);
    for (double x : {22., 128.}) bow(figure, {x, 54}, 15, 0xe01c34, swing(phase, 2));
    figure.shine({30 + 90 * phase, 44}, 30, {0xffffff, .7 * pulse(phase)});
    figure.outline({0x10182c, .95});
}

}  // namespace art::slot_cassiven
