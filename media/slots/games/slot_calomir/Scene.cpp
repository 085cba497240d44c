// The backgrounds: a hall of jade, which turns to red gold in free games, and, for the bonus, the treasury behind it.
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

// A round glow centred high on the wall fades to half the deep colour at radius 640. Circles and
// rays then go over it, so the pattern tints the gradient and does not hide it.
static void hallWall(Layer& scene, const Hue& wall) {
    filled(around({480, 90}, 640, {{0, mix(wall.body, wall.light, .55)}, {.45, wall.body * .8}, {1, wall.deep * .5}}))(scene);
    // Odd rows start 26 units further right, half the spacing of 52. As the circles have a radius
    // of 36, neighbours overlap and their outlines weave into a scale pattern.
    for (int row = 0; row < 12; row++)
        for (double x = row % 2 * 26; x < 990; x += 52) drawn(disc({x, row * 52.}, 36), alpha(wall.light, .16), 2)(scene);
    rays(scene, {480, 60}, 0xfff0b0, .3, 480);
}

// The pillars, with a bat on each. While `fly` goes from 0 to 1, the bats fly from there towards the middle.
static void pillars(Layer& scene, const Hue& stone, double fly = 0) {
    Figure hall(scene);
    for (const double x : {54., 906.}) {
        hall.add(matter::lacquered, plate(x - 30, -20, 60, 620),
                 along({x - 30, 0}, {x + 30, 0}, {{0, stone.body}, {.3, mix(stone.body, stone.light, .5)}, {1, stone.deep}}));
        // Cloud scrolls are carved into the stone above and below each pillar's bat.
        const double inwards = x < 480 ? 1 : -1;
        // The light copy is drawn first, 1.5 right and 2 down, and the dark scroll over it. Just a
        // thin light edge stays visible at the lower right, which makes the scroll look cut into
        // the stone.
        for (const double y : {112., 160., 372., 420.}) {
            const Shape scroll = cloudScroll({x, y}, 17);
            hall.mark(moved(scroll, {1.5, 2}), alpha(stone.light, .5));
            hall.mark(scroll, alpha(stone.deep, .42));
        }
        // With `fly` at 0 the left bat sits on its pillar at x 54 with scale .7; at 1 it is at x
        // 90 with scale 1.08. On the right `inwards` is -1, which reverses the shift, the scale
        // and the turn together.
        pasted(hall, {150, 134}, {x + inwards * 36 * fly, 262}, inwards * (.7 + .38 * fly), [&](Figure& bat) { laughingBat(bat, x < 480 ? .12 : .9); }, inwards * (.36 * fly - .16));
        for (const double y : {52., 476.}) hall.add(matter::forged(metal::gold, 4), together({plate(x - 38, y, 76, 13, 4), plate(x - 34, y + 16, 68, 8, 3)}));
    }
    place(scene, hall.canvas, 5);
}

// Everything is painted on a layer of its own, and grade() comes last before put(), so that it
// works on the finished picture and not on what `under` already holds.
void scene(cairo_t* under, bool freeGames) {
    const Hue green{0x98ffd0, 0x14885c, 0x043024}, red{0xffc060, 0xc82018, 0x480410};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    hallWall(scene, freeGames ? red : green);
    pillars(scene, freeGames ? Hue{0xffe890, 0xf08818, 0x883008} : Hue{0xe0fff0, 0x38c088, 0x0c583c});
    motes(scene, freeGames ? 130 : 50, {0, 0}, {960, 500}, {0xffe080, 0xffa040}, 3.4);
    grade(scene, .18, 1.2, .08);
    scene.put(under);
}

// The treasury: four silk cords before a moon gate full of light. The coins that the player picks hang on these cords.
void bonusScene(cairo_t* under) {
    constexpr Point moon{467, 300};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    hallWall(scene, {0xff9860, 0x5c1030, 0x1c0418});
    Figure gate(scene);
    gate.mark(disc(moon, 330), around(moon + Point{0, 60}, 360, {{0, 0xfff0a8}, {.3, 0xffb040}, {.62, 0xe04818}, {1, 0x7c0c20}}));
    // Thirty wedges, pi / 15 or 12 degrees apart, make one full turn. They start 60 units below
    // the moon's centre, so the far edge of the disc is 390 away; a length of 480 passes it, and
    // the clip trims the rest.
    for (int i = 0; i < 30; i++)
        gate.mark(clipped(disc(moon, 330), painted(facet({moon + Point{0, 60}, polar(moon, i * pi / 15, 480), polar(moon, i * pi / 15 + .09, 480)}),
                                                   {0xfff0b0, .16})));
    // The ring spans radius 322 to 352 and so covers the edge of the disc at 330, where the rays
    // are cut off.
    gate.add(matter::forged(metal::gold, 8), art::ring(moon, 352, 322));
    for (const auto& [x, y, size] : {std::tuple{250., 92., .8}, {684., 92., .8}, {322., 290., .6}, {612., 290., .6}, {467., 236., 1.}})
        gate.mark(batShape({x, y}, 34 * size), {0x7c1008, .35});
    place(scene, gate.canvas, 6);
    glowSpot(scene, moon + Point{0, 60}, 330, {0xffc060, .45});
    pillars(scene, {0xe0fff0, 0x38c088, 0x0c583c}, 1);
    Figure cords(scene);
    // The step of 145 gives cords at 250, 395, 540 and 685. The places of the coins depend on
    // these numbers.
    for (double x = 250; x < 700; x += 145) {
        cords.add(matter::silk, wire({{x, -10}, {x, 528}}, 6), 0xd01828);
        for (const double y : {232., 387.}) cords.add(matter::cast(metal::gold), disc({x, y}, 7.5));
        silkTassel(cords, {x, 524}, 60, 0xff2c28, .1);
    }
    place(scene, cords.canvas, 4);
    // The fixed seed gives the same hoard at each drawing. One more or one fewer draw in the loops
    // changes all the pieces after it.
    SeededRandom random(4);
    Figure hoard(scene);
    // Rows are drawn from the top down, so nearer treasure overlaps what is behind it. Each side
    // begins at 490 from the middle, and the inner limit moves in as y grows: three pieces a side
    // at y 440, nine at y 576.
    for (double y = 440; y < 590; y += 17)
        for (const double side : {-1., 1.})
            for (double out = 490; out > 420 - (y - 440) * 1.15; out -= 27) {
                const Point at{480 + side * out + random.between(-6, 6), y + random.between(-5, 5)};
                // The coin's x also serves as its turn, so neighbouring coins lie at different
                // angles without another random draw.
                random.between(0, 1) < .25 ? ingot(hoard, at, 27, metal::gold) : holedCoin(hoard, at, 16, metal::gold, at.x);
            }
    place(scene, hoard.canvas, 3);
    motes(scene, 110, {0, 0}, {960, 560}, {0xffe080, 0xffa040}, 3.4);
    grade(scene, .18, 1.14, .1);
    scene.put(under);
}

}  // namespace art::slot_calomir
