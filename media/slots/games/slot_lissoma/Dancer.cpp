/*
 * Draws the dancer as a full-length figure, as a bust and as a cheering figure with a fan. The
 * first two share drawDancer, where the visible width decides between them, and the phase drives
 * the swing of hair, gown and mask. The cheering figure is posed through an Actor instead, and
 * borrows the hair and head by zooming them into place. In each case the painting order gives the
 * depth: hair behind the neck comes before the body, and the hand comes after the thing it holds.
 */
#include "media/parts/Garments.h"
#include "media/parts/Strides.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

static const Colour hairDark = 0x5a1c14, hairLight = 0xd86a34, gown = 0xe0205c, gownDeep = 0x6a0838;

// The hair in this file has fixed coordinates that fit this centre and size, so a change here must
// be matched there. dancerCheers also reads both values to work out its zoom.
static Face faceOf(double phase) {
    return {.centre = {75, 61},
            .size = 22,
            .skin = 0xffcfa6,
            .lips = 0xe0244c,
            .iris = 0x38b88a,
            .lashes = 0x2a0c1c,
            .eyeSize = .9,
            .closed = moment(phase, .5, .2),
            .smile = 1,
            .skull = Skull::slender,
            .nose = Nose::straight,
            .turn = glance(-.4, phase),
            .nod = -.12,
            .wry = -.5};
}

static void hairBehind(Figure& figure, double sway) {
    figure.add(matter::fur, blob("75,17 100,26 105,54 99,80 75,88 51,80 45,54 50,26"),
               down(16, 88, {{0, hairLight}, {.5, hairDark}, {1, 0x2c0a10}}));
    // Loose curls beside the neck.
    for (bool right : {false, true})
        for (int i = 0; i < 3; i++) {
            // The three curls start at x 49, 53 and 57 and end higher one after another, at y 119,
            // 112 and 105. Drift is added to the lower three points only, so the roots stay at the
            // neck.
            double x = 49 + i * 4, drift = sway * 1.4;
            Line line{{x, 66},
                      {x - 9 + i, 82},
                      {x + 2 + drift, 96},
                      {x - 8 + drift, 111. - i * 5},
                      {x - 1 + drift, 119. - i * 7}};
            // Mirroring about x = 75 happens after the drift is added, so the curls on the right
            // swing against those on the left.
            if (right)
                for (Point& at : line) at.x = 150 - at.x;
            figure.add(matter::fur, strand(line, 8, 2), down(66, 120, {{0, hairDark}, {.5, hairLight}, {1, 0xffb070}}));
        }
}

// The dancer's hair, combed back from the forehead and piled up in three curls.
static void hairAbove(Figure& figure) {
    Shape cap = blob("49,66 | 46,46 55,25 75,16 95,25 104,46 101,66 | 95,52 86,43 75,41 64,43 55,52");
    Drawing combed = [&](cairo_t* c) {
        for (int i = 0; i < 23; i++) {
            // With t from -.5 to .5, the square lowers the hairline towards the temples: y is 43
            // in the middle and 67 at both ends. The far ends gather between x 65 and 85 at y 12,
            // under the piled curls.
            double t = i / 22. - .5;
            Point hairLine{75 + t * 56, 43 + t * t * 96}, middle{75 + t * 60, 28 + t * t * 70}, knot{75 + t * 20, 12};
            painted(strand({hairLine, middle, knot}, 1.7, .8), i & 1 ? Colour(0xffa868, .55) : Colour(0x3a0c10, .5))(c);
        }
    };
    figure.add(matter::fur, cap, down(14, 66, {{0, hairLight}, {.6, mix(hairLight, hairDark, .5)}, {1, hairDark}}),
               combed);
    for (Point at : {Point{64, 20}, {86, 20}, {75, 18}}) {
        figure.add(matter::fur, disc(at, 11),
                   around({at.x - 3, at.y - 4}, 13, {{0, 0xf08a4c}, {.6, hairLight}, {1, hairDark}}), [&](cairo_t* c) {
                       for (double r : {3., 6., 9.})
                           drawn(Shape{[&](cairo_t* k) {
                                     // Without a new sub-path cairo would draw a straight line
                                     // from the current point to the start of the arc.
                                     cairo_new_sub_path(k);
                                     cairo_arc(k, at.x, at.y, r, 2.4, 6.6);
                                 }},
                                 alpha(hairDark, .55), .9)(c);
                   });
    }
}

