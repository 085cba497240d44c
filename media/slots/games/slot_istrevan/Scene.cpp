// The backgrounds: columns on the bank of a river and, for the bonus, a treasury under the stars.
#include "media/parts/Flames.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_istrevan/Symbols.h"

namespace art::slot_istrevan {

// The night over the court: the Milky Way, and the kings' pyramids in its light.
static void desertNight(Layer& scene) {
    sky(scene, {{0, 0x040828}, {.2, 0x102068}, {.3, 0x4858a8}, {1, 0x4858a8}}, {{760, 60}, 0x90a8ff, .3}, {.colour = 0x7080c8});
    Layer milkyWay = scene.blank();
    // The band follows a sloping line, from y 144 at the left edge to 48 at the right, and fades
    // to about a third at 30 units from it. Noise below .2 gives no light at all, which tears dark
    // gaps into it.
    perPixel(milkyWay, [](double x, double y) {
        const double off = y - 96 + .1 * (x - 480), band = std::exp(-off * off / 900), dust = fractalNoise(x / 60, y / 24, 4, 5);
        return alpha(mix(0xa8b8ff, 0xffe0f0, dust), std::clamp(band * (dust * 1.5 - .3), 0., .8));
    });
    milkyWay.put(scene);
    stars(scene, 420, 180, 11);
    // The feet of the pyramids at y 190 are later covered by the wall, which begins at 160.
    for (const auto& [x, top, half] : {std::tuple{300., 96., 120.}, {660., 76., 150.}, {806., 116., 80.}}) {
        painted(facet({{x - half, 190}, {x, top}, {x + half, 190}}), down(top, 190, {0x9090c8, 0x4c5098}))(scene);
        painted(facet({{x, top}, {x + half, 190}, {x + half * .3, 190}}), {0x141848, .75})(scene);
    }
}

// Figures of the court, cut into the wall, with light on the lower edges of the cuts.
static void reliefs(Figure& wall) {
    for (const double x : {148., 812.}) {
            const auto placed = [&](const Shape& shape) { return moved(shape, {x, 270}); };
            const Shape figure = placed(together({disc({0, -52}, 8), blob("-9,-42 9,-42 13,-10 8,22 -8,22 -13,-10"), wire("-9,-36 -24,-24 -20,-46", 4),
                                                  wire("9,-36 24,-20 24,4", 4), wire("-5,20 -8,58", 6),
                                                  wire("5,20 10,58", 6), wire("26,-46 26,58", 2.6), facet("-9,-58 0,-74 9,-58")}));
            // The light copy lies 1.6 to the right and 2 down and is marked first. The dark figure
            // then covers all of it but a thin edge.
            wall.mark(moved(figure, {1.6, 2}), {0xffe0a0, .7});
            wall.mark(figure, down(200, 330, {0xc88048, 0x9c5828}));
    }
}

static void fireBowl(Figure& court, Point foot) {
    court.add(matter::cast(metal::gold), together({wire({foot, foot - Point{0, 52}}, 7), oval(foot, 17, 5)}));
    // The fire is added between the stand and the bowl, so that the front of the bowl hides its
    // root. The last argument differs with the place: .122 and .838 for the two bowls of the
    // treasury.
    bonfire(court, foot - Point{0, 58}, 38, 62, foot.x * .001);
    court.add(matter::cast(metal::gold), blob({{foot.x - 25, foot.y - 66, corner}, {foot.x + 25, foot.y - 66, corner}, {foot.x + 13, foot.y - 46},
                                               {foot.x - 13, foot.y - 46}}));
}

// A guardian of black stone and gold, with eyes that glow.
static void guardian(Layer& scene, Point middle, double zoom) {
    // Puts the point {75, 67} of the symbol on middle. Inside this function corner is a point, not
    // the marker that the outlines elsewhere in the file use.
    const Point corner = middle - Point{75, 67} * zoom;
    placed([](cairo_t* c) {
        Layer cat = drawnSymbol(c, catStatue);
        cat.put(c);
    }, corner, zoom)(scene);
    for (const double side : {-1., 1.}) glowSpot(scene, corner + Point{70 + side * 11.5, 36} * zoom, 20 * zoom, {0xd0ff60, .9});
}

// The treasury. Three jars stand in the lit niches of its painted wall, four on its polished floor.
void bonusScene(cairo_t* under) {
    // Everything is gathered on this layer from back to front and reaches the caller's surface in
    // one step at the end.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    desertNight(scene);
    Figure room(scene);
    room.add(matter::stone, plate(-10, 176, 980, 200), down(176, 370, {0xd89048, 0x8c4c28}), ashlar({-10, 176, 980, 200}, 46, 4));
    room.add(matter::lacquer(3), plate(-10, 160, 980, 20), 0x148890, [](cairo_t* c) {
        for (int i = 0; i < 50; i++) painted(facet({{i * 20. - 6, 178}, {i * 20. + 4, 162}, {i * 20. + 14, 178}}), i % 2 ? 0xffd060 : 0xf05838)(c);
    });
    for (const double x : {250., 480., 710.}) {
        const Shape niche = blob({{x - 72, 356, corner}, {x - 72, 250, corner}, {x - 44, 204}, {x, 190}, {x + 44, 204}, {x + 72, 250, corner},
                                  {x + 72, 356, corner}});
        // The gold line is 14 wide and centred on the edge. The glow marked next covers its inner
        // half, so 7 remain as a frame.
        room.add(matter::forged(metal::gold, 5), drawn(niche, white, 14));
        room.mark(niche, around({x, 300}, 130, {{0, 0xfff0a8}, {.35, 0xffb040}, {.75, 0xa84418}, {1, 0x501c18}}));
        // Twelve rays, pi / 6 apart, make a full turn. They are 150 long and would leave the
        // niche, so they are clipped to it.
        for (int ray = 0; ray < 12; ray++)
            room.mark(clipped(niche, painted(facet({{x, 300}, polar({x, 300}, ray * pi / 6, 150), polar({x, 300}, ray * pi / 6 + .2, 150)}),
                {0xfff4c0, .2})));
    }
    reliefs(room);
    // The wall must be put down before the guardians, which are painted straight onto the scene.
    room.canvas.put(scene);
    for (const double x : {365., 595.}) guardian(scene, {x, 298}, .86);

    Figure near(scene);
    near.add(matter::stone, plate(-10, 352, 980, 42), down(352, 394, {0xffdc98, 0xb87838, 0x6c3c1c}),
             [](cairo_t* c) { for (int i = 0; i < 33; i++) drawn(curve({{i * 30. + 4, 384}, {i * 30. + 11, 368}, {i * 30. + 18, 384}}), {0x7c4018, .7},
                                                                 2)(c); });
    near.mark(painted(plate(0, 394, 960, 180), down(394, 570, {0x2c1430, 0x6c3428, 0xb86c38}), [](cairo_t* c) {
        // At the bottom the joints lie twice as far from the middle as at the top, for example 544
        // and 608 for a spread of 1. Extended upwards they therefore all meet at {480, 208}.
        for (const double spread : {1., 2.2, 3.6, 5.4, 8.})  // the floor's joints run towards the niches
            for (const double side : {-1., 1.}) drawn(curve({{480 + side * spread * 64, 394}, {480 + side * spread * 128, 580}}), {0x180828, .4}, 2)(c);
        for (const double y : {420., 466.}) drawn(curve({{0, y}, {960, y}}), {0x180828, .4}, 2)(c);
    }));
    for (double x : {62., 898.}) pillar(near, {x, 400}, 310, 70);
    for (double x : {122., 838.}) fireBowl(near, {x, 402});
    near.canvas.put(scene);
    // Mirrors what has been painted so far, so it has to follow the wall and the pillars. The
    // shadows, gold and lights below come later and are not reflected.
    reflect(scene, 396, .4, 0);  // the polished floor reflects the wall
    for (const double x : {133., 363., 593., 823.}) {
        // The warm light is added first and the dark shade laid over it, in the four places where
        // jars stand on the floor.
        added(contactShade({x, 528}, 130, 34, {0xffb050, .55}))(scene);
        contactShade({x, 526}, 66, 14, {0x140410, .8})(scene);
    }
    for (const double x : {250., 480., 710.}) contactShade({x, 355}, 54, 8, {0x3c1408, .7})(scene);

    // Pieces of gold on the floor.
    Figure gold(scene);
    SeededRandom random{9};
    for (int i = 0; i < 46; i++) {
        // Pieces alternate between right and left and keep at least 250 from the middle. One that
        // is 250 out lies between y 526.2 and 552.2, and one that is 480 out between 540 and 566.
        // The fixed seed repeats the layout, and one more draw in here would shift all later
        // pieces.
        const double side = i % 2 ? 1 : -1, out = random.between(250, 480), y = 566 - (480 - out) * .06 - random.between(0, 26);
        gold.add(matter::forged(metal::gold, 1.6), oval({480 + side * out, y}, 13, 6.5, random.between(-.3, .3)));
    }
    place(scene, gold.canvas, 2);
    for (double x : {122., 838.}) glowSpot(scene, {x, 310}, 230, {0xff9830, .45});
    motes(scene, 60, {0, 120}, {960, 520}, {0xffd070}, 2.6);
    grade(scene, .2, 1.08, .08);
    scene.put(under);
}

// Free games play before the same scene.
void scene(cairo_t* under, bool) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const SunOrMoon sun{{480, 60}, 0xffd880};
    sky(scene, {0x2c88c8, 0xffd8a0, 0xffa860, 0xffa860}, sun, {.colour = 0xfff0d8, .amount = .3, .stretch = 5, .lowest = 220});
    ridge(scene, {.y = 270, .height = 26, .width = 220, .crest = 0xf0b868, .foot = 0xb87038});
    // The sea gets the place and the halo of the same sun as the sky, so moving the sun above
    // keeps the two in step.
    sea(scene, {.horizon = 320, .bottom = sceneHeight, .far = 0x58b8c8, .near = 0x0c4878, .lamp = sun.at, .light = sun.halo});
    Figure bank(scene);
    for (double side : {-1., 1.}) {
        pillar(bank, {480 + side * 452, 470}, 380, 52);
        // The flowers follow the pillar and stand in front of its foot. On the left they are at x
        // 10, 36 and 62, with the middle one 10 lower.
        for (int i = 0; i < 3; i++) lotus(bank, {480 + side * (470 - i * 26), 492. + i % 2 * 10}, 34, i % 2 ? 0x68a8ff : 0xff78b0);
    }
    place(scene, bank.canvas, 4);
    for (const double x : {31., 931.}) guardian(scene, {x, 426}, .62);
    placed([](cairo_t* c) { drawnSymbol(c, wingedScarab).put(c); }, {400, 0}, .8)(scene);
    // The grading comes last because it works on the finished picture.
    grade(scene, .2, 1.08, .08);
    scene.put(under);
}

}  // namespace art::slot_istrevan
