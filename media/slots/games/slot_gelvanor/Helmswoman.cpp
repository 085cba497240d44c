#include "media/paint/Clay.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Fittings.h"
#include "media/parts/Fur.h"
#include "media/parts/Labels.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"

namespace art::slot_gelvanor {

static const Colour skin = 0xf2a468, hair = 0x3a1c18, hairLight = 0x9a5a34;

static Face faceOf(double phase) {
    return {.centre = {75, 69},
            .size = 21.5,
            .skin = skin,
            .blush = 0xe86a50,
            .lips = 0xc83c3c,
            .iris = 0x1fa8d8,
            .lashes = 0x24100c,
            .lidColour = 0x9a5a48,
            .eyeSize = 1.1,
            .closed = moment(phase, .5, .2),
            .smile = .7,
            .turn = glance(.42, phase),
            .frown = .35,
            .wry = .5};
}

// A fan of horsehair from ear to ear.
static void plume(Figure& figure, double sway) {
    const Point root{75, 54};
    for (int ring = 0; ring < 2; ring++)
        for (int i = 0; i < 23; i++) {
            double t = i / 22. - .5, angle = -pi / 2 + t * 2.75 + sway * .05 * std::cos(i * .6);
            double length = (ring ? 35 : 45) - 4 * t * t;
            Colour tone = ring ? (i & 1 ? chalk : 0xd8f4ff) : (i & 1 ? azure : mix(azure, deepSea, .45));
            feather(figure, {polar(root, angle, 20), polar(root, angle, length), 4.6, tone * .75, tone});
        }
    figure.add(matter::cast(metal::oldBronze),
               drawn(Shape{[&](cairo_t* c) { cairo_arc(c, root.x, root.y, 27, -pi + .2, -.2); }}, white, 5));
}

static void braids(Figure& figure) {
    for (int side : {-1, 1})
        for (int i = 0; i < 8; i++) {
            Point at{75 + side * (25. + 2.4 * std::sin(i * .5)), 86 + i * 7.4};
            figure.add(matter::fur,
                       together({oval({at.x - 2.6, at.y}, 5, 6, .5), oval({at.x + 2.6, at.y + 2}, 5, 6, -.5)}),
                       down(at.y - 6, at.y + 8, {{0, hairLight}, {1, hair}}));
        }
}

static void helmet(Figure& figure) {
    Shape dome = blob("50,60 | 50,42 60,30 75,26 90,30 100,42 100,60 | 88,53 75,51 62,53");
    figure.add(matter::cast(metal::oldBronze), dome);
    for (int side : {-1, 1}) {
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

static void armour(Figure& figure, const Face& look) {
    neck(figure, look, 116, 16);
    Shape cloakBehind = blob("36,112 75,106 114,112 131,134 137,200 | 13,200 | 19,134");
    figure.add(matter::cloth, cloakBehind, down(106, 200, {{0, azure}, {1, deepSea}}),
               folds({75, 70}, 2, 160, 13, {0x082c5c, .5}, {0x8ff0ff, .35}));
    Shape cuirass =
        blob("46,116 | 58,118 75,124 92,118 104,116 | 114,136 108,164 102,192 | 75,198 48,192 | 42,164 36,136");
    Clay clayArmour(figure);
    clayArmour.mass(cuirass, .6)
        .swell(oval({59, 146}, 16, 14), 4)
        .swell(oval({91, 146}, 16, 14), 4)
        .swell(oval({75, 178}, 16, 14), 2);
    Matter bronze = matter::cast(metal::oldBronze);
    bronze.depth = .9;
    clayArmour.finish(bronze, filled(white));
    figure.add(matter::cast(metal::gold), drawn(curve("47,117 58,119 75,125 92,119 103,117"), white, 4));
    paintedEye(figure, {75, 143}, 9);
    for (int side : {-1, 1}) {
        auto x = [&](double away) { return 75 + side * away; };
        for (int i = 0; i < 4; i++)
            figure.add(matter::forged(i & 1 ? metal::gold : metal::oldBronze, 2),
                       leaf({x(34), 112}, {x(36 + i * 9.), 146. - i * 5}, 8));
        cabochon(figure, {x(33), 116}, 6, 6, azure, metal::gold);
    }
}

static void skirt(Figure& figure, double sway) {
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
        Point top{75 + i * 6.6, 194}, end{75 + i * 9.4 + sway * .5, 234. - std::abs(i)};
        figure.add(matter::hide, strand({top, end}, 9.4, 10.6), down(194, 236, {{0, 0xc85a24}, {1, 0x7a2c14}}));
        rivet(figure, {end.x, end.y - 5}, 2.6, metal::gold);
    }
    band(figure, "46,196 75,202 104,196", 9, metal::gold);
    cabochon(figure, {75, 201}, 7, 7, azure, metal::gold);
}

// The steering oar is taller than she is.
static void steeringOar(Figure& figure, double x) {
    figure.add(matter::wood, strand({{x, 98}, {x, 200}, {x, 310}}, 7, 7),
               along({x - 4, 0}, {x + 4, 0}, {{0, 0xe8a868}, {1, 0x7a4420}}));
    figure.add(matter::wood,
               blob({{x - 3, 252}, {x + 3, 252}, {x + 13, 284}, {x + 12, 334}, {x, 354}, {x - 12, 334}, {x - 13, 284}}),
               down(252, 354, {{0, 0xd89050}, {1, 0x8a4a24}}));
    paintedEye(figure, {x, 300}, 7.4);
    for (double y : {106., 248.}) figure.add(matter::cast(metal::oldBronze), plate(x - 6, y, 12, 8, 3));
}

// Right hand on the oar, left hand on the hip.
static void arms(Figure& figure, double oarX) {
    const Point grip{oarX - 5, 158};
    figure.add(matter::skin, arm({{107, 134}, {108, 182}, grip + Point{-5, 12}}, 21, skin));
    figure.add(matter::cast(metal::oldBronze), strand({{109, 182}, between({109, 182}, grip, .55)}, 19, 17));
    figure.add(matter::skin, fist({grip + Point{-8, 5}, -.45, 25, skin, -1}));
    figure.add(matter::skin, arm({{42, 134}, {27, 172}, {48, 198}}, 21, skin));
    figure.add(matter::cast(metal::oldBronze), strand({{29, 176}, {43, 192}}, 19, 16));
    figure.add(matter::skin, fist({{46, 196}, .45, 24, skin, -1}));
}

static void drawHelmswoman(Figure& figure, double phase, bool standing) {
    // Standing she fills her reel from the knees up.
    standing ? figure.view({19, 7}, 114) : figure.view({8, 7}, 134);
    figure.light = seaLight();
    const Face look = faceOf(phase);
    const double sway = swing(phase, 2);
    plume(figure, sway);
    if (standing) {
        Shape cloak = blob({{30, 150, corner},
                            {118, 150, corner},
                            {125 + 3 * sway, 250},
                            {130 + 4 * sway, 336, corner},
                            {75, 330},
                            {20 + 4 * sway, 336, corner},
                            {23 + 3 * sway, 250}});
        figure.add(matter::cloth, cloak, down(150, 336, {{0, azure}, {1, deepSea}}),
                   folds({75, 60}, .9, 280, 13, {0x082c5c, .5}, {0x8ff0ff, .3}));
        for (const double side : {-1., 1.})
            figure.add(matter::skin, strand({{75 + side * 13, 246}, {75 + side * 17, 282}, {75 + side * 17, 330}}, 27, 20), skin);
    }
    armour(figure, look);
    if (standing) {
        skirt(figure, 2 * sway);
        const double oarX = 121 + .6 * sway;
        steeringOar(figure, oarX);
        arms(figure, oarX);
    }
    const Leaning head(figure, look, .06 - .05 * pulse(phase));
    braids(figure);
    face(figure, look);
    helmet(figure);
}

void helmswomanStanding(Figure& figure, double phase) {
    drawHelmswoman(figure, phase, true);
    figure.view();
    fade(figure.canvas, painted(plate(-20, -20, 190, 404), white));
    nameplate(figure, "WILD", wildGreen, metal::oldBronze, {75, 384});
    figure.outline({0x1c0c10, .95}, 1.1);
}

void helmswoman(Figure& figure, double phase) {
    bust(figure, [=](Figure& tall) { drawHelmswoman(tall, phase, false); });
    nameplate(figure, "WILD", wildGreen, metal::oldBronze);
    figure.outline({0x1c0c10, .95}, 1.1);
}

}  // namespace art::slot_gelvanor
