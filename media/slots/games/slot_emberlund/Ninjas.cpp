// Ninjas in several poses: lean people, masked up to their eyes.
#include "media/parts/Cheering.h"
#include "media/parts/Strides.h"
#include "media/parts/Nameplate.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

static Paint clothOf(const Hue& suit, double top, double bottom) { return down(top, bottom, {{0, suit.light}, {.45, suit.body}, {1, suit.deep}}); }

// Draws a masked head from back to front: scarf tails, hood, eyes, headband and badge. The shapes
// are written for a size of 30 and scaled by `placed`.
static void hoodedHead(Figure& figure, Point middle, double size, const Hue& suit, Colour scarf, double phase, double turn) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size / 30, size / 30), middle); };
    // `aside` shifts the middle of the features toward the side the head faces, by about 2.4 for a
    // turn of .35. `back` sends the scarf tails the other way; a turn of 0 counts as facing left.
    const double flutter = 5 * swing(phase, 2), unit = size / 30, aside = 7 * std::sin(turn), back = turn > 0 ? -1 : 1;
    for (const double drop : {0., 15.})
        figure.add(matter::silk, placed(strand({{back * 24, -20}, {back * 40, -27 + drop * .6 + flutter}, {back * 62, -22 + drop - flutter}}, 9, 3)), scarf);
    figure.add(matter::cloth, placed(blob({{0, -42}, {21, -35}, {29, -12}, {26, 14}, {17 + aside * .4, 33}, {aside * .6, 41}, {-17 + aside * .4, 33},
                                           {-26, 14}, {-29, -12}, {-21, -35}})),
               clothOf(suit, middle.y - size * 1.4, middle.y + size * 1.5),
               drawn(placed(together({curve({{-20, 20}, {aside, 13}, {20, 20}}), curve({{-15, 29}, {aside, 24}, {15, 29}})})), alpha(suit.deep, .7), 1.6 * unit));
    const Face stern{.centre = middle - Point{0, 1} * unit, .size = 27 * unit, .skin = 0xe8ac7c, .iris = 0x7c4418, .eyeSize = .86,
                     .closed = moment(phase, .5, .12), .man = true, .eyes = EyeCut::narrow, .slant = .08, .mood = Mood::scowling, .turn = turn};
    const Shape slit = placed(blob({{-26, -15}, {aside, -17}, {26, -15}, {25, 6}, {aside, 9}, {-25, 6}}));
    // Draws a whole face but clips it to the slit, so the usual face code supplies the eyes and
    // the hood seems to cover the rest. The inner figure reaches `size` each way from the middle,
    // which is wider than the slit, so it cuts nothing off.
    figure.mark(clipped(slit, [&](cairo_t* c) {
        Figure inside(c, Area{middle.x - size, middle.y - size, 2 * size, 2 * size});
        face(inside, stern);
        inside.canvas.put(c);
    }));
    // The rim and the headband come after the face, to cover the cut edge of the skin.
    figure.mark(drawn(slit, alpha(suit.deep, .8), 2 * unit));
    figure.add(matter::silk, placed(wire({{-26, -20}, {aside, -22}, {26, -20}}, 9)), scarf);
    figure.add(matter::forged(metal::silver, 1.5), placed(star({aside * 1.4, -22}, 4, 7.6, 3)));
}

void redScarf(Figure& figure, double phase) {
    figure.add(matter::enamel, disc({75, 60}, 57), around({62, 40}, 72, {0xffe8a0, 0xffa030, 0xf05014}));
    // The sword goes in before the shoulders, so it looks slung across the back.
    longSword(figure, {12, 10}, {110, 112});
    figure.add(matter::cloth, blob("4,122 | 8,98 34,84 58,80 92,80 116,84 142,98 146,122 |"), clothOf(nightSuit, 76, 122));
    // The middle and the end of the tail move in opposite directions, which makes it ripple
    // instead of shifting as a whole.
    figure.add(matter::silk, strand({{96, 88}, {122, 72 + 5 * swing(phase, 2)}, {148, 78 - 5 * swing(phase, 2)}}, 18, 5), 0xc81020);
    figure.add(matter::silk, wire("48,84 75,98 102,84", 16), 0xf02430);
    hoodedHead(figure, {75, 48}, 32, nightSuit, 0xf02430, phase, .22);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x180808, .95});
}

