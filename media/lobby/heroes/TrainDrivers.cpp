/*
 * Paints two dogs in railway uniform from one set of parts. A Driver holds the colours and the
 * height of the shoulders; trunk paints tail, legs and coat from it, and driver adds the head with
 * its cap. Each public function fills in a Driver, then calls trunk, adds what is held and the
 * arms, and calls driver last, so that the head lies over everything. Heights follow from the
 * shoulders, except for the arms and held things, which are written out for each dog.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Paws.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Faces.h"

namespace art::greeter {

namespace platform {

constexpr Hue gold{0xfff0a0, 0xffc030, 0x9a5a10}, peak{0x8a90b0, 0x1c2030, 0x080a14};

// Filled in by position, so the order of the fields matters. The height is a positive number,
// while y grows downwards: shoulders of 264 lie at y -264.
struct Driver {
    Hue coat, tan, uniform;
    double tall;  // the height of the shoulders
    Colour iris;
};

void trunk(Figure& p, const Driver& of) {
    p.add(matter::fur, strand({{-30, -18}, {-78, -14}, {-96, -40}, {-92, -70}}, 18, 6), lit({-80, -40}, 50, of.coat));
    for (const double side : {-1., 1.}) {
        Clay(p).mass(oval({side * 40, -30}, 32, 32), .8).finish(matter::fur, filled(lit({side * 40 - 8, -40}, 44, of.coat)));
        frontPaw(p, {side * 46, -9}, 25, of.tan);
    }
    // Shoulders and waist move with the height, but the hem and legs stay where they are, so a
    // taller dog only gets a longer coat.
    const double top = -of.tall;
    Clay(p).mass(blob({{-38, top}, {38, top}, {54, top + 34}, {42, top * .46}, {64, -46, corner}, {0, -34}, {-64, -46, corner}, {-42, top * .46},
          {-54, top + 34}}), .72)
        .finish(matter::cloth, all({filled(lit({-18, top * .6}, of.tall * .62, of.uniform)),
              drawn(curve({{4, top + 10}, {6, -36}}), alpha(of.uniform.deep, .8), 3),
                                    drawn(curve("-64,-54 0,-42 64,-54"), gold.body, 8)}));
    // Rows of two buttons start 62 below the shoulders and go on every 27 until y reaches -62.
    // That gives six rows for a height of 264, from -202 to -67, and four for 214. The pair is
    // centred on x 4, beside the seam.
    for (double y = top + 62; y < -62; y += 27)
        for (const double side : {-1., 1.}) p.add(matter::cast(metal::gold), disc({4 + side * 18, y}, 6));
    // 264 puts the belt at about -121 and 214 at about -98, the same share at which the coat's
    // outline draws in.
    const double waist = top * .46;
    p.add(matter::wax, strand({{-44, waist}, {0, waist + 8}, {44, waist}}, 16, 16), lit({-10, waist}, 40, peak));
    p.add(matter::chased(metal::gold, 3), plate(-8, waist - 3, 24, 21, 4));
}

void cap(Figure& p, const Driver& of, Point crown) {
    // The cap is drawn around its own origin on the band, tilted by .1 and then moved to the
    // crown. Lights are not passed through this, which is why they are given relative to crown.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .1), crown); };
    p.add(matter::cloth, laid(blob("-44,0 | -62,-30 -40,-48 10,-54 54,-44 62,-24 | 46,2 | 0,10")), lit(crown - Point{16, 34}, 66, of.uniform));
    p.add(matter::cloth, laid(strand("-45,-2 0,7 47,0", 15, 15)), gold.body);
    p.add(matter::wax, laid(blob("-24,3 | 10,9 46,0 | 62,6 54,15 | 20,18 -10,13 |")), lit(crown + Point{16, 12}, 40, peak));
    p.add(matter::chased(metal::gold, 3), laid(star({10, -22}, 5, 14, 6)));
}

void driver(Figure& p, const Driver& of) {
    // 264 gives -298 and 214 gives -248. The whole head hangs on this value.
    const double lift = -of.tall - 34;  // the middle of the head
    const auto at = [&](double x, double y) { return Point{x + 2, lift + y}; };
    const Hue ears{mix(of.coat.light, of.coat.body, .5), mix(of.coat.body, of.coat.deep, .5), of.coat.deep};
    // The far ear goes behind the head. Its counterpart is added near the end, over the cheek, and
    // the cap follows it to cover the top of the ear.
    p.add(matter::fur, blob({at(24, -30), at(48, -30), at(62, -8), at(58, 16), at(36, 10)}), lit(at(42, -14), 34, ears));
    Clay(p).mass(blob({at(-42, -12), at(-28, -48), at(14, -52), at(40, -24), at(44, 12), at(20, 34), at(-24, 32)}), .8)
        .mass(strand({at(4, 8), at(28, 20), at(52, 24)}, 58, 38), .85)
        .finish(matter::fur, all({filled(lit(at(-6, -10), 70, of.coat)), dab(at(44, 34), 34, 16, of.tan.body), dab(at(-20, 22), 12, 8, {0xff6a5a, .3})}));
    laugh(p, {.lip = {at(10, 28), at(32, 36), at(58, 31)}, .depth = 20, .teeth = 0});
    p.add(matter::wax, oval(at(66, 14), 13, 10.5, .2), lit(at(62, 10), 15, {0x9a9ab8, 0x2a2030, 0x0a0810}));
    // The head is turned to the right, so the farther eye is smaller.
    for (const auto& [x, size] : {std::pair{-9., 15.}, {25., 13.5}}) {
        merryEye(p, {.at = at(x, -12), .size = size, .iris = of.iris, .lid = of.coat.body, .gaze = {.2, .06}, .hooded = .12});
        p.add(matter::fur, oval(at(x + 2, -33), 8, 4.4, -.1), of.tan.body);
    }
    p.add(matter::fur, blob({at(-30, -30), at(-52, -26), at(-68, 16), at(-64, 60), at(-47, 67), at(-36, 32)}), lit(at(-54, 6), 58, ears));
    cap(p, of, at(-2, -45));
}

}  // namespace platform

// A train driver who signals that the line is clear.
void blueDriver(Figure& p) {
    using namespace platform;
    const Driver who{{0xe89a5c, 0x9a4a1c, 0x42180c}, {0xffe0b0, 0xe8a860, 0x9a5424}, {0x8ac0ff, 0x1f5ce0, 0x0c2078}, 264, 0x8a4a14};
    trunk(p, who);
    // Top of the rod and centre of the disc. The paw at {-85, -208} lies between here and the
    // lower end at -172, and is drawn later, so it closes over the rod.
    const Point signal{-84, -298};
    p.add(matter::wood, wire({{-86, -172}, signal}, 9), 0xf0d8a8);
    p.lamp(signal, 60, {0x4aff8a, .5});
    p.add(matter::cast(metal::gold), disc(signal, 32));
    p.add(matter::enamel, disc(signal, 26), lit(signal, 30, {0xb0ffb0, 0x18b850, 0x065a2c}));
    p.mark(star(signal, 5, 15, 6.4), 0xffffff);
    // Shoulders of the arms are 42 below the height given in the Driver, here -222 for 264. They
    // are not derived from it, so a change of height needs new numbers here and in redDriver.
    holdingArm(p, {.shoulder = {-36, -222}, .elbow = {-74, -174}, .paw = {-85, -208}, .width = 36, .coat = who.tan, .sleeve = who.uniform, .cuff = gold.body});
    openArm(p, {.shoulder = {40, -222}, .elbow = {80, -182}, .paw = {98, -220}, .width = 36, .coat = who.tan, .sleeve = who.uniform, .cuff = gold.body});
    driver(p, who);
}

// A train driver who asks for the tickets.
void redDriver(Figure& p) {
    using namespace platform;
    const Driver who{{0x8a7a8a, 0x3a2c38, 0x140c18}, {0xffd8a0, 0xd88a44, 0x8a4420}, {0xff9a80, 0xe0282c, 0x6a0a1c}, 214, 0x8a4a14};
    trunk(p, who);
    // Turns a shape around the ticket's middle and then moves it into place, so plate, frame and
    // star stay together. The frame is 6 smaller on all sides.
    const auto ticket = [](const Shape& shape) { return moved(turned(shape, {0, 0}, .2), {98, -216}); };
    p.add(matter::paper, ticket(plate(-22, -42, 44, 78, 4)), 0xffe08a, drawn(ticket(plate(-16, -36, 32, 66, 2)), 0xc8741c, 2.4));
    p.mark(ticket(star({0, -14}, 5, 13, 5.6)), 0xe0282c);
    // Comes after the ticket, whose lower edge is near the paw, so that the paw seems to hold it.
    holdingArm(p, {.shoulder = {40, -172}, .elbow = {84, -134}, .paw = {96, -178}, .width = 36, .coat = who.tan, .sleeve = who.uniform, .cuff = gold.body,
                   .upright = pi / 2});
    // The other paw rests near the belt, which lies at about -98 for this height.
    holdingArm(p, {.shoulder = {-36, -172}, .elbow = {-80, -128}, .paw = {-40, -100}, .width = 36, .coat = who.tan, .sleeve = who.uniform, .cuff = gold.body,
                   .upright = .3});
    driver(p, who);
}

}  // namespace art::greeter
