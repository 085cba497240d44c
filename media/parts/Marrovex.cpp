/*
 * Draws a winged lamplighter in two poses, one the size of a symbol and one in full flight. Both
 * poses are put together from the same helpers for wing, pole, coat and cap, with the shared face
 * between them. Parts are added from back to front, so the order of the calls decides what covers
 * what. The phase goes through swing into one beat, which moves wings and scarf together. The
 * outline comes last, when the figure is complete.
 */
#include "media/parts/Marrovex.h"

#include "media/parts/Faces.h"
#include "media/parts/Flames.h"
#include "media/parts/Motion.h"

namespace art {

namespace {

// The cap leaves an opening for the face, from -.7 at the brow down to the corners beside the
// cheeks. It therefore has to be added after the face.
void aviatorCap(Figure& figure, const Face& him) {
    const double u = him.size;
    const auto at = [&](double x, double y, bool sharp = false) { return Node(him.centre + Point{x, y} * u, sharp); };
    const Paint leather = along(at(-1, -1.4), at(1, .6), {0xd89858, 0x8a4a20, 0x4c2410});
    figure.add(matter::lacquer(2.4), blob({at(0, -1.52), at(.78, -1.24), at(1.16, -.5), at(1.14, .5), at(.98, 1.02), at(.8, .5, true), at(.86, -.3), at(.5, -.62), at(0, -.7),
                                           at(-.5, -.62), at(-.86, -.3), at(-.8, .5, true), at(-.98, 1.02), at(-1.14, .5), at(-1.16, -.5), at(-.78, -1.24)}),
               leather, drawn(curve({at(0, -1.5), at(.04, -1.1), at(0, -.7)}), {0x3c1c0c, .7}, u * .06));
    figure.add(matter::cloth, wire({at(-1.04, -.86), at(-.5, -.98), at(0, -1), at(.5, -.98), at(1.04, -.86)}, u * .17), 0x3c1c0c);
    for (const double side : {-1., 1.}) {
        const Point lens = at(side * .44, -.98);
        figure.add(matter::cast(metal::brass), disc(lens, u * .42));
        // The glass is lit from a point up and left of its middle, which makes it look round.
        figure.add(matter::glass, disc(lens, u * .29), around(lens - Point{u * .1, u * .1}, u * .4, {0xd8fbff, 0x4cc4f4, 0x0c4c94}));
    }
}

// From the hand up to the wick.
void lightingPole(Figure& figure, Point foot, Point head, double flicker) {
    figure.add(matter::wood, strand({foot, head}, 5, 4), 0x9a6430);
    // The brass sleeve covers the last 7% of the pole and is a little thicker than the wood, so it
    // hides the end beneath the flame.
    figure.add(matter::cast(metal::brass), strand({between(foot, head, .93), head}, 6, 10));
    flame(figure, head, 26, flicker, {0x2c8af0, 0x7cdcff, 0xffffff});
    figure.lamp(head + Point{0, -10}, 26, {0x7cdcff, .8});
}

// Flutter pushes the middle of the ribbon one way and its end the other, so the tail waves instead
// of just swinging. The second, darker ribbon lies over the first.
void scarfTail(Figure& figure, Point knot, double side, double reach, double flutter) {
    for (const double drop : {0., 1.})
        figure.add(matter::silk, strand({knot, knot + Point{side * reach * .5, -6 + 8 * drop + flutter}, knot + Point{side * reach, -2 + 12 * drop - flutter}}, 11, 6),
                   drop > 0 ? Paint(0x48b0e8) : Paint(0x7cdcff));
}

// The tail comes before the coat, which hides where it starts. The neck follows the coat, and the
// scarf goes on last to cover the seam between them.
void bustInCoat(Figure& figure, const Face& him, double flutter) {
    const double x = him.centre.x, y = him.centre.y + him.size * 1.2;
    scarfTail(figure, {x + 14, y + 8}, 1, 46, flutter);
    const Shape coat = blob({{x - 46, y + 46, true}, {x - 42, y + 20}, {x - 20, y + 6}, {x + 20, y + 6}, {x + 42, y + 20}, {x + 46, y + 46, true}});
    figure.add(matter::cloth, coat, down(y, y + 46, {0xe8604c, 0xa02c28}), drawn(curve({{x, y + 8}, {x + 2, y + 46}}), {0x58141c, .8}, 2));
    for (const double side : {-1., 1.})
        for (const double down : {24., 37.}) figure.add(matter::cast(metal::brass), disc({x + side * 11, y + down}, 3.4));
    neck(figure, him, y + 8, 15);
    figure.add(matter::silk, wire({{x - 20, y + 5}, {x, y + 12}, {x + 20, y + 5}}, 15), 0x7cdcff, drawn(curve({{x - 20, y + 8}, {x, y + 15}, {x + 20, y + 8}}), {0x2478b8, .6}, 1.4));
}

}  // namespace

void canvasWing(Figure& figure, Point shoulder, double side, double size, double lift) {
    const Point tips[] = {{50, -60}, {76, -34}, {80, -2}, {62, 28}};
    const auto place = [&](Point at) {
        // The wing is turned about its root before it is mirrored, so a lift raises the left and
        // the right one alike. At lift 1 the turn is .22 radians, about 13 degrees.
        const Point raised = polar({0, 0}, angleOf({0, 0}, at) - .22 * lift, distance({0, 0}, at));
        return shoulder + Point{side * raised.x, raised.y} * size;
    };
    // The edge runs from the root over the tips and back. Tips are corners, and the smooth points
    // between them are drawn in to .87, so the canvas hangs in curves between its ribs: halfway
    // from (50, -60) to (76, -34) is (63, -47), which becomes about (55, -41).
    Line edge{{place({0, -4}), true}, {place(tips[0]), true}};
    for (int i = 0; i < 3; i++) {
        edge.push_back({place(between(tips[i], tips[i + 1], .5) * .87)});
        edge.push_back({place(tips[i + 1]), true});
    }
    edge.push_back({place({30, 20})});
    edge.push_back({place({2, 18}), true});
    // The seams refer to this function's local values, so they can be drawn only while it runs.
    const Drawing seams = [&](cairo_t* c) {
        for (int i = 0; i < 3; i++)
            for (const double far : {.45, .72})
                drawn(curve({place(tips[i] * far), place(between(tips[i], tips[i + 1], .5) * far * .93), place(tips[i + 1] * far)}), {0x9a7a4c, .5}, 1.1 * size)(c);
        painted(facet({{place({50, -16})}, {place({62, -14})}, {place({60, -2})}, {place({48, -4})}}), 0xe8a05c)(c);
    };
    figure.add(matter::cloth, blob(edge), along(place(tips[0]), place({4, 16}), {0xfff4d8, 0xf0d8a4, 0xc89c60}), seams);
    // The ribs lie over the canvas and stick out 3% beyond its tips.
    for (const Point tip : tips) figure.add(matter::wood, strand({place({0, 2}), place(tip * .5 + Point{0, -1.5}), place(tip * 1.03)}, 4.6 * size, 2.6 * size), 0x8a5428);
    figure.add(matter::cast(metal::brass), disc(place({0, 4}), 6 * size));
}

// The pole is drawn before the coat here, and the hand is added at the very end so that it closes
// over the pole.
void marrovex(Figure& figure, double phase) {
    const Face him{.centre = {75, 66}, .size = 23, .skin = 0xf8c090, .iris = 0x2c9ae8, .eyeSize = 1.06, .closed = moment(phase, .5, .2), .smile = 1, .man = true};
    const double beat = swing(phase, 2);
    for (const double side : {-1., 1.}) canvasWing(figure, {75 + side * 16, 92}, side, .73, beat);
    lightingPole(figure, {122, 134}, {112, 34}, swing(phase, 3));
    bustInCoat(figure, him, 4 * beat);
    face(figure, him);
    aviatorCap(figure, him);
    // The fingers step .6 to the left for every 6 upwards, which is the slope of the pole: 10
    // across on a height of 100. If the pole's ends change, these must follow.
    for (int i = 0; i < 3; i++) figure.add(matter::lacquer(2), oval({118.5 - i * .6, 113. - i * 6}, 9, 4, .1), 0x8a4a20);
    figure.outline({0x1c0a10, .95});
}

void marrovexFlying(Figure& figure, double phase) {
    const Face him{.centre = {122, 84}, .size = 23, .skin = 0xf8c090, .iris = 0x2c9ae8, .eyeSize = 1.06, .smile = 1, .man = true};
    const double beat = swing(phase);
    for (const double side : {-1., 1.}) canvasWing(figure, {122 + side * 16, 112}, side, 1.36, beat);
    for (const double side : {-1., 1.}) {  // his legs trail behind
        // The side in the sway makes the legs kick in opposite directions. Boots take the same
        // shift at their upper end, so they stay on the trousers.
        figure.add(matter::cloth, strand({{132 + side * 9, 140}, {160 + side * 8, 160}, {186 + side * 7, 166 + 3 * beat * side}}, 17, 12), 0x3c4468);
        figure.add(matter::lacquer(2.4), strand({{184 + side * 7, 166 + 3 * beat * side}, {204 + side * 6, 172 + 4 * beat * side}}, 14, 11), 0x6a3414);
    }
    bustInCoat(figure, him, 5 * beat);
    // Here the pole passes in front of the coat, and the arm comes after it. The hand at (75, 122)
    // sits on the line between the pole's two ends.
    lightingPole(figure, {92, 146}, {26, 52}, beat);
    figure.add(matter::cloth, strand({{96, 122}, {82, 140}, {76, 128}}, 17, 14), 0xb83c30);
    figure.add(matter::lacquer(2), disc({75, 122}, 8.5), 0x8a4a20);
    face(figure, him);
    aviatorCap(figure, him);
    figure.outline({0x1c0a10, .95});
}

}  // namespace art
