// The backgrounds: a wet meadow, the place where the rainbow ends in free games, and hills with stones for the pots in
// the bonus.
#include "media/parts/Cheering.h"
#include "media/parts/Ground.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/SlotLook.h"
#include "media/slots/games/slot_lantrevis/LuckyThings.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"

namespace art::slot_lantrevis {

// Holds what differs between the usual background and the one for free games. `scene` chooses one,
// and the hills and grass take their colours from it, so both pictures share the same drawing
// code.
struct Weather {
    Tones sky;
    SunOrMoon sun;
    Colour cloud, haze, meadow;
    double horizon;
    Point rainbow;  // centre of the rainbow
    double bright;  // how strongly the rainbow shines
};

static const Weather afterRain{{0x2480e0, 0x80d0ff, 0xf0fff0, 0xf0fff0}, {{180, 110}, 0xfff4c0}, 0xffffff, 0x9cccc8, 0x4cc038, 300, {480, 560}, .5};
// With the radius of 500 used in `hills`, this bow comes down at x 876 to 950, close to the solid
// end of the rainbow that `scene` paints into the pot.
static const Weather rainbowsEnd{{0x4c2c8c, 0xe0789c, 0xffd878, 0xffd878}, {{880, 400}, 0xffd860}, 0xffc8a0, 0xd89888, 0x8cb428, 300, {450, 520}, .9};

// Two to four trees of different height, with their shade on the slope.
static void grove(Layer& scene, SeededRandom& random, const Ridge& hill, double x, double size, Point lamp) {
    // Both leaf colours start from the hill's crest, which already holds its share of haze, so
    // distant trees fade with their hill.
    const Colour dark = mix(hill.crest, 0x0c3c28, .62), light = mix(hill.crest, 0xe0f080, .5);
    // The longest steps of 1.6 give trees at -1.4 and .2, the shortest of .8 give -1.4, -.6, .2
    // and 1, hence two to four.
    for (double place = -1.4; place < 1.5; place += random.between(.8, 1.6)) {
        const double own = size * random.between(.65, 1.15);
        // The foot is set a little below the crest line, so the tree stands on the slope facing
        // the viewer and not on its edge.
        const Point foot{x + place * size, heightOf(hill, x + place * size) + own * .3}, crown = foot - Point{0, own * 1.5};
        contactShade(foot + Point{own * .5, own * .1}, own * 1.5, own * .3, alpha(dark, .75))(scene);
        painted(strand({foot, crown}, own * .26, own * .14), dark * .7)(scene);
        foliage(scene, random, crown, own * random.between(.8, 1), own, 190, own * .13, dark, light, lamp);
    }
}

static void hills(Layer& scene, const Weather& weather) {
    sky(scene, weather.sky, weather.sun, {.colour = weather.cloud, .amount = .55, .stretch = 3.4, .lowest = weather.horizon});
    // The bow gets a layer of its own so that it can be blurred and faded without touching the
    // sky. The hills come later and cover its feet.
    Layer bow = scene.blank();
    rainbow(weather.rainbow, 500, 74)(bow);
    blur(bow, 4);
    bow.put(scene, weather.bright);
    // One generator serves all the groves in turn, so an extra call anywhere shifts every tree
    // that follows.
    SeededRandom random(4);
    for (int i = 0; i < 5; i++) {
        // Runs from 1 for the farthest hill to 0 for the nearest, which makes the share of haze
        // .8, .6, .4, .2 and 0.
        const double far = 1 - i / 4.;
        const Colour crest = mix(weather.meadow * 1.15, weather.haze, far * .8);
        // The square term widens the steps towards the viewer. With the horizon at 300 the hills
        // lie at 300, 323, 364, 423 and 500, which gives depth.
        const Ridge hill{.y = weather.horizon + i * i * 9. + i * 14, .height = 52. - i * 5, .width = 210. + i * 30, .crest = crest,
                         .foot = crest * .62, .fade = 120, .roughness = .04, .seed = 3 + i * 5};
        ridge(scene, hill);
        // Only the three middle hills carry trees, seven groves each, with sizes 12, 17 and 22
        // from far to near.
        for (int k = 0; i > 0 && i < 4 && k < 7; k++) {
            grove(scene, random, hill, random.between(0, 960), 7 + i * 5, weather.sun.at);
        }
        // Traces the land under the crest as a closed outline. The points are marked as corners so
        // that `blob` does not round them and the edge follows the ridge.
        Line land{{0, sceneHeight, corner}};
        for (double x = 0; x <= sceneWidth; x += 8) land.push_back({x, heightOf(hill, x), corner});
        land.push_back({sceneWidth, sceneHeight, corner});
        // The turf is clipped to this hill's land, or it would run over the hills behind. The two
        // farthest hills get mist at their foot instead.
        if (i > 1)
            clipped(blob(land), turf({.horizon = weather.horizon + 8, .bottom = sceneHeight, .light = weather.meadow * 1.6,
                                      .shade = weather.meadow * .4, .seed = i}))(scene);
        if (i < 2) mist(scene, hill.y, hill.y + 70, weather.haze, .5, 30 + i);
    }
}

static void standingStone(Figure& figure, Point foot, double height) {
    // The stone is one unit high with its foot at the origin, so the outline, the spiral and its
    // centre all grow with `height`.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, height, height), foot); };
    Line spiral;
    // The angle reaches 14.5, a little over two turns, and the radius grows with it to about .11
    // of the height.
    for (double a = 0; a < 15; a += .5) spiral.push_back(polar({0, -.62}, a, a * .0075));
    figure.add(matter::stone, placed(facet("-.24,0 -.2,-.3 -.21,-.52 -.13,-.74 -.11,-.94 -.02,-1 .08,-.86 .15,-.7 .14,-.48 .21,-.26 .26,0")),
               down(foot.y - height, foot.y, {0xb8b8a0, 0x7c8470, 0x2c5c2c}),
               all({spots(90, foot - Point{60, height}, foot + Point{60, 0}, 2, 9, {0x58a030, .4}), drawn(placed(curve(spiral)), 0xffe070, 3)}));
}

// Clovers on both sides, at least `nearest` from the picture's middle.
static void clovers(Layer& scene, double nearest) {
    Figure figure(scene);
    SeededRandom random(8);
    for (int i = 0; i < 44; i++) {
        // The upper limit 640 - out * .3 falls from 541 at a distance of 330 to 493 at 490, so
        // clovers may climb higher towards the sides and the middle stays free.
        const double out = random.between(nearest, 490);
        // Even numbers go left and odd ones right, 22 on each side. Using i as the angle turns
        // each clover differently.
        clover(figure, {480 + (i % 2 ? out : -out), random.between(640 - out * .3, 580)}, random.between(12, 22), 3, i);
    }
    place(scene, figure.canvas, 3);
}

static void nearGrass(Layer& scene, const Weather& weather) {
    grass(scene, {.blades = 1500, .y = 584, .rise = 60, .shortest = 18, .longest = 52, .tip = weather.meadow * 1.3, .foot = 0x084018});
    clovers(scene, 330);
    motes(scene, 80, {0, 300}, {960, 570}, {0xffffff, 0xfff0a0}, 3);
}

void scene(cairo_t* under, bool freeGames) {
    const Weather& weather = freeGames ? rainbowsEnd : afterRain;
    // Everything is painted on this layer first and reaches `under` in one step at the end, so the
    // grading works on the background as a whole.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    hills(scene, weather);
    rays(scene, weather.sun.at, weather.sun.halo, .25, 420);
    Figure figure(scene);
    // The tip of the stone lies at about {30, 350}. The hat's brim at {30, 357} is set by hand to
    // cover it, so the two must move together.
    standingStone(figure, {34, 540}, 190);
    greenHat(figure, {30, 357}, 27, -.12);  // a hat on top of the stone
    // The end of the rainbow.
    figure.mark(painted(facet("884,-10 966,-10 966,404 896,404"),
                        along({884, 0}, {962, 0}, {0x9a48f0, 0x3c6cff, 0x28d0f0, 0x48e048, 0xfff038, 0xff9a20, 0xff3838})));
    // The gold covers the lower end of the rainbow, which stops at y 404, the height of the pot's
    // mouth. The pot then covers the lower coins.
    goldHeap(figure, {930, 402}, 44, 1.3);
    pot(figure, {930, 404}, 40, metal::gold);
    figure.lamp({930, 392}, 70, {0xffe060, .7});
    place(scene, figure.canvas, 3);
    if (freeGames) motes(scene, 120, {0, 60}, {960, 480}, {0xffd63c, 0xffffff}, 5, 3);
    // The grass comes after the stone and the pot, so that its blades can grow in front of them.
    nearGrass(scene, weather);
    grade(scene, .22, 1.08, .08);
    // The fiddler is added after the grading, which therefore leaves his colours as they are in
    // the win picture.
    placed(cheering(fiddlerCheers, 0x1c1404), {-24, 313}, .55)(scene);
    scene.put(under);
}

// ---------------------------------------------------------------- where the pots stand

static void sheep(Figure& land, Point at, double size, double facing) {
    // `facing` is 1 or -1 and multiplies only the width, so -1 mirrors the sheep to look left.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, facing * size, size), at); };
    // The legs come before the wool, which covers their upper ends.
    for (const double x : {-7., 6.}) land.add(matter::hide, placed(plate(x, -4, 3.4, 10)), 0x302830);
    land.add(matter::fur, placed(together({disc({-9, -9}, 7), disc({0, -12}, 9), disc({9, -9}, 7), disc({0, -6}, 9)})), 0xfffcf4);
    land.add(matter::hide, placed(oval({13, -13}, 5.4, 7, .4)), 0x302830);
}

static void cottage(Figure& land, Point foot, double size) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    // The chimney is added first so that the thatch hides its foot.
    land.add(matter::stone, placed(plate(18, -62, 9, 24)), 0xc89878);
    land.add(matter::paper, placed(plate(-34, -30, 68, 30)), 0xfffaf0, painted(placed(together({plate(-24, -22, 12, 11), plate(14, -22, 12, 11)})), 0xffc850));
    land.add(matter::lacquer(2), placed(blob("-7,0 | -7,-20 0,-24 7,-20 | 7,0 |")), 0xd83838);
    land.add(matter::fur, placed(blob("-42,-27 | -30,-54 0,-58 30,-54 | 42,-27 | 0,-30")), 0xe8b858,
             drawn(placed(rungs("0,-58 0,-28", 90, 90, 4, .1)), {0x8c5818, .5}, 1.4 * size));
}

