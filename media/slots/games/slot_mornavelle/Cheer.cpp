// Sun and Moon have one jester between them; the king laughs at him.
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/JollyFace.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_mornavelle/Symbols.h"

namespace art::slot_mornavelle {

// The jester's colours are quartered: on the left his cap is the Moon's and his coat and sleeve
// the Sun's, on the right it is the other way round.
constexpr Hue sunSide{0xff8070, 0xe01c34, 0x780c28}, moonSide{0x98b0ff, 0x3038d0, 0x141468};

// Paints the jester from back to front: horns, trunk, the left arm, ruff, face, hood, and then the
// staff with the right arm and the sun. The face and both halves of the hood take their place from
// head, but the horns, trunk, arms and ruff have fixed coordinates and must be moved by hand if
// the head moves.
static void courtJester(Figure& figure) {
    const Face head{.centre = {86, 124}, .size = 44, .skin = 0xffd0a8, .iris = 0x28a878, .smile = 1, .man = true, .mood = Mood::laughing, .turn = .2};
    for (const double side : {-1., 1.}) {  // his cap has two horns with bells
        const Hue& cloth = side < 0 ? moonSide : sunSide;
        // The horns are mirrored about x 86, the middle of the head, and come before face and
        // hood, which cover their roots.
        const Line horn{{86 + side * 16, 78}, {86 + side * 46, 42}, {86 + side * 74, 62}, {86 + side * 70, 92}};
        figure.add(matter::silk, strand(horn, 46, 8), along({86, 0}, {86 + side * 76, 0}, {{0, cloth.light}, {.5, cloth.body}, {1, cloth.deep}}));
        figure.add(matter::cast(metal::gold), disc(horn.back(), 9));
    }
    // The arms are described before anything is drawn with them, since the staff needs the grip of
    // the right one.
    const RaisedArm left{{{44, 214}, {2, 246}, {46, 282}}, 28, sunSide, 0xfff4ec, 0xffd050},
            right{{{126, 214}, {152, 244}, {164, 206}}, 28, moonSide, 0xfff4ec, 0xffd050, Palm::clenched};
    trunk(figure, {.face = head, .cloth = sunSide}, 340, [](cairo_t* c) {
        // The trunk is in the Sun's cloth; this lays the Moon's over it from the middle line at 86
        // to the right, and the diamonds sit across the seam.
        painted(plate(86, 150, 120, 200), along({86, 0}, {150, 0}, {{0, moonSide.body}, {1, moonSide.deep}}))(c);
        for (const double y : {232., 262., 292.}) painted(facet({{86, y - 15}, {98, y}, {86, y + 15}, {74, y}}), 0xffd050)(c);
    });
    raisedArm(figure, left);
    // Nine leaves fan out over angles from -1.44 to 1.44. The middle one hangs 40 below the neck,
    // the outermost about 24, and the face comes later so that the chin lies over them.
    for (int i = 0; i < 9; i++)
        figure.add(matter::silk, leaf({86, 178}, Point{86, 178} + Point{std::sin((i - 4) * .36) * 62, 22 + 18 * std::cos((i - 4) * .36)}, 12),
                   i % 2 ? 0xffffff : 0xffe490);
    face(figure, head);
    for (const double side : {-1., 1.}) {  // the hood, half of it from either house
        // Gives places in head sizes from the middle of the face, mirrored by side: at(1, 0) is 44
        // away. Points with x = 0 are the same for both sides, which is why the two halves meet
        // without a gap.
        const auto at = [&](double x, double y, bool sharp = false) { return Node(head.centre + Point{side * x, y} * head.size, sharp); };
        const Hue& cloth = side < 0 ? moonSide : sunSide;
        figure.add(matter::silk, blob({at(0, -1.5, true), at(.78, -1.36), at(1.22, -.7), at(1.24, .3), at(.9, 1, true), at(.98, .3), at(.92, -.34),
                                       at(.6, -.74), at(0, -.6, true)}),
                   along(at(0, -1.4), at(1, .8), {{0, cloth.light}, {.4, cloth.body}, {1, cloth.deep}}),
                   drawn(curve({at(.9, 1), at(.98, .3), at(.92, -.34), at(.6, -.74), at(0, -.6)}), 0xffd050, 7));
    }
    cabochon(figure, onHead(head, -.12, -.84), 7, 9, 0x28d8a0, metal::gold);
    // Staff and sun are measured from the right hand and move with the arm. The staff is drawn
    // before the arm, so that the closed hand covers it.
    const Point hand = gripOf(right), sun = hand - Point{0, 54};
    figure.add(matter::cast(metal::gold), wire({hand + Point{0, 22}, sun}, 7));
    raisedArm(figure, right);
    // Rays, disc and face must come in this order: the disc hides the inner ends of the rays.
    sunRays(figure, sun, 33, 12, 0);
    figure.add(matter::lacquered, disc(sun, 21), around(sun - Point{6, 8}, 32, {0xfff8b0, 0xffd040, 0xf08818}));
    jollyFace(figure, {.middle = sun, .size = 16, .laughs = 1});
}

static void laughingKing(Figure& figure) {
    const Face him{.centre = {84, 132}, .size = 42, .skin = 0xf4ac78, .blush = 0xf05038, .iris = 0xb06818, .lashes = 0x8c3c10, .eyeSize = .92, .man = true,
                   .jaw = 1.22, .brows = 1.9, .mood = Mood::laughing, .turn = .2, .nod = -.08};
    const Hue ermine{0xff8070, 0xd01c38, 0x6c0820};
    sunRays(figure, {84, 122}, 84, 16, 0);
    const RaisedArm left{{{30, 236}, {6, 282}, {54, 296}}, 32, ermine, him.skin, 0xfffaf0}, right{{{138, 232}, {166, 198}, {160, 156}}, 32, ermine, him.skin,
            0xfffaf0, Palm::clenched};
    trunk(figure, {.face = him, .cloth = ermine}, 340, drawn(curve("84,200 84,340"), 0xffd050, 14));
    figure.add(matter::fur, blob("14,216 84,188 154,216 | 146,244 84,226 22,244 |"), 0xfffaf0,
               painted(together({oval({44, 220}, 3, 6), oval({64, 212}, 3, 6), oval({108, 214}, 3, 6), oval({128, 222}, 3, 6)}), 0x201020));
    raisedArm(figure, left);  // he holds his sides
    for (const double side : {-1., 1.})
        for (int i = 0; i < 4; i++) {
            // Roots climb by 22 from y 152, and the tips change from 20 below their root to 13
            // above it, so the lower hair hangs and the upper hair stands up.
            const Point root{84 + side * (38 + i), 152. - i * 22};
            lock(figure, {root, root + Point{side * (15. + i * 2), 20. - i * 11}, 11, side * 6, 0xb84c10, 0xffb840});
        }
    face(figure, him);
    // The beard grows from the outside in, so the long middle locks lie on top: the length goes
    // from about 35 at 1.2 to 54 at 0. The bend changes direction at .8. At 0 both sides share
    // root and tip, and just their opposite bends part them.
    for (const double out : {1.2, .9, .6, .3, 0.})
        for (const double side : {-1., 1.}) {
            const Point root = Point{84, 142} + dial(pi - side * out, 42);
            lock(figure, {root, root + dial(pi - side * out * .8, 54 - out * 16), 12, side * (8 - out * 10), 0xb84c10, 0xffc050});
        }
    for (const double side : {-1., 1.}) lock(figure, {{88, 154}, {88 + side * 36, 148}, 7, side * 7, 0xc85c18, 0xffc050});
    figure.add(matter::forged(metal::gold, 4), turned(facet("44,98 34,48 56,70 62,34 78,64 88,26 98,64 114,34 120,70 142,48 132,98 88,90"), {88, 90}, -.12));
    // The slope of .12 follows the tilt of the crown, so the beads stay in line with its band: the
    // left one sits at about 87, the right one at about 81.
    for (const double x : {62., 88., 114.}) bead(figure, {x - 3, 84 - (x - 88) * .12}, x == 88 ? 8. : 6., 0xe01c38);
    // Here the arm comes first and the cup lies over the hand. The cup has fixed coordinates,
    // chosen for a hand at {160, 156}, and does not follow the arm.
    raisedArm(figure, right);
    figure.add(matter::cast(metal::gold), together({blob("142,92 | 180,92 | 176,116 161,126 146,116 |"), wire("161,124 161,148", 7), oval({161, 150}, 13, 4)}));
    figure.mark(oval({161, 93}, 16, 4), 0x8c1030);
}

void cheer(SlotLook& look) {
    look.winner = cheering(courtJester, 0x1c0c30);
    // The king is shrunk and shifted before he is mirrored, so the shift of -8 counts in the
    // unmirrored picture. Both figures are drawn with a turn of .2, and the mirroring makes him
    // face the other way.
    look.companion = mirrored(placed(cheering(laughingKing, 0x3c0c04), {-8, 40}, .88), 150);
}

}  // namespace art::slot_mornavelle
