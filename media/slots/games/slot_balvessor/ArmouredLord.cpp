// The lord of the castle in blue lacquer: he swings his sword, and his war fan shows the way.
#include "media/parts/Cloth.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_balvessor/Symbols.h"

namespace art::slot_balvessor {

// Turns an offset by `turn`: x is laid along that angle and y a quarter turn further. Zero leaves
// the offset as it is; pi / 2 takes (0, 1) to (-1, 0).
static Point hanging(Point from, double turn) { return polar({0, 0}, turn, from.x) + polar({0, 0}, turn + pi / 2, from.y); }

// Rows of lacquered scales that overlap and sag a little, laced with gold.
static void lames(Figure& figure, const std::function<Point(double x, double y)>& at, double from, double to, double wide, double flare, double u) {
    // The caller's `at` maps plate coordinates to the figure, so one routine serves skirt, chest
    // and arms. Rows are added from the bottom up and each overlaps the next by a quarter of a
    // row: from 0 to 3, row 0 ends at .9375 while row 1 begins at .75. The last row reaches
    // slightly past `to`, here to 3.1875. The top of a row is as wide as the bottom of the row
    // above, which gives a steady flare.
    constexpr int rows = 4;
    const double sag = .07 * (to - from);
    for (int row = rows - 1; row >= 0; row--) {
        const double top = lerp(from, to, double(row) / rows), low = lerp(from, to, (row + 1.25) / rows), out = wide + flare * (row + 1) / rows;
        const auto corner = [&](double x, double y) { return LinePoint(at(x, y), true); };
        const Line edge{at(-out, low - sag * .7), at(0, low + sag * .3), at(out, low - sag * .7)};
        figure.add(matter::lacquer(u * .1), blob({corner(-out + flare / rows, top), at(0, top - sag), corner(out - flare / rows, top), corner(out,
            low), at(0, low + sag), corner(-out, low)}),
                   along(at(-out, top), at(out, low), {{0, 0x5c88f0}, {.4, 0x2c50c0}, {1, 0x101c64}}),
                   all({drawn(curve(edge), 0xffd860, u * .15),
                        drawn(together({curve({at(-out * .66, top), at(-out * .66, low)}), curve({at(-out * .24, top), at(-out * .24, low)}),
                                        curve({at(out * .24, top), at(out * .24, low)}), curve({at(out * .66, top), at(out * .66, low)})}), {0x0c1450, .6}, u * .07)}));
    }
}

static void katana(Figure& figure, Point grip, double turn, double u) {
    // The sword is drawn with its grip at the origin and 21 units to one `u`. Scaling and turning
    // must come before the move, or the blade would swing away from the hand. Stroke widths are
    // not scaled here and are given in `u`.
    const auto held = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, u / 21, u / 21), {0, 0}, turn), grip); };
    figure.add(matter::chased(metal::silver, u * .1), held(blob("-4,-12 | -5,-44 -1,-76 8,-98 | 6,-70 4,-40 4,-12 |")));
    figure.add(matter::cast(metal::gold), held(oval({0, -12}, 10, 3.6)));
    figure.add(matter::cloth, held(wire("0,-10 0,24", 6.4)), 0x201828, drawn(held(rungs("0,-10 0,24", 8, 8, 6)), 0xffe0a0, u * .07));
}

static void warFan(Figure& figure, Point grip, double u) {
    const Point tip = grip + Point{.3, -2.9} * u;
    figure.add(matter::wood, wire({grip + Point{-.1, .8} * u, tip}, u * .26), 0x28181c);
    // The fan has its own scale, 26 units to one `u`, and is centred on the upper end of the
    // stick, which is added first and so disappears behind it.
    const auto fan = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, u / 26, u / 26), {0, 0}, .12), tip); };
    figure.add(matter::forged(metal::gold, u * .1), fan(blob("0,30 | -14,24 -34,26 -38,6 | -28,0 -38,-10 -30,-32 -6,-34 | 0,-28 6,-34 30,-32 38,-10 28,0 | 38,6 34,26 14,24 |")));
    figure.add(matter::enamel, fan(disc({0, -4}, 20)), 0xd01c18);
    figure.add(matter::cast(metal::gold), fan(crest({0, -4}, 15)));
}

