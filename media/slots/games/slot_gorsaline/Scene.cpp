// The neon boulevard, the tunnel at full speed, and the quay with the teams' garages.
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

static void neonTube(cairo_t* c, const Shape& way, Colour colour, double width) {
    for (double spread : {7., 4., 2.2}) added(drawn(way, alpha(colour, .13), width * spread))(c);
    drawn(way, colour, width)(c);
    drawn(way, mix(colour, white, .75), width * .4)(c);
}

static void skyline(Layer& scene, double horizon) {
    sky(scene, {0x0c0830, 0x401078, 0xe0309c, 0xff9a68}, {{480, horizon}, 0xff58b8, .7}, {.colour = 0xb848c8, .amount = .3, .stretch = 6, .lowest = horizon});
    stars(scene, 90, horizon * .5);
    Dice random(7);
    for (int plane = 0; plane < 3; plane++)
        for (double x = -20; x < sceneWidth;) {
            const double wide = random.between(34, 60) + plane * 12,
                high = random.between(40, 110) + plane * plane * std::pow(std::abs(x - 450) / 480, 2) * horizon * .2;
            painted(plate(x, horizon - high, wide, high), mix(0x6a2490, 0x0c0c28, .3 + plane * .35))(scene);
            for (double y = horizon - high + 8; y < horizon - 6; y += 11)
                for (double at = x + 5; at < x + wide - 7; at += 9)
                    if (random.between(0, 1) < .35)
                        painted(plate(at, y, 4.5, 5.5), {random.between(0, 1) < .6 ? 0xffd890u : 0x78e8ffu, .3 + plane * .25})(scene);
            if (plane == 2)
                neonTube(scene, curve({{x + 1, horizon - high + 60, corner}, {x + 1, horizon - high, corner},
                                       {x + wide - 1, horizon - high}}), int(x) % 2 ? neonPink : neonBlue, 2.4);
            x += wide + random.between(0, 10 + plane * 10);
        }
}

static void wetAsphalt(Layer& scene, double horizon) {
    Layer road(scene, {0, horizon, sceneWidth, sceneHeight - horizon});
    perPixel(road, [&](double x, double y) {
        const double streak = noise(x / 16 + noise(x / 30, y / 3, 2), y / 200, 5), near = (y - horizon) / (sceneHeight - horizon);
        return mix(0x10122c, noise(x / 90, 0, 3) > .5 ? neonPink : neonBlue, std::pow(streak, 3) * .7 * (1 - near * .7));
    });
    road.put(scene);
}

static void boulevard(Layer& scene) {
    constexpr double horizon = 360;
    skyline(scene, horizon);
    wetAsphalt(scene, horizon);
    for (double side : {-1., 1.}) {
        neonTube(scene, curve({{480 + side * 30, horizon}, {480 + side * 520, 520}}), side < 0 ? neonPink : neonBlue, 4);
        const Point crown{480 + side * 416, 210};
        neonTube(scene, curve({crown, crown + Point{side * 12, 130}, crown + Point{side * 8, 270}}), 0xffb038, 5);
        for (double a = -1.9; a < 2; a += .63) neonTube(scene, curve({crown, crown + dial(a * .8, 38), crown + dial(a * 1.15, 66)}), 0x38f8a0, 3.4);
    }
}

static void tunnel(Layer& scene) {
    const Point end{480, 270};
    filled(around(end, 560, {0xffffff, 0x28b8e8, 0x182878, 0x180c40, 0x0c0420}))(scene);
    Dice random(4);
    for (int i = 0; i < 170; i++) {
        const double a = random.between(0, 2 * pi), from = random.between(80, 480);
        added(painted(strand({polar(end, a, from), polar(end, a, from * 1.6)}, .5, from / 70),
                      alpha(i % 3 ? i % 3 == 1 ? neonBlue : Colour(0xffc060) : neonPink, .7)))(scene);
    }
    int number = 0;
    for (double radius = 60; radius < 640; radius *= 1.22) neonTube(scene, oval(end, radius, radius * .72), number++ % 2 ? neonPink : neonBlue, radius / 70);
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    freeGames ? tunnel(scene) : boulevard(scene);
    grade(scene, .2, 1.06, .25);
    scene.put(under);
}

