// Who celebrates what is won: the striker who scored, and the keeper with the cup.
#include "media/paint/Text.h"
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Limbs.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"

namespace art::slot_ulvarine {

void strikerCheers(Figure& figure) {
    const Face him{.centre = {86, 110}, .size = 33, .skin = 0xd89060, .iris = 0x6a3c18, .smile = 1, .man = true, .chin = .06, .mouth = 1.15,
            .mood = Mood::shouting, .turn = .34,
                   .nod = -.14, .frown = -.2, .wry = .4};
    cheerer(figure, {.face = him, .hair = {hairHue::black, Cut::cropped, .4}, .cloth = {0xff7868, 0xe81c30, 0x780818}, .left = {22, 44}, .right = {170, 110},
                      .sleeve = 0, .palm = Palm::none, .dress = [](cairo_t* c) {
                          for (const double x : {40., 112.}) painted(plate(x, 150, 16, 200), {0xffffff, .92})(c);
                          drawn(curve("66,160 | 88,186 112,160"), white, 9)(c);
                          painted(lettering("10", {typeface::heavy, 50}, {88, 224}), 0xffe048)(c);
                      }});
    for (const double side : {-1., 1.}) {  // short sleeves, and fists
        const Point shoulder{86 + side * 46, 170};
        figure.add(matter::silk, together({disc(shoulder, 17), strand({shoulder, shoulder + Point{side * 20, -14}}, 34, 31)}), 0xe81c30,
                   drawn(curve({shoulder + Point{side * 12, -32}, shoulder + Point{side * 26, 4}}), white, 7));
    }
    figure.add(matter::skin, fist({{22, 52}, -1.7, 38, him.skin, -1}));
    figure.add(matter::skin, fist({{166, 116}, -1.3, 38, him.skin, 1}));
}

static void silverCup(Figure& figure, Point foot) {
    const auto at = [&](const char* line) { return moved(blob(line), foot); };
    const Matter silver = matter::cast(metal::silver);
    for (const double side : {-1., 1.}) figure.add(silver, moved(scaled(wire("26,-74 50,-80 50,-52 20,-36", 6), {0, 0}, side, 1), foot));
    figure.add(silver, at("-6,-26 | 6,-26 | 8,-12 24,-4 | 24,2 | -24,2 | -24,-4 -8,-12"));
    figure.add(silver, at("-34,-88 | 34,-88 | 30,-54 16,-30 0,-24 -16,-30 -30,-54"));
    figure.add(matter::forged(metal::gold, 2), moved(plate(-38, -94, 76, 9, 4), foot));
    figure.add(matter::chased(metal::gold, 4), moved(star({0, -60}, 5, 15, 6.4), foot));
}

void keeperCheers(Figure& figure) {
    const Face him{.centre = {222, 146}, .size = 31, .skin = 0xf4b888, .iris = 0x3c88c8, .smile = 1, .man = true, .jaw = 1.1, .chin = .1,
            .mood = Mood::laughing, .turn = -.32,
                   .frown = -.3};
    cheerer(figure, {.face = him, .hair = {hairHue::auburn, Cut::cropped, -.4}, .cloth = {0xf0ff80, 0xb4e010, 0x4c7808}, .left = {176, 82},
            .right = {264, 82},
                      .cuff = 0x1c2448, .palm = Palm::none, .dress = [](cairo_t* c) {
                          painted(facet("150,208 222,246 294,208 294,236 222,274 150,236"), 0x1c2448)(c);
                          drawn(curve("202,194 | 222,212 242,194"), 0x1c2448, 7)(c);
                      }});
    silverCup(figure, {220, 98});
    for (const double side : {-1., 1.}) {
        const Point hand{220 + side * 38, 66};
        std::vector<Shape> glove{disc(hand, 14)};
        for (int finger = -2; finger <= 2; finger++) glove.push_back(wire({hand, polar(hand, -pi / 2 - side * .5 + finger * .4, 25)}, 9));
        figure.add(matter::wax, together(glove), white, painted(disc(hand, 9), 0xff6414));
    }
}

}  // namespace art::slot_ulvarine
