// The bonus in which a torch runs from shield to shield: a camp at night, the shields, and their fire.
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Ground.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, {0x141450, 0x4c2470, 0xb04858}, {{480, 180}, 0xff9040, .3}, {.colour = 0x502838, .amount = .3, .lowest = 120});
    stars(scene, 90, 90);
    ridge(scene, {.y = 118, .height = 26, .width = 240, .crest = 0x341c30, .foot = 0x24141c, .fade = 80, .seed = 4});
    painted(blob("-20,150 | 160,132 420,146 700,130 980,148 | 980,590 | -20,590 |"),
            around({480, 330}, 560, {{0, 0xffa850}, {.26, 0xd87038}, {.6, 0x8c4438}, {1, 0x50283c}}),
            sand({.horizon = 128, .bottom = sceneHeight, .light = {0xffa860, .8}, .shade = 0x140810}))(scene);
    Figure tents(scene);
    // The far tents are listed first, so the near ones, larger and with feet at 178, can overlap
    // them. The side of the picture decides the colour.
    for (const Point foot : Line("250,152 712,150 60,178 900,178")) tent(tents, foot, foot.y > 160 ? 58 : 38, foot.x < 480 ? 0xa84838 : 0x44588c);
    // The dark tint goes on before the tents are placed, so it dims them and not the ground
    // behind.
    tint(tents.canvas, filled({0x200c18, .35}));
    place(scene, tents.canvas, 3);
    Figure ground(scene);
    // The angles run over half a turn, so the stones form only the front of the hearth, from {572,
    // 352} through {480, 378} to {388, 352}. Twelve gaps need thirteen stones.
    for (int i = 0; i < 13; i++) {
        const double angle = pi * i / 12;
        ground.add(matter::stone, oval(Point{480 + 92 * std::cos(angle), 352 + 26 * std::sin(angle)}, 15, 11), 0x80706c);
    }
    for (const double turn : {-.5, .4, -.1}) ground.add(matter::wood, turned(wire("410,352 550,352", 15), {480, 352}, turn * .5), 0x5c3418);
    place(scene, ground.canvas, 3);
    glowSpot(scene, {480, 300}, 420, {0xff8020, .6});
    // Each of the two captains has a log to sit on.
    Figure guests(scene);
    for (const double x : {264., 696.}) {
        guests.add(matter::wood, wire({{x - 56, 330}, {x + 56, 332}}, 32), 0x8c5428, drawn(together({curve({{x - 60, 324}, {x + 50, 327}}),
                                                                                                     curve({{x - 40, 338}, {x + 60, 340}})}), 0x4c2810, 2.4));
        guests.add(matter::wood, oval({x + 58, 332}, 9, 16), 0xe8b070, painted(oval({x + 58, 332}, 5, 9), 0xb87840));
    }
    // Draws a captain on a canvas of its own and sets it down scaled. A negative zoom mirrors the
    // figure from left to right; the height uses the absolute value so that nobody stands on their
    // head.
    const auto sits = [&](auto& captain, double x, double zoom) {
        guests.stamp(placed([&](cairo_t* c) {
            Figure guest(c, Area{-100, -50, 360, 430});
            captain(guest, {.blade = .2, .smile = .8, .repose = Repose::seated});
            guest.canvas.put(c);
        }, {x, 376 - 372 * std::abs(zoom)}, zoom, std::abs(zoom)));
    };
    // The captains go into the same figure as the logs, but later, so they sit in front of them
    // and share one outline.
    sits(tessalin, 204, .72);
    sits(corbaxe, 756, -.72);
    guests.outline({0x28100c, .95}, 1.3);
    place(scene, guests.canvas, 5);
    // The fire has its own figure and is put down without an outline, since a dark edge would
    // spoil the glow. It comes after the stones, wood and captains and so burns in front.
    Figure fire(scene);
    bonfire(fire, {480, 356}, 130, 190);
    fire.canvas.put(scene);
    motes(scene, 70, {240, 60}, {720, 330}, {0xffc050, 0xff7020}, 4);
    grade(scene, .12, 1.14, .1);
    scene.put(under);
}

// The shield that marks a field: the higher the field's factor, the more precious the shield's metal.
void shield(Figure& ring, Point middle, double radius, int factor) {
    // From 20 on the rim is gold, from 8 to 19 bronze, and below that steel. The enamel uses the
    // same limits, so both lines must change together.
    const Tones& rim = factor >= 20 ? metal::gold : factor >= 8 ? metal::bronze : metal::steel;
    const Colour enamel = factor >= 20 ? 0xd82818 : factor >= 8 ? 0x8c2018 : 0x2c4474;
    ring.add(matter::forged(rim, 6), disc(middle, radius));
    // The enamel is 7 smaller than the shield and leaves a rim of metal. The rivets sit 3.6 inside
    // the edge, about the middle of that rim.
    ring.add(matter::enamel, disc(middle, radius - 7),
             around(middle - Point{radius * .2, radius * .3}, radius * 1.3, {{0, mix(enamel, white, .25)}, {.5, enamel}, {1, enamel * .4}}),
             painted(star(middle, 12, radius, radius * .4), {0xffffff, .1}));
    for (int i = 0; i < 12; i++) rivet(ring, middle + dial(i * pi / 6, radius - 3.6), 2.2, rim);
}

void shieldAflame(Figure& lamp, Point middle, double radius, double phase) {
    for (int i = 0; i < 14; i++) {
        const double angle = i * fullTurn / 14;
        const Point foot = middle + dial(angle, radius - 2);
        lamp.mark(placed([&](cairo_t* c) {
            // The flame is drawn upwards from the origin. The rotation must come before it is
            // drawn, so that it points away from the shield, as dial does for its foot.
            cairo_rotate(c, angle);
            Figure tongue(c, Area{-10, -22, 20, 26});
            // Each flame is shifted in phase by its number, so the fourteen do not flicker in
            // step.
            flame(tongue, {0, 2}, 13 + 5 * pulse(phase + i * .31), swing(phase + i * .23));
            tongue.canvas.put(c);
        }, foot));
    }
    // The glow is faint over the middle and strong only at the edge, so a shield beneath stays
    // visible.
    lamp.mark(disc(middle, radius), around(middle, radius, {{0, {0xffe070, .1}}, {.74, {0xffc040, .12}}, {1, {0xff9020, .8}}}));
    // The gold ring runs from 4 inside the radius to 1 outside it and covers the feet of the
    // flames, which stand 2 inside.
    lamp.add(matter::cast(metal::gold), art::ring(middle, radius + 1, radius - 4));
}

// The phase has no name because the picture does not depend on it.
void remainingTorch(Figure& figure, double) {
    figure.add(matter::wood, strand("75,126 75,62", 12, 18), 0x8c5020);
    // The bronze band comes after the shaft and before the fire, so it hides the shaft's upper end
    // and the flames rise in front of it.
    figure.add(matter::forged(metal::bronze, 3), plate(60, 56, 30, 14, 4));
    bonfire(figure, {75, 60}, 30, 54);
    figure.outline({0x200c08, .95}, 2);
}

}  // namespace art::slot_brennark
