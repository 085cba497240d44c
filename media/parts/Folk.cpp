#include "media/parts/Folk.h"

#include "media/parts/Cloth.h"
#include "media/parts/Locks.h"
#include "media/parts/Motion.h"
#include "media/parts/Skulls.h"

namespace art {

void eyePair(Figure& figure, const Eye& eye, double apart) {
    for (const double side : {-1., 1.}) {
        Eye one = eye;
        one.centre.x += side * apart / 2;
        roundEye(figure, one);
    }
}

void whiskers(Figure& figure, Point nose, double length, Colour colour) {
    for (const double side : {-1., 1.})
        for (const double fall : {-.08, .08, .24})
            figure.mark(strand({nose + Point{side * .3, .14 + fall * .3} * length, nose + Point{side * .66, .06 + fall * .6} * length,
                                nose + Point{side, .12 + fall} * length}, 1.3, .5), colour);
}

void ears(Figure& figure, const Face& face) {
    Sculpture both;
    both.lamp = portraitLamp;
    const double u = face.size;
    skull(both.mass(finish::skin).unseen(), face);
    Mass& skin = both.mass(skinFinish, .05 * u).on(jointOf(face));
    for (const double side : {-1., 1.})
        skin.ball({side * .98 * u, .12 * u, -.12 * u}, {.16 * u, .28 * u, .16 * u}, mix(face.skin, face.blush, .15), side * .15)
            .hollow({side * 1.04 * u, .1 * u, .04 * u}, {.08 * u, .17 * u, .1 * u}, face.skin * .8, side * .15);
    both.put(figure);
}

void partedHair(Figure& figure, const Face& face, const Hue& hair, double parting) {
    Locks locks(face, hair);
    for (const double side : {-1., 1.}) {
        const double from = side * parting * .6;
        locks.lock({{from, -1.3, .4, .18}, {.6, -1.2, .3, .24}, {1.02, -.5, .1, .18}, {1, .1, .05, .06}}, side);
        locks.lock({{from, -1.16, .72, .12}, {.56, -.98, .72, .18}, {.95, -.42, .46, .15}, {1, .24, .3, .03}}, side);
    }
    locks.put(figure, [](Vec p) { return Strand{std::hypot(p.x, std::min(p.y + .1, 0.) * .85) + .3 * p.z, p.y}; });
}

void halfLength(Figure& figure, const Face& face, const Hair& hair, double foot, const Hue& shirt) {
    const auto at = [&](double x, double y, bool sharp = false) { return Node(face.centre + Point{x, y} * face.size, sharp); };
    const double broad = face.man ? 2.1 : 1.8, x = face.centre.x, end = broad * face.size;
    hairBehind(figure, face, hair);
    neck(figure, face, at(0, 1.75).y, face.size * (face.man ? 1 : .8));
    clothe(figure, {at(0, 1.7), at(0, 5), face.size, face.man}, matter::cloth, blob({{x - end, foot, corner}, at(-broad * .96, 2.5), at(-broad * .72, 1.95), at(-.55, 1.6, true), at(0, 2.1),
                                    at(.55, 1.6, true), at(broad * .72, 1.95), at(broad * .96, 2.5), {x + end, foot, corner}}),
               shirt.body, drawn(curve({at(-.6, 1.55), at(0, 2.12), at(.6, 1.55)}), shirt.light, face.size * .16));
    if (hair.cut == Cut::cropped) ears(figure, face);
    art::face(figure, face);
    hairBefore(figure, face, hair);
}

void robe(Figure& figure, const Face& look, double foot, const Tones& cloth, Colour collar) {
    const auto at = [&](double x, double y, bool sharp = false) { return Node(look.centre + Point{x, y} * look.size, sharp); };
    const double x = look.centre.x, half = look.size * 1.9;
    neck(figure, look, at(0, 1.65).y, look.size * .74);
    clothe(figure, {at(0, 1.6), at(0, 4.9), look.size, look.man}, matter::silk, blob({{x - half, foot, corner}, at(-1.55, 2), at(-.55, 1.45, true), at(0, 2.05, true), at(.55, 1.45, true),
                                   at(1.55, 2), {x + half, foot, corner}}), down(at(0, 1.4).y, foot, cloth),
               drawn(together({curve({at(-.6, 1.4), at(0, 2.2)}), curve({at(.6, 1.4), at(0, 2.2), at(-.7, 3.2)})}), collar, look.size * .24));
}

void steam(Figure& figure, Point foot, double height, double phase) {
    Line way;
    for (int i = 0; i < 5; i++) way.push_back(foot + Point{height * .1 * swing(phase - i * .3), -height * i / 4});
    figure.mark(strand(way, height * .15, 1), down(foot.y - height, foot.y, {0xffffff, 0xd8e4f0}));
}

}  // namespace art
