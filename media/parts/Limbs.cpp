#include "media/parts/Limbs.h"

namespace art {

static Colour inShade(Colour skin) { return mix(skin * .66, 0x9c2c20, .3); }

Drawing arm(const Bend& bend, double width, Colour skin) {
    const auto& [shoulder, elbow, wrist] = bend;
    const Point swell = between(elbow, wrist, .28);
    const Shape whole = together({disc(shoulder, width * .5), strand({shoulder, between(shoulder, elbow, .5), elbow}, width, width * .74),
                                  disc(elbow, width * .37),
                                  strand({elbow, swell}, width * .72, width * .8),
                                  strand({swell, between(swell, wrist, .5), wrist}, width * .8, width * .5), disc(wrist, width * .26)});
    const double left = std::min({shoulder.x, elbow.x, wrist.x}) - width / 2, right = std::max({shoulder.x, elbow.x, wrist.x}) + width / 2;
    return painted(whole, along({left, 0}, {right, width}, {{0, mix(skin, 0xfff0dc, .3)}, {.5, skin}, {1, mix(skin, inShade(skin), .4)}}));
}

namespace {

// The hand's own measure: 1 is its length, x runs from the wrist to the finger tips, y towards the thumb.
struct Place {
    const Hand& hand;
    Point operator()(double x, double y) const {
        return polar(polar(hand.wrist, hand.angle, x * hand.length), hand.angle + pi / 2, y * hand.thumb * hand.length);
    }
};

// With a soft line around it, where it lies on the others.
void finger(cairo_t* c, const Line& bones, double width, Colour skin) {
    const Shape shape = together({strand(bones, width, width * .74), disc(bones.front(), width / 2), disc(bones.back(), width * .37)});
    drawn(shape, alpha(inShade(skin), .75), width * .2)(c);
    painted(shape, skin)(c);
}

}  // namespace

std::vector<Line> fingers(const Hand& hand) {
    const Place at{hand};
    std::vector<Line> all;
    for (int i = 0; const double reach : {.4, .47, .43, .33}) {
        const Point knuckle = at(.5 - .03 * std::abs(i - 1.), .16 - i * .105);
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
        const Colour light = mix(hand.skin, 0xfff0dc, .2);
        for (const Line& bones : fingers(hand)) finger(c, bones, hand.length * .125, light);
        painted(blob({at(-.04, -.12), at(.2, -.17), at(.5, -.2), at(.57, 0), at(.52, .2), at(.24, .17), at(-.04, .12)}), light)(c);
        finger(c, {at(.16, .1), at(.36, .29), at(.56, .36)}, hand.length * .13, light);
    };
}

Drawing fist(const Hand& hand) {
    return [=](cairo_t* c) {
        const Place at{hand};
        const Colour light = mix(hand.skin, 0xfff0dc, .2);
        painted(blob({at(-.06, -.14), at(.2, -.3), at(.52, -.3), at(.62, 0), at(.52, .28), at(.2, .24), at(-.06, .14)}), light)(c);
        for (int i = 3; i >= 0; i--) {
            const double y = .21 - i * .15, far = .74 - .05 * std::abs(i - 1.);
            finger(c, {at(far, y), at(far - .16, y), at(.3, y + .01)}, hand.length * .165, light);
        }
        finger(c, {at(.12, .2), at(.34, .26), at(.52, .12)}, hand.length * .16, light);
    };
}

Drawing pinch(const Hand& hand) {
    return [=](cairo_t* c) {
        const Place at{hand};
        const Colour light = mix(hand.skin, 0xfff0dc, .2);
        const auto nail = [&](double x, double y,
                              double turn) { painted(oval(at(x, y), hand.length * .055, hand.length * .04, hand.angle + turn * hand.thumb),
                                                     mix(light, 0xffd8d8, .7))(c); };
        painted(blob({at(-.06, -.15), at(.2, -.25), at(.46, -.24), at(.54, 0), at(.44, .18), at(.2, .2), at(-.06, .14)}), light)(c);
        for (int i = 2; i >= 0; i--) {
            const double y = -.02 - i * .1;
            finger(c, {at(.44, y), at(.7 - i * .05, y + .02), at(.62 - i * .05, y + .13)}, hand.length * .14, light);
        }
        finger(c, {at(.42, .08), at(.76, .02), at(.98, .17)}, hand.length * .14, light);
        finger(c, {at(.1, .14), at(.42, .34), at(.7, .36), at(.92, .27)}, hand.length * .15, light);
        nail(.94, .13, .6);
        nail(.88, .29, -.35);
    };
}

void holdingArm(Figure& figure, Point shoulder, Point elbow, Point grip, double width, Colour skin, const Paint& sleeve) {
    const double way = angleOf(elbow, grip), length = width * 1.4;
    const Point wrist = polar(grip, way, -.5 * length);
    const Point cuff = polar(wrist, way, -width * .3);
    // The sleeve is full at shoulder and forearm, creased where the arm bends, and ends in a hem.
    const Point belly = between(elbow, cuff, .3);
    const double bend = angleOf(shoulder, elbow), across = way + pi / 2;
    const auto crease = [&](double along, double lean) {
        const Point middle = polar(elbow, way, along * width);
        return curve({polar(middle, across + lean, -width * .4), polar(middle, way, width * .06), polar(middle, across - lean, width * .24)});
    };
    figure.add(matter::cloth,
               together({disc(shoulder, width * .54), strand({shoulder, polar(shoulder, bend, width * .4), elbow}, width * 1.08, width * .86),
                         disc(elbow, width * .43), strand({elbow, belly}, width * .86, width * .94), strand({belly, cuff}, width * .94, width * .74),
                         disc(cuff, width * .37)}),
               sleeve, [&](cairo_t* c) {
                   for (const auto& [along, lean] : {std::pair{.05, .3}, {.24, -.1}, {.46, -.4}})
                       drawn(crease(along, lean), {0x180818, .34}, width * .055)(c);
                   drawn(curve({polar(cuff, across, -width * .5), polar(cuff, across, width * .5)}), {0xffffff, .45}, width * .09)(c);
               });
    figure.add(matter::skin, fist({wrist, way, length, skin, grip.x > shoulder.x ? -1. : 1.}));
}

}  // namespace art
