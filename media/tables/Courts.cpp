#include "media/tables/Courts.h"

#include "media/parts/Beards.h"
#include "media/parts/Folk.h"

namespace art {

namespace {

// The upper half is drawn around 0, 0, where the halves meet. The whole picture is 60 wide.
constexpr double fieldWidth = 60;
constexpr Colour gold = 0xf4b93a;
constexpr Matter robeCloth{
    .depth = .55, .ambient = .78, .diffuse = .5, .gloss = .1, .focus = 12, .rim = .25, .shade = .3, .bump = 1};

enum class Holds { sword, sceptre, axe, cup, rose, arrow };

struct Dress {
    Colour robe, front;
    Face face;
    Hair hair;
    Holds holds;
};

// Twelve people. Hearts and clubs look to the right, spades and diamonds to the left.
Dress dressOf(const Card& card) {
    const bool right = card.suit == Suit::heart || card.suit == Suit::club;
    constexpr Colour robes[] = {0x2448b0, 0xc81c38, 0x7c2c9c, 0x148058}, fronts[] = {0xb8243c, 0xf0b838, 0xe07818, 0x8c1c3c},
                     skins[] = {0xffdcc4, 0xffd0a8, 0x9c6440, 0xe4a878}, irises[] = {0x3a78c8, 0x2f8a5c, 0x3c1c0c, 0x6a4418};
    const auto suit = std::size_t(card.suit);
    Face face{.centre = {0, -31}, .size = 10.4, .skin = skins[suit], .iris = irises[suit], .eyeSize = 1.15, .smile = .5, .man = card.rank != queen,
              .turn = right ? .3 : -.3};
    constexpr Skull skulls[][4] = {{Skull::square, Skull::slender, Skull::square, Skull::slender}, {Skull::heart, Skull::round, Skull::heart, Skull::round},
                                   {Skull::square, Skull::round, Skull::slender, Skull::square}};
    constexpr Nose noses[][4] = {{Nose::straight, Nose::hooked, Nose::broad, Nose::hooked}, {Nose::straight, Nose::snub, Nose::broad, Nose::straight},
                                 {Nose::hooked, Nose::broad, Nose::straight, Nose::straight}};
    constexpr const Hue* hairs[][4] = {{&hairHue::black, &hairHue::auburn, &hairHue::black, &hairHue::brown},
        {&hairHue::brown, &hairHue::blonde, &hairHue::black, &hairHue::auburn},
                                       {&hairHue::black, &hairHue::blonde, &hairHue::brown, &hairHue::auburn}};
    constexpr Holds things[][4] = {{Holds::axe, Holds::rose, Holds::arrow, Holds::sword}, {Holds::cup, Holds::rose, Holds::cup, Holds::arrow},
                                   {Holds::sword, Holds::sceptre, Holds::axe, Holds::sceptre}};
    const auto rank = std::size_t(card.rank - jack);
    face.skull = skulls[rank][suit], face.nose = noses[rank][suit];
    face.eyes = suit % 2 ? EyeCut::round : EyeCut::almond;
    if (card.rank == jack) {  // jacks are drawn as adults
        face.eyeSize = .78, face.chin = .2, face.jaw = 1.06, face.blush = mix(face.skin, 0xb05038, .3);
        face.wry = right ? .6 : -.6, face.smile = .45, face.frown = .15;
    }
    if (card.rank == queen) face.lidColour = mix(fronts[suit], face.skin, .3), face.smile = suit % 2 ? .8 : .66, face.lips = 0xc81c3c;
    if (card.rank == king) face.frown = suit == 1 ? -.3 : .2;
    const Haircut cut = card.rank == queen && suit % 2 ? Haircut::waves : Haircut::bob;
    return {robes[suit], fronts[suit], face, {*hairs[rank][suit], cut, right ? -.3 : .3}, things[rank][suit]};
}

Shape bothSides(const Shape& shape) { return together({shape, mirrored(shape, 0)}); }

// The thing in a person's hand. It stands upright, and goes through the hand at 20, -11.
void thing(Figure& f, const Dress& dress) {
    const Matter goldCast = matter::cast(metal::gold);
    switch (dress.holds) {
        case Holds::sword:
            f.add(matter::forged(metal::silver, .8), facet("18.2,-17 18.2,-49 20,-54 21.8,-49 21.8,-17"), white,
                drawn(curve("20,-18 20,-50"), {0x30405c, .6}, .6));
            f.add(goldCast, together({plate(13.5, -18, 13, 2.6, 1.2), plate(18.8, -16, 2.4, 12), disc({20, -3}, 2)}));
            return;
        case Holds::sceptre:
            f.add(goldCast, together({plate(18.7, -44, 2.6, 44, 1), disc({20, -47}, 4.4), star({20, -53}, 4, 4, 1.6)}));
            f.add(matter::gem, disc({20, -47}, 2.2), dress.front);
            return;
        case Holds::axe:
            f.add(matter::wood, plate(18.7, -54, 2.6, 56, 1), 0x7c4c24);
            f.add(matter::cast(metal::silver), blob("21,-34 | 27,-36 30,-42 | 30,-50 27,-54 | 21,-51 |"));
            f.add(goldCast, together({plate(17.6, -53, 4.8, 2.4, 1), plate(17.6, -34, 4.8, 2.4, 1)}));
            return;
        case Holds::cup:
            f.add(goldCast, together({blob("13,-29 | 27,-29 | 25.5,-20 20,-17 14.5,-20"), plate(18.8, -19, 2.4, 11), oval({20, -8}, 5, 1.6)}));
            f.add(matter::gem, oval({20, -29}, 6.6, 1.8), 0xa01030);
            f.add(matter::gem, disc({20, -23.5}, 1.8), dress.robe);
            return;
        case Holds::rose:
            f.add(matter::leaf, wire("20,0 20,-16 19,-26", 1.6), 0x2c8c3c);
            f.add(matter::leaf, leaf({20, -14}, {27, -20}, 2.4), 0x48b858);
            for (const auto& [radius, colour] : {std::pair{5.8, Colour(0xb80c30)}, {4.2, 0xe83c54}, {2.4, 0xff8a94}}) f.add(matter::petal,
                disc({19, -30}, radius), colour);
            return;
        case Holds::arrow:
            f.add(matter::wood, plate(19.2, -50, 1.6, 52), 0xa87840);
            f.add(matter::cast(metal::silver), facet("20,-57 23.4,-49 20,-50.4 16.6,-49"));
            for (const double y : {-1., 3.}) f.add(matter::feather, facet({{20, y - 2}, {24, y + 2}, {20, y + 2}, {16, y + 2}}), dress.front);
            return;
    }
}

// A wide sleeve that falls back from the wrist, and the fist around the thing.
void holdingHand(Figure& f, const Dress& dress) {
    f.add(matter::skin, fist({{22, -6}, -1.9, 8.4, dress.face.skin, -1}));
    f.add(robeCloth, blob("30,14 | 30,-6 | 27,-9 18,-4 | 15,2 16,14 |"),
        along({16, 0}, {30, 0}, {{0, mix(dress.robe, white, .3)}, {.5, dress.robe}, {1, dress.robe * .55}}),
          drawn(together({curve("22,-4 21,4 23,13"), curve("26,-5 26,4 28,12")}), alpha(dress.robe * .4, .7), .8));
    f.add(matter::cast(metal::gold), wire("27.6,-8.4 17.4,-3", 1.9));
}

void robe(Figure& f, const Dress& dress) {
    const Shape shoulders = blob("-30,12 | -27,-7 -20,-16 -9,-19 | 9,-19 | 20,-16 27,-7 30,12 |");
    f.add(robeCloth, shoulders, down(-20, 10, {{0, mix(dress.robe, white, .12)}, {1, dress.robe * .75}}),
          [](cairo_t* c) {
              for (int column = -6; column <= 6; column++)
                  for (int row = -5; row < 3; row++)
                      painted(star({column * 7. + (row & 1) * 3.5, row * 5.}, 2, 2, 1.5), alpha(gold, .75))(c);
          });
    for (const double side : {-1., 1.})  // folds
        for (const auto& [from, to] : {std::pair{Point{13, -15}, Point{15, 10}}, {{19, -13}, {22, 10}}, {{24, -8}, {27, 10}}})
            f.mark(strand({{from.x * side, from.y}, {to.x * side, to.y}}, .5, 1.8), alpha(dress.robe * .35, .55));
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
            painted(oval({t * 15, -13.5 + 4.5 * (1 - t * t)}, 3.2, 3), 0xfffaf0)(c);
        }
        for (int i = 0; ermine && i <= 8; i++) {
            const double t = i / 4. - 1;
            painted(oval({t * 15, -12.5 + 4.5 * (1 - t * t)}, .6, 1.1), 0x2a2030)(c);
        }
    });
}

