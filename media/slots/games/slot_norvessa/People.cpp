/*
 * Paints the shopkeeper who lifts a tray of dumplings. The face's position depends on phase, and
 * hair, neck, pearls and scarf are placed from it, so they follow when the head bobs. Behind the
 * neck goes the loose hair, then the clothes, then face and scarf, and in front the arm with its
 * tray.
 */
#include "media/parts/Beards.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

void shopkeeper(Figure& figure, double phase) {
    const Face look{.centre = {64, 56 + 3 * pulse(phase)}, .size = 29, .lips = 0xc82848, .iris = 0x6a3c1c, .eyeSize = .78,
                    .closed = moment(phase, .5, .5), .smile = 1, .skull = Skull::square, .nose = Nose::broad, .chin = .1,
                    .turn = glance(.24, phase)};
    constexpr double grown = .84;
    // The head is laid out at full size and shrunk to .84 about a point below the chin, so its
    // size of 29 comes out at about 24. It is used twice because the loose hair must go behind the
    // neck and clothes, but the face in front.
    const auto onHead = [&](const auto& part) { zoomed(figure, look.centre + Point{0, 38}, look.centre + Point{0, 40}, grown, part); };
    onHead([&](Figure& figure) { looseHair(figure, oval(look.centre + Point{0, 0}, 36, 36), {28, look.centre.y - 36, 72, 72}, hairHue::grey); });
    neck(figure, look, 104, 21);
    figure.add(matter::cloth, blob("6,131 | 14,108 48,92 | 64,108 | 80,92 114,108 122,131 |"), down(92, 131, {0x90e890, 0x189050}), all({[](cairo_t* c) {
        // The remainders scatter the stars without a random source: for i = 4 they give 14 + 12 =
        // 26 and 96 + 30 = 126. So the pattern is the same at every phase.
        for (int i = 0; i < 20; i++) painted(star({14. + i * 29 % 104, 96. + i * 17 % 38}, 5, 4.6, 2.5, i), {0xe8ffd0, .9})(c);
    }, drawn(together({curve("48,91 65,109"), curve("80,91 64,109 54,122")}), 0xfff8e8, 6),
        painted(blob("44,120 | 84,120 | 92,136 | 36,136 |"), 0xffe8f0), drawn(curve("20,117 64,122 108,117"), 0xf04878, 5)}));
    onHead([&](Figure& figure) {
        face(figure, look);
        laughLines(figure, look);
        for (const double side : {-1., 1.}) pearl(figure, look.centre + Point{side * 29, 17}, 4);
        partedHair(figure, look, hairHue::grey, .6);
        // The scarf is drawn for a head at {60, 48}; this carries it to the real centre and widens
        // it a little.
        const auto scarf = [&](const Shape& shape) { return scaled(moved(shape, look.centre - Point{60, 48}), look.centre, 1.1, 1.05); };
        figure.add(matter::cloth, scarf(together({blob("30,32 | 36,12 60,5 84,12 90,32 | 60,20"), leaf({32, 26}, {17, 16}, 6), leaf({32, 26}, {17, 37}, 5)})),
                   0x3068d8, spots(22, {10, 2}, {112, 44}, 1.6, 2.4, white));
    });
    // Hand, tray and dumplings all hang on y. While pulse grows, the tray goes up by 6 and the
    // head down by 3, as if she gave way under the weight.
    const double y = 85 - 6 * pulse(phase);
    risingForearm(figure, {116, 127}, {118, y + 25}, 22, {0xb0f8a8, 0x40c070, 0x107040}, 0xfff8e8);
    figure.add(matter::skin, openHand({{118, y + 23}, -pi / 2, 24, look.skin, -1, .3}));
    figure.add(matter::lacquer(2), oval({118, y}, 29, 7), 0xc82020);
    for (const auto& [at, colour] : {std::pair{Point{118, -18}, 0xfffaf0}, {{106, -6}, 0xff98c0}, {{130, -6}, 0xa8e068}})
        figure.add(matter::wax, oval(at + Point{0, y}, 12, 9.4), colour);
    figure.outline({0x201010, .95});
}

}  // namespace art::slot_norvessa
