// The background of the reels: a ballroom with a rose window and, in free games, a rose garden by lamplight.
#include "media/parts/Architecture.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_lissoma {

// The glow on the wall, its reflection in the floor, the rose window and the rays all take their
// centre from here, so they move together.
static const Point windowAt{480, 178};
// The floor's perspective is worked out from this height, but the wall is painted 26 further down,
// so the first row of floor is at y 356.
static const double horizon = 330;

// ------------------------------------------------------------------ ballroom

static void wallAndFloor(Layer& scene) {
    perPixel(scene, [](double x, double y) {
        const double fromWindow = std::hypot(x - windowAt.x, y - windowAt.y);
        const double light = std::exp(-fromWindow / 190);
        if (y < horizon + 26) return mix(mix(0x2a0a3c, 0x7a2a90, std::clamp(y / 420, 0., 1.)), 0xff9ad0, light * .62);
        // The floor: polished squares that reflect the window.
        const double depth = 60 / (y - horizon + 6), u = (x - 480) * depth / 44, v = depth * 26;
        // u counts squares sideways from the middle and v counts them in depth. At y 356 depth is
        // 1.875, so x 0 gives a u of about -20.5; the added 100 keeps the counts positive. The
        // parity of their sum makes the chequered pattern.
        const bool dark = (int(std::floor(u + 100)) + int(std::floor(v + 100))) & 1;
        // Far squares melt into each other, because the horizon would flicker otherwise.
        const double near = smooth(0, 60, y - horizon - 26);
        Colour tile = mix(0x8a4a98, dark ? 0x4a1460 : 0xc88ac8, near);
        // The reflection is centred at y 522, from 2 * 330 + 40 - 178. The smaller factor on y
        // stretches it downwards, as a polished floor would.
        const double mirrored = std::hypot((x - windowAt.x) * .9, (y - (2 * horizon + 40 - windowAt.y)) * .62);
        Colour glow = mix(tile, 0xffb8dc, .75 * std::exp(-mirrored / 120));
        // The edges of smooth are given in falling order, so its value drops as y grows and the
        // floor darkens towards the viewer.
        return alpha(glow * (.45 + .55 * smooth(640, 380, y) + .2 * light), 1);
    });
}

static void sideColumns(Figure& figure) {
    // Position, height, width and roses are all divided by away: 3.2 puts a column 162.5 from the
    // middle and about 194 high, 1.3 puts it 400 away and about 477 high. The list must run from
    // far to near, because later columns cover earlier ones.
    for (double away : {3.2, 2.5, 2., 1.3})  // distances at which no column's capital shows between meters and reels
        for (int side : {-1, 1}) {
            const double x = 480 + side * 520 / away, foot = horizon + 150 / away, height = 620 / away;
            // Farther columns stand nearer the window and are brighter: .99 at distance 3.2, .61
            // at 1.3. The cap at 1 matters only for distances above 3.25.
            const double light = .35 + .2 * away;
            column(figure, {{x, foot},
                            height,
                            74 / away,
                            Colour(0xe0a8e0) * std::min(1., light),
                            Colour(0x7a3c98) * std::min(1., light),
                            &metal::roseGold});
            // Roses wind around every shaft.
            Line garland;
            // Each step of 1.57 is about a quarter turn, so even points lie on the column's axis
            // and odd ones at its right and left edges in turn.
            for (int i = 0; i <= 12; i++)
                garland.push_back({x + 33 / away * std::sin(i * 1.57), foot - height * (.08 + .07 * i)});
            sprig(figure, garland, 26 / away, {0x1c4a44, 0x6ac88a});
            // Only the odd points, the outer bends, carry roses: pink on the right at 1, 5 and 9,
            // cream on the left at 3, 7 and 11.
            for (int i = 1; i < 12; i += 2)
                rose(figure, {garland[size_t(i)].x, garland[size_t(i)].y}, 15 / away, i % 4 == 1 ? 0xff5a94 : 0xffe0ec,
                     i);
        }
}

