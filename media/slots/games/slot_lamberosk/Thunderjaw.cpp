#include "media/paint/Noise.h"
#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Eyes.h"
#include "media/parts/Faces.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"

namespace art::slot_lamberosk {

static void jaws(Figure& figure, Point at, double size, double gape) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    const auto lower = [&](const Shape& shape) { return laid(turned(shape, {24, 8}, -gape * .65)); };
    const auto upper = [&](const Shape& shape) { return laid(turned(shape, {24, 8}, gape * .35)); };
    const Paint hide = down(at.y - 40 * size, at.y + 44 * size, {0xff9848, 0xf04c20, 0xb82818});
    figure.mark(together({lower(facet("26,2 -44,9 -40,18 24,18")), upper(facet("26,0 -46,2 -42,10 24,14")),
                          laid(facet({{24, 8}, {-30, 6 - gape * 20}, {-30, 10 + gape * 38}}))}), 0x600818);
    figure.add(matter::wax, lower(strand("14,9 -8,4 -30,7", 10, 4)), 0xff7090);
    for (double x = -42; x < 6; x += 9.4) figure.add(matter::horn, lower(facet({{x - 4, 13}, {x, 1}, {x + 4, 13}})), white);
    figure.add(matter::hide, lower(blob("32,4 | 8,11 -48,10 | -48,24 -30,33 10,34 32,24")), hide, painted(lower(oval({-14, 36}, 42, 11)), 0xffe0a0));
    for (double x = -48; x < 10; x += 9.4) figure.add(matter::horn, upper(facet({{x - 4.4, 4}, {x, 18 + x * -.06}, {x + 4.4, 4}})), white);
    figure.add(matter::hide, upper(blob("38,-6 30,-30 8,-40 -12,-32 -36,-28 -54,-20 -56,6 | -20,8 14,7 26,12")), hide, [&](cairo_t* c) {
        for (const double x : {-30., -18., 24., 33.}) painted(upper(leaf({x + 2, -40}, {x - 2, -16}, 3.6)), {0x881410, .7})(c);
        leather(at - Point{60, 56} * size, at + Point{40, 14} * size, 6 * size, 0x681008)(c);
    });
    const Point eye = at + (Point{24, 8} + dial(-.66 + gape * .35, 33)) * size;
    eyeIn(figure, {.centre = eye - Point{1, 0}, .radius = 5.4 * size, .bright = 0xe8ff50, .dark = 0x50a818, .lid = 0xf04c20, .slit = .55},
          oval(eye, 8 * size, 7.4 * size));
    figure.add(matter::hide, upper(strand("-8,-21 4,-28 16,-28", 5, 8)), 0xc03018);
    figure.mark(upper(oval({-45, -15}, 3.6, 2.4, -.6)), 0x400808);
}

void thunderjawHead(Figure& figure, Point at, double size, double gape) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    for (const char* spike : {"18,-30 30,-46", "30,-22 48,-32", "38,-8 58,-12", "42,8 62,10"}) figure.add(matter::horn, laid(strand(spike, 15, 1)), 0xffd040);
    figure.add(matter::hide, laid(blob("10,-20 38,-16 50,20 58,62 | -4,62 | 4,30")), down(at.y - 40 * size, at.y + 44 * size, {0xff9848, 0xf04c20, 0xb82818}),
               painted(laid(oval({4, 56}, 20, 34)), 0xffe0a0));
    jaws(figure, at, size, gape);
}

void thunderjaw(Figure& figure, double phase) {
    for (const Line& stem : {Line("60,112 26,92 8,62"), Line("100,112 130,92 142,62")}) frond(figure, stem, 12, 0x58d048);
    thunderjawHead(figure, {69, 55}, .94, .3 + .22 * pulse(phase, 2));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x280604, .95});
}

static Shape eggShape() { return blob("0,-48 23,-34 37,4 27,36 0,48 -27,36 -37,4 -23,-34"); }

