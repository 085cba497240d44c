// The background of the reels: a canyon in the late sun and, in free games, by the light of camp fires.
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

// Both walls go on a blank layer so that carve works on the rock alone and not on the sky and sand
// already in the scene.
void canyonWalls(Layer& scene, const Tones& inwards, Colour light, Colour shade) {
    Layer walls = scene.blank();
    // Each gradient starts at the outer edge of its wall and runs towards the middle, so the tones
    // in inwards are given from the edge of the picture to the gorge.
    painted(facet("-20,40 60,48 128,60 148,150 190,176 206,300 262,330 290,430 340,470 -20,560"), along({0, 0}, {330, 0}, inwards))(walls);
    painted(facet("980,150 930,156 900,240 850,262 820,360 770,388 740,440 690,470 980,540"), along({980, 0}, {690, 0}, inwards))(walls);
    carve(walls, {.width = 40, .ledge = 60, .light = light, .shade = shade});
    // This shadow is light in colour and shifted 1.6 upwards. It must be drawn before the walls
    // are put over it, so that just a bright rim is left along their upper edges.
    shadow(scene, walls, alpha(mix(light, white, .4), .9), {0, -1.6}, 1.6);
    walls.put(scene);
}

void saguaro(Figure& figure, Point foot, double size, Colour green) {
    // The cactus is drawn with its foot at 0,0 and scaled about that point, so the foot stays
    // where it is asked for. Size 1.2 makes the stem 132 units tall.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::leaf, placed(together({wire("0,0 0,-110", 20), wire("0,-40 -24,-46 -29,-82", 14), wire("0,-56 23,-62 27,-94", 13)})), green,
               drawn(placed(together({curve("-4,0 -4,-112"), curve("4,0 4,-112")})), alpha(green * .5, .6), 1.4));
}

// The noon express, on a trestle that runs behind the reels; `rails` is where its wheels stand.
static void express(Figure& line, double rails) {
    // The top is measured from the rails, and negative values lie above them: -42 with a height of
    // 36 ends 6 units over the rails.
    const auto box = [&](double x, double top, double w, double h, double round = 3) { return plate(x, rails + top, w, h, round); };
    for (double x = -8; x < 970; x += 44)
        line.add(matter::wood, together({wire({{x, rails + 4}, {x, 560}}, 6), wire({{x, rails + 90}, {x + 44, rails + 10}}, 4)}), 0x7c4420);
    line.add(matter::wood, plate(-10, rails, 980, 8), 0xa0602c);
    // Wheels are gathered here and added after the coaches and the engine, so they lie in front of
    // the bodies.
    std::vector<Shape> small, large;
    // Six coaches, from x = 292 to 832. Each is 100 wide, but its roof is 108 and starts 4 units
    // earlier, so the roofs meet while the bodies keep a gap of 8. The window loop gives four
    // windows, at 9, 30, 51 and 72.
    for (double x = 292; x < 900; x += 108) {
        line.add(matter::lacquer(3), box(x, -42, 100, 36), 0xc82c20, painted(box(x, -14, 100, 4), 0xffd050));
        line.add(matter::lacquer(3), box(x - 4, -48, 108, 9, 4), 0x5c3020);
        for (double window = x + 9; window < x + 90; window += 21) line.add(matter::glass, box(window, -34, 14, 15), 0xffe890);
        for (const double wheel : {18., 82.}) small.push_back(disc({x + wheel, rails - 7}, 7));
    }
    line.add(matter::cast(metal::iron), facet({{118, rails}, {146, rails - 20}, {150, rails}}), 0xd83828);
    line.add(matter::cast(metal::steel), box(140, -40, 100, 28, 13), 0x3880b8);
    for (const double band : {158., 186., 214.}) line.add(matter::cast(metal::gold), box(band, -41, 4, 30, 1));
    line.add(matter::cast(metal::iron), moved(facet("158,-38 153,-54 144,-70 180,-70 171,-54 166,-38"), {0, rails}), 0x50485c);
    line.add(matter::cast(metal::gold), together({oval({197, rails - 42}, 9, 8), box(142, -72, 40, 5, 2), disc({140, rails - 32}, 7)}));
    line.add(matter::lacquer(3), box(230, -58, 46, 50), 0xd83020, painted(box(230, -16, 46, 4), 0xffd050));
    line.add(matter::glass, box(240, -48, 25, 18), 0xffe890);
    line.add(matter::lacquer(3), box(222, -65, 62, 10, 5), 0x5c3020);
    // The centre of a small wheel is as far above the rails as its radius, 7, so it just touches
    // them.
    for (const double x : {164., 184.}) small.push_back(disc({x, rails - 7}, 7));
    for (const double x : {214., 250.}) large.push_back(disc({x, rails - 11}, 12));
    line.add(matter::cast(metal::iron), together(small), 0xa89890);
    line.add(matter::forged(metal::gold, 3), together(large), white, painted(together({disc({214, rails - 11}, 7), disc({250, rails - 11}, 7)}), 0xc82c20));
    // The rod passes in front of the driving wheels, so it follows them, and its last two points
    // share their x, 214 and 250.
    line.add(matter::cast(metal::steel), wire({{180, rails - 9}, {214, rails - 13}, {250, rails - 13}}, 4));
}