// A couple that waltzes far away. He leads, and her skirt swings out.
void couple(cairo_t* c, Point foot, double height, double lean, Colour gown) {
    cairo_save(c);
    // The order of these three calls matters. Moving first makes the lean pivot on the feet, and
    // scaling last turns the coordinates and line widths below into fractions of the height, with
    // negative y above the floor. A line of .05 is thus 5 wide for a couple 100 high.
    cairo_translate(c, foot.x, foot.y);
    cairo_rotate(c, lean);
    cairo_scale(c, height, height);
    const Colour coat = 0x3a1458, skin = 0xf0b8a8, hair = 0x4a1c24;
    painted(blob(".12,-.8 .2,-.84 .3,-.78 .33,-.5 .31,-.36 .31,0 | .23,0 | .2,-.34 .17,0 | .09,0 | .1,-.4"),
            down(-.84, 0, {{0, mix(coat, white, .25)}, {1, coat}}))(c);
    painted(oval({.2, -.92}, .062, .076), skin)(c);
    painted(blob(".135,-.93 .2,-1.01 .268,-.93 .26,-.88 .25,-.95 .15,-.95"), hair)(c);
    painted(blob("-.1,-.73 -.02,-.76 .06,-.73 .03,-.56 .1,-.42 .24,-.1 .28,0 | -.02,.03 -.38,-.01 | -.24,-.2 -.1,-.44 "
                 "-.07,-.56"),
            down(-.76, 0, {{0, mix(gown, white, .45)}, {.5, gown}, {1, gown * .6}}))(c);
    // A fold starts at .3 of its position on the hem, so the lines fan out from the waist.
    for (double x : {-.22, -.1, .04, .16})
        drawn(curve({{x * .3, -.44}, {x * .8, -.2}, {x, 0}}), alpha(gown * .5, .5), .016)(c);
    painted(oval({-.01, -.84}, .055, .068), skin)(c);
    painted(together({blob("-.07,-.84 -.01,-.92 .05,-.85 .04,-.88 -.03,-.88"), disc({-.045, -.9}, .038)}), hair)(c);
    // The arms come last because they cross both bodies.
    drawn(curve(".27,-.73 .02,-.7 -.06,-.62"), mix(coat, white, .25), .05)(c);
    drawn(curve(".03,-.71 -.2,-.74 -.33,-.82"), skin, .034)(c);
    drawn(curve(".14,-.76 -.1,-.84 -.33,-.83"), mix(coat, white, .3), .042)(c);
    cairo_restore(c);
}

static void couples(cairo_t* c) {
    // Height grows with the foot's y, from 74 at 392 to 108 at 430, so that the couples seem to
    // share one floor. The two distant ones are drawn first.
    couple(c, {560, 392}, 74, -.05, 0xffb84a);
    couple(c, {400, 396}, 80, .05, 0x5a9cff);
    couple(c, {654, 430}, 108, .06, 0xff4a80);
    couple(c, {312, 424}, 100, -.04, 0x3cd8a0);
}

// A curtain that is drawn back, and behind it a mirror that reflects candles.
static Layer curtainSide(Layer& scene) {
    // Only a strip for the left edge is drawn. It is returned as a layer, which scene can put down
    // as it is or flipped.
    Figure figure(scene, {0, 0, 240, sceneHeight});
    figure.light = candleLight();
    figure.light.x = .4;
    figure.light.backX = .95;
    figure.mark(plate(-10, -10, 112, 600), down(0, 570, {0x782058, 0xf08850, 0xffc070, 0x983048}));
    figure.add(matter::cast(metal::gold), blob("20,420 | 20,170 36,134 60,122 84,134 100,170 | 100,420 |"));
    // The mirror repeats the arch of the frame 6 further in on either side, 26 to 94 within 20 to
    // 100, which leaves the gold rim visible.
    figure.mark(blob("26,412 | 26,174 40,142 60,131 80,142 94,174 | 94,412 |"), down(130, 412, {0xffd8b0, 0xffa868, 0xfff0c8}));
    figure.mark(facet("30,260 62,140 74,134 30,330"), {0xffffff, .4});
    // Two rows of three flames, with the middle one of each row raised by 12. They come before the
    // candelabra, so it stands in front of them.
    for (const double y : {212., 236.})
        for (const double x : {30., 46., 62.}) figure.lamp({x, y - (x == 46 ? 12 : 0)}, 15, {0xffe090, .9});
    candelabra(figure, {46, 262}, 74, metal::gold);
    curtain(figure, -34, 26, -10, 590, 0xc01c5c, false);
    figure.add(matter::cast(metal::roseGold), drawn(curve("-4,376 8,380 22,374"), white, 7));
    ruffle(figure, "-10,4 60,22 150,4 200,16 246,2", 34, 0x8a1450);
    // The first entry names std::tuple and so fixes the element type for the whole list. Its
    // numbers therefore need their decimal points and the colour its u.
    for (auto [x, y, r, colour] : {std::tuple{8., 486., 18., 0xff86b4u}, {40., 492., 16., 0xfff0e4u}}) rose(figure, {x, y}, r, colour, x);
    // The canvas is a member of a local object, which return would not move by itself.
    return std::move(figure.canvas);
}