static Drawing shell(Point centre, double size, double turn) {
    const auto laid = [=](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), centre); };
    std::vector<Shape> speckles;
    int number = 0;
    for (const Point at : Line("-10,-30 14,-20 -22,-6 2,0 26,10 -14,22 10,30 -32,14 6,-42 -4,-15 17,-3 -4,40"))
        speckles.push_back(oval(at, number < 7 ? 7.4 : 3.2, number < 7 ? 5.6 : 2.6, number)), number++;
    return painted(laid(eggShape()), around(centre - Point{10, 16} * size, 66 * size, {0xfffff0, 0xfff0c0, 0xe0b878}),
                   painted(laid(together(speckles)), 0x28b0c8));
}

void speckledEgg(Figure& figure, Point centre, double size, double turn) { figure.add(matter::porcelain, shell(centre, size, turn)); }

static void nest(Figure& figure) {
    SeededRandom random(5);
    for (int i = 0; i < 16; i++) {
        const double x = 22 + i % 8 * 11, y = 92 + i / 8 * 9 + 7 * std::sin(pi * (i % 8 + .5) / 8);
        figure.add(matter::wood, wire({{x, y + random.between(-5, 5)}, {x + 15, y + 3}, {x + 30, y + random.between(-7, 4)}}, 5),
                   mix(0x905820, 0xe8b860, random.between(0, 1)));
    }
}

void egg(Figure& figure, double phase) {
    speckledEgg(figure, {75, 56}, 1.04, .16 * swing(phase, 3));
    nest(figure);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 119});
    figure.outline({0x241404, .95});
    figure.halo({75, 58}, 64, {{0, {0xfff0a0, .9}}, {1, {0xfff0a0, 0}}});
}

// A young dinosaur climbs out of his egg, half the shell on his head. Returns how far out he is, from 0 to 1.
static double climbOut(Figure& figure, double t) {
    const Line crack = "30,64 50,56 58,68 68,54 78,68 88,54 98,66 120,58";
    const double out = smooth(.15, .8, t), rise = 31 * out;
    const Point head{75, 74 - rise};
    const Paint young = down(10, 80, {0xffc070, 0xf86830, 0xd84020});
    figure.add(matter::hide, together({plate(58, head.y + 6, 34, 40, 8), oval(head, 28, 24), oval(head + Point{0, 11}, 31, 14)}), young,
               all({painted(oval(head + Point{0, 22}, 18, 10), 0xffe0a0), dab(head + Point{-22, 8}, 9, 7, {0xff5060, .8}),
                    dab(head + Point{22, 8}, 9, 7, {0xff5060, .8})}));
    for (const double x : {-13., 13.}) {
        const Point eye = head + Point{x, -4};
        eyeIn(figure, {.centre = eye + Point{-x * .1, 1}, .radius = 8, .bright = 0x58c838, .dark = 0x105018, .lid = 0xf88040, .pupil = .62},
              oval(eye, 10, 11.4));
        figure.mark(disc(eye + Point{-3, -4}, 3), white);
        figure.mark(disc(eye + Point{3, 4}, 1.5), white);
    }
    figure.mark(painted(moved(blob("-13,11 | 0,14 13,11 | 8,22 -8,22"), head), 0x701020, all({painted(moved(oval({0, 22}, 7, 4), head), 0xff7888),
                                                                                              painted(moved(together({facet("-9,11 -6,17 -3,12"),
                                                                                                      facet("9,11 6,17 3,12")}), head), white)})));
    for (const double x : {-6., 6.}) figure.mark(moved(oval({x, 6}, 1.7, 1.2), head), 0x801808);
    figure.add(matter::porcelain, clipped(facet(joined({crack, "120,120 30,120"})), shell({75, 56}, 1.04, 0)));
    figure.add(matter::porcelain, placed(clipped(facet(joined({crack, "120,0 30,0"})), shell({75, 56}, 1.04, 0)), Point{34 * out, 6 - 5 * out},
                                         1 - .46 * out, 1 - .6 * out));
    for (const double side : {-1., 1.}) {  // the young dinosaur's claws, on the shell's edge
        const Point claw{75 + side * 27, 64};
        if (out < .4) break;
        figure.add(matter::hide, oval(claw, 9, 7), 0xf87838);
        for (const double toe : {-5.4, 0., 5.4}) figure.add(matter::horn, leaf(claw + Point{toe, 2}, claw + Point{toe, 11}, 2.7), 0xfff8e0);
    }
    nest(figure);
    return out;
}