// The dancer's mask on a gilded stick. She holds it aside and shows her face.
static void mask(Figure& figure, double phase) {
    // This point is the middle of the mask and its mirror axis. armsWithMask shifts by the same 75
    // and 60, so the two places must be changed together.
    constexpr double x = 75, y = 60;
    figure.add(matter::cast(metal::roseGold), wire({{x + 24, y + 4}, {x + 8, y + 74}}, 4.4));
    Shape opening = oval({x - 11, y}, 8.4, 6, .12);
    Shape half = blob({{x, y - 4, corner},
                       {x - 8, y - 11},
                       {x - 20, y - 14},
                       {x - 34, y - 22, corner},
                       {x - 28, y - 4},
                       {x - 20, y + 8},
                       {x - 9, y + 9},
                       {x, y + 5, corner}});
    Shape whole{[=](cairo_t* c) {
        // With the even-odd rule the eye openings, which lie inside the outline, become holes. The
        // two halves may meet on the axis but must not overlap, or the overlap would be cut out as
        // well.
        cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
        half(c);
        mirrored(half, x)(c);
        opening(c);
        mirrored(opening, x)(c);
    }};
    figure.add(matter::cast(metal::roseGold), whole);
    for (int side : {-1, 1}) {
        for (Point at : {Point{x + side * 21., y + 2}, {x + side * 19., y - 9}, {x + side * 26., y - 12}})
            bead(figure, at, 1.7, crimson);
        // Plumes rise from the mask's outer corners.
        for (int i = 0; i < 4; i++) {
            // The plumes lean further out and get shorter as i grows: at rest the first is .1 from
            // upright and 40 long, the last 1.0 and 25. Since side also multiplies the swing, both
            // bunches spread and close together.
            Point root{x + side * 27., y - 13},
                tip = polar(root, -pi / 2 + side * (.1 + i * .3 + .05 * swing(phase, 2)), 40. - i * 5);
            feather(figure, {root, tip, 7.4, i & 1 ? 0x18b0c0 : 0x58e8e0, 0xd8fff8, side * 2.});
        }
        bead(figure, {x + side * 27., y - 13}, 4.4, crimson);
    }
    bead(figure, {x, y - 6}, 3.2, crimson);
}

static void shoulders(Figure& figure, const Face& face) {
    neck(figure, face, 112, 15);
    figure.add(matter::silk, blob("57,101 | 75,107 93,101 | 112,110 130,122 134,150 110,164 75,168 40,164 16,150 20,122 38,110"),
               down(100, 166, {{0, 0xff7aa4}, {1, gown}}), drawn(curve("57,101 75,107 93,101"), 0xffd4e6, 4));
}

static void necklace(Figure& figure) {
    for (Point at : placesAlong("55,106 62,117 75,122 88,117 95,106", 4.6)) pearl(figure, at, 2.4);
    goldHeart(figure, {75, 129}, 8);
}

static void bodice(Figure& figure) {
    Shape dress =
        blob("22,138 | 46,141 62,137 75,146 88,137 104,141 128,138 | 118,168 101,196 102,216 | 48,216 | 49,196 32,168");
    figure.add(matter::silk, dress, down(136, 216, {{0, 0xff5a8c}, {.4, gown}, {1, gownDeep}}),
               folds({75, 230}, 1.3, -90, 9, alpha(gownDeep, .35), {0xff9ac0, .3}));
    // The lacing is a column of crosses. They are 10 high and 12 apart, which leaves a gap of 2
    // between them.
    for (double y : {160., 172., 184., 196.}) {
        figure.add(matter::cast(metal::roseGold), drawn(curve({{66, y - 5}, {84, y + 5}}), white, 1.6));
        figure.add(matter::cast(metal::roseGold), drawn(curve({{84, y - 5}, {66, y + 5}}), white, 1.6));
    }
    ruffle(figure, "18,134 44,140 62,136 75,144 88,136 106,140 132,134", 13, 0xffd4e6);
    rose(figure, {24, 136}, 11, 0xff86b4);
    rose(figure, {126, 136}, 11, 0xff86b4);
}