void beard(Figure& f, const Dress& dress) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(onHead(dress.face, x, y), sharp); };
    const Hue& hair = dress.hair.hue;
    tresses(f, blob({at(-.97, .2, true), at(-.9, .9), at(-.5, 1.7), {onHead(dress.face, 0, 1.2) + Point{0, 5}, true}, at(.5, 1.7),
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
    const bool left = dress.face.turn < 0;  // people hold things on the side to which they look
    cairo_matrix_t upright, turned, larger;
    cairo_get_matrix(f.canvas, &upright);
    turned = larger = upright;
    cairo_matrix_scale(&turned, left ? -1 : 1, 1);
    constexpr double zoom = 1.16, top = -57;  // enlarges the head to fill the space that hat and body leave
    cairo_matrix_translate(&larger, 0, top * (1 - zoom));
    cairo_matrix_scale(&larger, zoom, zoom);
    f.canvas.useUnits(larger);
    hairBehind(f, dress.face, dress.hair);
    f.canvas.useUnits(upright);
    robe(f, dress);
    f.canvas.useUnits(turned);
    thing(f, dress);
    holdingHand(f, dress);
    f.canvas.useUnits(upright);
    collar(f, card.rank == king);
    f.canvas.useUnits(larger);
    face(f, dress.face);
    hairBefore(f, dress.face, dress.hair);
    if (card.rank == king) beard(f, dress);
    if (card.rank == jack) (card.suit == Suit::heart || card.suit == Suit::spade ? moustache : trimmedMoustache)(f, dress.face, dress.hair.hue);
    if (card.rank == jack)
        feathered(f, dress, card.suit == Suit::heart || card.suit == Suit::diamond);
    else
        crowned(f, dress, card.rank == king ? 13 : 9.5);
    f.canvas.useUnits(upright);
}

}  // namespace

void court(cairo_t* c, const Area& field, const Card& card) {
    const double unit = field.w / fieldWidth, half = field.h / 2 / unit;
    cairo_save(c);
    cairo_translate(c, field.middle().x, field.middle().y);
    cairo_scale(c, unit, unit);
    Figure figure(c, {-fieldWidth / 2, -half, fieldWidth, 2 * half});
    upperHalf(figure, card);
    // The halves meet along a band that rises to the right.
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
