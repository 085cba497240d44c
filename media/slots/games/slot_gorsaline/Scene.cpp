// The backgrounds: a boulevard full of neon signs, a tunnel, and a car park with the garages of the racing teams.
#include "media/parts/Cheering.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

// The halo is three faint strokes whose light is added to the picture, 28, 16 and 8.8 wide for a
// width of 4. They overlap near the tube, so the glow falls off outwards. As it reaches 3.5 widths
// to either side, signs need that much room.
void neonTube(cairo_t* c, const Shape& path, Colour colour, double width) {
    for (double spread : {7., 4., 2.2}) added(drawn(path, alpha(colour, .13), width * spread))(c);
    drawn(path, colour, width)(c);
    drawn(path, mix(colour, white, .75), width * .4)(c);
}

static void skyline(Layer& scene, double horizon) {
    sky(scene, {0x0c0830, 0x401078, 0xe0309c, 0xff9a68}, {{480, horizon}, 0xff58b8, .7}, {.colour = 0xb848c8, .amount = .3, .stretch = 6, .lowest = horizon});
    stars(scene, 90, horizon * .5);
    // A fixed seed gives the same city at every drawing. All planes draw from this one source, so
    // one more or one fewer call to it changes every house and window after it.
    SeededRandom random(7);
    for (int plane = 0; plane < 3; plane++)
        for (double x = -20; x < sceneWidth;) {
            // Houses grow towards both sides of the picture, most of all in the nearest plane, and
            // leave a valley in the middle. At horizon 360, a house of plane 2 at x 930 gains 4 *
            // 1 * 360 * .2 = 288, and one at x 450 nothing. Plane 0 gains nothing anywhere.
            const double wide = random.between(34, 60) + plane * 12,
                high = random.between(40, 110) + plane * plane * std::pow(std::abs(x - 450) / 480, 2) * horizon * .2;
            painted(plate(x, horizon - high, wide, high), mix(0x6a2490, 0x0c0c28, .3 + plane * .35))(scene);
            for (double y = horizon - high + 8; y < horizon - 6; y += 11)
                for (double at = x + 5; at < x + wide - 7; at += 9)
                    if (random.between(0, 1) < .35)
                        painted(plate(at, y, 4.5, 5.5), {random.between(0, 1) < .6 ? 0xffd890u : 0x78e8ffu, .3 + plane * .25})(scene);
            // Only the nearest plane has neon, along the left edge and the roof. Whether x is odd
            // or even picks the colour.
            if (plane == 2)
                neonTube(scene, curve({{x + 1, horizon - high + 60, corner}, {x + 1, horizon - high, corner},
                                       {x + wide - 1, horizon - high}}), int(x) % 2 ? neonPink : neonBlue, 2.4);
            x += wide + random.between(0, 10 + plane * 10);
        }
}

static void wetAsphalt(Layer& scene, double horizon) {
    Layer road(scene, {0, horizon, sceneWidth, sceneHeight - horizon});
    perPixel(road, [&](double x, double y) {
        // The noise changes quickly across and slowly downwards, which makes long upright streaks;
        // the inner noise makes them waver. `near` is 0 at the horizon and 1 at the lower edge of
        // the picture.
        const double streak = noise(x / 16 + noise(x / 30, y / 3, 2), y / 200, 5), near = (y - horizon) / (sceneHeight - horizon);
        // The third power keeps only the strongest streaks: .5 shrinks to .125. Their strength
        // falls from .7 at the horizon to .21 at the bottom.
        return mix(0x10122c, noise(x / 90, 0, 3) > .5 ? neonPink : neonBlue, std::pow(streak, 3) * .7 * (1 - near * .7));
    });
    road.put(scene);
}

// Neon signs, drawn as lines like bent glass tubes: a flamingo, a cocktail, a wheel.
Shape flamingo(Point at, double size) {
    // The sign is scaled around the origin and then moved, so that `at` stays its middle at any
    // size.
    return moved(scaled(together({curve("-8,-34 -18,-40 -8,-50 4,-46 4,-34 -8,-18 -12,-4 2,10 24,8 36,-6 20,-12 6,-8 -4,2"), curve("6,10 6,44 | 0,46"),
                                  curve("16,10 | 24,26 14,32")}), {0, 0}, size, size), at);
}
Shape cocktail(Point at, double size) {
    return moved(scaled(together({curve("-26,-26 | 26,-26 | 0,8 | -26,-26"), curve("0,8 | 0,36 | -14,38 | 14,38"), curve("6,-26 20,-48"),
                                  curve("-16,-16 | 16,-16")}), {0, 0}, size, size), at);
}
static Shape wheel(Point at, double size) {
    std::vector<Shape> spokes{disc(at, 27 * size), disc(at, 10 * size)};
    // Five spokes, a fifth of a turn apart, run from the hub's rim at 10 to the tyre at 27.
    for (int i = 0; i < 5; i++) spokes.push_back(curve({at + dial(i * 2 * pi / 5, 10 * size), at + dial(i * 2 * pi / 5, 27 * size)}));
    return together(spokes);
}

