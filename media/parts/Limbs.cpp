#include "media/parts/Limbs.h"

#include <array>

#include "media/parts/Sleeves.h"
#include "media/sculpt/Sculpture.h"

namespace art {

namespace {

constexpr double lengths[] = {.37, .42, .395, .315};  // of the fingers
double asideOf(const Hand& hand, int finger) { return (1.3 - finger) * hand.spread; }

// The hand's own measure: 1 is its length, x runs from the wrist to the finger tips, y towards the thumb, z to the viewer.
class Knuckles {
public:
    Knuckles(Mass& skin, const Hand& hand, double z) : skin(skin), hand(hand) {
        Joint wrist({hand.wrist.x, hand.wrist.y, z});
        wrist.x = {std::cos(hand.angle), std::sin(hand.angle), 0};
        wrist.y = Vec{-wrist.x.y, wrist.x.x, 0} * hand.thumb;
        skin.on(wrist);
    }

    static Vec knuckle(int finger) { return {.53 - .022 * std::abs(finger - 1.), .175 - .118 * finger, 0}; }

    void palm(double arched);
    // Bends of the three joints towards whoever sees the palm; `aside` turns it to the thumb.
    void finger(int which, double aside, std::array<double, 3> bends, double thick = 1);
    void thumb(Vec root, Vec middle, Vec joint, Vec tip);

private:
    Vec at(Vec place) const { return Vec{place.x, place.y, hand.back ? -place.z : place.z} * hand.length; }
    void limb(Vec from, double radius, Vec to, double there) { skin.limb(at(from), radius * hand.length, at(to), there * hand.length, hand.skin); }
    void blend(double width) { skin.blend(width * hand.length); }
    void nail(Vec from, Vec tip, double radius);

