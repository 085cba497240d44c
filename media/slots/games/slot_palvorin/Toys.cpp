/*
 * Draws the moving ballerina, three still toy symbols and the lettered block that other drawings
 * reuse. Both pictures of the ballerina pass through dancer, which receives the phase and two arm
 * poses; one shows her whole, the other close up with a name plate. Her movement is computed from
 * the phase alone, so a frame can be drawn without the one before it. Parts are added from back to
 * front, and outlines come after the solid parts, so moving a call changes what covers what.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Garments.h"
#include "media/parts/Strides.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

// The ballerina, who stands on the tip of one shoe. A key is in her back, since she is a wind-up toy.
static void dancer(Figure& figure, double phase, const std::array<ArmPose, 2>& arms) {
    constexpr Hue bodice{0xa8fff0, 0x20b8a8, 0x0a6058}, tights{0xffffff, 0xffe8f0, 0xd0a4bc}, satin{0xffb4d4, 0xf85898, 0xa01850};
    // The factor by which the key's wings are flattened. It goes from 1 to .3 and back twice while
    // the phase runs from 0 to 1: phase .25 gives .3 and phase .5 gives 1 again. It never reaches
    // 0, so the wings stay visible.
    const double turn = .65 + .35 * std::cos(2 * fullTurn * phase);
    const Actor her{.face = {.centre = {74, 23.6}, .size = 7, .skin = 0xffdcc8, .blush = 0xff6080, .lips = 0xc82040, .iris = 0x20a8c8, .lidColour = 0x58b8b0,
                             .eyeSize = .9, .closed = moment(phase, .5, .2), .smile = .9, .skull = Skull::slender, .nose = Nose::straight,
                             .eyes = EyeCut::almond, .chin = .14, .brows = 1.2, .turn = glance(.3, phase), .frown = -.3, .wing = 1.4},
                    .hair = {hairHue::auburn, Haircut::bun, 0}, .tilt = .08 + .04 * swing(phase), .hips = {-.1, 3.9}, .shoulderDrop = -.12, .spineBow = -.25, .build = 1.1};
    const double u = her.u();
    const Point back = her.at(.8, .6);
    // The key is drawn before her body, which hides the end of the shaft.
    figure.add(matter::cast(metal::gold), together({wire({back, back + Point{16, 0}}, 4.4), oval(back + Point{9, 0}, 2.6, 6)}));
    // Only the height is scaled, around the shaft, which makes the flat wings seem to rotate about
    // it.
    figure.add(matter::cast(metal::gold), scaled(together({ring(back + Point{21, -5.4}, 6.4, 3.2), ring(back + Point{21, 5.4}, 6.4, 3.2)}), back, 1, turn));
    // The standing leg: the toes point straight down, so she is on the tip of the shoe.
    stride(figure, her, {.side = -1, .ankle = {0, 12}, .toes = pi / 2, .bow = -1, .width = 1.5}, tights, satin);
    // The raised foot rests at the other knee.
    stride(figure, her, {.side = 1, .ankle = {.5, 8.2}, .toes = 2.5, .bow = 1, .width = 1.5}, tights, satin);
    const Point waist = her.at(0, .94);
    // Goes from the lowest and widest layer to the highest: 47 wide at first and 23 at last, each
    // 2.4 above the one before. The upper layers therefore leave the edges of the lower ones
    // visible.
    for (int layer = 0; layer < 5; layer++) {  // the skirt's layers of net
        const Point at = waist + Point{0, 5.4 - layer * 2.4};
        const double wide = 47 - layer * 6;
        // The star is rotated first and flattened afterwards, so the net seems to spin in a level
        // plane. In one round of the phase it advances by a thirteenth of a turn, which is two of
        // its 26 points, so the last frame leads into the first without a jump. Adding the layer
        // keeps the points of different layers from lining up.
        const Shape net = turned(scaled(star(at, 26, wide, wide * .93, fullTurn / 13 * phase + layer), at, 1, .27), at, -.06);
        figure.add(matter::silk, net, around(at, wide, {{0, white}, {.55, layer % 2 ? 0xe8fffa : 0xc0fff0}, {1, layer % 2 ? 0xffc8e0 : 0x68e8d4}}),
                   drawn(together({ring(at, wide * .8, wide * .78)}), {0xffffff, .5}, 1));
    }
    // Follows the skirt and the legs, so that the torso covers the middle of the net.
    body(figure, her);
    const Line neckline{{-.98, .03}, {-.66, -.02}, {-.5, .06, corner}, {0, .2}, {.5, .06, corner}, {.66, -.02}, {.98, .03}, {1.08, .14}};
    figure.add(matter::silk, her.covering(neckline, 1.04), across(her.at(-1.1, 0), her.at(1.1, 1), bodice),
               all({drawn(curve({her.at(-.5, .06), her.at(0, .2), her.at(.5, .06)}), white, u * .26),
                    drawn(together({curve({her.at(-.2, .4), her.at(.2, .54)}), curve({her.at(.2, .4), her.at(-.2, .54)}), curve({her.at(-.18, .62), her.at(.18, .76)}),
                                    curve({her.at(.18, .62), her.at(-.18, .76)})}), 0xffe0f0, u * .12)}));
    head(figure, her, [&](cairo_t* c) {
        Figure crown(c);
        const Point brow = onHead(her.face, 0, -1.04);
        // The crown is sized by her unit u and placed from her face, so it keeps its fit when the
        // head turns.
        crown.add(matter::forged(metal::gold, .6), moved(scaled(facet("-8,3 -9,-5 -4,-1 0,-8 4,-1 9,-5 8,3 0,1"), {0, 0}, u / 11, u / 11), brow));
        crown.canvas.put(c);
    });
    // The arms come last because they may pass in front of the bodice and the face.
    for (const ArmPose& arm : arms) sleevedArm(figure, her, arm, {.3, bodice, white, 1.5});
}

void ballerina(Figure& figure, double phase) {
    const double sway = swing(phase);
    // One hand is raised above the head and the other is held out; both move a little with the
    // sway, in opposite directions.
    dancer(figure, phase, {{{.side = -1, .hand = {-1.7, -3.7 + .1 * sway}, .turn = .7}, {.side = 1, .hand = {3.2, -1.3 - .2 * sway}, .turn = .3}}});
}

void windUpBallerina(Figure& figure, double phase) {
    // The close view applies until the view is reset, so the ribbon at the neck is given in the
    // dancer's coordinates and the gem below it in those of the symbol.
    figure.view({50, 9}, 48);  // head and shoulders
    dancer(figure, phase, {{{.side = -1, .hand = {-.6, 3}}, {.side = 1, .hand = {.6, 3}}}});
    figure.add(matter::silk, wire("69.6,35.6 74.3,37.2 79,35.6", 2.6), 0xf85898);
    figure.view();
    cabochon(figure, {76, 90}, 5, 6, 0x20b8a8, metal::gold);
    // Trims the dancer before the name plate is added, so that the plate, whose middle is at y
    // 120, is not cut at 118.
    fade(figure.canvas, painted(plate(20, -4, 99, 122), white));
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 120});
    figure.outline({0x280c28, .95});
    figure.halo({75, 60}, 68, {{0, {0xff78c0, .9}}, {.6, {0xff4898, .5}}, {1, {0xff4898, 0}}});
}

void bonbon(Figure& figure, double) {
    // The sweet is drawn level around the origin and then turned and moved, which lets one twist
    // of paper be mirrored for the other end.
    const auto placed = [](const Shape& shape) { return moved(turned(shape, {0, 0}, -.5), {75, 67}); };
    const Shape twist = facet("32,-6 60,-28 66,-19 63,-12 70,-5 66,2 70,9 63,15 64,26 32,6");
    for (const double side : {-1., 1.})
        figure.add(matter::silk, placed(scaled(twist, {0, 0}, side, 1)), 0x58e8f8,
                   drawn(placed(scaled(together({curve("34,-2 63,-12"), curve("34,0 66,2"), curve("34,3 63,15")}), {0, 0}, side, 1)), {0x1868a8, .6}, 1.6));
    figure.add(matter::gem, placed(oval({0, 0}, 40, 32)), 0xfffaf0, [&](cairo_t* c) {
        int stripe = 0;
        // Five stripes, at x -44, -25, -6, 13 and 32, alternate and begin with blue. They are
        // taller than the oval, so they reach its edge.
        for (double x = -44; x < 44; x += 19) drawn(placed(curve({{x, -34}, {x + 12, 0}, {x + 8, 34}})), stripe++ % 2 ? 0xffb818 : 0x18b0e8, 10)(c);
    });
    // The bands sit at 39, just inside the oval's end at 40, and cover the place where the paper
    // joins.
    for (const double x : {-39., 39.}) figure.add(matter::cast(metal::gold), placed(plate(x - 3.5, -10, 7, 20, 3)));
    figure.outline({0x0c2040, .95});
    figure.mark(star({58, 48}, 4, 12, 2.4), white);
}

void rockingHorse(Figure& figure, double) {
    const Paint coat = down(10, 110, {0xffffff, 0xdce4f8});
    // Tail and mane come first, so that the body covers their roots.
    for (int i = 0; i < 3; i++) lock(figure, {{110, 62}, {140. - i * 6, 76. + i * 10}, 6, -7, 0xe89010, 0xffe060});
    for (int i = 0; i < 5; i++) lock(figure, {{50. + i * 3, 14. + i * 8}, {70. + i * 3, 14. + i * 10}, 7, -3, 0xe89010, 0xffe060});
    // The far legs, in a duller colour and behind the body.
    figure.add(matter::lacquered, together({strand("62,78 52,116", 12, 8), strand("94,78 98,116", 12, 8)}), 0xb0b8d8);
    figure.add(matter::lacquered, together({blob("44,12 58,20 66,52 96,54 114,62 112,82 80,88 50,82 42,62 42,44 | 26,50 14,42 26,24"),
                                            leaf({46, 18}, {50, 1}, 5), strand("52,74 32,112", 16, 9), strand("104,74 120,110", 18, 9)}),
               coat, painted(together({disc({104, 68}, 4), disc({98, 78}, 3), disc({110, 79}, 2.6), disc({52, 70}, 3.4), disc({16, 44}, 9)}), 0x98b0e8));
    // Drawn after the legs, so the rocker covers the ends of the hooves.
    figure.add(matter::lacquered, wire("10,100 36,117 75,124 114,117 140,100", 10), 0x28c0f0);
    figure.add(matter::lacquer(2), blob("64,48 | 78,54 94,48 | 94,68 79,76 64,68"), 0xf02838, drawn(curve("64,66 79,73 94,66"), 0xffd848, 3));
    figure.mark(drawn(together({curve("22,30 31,48"), curve("27,40 46,26"), curve("31,46 48,56 66,52")}), 0xe82038, 2.6));
    figure.add(matter::gem, disc({37, 26}, 3.6), 0x201830);
    figure.outline({0x181838, .95});
}

// The picture on the block depends on where it stands: an odd whole part of middle.x gives a
// heart, an even one a star. Blocks at x 20 and 49 thus show a star and a heart, and moving a
// block by one unit changes its picture. Measures follow the side: at 30 the coloured border is
// 4.8 wide.
void block(Figure& figure, Point middle, double side, Colour colour, double turn) {
    const auto placed = [&](const Shape& shape) { return turned(shape, middle, turn); };
    const Area area{middle.x - side / 2, middle.y - side / 2, side, side};
    figure.add(matter::lacquer(side * .12), placed(plate(area, side * .14)), colour, painted(placed(plate(area.grown(-side * .16), side * .08)), 0xfff4dc));
    figure.mark(placed(int(middle.x) % 2 ? heart(middle, side * .25) : star(middle, 5, side * .3, side * .14)), colour);
}

}  // namespace art::slot_palvorin
