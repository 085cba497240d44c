// The genie folds his arms, for it was nothing; the princess can't believe it.
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

namespace art::slot_elmaquin {

// Smoke, trunk, arms, head and lamp are laid over each other in this order, so the arms cross in
// front of the waistcoat and the lamp lies over everything. The same cheerer feeds trunk, arms and
// face, which keeps their proportions together.
void freedGenie(Figure& figure) {
    constexpr Colour skin = 0xa070f8;
    const Cheerer him{.face = {.centre = {92, 142}, .size = 33, .skin = skin, .blush = 0xe058e0, .lips = 0x6828b0, .iris = 0xffc828, .lashes = 0x281050,
                               .eyeSize = .9,
                               .smile = 1, .man = true, .skull = Skull::slender, .nose = Nose::hooked, .jaw = 1.06, .chin = .18, .mood = Mood::sly,
                                   .turn = .3, .frown = .3, .wry = .5},
                      .cloth = {0xc8a0ff, skin, 0x5020b0}, .broad = 1.12, .sleeve = 0, .weave = matter::skin};
    smoke(figure, {{177, 266}, {160, 238}, {138, 262}, {96, 268}, {52, 262}, {16, 240}}, 90, 0xb058f8);
    // Each pair holds the two joints of an arm, in multiples of the face size from the centre of
    // the face. The elbows mirror each other, but both wrists pass the middle: with size 33 the
    // left one lands at x 111.8, the right one at 72.2. Their heights differ by about 10, so one
    // forearm lies above the other.
    const Point left[]{{-1.95, 3.75}, {.6, 3.35}}, right[]{{1.95, 3.75}, {-.6, 3.05}};
    trunk(figure, him, 300, [](cairo_t* c) {
        for (const double side : {-1., 1.}) {  // his waistcoat
            painted(blob({{92 + side * 22, 190, corner}, {92 + side * 72, 190, corner}, {92 + side * 66, 310, corner}, {92 + side * 40, 310, corner},
                          {92 + side * 36, 240}}),
                    down(190, 300, {0xffc848, 0xe87818}))(c);
            drawn(curve({{92 + side * 22, 190}, {92 + side * 36, 240}, {92 + side * 40, 310}}), 0xfff0a0, 4)(c);
        }
        drawn(together({curve("66,226 92,236 118,226"), curve("92,238 92,290")}), {0x40148c, .5}, 2.4)(c);
    });
    for (const auto& [side, bones] : {std::pair{-1., left}, {1., right}}) {
        raisedArm(figure, him, side, bones[0], bones[1]);
        // The 33 repeats the size of the face and must change with it, or the bracelets leave the
        // wrists. The second value is a step of length 1 along the forearm.
        const Point wrist = him.face.centre + bones[1] * 33, way = polar({0, 0}, angleOf(bones[0], bones[1]), 1);
        // Swapping the parts of the step and negating one gives the direction across the arm. The
        // band is 22 long and sits 4 back from the wrist.
        figure.add(matter::cast(metal::gold), wire({wrist - way * 4 - Point{way.y, -way.x} * 11, wrist - way * 4 + Point{way.y, -way.x} * 11}, 13));
    }
    {
        // The block bounds the life of this object: ears, face, beard and turban are drawn while
        // it exists, the lamp after it is gone.
        const LargeHead head(figure, him.face, 1.06);
        for (const double side : {-1., 1.}) {
            figure.add(matter::skin, blob({{92 + side * 30, 136}, {92 + side * 58, 116, corner}, {92 + side * 50, 146}, {92 + side * 32, 160}}), skin,
                       painted(leaf({92 + side * 33, 148}, {92 + side * 52, 124}, 5), {0x5020a0, .6}));
            figure.add(matter::cast(metal::gold), ring({92 + side * 39, 166}, 8, 5));
        }
        face(figure, him.face);
        const Face& look = him.face;
        figure.add(matter::fur, strand({onHead(look, .02, 1.06), onHead(look, .04, 1.44), onHead(look, .34, 1.64), onHead(look, .44, 1.36)}, 14, 2.4),
            0x1c1038);
        for (const double side : {-1., 1.})
            figure.add(matter::fur, strand({onHead(look, side * .03, .5), onHead(look, side * .46, .5), onHead(look, side * .8, .22)}, 5.4, 1.4), 0x1c1038);
        // Two ovals tilted opposite ways make the turban look wound.
        for (const double turn : {.26, -.26})
            figure.add(matter::silk, oval({94, 102}, 45, 21, turn), down(76, 128, {0xffe070, 0xf08c10}),
                drawn(oval({94, 94}, 45, 17, turn), {0xa04808, .6}, 2));
        feather(figure, {{95, 102}, {112, 52}, 10, 0x18a8c8, 0xb8ffff, 5});
        // Comes after the feather, so that the stone hides the root of the quill.
        cabochon(figure, {96, 104}, 9, 10, 0xf02040, metal::gold);
    }
    pasted(figure, {150, 134}, {233, 272}, .92, [](Figure& lamp) { oilLamp(lamp, metal::gold, 0x18c8d8, 0); });
}

// The order decides what she holds and what hides what: gown and back hair first, then the wand,
// the arm that grips it, the trunk, the head and at last the other hand.
void delightedPrincess(Figure& figure) {
    const Cheerer her{.face = {.centre = {212, 152}, .size = 30, .skin = 0xf4bc90, .iris = 0x7c48e0, .lidColour = 0x3058e0, .eyeSize = .9, .smile = 1,
                               .jaw = .9, .chin = .1,
                               .mood = Mood::laughing, .turn = -.32, .frown = -.7, .wing = 1.5},
                      .cloth = {0x90fff0, 0x18b0c0, 0x086078}, .sleeve = .75, .cuff = 0xffd050, .weave = matter::silk};
    figure.add(matter::silk, blob("212,92 | 256,106 278,160 296,250 302,340 | 146,340 | 142,250 158,160 168,106"), down(92, 330, {0xff88d0, 0xd030a0,
                                                                                                              0x701878}), [](cairo_t* c) {
        for (const Point at : Line("160,240 152,290 166,190 268,170 284,240 276,300 170,140")) painted(star(at, 4, 8, 2.6), 0xffe890)(c);
    });
    {
        // The hair gets its own block because it must lie behind the trunk, while the face comes
        // in front. Both blocks need the same factor, 1.06, so that hair and face fit.
        const LargeHead head(figure, her.face, 1.06);
        hairBehind(figure, her.face, princessHair);
    }
    const Point left[]{{-2.1, 1.2}, {-2.1, -.5}}, right[]{{2.45, 3.1}, {1.5, 1.75}};
    // The grip is worked out from the same joints as the arm, so a new pose takes the wand and its
    // stars along. The staff runs from 26 below the grip to 58 above it and passes within about .3
    // of the grip itself.
    const Point grip = gripOf(her, left[0], left[1]), tip = grip + Point{-12, -58};
    figure.add(matter::cast(metal::gold), strand({grip + Point{5, 26}, tip}, 7, 4));
    figure.add(matter::chased(metal::gold, 6), star(tip, 5, 21, 9.4, -.2));
    cabochon(figure, tip, 5, 5, 0x28e0f0, metal::gold);
    // Drawn after the staff, so that the closed hand lies over it.
    raisedArm(figure, her, -1, left[0], left[1], Palm::clenched);
    trunk(figure, her, 340, drawn(curve("190,198 212,222 234,198"), 0xffd050, 8));
    {
        const LargeHead head(figure, her.face, 1.06);
        princessFace(figure, her.face);
    }
    for (const auto& [at, size] : {std::pair{Point{-20, -16}, 7.}, {{20, -10}, 9.}, {{4, 24}, 6.}, {{-26, 14}, 5.}}) figure.mark(star(tip + at * 1.3, 4, size,
                                                                                                              size * .24), 0xfff8c0);
    // Must follow the head, or the face would be drawn over the hand.
    raisedArm(figure, her, 1, right[0], right[1]);  // her hand flies to her cheek
}

}  // namespace art::slot_elmaquin