    Mass& skin;
    const Hand& hand;
};

void Knuckles::palm(double arched) {
    blend(.1);
    limb({-.1, 0, 0}, .115, {.1, 0, 0}, .13);
    for (int finger = 0; finger < 4; finger++) limb({.12, .07 - .05 * finger, 0}, .09, knuckle(finger) - Vec{.02, 0, .01}, .07);
    limb({.14, .1, .03}, .1, {.3, .18, .05 * arched}, .075);   // the ball of the thumb
    limb({.14, -.1, .03}, .08, {.36, -.16, .03}, .06);
    if (hand.back) return;
    skin.dye(at({.34, .02, .1}), Vec{.2, .14, .1} * hand.length, alpha(mix(hand.skin, 0xff6a50, .3), .5), 1.4);
}

void Knuckles::finger(int which, double aside, std::array<double, 3> bends, double thick) {
    constexpr double shares[] = {.46, .3, .24};
    const double radius = .062 * thick * (which == 3 ? .88 : 1);
    Vec from = knuckle(which), tip = from;
    double bent = 0, here = radius * 1.06;
    for (std::size_t joint = 0; joint < 3; joint++) {
        bent += bends[joint];
        tip = from + Vec{std::cos(bent) * std::cos(aside), std::cos(bent) * std::sin(aside), std::sin(bent)} * (lengths[which] * shares[joint]);
        blend(joint == 0 ? .03 : .012);
        limb(from, here, tip, here * .93);
        if (joint < 2) from = tip, here *= .93;
    }
    skin.dye(at(tip), Vec{.08, .08, .08} * hand.length, alpha(mix(hand.skin, 0xff5a50, .4), .5), 1.2);
    nail(from, tip, here);
}

void Knuckles::nail(Vec from, Vec tip, double radius) {
    if (!hand.back) return;
    const Vec way = unit(tip - from);
    skin.dye(at(tip + way * (radius * .1) - Vec{0, 0, radius}), Vec{radius * .8, radius * .62, radius * .8} * hand.length, mix(hand.skin, 0xffe8e4, .7), .25);
}

void Knuckles::thumb(Vec root, Vec middle, Vec joint, Vec tip) {
    blend(.06);
    limb(root, .1, middle, .074);
    blend(.015);
    limb(middle, .072, joint, .066);
    limb(joint, .068, tip, .054);
    skin.dye(at(tip), Vec{.09, .09, .09} * hand.length, alpha(mix(hand.skin, 0xff5a50, .4), .5), 1.2);
    nail(joint, tip, .058);
}

}  // namespace

void hand(Mass& skin, const Hand& hand, Grasp grasp, double z) {
    if (grasp == Grasp::none) return;
    Knuckles bones(skin, hand, z);
    bones.palm(grasp == Grasp::open ? 1 : 2);
    switch (grasp) {
        case Grasp::open:
            for (int i = 0; i < 4; i++) bones.finger(i, asideOf(hand, i), {.08 + .05 * i, .2 + .04 * i, .22});
            return bones.thumb({.16, .13, .03}, {.33, .27, .06}, {.45, .35, .08}, {.56, .39, .07});
        case Grasp::closed:
            for (int i = 3; i >= 0; i--) bones.finger(i, 0, {.85, 1.5, 1.1}, 1.12);
            return bones.thumb({.14, .13, .06}, {.3, .22, .17}, {.42, .14, .27}, {.48, .01, .29});
        case Grasp::pinching:
            for (int i = 3; i >= 1; i--) bones.finger(i, (.6 - i) * .14, {.3 + .12 * i, .35, .3});
            bones.finger(0, .06, {.35, .4, .45}, 1.04);
            return bones.thumb({.14, .13, .04}, {.38, .29, .12}, {.62, .3, .2}, {.8, .24, .24});
        case Grasp::pointing:
            for (int i = 3; i >= 1; i--) bones.finger(i, 0, {.9, 1.6, 1.1}, 1.08);
            bones.finger(0, .04, {.04, .08, .06}, 1.04);
            return bones.thumb({.14, .13, .05}, {.32, .2, .14}, {.46, .12, .24}, {.52, .02, .27});
        case Grasp::none: return;
    }
}

Joints inSpace(const Bend& bend, double width) {
    const auto at = [&](Point place, double z) { return Vec{place.x, place.y, z * width}; };
    const double folded = std::cos(angleOf(bend.elbow, bend.shoulder) - angleOf(bend.elbow, bend.wrist));
    return {at(bend.shoulder, 0), at(bend.elbow, 0), at(bend.wrist, .3 + 1.1 * smooth(.1, .9, folded))};
}

void arm(Mass& skin, const Joints& joints, double width, Colour colour) {
    const Vec belly = between(joints.elbow, joints.wrist, .28);
    skin.on({}).blend(width * .3);
    skin.limb(joints.shoulder, width * .5, joints.elbow, width * .37, colour);
    skin.limb(joints.elbow, width * .36, belly, width * .385, colour);
    skin.limb(belly, width * .385, joints.wrist, width * .25, colour);
}

void neck(Mass& skin, Point chin, Point pit, double width, Colour colour) {
    const auto at = [&](Point place, double x, double y, double z) { return Vec{place.x + x * width, place.y + y * width, z * width}; };
    skin.on({}).blend(.3 * width).limb(at(chin, 0, 0, 0), .5 * width, at(pit, 0, 0, 0), .5 * width, colour);
    for (const double side : {-1., 1.}) {
        skin.limb(at(between(chin, pit, .84), 0, 0, -.1), .28 * width, at(pit, side * .6, .34, -.1), .13 * width, colour);
        skin.blend(.1 * width).limb(at(chin, side * .42, 0, .22), .07 * width, at(pit, side * .08, 0, .48), .05 * width, colour);  // to the collar bones
    }
    const double high = distance(chin, pit);
    skin.dye(at(chin, .12, 0, .3), {width, .8 * high + .1 * width, width}, mix(colour * .62, 0x8a2c20, .35), 1);  // the chin's shade
}

static void shown(Figure& figure, const Hand& of, Grasp grasp) {
    Sculpture sculpture;
    hand(sculpture.mass(finish::skin), of, grasp);
    sculpture.put(figure);
}

void openHand(Figure& figure, const Hand& hand) { shown(figure, hand, Grasp::open); }
void fist(Figure& figure, const Hand& hand) { shown(figure, hand, Grasp::closed); }
void pinch(Figure& figure, const Hand& hand) { shown(figure, hand, Grasp::pinching); }

void arm(Figure& figure, const Bend& bend, double width, const Hand& of, Grasp grasp) {
    Sculpture sculpture;
    Mass& skin = sculpture.mass(finish::skin);
    const Joints joints = inSpace(bend, width);
    arm(skin, joints, width, of.skin);
    hand(skin, of, grasp, joints.wrist.z);
    sculpture.put(figure);
}

std::vector<Line> fingers(const Hand& hand) {
    const auto on = [&](double x, double y) {
        return polar(polar(hand.wrist, hand.angle, x * hand.length), hand.angle + pi / 2, y * hand.thumb * hand.length);
    };
    std::vector<Line> all;
    for (int i = 0; i < 4; i++) {
        const Vec knuckle = Knuckles::knuckle(i);
        const double aside = asideOf(hand, i), out = lengths[i] * .92;
        const auto joint = [&](double share) { return on(knuckle.x + std::cos(aside) * out * share, knuckle.y + std::sin(aside) * out * share); };
        all.push_back({joint(0), joint(.5), joint(1)});
    }
    return all;
}

void holdingArm(Figure& figure, Point shoulder, Point elbow, Point grip, double width, Colour skin, const Paint& sleeve) {
    const double way = angleOf(elbow, grip), length = width * 1.5;
    const Point wrist = polar(grip, way, -.5 * length);
    dressedArm(figure, {.bones = {shoulder, elbow, wrist}, .width = width * .86, .skin = skin, .grasp = Grasp::closed,
                        .hand = {wrist, way, length, skin, grip.x > shoulder.x ? -1. : 1.}, .cloth = sleeve, .covered = .9,
                        .cuff = {0xffffff, .55}});
}

}  // namespace art