void hatching(Figure& figure, double t) {
    const double out = climbOut(figure, t);
    figure.outline({0x241404, .95});
    if (out > 0) figure.halo({75, 58}, 64, {{0, {0xfff8b0, out}}, {.6, {0xffd850, .8 * out}}, {1, {0xffc030, 0}}});
}

// The dinosaur cheers with his head high and his tiny arms in the air.
void thunderjawCheers(Figure& figure) {
    figure.stamp(mirrored([](cairo_t* c) {
        Figure him(c, Size{300, 340});
        const Paint hide = along({150, 110}, {300, 330}, {0xffa050, 0xf04c20, 0xa82018});
        const Shape belly = blob("196,178 214,196 206,250 210,346 | 130,346 | 140,286 166,220");
        Clay(him).mass(blob("210,90 254,84 274,120 280,170 294,226 292,290 280,346 | 160,346 | 152,290 162,238 188,202 202,160"), .6)
            .mass(oval({252, 310}, 42, 52), .7)
            .finish(matter::hide, all({filled(hide), leather({140, 90}, {306, 346}, 11, 0x901c08),
                                       painted(belly, 0xffe4a8, drawn(rungs("196,180 180,346", 110, 130, 10, .2), {0xd89848, .7}, 2.4))}));
        for (const double y : {84., 116., 150., 186., 224., 262.})
            him.add(matter::horn, leaf({262 + (y - 84) * .16, y + 12}, {292 + (y - 84) * .14, y - 12}, 10), 0xffd040);
        jaws(him, {210, 110}, 1.5, .62);
        for (const auto& [shoulder, elbow, claw] : {std::tuple{Point{182, 222}, Point{142, 244}, Point{132, 200}}, {{236, 222}, {202, 252}, {182, 212}}}) {
            him.add(matter::hide, strand({shoulder, elbow, claw}, 28, 13), hide);
            for (const double turn : {-.7, -.1, .5}) him.add(matter::horn, leaf(claw - dial(turn, 3), claw + dial(turn, 17), 4.4), white);
        }
        him.canvas.put(c);
    }, 150));
}

// A three-horned dinosaur cheers with two young ones that have just hatched.
void nurseryCheers(Figure& figure) {
    const Paint hide = along({150, 180}, {300, 320}, {0xc890ff, 0x8848d8, 0x482090});
    for (const double x : {186., 262.}) {
        figure.add(matter::hide, blob({{x - 24, 232}, {x, 214}, {x + 24, 232}, {x + 21, 326, corner}, {x - 24, 326, corner}}), hide);
        for (const double toe : {-14., 0., 14.}) figure.add(matter::horn, disc({x + toe - 1, 324}, 7), 0xfff0c8);
    }
    figure.add(matter::hide, blob("224,150 282,172 306,232 286,292 224,304 164,292 146,232 166,172"), hide,
               all({painted(oval({224, 286}, 46, 34), 0xe0c0ff), spots(12, {250, 180}, {300, 270}, 4, 8, {0x401088, .45})}));
    pasted(figure, {150, 134}, {216, 146}, 1.3, [](Figure& figure) { hornedDinosaur(figure, .25); }, -.1);
    pasted(figure, {150, 134}, {150, 270}, .96, [](Figure& chick) { climbOut(chick, 1); });
    pasted(figure, {150, 134}, {266, 289}, .86, [](Figure& chick) { climbOut(chick, 1); });
}

}  // namespace art::slot_lamberosk
