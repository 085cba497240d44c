// The people of the harbour, the thief, and the portraits of the four heroes.
#include "media/parts/Beards.h"
#include "media/parts/Fittings.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Brandeval.h"
#include "media/parts/Ivrendal.h"
#include "media/parts/Lamplighters.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/parts/Busts.h"
#include "media/parts/Solmere.h"
#include "media/parts/Water.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_galdrift/Symbols.h"

namespace art::slot_galdrift {

static void bee(Figure& figure, Point at, double size, double turn) {
    // Turns a point given in the bee's own measure, where 1 is half the body's length, into a
    // place on the figure. With size 9 and a quarter turn, the offset 1,0 ends up 9 units below
    // at.
    const auto placed = [&](Point offset) { return polar(at, turn + std::atan2(offset.y, offset.x), std::hypot(offset.x, offset.y) * size); };
    // The wings go in first, so that the body covers their roots.
    for (const double side : {-1., 1.}) figure.add(matter::glass, leaf(placed({0, 0}), placed({-.5, side * 1.5}), size * .42), {0xe8faff, .8});
    figure.add(matter::fur, oval(at, size, size * .66, turn), 0xffc21c, [&](cairo_t* c) {
        for (const double x : {-.4, .1, .6}) drawn(curve({placed({x, -.7}), placed({x, .7})}), 0x281408, size * .26)(c);
    });
}

// Built from back to front: dress, veil, neck, then the leaning head with its glasses and hat, and
// last the bees.
void orbel(Figure& figure, double phase) {
    // closed is one minus moment, where ketrisse and saldrane take moment itself: when their eyes
    // shut, hers open, and in between she laughs with her eyes shut.
    const Face her{.centre = {75, 74}, .size = 24, .skin = 0xffc8a0, .blush = 0xff6050, .lips = 0xd86060, .iris = 0x3c9c1c, .lashes = 0x706878,
                   .lidColour = 0xe0a080, .closed = 1 - moment(phase, .5, .4), .smile = 1, .skull = Skull::round, .nose = Nose::straight,
                   .eyes = EyeCut::drooping, .mood = Mood::laughing, .turn = glance(-.3, phase), .frown = -.3, .wing = .3};
    figure.add(matter::cloth, blob("20,134 | 26,112 52,100 98,100 124,112 130,134 |"), down(98, 134, {0x68b8f0, 0x2468b0, 0x143c74}), [](cairo_t* c) {
        // Straps of an apron.
        for (const double side : {-1., 1.}) drawn(curve({{75 + side * 22, 98}, {75 + side * 26, 134}}), 0xfff4d0, 8)(c);
        painted(plate(49, 118, 52, 20), 0xfff4d0)(c);
    });
    // Orbel's veil is thrown back, and leaves her face free.
    const Shape veil = blob("36,42 | 114,42 | 122,84 116,112 75,118 34,112 28,84");
    figure.mark(painted(veil, {0xfff4d0, .42}, [](cairo_t* c) {
        // The threads start from x -96 to 200 and slant by 60, far beyond the veil on both sides,
        // so that the net has no bare corners.
        for (int i = -12; i < 26; i++)
            drawn(together({curve({{i * 8., 36}, {i * 8. + 60, 130}}), curve({{i * 8. + 60, 36}, {i * 8., 130}})}), {0xfffbe8, .6}, .9)(c);
    }));
    figure.mark(drawn(veil, {0xfffbe8, .9}, 2.4));
    neck(figure, her, 106, 16);
    constexpr Hue grey{0xffffff, 0xc4c0d0, 0x807c98};
    {
        // The lean lasts as long as this object lives. The block ends it after the hat, before the
        // bees are drawn upright.
        const Leaning tilted(figure, her, -.1);
        for (const double side : {-1., 1.})  // her grey curls
            for (const Point curl : Line("20,58 28,66 26,78 20,88")) hairBun(figure, {75 + side * curl.x, curl.y}, 8, 7.4, grey);
        face(figure, her);
        laughLines(figure, her);
        partedHair(figure, her, grey, .2);
        for (const double side : {-1., 1.}) {
            // Placed through the face rather than by fixed numbers, so that the glasses follow
            // when the head is moved or resized.
            const Point lens = onHead(her, side * .44, 0);
            figure.mark(disc(lens, 9), {0xd8f4ff, .28});
            figure.add(matter::cast(metal::gold), ring(lens, 10, 8));
        }
        figure.add(matter::cast(metal::gold), wire({onHead(her, -.1, -.06), onHead(her, 0, -.12), onHead(her, .1, -.06)}, 2));
        // Brim, crown and ribbon go over the hair in this order, and the ribbon covers the seam
        // between the other two.
        figure.add(matter::wood, oval({75, 40}, 62, 15), 0xf0c860, [](cairo_t* c) {
            // Gives five rings of plaited straw, at .3, .46, .62, .78 and .94 of the brim.
            for (double r = .3; r < 1; r += .16) drawn(oval({75, 40}, 62 * r, 15 * r), {0x9a6418, .6}, 1.2)(c);
        });
        figure.add(matter::wood, blob("46,38 | 48,16 62,8 88,8 102,16 104,38 | 75,44"), down(8, 42, {0xffe48c, 0xd89c34}),
                   drawn(together({curve("48,18 75,24 102,18"), curve("50,12 75,17 100,12")}), {0x9a6418, .6}, 1.2));
        figure.add(matter::silk, wire("47,33 75,40 103,33", 7), 0xe84c30);
    }
    // Each bee has its own path and heading, so the three don't move as one.
    bee(figure, {124 + 6 * swing(phase), 66 - 8 * pulse(phase)}, 9, -.5 + .4 * swing(phase));
    bee(figure, {24 - 5 * swing(phase, 2), 78 + 6 * pulse(phase)}, 7.4, 3.6);
    bee(figure, {112 + 4 * swing(phase, 2), 100}, 6.4, .4);
    endBelow(figure);
    // Comes after the last part, so that the dark line takes in the bees as well.
    figure.outline({0x2c1408, .95});
}

// The rope dancer, under her parasol.
void ketrisse(Figure& figure, double phase) {
    const Face her{.centre = {70, 67}, .size = 25, .skin = 0xffd0ac, .blush = 0xff6c80, .lips = 0xe82c5c, .iris = 0x7a48d8, .lidColour = 0x48a8e8,
                   .eyeSize = .82, .closed = moment(phase, .5, .2), .smile = .9, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond,
                   .chin = .14, .turn = glance(.3, phase), .nod = -.04, .wry = .2, .wing = 1.1};
    // hub is the middle of the parasol and grip the place of the hand. The stick, the forearm and
    // the fist are all measured from grip, so they move together.
    const Point hub{80, 58}, grip{121, 84};
    for (int i = 0; i < 12; i++) {
        const double from = i * pi / 6;
        // A panel spans 30 degrees, with sharp tips at radius 61 and the middle of its edge drawn
        // in to 55, which scallops the rim. Panel 0 has its tips at 141,58 and about 133,88. With
        // twelve panels the two colours alternate all the way round.
        const Shape panel = blob({{hub, corner}, {polar(hub, from, 61), corner}, polar(hub, from + pi / 12, 55), {polar(hub, from + pi / 6, 61), corner}});
        figure.add(matter::silk, panel, i % 2 ? Paint(0xfff4f8) : around(hub, 60, {0xff88b8, 0xff2c80}), drawn(panel, {0xb01058, .5}, 1.2));
    }
    // The stick runs on past the grip and is drawn before the jacket and the hand, so that the
    // dancer stands in front of it and her fist closes over it.
    figure.add(matter::wood, strand({hub, grip + Point{6, 14}}, 4.4, 5), 0xffe0a8);
    constexpr Hue hair{0xffb058, 0xf06c18, 0x8a2c10};
    const Shape jacket = blob("10,138 | 14,116 26,104 54,98 86,98 106,104 116,116 120,138 |");
    figure.add(matter::silk, jacket, down(98, 138, {0xa070ff, 0x5c2cc0, 0x341478}), [](cairo_t* c) {
        drawn(curve("70,112 70,140"), 0xffd050, 3)(c);
        for (const double side : {-1., 1.})
            for (const double y : {118., 128.}) drawn(curve({{70, y}, {70 + side * 18, y - 4}}), 0xffd050, 3)(c);
    });
    neck(figure, her, 100, 13);
    figure.add(matter::silk, blob("52,104 | 56,93 84,93 88,104 | 70,112"), down(93, 112, {0x7c48e0, 0x3c1888}), drawn(curve("52,104 70,111 88,104"), 0xffd050, 3));
    risingForearm(figure, {119, 140}, grip + Point{0, 14}, 24, {0xb890ff, 0x7c48e8, 0x4820a0}, 0xffd050);
    // Takes the colour from the face, so that hand and face keep the same skin.
    figure.add(matter::skin, fist({grip + Point{0, 9}, -1.3, 21, her.skin, -1}));
    {
        // The cosine leans her by -.08 at phase 0 and by .08 at phase .5, and brings her back at
        // 1, so the movement repeats without a jump.
        const Leaning tilted(figure, her, -.08 * std::cos(fullTurn * phase));
        // Drawn before the face, so that the bun sits behind the head.
        hairBun(figure, {68, 28}, 15, 13, hair);
        face(figure, her);
        partedHair(figure, her, hair, -.2);
        // Three feathers fan out from one root at 70,38. The gem that follows sits on that point
        // and hides where they meet.
        for (const double side : {-1., 0., 1.})
            feather(figure, {{70, 38}, Point{70, 38} + dial(side * .5 + .06 * swing(phase, 2), 27), 5.4, 0x1880c8, 0xa8ecff});
        cabochon(figure, {70, 38}, 5, 6, 0xff2c80, metal::gold);
        for (const double side : {-1., 1.}) figure.add(matter::cast(metal::gold), disc({70 + side * 25, 84}, 4));
    }
    endBelow(figure);
    figure.outline({0x38101c, .95});
}

// A face behind the window of a round helmet. The order matters: suit, collar, helmet and glass
// first, then the face, and over it the reflection and the rivets.
void saldrane(Figure& figure, double phase) {
    const Point middle{75, 56};
    const Shape suit = blob("8,138 | 10,116 22,98 48,90 102,90 128,98 140,116 142,138 |");
    figure.add(matter::cloth, suit, down(90, 138, {0x58d088, 0x1c8c58, 0x0c4c38}), [](cairo_t* c) {
        for (const double side : {-1., 1.}) {  // double seams in the canvas
            drawn(curve({{75 + side * 50, 94}, {75 + side * 44, 116}, {75 + side * 48, 138}}), {0x083828, .8}, 2)(c);
            drawn(curve({{75 + side * 46, 94}, {75 + side * 40, 116}, {75 + side * 44, 138}}), {0xc0ffd8, .5}, 1.4)(c);
        }
    });
    figure.add(matter::forged(metal::brass, 4), blob("30,100 | 46,92 104,92 120,100 | 116,119 75,127 34,119"));
    figure.add(matter::cast(metal::copper), disc(middle, 43));
    for (const double side : {-1., 1.}) {
        figure.add(matter::cast(metal::brass), oval(middle + Point{side * 38, -2}, 8, 15));
        figure.add(matter::glass, oval(middle + Point{side * 40, -2}, 5, 10), 0x186078);
    }
    figure.add(matter::cast(metal::brass), together({strand("75,16 75,6", 12, 10), oval({75, 6}, 12, 5)}));
    // The brass disc of 36 lies under the glass of 29, which leaves a frame 7 wide. The ten rivets
    // below sit in its middle, at 32.5.
    figure.add(matter::forged(metal::brass, 5), disc(middle + Point{0, 2}, 36));
    figure.add(matter::glass, disc(middle + Point{0, 2}, 29), around(middle, 33, {0x6ce0e8, 0x187c98, 0x083848}));
    const Face her{.centre = {75, 58}, .size = 18.5, .skin = 0xffd4b0, .blush = 0xff8070, .iris = 0x1c9c8c, .lidColour = 0xf0b090, .eyeSize = .9,
                   .closed = moment(phase, .5, .2), .smile = 1, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond, .brows = 1.4,
                   .mood = Mood::shouting, .turn = glance(-.34, phase), .nod = -.06, .frown = -.5, .wing = .5};
    // The head is a figure of its own so that it can be clipped as a whole. The clip of 28 is a
    // little smaller than the glass, so neither hair nor chin spills onto the brass.
    const Layer inside = figure.alone([&](cairo_t* c) {
        Figure head(c);
        face(head, her);
        partedHair(head, her, {0x9cc8ff, 0x4478c8, 0x1c3470}, .3);
        clipped(disc(middle + Point{0, 2}, 28), [&](cairo_t* c) { head.canvas.put(c); })(c);
    });
    inside.put(figure.canvas);
    // Lies over the face, which puts her behind the glass rather than in front of it.
    figure.mark(clipped(disc(middle + Point{0, 2}, 28), painted(crescent({67, 50}, 25, -2.3, .3), {0xffffff, .35})));
    for (int i = 0; i < 10; i++) rivet(figure, polar(middle + Point{0, 2}, i * fullTurn / 10, 32.5), 2.4, metal::copper);
    // The sine lets the row hang like the collar's lower edge: y is 111 at both ends and 116 in
    // the middle.
    for (const double x : {42., 58., 75., 92., 108.}) rivet(figure, {x, 111 + 5 * std::sin((x - 42) / 66 * pi)}, 3, metal::brass);
    // In one phase each bubble rises by 14, the distance to the next one. The first goes from 52
    // up to 38, where the second began, so the chain seems to rise without end when fmod starts
    // again.
    for (int i = 0; i < 4; i++) bubble(figure, {118. + i * 6, 52 - i * 14 - 14 * std::fmod(phase, 1)}, 7 - i * 1.2);
    endBelow(figure);
    figure.outline({0x240c08, .95});
}

// Gessomir, the thief. His hood hides his face.
void gessomir(Figure& figure, double phase) {
    const double drift = 4 * swing(phase);
    const Hue grey{0x9cb4c8, 0x4c6078, 0x182434};
    const Hue fog{0xf0f8ff, 0xb4ccdc, 0x7c98ac};
    const double sway = 3 * swing(phase, 2);
    // The left arm, with side -1, is raised: its wrist, at y 92, is above the elbow at 126 and
    // sways sideways. The other hangs, and its wrist moves up and down by the same sway.
    const auto sleeve = [&](double side) {  // he beckons with one hand
        const bool raised = side < 0;
        const Point elbow{75 + side * 55, raised ? 126. : 120.}, wrist = raised ? Point{21 + sway, 92} : Point{105, 142 + sway};
        figure.add(matter::cloth, strand({{75 + side * 30, 88}, elbow, wrist}, 30, 27), along({75, 88}, wrist, {{0, grey.light}, {1, grey.body}}));
        // An angle of -pi / 2 points the raised hand upward, and the small share of sway makes it
        // wave along with the wrist.
        figure.add(matter::hide, openHand({wrist, raised ? -pi / 2 + .06 * sway : pi / 2 + .5, 34, fog.body, raised ? 1. : side, .26}));
    };
    // Just the points of the trailing end carry drift, so the tail wafts while hood and shoulders
    // stay still. The colours pass from grey cloth to fog on the way down, with the deepest fog
    // near y 158.
    figure.add(matter::cloth, blob({{75, 8}, {106, 24}, {116, 62}, {112, 88}, {127, 124}, {116, 158}, {98, 180}, {103 + drift, 198},
                                    {122 + drift, 204}, {142 + drift, 190, true}, {130 + drift, 216}, {94 + drift, 221}, {66, 206}, {50, 184},
                                    {32, 158}, {23, 124}, {38, 88}, {34, 62}, {44, 24}}),
               down(8, 216, {{0, grey.light}, {.45, grey.body}, {.72, fog.deep}, {1, fog.light}}), [&](cairo_t* c) {
                   for (int i = -4; i <= 4; i++)  // the end of his cloak turns into fog
                       drawn(curve({{75 + i * 5., 98}, {75 + i * 10., 142}, {80 + i * 4.5, 190}}), alpha(i % 2 ? grey.deep : grey.light, .5), 3)(c);
               });
    figure.add(matter::cloth, blob({{75, 10}, {103, 26}, {113, 62}, {100, 92}, {75, 102}, {50, 92}, {37, 62}, {47, 26}}),
               along({44, 16}, {108, 98}, {{0, grey.light}, {1, grey.body}}));
    // The dark opening of the hood takes the place of a face, and the swirls drawn over it turn
    // back by a third of a circle for each phase.
    figure.mark(blob({{75, 24}, {96, 36}, {102, 62}, {92, 84}, {75, 92}, {58, 84}, {48, 62}, {54, 36}}), around({75, 66}, 38, {0x3c5468, 0x142230, 0x04080c}));
    fogSwirls(figure, {75, 62}, 19, -fullTurn * phase / 3, {0x9cb8cc, .55});
    for (const double side : {-1., 1.}) sleeve(side);
    figure.add(matter::cast(metal::silver), disc({75, 106}, 6));
    figure.outline({0x0c141c, .95});
}

// Shows ivrendal through a changed view, to fit the portrait. The view is set back before endBelow
// and outline, so that these two work in the figure's usual measure.
static void ivrendalsBust(Figure& figure, double phase) {
    figure.view({-14, 0}, 182);
    ivrendal(figure, phase);
    figure.view();
    endBelow(figure);
    figure.outline({0x38100c, .95});
}

// Goes the same way as ivrendalsBust, with its own view and a lower end given as 127.
static void marrovexsBust(Figure& figure, double phase) {
    figure.view({0, -11}, 150);
    bustOf(figure, marrovex, phase);
    figure.view();
    endBelow(figure, 127);
    figure.outline({0x1c0a10, .95});
}

// Returns the drawing itself without calling it. Two heroes have drawings that can be used as they
// are, while the others go through the busts above. Any value without a case of its own gets
// Ivrendal, so there is a portrait for each hero.
SymbolArt portraitOf(Hero hero) {
    switch (hero) {
        case Hero::solmere: return solmere;
        case Hero::marrovex: return marrovexsBust;
        case Hero::brandeval: return brandeval;
        default: return ivrendalsBust;
    }
}

}  // namespace art::slot_galdrift
