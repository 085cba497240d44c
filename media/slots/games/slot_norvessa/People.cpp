#include "media/paint/Noise.h"
#include "media/parts/Faces.h"
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

constexpr Hue brownHair{0xa06840, 0x683820, 0x301408};

void shopkeeper(Figure& figure, double phase) {
    const Face look{.centre = {60, 48 + 3 * pulse(phase)}, .size = 26, .lips = 0xe87080, .iris = 0x784828, .lidColour = 0xf0a8b0, .eyeSize = 1.34,
                    .closed = moment(phase, .5, .5), .smile = .8, .skull = Skull::round, .nose = Nose::snub, .eyes = EyeCut::round, .chin = -.16,
                    .brows = 1.4, .mouth = .78, .turn = glance(.24, phase), .nod = .04, .gaze = {.3, .2}};
    mantle(figure, oval(look.centre + Point{0, 4}, 34, 34), {26, look.centre.y - 30, 68, 68}, brownHair);
    neck(figure, look, 92, 19);
    figure.add(matter::cloth, blob("8,131 | 16,102 46,88 | 60,104 | 74,88 | 102,100 112,131 |"), down(88, 131, {0x58c878, 0x188048}),
               all({[](cairo_t* c) {
                   for (int i = 0; i < 26; i++) painted(star({4. + i * 29 % 110, 90. + i * 17 % 44}, 5, 4.4, 2.4, i), {0xd8ffc0, .9})(c);
               }, drawn(together({curve("45,87 62,110"), curve("75,87 56,114")}), 0xfff8e8, 5), painted(blob("36,118 | 84,118 | 90,134 | 30,134 |"), 0xffe8f0),
                    drawn(together({curve("30,112 60,120 96,110"), curve("60,120 52,132"), curve("60,120 68,132")}), 0xf04878, 4)}));
    face(figure, look);
    partedHair(figure, look, brownHair, .6);
    figure.add(matter::cloth, moved(together({blob("28,32 | 36,10 60,3 84,10 92,32 | 60,20"), leaf({30, 26}, {10, 14}, 6),
        leaf({30, 26}, {10, 38}, 5)}), look.centre - Point{60, 48}), 0x2858b8, spots(22, {10, 2}, {92, 34}, 1.4, 2, white));
    const double y = 98 - 8 * pulse(phase);
    figure.add(matter::cloth, wire({{94, 106}, {104, 121}, {109, y + 25}}, 16), 0x30a058);
    figure.add(matter::skin, openHand({{109, y + 21}, -1.3, 22, look.skin, -1, .25}));
    figure.add(matter::lacquer(2), oval({116, y}, 32, 8), 0xc82020);
    for (const auto& [at, colour] : {std::pair{Point{116, -20}, 0xfffaf0}, {{103, -7}, 0xff98c0}, {{129, -7}, 0xa8e068}})
        figure.add(matter::wax, oval(at + Point{0, y}, 13, 10), colour);
    figure.outline({0x201010, .95});
}

}  // namespace art::slot_norvessa
