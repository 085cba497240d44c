#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

const Point far{480, 420};  // the street's end
const std::uint32_t paints[] = {0xe6188c, 0x12b8c8, 0xff7a1c, 0x6a3ae0, 0x3cc84a, 0xf0304a};

// A point on the houses' fronts: `depth` 0 is beside us, 1 at the street's end; `height` counts from the ground.
Point onFront(bool right, double depth, double height) {
    const double near = 1 - depth;
    return {far.x + (right ? 1 : -1) * lerp(100, 560, near),
            lerp(far.y + 10, 700, near) - height * lerp(.24, 1.5, near)};
}

Shape wall(bool right, double from, double to, double low, double high) {
    return facet(
        {onFront(right, from, low), onFront(right, to, low), onFront(right, to, high), onFront(right, from, high)});
}

void house(cairo_t* c, bool right, double from, double to, std::uint32_t paint, double height) {
    const Colour front = mix(paint, 0xffe9a0, .2);
    painted(wall(right, from, to, 0, height), along(onFront(right, from, 0), onFront(right, to, 0),
                                                    {{0, front * .92}, {1, mix(front, 0xffd91a, .35)}}))(c);
    painted(wall(right, from, to, height - 8, height + 12), mix(front, white, .6))(c);
    for (int column = 0; column < 2; ++column)
        for (double low = 190; low + 90 < height; low += 130) {
            const double a = lerp(from, to, .14 + column * .44), b = lerp(from, to, .42 + column * .44);
            painted(wall(right, a, b, low - 6, low + 84), mix(front, white, .75))(c);
            painted(wall(right, lerp(a, b, .12), lerp(a, b, .88), low, low + 76),
                    down(onFront(right, a, low + 76).y, onFront(right, a, low).y, {0x2a5ac8, 0x9ae0ff}))(c);
            painted(wall(right, a, b, low - 16, low - 4), front * .6)(c);
        }
    // A zigzag awning over the shop.
    painted(wall(right, lerp(from, to, .1), lerp(from, to, .9), 0, 110), 0x5a0a3c)(c);
    for (int i = 0; i < 8; ++i) {
        const double a = lerp(from, to, i / 8.), b = lerp(from, to, (i + 1) / 8.);
        const Point out{right ? -34. * (1 - a) - 6 : 34. * (1 - a) + 6, 16 * (1 - a)};
        const Point upperA = onFront(right, a, 150), upperB = onFront(right, b, 150),
                    lowerA = onFront(right, a, 112) + out, lowerB = onFront(right, b, 112) + out;
        painted(facet({upperA, upperB, lowerB, (lowerA + lowerB) * .5 + Point{0, 20 * (1 - a) + 4}, lowerA}),
                i % 2 ? Paint(0xffffff) : Paint(0xf0304a))(c);
    }
}

// Flags on a line that sags between two houses.
void bunting(cairo_t* c, Point from, Point to, double sag, double size) {
    const Line line{from, (from + to) * .5 + Point{0, sag}, to};
    drawn(curve(line), 0x5a0a3c, 1.6)(c);
    int i = 0;
    for (Point at : placesAlong(line, size * 1.15)) {
        const Colour colour = paints[i++ % 6];
        painted(facet({at + Point{-size / 2, 0}, at + Point{size / 2, 0}, at + Point{0, size * 1.1}}),
                down(at.y, at.y + size, {{0, mix(colour, white, .25)}, {1, colour}}))(c);
    }
}

void confetti(cairo_t* c) {
    Dice dice(6);
    for (int i = 0; i < 260; ++i) {
        const Point at{dice.between(0, 960), dice.between(0, 640)};
        const double size = dice.between(3, 9) * (std::abs(at.x - 480) < 200 ? .6 : 1), turn = dice.between(0, pi);
        painted(turned(plate(at.x - size / 2, at.y - size * .3, size, size * dice.between(.25, .7), 1), at, turn),
                {paints[i % 6], .95})(c);
    }
}

}  // namespace

void carnival(Layer& picture, Scene scene) {
    sky(picture, {{0, 0xff9a0c}, {.35, 0xffd01a}, {.66, 0xfff6b0}, {1, 0xffe060}}, {{480, 330}, 0xfffff0, .6},
        {.colour = white, .amount = .25, .stretch = 3, .lowest = 300, .seed = 5});
    for (int i = 0; i < 16; ++i) {
        const double way = i * pi / 8;
        painted(facet({{480, 330}, Point{480, 330} + dial(way, 900), Point{480, 330} + dial(way + pi / 16, 900)}),
                {0xffffff, .2})(picture);
    }
    painted(facet({{far.x - 90, far.y}, {far.x + 90, far.y}, {1100, 660}, {-140, 660}}),
            down(far.y, 640, {0xffe9b0, 0xf0a05a, 0xb0486a}))(picture);
    const double steps[] = {1, .86, .68, .44, -.06};
    const double heights[] = {380, 470, 400, 500};
    for (int i = 0; i < 4; ++i)
        for (bool right : {false, true})
            house(picture, right, steps[i + 1], steps[i], paints[(i * 2 + right * 3) % 6], heights[(i + right) % 4]);
    mist(picture, 330, 460, 0xfff0a0, .55);
    for (const auto& [depth, height, sag, size] :
         {std::tuple{.72, 330., 26., 11.}, {.5, 330., 40., 19.}, {.2, 330., 60., 32.}})
        bunting(picture, onFront(false, depth, height), onFront(true, depth, height), sag, size);
    confetti(picture);
    settle(picture, scene, 0x5a0a3c);
}

}  // namespace art
