// The backgrounds: a pier at dusk, with fireworks over it in free games, and the stand of a wheel of fortune for the
// bonus.
#include "media/parts/Bulbs.h"
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_rostavel/Symbols.h"

namespace art::slot_rostavel {

// Indexes taken modulo 5 rely on there being at least five entries here. Entry 0 is also used
// alone for plain yellow bulbs.
static const std::vector<Colour> lampColours{0xffd84a, 0xff5ca0, 0x48e0ff, 0xffd84a, 0x98ff68};

// Paints the wheel in a figure of its own, because its glow is made from the finished drawing.
static void bigWheel(Layer& scene, Point hub, double radius, Colour iron) {
    Figure figure(scene);
    const auto bar = [&](const Shape& line, double width) { figure.mark(drawn(line, iron, width)); };
    bar(curve({hub + Point{-70, 330}, {hub, corner}, hub + Point{70, 330}}), 7);
    for (const double share : {1., .9, .5}) bar(disc(hub, radius * share), 2.6);
    for (int i = 0; i < 16; i++) {
        // Sixteen steps of pi / 8 make one full turn. The added .1 keeps the spokes off the exact
        // horizontal and vertical.
        const double angle = i * pi / 8 + .1;
        const Point end = polar(hub, angle, radius);
        bar(curve({hub, end}), 2);
        // The cabin is placed from the spoke's end with fixed offsets and not turned with the
        // spoke, so it hangs upright anywhere on the wheel.
        figure.add(matter::enamel, together({plate(end.x - 11, end.y + 9, 22, 12, 5),
                                             facet({end, end + Point{13, 7}, end + Point{-13, 7}})}), lampColours[std::size_t(i % 5)]);
        // Gives six lamps on a spoke, at .2, .34, .48, .62, .76 and .9 of the radius; the next
        // step, 1.04, would be beyond the rim.
        for (double out = .2; out < 1; out += .14) {
            const Point at = polar(hub, angle, radius * out);
            figure.mark(disc(at, 1.9), mix(lampColours[std::size_t(i % 2)], white, .6));
        }
    }
    // The blurred copy is added to the scene first and the sharp wheel put over it, so the light
    // spreads around the ironwork without softening it.
    Layer glow = figure.canvas;
    blur(glow, 5);
    glow.put(scene, .7, CAIRO_OPERATOR_ADD);
    figure.canvas.put(scene);
}

// Needs foot below top, that is a larger y, since the slide's width divides by their difference.
static void helterSkelter(Figure& figure, double x, double top, double foot) {
    figure.add(matter::wood, facet({{x - 24, top}, {x + 24, top}, {x + 50, foot}, {x - 50, foot}}), along({x - 50, 0}, {x + 50, 0}, {0xfff0e0, 0xc8a0c0}));
    for (double y = top + 20; y < foot - 30; y += 62) {
        // The slide widens with the tower and sticks out on both sides. At the top half is 32
        // against the tower's 24, at the foot 60 against 50. With top 110 and foot 448 the loop
        // draws five bands, at y 130 to 378.
        const double half = 32 + (y - top) / (foot - top) * 28;
        const Line slide{{x - half, y}, {x, y + 26}, {x + half + 3, y + 36}};
        figure.add(matter::enamel, strand(slide, 20, 20), 0xe8285c);
        for (const Point at : placesAlong(slide, 15)) bulb(figure, at, 2.6, lampColours[0]);
    }
    figure.add(matter::enamel, blob({{x, top - 56, corner}, {x + 12, top - 26}, {x + 36, top + 2, corner}, {x - 36, top + 2, corner},
                                     {x - 12, top - 26}}), 0x18a8c8);
    figure.add(matter::cloth, facet({{x, top - 54}, {x, top - 74}, {x - 28, top - 65}}), 0xffd84a);
}

static void firework(Layer& scene, Point at, double radius, Colour colour) {
    glowSpot(scene, at, radius * 1.2, alpha(colour, .35));
    for (int i = 0; i < 30; i++) {
        // Long and short rays alternate: with radius 50 the odd ones reach 50 and the even ones
        // 34.
        const double angle = i * fullTurn / 30, reach = radius * (i % 2 ? 1 : .68);
        // Moving only the outer end down by 7 bends the rays, as if the sparks had begun to fall.
        const Point end = polar(at, angle, reach) + Point{0, 7};
        added(painted(strand({polar(at, angle, reach * .2), polar(at, angle, reach * .65), end}, .3, 2.2), colour))(scene);
        glowSpot(scene, end, 4.6, mix(colour, white, .6));
    }
}

// Paints the view from the sky forwards. deck is the y of the floor's far edge, and the sea,
// railing and tower are placed from it, so they move together when a caller changes it.
static void pier(Layer& scene, bool night, double deck) {
    const Point sun{760, 300};
    sky(scene, night ? Tones{0x08062c, 0x1c1058, 0x58207c, 0x2c1458} : Tones{0x3c1c9c, 0xc83ca0, 0xff9860, 0xffd088}, {sun, night ? 0x8040c0u : 0xffd890u, .7},
        {.colour = night ? 0x38206cu : 0xffa0a8u, .amount = .35, .lowest = 300});
    if (night) stars(scene, 140, 300);
    sea(scene, {330, deck + 10, night ? 0x30206cu : 0xd86890u, night ? 0x0c0c38u : 0x3c2c8cu, sun, night ? 0xc070ffu : 0xffe0a0u, .7});
    if (night) {
        int number = 0;
        // The radius cycles through 52, 66 and 80 and the colour through five lamps. For number 4
        // this gives 52 + 1 * 14 = 66 and the last colour. The count goes up after the call, so
        // both use the same number.
        for (const Point at : Line("300,44 640,40 470,20 790,70 930,30 60,40 200,90"))
            firework(scene, at, 52 + number % 3 * 14, lampColours[std::size_t(number % 5)]), number++;
    }
    bigWheel(scene, {70, 190}, 168, night ? 0x9c88e0 : 0xfff0f8);
    // Tower and railing share a figure so that the night tint colours them and not the sky, sea or
    // wheel behind. The tint has to come before the figure is placed.
    Figure fair(scene);
    helterSkelter(fair, 918, 110, deck + 8);
    for (double x = 10; x < 960; x += 26) fair.mark(plate(x, deck - 34, 3.4, 36), 0xf0e0f0);
    fair.add(matter::porcelain, plate(-10, deck - 38, 980, 6), 0xfff4f8);
    if (night) tint(fair.canvas, filled({0x20106c, .3}));
    place(scene, fair.canvas, 2);
    painted(plate(0, deck, sceneWidth, sceneHeight - deck),
            down(deck, sceneHeight, night ? Tones{0x4c2c60, 0x24142c} : Tones{0xd88c60, 0x6c3438}), [&](cairo_t* c) {
        // The seams close up towards the far edge, where their distance from the centre x 480 is
        // only .55 of that at the near edge. The one from -900 starts at -279, so the fan also
        // fills the far corners.
        for (double x = -900; x < 1900; x += 62) drawn(curve({{480 + (x - 480) * .55, deck}, {x, sceneHeight}}), {0x240c20, .5}, 1.6)(c);
    })(scene);
}

// The striped roof of a carousel, which spans the reels.
static void carousel(Layer& scene, bool night) {
    Figure roof(scene);
    roof.add(matter::cloth, blob("-30,92 | 120,40 480,-22 840,40 990,92 | 990,112 | -30,112 |"), 0xfff4ec, [](cairo_t* c) {
        // Stepping by two leaves every second wedge in the white of the cloth. The wedges meet at
        // {480, -160}, above the picture, and are 46 wide at y 120.
        for (int i = -12; i < 12; i += 2) painted(facet({{480, -160}, {480 + i * 46., 120}, {480 + (i + 1) * 46., 120}}), 0xe8285c)(c);
        filled(down(-20, 110, {{0, {0x300840, .1}}, {1, {0x300840, .35}}}))(c);
    });
    // Seventeen flaps of 60 run from -30 to 990, exactly the width of the cloth above them.
    for (int i = 0; i < 17; i++)
        roof.add(matter::cloth, blob({{i * 60. - 30, 96, corner}, {i * 60. + 30, 96, corner}, {i * 60. + 30, 112, corner}, {i * 60., 132},
                                      {i * 60. - 30, 112, corner}}), i % 2 ? 0xfff4ec : 0x18a8d8);
    roof.add(matter::cast(metal::gold), wire("-20,96 980,96", 9));
    // The lamp's number is found from its place: x is 6 + 26 * n, so the whole-number division
    // gives n. For x 58 that is 2.
    for (double x = 6; x < 960; x += 26) bulb(roof, {x, 96}, 4.6, lampColours[std::size_t(int(x) / 26 % 5)]);
    place(scene, roof.canvas, 4);
    // The glow goes on the scene after the roof, so that it lies over the cloth as light. Its
    // start and step must stay equal to those of the bulbs.
    for (double x = 6; x < 960; x += 26) glowSpot(scene, {x, 96}, 17, {0xffd070, .6});
    for (const double x : {22., 938.}) {  // the poles that carry the roof, wound in ribbon and lamps
        Figure pole(scene, {x - 40, 96, 80, 474});
        const Shape shaft = plate(x - 11, 104, 22, 480);
        // The ribbon's pieces reach 12 to either side but the shaft only 11, so they are clipped
        // to it.
        pole.add(matter::lacquered, shaft, 0xfff4ec, clipped(shaft, [x](cairo_t* c) {
            for (double y = 90; y < 580; y += 44) painted(facet({{x - 12, y + 22}, {x + 12, y}, {x + 12, y + 22}, {x - 12, y + 44}}), 0xe8285c)(c);
        }));
        for (int i = 0; i < 11; i++) bulb(pole, {x, 123. + i * 44}, 4.4, lampColours[std::size_t(i % 5)]);
        for (const double y : {116., 330., 548.}) {
            pole.add(matter::cast(metal::gold), plate(x - 17, y - 8, 34, 16, 6));
            pole.add(matter::cast(metal::gold), plate(x - 14, y - 13, 28, 26, 5));
        }
        if (night) tint(pole.canvas, filled({0x20106c, .25}));
        place(scene, pole.canvas, 4);
        // These spots repeat the bulbs' positions and must change with them. They come after the
        // night tint, which would otherwise dull them.
        for (int i = 0; i < 11; i++) glowSpot(scene, {x, 123. + i * 44}, 16, {0xffd070, .5});
    }
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    pier(scene, freeGames, 440);
    carousel(scene, freeGames);
    // The grading comes when the layer is complete, so that pier and carousel get the same
    // treatment before the result goes under the reels.
    grade(scene, .15, 1.06, .08);
    scene.put(under);
}

// Uses the daytime pier without the roof, with the floor 10 lower than in the main scene. The
// booth is collected in one figure and placed near the end.
void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    pier(scene, false, 450);
    glowSpot(scene, {468, 280}, 340, {0xffd890, .5});
    Figure booth(scene);
    for (const double side : {-1., 1.})
        booth.add(matter::lacquer(5), facet({{468 - side * 10, 280}, {468 + side * 24, 280}, {468 + side * 170, 548}, {468 + side * 124, 548}}), 0x14a0c0);
    booth.add(matter::lacquer(6), plate(268, 528, 400, 50, 12), down(528, 570, {0xf0307c, 0x80104c}));
    for (double x = 290; x < 660; x += 25.5) bulb(booth, {x, 548}, 5, lampColours[0]);
    // The sailor is mirrored about 150, the middle of a figure 300 wide. He goes straight onto the
    // scene while the booth is placed later, so the booth's parts cover him where they meet.
    placed(mirrored(cheering(sailor, 0x281030), 150), {646, 200}, .82)(scene);
    for (const auto& [x, colour] : {std::pair{790., 0xe8285cu}, {832., 0xfff4ecu}, {874., 0xe8285cu}, {748., 0xfff4ecu}})
        booth.add(matter::cloth, facet({{x, 426}, {x + 42, 426}, {x + 44, 550}, {x, 550}}), colour);
    booth.add(matter::lacquer(4), plate(738, 414, 188, 18, 6), 0x18a8c8);
    for (double x = 750; x < 920; x += 24) bulb(booth, {x, 423}, 4, lampColours[0]);
    booth.add(matter::cast(metal::gold), wire("750,280 750,540", 11));
    booth.add(matter::cast(metal::gold), oval({750, 544}, 36, 11));
    for (int i = 0; i < 16; i++) {
        const double x = i * 60;
        booth.add(matter::cloth, blob({{x, -10, corner}, {x + 60, -10, corner}, {x + 60, 14, corner}, {x + 30, 36}, {x, 14, corner}}),
                  i % 2 ? 0xfff4ec : 0xe8285c);
    }
    for (const Line& line : {Line("-10,130 130,104 260,30"), Line("690,30 830,104 970,130")}) bulbString(booth, line, 28, 5, lampColours);
    place(scene, booth.canvas, 3);
    grade(scene, .15, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_rostavel