// Round hills with walls of stone between the meadows.
static void paintedHills(Layer& scene) {
    sky(scene, {0x2880e0, 0x88d0ff, 0xe8fbff, 0xe8fbff}, {{760, 40}, 0xfff4c0, .7}, {.colour = white, .amount = .3, .stretch = 3, .lowest = 190});
    Figure land(scene);
    const Point centre{480, 470};
    constexpr double radius = 440, width = 92;
    // The rainbow comes down behind the pots, thick and glossy.
    land.add(matter::lacquered, rainbow(centre, radius, width));
    // The gloss lies about 26 inside the outer edge and runs only over the left half, from just
    // above the foot to the top.
    land.mark(drawn(arc(centre, radius - width * .28, pi * 1.12, pi * 1.5), {0xffffff, .55}, 7));
    // The slopes are listed from back to front. Their crests begin at x -20 and end at 980, beyond
    // the picture, so the sides of the outlines do not show.
    const struct { Line crest; Colour light, shade; } slopes[] = {
        {"-20,260 90,196 230,230 330,250 | 330,250 480,204 640,240 | 640,240 780,190 980,252", 0x98e0a0, 0x3c9c78},
            {"-20,300 150,250 360,296 | 360,296 560,250 760,300 | 760,300 880,262 980,290", 0xa0e858, 0x30983c},
        {"-20,380 240,322 520,372 | 520,372 760,326 980,390", 0xb4f058, 0x2c9838}, {"-20,470 300,424 660,430 980,480", 0xc0f460, 0x249034}};
    int number = 0;
    for (const auto& [crest, light, shade] : slopes) {
        Line body = crest;
        // The ends of the crest become corners before the two lower points are added. Without this
        // the closed outline would be rounded where it turns down.
        body.front().corner = body.back().corner = true;
        body.insert(body.end(), {{980, 600, corner}, {-20, 600, corner}});
        land.add(matter::hide, blob(body), down(crest.front().y - 70, crest.front().y + 170, {{0, light}, {1, shade}}));
        land.mark(drawn(curve(crest), {0xf4ffb0, .7}, 4));
        // The foot of the smoke is worked out from the cottage: the chimney's middle is 22.5 * .8
        // = 18 right of 748, and its top is near y 164. Moving the cottage means moving the smoke.
        if (number == 0) cottage(land, {748, 214}, .8), plume(land.canvas,
                {.foot = {766, 166}, .height = 90, .width = 40, .drift = 30, .lit = white, .shaded = 0xc0d0e8, .strength = .7});
        if (number == 1)
            for (const auto& [x, y, facing] : {std::tuple{110., 292., 1.}, {168., 300., -1.}, {600., 290., 1.}, {838., 306., -1.}}) sheep(land, {x, y}, .8, facing);
        // Walls belong to the second and third slopes and are laid before the next slope is drawn,
        // which can hide their lower ends. The spacing of 9 is less than a stone's width of 14, so
        // the stones overlap.
        if (number == 1 || number == 2)
            for (const Point stone : placesAlong(number == 1 ? Line("250,290 300,330 330,352") : Line("700,352 660,392 650,424"), 9))
                land.add(matter::stone, oval(stone, 7, 5), int(stone.x) % 2 ? 0xd8d4cc : 0xa8a49c);
        number++;
    }
        // The land must be on the scene before the turf, which is painted over its lower part.
        land.canvas.put(scene);
    clipped(plate(0, 300, sceneWidth, 270), turf({.horizon = 236, .bottom = sceneHeight, .light = 0xf0ff98, .shade = 0x0c5c30}))(scene);
    SeededRandom random(6);
    for (const double side : {-1., 1.})  // hedges frame the meadow
        for (int i = 0; i < 7; i++)
            foliage(scene, random, {480 + side * (500 - i * 9 % 40), 250. + i * 52}, 54, 38, 260, 8, 0x0c4c28, 0x90e048, {480, 60});
    glowSpot(scene, {480, 250}, 420, {0xfff0a0, .35});
}

