#include "media/paint/Noise.h"
#include "media/parts/Dolls.h"
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

constexpr Hue brownHair{0xa06840, 0x683820, 0x301408};

void shopkeeper(Figure& figure, double phase) {
    const Face look{.centre = {64, 56 + 3 * pulse(phase)}, .size = 36, .lips = 0xe85068, .iris = 0x8a4a1c, .closed = moment(phase, .5, .5), .smile = .8,
                    .turn = glance(.24, phase)};
    mantle(figure, oval(look.centre + Point{0, 2}, 46, 44), {18, look.centre.y - 44, 92, 90}, brownHair);
    const auto at = [&](double x, double y) { return look.centre + Point{x, y} * look.size; };
    dollTrunk(figure, look, 131, {0xa8f0a0, 0x38b068, 0x107040}, all({[](cairo_t* c) {
        for (int i = 0; i < 20; i++) painted(star({14. + i * 29 % 104, 96. + i * 17 % 38}, 5, 4.6, 2.5, i), {0xe8ffd0, .9})(c);
    }, drawn(together({curve({at(-.3, 1.1), at(.08, 1.7)}), curve({at(.3, 1.1), at(-.2, 1.9)})}), 0xfff8e8, 6),
        painted(blob("44,120 | 84,120 | 92,136 | 36,136 |"), 0xffe8f0), drawn(curve("20,117 64,122 108,117"), 0xf04878, 5)}));
    face(figure, look);
    partedHair(figure, look, brownHair, .6);
    const auto scarf = [&](const Shape& shape) { return scaled(moved(shape, look.centre - Point{60, 48}), look.centre, 1.36, 1.3); };
    figure.add(matter::cloth, scarf(together({blob("30,32 | 36,12 60,5 84,12 90,32 | 60,20"), leaf({32, 26}, {17, 16}, 6), leaf({32, 26}, {17, 37}, 5)})),
               0x3068d8, spots(22, {10, 2}, {112, 44}, 1.6, 2.4, white));
    const double y = 108 - 8 * pulse(phase);
    figure.add(matter::cloth, wire({{94, 112}, {104, 124}, {112, y + 20}}, 15), 0x38b068);
    figure.add(matter::skin, openHand({{111, y + 17}, -1.3, 20, look.skin, -1, .25}));
    figure.add(matter::lacquer(2), oval({118, y}, 29, 7), 0xc82020);
    for (const auto& [at, colour] : {std::pair{Point{118, -18}, 0xfffaf0}, {{106, -6}, 0xff98c0}, {{130, -6}, 0xa8e068}})
        figure.add(matter::wax, oval(at + Point{0, y}, 12, 9.4), colour);
    figure.outline({0x201010, .95});
}

}  // namespace art::slot_norvessa