static void ballroom(Layer& scene) {
    cairo_t* c = scene;
    // Has to come first, because it paints the whole area of the scene.
    wallAndFloor(scene);
    Figure house(scene, {0, 0, sceneWidth, sceneHeight});
    house.light = candleLight();
    roseWindow(house, windowAt, 122, {0xff5a9c, 0x9a5af8, 0xffb84a, 0x5a9cff}, metal::roseGold);
    sideColumns(house);
    // The house is put down before the glow and the rays, so that the window's light falls over
    // the columns.
    house.canvas.put(c);
    glowSpot(c, windowAt, 330, {0xff80c8, .22});
    rays(scene, windowAt, 0xffb0dc, .62, 300);
    couples(c);
    // A second figure is needed so that the chandeliers hang in front of the rays and the dancing
    // couples.
    Figure lights(scene, {0, 0, sceneWidth, sceneHeight});
    lights.light = candleLight();
    chandelier(lights, {252, -10}, 130, 150, metal::roseGold);
    chandelier(lights, {708, -10}, 130, 150, metal::roseGold);
    lights.canvas.put(c);
    for (double x : {252., 708.}) glowSpot(c, {x, 96}, 130, {0xffb060, .45});
}

// ------------------------------------------------------------------ garden

static void smallRose(cairo_t* c, Point at, double size, Colour colour) {
    painted(disc(at, size), around({at.x - size * .3, at.y - size * .3}, size * 1.4,
                                   {{0, mix(colour, white, .45)}, {.6, colour}, {1, colour * .45}}))(c);
    // Three open arcs suggest petals, with radii of .8, .54 and .28 of the size. Each is a little
    // longer than a half circle and is turned 2.1 from the one before, so the gaps do not line up.
    for (int ring = 0; ring < 3; ring++) {
        const double r = size * (.8 - ring * .26), turn = ring * 2.1;
        drawn(Shape{[=](cairo_t* k) {
                  // Without a new sub-path, cairo_arc would draw a straight line from any current
                  // point to the start of the arc.
                  cairo_new_sub_path(k);
                  cairo_arc(k, at.x, at.y, r, turn, turn + 3.4);
              }},
              alpha(colour * .45, .7), size * .13)(c);
    }
}

static void hedge(Layer& scene, SeededRandom& random, double y, double height, Colour dark, Colour light, int blooms,
                  double gap) {
    for (int i = 0; i < 150; i++) {
        double x = random.between(-20, 980);
        // gap is half the width of the opening around x 480. A tuft that falls inside is dropped,
        // not moved, so a wide gap also means fewer tufts. With 250 the centres stay out of 230 to
        // 730; with 0 none is dropped.
        if (std::abs(x - 480) < gap) continue;
        foliage(scene, random, {x, y - random.between(0, height)}, 26, 18, 70, 3.2, dark, light, {480, 150});
    }
    for (int i = 0; i < blooms; i++) {
        double x = random.between(0, 960), size = random.between(3.6, 6.4);
        if (std::abs(x - 480) < gap) continue;
        // The lower limit of -8 lets a bloom hang up to 8 below the foot of the hedge.
        Point at{x, y - random.between(-8, height)};
        Colour colour = i % 3 ? 0xff5a94 : 0xffe0ec;
        smallRose(scene, at, size, colour);
    }
}

