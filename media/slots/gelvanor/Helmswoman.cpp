/*
 * Draws a helmswoman as a slot symbol, either standing at full length or as a bust, in both cases
 * with a WILD nameplate. One shared routine paints her back to front on a tall figure, and a flag
 * decides whether cloak, legs, skirt, oar and arms are included. The phase reaches the parts as
 * closing eyelids and as a sway that plume, cloak, skirt and oar share. Later parts hide the edges
 * of earlier ones, so the order of the calls is part of the drawing. Nameplate and outline follow
 * once she is back in the cell.
 */
#include "media/paint/Clay.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Fittings.h"
#include "media/parts/Fur.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/gelvanor/Palette.h"
#include "media/slots/gelvanor/Symbols.h"

namespace art::gelvanor {

static const C skin = hex(0xf2a468), hair = hex(0x3a1c18), hairLight = hex(0x9a5a34);

// Only the lids follow phase; the rest of the face is fixed. The result is made once per drawing
// and handed to both neck and face, so their skin matches.
static Face faceOf(double phase) {
    return {.centre = {75, 69},
        .size = 21.5,
        .skin = skin,
        .blush = hex(0xe86a50),
        .lips = hex(0xc83c3c),
        .iris = hex(0x1fa8d8),
        .lashes = hex(0x24100c),
        .lidColour = hex(0x9a5a48),
        .eyeSize = 1.1,
        .closed = moment(phase, .5, .2),
        .smile = .7};
}

// A fan of horsehair from ear to ear.
static void plume(Figure& figure, double sway) {
    const P root{75, 54};
    for (int ring = 0; ring < 2; ring++)
        for (int i = 0; i < 23; i++) {
            // t runs from -.5 to .5, so without sway the middle feather, number 11, points
            // straight up, and the outer ones lean 1.375 radians, about 79 degrees, to each side.
            // The cosine gives neighbours different shares of the sway, which makes a ripple
            // instead of a stiff turn.
            double t = i / 22. - .5, angle = -PI / 2 + t * 2.75 + sway * .05 * std::cos(i * .6);
            double length = (ring ? 35 : 45) - 4 * t * t;
            C tone = ring ? (i & 1 ? chalk : hex(0xd8f4ff)) : (i & 1 ? azure : mix(azure, deepSea, .45));
            feather(figure, {polar(root, angle, 20), polar(root, angle, length), 4.6, mul(tone, .75), tone});
        }
    figure.part(matter::metal(BRONZE_OAR), drawn([&](cairo_t* c) { cairo_arc(c, root.x, root.y, 27, -PI + .2, -.2); }, white, 5));
}

static void braids(Figure& figure) {
    for (int side : {-1, 1})
        for (int i = 0; i < 8; i++) {
            // The links follow every 7.4, less than their height, so they overlap, and the sine
            // bends the braid by up to 2.4. The cheek pieces of the helmet cover the upper links
            // and must therefore be drawn after the braids.
            P at{75 + side * (25. + 2.4 * std::sin(i * .5)), 86 + i * 7.4};
            figure.part(matter::fur(),
                painted(together({oval({at.x - 2.6, at.y}, 5, 6, .5), oval({at.x + 2.6, at.y + 2}, 5, 6, -.5)}),
                    down(at.y - 6, at.y + 8, {{0, hairLight}, {1, hair}})));
        }
}

static void helmet(Figure& figure) {
    Shape dome =
        blob({{50, 60, corner}, {50, 42}, {60, 30}, {75, 26}, {90, 30}, {100, 42}, {100, 60, corner}, {88, 53}, {75, 51}, {62, 53}});
    figure.part(matter::metal(BRONZE_OAR), painted(dome, plain(white)));
    for (int side : {-1, 1}) {
        // Measures outwards from the middle line at 75, so one set of numbers gives both halves:
        // x(25.5) is 49.5 on the left and 100.5 on the right.
        auto x = [&](double away) { return 75 + side * away; };
        Shape cheek = blob({{x(25.5), 56, corner}, {x(27), 74}, {x(23), 92}, {x(14), 99, corner}, {x(15), 88}, {x(20), 76}, {x(19.6), 62}});
        figure.part(matter::metal(BRONZE_OAR), painted(cheek, plain(white)));
        rivet(figure, {x(23.4), 78}, 2, GOLD);
        figure.part(matter::metal(GOLD), drawn(curve({{x(9), 44}, {x(15), 37}, {x(21), 43}, {x(17), 48}, {x(14), 44}}), white, 1.8));
    }
    figure.part(matter::metal(GOLD), drawn(curve({{50, 59}, {62, 53}, {75, 51}, {88, 53}, {100, 59}}), white, 4));
    paintedEye(figure, {75, 41}, 8);
}

static void armour(Figure& figure, const Face& look) {
    neck(figure, look, 116, 16);
    Shape cloakBehind = blob({{36, 112}, {75, 106}, {114, 112}, {131, 134}, {137, 200, corner}, {13, 200, corner}, {19, 134}});
    figure.part(matter::cloth(),
        painted(
            cloakBehind, down(106, 200, {{0, azure}, {1, deepSea}}), folds({75, 70}, 2, 160, 13, hex(0x082c5c, .5), hex(0x8ff0ff, .35))));
    Shape cuirass = blob({{46, 116, corner}, {58, 118}, {75, 124}, {92, 118}, {104, 116, corner}, {114, 136}, {108, 164},
        {102, 192, corner}, {75, 198}, {48, 192, corner}, {42, 164}, {36, 136}});
    Clay clayArmour(figure);
    clayArmour.mass(cuirass, .6).swell(oval({59, 146}, 16, 14), 4).swell(oval({91, 146}, 16, 14), 4).swell(oval({75, 178}, 16, 14), 2);
    // A copy of the material, so the changed depth applies to the cuirass alone and not to the
    // other bronze parts.
    Mat bronze = matter::metal(BRONZE_OAR);
    bronze.depth = .9;
    clayArmour.finish(figure, bronze, all({plain(white), cairo_paint}));
    figure.part(matter::metal(GOLD), drawn(curve({{47, 117}, {58, 119}, {75, 125}, {92, 119}, {103, 117}}), white, 4));
    paintedEye(figure, {75, 143}, 9);
    for (int side : {-1, 1}) {
        auto x = [&](double away) { return 75 + side * away; };
        // Four leaves fan out from one root on the shoulder: the tip goes from 36 out at y = 146
        // to 63 out at y = 131. The stone set afterwards covers the root.
        for (int i = 0; i < 4; i++)
            figure.part(matter::metal(i & 1 ? GOLD : BRONZE_OAR, 2),
                painted(leafShape({x(34), 112}, {x(36 + i * 9.), 146. - i * 5}, 8), plain(white)));
        cabochon(figure, {x(33), 116}, 6, 6, azure, GOLD);
    }
}

static void legs(Figure& figure) {
    for (int side : {-1, 1}) {
        auto x = [&](double away) { return 75 + side * away; };
        figure.part(matter::skin(), painted(strand({{x(13), 250}, {x(16), 276}, {x(16), 300}, {x(17), 344}}, 24, 12), plain(skin)));
        figure.part(matter::metal(BRONZE_OAR),
            painted(blob({{x(5), 286}, {x(16), 278}, {x(28), 286}, {x(27), 314}, {x(23), 340}, {x(11), 340}, {x(6), 314}}), plain(white)));
        figure.part(matter::metal(GOLD), drawn(curve({{x(6), 288}, {x(16), 281}, {x(27), 288}}), white, 3));
        figure.part(
            matter::cloth(), painted(blob({{x(8), 342}, {x(24), 340}, {x(33), 351}, {x(30), 357}, {x(10), 357}}), plain(hex(0x7a3a1c))));
    }
}

static void skirt(Figure& figure, double sway) {
    // The waist and the middle of the hem stay still while the sides take the sway, so the skirt
    // swings without leaving the belt.
    Shape cloth = blob({{46, 198, corner}, {104, 198, corner}, {115 + sway, 234}, {120 + sway, 270, corner}, {98, 276}, {75, 272},
        {52, 276}, {30 + sway, 270, corner}, {35 + sway, 234}});
    figure.part(matter::cloth(),
        painted(
            cloth, down(198, 276, {{0, chalk}, {1, hex(0xf4d0b0)}}), folds({75, 130}, 1, 160, 13, hex(0xc88a68, .45), hex(0xffffff, .6))));
    figure.part(matter::cloth(), drawn(curve({{31 + sway, 265}, {52, 270}, {75, 267}, {98, 270}, {119 + sway, 265}}), azure, 5));
    for (int i = -4; i <= 4; i++) {
        P top{75 + i * 6.6, 194}, end{75 + i * 9.4 + sway * .5, 234. - std::abs(i)};
        figure.part(matter::hide(), painted(strand({top, end}, 9.4, 10.6), down(194, 236, {{0, hex(0xc85a24)}, {1, hex(0x7a2c14)}})));
        rivet(figure, {end.x, end.y - 5}, 2.6, GOLD);
    }
    band(figure, {{46, 196}, {75, 202}, {104, 196}}, 9, GOLD);
    cabochon(figure, {75, 201}, 7, 7, azure, GOLD);
}

// The steering oar is taller than she is.
static void steeringOar(Figure& figure, double x) {
    figure.part(matter::wood(),
        painted(strand({{x, 98}, {x, 200}, {x, 310}}, 7, 7), along({x - 4, 0}, {x + 4, 0}, {{0, hex(0xe8a868)}, {1, hex(0x7a4420)}})));
    figure.part(matter::wood(),
        painted(blob({{x - 3, 252}, {x + 3, 252}, {x + 13, 284}, {x + 12, 334}, {x, 354}, {x - 12, 334}, {x - 13, 284}}),
            down(252, 354, {{0, hex(0xd89050)}, {1, hex(0x8a4a24)}})));
    paintedEye(figure, {x, 300}, 7.4);
    for (double y : {106., 248.}) figure.part(matter::metal(BRONZE_OAR), painted(plate(x - 6, y, 12, 8, 3), plain(white)));
}

// Right hand on the oar, left hand on the hip.
static void arms(Figure& figure, double oarX) {
    figure.part(matter::skin(), painted(strand({{108, 134}, {120, 156}, {122, 182}}, 17, 12), plain(skin)));
    figure.part(matter::skin(), painted(strand({{122, 180}, {123, 168}, {oarX, 156}}, 12, 11), plain(skin)));
    figure.part(matter::metal(BRONZE_OAR), painted(strand({{122, 180}, {123, 167}}, 15, 14), plain(white)));
    // Four fingers, 5.2 high at steps of 4.6, overlap a little. They lie across the shaft, so the
    // oar has to be drawn before the arms.
    for (int i = 0; i < 4; i++)
        figure.part(matter::skin(), painted(plate(oarX - 8, 147 + i * 4.6, 15, 5.2, 2.6), plain(mix(skin, white, .1))));
    figure.part(matter::skin(), painted(strand({{41, 134}, {23, 160}, {28, 184}}, 17, 13), plain(skin)));
    figure.part(matter::skin(), painted(strand({{27, 180}, {39, 192}, {50, 196}}, 13, 10), plain(skin)));
    figure.part(matter::metal(BRONZE_OAR), painted(strand({{28, 182}, {38, 191}}, 16, 14), plain(white)));
}

static const View tallView{8, 7, 134};

static void drawHelmswoman(Figure& figure, double phase, bool standing) {
    figure.li = seaLight();
    const Face look = faceOf(phase);
    const double sway = swing(phase, 2);
    // The plume goes first because the helmet has to cover its roots: the feathers begin 20 from
    // 75,54, inside the dome.
    plume(figure, sway);
    if (standing) {
        // The corners of the hem move by four times the sway and the top not at all; the armour,
        // drawn later, covers that fixed top edge.
        Shape cloak = blob({{30, 150, corner}, {120, 150, corner}, {127 + 3 * sway, 250}, {130 + 4 * sway, 336, corner}, {75, 330},
            {20 + 4 * sway, 336, corner}, {23 + 3 * sway, 250}});
        figure.part(matter::cloth(),
            painted(cloak, down(150, 336, {{0, azure}, {1, deepSea}}), folds({75, 60}, .9, 280, 13, hex(0x082c5c, .5), hex(0x8ff0ff, .3))));
        legs(figure);
    }
    armour(figure, look);
    if (standing) {
        skirt(figure, 2 * sway);
        // Oar and hand get the same x, so the grip stays on the shaft while it sways.
        const double oarX = 127 + sway;
        steeringOar(figure, oarX);
        arms(figure, oarX);
    }
    braids(figure);
    face(figure, look);
    helmet(figure);
}

Layer helmswomanStanding(double scale, double phase) {
    Figure figure = cellFigure(scale, tallView, 3);
    drawHelmswoman(figure, phase, true);
    // Takes the same 3 as cellFigure above; change the two together.
    backToCell(figure, 3);
    nameplate(figure, "WILD", wildGreen, BRONZE_OAR, {75, 384});
    figure.outline(hex(0x1c0c10, .95), 1.1);
    // acc is a member, and a plain return would copy a member instead of moving it, so the move is
    // written out.
    return std::move(figure.acc);
}

Layer helmswoman(double scale, double phase) {
    // The bust starts on a tall figure too, is then carried over into a cell of the usual kind,
    // and gets its nameplate and outline there.
    Figure whole = cellFigure(scale, tallView, 3);
    drawHelmswoman(whole, phase, false);
    backToCell(whole, 3);
    Figure figure = cellFigure(scale);
    bustFrom(figure, whole);
    nameplate(figure, "WILD", wildGreen, BRONZE_OAR);
    figure.outline(hex(0x1c0c10, .95), 1.1);
    return std::move(figure.acc);
}

}  // namespace art::gelvanor
