// Draws the double-up, a duel between Tessalin and Corbaxe, from their first look to the last blow.
#include "media/parts/Fittings.h"
#include "media/parts/Faces.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/parts/Tessalin.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

namespace {

// `stance` shapes the body itself. The other members move the finished figure as a whole, or add
// to it, and are used by `duelist`.
struct Pose {
    Stance stance;
    // How far the duelist has moved: `step` towards the other one, `lean` towards the other one from the waist, and
    // `sink` downwards.
    double step = 0, lean = 0, sink = 0;
    // The share of five stars to show above a beaten duelist, from 0 to 1.
    double stars = 0;
};

// Gives the pose for the moment `t` of a deed. Some deeds are tuned to follow each other:
// `standsBy` ends with the blade at -.7 + .2 = -.5, about which `isReady` swings, and `wins` ends
// with the same blade, smile and step that `laughs` holds. Change such pairs together.
Pose poseOf(bool axeman, Deed deed, double t) {
    const double rest = axeman ? .1 : -.34;  // both weapons are held upright beside their owners' heads
    // `strike` is 0 at both ends of a deed and 1 in the middle, so a movement multiplied by it
    // returns to where it began.
    const double strike = std::sin(pi * t), eager = axeman ? .03 : .1;
    switch (deed) {
        case Deed::standsBy: return {.stance = {.phase = .2 * t, .blade = -.7 + .2 * t, .smile = 0, .guard = 1}, .lean = eager + .03 * strike};
        case Deed::isReady: return {.stance = {.phase = t, .blade = -.5 + .08 * swing(t), .smile = 0, .guard = 1}, .lean = eager + .02 * swing(t)};
        case Deed::fights: return {.stance = {.phase = t * .5, .blade = -.95 + .5 * t, .smile = 0, .guard = 1}, .step = 6 * strike, .lean = eager + .06 * strike,
                                   .sink = -14 * strike};
        case Deed::wins: return {.stance = {.phase = .3 * t, .blade = rest * t, .smile = .3 + .7 * t}, .step = -16 * t, .sink = -20 * strike};
        case Deed::laughs: return {.stance = {.phase = t * .5, .blade = rest, .smile = 1}, .step = -16, .lean = .04 * swing(t)};
        case Deed::loses: return {.stance = {.phase = .1, .blade = .4 * t, .smile = 0}, .step = -16 * t, .lean = -.12 * t, .sink = 90 * t, .stars = t};
        case Deed::draws: return {.stance = {.phase = .3 * t, .blade = .5 * strike, .smile = 0}, .step = -26 * strike, .lean = -.1 * strike};
    }
    // Reached only by a value that no case names. With no `default` label above, a compiler can
    // warn when a new deed has no case.
    return {};
}

}  // namespace

// The clip and the transforms stay on `c` afterwards, so a caller that goes on drawing with it has
// to save and restore it around this call.
void duelist(cairo_t* c, Size size, bool axeman, Deed deed, double t) {
    Pose pose = poseOf(axeman, deed, t);
    if (axeman && pose.stance.guard > .5) pose.stance.blade -= .2;  // the axe is broad, so it is held at another angle
    constexpr double zoom = 1.3, waist = 232;
    // The clip is set before the transforms, so it stays level at the height of the bar while the
    // duelist leans, steps or sinks.
    cairo_rectangle(c, 0, 0, size.w, size.h - 24);  // the picture is cut off where the bar begins
    cairo_clip(c);
    if (axeman) {
        // Mirrors the axeman: x becomes size.w - x. Both duelists can then share the same signs,
        // and a positive `step` or `lean` brings either one closer to the other.
        cairo_translate(c, size.w, 0);
        cairo_scale(c, -1, 1);
    }
    // Bent knees lower a duelist on guard, so he is drawn higher to make up for it.
    cairo_translate(c, size.w / 2 - (axeman ? 20 : 8) + pose.step, size.h - 22 + pose.sink - (pose.stance.guard > .5 ? 52 : 0));
    // The origin is now at the waist, because the last translation below puts the figure's 75, 232
    // there. So the body leans from the waist, and `step` and `sink`, applied before the zoom,
    // count in unzoomed units. Without guard or sink the waist lies 2 below the cut; on guard it
    // is raised to 50 above it.
    cairo_rotate(c, pose.lean);
    cairo_scale(c, zoom, zoom);
    cairo_translate(c, -75, -waist);
    Figure figure(c, Area{-100, -120, 360, 460});
    (axeman ? corbaxe : tessalin)(figure, pose.stance);
    figure.outline({0x140808, .95}, 1.4);
    // A fraction still yields a star: at .5 the limit is 2.5, so three are drawn. They come after
    // `outline`, which therefore works on the duelist alone.
    for (int i = 0; i < 5 * pose.stars; i++) {
        // The stars are a fifth of a turn apart, and the ring makes .3 of a turn while `t` goes
        // from 0 to 1. Its radii of 38 and 10 make it look like a flat circle seen from the side.
        const double angle = fullTurn * (i / 5. + .3 * t);
        figure.add(matter::forged(metal::gold, 2), star({75 + 38 * std::cos(angle), 4 + 10 * std::sin(angle)}, 5, 11, 4.8, t));
    }
    place(c, figure.canvas, 4);
}