// A street front that runs towards the horizon: lit rooms, balconies, a shop on the ground.
static void streetFront(Layer& scene, double side) {
    // `out` runs from 0 at the picture's edge to 1 at the far end; `y` is a height at the picture's edge.
    const auto at = [&](double out, double y) {
        // Half the picture is 480 wide, so 486 starts the front just outside it. At the far end
        // heights keep 66 percent of their distance from 360: a roof at -40 comes down to 96. That
        // 360 has to agree with the horizon in boulevard, or the street no longer runs into the
        // road.
        return Point{480 + side * lerp(486, 372, out), lerp(y, lerp(360, y, .66), out)};
    };
    const auto panel = [&](double from, double to, double top, double foot) { return facet({at(from, top), at(to, top), at(to, foot), at(from, foot)}); };
    Figure front(scene);
    front.add(matter::lacquer(2), panel(-.1, 1, -40, 470), along(at(0, 0), at(1, 0), side < 0 ? Tones{0x7c3cb8, 0x381868} : Tones{0x3858b8, 0x182868}));
    for (int floor = 0; floor < 7; floor++) {
        const double top = -10 + floor * 54;
        for (int i = 0; i < 4; i++) {
            // A fixed pattern leaves some rooms dark without a random source. On the first floor
            // drawn, the four windows give 0, 3, 6 and 2, so the third is dark.
            const bool lit = (i * 3 + floor * 5) % 7 < 5;
            front.mark(panel(.05 + i * .24, .22 + i * .24, top, top + 32), down(top, top + 34, lit ? Tones{0xfff0a8, 0xff9848} : Tones{0x283078, 0x181840}));
            // Somebody stands in this window.
            if (lit && (i + floor) % 3 == 0) front.mark(panel(.09 + i * .24, .14 + i * .24, top + 10, top + 32), {0x501838, .8});
        }
        front.add(matter::lacquer(1), panel(0, 1, top + 34, top + 41), floor % 2 ? 0xff78d8 : 0x58e0ff);
    }
    front.add(matter::glass, panel(-.1, 1, 384, 470), down(380, 470, {0xfff8d0, 0xffb060, 0xff60a8}));
    for (int i = 0; i < 6; i++) front.add(matter::cloth, panel(i / 6., (i + 1) / 6., 366, 392), i % 2 ? 0xfff4f8 : 0xff3c98);
    for (const double x : {.2, .5, .8}) front.mark(panel(x - .05, x + .05, 410, 470), {0x401048, .8});
    tint(front.canvas, filled({0x0c0628, .3}));  // darkens the houses, so that the signs stand out
    // The front is placed on the scene before the signs are drawn there, so the tint above does
    // not dim them.
    place(scene, front.canvas, 4);
    if (side < 0) {
        neonTube(scene, flamingo({46, 190}, 1), neonPink, 4.4);
        neonTube(scene, wheel({40, 318}, .8), neonBlue, 4);
    } else {
        neonTube(scene, cocktail({916, 190}, .94), 0x40ffb0, 4.4);
        neonTube(scene, flamingo({912, 318}, .74), neonPink, 4);
    }
}

// Two of tonight's racers shoot out of the street, one on either side of the reels.
static void racers(Layer& scene) {
    const auto race = [&](Point middle, double lean, const std::function<void(Figure&)>& car) {
        // Each car is put together in a figure of its own, so that the outline goes round the car
        // alone and not round the street behind it.
        Figure racer(scene);
        pasted(racer, {150, 134}, middle, .68, car, lean);
        racer.outline({0x080620, .95}, 1.2);
        place(scene, racer.canvas, 8);
        // The headlights are added once the car is in the scene, so their glow spills over the car
        // and the street alike.
        for (const double side : {-1., 1.}) glowSpot(scene, middle + Point{side * 32, 14}, 15, {0xfff0c0, .7});
    };
    race({49, 432}, -.09, [](Figure& car) { carFromFront(car, {0xfff080, 0xffc018, 0xb06008}, .25); });
    race({911, 432}, .09, [](Figure& car) { muscleCar(car, {0xff9ab0, 0xf02858, 0x800828}); });
}

