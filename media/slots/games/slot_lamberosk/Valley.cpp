#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_lamberosk {

void frond(Figure& figure, const Line& stem, double width, Colour colour) {
    const Line places = placesAlong(stem, width * .42);
    std::vector<Shape> leaflets;
    for (std::size_t i = 2; i < places.size(); i++) {
        const double way = double(i) / double(places.size()), angle = angleOf(places[i - 1], places[i]);
        for (const double side : {-1., 1.}) leaflets.push_back(leaf(places[i], polar(places[i], angle + side * 1.1, width * (1.35 - way)), width * .19));
    }
    leaflets.push_back(strand(stem, width * .2, width * .08));
    figure.add(matter::leaf, together(leaflets), along(stem.front(), stem.back(), {{0, colour * .6}, {1, mix(colour, 0xf0ff90, .4)}}));
}

void bone(Figure& figure, Point from, Point to, double width) {
    std::vector<Shape> parts{wire({from, to}, width)};
    for (const Point end : {from, to})
        for (const double side : {-1., 1.}) parts.push_back(disc(polar(end, angleOf(from, to) + pi / 2, side * width * .5), width * .62));
    figure.add(matter::horn, together(parts), 0xfff4dc);
}

void giantFern(Figure& figure, double phase) {
    const double sway = 4 * swing(phase, 2);
    figure.add(matter::enamel, disc({75, 62}, 52), down(10, 114, {0xe8fcff, 0x48b0f0}));
    figure.add(matter::wood, strand("70,126 70,100 75,70", 19, 12), 0x985828, scales({60, 66}, {90, 128}, 5, -pi / 2, [](Point) { return Colour(0xa86430); }));
    for (const Line& stem : {Line("75,74 60,36 40,12"), Line("75,74 42,46 8,48"), Line("75,74 38,72 12,100")})
        for (Line each : {stem, mirrored(stem, 75)}) {
            each.back().y += sway;
            frond(figure, each, 17, 0x28b848);
        }
    figure.add(matter::wax, strand("75,76 72,40 76,20 88,16 94,26 86,33 82,26", 7, 4), 0xa8f058);
    figure.add(matter::stone, blob("42,129 | 56,119 94,119 108,129 |"), 0x885830);
    figure.outline({0x06240c, .95});
}

void volcano(Figure& figure, double phase) {
    const double puff = pulse(phase, 2);
    for (const Point at : Line("112,20 92,24 76,36"))
        figure.add(matter::cloth, together({disc(at, 10 + (at.x - 76) * .12 + 2 * puff), disc(at + Point{-9, 5}, 8), disc(at + Point{10, 5}, 8)}), 0xf0e8f0);
    figure.add(matter::hide, blob("54,54 | 96,54 | 110,88 140,124 | 75,129 10,124 | 40,88"),
               along({30, 60}, {124, 110}, {0xd8a078, 0x986048, 0x583038}), leather({10, 50}, {140, 130}, 15, 0x381818, .5));
    figure.add(matter::wax, together({oval({75, 54}, 24, 8), wire("57,56 53,74", 10), wire({{70, 58}, {69, 90 + 8 * puff}}, 11),
                                      wire("82,58 83,70", 10), wire("93,56 99,84", 10)}), down(46, 100, {0xfff078, 0xff8818, 0xf03810}));
    for (const Point at : Line("46,36 34,52 114,50")) drop(figure, at - Point{0, 8 * puff}, 13, 0xff8020);
    for (const Line& stem : {Line("34,126 18,112 6,108"), Line("34,126 30,106 22,92"), Line("34,126 44,112 58,108")})
        for (const Line& each : {stem, mirrored(stem, 75)}) frond(figure, each, 9, 0x48d058);
    figure.outline({0x240c08, .95});
}

static void longNeck(Layer& scene, Point foot, double size, Colour haze) {
    placed(painted(together({oval({0, -34}, 30, 17), strand("20,-38 40,-62 44,-104", 20, 7), oval({49, -106}, 9, 5),
                             strand("-22,-36 -52,-28 -80,-34", 18, 2), wire("-16,-26 -16,0", 10), wire("16,-26 16,0", 10)}), haze), foot, size)(scene);
}

void scene(cairo_t* under, bool volcanoGlow) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, volcanoGlow ? Tones{0x300820, 0xb02818, 0xff9030} : Tones{0x1488e8, 0x90e4f8, 0xffe890}, {{890, 80}, volcanoGlow ? 0xff7020u : 0xfff8d0u, .7},
        {.colour = volcanoGlow ? 0x401018u : 0xffffffu, .amount = .4, .lowest = 200});
    painted(blob("876,96 | 916,96 | 960,190 1040,280 | 740,280 | 830,190"),
            down(96, 280, volcanoGlow ? Tones{0x401820, 0x701818} : Tones{0xa05868, 0xe0a080}))(scene);
    if (volcanoGlow) {
        painted(together({strand("884,96 876,150 850,200", 12, 3), strand("904,96 912,160 904,240", 14, 3), leaf({896, 100}, {896, 30}, 12),
                          leaf({890, 100}, {860, 50}, 7), leaf({902, 100}, {932, 50}, 7)}), down(30, 240, {0xff8818, 0xffe060, 0xff4010}))(scene);
        glowSpot(scene, {896, 90}, 200, {0xff6c20, .7});
    }
    ridge(scene, {.y = 260, .height = 30, .crest = volcanoGlow ? 0x582018u : 0x28a868u, .foot = volcanoGlow ? 0x903818u : 0x98e868u, .fade = 110});
    longNeck(scene, {10, 280}, 1.15, volcanoGlow ? 0x381418 : 0x3050a0);
    mist(scene, 230, 340, volcanoGlow ? 0xff7030 : 0xfff0b0, volcanoGlow ? .4 : .24);
    ridge(scene, {.y = 350, .height = 18, .crest = volcanoGlow ? 0x303010u : 0x70c820u, .foot = 0x0c200c, .fade = 220, .seed = 5});
    Figure near(scene);
    for (const Line& stem : {Line("-20,-10 40,20 120,16"), Line("-20,-10 20,60 70,110"), Line("-10,520 10,400 70,330"),
                             Line("-20,520 40,440 120,430"), Line("-20,540 60,510 150,540")}) {
        frond(near, stem, 34, 0x289838);
        if (stem.front().y > 0) frond(near, mirrored(stem, 480), 34, 0x289838);
    }
    for (const Point at : Line("26,462 58,474 934,462 904,476")) speckledEgg(near, at, .5, (480 - at.x) * .0004);
    if (volcanoGlow) tint(near.canvas, filled({0x801808, .35}));
    place(scene, near.canvas, 3);
    motes(scene, volcanoGlow ? 140 : 40, {0, 0}, {960, 500}, {0xff9030, 0xfff090}, 3);
    grade(scene, .15, 1.06, .25);
    scene.put(under);
}

}  // namespace art::slot_lamberosk