// The height of the picture stands for 104 units of the figure, so with a height of 208 the zoom
// is 2. The figure's middle at x = 75 is then shifted by 150 to the left of the picture's centre;
// the axeman goes 5 units further.
void portrait(cairo_t* c, Size size, bool axeman) {
    const double zoom = size.h / 104;
    placed([=](cairo_t* c) {
        Figure figure(c, Area{0, -14, 150, 170});
        (axeman ? corbaxe : tessalin)(figure, {.blade = 1.2, .smile = .4});
        figure.outline({0x140808, .95}, 1.6);
        figure.canvas.put(c);
    }, {size.w / 2 - (axeman ? 80 : 75) * zoom, size.h * .1 + (axeman ? 0 : 2)}, zoom)(c);
}

// The weapon is laid out on a square of 100 that becomes .84 of the height: for a height of 100 it
// is 84 large, with 10 free above and 6 below.
void weaponOf(cairo_t* c, Size size, bool axeman) {
    placed([=](cairo_t* c) {
        Figure figure(c, Area{0, 0, 100, 100});
        // Both weapons are outlined upright and then turned about the middle of the square, so
        // they lean alike.
        const auto held = [](const Shape& shape) { return turned(shape, {50, 50}, .6); };
        if (axeman) {
            figure.add(matter::wood, held(wire("50,4 50,98", 8)), 0x7c4820);
            for (const double side : {-1., 1.})
                figure.add(matter::chased(metal::steel, 8), held(scaled(blob("53,20 | 66,12 78,2 | 92,30 78,62 | 66,46 53,40 |"), {50, 30}, side, 1)));
            figure.add(matter::forged(metal::gold, 3), held(plate(42, 18, 16, 24, 4)));
        } else {
            figure.add(matter::chased(metal::silver, 5), held(blob("43,70 | 43,20 52,-6 | 58,18 57,70 |")));
            figure.add(matter::cloth, held(wire("50,74 50,98", 9)), 0xb02020);
            // Drawn last, to cover the gap between the blade, which ends near 70, and the grip,
            // which starts at 74.
            figure.add(matter::cast(metal::gold), held(oval({50, 72}, 18, 5.4)));
        }
        figure.outline({0x140808, .95}, 2);
        place(c, figure.canvas, 2);
    }, {(size.w - size.h * .84) / 2 - (axeman ? 5 : 0), size.h * .1}, size.h * .0084)(c);
}

// The far edge of the ring in which the duel is fought.
static double edgeOfRing(double x) { return 372 - 44 * std::sqrt(std::max(0., 1 - std::pow((x - 480) / 476, 2))); }

// The army that watches the duel from one side, in three rows. Only the soldiers in front have faces.
static void onlookers(Figure& host, double side) {
    const Colour coat = side < 0 ? 0xc8c0d0 : 0xb02820;
    constexpr std::uint32_t skins[] = {0xe0a070, 0xffc89c, 0xb87848, 0xf0b080};
    for (int row = 0; row < 3; row++)
        for (int i = 0; i < 12; i++) {
            // Soldiers are counted from the outer edge inwards. In front they are larger and stand
            // wider apart, 35 instead of 27, and the middle row is shifted by 14 to show between
            // the others. The feet follow the curve of the ring, and the sine breaks up the
            // straight line of heads.
            const double size = 8 + row * 2.4, x = 480 + side * (494 - i * (27 + row * 4) - row % 2 * 14), y = edgeOfRing(x) - 88 + row * 27 + 5 * std::sin(i * 2.3 + row);
            const Colour worn = mix(coat, 0x401820, .62 - row * .26);
            // A fixed pattern instead of chance, so the crowd is the same each time it is drawn.
            // In the back row the soldiers 0, 3, 5, 8 and 10 wave.
            const bool waves = (i * 7 + row * 3) % 5 < 2;
            if ((i + row) % 3 == 0) {
                host.add(matter::wood, wire({{x + 13, y + 20}, {x + 13 * side, y - 80}}, 3), 0x4c2818);
                host.add(matter::silk, facet({{x + 13 * side, y - 80}, {x + 44 * side, y - 70}, {x + 14 * side, y - 56}}), mix(coat, 0xffc040, i % 2 * .6));
            }
            const Face him{.centre = {x, y}, .size = size, .skin = skins[(i + row) % 4], .iris = 0x402818, .smile = .9, .man = true,
                           .jaw = .9 + .06 * (i % 4), .mood = waves ? Mood::shouting : Mood::plain, .turn = -side * .35, .frown = i % 3 - 1.};
            if (waves)
                host.add(matter::cloth, together({wire({{x + size * 1.6, y + size * 2.4}, {x + size * 2, y - size}}, size * .8),
                                                  disc({x + size * 2, y - size * 1.5}, size * .5)}), worn);
            host.add(matter::cloth, blob({{x - size * 2, y + 50, corner}, {x - size * 1.6, y + size * 1.9}, {x, y + size * 1.2}, {x + size * 1.6,
                                                                                                              y + size * 1.9}, {x + size * 2, y + 50,
                                                                                                              corner}}), worn);
            // The darker skin of the rows behind makes them recede; the helmet drawn next covers
            // the top of the head.
            row == 2 ? face(host, him) : host.add(matter::skin, headShape(him), him.skin * .8);
            host.add(matter::forged(metal::bronze, 1.6),
                     blob({{x - size * 1.14, y, corner}, {x - size, y - size}, {x, y - size * 1.7}, {x + size, y - size}, {x + size * 1.14, y, corner},
                           {x, y - size * .62}}));
        }
}

