// The best horse of the carousel, and the man who sells its tickets.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_rostavel/Symbols.h"

namespace art::slot_rostavel {

// The head is built inside `zoomed` with its own coordinates; pole, mane, neck and breast strap
// use those of the whole figure. A point can't be copied from one group to the other without
// converting it.
void neighingHorse(Figure& figure) {
    figure.add(matter::cast(metal::gold), wire("30,-10 30,340", 13), white, [](cairo_t* c) {
        for (double y = -6; y < 340; y += 16) drawn(curve({{22, y}, {38, y + 11}}), 0xa04010, 2.6)(c);
    });
    const Paint coat = around({60, 80}, 230, {0xffffff, 0xf4ecfc, 0xb0a0d8});
    for (int i = 0; i < 10; i++) {
        // Dividing by 9 puts the first of the ten locks at the top of the neck and the last at its
        // foot. The tips vary in steps of three and of two, so the pattern repeats only after six
        // locks. The neck is added afterwards and covers the roots.
        const Point root = between({66, 70}, {44, 250}, i / 9.);
        lock(figure, {root, root + Point{-44. + i % 3 * 6, 4. + i % 2 * 12}, 14, 9, 0xc81060, i % 2 ? 0xff9cd0u : 0xff5ca8u});
    }
    figure.add(matter::porcelain, blob("70,64 | 104,92 106,140 104,176 128,226 168,272 180,340 | 30,340 | 34,260 46,190 44,120"), coat);
    // The lambda's parameter hides the outer figure, so the calls inside draw into the one that
    // `zoomed` hands over.
    zoomed(figure, {70, 110}, {58, 122}, 1.24, [&](Figure& figure) {
    for (const double lean : {0., 1.}) figure.add(matter::porcelain, leaf({70 + lean * 14, 70 - lean * 4}, {58 + lean * 20, 26 - lean * 2}, 9), coat,
                                                  painted(leaf({70 + lean * 14, 66}, {60 + lean * 20, 34}, 4), 0xffa8c8));
    // Head thrown up, teeth to the sky
    figure.mark(blob("92,112 | 130,92 152,78 | 152,92 146,108 110,124"), 0x7c1030);
    figure.add(matter::wax, oval({126, 107}, 17, 6, -.4), 0xff7898);
    // The lower jaw comes after the dark mouth and the tongue, and the upper head after the jaw.
    // What shows of the mouth is the gap that these two shapes leave, so a change to either edge
    // opens or closes it.
    figure.add(matter::porcelain, blob("70,112 | 104,118 126,113 144,104 | 154,108 150,119 128,127 104,134 78,136"), coat);
    figure.add(matter::porcelain, blob("54,104 60,70 82,58 108,56 140,40 160,40 170,56 162,76 | 136,98 108,116 80,130"), coat);
    // The teeth climb with the raised jaw, 4.6 up for 6.4 across. They are 7.4 wide and so overlap
    // by 1, which leaves no gaps.
    for (int i = 0; i < 4; i++) figure.add(matter::porcelain, plate(134 + i * 6.4, 84 - i * 4.6, 7.4, 10, 2), 0xfffaf0);
    figure.mark(oval({156, 54}, 4.4, 3.4, -.5), 0x4c2858);
    livelyEye(figure, {100, 78}, 14, 0x6838b8, 0xd8c0ec, {.3, -.2}, .1);
    for (int i = 0; i < 4; i++) figure.mark(drawn(curve({{88. + i * 7, 64. - i}, {84. + i * 8, 56. - i}}), 0x24083c, 2.2));
    for (int i = 0; i < 3; i++) lock(figure, {{78, 58}, {104. + i * 8, 44. + i * 9}, 9, -6, 0xd81868, 0xff9cd0});
    figure.add(matter::cast(metal::gold), together({wire("124,48 128,94", 6), wire("128,94 92,134 56,118", 5), wire("124,60 84,62 64,78", 5)}));
    // The disc covers the place where two straps of the bridle meet, at {128, 94}.
    figure.add(matter::cast(metal::gold), disc({128, 92}, 8));
    cabochon(figure, {86, 62}, 7, 7, 0x28c8e0, metal::gold);
    });
    figure.add(matter::lacquer(4), blob("40,232 | 84,262 138,246 | 152,268 90,292 34,262 |"), along({40, 0}, {150, 0}, {0x60f0ff, 0x1888c8}),
               drawn(curve("40,240 86,270 144,254"), 0xffd850, 4));
    for (const Point at : Line("58,254 88,272 120,268")) cabochon(figure, at, 8, 8, 0xff2c78, metal::gold);
    figure.add(matter::silk, star({150, 224}, 10, 19, 13), 0xff4c94, painted(disc({150, 224}, 7), 0xffe060));
}

// The right arm's pose is fixed early, but the arm is drawn late: the candy floss needs its grip
// first, and the fist then has to close over the stick.
void carouselKeeper(Figure& figure) {
    const Face he{.centre = {82, 130}, .size = 39, .skin = 0xf4b88c, .blush = 0xff6048, .iris = 0x3880c0, .lashes = 0x5c2c10, .eyeSize = 1.05, .man = true,
                  .brows = 1.8,
                  .mood = Mood::laughing, .turn = .24, .nod = -.08};
    const Hue coat{0xffffff, 0xf8ecf4, 0xa888c0};
    const Drawing stripes = [](cairo_t* c) {
        for (double x = -6; x < 190; x += 24) drawn(curve({{x, 180}, {x + 3, 260}, {x, 340}}), 0xe8285c, 11)(c);
    };
    const RaisedArm left{{{34, 226}, {-6, 250}, {34, 274}}, 30, {0xff8cb0, 0xe8285c, 0x780c34}, he.skin, white},
                    right{{{130, 228}, {162, 208}, {152, 168}}, 30, {0xff8cb0, 0xe8285c, 0x780c34}, he.skin, white, Palm::clenched};
    // In `all` the white shirt front follows the stripes and covers them at the chest.
    trunk(figure, {.face = he, .cloth = coat}, 340, all({stripes, painted(facet("60,184 104,184 84,250"), white)}));
    raisedArm(figure, left);
    bow(figure, {84, 204}, 20, 0x18a8d8);
    // The hair goes behind the face, so only what reaches past the head's edge remains visible.
    figure.add(matter::fur, together({oval({46, 120}, 12, 26), oval({118, 118}, 10, 24), oval({82, 92}, 40, 20)}), 0xa04c18);
    face(figure, he);
    for (const double side : {-1., 1.}) {
        lock(figure, {onHead(he, -.1, -1.1), onHead(he, side * .9, -.5), 12, side * -8, 0x7c3410, 0xd07830});
        // Both halves of the moustache start at the same point under the nose and thin out from 11
        // to 2. Points from onHead are given relative to the head, so they need no change when its
        // centre or size does.
        figure.add(matter::fur, strand({onHead(he, 0, .6), onHead(he, side * .5, .62), onHead(he, side * .86, .3)}, 11, 2), 0x8c3c14);
    }
    laughingMouth(figure, onHead(he, .02, .82), 17, .8);
    // The cloud's middle lies 2 to the right of the grip and 62 above it. The paper cone widens
    // from 8 to 22 and ends 26 below that middle, where the puffs can reach over its edge.
    const Point stick = gripOf(right), cloud = stick - Point{-2, 62};
    figure.add(matter::porcelain, facet({stick + Point{-4, 26}, stick + Point{4, 26}, cloud + Point{11, 26}, cloud + Point{-11, 26}}), white);
    constexpr Matter floss{.depth = .4, .ambient = .86, .diffuse = .4, .gloss = 0, .rim = .8, .bump = .8, .soft = 2};
    // Contact is turned down for the puffs, which overlap heavily, and set to .55 for the arm and
    // hat that follow. Whatever is added between the two lines gets the weak value.
    figure.contact.strength = .15;
    Dice random(4);
    for (int i = 0; i < 22; i++) {
        // An even spread of the distance, not of the area, packs the puffs more densely near the
        // middle. The gradient below has one centre for the whole cloud, so they are lit together
        // like a ball.
        const double way = random.between(0, 2 * pi), far = random.between(0, 25);
        const Point at = cloud + dial(way, far) + Point{0, -8};
        figure.add(floss, star(at, 11, random.between(14, 18), 13, i), around(cloud - Point{10, 24}, 54, {0xffeef8, 0xffa8d8, 0xe85cb8}));
    }
    figure.contact.strength = .55;
    raisedArm(figure, right);
    // The hat is drawn around its own origin, turned there and then moved onto the head. In the
    // opposite order the turn of -.16 would also shift it by about 19 units. Its paint is given in
    // the figure's coordinates and doesn't go through this function.
    const auto hat = [](const Shape& shape) { return moved(turned(shape, {0, 0}, -.16), {78, 88}); };
    figure.add(matter::wood, hat(oval({0, 6}, 46, 12)), 0xf0c060);
    figure.add(matter::wood, hat(blob("-28,4 | -26,-22 0,-27 26,-22 28,4 | 0,10")), along({20, 20}, {80, 60}, {0xfff0b0, 0xe8b050}),
               drawn(hat(curve("-30,-2 0,4 30,-2")), 0xe8285c, 11));
}

void sailorGirl(Figure& figure) {
    const Face her{.centre = {86, 126}, .size = 38, .skin = 0xf8c098, .blush = 0xff6868, .iris = 0x3078d0, .lidColour = 0xd890a8, .eyeSize = 1.1,
                   .skull = Skull::heart, .nose = Nose::straight,
                   .mood = Mood::laughing, .turn = .24, .nod = -.06};
    const Hue blouse{0xffffff, 0xf0f4ff, 0x90a0d0};
    for (const double side : {-1., 1.})
        for (int i = 2; i >= 0; i--) lock(figure, {{86 + side * 26, 96}, {86 + side * (50 + i * 8), 196. - i * 24}, 16, side * -12, 0xb87018, 0xffe080});
    raisedArm(figure, {{{44, 220}, {14, 262}, {60, 290}}, 25, blouse, her.skin, 0x2858c8});
    trunk(figure, {.face = her, .cloth = blouse}, 340, all({painted(facet("50,180 122,180 112,222 86,244 60,222"), 0x2858c8),
                                                            drawn(curve("54,190 64,218 86,236 108,218 118,190"), white, 3)}));
    bow(figure, {86, 236}, 18, 0xe8285c);
    face(figure, her);
    // The front locks follow the face but precede the cap, which covers their roots.
    for (const double side : {-1., 1.}) lock(figure, {onHead(her, -.1, -1.2), onHead(her, side * 1.08, -.1), 13, side * -9, 0xc88020, 0xffe890});
    figure.add(matter::cloth, blob("50,90 | 46,68 84,56 124,66 122,88 | 86,80"), white, drawn(curve("50,86 86,76 122,84"), 0x2858c8, 7));
    // This arm comes last, so that the hand lies over the hair and the cap's edge.
    raisedArm(figure, {{{128, 220}, {176, 172}, {140, 104}}, 25, blouse, her.skin, 0x2858c8});  // a sailor salutes
}

// Mirroring the companion swaps his sides: the floss in his right-hand pose at x = 152 ends up on
// the picture's left. Lettering on him would read backwards.
void cheer(SlotLook& look) {
    look.winner = cheering(neighingHorse, 0x24083c);
    look.companion = mirrored(cheering(carouselKeeper, 0x2c0818), 150);
}

}  // namespace art::slot_rostavel
