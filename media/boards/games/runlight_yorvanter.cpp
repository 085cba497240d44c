// A brick hall round a turning furnace.
#include "media/boards/Award.h"
#include "media/boards/lights/LightArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Garments.h"
#include "media/parts/Gems.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/parts/Strides.h"
#include "media/tables/TablePerson.h"

namespace art::runlight_yorvanter {

// The same value returns as the third tone of heat and as the second colour in tile(), so a new
// hue has to be entered there too.
constexpr Colour ember = 0xff6a1a;
const Tones heat{0xfffbe0, 0xffd040, 0xff6a1a, 0x8a1404};

// A tooth takes up one share of 1 / teeth of the circle and gives four points: the outer two at
// the root, radius * (1 - depth), the inner two at the full radius. The straight edge from .62 to
// the next tooth's 0 is the gap. Taking off .31, half of .62, centres tooth 0 on angle zero. With
// radius 49, 8 teeth and depth .24 the outline has 32 points between 37.24 and 49.
static Shape cog(Point centre, double radius, int teeth, double depth = .2) {
    Line edge;
    for (int i = 0; i < teeth; ++i)
        for (const auto& [share, reach] : {std::pair{0., 1 - depth}, {.16, 1.}, {.46, 1.}, {.62, 1 - depth}})
            edge.push_back(polar(centre, 2 * pi * (i + share - .31) / teeth, radius * reach));
    return facet(edge);
}

// ---------------------------------------------------------------- the lamps

static void fire(Figure& figure) {
    const Shape tongue = blob("52,1 | 60,22 74,38 | 80,24 | 90,52 86,78 68,96 36,97 14,80 12,54 24,32 | 30,46 | 38,22");
    figure.add(matter::wax, tongue, down(0, 98, {0xffe060, 0xff9a1c, 0xf05a0c}));
    // Both inner flames are the same tongue, shrunk about a point near its foot, so that they stay
    // seated at the base and the hot core doesn't float in the middle.
    figure.mark(scaled(tongue, {50, 96}, .66, .68), down(30, 96, {0xfff6b0, 0xffd040}));
    figure.mark(scaled(tongue, {50, 95}, .34, .38), 0xfffff4);
}

static void flash(Figure& figure) {
    figure.add(matter::lacquer(5), facet("46,1 82,1 60,36 86,36 26,99 42,56 16,56"), down(0, 100, {0xffffff, 0x9ff0ff, 0x2f9cf0}));
}

static void gear(Figure& figure) {
    figure.add(matter::forged(metal::chrome, 4), cog({50, 50}, 49, 8, .24));
    figure.add(matter::forged(metal::brass, 3), disc({50, 50}, 25));
    figure.mark(disc({50, 50}, 11), 0x1a1e2c);
}

static void gem(Figure& figure) { cutGem(figure, "26,12 74,12 97,40 50,96 3,40", 0xa860ff); }

static void housing(Figure& figure) {
    figure.add(matter::forged(metal::steel, 4), plate(1, 1, 98, 98, 22));
    for (const Point at : Line{"14,14 86,14 14,86 86,86"}) rivet(figure, at, 3.6, metal::brass);
    // The inner radius of 38 is one unit less than the enamel disc of 39 that lamp() lays on the
    // housing afterwards, so no gap opens between brass and enamel.
    figure.add(matter::cast(metal::brass), ring({50, 50}, 43, 38));
}

// ---------------------------------------------------------------- the hall

// A cog with a deep rim. The side towards the fire is lit, the other one dark.
static void spokedWheel(Figure& works, Point at, double radius, int teeth, const Tones& metal) {
    // The gradient behind the spokes and the wash over the wheel both take their direction from
    // this angle, so light and shade agree on a wheel wherever it stands.
    const double towards = angleOf(at, {480, 320});
    works.add(matter::forged(metal, 6), cog(at, radius, teeth, .15));
    works.mark(disc(at, radius * .7), around(polar(at, towards, radius * .5), radius * 1.1, {0x7a2408, 0x1c1018, 0x080a12}));
    std::vector<Shape> spokes;
    // Five spokes stand 72 degrees apart, turned by .3 so that none points straight along angle
    // zero. They run to .76 of the radius, and the brass ring from .7 to .78, which is added after
    // them, hides their ends.
    for (int i = 0; i < 5; ++i) spokes.push_back(strand({at, polar(at, i * 2 * pi / 5 + .3, radius * .76)}, radius * .26, radius * .16));
    works.add(matter::cast(metal), together(spokes));
    works.add(matter::cast(metal::brass), ring(at, radius * .78, radius * .7));
    // The wash reuses the wheel's own outline, so nothing beside the teeth is tinted. It runs from
    // a faint orange at the rim nearest the fire to dark blue at .66 opacity on the opposite rim.
    // The hub rivet comes later and keeps its full brightness.
    works.mark(cog(at, radius, teeth, .15), along(polar(at, towards, radius), polar(at, towards, -radius),
        {{0, {0xff7a20, .2}}, {.45, {0x0a1430, .2}}, {1, {0x0a1430, .66}}}));
    rivet(works, at, radius * .2, metal::copper);
}

// Bricks, blue in the evening light except where the fire lights them.
static void brickwork(Layer& scene, Point fire) {
    perPixel(scene, [fire](double x, double y) {
        // The glow is 1 at the fire, about .37 at a distance of 270 and .02 at 540. The pink below
        // is complete at a glow of .4 but the yellow only at 1, which leaves a pink belt between
        // the yellow centre and the blue wall.
        const double near = distance(fire, {x, y}) / 270, glow = std::exp(-near * near);
        const Colour brick = mix(0x2c4488, 0x5078c4, fractalNoise(x / 160, y / 60, 3, 4));
        return mix(mix(brick, 0xd0487c, smooth(0, .4, glow)), 0xffb848, smooth(.1, 1, glow));
    });
    // Thirty rows of 22 make 660, enough for a scene 640 high. Odd rows start half of the 52 pitch
    // further right, which gives the bond, and both starts, -40 and -14, lie left of the edge so
    // that no row begins with a hole. Bricks of 50 by 20 leave joints of 2.
    for (int row = 0; row < 30; ++row)
        for (double x = -40 + 26 * (row % 2); x < 960; x += 52) {
            // One noise value decides both the tint and its strength: .8 warms the brick at .096
            // opacity, .2 darkens it at .24. It depends on the position alone, so a brick keeps
            // its tint whenever the wall is painted.
            const double tone = noise(x, row * 3.7);
            painted(plate(x + 1, row * 22. + 1, 50, 20, 3), tone > .5 ? Colour{0xffd0a0, .12 * tone} : Colour{0x1c1028, .3 * (1 - tone)})(scene);
            drawn(plate(x + 1, row * 22. + 1, 50, 20, 3), {0x2c1420, .55}, 1.6)(scene);
        }
}

// A crucible that tips its melt into the pit below.
static void pour(Layer& scene, Point lip, double side, double depth) {
    // Offsets count from the lip, and x is mirrored by side. With side 1 a positive x lies to the
    // left: from a lip at 252 the pot reaches left, while the foot of the stream falls between 256
    // and 269.
    const auto at = [=](double x, double y) { return LinePoint(lip.x - side * x, lip.y + y); };
    Layer melt(scene);
    painted(blob({at(-3, -7), at(-15, 10), {at(-17, depth), corner}, {at(-4, depth), corner}, at(-4, 18), at(8, 2)}), along(at(-18, 0), at(-2, 0),
        {0xffb030, 0xfff8c0, 0xffa020}))(melt);
    // A shadow without offset acts as a halo. It has to be drawn before the melt is put, or it
    // would lie over the stream instead of round it.
    shadow(scene, melt, 0xff7a1c, {0, 0}, 14, 1.6);
    melt.put(scene);
    // The area reaches 130 to both sides of the lip, so the pot fits whichever way side turns it.
    // The pot is placed after the stream and covers the point where the two meet.
    Figure pot(scene, Area{lip.x - 130, lip.y - 110, 260, 190});
    pot.add(matter::cast(metal::brass), wire({at(52, -100), at(52, -10)}, 6));
    pot.add(matter::forged(metal::iron, 6), blob({{at(-2, -6), corner}, {at(88, -42), corner}, at(104, 10), at(78, 46), at(40, 50), at(12, 26)}));
    pot.mark(blob({{at(0, -6), corner}, at(40, -30), {at(86, -41), corner}, at(46, -12)}), along(at(0, 0), at(90, 0), {0xfff6b0, 0xff8a1c}));
    pot.add(matter::cast(metal::brass), together({wire({at(8, 20), at(46, 8), at(100, -14)}, 6), disc(at(52, 4), 10)}));
    place(scene, pot.canvas, 5);
    glowSpot(scene, at(-10, depth), 120, {0xff8a20, .7});
}

static void goggles(Figure& figure, const Face& face) {
    const auto at = [&](double x, double y) { return onHead(face, x, y); };
    // The measures below are multiples of the face size, which lets the same goggles fit the lever
    // worker at 15 and the engineer at 37. The brass discs of .42 under glass of .3 leave a rim of
    // .12, or about 4.4 on the engineer.
    const double u = face.size;
    figure.add(matter::hide, strand({at(-1.16, -.66), at(0, -1), at(1.16, -.66)}, u * .26, u * .26), 0x6a3418);
    for (const Point glass : {at(-.46, -.96), at(.5, -.96)}) {
        figure.add(matter::cast(metal::brass), disc(glass, u * .42));
        figure.add(matter::glass, disc(glass, u * .3), around(glass - Point{.08, .1} * u, u * .4, {0xd8fff8, 0x2ab0b8, 0x0c4a5c}));
    }
    figure.smudge(oval(at(-.66, .56), u * .2, u * .09, -.4), {0x3c2430, .5}, 1.4);
}

// Shared by the lever worker's trousers and the engineer's coat, so that the two figures match.
constexpr Hue overall{0x8ac0ff, 0x3c70c8, 0x1c3878};

// A worker who pulls with all her weight on the lever that feeds the furnace.
static void leverWoman(Figure& figure) {
    const double u = 15;
    const Actor her{.face = {.centre = {748, 261}, .size = u, .skin = 0xffc89c, .iris = 0x2a9c8a, .eyeSize = .9, .smile = .9, .skull = Skull::square, .nose = Nose::straight,
                             .turn = -.4, .nod = .1},
                    .hair = {hairHue::auburn, Haircut::bun, -.3}, .tilt = .1, .hips = {-1.9, 4.3}, .shoulderDrop = -.3, .spineBow = .5};
    // The lever goes in before the body and so stands behind her. Both hands are worked out from
    // these two points further down and follow if the lever is moved.
    const Point pivot{654, 474}, knob{686, 292};
    figure.add(matter::forged(metal::iron, 4), together({plate(pivot.x - 34, pivot.y - 16, 68, 20, 5), disc(pivot - Point{0, 16}, 20)}));
    figure.add(matter::cast(metal::steel), wire({pivot - Point{0, 16}, knob}, 9));
    figure.add(matter::lacquered, disc(knob, 12), 0xe8301c);
    body(figure, her);
    for (const Stride& leg : {Stride{1, {1.1, 12.3}, .2, -1, 1.7}, Stride{-1, {-4.4, 11.9}, 2.95, -1, 1.7}}) {
        stride(figure, her, leg, overall, {0xb07848, 0x6c3c1c, 0x301808});
        const auto [hip, knee, ankle] = jointsOf(her, leg);
        // The boot begins 40 per cent of the way from knee to ankle and covers the trouser leg
        // that stride() has just drawn.
        figure.add(matter::hide, strand({between(knee, ankle, .4), ankle}, u * 1.05, u * .86), 0x7a4420);
    }
    const Sleeves sleeves{.covered = .62, .cloth = {0xffffff, 0xf0e0c8, 0xa88c78}, .cuff = 0xffc850, .flare = 1.1};
    // The arms expect a hand as an offset from the neck in units of u, so a point of the scene is
    // converted here. The first grip lies .17 of the way down the lever, at about 681, 323, and is
    // then moved 10 to the right.
    const auto towards = [&](Point grip) { return (grip - her.neck()) * (1 / u); };
    // This arm is added before the blouse, the apron and the head, which therefore overlap it. The
    // other one is added last and lies in front of them.
    sleevedArm(figure, her, {.side = 1, .hand = towards(between(knob, pivot, .17) + Point{10, 0}), .grasp = Grasp::closed}, sleeves);
    figure.add(matter::cloth, her.covering(toTheThroat), across(her.at(-1.2, 0), her.at(1.4, 1), sleeves.cloth));
    const auto on = [&](double x, double y) { return LinePoint(her.at(x, y), true); };
    figure.add(matter::hide, blob({on(-.6, .3), on(.6, .3), on(.8, .6), on(1.08, .86), on(1.1, 1.3), on(-1.1, 1.3), on(-1.08, .86), on(-.8, .6)}), across(her.at(-1, .3), her.at(1.4, 1.4), {0xe8a060, 0xa8622c, 0x5c2c10}));
    for (const double side : {-1., 1.}) figure.add(matter::hide, wire({her.at(side * .6, -.01), her.at(side * .5, .34)}, u * .3), 0x9a5428);
    figure.add(matter::cast(metal::brass), wire({her.at(-.98, .76), her.at(0, .8), her.at(.98, .76)}, u * .34));
    // The callback ignores the context it is given and draws into the figure it has captured, so
    // the goggles become part of the same drawing as the head.
    head(figure, her, [&](cairo_t*) { goggles(figure, her.face); });
    sleevedArm(figure, her, {.side = -1, .hand = towards(between(knob, pivot, .08) + Point{8, 0}), .grasp = Grasp::closed}, sleeves);
}

// The works in full operation: brick in firelight, wheels that turn, and gold that is poured beside the furnace.
static void hall(Layer& scene) {
    brickwork(scene, {480, 330});
    Figure far(scene, Size{960, 640});
    // The wheels of a pair mesh: the left centres are about 115 apart while the radii add up to
    // 130, so the teeth reach into each other by roughly their own depth. Move or resize the two
    // together. The tooth count also picks the metal, bronze for 14 and brass for 9.
    for (const auto& [at, radius, teeth] : {std::tuple{Point{196, 420}, 84., 14}, {{300, 470}, 46., 9}, {{772, 420}, 84., 14}, {{668, 472}, 46., 9}})
        spokedWheel(far, at, radius, teeth, teeth > 10 ? metal::bronze : metal::brass);
    place(scene, far.canvas, 5);
    pour(scene, {252, 226}, 1, 290);
    Figure person(scene, Area{600, 200, 250, 300});
    leverWoman(person);
    person.outline({0x0a0c1c, .9}, 1.3);
    place(scene, person.canvas, 4);
    // The pit must follow pour(). The stream ends at 226 + 290 = 516, inside the trough's span of
    // 476 to 520, and the trough covers its cut-off end.
    Figure pit(scene, Area{90, 460, 780, 80});
    pit.add(matter::forged(metal::steel, 5), plate(106, 476, 748, 44, 14));
    pit.mark(plate(116, 483, 728, 24, 10), down(483, 507, {0xfff6b0, 0xffb030, 0xf0601c}));
    place(scene, pit.canvas, 4);
    // The light comes after the figures, so that it falls on the worker and the machinery as well
    // as on the wall. Its centre is the point given to brickwork().
    glowSpot(scene, {480, 330}, 330, {0xff9a30, .5});
    motes(scene, 90, {110, 140}, {850, 500}, {0xffe070, 0xff9a24}, 4);
}

// A channel of iron in which a remainder of the melt glows.
static void channel(Layer& scene, const Shape& path) {
    Figure trough(scene, Size{960, 640});
    // Strokes of 54, 36, 24, 13 and 4.5 follow the same path, wide ones first. That leaves iron
    // walls of 9 and a dark strip of 6 on either side of the melt, whatever way the path bends.
    trough.add(matter::forged(metal::iron, 5), drawn(path, white, 54));
    trough.mark(drawn(path, 0x08060a, 36));
    place(scene, trough.canvas, 5);
    Layer melt(scene);
    drawn(path, 0xd8380c, 24)(melt);
    shadow(scene, melt, 0xff5a10, {0, 0}, 9, 1.4);
    melt.put(scene);
    drawn(path, 0xff7a1c, 13)(scene), drawn(path, 0xffc850, 4.5)(scene);
}

// Declared ahead because works() calls it before its definition.
static void furnace(Figure&, Point centre, double radius);

// The engineer, who grins at the player and holds a large spanner.
static void engineer(Figure& figure) {
    const TablePerson her{.face = {.centre = {104, 144}, .size = 37, .skin = 0xffc89c, .iris = 0x2a9c8a, .eyeSize = .86, .smile = .8, .skull = Skull::square,
                                   .nose = Nose::straight, .turn = .3, .wry = .5, .wing = .8},
                          .hair = {hairHue::auburn, Haircut::bun, .3}, .coat = overall, .rim = 304, .cuff = 0xffc850,
                          .dress = [](Figure& figure, const TablePerson& who) {
                              const auto at = [&](double x, double y, bool sharp = false) { return who.chest(x, y, sharp); };
                              // The straps end at 2.6, just below the apron's top edge at 2.4, and
                              // go in first so that the apron hides their ends. The rivets at 2.56
                              // sit on the joins.
                              figure.add(matter::hide, together({wire({at(-.7, 1.8), at(-.66, 2.6)}, 8), wire({at(.7, 1.8), at(.66, 2.6)}, 8)}), 0x9a5428);
                              figure.add(matter::hide, blob({at(-.8, 2.4, true), at(.8, 2.4, true), at(1.1, 3.4), at(1.2, 5, true), at(-1.2, 5, true),
                                  at(-1.1, 3.4)}),
                                         down(at(0, 2.4).y, 304, {0xd88848, 0x8a4c20}));
                              for (const double side : {-1., 1.}) rivet(figure, at(side * .66, 2.56), 4.4, metal::brass);
                          },
                          .adorn = [](Figure& figure, const TablePerson& who) { goggles(figure, who.face); },
                          .handsFree = false};
    tablePerson(figure, her);
    const Point grip = her.chest(2.5, .9);
    const Shape jaw = blob("-4,-50 | -10,-70 -2,-90 | 10,-70 20,-68 | 36,-82 | 40,-62 28,-46 |");
    // The spanner is drawn about its own origin and then moved to the grip, next to where the
    // first arm puts its hand. It goes in after the body and before the arms, so that the fingers
    // close over the shaft.
    figure.add(matter::forged(metal::chrome, 4), moved(together({wire("-6,44 12,-50", 15), jaw}), grip));
    armOf(figure, her, 1, {2.1, 2.9}, {2.46, 1.1}, Hold::grips);
    armOf(figure, her, -1, {1.8, 3.1}, {1.2, 3.9}, Hold::rests);
}

// The works by night, lit by the furnace.
static void works(Layer& scene) {
    brickwork(scene, {500, 200});
    Figure far(scene, Area{0, 58, 960, 244});
    // An arch spans exactly the 150 to the next pillar, so the row joins up, and the last arch
    // runs out past the right edge. Nothing is built left of 300, where the engineer's figure
    // stands.
    for (double x = 300; x < 1000; x += 150) {
        far.add(matter::forged(metal::iron, 3), plate(x, 50, 18, 260));
        far.add(matter::cast(metal::iron), wire({{x, 96}, {x + 75, 70}, {x + 150, 96}}, 9));
    }
    for (const auto& [at, radius, teeth] : {std::tuple{Point{354, 120}, 66., 12}, {{452, 188}, 52., 10}, {{930, 120}, 70., 13}, {{830, 190}, 54., 10}})
        spokedWheel(far, at, radius, teeth, teeth > 11 ? metal::iron : metal::bronze);
    far.canvas.put(scene);
    // The veil fades from .3 at the top of the band to nothing at 302. Painted between the far and
    // the near figure, it sets back the wall and wheels but leaves the furnace clear.
    filled(down(58, 302, {{0, {0x3a1428, .3}}, {1, {0x3a1428, 0}}}))(scene);
    Figure near(scene, Area{0, 58, 960, 244});
    furnace(near, {500, 178}, 104);
    // Two chains of ten links. The step of 17 raises int(y / 17) by one per link, starting from 3,
    // so wide and narrow rings take turns. A different step needs the same divisor.
    for (const double x : {282., 770.})
        for (double y = 52; y < 210; y += 17) near.add(matter::cast(metal::iron), ring({x, y}, int(y / 17) % 2 ? 9 : 6, int(y / 17) % 2 ? 5 : 3));
    place(scene, near.canvas, 4);
    glowSpot(scene, {500, 178}, 210, {0xff8a30, .5});
    // The seed comes from the position, which makes the two plumes differ from each other yet look
    // the same at each drawing.
    for (const double x : {330., 640.}) plume(scene, {.foot = {x, 236}, .height = 170, .width = 84, .drift = 20, .lit = 0xe8f4ff, .shaded = 0x4a6a90,
        .strength = .5, .seed = int(x)});
    Figure person(scene, Area{0, 58, 300, 244});
    engineer(person);
    person.outline({0x0a0c1c, .9}, 1.6);
    place(scene, person.canvas, 4);
    motes(scene, 40, {380, 70}, {860, 240}, {0xffd060, 0xff8a24}, 3);
}

// Sizes are shares of the radius, since the furnace is drawn at 104, 143 and 57. The order
// matters: the glowing disc of .77 overlaps the brass ring's inner edge at .76, and the small ring
// of .27 to .35 comes after the blades to cover their inner ends.
static void furnace(Figure& figure, Point centre, double radius) {
    figure.add(matter::forged(metal::steel, radius * .04), cog(centre, radius, 20, .09));
    figure.add(matter::cast(metal::brass), ring(centre, radius * .84, radius * .76));
    figure.mark(disc(centre, radius * .77), around(centre, radius * .8, heat));
    // Nine blades sweep outwards while turning by .42 radians, all the same way, which gives the
    // wheel a sense of rotation. They reach .78 of the radius and so end on the brass ring.
    for (int i = 0; i < 9; ++i) {
        const double angle = 2 * pi * i / 9;
        figure.add(matter::forged(metal::iron, radius * .03),
                   strand({polar(centre, angle, radius * .3), polar(centre, angle + .3, radius * .55), polar(centre, angle + .42, radius * .78)},
                          radius * .07, radius * .15));
    }
    figure.add(matter::cast(metal::brass), ring(centre, radius * .35, radius * .27));
    for (int i = 0; i < 10; ++i) rivet(figure, polar(centre, 2 * pi * i / 10, radius * .885), radius * .03, metal::copper);
}

static void addFurnace(Gallery& gallery) {
    namespace named = boards::furnace;
    addSketch(gallery, named::disc.key, [](Figure& figure) { furnace(figure, {150, 150}, 143); });
    // The opening through which the melt leaves the furnace.
    gallery.add(named::side.key, [](cairo_t* c, const Wanted&) {
        // The centre lies on the left edge, so only the right half of the oval falls at positive
        // x. The colour is fully transparent at 60, the oval's half height.
        painted(oval({0, 80}, 34, 60), around({0, 80}, 60, {{0, 0xfff4b0}, {.4, 0xff9a28}, {1, {0xc82808, 0}}}))(c);
    });
    gallery.add(named::frame.key, [](cairo_t* c, const Wanted&) {
        Figure frame(c);
        // The stroke of 7 is centred on the plate's edge and so covers .5 to 49.5, with the middle
        // left open.
        frame.add(matter::cast(metal::brass), drawn(plate(4, 4, 42, 42, 8), white, 7));
        frame.canvas.put(c);
    });
    gallery.add(named::light.key, [](cairo_t* c, const Wanted& wanted) {
        clipped(plate(0, 0, wanted.size.w, wanted.size.h, 4), filled(down(0, wanted.size.h, {{.6, {0xff9a30, 0}}, {1, {0xff9a30, .2}}})))(c);
    });
    gallery.add(named::discGlow.key, [](cairo_t* c, const Wanted&) {
        // The colour is solid out to 60.5, then sinks through ember to nothing at 110.
        filled(around({110, 110}, 110, {{.55, 0xffc040}, {.7, alpha(ember, .65)}, {1, alpha(ember, 0)}}))(c);
    });
    gallery.add(named::zoom.key, [](cairo_t* c, const Wanted&) { starburst(c, {100, 100}, 98, 18, 0xffd870, 2); });
    addSpray(gallery, named::sparks, "rate='70' life='1.3' speed='260' gravity='60' size='26' endSize='8' colour='ffe9a0' endColour='ff4a0a' additive='1'", particle::streak);
    // Gravity has the opposite sign to that of the other sparks, so these are pulled the other
    // way.
    addSpray(gallery, named::sideSparks,
             "rate='26' life='1' speed='90' gravity='-70' size='26' endSize='4' colour='ffd060' endColour='ff3a0a' additive='1'", particle::spark);
}

TileLook tile();

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    // The look is static because the drawers made by lightGallery() hold references to it and run
    // after this function may have returned; a local one would leave them dangling. The order of
    // the four figures matters too: lamp() picks one by the digit in the symbol, so 1 is fire, 2
    // flash, 3 gear and 4 gem.
    static const LightLook look{{"runlight_yorvanter", 0x4a5878, 0x222c42, ember, &metal::steel, {}, {}, typeface::speed},
                                {fire, flash, gear, gem}, housing, hall, works, {{0xa81c08, 0xff7a1c, 0xffd860, 0xffffff}, 0}, {}, channel};
    Gallery all = lightGallery(spec, look);
    addFurnace(all);
    addAward(all, {tile(), {ornament::gears({&metal::brass, &metal::steel, &metal::copper}), signs::notched}, hall, cheering(engineer, {240, 304}, 214), cheering(fire, {100, 100}, 200), {fire, gear, gem, flash}});
    return all;
}

