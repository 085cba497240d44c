#include "media/paint/Clay.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

static const Colour hairDark = 0x5a1c14, hairLight = 0xd86a34, gown = 0xe0205c, gownDeep = 0x6a0838;

static Face faceOf(double phase) {
    return {.centre = {75, 61},
            .size = 22,
            .skin = 0xffcfa6,
            .lips = 0xe0244c,
            .iris = 0x38b88a,
            .lashes = 0x2a0c1c,
            .eyeSize = 1.12,
            .closed = moment(phase, .5, .2),
            .smile = .8,
            .turn = .06};  // her mask looks at the player
}

static void hairBehind(Figure& figure, double sway) {
    figure.add(matter::fur, blob("75,17 100,26 105,54 99,80 75,88 51,80 45,54 50,26"),
               down(16, 88, {{0, hairLight}, {.5, hairDark}, {1, 0x2c0a10}}));
    // Loose curls beside the neck.
    for (bool right : {false, true})
        for (int i = 0; i < 3; i++) {
            double x = 49 + i * 4, drift = sway * 1.4;
            Line line{{x, 66},
                      {x - 9 + i, 82},
                      {x + 2 + drift, 96},
                      {x - 8 + drift, 111. - i * 5},
                      {x - 1 + drift, 119. - i * 7}};
            if (right)
                for (Point& at : line) at.x = 150 - at.x;
            figure.add(matter::fur, strand(line, 8, 2), down(66, 120, {{0, hairDark}, {.5, hairLight}, {1, 0xffb070}}));
        }
}

// Combed back from the forehead and piled up in three curls.
static void hairAbove(Figure& figure) {
    Shape cap = blob("49,66 | 46,46 55,25 75,16 95,25 104,46 101,66 | 95,52 86,43 75,41 64,43 55,52");
    Drawing combed = [&](cairo_t* c) {
        for (int i = 0; i < 23; i++) {
            double t = i / 22. - .5;
            Point hairLine{75 + t * 56, 43 + t * t * 96}, middle{75 + t * 60, 28 + t * t * 70}, knot{75 + t * 20, 12};
            painted(strand({hairLine, middle, knot}, 1.7, .8), i & 1 ? Colour(0xffa868, .55) : Colour(0x3a0c10, .5))(c);
        }
    };
    figure.add(matter::fur, cap, down(14, 66, {{0, hairLight}, {.6, mix(hairLight, hairDark, .5)}, {1, hairDark}}),
               combed);
    for (Point at : {Point{64, 20}, {86, 20}, {75, 18}}) {
        figure.add(matter::fur, disc(at, 11),
                   around({at.x - 3, at.y - 4}, 13, {{0, 0xf08a4c}, {.6, hairLight}, {1, hairDark}}), [&](cairo_t* c) {
                       for (double r : {3., 6., 9.})
                           drawn(Shape{[&](cairo_t* k) {
                                     cairo_new_sub_path(k);
                                     cairo_arc(k, at.x, at.y, r, 2.4, 6.6);
                                 }},
                                 alpha(hairDark, .55), .9)(c);
                   });
    }
}

static void mask(Figure& figure, const Face& face, double phase) {
    const double x = face.centre.x, y = face.centre.y - 1;
    Shape opening = oval({x - 11, y}, 8.4, 6, .12);
    Shape half = blob({{x, y - 4, corner},
                       {x - 8, y - 11},
                       {x - 20, y - 14},
                       {x - 34, y - 22, corner},
                       {x - 28, y - 4},
                       {x - 20, y + 8},
                       {x - 9, y + 9},
                       {x, y + 5, corner}});
    Shape whole{[=](cairo_t* c) {
        cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
        half(c);
        mirrored(half, x)(c);
        opening(c);
        mirrored(opening, x)(c);
    }};
    figure.add(matter::cast(metal::roseGold), whole);
    for (int side : {-1, 1}) {
        for (Point at : {Point{x + side * 21., y + 2}, {x + side * 19., y - 9}, {x + side * 26., y - 12}})
            bead(figure, at, 1.7, crimson);
        // Plumes rise from the outer corners.
        for (int i = 0; i < 4; i++) {
            Point root{x + side * 27., y - 13},
                tip = polar(root, -pi / 2 + side * (.1 + i * .3 + .05 * swing(phase, 2)), 40. - i * 5);
            feather(figure, {root, tip, 6.6, i & 1 ? 0xff9ac8 : 0xe8d0f4, white, side * 2.});
        }
        bead(figure, {x + side * 27., y - 13}, 4.4, crimson);
    }
    bead(figure, {x, y - 6}, 3.2, crimson);
}

static void shoulders(Figure& figure, const Face& face) {
    neck(figure, face, 112, 15);
    Shape bust = blob("59,105 75,109 91,105 112,110 130,122 134,150 110,164 75,168 40,164 16,150 20,122 38,110");
    Clay clay(figure);
    clay.mass(bust, .35).swell(oval({58, 142}, 18, 16), 3).swell(oval({92, 142}, 18, 16), 3);
    clay.crease(drawn(together({curve("50,117 62,114 73,118"), mirrored(curve("50,117 62,114 73,118"))}), white, 1.6),
                1.2, 1);
    clay.finish(matter::skin,
                all({filled(face.skin),
                     painted(oval({75, 160}, 60, 30),
                             around({75, 160}, 50, {{0, alpha(face.blush, .4)}, {1, alpha(face.blush, 0)}}))}));
}