// Draws a whole ninja from back to front: scarf tails, rear arm, legs, body, sash, head, front
// arm. Lengths are multiples of u, so a figure of any size keeps its proportions.
void fighter(Figure& figure, const Fighter& who) {
    // The names are bound by position, so they must follow the order of the fields in Fighter.
    const auto& [body, suit, scarf, phase, feet, behind, before] = who;
    const double u = body.u(), flutter = .5 * swing(phase, 2), back = body.face.turn > 0 ? -1 : 1;
    const Hue boots{suit.body, suit.deep, suit.deep * .5};
    // Dresses a copy of the pose, which overrides any sleeve, cloth or cuff the caller has set.
    // The held thing is drawn before the arm, so that the fingers close over it. An arm may hold
    // nothing, hence the test.
    const auto arm = [&](const Arm& bent) {
        ArmPose pose = bent.pose;
        pose.sleeve = .86, pose.cloth = suit, pose.cuff = scarf;
        if (bent.held) bent.held(figure, gripOf(body, pose));
        drawArm(figure, body, pose);
    };
    for (const double drop : {0., 1.3}) {
        const Point knot = body.neck() + Point{back * .5, .1} * u;
        figure.add(matter::silk, strand({knot, knot + Point{back * 2., -.5 + drop * .5 + flutter} * u, knot + Point{back * 3.6, .3 + drop - flutter} * u}, u * .9, u * .3),
                   scarf * .85);
    }
    arm(behind);
    // The legs are drawn in the order given, so a caller lists the farther one first.
    for (const Stride& foot : feet) {
        stride(figure, body, foot, suit, boots);
        // The joints come from the same body and foot as the stride, so the wrapping stays on the
        // shin however the leg bends. It covers the part from .45 to .95 of the way from knee to
        // ankle.
        const auto& [hip, knee, ankle] = jointsOf(body, foot);
        figure.add(matter::cloth, strand({between(knee, ankle, .45), between(knee, ankle, .95)}, u * .98, u * .8), suit.deep,
                   drawn(rungs({between(knee, ankle, .45), between(knee, ankle, .95)}, u, u, 4), alpha(suit.light, .6), u * .1));
    }
    const Point waist = body.at(0, .8);
    figure.add(matter::cloth, body.covering(toTheThroat, 1.08, 1.05), across(body.at(-1.2, 0), body.at(1.2, 1), suit),
               all({drawn(together({curve({body.at(-.7, -.02), body.at(.1, .36), body.at(.5, .8)}), curve({body.at(.7, -.02), body.at(-.1, .36)})}),
                          alpha(suit.deep, .8), u * .12),
                    dab(body.at(-.45, .28), u * .6, u * .4, alpha(suit.light, .5)), dab(body.at(.4, .3), u * .55, u * .35, alpha(suit.light, .3))}));
    // The loose ends of the sash start at the waist, and the belt drawn next hides where they
    // begin.
    for (const double fall : {.5, 1.2})
        figure.add(matter::silk, strand({waist, waist + Point{back * fall, 1.3 + flutter} * u, waist + Point{back * fall * 1.5, 2.6 - flutter} * u}, u * .6, u * .4), scarf);
    figure.add(matter::silk, wire({body.at(-1, .78), body.at(0, .82), body.at(1, .78)}, u * .55), scarf);
    figure.add(matter::silk, wire({body.at(-.5, -.03), body.at(0, .06), body.at(.5, -.03)}, u * .62), scarf);
    {
        const Leaning leaning(figure, body.face, body.tilt);
        hoodedHead(figure, body.face.centre, u * 1.08, suit, scarf, phase, body.face.turn);
    }
    arm(before);
}

static Actor lean(Point head, double size, double turn, Point hips, double tilt = 0) {
    return {.face = {.centre = head, .size = size, .skin = 0xe8ac7c, .man = true, .turn = turn}, .tilt = tilt, .hips = hips};
}

// Like a held blade, but hilt and tip are both given, as offsets from the hand.
static std::function<void(Figure&, Point)> sword(Point hilt, Point blade) {
    return [=](Figure& figure, Point grip) { longSword(figure, grip + hilt, grip + blade); };
}

