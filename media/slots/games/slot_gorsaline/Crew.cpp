/*
 * Draws the two people of the game, each once as a reel symbol that moves with `phase` and once as
 * a larger, still figure that cheers. Both drawings of a person share one face function and one
 * head function, so a change to the helmet, cap or hair shows in both. The symbols work in the
 * symbol's own coordinates, and the cheering figures enlarge that same head onto a bigger body.
 * Parts lie over one another in the order they are added, so the order of the calls decides what
 * hides what.
 */
#include "media/parts/Beards.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

// Only `turn` and `closed` differ between calls, so the symbol and the cheering figure keep the
// same features. The symbol passes values that change with the phase; driverCheers passes .36 and
// 0.
static Face racer(double turn, double closed) {
    return {.centre = {75, 65}, .size = 27, .skin = 0xe8a070, .iris = 0x28a8f0, .eyeSize = .9, .closed = closed, .smile = .8, .man = true,
            .skull = Skull::square,
            .nose = Nose::straight, .eyes = EyeCut::narrow, .jaw = 1.08, .turn = turn, .frown = .6, .wry = 1.2};
}

// The driver's helmet. Its visor is half up, and the sunset shines in it.
static void helmetedHead(Figure& figure, const Face& him, double phase) {
    // One paint runs from y 0 to 108 for both the back of the helmet and the cheek pieces, so that
    // their shades meet without a step.
    const Paint shell = down(0, 108, {0xffffff, 0xdce4f8, 0x8a98c8});
    figure.add(matter::lacquered, blob("75,0 110,12 125,46 120,84 100,106 75,110 50,106 30,84 25,46 40,12"), shell);
    face(figure, him);
    trimmedBeard(figure, him, hairHue::black);
    // The cheek pieces come after the face and beard and cover their edges. `side` mirrors them
    // about x 75: the offset 47 gives x 28 on the left and 122 on the right.
    for (const double side : {-1., 1.})
        figure.add(matter::lacquered, blob({{75 + side * 47, 42, corner}, {75 + side * 50, 70}, {75 + side * 38, 100, corner}, {75 + side * 25, 104, corner},
                                            {75 + side * 29, 84}, {75 + side * 30, 44, corner}}), shell,
                                                painted(plate(75 + side * 42 - 4, 30, 8, 80), neonPink));
    figure.add(matter::hide, wire("47,98 75,110 103,98", 5), 0x282c40);
    figure.add(matter::lacquered, blob("26,48 | 32,18 52,3 75,-2 98,3 118,18 124,48 | 100,42 75,40 50,42"), down(-2, 48, {0x58a0ff, 0x1440d0}),
               drawn(together({curve("50,0 44,22 44,44"), curve("100,0 106,22 106,44")}), white, 7));
    // Over one phase the star turns by 2 * pi / 5, a fifth of a full turn. With its five points it
    // then looks just as it did at phase 0, so the loop closes without a jump.
    figure.add(matter::chased(metal::gold, 6), star({75, 13}, 5, 12 + 2 * pulse(phase, 2), 5, 2 * pi / 5 * smooth(0, 1, phase)));
    // The visor comes last, because it overlaps the brow piece, the star and the face.
    figure.add(matter::glass, blob("22,42 | 48,26 75,22 102,26 128,42 | 127,58 | 100,47 75,44 50,47 | 23,58"),
               along({24, 26}, {126, 58}, {0x301878, 0xff2ecb, 0x281068}), [](cairo_t* c) {
        // The evening sky above the road, reflected in the visor.
        drawn(curve("20,56 48,43 75,40 102,43 130,56"), 0xff9a48, 9)(c);
        drawn(curve("20,60 48,47 75,44 102,47 130,60"), 0xffe880, 4)(c);
        drawn(curve("30,36 54,27 80,25"), {0xffffff, .9}, 2.6)(c);
    });
}

