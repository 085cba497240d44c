#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Gems.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"

namespace art {

namespace oyster {

constexpr Point hinge{480, 470}, moon{476, 262};

// Mother of pearl in ribs that fan out from the hinge; `up` is negative for the lower half.
void valve(Layer& picture, double across, double up, int ribs) {
    const Tones nacre{0xffe4ee, 0xf0b8d8, 0xd0c0f4, 0xa8ece4, 0xfff4dc, 0xffe4ee};
    Layer shell = picture.blank();
    perPixel(shell, [&](double x, double y) {
        const double dx = (x - hinge.x) / across, dy = (hinge.y - y) / up;
        if (dy < -.01) return Colour(0, 0.);
        const double way = std::atan2(dx, std::max(dy, 0.)), turn = way * ribs + pi / 2, rib = std::abs(std::sin(turn));
        const double out = std::hypot(dx, dy) / (.93 + .07 * std::sqrt(rib));
        const double sheen = std::fmod(out * .9 + way * .35 + rib * .1 + 1, 1);
        const double light = (.86 + .14 * std::sqrt(rib) + .07 * std::sin(2 * turn) * out + .012 * std::sin(out * 130)) * lerp(.72, 1, smooth(0, .55, out));
        Colour colour = mix(0x8a4a8a, toneAt(nacre, sheen), std::min(1., light * light));
        colour = mix(colour, mix(0xc8689a, 0xfff0f4, std::sqrt(rib) * smooth(1, .955, out)), smooth(.92, .935, out));
        const double night = smooth(240, 620, distance({x, y}, moon));  // the pearl is the only lamp
        return alpha(mix(colour, 0x1c1450, .82 * night), smooth(1, .996, out));
    });
    shadow(picture, shell, {0x0c2c4a, .6}, {0, 6}, 14);
    shell.put(picture);
}

// It rises behind the form like a moon.
void greatPearl(Layer& picture, double radius) {
    glowSpot(picture, moon, radius * 1.9, {0xffd8f0, .5});
    Layer pearl = picture.blank();
    perPixel(pearl, [radius](double x, double y) {
        const double dx = (x - moon.x) / radius, dy = (y - moon.y) / radius, out = std::hypot(dx, dy);
        const double sheen = .5 + .5 * std::sin(4 * std::atan2(dy, dx) + out * 5 + 2 * fractalNoise(dx * 2 + 4, dy * 2 + 4, 3));
        Colour colour = mix(0xffffff, mix(0xffc8e0, 0xb8f4e4, sheen), smooth(.3, .86, out) * .9);
        colour = mix(colour, 0xffffff, smooth(.9, .985, out) * .85);
        return alpha(mix(colour, 0xffffff, .7 * smooth(.6, 0, distance({dx, dy}, {-.5, -.62}))), smooth(1, .99, out));
    });
    shadow(picture, pearl, {0xfff0ff, .9}, {0, 0}, 26, 1.2);
    pearl.put(picture);
}

}  // namespace oyster

void oysterRoom(Layer& picture, Scene scene) {
    filled(around(oyster::moon, 700, {0x4a7ac8, 0x1c3a8a, 0x0a1448}))(picture);
    rays(picture, oyster::moon, 0xd8e8ff, .4, 700);
    oyster::valve(picture, 520, 470, 15);
    oyster::greatPearl(picture, scene == Scene::login ? 262 : 200);
    oyster::valve(picture, 540, -176, 13);

    Figure p(picture, {-40, -40, 1040, 720});
    const Drawing pleats = [](cairo_t* c) {
        for (double x = -400; x < 1400; x += 56)
            painted(leaf({lerp(480, x, .45), 446}, {x, 620}, 5, (480 - x) * .03), {0x0c1c5a, .4})(c);
    };
    p.add(matter::cloth, blob("50,490 200,452 480,446 760,452 910,490 790,556 480,588 170,556"),
          around({476, 440}, 470, {0x9af0f0, 0x2a8ac0, 0x14286a}), pleats);
    seaFan(p, {926, 656}, 210, 0xc83a8a, 3);
    seaFan(p, {826, 664}, 120, 0x5a3ad0, 5);
    art::coral(p, {20, 664}, 90, 0xc84a6a, 6, .2);
    innerShadow(p.canvas, {0xffd8f4, .7}, {3, 3}, 2);
    place(picture, p.canvas, 4);
    motes(picture, 50, {0, 0}, {960, 600}, {0xffffff, 0xd8d8ff}, 4);
    settle(picture, scene, 0x141c4a);
    enter(picture, scene, {{greeter::mermaid, {146, 604}, 1.16}, 0x1c1450, {0xfff0ff, 1}});
}

}  // namespace art
