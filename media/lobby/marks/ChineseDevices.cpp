/*
 * Paints ornaments into the figure of a word mark, as layers in which later parts cover earlier
 * ones. Some stand at fixed coordinates around x = 240, the middle of the mark, while others take
 * their place and size from a letter's box or reuse the outlines of the letters themselves.
 */
#include "media/lobby/marks/ChineseDevices.h"

#include "media/lobby/places/Motifs.h"

namespace art::device {

void drum(Figure& p, const Word&) {
    constexpr Point heart{240, 86};
    // Each stick starts low on the opposite side, so the two cross: for side 1 it runs from (140,
    // 152) to (352, 24). The drum is added afterwards and hides the crossing.
    for (const double side : {-1., 1.}) {
        const Point head = heart + Point{side * 112, -62};
        p.add(matter::wood, strand({heart + Point{-side * 100, 66}, head}, 6, 8), 0xe0a860);
        p.add(matter::silk, disc(head, 12), 0xf0281e);
    }
    p.add(matter::lacquered, disc(heart, 78), down(8, 164, {0xf0382a, 0xa00c14}));
    // Steps of pi / 12 close the circle with 24 studs, on the rim between the skin's radius of 60
    // and the body's 78.
    for (int i = 0; i < 24; ++i) p.add(matter::cast(metal::gold), disc(heart + dial(i * pi / 12, 69), 3.8));
    p.add(matter::paper, disc(heart, 60), around(heart, 60, {0x9a1418, 0x6a0a10, 0x3a0408}), drawn(disc(heart, 50), 0xffd060, 2.4));
}

void moonInU(Figure& p, const Word& word) {
    // The word must contain a U, because `box` takes the front of the list of matches.
    const Box u = word.box('U');
    const Point moon = u.at(.612, .56);  // the moon lies in the U's bowl
    const double size = u.width() * .125;
    p.add(matter::pearl, disc(moon, size), around(moon, size, {0xffffff, 0xfff6dc, 0xf0dca8}), [&](cairo_t* c) {
        // The spots are given in units of the moon's radius, so they move and grow with it.
        for (const Point sea : Line{"-.35,-.3 .3,-.45 .2,.1"}) painted(disc(moon + sea * size, size * .2), {0xb8b0b0, .35})(c);
    });
    for (const Point at : Line{"338,140 392,42"}) p.add(matter::pearl, motif::cloudScroll(at, 28), 0xb8c4e8, motif::cloudCurls(at, 28, 0x34447e));
}

void twoWings(Figure& p, const Word&) {
    for (const double side : {-1., 1.}) motif::wing(p, {240 + side * 132, 104}, side, 104, 0xfff4e8, 0xf79c6c);
}

void signBoard(Figure& p, const Word&) {
    p.add(matter::lacquer(3), plate(14, 32, 452, 122, 26), down(32, 154, {0x2a2e3a, 0x14161d}));
    const Shape tube = plate(22, 40, 436, 106, 20);
    p.shine(drawn(tube, {0xff6f61, .9}, 7), 4);
    p.mark(drawn(tube, 0xffd8d0, 2.4));
}

void neonTubes(Figure& p, const Word& word) {
    const Shape letters = word.without("");
    p.mark(letters, 0x0c3c34);
    // The strokes narrow from 7 to 4 to 1.8 and end nearly white, which leaves a bright core
    // inside the green glow.
    p.shine(drawn(letters, {0x4dffc3, .85}, 7), 4);
    p.mark(drawn(letters, 0x4dffc3, 4));
    p.mark(drawn(letters, 0xf0fff8, 1.8));
}

}  // namespace art::device
