// The background of the reels: a street of steaming kitchens at dusk. In free games, fireworks rise above the roofs.
#include "media/paint/Text.h"
#include "media/parts/Cheering.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

static void tiledRoof(Figure& figure, Point eaves, double half, Colour glaze) {
    // The roof is designed for a half width of 100 round {0, 0} and scaled to fit. Its horns reach
    // 112, so for a half width of 120 they end 134.4 from the middle, well beyond the walls.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half / 100, half / 100), eaves); };
    figure.add(matter::lacquer(3), laid(blob("-112,-20 | -84,-16 -58,-46 | 58,-46 | 84,-16 112,-20 | 92,2 | -92,2 |")), glaze, [&](cairo_t* c) {
        // The seams narrow to .8 at the bend and .58 at the ridge, the proportions of the outline.
        // The step of 12.5 is exact in binary, so the last seam at 100 is not lost to rounding.
        for (double x = -100; x <= 100; x += 12.5) drawn(laid(curve({{x * .58, -46}, {x * .8, -16}, {x, 4}})), glaze * .45, half * .03)(c);
    });
    figure.add(matter::cast(metal::gold), laid(together({wire("-112,-20 -92,2 | 92,2 | 112,-20", 3), wire("-64,-52 -56,-46 | 56,-46 | 64,-52", 4)})));
}

static void house(Figure& figure, Point eaves, double half, Colour wall, Colour glaze) {
    figure.add(matter::paper, plate(eaves.x - half * .8, eaves.y, half * 1.6, 200), wall,
               weathered({eaves.x - half * .8, eaves.y, half * 1.6, 200}, half * .09, int(eaves.x)));
    // Windows are .4 wide with gaps of .06, from -.66 to .66, and so lie evenly about the middle
    // of the house.
    for (const double x : {-.66, -.2, .26}) {
        const Area window{eaves.x + x * half, eaves.y + half * .16, half * .4, half * .7};
        figure.mark(painted(plate(window), down(window.y, window.y + window.h, {0xffe8a0, 0xff9838}), [&](cairo_t* c) {
            // The bars run across the whole scene and the window cuts them off. One loop serves
            // both directions: it counts over the height, and the uprights that fall beyond the
            // narrower width don't show.
            for (double offset = 0; offset < window.h; offset += half * .13)
                drawn(together({curve({{window.x + offset, 0}, {window.x + offset, 570}}), curve({{0, window.y + offset}, {960, window.y + offset}})}), wall * .6, 1.6)(c);
        }));
    }
    tiledRoof(figure, eaves, half, glaze);
}

// The head of the lion costume, which lies in the street.
static void restingLion(Figure& street, Point middle) {
    pasted(street, {150, 134}, middle, .42, [](Figure& head) { lionHead(head, .25); });
}

static void hangingBanner(Figure& figure, Point top, const std::vector<std::string>& signs) {
    figure.add(matter::silk, moved(facet("-19,0 19,0 19,176 0,162 -19,176"), top), 0xe01424);
    figure.add(matter::cast(metal::gold), wire({top - Point{24, 0}, top + Point{24, 0}}, 5));
    // Characters stand 37 apart, starting at 26. Four fit, the last at 137, before the notch at
    // 162.
    for (double y = 26; const std::string& sign : signs) {
        figure.mark(lettering(sign, {"Noto Serif CJK SC Bold", 28}, top + Point{0, y}), 0xffd860);
        y += 37;
    }
}

