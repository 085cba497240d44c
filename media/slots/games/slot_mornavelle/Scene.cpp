// The backgrounds: a throne room with an observatory, in free games its open doors before an eclipse of the sun, and in
// the bonus a gallery of masks.
#include "media/paint/Noise.h"
#include "media/parts/Architecture.h"
#include "media/parts/Cheering.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_mornavelle/Symbols.h"

namespace art::slot_mornavelle {

// Paints sky and stars for both versions. The plain night ends with the full moon; the eclipse
// goes on with light first and the dark disc after it, so that the disc covers the middle of the
// glow and the corona.
void heavens(Layer& scene, bool eclipsed, Point sun, double radius) {
    sky(scene, eclipsed ? Tones{0x14042c, 0x58146c, 0xd8483c, 0xffb050} : Tones{0x080830, 0x1c1c80, 0x4838b8, 0x8a60d0},
        {sun, eclipsed ? 0xffc060u : 0x8ab0ffu, .7},
        {.colour = eclipsed ? 0xff9070u : 0x8a80f0u, .amount = .3, .stretch = 4, .lowest = 460});
    stars(scene, 320, 420);
    if (!eclipsed) return fullMoon(scene, sun, radius);
    rays(scene, sun, 0xffd880, .8, 560);
    glowSpot(scene, sun, radius * 2.1, {0xfff0c0, 1});
    Layer corona(scene, Area{sun.x, sun.y, 0, 0}.grown(radius * 3.4));  // streamers of random length
    perPixel(corona, [&](double x, double y) {
        const double out = distance(sun, {x, y}) - radius, angle = angleOf(sun, {x, y});
        // Leaves out what the dark disc will hide, except for a band of 4 under its rim, so no gap
        // can show between disc and corona.
        if (out < -4) return Colour(0, 0, 0, 0);
        // Cosine and sine walk a circle through the noise, so the streamers close without a seam
        // where the angle wraps round. The power keeps most of them short: noise .5 gives a reach
        // of about .44 radius, noise .8 about .96.
        const double reach = radius * (.16 + 1.3 * std::pow(fractalNoise(40 + 9 * std::cos(angle), 40 + 9 * std::sin(angle), 4, 7), 2.2));
        const double fine = .7 + .5 * noise(60 + 50 * std::cos(angle), 60 + 50 * std::sin(angle), 3);
        // Without the max, the band inside the rim would grow brighter than the rim itself; the
        // min keeps the opacity from passing 1.
        return alpha(mix(0xfffff0, 0xffb040, smooth(0, radius, out)), std::min(1., 1.25 * fine * std::exp(-std::max(0., out) / reach)));
    }, true);
    corona.put(scene, 1, CAIRO_OPERATOR_ADD);
    // This ring is 3 wide around radius + 1. The disc painted next covers its inner part and
    // leaves a thin red edge of 2.5.
    drawn(disc(sun, radius + 1), 0xff5878, 3)(scene);
    painted(disc(sun, radius), around(sun - Point{radius * .2, radius * .2}, radius * 1.3, {0x140830, 0x1c0c40, 0x50288c}), [&](cairo_t* c) {
        for (const auto& [x, y, r] : {std::tuple{-.35, -.3, .26}, {.3, -.1, .34}, {-.1, .4, .3}, {.5, .5, .16}, {-.6, .2, .14}})
            painted(disc(sun + Point{x, y} * radius, r * radius), {0x7c58c8, .16})(c);
    })(scene);
    const Point ray = sun + dial(.8, radius);  // the last spot of the sun that the moon leaves free
    glowSpot(scene, ray, radius * .8, {0xfff8d0, 1});
    painted(star(ray, 4, radius * .55, radius * .05, .4), white)(scene);
}

static void marbleFloor(Layer& scene, double top, Colour light) {
    Layer floor(scene, {0, top, sceneWidth, sceneHeight - top});
    perPixel(floor, [&](double x, double y) {
        // Perspective by division: the depth is 6.67 at the top edge and 2.67 at 90 below it, so a
        // tile grows from 39 to 97.5 wide. The 60 keeps the divisor above zero in the first row.
        const double depth = 400 / (y - top + 60), across = (x - 480) * depth / 260;
        // Rounds down with floor before the cast. A bare cast rounds towards zero and would merge
        // the two tiles beside x 480 into one of double width.
        const bool pale = (int(std::floor(across)) + int(std::floor(depth * 1.6))) & 1;
        return mix(Colour(pale ? 0x6a60b8 : 0x140c40) * (.8 + .4 * fractalNoise(x / 40, y / 14, 3)), light, .5 * std::exp(-std::pow((x - 480) / 170, 2)));
    });
    floor.put(scene);
}

static void arcade(Figure& figure, double floor) {
    figure.add(matter::stone, blob("-10,-10 | 970,-10 | 970,130 | 860,120 | 740,44 480,8 220,44 100,120 | -10,130 |"), down(0, 130, {0x141050, 0x34289a}),
               spots(260, {0, 0}, {960, 130}, .8, 2, 0xffd254));
    figure.add(matter::cast(metal::gold), wire("100,120 220,44 480,8 740,44 860,120", 8));
    // The inner pair comes first. The outer columns stand about 8 lower, which makes them look
    // nearer, and are painted over it.
    for (double x : {96., 864., 14., 946.})
        column(figure, {{x, floor + std::abs(x - 480) * .1}, floor, 44, x < 480 ? 0xffe0a0 : 0xd8e8ff, x < 480 ? 0xa83828 : 0x2c48a8, &metal::gold});
}

static void throne(Figure& figure) {
    sunRays(figure, {480, 300}, 120, 14, 0);
    figure.add(matter::forged(metal::gold, 6), blob("410,480 | 410,290 480,226 550,290 550,480 |"));
    figure.add(matter::silk, blob("426,430 | 426,298 480,246 534,298 534,430 |"), 0xb81434);
    figure.add(matter::silk, plate(400, 416, 160, 34, 14), 0xd81c3c);
    // A step starts 34 further left and is 68 wider than the one above, so the stairs stay centred
    // on x 480. They are 18 high but 16 apart and overlap by 2.
    for (int step = 0; step < 3; step++) figure.add(matter::stone, plate(370 - step * 34, 470 + step * 16, 220 + step * 68, 18), 0x9a90d8);
}

static void armillary(Figure& figure, Point centre, double radius) {
    figure.add(matter::cast(metal::gold), strand({centre + Point{0, radius * 2.2}, centre}, radius * .5, 3));
    for (double turn : {0., 1.1, -1.1}) figure.add(matter::cast(metal::gold), drawn(oval(centre, radius, radius * .36, turn + .3), white, 4));
    figure.add(matter::gem, disc(centre, radius * .3), 0x38a8ff);
    figure.add(matter::cast(metal::silver), ring(centre, radius + 5, radius));
}

static void openedDoors(Figure& figure) {
    // The outer edge is 560 high and the inner one 410, which makes the door leaf look swung open
    // towards the viewer.
    figure.addPair(matter::lacquer(6), facet("-10,20 150,90 150,500 -10,580"), along({0, 0}, {150, 0}, {0x2c0c50, 0x8a2468}),
                   drawn(facet("8,52 134,104 134,488 8,548"), 0xffc850, 4));
    for (double x : {18., 942.})
        for (double y : {170., 310., 450.}) sunRays(figure, {x, y}, 19, 8, 0), figure.add(matter::gem, disc({x, y}, 10), 0xff4878);
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    heavens(scene, freeGames, freeGames ? Point{480, 150} : Point{720, 150}, freeGames ? 110 : 46);
    marbleFloor(scene, 450, freeGames ? 0xffb060 : 0x8a80f0);
    Figure figure(scene);
    if (freeGames) {
        openedDoors(figure);
    } else {
        arcade(figure, 480);
        throne(figure);
        for (double x : {230., 730.}) armillary(figure, {x, 400}, 52);
    }
    // The architecture has its own canvas until here. It must be on the scene before the coloured
    // light, the motes and the grading, or they would not reach it.
    place(scene, figure.canvas, 4);
    if (!freeGames)  // warm light on the Sun's half of the court, cool light on the Moon's half
        filled(along({0, 0}, {960, 0}, {{0, {0xff6820, .42}}, {.4, {0xff4080, .1}}, {.6, {0x4060ff, .1}}, {1, {0x30b0ff, .42}}}))(scene);
    motes(scene, 60, {0, 20}, {960, 540}, {0xffd254, 0xb0c8ff}, 3);
    grade(scene, .2, 1.06, .08);
    // These lights and faces come after the tint and the grading and so keep their own colours.
    if (!freeGames) {
        glowSpot(scene, {30, 24}, 80, {0xffc040, .8});
        glowSpot(scene, {930, 24}, 80, {0x90c8ff, .8});
        Figure lords(scene);  // the faces of Sun and Moon, each over the capital of a column
        // Puts the face's centre, 75,67, at 29,25. At .36 its rays of 65 reach 23.4, which just
        // fits between the column and the left edge of the picture.
        zoomed(lords, {75, 67}, {29, 25}, .36, [](Figure& it) { sunFace(it, 0); });
        zoomed(lords, {75, 67}, {931, 25}, .36, [](Figure& it) { moonFace(it, 0); });
        place(scene, lords.canvas, 2);
    }
    scene.put(under);
}

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    // The gold ovals below are drawn around the same point, 480,218, so the two have to move
    // together.
    heavens(scene, true, {480, 218}, 72);
    marbleFloor(scene, 470, 0xffb060);
    Figure figure(scene);
    for (double radius : {190., 300.}) figure.add(matter::cast(metal::gold), drawn(oval({480, 218}, radius * 1.2, radius * .8), white, 3));
    arcade(figure, 500);
    place(scene, figure.canvas, 4);
    motes(scene, 80, {0, 20}, {960, 540}, {0xffd254, 0xb0c8ff}, 3);
    grade(scene, .2, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_mornavelle
