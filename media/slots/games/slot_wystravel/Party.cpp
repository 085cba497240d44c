// Who celebrates what is won: the prospector with the nugget of his life, and his mule beside the tipped cart.
#include "media/parts/Cheering.h"
#include "media/parts/Limbs.h"
#include "media/slots/games/slot_wystravel/Symbols.h"

namespace art::slot_wystravel {

void prospectorCheers(Figure& figure) {
    constexpr double zoom = 1.42;
    const Point head{86, 158};
    Cheerer him{.face = {.centre = head, .size = 23 * zoom, .skin = 0xf4b488, .man = true, .turn = .2}, .cloth = {0xff7858, 0xe03028, 0x780c18},
                 .left = {38, 62}, .right = {134, 62}, .cuff = 0xffd060, .dress = [](cairo_t* c) {
                     for (double at = 0; at < 240; at += 19)
                         drawn(together({curve({{at, 180}, {at, 350}}), curve({{0, 150 + at}, {200, 150 + at}})}), {0x380810, .35}, 7)(c);
                     painted(blob("46,270 | 50,200 66,200 | 70,264 104,264 | 108,200 124,200 | 128,270 | 150,350 | 20,350 |"), 0x2858a8)(c);
                 }};
    him.head = [&](Figure& figure) { zoomed(figure, {72, 60}, head, zoom, [&](Figure& figure) { prospectorHead(figure, .17, .2); }); };
    cheerer(figure, him);
    nugget(figure, {86, 44}, 44, -.08);
    for (const double side : {-1., 1.}) figure.add(matter::skin, openHand({{86 + side * 46, 74}, -pi / 2 - side * .35, 34, 0xf4b488, side, .18}));
    for (const Point at : Line("66,20 112,40 92,64")) figure.mark(star(at, 4, 13, 2.6), white);
}

void muleCheers(Figure& figure) {
    figure.add(matter::fur, blob("170,186 208,160 250,182 276,260 276,340 | 166,340 |"), along({180, 180}, {290, 330}, {0xb8b0c8, 0x686080}));
    zoomed(figure, {75, 66}, {214, 104}, 1.36, [](Figure& it) {
        mule(it, .25);
        // His Sunday hat, with room for his ears.
        it.add(matter::hide, blob("50,32 | 54,8 66,2 75,6 85,1 96,9 100,32 |"), down(2, 32, {0xffe890, 0xe8b040}), painted(plate(40, 22, 70, 9), 0xe02838));
        it.add(matter::hide, blob("26,38 | 48,28 75,26 102,28 124,38 | 100,42 75,39 50,42"), along({26, 30}, {124, 40}, {0xfff0a0, 0xd89830}),
               drawn(together({curve("34,37 75,30 116,37"), curve("44,39 75,34 106,39")}), {0xa06818, .5}, 1.4));
        it.outline({0x281404, .95});
    });
    // He has drawn the cart home, as full as it gets.
    for (const auto& [at, size] : {std::pair{Point{128, 204}, 17.}, {Point{160, 192}, 20.}, {Point{194, 188}, 22.}, {Point{228, 196}, 19.},
                                   {Point{256, 208}, 15.}, {Point{144, 214}, 19.}, {Point{178, 210}, 21.}, {Point{212, 212}, 20.}, {Point{242, 216}, 17.}})
        nugget(figure, at, size, at.x);
    plank(figure, facet("116,222 270,222 254,286 132,286"), 0x3c88e8);
    figure.add(matter::cast(metal::steel), together({wire("110,222 276,222", 10), wire("126,260 260,260", 5)}));
    for (const double x : {154., 232.}) {
        figure.add(matter::forged(metal::iron, 5), disc({x, 286}, 21), 0xa0a0b0);
        figure.add(matter::cast(metal::steel), together({ring({x, 286}, 21, 16), disc({x, 286}, 6)}));
    }
    for (const Point at : Line("160,186 228,190 196,206")) figure.mark(star(at, 4, 13, 2.6), white);
}

}  // namespace art::slot_wystravel
