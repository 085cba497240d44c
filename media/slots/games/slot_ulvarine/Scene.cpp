// The backgrounds: a football stadium at sunset, in free games by night with confetti, and in the bonus with a goal.
#include "media/paint/Noise.h"
#include "media/parts/Beards.h"
#include "media/parts/Folk.h"
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_ulvarine {

// Rows of heads, in blocks of the two teams' colours.
static void crowd(Layer& scene, double top, double bottom, double bow, double light) {
    // Bends the rows upwards at the sides like the stands of a bowl. In the top row x 0 is raised
    // by the whole `bow` and x 480 not at all; halfway down the lift is half as much, and the
    // bottom row is straight.
    const auto lifted = [&](double x, double y) { return Point{x, y - bow * std::pow((x - 480) / 480, 2) * (bottom - y) / (bottom - top)}; };
    const auto along = [&](double y) { return Line{lifted(-20, y), lifted(230, y), lifted(480, y), lifted(730, y), lifted(980, y)}; };
    painted(blob(joined({along(top), {{980, bottom}, {-20, bottom}}})), down(top, bottom, {0x0c1238, 0x1c2860}))(scene);
    // The fixed seed gives the same crowd in each drawing. One more random call in the loop would
    // change all the people after it.
    SeededRandom random(3);
    const Colour shirts[] = {0xf03840, 0xffffff, 0xffd030, 0x3888ff, 0xffffff, 0x58e048};
    const Colour skins[] = {0xf8c8a0, 0xd89868, 0x9c6440}, hair[] = {0x281410, 0x6c3818, 0xe0b050};
    // The rows are 8 apart at the top and almost 17 at the bottom, while the heads grow from 1.8
    // to 5.4, which gives depth.
    for (double y = top + 6; y < bottom; y += lerp(8, 17, (y - top) / (bottom - top))) {
        const double near = (y - top) / (bottom - top), size = lerp(1.8, 5.4, near);  // the size of a head
        // The random start keeps the heads of successive rows from standing in columns.
        for (double x = random.between(-6, 4); x < 966; x += size * 3.3) {
            const Point at = lifted(x, y + random.between(-.5, .5) * size);
            const double glow = light * random.between(.62, 1) * lerp(.7, 1, near);
            // Blocks 160 wide take turns between the first three shirts and the last three: x 200
            // gives the indices 3 to 5, and x 400 gives 0 to 2. The limit 2.99 keeps the cut-off
            // index at 2 or less.
            const Colour shirt = shirts[int(x / 160) % 2 * 3 + int(random.between(0, 2.99))] * glow, skin = skins[int(random.between(0, 2.99))] * glow;
            // The chance of raised arms grows from nothing at the top to .35 at the bottom. They
            // come before body and head, which cover their lower ends.
            if (random.between(0, 1) < .35 * near)  // raised arms
                for (const double side : {-1., 1.}) drawn(curve({at + Point{side * 1.2, 1.6} * size, at + Point{side * 1.7, -1.5} * size}), skin,
                                                          size * .55)(scene);
            painted(plate(at.x - size * 1.4, at.y + size * .8, size * 2.8, size * 4, size), shirt)(scene);
            painted(disc(at, size), skin)(scene);
            // The smallest heads, in the top fifth, get no hair.
            if (near > .2) painted(blob({{at - Point{size, 0}, corner}, at - Point{0, size * 1.25}, {at + Point{size, 0}, corner}, at - Point{0, size * .4}}),
                                   hair[int(random.between(0, 2.99))] * glow)(scene);
        }
    }
    // These edges of the tiers use the same curve as the heads, so they bend with the rows.
    for (const double y : {top, lerp(top, bottom, .45)}) {
        drawn(curve(along(y)), 0x0a1030, 11)(scene);
        drawn(curve(along(y)), Colour(0x78b8ff) * light, 2.4)(scene);
    }
}

void floodlight(Layer& scene, Point at, double foot, double strength) {
    // The beam widens from the lamp towards the middle and beyond. From x 250 it reaches the
    // ground between about 273 and 549, and from 710 between 411 and 687, so the two beams cross.
    added(painted(facet({at, {at.x + (480 - at.x) * 1.3, 480}, {at.x + (480 - at.x) * .1, 520}}), fading(at, 480, {0xd8ecff, .3 * strength})))(scene);
    // The area must hold the whole panel, which is 38 wide to either side and 20 high above the
    // lamp's centre, and the mast down to `foot`.
    Figure mast(scene, Area{at.x - 50, at.y - 30, 100, foot - at.y + 30});
    mast.add(matter::cast(metal::steel), plate(at.x - 4, at.y, 8, foot - at.y));
    mast.add(matter::forged(metal::steel, 2), plate(at.x - 38, at.y - 20, 76, 40, 5));
    // The remainder gives the column and the integer division the row: lamp 5 is in the second
    // column of the lower row, at {-9, 9}.
    for (int i = 0; i < 8; i++) mast.mark(disc(at + Point{-27. + i % 4 * 18, -9. + i / 4 * 18}, 7), 0xfffef0);
    mast.canvas.put(scene);
    glowSpot(scene, at, 90, {0xd8ecff, .6 * strength});
}

// Paints from far to near: sky, stars, crowd, boards, grass. `roof` is the upper edge of the
// stands and `touchline` the upper edge of the grass, and all other heights follow from these two.
void stadium(Layer& scene, bool night, double roof, double touchline) {
    sky(scene, night ? Tones{0x040824, 0x142868, 0x142868} : Tones{0x5c48b8, 0xff9858, 0xffd888, 0xffd888, 0xffd888, 0xffd888, 0xffd888},
        {{480, roof}, night ? 0x4878e0u : 0xffe0a0u, .7}, {.colour = 0xffb8a0, .amount = night ? 0 : .35, .lowest = roof});
    if (night) stars(scene, 80, roof);
    // The crowd ends 2 below the top of the boards, so no gap can show between them.
    crowd(scene, roof, touchline - 26, 44, 1.25);
    // Eight boards with a pitch of 120 fill a width of 960. Each is 119 wide, which leaves a thin
    // joint.
    for (int i = 0; i < 8; i++)
        painted(plate(i * 120, touchline - 28, 119, 28),
                down(touchline - 28, touchline, i % 2 ? Tones{0x3878f8, 0x142c90} : Tones{0xf84848, 0x901020}), [&](cairo_t* c) {
            for (const double x : {34., 60., 86.}) painted(star({i * 120 + x, touchline - 14}, 5, 8, 3.4), {0xffffff, .85})(c);
        })(scene);
    Layer turf(scene, {0, touchline, sceneWidth, sceneHeight - touchline});
    perPixel(turf, [&](double x, double y) {
        // The root makes the mown stripes wider towards the viewer: the eight bands begin at 0,
        // 1/64, 4/64, 9/64 and so on of the height of the grass. Every other band is darkened to
        // .87.
        const double depth = std::sqrt((y - touchline) / (sceneHeight - touchline));
        return mix(0x58c83c, 0x1c8028, depth) * ((int(depth * 8) % 2 ? 1 : .87) * (.92 + .16 * noise(x / 1.6, y / 3, 2)));
    });
    turf.put(scene);
}

// Fans in the first two rows, with scarves and flags.
static void nearFans(Layer& scene, double left, bool night) {
    SeededRandom random{int(left) + 3};
    const Colour shirts[] = {0xf03840, 0xffd030, 0xffffff, 0x3888ff}, skins[] = {0xf8c8a0, 0xd89868, 0x8c5838}, hair[] = {0x281410, 0x8c4820, 0xe8b850};
    Figure fans(scene);
    int number = int(left) % 3;
    // The first three places are the back row and the last three, below y 300, the front row with
    // larger heads. The order matters, since the front row has to cover the back one.
    for (const Point place : Line("12,258 42,246 78,262 26,322 62,316 96,330")) {
        const Point head = place + Point{left, 0};
        const Colour shirt = shirts[number % 4], skin = skins[number % 3];
        const double r = place.y > 300 ? 14 : 11.5;
        // Fans alternate: one holds a scarf with both hands, the next a flag with the right hand
        // of the picture only.
        const bool both = number % 2 == 0;
        for (const double side : {-1., 1.}) {
            if (!both && side < 0) continue;
            // The ends of the scarf and the flagpole are worked out from this same position
            // further down, so they must change together with it.
            const Point hand = head + Point{side * r * 1.75, -r * 1.9};
            fans.add(matter::skin, strand({head + Point{side * r * 1.2, r * 1.7}, head + Point{side * r * 1.95, r * .2}, hand}, r * .62, r * .46), skin);
            fans.add(matter::skin, disc(hand, r * .34), skin);
        }
        if (both) {  // a scarf held high
            // The middle hangs .3 r lower than the ends, so the scarf sags a little between the
            // hands.
            const Line scarf{head + Point{-r * 1.8, -r * 2}, head + Point{0, -r * 1.7}, head + Point{r * 1.8, -r * 2}};
            fans.add(matter::cloth, strand(scarf, r * .62, r * .62), 0xf02838, drawn(rungs(scarf, r * .62, r * .62, 5, 0), 0xffd028, r * .3));
        } else {
            const Point hand = head + Point{r * 1.75, -r * 1.9};
            fans.add(matter::wood, wire({hand + Point{0, r}, hand - Point{0, r * 2.6}}, 2), 0xe0b070);
            // The flag hangs to the left of its pole. Its upper corner is at 2.5 r above the hand,
            // just below the pole's tip at 2.6 r.
            fans.add(matter::silk, blob({{hand + Point{0, -r * 2.5}, corner}, hand + Point{-r, -r * 2.9}, {hand + Point{-r * 2.1, -r * 2.4}, corner},
                    {hand + Point{-r * 2.1, -r * 1.2}, corner},
                                         hand + Point{-r, -r * 1.6}, {hand + Point{0, -r * 1.2}, corner}}), shirts[(number + 1) % 4]);
        }
        const Colour locks = hair[(number + 1) % 3];
        const Face fan{.centre = head, .size = r * .82, .skin = skin, .iris = 0x4a2810, .smile = 1, .man = number % 3 != 1, .turn = left < 480 ? .25 : -.25};
        const Hue curls{mix(locks, white, .3), locks, locks * .5};
        // The body follows the arms and covers where they begin.
        halfLength(fans, fan, {curls, fan.man ? Haircut::cropped : Haircut::bob}, head.y + r * 4.2, {mix(shirt, white, .3), shirt, shirt * .6});
        if (fan.man) beard(fans, fan, curls, 0);
        number++;
    }
    fans.outline({0x0c0c28, .8}, .8);
    // The night colour goes on the fans' own canvas before it is placed, so the scenery behind
    // them is not tinted a second time.
    if (night) tint(fans.canvas, filled({0x102050, .12}));
    place(scene, fans.canvas, 2);
    for (int i = 0; i < 7; i++) {  // camera flashes behind the fans
        const Point flash{left + random.between(4, 104), random.between(110, 230)};
        glowSpot(scene, flash, 20, {0xffffff, .8});
        painted(star(flash, 4, 9, 1.6), white)(scene);
    }
}

// A rail that is covered with a white cloth, on which three stars are printed.
static void rail(Layer& scene, double left) {
    Figure cloth(scene);
    // The cloth hangs 6 lower in the middle than at its ends, and the middle star is 3 lower than
    // the others to follow that sag.
    cloth.add(matter::cloth, blob({{left, 350, corner}, {left + 55, 356}, {left + 110, 350, corner}, {left + 110, 386, corner}, {left + 55, 392},
            {left, 386, corner}}),
              down(348, 392, {0xffffff, 0xc8d4f0}), all({painted(plate(left, 345, 110, 12), 0xe81c34), painted(star({left + 28, 372}, 5, 11, 4.6), 0xffb818),
                                                         painted(star({left + 55, 375}, 5, 11, 4.6), 0xe81c34),
                                                         painted(star({left + 82, 372}, 5, 11, 4.6), 0xffb818)}));
    cloth.add(matter::cast(metal::silver), wire({{left - 4, 346}, {left + 114, 346}}, 6));
    place(scene, cloth.canvas, 3);
}

// Everything is painted on a layer and put on the target at the end. With `freeGames` it is night,
// the floodlights are stronger and confetti falls.
void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    stadium(scene, freeGames, 84, 380);
    // The two groups mirror each other's place: 110 wide from -4 and from 854, they run 4 past
    // either side of a picture 960 wide.
    for (const double left : {-4., 854.}) {
        nearFans(scene, left, freeGames);
        rail(scene, left);
    }
    Figure heroes(scene);
    // The heroes are drawn in their own large coordinates and shrunk to .54, so 300 by 480 becomes
    // 162 by 259. They stand in front of the fans and the rail.
    pasted(heroes, {300, 480}, {68, 357}, .54, strikerCheers);
    pasted(heroes, {300, 520}, {893, 349}, .54, keeperCheers);
    place(scene, heroes.canvas, 4);
    // The foot at 352 is the top of the boards, 28 above the touchline of 380. A new touchline
    // needs a new foot.
    for (const double x : {250., 710.}) floodlight(scene, {x, 34}, 352, freeGames ? 1 : .6);
    SeededRandom random(5);
    // The condition on `freeGames` skips the whole loop in the normal game. The four colours take
    // turns, 175 pieces each.
    for (int i = 0; freeGames && i < 700; i++) {
        const Point at{random.between(0, 960), random.between(0, 520)};
        painted(turned(plate(at.x, at.y, random.between(4, 9), 4), at, random.between(0, pi)),
                std::array{0xffd838u, 0xffffffu, 0xff4c78u, 0x58e8ffu}[std::size_t(i % 4)])(scene);
    }
    // The grading comes last, so that it acts on the finished picture, confetti included.
    grade(scene, .15, 1.06, .08);
    scene.put(under);
}

