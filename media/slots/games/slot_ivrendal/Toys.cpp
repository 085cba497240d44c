/*
 * Draws the toys of the reels as woolly pictures that move with a phase. Parts are added from back
 * to front, so the order of the calls decides what covers what, and many pictures close with an
 * outline round all that came before. The waving hand rests on feltCloud, while colossus shrinks
 * the helicopter and the taxi and sets them, with small felt houses, around the towering giant. No
 * state is kept between calls: the phase alone brings the motion and is handed down to the smaller
 * pictures.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Folk.h"
#include "media/parts/Ivrendal.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Wool.h"
#include "media/slots/games/slot_ivrendal/Symbols.h"

namespace art::slot_ivrendal {

constexpr std::uint32_t cream = 0xfff2d8, ink = 0x241038;

void farIvrendal(Figure& figure, double phase) {
    figure.view({-18, 1.5}, 177);
    ivrendal(figure, phase);
    figure.view();
}

// The outline is written one unit wide around 0,0 and scaled by width. At 140 and {75, 112} its
// points reach from x = 5 to 145 and from y = 70 to about 134, the same height as the gradient
// spans.
void feltCloud(Figure& figure, Point at, double width) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, width, width), at); };
    const Shape outline = placed(blob("-.5,.1 -.46,-.08 -.3,-.08 -.2,-.24 .02,-.2 .14,-.3 .32,-.2 .34,-.08 .48,-.06 .5,.1 .3,.16 -.3,.16"));
    figure.add(matter::felt, outline, down(at.y - width * .3, at.y + width * .16, {0xffffff, 0xc4dcff}),
               drawn(placed(blob("-.45,.08 -.41,-.05 -.27,-.04 -.18,-.19 .02,-.15 .14,-.25 .28,-.16 .3,-.04 .43,-.02 .45,.08 .3,.12 -.3,.12")),
                     {0x8cb0f0, .8}, width * .016));
}

// The giant in his town.
void colossus(Figure& figure, double phase) {
    ivrendalTowering(figure, phase);
    // The toys get the giant's own phase, so that they keep time with him. The inner parameter
    // hides the outer figure, which makes the art draw into the zoomed one.
    const auto toy = [&](Point at, double zoom, const SymbolArt& art) { zoomed(figure, {75, 67}, at, zoom, [&](Figure& figure) { art(figure, phase); }); };
    toy({124, 34 + 4 * swing(phase)}, .36, helicopter);
    // Tiny houses between the giant's boots.
    feltHouse(figure, {-4, 312, 24, 70}, {0x8cf0dc, 0x20b4a4, 0x086068}, 3);
    feltHouse(figure, {62, 302, 27, 80}, {0xffe48c, 0xfcb424, 0xa85c08}, 6);
    feltHouse(figure, {128, 314, 24, 70}, {0xa8c8ff, 0x4880f0, 0x1c3490}, 8);
    // Last, so the taxi drives in front of the houses.
    toy({40, 338}, .34, feltTaxi);
}

// A mitten waves out of a cloud.
void wavingHand(Figure& figure, double phase) {
    const double turn = -.08 + .2 * swing(phase, 2);
    const Point wrist{75, 98};
    // Shapes are written with the wrist at 0,0. They move there first and then turn about it, so
    // the mitten pivots at the cuff; turning first would swing them about a far point.
    const auto placed = [&](const Shape& shape) { return turned(moved(shape, wrist), wrist, turn); };
    const Drawing stripes = [&](cairo_t* c) {
        for (double y = -82; y < 10; y += 22) painted(placed(plate(-60, y, 120, 10)), 0xfff2d8)(c);
        stitches({wrist.x - 60, wrist.y - 96, 120, 110}, 8, 0x70141c)(c);
    };
    const Paint yarn = along({30, 10}, {120, 110}, {0xff8c70, 0xf04c48, 0xb02840});
    figure.add(matter::knitted, placed(blob("18,-8 34,-24 48,-42 60,-38 58,-22 40,0 20,8")), yarn, stripes);
    figure.add(matter::knitted, placed(blob("-28,6 -32,-30 -30,-66 -14,-86 8,-88 26,-74 31,-44 28,-10 24,6")), yarn, stripes);
    figure.add(matter::felt, placed(star({-2, -42}, 5, 21, 10)), 0xffc82c, fuzz({30, 20, 90, 80}, white));
    figure.mark(drawn(placed(star({-2, -42}, 5, 16, 7.4)), 0xa85c08, 1.6));
    woollenCuff(figure, wrist + dial(turn, -4), 66, turn, {0xffffff, 0xfff2d8, 0xd8b890});
    feltCloud(figure, {75, 112}, 140);
    for (const double side : {-1., 1.})
        for (const double far : {58., 69.})
            figure.mark(drawn(arc(wrist - Point{0, 30}, far, -pi / 2 + side * .95 - .17, -pi / 2 + side * .95 + .17),
                              {0xfff0a0, .5 + .5 * pulse(phase, 2)}, 4));
    nameplate(figure, "SCATTER", scatterViolet, metal::brass, {75, 119});
    figure.outline({ink, .95});
    figure.halo({75, 60}, 72, {{0, {0xffe0a0, .8}}, {1, {0xffe0a0, 0}}});
}

void ballOfWool(Figure& figure, double phase) {
    const double roll = .35 * swing(phase);
    // Each needle leans across the middle, one from a head at x = 25 to a tip at 117, the other
    // from 125 to 33, and the ball added later hides the crossing.
    for (const double side : {-1., 1.}) {
        const Point head{75 + side * 50, 14};
        figure.add(matter::lacquered, strand({head, {75 - side * 42, 104}}, 6, 4), 0xffd890);
        figure.add(matter::lacquered, disc(head, 7.5), side < 0 ? 0xffc22e : 0x28c0b8);
    }
    yarnBall(figure, {75, 62}, 43, {0xff9ad8, 0xe8389c, 0x780c58}, roll);
    figure.add(matter::knitted, wire("104,92 124,100 134,90 143,98", 5), 0xf05cb0);
    nameplate(figure, "BONUS", {0xffb43c, 0xd86a10, 0x7a2c04}, metal::brass, {75, 119});
    figure.outline({0x30061c, .95});
}

void pompomGerm(Figure& figure, double phase) {
    const Hue wool{0xe4ff8c, 0x6cd02c, 0x146428}, tip{0xffe680, 0xff9a1c, 0xa03808};
    const Point middle{75, 74 - 4 * pulse(phase, 2)};
    for (int i = 0; i < 9; i++) {
        // Nine stalks, 40 degrees apart, starting at the top. The shift of i / 9 in the phase lets
        // the sway run round the body as one wave.
        const double angle = -pi / 2 + i * 2 * pi / 9, sway = .09 * swing(phase + i / 9.);
        const Point end = polar(middle, angle + sway, 55);
        // Just the tip sways. The bend at 40 stays inside the body, of size 43, which is added
        // later and hides it.
        figure.add(matter::wax, wire({middle, polar(middle, angle, 40), end}, 5), 0x2c8c30);
        pompom(figure, end, 8.5, tip, i);
    }
    pompom(figure, middle, 43, wool, 20);
    for (const double side : {-1., 1.}) {
        const Point eye = middle + Point{side * 15, -9};
        figure.add(matter::porcelain, disc(eye, side < 0 ? 14.5 : 12), white);
        // A shift of 3 puts the rim of the left pupil 4.6 + 7 = 11.6 from the eye's middle, inside
        // its 14.5. The glint must use the same shift to stay on the pupil.
        figure.add(matter::wax, disc(eye + Point{3 * swing(phase), 3.5}, side < 0 ? 7 : 5.6), 0x181028);
        figure.mark(disc(eye + Point{3 * swing(phase) - 2.4, .8}, 2.2), white);
    }
    const Shape mouth = blob({middle + Point{-17, 9}, middle + Point{0, 14}, middle + Point{17, 9}, middle + Point{9, 25}, middle + Point{-9, 25}});
    figure.add(matter::felt, mouth, 0x5c0c30, painted(oval(middle + Point{1, 25}, 9, 6), 0xff6a80));
    figure.mark(facet({middle + Point{-9, 12.5}, middle + Point{-1, 14}, middle + Point{-5, 20}}), white);
    figure.outline({0x06280c, .95});
}

void cosyMug(Figure& figure, double phase) {
    figure.add(matter::porcelain, ring({112, 78}, 24, 13), 0x3c8cf8);
    figure.add(matter::porcelain, blob("22,38 | 112,38 | 108,104 96,124 67,128 38,124 26,104"), along({20, 0}, {114, 0}, {0x9cd4ff, 0x2f7cf0, 0x103890}));
    figure.add(matter::porcelain, oval({67, 39}, 45, 11), 0x78b8ff);
    figure.mark(oval({67, 40}, 39, 8), down(32, 48, {0x4c1c0c, 0x985028}));
    // The colour test compares with the literal 72, so moving the middle one also means changing
    // the test, or it loses its pink.
    for (const Point at : {Point{52, 38}, {72, 41}, {86, 37}})
        figure.add(matter::felt, plate(at.x - 8, at.y - 8, 16, 12, 4), at.x == 72 ? 0xffc0d0u : 0xfffaf0u);
    const Shape cosy = blob("21,58 | 67,67 113,58 | 110,104 | 67,115 24,104 |");
    // The drawings run in this order, ground first, so whatever comes later shows on top. The red
    // ground covers the white base of the cosy.
    std::vector<Drawing> pattern{filled(0xf0483c), painted(blob("0,74 67,84 140,74 140,98 67,108 0,98"), cream)};
    // The stars follow the sagging band: star 3 lies at y = 97, stars 0 and 6 at 90.
    for (int i = 0; i < 7; i++) pattern.push_back(painted(star({25. + i * 14, 91. + 6 - std::pow((i - 3) / 3., 2) * 7}, 6, 7, 3), 0x14948c));
    pattern.push_back(stitches({18, 54, 100, 66}, 7, 0x601018, -8));
    figure.add(matter::knitted, cosy, white, all(pattern));
    for (const double y : {69., 101.}) sewnButton(figure, {102, y}, 6.5, 0xffc22e, 0x7a3c08);
    figure.outline({0x0a1238, .95});
    // Steam comes after the outline and so gets none. The two plumes are 30 / 90, a third of a
    // phase, apart.
    for (const double x : {52., 82.}) steam(figure, {x, 38}, 36, phase + x / 90);
}

static void buttonWheel(Figure& figure, Point hub, double turn) {
    figure.add(matter::felt, disc(hub, 18), 0x2c2440);
    sewnButton(figure, hub, 13, 0xe8ecf8, 0xf0483c, turn);
}

void feltTaxi(Figure& figure, double phase) {
    const double hop = 3 * pulse(phase, 3);
    figure.view({0, hop * .6 - 4}, 150);
    figure.add(matter::felt, plate(58, 20, 30, 17, 5), cream, painted(lettering("TAXI", {typeface::heavy, 9.5}, {73, 29}), 0x5c2c04));
    const Paint yellow = down(30, 104, {0xffec70, 0xffc21c, 0xf08c10});
    const Shape cabin = blob("32,70 | 42,42 58,34 90,34 106,42 120,70 |"), body = blob("8,72 | 20,64 74,62 126,64 142,74 | 144,100 | 134,106 16,106 | 6,100 |");
    // Cabin and windows go in before the body, whose upper edge at 62 to 64 covers their lower
    // ends.
    figure.add(matter::felt, cabin, yellow, fuzz({30, 30, 92, 42}, white));
    for (const Shape& window : {blob("43,65 | 50,46 60,42 70,42 | 70,65 |"), blob("77,65 | 77,42 88,42 98,46 108,65 |")})
        figure.add(matter::felt, window, down(40, 66, {0xd4f6ff, 0x60b8e8}));
    figure.add(matter::felt, body, yellow, fuzz({4, 60, 142, 48}, white, 2));
    for (int i = 0; i < 16; i++) figure.mark(plate(11. + i * 8, i % 2 ? 79. : 86., 8, 7), ink);
    seam(figure, "12,74 40,69 75,68 110,69 138,75", 0xfffbe0, 4.4);
    seam(figure, "12,100 75,101 138,100", 0xfffbe0, 4.4);
    figure.add(matter::lacquered, disc({138, 82}, 6), 0xfff8d0);
    figure.add(matter::lacquered, disc({11, 83}, 4.6), 0xf03840);
    // A full turn for each unit of phase joins end and start without a jump. The wheels also take
    // .4 of the hop, so they shift against the body.
    buttonWheel(figure, {36, 108 - hop * .4}, fullTurn * phase);
    buttonWheel(figure, {114, 108 - hop * .4}, fullTurn * phase);
    figure.outline({0x381804, .95});
}

void helicopter(Figure& figure, double phase) {
    figure.view({0, -5 * swing(phase)}, 150);
    const Paint mint = down(38, 112, {0xa4fff0, 0x2cc4b8, 0x0c6c78});
    figure.add(matter::felt, strand({{84, 66}, {114, 61}, {134, 53}}, 24, 9), mint, fuzz({80, 40, 70, 40}, white));
    figure.add(matter::felt, leaf({129, 60}, {139, 26}, 8), 0xff6a52);
    // The rotor seems to turn by changing its width. At phase 0 the spread is 1; at .125 the
    // cosine is 0 and .25 remains, so the blades never vanish.
    const double spread = .25 + .75 * std::abs(std::cos(fullTurn * phase * 2));
    for (const double angle : {.6, .6 + pi / 2}) figure.add(matter::wood, turned(plate(121, 50, 24, 5, 2.5), {133, 52.5}, angle + fullTurn * phase), 0xffd890);
    figure.add(matter::wood, wire("61,20 61,40", 6), 0xc87838);
    figure.add(matter::felt, oval({61, 72}, 50, 36), mint, fuzz({8, 34, 106, 76}, white, 3));
    figure.add(matter::felt, blob("11,76 | 30,84 61,87 92,84 111,76 | 102,96 82,106 61,108 40,106 20,96"), 0xff7a5c, fuzz({8, 74, 106, 36}, white, 4));
    seam(figure, "14,78 36,84 61,86 86,84 108,78", cream, 4.6);
    sewnButton(figure, {38, 62}, 16.5, 0x26357c, cream, .4 * swing(phase));
    sewnButton(figure, {74, 62}, 13.5, 0x8c1c3c, cream, -.4 * swing(phase));
    seam(figure, "42,95 54,100 68,100 80,95", 0x7a1c28, 4);
    for (const double x : {34., 88.}) figure.add(matter::wood, wire({{x, 102}, {x - 2, 118}}, 5), 0xc87838);
    figure.add(matter::wood, wire("14,114 24,119 98,119 108,114", 6), 0xffd890);
    figure.add(matter::felt, oval({61, 19}, 66 * spread, 5.5, -.03), 0xffc22e);
    figure.add(matter::lacquered, disc({61, 18}, 7), 0xff6a52);
    figure.outline({0x04242c, .95});
}

}  // namespace art::slot_ivrendal
