#include "media/parts/Creatures.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

void starfish(Figure& figure, double phase) {
    Sculpture sculpture;
    const Joint middle({75, 75, 0}, {.turn = .14, .nod = -.1, .tilt = -.1 + .05 * swing(phase)});
    Mass& skin = sculpture.mass({.gloss = .3, .focus = 20, .fuzz = .3, .flesh = .4, .relief = .7, .width = 2.4, .length = 2.4}, 12).on(middle);
    Mass& pearls = sculpture.mass(finish::lacquer, 0).on(middle);
    skin.ball({0, 0, 4}, {28, 28, 19}, 0xff3c30);
    for (int arm = 0; arm < 5; arm++) {
        const auto on = [&](double t) {
            const Point at = dial(arm * 2 * pi / 5 + t * t * (.16 + .22 * std::sin(phase * 4 * pi + arm) - .22 * std::sin(arm)), 60 * t);
            return Vec{at.x, at.y, 2 + 12 * t * t};
        };
        skin.blend(12).chain({{on(.2), 19}, {on(.6), 13.5}, {on(1), 7}}, mix(0xff3c30, 0xff8a30, .4));
        for (const double t : {.56, .72, .86, 1.}) pearls.ball(on(t) + Vec{0, 0, 18 - 11 * t}, 4.6 - 2.2 * t, 0xfff0c8);
    }
    grin(sculpture, skin, middle, {.at = {0, 8}, .half = 13, .open = .6 + .2 * pulse(phase, 3), .deep = .4});
    eyes(sculpture, skin, middle, {.at = {11, -8, 16}, .radius = 10.4, .iris = 0x20a8b8, .lid = 0xd82028, .open = .9 - 1.2 * moment(phase, .5, .3), .lower = .7, .size = .74});
    sculpture.put(figure);
    figure.outline({0x3c0414, .95});
}

}  // namespace art::slot_dormelin
