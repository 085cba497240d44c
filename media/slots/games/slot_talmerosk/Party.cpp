// Who celebrates what is won: the cat, who has caught a fish from another world, and the tug with a net full of coins.
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

// It lives in a drop of its own sea.
static void fishInItsDrop(Figure& figure, Point middle, double radius) {
    figure.add(matter::glass, disc(middle, radius), around(middle - Point{6, 8}, radius * 1.3, {0xe8ffff, 0x70d8ff, 0x2880e0}));
    const Point fish = middle + Point{-1, 2};
    figure.add(matter::wax, together({leaf(fish + Point{9, 0}, fish + Point{20, -10}, 5), leaf(fish + Point{9, 0}, fish + Point{20, 9}, 5)}), 0xff7020);
    figure.add(matter::wax, oval(fish, 13, 9), 0xffa030, drawn(together({curve({fish + Point{2, -9}, fish + Point{4, 9}})}), white, 4));
    figure.mark(disc(fish + Point{-7, -2}, 3.4), white);
    figure.mark(disc(fish + Point{-7.6, -2}, 1.8), 0x141028);
    figure.mark(drawn(arc(middle, radius * .8, 3.4, 4.5), white, 3.4));
}

void catCheers(Figure& figure) {
    Sculpture cat;
    const Vec neck{86, 186, 0};
    // The tail starts at z = -30, behind the body, and comes forward to 0 while it thins from 12
    // to 8. The stripes run aslant because the sine depends on x and y together.
    cat.mass(finish::fur, 8).chain({{{96, 300, -30}, 12}, {{150, 306, -24}, 12}, {{176, 272, -10}, 11}, {{164, 236, 0}, 8}}, 0xff9428)
        .pattern([](Vec at, Colour before) { return std::sin(at.x * .3 + at.y * .2) > .5 ? mix(before, 0xc04c08, .8) : before; });
    spacesuit(cat, neck, {-62, -50, 20}, {72, 14, 40});
    // Suit and helmet are both placed from the neck, so moving it moves the cat as a whole; here
    // the helmet's middle comes to {86, 124, 24}.
    catInHelmet(cat, Joint(neck + Vec{0, -62, 24}, {.turn = .28, .nod = .02, .tilt = .08}), 1.24, 0, .5);
    cat.put(figure);
    // The offset of -62 and the size of 1.24 repeat those of the helmet and have to change with
    // them.
    glint(figure, {neck.x + 2, neck.y - 62}, 1.24);
    // Measured from the neck, the right hand is at {158, 200}. The drop ends at y = 187 and so
    // floats just above it; it does not follow if the neck is moved.
    fishInItsDrop(figure, {158, 160}, 27);
}

void tugCheers(Figure& figure) {
    figure.add(matter::cast(metal::steel), together({wire("286,230 284,60", 9), wire("286,62 222,34", 7), wire("284,110 244,46", 4)}));
    figure.mark(drawn(curve("222,34 222,54"), 0xc8d4f8, 3));
    figure.stamp([](cairo_t* c) {
        for (const Point at : Line("196,92 222,84 246,94 208,74 234,72 206,108 232,108 220,98")) starCoin(c, at, 15, {.3, at.x, at.y});
    });
    // The net comes after the coins so that its strings cross over them.
    const Shape net = blob("222,50 | 250,76 258,100 240,124 222,128 204,124 186,100 194,76");
    figure.mark(clipped(net, [](cairo_t* c) {
        for (double x = 120; x < 330; x += 15) drawn(together({curve({{x, 40}, {x + 60, 140}}), curve({{x, 40}, {x - 60, 140}})}), 0x3fe8ff, 2.2)(c);
    }));
    figure.mark(drawn(net, 0x3fe8ff, 3));
    // The last argument, a laugh of 1, makes the tug open its mouth, and the fixed phase of .3
    // holds flames and gaze still.
    zoomed(figure, {75, 76}, {214, 204}, 1.14, [](Figure& it) { wildTugAlone(it, .3, 1); }, -.08);
}

}  // namespace art::slot_talmerosk