// A ninja low on the ridge, with a sword in one hand.
void crouchingNinja(Figure& figure, const Hue& suit, Colour scarf, double phase) {
    // The head sinks by `bob`, and the feet are set relative to the body. Taking off bob / 10.4,
    // where 10.4 is the size of the figure, keeps them in place on the ridge. A new size must be
    // changed in all three places.
    const double bob = 1.6 * pulse(phase);
    fighter(figure, {.body = lean({64, 40 + bob}, 10.4, .35, {1.3, 3.9}), .suit = suit, .scarf = scarf, .phase = phase,
                     .feet = {Stride{-1, {-2.2, 6.7 - bob / 10.4}, pi}, Stride{1, {4.6, 6.7 - bob / 10.4}, 0}},
                     .behind = {{.side = 1, .hand = {3.6, -1}, .grasp = Grasp::closed}, sword({-6, 8}, {40, -46})},
                     .before = {{.side = -1, .hand = {-3.1, 2.9}, .grasp = Grasp::closed}}});
}

// A ninja on one leg, with arms spread like a crane's wings.
void craneNinja(Figure& figure, const Hue& suit, Colour scarf, double phase) {
    // The arms get the sway with opposite signs, so one rises as the other sinks. The lift goes to
    // the raised foot alone, and the standing one stays put.
    const double sway = .3 * swing(phase), lift = .3 * pulse(phase, 2);
    fighter(figure, {.body = lean({72, 22}, 9.2, -.3, {.1, 4.2}), .suit = suit, .scarf = scarf, .phase = phase,
                     .feet = {Stride{1, {1.5, 7.6 - lift}, .9, 1}, Stride{-1, {.1, 9.6}, pi, -1}},
                     .behind = {{.side = 1, .hand = {4.9, -1.6 + sway}, .turn = .5}}, .before = {{.side = -1, .hand = {-4.9, -1.6 - sway}, .turn = -.5}}});
}

// A ninja with one leg over the ridge already, and a hand on his knee.
void peepingNinja(Figure& figure, const Hue& suit, Colour scarf, double phase) {
    // The body rises by `up`, so the foot on the ridge and the rear hand get up / 11 added to stay
    // where they are. The other foot needs no such correction: it hangs behind the wall.
    const double up = 4 * pulse(phase);
    fighter(figure, {.body = lean({62, 52 - up}, 11, .4, {-.5, 4.4}, .08), .suit = suit, .scarf = scarf, .phase = phase,
                     .feet = {Stride{-1, {-2, 9}, pi}, Stride{1, {4.4, 4.6 + up / 11}, .2}},
                     .behind = {{.side = -1, .hand = {-3.4, 3.3 + up / 11}, .grasp = Grasp::closed}},
                     .before = {{.side = 1, .hand = {3.5, 1.3}, .turn = .5}}});
    // The wall comes after the fighter and hides what is below 112. The foot at 4.6 units lies
    // above that line, so this leg seems to be over the ridge.
    figure.add(matter::stone, blob("0,112 | 150,112 | 146,134 4,134 |"), down(112, 134, {0x8890b8, 0x383c5c}), [](cairo_t* c) {
        for (double x = 4; x < 150; x += 13) drawn(curve({{x, 110}, {x - 2, 136}}), {0x181830, .7}, 2.4)(c);
    });
    figure.add(matter::horn, wire("2,112 148,112", 8), 0xa8b0d0);
}

// A ninja who is about to throw a star.
void throwingNinja(Figure& figure, const Hue& suit, Colour scarf, double phase) {
    // One value moves the hand and turns the star, so the two stay in step. As the dart is placed
    // from the grip, it follows the hand by itself.
    const double swung = pulse(phase, 2);
    const auto dart = [swung](Figure& figure, Point grip) {
        pasted(figure, {150, 134}, grip + Point{5, -9}, .2, [swung](Figure& star) { spinningStar(star, 2 * swung); });
    };
    fighter(figure, {.body = lean({80, 30}, 9.8, .4, {-.7, 4.2}, .06), .suit = suit, .scarf = scarf, .phase = phase,
                     .feet = {Stride{-1, {-7, 8.2}, pi}, Stride{1, {3, 8.2}, 0}},
                     .behind = {{.side = -1, .hand = {-3.6, .9}, .grasp = Grasp::closed}},
                     .before = {{.side = 1, .hand = {3.5 + .4 * swung, -1.6 + .8 * swung}, .grasp = Grasp::closed}, dart}});
}

}  // namespace art::slot_emberlund
