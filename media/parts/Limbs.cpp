/*
 * Builds arms and hands as drawings from a few joints and proportions. Each hand shape is laid out
 * for a hand of length 1, and Place turns those points into canvas positions, so one set of
 * numbers serves every size, direction and side. Later shapes cover earlier ones, so the painting
 * order decides which finger lies in front. holdingArm works back from the gripped point to the
 * wrist.
 */
#include "media/parts/Limbs.h"

#include "media/parts/Sleeves.h"

namespace art {

Colour inShade(Colour skin) { return mix(skin * .66, 0x9c2c20, .3); }
static Colour ofHand(Colour skin) { return mix(skin, 0xfff0dc, .14); }

Drawing arm(const Joints& joints, double width, Colour skin) {
    // The skin ends in the tone the hands use, so no seam shows at the wrist.
    return painted(limb(alongArm(joints, width * .12), width, width * .54),
                   along(joints.shoulder, joints.wrist, {{0, skin}, {1, ofHand(skin)}}));
}

namespace {

// A point of the hand, whose length is 1. x runs from the wrist to the finger tips, y towards the thumb.
struct Place {
    // Only a reference: the hand must outlive the Place. The drawings therefore create theirs
    // inside the lambda, from its own copy.
    const Hand& hand;
    Point operator()(double x, double y) const {
        // `thumb` of -1 flips y, which mirrors the whole hand.
        return polar(polar(hand.wrist, hand.angle, x * hand.length), hand.angle + pi / 2, y * hand.thumb * hand.length);
    }
};

// A finger with a soft line around it, which separates it from the others.
void finger(cairo_t* c, const Line& bones, double width, Colour skin) {
    const Shape shape = together({strand(bones, width, width * .84), disc(bones.front(), width / 2), disc(bones.back(), width * .42)});
    // The line goes first, so that the skin covers its inner part.
    drawn(shape, alpha(inShade(skin), .6), width * .16)(c);
    painted(shape, skin)(c);
}

}  // namespace

std::vector<Line> fingers(const Hand& hand) {
    const Place at{hand};
    std::vector<Line> all;
    for (int i = 0; const double reach : {.36, .43, .4, .31}) {
        const Point knuckle = at(.5 - .03 * std::abs(i - 1.), .17 - i * .122);
        // With a spread of .12 the fingers turn by .168, .048, -.072 and -.192, starting beside
        // the thumb; `thumb` mirrors this too.
        const auto joint = [&](double out, double bent) { return polar(knuckle, hand.angle + hand.thumb * ((1.4 - i) * hand.spread + bent),
            out * hand.length); };
        all.push_back({knuckle, joint(reach * .5, .05), joint(reach, -.06)});
        i++;
    }
    return all;
}

Drawing openHand(const Hand& hand) {
    return [=](cairo_t* c) {
        const Place at{hand};
        const Colour light = ofHand(hand.skin);
        // The palm follows the fingers to hide their knuckle ends.
        for (const Line& bones : fingers(hand)) finger(c, bones, hand.length * .155, light);
        painted(blob({at(-.06, -.12), at(.16, -.2), at(.46, -.26), at(.58, -.08), at(.56, .12), at(.46, .23), at(.16, .19), at(-.06, .12)}), light)(c);
        finger(c, {at(.2, .12), at(.36, .3), at(.54, .41)}, hand.length * .17, light);
        // The ball of the thumb.
        painted(oval(at(.24, .1), hand.length * .16, hand.length * .1, hand.angle + hand.thumb * .7), light)(c);
    };
}

Drawing fist(const Hand& hand) {
    return [=](cairo_t* c) {
        const Place at{hand};
        const Colour light = ofHand(hand.skin);
        painted(blob({at(-.06, -.13), at(.14, -.27), at(.46, -.33), at(.62, 0), at(.46, .3), at(.14, .25), at(-.06, .13)}), light)(c);
        // Counts down so that each finger overlaps its neighbour farther from the thumb: they are
        // .15 apart but .185 wide.
        for (int i = 3; i >= 0; i--) {
            const double y = .215 - i * .15;
            finger(c, {at(.68 - .04 * std::abs(i - 1.2), y), at(.52, y), at(.38, y)}, hand.length * .185, light);
        }
        finger(c, {at(.16, .2), at(.27, .16), at(.34, -.06)}, hand.length * .19, light);
        painted(oval(at(.14, .12), hand.length * .15, hand.length * .12, hand.angle), light)(c);
    };
}

Drawing pinch(const Hand& hand) {
    return [=](cairo_t* c) {
        const Place at{hand};
        const Colour light = ofHand(hand.skin);
        for (int i = 2; i >= 0; i--)  // the other three fingers are spread
            finger(c, {at(.42, -.02 - i * .1), at(.62 - i * .03, -.08 - i * .13), at(.8 - i * .09, -.06 - i * .15)}, hand.length * .15, light);
        painted(blob({at(-.06, -.13), at(.16, -.24), at(.42, -.28), at(.54, -.04), at(.46, .18), at(.2, .2), at(-.06, .13)}), light)(c);
        finger(c, {at(.42, .08), at(.76, .03), at(.96, .18)}, hand.length * .15, light);
        // Thumb and forefinger tips are about .12 apart and their radii add up to .13, so they
        // just touch.
        finger(c, {at(.14, .12), at(.42, .32), at(.7, .37), at(.9, .28)}, hand.length * .165, light);
        painted(oval(at(.2, .08), hand.length * .18, hand.length * .12, hand.angle + hand.thumb * .4), light)(c);
    };
}

void holdingArm(Figure& figure, Point shoulder, Point elbow, Point grip, double width, Colour skin, const Paint& sleeve) {
    const double angle = angleOf(elbow, grip), length = width * 1.5;
    // Puts `grip` at (.5, 0) of the hand, under the curled fingers: a width of 12 gives a length
    // of 18 and a wrist 9 before the grip.
    const Point wrist = polar(grip, angle, -.5 * length);
    dressedArm(figure, {.joints = {shoulder, elbow, wrist}, .width = width * .86, .skin = skin,
                        .hand = fist({wrist, angle, length, skin, grip.x > shoulder.x ? -1. : 1.}), .cloth = sleeve, .covered = .94,
                        .cuff = 0xfff8ee});
}

}  // namespace art
