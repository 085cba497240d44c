// The lion rears on its dancers' shoulders; Big Head fans it on.
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

void rearingLion(Figure& figure) {
    const auto paw = [&](const Line& leg) {
        figure.add(matter::silk, strand(leg, 42, 34), 0xf84020, drawn(rungs(leg, 50, 40, 6, .3), 0xffd040, 6));
        std::vector<Shape> tuft{star(leg.back(), 14, 27, 20)};
        figure.add(matter::fur, together(tuft), 0xfffaf0);
        for (const double x : {-10., 0., 10.}) figure.add(matter::fur, oval(leg.back() + Point{x, -10 - std::abs(x) * -.3}, 7, 9), 0xffd860);
    };
    paw({{44, 262}, {16, 236}, {28, 188}});
    figure.add(matter::silk, blob("46,196 122,196 156,262 166,340 | 8,340 | 14,262"), along({10, 0}, {160, 0}, {0xff7038, 0xe01c20, 0x88081c}), [](cairo_t* c) {
        for (int row = 0; row < 5; row++)
            for (double x = row % 2 * 13.; x < 190; x += 26)
                painted(together({leaf({x, 210. + row * 27}, {x, 244. + row * 27}, 10)}), row % 2 ? 0xffd040 : 0x18b080)(c);
    });
    figure.add(matter::fur, together({star({50, 222}, 12, 20, 14), star({74, 232}, 12, 20, 14), star({98, 232}, 12, 20, 14), star({122, 222}, 12, 20, 14)}),
               0xfffaf0);
    paw({{124, 262}, {164, 240}, {162, 194}});
    pasted(figure, {150, 134}, {88, 116}, 1.24, [](Figure& head) { lionHead(head, .25); }, -.1);
}

static void bigHead(Figure& figure) {
    const Hue robe{0x90ffc8, 0x18a878, 0x06503c};
    const RaisedArm left{{{40, 246}, {12, 214}, {22, 166}}, 30, robe, 0xffd0a0, 0xffd050}, right{{{128, 246}, {162, 216}, {160, 172}}, 30, robe, 0xffd0a0,
            0xffd050, Palm::clenched};
    const Point pin = gripOf(right);
    for (int i = 0; i < 7; i++)  // a fan of palm leaf
        figure.add(matter::leaf, leaf(pin, pin + dial((i - 3) * .3 + .1, 74), 13), i % 2 ? 0xf0c858 : 0xd89838);
    raisedArm(figure, left);
    trunk(figure, {.face = {.centre = {84, 150}, .size = 40, .man = true}, .cloth = robe}, 340,
          all({drawn(curve("54,214 84,262 84,340"), 0xffd050, 8), drawn(curve("114,214 84,262"), 0xffd050, 8)}));
    raisedArm(figure, right);
    pasted(figure, {150, 134}, {86, 124}, 1.36, [](Figure& head) { maskHead(head, .25); }, .08);
}

// He tosses the dough until it is thin.
void noodleCook(Figure& figure) {
    const Face he{.centre = {86, 132}, .size = 44, .skin = 0xffc490, .blush = 0xff5038, .iris = 0x402818, .lashes = 0x281818, .eyeSize = .95, .man = true,
                  .jaw = 1.25,
                  .brows = 1.6, .mood = Mood::laughing, .turn = .2, .nod = -.06};
    const Hue jacket{0xffffff, 0xfff0e0, 0xc89080};
    const RaisedArm left{{{36, 236}, {8, 200}, {20, 150}}, 34, jacket, he.skin, 0xe82030, Palm::clenched},
                    right{{{138, 236}, {168, 204}, {160, 156}}, 34, jacket, he.skin, 0xe82030, Palm::clenched};
    for (int i = 0; i < 8; i++)
        figure.add(matter::wax, wire({gripOf(left) + Point{0, i * 2.}, {50, 30. + i * 5}, {90, 10. + i * 6}, {130, 32. + i * 5},
                                      gripOf(right) + Point{0, i * 2.}}, 5), i % 2 ? 0xfff0b0 : 0xffd878);
    raisedArm(figure, left);
    trunk(figure, {.face = he, .cloth = jacket}, 340, drawn(curve("86,200 86,340"), 0xe82030, 5));
    raisedArm(figure, right);
    face(figure, he);
    laughingMouth(figure, onHead(he, .02, .82), 20, .9);
    for (const double side : {-1., 1.}) figure.add(matter::fur, strand({onHead(he, 0, .56), onHead(he, side * .5, .6), onHead(he, side * .8, .86)}, 9, 2),
                                                   0x281818);
    figure.add(matter::cloth, blob("44,104 | 42,82 62,68 110,66 130,80 132,102 | 88,92"), white, drawn(curve("44,100 88,88 132,98"), 0xe82030, 8));
}

void cheer(SlotLook& look) {
    look.winner = cheering(rearingLion, 0x380804);
    look.companion = mirrored(cheering(bigHead, 0x380c08), 150);
}

}  // namespace art::slot_orvissant
