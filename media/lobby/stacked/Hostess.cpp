#include "media/lobby/stacked/Hostess.h"

#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"

namespace art {

namespace {

// She is drawn on a field of 265 x 260, around this line.
constexpr double spine = 128;
constexpr Face hostessFace{.centre = {spine, 42},
                           .size = 15.5,
                           .skin = 0xffcfa6,
                           .lips = 0xe0244c,
                           .iris = 0x8a5a2c,
                           .eyeSize = 1.1,
                           .smile = .8};

Drawing waves(const Line& lock) {
    return all({drawn(curve(lock), {0x9a5a7a, .55}, 1.3), drawn(moved(curve(lock), {3, 1}), {0x000000, .5}, 1),
                drawn(moved(curve(lock), {-3, 1}), {0x7a3a5a, .5}, .8)});
}

void hostessHair(Figure& p, bool before) {
    const Paint dark = down(14, 100, {0x4a2038, 0x24101e, 0x160812});
    if (!before)
        return p.add(matter::fur, blob("128,13 147,21 152,44 151,62 157,78 148,92 128,84 108,92 100,78 105,62 104,44 109,21"), dark,
                     all({waves("110,40 108,62 104,78 110,88"), waves("146,40 147,62 152,78 146,88")}));
    p.add(matter::fur, blob("121,16 | 138,16 149,28 148,52 | 142,36 130,29 121,23 |"), dark, waves("123,19 138,23 146,40"));
    p.add(matter::fur, blob("122,16 | 122,24 | 114,34 109,52 | 107,32 112,20"), dark, waves("119,19 112,28 109,42"));
}

void hostessGown(Figure& p, const Hue& hue) {
    const Drawing sequins = [](cairo_t* c) {
        Dice dice(7);
        for (int i = 0; i < 900; ++i)
            painted(disc({dice.between(84, 176), dice.between(88, 262)}, dice.between(.5, 1.1)),
                    Colour{i % 3 ? 0xffd0e8u : 0x7a0a48u, dice.between(.25, .9)})(c);
    };
    const Shape gown = blob("108,95 | 117,91 128,98 | 139,91 148,95 | 147,110 142,130 149,152 152,174 146,206 150,232 170,262 | "
                            "88,262 | 108,232 111,206 104,174 107,152 114,130 109,110");
    p.add(matter::silk, gown, glazed(60, 300, hue),
          all({sequins, folds({129, 196}, .9, 80, 7, alpha(hue.deep, .45), alpha(hue.light, .3))}));
    p.add(matter::silk, strand("114,130 128,133 142,130", 6, 6), 0xffe0a8);
    bow(p, {138, 133}, 13, 0xffe0a8);
    for (const Point at : Line{"118,108 140,166 114,186 136,222 142,104"}) {
        p.lamp(at, 4, {0xffffff, .8});
        p.mark(star(at, 4, 4, .6), white);
    }
}

void hostessFan(Figure& p, Point root) {
    for (const int i : {-3, 3, -2, 2, -1, 1, 0})
        feather(p, {root, root + dial(.16 + i * .25, 44), 7.4, i % 2 ? 0xffb8dcu : 0xffe0a8u, white, i * .5});
    p.add(matter::cast(metal::gold), wire({root + Point{-1, 8}, root + Point{1, -7}}, 3.4));
}

}  // namespace

void hostess(cairo_t* c, const BrandLook& brand, Size size) {
    const Size made{265, 260};
    const Paint skin = down(70, 150, {0xffd4ae, 0xf0b490}), glove = down(90, 160, {0xfff4e0, 0xe0b890});
    fit(c, made, size, [&](cairo_t* c) {
        Figure p(c, Area{60, 0, 140, 260});
        hostessHair(p, false);
        p.add(matter::skin, strand("107,80 97,100 86,119", 11, 8.6), skin);
        p.add(matter::skin, strand("149,80 155,102 158,124", 11, 8.6), skin);
        neck(p, hostessFace, 78, 10);
        p.add(matter::skin, blob("119,70 128,72 137,70 151,75 154,84 147,102 128,106 109,102 102,84 105,75"), skin);
        for (const Point at : placesAlong("119,70 122,78 128,81 134,78 137,70", 3)) pearl(p, at, 1.6);
        hostessGown(p, brand.ribbon());
        p.add(matter::silk, strand("86,118 96,132 109,143", 9.4, 6), glove);
        p.add(matter::silk, oval({111, 145}, 6, 4, .7), glove);
        hostessFan(p, {164, 98});
        p.add(matter::silk, strand("158,124 163,116 164,103", 9.4, 6), glove);
        p.add(matter::silk, oval({164, 101}, 4.4, 5.4), glove);
        face(p, hostessFace);
        hostessHair(p, true);
        for (const double x : {spine - 16, spine + 16}) bead(p, {x, 55}, 2.4, brand.accent);
        bow(p, {111, 23}, 10, brand.ground);
        p.outline({0x26061c, .95}, .7);
        shadow(c, p.canvas, {brand.ground, .55}, {0, 0}, 5);
        p.canvas.put(c);
    });
}

}  // namespace art
