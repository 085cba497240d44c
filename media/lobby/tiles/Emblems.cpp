/*
 * Paints a gold medallion with an enamelled face, and small emblems of games composed around the
 * same middle, 90,64. The painters keep no state between calls: each gets the figure and a tile's
 * colours, and adds its parts from back to front, so the order of the lines decides what covers
 * what. Gold and neutral tones are fixed, while the tile's own colour is asked for by the ground
 * it will lie on, gold or white, so that it stands out there.
 */
#include "media/lobby/tiles/Emblems.h"

#include "media/paint/Text.h"
#include "media/tables/Cards.h"

namespace art {

namespace {

// The medallion, the wheel and the lamps are computed from this point. The other emblems have
// their coordinates written out around it and wouldn't move along with it.
const Point middle{90, 64};
const Matter emblemGold = matter::cast(metal::gold);

}  // namespace

Colour TileColours::on(Colour ground) const {
    const double far = std::abs(accent.r - ground.r) + std::abs(accent.g - ground.g) + std::abs(accent.b - ground.b);
    return far > .55 ? accent : saturated(base * 1.25, 1.3);
}

// The enamel ends 6 units inside the gold disc, which leaves the rim. Its light comes from a point
// up on the left of the middle.
void medallion(Figure& p, Colour base) {
    const double radius = 59;
    const Tones enamel{{0, mix(base, 0xffffff, .38)}, {.5, base}, {1, base * .25}};
    p.add(matter::forged(metal::gold, 4.5), disc(middle, radius));
    p.mark(disc(middle, radius - 6), around(middle + Point{-8, -14}, radius * 1.2, enamel));
    // 24 steps of 15 degrees. A ray fills the first half of its step, so light and plain wedges
    // alternate evenly. The studs sit at radius 50, inside the enamel's edge at 53.
    for (int i = 0; i < 24; i++) {
        double a = i * pi / 12;
        p.mark(facet({middle, middle + dial(a, radius - 6), middle + dial(a + pi / 24, radius - 6)}), {0xffffff, .07});
        p.add(emblemGold, disc(middle + dial(a, radius - 9), 1.5));
    }
}

namespace emblem {

void slotMachine(Figure& p, const TileColours& colours) {
    const Colour jewel = colours.onGold();
    // The arm begins at x = 116, within the case that ends at 118, and is added first so that the
    // case hides its lower end.
    p.add(emblemGold, strand("116,74 128,68 129,46", 4.4, 3.4));
    p.add(matter::gem, disc({129, 42}, 6), jewel);
    p.add(matter::forged(metal::gold, 4), plate(56, 34, 62, 60, 11));
    p.mark(plate(61, 47, 52, 28, 4), 0x1a0c14);
    // Windows 15.4 wide and 16.7 apart; x + 7.7 is the middle of each, where the seven goes. The
    // last ends at 111.3, inside the dark plate that ends at 113.
    for (double x : {62.5, 79.2, 95.9}) {
        p.mark(plate(x, 48.5, 15.4, 25, 2.5), down(48, 74, {0xa89890, 0xfffaf0, 0xfffaf0, 0x988880}));
        p.add(matter::forged(metal::gold, 1.2), lettering("7", {typeface::heavy, 22}, {x + 7.7, 61}), 0xffc8a0);
    }
    // 87 is a whole number and is held exactly, so comparing it with == picks out the middle
    // button.
    for (double x : {72., 87., 102.})
        p.add(matter::gem, oval({x, 84}, 4.4, 3.2), x == 87 ? Paint(jewel) : Paint(0xffffff));
    p.add(matter::gem, oval({87, 40.5}, 18, 3), jewel);
}

void wheel(Figure& p, const TileColours& colours) {
    const Colour jewel = colours.onGold();
    auto at = [](double angle, double distance) { return middle + dial(angle, distance); };
    p.add(matter::forged(metal::gold, 3), disc(middle, 40));
    // An even number of pockets, so that the two colours also alternate where the last meets the
    // first.
    for (int i = 0; i < 16; i++) {
        double a = i * pi / 8, b = a + pi / 8;
        // The extra point at 35.6 bends the outer edge outwards, as a straight one would look
        // flat. The inner edge stays straight, because the gold disc of 21 added later covers it.
        Shape pocket = facet({at(a, 35), at((a + b) / 2, 35.6), at(b, 35), at(b, 20), at(a, 20)});
        p.mark(pocket, i % 2 ? Paint(jewel) : Paint(0x1c1624));
        p.add(emblemGold, strand({at(a, 36), at(a, 20)}, 1.4, 1.4));
    }
    p.add(matter::forged(metal::gold, 2.4), disc(middle, 21));
    p.add(matter::enamel, disc(middle, 17), jewel * .6);
    // The half step sets the four arms between the main directions. Their knobs end at 13 + 3 =
    // 16, inside the enamel of 17, and the central disc covers the place where the arms meet.
    for (int arm = 0; arm < 4; arm++) {
        Point end = at((arm + .5) * pi / 2, 13);
        p.add(emblemGold, strand({middle, end}, 4, 2.6));
        p.add(emblemGold, disc(end, 3));
    }
    p.add(emblemGold, disc(middle, 5.6));
    p.add(matter::porcelain, disc(at(.6, 27), 4.2));
}

void cards(Figure& p, const TileColours& colours) {
    const Colour red = colours.onWhite(), black = 0x241c34;
    struct Fanned {
        double turn;
        Suit suit;
        Colour ink;
    };
    // All three are laid out upright at the same place and then turned about 90,108, a point below
    // their lower edge, which spreads them like a held fan. The right one is added last and lies
    // on top.
    for (const Fanned& card : {Fanned{-.42, Suit::heart, red}, {0, Suit::spade, black}, {.42, Suit::diamond, red}}) {
        auto fanned = [&](Shape shape) { return turned(shape, {90, 108}, card.turn); };
        p.add(matter::forged(metal::gold, 2), fanned(plate(71, 36, 38, 54, 5)));
        p.add(matter::paper, fanned(plate(73.4, 38.4, 33.2, 49.2, 3.4)), down(38, 88, {0xffffff, 0xf0e6da}));
        p.add(matter::enamel, fanned(suitShape(card.suit, {90, 63}, 24)), card.ink);
    }
}

void dice(Figure& p, const TileColours& colours) {
    struct Die {
        Point at;
        double turn;
        Line pips;
    };
    // Pips are given from the die's middle. Body and pips are turned about that same point, so
    // they keep their places on the face.
    for (const Die& die :
         {Die{{72, 56}, -.28, "-10,-10 10,10 0,0 -10,10 10,-10"}, {{107, 76}, .24, "-10,-10 0,0 10,10"}}) {
        auto tossed = [&](Shape shape) { return turned(shape, die.at, die.turn); };
        p.add(matter::forged(metal::gold, 5.5), tossed(plate(die.at.x - 20, die.at.y - 20, 40, 40, 9)));
        for (Point pip : die.pips) p.add(matter::gem, tossed(disc(die.at + pip, 3.8)), colours.onGold());
    }
}

// A porcelain bowl tips out two coins of each colour.
void coins(Figure& p, const TileColours& colours) {
    // Circles squashed in height about their own middle give the ellipses of a saucer and a rim
    // seen from above. The ring with an inner radius of 0 is a full disc, and fills the bowl's
    // opening.
    p.add(matter::forged(metal::gold, 3), scaled(disc({90, 88}, 43), {90, 88}, 1, .36));
    p.add(matter::porcelain, blob("60,36 | 62,62 78,74 90,75 102,74 118,62 120,36 |"),
          down(34, 76, {0xffffff, 0xf0e8e0, 0xb8a8b8}));
    p.add(emblemGold, scaled(ring({90, 37}, 31, 27.5), {90, 37}, 1, .3));
    p.mark(scaled(ring({90, 37}, 27.5, 0), {90, 37}, 1, .3), colours.base * .5);
    p.mark(drawn(curve("63,52 78,61 90,63 102,61 117,52"), colours.onWhite(), 3));
    struct Coin {
        Point at;
        Colour colour;
    };
    const Colour red = colours.onWhite();
    for (const Coin& coin : {Coin{{62, 86}, red}, {{81, 92}, 0xfffaf0}, {{101, 92}, red}, {{119, 86}, 0xfffaf0}}) {
        // Each coin is two ovals, the second 4 units higher, so that the lower one shows as its
        // edge. The gold ring goes on the upper one.
        for (double height : {0., -4.}) p.add(matter::gem, oval(coin.at + Point{0, height}, 9.4, 6), coin.colour);
        p.add(emblemGold, scaled(ring(coin.at + Point{0, -4}, 6.2, 4.6), coin.at + Point{0, -4}, 1, .62));
    }
}

// The shadow comes first, and the stem goes under the body. The three panels leave 4 units of the
// gold body between them, from 76 to 80 and from 100 to 104, which read as its edges.
void top(Figure& p, const TileColours& colours) {
    p.mark(oval({92, 104}, 30, 6), {0x000000, .35});
    p.add(matter::forged(metal::gold, 2), plate(86, 20, 8, 26, 3));
    p.add(matter::forged(metal::gold, 4), facet("50,44 90,36 130,44 130,62 90,104 50,62"));
    for (const char* side :
         {"54,48 76,46 76,80 54,61", "80,46 100,46 100,84 90,96 80,84", "104,46 126,48 126,61 104,80"})
        p.add(matter::enamel, facet(side), colours.onGold());
    for (Point at : Line{"65,58 90,60 115,58"}) p.add(matter::forged(metal::gold, 1.4), star(at, 6, 6.4, 3));
}

void dominoes(Figure& p, const TileColours& colours) {
    struct Tile {
        Point at;
        double turn;
        Line pips;
    };
    const Tile tiles[] = {{{70, 64}, -.24, "-7,-25 7,-25 -7,-11 7,-11 0,18"},
                          {{111, 68}, .22, "-7,-25 0,-18 7,-11 -7,11 7,11 -7,18 7,18 -7,25 7,25"}};
    for (const Tile& tile : tiles) {
        // A tile is described around 0,0, moved to its place and then turned about it. The colour
        // run is given in the field's units, as the shape has already been moved by then.
        auto leaning = [&](Shape shape) { return turned(moved(shape, tile.at), tile.at, tile.turn); };
        p.add(matter::forged(metal::gold, 3), leaning(plate(-19, -36, 38, 72, 7)));
        p.add(matter::porcelain, leaning(plate(-16, -33, 32, 66, 5)), down(30, 100, {0xffffff, 0xf6ecd8, 0xd8c4a8}));
        p.add(emblemGold, leaning(plate(-12, -1.2, 24, 2.4, 1.2)));
        // The sign of y is taken before the tile leans, so it tells the upper half, in the game's
        // colour, from the lower one, in dark.
        for (Point pip : tile.pips)
            p.mark(leaning(disc(pip, 3.4)), pip.y < 0 ? Paint(colours.onWhite()) : Paint(0x241c34));
    }
}

// Moves and turns the context and leaves it so; a second call on the same context would start from
// there. In column -1 the remainder can be -1, which still counts as true, while a test for == 1
// would lose that square.
static void chequers(cairo_t* c, Colour colour) {
    const double size = 6.4;
    cairo_translate(c, 110, 36);
    cairo_rotate(c, .5);
    for (int row = 0; row < 6; row++)
        for (int column = -1; column < 6; column++)
            if ((row + column) % 2) painted(plate(column * size, row * size - 4, size, size, 0), colour)(c);
}

void flags(Figure& p, const TileColours& colours) {
    const Shape cloth = blob("110,36 | 120,44 132,44 | 128,56 118,70 | 107,69 95,61 |");
    p.twins(emblemGold, strand("70,102 112,34", 3.6, 3));
    p.twins(emblemGold, disc({113, 32}, 3.6));
    p.twins(matter::cloth, cloth, 0xffffff, [](cairo_t* c) { chequers(c, 0x1c1624); });
    // The left one takes the game's colour.
    p.add(matter::cloth, mirrored(cloth, 90), 0xffffff, [&](cairo_t* c) {
        // Maps x to 180 - x, the same mirroring about 90 as the cloth's, so the pattern's start at
        // 110 lands at 70. The shift has to come before the flip. This cloth is painted over the
        // left one of the dark pair.
        cairo_translate(c, 180, 0);
        cairo_scale(c, -1, 1);
        chequers(c, colours.onWhite());
    });
}

void lamps(Figure& p, const TileColours& colours) {
    const Colour dark = colours.onGold() * .55, bright = mix(colours.onGold(), 0xffffff, .25);
    p.add(matter::forged(metal::gold, 3), ring(middle, 42, 25));
    // Twelve lamps on the middle line of the ring, (42 + 25) / 2 = 33.5. Numbers 0, 3, 6 and 9 are
    // lit, a quarter turn apart, and their glow is laid over the finished lamp.
    for (int i = 0; i < 12; i++) {
        bool lit = i % 3 == 0;
        Point at = middle + dial(i * pi / 6, 33.5);
        p.add(matter::gem, disc(at, 5.8), lit ? bright : dark);
        if (lit) p.lamp(at, 13, alpha(bright, .8));
    }
    p.add(matter::chased(metal::gold, 7), star(middle, 5, 21, 9));
}

void balls(Figure& p, const TileColours& colours) {
    struct Ball {
        Point at;
        double size;
        const char* figure;
    };
    // Three discs on each other: the coloured ball, gold at .64 of its size and white at .52. What
    // is left of the gold is a ring, 2.4 units wide on the ball of 20.
    for (const Ball& ball : {Ball{{90, 46}, 18, "0"}, {{68, 76}, 19, "4"}, {{111, 77}, 20, "7"}}) {
        p.add(matter::gem, disc(ball.at, ball.size), colours.onGold());
        p.add(matter::forged(metal::gold, 1.6), disc(ball.at, ball.size * .64));
        p.mark(disc(ball.at, ball.size * .52), 0xfffdf4);
        p.mark(lettering(ball.figure, {typeface::heavy, ball.size * .88}, ball.at), 0x241c34);
    }
}

}  // namespace emblem

}  // namespace art