// The skirt flies out to one side as she turns, and is gathered up at the other hip.
static void skirt(Figure& figure, double sway) {
    // The shift grows with the distance below y 212, so the cloth swings from the waist. With a
    // sway of -4.5 a point at y 332 moves by -27. The two waist points at y 210 are written
    // without it and stay under the bodice.
    const auto swung = [&](double x, double y, bool sharp = false) { return LinePoint(x + sway * (y - 212) * .05, y, sharp); };
    // One line serves the edge of the skirt, the ends of its folds and the ruffle, so these stay
    // together when the gown swings. It runs from left to right, and the outline below goes back
    // over the waist to meet its first point.
    const Line hem{swung(-4, 318, corner), swung(14, 336), swung(34, 331), swung(56, 344), swung(80, 336), swung(104, 346), swung(126, 332), swung(152, 326, corner)};
    const Shape bell = blob(joined({{swung(152, 326, corner), swung(134, 284), swung(116, 244), {101, 210, corner}, {49, 210, corner}, swung(36, 238), swung(16, 276)}, hem}));
    figure.add(matter::silk, bell, along(swung(0, 300), swung(150, 300), {{0, 0xff6a9c}, {.5, gown}, {1, 0xa80c4c}}), [&](cairo_t* c) {
        // The two corner points of the hem get no fold. Each bend is pulled a tenth of the way
        // towards x 75, so the folds curve around the body.
        for (size_t i = 1; i + 1 < hem.size(); i++) {  // folds of the skirt, lit where they come forward
            const Point from{57. + i * 5, 206}, to = hem[i], bend = between(from, to, .5) + Point{(75 - to.x) * .1, 0};
            painted(strand({from, bend, to + Point{0, 6}}, 1, i % 2 ? 13 : 19), i % 2 ? Colour(0x5c0434, .5) : Colour(0xffa0c4, .6))(c);
        }
    });
    ruffle(figure, hem, 15, 0xfff0f6);
    // The drape is a second, shorter layer over the bell and shares its waist points. As with the
    // hem, its lower edge is used again for the ruffle.
    const Line drape{swung(30, 250, corner), swung(52, 274), swung(82, 292), swung(114, 296), swung(140, 290, corner)};
    figure.add(matter::silk, blob(joined({{swung(140, 290, corner), swung(122, 250), {101, 210, corner}, {49, 210, corner}, swung(38, 234)}, drape})),
               along({40, 214}, swung(110, 300), {{0, 0xffa0c0}, {.5, 0xff4c84}, {1, gown}}), [&](cairo_t* c) {
        for (const double end : {.25, .5, .75}) {
            const Point to = between(swung(34, 252), swung(136, 292), end);
            drawn(curve({{52 + end * 10, 214}, between({50, 236}, to, .55), to + Point{8, 6}}), {0x8a0c48, .45}, 4)(c);
            drawn(curve({{56 + end * 10, 214}, between({54, 234}, to, .55), to + Point{13, 4}}), {0xffd0e0, .7}, 2.4)(c);
        }
    });
    ruffle(figure, drape, 10, 0xffe0ee);
    // The middle rose, at x 34, is the large pale one and sits lowest, at y 262; its neighbours
    // are at 250.8 before the swing.
    for (const double x : {26., 34., 42.}) rose(figure, swung(x, 262 - std::abs(x - 34) * 1.4), x == 34 ? 12 : 8, x == 34 ? 0xfff0e4 : 0xff86b4);
}