static void firework(Layer& scene, Point middle, double radius, Colour colour) {
    glowSpot(scene, middle, radius * 1.5, alpha(colour, .5));
    for (int i = 0; i < 44; i++) {
        const double angle = i * pi / 22, reach = radius * (i % 2 ? .66 : 1);
        // Every other ray is a third shorter, and each tip sinks by .12 of its reach, as if the
        // sparks were falling. The bend at .6 does not sink, so the rays curve.
        const Point tip = polar(middle, angle, reach) + Point{0, reach * .12};
        added(painted(strand({middle, polar(middle, angle, reach * .6), tip}, .2, 3.4), around(middle, radius, {{0, alpha(colour, 0)}, {1, colour}})))(scene);
        painted(disc(tip, 1.9), mix(colour, white, .7))(scene);
    }
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, freeGames ? Tones{0x0c0830, 0x2c1460, 0x701c58} : Tones{0x7a1c48, 0xff7838, 0xffc868}, {{480, 110}, freeGames ? 0xc048c0u : 0xffd888u, .7},
        {.colour = freeGames ? 0x241048u : 0xffb090u, .amount = .35, .lowest = 220});
    if (freeGames) {
        const Colour colours[] = {0xffd040, 0x48e8ff, 0xff58b0, 0x78ff78};
        // The number goes up only after the firework has used it. Radii repeat after three (52,
        // 64, 76) and colours after four, so no two of the eight are alike.
        for (int i = 0; const Point at : Line("46,60 300,40 660,36 916,64 170,10 800,6 30,170 934,176"))
            firework(scene, at, 52 + i % 3 * 12, colours[i % 4]), i++;
    }
    // These are separate canvases over the scene: nothing drawn in them shows until they are put
    // down. Light painted straight onto the scene therefore lies below whatever is placed later.
    Figure far(scene), near(scene), lights(scene);
    for (double x = 180; x < 800; x += 150) house(far, {x, freeGames ? 130. : 84.}, 84, 0x5c1820, 0x284850);
    tint(far.canvas, filled({freeGames ? 0x2c1460u : 0xd85838u, .4}));
    far.canvas.put(scene);
    painted(plate(0, 330, sceneWidth, 240), down(330, 570, freeGames ? Tones{0x58285c, 0x180c30} : Tones{0xc06040, 0x501c28}))(scene);
    // Only what is already in the scene can be mirrored: the sky, the fireworks and the far
    // houses. The near houses and the lanterns come later.
    reflect(scene, 330, .4, 4);  // the street is wet after the rain
    clipped(plate(0, 330, sceneWidth, 240), cobbles({.horizon = 322, .bottom = 570, .light = freeGames ? 0xc070b0u : 0xffc078u, .shade = 0x180818}))(scene);
    for (const double x : {30., 930.}) {
        if (!freeGames && x < 480) {  // the noodle kitchen on the left, whose stove lights the street
            house(near, {x, 96}, 120, 0x8c1818, 0x187060);
            hangingBanner(near, {x - 7, 112}, {"恭", "喜"});
            // The house is put down early so that the glow can fall on it while the counter stays
            // in front of the light. The canvas must then be emptied, or the house would be placed
            // again at the end and cover the glow.
            place(scene, near.canvas, 3);
            near.canvas = near.canvas.blank();
            glowSpot(scene, {30, 330}, 150, {0xff9030, .85});
            lantern(near, {28, 336}, 22);
            near.add(matter::wood, plate(x - 110, 410, 220, 16, 4), 0xd08040);
            near.add(matter::lacquer(3), plate(x - 110, 424, 220, 160, 4), down(424, 560, {0xe83020, 0x881018}), drawn(curve("-10,444 150,444"), 0xffd050, 5));
            for (const Point bowl : Line("22,410 60,410"))
                near.add(matter::porcelain, moved(blob("-17,-16 | 17,-16 | 10,0 -10,0"), bowl), white,
                         drawn(moved(curve("-15,-11 15,-11"), bowl), 0x1c50c8, 3));
            near.mark(lettering("面", {"Noto Serif CJK SC Bold", 38}, {28, 471}), 0xffd860);
            continue;
        }
        if (!freeGames) {
            house(near, {x, 96}, 120, 0x8c1818, 0x187060);
            hangingBanner(near, {x + 7, 112}, {"新", "年"});
            place(scene, near.canvas, 3);
            near.canvas = near.canvas.blank();
            glowSpot(scene, {930, 340}, 130, {0xff9030, .7});
            lantern(near, {932, 336}, 22);
            near.add(matter::lacquer(3), plate(x - 60, 424, 120, 160, 4), down(424, 560, {0xe83020, 0x881018}), drawn(curve("890,444 980,444"), 0xffd050, 5));
            restingLion(near, {932, 402});
            continue;
        }
        // In free games the near houses stand much lower, with eaves at 268 instead of 96, which
        // leaves the sky open for the fireworks. There is no stove light here, so house and
        // counter can stay on one canvas.
        house(near, {x, 268}, 130, 0x8c1818, 0x187060);
        near.add(matter::wood, plate(x - 110, 452, 220, 120, 4), 0x6a2c14);
    }
    if (freeGames) {
        // The night tint goes over the houses before the lion heads are added, so the heads keep
        // their full colours.
        tint(near.canvas, filled({0x1c0c48, .2}));
        for (const double x : {28., 932.}) restingLion(near, {x, 428});
    }
    place(scene, near.canvas, 3);
    for (const Point at : Line("34,34 304,34 656,34 926,34 22,312 938,312")) {
        // Keeps the four lanterns at the top in the ordinary game and the two at y 312 in free
        // games. For y 34 the bracket is true, so free games skip it.
        if (freeGames == (at.y < 100)) continue;
        glowSpot(scene, at, 70, {0xff7030, .6});
        lights.mark(drawn(curve({at, at - Point{0, 44}}), 0x301008, 1.6));
        lantern(lights, at, 20);
    }
    place(scene, lights.canvas, 2);
    motes(scene, 60, {0, 0}, {960, 500}, {0xffd060, 0xff9040}, 3);
    // The grading comes after everything else, so that it binds all layers together before the
    // picture is put down.
    grade(scene, .18, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_orvissant