// A gate of climbing roses over the path.
static void roseArch(Layer& scene, SeededRandom& random, Point foot, double half, double height, double haze) {
    // A haze of 0 keeps the full greens, and larger values shift leaves and roses towards violet,
    // which makes an arch look distant.
    const Colour dark = mix(0x14342c, 0x5a2a78, haze), light = mix(0x5ab878, 0xc88ad8, haze);
    // Two posts and a round top, as one line.
    Line line{{foot.x - half, foot.y}, {foot.x - half, foot.y - height * .5}};
    // Angles from pi to 2 * pi pass over the top, because y grows downwards. Steps of pi / 8 give
    // nine points, and the extra .01 keeps rounding from losing the last one.
    for (double angle = pi; angle <= 2 * pi + .01; angle += pi / 8)
        line.push_back(polar({foot.x, foot.y - height * .55}, angle, half));
    line.push_back({foot.x + half, foot.y - height * .5});
    line.push_back({foot.x + half, foot.y});
    // Spacing, tufts and roses all scale with half, so the small distant arch and the large near
    // one look equally dense.
    const auto places = placesAlong(line, half * .13);
    for (Point at : places)
        foliage(scene, random, at, half * .17, half * .15, 46, half * .024, dark, light, {480, 150});
    for (size_t i = 0; i < places.size(); i += 2) {
        // i is even here, so i / 2 numbers the roses and runs through the three colours in turn.
        const uint32_t colours[] = {0xff5a94, 0xffe0ec, 0xe8204c};
        Point at{places[i].x + random.between(-.08, .08) * half, places[i].y + random.between(-.08, .08) * half};
        smallRose(scene, at, half * random.between(.045, .07), mix(colours[i / 2 % 3], 0xa05ac0, haze * .6));
    }
}

static void fountain(Layer& scene) {
    Figure figure(scene, {0, 0, sceneWidth, sceneHeight});
    figure.light = candleLight();
    const double x = 480, y = 420;
    const Matter marble{.depth = .6, .ambient = .74, .diffuse = .5, .gloss = .25, .focus = 14, .rim = .9};
    const Tones stone{{0, 0xf4dcf8}, {.5, 0xb090d0}, {1, 0x4a2c70}};
    figure.add(marble, oval({x, y}, 112, 24), down(y - 24, y + 24, stone));
    figure.add(matter::glass, oval({x, y - 5}, 100, 17), down(y - 22, y + 12, {{0, 0xc8a0ff}, {1, 0x3a2a90}}));
    figure.add(marble, strand({{x, y - 4}, {x, y - 46}}, 20, 13), along({x - 10, 0}, {x + 10, 0}, stone));
    figure.add(
        marble,
        blob({{x - 48, y - 56, corner}, {x + 48, y - 56, corner}, {x + 26, y - 42}, {x, y - 38}, {x - 26, y - 42}}),
        down(y - 56, y - 38, stone));
    // The stone is put down before the water, so that the jets fall in front of the bowls.
    figure.canvas.put(scene);
    // Thirteen jets leave one point at y 364. The outermost on the right peaks at 498, 346 and
    // lands at 528, 366, by the rim of the upper bowl. All but the middle one then spill on
    // towards the lower basin.
    for (int i = -6; i <= 6; i++) {
        Point top{x + i * 3., y - 92. + std::abs(i) * 3};
        drawn(curve({{x, y - 56}, top, {x + i * 8., y - 54}}), {0xf4e8ff, .55}, 1.6)(scene);
        if (i)
            drawn(curve({{x + i * 7.6, y - 54}, {x + i * 10., y - 40}, {x + i * 11., y - 8}}), {0xf0e0ff, .4},
                  1.6)(scene);
    }
}

static Layer gardenSide(Layer& scene, int seed) {
    Figure figure(scene, {0, 0, 250, sceneHeight});
    figure.light = candleLight();
    figure.light.x = .4;
    figure.light.backX = .95;
    lampPost(figure, {132, 552}, 380, metal::roseGold, 0xffb450);
    SeededRandom random(seed);
    for (int i = 0; i < 44; i++) {
        Point stalk{random.between(-10, 150), random.between(430, 590)};
        greenLeaf(figure, stalk, polar(stalk, random.between(-2.8, -.3), random.between(30, 52)), random.between(8, 13),
                  {0x0a3430, 0x4ab070});
    }
    const uint32_t colours[] = {0xe8204c, 0xff86b4, 0xfff0e4, 0xf0386a};
    // Later roses sit lower, from y 440 down to 573, and overlap the earlier ones, while their
    // range in x shrinks from 140 to 112.
    for (int i = 0; i < 15; i++)
        rose(figure, {random.between(0, 140 - i * 2), 440 + i * 9.5}, random.between(16, 25), colours[i % 4], i);
    figure.shine({132, 224}, 120, {0xffb050, .5});
    return std::move(figure.canvas);
}

