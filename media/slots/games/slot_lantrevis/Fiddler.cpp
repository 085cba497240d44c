/*
 * Draws the red-bearded fiddler twice, as a small animated reel symbol and as a large still figure
 * beside the amount won, and a pot of gold that throws coins. Both fiddlers share the face, the
 * hatted head and the violin. The head is laid out in the coordinates of the small symbol, so the
 * large figure enlarges the finished head instead of placing its parts anew. In both, the order of
 * drawing decides what the hands, the violin and the bow cover.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_lantrevis/LuckyThings.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"

namespace art::slot_lantrevis {

// The locks go from beside the ears down to the chin, in pairs, and a straight one closes the
// middle. Taking .7 of the angle for the tip makes them hang: a lock rooted 1.45 from straight
// down points only about 1.0 away from it. The positions are fixed and fit the face centre and
// size set in `merry`.
static void redBeard(Figure& figure) {
    for (double out : {1.45, 1.15, .85, .55, .25})
        for (double side : {-1., 1.}) {
            const Point root = Point{68, 62} + dial(pi - side * out, 21 + 2 * std::cos(out));
            lock(figure, {root, root + dial(pi - side * out * .7, 21), 7, side * 2, 0xc8380c, 0xff9a38});
        }
    lock(figure, {{68, 87}, {68, 108}, 7, 0, 0xc8380c, 0xff9a38});
}

// The violin alone, turned by the angle `turn`.
static void violin(Figure& figure, Point middle, double turn, double size) {
    // The violin is described lengthwise along the x axis with its neck to the right. It must be
    // scaled and turned about the origin before it is moved, or it would swing away from `middle`.
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), middle); };
    figure.add(matter::wood, placed(together({plate(10, -3, 30, 6, 2), disc({40, 0}, 5)})), 0x6a2c10);
    figure.add(matter::lacquer(3), placed(blob("-24,0 -19,-14 -7,-15 | -2,-9 4,-12 | 14,-11 19,0 14,11 4,12 | -2,9 -7,15 | -19,14")),
               around(middle - Point{4, 0}, 26 * size, {0xffb850, 0xd8681c, 0x8a300c}));
    figure.mark(placed(together({plate(-3, -2.6, 36, 5.2, 2), leaf({-10, 0}, {-23, 0}, 3), wire("-11,-8 -2,-6", 1.5), wire("-11,8 -2,6", 1.5)})), 0x241010);
    // `placed` scales the path but not the width of the line, so the width takes `size` by itself.
    figure.mark(drawn(placed(curve("-14,0 34,0")), 0xfff0d0, .9 * size));
}

static void fiddle(Figure& figure, double stroke) {
    violin(figure, {112, 90}, -.5, 1.06);
    figure.add(matter::cloth, wire("128,112 140,94", 13), 0x209838);
    figure.add(matter::skin, fist({{138, 90}, -2, 20, 0xffcfa6}));
    // The offset {2.4, 6.6} is .15 of the bow's own vector {16, 44}, so the bow slides along its
    // length. If the ends of the bow change, this must change in proportion.
    figure.add(matter::wood, moved(wire("97,62 113,106", 2.8), Point{2.4, 6.6} * stroke), 0xfff0c8);
}

static Face merry(double turn, double closed) {
    return {.centre = {68, 60}, .size = 24, .skin = 0xffc49c, .blush = 0xff5040, .lips = 0xd85040, .iris = 0x28b060, .lashes = 0xb8441c,
            .eyeSize = 1.12, .closed = closed, .smile = 1,
            .man = true, .skull = Skull::round, .nose = Nose::broad, .eyes = EyeCut::round, .mouth = 1.2, .mood = Mood::laughing, .turn = turn, .rouge = .5};
}

// Brows and tooth follow `him` through `onHead`, but ears, beard, hat and clover stand at fixed
// places. The face passed in therefore has to keep the centre {68, 60} and size 24 from `merry`.
static void hattedHead(Figure& figure, const Face& him, double hop) {
    for (double side : {-1., 1.}) figure.add(matter::skin, leaf({68 + side * 20, 64}, {68 + side * 41, 46}, 7), 0xffb08c);
    face(figure, him);
    redBeard(figure);
    for (const double side : {-1., 1.}) {  // bushy brows, high with joy
        const Point brow = onHead(him, side * .48, -.42);
        // Roots lie 3 apart and tips 4.4, so the five hairs fan out. The middle tip is highest, at
        // -5, and the outer ones reach -3.
        for (int i = -2; i <= 2; i++) lock(figure, {brow + Point{i * 3., 2}, brow + Point{i * 4.4 + side * 2, -5. + std::abs(i)}, 3, 0, 0xc8380c, 0xff9a38});
    }
    const Point tooth = onHead(him, -.04, .72);
    figure.mark(plate(tooth.x, tooth.y, 2.6, 3.6, .6), 0x50101c);  // the gap between his teeth
    // Hat and clover take the same hop, so the clover stays on the hat.
    greenHat(figure, {67, 36 - hop}, 39, -.1);
    clover(figure, {90, 17 - hop}, 10, 3, .3);
}

void fiddler(Figure& figure, double phase) {
    const Face him = merry(.36, 0);
    figure.add(matter::cloth, blob("20,112 | 26,94 48,86 88,86 112,94 118,112 |"), down(84, 112, {0x38c040, 0x0a6428}));
    {
        // The lean lasts as long as this object. The braces end it before the fiddle is drawn,
        // which must not tilt with the head.
        const Leaning head(figure, him, .1 * std::cos(fullTurn * phase));
        hattedHead(figure, him, 2 * pulse(phase, 4));
    }
    fiddle(figure, swing(phase, 3));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x1c1404, .95});
}

// The fiddler plays a jig beside the amount won.
void fiddlerCheers(Figure& figure) {
    constexpr double zoom = 1.62;
    constexpr Point head{86, 129};
    const Face look = merry(.34, 0);
    Cheerer him{.face = look, .cloth = {0x78f060, 0x209838, 0x084820}, .cuff = 0xffd050, .dress = [](cairo_t* c) {
                     painted(blob("60,176 | 86,210 112,176 | 108,290 64,290 |"), 0xfff4dc)(c);
                     painted(plate(14, 266, 144, 18), 0x2c2030)(c), drawn(plate(72, 262, 28, 26, 3), 0xffd050, 6)(c);
                 }};
    // The body is measured from a head of size 34 centred at {86, 134}, while the head drawn below
    // has size 24 * 1.62, about 39. This makes the head large for its body.
    him.face.centre = head + Point{0, 5}, him.face.size = 34;
    trunk(figure, him, 340, him.dress);
    {
        const Leaning tilted(figure, him.face, .14);
        // The inner `figure` hides the outer one on purpose: drawing on the outer one would skip
        // the enlargement.
        zoomed(figure, look.centre, head, zoom, [&](Figure& figure) { hattedHead(figure, look, 3); });
    }
    // Elbow and wrist are offsets from the face in units of its size. The wrist lands at {86, 134}
    // + {2.4, 3} * 34 = {167.6, 236}, and the fist below uses the same sum.
    const Point elbow{2.5, 4.1}, wrist{2.4, 3};
    // This arm comes without a hand. The violin goes over it and then the fist over the neck, so
    // the fingers close in front.
    raisedArm(figure, him, 1, elbow, wrist, Palm::none);
    violin(figure, {100, 214}, -.1, 1.8);
    figure.add(matter::skin, fist({him.face.centre + wrist * him.face.size, -1.7, 38, look.skin, -1}));
    figure.add(matter::wood, wire("56,270 142,150", 4.4), 0xfff0c8);
    raisedArm(figure, him, -1, {-2.2, 3.6}, {-1.3, 4.1}, Palm::clenched);
}

void potCheers(Figure& figure) {
    figure.mark(rainbow({190, 216}, 104, 44));
    goldHeap(figure, {212, 246}, 84, 1.5);
    pot(figure, {212, 248}, 80, metal::gold);
    // The term i * 23 % 44 gives 0, 23, 2, 25 and so on, so neighbouring coins fly alternately
    // near and far while the angle rises evenly from -1.1 to 1.06.
    for (int i = 0; i < 9; i++) starCoin(figure.canvas, Point{212, 210} + dial(-1.1 + i * .27, 44. + i * 23 % 44), 11 + i % 3 * 2.5,
                                         {.4 + i * .4, i * 1.2, i * .8});
}

}  // namespace art::slot_lantrevis
