/*
 * Builds two pictures of a captain from back to front, so that later parts cover earlier ones.
 * `solmere` lays the hair, coat, head and spyglass around the axis x = 69 and takes all movement
 * from `phase`. `solmereCheers` leaves the body to `cheerer` and puts an enlarged copy of the same
 * hair and head on it. A change to `braids` or `headOf` therefore shows in both pictures.
 */
#include "media/parts/Faces.h"
#include "media/parts/Solmere.h"

#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/parts/Busts.h"
#include "media/parts/Wings.h"

namespace art {

static void redCoat(Figure& figure, const Face& her) {
    figure.add(matter::cloth, blob("20,130 | 24,108 50,96 88,96 114,108 120,130 |"), down(94, 130, {0xf8403c, 0x9a0c20}));
    neck(figure, her, 102, 17);
    ruffle(figure, "60,101 69,106 78,101", 14, 0xfff8ec);
    for (double side : {-1., 1.}) {
        // The lapel and the gold oval on the shoulder are given for the left half and reflected
        // about x = 69 for the other: the oval at x = 31 comes out at 107.
        const auto put = [&](const Shape& shape) { return side < 0 ? shape : mirrored(shape, 69); };
        const Shape lapel = put(facet("54,90 60,104 62,130 52,130 40,110 46,106 42,98"));
        figure.add(matter::silk, lapel, 0x241c34, drawn(lapel, 0xffc850, 3.4));
        figure.add(matter::cast(metal::gold), put(oval({31, 106}, 12, 5.4, -.5)));
    }
}

// The feather comes first and the brim after the crown, so that the hat hides the quill and the
// brim crosses the forehead. Only the feather's tip follows the breeze.
static void tricorn(Figure& figure, double breeze) {
    feather(figure, {{84, 24}, {128, 6 + 3 * breeze}, 8, 0x1cb8a8, 0xd8fff4, -6});
    figure.add(matter::cloth, oval({69, 24}, 27, 19), 0x2c2440);
    const Shape brim = blob("14,40 | 30,24 48,17 69,30 | 90,17 108,24 124,40 | 96,41 69,50 | 42,41");
    figure.add(matter::cloth, brim, down(16, 50, {0x4a3c68, 0x181228}), drawn(brim, 0xffc850, 5));
    cabochon(figure, {69, 39}, 4.4, 4.4, 0x3fe0cc, metal::gold);
}

static void spyglass(Figure& figure, double drawnOut) {
    const Point eyepiece{106, 124};
    // Places on the spyglass are distances from the eyepiece along one slanted line. `drawnOut`
    // moves just the far end of the wide tube, its rim and its glass. That tube begins at 38,
    // inside the narrow one, which ends at 40, so no gap opens between them.
    const auto at = [&](double far) { return eyepiece + dial(.42, far); };
    figure.add(matter::cast(metal::gold), strand({at(0), at(40)}, 8, 9));
    figure.add(matter::cast(metal::gold), strand({at(38), at(58 + drawnOut)}, 14, 15));
    figure.add(matter::lacquered, strand({at(16), at(46)}, 12, 14), 0x6a2c14);
    figure.add(matter::cast(metal::gold), oval(at(59 + drawnOut), 10.5, 5.4, .42));
    figure.add(matter::glass, oval(at(60 + drawnOut), 7.6, 3.2, .42), 0x9af4ff);
    // The wrist is tied to a fixed place on the tube, so the hand stays still while the far end
    // slides. The fist is added after the tubes to close over them.
    const Point wrist = at(33) + Point{1, 12};
    risingForearm(figure, {119, 131}, wrist, 23, {0xff8070, 0xd4283c, 0x7c0c20}, 0xffd868);
    figure.add(matter::skin, fist({wrist, -1.6, 24, 0xf0b484, -1}));
}

// Braids that blow in the wind, most of them to the left. Many have a bead near the tip.
static void braids(Figure& figure, double breeze, bool behind) {
    const auto blown = [&](Point root, Point tip, double half, Colour bead) {
        lock(figure, {root, tip + Point{2 * breeze, 0}, half, -6, 0x2c1008, 0xa8441c});
        // The bead sits .8 of the way to the tip and moves 1.4 units where the tip moves 2, as a
        // place nearer to the root swings less.
        figure.add(matter::cast(metal::gold), disc(between(root, tip, .8) + Point{1.4 * breeze - 2, 1}, half * .62), bead);
    };
    // Two braids fall in front of the face. The others belong behind the shoulders, so a whole
    // head of hair takes two calls, with the coat or body drawn between them.
    if (!behind) return blown({50, 44}, {25, 84}, 6, 0x3fe0cc), blown({88, 42}, {99, 78}, 5, 0xff6048);
    // Counting down paints the long, low braids first and the short, high ones over them: the tips
    // go from 40,118 up to 8,62.
    for (int i = 4; i >= 0; i--) blown({58, 40}, {8. + i * 8, 62. + i * 14}, 10, i % 2 ? 0xffd850 : 0x3fe0cc);
    for (int i = 2; i >= 0; i--) lock(figure, {{82, 40}, {102. - i * 3 + breeze, 100. - i * 10}, 10, 7, 0x2c1008, 0x9a3c18});
}

static Face laughing(double turn, double closed) {
    return {.centre = {69, 63}, .size = 25, .skin = 0xd08c5c, .blush = 0xe0503c, .lips = 0xc02c38, .iris = 0x18b8a0, .lidColour = 0x1888a0, .eyeSize = 1.06,
            .closed = closed, .smile = 1, .skull = Skull::square, .nose = Nose::hooked, .jaw = 1.1, .mood = Mood::laughing, .turn = turn, .wry = .6,
            .wing = 1.2};
}

static void headOf(Figure& figure, const Face& her, double breeze) {
    // `head` lives until the function returns, so the front braids, the tooth, the earrings and
    // the hat lean together with the face.
    const Leaning head(figure, her, .1);
    face(figure, her);
    braids(figure, breeze, false);
    const Point tooth = onHead(her, .12, .755);
    figure.mark(plate(tooth.x, tooth.y, 3.2, 3.4, 1), 0xffc828);
    for (double side : {-1., 1.}) figure.add(matter::cast(metal::gold), ring({69 + side * 25, 82}, 6.4, 4));
    tricorn(figure, breeze);
}

// The same `breeze` goes to both calls of `braids` and to the hat, which keeps the hair behind and
// before the shoulders in step. The outline comes last because it has to run around the finished
// figure.
void solmere(Figure& figure, double phase) {
    const Face her = laughing(glance(.42, phase), moment(phase, .5, .22));
    const double breeze = swing(phase, 2);
    braids(figure, breeze, true);
    redCoat(figure, her);
    headOf(figure, her, breeze);
    spyglass(figure, 5 + 7 * pulse(phase));
    endBelow(figure);
    figure.outline({0x1c0810, .95});
}

void solmeresHair(Figure& figure) { braids(figure, 0, true); }
void solmeresHead(Figure& figure) { headOf(figure, laughing(.36, 0), 0); }

void solmereCheers(Figure& figure) {
    constexpr double zoom = 1.5;
    constexpr Point head{84, 140};
    // Brings the point 69,63, the middle of the face, to `head` and enlarges everything around it.
    // A braid rooted at 58,40 then starts at 84 - 11 * 1.5 = 67.5 and 140 - 23 * 1.5 = 105.5.
    const auto drawHead = [&](const auto& part) { zoomed(figure, {69, 63}, head, zoom, part); };
    drawHead(solmeresHair);
    // The face has the same turn and open eyes as the one in `solmeresHead`. The dress is laid out
    // around x = 84, the x of `head`, so the two must move together.
    Cheerer captain{.face = laughing(.36, 0), .cloth = {0xff6858, 0xd02430, 0x6c0818}, .left = {28, 92}, .right = {172, 112}, .broad = 1.14, .cuff = 0xffc850,
                    .palm = Palm::none,
                    .dress = [](cairo_t* c) {
                        painted(blob("62,180 | 84,204 106,180 | 112,260 104,300 64,300 56,260 |"), 0xfff8ec)(c);
                        for (const double side : {-1., 1.}) {
                            const Shape lapel = facet({{84 + side * 22, 178}, {84 + side * 12, 224}, {84 + side * 24, 300}, {84 + side * 35, 300},
                                                       {84 + side * 34, 192}});
                            painted(lapel, 0x241c34)(c), drawn(lapel, 0xffc850, 4)(c);
                        }
                        painted(plate(20, 286, 130, 20), 0x3c1c10)(c), drawn(plate(72, 284, 24, 24, 3), 0xffc850, 5)(c);
                    }};
    captain.face.centre = head;
    captain.face.size = 34;
    // The lambda refers to `drawHead` and `figure` by reference, which is sound because `cheerer`
    // runs before this function returns. It draws into the outer `figure` and ignores its
    // argument.
    captain.head = [&](Figure&) { drawHead(solmeresHead); };
    cheerer(figure, captain);
    // The blade and its guard come before the fist, so the fingers lie over the hilt. The places
    // of both hands follow `left` and `right` above and must change with them.
    figure.add(matter::chased(metal::silver, 8), blob("23,74 | 11,52 13,30 31,10 | 35,30 33,54 34,72 |"));
    figure.add(matter::cast(metal::gold), wire("7,76 45,70", 6));
    figure.add(matter::skin, fist({{24, 102}, -1.6, 32, captain.face.skin, 1}));
    figure.add(matter::skin, openHand({{172, 114}, -1.6, 38, captain.face.skin, -1, .24}));
}

}  // namespace art
