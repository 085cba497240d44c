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
    him.head = [&](Figure& figure) { zoomed(figure, {72, 60}, head, zoom, [&](Figure& figure) { prospectorHead(figure, 0, .2); }); };
    cheerer(figure, him);
    nugget(figure, {86, 44}, 44, -.08);
    for (const double side : {-1., 1.}) figure.add(matter::skin, openHand({{86 + side * 46, 74}, -pi / 2 - side * .35, 34, 0xf4b488, side, .18}));
    for (const Point at : Line("66,20 112,40 92,64")) figure.mark(star(at, 4, 13, 2.6), white);
}

void muleCheers(Figure& figure) {
    figure.add(matter::fur, blob("170,200 220,176 268,196 292,260 290,340 | 176,340 |"), along({180, 180}, {290, 330}, {0xb8b0c8, 0x686080}));
    zoomed(figure, {75, 66}, {226, 128}, 1.36, [&](Figure& figure) { mule(figure, .25); });
    // The cart has tipped, and out comes the gold.
    const auto tipped = [](const Shape& shape) { return turned(shape, {150, 250}, -.5); };
    for (const auto& [at, size] : {std::pair{Point{92, 252}, 17.}, {Point{116, 222}, 21.}, {Point{72, 282}, 15.}, {Point{110, 264}, 19.},
                                   {Point{140, 210}, 18.}, {Point{134, 242}, 22.}})
        nugget(figure, at, size, at.x);
    plank(figure, tipped(facet("112,206 212,206 196,276 128,276")), 0x4888d8);
    figure.add(matter::cast(metal::steel), tipped(together({wire("106,206 218,206", 9), wire("120,242 204,242", 5)})));
    for (const double x : {138., 188.}) figure.add(matter::cast(metal::steel), tipped(ring({x, 282}, 18, 7)));
}

}  // namespace art::slot_wystravel
