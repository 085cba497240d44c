/*
 * Paints a woman in a sequinned gown on a fixed field and fits that field into the size asked for.
 * Everything is collected in one figure, strictly from back to front: hair behind the head, neck
 * and arms, gown, fan, the hand that holds it, and only then the face and the front hair. The
 * brand supplies the gown's hue, the colour of the beads, and the colour of the bow in her hair
 * and of the shadow.
 */
#include "media/lobby/stacked/Hostess.h"

#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"

namespace art {

namespace {

// She is drawn on a field of 265 x 260, around this line.
constexpr double spine = 128;
constexpr Face hostessFace{.centre = {spine, 42},
                           .size = 17,
                           .skin = 0xffcfa6,
                           .lips = 0xe0244c,
                           .iris = 0x8a5a2c,
                           .lidColour = 0xb04890,
                           .eyeSize = 1.15,
                           .smile = .8,
                           .turn = .3,
                           .wing = 1.4};
constexpr Hair hostessHair{{0xb87898, 0x4a2038, 0x1c0a18}, Cut::waves, -.35};

void hostessGown(Figure& p, const Hue& hue) {
    const Drawing sequins = [](cairo_t* c) {
        // The dice are made anew inside the drawing, so no state passes from one picture to the
        // next. One sequin in three is dark and the others are light, which makes the cloth
        // glitter instead of merely brightening it.
        Dice dice(7);
        for (int i = 0; i < 2600; ++i)
            painted(disc({dice.between(78, 178), dice.between(88, 262)}, dice.between(.3, .62)),
                    Colour{i % 3 ? 0xffe0f0u : 0x8a1458u, dice.between(.15, .7)})(c);
    };
    const Shape gown = blob("106,98 | 112,92 120,93 128,100 | 136,93 144,92 150,98 | 147,112 141,133 150,154 154,174 146,204 144,232 166,262 | "
                            "74,262 | 98,236 103,208 97,180 101,156 112,133 108,112");
    p.add(matter::silk, gown, glazed(60, 300, hue),
          all({sequins, folds({122, 186}, 1, 90, 8, alpha(hue.deep, .5), alpha(hue.light, .4)),
              dab({116, 160}, 8, 22, alpha(hue.light, .4), -.1), dab({147, 172}, 9, 40, alpha(hue.deep, .4))}));
    p.add(matter::silk, strand("113,131 128,135 143,131", 5, 5), 0xffe0a8);
    bow(p, {139, 135}, 11, 0xffe0a8);
    for (const Point at : Line{"118,108 140,166 110,186 130,222 140,104"}) {
        p.lamp(at, 4, {0xffffff, .8});
        p.mark(star(at, 4, 4, .6), white);
    }
}

void hostessFan(Figure& p, Point root) {
    // The outer feathers come first and the middle one last, so the fan overlaps evenly towards
    // its centre. The angles run from .02 - .69 = -.67 to .02 + .69 = .71. The handle follows,
    // since it has to cover the feathers' roots.
    for (const int i : {-3, 3, -2, 2, -1, 1, 0})
        feather(p, {root, root + dial(.02 + i * .23, 40), 7, i % 2 ? 0xffb8dcu : 0xffe0a8u, white, i * .5});
    p.add(matter::cast(metal::gold), wire({root + Point{-1, 8}, root + Point{1, -7}}, 3.4));
}

}  // namespace

void hostess(cairo_t* c, const BrandLook& brand, Size size) {
    const Size made{265, 260};
    const Colour skin = hostessFace.skin;
    fit(c, made, size, [&](cairo_t* c) {
        Figure p(c, Area{60, 0, 160, 260});
        constexpr double lean = -.11;
        {
            // The head leans only while this object lives, so the block keeps neck and body
            // upright. The second block below must use the same `lean`, or the front hair and the
            // face would part from the hair behind.
            const Leaning head(p, hostessFace, lean);
            hairBehind(p, hostessFace, hostessHair);
        }
        neck(p, hostessFace, 78, 13);
        // Shoulders and both arms are one piece of skin: one hand on her hip, the other at the fan.
        p.add(matter::skin, all({arm({{107, 87}, {89, 117}, {105, 141}}, 11, skin), openHand({{104, 139}, .75, 15, skin, -1, .05}),
                                 arm({{149, 87}, {163, 119}, {172, 97}}, 11, skin),
                                 painted(blob("120,70 | 128,76 136,70 | 140,78 151,83 152,92 148,104 128,108 108,104 104,92 105,83 116,78"), skin,
                                         all({dab({128, 79}, 18, 9, {0xb4583c, .5}), dab({114, 90}, 13, 5, {0xfff0e0, .6}, -.2),
                                              dab({148, 94}, 12, 16, {0xc46444, .45}),
                                              dab({128, 104}, 4, 12, {0xa84c34, .6})}))}));
        for (const Point at : placesAlong("119,73 122,80 128,83 134,80 137,73", 3)) pearl(p, at, 1.6);
        hostessGown(p, brand.ribbon());
        hostessFan(p, {174, 88});
        // The fist comes after the fan so that its fingers close over the handle. It takes its
        // colour from the face, as the arms do, so a new skin tone needs one change only.
        p.add(matter::skin, fist({{172, 98}, -1.4, 14, skin}));
        p.add(matter::cast(metal::gold), wire("167,99 176,101", 2.4));
        {
            const Leaning head(p, hostessFace, lean);
            face(p, hostessFace);
            tail(p, "110,44 107,60 112,78 107,94 113,108", 10, 2.5, hostessHair.hue);  // over her shoulder
            hairBefore(p, hostessFace, hostessHair);
            for (const double x : {spine - 17, spine + 17}) bead(p, {x, 56}, 2.2, brand.accent);
            bow(p, {112, 22}, 10, brand.ground);
        }
        p.outline({0x26061c, .9}, .6);
        // The shadow is made from the finished and outlined canvas, but drawn before it, so it
        // lies behind her. With no offset it surrounds her evenly.
        shadow(c, p.canvas, {brand.ground, .55}, {0, 0}, 5);
        p.canvas.put(c);
    });
}

}  // namespace art