void driver(Figure& figure, double phase) {
    figure.add(matter::silk, blob("10,124 | 18,102 50,92 100,92 132,102 140,124 |"), 0xe81c48,
               drawn(together({curve("34,92 30,124"), curve("116,92 120,124")}), white, 8));
    helmetedHead(figure, racer(glance(.44, phase), moment(phase, .5, .2)), phase);
    nameplate(figure, "WILD", wildGreen, metal::chrome, {75, 118});
    figure.outline({0x100c30, .95});
}

static void winnersCup(Figure& figure, Point foot) {
    // The cup is drawn with its foot near the origin and its bowl at negative y, then moved to
    // `foot` as a whole.
    const auto placed = [&](const Shape& shape) { return moved(shape, foot); };
    const Matter gold = matter::cast(metal::gold);
    // The handles go first, so that the bowl hides their ends.
    figure.add(gold, placed(together({wire("-18,-66 -33,-64 -30,-44 -12,-38", 5), wire("18,-66 33,-64 30,-44 12,-38", 5)})));
    figure.add(gold, placed(together({blob("-24,-76 | 24,-76 | 21,-46 0,-28 -21,-46"), plate(-5, -34, 10, 36, 3), plate(-15, -2, 30, 9, 3)})));
    figure.add(gold, placed(oval({0, -76}, 25, 5)));
    figure.mark(placed(star({0, -54}, 5, 11, 4.6)), 0xe81c48);
}

// The driver laughs and holds up the winner's cup.
void driverCheers(Figure& figure) {
    constexpr double zoom = 1.18;
    constexpr Point head{104, 138};
    Face look = racer(.36, 0);
    look.mood = Mood::laughing;
    Cheerer him{.face = look, .cloth = {0xff7890, 0xe81c48, 0x780c28}, .broad = 1.12, .dress = [](cairo_t* c) {
                     painted(together({plate(68, 170, 12, 180), plate(128, 170, 12, 180)}), white)(c);
                     painted(star({104, 236}, 5, 17, 7), 0xffd030)(c);
                 }};
    // Two faces are kept apart here. `him.face` gives the body its measure, 27 * 1.18 = 31.86 at
    // `head`. `look` keeps the symbol's coordinates, because helmetedHead has its shapes fixed
    // around x 75 and is enlarged as a whole below.
    him.face.centre = head, him.face.size = look.size * zoom;
    const Point elbow{-2.75, 1.2}, wrist{-2.35, -.5};
    trunk(figure, him, 340, him.dress);
    raisedArm(figure, him, 1, {2.4, 3.4}, {1.5, 3.75}, Palm::clenched);
    // The cup goes between the trunk and the arm, so that the fist closes over its stem. gripOf
    // and raisedArm must get the same elbow and wrist, or the cup floats beside the hand.
    winnersCup(figure, gripOf(him, elbow, wrist) + Point{0, 2});
    raisedArm(figure, him, -1, elbow, wrist, Palm::clenched);
    zoomed(figure, look.centre, head, zoom, [&](Figure& figure) { helmetedHead(figure, look, 0); });
}

static Face winking(double turn, double closed) {
    return {.centre = {62, 60}, .size = 25, .skin = 0xf4b888, .iris = 0x28b878, .lidColour = 0xa040e0, .eyeSize = .9, .closed = closed, .smile = .9,
            .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond, .jaw = 1.1, .chin = .12, .mood = Mood::sly, .turn = turn, .wry = .6};
}

// The mechanic's face, with her fringe and her cap.
static void cappedHead(Figure& figure, const Face& her, const Hair& hair) {
    // The fringe lies over the face and the cap over the fringe. The hair behind the head is left
    // to the callers, since it has to be drawn before the neck or trunk.
    face(figure, her);
    hairBefore(figure, her, hair);
    figure.add(matter::cloth, blob("33,40 | 38,18 62,8 86,18 91,40 | 62,34"), down(8, 40, {0x58f0e0, 0x0c98b0}));
    figure.add(matter::lacquer(2), blob("30,42 | 62,30 104,38 | 94,45 62,39"), 0x0c6890);
    figure.mark(facet("66,12 55,23 61,23 58,31 70,19 63,19"), 0xffe840);
}

