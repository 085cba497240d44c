#include "media/lobby/heroes/heroes.h"
#include "media/parts/Eyeballs.h"
#include "media/parts/Flames.h"

namespace art::greeter {

namespace kitchen {

constexpr Colour skin = 0x0cb4b8, dark = 0x067a98, sucker = 0xffc8b0;
constexpr Finish slick{.gloss = .55, .focus = 40, .fuzz = .3, .flesh = .5};

// Its suckers sit on the side that `inner` names.
void tentacle(Sculpture& s, const Line& way, double depth, double width, double inner) {
    std::vector<Mass::Bead> beads;
    const auto radius = [&](double share) { return lerp(width / 2, 5, share); };
    for (std::size_t i = 0; i < way.size(); i++) beads.push_back({{way[i].x, way[i].y, i > 0 ? depth : 0}, radius(double(i) / double(way.size() - 1))});
    s.mass(slick, 6).chain(beads, skin);
    Mass& cups = s.mass(slick, 0);
    const Line places = placesAlong(way, 14);
    for (std::size_t i = 2; i + 1 < places.size(); i++) {
        const double r = radius(double(i) / double(places.size()));
        const Point at = polar(places[i], angleOf(places[i - 1], places[i + 1]) + inner * pi / 2, r * .5);
        cups.ball({at.x, at.y, depth + r * .84}, {r * .4 + 1, r * .4 + 1, r * .24}, sucker);
    }
}

void noodles(Sculpture& s, Point from, Point to, double high) {
    for (int i = 0; i < 12; i++) {
        std::vector<Mass::Bead> noodle;
        for (int k = 0; k <= 8; k++) {
            const double t = k / 8.;
            const Point at = between(from + Point{(i % 5 - 2) * 9., 0}, to + Point{(i % 4 - 1.5) * 9., 0}, t) -
                             Point{0, (high + i % 6 * 7. - 18) * std::sin(pi * t) + 4 * std::sin(t * 15 + i * 2.)};
            noodle.push_back({{at.x, at.y, i % 3 * 5. + 6}, 3.2});
        }
        s.mass(finish::wet, 0).chain(noodle, i % 2 ? 0xffd468u : 0xffb838u);
    }
}

// An open bowl, seen a little from above.
void dish(Sculpture& s, const Finish& of, Point at, Colour colour, Colour stripe) {
    s.mass(of, 0).on(Joint({at.x, at.y, 10}, {.nod = .22}))
        .turnery(blob("0,16 | 30,8 42,-10 | 48,-10 | 42,12 24,27 16,30 | 0,30 |"), {}, colour).dye({0, 6, 0}, {60, 3.4, 60}, stripe, .1);
}

void face(Sculpture& s, Mass& head, const Joint& at) {
    const double front = head.front({0, -158}).z;
    head.blend(2).hollow(blob("-34,-172 | -16,-164 0,-162 16,-164 34,-172 | 26,-146 0,-134 -26,-146"), front + 30, front - 20, 0x6a0c28);
    s.mass(finish::wet, 0).on(at).ball({0, -142, front - 10}, {17, 7, 14}, 0xff6a80);
    s.mass(finish::wet, 1).on(at).plate(blob("-22,-169 | 0,-162 22,-169 | 18,-160 0,-156 -18,-160"), front - 4, 5, 2, 0xfffaf0);
    for (const double side : {-1., 1.}) head.dye({side * 54, -168, 60}, {15, 10, 40}, 0xf07a90, 1).dye({side * 32, -238, 70}, {21, 5, 40}, dark * .6, .2, side * .2);
    eyes(s, head, at, {.at = {31, -198, 62}, .radius = 25, .iris = 0xff9a10, .lid = mix(skin, dark, .5), .gaze = {.2, 0}, .open = .84, .lower = .72, .stern = .06, .wide = .98, .size = .74});
}

// Knotted at the side.
void headband(Sculpture& s, const Joint& at) {
    s.mass(finish::cloth, 2).on(at).turnery(blob("64,-276 | 78,-258 84,-244 | 78,-242 60,-270 |"), {0, 0, 0}, 0xffffff).dye({0, -258, 90}, {11, 10, 40}, 0xe81c2c, .06);
    Mass& knot = s.mass(finish::cloth, 3).on(at).ball({-78, -254, 30}, 11, 0xffffff);
    knot.chain({{{-82, -254, 26}, 6}, {{-104, -262, 22}, 8}, {{-118, -246, 22}, 4}}, 0xffffff).chain({{{-82, -250, 26}, 6}, {{-100, -236, 22}, 8}, {{-104, -216, 22}, 4}}, 0xffffff);
}

}  // namespace kitchen

// Eight arms: noodles fly from the wok into a bowl, and there are still some left for everything else.
void wokCook(Figure& p) {
    using namespace kitchen;
    const Point fire{76, -340}, bowl{-80, -328};
    for (const auto& [x, high] : {std::pair{-30., 54.}, {-12., 78.}, {12., 86.}, {30., 58.}}) flame(p, fire + Point{x, 8}, high, x * .012);
    p.lamp(fire - Point{0, 20}, 90, {0xff9a3a, .6});
    Sculpture s;
    noodles(s, fire, bowl, 76);
    dish(s, finish::metal, fire, 0x8890a8, 0x8890a8);
    dish(s, finish::lacquer, bowl, 0xfffaf4, 0xe0283c);
    tentacle(s, {{46, -120}, {100, -150}, {118, -222}, {98, -284}, {78, -312}}, 0, 40, -1);
    tentacle(s, {{-46, -120}, {-102, -146}, {-120, -214}, {-102, -272}, {-82, -300}}, 0, 40, 1);
    s.mass(finish::metal, 0).limb({-94, -66, 34}, 3.4, {-110, -158, 34}, 3.4, 0xb0b8d0).ball({-112, -170, 34}, {17, 14, 8}, 0xc0c8e0, -.2);  // a ladle
    s.mass(finish::wood, 0).turnery(blob("0,-160 | 13,-160 10,-136 15,-98 | 0,-98 |"), {108, 0, 30}, 0xb05c28);                             // and a pepper mill
    s.mass(finish::metal, 0).ball({108, -166, 30}, 9, 0xffb828);
    tentacle(s, {{40, -84}, {80, -74}, {104, -88}, {118, -112}, {100, -124}, {92, -112}}, 46, 32, -1);
    tentacle(s, {{-40, -84}, {-80, -72}, {-104, -84}, {-116, -108}, {-98, -120}, {-90, -108}}, 46, 32, 1);
    const Joint head = Joint({0, -110, 0}, {.turn = .2, .tilt = .06}).at({0, 110, 0});  // turned about its neck
    Mass& body = s.mass(slick, 20).ball({0, -96, 0}, {58, 58, 50}, skin).ball({0, -164, 0}, {68, 48, 62}, skin).on(head).ball({0, -218, 0}, {88, 78, 86}, skin);
    face(s, body, head);
    headband(s, head);
    s.mass(finish::cloth, 8).ball({0, -92, 14}, {52, 46, 46}, 0xe4202c).pattern([](Vec at, Colour red) { return mix(red, 0xffe8d0, at.y > -62 && at.y < -57 ? 1 : 0); });
    for (const double side : {-1., 1.}) {
        tentacle(s, {{side * 34, -64}, {side * 66, -26}, {side * 100, -14}, {side * 122, -26}, {side * 112, -46}, {side * 98, -36}}, 36, 42, side);
        tentacle(s, {{side * 14, -54}, {side * 22, -22}, {side * 46, -13}, {side * 68, -18}, {side * 68, -36}, {side * 54, -36}}, 62, 38, side);
    }
    s.put(p);
}

}  // namespace art::greeter
