#include "media/parts/Creatures.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

// Plates around three on the ridge; they meet in dark joints.
static Colour scutes(Vec p, Colour before) {
    static const std::vector<Point> middles = [] {
        std::vector<Point> result{{0, 0}, {0, .52}, {0, -.52}};
        for (int i = 0; i < 8; i++) result.push_back(polar({0, 0}, (i + .5) * pi / 4, .78));
        return result;
    }();
    const Point at{p.x / 50, p.z / 44};
    double nearest = 9, next = 9;
    for (const Point middle : middles) {
        const double off = distance(at, middle);
        if (off < nearest) next = nearest, nearest = off;
        else next = std::min(next, off);
    }
    return next - nearest < .05 ? Colour(0x145018) : mix(before, 0xd8f850, .7 * std::clamp(1 - nearest * 2.6, 0., 1.));
}

// Comes swimming out of the reef, laughing.
void turtle(Figure& figure, double phase) {
    const Colour hide = 0x60d83c, dark = 0x1c8c3c;
    const double stroke = swing(phase, 2);
    Sculpture sculpture;
    const Joint shell({60, 58, -10}, {.turn = .4, .nod = .5, .tilt = .12});
    Mass& dome = sculpture.mass(finish::lacquer, 3).on(shell);
    dome.ball({0, 0, 0}, {50, 36, 44}, 0x48a820).hollow({0, 62, 0}, {80, 44, 80}, 0x8c6410);
    dome.pattern(scutes);
    sculpture.mass(finish::horn, 3).on(shell).ball({0, 14, 0}, {53, 9, 47}, 0xffd850);
    const auto flipper = [&](Vec root, Turn way, double far, double wide) {
        const Joint joint(root, way);
        sculpture.mass(finish::scales, 4).on(joint).ball({far * .5, 0, 0}, {far * .56, wide, 6}, hide, .1).ball({far * .94, 5, 0}, {far * .3, wide * .62, 4}, hide, .5)
            .pattern([=](Vec p, Colour before) { return std::sin(p.x * .5 + std::sin(p.y * .6) * 1.4) * std::sin(p.y * .62) > .5 ? mix(before, dark, .8) : before; });
    };
    flipper({96, 82, -6}, {.turn = .3, .tilt = .3 - .2 * stroke}, 42, 11);
    flipper({30, 82, -6}, {.turn = .3, .tilt = 2.2 + .2 * stroke}, 32, 10);
    flipper({66, 84, 34}, {.turn = -.2, .tilt = .66 + .24 * stroke}, 46, 14);
    const Joint head({112, 47, 40}, {.turn = .14, .nod = -.04, .tilt = .06 + .05 * stroke});
    Mass& face = sculpture.mass(finish::hide, 8).on(head);
    face.ball({0, 0, 0}, {25, 22, 23}, hide).ball({0, 10, 6}, {23, 14, 20}, 0xa0f060).limb({-10, 14, -10}, 17, {-38, 26, -30}, 20, hide);
    face.pattern([=](Vec p, Colour before) { return p.y < -6 && std::sin(p.x * .62) * std::sin(p.y * .7 + p.x * .2) > .62 ? mix(before, dark, .7) : before; });
    grin(sculpture, face, head, {.at = {0, 10}, .half = 16, .open = .62 + .1 * pulse(phase, 4)});
    eyes(sculpture, face, head, {.at = {11, -8, 15}, .radius = 10, .iris = 0xb8640c, .lid = 0x44b830, .open = .9 - 1.2 * moment(phase, .5, .25), .lower = .66, .size = .74});
    sculpture.put(figure);
    figure.outline({0x06280e, .95});
}

}  // namespace art::slot_dormelin
