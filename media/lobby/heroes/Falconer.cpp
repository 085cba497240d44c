/*
 * Sculpts a kestrel about to land, a nestling, and a fox whose glove the same kestrel model
 * approaches at a smaller scale. Each of the three public functions fills a local Sculpture with
 * masses and hands it to the figure with one `put` at the end. Parts are given relative to a
 * Joint, so face, wings and hat follow when their joint moves or turns. In the kestrel, lengths
 * are also multiplied by `u`, and its patterns divide by `u` again to measure in the same units.
 */
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/critters.h"

namespace art::greeter {

namespace raptor {

constexpr Colour rust = 0xd8622c, dark = 0x4a2018, breast = 0xffecc8, cap = 0x7c94d0, horn = 0xffb414, night = 0x1c1820;

// Its quills fan out from the wrist, from the way of the first to that of the last.
void wing(Sculpture& s, const Joint& at, double u, Point shoulder, Point wrist, double out, double back) {
    Mass& quills = s.mass(finish::feather, 1.6 * u).on(at);
    // Three layers, from the long dark quills at the back to the short bright ones in front.
    // `near` sets the depth that keeps them apart.
    for (const auto& [count, length, near, tone] : {std::tuple{11, 112., -20., 0x3a1c1cu}, {10, 82., -13., 0xa84420u}, {9, 54., -2., 0xf08840u}})
        for (int i = 0; i < count; i++) {
            // `t` goes from 0 at the first quill to 1 at the last, so a layer needs at least two.
            // The reach falls to .7 of the length: 112 becomes 78.4.
            const double t = i / (count - 1.), way = lerp(out, back, t), reach = length * (1 - .3 * t * t);
            // Roots slide from the wrist almost to the shoulder. The centre lies half a reach out,
            // while the half-length is .54 of it, so each quill extends a little behind its root.
            // The first long one is centred 56 from the wrist and is 60.5 long to each side.
            const Point middle = between(wrist, shoulder, t * .95) + dial(way, reach * .5);
            quills.ball(Vec{middle.x, middle.y, near} * u, Vec{length * .075 + 4, reach * .54, 5} * u, tone, way);
        }
    // The arm runs through the quills' roots and covers them.
    s.mass(finish::feather, 4 * u).on(at).chain({{Vec{shoulder.x, shoulder.y, -6} * u, 20 * u}, {Vec{(shoulder.x + wrist.x) / 2, (shoulder.y + wrist.y) / 2, -2} * u, 15 * u}, {Vec{wrist.x, wrist.y, 0} * u, 9 * u}}, rust);
}

void face(Sculpture& s, const Joint& head, double u) {
    Mass& down = s.mass(finish::feather, 3 * u).on(head).ball({}, Vec{37, 35, 36} * u, breast).dye(Vec{0, -26, -4} * u, Vec{50, 27, 50} * u, cap, .2);
    for (const double side : {-1., 1.}) down.dye(Vec{side * 21, 18, 26} * u, Vec{5, 16, 20} * u, 0x34406a, .2);
    eyes(s, down, head, {.at = Vec{17, -6, 20} * u, .radius = 14.5 * u, .iris = 0xa85c14, .lid = cap, .gaze = {.2, 0}, .open = .7, .lower = .66, .stern = .2, .wide = 1, .size = .78});
    // The beak narrows from 11 to 2 while it drops from y 8 to 26, which makes the hook; the dye
    // darkens just that tip.
    s.mass(finish::horn, 1).on(head).chain({{Vec{0, 8, 28} * u, 11 * u}, {Vec{0, 9, 46} * u, 9 * u}, {Vec{0, 26, 52} * u, 2 * u}}, horn).dye(Vec{0, 26, 54} * u, Vec{14, 13, 12} * u, 0x34406a, .4);
}

// It brakes before it lands to the left, talons first; `at` is its breast, and its wings span 350 u.
void kestrel(Sculpture& s, const Joint& at, double u) {
    Mass& tail = s.mass(finish::feather, 1).on(at);
    // The middle feather lies in front, and each pair further out sits 2 deeper, so that they
    // overlap like a fan.
    for (int i = -3; i <= 3; i++) {
        const double way = 2.3 + i * .15;
        const Point middle = Point{14, 24} + dial(way, 56);
        tail.ball(Vec{middle.x, middle.y, -20 - std::abs(i) * 2.} * u, Vec{9, 58, 4} * u, cap, way);
    }
    // The pattern measures from {14, 24}, where the fan starts, so its bands curve across all the
    // feathers together. These end at 56 + 58 = 114: dark from 90 to 106, white beyond.
    tail.dye(Vec{14, 24, -20} * u, Vec{96, 96, 100} * u, cap, .05).pattern([u](Vec p, Colour before) {
        const double far = std::hypot(p.x / u - 14, p.y / u - 24);
        return far > 106 ? Colour(0xfffaf0) : far > 90 ? night : before;
    });
    wing(s, at, u, {30, -24}, {90, -88}, .35, 2);
    wing(s, at, u, {-24, -28}, {-84, -98}, -.3, -1.9);
    Mass& body = s.mass(finish::feather, 12 * u).on(at).ball({}, Vec{46, 56, 42} * u, breast, -.3).ball(Vec{-22, -36, 6} * u, Vec{32, 34, 30} * u, breast);
    // Spots sit in cells of 15 u, with every other row shifted by half a cell. Doubling the x
    // distance makes them half as wide as they are high. The point {0, 22.5} falls in row 1 and is
    // the centre of a spot. Negative odd rows shift too, as their remainder is -1, not 0. Above y
    // -34 u the breast stays plain.
    body.pattern([u](Vec p, Colour before) {
        const double row = std::floor(p.y / u / 15), x = p.x / u / 15 + (int(row) % 2 ? .5 : 0);
        return p.y > -34 * u && std::hypot((x - std::floor(x) - .5) * 2, p.y / u / 15 - row - .5) < .36 ? Colour(0x8a4424) : before;
    });
    for (const auto& [hip, foot] : {std::pair{Point{-14, 38}, Point{-64, 76}}, {{12, 44}, {-34, 98}}}) {
        const auto on = [&](Point place, double z) { return Vec{place.x, place.y, z} * u; };
        s.mass(finish::feather, 2).on(at).limb(on(hip, 16), 21 * u, on(between(hip, foot, .6), 24), 9 * u, breast);
        // The horn part begins at half the leg, before the feathers end at .6, so no gap can open
        // between them.
        Mass& toes = s.mass(finish::horn, 2 * u).on(at).limb(on(between(hip, foot, .5), 24), 6 * u, on(foot, 28), 6 * u, horn);
        for (const double way : {-1.4, -2., -2.6}) {
            const Point toe = foot + dial(way, 20);
            toes.limb(on(foot, 28), 5.6 * u, on(toe, 36), 5 * u, horn);
            // Each claw starts at the end of its toe and turns one more radian, tapering from 4.4
            // to 1.
            s.mass(finish::horn, 0).on(at).limb(on(toe, 37), 4.4 * u, on(toe + dial(way - 1, 13), 37), 1 * u, night);
        }
    }
    face(s, at.at(Vec{-40, -64, 18} * u, {.turn = -.4, .nod = .06, .tilt = -.1}), u * 1.12);
}

}  // namespace raptor

void divingKestrel(Figure& p) {
    Sculpture s;
    raptor::kestrel(s, Joint({0, -200, 0}), 1);
    s.put(p);
}

// White down, and always hungry.
void nestling(Figure& p) {
    Sculpture s;
    Mass& down = s.mass(finish::fur, 8).ball({0, -22, 0}, {28, 24, 24}, 0xf8f0f4);
    const Joint head({0, -56, 6}, {.turn = .2, .tilt = .1});
    down.on(head).ball({}, {31, 28, 28}, 0xfffaf8).blend(3).limb({0, -24, 0}, 6, {5, -38, 0}, 1.6, 0xfffaf8);
    eyes(s, down, head, {.at = {13, -4, 16}, .radius = 11.5, .iris = 0x5a3014, .lid = 0xe8d8e0, .gaze = {.1, -.1}, .open = .95, .lower = .85, .wide = 1, .size = .84});
    Mass& beak = s.mass(finish::horn, 1).on(head);
    // The halves of the beak are 10 apart at the root and 13 at the tip, so it gapes.
    beak.limb({0, 5, 25}, 7.4, {0, 7, 40}, 2, 0xffb414).limb({0, 15, 23}, 6, {0, 20, 34}, 2, 0xff9a20);
    s.put(p);
}

namespace fox {

constexpr Colour coat = 0xf47414, snow = 0xfff4e6, sock = 0x4a2418, loden = 0x109078, hide = 0x9a5424, gold = 0xffac14;

// Between its ears.
void hat(Sculpture& s, const Joint& brim, double r) {
    // Both profiles begin and end on the axis at x 0, so the turned crown and brim are closed
    // solids. Everything scales with `r`: at 36 the brim reaches 53.3 from the axis.
    s.mass(finish::cloth, 3).on(brim)
        .turnery(blob({{0, -r * .86, corner}, {r * .3, -r * .8}, {r * .62, -r * .92}, {r * .8, -r * .6}, {r * .86, 0, corner}, {0, 0, corner}}), {}, loden)
        .turnery(blob({{0, -r * .05, corner}, {r, -r * .06}, {r * 1.44, -r * .2}, {r * 1.48, -r * .1}, {r, r * .1}, {0, r * .1, corner}}), {}, loden);
    // The band's radius of .9 to .93 r is larger than the crown's .86 r at its foot, which keeps
    // it visible outside the cloth.
    s.mass(finish::silk, 0).on(brim).turnery(blob({{0, -r * .3, corner}, {r * .9, -r * .3, corner}, {r * .93, -r * .06, corner}, {0, -r * .06, corner}}), {}, gold);
    // The feather's centre is .74 r above the joint and its half-length .78 r, so it tilts about
    // its lower end, which stays stuck in the hat.
    for (const double lean : {-.9, -.5}) s.mass(finish::feather, 0).on(brim.at({-r * .7, -r * .2, r * .5}, {.tilt = lean})).ball({0, -r * .74, 0}, {r * .2, r * .78, r * .06}, 0xe84420).dye({0, -r * 1.4, 0}, {r, r * .5, r}, snow, .4);
}

}  // namespace fox

// It holds out its glove, on which its kestrel lands.
void foxFalconer(Figure& p) {
    using namespace fox;
    Sculpture s;
    s.mass(finish::fur, 10).chain({{{40, -30, -40}, 20}, {{96, -26, -36}, 32}, {{124, -72, -36}, 36}, {{122, -126, -36}, 28}, {{138, -172, -36}, 4}}, coat).dye({130, -164, -36}, {60, 54, 60}, snow, .15);
    sitting(s, {.coat = coat, .belly = coat, .foot = sock, .pad = 0xc87860});
    s.mass(finish::cloth, 18).ball({0, -104, 0}, {80, 74, 68}, loden).ball({0, -162, 0}, {64, 50, 50}, loden).dye({0, -36, 0}, {200, 8, 200}, gold, .1);
    s.mass(finish::leather, 0).on(Joint({0, -104, 0}, {.nod = pi / 2 - .05})).ring({}, 75, 9, hide);
    Mass& metal = s.mass(gilded, 1).plate(plate(-13, -118, 26, 24, 5), 80, 10, 3, gold);
    // The lower button sits 11 further forward than the upper one, to follow the swell of the
    // belly.
    for (const double y : {-162., -140.}) metal.ball({0, y, 56 + (y + 162) * .5}, 6, gold);
    // Both the glove and the bird are placed from this point. At scale .4 the kestrel's lower foot
    // comes to {116.4, -248.8}, about 17 above the fist's centre, so a change of scale calls for a
    // new offset.
    const Vec fist{108, -232, 36};
    sleeve(s, {.from = {58, -180, 6}, .elbow = {112, -168, 20}, .to = fist, .width = 38, .coat = hide, .foot = hide, .way = {-.6, -.7, .2}}, finish::cloth, loden, hide);
    raptor::kestrel(s, Joint(fist + Vec{22, -56, 10}), .4);
    sleeve(s, {.from = {-58, -180, 6}, .elbow = {-106, -128, 30}, .to = {-56, -98, 84}, .width = 38, .coat = sock, .foot = sock, .way = {1, 0, .3}}, finish::cloth, loden, gold);
    const double u = 60;
    const Joint head({-4, -246, 26}, {.turn = .2, .nod = .02, .tilt = .05});
    beastHead(s, {.joint = head, .size = u, .coat = coat, .mask = snow, .iris = 0xe8a014, .muzzle = .6, .broad = .84, .cheeks = .5, .ears = Ears::pointed, .ear = 1.05, .tip = sock, .eye = 1.3,
                  .gaze = {.1, 0}, .closed = -.1, .stern = .08, .laugh = .9, .jaw = .06});
    // Taking the joint from `head` makes the hat turn and tilt with it; it sits .72 * 60 = 43.2
    // above the head's centre.
    hat(s, head.at(Vec{0, -.72, .06} * u, {.nod = -.12, .tilt = -.1}), 36);
    s.put(p);
}

}  // namespace art::greeter
