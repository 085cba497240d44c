#include "media/lobby/heroes/Poise.h"
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Sleeves.h"

namespace art::greeter {

namespace nile {

constexpr Colour gold = 0xffac14, turquoise = 0x10c0b4, lapis = 0x2448d0, red = 0xe8302c, stone = 0xf0c078;

// The parapet of her terrace, between two columns that open like a lotus.
void terrace(Figure& p) {
    Sculpture s;
    Mass& wall = s.mass(finish::stone, 1).plate(plate(-104, -78, 208, 80, 2), 20, 40, 3, stone).plate(plate(-112, -92, 224, 18, 3), 24, 56, 4, 0xffdc9a);
    for (int i = -2; i <= 2; i++)  // reliefs of lotus flowers
        for (const double leaf : {-.8, -.4, 0., .4, .8}) {
            const Point tip = Point{i * 38., -22} + dial(leaf, 34 - std::abs(leaf) * 10);
            wall.blend(1).limb({i * 38., -20, 40}, 3, {tip.x, tip.y, 41}, 5, leaf == 0 ? red : std::abs(leaf) < .5 ? turquoise : lapis);
        }
    for (const double side : {-1., 1.}) {
        const Joint foot({side * 116, 0, 40});
        s.mass(finish::stone, 1).on(foot).turnery(blob("0,-134 | 30,-134 | 27,-118 15,-98 13,-84 | 16,-82 16,-74 | 17,-40 18,-14 | 24,-12 24,0 | 0,0 |"), {}, stone).pattern([](Vec at, Colour before) {
            if (at.y > -84 && at.y < -72) return Colour(gold);
            if (at.y > -14) return Colour(lapis);
            if (at.y > -84) return before;
            const double petal = std::abs(std::fmod(std::atan2(at.x, at.z) / pi * 5 + 10.5, 1) - .5) * 2, rise = (-84 - at.y) / 50;
            return petal < .94 - rise * .8 ? Colour(turquoise) : petal < 1.14 - rise * .8 ? Colour(gold) : Colour(lapis);
        });
    }
    s.put(p);
}

// In rows of beads on her shoulders.
void collar(Figure& p, const Actor& who) {
    constexpr Colour beads[]{gold, turquoise, lapis, gold, red, gold};
    for (int row = 5; row >= 0; row--) {
        const double r = .03 + row * .05, out = .42 + row * .105;
        p.add(matter::enamel, strand({who.at(-out, -.03 + row * .02), who.at(-out * .8, r * .86), who.at(0, r + .05), who.at(out * .8, r * .86), who.at(out, -.03 + row * .02)}, 13, 13), beads[row]);
    }
}

// Crook and flail, the signs of her rank.
void crook(Figure& p, Point grip) {
    Sculpture s;
    Mass& staff = s.mass(gilded, 0);
    const auto at = [&](double x, double y) { return Vec{grip.x + x, grip.y + y, 0}; };
    staff.chain({{at(8, 30), 6}, {at(0, 0), 6}, {at(-22, -84), 6}, {at(-32, -122), 6}, {at(-56, -130), 6}, {at(-62, -106), 6}, {at(-48, -98), 5}}, gold);
    staff.pattern([grip](Vec place, Colour before) { return place.y > grip.y - 92 && std::fmod(place.y + 900, 28) < 13 ? Colour(lapis) : before; });
    s.put(p);
}

void flail(Figure& p, Point grip) {
    Sculpture s;
    const auto at = [&](double x, double y) { return Vec{grip.x + x, grip.y + y, 0}; };
    Mass& staff = s.mass(gilded, 0).limb(at(-7, 26), 6, at(26, -108), 6, gold);
    for (int i = 0; i < 3; i++) staff.chain({{at(26, -108), 4}, {at(44 + i * 9, -100 + i * 2), 5}, {at(48 + i * 13, -52 - i * 5), 6.4}}, i == 1 ? red : gold);
    staff.pattern([grip](Vec place, Colour before) { return std::fmod(place.y + 900, 28) < 13 && place.x < grip.x + 34 ? Colour(lapis) : before; });
    s.put(p);
}

void diadem(Figure& p, const Actor& who) {
    const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
    const double u = who.u();
    for (const double side : {-1., 1.})
        for (int i = 0; i < 6; i++) p.add(matter::cast(metal::gold), wire({at(side * 1.3, -.3 + i * .34), at(side * 1.04, -.26 + i * .34)}, u * .15));
    const Point brow = at(0, -.86);
    const Joint joint({brow.x, brow.y, 0}, {.turn = who.face.turn});
    Sculpture s;
    s.mass(gilded, 0).on(joint.at({0, 0, 0}, {.nod = pi / 2 - .12})).ring({}, u * 1.06, u * .13, gold);
    Mass& snake = s.mass(gilded, 1).on(joint).chain({{Vec{0, .02, 1.1} * u, .12 * u}, {Vec{0, -.3, 1.3} * u, .2 * u}, {Vec{0, -.62, 1.16} * u, .13 * u}, {Vec{0, -.82, 1.34} * u, .12 * u}}, gold);
    snake.dye(Vec{0, -.3, 1.5} * u, Vec{.12, .2, .2} * u, turquoise, .1);
    Mass& gems = s.mass({.gloss = 1.2, .focus = 60, .glow = .3}, 0).on(joint);
    for (int i = -3; i <= 3; i++)
        if (i) gems.ball(Vec{std::sin(i * .36) * 1.12, -.02, std::cos(i * .36) * 1.14} * u, u * .1, i % 2 ? red : turquoise);
    s.put(p);
}

}  // namespace nile

void nileQueen(Figure& p) {
    using namespace nile;
    constexpr Hue linen{0xffffff, 0xfff4e4, 0xb08c70};
    const Actor who{.face = {.centre = {-4, -288}, .size = 44, .skin = 0xc88a58, .blush = 0xd86048, .lips = 0xb82838, .iris = 0x2aa87a, .lashes = 0x140a10, .lidColour = 0x1c9aa8,
                             .smile = .7, .skull = Skull::slender, .nose = Nose::straight, .slant = .2, .turn = -.28, .nod = -.02, .wing = 2.4},
                    .hair = {hairHue::black, Cut::bob, 0}, .tilt = -.08, .hips = {0, 4.3}, .build = 1.14};
    body(p, who);
    clothe(p, who.torso(), matter::silk, who.covering(toTheThroat, 1, 1.04), linen.body);
    p.add(matter::cast(metal::gold), strand({who.at(-1.04, .6), who.at(0, .66), who.at(1.04, .6)}, 14, 14));
    collar(p, who);
    // Crossed on her breast, as kings hold them.
    const auto fistOf = [&](double side) {
        const Bend bend = hanging(who, side, {side * -.3, side < 0 ? 1.3 : 1.55});
        dressedArm(p, {.bones = bend, .width = who.armWidth(), .skin = who.face.skin, .cloth = linen.body, .covered = .5, .cuff = gold, .flare = 1.3});
        return Hand{bend.wrist, angleOf(bend.elbow, bend.wrist), who.u() * 1.5, who.face.skin, side, .1, true};
    };
    const Hand left = fistOf(-1), right = fistOf(1);
    flail(p, polar(left.wrist, left.angle, left.length * .5));
    fist(p, left);
    crook(p, polar(right.wrist, right.angle, right.length * .5));
    fist(p, right);
    head(p, who, [&](cairo_t*) { diadem(p, who); });
    terrace(p);
}

}  // namespace art::greeter