static void garden(Layer& scene) {
    cairo_t* c = scene;
    sky(scene, {{0, 0x12082e}, {.35, 0x3a1668}, {.6, 0x8a3a98}, {1, 0x3a1a50}}, {{480, 250}, 0xffa0d8, .5},
        {.colour = 0x6a3a90, .amount = .45, .lowest = 300, .seed = 22});
    stars(scene, 260, 280);
    // Hedges, arches and path share this generator. An extra or missing draw in one of them
    // changes the random details of whatever comes after it.
    SeededRandom random(9);
    // From here the garden is built from far to near. The hedges' gaps grow from 0 to 170 and 250,
    // which keeps the view to the path and fountain open.
    hedge(scene, random, 356, 70, 0x2c2450, 0x8a5aa8, 50, 0);
    mist(scene, 280, 380, 0xe0a0e8, .4, 33);
    roseArch(scene, random, {480, 376}, 70, 132, .55);
    // The path runs towards the arch.
    painted(blob("446,372 | 514,372 | 590,440 760,580 | 200,580 | 370,440"),
            down(372, 570, {{0, 0xd8a0d0}, {.5, 0x9a6ab0}, {1, 0x4a2c60}}))(c);
    for (int i = 0; i < 190; i++) {
        // Squaring t crowds the patches towards the far end, and the same t * t widens the path
        // and enlarges the patches. For t = .5 that gives y 425.5, a half width of 93 and an oval
        // 6.5 by 2.
        double t = random.between(0, 1), y = lerp(378, 568, t * t), half = lerp(34, 270, t * t);
        painted(oval({480 + random.between(-half, half), y}, 3 + 14 * t * t, 1 + 4 * t * t),
                alpha(i & 1 ? 0xf4d0f0 : 0x3a1c50, .28))(c);
    }
    fountain(scene);
    hedge(scene, random, 452, 66, 0x123430, 0x58b080, 110, 170);
    roseArch(scene, random, {480, 560}, 236, 440, 0);
    hedge(scene, random, 566, 46, 0x0c2426, 0x3a8a68, 90, 250);
    for (int side : {-1, 1}) {
        Figure lamps(scene, {0, 0, sceneWidth, sceneHeight});
        lamps.light = candleLight();
        lampPost(lamps, {480. + side * 160, 452}, 190, metal::roseGold, 0xffb450);
        lamps.canvas.put(c);
        // Added after the lamp is put down, so that its glow lies over the post.
        glowSpot(c, {480. + side * 160, 288}, 110, {0xffa850, .6});
    }
}

// ------------------------------------------------------------------ both places

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    freeGames ? garden(scene) : ballroom(scene);
    // The seed matters only in the garden, where 4 and 8 give the two sides different plants; the
    // curtain ignores it.
    auto side = [&](int seed) { return freeGames ? gardenSide(scene, seed) : curtainSide(scene); };
    side(4).put(scene);
    // The drawing owns the finished layer through its capture, so the layer lives as long as the
    // drawing that puts it down. Flipping about the middle brings the left strip to the right
    // edge.
    mirrored([right = side(8)](cairo_t* c) { right.put(c); }, sceneWidth / 2)(scene);
    // Rose petals drift through the air.
    SeededRandom random(15);
    // A generator of its own gives both places the same petals, whatever the garden has drawn
    // before.
    for (int i = 0; i < 46; i++) {
        Point at{random.between(60, 900), random.between(60, 550)};
        double size = random.between(3, 7);
        painted(leaf(at, polar(at, random.between(0, 6), size * 2), size * .7, size * .3),
                alpha(i % 3 ? 0xff86b8 : 0xffe0ee, random.between(.5, .95)))(scene);
    }
    motes(scene, 70, {0, 60}, {960, 560}, {0xffc070, blushPink}, 4);
    // Graded before the two cheering figures are placed, so that their colours are left alone.
    grade(scene, .25, 1.08, .08);
    placed(cheering(dancerCheers, 0x26061c), {-35, 255}, .72)(scene);
    placed(cheering(partnerCheers, 0x14081c), {758, 211}, .85)(scene);
    scene.put(under);
}

}  // namespace art::slot_lissoma