// One of the dancer's gloved hands lies on her locket, the other one lifts the mask.
static void armsWithMask(Figure& figure, double phase, double out) {
    constexpr Colour glove = 0xfff6fc;
    // Sleeve, mask and fist are all placed from this point, so they rise and fall as one.
    const Point lifted{111 + out, 116 + out * .5 - 3 * pulse(phase, 2)};
    // The glove begins .62 of the way from shoulder to elbow and the ruffle sits at .58, so that
    // it hides the seam. For the first arm these are y 173.7 and 171.9.
    const auto sleeve = [&](const Joints& joints) {
        figure.add(matter::silk, arm(joints, 19, gown));
        figure.add(matter::silk, arm({between(joints.shoulder, joints.elbow, .62), joints.elbow, joints.wrist}, 17, glove));
        ruffle(figure, {between(joints.shoulder, joints.elbow, .58) + Point{-9, 0}, between(joints.shoulder, joints.elbow, .58) + Point{9, 0}}, 6, 0x9cf0ec);
    };
    sleeve({{29, 147}, {27, 190}, {56, 206}});
    // The locket is painted between the arm and the open hand, so that the fingers lie on top of
    // it.
    goldHeart(figure, {77, 212}, 17 * (1 + .06 * pulse(phase, 4)));
    figure.add(matter::silk, openHand({{53, 205}, .1, 27, glove, -1, .1}));
    sleeve({{120, 147}, {136 + out * .4, 180}, lifted + Point{1, 12}});
    // The mask is a figure of its own with its own outline, reduced to .56. The transforms take
    // effect from the last to the first: the mask's middle goes to the origin, is scaled and
    // turned, and then lands 44 above the lifted point. Before the turn, the lower end of the
    // stick comes out 41.4 below that middle, close to where the fist is painted over it.
    figure.stamp([&](cairo_t* c) {
        cairo_translate(c, lifted.x + 2, lifted.y - 44);
        cairo_rotate(c, .05 * swing(phase) + .06);
        cairo_scale(c, .56, .56);
        cairo_translate(c, -75, -60);
        Figure held(c, Area{0, -20, 150, 180});
        held.light = figure.light;
        mask(held, phase);
        held.outline({0x26061c, .9}, 1.4);
        held.canvas.put(c);
    });
    figure.add(matter::silk, fist({lifted + Point{1, 10}, -pi / 2 - .1, 20, glove, -1}));
}

// Polished parquet that reflects the dancer's gown, and the tip of a shoe.
static void parquet(Figure& figure) {
    figure.mark(plate(-30, 322, 220, 80), down(322, 378, {0xd88850, 0x70301c}));
    // The lines are 12 apart at the back and 19 apart at the front, which makes the floor seem to
    // run towards the player.
    for (int i = -9; i <= 9; i++) figure.mark(drawn(curve({{75. + i * 12, 322}, {75. + i * 19, 390}}), {0x481408, .6}, 1.3));
    figure.smudge(blob("14,338 75,346 136,338 | 122,372 30,372 |"), {0xff4c88, .55}, 2.4);
    figure.add(matter::silk, blob("106,336 | 118,330 134,342 142,349 | 122,351 104,348 |"), 0xfff0f8);
    figure.add(matter::silk, wire("107,344 106,352", 3.4), 0xff5a90);
}

static void headAndCurls(Figure& figure, const Face& look) {
    face(figure, look);
    hairAbove(figure);
    for (Point at : {Point{54, 22}, {96, 22}}) rose(figure, at, 9, 0xff5a8a);
}

// `wide` is the width of the visible part: the smaller it is, the larger is the dancer.
static void drawDancer(Figure& figure, double phase, double wide) {
    // The standing picture asks for 158 and the bust for 134, so 140 separates them. The view is
    // centred on x 75 for either width.
    const bool standing = wide > 140;
    figure.view({75 - wide / 2, standing ? -19. : 3.}, wide);
    figure.light = candleLight();
    const double sway = swing(phase, 2), turns = standing ? -4.5 + 1.5 * sway : sway;  // the gown swings after her
    const Face look = faceOf(phase);
    if (standing) parquet(figure);
    // The skirt is painted before waltz is made, so the lean about the hips tilts the body but not
    // the gown below it.
    skirt(figure, turns);
    const Leaning waltz(figure, {.centre = {75, 214}, .size = 0}, standing ? .03 : 0);
    // When the dancer is seen as a whole, her head is drawn a little larger, since players look at her smile.
    const auto onNeck = [&](const auto& part) { standing ? zoomed(figure, {75, 104}, {74, 110}, 1.1, part) : part(figure); };
    // The hair behind goes through the same zoom as the head further down, or the two would no
    // longer fit. It must come before the shoulders, which cover its lower part.
    onNeck([&](Figure& figure) { hairBehind(figure, sway); });
    shoulders(figure, look);
    necklace(figure);
    bodice(figure);
    bow(figure, {75, 214}, 30, 0x38d0cc, sway);
    onNeck([&](Figure& figure) {
        // This tilt lives only inside the lambda, so it turns the face and the upper hair but
        // neither the loose curls nor the arms.
        const Leaning head(figure, look, -.16 + .09 * pulse(phase));
        headAndCurls(figure, look);
    });
    armsWithMask(figure, phase, standing ? 4 : 0);
}

