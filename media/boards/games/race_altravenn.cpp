// Sandstone towers at violet dusk, and six ravens in bright hoods above the avenue between them.
#include "media/boards/races/RaceArt.h"
#include "media/paint/Noise.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/parts/Wings.h"

namespace art::race_altravenn {

constexpr Colour lanternLight = 0xffb03a;

// ---------------------------------------------------------------- a raven

static Hue plumageOf(int racer, Gait gait) {
    if (gait == Gait::golden) return {0xfffbd0, 0xffc828, 0xb8680a};
    if (gait == Gait::winged) return {0xffffff, 0xe8e4ff, 0xa090d8};
    if (gait == Gait::joker || racer == 0) return {0xff9ac8, 0xc8287c, 0x5a0c48};
    const Hue& silk = silksOf(racer);  // raven black that shines in his own colour
    return {mix(silk.body, silk.light, .35), mix(silk.deep, silk.body, .3), mix(silk.deep, 0x0c0818, .62)};
}

// `lift` is 1 at the top of the stroke, -1 at its bottom, where the wing is seen from above.
static void wing(Figure& figure, const Hue& hue, double lift, double sweep, double size = 1) {
    const Point root{118, 70};
    const auto at = [&](double back, double out) { return root + Point{-back - sweep * out / 46, -out * lift} * size; };
    const Line arm{at(0, 0), at(-9, 17), at(1, 34), at(18, 46)};
    const auto onArm = [&](double along) {
        const int part = std::min(2, int(along * 3));
        return between(arm[std::size_t(part)], arm[std::size_t(part) + 1], along * 3 - part);
    };
    // Three rows: the long flight feathers, the coverts, and small ones along the arm.
    for (const auto& [count, reach, half, pale] : {std::tuple{12, 1., 5.4, 0.}, {9, .56, 5., .3}, {8, .28, 4.2, .62}})
        for (int i = count - 1; i >= 0; --i) {
            const double along = i / (count - 1.), length = (40 + 10 * std::sin(along * pi)) * reach;
            const double up = (.1 + .72 * along * along) * lift;
            feather(figure, {onArm(along), onArm(along) + Point{-length * (1 - .22 * along), -length * up} * size, half * size,
                             mix(hue.deep, hue.body, pale), mix(hue.body, hue.light, pale + .25 * along)});
        }
    figure.add(matter::feather, strand(arm, 7 * size, 3 * size), mix(hue.body, hue.light, .42));
}

// What tells one from the other, whatever his colour.
static void crest(Figure& f) {
    for (const Point tip : Line{"108,62 104,48 112,34 126,26"}) feather(f, {{142, 55}, tip, 4.6, 0x8c1424, 0xffc060, 2});
}
static void crown(Figure& f) {
    f.add(matter::chased(metal::gold, 2), turned(facet("126,50 122,30 132,39 139,26 146,38 156,30 153,50"), {140, 50}, -.22));
    for (const Point at : Line{"124,36 137,30 154,28"}) f.add(matter::gem, disc(at, 3), 0xe8283c);
}
static void streamingScarf(Figure& f) {
    f.add(matter::silk, strand("132,82 108,72 82,86 58,76", 12, 7), 0xff7a1c, drawn(rungs("132,82 108,72 82,86 58,76", 14, 10, 5), white, 3));
    f.add(matter::silk, wire("126,70 134,80 146,84", 10), 0xff7a1c);
}
static void bow(Figure& f) {
    for (const double way : {2.6, 4.4}) f.add(matter::silk, leaf({134, 50}, polar({134, 50}, way, 21), 8), 0xffe060);
    f.add(matter::silk, disc({134, 50}, 5), 0xffb020);
}
static void pilotsCap(Figure& f) {
    f.add(matter::hide, blob("124,66 | 126,50 142,41 158,47 | 163,56 | 148,55 140,62 | 138,80 | 129,80 |"), 0x7a4a24);
    f.add(matter::silk, strand("130,84 104,94 76,92", 11, 6), 0xffffff);
}
static void goggles(Figure& f) {
    f.add(matter::hide, wire("122,64 138,60 150,59", 4), 0x4a2c18);
    f.add(matter::cast(metal::brass), ring({153, 59}, 9.4, 6));
}

static void wear(Figure& figure, int racer) {
    constexpr void (*worn[])(Figure&) = {crest, pilotsCap, crown, streamingScarf, bow, nullptr};
    if (worn[racer - 1]) worn[racer - 1](figure);
    if (racer == 2 || racer == 6) goggles(figure);
}

static void hood(Figure& figure, const Hue& hue, bool joker) {
    figure.add(matter::silk, blob("132,56 146,47 159,51 164,61 | 157,66 152,77 | 140,83 | 137,75 | 126,77 | 128,68 | 118,63 |"), glazed(46, 84, hue));
    figure.mark(drawn(curve("138,53 141,66 139,78"), 0xffe9a8, 1.6));
    for (const Point tip : joker ? Line{"122,34 142,24 162,32"} : Line{}) {
        figure.add(matter::silk, leaf({146, 50}, tip, 4.4), joker && tip.x == 142 ? 0xffd040 : hue.light);
        figure.add(matter::cast(metal::gold), disc(tip, 3));
    }
    figure.add(matter::glass, disc({153, 59}, 4.8), white, painted(disc({154.4, 59}, 2.8), 0x100818));
}

// A funnel of dusty air: it is seen through, and each turn of it shines where it comes to the front.
static void whirlwind(cairo_t* c) {
    Figure figure(c, Size{190, 140});
    const auto across = [](double strength) {
        return along({20, 0}, {172, 0}, {{0, {0xf0e0ff, 0}}, {.22, {0xffffff, strength}}, {.6, {0xe8d4ff, strength * .45}}, {1, {0xc8a8e8, 0}}});
    };
    figure.smudge(painted(blob("20,8 | 96,18 172,8 | 140,70 112,132 | 96,138 80,132 | 52,70 |"), across(.5)), 3);
    figure.smudge(painted(oval({96, 131}, 44, 8), {0xf8d8c0, .6}), 4);
    for (int i = 0; i < 7; ++i) {
        const Shape turn = moved(scaled(arc({}, 60, -.5, pi + .5), {}, 1.25 - .16 * i, .22), {96 + 7 * std::sin(i), 13. + 17 * i});
        figure.smudge(drawn(turn, across(.8), 9 - .8 * i), 1.6);
        figure.mark(drawn(turn, across(1), 2.4 - .15 * i));
    }
    figure.canvas.put(c);
}

static void raven(Figure& figure, int racer, Gait gait, double phase) {
    const Hue hue = plumageOf(racer, gait);
    const bool winged = gait == Gait::winged, fallen = gait == Gait::fallen;
    const double lift = std::cos(2 * pi * phase + .5), sweep = gait == Gait::running ? 0 : 18;
    cairo_translate(figure.canvas, winged ? 66 : 0, (winged ? 36 : 0) + 3 * lift);
    if (fallen) {
        cairo_translate(figure.canvas, 126, 4);
        cairo_rotate(figure.canvas, 1.2);
        cairo_scale(figure.canvas, .62, .62);
    }
    wing(figure, {hue.body, hue.deep, hue.deep * .7}, lift * .8 + .15, sweep - 22, winged ? 1.4 : .92);
    for (const double spread : {-13., 13., -5., 5.})
        feather(figure, {{76, 76}, {(winged ? -30 : 20) + std::abs(spread), 80 + spread * (winged ? 2 : 1)}, 7, hue.deep, mix(hue.body, hue.light, .3)});
    figure.add(matter::horn, together({wire("96,88 84,96 74,96", 3), wire("102,88 92,100 82,101", 3)}), lanternLight);
    figure.add(matter::feather, blob("62,76 | 90,65 122,61 142,50 158,54 162,66 150,78 134,88 108,92 82,87"), glazed(48, 98, hue),
               plumage({80, 70}, {140, 96}, 9, 6, [&](Point at) { return mix(hue.body, hue.light, .3 * noise(at.x, at.y)); }));
    figure.add(matter::horn, blob("159,56 | 175,57 187,67 | 173,69 157,70 |"), down(56, 70, {0xb8b4c8, 0x4a465c}),
               drawn(curve("158,65 174,64 186,67"), 0x14101c, 1));
    hood(figure, racer > 0 ? silksOf(racer) : gait == Gait::joker ? hue::green : winged ? hue::amber : hue::red, gait == Gait::joker);
    if (racer > 0) wear(figure, racer);
    wing(figure, hue, lift, sweep, winged ? 1.45 : 1);
    if (winged) {
        figure.add(matter::cast(metal::gold), together({wire("168,70 166,108", 2), facet("166,104 180,116 152,116"), plate(154, 142, 24, 5, 2)}));
        figure.add(matter::glass, plate(154, 116, 24, 26, 5), around({166, 130}, 20, {0xffffff, 0xffc850, 0xf07a14}));
    }
    for (int i = 0; gait == Gait::golden && i < 6; ++i) figure.mark(star({24 + 28. * i, 20 + 90 * noise(i * 3, phase * 12)}, 4, 8, 1.6), white);
}

// ---------------------------------------------------------------- the town

static void tower(Layer& scene, double x, double top, double width, double foot, double haze) {
    const Colour air = 0x9a68b0;
    const auto stone = along({x - width / 2, 0}, {x + width / 2, 0},
                             {{0, mix(0xffc07a, air, haze)}, {.45, mix(0xc87c58, air, haze)}, {1, mix(0x5c3460, air, haze)}});
    const double neck = top + width * .7;
    painted(plate(x - width / 2, neck, width, foot - neck), stone, [=](cairo_t* c) {
        if (haze < .3) return ashlar({x - width / 2, neck, width, foot - neck}, width * .34, int(width))(c);
        for (double y = neck + 8; y < foot; y += 9) painted(plate(x - width, y, 2 * width, 1), {0x3a1c40, .2 * (1 - haze)})(c);
    })(scene);
    painted(moved(scaled(blob("-40,70 | -44,44 -22,20 0,0 | 22,20 44,44 40,70 |"), {}, width / 100, width / 100), {x, top}), stone)(scene);
    painted(plate(x - width * .58, neck - 1, width * 1.16, width * .12, 1), mix(0x7c4858, air, haze))(scene);
    for (double y = neck + width * .3; y < foot - 14; y += width * .75) {
        const bool lit = noise(x, y) > .35;
        painted(plate(x - width * .11, y, width * .22, width * .36, width * .11), mix(lit ? 0xffe080 : 0x2a1438, air, haze * .7))(scene);
        if (lit) glowSpot(scene, {x, y + width * .18}, width * .4, alpha(lanternLight, .35));
    }
}

// Each tower stands twice, so that the ground repeats.
static void skyline(Layer& scene, double foot, double zoom) {
    painted(plate(0, 0, 1664, foot), down(0, foot, {0x2a1a5c, 0x7456a8, 0xe07a8c, 0xffc070}))(scene);
    stars(scene, 90, foot * .4);
    Dice dice(12);
    for (int row = 0; row < 3; ++row)
        for (double x = 0; x < 1640; x += (52 + 40 * row) * zoom) {
            const double at = x + dice.between(0, 24), top = foot - dice.between(56 + 16 * row, 96 + 24 * row) * zoom;
            for (const double turn : {-1664., 0., 1664.}) tower(scene, at + turn, top, (20 + 11 * row) * zoom, foot, .7 - .33 * row);
        }
}

// How high a bank of clouds rises at x, from 0 to 1: heaps on heaps, the same at both ends of the ground.
static double heaped(double x, int bank) {
    double height = 0, share = .62;
    for (int count = 10 + 2 * (bank % 3); share > .06; count = count * 5 / 2 + 1, share *= .42) {
        const double place = x / 1664 * count + bank * .37, cell = std::floor(place);
        double highest = 0;
        for (const double near : {-1., 0., 1.}) {
            const int own = (int(cell + near) + 2 * count) % count;
            const double aside = (place - cell - near - .5 - .5 * (noise(own * 2.7, bank * 5.1 + count) - .5)) / .82;
            highest = std::max(highest, std::sqrt(std::max(0., 1 - aside * aside)) * (.45 + .55 * noise(own * 3.9, bank * 3.3 + count)));
        }
        height += share * highest;
    }
    return height;
}

// Far below lies a sea of clouds in the evening light, and the highest domes of the town stand out of it.
static void ground(Layer& scene) {
    skyline(scene, 168, 1.1);
    constexpr int banks = 8;
    for (int bank = 0; bank < banks; ++bank) {
        const double near = bank / (banks - 1.), foot = 176 + 440 * std::pow(near, 1.25), rise = 50 + 104 * near;
        const Colour air = toneAt({0xe88c94, 0xa8609c, 0x6a4498, 0x46307c}, near);
        Layer heap(scene, Area{0, foot - rise, 1664, 640 - foot + rise});
        std::vector<double> tops(1665);
        for (int x = 0; x < 1665; ++x) tops[std::size_t(x)] = foot - rise * heaped(x, bank);
        perPixel(heap, [&](double x, double y) {
            const double deep = y - tops[std::size_t(std::clamp(x, 0., 1664.))];
            if (deep < 0) return Colour{0, 0, 0, 0};
            const double billow = fractalNoise(std::abs(x - 832) / (16 + 26 * near), y / (11 + 17 * near), 4, bank) - .5;
            const Colour lit = mix(toneAt({0xffe4b4, 0xffb8a4, 0xf094bc, 0xb884e4}, near), air * .8, smooth(0, rise * .8, deep - rise * .5 * billow));
            return alpha(lit, smooth(-.5, 1.5, deep));
        });
        heap.put(scene);
        if (bank == banks - 1) break;
        for (int i = 0; i < 2; ++i) {  // the next bank hides its foot
            const double x = 832. * i + 190 + 230 * (noise(bank * 4.7, i * 3.1) - .5) + 160 * (bank % 3), width = 20 + 30 * near;
            tower(scene, std::fmod(x, 1560) + 52, foot - rise * .7 - width * .5, width, foot + 90, .56 - .2 * near);
        }
    }
    rushPast(scene, 176, 640, 9);
    Dice dice(21);
    for (int i = 0; i < 70; ++i) {
        const Point at{dice.between(120, 1540), dice.between(190, 630)};
        const double length = dice.between(30, 110);
        painted(leaf(at - Point{length, 0}, at + Point{length, 0}, dice.between(.6, 1.7)), {0xfff0d8, dice.between(.15, .45)})(scene);
    }
}

// Ribbons of air, sparks of the evening light, and a lost feather.
static void slipstream(Layer& scene, double phase) {
    for (int i = 0; i < 6; ++i) {
        const double way = 2 * pi * (phase + i / 6.), y = 30 + 8. * i, swing = 5 * std::sin(way);
        const Line air{{236, y + 6}, {170, y + swing}, {100, y - swing}, {20 + 8. * (i % 3), y + .6 * swing}};
        painted(strand(air, 5 - .4 * i, .6), along({10, 0}, {236, 0}, {{0, {0xffffff, 0}}, {.7, {0xfff4e0, .7}}, {1, {0xffffff, .1}}}))(scene);
    }
    for (int i = 0; i < 7; ++i) {
        const double age = std::fmod(phase + i * .618, 1);
        painted(star({226 - 190 * age, 24 + 60 * noise(i * 3.1, 2)}, 4, 7 * (1 - age), 1.4, age * 3), {0xffe8a0, 1 - age})(scene);
    }
}

static void paddock(Layer& scene) {
    skyline(scene, 330, 1.7);
    filled(down(240, 330, {{0, {0x24143c, .1}}, {1, 0x24143c}}))(scene);
}

static void parapet(Figure& figure) {
    figure.add(matter::stone, plate(-20, 32, 1754, 26), down(32, 58, {0xe0a070, 0x8a5460}));
    for (int merlon = 0; merlon < 40; ++merlon) {
        const double x = 42.85 * merlon + 9;
        figure.add(matter::stone, plate(x, 22, 24, 16, 2), 0xf0b884);
        if (merlon % 5 != 2) continue;
        figure.add(matter::glass, plate(x + 5, 6, 14, 16, 5), around({x + 12, 14}, 12, {0xffffff, 0xffd060, 0xf07a14}));
        figure.add(matter::cast(metal::bronze), facet({{x + 12, 0}, {x + 22, 8}, {x + 2, 8}}));
    }
}

// Its lower half is seen.
static void lanternTower(Figure& figure) {
    const Paint stone = along({90, 0}, {210, 0}, {0xffd090, 0xd08860, 0x6c3c68});
    figure.add(matter::stone, facet("104,270 196,270 208,362 92,362"), stone, [](cairo_t* c) {
        for (int i = 0; i < 36; ++i) painted(plate(90 + 14. * (i % 9), 300 + 14. * (i / 9), 14, 14), i % 2 ? 0x241434 : 0xfff4e0)(c);
    });
    figure.add(matter::glass, plate(108, 196, 84, 76, 12), around({150, 236}, 56, {0xffffff, 0xffe080, 0xf08418}));
    figure.add(matter::cast(metal::bronze),
               together({wire("108,196 108,272", 6), wire("134,196 134,272", 3), wire("166,196 166,272", 3), wire("192,196 192,272", 6)}));
    figure.add(matter::stone, together({plate(88, 268, 124, 14, 3), blob("90,202 | 110,170 150,140 | 190,170 210,202 |")}), stone);
    figure.lamp({150, 236}, 130, lanternLight);
}

// A perch whose ribbon drops at the start.
static void perch(Figure& figure, double open) {
    figure.add(matter::cast(metal::bronze), together({wire("35,2 35,190", 5), wire("4,142 100,142", 6), disc({102, 142}, 6), curve("35,176 52,152 76,144")}));
    figure.add(matter::stone, plate(16, 184, 38, 12, 3), 0xe0a070);
    figure.add(matter::silk, strand({{102, 140}, polar({102, 140}, -pi / 2 - 2.6 * open, 24) + Point{-4, 0},
                                     polar({102, 140}, -pi / 2 - 2.9 * open, 50)}, 7, 3), lanternLight);
}

// ---------------------------------------------------------------- the board

static void box(cairo_t* c, const TrackLook& look, const boards::Box& box) {
    const int racer = box.id.front() - '0';
    const Hue& hue = silksOf(racer);
    boxGround(c, box, look.race.table, {hue.light, mix(hue.body, 0x7456a8, .35), mix(hue.deep, 0x3a2468, .5)});
    painted(disc({96, 80}, 72), fading({96, 80}, 72, alpha(mix(hue.light, white, .5), .9)))(c);
    putRacer(c, look, racer, {88, 86}, 184, .9 + racer % 3 * .06);
    numberDisc(c, racer, hue, {36, 122}, 23);
}

static void wingToWing(Figure& figure) {
    figure.add(matter::wax, disc({92, 72}, 58), around({80, 56}, 76, {0xfff4c0, 0xffb03a, 0xf07a3c}));
    for (const int racer : {2, 4, 1})
        figure.stamp([racer](cairo_t* c) {
            const Point at = racer == 2 ? Point{62, 48} : racer == 4 ? Point{118, 62} : Point{82, 100};
            putSketch(c, [&](Figure& one) { raven(one, racer, Gait::running, racer == 4 ? .85 : 0); }, at, racer == 1 ? 142 : 112, -.2, {190, 140});
        });
}

GameLook tile() { return {"race_altravenn", "Ravens over Altravenn", 0x7456a8, 0xffb03a, metal::gold, wingToWing, typeface::myth, "渡鸦竞飞"}; }

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    static const TrackLook look{
        {{"race_altravenn", 0x7456a8, 0x3c2868, lanternLight, &metal::gold, {}, {}, typeface::myth}, tile(), painted(plate(0, 0, 960, 640), 0x5a4090),
         {"Every box is a raven. It wins when that raven is first at the lantern tower.", "每格是一只渡鸦；它最先飞到灯塔即中奖。",
          "Mỗi ô là một con quạ. Ô thắng khi con quạ đó tới tháp đèn trước.", "Tiap kotak adalah seekor gagak. Menang bila ia tiba pertama di menara lentera.",
          "แต่ละช่อง คือกาหนึ่งตัว ชนะเมื่อ กาตัวนั้น ถึงหอโคมไฟก่อน"},
         {Texts{"A whirlwind takes a raven, and the win is multiplied by 2, 3 or 5.", "旋风卷走一只渡鸦，奖金乘以2、3或5。",
                "Lốc xoáy cuốn một con quạ, tiền thắng nhân 2, 3 hoặc 5.",
                "Angin puyuh menyambar seekor gagak, dan kemenangan dikali 2, 3, atau 5.", "ลมหมุน พัดกาไปหนึ่งตัว เงินรางวัล คูณ 2, 3 หรือ 5"},
          {"A raven gets golden feathers. Its box wins too.", "一只渡鸦披上金羽，它的投注格也中奖。", "Một con quạ mọc lông vàng. Ô của nó cũng thắng.",
           "Seekor gagak berbulu emas. Kotaknya ikut menang.", "กาตัวหนึ่ง ได้ขนทองคำ ช่องของมัน ชนะด้วย"},
          {"The joker raven flies along. Every box wins.", "百搭渡鸦加入比赛，所有投注格都中奖。", "Quạ joker bay cùng. Mọi ô đều thắng.",
           "Gagak joker ikut terbang. Semua kotak menang.", "กาโจ๊กเกอร์ร่วมบิน ทุกช่องชนะ"}}},
        raven, {146, 60}, ground, paddock, parapet, lanternTower, perch, box, slipstream, whirlwind};
    return trackGallery(spec, look);
}

}  // namespace art::race_altravenn
