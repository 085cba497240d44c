// The neon boulevard, the tunnel at full speed, and the quay with the teams' garages.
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

// The garages stand on two decks, whose edges lie at y 318 and 530.
void harbourQuay(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    skyline(scene, 300);
    wetAsphalt(scene, 300);
    Figure figure(scene);
    for (double x : {60., 884.}) figure.add(matter::forged(metal::steel, 4), plate(x, 320, 16, 216));
    for (double y : {318., 530.}) figure.add(matter::lacquer(3), plate(30, y, 900, 18), white, chequers({30, y, 900, 18}, 9));
    for (double x : {30., 930.})
        for (int i = 0; i < 5; i++) figure.add(matter::hide, plate(x - 34, 536 - i * 22, 68, 24, 11), i % 2 ? 0xe8e8f0 : 0xe81c48);
    place(scene, figure.canvas, 4);
    for (double y : {340., 552.}) neonTube(scene, curve({{70, y}, {890, y}}), y < 400 ? neonBlue : neonPink, 3);
    grade(scene, .2, 1.06, .3);
    scene.put(under);
}

}  // namespace art::slot_gorsaline