void dancerStanding(Figure& figure, double phase) {
    drawDancer(figure, phase, 158);
    figure.view();
    // The mask ends at y 384, which is -20 + 404, and cuts off what hangs lower. That is the
    // height of the nameplate, which is added afterwards and so keeps its full shape; the outline
    // then runs around both.
    fade(figure.canvas, painted(plate(-20, -20, 190, 404), white));
    nameplate(figure, "WILD", wildGreen, metal::roseGold, {75, 384});
    figure.outline({0x26061c, .95}, 1.1);
}

// The dancer turns, and fans herself beside the amount won.
void dancerCheers(Figure& figure) {
    constexpr Hue rosy{0xff8cb4, 0xe0205c, 0x8a0c48};
    constexpr Point head{82, 104};
    constexpr double u = 26;
    constexpr Colour glove = 0xd4e6ff;
    Face look = faceOf(0);
    look.mood = Mood::laughing, look.turn = .34;
    // Parts drawn for the usual head, at 75, 61 with size 22, are carried to the new head at 82,
    // 104 and enlarged by 26 / 22, about 1.18. For this look must keep its old centre and size;
    // only the copy inside the Actor is moved.
    const auto on = [&](const auto& part) { zoomed(figure, look.centre, head, u / look.size, part); };
    Actor her{.face = look, .tilt = -.12, .hips = {.5, 4.3}, .shoulderDrop = .3, .spineBow = -.3, .build = 1.12};
    her.face.centre = head, her.face.size = u;
    on([](Figure& figure) { art::slot_lissoma::hairBehind(figure, 0); });
    // The namespace is needed here because the colour gown in this file hides the function of the
    // same name.
    art::gown(figure, her, rosy, 0xffd4e6, 3);
    const auto hem = [&](double half, double low) {  // one of the skirt's flounces
        const Point middle = her.neck() + Point{0, low * u};
        ruffle(figure, {middle - Point{half * u, 4}, middle + Point{0, 3}, middle + Point{half * u, -4}}, u * .7, 0xffd4e6);
    };
    // The lowest flounce comes first, so that each higher one overlaps the one beneath. The
    // numbers are in head sizes: 12.2 means 317 below the neck.
    for (const auto& [half, low] : {std::pair{2.94, 12.2}, {2.6, 9.6}, {2.1, 7}}) hem(half, low);
    ruffle(figure, {her.at(-1.1, .2), her.at(-.45, .16), her.at(0, .26), her.at(.45, .16), her.at(1.1, .2)}, u * .5, 0xffd4e6);
    goldHeart(figure, her.at(0, .36), u * .3);
    bow(figure, her.at(0, .76), u * .95, 0x38d0cc);
    drawArm(figure, her, {.side = -1, .hand = {-2.1, 4}, .sleeve = .42, .flare = 1.3, .cloth = rosy, .cuff = white, .thumb = -1, .glove = glove});
    on([&](Figure& figure) { headAndCurls(figure, look); });
    // The same pose gives the grip for the fan and then draws the arm, so the hand meets the
    // handle. The fan is pasted first and the fist closes over it.
    const ArmPose fanning{.side = 1, .hand = {2.5, .9}, .grasp = Grasp::closed, .sleeve = .42, .flare = 1.3, .cloth = rosy, .cuff = white, .glove = glove};
    pasted(figure, {150, 134}, gripOf(her, fanning) + dial(.16, 25), .8, [](Figure& figure) { fan(figure, 0); }, .16);
    drawArm(figure, her, fanning);
}

void dancer(Figure& figure, double phase) {
    // At a width of 134 there is no parquet, no leaning body and no enlarged head.
    bust(figure, [=](Figure& tall) { drawDancer(tall, phase, 134); });
    nameplate(figure, "WILD", wildGreen, metal::roseGold);
    figure.outline({0x26061c, .95}, 1.1);
}

}  // namespace art::slot_lissoma