static void boulevard(Layer& scene) {
    constexpr double horizon = 360;
    // The skyline comes first, since it paints the whole sky; the sun would vanish beneath it.
    skyline(scene, horizon);
    const Point sun{236, 66};
    glowSpot(scene, sun, 170, {0xff5090, .8});
    painted(disc(sun, 62), down(4, 128, {0xffe878, 0xff7088, 0xe028a0}), [](cairo_t* c) {
        // Stripes across the lower half of the sun, starting at its middle at y 62. They are 13
        // apart and grow from 2 to 8.4 in height towards the bottom.
        for (int i = 0; i < 5; i++) painted(plate(150, 62 + i * 13., 180, 2. + i * 1.6), 0x6a1c90)(c);
    })(scene);
    wetAsphalt(scene, horizon);
    // On each side the front comes before the light trails, which cross its foot. The trails fan
    // out from near the middle of the horizon; the outermost leaves the picture at the side, 520
    // from the middle.
    for (double side : {-1., 1.}) {
        streetFront(scene, side);
        // The light trails of cars.
        for (const auto& [out, colour] : {std::pair{520., 0xff3048u}, {470., 0xff3048u}, {410., 0xfff0b0u}, {360., 0xfff0b0u}})
            neonTube(scene, curve({{480 + side * 20, horizon + 4}, {480 + side * out * .5, 420}, {480 + side * out, 500 + (520 - out) * .3}}), colour, 2.6);
    }
    racers(scene);
}

static void tunnel(Layer& scene) {
    const Point end{480, 270};
    filled(around(end, 560, {0xffffff, 0x28b8e8, 0x182878, 0x180c40, 0x0c0420}))(scene);
    SeededRandom random(4);
    for (int i = 0; i < 170; i++) {
        // Each streak points away from the tunnel's end and is 1.6 times as far out at its end as
        // at its start. Length and thickness grow with the distance, which gives the feeling of
        // speed.
        const double a = random.between(0, 2 * pi), from = random.between(80, 480);
        added(painted(strand({polar(end, a, from), polar(end, a, from * 1.6)}, .5, from / 70),
                      alpha(i % 3 ? i % 3 == 1 ? neonBlue : Colour(0xffc060) : neonPink, .7)))(scene);
    }
    int number = 0;
    // Each ring is 1.22 times the size of the one before, so that they seem evenly spaced in
    // depth. This makes twelve, from 60 to about 535, their tubes growing from .86 to 7.6 in
    // width.
    for (double radius = 60; radius < 640; radius *= 1.22) neonTube(scene, oval(end, radius, radius * .72), number++ % 2 ? neonPink : neonBlue, radius / 70);
}

void scene(cairo_t* under, bool freeGames) {
    // The picture is finished and graded on its own layer and reaches `under` only at the end, so
    // the grading does not touch what is already there.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    freeGames ? tunnel(scene) : boulevard(scene);
    grade(scene, .2, 1.06, .08);
    scene.put(under);
}

static void cone(Figure& figure, Point foot, double size) {
    // Offsets are given in units of `size`, the width of the base, with y upwards negative. A cone
    // of size 44 therefore reaches 50.6 above its foot.
    const auto at = [&](double x, double y) { return foot + Point{x, y} * size; };
    figure.add(matter::lacquer(2), plate(foot.x - size * .5, foot.y - size * .12, size, size * .16, 3), 0xc83808);
    figure.add(matter::lacquered, facet({at(-.33, -.1), at(-.07, -1.15), at(.07, -1.15), at(.33, -.1)}), 0xff6a10,
               painted(together({plate(foot.x - size, foot.y - size * .82, 2 * size, size * .2),
                                 plate(foot.x - size, foot.y - size * .42, 2 * size, size * .16)}),
                       0xfff4e8));
}