// The hair behind the head and the fringe are drawn by separate calls; they match only as long as
// both get this same value.
static const Hair pink{{0xffa0e8, 0xe038b0, 0x700a58}, Haircut::bob, -.5};

static void wrench(Figure& figure, Point grip, double turn, double size) {
    // The middle of the shaft lies at the origin. Scaling and turning come before the move, so
    // that it lands on `grip` at any size and angle; moving first would swing the wrench away from
    // the hand.
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), grip); };
    figure.add(matter::forged(metal::silver, 3), placed(blob("-6,46 | -6,-46 | -16,-58 -16,-73 -7,-83 | -6,-65 | 6,-65 | 7,-83 16,-73 16,-58 6,-46 | 6,46 |")));
}

// The mechanic has her wrench over her shoulder and points out the win with her hand.
void mechanicCheers(Figure& figure) {
    constexpr double zoom = 1.64;
    constexpr Point head{208, 124};
    const Face look = winking(-.36, 0);
    Cheerer her{.face = look, .cloth = {0xffb060, 0xf07018, 0x882808}, .broad = 1.2, .cuff = 0x1c3890, .dress = [](cairo_t* c) {
                     painted(blob("174,172 | 208,196 242,172 | 238,232 178,232 |"), 0x58e0d0)(c);
                     painted(together({plate(178, 162, 13, 74), plate(225, 162, 13, 74)}), 0x1c3890)(c);
                     painted(plate(174, 226, 68, 120, 5), 0x1c3890)(c);
                 }};
    // The body is measured by a face of 35 set 4 lower, although the head itself is enlarged to 25
    // * 1.64 = 41. Her head is therefore large for her body, and changing `zoom` does not change
    // the trunk or arms.
    her.face.centre = head + Point{0, 4}, her.face.size = 35;
    zoomed(figure, look.centre, head, zoom, [&](Figure& figure) { hairBehind(figure, look, pink); });
    const Point elbow{2.2, 3.5}, wrist{1.8, 2.5};
    // This arm comes before the trunk and so passes behind it; the one with the wrench comes after
    // and lies in front.
    raisedArm(figure, her, -1, {-2, 3.3}, {-2.4, 2});
    trunk(figure, her, 340, her.dress);
    wrench(figure, gripOf(her, elbow, wrist), .2, 1.06);
    raisedArm(figure, her, 1, elbow, wrist, Palm::clenched);
    zoomed(figure, look.centre, head, zoom, [&](Figure& figure) { cappedHead(figure, look, pink); });
}

void mechanic(Figure& figure, double phase) {
    const Face her = winking(glance(.36, phase), moment(phase, .5, .22));
    // Three loose locks start at one point and end at about (10, 82), (19, 91) and (28, 100), all
    // swaying together. They lie beneath the rest of the hair.
    for (int i = 0; i < 3; i++) lock(figure, {{40, 34}, {10. + i * 9 + 3 * swing(phase, 2), 82. + i * 9}, 11, 9, 0x8a0c78, 0xff58d0});
    hairBehind(figure, her, pink);
    neck(figure, her, 104, 20);
    figure.add(matter::cloth, blob("12,131 | 20,110 48,98 | 62,112 | 76,98 | 104,110 112,131 |"), down(98, 131, {0xff9a28, 0xe0500c}),
               drawn(together({curve("38,100 40,132"), curve("86,100 84,132")}), 0x1c3890, 9));
    cappedHead(figure, her, pink);
    // Only the wrench swings; the arm and fist stand still. They are added after it so that the
    // fingers lie over the shaft, and the sleeve then covers the start of the arm.
    wrench(figure, {118, 108}, .1 + .16 * swing(phase, 2), 1);
    figure.add(matter::skin, all({arm({{92, 112}, {95, 122}, {107, 112}}, 16, her.skin), fist({{107, 112}, -.45, 27, her.skin, -1})}));
    figure.add(matter::cloth, wire("90,107 91,119", 20), 0xf07018);
    endBelow(figure);
    figure.outline({0x280820, .95});
}

}  // namespace art::slot_gorsaline
