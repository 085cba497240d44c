/*
 * Draws the helmswoman as a wild symbol in two forms, a bust and a tall standing figure, and once
 * more as she cheers. The two symbols share one routine, which builds her from back to front:
 * plume, cloak, legs, body, oar, arms, shoulder plates, then braid, face and helmet. The cheering
 * figure uses the same plume, braid, face and helmet, enlarged, on a body made with the parts for
 * cheering people. One swing derived from the phase moves plume, cloth, oar and braid together.
 * Since later parts cover earlier ones, the order of the calls matters throughout.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Fittings.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"

namespace art::slot_gelvanor {

static const Colour skin = 0xf2a468, hair = 0x3a1c18, hairLight = 0x9a5a34;

// The plume, the helmet and the braid have fixed coordinates that fit this centre and size. To
// move or enlarge the head, transform all of them together, as the callers do, and leave these
// values alone.
static Face faceOf(double phase) {
    return {.centre = {75, 69},
            .size = 21.5,
            .skin = skin,
            .blush = {0xe86a50, .5},
            .lips = 0xc83c3c,
            .iris = 0x1fa8d8,
            .lashes = 0x24100c,
            .lidColour = 0x9a5a48,
            .eyeSize = .86,
            .closed = moment(phase, .5, .2),
            .smile = .9,
            .skull = Skull::slender,
            .nose = Nose::hooked,
            .eyes = EyeCut::almond,
            .chin = .2,
            .mood = Mood::sly,
            .turn = glance(.42, phase),
            .nod = -.1,
            .wry = .5};
}

// The plume of the helmet: a fan of horsehair from ear to ear.
static void plume(Figure& figure, double sway) {
    const Point root{75, 54};
    // The outer ring goes first, so that the shorter, pale feathers of the second ring lie over
    // its lower part.
    for (int ring = 0; ring < 2; ring++)
        for (int i = 0; i < 23; i++) {
            // Here t runs from -.5 to .5, so feather 11 of 0 to 22 stands straight up and the
            // outermost lean 1.375 radians to each side. The cosine gives neighbours different
            // shares of the sway, which makes the plume ripple and not turn as one piece.
            double t = i / 22. - .5, angle = -pi / 2 + t * 2.75 + sway * .05 * std::cos(i * .6);
            // The ends of the fan are 1 unit shorter than its middle, for instance 44 against 45
            // in the outer ring.
            double length = (ring ? 35 : 45) - 4 * t * t;
            Colour tone = ring ? (i & 1 ? chalk : 0xd8f4ff) : (i & 1 ? azure : mix(azure, deepSea, .45));
            feather(figure, {polar(root, angle, 20), polar(root, angle, length), 4.6, tone * .75, tone});
        }
    // The crest's holder is an arc of radius 27 over the feathers, which start at 20, so their
    // lower ends are tucked behind it.
    figure.add(matter::cast(metal::oldBronze),
               drawn(Shape{[&](cairo_t* c) { cairo_arc(c, root.x, root.y, 27, -pi + .2, -.2); }}, white, 5));
}

// The helmswoman's braid lies over her shoulder; the wind blows it to her right.
static void braid(Figure& figure, double wind) {
    for (int i = 0; i < 9; i++) {
        // The wind pushes by the square of the index, so the braid bends more towards its end.
        // With a wind of 1 the last link is near 30,141; with none it hangs near 52,145.
        Point at{50 - 2.4 * std::sin(i * .5) - wind * i * i * .34, 86 + i * (7.4 - wind * .5)};
        figure.add(matter::fur, together({oval({at.x - 3, at.y}, 5.8, 6.4, .5), oval({at.x + 3, at.y + 2}, 5.8, 6.4, -.5)}),
                   down(at.y - 6, at.y + 8, {{0, hairLight}, {1, hair}}));
    }
}

static void helmet(Figure& figure) {
    Shape dome = blob("50,60 | 50,42 60,30 75,26 90,30 100,42 100,60 | 88,53 75,51 62,53");
    figure.add(matter::cast(metal::oldBronze), dome);
    for (int side : {-1, 1}) {
        // Measures from the middle line at 75, so one list of points gives both halves: 25.5
        // becomes 100.5 on one side and 49.5 on the other.
        auto x = [&](double away) { return 75 + side * away; };
        Shape cheek = blob({{x(25.5), 56, corner},
                            {x(27), 74},
                            {x(23), 92},
                            {x(14), 99, corner},
                            {x(15), 88},
                            {x(20), 76},
                            {x(19.6), 62}});
        figure.add(matter::cast(metal::oldBronze), cheek);
        rivet(figure, {x(23.4), 78}, 2, metal::gold);
        figure.add(matter::cast(metal::gold),
                   drawn(curve({{x(9), 44}, {x(15), 37}, {x(21), 43}, {x(17), 48}, {x(14), 44}}), white, 1.8));
    }
    figure.add(matter::cast(metal::gold), drawn(curve("50,59 62,53 75,51 88,53 100,59"), white, 4));
    paintedEye(figure, {75, 41}, 8);
}

constexpr Hue linen{white, 0xf4ecdc, 0xa8a0b8};

// The colour depends on how far across the area a scale lies, from light on the left to dark on
// the right. The function keeps a copy of the area, which callers pass as a temporary, because the
// scales are drawn later.
static Drawing scaleMail(const Area& over, double size) {
    return scales({over.x, over.y}, {over.x + over.w, over.y + over.h}, size, pi / 2,
                  [=](Point at) { return mix(0xc8e8ff, 0x4478b8, (at.x - over.x) / over.w); });
}

static void armour(Figure& figure, const Face& look) {
    // The neck comes first so that the cloak, the cuirass and the gold collar can cover its lower
    // end.
    neck(figure, look, 116, 16);
    Shape cloakBehind = blob("36,112 75,106 114,112 131,134 137,200 | 13,200 | 19,134");
    figure.add(matter::cloth, cloakBehind, down(106, 200, {{0, azure}, {1, deepSea}}),
               folds({75, 70}, 2, 160, 13, {0x082c5c, .5}, {0x8ff0ff, .35}));
    Shape cuirass =
        blob("46,116 | 58,118 75,124 92,118 104,116 | 114,136 108,164 102,192 | 75,198 48,192 | 42,164 36,136");
    // The mail's area spans 34 to 116 across and 116 to 198 down, just enough for the cuirass. If
    // the outline grows, the area must grow with it, or bare metal shows at the edge.
    figure.add(matter::cast(metal::seaSilver), cuirass, white, scaleMail({34, 116, 82, 82}, 9.4));
    for (const double side : {-1., 1.})  // straps over the shoulders
        figure.add(matter::hide, strand({{75 + side * 26, 114}, {75 + side * 12, 143}}, 9, 8), 0x7a2c14);
    figure.add(matter::cast(metal::gold), drawn(curve("47,117 58,119 75,125 92,119 103,117"), white, 4));
    paintedEye(figure, {75, 143}, 9);
}

// The plates on the helmswoman's shoulders; the sleeves come out from under them.
static void plates(Figure& figure) {
    for (int side : {-1, 1}) {
        auto x = [&](double away) { return 75 + side * away; };
        // The leaves fan out from one root, each ending 9 units further out and 5 higher: the
        // first at 111,146 and the last at 138,131 on the right side. The gem then hides the place
        // where they meet.
        for (int i = 0; i < 4; i++)
            figure.add(matter::forged(i & 1 ? metal::gold : metal::seaSilver, 2),
                       leaf({x(34), 112}, {x(36 + i * 9.), 146. - i * 5}, 8));
        cabochon(figure, {x(33), 116}, 6, 6, azure, metal::gold);
    }
}

static void skirt(Figure& figure, double sway) {
    // The corners at the waist stay fixed and the outer points of the hem take the sway, so the
    // cloth swings from the belt. The blue border below repeats the hem's offsets and has to
    // change with them.
    Shape cloth = blob({{46, 198, corner},
                        {104, 198, corner},
                        {115 + sway, 234},
                        {120 + sway, 270, corner},
                        {98, 276},
                        {75, 272},
                        {52, 276},
                        {30 + sway, 270, corner},
                        {35 + sway, 234}});
    figure.add(matter::cloth, cloth, down(198, 276, {{0, chalk}, {1, 0xf4d0b0}}),
               folds({75, 130}, 1, 160, 13, {0xc88a68, .45}, {0xffffff, .6}));
    figure.add(matter::cloth,
               drawn(curve({{31 + sway, 265}, {52, 270}, {75, 267}, {98, 270}, {119 + sway, 265}}), azure, 5));
    for (int i = -4; i <= 4; i++) {
        // The straps spread from 6.6 units apart at the belt to 9.4 at their ends, and the
        // outermost are 4 shorter. They follow only half the sway, as heavier stuff than the
        // cloth.
        Point top{75 + i * 6.6, 194}, end{75 + i * 9.4 + sway * .5, 234. - std::abs(i)};
        figure.add(matter::hide, strand({top, end}, 9.4, 10.6), down(194, 236, {{0, 0xc85a24}, {1, 0x7a2c14}}));
        rivet(figure, {end.x, end.y - 5}, 2.6, metal::gold);
    }
    // The belt comes after the straps because it hides their upper ends.
    band(figure, "46,196 75,202 104,196", 9, metal::gold);
    cabochon(figure, {75, 201}, 7, 7, azure, metal::gold);
}

// The steering oar is taller than the helmswoman.
static void steeringOar(Figure& figure, double x) {
    // All parts of the oar are measured from its axis at x, so the caller can move it as a whole.
    // The shaft runs on to 310, under the blade that starts at 252, and the two can't come apart.
    figure.add(matter::wood, strand({{x, 98}, {x, 200}, {x, 310}}, 7, 7),
               along({x - 4, 0}, {x + 4, 0}, {{0, 0xe8a868}, {1, 0x7a4420}}));
    figure.add(matter::wood,
               blob({{x - 3, 252}, {x + 3, 252}, {x + 13, 284}, {x + 12, 334}, {x, 354}, {x - 12, 334}, {x - 13, 284}}),
               down(252, 354, {{0, 0xd89050}, {1, 0x8a4a24}}));
    paintedEye(figure, {x, 300}, 7.4);
    for (double y : {106., 248.}) figure.add(matter::cast(metal::oldBronze), plate(x - 6, y, 12, 8, 3));
}

static void sleeved(Figure& figure, const Joints& joints, const Hand& hand) {
    // The sleeve ends at four fifths of the upper arm. The bare arm is drawn whole beneath it, so
    // skin shows between the sleeve and the bronze cuff.
    const Point seam = between(joints.shoulder, joints.elbow, .8);
    figure.add(matter::skin, arm(joints, 21, skin));
    figure.add(matter::cloth, strand({joints.shoulder, between(joints.shoulder, seam, .5), seam}, 27, 25),
               along(seam - Point{14, 0}, seam + Point{14, 0}, {{0, 0x78e0ff}, {.5, azure}, {1, deepSea}}));
    // A vector at right angles to the upper arm, which keeps the gold hem square to the sleeve in
    // any pose. The straps on the cuff are found in the same way from the forearm.
    const Point across = polar({}, angleOf(joints.shoulder, joints.elbow) + pi / 2, 12);
    figure.add(matter::cast(metal::gold), wire({seam - across, seam + across}, 4.4));
    const Point cuff = between(joints.elbow, joints.wrist, .3), end = between(joints.elbow, joints.wrist, .95);
    figure.add(matter::cast(metal::oldBronze), strand({cuff, end}, 19, 16));
    for (const double share : {.2, .8}) {
        const Point at = between(cuff, end, share), half = polar({}, angleOf(cuff, end) + pi / 2, 8.6);
        figure.add(matter::hide, wire({at - half, at + half}, 3.4), 0x7a2c14);
    }
    // The fist comes last, over the end of the cuff and over the oar that is already in the
    // picture.
    figure.add(matter::skin, fist(hand));
}

// The helmswoman's arms: one hand holds the oar, the other one lies on her hip.
static void arms(Figure& figure, double oarX) {
    // Wrist and hand both stand 4 units left of the oar's axis, so the grip follows when the oar
    // sways.
    sleeved(figure, {{104, 124}, {119, 160}, {oarX - 4, 190}}, {{oarX - 4, 190}, 1.7, 25, skin, 1});
    sleeved(figure, {{44, 124}, {25, 164}, {46, 194}}, {{46, 194}, .45, 24, skin, -1});
}

// The helmswoman's legs, in greaves over blue hose, with boots. The knee beside the oar is bent.
static void legs(Figure& figure) {
    // Each entry gives hip, knee and heel, and everything below is placed from these points, so a
    // new pose needs only new points. The leg beside the oar goes first and lies behind the other.
    for (const auto& [hip, knee, heel] : {std::tuple{Point{90, 246}, Point{104, 282}, Point{98, 322}}, {{63, 246}, {60, 284}, {58, 328}}}) {
        figure.add(matter::cloth, together({strand({hip, knee}, 30, 23), strand({knee, between(knee, heel, .4), heel}, 23, 14)}),
                   along(knee - Point{14, 0}, knee + Point{14, 0}, {{0, mix(azure, deepSea, .3)}, {1, deepSea}}));
        figure.add(matter::cast(metal::oldBronze), blob({{knee.x - 13, knee.y - 9, corner}, {knee.x, knee.y - 16}, {knee.x + 13, knee.y - 9, corner},
                                                         {knee.x + 12, knee.y + 14},
                                                         {heel.x + 8, heel.y - 8, corner}, {heel.x - 8, heel.y - 8, corner}, {knee.x - 12, knee.y + 14}}));
        figure.add(matter::cast(metal::gold), wire({{knee.x, knee.y + 8}, {heel.x, heel.y - 10}}, 2.4));
        figure.add(matter::forged(metal::gold, 3), disc(knee - Point{0, 4}, 9));
        figure.add(matter::skin, blob({{heel.x - 8, heel.y - 6}, {heel.x + 8, heel.y - 6}, {heel.x + 13, heel.y + 8}, {heel.x + 10, heel.y + 15},
                                       {heel.x - 9, heel.y + 15}, {heel.x - 11, heel.y + 6}}), 0xa85428);
        figure.add(matter::hide, together({wire({{heel.x - 9, heel.y + 16}, {heel.x + 11, heel.y + 16}}, 5),
                                           wire({{heel.x - 9, heel.y + 3}, {heel.x + 11, heel.y + 6}}, 4),
                                           wire({{heel.x - 8, heel.y - 4}, {heel.x + 8, heel.y - 3}}, 3.4)}), 0x5c2410);
    }
}

// The ship's planks in the sun, a wave breaking over their edge.
static void deck(Figure& figure) {
    figure.add(matter::wood, facet("-20,330 170,330 180,376 -30,376"), down(330, 376, {0xf0b878, 0xb87038}), [](cairo_t* c) {
        // The seams spread from .94 to 1.08 of their distance from the middle, so the planks seem
        // to run towards the viewer. The seam at -10 goes from about -5 at the top to -17 at the
        // bottom, while the one at 75 stays upright.
        for (const double x : {-10., 18., 46., 75., 104., 132., 160.}) drawn(curve({{75 + (x - 75) * .94, 328}, {75 + (x - 75) * 1.08, 378}}),
                                                                             {0x5c2c10, .8}, 1.8)(c);
    });
    figure.smudge(oval({78, 342}, 48, 6), {0x40180c, .5}, 3);
    foam(figure, "-6,334 8,329 22,333", 8, 3);
    foam(figure, "128,332 142,328 158,333", 8, 5);
}

static void drawHelmswoman(Figure& figure, double phase, bool standing) {
    standing ? figure.view({3, -9}, 144) : figure.view({-2, 9}, 154);
    figure.light = seaLight();
    const Face look = faceOf(phase);
    const double sway = swing(phase, 2);
    if (standing) deck(figure);
    // Plume and head are drawn at different times but must go through the same change, or the
    // helmet would leave its plume. Standing, the head is 1.04 times as large and its point 75,104
    // comes to 75,108.
    const auto onNeck = [&](const auto& part) { standing ? zoomed(figure, {75, 104}, {75, 108}, 1.04, part) : part(figure); };
    onNeck([&](Figure& figure) { plume(figure, sway); });
    if (standing) {
        // The lower points take up to 5 times the sway and the shoulders none, so the cloak
        // billows from above.
        const Shape cloak = blob({{34, 140, corner}, {112, 140, corner}, {116 + 2 * sway, 230}, {104 + 3 * sway, 318, corner}, {70, 312},
                                  {40 + 4 * sway, 326, corner},
                                  {20, 300}, {2 + 5 * sway, 318, corner}, {4 + 4 * sway, 250}, {20, 190}});
        figure.add(matter::cloth, cloak, along({0, 200}, {120, 240}, {{0, 0x78e0ff}, {.5, azure}, {1, deepSea}}),
                   folds({95, 90}, .8, 260, 13, {0x082c5c, .5}, {0x8ff0ff, .3}));
        legs(figure);
    }
    // The lean lasts as long as this object lives, to the end of the function. Plume, cloak and
    // legs are drawn before it and stay upright. The bust has an angle of 0.
    const Leaning upper(figure, {.centre = {75, 210}, .size = 0}, standing ? -.05 : 0);
    armour(figure, look);
    if (standing) {
        skirt(figure, 2 * sway);
        // One value goes to both the oar and the arms; separate ones would let the hand slip off
        // the shaft. The oar also has to be drawn before the arms.
        const double oarX = 121 + .6 * sway;
        steeringOar(figure, oarX);
        arms(figure, oarX);
    }
    plates(figure);
    onNeck([&](Figure& figure) {
        // A second lean, for the head alone, ends with this function. It applies on top of the
        // body's, so the head follows the trunk and nods a little by itself.
        const Leaning head(figure, look, .06 - .05 * pulse(phase));
        braid(figure, standing ? 1 + .3 * sway : 0);
        face(figure, look);
        helmet(figure);
    });
}

void helmswomanStanding(Figure& figure, double phase) {
    drawHelmswoman(figure, phase, true);
    // Drops the view that was set for the figure, so that the name plate's place is counted in the
    // symbol's plain units.
    figure.view();
    nameplate(figure, "WILD", wildGreen, metal::oldBronze, {75, 368});
    figure.outline({0x1c0c10, .95}, 1.1);
}

// The helmswoman cheers: the oar stands beside her like a lance, and one fist is on her hip.
void helmswomanCheers(Figure& figure) {
    constexpr double zoom = 1.5;
    constexpr Point head{96, 124};
    // This face keeps the small coordinates that plume, braid and helmet are made for, and is
    // enlarged together with them. The copy inside `her` gets its centre and size in the units of
    // the whole figure, because trunk and arms are built from it. The two must agree: the zoom
    // brings the centre 75,69 to 96,124 and the size 21.5 to about 32, close to the 35 given
    // there.
    Face look = faceOf(0);
    look.mood = Mood::laughing;
    look.turn = .3;
    Cheerer her{.face = look, .cloth = linen, .broad = 1.22, .sleeve = .62, .cuff = azure, .dress = [](cairo_t* c) {
                     scaleMail({30, 170, 134, 110}, 15)(c);
                     for (const double side : {-1., 1.}) drawn(curve({{96 + side * 40, 166}, {96 + side * 22, 214}}), 0x7a2c14, 13)(c);
                     drawn(curve("46,170 74,186 96,194 118,186 146,170"), 0xffd860, 7)(c);
                     painted(plate(20, 284, 160, 70), 0xf4ecdc)(c);
                     painted(plate(20, 270, 160, 14), 0xffc840)(c);
                     // Ten straps, 11 wide at steps of 13, begin at 284, exactly where the belt
                     // ends, and leave strips of the pale skirt between them.
                     for (int i = 0; i < 10; i++) painted(plate(32 + i * 13., 284, 11, 60, 4), i % 2 ? 0xa84820 : 0xc86430)(c);
                 }};
    her.face.centre = {96, 124};
    her.face.size = 35;
    const auto on = [&](const auto& part) { zoomed(figure, look.centre, head, zoom, part); };
    // The plume has to come before the cloak and the trunk, the rest of the head after them, so
    // that the braid falls over the shoulder.
    on([](Figure& figure) { plume(figure, 0); });
    figure.add(matter::cloth, blob("56,176 | 34,214 26,300 | 166,300 | 158,214 136,176 |"),
               along({26, 200}, {170, 240}, {{0, 0x78e0ff}, {.5, azure}, {1, deepSea}}));
    trunk(figure, her, 340, her.dress);
    paintedEye(figure, {96, 232}, 14);
    raisedArm(figure, her, 1, {2.3, 3.3}, {1.3, 3.9}, Palm::clenched);
    on([&](Figure& figure) { braid(figure, 0), face(figure, look), helmet(figure); });
    // The shaft starts at 90 and the blade ends at 112, so the blade, drawn second, covers the
    // joint. The arm that holds the oar comes after both, which closes the fist over the wood.
    figure.add(matter::wood, wire("26,90 26,330", 9), along({21, 0}, {31, 0}, {0xf0b878, 0x8a4a24}));
    figure.add(matter::wood, blob("22,112 | 8,84 9,34 26,12 43,34 44,84 | 30,112 |"), down(12, 112, {0xe8a860, 0x9a5828}));
    paintedEye(figure, {26, 60}, 12);
    raisedArm(figure, her, -1, {-2.35, 3.4}, {-2, 2.1}, Palm::clenched);
}

void helmswoman(Figure& figure, double phase) {
    // The name plate is added outside the bust, so it keeps its usual place, and the outline comes
    // last to run round both.
    bust(figure, [=](Figure& tall) { drawHelmswoman(tall, phase, false); });
    nameplate(figure, "WILD", wildGreen, metal::oldBronze);
    figure.outline({0x1c0c10, .95}, 1.1);
}

}  // namespace art::slot_gelvanor