// A goal that has room for six targets.
static void goal(Layer& scene) {
    constexpr double left = 186, right = 774, bar = 74, line = 426, backLeft = 240, backRight = 720, backTop = 104, backFoot = 340;
    const Shape mouth = plate(left, bar, right - left, line - bar), back = plate(backLeft, backTop, backRight - backLeft, backFoot - backTop);
    const auto depth = [&](double x, double y, double toX, double toY) { return curve({{x, y}, {toX, toY}}); };
    painted(mouth, {0x061430, .1}, [&](cairo_t* c) {
        // Two sets of threads cross the mouth, each shifted by 352 between bar and ground. To fill
        // it from 186 to 774 they must start between -166 and 1126, hence the wide range of x.
        for (double x = -180; x < 1140; x += 17)
            for (const double slant : {bar - line, line - bar}) drawn(curve({{x, bar}, {x + slant, line}}), {0xffffff, .42}, .8)(c);
        // The shade on the ground is strongest at the back of the net and fades to nothing at the
        // goal line.
        painted(facet({{left, line}, {backLeft, backFoot}, {backRight, backFoot}, {right, line}}),
                down(backFoot, line, {{0, {0x02180c, .5}}, {1, {0x02180c, 0}}}))(c);
        // Four lines join the corners of the mouth to those of the smaller back, which turns two
        // rectangles into a box with depth.
        drawn(together({back, depth(left, bar, backLeft, backTop), depth(right, bar, backRight, backTop),
                        depth(left, line, backLeft, backFoot), depth(right, line, backRight, backFoot)}), {0xe0e8f8, .8}, 2.4)(c);
    })(scene);
    drawn(together({curve({{-10, line}, {970, line}}), curve("96,426 -10,540"), curve("864,426 970,540")}), {0xffffff, .85}, 4)(scene);
    painted(oval({480, 468}, 26, 7), {0xffffff, .85})(scene);
    Figure frame(scene);
    // Posts and bar are 15 thick and lie centred on the edges of the mouth. They come last to
    // cover the ends of the net.
    frame.add(matter::porcelain, together({plate(left - 8, bar - 7, 15, line - bar + 10, 4),
                                           plate(right - 7, bar - 7, 15, line - bar + 10, 4), plate(left - 8, bar - 7, right - left + 16, 15, 5)}));
    place(scene, frame.canvas, 3);
}

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    // The touchline is at 270, higher than in the main scene, because the goal needs grass from
    // there down to its line at 426.
    stadium(scene, true, 80, 270);
    // The picture is darker behind the goal, so that the targets are easy to read.
    painted(plate(186, 74, 588, 200), {0x0c1c58, .45})(scene);
    SeededRandom flashes(3);
    // The flashes stay between y 96 and 236, within the crowd, which ends at 244.
    for (int i = 0; i < 40; i++)
        painted(star({flashes.between(0, sceneWidth), flashes.between(96, 236)}, 4, flashes.between(3, 8), 1.2), {0xffffff, .8})(scene);
    filled(around({480, 430}, 620, {{0, {0xc8ff90, .25}}, {.5, {0x58c040, .05}}, {1, {0x02300c, .25}}}))(scene);
    for (const double x : {120., 840.}) floodlight(scene, {x, 34}, 58, 1);
    // The state is saved so that the shift ends with the fans; otherwise the goal would move up as
    // well and no longer fit the dark area behind it.
    cairo_save(scene);
    cairo_translate(scene, 0, -108);  // moves the fans' rail up to the upper edge of the grass
    // The inner group of each side goes first, and the outer one overlaps it by 36. The fans are
    // not tinted here, although the stadium is in its night colours.
    for (const double left : {70., -4., 780., 854.}) {
        nearFans(scene, left, false);
        rail(scene, left);
    }
    cairo_restore(scene);
    // The goal follows the fans, so its posts stand in front of them.
    goal(scene);
    grade(scene, .15, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_ulvarine