static void sparkingDisc(Figure& figure) {
    furnace(figure, {90, 67}, 57);
    // A fixed seed gives the same sparks at each drawing. They start between 58 and 66, just
    // outside the furnace's 57, and lean one radian off the outward direction, as if flung from a
    // spinning wheel.
    SeededRandom random(4);
    for (int i = 0; i < 22; ++i) {
        const double angle = 2 * pi * i / 22, from = random.between(58, 66);
        const Point root = polar({90, 67}, angle, from), tip = polar(root, angle + 1, random.between(12, 26));
        // Sparks whose tips come too near the top edge are left out. Their random numbers have
        // been drawn by then, so the remaining sparks stay as they are.
        if (tip.y > 4) figure.mark(leaf(root, tip, 1.9), along(root, tip, {0xffffff, 0xffb030}));
    }
    figure.stamp([](cairo_t* c) {
        // The shift comes before the scale and is therefore not shrunk: y becomes .74 * y - 38,
        // which puts the engineer's area of 58 to 304 at about 5 to 187.
        cairo_translate(c, 0, -38);
        cairo_scale(c, .74, .74);
        Figure her(c, Area{0, 58, 240, 246});
        engineer(her);
        her.canvas.put(c);
    });
}

TileLook tile() { return {"runlight_yorvanter", "The Ember Engine", 0x222c42, 0xff6a1a, metal::steel, sparkingDisc, typeface::speed, "余烬引擎"}; }

}  // namespace art::runlight_yorvanter
