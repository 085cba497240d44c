// The wheel's layers, sized so that the ball's way in the game runs over what is drawn.
#include "media/tables/RouletteWheel.h"
#include "media/tables/roulette/RouletteArt.h"

namespace art::roulette {

namespace {

constexpr double wheelRadius = 320;  // on the stage

RouletteLook wheelLookOf(const Game& game) {
    const auto& wheel = game.wheel;
    RouletteLook look = salonRoulette();
    look.numbers = wheel.pockets;
    look.colourOf = [&wheel](int number) -> Colour {
        const auto colour = tables::colourOf(wheel, number);
        return colour == tables::Colour::green ? 0x119a48 : colour == tables::Colour::red ? 0xd41c34 : 0x1a1a26;
    };
    look.metal = game.look.metal;
    look.wood = look.cone = game.look.wood;
    look.hub = game.look.hub;
    return look;
}

template <class Draw>
Gallery::Draw layer(const Game& game, Draw draw) {
    return [game, draw](cairo_t* c, const Wanted& wanted) {
        draw(c, Point{wanted.size.w / 2, wanted.size.h / 2}, wheelRadius, wheelLookOf(game));
    };
}

}  // namespace

void heartOfWheel(cairo_t* c, const Game& game, Point middle, double radius) {
    constexpr double seen = .66;  // of the wheel, to the outer ends of its numbers
    Layer heart(c, Area{middle.x, middle.y, 0, 0}.grown(radius + 2)), rim = heart.blank();
    const RouletteLook look = wheelLookOf(game);
    rouletteRing(heart, middle, radius / seen, look, .3);
    rouletteBowl(heart, middle, radius / seen, look);
    fade(heart, painted(disc(middle, radius), white));
    drawn(disc(middle, radius - 1), white, radius * .1)(rim);
    lit(rim, matter::cast(*game.look.metal));
    heart.merge(rim);
    place(c, heart, 4);
}

void addWheel(Gallery& gallery, const Game& game) {
    const auto& wheel = game.wheel;
    gallery.add(wheel.ring.key, layer(game, [](auto... all) { rouletteRing(all...); }));
    gallery.add(wheel.bowl.key, layer(game, rouletteBowl));
    gallery.add(wheel.rim.key, layer(game, rouletteRim));
    gallery.add(wheel.ball.key, [](cairo_t* c, const Wanted& wanted) {
        rouletteBall(c, {wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w * .42);
    });
    gallery.add(wheel.marker.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        look.marker(figure);
        place(c, figure.canvas, 2);
    });
}

}  // namespace art::roulette
