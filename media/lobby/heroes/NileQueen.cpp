/*
 * Paints a laughing queen in a long linen dress who lifts a golden key of life in one hand and
 * holds a staff in the other. One Actor describes her body; who.at turns body coordinates into
 * points, and an ArmPose gives, through handOf and jointsOf, the places from which key, staff and
 * bracelets are set. A held thing is painted before its arm, so that the hand closes over it. The
 * collar waits until both arms are done, and the head with its jewels comes last.
 */
#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"

namespace art::greeter {

void nileQueen(Figure& p) {
    constexpr Hue linen{0xffffff, 0xf8ecd8, 0xb08c70}, gold{0xfff0a0, 0xf8b828, 0x8a4a0c};
    constexpr Colour turquoise = 0x14c0b8, lapis = 0x2448c0;
    const Actor who{.face = {.centre = {-10, -340}, .size = 22, .skin = 0xc88a58, .blush = 0xd86048, .lips = 0xb82838, .iris = 0x2aa87a, .lashes = 0x140a10,
                             .lidColour = 0x1c9aa8, .eyeSize = .9, .skull = Skull::slender, .nose = Nose::straight, .slant = .2, .mood = Mood::laughing, .turn = -.2,
                             .wing = 2.2},
                    .hair = {hairHue::black, Haircut::bob, 0}, .tilt = -.18, .hips = {.8, 4.8}, .shoulderDrop = -.3, .spineBow = -.25, .build = 1.34};
    for (const auto& [ankle, angle] : {std::pair{Point{46, -8}, .3}, {Point{-6, -8}, pi - .3}}) shoe(p, ankle, angle, 29, gold);
    body(p, who);
    const Line underCollar{{-.98, .03}, {-.66, -.012}, {-.3, .05}, {.3, .05}, {.66, -.012}, {.98, .03}, {1.08, .14}};
    p.add(matter::silk, who.covering(underCollar, 1.1, 1.04, {{40, -150}, {56, -80}, {78, -12, corner}, {48, -4}, {20, -8}, {-8, -3}, {-38, -12, corner}, {-26, -80}, {-16, -150}}),
          across(who.at(-1, .3), {70, -60}, linen), folds(who.at(0, .9), .6, 220, 11, alpha(linen.deep, .5), {0xffffff, .7}));
    // The golden hem runs through the same five points as the lower edge of the dress above, so
    // the two lists have to change together.
    p.add(matter::cast(metal::gold), strand("78,-12 48,-4 20,-8 -8,-3 -38,-12", 7, 7));
    // The ribbons fan out around x 20, the middle of the hem: at x .34 one passes 20 + .34 * 44,
    // about 35, and ends near 40, while the one at x 0 hangs straight from 20 to 20.
    const auto ribbonDown = [&](double x, Colour colour) {
        p.add(matter::enamel, strand({who.at(x, .86), {20 + x * 44, -110}, {20 + x * 58, -14}}, 9, 14), colour);
    };
    ribbonDown(-.34, turquoise), ribbonDown(.34, turquoise), ribbonDown(0, 0xe83a2a);
    p.add(matter::cast(metal::gold), strand({who.at(-1.05, .8), who.at(0, .87), who.at(1.05, .8)}, 10, 10));
    p.add(matter::gem, oval(who.at(0, .86), 8, 7), lapis);
    // One of the queen's hands lifts the key of life, and the other closes around her staff.
    const ArmPose high{.side = 1, .hand = {3.7, -1.5}, .grasp = Grasp::closed, .sleeve = .5, .flare = 1.25, .cloth = linen, .cuff = gold.body, .length = 1.16};
    // The key hangs on the wrist's position and so follows a change of pose. Its stem begins at
    // the foot of the loop, 14 below the centre, and ends 50 below it, which is 12 above the
    // wrist, where the fingers cover it.
    const Point loop = handOf(who, high).wrist + Point{4, -62};
    p.add(matter::forged(metal::gold, 2), drawn(oval(loop, 8, 14), white, 6));
    p.add(matter::forged(metal::gold, 2), together({plate(loop.x - 4, loop.y + 14, 8, 36, 2), plate(loop.x - 17, loop.y + 15, 34, 8, 2)}));
    drawArm(p, who, high);
    const ArmPose staff{.side = -1, .hand = {-3.5, 1.1}, .grasp = Grasp::closed, .sleeve = .5, .flare = 1.25, .cloth = linen, .cuff = gold.body, .length = 1.16};
    const Joints held = jointsOf(who, staff);
    const Point grip = polar(held.wrist, angleOf(held.elbow, held.wrist), 12), top{grip.x + 2, -356};
    p.add(matter::cast(metal::gold), wire({top, {grip.x - 5, -3}}, 7));
    for (const double y : {-330., -300., -150., -40.}) p.add(matter::enamel, wire({{grip.x - 5, y}, {grip.x + 5, y}}, 5), lapis);
    p.add(matter::cast(metal::gold), moved(blob("-18,-4 | -28,-34 -8,-28 | 0,-18 | 8,-28 28,-34 | 18,-4 0,7 |"), top));
    p.lamp(top - Point{0, 30}, 54, {0x4affe0, .8});
    p.add(matter::gem, facet({top - Point{0, 58}, top + Point{16, -31}, top - Point{0, 10}, top - Point{16, 31}}),
          across(top - Point{12, 54}, top - Point{-8, 10}, {white, 0x2af0d8, 0x0a7a8a}));
    drawArm(p, who, staff);
    // A broad collar, made of rows of beads, lies on the queen's shoulders.
    for (int row = 5; row >= 0; --row) {
        // Rows go from the outermost to the innermost, so that an inner row lies over its
        // neighbour. Row 5 reaches 1.025 to the side and row 0 just .5. The table needs a colour
        // for every row of the loop.
        constexpr std::uint32_t beads[] = {0xf8b828, 0x14c0b8, 0x2448c0, 0xf8b828, 0xe83a2a, 0xf8b828};
        const double r = .05 + row * .044, out = .5 + row * .105;
        p.add(matter::enamel, strand({who.at(-out, -.02 + row * .017), who.at(-out * .86, r * .8), who.at(0, r + .04), who.at(out * .86, r * .8),
                                      who.at(out, -.02 + row * .017)}, 8.5, 8.5), beads[row]);
    }
    for (const ArmPose& arm : {high, staff}) {
        const Joints bent = jointsOf(who, arm);
        const Point at = between(bent.elbow, bent.wrist, .8);
        const double angle = angleOf(bent.elbow, bent.wrist) + pi / 2;
        p.add(matter::cast(metal::gold), wire({polar(at, angle, 7), polar(at, angle, -7)}, 7));
    }
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return LinePoint(onHead(who.face, x, y)); };
        for (const double side : {-1., 1.})
            for (int i = 0; i < 5; ++i) p.add(matter::cast(metal::gold), wire({at(side * 1.2, -.3 + i * .34), at(side * 1, -.26 + i * .34)}, 4));
        p.add(matter::cast(metal::gold), strand({at(-1.16, -.66), at(-.5, -.92), at(.5, -.92), at(1.16, -.66)}, 10, 10));
        // The gems follow an arch: the middle one sits at -.94, the outer two at -.94 + 9 * .024 =
        // -.724. The remainder of a negative odd number is -1, which also counts as true, so the
        // colours match on both sides.
        for (int i = -3; i <= 3; ++i) p.add(matter::gem, disc(at(i * .3, -.94 + i * i * .024), 3), i % 2 ? 0xe83a2au : 0x14c0b8u);
        p.add(matter::cast(metal::gold), strand({at(0, -.9), at(-.2, -1.3), at(.1, -1.6), at(0, -1.96)}, 8, 11));
        p.add(matter::gem, disc(at(0, -1.98), 5), 0xe83a2a);
    });
}

}  // namespace art::greeter