void armouredLord(Figure& figure, Point middle, double u) {
    constexpr Hue silk{0xfff4e0, 0xe8d0a8, 0x907050}, trousers{0x6868a0, 0x2c2c58, 0x101028}, boots{0x6c5048, 0x34201c, 0x140c0c};
    const Actor him{.face = {.centre = middle, .size = u, .skin = 0xf4b888, .iris = 0x583018, .lashes = 0x181020, .eyeSize = .9, .smile = 1, .man = true,
                             .skull = Skull::square, .nose = Nose::broad, .eyes = EyeCut::narrow, .jaw = 1.08, .chin = .1, .mood = Mood::laughing, .turn = .4,
                             .frown = .7, .wry = .5},
                    .hips = {-1, 4.1}, .shoulderDrop = .5, .spineBow = .4, .build = 1.2};
    // Measures from the neck in units of `u`, unlike `him.at`, which follows the trunk.
    const auto at = [&](double x, double y) { return him.neck() + Point{x, y} * u; };
    // Each pose is used twice, by `gripOf` for the weapon and by `drawArm` for the arm, so
    // changing the hand here moves both.
    const ArmPose blade{.side = -1, .hand = {-2.9, -1.7}, .grasp = Grasp::closed, .sleeve = .8, .flare = 1.2, .cloth = silk, .cuff = 0xffd050},
        fan{.side = 1, .hand = {3, 1.5}, .grasp = Grasp::closed, .sleeve = .8, .flare = 1.2, .cloth = silk, .cuff = 0xffd050};
    // The lord's surcoat flies behind him.
    figure.add(matter::silk, blob({LinePoint(at(-1.6, 0), true), LinePoint(at(1.4, .1), true), at(.6, 4), LinePoint(at(-.4, 8.6), true), at(-2, 7.4), LinePoint(at(-3.6,
        8.2), true), at(-4, 6.2),
                                   LinePoint(at(-5.2, 5.4), true), at(-3.6, 2.6)}),
               along(at(-5, 6), at(1, 1), {0xf04030, 0xb81820, 0x58081c}), folds(at(0, -.6), 1.5, u * 10, 9, {0x38040c, .5}, {0xff9060, .35}));
    // Added before the legs and trunk, so that the sword passes behind the body. The fan comes
    // after the trunk but before the arms, so the hand closes over its stick.
    katana(figure, gripOf(him, blade), .26, u);
    stride(figure, him, {-1, {-4.2, 11.4}, 2.7, 0, 2.1}, trousers, boots);
    stride(figure, him, {1, {2.6, 11.6}, .3, 1, 2.2}, trousers, boots);
    neck(figure, him.face, him.at(0, .1).y, u);
    figure.add(matter::silk, him.covering(toTheThroat, 1), silk.body);
    // The plates of the armour's skirt swing with the lord's thighs.
    for (const auto& [side, swung] : {std::pair{-.72, .42}, {.72, -.3}, {0., .06}}) {
        const Point hook = him.at(side, .93);
        lames(figure, [&](double x, double y) { return hook + hanging(Point{x, y} * u, swung); }, 0, 3, .78, .26, u);
    }
    figure.add(matter::lacquered, him.covering({{-.7, .12, corner}, {0, .2}, {.7, .12, corner}, {.84, .22}}, .9, .98), 0x1c3898);
    // The flare of 0 keeps all chest rows equally wide, so they follow the trunk through `him.at`.
    // The sash is added afterwards and lies over their lower end.
    lames(figure, [&](double x, double y) { return him.at(x, y); }, .3, .86, .98, 0, u);
    figure.add(matter::silk, wire({him.at(-1, .88), him.at(0, .94), him.at(1, .88)}, u * .5), 0xe02818);
    figure.add(matter::silk, together({strand({him.at(.3, .92), him.at(.5, 1.1), him.at(.3, 1.36)}, u * .3, u * .5), strand({him.at(.3, .92),
        him.at(.9, 1.1), him.at(1, 1.26)}, u * .3, u * .5),
                                       oval(him.at(.3, .92), u * .4, u * .34)}), 0xff5038);
    warFan(figure, gripOf(him, fan), u * .86);
    for (const ArmPose& arm : {blade, fan}) {
        drawArm(figure, him, arm);
        const Joints bent = jointsOf(him, arm);
        // Subtracting pi / 2 makes an arm that hangs straight down count as 0, which is the
        // direction `hanging` expects. The plates take only .7 of the angle: for an arm held out
        // level to the right they turn by about 1.1 radians instead of 1.57.
        const double angle = angleOf(bent.shoulder, bent.elbow) - pi / 2;
        const Point top = bent.shoulder - Point{0, .3} * u;
        lames(figure, [&](double x, double y) { return top + hanging(Point{x, y} * u, angle * .7); }, -.3, 1.6, .82, .16, u);
    }
    // The brow lies .78 `u` above the middle of the face, and the helmet grows with `u`: at 28 its
    // size is 1.24. Moustache and beard are placed through `onHead`, so they follow the turn of
    // the face, and they are added after it to lie on top.
    crescentHelmet(figure, middle - Point{0, .78 * u}, u / 22.5, {0x6898ff, 0x2448c0, 0x101c68}, 0xffd860, [&] {
        face(figure, him.face);
        for (const double side : {-1., 1.})
            figure.add(matter::fur, strand({onHead(him.face, side * .04, .56), onHead(him.face, side * .42, .56), onHead(him.face, side * .8, .84)}, u * .24, u * .05), 0x181020);
        figure.add(matter::fur, strand({onHead(him.face, 0, 1.3), onHead(him.face, .04, 1.8)}, u * .36, u * .06), 0x181020);
    });
}

}  // namespace art::slot_balvessor
