#include "media/tables/Courts.h"

namespace art {

namespace {

// The upper half is drawn around 0, 0, where the halves meet; the field is 60 wide.
constexpr double fieldWidth = 60;
constexpr Colour skin = 0xffdcc0, gold = 0xf4b93a;
constexpr Matter robeCloth{
    .depth = .55, .ambient = .78, .diffuse = .5, .gloss = .1, .focus = 12, .rim = .25, .shade = .3, .bump = 1};
constexpr Matter flesh{.depth = .5, .ambient = .86, .diffuse = .42, .gloss = .05, .rim = .15};

struct Dress {
    Colour robe, front, hair, eyes;
};

Dress dressOf(const Card& card) {
    const bool red = card.suit == Suit::heart || card.suit == Suit::diamond;
    const Colour hair = card.rank == king ? 0x8a5a34 : card.rank == queen ? 0xe0a040 : 0x6a3a22;
    if (red) return {0xc8203c, 0x24408c, hair, 0x2a4a8c};
    return {0x2448a8, 0xb8243c, hair, 0x3a2a1c};
}

Shape bothSides(const Shape& shape) { return together({shape, mirrored(shape, 0)}); }

void sceptre(Figure& f) {
    f.add(matter::cast(metal::gold),
          together({plate(19, -46, 3, 50, 1), disc({20.5, -48}, 4), plate(15, -42, 11, 2.4, 1)}));
}

void halberd(Figure& f) {
    f.add(matter::cast(metal::silver), blob("19,-34 | 28,-43 29,-51 21,-56 | 17,-50 |"));
    f.add(matter::cast(metal::gold), plate(17.5, -54, 2.6, 56, 1));
}

void longHair(Figure& f, Colour hair) {
    const Shape fall = blob("-12,-36 | -16.5,-20 -16,-10 -12,-4 | 12,-4 | 16,-10 16.5,-20 12,-36 |");
    f.add(robeCloth, fall, down(-40, -4, {{0, mix(hair, white, .3)}, {1, hair * .7}}), [&](cairo_t* c) {
        for (int i = -9; i <= 9; i++)
            drawn(curve({{i * 1.2, -38}, {i * 1.9, -24}, {i * 1.7, -14}, {i * 2.1, -2}}), alpha(hair * .5, .6), .6)(c);
    });
}

void robe(Figure& f, const Dress& dress) {
    const Shape shoulders = blob("-30,12 | -27,-7 -20,-16 -9,-19 | 9,-19 | 20,-16 27,-7 30,12 |");
    f.add(robeCloth, shoulders, down(-20, 10, {{0, mix(dress.robe, white, .12)}, {1, dress.robe * .75}}),
          [](cairo_t* c) {
              for (int column = -6; column <= 6; column++)
                  for (int row = -5; row < 3; row++)
                      painted(star({column * 7. + (row & 1) * 3.5, row * 5.}, 2, 2, 1.5), alpha(gold, .75))(c);
          });
    f.add(robeCloth, facet("-9,-19 9,-19 7,12 -7,12"), down(-19, 10, {{0, dress.front}, {1, dress.front * .7}}));
    std::vector<Shape> trimmings{bothSides(facet("9,-19 11,-19 9,12 7,12"))};
    for (int i = 0; i < 5; i++) trimmings.push_back(disc({0, -13 + i * 4.6}, 1.1));
    f.add(matter::cast(metal::gold), together(trimmings));
}

void collar(Figure& f, bool ermine) {
    constexpr Matter fur{.depth = .8, .ambient = .85, .diffuse = .4, .gloss = .05, .rim = .2};
    f.add(fur, [&](cairo_t* c) {
        for (int i = 0; i <= 8; i++) {
            const double t = i / 4. - 1;
            painted(oval({t * 15, -17.5 + 3.5 * (1 - t * t)}, 3.2, 3), 0xfffaf0)(c);
        }
        for (int i = 0; ermine && i <= 8; i++) {
            const double t = i / 4. - 1;
            painted(oval({t * 15, -16.5 + 3.5 * (1 - t * t)}, .6, 1.1), 0x2a2030)(c);
        }
    });
}

void head(Figure& f, const Dress& dress, int rank) {
    f.add(flesh, plate(-3.6, -24, 7.2, 8, 2), skin * .86);
    if (rank != queen)
        f.add(robeCloth, bothSides(blob("5,-42 | 12,-36 12,-28 14.5,-23 | 10,-22 7,-24 7,-28 |")), dress.hair);
    f.add(flesh, blob("-8.6,-36 -6.5,-27 0,-20.5 6.5,-27 8.6,-36 5,-42.5 0,-43.5 -5,-42.5"),
          down(-44, -20, {{0, skin}, {1, skin * .94}}),
          painted(bothSides(oval({5.2, -28.5}, 2.4, 1.6)), {0xff8a7a, .35}));
}

void beard(Figure& f, Colour hair) {
    const Shape shape = blob("-8.8,-31 | -7,-21 -3.5,-12.5 0,-11 3.5,-12.5 7,-21 8.8,-31 | 4,-27.4 0,-28.6 -4,-27.4");
    f.add(robeCloth, shape, down(-30, -11, {{0, hair * .85}, {1, mix(hair, white, .3)}}), [&](cairo_t* c) {
        for (int i = -5; i <= 5; i++) drawn(curve({{i * 1.7, -30}, {i * .7, -10}}), alpha(hair * .4, .5), .5)(c);
    });
}

void features(Figure& f, const Dress& dress, bool lady) {
    f.mark(all({painted(bothSides(oval({3.6, -34}, 1.75, 1.05)), white),
                painted(bothSides(oval({3.6, -34}, .95, 1)), dress.eyes),
                drawn(bothSides(curve("1.7,-34.3 2.8,-35.4 4.6,-35.5 5.7,-34.4")), 0x2a1418, lady ? .75 : .6),
                drawn(bothSides(curve("1.8,-37.2 3.2,-38 4.8,-37.8 6,-36.8")), dress.hair * .6, lady ? .6 : 1),
                drawn(curve(".4,-33 1.2,-30 | -.4,-29.8"), 0xb87a60, .55),
                painted(blob("-2.3,-26.3 | -.9,-27 0,-26.7 .9,-27 2.3,-26.3 | 0,-25"), 0xc8283c)}));
}

void feathered(Figure& f, const Dress& dress, bool red) {
    f.add(robeCloth, blob("-12,-40 | -13,-48 -6,-52 2,-52 10,-50.5 12.5,-46 11.5,-40 |"),
          down(-54, -40, {{0, mix(dress.front, white, .15)}, {1, dress.front * .8}}));
    f.add(matter::cast(metal::gold), plate(-12.2, -42.4, 24, 3.4, 1.5));
    f.add(matter::feather, leaf({-7, -42}, {-22, -55}, 4.6, 3),
          along({-7, 0}, {-22, 0}, {{0, white}, {1, red ? 0xf0c050 : 0x8ad0ff}}));
}

void crowned(Figure& f, const Dress& dress, double tall) {
    const double foot = -41, top = foot - tall, dip = foot - tall * .45;
    const Shape crown = blob({{-10, foot + 1, corner},
                              {-12.5, top + 2, corner},
                              {-6.3, dip, corner},
                              {0, top - 2, corner},
                              {6.3, dip, corner},
                              {12.5, top + 2, corner},
                              {10, foot + 1, corner},
                              {0, foot + 2.6}});
    f.add(matter::cast(metal::gold),
          together({crown, disc({-12.5, top + 1}, 1.8), disc({0, top - 3}, 1.8), disc({12.5, top + 1}, 1.8)}));
    f.add(matter::gem, oval({0, -43.5}, 1.9, 2.2), dress.robe);
    f.add(matter::gem, bothSides(oval({6, -43}, 1.3, 1.4)), dress.front);
}

void upperHalf(Figure& f, const Card& card) {
    const Dress dress = dressOf(card);
    f.contact = {.blur = .8, .strength = .5, .offset = {.4, .7}};
    if (card.rank == king) sceptre(f);
    if (card.rank == jack) halberd(f);
    if (card.rank == queen) longHair(f, dress.hair);
    robe(f, dress);
    collar(f, card.rank == king);
    head(f, dress, card.rank);
    if (card.rank == king) beard(f, dress.hair);
    features(f, dress, card.rank == queen);
    if (card.rank == jack)
        feathered(f, dress, card.suit == Suit::heart || card.suit == Suit::diamond);
    else
        crowned(f, dress, card.rank == king ? 13 : 9.5);
}

}  // namespace

void court(cairo_t* c, const Area& field, const Card& card) {
    const double unit = field.w / fieldWidth, half = field.h / 2 / unit;
    cairo_save(c);
    cairo_translate(c, field.middle().x, field.middle().y);
    cairo_scale(c, unit, unit);
    Figure figure(c, {-fieldWidth / 2, -half, fieldWidth, 2 * half});
    upperHalf(figure, card);
    // The halves meet along a band that falls to the right.
    const Line seam{{-fieldWidth / 2, 3}, {fieldWidth / 2, -3}};
    const Shape upper = facet({{-fieldWidth / 2, -half}, {fieldWidth / 2, -half}, seam[1], seam[0]});
    const Drawing clippedHalf = clipped(upper, [&](cairo_t* c) { figure.canvas.put(c); });
    clippedHalf(c);
    placed(clippedHalf, {0, 0}, -1)(c);
    drawn(curve(seam), 0x6a3a08, 2.6)(c);
    drawn(curve(seam), 0xffd870, 1.4)(c);
    cairo_restore(c);
}

}  // namespace art
