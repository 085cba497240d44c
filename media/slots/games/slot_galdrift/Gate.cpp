// The gate, whose two doors meet in a wavy line, and the clip in which its seal breaks.
#include "media/paint/Noise.h"
#include "media/parts/Faces.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_galdrift/Symbols.h"

namespace art::slot_galdrift {

// The centre for the gate's rings, its four lights and the glow of the breaking seal, in the
// coordinates of the whole gate, 960 by 570.
constexpr Point seal{480, 285};
// The order counts twice: it decides which place lightAt gives to each hero, and in which order
// the lights come on in sealBreaking.
constexpr Hero guards[] = {Hero::solmere, Hero::marrovex, Hero::brandeval, Hero::ivrendal};

// Starts at the upper left and goes clockwise by quarter turns. Hero 0 is at about 406,211 and
// hero 2, opposite, at about 554,359.
static Point lightAt(int hero) { return polar(seal, -3 * pi / 4 + hero * pi / 2, 104); }

static Line meeting() {
    Line wave;
    // One full wave over the height of 570: x is 455 at y 285, near 395 at y 142 and near 515 at y
    // 428. The line starts above the picture and ends below it, so that its ends don't show.
    for (double y = -30; y <= 600; y += 30) wave.push_back({455 + 60 * std::sin((y - 285) / 570 * 2 * pi), y});
    return wave;
}

// Brushed copper that has turned green around its rivets.
static Drawing brushed(const Area& over, const std::vector<Point>& rivets) {
    // Copies both arguments, since the drawing may run after the caller's temporary area is gone.
    return [=](cairo_t* c) {
        // Seeding with the width makes the streaks the same on every drawing. The two cross bands
        // have equal widths and so get equal streaks.
        SeededRandom random(int(over.w));
        for (int i = 0; i < 16; i++) {
            const Point at{random.between(over.x, over.x + over.w), random.between(over.y, over.y + over.h)};
            drawn(curve({at, at + Point{random.between(20, 90), random.between(-1, 1)}}), i % 2 ? Colour(0xffe8d0, .3) : Colour(0x5c2010, .3), 1)(c);
        }
        for (const Point& rivet : rivets) {
            // One stain lies around the rivet, and a second, lower one makes the green seem to run
            // down from it.
            dab(rivet + Point{2, 5}, 24, 16, {0x3cb8a0, .75})(c);
            dab(rivet + Point{random.between(-6, 6), 18}, 8, 16, {0x58d0b8, .6})(c);
        }
    };
}

static const Tones copperLight{{0, 0x7a4838}, {.2, 0xc89880}, {.34, 0xfff0e4}, {.46, 0xb88068}, {.62, 0x8a5844}, {.78, 0xffe8d8}, {1, 0x70402c}};

// light sets how strongly the four gems burn. The shine around them takes its square, so it fades
// faster than the gems do: at .85 its strength is .8 * .72, about .58.
void roundGate(Figure& gate, double light) {
    std::vector<Point> rivets;
    // The places are needed before the rivets themselves, because the stains belong to the copper
    // below. Radius 184 is the middle of the ring from 162 to 206.
    for (int i = 0; i < 16; i++) rivets.push_back(polar(seal, i * pi / 8, 184));
    gate.add(matter::forged(metal::copper, 9), ring(seal, 206, 162), along({274, 100}, {686, 470}, copperLight), brushed({260, 70, 440, 430}, rivets));
    for (int i = 0; i < 16; i++) rivet(gate, polar(seal, i * pi / 8, 184), 8, metal::brass);
    gate.add(matter::enamel, disc(seal, 162), around(seal, 162, {0x1c8c94, 0x0c4c58, 0x042430}));
    for (int i = 0; i < 4; i++) {
        gate.add(matter::forged(metal::copper, 6), ring(lightAt(i), 54, 40));
        cabochon(gate, lightAt(i), 40, 40, lightOf(guards[i]) * light, metal::copper);
        gate.mark(dab(lightAt(i) - Point{4, 6}, 30, 28, alpha(mix(lightOf(guards[i]), white, .7), light)));
        gate.shine(lightAt(i), 92, alpha(lightOf(guards[i]), .8 * light * light));
    }
    gate.add(matter::forged(metal::copper, 6), ring(seal, 44, 30));
    gate.mark(together({disc(seal - Point{0, 5}, 11),
                        facet({seal + Point{-5, 0}, seal + Point{5, 0}, seal + Point{10, 22}, seal + Point{-10, 22}})}), 0x02080c);
}

// Paints the gate in one piece. gateDoor cuts each door out of this same picture, which is why
// planks, bands and seal fit together at the gap.
static void bothDoors(cairo_t* c) {
    filled(0x04222c)(c);  // a dark ground, so that the reels don't show between the planks
    Figure gate(c, Area{0, 0, 960, 570});
    // Twelve planks of 80 fill the width of 960. Each is drawn 78 wide, so a dark seam of 2 is
    // left between neighbours.
    for (int plank = 0; plank < 12; plank++) {
        const double x = plank * 80;
        gate.add(matter::wood, plate(x + 1, -10, 78, 590, 4), along({x, 0}, {x + 80, 0}, {0x1c7884, 0x0c4c58, 0x083844}));
    }
    for (const double y : {62., 508.}) {
        std::vector<Point> rivets;
        for (double x = 40; x < 960; x += 80) rivets.push_back({x, y});
        gate.add(matter::forged(metal::copper, 5), plate(-10, y - 26, 980, 52), along({0, 0}, {960, 0}, copperLight), brushed({-10, y - 26, 980, 52}, rivets));
        for (double x = 40; x < 960; x += 80) rivet(gate, {x, y}, 9, metal::copper);
    }
    roundGate(gate, .85);
    place(c, gate.canvas);
}

// Fog from the gap curls over both doors, golden in the light behind them.
static void fogFromTheGap(cairo_t* c) {
    Layer fog(c, Area{300, -20, 340, 610});
    for (const LinePoint& at : placesAlong(meeting(), 46))
        for (const double side : {-1., 1.}) {
            // side * 9 reads the noise at another place for each side, so the two edges of the fog
            // don't mirror each other.
            const double wide = 34 + 18 * noise(at.y * .02, side * 9);
            dab(at + Point{side * 20, 0}, wide * 1.4, 40, {0xffc860, .5})(fog);
            dab(at + Point{side * 14, 8}, wide * .8, 24, {0xffffff, .6})(fog);
        }
    fog.put(c);
}

// Both doors use the same wavy line and differ in the outer edge that closes the outline. The
// right door is moved 383 to the left, so its leftmost point, near 395, lands near 12; whoever
// places it has to add the 383 again.
void gateDoor(cairo_t* c, bool left) {
    Line side = meeting();
    // Marked as corners, the ends of the wave stay sharp where it meets the straight top and
    // bottom.
    side.front().corner = side.back().corner = true;
    const double edge = left ? -40 : 1000;
    side.push_back({edge, 600, true});
    side.push_back({edge, -30, true});
    placed(clipped(blob(side), [](cairo_t* c) {
        bothDoors(c);
        Figure rim(c, Area{340, 0, 240, 570});
        // The line is 16 wide and the clip runs along its middle, so each door keeps a rim of 8.
        rim.add(matter::cast(metal::copper), drawn(curve(meeting()), white, 16));
        rim.canvas.put(c);
        fogFromTheGap(c);
    }), {left ? 0. : -383., 0})(c);
}

// The seal breaks: its lights come on one after another, then a glow runs along the gap between the doors.
void sealBreaking(cairo_t* c, double t, Point corner) {
    // Shifts the gate's coordinates so that the point corner comes to lie at the clip's origin.
    placed([&](cairo_t* c) {
        for (int i = 0; i < 4; i++) {
            // Light i starts at i * .14 and takes .16 to come on, so the last one runs from .42 to
            // .58. All four fade together from .85 to the end.
            const double lit = smooth(i * .14, i * .14 + .16, t), fades = 1 - smooth(.85, 1, t);
            if (lit <= 0) continue;
            const Colour light = lightOf(guards[i]);
            added(painted(disc(lightAt(i), 92), fading(lightAt(i), 92, alpha(light, lit * fades))))(c);
            painted(disc(lightAt(i), 38), around(lightAt(i) - Point{8, 8}, 44,
                                                 {{0, alpha(mix(light, white, .85), lit * fades)}, {1, alpha(light, lit * fades)}}))(c);
            added(drawn(curve({lightAt(i), between(lightAt(i), seal, .5), seal}), alpha(light, .8 * lit * fades), 9))(c);
        }
        // The gap begins to glow at .55, just before the fourth light is full.
        const double open = smooth(.55, .95, t);
        if (open <= 0) return;
        added(painted(star(seal, 16, 200 * open, 60 * open, t), fading(seal, 200 * open, {0xffe9b8, .9 * open})))(c);
        // Three lines of falling width add up, which makes the middle of the gap the brightest.
        for (const double width : {34., 14., 5.}) added(drawn(curve(meeting()), {0xfff4d0, .5 * open}, width * open))(c);
    }, Point{0, 0} - corner)(c);
}

}  // namespace art::slot_galdrift