static void tyres(Figure& figure, Point foot, double size, int count) {
    // The stack is drawn from the ground up, and each tyre covers nearly all of the opening of the
    // one below. At size 44 they rise by 19.36 each, and every second one sits 2.64 to the left.
    for (int i = 0; i < count; i++) {
        const Point at = foot - Point{i % 2 ? size * .06 : 0, i * size * .44};
        figure.add(matter::hide, together({oval(at, size, size * .3), plate(at.x - size, at.y - size * .3, 2 * size, size * .3),
                                           oval(at - Point{0, size * .3}, size, size * .3)}),
                   along({at.x - size, 0}, {at.x + size, 0}, {0x5a4a80, 0x241c38, 0x14101c, 0x6a1c70}));
        figure.mark(oval(at - Point{0, size * .3}, size * .62, size * .17), 0x08060e);
        figure.mark(drawn(oval(at - Point{0, size * .3}, size * .8, size * .23), {0x9080c0, .4}, 1.5));
    }
}

// A car park with two floors. The garages stand in it, their feet at y 318 and 530, and light the ground.
void bonusScene(cairo_t* under) {
    // One light for each garage, in the same order as the hues in garage: the first three are the
    // upper floor, the rest the lower.
    constexpr Colour teams[] = {0xff58b8, 0x48b0ff, 0xffb838, 0x68f060, 0xff5058, 0xa868ff};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    // Skyline and asphalt must get the same horizon, or a gap or an overlap shows between city and
    // ground.
    skyline(scene, 300);
    wetAsphalt(scene, 300);
    Figure house(scene);
    // A crash barrier between the street and the city.
    for (double x = 6; x < sceneWidth; x += 40) house.add(matter::cast(metal::steel), plate(x, 284, 8, 34, 2));
    for (const double y : {284., 299.}) house.add(matter::forged(metal::steel, 4), plate(-10, y, 980, 11, 4));
    // The building is added after the barrier and hides its middle, so the rails are left showing
    // only at both sides.
    house.add(matter::stone, plate(88, 104, 784, 440, 6), down(104, 540, {0x3c2c68, 0x241a48, 0x14102c}),
              plaster({88, 104, 784, 440}, 26, 3));
    // The inner pillars stand halfway between the garages, whose middles are at x 230, 480 and
    // 730.
    for (const double x : {104., 355., 605., 856.})
        house.add(matter::stone, plate(x - 13, 112, 26, 430), along({x - 13, 0}, {x + 13, 0}, {0x7058a0, 0x382858, 0x1c1434}));
    house.add(matter::stone, plate(70, 92, 820, 24, 4), down(92, 116, {0x8068b8, 0x2c2050}));
    place(scene, house.canvas, 5);
    for (int i = 0; i < 6; i++) glowSpot(scene, {230. + i % 3 * 250, i < 3 ? 150. : 362.}, 150, alpha(teams[i], .5));

    // Each floor is seen from a little above; its edge is a kerb in racing colours.
    Figure floors(scene);
    // The back edge of each floor runs from x 104 to 856 and the front edge, 20 lower, from 60 to
    // 900. The kerb hangs from that front edge.
    for (const double y : {312., 524.}) {
        floors.add(matter::stone, facet({{104, y}, {856, y}, {900, y + 20}, {60, y + 20}}), 0x2c2450);
        floors.add(matter::lacquer(2), plate(60, y + 20, 840, 13, 2), white, chequers({60, y + 20, 840, 13}, 6.5));
    }
    place(scene, floors.canvas, 5);
    for (int i = 0; i < 6; i++) {
        const Point foot{230. + i % 3 * 250, i < 3 ? 322. : 534.};
        // The light is cut to 10 above and below the foot: y 312 to 332 and 524 to 544, just the
        // depth of the two floors. Without the clip it would run down over the kerb.
        added(clipped(plate(60, foot.y - 10, 840, 20), contactShade(foot, 130, 26, alpha(teams[i], .9))))(scene);
    }
    neonTube(scene, curve({{76, 97}, {884, 97}}), neonPink, 4);
    neonTube(scene, curve({{64, 349}, {896, 349}}), neonBlue, 3);

    // The props go in last, in front of the building and its neon, and before the grading so that
    // they share its tones.
    Figure props(scene);
    tyres(props, {44, 556}, 44, 4);
    tyres(props, {104, 574}, 36, 2);
    tyres(props, {918, 560}, 44, 3);
    cone(props, {852, 566}, 44);
    cone(props, {806, 572}, 34);
    place(scene, props.canvas, 5);
    grade(scene, .2, 1.08, .08);
    scene.put(under);
}

}  // namespace art::slot_gorsaline
