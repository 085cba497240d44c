// The pictures of the wheel's layers. Their sizes fit the path on which the client moves the ball.
#include "media/tables/RouletteWheel.h"
#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette {

namespace {

constexpr double wheelRadius = 320;  // in units of the stage

RouletteLook wheelLookOf(const Game& game) {
    const auto& wheel = game.wheel;
    RouletteLook look = salonRoulette();
    look.numbers = wheel.pockets;
    look.colourOf = [&wheel, &numbers = game.look.numbers](int number) {
        const Hue& hue = numbers.of(tables::colourOf(wheel, number));
        return mix(hue.body, hue.light, .2);
    };
    look.metal = game.look.metal;
    look.wood = look.cone = game.look.wood;
    look.hub = game.look.hub;
    look.lacquered = game.look.lacquered;
    look.rimTo = .934;  // small enough for the whole wheel to lie on the stage
    return look;
}

// A marker for the number that has won: an enamel plate on a gold foot. It stands at a chip's far edge, and leaves the
// chip's value free.
void marker(cairo_t* c, const Look& look, Size size) {
    const double x = size.w / 2;
    added(filled(fading({x, 18}, 27, alpha(look.accent, .7))))(c);
    Figure figure(c, size);
    figure.add(matter::cast(metal::gold), together({oval({x, 35}, 14, 4), plate(x - 4, 28, 8, 7, 2)}));
    figure.add(matter::cast(metal::gold), plate(x - 23, 0, 46, 33, 13));
    figure.add(matter::lacquer(2), plate(x - 20, 3, 40, 27, 10.5), down(3, 30, {0x4c5470, 0x181c2c}));
    figure.outline({0x140c20, .9}, 1.1);
    place(c, figure.canvas, 2);
}

// A ray of light from the wheel's middle to the right, which ends around the ball and its pocket.
void ray(cairo_t* c, Size size) {
    const Point middle{size.w / 2, size.h / 2}, ball = middle + Point{150, 0};
    Layer light(c);
    painted(facet({middle, ball + Point{8, -17}, ball + Point{8, 17}}),
        along(middle, ball, {{0, {0xffe890, .2}}, {.6, {0xffe890, .55}}, {1, {0xfff8d0, .3}}}))(light);
    blur(light, 2.4);
    light.put(c);
    painted(disc(ball, 25), around(ball, 9, 25, {{0, {0xfff4b0, 0}}, {.2, {0xffe060, .85}}, {1, {0xffc020, 0}}}))(c);
    drawn(disc(ball, 15), {0xfffbe0, .95}, 2.4)(c);
}

// An enamel disc in a gold rim, in a burst of light. The client writes the number on it.
void shield(cairo_t* c, const Look& look, tables::Colour colour, Size size) {
    const Hue& hue = look.numbers.of(colour);
    const Point middle{size.w / 2, size.h / 2};
    const double reach = middle.x - 3, radius = 96;
    painted(disc(middle, reach), around(middle, radius * .9, reach, {{0, {0x0c0408, .8}}, {1, {0x0c0408, 0}}}))(c);
    Layer burst(c);
    for (int i = 0; i < 32; i++)
        painted(strand({polar(middle, i * pi / 16, radius), polar(middle, i * pi / 16, reach - (i % 2) * 16 - (i % 4 == 2) * 8)}, 8, 1),
            {0xffe070, i % 2 ? .6 : .95})(burst);
    shadow(c, burst, {0xffa020, .8}, {}, 5, 1.4);
    burst.put(c);
    Figure plate(c, size);
    plate.add(matter::cast(*look.metal), ring(middle, radius + 6, radius - 8));
    plate.add(matter::lacquer(6), disc(middle, radius - 8), around(middle - Point{26, 36}, middle, radius, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}}));
    plate.mark(drawn(disc(middle, radius - 17), alpha(toneAt(metal::gold, .8), .8), 2));
    plate.mark(clipped(disc(middle, radius - 10), painted(oval(middle - Point{0, 62}, 74, 42),
        down(middle.y - 100, middle.y - 20, {{0, {0xffffff, .42}}, {1, {0xffffff, .03}}}))));
    for (int i = 0; i < 24; i++) plate.add(matter::pearl, disc(polar(middle, i * pi / 12, radius - 1), 2.6), 0xfff4c0);
    plate.outline({0x1c0a04, .9}, 1.4);
    place(c, plate.canvas, 4);
}

template <class Draw>
Gallery::Draw layer(const Game& game, Draw draw) {
    return [game, draw](cairo_t* c, const Wanted& wanted) {
        draw(c, Point{wanted.size.w / 2, wanted.size.h / 2}, wheelRadius, wheelLookOf(game));
    };
}

}  // namespace

void heartOfWheel(cairo_t* c, const Game& game, Point middle, double radius) {
    constexpr double seen = .66;  // the visible share of the wheel, up to the outer ends of its numbers
    Layer heart(c, Area{middle.x, middle.y, 0, 0}.grown(radius + 2)), rim = heart.blank();
    const RouletteLook look = wheelLookOf(game);
    rouletteRing(heart, middle, radius / seen, look, .3);
    rouletteBowl(heart, middle, radius / seen, look);
    fade(heart, painted(disc(middle, radius), white));
    drawn(disc(middle, radius - 1), white, radius * .1)(rim);
    illuminate(rim, matter::cast(*game.look.metal));
    heart.merge(rim);
    place(c, heart, 4);
}

void addWheel(Gallery& gallery, const Game& game) {
    const auto& wheel = game.wheel;
    gallery.add(wheel.ring.key, layer(game, [](auto... all) { rouletteRing(all...); }));
    gallery.add(wheel.bowl.key, layer(game, rouletteBowl));
    gallery.add(wheel.rim.key, layer(game, rouletteRim));
    gallery.add(wheel.ball.key, [](cairo_t* c, const Wanted& wanted) {
        rouletteBall(c, {wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w * .48);
    });
    gallery.add(wheel.marker.key, [&look = game.look](cairo_t* c, const Wanted& wanted) { marker(c, look, wanted.size); });
    gallery.add(wheel.glow.key, [](cairo_t* c, const Wanted& wanted) {  // white, since the client colours the glow
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        filled(around(middle, middle.x, {{0, {0xffffff, .8}}, {.45, {0xffffff, .72}}, {.6, {0xffffff, .36}}, {.8, {0xffffff, .1}}, {1, {0xffffff, 0}}}))(c);
    });
    gallery.add(wheel.ray.key, [](cairo_t* c, const Wanted& wanted) { ray(c, wanted.size); });
    for (const auto colour : {tables::Colour::green, tables::Colour::red, tables::Colour::black})
        gallery.add(tables::shieldOf(wheel, colour), [colour, &look = game.look](cairo_t* c, const Wanted& wanted) { shield(c, look, colour, wanted.size); });
}

}  // namespace art::roulette
