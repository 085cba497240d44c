// The tiger of the arena.
#include "media/parts/BeastHead.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

static constexpr Colour orange = 0xff9818, snowy = 0xfff8e8, dark = 0x2c1210;

static void stripedHead(Sculpture& sculpture, const Joint& head, double u, double roar) {
    Mass& fur = beastHead(sculpture, {.joint = head, .size = u, .coat = orange, .mask = snowy, .nose = 0xf07888, .iris = 0x68c020, .muzzle = .36, .broad = 1.2, .cheeks = .34, .ears = Ears::round, .ear = .95,
                                      .within = 0xffe0c0, .eye = 1.12, .stern = .3, .laugh = .75 + .4 * roar, .fangs = 1.2}).on(head);
    for (const double side : {-1., 1.}) fur.dye(Vec{side * .44, -.42, .7} * u, Vec{.2, .12, .5} * u, snowy, .3, side * .3);
    fur.pattern([u](Vec p, Colour before) {
        const double x = std::abs(p.x) / u, y = p.y / u, z = p.z / u;
        if (z < -.3 || (z > .55 && y > -.3 && x < .62)) return before;
        if (y < -.4) return x < .5 - .2 * (y + 1) && std::sin(26 * y + 3 * x) > .45 ? dark : before;  // three bars on his brow
        return x > .66 && std::sin(12 * y - 6 * x) > .5 ? dark : before;
    });
    Mass& whiskers = sculpture.mass(finish::horn, 0).on(head);
    for (const double side : {-1., 1.})
        for (const double low : {0., 1., 2.}) whiskers.limb(Vec{side * .4, .42 + low * .06, 1.1} * u, .025 * u, Vec{side * 1.36, .3 + low * .22, 1} * u, .01 * u, white);
}

void tigerHead(Figure& figure, double phase) {
    Sculpture sculpture;
    stripedHead(sculpture, Joint({75, 55, 0}, {.turn = .2, .nod = -.1 * pulse(phase), .tilt = -.05 + .04 * swing(phase)}), 45, pulse(phase));
    sculpture.put(figure);
}

void roaringTiger(Figure& figure, double phase) {
    tigerHead(figure, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 120});
    figure.outline({0x280c04, .95});
    figure.halo({75, 62}, 72, {{0, {0xffe070, .9}}, {1, {0xffb020, 0}}});
}

// He lands his best blow.
void punchingTiger(Figure& figure) {
    const auto striped = [](Vec p, Colour before) { return std::sin(p.y * .26 + std::abs(p.x - 94) * .05) > .5 && std::abs(p.x - 94) > 30 ? dark : before; };
    Sculpture sculpture;
    Mass& body = sculpture.mass(finish::fur, 14);
    body.ball({94, 282, -20}, {54, 66, 46}, orange).ball({94, 236, -14}, {58, 46, 44}, orange).dye({96, 268, 36}, {34, 60, 40}, snowy, .3).pattern(striped);
    const auto arm = [&](Vec shoulder, Vec elbow, Vec fist, double size, double turn) {
        sculpture.mass(finish::fur, 8).chain({{shoulder, 24}, {elbow, 19}, {fist, 15}}, orange).pattern([](Vec p, Colour before) { return std::sin((p.y + p.x * .3) * .3) > .5 ? dark : before; });
        boxingGlove(sculpture, Joint(fist, {.turn = .2, .tilt = turn}), size, 0xf42028);
    };
    arm({48, 228, 0}, {24, 196, 16}, {34, 148, 30}, .62, -.1);
    arm({140, 232, 0}, {160, 264, 30}, {134, 250, 66}, .8, .16);
    sculpture.mass(finish::silk, 8).ball({94, 326, -18}, {62, 30, 52}, 0x18b0d8);
    stripedHead(sculpture, Joint({96, 160, 16}, {.turn = .22, .nod = -.06, .tilt = -.06}), 46, .6);
    sculpture.put(figure);
}

}  // namespace art::slot_farvessa
