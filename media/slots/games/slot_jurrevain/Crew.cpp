/*
 * Draws the two aviators, each in two ways: as a small symbol that moves with a phase, and as a
 * large still picture. pilotsFace and callingFace hold the features that both ways share, while
 * cappedHead and headphones are written in the small symbol's coordinates and enlarged through
 * zoomed for the large picture. Parts are added from back to front, so the order of the calls
 * decides what covers what.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Hair.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

// The tones run from y 6 to y 110 of the symbol, not from edge to edge of each shape, so separate
// pieces of leather seem lit by one light.
static const Paint leather = down(6, 110, {0xc87c3c, 0x8a4820, 0x582c14});

static Face pilotsFace(double turn, double closed) {
    return {.centre = {75, 58}, .size = 24, .iris = 0x3898e8, .lashes = 0x502810, .eyeSize = .8, .closed = closed, .smile = 1, .man = true,
            .skull = Skull::square, .nose = Nose::broad, .eyes = EyeCut::almond, .jaw = 1.1, .chin = .2, .turn = turn, .wry = .3};
}

// The pilot's cap, moustache and goggles, with one glass pushed higher than the other.
static void cappedHead(Figure& figure, const Face& him) {
    // The back of the cap goes under the face and its front over it, so the head sits inside the
    // leather.
    figure.add(matter::hide, blob("75,9 99,18 108,46 106,80 96,86 54,86 44,80 42,46 51,18"), leather);
    face(figure, him);
    // The strokes fan out: the upper one climbs from -.02 to -.1 and the lower one sinks from .1
    // to .16.
    for (const double side : {-1., 1.})  // wrinkles beside his eyes
        for (const double y : {-.02, .1}) figure.mark(drawn(curve({onHead(him, side * .74, y), onHead(him, side * .9, y + (y > 0 ? .06 : -.08))}),
                                                            {0x9c4830, .55}, 1.2));
    const Point lip = onHead(him, 0, .58);
    for (const double side : {-1., 1.}) figure.add(matter::silk,
            strand({lip, lip + Point{side * 10, 1}, lip + Point{side * 21, -2}, lip + Point{side * 25, -12}}, 10, 2), 0x7c3818);
    figure.add(matter::hide, blob("46,48 | 50,22 75,10 100,22 104,48 | 94,41 75,39 56,41"), leather);
    figure.add(matter::hide, together({oval({46, 60}, 7, 14), oval({104, 60}, 7, 14)}), leather);
    figure.add(matter::hide, wire("44,40 75,30 106,30", 7), 0x382018);
    for (const auto& [at, turn] : {std::pair{Point{60, 33}, .18}, {{90, 25}, -.1}}) {
        // Brass of 15 by 12.6 under glass of 11 by 8.8 leaves a rim nearly 4 wide.
        figure.add(matter::cast(metal::brass), oval(at, 15, 12.6, turn));
        figure.add(matter::glass, oval(at, 11, 8.8, turn), down(at.y - 10, at.y + 10, {0xe8fcff, 0x38a8f0}),
                   drawn(curve({at + Point{-7, 1}, at + Point{-2, -6}}), white, 2.4));
    }
}

static void flyingScarf(Figure& figure, Point knot, double size, double wind) {
    // The wind is added with changing sign from point to point, so the cloth ripples while the
    // knot stays put. At size 1, a wind of 5 turns the heights -16, -12 and -34 into -11, -17 and
    // -29.
    const Line path{knot, knot + Point{22, -16 + wind} * size, knot + Point{38, -12 - wind} * size, knot + Point{62, -34 + wind} * size};
    figure.add(matter::silk, strand(path, 13 * size, 21 * size), 0xf03030, drawn(rungs(path, 20 * size, 26 * size, 5, .1), {0xffe0c0, .7}, 2.4 * size));
}

void pilot(Figure& figure, double phase) {
    const Face him = pilotsFace(glance(.42, phase), moment(phase, .5, .2));
    flyingScarf(figure, {86, 96}, 1, 5 * swing(phase, 3));
    figure.add(matter::hide, blob("8,124 | 14,98 38,86 75,82 112,86 136,98 142,124 |"), leather);
    figure.addPair(matter::fur, blob("54,80 68,96 58,112 32,94"), 0xfff0d8);
    figure.add(matter::silk, blob("56,78 75,84 94,78 95,94 75,102 55,94"), 0xf03030);
    zoomed(figure, {75, 90}, {75, 90}, .96, [&](Figure& figure) {
        // The lean goes from -.07 at phase 0 to .07 at phase .5 and back, so the loop closes
        // without a jump. The head must be drawn while this object lives.
        const Leaning head(figure, him, -.07 * std::cos(fullTurn * phase));
        cappedHead(figure, him);
    });
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 119});
    figure.outline({0x241008, .95});
}

// The pilot holds up a letter that he has brought.
void pilotCheers(Figure& figure) {
    constexpr double zoom = 1.6;
    constexpr Point head{90, 124};
    Face look = pilotsFace(.36, 0);
    look.mood = Mood::laughing;
    Cheerer him{.face = look, .cloth = {0xd89050, 0x8a4820, 0x3c1c0c}, .cuff = 0xfff0d8, .dress = [](cairo_t* c) {
                     for (const double side : {-1., 1.}) painted(blob({{90 + side * 8, 174, corner}, {90 + side * 42, 182}, {90 + side * 32, 212},
                                                                       {90 + side * 6, 234, corner}}), 0xfff0d8)(c);
                     drawn(curve("90,196 90,340"), 0xe8c060, 4)(c);
                     painted(plate(20, 284, 140, 16), 0x3c1c10)(c);
                 }};
    // The head itself is drawn from look, in the small coordinates that cappedHead needs. The
    // trunk and the arms take their place and size from him.face, so it is set to where zoomed
    // will put the head.
    him.face.centre = head + Point{0, 4}, him.face.size = 34;
    flyingScarf(figure, {110, 190}, 1, 0);
    trunk(figure, him, 340, him.dress);
    figure.add(matter::silk, blob("58,172 90,180 122,172 120,192 90,204 60,192"), 0xf03030);
    // gripOf and raisedArm must get the same elbow and wrist, or the letter would leave the hand.
    // The arm is drawn after the envelope so that the fist closes over it.
    const Point elbow{-2.3, 4.7}, wrist{-2, 2.7};
    zoomed(figure, look.centre, head, zoom, [&](Figure& figure) { cappedHead(figure, look); });
    envelope(figure, gripOf(him, elbow, wrist) + Point{8, -26}, 29, -.2);
    raisedArm(figure, him, -1, elbow, wrist, Palm::clenched);
    raisedArm(figure, him, 1, {2.5, 2.7}, {2.2, .5});
}

static const Hair auburn{hairHue::auburn, Haircut::bob, .35};

static Face callingFace(double turn, double closed) {
    return {.centre = {66, 52}, .size = 23, .skin = 0xf4bc90, .lips = 0xe03048, .iris = 0x30a868, .lidColour = 0x30a088, .eyeSize = 1.14,
            .closed = closed, .smile = 1,
            .skull = Skull::slender, .nose = Nose::straight, .mood = Mood::shouting, .turn = turn, .frown = -.2};
}

static void headphones(Figure& figure, Point middle) {
    const auto placed = [&](const Shape& shape) { return moved(shape, middle); };
    figure.add(matter::cast(metal::silver), placed(wire("-31,-2 -27,-30 0,-43 27,-30 31,-2", 4.4)));
    for (const double x : {-31., 31.}) figure.add(matter::lacquered, placed(oval({x, 2}, 9, 14)), 0x303448, painted(placed(oval({x * 1.1, 2}, 3.4, 8)), 0xd0d8e8));
}

static void microphone(Figure& figure, Point at, double turn) {
    // The turn comes before the move, so the microphone tilts about its own head and not about the
    // corner of the picture.
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), at); };
    figure.add(matter::cast(metal::silver), placed(together({wire("0,16 0,44", 5), plate(-12, -18, 24, 35, 12)})), white, [&](cairo_t* c) {
        for (double y = -11; y < 13; y += 5) drawn(placed(curve({{-8, y}, {8, y}})), 0x202838, 2)(c);
    });
}

// A switchboard with rows of lamps and plugs.
static void switchboard(Figure& figure, const Area& at, double phase) {
    figure.add(matter::wood, plate(at, 6), down(at.y, at.y + at.h, {0xc87c40, 0x7a3c18}));
    // The count runs on from row to row. A board 130 wide has 9 lamps in a row, so the three
    // colours stand in columns; one 160 wide has 11, and the colours shift from row to row.
    int number = 0;
    for (double y = at.y + 8; y < at.y + at.h - 4; y += 11)
        for (double x = at.x + 11; x < at.x + at.w - 6; x += 14, number++) {
            const Colour lamp = number % 3 == 0 ? 0xffd040 : number % 3 == 1 ? 0xff5040 : 0x50f0a0;
            // The step of .37 keeps neighbours from blinking together. Lamp 17 asks for the phase
            // plus 6.29, so pulse has to accept values above 1.
            const double lit = .35 + .65 * pulse(phase + number * .37, 2);
            figure.add(matter::cast(metal::brass), disc({x, y}, 4.6));
            figure.mark(disc({x, y}, 3.1), mix(lamp * .5, mix(lamp, white, .5), lit));
        }
}

void radioOperator(Figure& figure, double phase) {
    const Face her = callingFace(glance(.46, phase), moment(phase, .5, .22));
    const double wind = 3 * swing(phase, 2);
    for (int i = 4; i >= 0; i--) lock(figure, {{54, 36. + i * 6}, {14. + i * 5 + wind, 44. + i * 14}, 10, i % 2 ? 7. : -6., 0x7a2c14, 0xf0803c});
    // The hair is split around the face: this half must come before the neck and face, the other
    // half after them.
    hairBehind(figure, her, auburn);
    neck(figure, her, 98, 9);
    figure.add(matter::cloth, blob("12,130 | 20,104 50,92 | 66,102 | 82,92 | 112,104 120,130 |"), down(92, 130, {0x48d8c8, 0x108888}));
    figure.add(matter::cloth, together({facet("51,89 66,102 54,112 41,97"), facet("81,89 66,102 78,112 91,97")}), white);
    face(figure, her);
    hairBefore(figure, her, auburn);
    headphones(figure, her.centre);
    figure.add(matter::skin, all({arm({{26, 112}, {12, 88}, {26, 66}}, 14, her.skin), openHand({{26, 68}, -1.1, 22, her.skin, 1, .1})}));
    // The sleeve is wider than the arm beneath and ends near the elbow, which leaves the forearm
    // bare.
    figure.add(matter::cloth, strand({{30, 116}, {13, 92}}, 19, 17), 0x18a098);
    // The handle reaches 44 below the head, to about y 114 when tilted, so the switchboard, which
    // starts at y 108 and is drawn next, hides its end.
    microphone(figure, {116, 72}, .3);
    switchboard(figure, {4, 108, 130, 25}, phase);
    figure.outline({0x240c10, .95});
    // The sound waves come after the outline, so they stay plain strokes of light.
    for (int wave = 0; wave < 3; wave++) figure.mark(drawn(arc({118, 62}, 16 + wave * 7 + 2 * pulse(phase, 3), -1.3, -.3), 0xffe860, 2.8));
}

// The operator of the switchboard announces the news.
void operatorCheers(Figure& figure) {
    constexpr double zoom = 1.7;
    constexpr Point head{214, 123};
    Face look = callingFace(-.36, 0);
    look.mood = Mood::laughing, look.wry = .5;
    Cheerer her{.face = look, .cloth = {0x80f0e0, 0x18a8a0, 0x085058}, .broad = 1.2, .dress = [](cairo_t* c) {
                     painted(together({facet("190,166 214,196 196,212 176,182"), facet("238,166 214,196 232,212 252,182")}), white)(c);
                     painted(facet("214,196 224,208 219,248 209,248 204,208"), 0xe82838)(c);
                 }};
    her.face.centre = head + Point{0, 5}, her.face.size = 34;
    // The head needs two passes with the same zoom, because the trunk has to come between the hair
    // behind and the face.
    const auto on = [&](const auto& part) { zoomed(figure, look.centre, head, zoom, part); };
    on([&](Figure& figure) { hairBehind(figure, look, auburn); });
    trunk(figure, her, 340, her.dress);
    on([&](Figure& figure) { face(figure, look), hairBefore(figure, look, auburn), headphones(figure, look.centre); });
    const Point elbow{-2.3, 5}, wrist{-1.9, 3};
    raisedArm(figure, her, 1, {2.4, 2.3}, {1.9, .95});
    // The offset puts the fist about 35 down the handle, which runs from 16 to 44, and it leans by
    // nearly the same .3 as the microphone. A change of the turn needs a new offset.
    microphone(figure, gripOf(her, elbow, wrist) + Point{10, -34}, .3);
    raisedArm(figure, her, -1, elbow, wrist, Palm::clenched);
    switchboard(figure, {152, 270, 160, 70}, 0);
}

}  // namespace art::slot_jurrevain