// Each pot stands on a stone in a colour of its own.
static void plinths(Layer& scene) {
    Figure stones(scene);
    // The first entry fixes the tuple type for the others, so its colour carries the u that makes
    // it unsigned. The two rear stones are smaller than the three in front, which gives depth.
    for (const auto& [x, y, half, colour] : {std::tuple{328., 324., 66., 0xff9a20u}, {624., 324., 66., 0x2aa8ffu}, {180., 538., 88., 0xff3a4au},
                                             {480., 548., 88., 0x3cd45au}, {780., 538., 88., 0x9a5af4u}}) {
        stones.smudge(oval({x, y + 14}, half * 1.2, half * .3), {0x083818, .5}, 6);
        // Two ovals 12 apart, joined by a plate of the same height, form a low round block. The
        // gradient across it, light on the left and dark on the right, makes the side look curved.
        stones.add(matter::stone, together({oval({x, y + 12}, half, half * .24), plate(x - half, y, half * 2, 12), oval({x, y}, half, half * .24)}),
                   along({x - half, 0}, {x + half, 0}, {{0, mix(colour, white, .5)}, {.5, colour}, {1, colour * .5}}));
        stones.mark(oval({x, y}, half * .88, half * .19), mix(colour, white, .45));
        stones.lamp({x, y}, half * 1.1, alpha(colour, .5));
    }
    stones.canvas.put(scene);
}

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    paintedHills(scene);
    plinths(scene);
    // Clovers come after the stones and may overlap the outer ones; the distance of 300 keeps them
    // off the middle.
    clovers(scene, 300);
    grade(scene, .14, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_lantrevis