static void necklace(Figure& figure) {
    for (Point at : placesAlong("55,106 62,117 75,122 88,117 95,106", 4.6)) pearl(figure, at, 2.4);
    goldHeart(figure, {75, 129}, 8);
}

static void bodice(Figure& figure) {
    Shape dress =
        blob("22,138 | 46,141 62,137 75,146 88,137 104,141 128,138 | 118,168 101,196 102,216 | 48,216 | 49,196 32,168");
    figure.add(matter::silk, dress, down(136, 216, {{0, 0xff5a8c}, {.4, gown}, {1, gownDeep}}),
               folds({75, 230}, 1.3, -90, 9, alpha(gownDeep, .35), {0xff9ac0, .3}));
    for (double y : {160., 172., 184., 196.}) {
        figure.add(matter::cast(metal::roseGold), drawn(curve({{66, y - 5}, {84, y + 5}}), white, 1.6));
        figure.add(matter::cast(metal::roseGold), drawn(curve({{84, y - 5}, {66, y + 5}}), white, 1.6));
    }
    ruffle(figure, "18,134 44,140 62,136 75,144 88,136 106,140 132,134", 13, 0xffd4e6);
    rose(figure, {24, 136}, 11, 0xff86b4);
    rose(figure, {126, 136}, 11, 0xff86b4);
}

static void skirt(Figure& figure, double sway) {
    struct Tier {
        double top, bottom, half;
        Colour light, deep;
    };
    const Tier tiers[] = {
        {214, 361, 64, 0xff7aa8, 0x7a0c44}, {212, 314, 56, 0xff4a80, 0x8a0c48}, {210, 270, 45, 0xff6a98, 0xa0145a}};
    for (auto& tier : tiers) {
        double shift = sway * (tier.bottom - 210) * .03;
        Shape cloth = blob({{50, tier.top, corner},
                            {100, tier.top, corner},
                            {75 + tier.half * .86 + shift, lerp(tier.top, tier.bottom, .6)},
                            {75 + tier.half + shift, tier.bottom - 8, corner},
                            {75 + tier.half * .5 + shift, tier.bottom},
                            {75 + shift, tier.bottom - 4},
                            {75 - tier.half * .5 + shift, tier.bottom},
                            {75 - tier.half + shift, tier.bottom - 8, corner},
                            {75 - tier.half * .86 + shift, lerp(tier.top, tier.bottom, .6)}});
        figure.add(matter::silk, cloth, down(tier.top, tier.bottom, {{0, tier.deep}, {.35, gown}, {1, tier.light}}),
                   folds({75, tier.top - 40}, 1.5, tier.bottom - tier.top + 50, 13, alpha(tier.deep, .5),
                         alpha(tier.light, .5)));
        Line hem{{75 - tier.half + 3 + shift, tier.bottom - 12},
                 {75 - tier.half * .5 + shift, tier.bottom - 6},
                 {75 + shift, tier.bottom - 9},
                 {75 + tier.half * .5 + shift, tier.bottom - 6},
                 {75 + tier.half - 3 + shift, tier.bottom - 12}};
        ruffle(figure, hem, 11, 0xffe0ee);
        for (int side : {-1, 1}) rose(figure, {75 + side * tier.half * .55 + shift, tier.bottom - 10}, 9, 0xfff0e4);
    }
}

// Both gloved hands hold the heart-shaped locket in front of her.
static void armsWithLocket(Figure& figure, double beat) {
    for (int side : {-1, 1}) {
        auto x = [&](double away) { return 75 + side * away; };
        figure.add(matter::skin, strand({{x(49), 146}, {x(55), 168}, {x(52), 184}}, 17, 13),
                   down(140, 190, {{0, 0xffdcc0}, {1, 0xf4b8a0}}));
        figure.add(matter::silk, strand({{x(53), 176}, {x(49), 198}, {x(32), 214}, {x(13), 222}}, 16, 9),
                   down(170, 226, {{0, 0xffffff}, {1, 0xd8b0e8}}));
        figure.add(matter::silk, oval({x(13), 223}, 8, 6, side * .5), down(216, 230, {{0, white}, {1, 0xd8b0e8}}));
    }
    goldHeart(figure, {75, 228}, 20 * (1 + .06 * beat));
    figure.mark(together({disc({75, 223}, 3), facet("73.4,223 76.6,223 78,233 72,233")}), 0x3a0414);
}

static void drawDancer(Figure& figure, double phase, bool standing) {
    figure.view({8, 3}, 134);
    figure.light = candleLight();
    const double sway = swing(phase, 2);
    const Face look = faceOf(phase);
    if (standing) skirt(figure, sway);
    hairBehind(figure, sway);
    shoulders(figure, look);
    necklace(figure);
    bodice(figure);
    if (standing) {
        bow(figure, {75, 212}, 30, 0xff9ccf, sway);
        armsWithLocket(figure, pulse(phase, 4));
    }
    face(figure, look);
    hairAbove(figure);
    mask(figure, look, phase);
    for (Point at : {Point{54, 22}, {96, 22}}) rose(figure, at, 9, 0xff5a8a);
}

void dancerStanding(Figure& figure, double phase) {
    drawDancer(figure, phase, true);
    figure.view();
    nameplate(figure, "WILD", wildGreen, metal::roseGold, {75, 384});
    figure.outline({0x26061c, .95}, 1.1);
}

void dancer(Figure& figure, double phase) {
    bust(figure, [=](Figure& tall) { drawDancer(tall, phase, false); });
    nameplate(figure, "WILD", wildGreen, metal::roseGold);
    figure.outline({0x26061c, .95}, 1.1);
}

}  // namespace art::slot_lissoma
