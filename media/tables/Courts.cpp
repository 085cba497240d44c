#include "media/tables/Courts.h"

#include "media/parts/Folk.h"

namespace art {

namespace {

// The upper half is drawn around 0, 0, where the halves meet; the field is 60 wide.
constexpr double fieldWidth = 60;
constexpr Colour gold = 0xf4b93a;
constexpr Matter robeCloth{
    .depth = .55, .ambient = .78, .diffuse = .5, .gloss = .1, .focus = 12, .rim = .25, .shade = .3, .bump = 1};

struct Dress {
    Colour robe, front;
    Face face;
    Hair hair;
};

// Hearts and clubs look to the right, spades and diamonds to the left.
Dress dressOf(const Card& card) {
    const bool red = card.suit == Suit::heart || card.suit == Suit::diamond, right = card.suit == Suit::heart || card.suit == Suit::club;
    const Colour robe = red ? 0xc8203c : 0x2448a8, front = red ? 0x24408c : 0xb8243c, iris = red ? 0x2a4a8c : 0x5a3a1c;
    Face face{.centre = {0, -31}, .size = 10, .skin = 0xffdcc0, .iris = iris, .eyeSize = 1.2, .smile = .5, .man = card.rank != queen, .turn = right ? .3 : -.3};
    switch (card.rank) {
        case queen:
            face.lidColour = red ? 0x4878c8 : 0xb84878;
            return {robe, front, face, {red ? hairHue::blonde : hairHue::auburn, Cut::waves, right ? -.3 : .3}};
        case king:
            face.frown = .6, face.smile = .2;
            return {robe, front, face, {red ? hairHue::auburn : hairHue::brown, Cut::bob}};
        default:
            face.wry = right ? .7 : -.7, face.jaw = .9;
            return {robe, front, face, {red ? hairHue::brown : hairHue::black, Cut::bob, right ? -.4 : .4}};
    }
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

void beard(Figure& f, const Dress& dress) {
    const auto at = [&](double x, double y, bool sharp = false) { return Node(onHead(dress.face, x, y), sharp); };
    const Hue& hair = dress.hair.hue;
    tresses(f, blob({at(-.97, .2, true), at(-.9, .9), at(-.5, 1.7), {onHead(dress.face, 0, 1.2) + Point{0, 9}, true}, at(.5, 1.7),
                     at(.9, .9), at(.97, .2, true), at(.5, .62), at(0, .56), at(-.5, .62)}), hair,
            {{at(-.9, .3), at(-.6, 1.2), at(-.2, 2)}, {at(-.3, .6), at(-.2, 1.2), at(0, 2.1)}, {at(.3, .6), at(.2, 1.2), at(0, 2.1)},
             {at(.9, .3), at(.6, 1.2), at(.2, 2)}}, .5);
    f.mark(oval(onHead(dress.face, 0, .86), 2.2, .9), 0xb02838);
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
    hairBehind(f, dress.face, dress.hair);
    robe(f, dress);
    neck(f, dress.face, -17, 7);
    collar(f, card.rank == king);
    face(f, dress.face);
    hairBefore(f, dress.face, dress.hair);
    if (card.rank == king) beard(f, dress);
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
