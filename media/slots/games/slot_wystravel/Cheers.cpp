// The figures that cheer beside the amount won: a prospector with a very large nugget, and his mule beside a tipped
// cart.
#include "media/parts/Cheering.h"
#include "media/parts/Menswear.h"
#include "media/slots/games/slot_wystravel/Symbols.h"

namespace art::slot_wystravel {

// Body, head, nugget and arms follow in this order, so that the hands come to lie on the nugget
// which he holds above his head.
void prospectorCheers(Figure& figure) {
    constexpr Hue shirt{0xff7858, 0xe03028, 0x780c18};
    constexpr double u = 21;
    const Actor him{.face = {.centre = {94, 150}, .size = u, .skin = 0xf4b488, .man = true, .turn = .2}, .hips = {0, 4.5}, .build = 1.36};
    dungarees(figure, him, shirt, 0x380810, {0x80a8f0, 0x2858a8, 0x0c1c58});
    // The fixed phase .17 makes this a still picture. The zoom takes the head from size 23 to 21
    // and sets it on the actor's face; the turn .2 repeats the one in him and must stay equal to
    // it.
    zoomed(figure, {72, 60}, him.face.centre, u / 23, [](Figure& it) { prospectorHead(it, .17, .2); });
    nugget(figure, him.neck() - Point{0, 5.3 * u}, 40, -.08);
    for (const double side : {-1., 1.})
        drawArm(figure, him, {.side = side, .hand = {side * 2, -3.1}, .turn = -side * .3, .sleeve = .82, .cloth = shirt, .cuff = 0xffd060});
    for (const Point at : Line("70,54 122,70 96,96")) figure.mark(star(at, 4, 13, 2.6), white);
}

void oreCart(Figure& figure) {
    // The first five nuggets form the back row and the last four the front row, which overlaps it.
    // The heap must come before the cart, whose side from y 222 down hides the lower parts.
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

void muleCheers(Figure& figure) {
    figure.add(matter::fur, blob("170,186 208,160 250,182 276,260 276,340 | 166,340 |"), along({180, 180}, {290, 330}, {0xb8b0c8, 0x686080}));
    // The head goes over the body, with {75, 66} landing on {214, 104}. An ear tip at y 2 thus
    // reaches 104 - 64 * 1.36, about 17. muleAlone is used because mule would add the hooves and
    // an outline before the hat is on.
    zoomed(figure, {75, 66}, {214, 104}, 1.36, [](Figure& it) {
        muleAlone(it, .25);
        // The mule's hat, which leaves room for his ears.
        it.add(matter::hide, blob("50,32 | 54,8 66,2 75,6 85,1 96,9 100,32 |"), down(2, 32, {0xffe890, 0xe8b040}), painted(plate(40, 22, 70, 9), 0xe02838));
        it.add(matter::hide, blob("26,38 | 48,28 75,26 102,28 124,38 | 100,42 75,39 50,42"), along({26, 30}, {124, 40}, {0xfff0a0, 0xd89830}),
               drawn(together({curve("34,37 75,30 116,37"), curve("44,39 75,34 106,39")}), {0xa06818, .5}, 1.4));
        // Head and hat get their outline here, which sets them off against the body behind them.
        it.outline({0x281404, .95});
    });
    oreCart(figure);  // the cart that the mule pulls
}

}  // namespace art::slot_wystravel
