// Who celebrates what is won: the spirit, to whom the owl has come, and the fox on his hind legs.
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Fur.h"
#include "media/parts/Limbs.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

void spiritCheers(Figure& figure) {
    constexpr double zoom = 1.54;
    const Point head{80, 118};
    const LeafColours dress{0x064a3c, 0x6ce880};
    const Cheerer her{.face = {.centre = head, .size = 32, .skin = 0xffe4cc, .turn = .24}, .cloth = {0x88f0a0, 0x189868, 0x064a40}, .sleeve = 0};
    raisedArm(figure, her, -1, {-2.15, 1.7}, {-1.95, 0});
    trunk(figure, her);
    for (int row = 3; row >= 0; row--)
        for (int i = -3; i <= 3; i++) {
            const Point root = head + Point{i * .37, 2.3 + row * .86} * her.face.size;
            greenLeaf(figure, root, root + Point{i * 5., 40}, 13, dress, i * 2.);
        }
    for (int i = 3; i >= 0; i--) greenLeaf(figure, head + Point{-30. - i, 58. + i * 4}, head + Point{-52. - i * 4, 36. + i * 13}, 12, dress, -3);
    for (const double x : {-.5, 0., .5}) blossom(figure, head + Point{x * 1.42, 2.08} * her.face.size, 9, x == 0 ? 0xff8ab0 : 0xd8c8ff);
    zoomed(figure, {75, 62}, head - Point{0, 4}, zoom, [](Figure& it) { spiritHead(it, .1, 1, .24); });
    zoomed(figure, {75, 122}, {166, 172}, .56, [](Figure& it) { owl(it, 0); });
    raisedArm(figure, her, 1, {2.3, 3.5}, {2.5, 2.2}, Palm::clenched);
    for (int i = 3; i >= 0; i--) greenLeaf(figure, head + Point{30. + i, 58. + i * 4}, head + Point{56. - i * 2, 70. + i * 9}, 12, dress, 3);
    const Point seed{18, 76};
    figure.lamp(seed, 34, {0xc8ff70, .9});
    figure.add(matter::glass, leaf(seed + Point{0, 13}, seed - Point{0, 18}, 9), 0xf8ffb0);
}

void foxCheers(Figure& figure) {
    constexpr std::uint32_t orange = 0xff8420, rust = 0xc84414;
    const Coat red{.colours = {0xffc070, 0xb03c10}, .length = 9, .direction = awayFrom({210, 60})};
    const Paint coat = down(150, 330, {0xffa040u, orange, rust});
    // His tail stands up behind him.
    const Line brush = "226,322 290,290 294,220 262,176";
    figure.add(matter::fur, strand(brush, 30, 50), coat, all({hairs(500, {220, 160}, {300, 330}, red), painted(disc({262, 178}, 26), 0xfffaf2)}));
    figure.add(matter::fur, oval({262, 182}, 25, 28), 0xfffaf2, hairs(200, {230, 150}, {290, 210},
                                                                      {.colours = {0xffffff, 0xd0b0b8}, .length = 9, .direction = awayFrom({262, 230})}));
    figure.add(matter::fur, blob("170,180 208,160 246,180 252,240 250,330 | 164,330 | 160,240"), coat,
               all({hairs(700, {160, 160}, {254, 330}, red, 3), painted(blob("184,176 208,170 232,176 228,260 208,300 188,260"), 0xfff4e8)}));
    const auto paw = [&](const Bend& arm) {  // in black stockings
        raisedPaw(figure, arm, 27, along(arm.elbow, arm.wrist, {{0, 0xffa040}, {.3, orange}, {.62, 0x5c2418}, {1, 0x4c1c18}}), 0xff9080,
                  hairs(160, {120, 90}, {300, 240}, red, 5));
    };
    paw({{247, 204}, {282, 192}, {284, 136}});
    zoomed(figure, {75, 70}, {208, 108}, 1.02, [&](Figure& figure) { fox(figure, .1); });
    paw({{169, 206}, {140, 212}, {134, 160}});
    figure.stamp([](cairo_t* c) { starCoin(c, {134, 128}, 24, {.3, .4, .2}); });
}

}  // namespace art::slot_velmoriad
