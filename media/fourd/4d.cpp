// The look of the lottery's screen with a studio: a blue curtain, a spotlight, and the host who shows the numbers that
// were drawn.
#include "media/fourd/FourDLook.h"
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/parts/Sleeves.h"
#include "media/tables/Hosts.h"

namespace art {

static void studioCurtain(cairo_t* c) {
    Layer cloth(c);
    perPixel(cloth, [](double x, double y) {
        // The sine repeats about every 60 units. The noise moves its phase quickly across and
        // slowly downward, so the folds waver but still hang.
        const double fold = std::sin(x / 9.5 + 3 * noise(x / 70, y / 500, 3));
        const double lamp = std::exp(-std::pow((x - 480) / 520, 2)) * (.55 + y / 1000);
        // The clamp is needed near the foot: at x = 480, y = 640 the lamp gives 1.19, which would
        // go past the lighter blue.
        return mix(0x1c3cb0, 0x5a9cff, std::clamp(lamp * (.62 + .38 * fold), 0., 1.));
    });
    cloth.put(c);
}

constexpr std::uint32_t ballColours[] = {0xffd23c, 0xf0324a, 0x20b85a, 0xff7a1a, 0x9a5cf8, 0xf4f6ff};

// Colours repeat after six numbers and digits after ten, so 13 is a red ball with a 3. The number
// must not be negative, or the digit gets a minus sign.
void numberedBall(Figure& figure, Point at, double radius, int number) {
    figure.add(matter::lacquered, disc(at, radius), ballColours[std::size_t(number) % std::size(ballColours)],
               all({painted(disc(at, radius * .6), white), painted(lettering(std::to_string(number % 10), {typeface::heavy, radius * .96}, at), 0x141c44)}));
}

// A glass drum. Most balls lie at its foot, some are in the air.
void glassDrum(Figure& figure, Point at, double radius, const Tones& metal) {
    figure.mark(disc(at, radius), around(at, radius, {{0, {0x9fd0ff, .12}}, {.85, {0x9fd0ff, .3}}, {1, {0xe8f6ff, .8}}}));
    SeededRandom random(5);
    // The first 15 balls gather around the angle pi, at the foot. With a radius of 50 a ball
    // reaches 46.65 at most (39 + 7.65), and the frame begins at 48.5, so none crosses it.
    for (int i = 0; i < 22; ++i)
        numberedBall(figure, at + dial(i < 15 ? random.between(1.9, 4.4) : random.between(-1.2, 1.2), random.between(.25, .78) * radius), radius * .153, i);
    figure.add(matter::cast(metal), ring(at, radius * 1.04, radius * .97));
    figure.mark(drawn(arc(at, radius * .85, -2.7, -1.8), {0xffffff, .6}, radius * .076));
}

// The host: a lion with a well-combed mane.
static void lion(Figure& figure, Luck luck) {
    const Point middle = hostsHead + Point{0, 4};
    for (const double reach : {52., 45.})
        for (int i = 0; i < 20; ++i) {
            // Tufts stand 18 degrees apart. The longer wreath, drawn first, is turned by 9
            // degrees, so its tips show between the shorter ones.
            const double angle = (i + (reach > 50 ? .5 : 0)) * pi / 10;
            const Point root = polar(middle, angle, 24), tip = middle + Point{std::cos(angle) * reach, std::sin(angle) * reach * .94};
            figure.add(matter::fur, leaf(root, tip, 9.5, 2), along(root, tip, {0xf8a030, reach > 50 ? 0xa8480cu : 0xd0681cu}));
        }
    const Tones coat{0xfff0b0, 0xf8c050, 0xc07c20};
    // The ears go over the mane, which would hide them, and under the face.
    for (const double side : {-1., 1.}) figure.add(matter::fur, disc(middle + Point{side * 27, -27}, 9), coat[1].colour, painted(disc(middle + Point{side * 27, -26}, 5), 0xff9c90));
    furryFace(figure, {.middle = middle, .size = 34, .coat = coat, .iris = 0x2a6ac0, .nose = 0x8c3420}, luck);
}

static void lapels(Figure& trunk) {
    trunk.add(matter::cloth, facet("90,74 130,74 110,112"), 0xfffaf2);
    for (const double side : {-1., 1.}) {
        trunk.add(matter::silk, facet({{110 + side * 20, 74}, {110 + side * 38, 84}, {110 + side * 3, 118}}), 0xff9ce4);
        trunk.add(matter::silk, blob({{110, 95}, {110 + side * 17, 87, corner}, {110 + side * 17, 103, corner}}), 0xffd23c);
    }
}

// The host on 220 x 190 units. His desk hides his lower part. He holds something up in one paw.
static void speaker(Figure& figure, const std::function<void(Figure&, Point grip)>& holds) {
    constexpr Hue suit{0xffa8ec, 0xe840b8, 0x8a1c78};
    constexpr Colour fur = 0xf8c050;
    figure.add(matter::cloth, blob("84,88 62,92 44,104 42,126 50,156 52,190 | 168,190 | 170,156 178,126 176,104 158,92 136,88"),
               along({50, 86}, {170, 180}, {{0, suit.light}, {.4, suit.body}, {1, suit.deep}}));
    zoomed(figure, {110, 74}, {110, 94}, 1.2, lapels);
    zoomed(figure, hostsHead, {110, 50}, .92, [](Figure& head) { lion(head, Luck::calm); });
    const auto paw = [=](Point wrist, double angle) {
        const Point middle = polar(wrist, angle, 9);
        std::vector<Drawing> toes{painted(oval(middle, 14, 12.5, angle), fur)};
        for (const double toe : {-4.6, 0., 4.6})
            toes.push_back(drawn(curve({polar(polar(middle, angle, 13), angle + pi / 2, toe), polar(polar(middle, angle, 6), angle + pi / 2, toe)}), 0x7a4410, 1.4));
        return all(toes);
    };
    const auto arm = [&](const Joints& joints) {
        dressedArm(figure, {joints, 27, fur, paw(joints.wrist, angleOf(joints.elbow, joints.wrist)), sleeveOf(joints, suit), .94, 0xfffaf2});
    };
    for (const double y : {140., 158.}) figure.add(matter::cast(metal::gold), disc({110, y}, 4));
    arm({{58, 112}, {42, 148}, {80, 160}});
    // Called between the two arms: what is held covers the body, and the raised paw then closes
    // over it. The grip is 16 units above the wrist, within the paw.
    holds(figure, {202, 62});
    arm({{162, 112}, {200, 126}, {202, 78}});
}

// The host leans on the board of results, beside his drum.
static void showman(cairo_t* c) {
    Figure drum(c, Area{300, 0, 350, 150});
    glassDrum(drum, {378, 60}, 50, metal::gold);
    numberedBall(drum, {319, 22}, 13, 7);
    numberedBall(drum, {442, 22}, 11, 2);
    drum.outline({0x0c0420, .8}, 1);
    place(c, drum.canvas, 4);
    Figure host(c, Area{440, 0, 210, 150});
    // The ball's middle is 15 units above the grip and its radius is 19, so it reaches 4 units
    // down into the paw.
    zoomed(host, hostsHead, {534, 46}, .86, [](Figure& figure) { speaker(figure, [](Figure& held, Point grip) { numberedBall(held, grip - Point{0, 15}, 19, 6); }); });
    host.outline({0x0c0420, .9}, 1);
    place(c, host.canvas, 2);
}

// The host holds up a golden ticket, and the numbered balls that won roll out of the great drum.
static void gala(Layer& stage, const Area& area) {
    const double middle = area.x + area.w / 2, foot = area.y + area.h;
    // The beams lean inward: the one for 330 starts 429 right of the middle and lands around 132.
    // festiveGround() passes y = 290, so they start at the board's upper edge.
    for (const double x : {-330., -120., 120., 330.})
        added(painted(facet({{middle + x * 1.3 - 8, area.y - 290}, {middle + x * 1.3 + 8, area.y - 290}, {middle + x * .4 + 90, foot},
            {middle + x * .4 - 90, foot}}),
                      down(area.y - 290, foot, {{0, {0xfff0b0, .5}}, {1, {0xbfe0ff, .08}}})))(stage);
    painted(oval({middle, foot - 8}, area.w * .42, 26), down(foot - 34, foot + 18, {0xffd860, 0xa05c10}))(stage);
    // Six units higher than the golden oval, this floor leaves a golden rim 10 units high at the
    // front and covers it at the back.
    painted(oval({middle, foot - 14}, area.w * .41, 22), down(foot - 36, foot + 8, {0x4a78f0, 0x142c88}))(stage);
    Figure show(stage, area.grown(30));
    const Point drum{middle - 130, area.y + 130}, host{middle + 112, foot - 52};
    show.add(matter::forged(metal::gold, 5), facet({drum + Point{-24, 84}, drum + Point{24, 84}, {drum.x + 52, foot - 14}, {drum.x - 52, foot - 14}}));
    const Line chute{drum + Point{-66, 50}, drum + Point{-112, 78}, drum + Point{-170, 92}, drum + Point{-226, 92}, drum + Point{-252, 74}};
    for (const double x : {-130., -214.}) show.add(matter::forged(metal::gold, 3), wire({{drum.x + x, drum.y + 90}, {drum.x + x, foot - 18}}, 8));
    // Balls 2 to 5 are 36 to 37 units apart, so with a radius of 18 they just touch. The chute
    // comes later and runs in front of them.
    for (int number = 2; const Point at : Line{"-232,64 -196,73 -160,71 -124,62"}) numberedBall(show, drum + at, 18, number++);
    show.add(matter::cast(metal::gold), wire(chute, 8));
    // The chute begins 83 units from the drum's middle, inside the frame, so the drum must come
    // after it to cover the join.
    glassDrum(show, drum, 92, metal::gold);
    const auto ticket = [](Figure& figure, Point grip) {
        figure.add(matter::paper, turned(plate(grip.x - 26, grip.y - 48, 76, 42, 4), grip, -.14), down(grip.y - 78, grip.y - 2, {0xfffbe0, 0xffd860, 0xf0a828}));
        figure.mark(turned(star({grip.x + 12, grip.y - 27}, 5, 13, 5.6), grip, -.14), 0xd8283c);
    };
    // The figure ends at y = 190, about 17 units below `host`. The desk spans 10 above to 46 below
    // it and must come later to hide that edge.
    zoomed(show, {110, 176}, host, 1.24, [&](Figure& figure) { speaker(figure, ticket); });
    show.add(matter::forged(metal::gold, 4), blob({{host.x - 92, host.y - 10, corner}, {host.x + 92, host.y - 10, corner}, {host.x + 76, foot - 6, corner},
        {host.x - 76, foot - 6, corner}}));
    show.add(matter::lacquer(3), facet({{host.x - 80, host.y - 2}, {host.x + 80, host.y - 2}, {host.x + 68, foot - 13}, {host.x - 68, foot - 13}}), 0x1c3ca8);
    show.add(matter::forged(metal::gold, 2), star({host.x, foot - 33}, 5, 15, 6.6));
    place(stage, show.canvas, 4);
    SeededRandom random(5);
    for (int i = 0; i < 90; ++i) {
        const Point at{area.x + random.between(0, area.w), area.y + random.between(-20, area.h - 20)};
        if (distance(at, host - Point{0, 100}) < 140) continue;  // nothing may cover the host's face
        // The remainder by 5 leaves out the sixth colour, a near white.
        painted(turned(plate(at.x - 4, at.y - 2, 9, 5, 1), at, random.between(0, pi)), ballColours[i % 5])(stage);
    }
}

static void studio(cairo_t* c) {
    studioCurtain(c);
    filled(around({480, 70}, 120, 620, {{0, {0x030a2c, 0}}, {1, {0x02061c, .35}}}))(c);
    // The beam has its own layer so that the blur softens its edges but not the curtain. It runs
    // from y = -20 to 660, past the field, which keeps its blurred ends out of view.
    Layer cone(c);
    painted(facet({{466, -20}, {494, -20}, {860, 660}, {100, 660}}), down(0, 640, {{0, {0xfff4d0, .75}}, {.3, {0xfff0c0, .3}}, {1, {0xfff0c0, .06}}}))(cone);
    blur(cone, 8);
    cone.put(c);
    Figure tubes(c);  // tubes with balls at both sides of the board
    for (const double x : {32., 928.}) {
        tubes.mark(plate(x - 28, 84, 56, 470, 28), along({x - 28, 0}, {x + 28, 0}, {{0, {0xd8ecff, .5}}, {.3, {0xffffff, .12}}, {1, {0xa0c8ff, .4}}}));
        // The lowest ball reaches y = 550, just above the tube's end at 554. Shifted by 3, a
        // radius of 24 still fits the half width of 28.
        for (int i = 0; i < 8; ++i) numberedBall(tubes, {x + (i % 2 ? 3 : -3), 526. - 51 * i}, 24, i + (x > 480 ? 3 : 1));
        tubes.mark(drawn(plate(x - 28, 84, 56, 470, 28), {0xffffff, .7}, 2.4));
        tubes.mark(drawn(curve({{x - 17, 120}, {x - 17, 500}}), {0xffffff, .45}, 5));
    }
    tubes.canvas.put(c);
}

static void studioLamps(cairo_t* c, const Line& path) {
    for (const Point at : placesAlong(path, 30)) {
        glowSpot(c, at, 11, {0xffd23c, .6});
        painted(disc(at, 3.2), 0xfffbe0)(c);
    }
}

FourDLook studioLook() {
    // `finish` isn't set here and stays an empty function, so callers have to test it before the
    // call, as the gallery does.
    return {.panelHue = {0xa4c4ff, 0x1c46b4, 0x0b246c},
            .button = {0x9ad0ff, 0x2a6ae0, 0x0c2f86},
            .accent = {0xffa8ec, 0xd428a4, 0x660a54},
            .metal = &metal::gold,
            .scene = studio,
            .band = [](cairo_t* c, const Area& a) { studioLamps(c, {{a.x + 15, a.middle().y}, {a.x + a.w - 15, a.middle().y}}); },
            .border = [](cairo_t* c, const Area& a) {
                // The rows stop short of the corners, by 16 units on top and bottom and 22 at the
                // sides. Their end points are thus 27 units apart, and no two lamps pile up there.
                const double right = a.x + a.w, bottom = a.y + a.h;
                studioLamps(c, {{a.x + 16, a.y, corner}, {right - 16, a.y, corner}});
                studioLamps(c, {{a.x + 16, bottom, corner}, {right - 16, bottom, corner}});
                for (const double x : {a.x, right}) studioLamps(c, {{x, a.y + 22, corner}, {x, bottom - 22, corner}});
            },
            .paper = {0xffffff, 0xfff2d4, 0xb89a64},
            .host = showman,
            .show = gala};
}

}  // namespace art
