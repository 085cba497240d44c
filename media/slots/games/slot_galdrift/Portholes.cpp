// The tiles that the player turns in the bonus: portholes with fog behind the glass, from which people appear.
#include "media/parts/Fittings.h"
#include "media/slots/games/slot_galdrift/Symbols.h"

namespace art::slot_galdrift {

constexpr Point glassAt{75, 75};
// The ring and the fog are measured from this radius: the ring's inner edge at 46 lies 2 units
// inside it, so that the metal covers the edge of the glass.
constexpr double glassRadius = 48;

// A porthole on 150 x 150 units. `inside` is drawn behind its glass.
static void porthole(Figure& figure, const Tones& light, const Drawing& inside, double fog, double turn, bool found = false) {
    figure.mark(painted(disc(glassAt, glassRadius), around(glassAt - Point{10, 14}, glassRadius * 1.3, light), inside));
    if (fog > 0) {
        const Layer cloud = figure.alone([&](cairo_t* c) {
            Figure swirls(c);
            swirls.mark(disc(glassAt, glassRadius), {0x50b8e0, .8 * fog});
            fogSwirls(swirls, glassAt, 46, turn, {0xffffff, fog});
            // The arms of the swirls begin 46 units from the middle and are about 16 wide there,
            // so they would spill over the glass without this clip.
            clipped(disc(glassAt, glassRadius), [&](cairo_t* c) { swirls.canvas.put(c); })(c);
        });
        cloud.put(figure.canvas);
    }
    figure.mark(clipped(disc(glassAt, glassRadius), painted(crescent({67, 66}, 44, -2.3, .3), {0xffffff, .3})));
    figure.add(matter::forged(found ? metal::gold : metal::copper, 5), ring(glassAt, 62, 46));
    // The half step puts the rivets at 22.5, 67.5 degrees and so on, on a circle of 54.5 that runs
    // about midway between the ring's edges at 46 and 62.
    for (int i = 0; i < 8; i++) rivet(figure, polar(glassAt, (i + .5) * pi / 4, 54.5), 4, found ? metal::silver : metal::brass);
}

// The hero's head fills the glass, before rays of his own light.
static Drawing behindGlass(Hero hero, double phase) {
    return [=](cairo_t* c) {
        painted(star(glassAt, 12, 70, 22, .13), around(glassAt, 60, {{0, {0xffffff, .9}}, {1, {0xffffff, .35}}}))(c);
        constexpr double zoom = .98;
        // The offset brings the symbol's point 70,60 to the middle of the glass, whatever the
        // zoom.
        placed([&](cairo_t* c) { drawnSymbol(c, portraitOf(hero), phase).put(c); }, glassAt - Point{70, 60} * zoom, zoom)(c);
    };
}

void closedPorthole(Figure& figure) {
    porthole(figure, {0xd8f4f0, 0x4c98a8, 0x0c3c4c}, {}, .82, .6);
    figure.outline({0x14080c, .95});
}

void heroInPorthole(Figure& figure, Hero hero, double clear, double phase) {
    const Colour light = lightOf(hero);
    // As `clear` goes from 0 to 1 the fog thins from full to none, while its swirls turn by 2
    // radians. At 1 the cloud is left out altogether.
    porthole(figure, {{0, mix(light, white, .6)}, {.6, light * .8}, {1, light * .3}}, behindGlass(hero, phase), 1 - clear, clear * 2, true);
    figure.outline({0x14080c, .95});
}

// The thief leans out of a porthole, on 150 x 224 units.
void thiefInPorthole(Figure& figure, double out, double phase) {
    const Layer frame = figure.alone([&](cairo_t* c) {
        Figure ports(c);
        porthole(ports, {0x3c5060, 0x0c1820}, {}, 1 - out * .6, out * 2);
        placed([&](cairo_t* c) { ports.canvas.put(c); }, {0, 0})(c);
    });
    // The porthole is 150 units high and the picture 224, so a shift of 37 centres it.
    placed([&](cairo_t* c) { frame.put(c); }, {0, 37})(figure.canvas);
    figure.stamp([&](cairo_t* c) {
        // The thief grows from .35 to .95 of his size. The offset below holds his point 75,108 at
        // 75,118 throughout, so that he grows out of the glass and doesn't slide.
        const double zoom = .35 + .6 * out;
        // The group lets him fade in as one picture; with alpha on each part, overlapping parts
        // would show through each other.
        cairo_push_group(c);
        placed([&](cairo_t* c) {
            Figure thief(c, Area{0, 0, 150, 224});
            gessomir(thief, phase);
            thief.canvas.put(c);
        }, {75 - 75 * zoom, 118 - 108 * zoom}, zoom)(c);
        cairo_pop_group_to_source(c);
        cairo_paint_with_alpha(c, smooth(0, .5, out));
    });
}

}  // namespace art::slot_galdrift