// The board of the station where the train has stopped. The game's title is drawn over the board.
static void stationBoard(Figure& line) {
    // The board is centred on the middle of the scene: 286 + 388 / 2 = 480.
    constexpr Area at{286, 12, 388, 72};
    for (const double x : {at.x + 26, at.x + at.w - 26}) line.add(matter::wood, plate(x - 6, 0, 12, 100, 2), 0x7c4420);
    line.add(matter::wood, plate(at, 8), down(at.y, at.y + at.h, {0xc88048, 0x7c4420}));
    line.add(matter::wood, plate(at.grown(-6), 5), down(at.y, at.y + at.h, {0x3c2430, 0x20101c}), [=](cairo_t* c) {
        // Two grooves, 24 and 48 below the top edge, divide the height of 72 into three equal
        // planks.
        for (const double y : {at.y + 24, at.y + 48}) drawn(curve({{at.x, y}, {at.x + at.w, y}}), {0x080408, .7}, 2)(c);
    });
    for (const double x : {at.x + 3, at.x + at.w - 3})
        for (const double y : {at.y + 3, at.y + at.h - 3}) line.add(matter::cast(metal::gold), disc({x, y}, 4.4));
}

// Paints from far to near: sky, mesas, ridge and sand, canyon walls, train, then poles and cacti.
// Day and night share the shapes and differ in colours, in the height of the sun or moon and in a
// few lights.
void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const SunOrMoon light{{740, night ? 34. : 96.}, night ? 0x90a8e8u : 0xffe090u, .9};
    sky(scene, night ? Tones{0x080c30, 0x282868, 0x783858, 0x783858} : Tones{0x2868c8, 0xf0a878, 0xffd070, 0xffc060}, light,
        {.colour = night ? 0x303060u : 0xffffffu, .amount = .3, .lowest = 240});
    if (night) stars(scene, 160, 260);
    night ? fullMoon(scene, light.at, 24) : glowSpot(scene, light.at, 110, 0xfff0b0);
    Layer mesas = scene.blank();
    // Each mesa is one outline moved to its top. The gradient starts there but ends at 340 for all
    // four, so their feet match in tone whatever their height.
    for (const Point top : Line("170,44 330,150 640,170 850,66"))
        painted(moved(facet("-130,300 -74,70 -60,8 -44,0 38,0 50,14 60,66 140,300"), top),
                down(top.y, 340, night ? Tones{0x402848, 0x281830} : Tones{0xe07040, 0xf0b078}))(mesas);
    carve(mesas, {.width = 22, .ledge = 40, .light = night ? 0x705878u : 0xffc088u, .shade = night ? 0x140c20u : 0x8a3020u});
    mesas.put(scene);
    ridge(scene, {.y = 320, .height = 6, .width = 300, .crest = night ? 0x503040u : 0xf8cc88u, .foot = night ? 0x24141cu : 0xc88040u,
                  .fade = 250, .roughness = 0});
    // The sand is calculated from a horizon at 312 but clipped to start at 324, which keeps it off
    // the foot of the ridge.
    clipped(plate(0, 324, sceneWidth, 250),
            sand({.horizon = 312, .bottom = sceneHeight, .light = night ? 0xa08898u : 0xfff0c0u, .shade = night ? 0x0c0814u : 0x8a4418u}))(scene);
    canyonWalls(scene, night ? Tones{0x30203c, 0x584060, 0x886888} : Tones{0xb04c28, 0xf09050, 0xffc070}, night ? 0x8c7098 : 0xffd090,
                night ? 0x0c0818 : 0x702418);
    constexpr double rails = 88;
    Figure train(scene);
    express(train, rails);
    stationBoard(train);
    train.outline({0x200c04, .8}, 1);
    place(scene, train.canvas, 3);
    // The smoke starts at x = 162, the middle of the chimney, 2 units below its rim. It takes its
    // height from rails and so moves with the train.
    plume(scene, {.foot = {162, rails - 68}, .height = 80, .width = 90, .drift = 130, .lit = white, .shaded = night ? 0x6870a8u : 0xc0c8e0u, .strength = .95});
    Figure near(scene);
    // Poles and cacti are mirrored about x = 480, but the cacti differ in size from side to side,
    // which keeps the view from looking symmetrical.
    for (const double side : {-1., 1.}) {
        const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
        near.add(matter::wood, together({wire({at(396, 540), at(396, 16)}, 8), wire({at(370, 32), at(422, 32)}, 6)}), night ? 0x24140c : 0x6a3c1c);
        for (const double out : {374., 418.}) near.add(matter::glass, oval(at(out, 24), 4, 6), 0x58e0c8);
        saguaro(near, at(462, 344), side < 0 ? 1.2 : .8, night ? 0x1c4030 : 0x48a848);
        saguaro(near, at(470, 560), side < 0 ? 1.1 : 1.7, night ? 0x1c4030 : 0x58b048);
    }
    near.outline({0x200c04, .6}, 1);
    place(scene, near.canvas, 3);
    // These glows follow the poles and cacti, so the firelight falls on them too.
    if (night)  // the light of camp fires
        for (const double x : {20., 940.}) glowSpot(scene, {x, 470}, 190, {0xff8028, .7});
    // The wires end at the glass insulators: those at 418 and 374 from the middle lie at x = 62
    // and 106 on the left. The second wire hangs lower, to 61.2 against 52.4.
    for (const double x : {62., 106.}) drawn(curve({{x, 24}, {480, 40 + x * .2}, {960 - x, 24}}), {0x201008, .8}, 1.4)(scene);
    for (const Point at : Line("150,33 236,41 706,43 800,34 870,28")) {  // sparks on the telegraph wires
        glowSpot(scene, at, 22, {0x70d8ff, .8});
        painted(star(at, 4, 9, 2), white)(scene);
    }
    // The grading comes last, while the scene is still a layer of its own, so it affects the whole
    // picture but not what lies under it.
    grade(scene, .15, 1.2, .08);
    scene.put(under);
}

}  // namespace art::slot_fravoskel