// Stakes with ropes between them.
static void fence(Figure& ring) {
    Line path;
    // Half an ellipse from 4, 372 over 480, 328 to 956, 372. Its centre and radii are those of
    // `edgeOfRing`, so change both together.
    for (int i = 0; i <= 16; i++) path.push_back(Point{480, 372} + Point{-476 * std::cos(i * pi / 16), -44 * std::sin(i * pi / 16)});
    for (const double high : {14., 28.}) ring.add(matter::cloth, moved(wire(path, 3.4), {0, -high}), 0xe8d0a0);
    // Every second point gets a stake, which makes nine. They are 38 high, so they stand above the
    // ropes at 14 and 28.
    for (std::size_t i = 0; i < path.size(); i += 2) ring.add(matter::wood, wire({path[i], path[i] - Point{0, 38}}, 8), 0x7c4420);
}

// An arena between the two camps.
void arena(cairo_t* under) {
    // Builds the picture on a layer of its own, from the sky forwards, and puts it on `under` at
    // the end. Camp, army and fence each have their own figure, so a tint touches only that group.
    Layer ground(under, {0, 0, sceneWidth, sceneHeight});
    sky(ground, {0x3850c8, 0xc868c0, 0xffb868}, {{480, 210}, 0xffe0a0, .9}, {.colour = 0xffa8b0, .amount = .45, .lowest = 210});
    ridge(ground, {.y = 236, .height = 34, .width = 220, .crest = 0x7048a0, .foot = 0xe88878, .fade = 90, .seed = 6});
    painted(plate(0, 262, 960, 320), down(262, 500, {0xf0a860, 0xa05830}))(ground);
    Figure camp(ground);
    // The tents shrink from 66 to 34 and move up a little towards the middle, as if the camps
    // stretched into the distance.
    for (const double side : {0., 1.})
        for (int i = 0; i < 3; i++) tent(camp, {side > 0 ? 930. - i * 130 : 30. + i * 130, 272 - i * 4.}, 66 - i * 16, side > 0 ? 0x8c2820 : 0xd8d0c0);
    tint(camp.canvas, filled({0x803048, .12}));
    place(ground, camp.canvas, 3);
    Figure host(ground);
    for (const double side : {-1., 1.}) onlookers(host, side);
    tint(host.canvas, filled({0x803048, .08}));
    place(ground, host.canvas, 3);
    // The floor goes over the army and hides the lower ends of the coats. It repeats the gradient
    // of the ground above, so that the two blend.
    painted(together({oval({480, 372}, 484, 44), plate(0, 372, 960, 210)}), down(262, 500, {0xf0a860, 0xa05830}))(ground);
    mist(ground, 216, 380, 0xffc898, .22);
    painted(oval({480, 440}, 500, 110), around({480, 420}, 520, {{0, {0xffd890, .9}}, {.7, {0xe09850, .6}}, {1, {0xa05028, 0}}}))(ground);
    Figure ring(ground);
    fence(ring);
    place(ground, ring.canvas, 3);
    motes(ground, 50, {0, 60}, {960, 460}, {0xffc860, 0xff8030}, 4);
    // Must follow the other painting, since it changes the colours of what is already on the
    // layer.
    grade(ground, .12, 1.06, .08);
    ground.put(under);
}

}  // namespace art::slot_brennark
