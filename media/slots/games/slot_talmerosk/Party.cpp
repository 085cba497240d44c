// Who celebrates what is won: the cat, weightless with joy, and the tug with a net full of coins.
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Fittings.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

void catCheers(Figure& figure) {
    constexpr double zoom = 1.16;
    const Point head{88, 118};
    figure.add(matter::fur, strand("96,282 150,300 182,268 168,232", 20, 15), 0xff9c38,
            drawn(rungs("96,282 150,300 182,268 168,232", 20, 15, 6, .1), 0xb84c0c, 4));
    Cheerer him{.face = {.centre = head, .size = 34, .skin = 0xf0f4ff, .man = true, .turn = .2}, .cloth = {0xffffff, 0xe4ecff, 0x8898d0},
                 .left = {20, 84}, .right = {166, 134}, .cuff = 0x3fe8ff, .palm = Palm::none, .dress = [](cairo_t* c) {
                     drawn(together({curve("60,190 66,250 52,340"), curve("126,190 122,250 142,340")}), 0xff58a8, 7)(c);
                     painted(plate(70, 206, 46, 34, 7), 0x283878)(c);
                     for (int i = 0; i < 3; i++) painted(disc({80. + i * 13, 217}, 4), i == 0 ? 0xff4858 : i == 1 ? 0xffe048 : 0x48f088)(c);
                     painted(plate(77, 226, 32, 7, 3), 0x3fe8ff)(c);
                     painted(plate(20, 262, 150, 9), 0x8898d0)(c);
                 }};
    him.head = [&](Figure& figure) { zoomed(figure, {71, 54}, head, zoom, [](Figure& it) { catHead(it, 0); }, .12); };
    cheerer(figure, him);
    for (const Point paw : {Point{22, 80}, {164, 130}}) {
        figure.add(matter::lacquered, together({disc(paw, 17), disc(paw + Point{-13, -8}, 7), disc(paw + Point{-4, -15}, 7), disc(paw + Point{7, -14}, 7),
                disc(paw + Point{14, -6}, 7)}), 0xff58a8);
        figure.mark(oval(paw + Point{0, 3}, 8, 6.4), 0xffd0e8);
    }
}

void tugCheers(Figure& figure) {
    figure.add(matter::cast(metal::steel), together({wire("286,230 284,60", 9), wire("286,62 222,34", 7), wire("284,110 244,46", 4)}));
    figure.mark(drawn(curve("222,34 222,54"), 0xc8d4f8, 3));
    figure.stamp([](cairo_t* c) {
        for (const Point at : Line("196,92 222,84 246,94 208,74 234,72 206,108 232,108 220,98")) starCoin(c, at, 15, {.3, at.x, at.y});
    });
    const Shape net = blob("222,50 | 250,76 258,100 240,124 222,128 204,124 186,100 194,76");
    figure.mark(clipped(net, [](cairo_t* c) {
        for (double x = 120; x < 330; x += 15) drawn(together({curve({{x, 40}, {x + 60, 140}}), curve({{x, 40}, {x - 60, 140}})}), 0x3fe8ff, 2.2)(c);
    }));
    figure.mark(drawn(net, 0x3fe8ff, 3));
    zoomed(figure, {75, 76}, {214, 204}, 1.14, [](Figure& it) { wildTugAlone(it, .3); }, -.08);
    const Shape smile = blob("184,226 | 213,236 243,224 | 234,248 214,254 194,249");
    figure.mark(painted(smile, 0x500c20, painted(plate(180, 220, 70, 19), white)));
}

}  // namespace art::slot_talmerosk
