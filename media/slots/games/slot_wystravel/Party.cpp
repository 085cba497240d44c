// The prospector has found the nugget of his life, and a cart full besides.
#include "media/parts/Cheering.h"
#include "media/parts/Menswear.h"
#include "media/slots/games/slot_wystravel/Symbols.h"

namespace art::slot_wystravel {

void prospectorCheers(Figure& figure) {
    constexpr Hue shirt{0xff7858, 0xe03028, 0x780c18};
    // The size of the head is the measure for the rest: the nugget floats 5.3 * 21 = 111.3 above
    // the neck, and the head is zoomed by 21 / 23. A new u rescales these, but not the nugget's
    // own radius of 40.
    constexpr double u = 21;
    const Actor him{.face = {.centre = {94, 150}, .size = u, .skin = 0xf4b488, .man = true, .turn = .2}, .hips = {0, 4.5}, .build = 1.36};
    dungarees(figure, him, shirt, 0x380810, {0x80a8f0, 0x2858a8, 0x0c1c58});
    zoomed(figure, {72, 60}, him.face.centre, u / 23, [](Figure& it) { prospectorHead(it, .17, .2); });
    nugget(figure, him.neck() - Point{0, 5.3 * u}, 40, -.08);
    // The side mirrors both the hand and its turn, so the arms are symmetric. They follow the
    // nugget, as the hands have to lie in front of it.
    for (const double side : {-1., 1.})
        reach(figure, him, {.side = side, .hand = {side * 2, -3.1}, .turn = -side * .3, .sleeve = .82, .cloth = shirt, .cuff = 0xffd060});
    for (const Point at : Line("70,54 122,70 96,96")) figure.mark(star(at, 4, 13, 2.6), white);
}

void oreCart(Figure& figure) {
    for (const auto& [at, size] : {std::pair{Point{128, 204}, 17.}, {Point{160, 192}, 20.}, {Point{194, 188}, 22.}, {Point{228, 196}, 19.},
                                   {Point{256, 208}, 15.}, {Point{144, 214}, 19.}, {Point{178, 210}, 21.}, {Point{212, 212}, 20.}, {Point{242, 216}, 17.}})
        nugget(figure, at, size, at.x);
    // The tub narrows from 154 at the top to 122 at the bottom.
    plank(figure, facet("116,222 270,222 254,286 132,286"), 0x3c88e8);
    figure.add(matter::cast(metal::steel), together({wire("110,222 276,222", 10), wire("126,260 260,260", 5)}));
    // The wheels are centred on the tub's lower edge at y 286, so with a radius of 21 they stand
    // on y 307, midway at x 193. The mine scene places the cart by that point.
    for (const double x : {154., 232.}) {
        figure.add(matter::forged(metal::iron, 5), disc({x, 286}, 21), 0xa0a0b0);
        figure.add(matter::cast(metal::steel), together({ring({x, 286}, 21, 16), disc({x, 286}, 6)}));
    }
    for (const Point at : Line("160,186 228,190 196,206")) figure.mark(star(at, 4, 13, 2.6), white);
}

}  // namespace art::slot_wystravel