static void cone(Figure& figure, Point foot, double size) {
    const auto at = [&](double x, double y) { return foot + Point{x, y} * size; };
    figure.add(matter::lacquer(2), plate(foot.x - size * .5, foot.y - size * .12, size, size * .16, 3), 0xc83808);
    figure.add(matter::lacquered, facet({at(-.33, -.1), at(-.07, -1.15), at(.07, -1.15), at(.33, -.1)}), 0xff6a10,
               painted(together({plate(foot.x - size, foot.y - size * .82, 2 * size, size * .2),
                                 plate(foot.x - size, foot.y - size * .42, 2 * size, size * .16)}),
                       0xfff4e8));
}

static void tyres(Figure& figure, Point foot, double size, int count) {
    for (int i = 0; i < count; i++) {
        const Point at = foot - Point{i % 2 ? size * .06 : 0, i * size * .44};
        figure.add(matter::hide, together({oval(at, size, size * .3), plate(at.x - size, at.y - size * .3, 2 * size, size * .3),
                                           oval(at - Point{0, size * .3}, size, size * .3)}),
                   along({at.x - size, 0}, {at.x + size, 0}, {0x5a4a80, 0x241c38, 0x14101c, 0x6a1c70}));
        figure.mark(oval(at - Point{0, size * .3}, size * .62, size * .17), 0x08060e);
        figure.mark(drawn(oval(at - Point{0, size * .3}, size * .8, size * .23), {0x9080c0, .4}, 1.5));
    }
}

// Two floors of a parking house by the water. The garages stand in it, their feet at y 318 and 530, and light the ground.
void harbourQuay(cairo_t* under) {
    constexpr Colour teams[] = {0xff58b8, 0x48b0ff, 0xffb838, 0x68f060, 0xff5058, 0xa868ff};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    skyline(scene, 300);
    wetAsphalt(scene, 300);
    Figure house(scene);
    house.add(matter::stone, plate(88, 104, 784, 440, 6), down(104, 540, {0x3c2c68, 0x241a48, 0x14102c}),
              plaster({88, 104, 784, 440}, 26, 3));
    for (const double x : {104., 355., 605., 856.})
        house.add(matter::stone, plate(x - 13, 112, 26, 430), along({x - 13, 0}, {x + 13, 0}, {0x7058a0, 0x382858, 0x1c1434}));
    house.add(matter::stone, plate(70, 92, 820, 24, 4), down(92, 116, {0x8068b8, 0x2c2050}));
    place(scene, house.canvas, 5);
    for (int i = 0; i < 6; i++) glowSpot(scene, {230. + i % 3 * 250, i < 3 ? 150. : 362.}, 150, alpha(teams[i], .5));

    // Each floor is seen from a little above; its edge is a kerb in racing colours.
    Figure floors(scene);
    for (const double y : {312., 524.}) {
        floors.add(matter::stone, facet({{104, y}, {856, y}, {900, y + 20}, {60, y + 20}}), 0x2c2450);
        floors.add(matter::lacquer(2), plate(60, y + 20, 840, 13, 2), white, chequers({60, y + 20, 840, 13}, 6.5));
    }
    place(scene, floors.canvas, 5);
    for (int i = 0; i < 6; i++) {
        const Point foot{230. + i % 3 * 250, i < 3 ? 322. : 534.};
        added(clipped(plate(60, foot.y - 10, 840, 20), contactShade(foot, 130, 26, alpha(teams[i], .9))))(scene);
    }
    neonTube(scene, curve({{76, 97}, {884, 97}}), neonPink, 4);
    neonTube(scene, curve({{64, 349}, {896, 349}}), neonBlue, 3);

    Figure props(scene);
    tyres(props, {44, 556}, 44, 4);
    tyres(props, {104, 574}, 36, 2);
    tyres(props, {918, 560}, 44, 3);
    cone(props, {852, 566}, 44);
    cone(props, {806, 572}, 34);
    place(scene, props.canvas, 5);
    grade(scene, .2, 1.08, .34);
    scene.put(under);
}

}  // namespace art::slot_gorsaline
