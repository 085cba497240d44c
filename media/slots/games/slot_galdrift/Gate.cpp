// The gate, in two doors that meet in a wave, and the breaking of its seal.
#include "media/paint/Noise.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_galdrift/Symbols.h"

namespace art::slot_galdrift {

constexpr Point seal{480, 285};
constexpr Hero guards[] = {Hero::solmere, Hero::marrovex, Hero::brandeval, Hero::ivrendal};

static Point lightAt(int hero) { return polar(seal, -3 * pi / 4 + hero * pi / 2, 104); }

static Line meeting() {
    Line wave;
    for (double y = -30; y <= 600; y += 30) wave.push_back({455 + 60 * std::sin((y - 285) / 570 * 2 * pi), y});
    return wave;
}

void roundGate(Figure& gate, double light) {
    gate.add(matter::forged(metal::copper, 9), ring(seal, 206, 162));
    for (int i = 0; i < 16; i++) rivet(gate, polar(seal, i * pi / 8, 184), 8, metal::brass);
    gate.add(matter::enamel, disc(seal, 162), around(seal, 162, {0x1c8c94, 0x0c4c58, 0x042430}));
    for (int i = 0; i < 4; i++) {
        gate.add(matter::forged(metal::copper, 6), ring(lightAt(i), 54, 40));
        cabochon(gate, lightAt(i), 40, 40, lightOf(guards[i]) * light, metal::copper);
        gate.shine(lightAt(i), 78, alpha(lightOf(guards[i]), .7 * light * light));
    }
    gate.add(matter::forged(metal::copper, 6), ring(seal, 44, 30));
    gate.mark(together({disc(seal - Point{0, 5}, 11),
                        facet({seal + Point{-5, 0}, seal + Point{5, 0}, seal + Point{10, 22}, seal + Point{-10, 22}})}), 0x02080c);
}

static void bothDoors(cairo_t* c) {
    filled(0x04222c)(c);  // behind the planks, or the reels would show between them
    Figure gate(c, Area{0, 0, 960, 570});
    for (int plank = 0; plank < 12; plank++) {
        const double x = plank * 80;
        gate.add(matter::wood, plate(x + 1, -10, 78, 590, 4), along({x, 0}, {x + 80, 0}, {0x1c7884, 0x0c4c58, 0x083844}), [&](cairo_t* c) {
            Dice random(plank);
            for (int grain = 0; grain < 9; grain++) {
                const double at = x + random.between(8, 72), y = random.between(-80, 500);
                drawn(curve({{at, y}, {at + random.between(-3, 3), y + 90}, {at, y + 190}}), {0x03202a, .5}, 1.8)(c);
            }
        });
    }
    for (const double y : {62., 508.}) {
        gate.add(matter::forged(metal::copper, 5), plate(-10, y - 26, 980, 52));
        for (double x = 40; x < 960; x += 80) rivet(gate, {x, y}, 9, metal::copper);
    }
    roundGate(gate, .35);
    place(c, gate.canvas);
}

void gateDoor(cairo_t* c, bool left) {
    Line side = meeting();
    side.front().corner = side.back().corner = true;
    const double edge = left ? -40 : 1000;
    side.push_back({edge, 600, true});
    side.push_back({edge, -30, true});
    placed(clipped(blob(side), [](cairo_t* c) {
        bothDoors(c);
        Figure rim(c, Area{340, 0, 240, 570});
        rim.add(matter::cast(metal::copper), drawn(curve(meeting()), white, 16));
        rim.canvas.put(c);
    }), {left ? 0. : -383., 0})(c);
}

// The lights come on one after another; then a glow runs along the doors' meeting.
void sealBreaking(cairo_t* c, double t, Point corner) {
    placed([&](cairo_t* c) {
        for (int i = 0; i < 4; i++) {
            const double lit = smooth(i * .14, i * .14 + .16, t), fades = 1 - smooth(.85, 1, t);
            if (lit <= 0) continue;
            const Colour light = lightOf(guards[i]);
            added(painted(disc(lightAt(i), 92), fading(lightAt(i), 92, alpha(light, lit * fades))))(c);
            painted(disc(lightAt(i), 38), around(lightAt(i) - Point{8, 8}, 44,
                                                 {{0, alpha(mix(light, white, .85), lit * fades)}, {1, alpha(light, lit * fades)}}))(c);
            added(drawn(curve({lightAt(i), between(lightAt(i), seal, .5), seal}), alpha(light, .8 * lit * fades), 9))(c);
        }
        const double open = smooth(.55, .95, t);
        if (open <= 0) return;
        added(painted(star(seal, 16, 200 * open, 60 * open, t), fading(seal, 200 * open, {0xffe9b8, .9 * open})))(c);
        for (const double width : {34., 14., 5.}) added(drawn(curve(meeting()), {0xfff4d0, .5 * open}, width * open))(c);
    }, Point{0, 0} - corner)(c);
}

}  // namespace art::slot_galdrift
