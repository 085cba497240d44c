#include "media/parts/Beards.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"

namespace art::slot_delvarosk {

void captain(Figure& figure, double phase) {
    const Face him{.centre = {75, 54}, .size = 23, .skin = 0xf8b890, .iris = 0x38a8e8, .lashes = 0x686878, .closed = moment(phase, .5, .22),
                   .smile = .9, .man = true, .turn = .3, .frown = -.3, .wry = .6};
    const Paint oilskin = down(6, 116, {0xfff060, 0xffc010, 0xd88400});
    figure.add(matter::lacquered, blob("18,114 | 28,90 75,78 122,90 132,114 |"), oilskin);
    figure.add(matter::lacquered, blob("40,34 110,34 120,66 | 75,72 30,66 |"), 0xc88000);
    {
        const Leaning head(figure, him, -.08 * std::cos(fullTurn * phase));
        face(figure, him);
        beard(figure, him, {0xffffff, 0xe8ecf8, 0x98a0b8}, .3);
        figure.add(matter::wood, together({wire("82,79 96,88 110,88", 3.6), plate(106, 72, 14, 19, 5)}), 0x904820);
        for (int i = 0; i < 3; i++) figure.add(matter::cloth, disc({118. + i * 6, 64 - i * 11 - 4 * pulse(phase, 2)}, 4 + i * 1.6), 0xe8f0ff);
        figure.add(matter::lacquered, blob("48,32 | 54,12 75,5 96,12 102,32 |"), oilskin,
                   drawn(together({curve("75,5 64,16 62,32"), curve("75,5 86,16 88,32")}), {0xa86000, .6}, 1.1));
        figure.add(matter::lacquered, blob("30,48 | 44,28 75,21 106,28 120,48 | 100,39 75,35 50,39"), oilskin);
    }
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x281804, .95});
}

}  // namespace art::slot_delvarosk
