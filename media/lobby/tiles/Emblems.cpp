// Eight emblems, one for each kind of game, in gold on a medallion of the game's colour.
#include "media/lobby/tiles/Emblems.h"
#include "media/paint/Text.h"
#include "media/tables/Cards.h"

namespace art {

namespace {

const Point middle{90, 64};
const Matter wire = matter::cast(metal::gold);

// Of the game's two colours the one that stands out more against what it lies on.
struct Colours {
    Colour base, accent;

    Colour on(uint32_t ground) const {
        Colour under = ground;
        double far = std::abs(accent.r - under.r) + std::abs(accent.g - under.g) + std::abs(accent.b - under.b);
        return far > .55 ? accent : saturated(base * 1.25, 1.3);
    }
    Colour onGold() const { return on(0xf0b84a); }
    Colour onWhite() const { return on(0xffffff); }
};

void medallion(Figure& p, Colour base) {
    const double radius = 59;
    const Tones enamel{{0, mix(base, 0xffffff, .38)}, {.5, base}, {1, base * .25}};
    p.add(matter::forged(metal::gold, 4.5), disc(middle, radius));
    p.mark(disc(middle, radius - 6), around(middle + Point{-8, -14}, radius * 1.2, enamel));
    for (int i = 0; i < 24; i++) {
        double a = i * pi / 12;
        p.mark(facet({middle, middle + dial(a, radius - 6), middle + dial(a + pi / 24, radius - 6)}), {0xffffff, .07});
        p.add(wire, disc(middle + dial(a, radius - 9), 1.5));
    }
}

void slotMachine(Figure& p, const Colours& colours) {
    const Colour jewel = colours.onGold();
    p.add(wire, strand("116,74 128,68 129,46", 4.4, 3.4));
    p.add(matter::gem, disc({129, 42}, 6), jewel);
    p.add(matter::forged(metal::gold, 4), plate(56, 34, 62, 60, 11));
    p.mark(plate(61, 47, 52, 28, 4), 0x1a0c14);
    for (double x : {62.5, 79.2, 95.9}) {
        p.mark(plate(x, 48.5, 15.4, 25, 2.5), down(48, 74, {0xa89890, 0xfffaf0, 0xfffaf0, 0x988880}));
        p.add(matter::forged(metal::gold, 1.2), lettering("7", {typeface::heavy, 22}, {x + 7.7, 61}), 0xffc8a0);
    }
    for (double x : {72., 87., 102.})
        p.add(matter::gem, oval({x, 84}, 4.4, 3.2), x == 87 ? Paint(jewel) : Paint(0xffffff));
    p.add(matter::gem, oval({87, 40.5}, 18, 3), jewel);
}

void wheel(Figure& p, const Colours& colours) {
    const Colour jewel = colours.onGold();
    auto at = [](double angle, double distance) { return middle + dial(angle, distance); };
    p.add(matter::forged(metal::gold, 3), disc(middle, 40));
    for (int i = 0; i < 16; i++) {
        double a = i * pi / 8, b = a + pi / 8;
        Shape pocket = facet({at(a, 35), at((a + b) / 2, 35.6), at(b, 35), at(b, 20), at(a, 20)});
        p.mark(pocket, i % 2 ? Paint(jewel) : Paint(0x1c1624));
        p.add(wire, strand({at(a, 36), at(a, 20)}, 1.4, 1.4));
    }
    p.add(matter::forged(metal::gold, 2.4), disc(middle, 21));
    p.add(matter::enamel, disc(middle, 17), jewel * .6);
    for (int arm = 0; arm < 4; arm++) {
        Point end = at((arm + .5) * pi / 2, 13);
        p.add(wire, strand({middle, end}, 4, 2.6));
        p.add(wire, disc(end, 3));
    }
    p.add(wire, disc(middle, 5.6));
    p.add(matter::porcelain, disc(at(.6, 27), 4.2));
}

void cards(Figure& p, const Colours& colours) {
    const Colour red = colours.onWhite(), black = 0x241c34;
    struct Fanned {
        double turn;
        Suit suit;
        Colour ink;
    };
    for (const Fanned& card : {Fanned{-.42, Suit::heart, red}, {0, Suit::spade, black}, {.42, Suit::diamond, red}}) {
        auto fanned = [&](Shape shape) { return turned(shape, {90, 108}, card.turn); };
        p.add(matter::forged(metal::gold, 2), fanned(plate(71, 36, 38, 54, 5)));
        p.add(matter::paper, fanned(plate(73.4, 38.4, 33.2, 49.2, 3.4)), down(38, 88, {0xffffff, 0xf0e6da}));
        p.add(matter::enamel, fanned(suitShape(card.suit, {90, 63}, 24)), card.ink);
    }
}

void dice(Figure& p, const Colours& colours) {
    struct Die {
        Point at;
        double turn;
        Line pips;
    };
    for (const Die& die :
         {Die{{72, 56}, -.28, "-10,-10 10,10 0,0 -10,10 10,-10"}, {{107, 76}, .24, "-10,-10 0,0 10,10"}}) {
        auto tossed = [&](Shape shape) { return turned(shape, die.at, die.turn); };
        p.add(matter::forged(metal::gold, 5.5), tossed(plate(die.at.x - 20, die.at.y - 20, 40, 40, 9)));
        for (Point pip : die.pips) p.add(matter::gem, tossed(disc(die.at + pip, 3.8)), colours.onGold());
    }
}

void chequers(cairo_t* c, Colour colour) {
    const double size = 6.4;
    cairo_translate(c, 110, 36);
    cairo_rotate(c, .5);
    for (int row = 0; row < 6; row++)
        for (int column = -1; column < 6; column++)
            if ((row + column) % 2) painted(plate(column * size, row * size - 4, size, size, 0), colour)(c);
}

void flags(Figure& p, const Colours& colours) {
    const Shape cloth = blob("110,36 | 120,44 132,44 | 128,56 118,70 | 107,69 95,61 |");
    p.twins(wire, strand("70,102 112,34", 3.6, 3));
    p.twins(wire, disc({113, 32}, 3.6));
    p.twins(matter::cloth, cloth, 0xffffff, [](cairo_t* c) { chequers(c, 0x1c1624); });
    // The left one takes the game's colour.
    p.add(matter::cloth, mirrored(cloth, 90), 0xffffff, [&](cairo_t* c) {
        cairo_translate(c, 180, 0);
        cairo_scale(c, -1, 1);
        chequers(c, colours.onWhite());
    });
}

void lamps(Figure& p, const Colours& colours) {
    const Colour dark = colours.onGold() * .55, bright = mix(colours.onGold(), 0xffffff, .25);
    p.add(matter::forged(metal::gold, 3), ring(middle, 42, 25));
    for (int i = 0; i < 12; i++) {
        bool lit = i % 3 == 0;
        Point at = middle + dial(i * pi / 6, 33.5);
        p.add(matter::gem, disc(at, 5.8), lit ? bright : dark);
        if (lit) p.lamp(at, 13, alpha(bright, .8));
    }
    p.add(matter::chased(metal::gold, 7), star(middle, 5, 21, 9));
}

void balls(Figure& p, const Colours& colours) {
    struct Ball {
        Point at;
        double size;
        const char* figure;
    };
    for (const Ball& ball : {Ball{{90, 46}, 18, "0"}, {{68, 76}, 19, "4"}, {{111, 77}, 20, "7"}}) {
        p.add(matter::gem, disc(ball.at, ball.size), colours.onGold());
        p.add(matter::forged(metal::gold, 1.6), disc(ball.at, ball.size * .64));
        p.mark(disc(ball.at, ball.size * .52), 0xfffdf4);
        p.mark(lettering(ball.figure, {typeface::heavy, ball.size * .88}, ball.at), 0x241c34);
    }
}

// A square board, seen from a corner.
void board(Figure& p, const Colours& colours) {
    const Point at{90, 66};
    auto lying = [&](Shape shape) { return scaled(turned(shape, at, pi / 4), at, 1, .62); };
    const Shape wood = lying(plate(59, 35, 62, 62, 5));
    p.add(matter::forged(metal::gold, 2), moved(wood, {0, 5}));
    p.add(matter::forged(metal::gold, 3), wood);
    for (int i = 0; i < 16; i++) {
        int row = i / 4, column = i % 4;
        p.mark(lying(plate(64 + column * 13, 40 + row * 13, 13, 13, 0)),
               (row + column) % 2 ? Paint(0x2a1c2c) : Paint(0xfff4dc));
    }
    struct Piece {
        Point at;
        Colour colour;
    };
    for (const Piece& piece :
         {Piece{{90, 48}, 0xfff8ec}, {{70, 62}, colours.onGold()}, {{102, 74}, colours.onGold()}}) {
        const Point top = piece.at + Point{0, -5};
        for (Point floor : {piece.at, top}) p.add(matter::gem, oval(floor, 10, 6.4), piece.colour);
        p.add(wire, scaled(ring(top, 6.6, 4.6), top, 1, .64));
    }
}

}  // namespace

void drawEmblem(Figure& p, Emblem emblem, Colour base, Colour accent) {
    const Colours colours{base, accent};
    medallion(p, base);
    switch (emblem) {
        case Emblem::slot:
            return slotMachine(p, colours);
        case Emblem::roulette:
            return wheel(p, colours);
        case Emblem::cards:
            return cards(p, colours);
        case Emblem::dice:
            return dice(p, colours);
        case Emblem::race:
            return flags(p, colours);
        case Emblem::lampRing:
            return lamps(p, colours);
        case Emblem::numbers:
            return balls(p, colours);
        case Emblem::boards:
            return board(p, colours);
    }
}

}  // namespace art
