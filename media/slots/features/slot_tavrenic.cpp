// Draws the weather, the double-up and two bonuses, the storm and the fever. In the storm, each weather symbol on the
// reels (a "sign") spins three small reels of its own. These can win the fever: further spins, in which each cell that
// shows a certain symbol keeps it.
#include "records/slots/games/slot_tavrenic.h"

#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/Celebration.h"
#include "media/slots/FreeBar.h"
#include "media/slots/Logo.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/words.h"

namespace art::features::slot_tavrenic {

namespace record = slots::tavrenic;
namespace drawing = art::slot_tavrenic;

constexpr Texts stormRule{
    "Signs of the weather on three reels or more bring a storm. Each then rolls three reels of its own: three alike win up to # times the whole bet, or a symbol for a fever.",
    "三列或以上出现天气图案即引来风暴。每个图案各自转动三个小转轴：三个相同可赢得最高总投注的#倍，或一个狂热图案。",
    "Biểu tượng thời tiết trên ba cột trở lên gọi bão đến. Mỗi biểu tượng quay ba cột riêng: ba hình giống nhau thắng tới # lần tổng cược, hoặc một biểu tượng cho cơn sốt.",
    "Tanda cuaca di tiga gulungan atau lebih mendatangkan badai. Masing-masing memutar tiga gulungan sendiri: tiga sama menang hingga # kali total taruhan, atau satu simbol demam.",
    "สัญลักษณ์อากาศบนสามวงล้อขึ้นไปเรียกพายุมา แต่ละตัวหมุนวงล้อเล็กสามวง เหมือนกันสามตัวได้สูงสุด # เท่าของเดิมพันรวม หรือได้สัญลักษณ์ฟีเวอร์"};
constexpr Texts feverRule{
    "In a fever its symbol stays wherever it comes. After # spins the lines that it covers are paid.",
    "狂热中，该图案出现后会一直停留。#次旋转后，由其组成的线获得派彩。",
    "Trong cơn sốt, biểu tượng của nó ở lại nơi nó xuất hiện. Sau # lượt quay, các dòng nó phủ được trả thưởng.",
    "Dalam demam, simbolnya menetap di tempat ia muncul. Setelah # putaran, garis yang ditutupinya dibayar.",
    "ในฟีเวอร์ สัญลักษณ์จะค้างอยู่ทุกที่ที่มันมา หลังหมุน # ครั้ง ไลน์ที่มันครอบคลุมจะจ่ายรางวัล"};
// The factors 2 to 5 are part of the text, while the signs in addGamble take theirs from the
// double-up's prizes. A change to those prizes needs a change here in every language.
constexpr Texts gambleRule{
    "A win may be staked on two strips of rolling icons. If their middles match when you stop them, it is multiplied by 2 to 5; otherwise it is lost.",
    "奖金可押在两条滚动图案上：停止时中间图案相同，奖金乘以2至5，否则失去。",
    "Tiền thắng có thể đặt vào hai dải biểu tượng đang chạy. Nếu hai hình giữa giống nhau khi dừng, tiền được nhân 2 đến 5; nếu không thì mất.",
    "Kemenangan bisa dipertaruhkan pada dua deret simbol berputar. Jika simbol tengahnya sama saat dihentikan, dikali 2 sampai 5; jika tidak, hilang.",
    "เดิมพันเงินรางวัลกับแถบสัญลักษณ์สองแถวได้ ถ้าตัวกลางตรงกันเมื่อหยุด เงินคูณ 2 ถึง 5 มิฉะนั้นจะเสียไป"};
constexpr Texts youWin{"YOU WIN", "恭喜中奖", "BẠN THẮNG", "ANDA MENANG", "คุณชนะ"};
constexpr Texts oncemore{"THE STORM RETURNS!", "风暴再起！", "BÃO TRỞ LẠI!", "BADAI KEMBALI!", "พายุกลับมา!"};
constexpr Texts fever{"FEVER", "狂热", "CƠN SỐT", "DEMAM", "ฟีเวอร์"};

// The sign is used as an index without a check, so it must be at least 0 and less than the number
// of hues.
static Colour hueOf(int sign) { return drawing::weatherHues[sign].body; }

// The medallion on a weather symbol, `size` wide.
static void medal(cairo_t* c, int sign, double phase, Point middle, double size) {
    // The medallion is drawn at a width of 124 around the point 75,66. For a size of 62 the zoom
    // is .5, and the origin moves 37.5 left and 33 up from the middle, which puts that point
    // exactly on it.
    const double zoom = size / 124;
    placed([=](cairo_t* c) { drawnSymbol(c, [=](Figure& figure, double phase) {
        drawing::weather(figure, sign, phase);
        figure.outline({0x0c1018, .95});
    }, phase).put(c); }, middle - Point{75, 66} * zoom, zoom)(c);
}

// ---- lightning

static Line forked(Point from, Point to, SeededRandom& random, double wild) {
    constexpr int joints = 9;
    Line path{{from, true}};
    for (int i = 1; i < joints; i++) {
        const Point at = between(from, to, double(i) / joints);
        // The braces fix the order of the two random calls, x before y, so a seed gives the same
        // path everywhere.
        path.push_back({at + Point{random.between(-wild, wild), random.between(-wild, wild)}, true});
    }
    path.push_back({to, true});
    return path;
}

// The seed alone decides the random shape, so the same arguments give the same bolt again. A clip
// changes the shape by changing the seed, and holds it by keeping the seed.
static void bolt(cairo_t* c, Point from, Point to, int seed, double width, double strength = 1, double wildness = .07) {
    SeededRandom random(seed);
    // The shift grows with the length: at the usual .07 a bolt 400 long has joints up to 28 off
    // the straight line along each axis.
    const double wild = distance(from, to) * wildness;
    const Line path = forked(from, to, random, wild);
    // From the wide faint glow to the narrow bright core. A width of 2.2 gives strokes of 13.2,
    // 6.6 and 2.2.
    for (const auto& [thick, colour] : {std::pair{6., Colour(0x6060ff, .25)}, {3., Colour(0xa0b0ff, .5)}, {1., Colour(0xffffe0, 1)}})
        drawn(curve(path), alpha(colour, colour.a * strength), width * thick)(c);
    // Branches leave at one third and two thirds of the way. The path must therefore have at least
    // seven points, which the nine steps in forked provide.
    for (const std::size_t fork : {3u, 6u}) {
        // A branch runs on in the bolt's direction for a quarter of its length, and its end strays
        // by up to three times wild.
        const Point end = path[fork] + (to - from) * .25 + Point{random.between(-1, 1), random.between(-1, 1)} * wild * 3;
        drawn(curve(forked(path[fork], end, random, wild * .5)), {0xf0f0ff, .8 * strength}, width * .6)(c);
    }
}

// Lightning from one drum up the frame's post, along its upper edge and down to the other drum, clear of the symbols.
static void lightningAround(cairo_t* c, const Wanted& wanted, double strength, int seed) {
    const auto [w, h] = wanted.size;
    const Point corners[] = {{w * .035, h * .67}, {w * .082, h * .6}, {w * .082, h * .115}, {w * .918, h * .115}, {w * .918, h * .6}, {w * .965, h * .67}};
    // Multiplying the seed by five keeps the shapes of different seeds apart: seed 5 uses 25 to
    // 29, and seed 6 uses 30 to 34. The third bolt is the long one along the upper edge, and its
    // small wildness holds it close to that edge.
    for (int i = 0; i < 5; i++) bolt(c, corners[i], corners[i + 1], seed * 5 + i, 2.2, strength, i == 2 ? .008 : .025);
    for (const Point corner : {corners[2], corners[3]}) glowSpot(c, corner, 26, {0xc0c0ff, strength});
    for (const Point drum : {corners[0], corners[5]}) {  // the drums' skins flash
        glowSpot(c, drum, 46, {0xffffff, strength});
        painted(star(drum, 8, 28 * strength, 6), {0xffffff, .9 * strength})(c);
    }
}

// The weather symbols hang from the beam of a gate, which stands on the reels' frame and bears the game's name.
static void valleyWithReels(cairo_t* c, const SlotGame& game) {
    cabinet(c, game, [](cairo_t* c) { drawing::valley(c, false); });
    Figure beam(c, {120, 70, 720, 90});
    for (const double x : {149., 811.}) {
        beam.add(matter::lacquer(4), plate(x - 6, 80, 12, 66), 0xb83020);
        beam.add(matter::cast(metal::gold), together({plate(x - 9, 96, 18, 5, 2), plate(x - 10, 138, 20, 9, 3)}));
    }
    // One ring for each sign, 130 apart from 220 on, so the third hangs at 480, in the middle of
    // the beam.
    for (int sign = 0; sign < record::signCount; sign++) beam.add(matter::cast(metal::gold), ring({220. + 130 * sign, 98}, 7, 4.4));
    beam.add(matter::lacquer(4), blob("130,75 | 480,82 830,75 | 836,88 | 480,93 124,88 |"), 0xd83c24);
    for (const double x : {130., 830.}) beam.add(matter::cast(metal::gold), plate(x - 5, 73, 10, 18, 3));
    place(c, beam.canvas, 2);
    logo(c, game.look, game.look.title, {280, 73, 400, 30});
}

static void addWeather(Gallery& gallery, const SlotGame& game) {
    constexpr int gusts = 8, flashes = 4;
    gallery.add("bg_sky", [](cairo_t* c, const Wanted&) { drawing::sky(c, false); });
    gallery.add(record::hills.key, [game](cairo_t* c, const Wanted&) { valleyWithReels(c, game); });
    // Banks of cloud that race by. At the clip's end each bank lies where the next one lay at its beginning, so that
    // the clip can loop.
    gallery.addClip(record::storm.prefix, gusts, [](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        filled(down(0, h, {{0, {0x05070c, 1}}, {.6, {0x1c2634, .95}}, {1, {0x2c3a48, 0}}}))(c);
        constexpr double pitch = 160;
        // The lowest bank is drawn first and the highest last, so where they meet the upper cloud
        // lies over the lower.
        for (int bank = 2; bank >= 0; bank--)
            for (double x = -pitch; x < w + pitch; x += pitch) {
                const double at = x + pitch * wanted.frame / gusts + bank * 61, y = h * (.1 + .2 * bank);
                for (int puff = 0; puff < 5; puff++) {
                    const Point middle{at + puff * 33, y + 12 * std::sin(puff * 2.4 + bank)};
                    // Height and radius follow sines of different pace, so the puffs of a bank
                    // don't look alike. The radius stays between 16 and 38.
                    const double r = 27 + 11 * std::sin(puff * 1.9 + bank * 2);
                    painted(disc(middle, r), around(middle - Point{6, 10}, r * 1.25,
                                                    {{0, {0x74889c, .95}}, {.45, {0x3c4c5c, .9}}, {.8, {0x18202a, .5}}, {1, {0x10161e, 0}}}))(c);
                }
            }
    });
    gallery.addClip(record::flash.prefix, flashes, [](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        const double strength = 1 - wanted.frame / double(flashes);
        // The odd pictures are halved as well as faded, which makes the flash flicker: the opacity
        // is .55, about .21, about .28 and about .07.
        filled({0xe0e8ff, .55 * strength * (wanted.frame % 2 ? .5 : 1)})(c);
        // Whole-number division keeps each bolt's shape for two pictures, 0 and 1, then 2 and 3,
        // while the strength falls with every picture. The bolts start above the upper edge, so
        // their beginnings are out of sight.
        for (const double x : {.2, .52, .83}) bolt(c, {w * x, -6}, {w * (x + .06), h * .8}, int(x * 100) + wanted.frame / 2, 3, strength);
    });
    // Full strength throughout, with a new seed and so a new shape in every picture.
    gallery.addClip(record::lightning.prefix, 6, [](cairo_t* c, const Wanted& wanted) { lightningAround(c, wanted, 1, wanted.frame + 5); });
    // The lightning dies down from 1 to .1 over ten pictures, changing shape every second one. Its
    // seeds, 20 to 24, are apart from the 5 to 10 of the clip above, so it repeats none of those
    // shapes.
    gallery.addClip(record::lightningBack.prefix, 10,
                    [](cairo_t* c, const Wanted& wanted) { lightningAround(c, wanted, 1 - wanted.frame / 10., wanted.frame / 2 + 20); });
}

static void addDrummers(Gallery& gallery) {
    constexpr int beats = 6;
    // The drummers lift both sticks; played backwards, the clip shows the strike.
    const auto raised = [](int frame) { return smooth(0, beats - 1, frame); };
    gallery.addClip(record::leftDrummer.acts.prefix, beats, [=](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        // Draws this drummer as tall as the other one.
        zoomed(figure, {52, 400}, {50, 400}, record::rightDrummer.acts.size.width / wanted.size.w, [&](Figure& it) {
            drawing::drummer(it, true, raised(wanted.frame));
        });
        place(c, figure.canvas, 2);
    });
    // The right drummer gets a second clip with the pictures in reverse: its picture 0 is
    // raised(5), the pose in which the first clip ends.
    for (const bool back : {false, true})
        gallery.addClip((back ? record::rightDrummer.returns : record::rightDrummer.acts).prefix, beats, [=](cairo_t* c, const Wanted& wanted) {
            Figure figure(c, wanted.size);
            // Shows a part 104 wide whose lower edge is at 400, with the height in the picture's
            // own proportions. A picture of 208 by 300 shows 150 units of height, from 250 down to
            // 400.
            figure.view({0, 400 - 104 * wanted.size.h / wanted.size.w}, 104);
            drawing::drummer(figure, false, raised(back ? beats - 1 - wanted.frame : wanted.frame));
            figure.view();
            place(c, figure.canvas, 2);
        });
}

// ---- the signs above the reels

static void addSign(Gallery& gallery, int sign) {
    // Every clip of a sign goes through this helper, which hands the drawing the picture's middle
    // and a phase from 0 to just below 1. Over eight pictures the last phase is .875. The callback
    // copies all it needs, since sign and draw are gone once addSign returns.
    const auto add = [&](const ClipArt& art, int frames, auto draw) {
        gallery.addClip(record::ofSign(art.prefix, sign), frames, [=](cairo_t* c, const Wanted& wanted) {
            draw(c, wanted, Point{wanted.size.w / 2, wanted.size.h / 2}, double(wanted.frame) / frames);
        });
    };
    const Colour hue = hueOf(sign), light = drawing::weatherHues[sign].light;
    // The sign is dim in the first picture, and shines in the others.
    add(record::signClip, 5, [=](cairo_t* c, const Wanted& wanted, Point middle, double phase) {
        if (wanted.frame > 0) glowSpot(c, middle, wanted.size.w * .56, light);
        // The medallion is gathered in a group first, so that the opacity applies to it as a
        // whole. Dimming its parts one by one would let the lower ones show through the upper.
        cairo_push_group(c);
        medal(c, sign, phase, middle, wanted.size.w - 8);
        cairo_pop_group_to_source(c);
        cairo_paint_with_alpha(c, wanted.frame > 0 ? 1 : .8);
    });
    add(record::circle, 8, [=](cairo_t* c, const Wanted& wanted, Point middle, double phase) {
        const double r = wanted.size.w / 2 - 9;
        drawn(disc(middle, r), alpha(hue, .5), 8)(c);
        drawn(disc(middle, r), light, 2.6)(c);
        // Six lights stand 60 degrees apart and move 7.5 degrees with each picture. After eight
        // pictures each would be where its neighbour began, so the clip loops without a jump.
        for (int i = 0; i < 6; i++) glowSpot(c, polar(middle, (i + phase) * pi / 3, r), 13, {0xffffd0, .9});
    });
    add(record::focus, 8, [=](cairo_t* c, const Wanted& wanted, Point middle, double phase) {
        // Growth is complete at a phase of .8, so the last picture, at .875, shows the full size.
        // The medallion grows from 62 to 118 wide.
        const double grown = smooth(0, .8, phase);
        painted(star(middle, 12, wanted.size.w * .48 * grown, wanted.size.w * .3 * grown, phase),
                around(middle, wanted.size.w / 2, {{0, light}, {1, alpha(hue, 0)}}))(c);
        medal(c, sign, phase, middle, 62 + 56 * grown);
    });
    add(record::burst, 8, [=](cairo_t* c, const Wanted& wanted, Point middle, double phase) {
        // The square root throws the sparks out fast and then slows them. The added .06 starts
        // them at about .08 of the width instead of at the very middle, while the rays shrink
        // steadily to an eighth.
        const double fading = 1 - phase, far = wanted.size.w * .34 * std::sqrt(phase + .06), ray = wanted.size.w * .065 * fading;
        glowSpot(c, middle, far * 1.05, alpha(light, fading));
        drawn(disc(middle, far * .8), alpha(white, fading), ray / 2)(c);
        // The remainders by 3 and by 2 shift the sparks' angles and distances, which breaks up the
        // even ring of fourteen.
        for (int i = 0; i < 14; i++)
            painted(star(polar(middle, i * 2 * pi / 14 + .2 * (i % 3), far * (.7 + .3 * (i % 2))), 4, ray, ray * .3, phase * 3),
                    i % 2 ? light : Colour(0xffffd0))(c);
    });
    gallery.add(record::ofSign(record::reelFrame.key, sign), [=](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        // The opening for the three small reels, each 120 wide. The posts at 134 and 254 below and
        // the picture for reelGround rely on this same division.
        const Area inside{14, 38, 360, 120};
        Figure frame(c, wanted.size);
        // Makes a shape with the opening cut out of it. Under the even-odd rule the inner plate,
        // which lies inside the outer one, counts as outside and stays unpainted, so the reels can
        // be seen through the frame.
        const auto open = [&](const Shape& shape) {
            return Shape{[=](cairo_t* c) {
                cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
                shape(c);
                plate(inside, 4)(c);
            }};
        };
        frame.add(matter::lacquer(5), open(plate(2, 16, w - 4, h - 20, 16)), glazed(16, h, drawing::weatherHues[sign]));
        frame.add(matter::cast(metal::oldBronze), drawn(plate(inside.grown(2), 5), white, 4));
        for (const double x : {134., 254.}) frame.add(matter::cast(metal::oldBronze), plate(x - 2, inside.y, 4, inside.h));
        place(c, frame.canvas, 0);
        // Drawn after the frame has been put down, so the medallion lies on top of its upper edge.
        medal(c, sign, 0, {w / 2, 22}, 42);
    });
}

// ---- the reels that the signs roll

static void rolled(cairo_t* c, const SlotGame& game, Name code, Size size) {
    for (int sign = 0; sign < record::signCount; sign++)
        if (record::signs[sign].wild == code) return medal(c, sign, 0, {size.w / 2, size.h / 2}, std::min(size.w, size.h) - 14);
    const Point middle{size.w / 2, size.h / 2};
    const double r = std::min(size.w, size.h) / 2 - 3;
    painted(star(middle, 12, r, r * .86), around(middle, r, {0xfff8a0, 0xffb820, 0xe04810}))(c);
    // The second character of a fever code is a digit counted from 1, so a 3 there asks for symbol
    // 2. Codes that are neither a wild nor of this form must not come here. The symbol takes .72
    // of each side, with .14 left around it.
    placed([&](cairo_t* c) { symbolAt(c, game.artOf({record::symbolOfFever(code[1] - '1'), {}}), 0, {size.w * .72, size.h * .72}); },
           {size.w * .14, size.h * .14})(c);
}

// Each row shows three symbols and their prize. The last row shows the symbols that win the fever.
static void rewardTable(cairo_t* c, const SlotGame& game, int sign, const Wanted& wanted) {
    const auto [w, h] = wanted.size;
    const Hue hue = drawing::weatherHues[sign];
    panel(c, {3, 3, w - 6, h - 8}, 18, {hue.light, hue.body * .55, hue.deep * .6}, {&metal::oldBronze, 5});
    medal(c, sign, 0, {w / 2, 32}, 50);
    // There must be a code for each row but the last, since the rows index into this list without
    // a check.
    const auto codes = record::rewardedBy(sign);
    for (int row = 0; row < record::rewardRows; row++) {
        // Rows are placed by their middles, half a pitch below their upper edges; the field, the
        // symbols and the prize are all set from this one value.
        const double middle = record::firstRow + (row + .5) * record::rowPitch + 1;
        field(c, {14, middle - 27, w - 28, 54}, 10, {hue.light, hue.deep * .6, hue.deep * .3});
        const bool money = row < record::rewardRows - 1;
        for (int i = 0; i < 3; i++)
            placed([&](cairo_t* c) { rolled(c, game, money ? codes[std::size_t(row)] : record::feverSymbols[i * 3], {50, 50}); },
                   {20 + i * 47., middle - 25})(c);
        const std::string won = money ? "x" + std::to_string(record::rewards[row]) : in(fever, wanted.language);
        // A long word for the fever in some language is made smaller until it fits the 94 units
        // beside the symbols.
        const Font font = fitted(won, {money ? typeface::figures : typeface::heavy, money ? 40. : 24}, 94);
        metalLabel(c, won, font, {w - 64, middle}, {.line = hue.deep * .4});
    }
}

static void addRolls(Gallery& gallery, const SlotGame& game) {
    // The picture's key is the common prefix followed by the code, so the fever symbols and the
    // signs' wilds must all have different codes.
    const auto roll = [&](Name code) {
        gallery.add(std::string(record::rolledPicture).append(code), [game, code](cairo_t* c, const Wanted& wanted) { rolled(c, game, code, wanted.size); });
    };
    for (const Name code : record::feverSymbols) roll(code);
    for (int sign = 0; sign < record::signCount; sign++) {
        roll(record::signs[sign].wild);
        addSign(gallery, sign);
        gallery.add(record::ofSign(record::rewardTable.key, sign), [game, sign](cairo_t* c, const Wanted& wanted) { rewardTable(c, game, sign, wanted); });
    }
    gallery.add(record::reelGround.key, [game](cairo_t* c, const Wanted& wanted) {
        // Three grounds, each 120 wide, to match the windows in the frame that addSign draws.
        for (int i = 0; i < 3; i++) reelBackground(c, {i * 120., 0, 120, wanted.size.h}, game.look, game.look.ground());
    });
    gallery.add(record::redLine.key, [](cairo_t* c,
        const Wanted& wanted) { painted(plate(0, 0, wanted.size.w, wanted.size.h, 2), down(0, wanted.size.h, {0xff9080, 0xff1818, 0xa00000}))(c); });
    gallery.addClip(record::rowMark.prefix, 6, [](cairo_t* c, const Wanted& wanted) {
        // The widest stroke is 8 and reaches 4 outwards from its path, so an inset of 5 keeps it
        // within the picture.
        const Area edge = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-5);
        const double light = pulse(wanted.frame / 6.);
        drawn(plate(edge, 14), {0xff3018, .5 + .5 * light}, 8)(c);
        drawn(plate(edge, 14), mix(0xffd040, white, light), 3)(c);
    });
    gallery.add(record::turningLight.key, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        const double r = wanted.size.w / 2;
        for (int i = 0; i < 3; i++) {
            // Each ray starts at .55 of the radius and ends 1.2 radians further round at .96,
            // which gives it a sweep. The three are 120 degrees apart, so a third of a turn brings
            // the picture back to itself.
            const Shape ray = leaf(polar(middle, i * 2 * pi / 3, r * .55), polar(middle, i * 2 * pi / 3 + 1.2, r * .96), r * .12, r * .2);
            painted(ray, {0xffff90, .9})(c);
        }
        drawn(disc(middle, r * .62), {0xfff0a0, .7}, 4)(c);
    });
}

// Lightning from both sides meets in the great drum.
static void feverBoard(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    constexpr Size board{460, 206};
    // Everything on the board hangs from the middle of the total's place in the record, so moving
    // the total carries the drum, the lightning and the title sideways with it.
    const double middle = record::feverWin.total.at.x + record::feverWin.total.at.width / 2;
    const Point drum{middle, 282};
    glowSpot(c, drum, 190, {0x8098ff, .9});
    // The bolts come before the drum, which then covers their ends, 40 to either side of its
    // middle.
    for (const double side : {-1., 1.}) bolt(c, {middle + side * 280, 190}, drum + Point{side * 40, -10}, side < 0 ? 5 : 8, 2.6);
    placed([](cairo_t* c) { symbolAt(c, drawing::thunderDrum, 0, {250, 223}); }, drum - Point{125, 112})(c);
    // The board comes after the drum and hides its top: the board ends at 206, and the drum begins
    // at 170.
    placed([&](cairo_t* c) {
        titledBoard(c, look, in(youWin, wanted.language), {.size = board, .language = wanted.language});
    }, {middle - board.w / 2, 0})(c);
    goldenField(c, look, {middle - 128, record::feverWin.total.at.y + 7, 256, record::feverWin.total.at.height - 14});
}

static void addEffects(Gallery& gallery, const SlotGame& game) {
    gallery.addClip(record::spark.prefix, 6, [](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        painted(leaf({w / 2, h}, {w / 2, h * .12}, w * .16), down(0, h, {{0, {0xffffe0, 1}}, {1, {0xff9018, 0}}}))(c);
        // The glow is wider in the odd pictures, .5 of the width against .4, so the spark
        // flickers.
        glowSpot(c, {w / 2, h * .2}, w * (.4 + .1 * (wanted.frame % 2)), {0xfff080, 1});
    });
    gallery.addClip(record::blow.prefix, 7, [](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        // Counts from 1, so the first picture already shows a short gust and the last, at t = 1,
        // the full reach.
        const double t = (wanted.frame + 1) / 7.;
        for (int i = 0; i < 4; i++) {
            // The four streams fan out from one point at the right edge, reaching alternately .9
            // and .78 of the width.
            const double y = h * (.2 + .2 * i), reach = w * (.9 - .12 * (i % 2));
            drawn(curve({{w - 4, h * .5}, {w - reach * t * .5, y + 10 * std::sin(t * 6 + i)}, {w - reach * t, y}}),
                  {0xf0ffff, .85 * (1 - t * .6)}, 9 - i % 2 * 3)(c);
        }
    });
    gallery.addClip(record::smoke.prefix, 8, [](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        const double t = wanted.frame / 8.;
        for (int i = 0; i < 14; i++) {
            // Each puff lies further round and 3.2 further out than the one before, which makes a
            // spiral. With t the whole cloud spreads from half its measure and rises by up to 26.
            const Point at = Point{w / 2, h * .52} + dial(i * 2.4, (12 + i * 3.2) * (.5 + t)) - Point{0, 26 * t};
            const double r = 34 * (.6 + t * .5);
            painted(disc(at, r), fading(at, r, alpha(i % 3 ? white : Colour(0xc8d8f0), .8 * (1 - t))))(c);
        }
    });
    // Holds a reference to the look, where other callbacks copy the whole game. The caller's game
    // must therefore outlive the gallery's use of this clip.
    gallery.addClip(record::again.prefix, 7, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        // The words grow through .55, .7 and .85 to full size in the fourth picture, and hold it
        // for the rest.
        const double grown = std::min(1., .55 + .15 * wanted.frame);
        const std::string words = in(oncemore, wanted.language);
        glowSpot(c, {w / 2, h / 2}, h * .7, {0x8090ff, .5});
        bolt(c, {w * .04, h * .5}, {w * .96, h * .5}, wanted.frame + 2, 1.6);
        // The label is laid out around the origin and then moved to the middle, so that the zoom
        // makes it grow evenly to all sides.
        placed([&](cairo_t* c) { metalLabel(c, words, fitted(words, look.face.at(64, 2, wanted.language), w - 60), {0, 0},
                                            {.line = look.base * .2, .lineWidth = 5, .edge = 4}); }, {w / 2, h / 2}, grown)(c);
    });
    gallery.add(record::feverWin.frame.key, [&look = game.look](cairo_t* c, const Wanted& wanted) { feverBoard(c, look, wanted); });
    gallery.add(record::plate.key, [](cairo_t* c, const Wanted& wanted) {
        const Area cell = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-3);
        painted(plate(cell, 12), around(cell.middle(), wanted.size.w * .7, {0xfff8b0, 0xf0a828, 0x8c3c10}),
                painted(star(cell.middle(), 14, wanted.size.w, 18), {0xffffff, .22}))(c);
        drawn(plate(cell.grown(-2), 10), 0xfffff0, 3)(c);
    });
    addGoldenDigits(gallery, game.look, record::figures);
}

// ---- the gamble

// The background of the double-up: lightning behind two strips that have the glass of the game's own reels. The middle
// symbols of both strips must match, so the middles are lit.
static void gambleBack(cairo_t* c, const SlotLook& look) {
    festiveScene(c, look);
    for (const record::Strip& strip : record::strips) {
        // Two types share the name Area: the record's, with width and height, and the drawing's,
        // with w and h. The qualifiers keep them apart.
        const ::Area& at = strip.at;
        for (int place = 0; place < 3; place++) {
            const ::art::Area window{at.x + place * at.width / 3, at.y, at.width / 3, at.height};
            reelBackground(c, window, look, place == 1 ? Colour(0x3468b0) : look.ground());
            if (place == 1) painted(plate(window), fading(window.middle(), window.w * .6, {0xa0d0ff, .45}))(c);
        }
        Figure frame(c, Size{sceneWidth, sceneHeight});
        // The stroke is 8 wide on a path 4 outside the strip, so its inner edge meets the strip's
        // edge and hides none of the symbols.
        frame.add(matter::forged(metal::oldBronze, 4), drawn(plate(at.x - 4, at.y - 4, at.width + 8, at.height + 8, 8), white, 8));
        for (const int place : {1, 2}) frame.add(matter::cast(metal::oldBronze), plate(at.x + place * at.width / 3 - 2, at.y, 4, at.height));
        place(c, frame.canvas, 3);
    }
    // A frame of light around the middles of the strips.
    const double wide = record::strips[0].at.width / 3, top = record::strips[0].at.y - 6, foot = record::strips[1].at.y + record::strips[1].at.height + 6;
    Figure match(c, Size{sceneWidth, sceneHeight});
    match.add(matter::cast(metal::gold), drawn(plate(record::strips[0].at.x + wide, top, wide, foot - top, 10), white, 6));
    place(c, match.canvas, 2);
}

// A bronze roller with slanted stripes that run up or down as it turns.
static void roller(cairo_t* c, const Wanted& wanted, bool downwards) {
    const auto [w, h] = wanted.size;
    // The stripes lie a quarter of the height apart and move that far in six pictures, so the clip
    // closes on itself. Picture 3 has moved them by an eighth.
    const double offset = h / 4 * wanted.frame / 6 * (downwards ? 1 : -1);
    Figure figure(c, wanted.size);
    figure.add(matter::cast(metal::oldBronze), plate(2, 0, w - 4, h, 6));
    clipped(plate(2, 0, w - 4, h, 6), [&](cairo_t* c) {
        // One stripe beyond each end fills the gap that the movement opens, whether the roller
        // runs up or down. The clip cuts off what sticks out.
        for (int i = -1; i < 6; i++) drawn(curve({{4, h / 4 * i + offset}, {w - 4, h / 4 * i + 14 + offset}}), {0xfff04c, .9}, 6)(c);
    })(figure.canvas);
    figure.canvas.put(c);
}

static void pairInSmall(cairo_t* c, Size size) {
    // These are the middles of the two drums. Each is .4 of the width, so they span .08 to .48 and
    // .52 to .92, with equal margins.
    for (const double x : {.28, .72})
        placed([&](cairo_t* c) { symbolAt(c, drawing::thunderDrum, 0, {size.w * .4, size.h * .7}); }, {size.w * (x - .2), size.h * .15})(c);
}

static void addGamble(Gallery& gallery, const SlotGame& game) {
    const slots::DoubleUpSpec& doubleUp = game.spec.doubleUp;
    gallery.add(doubleUp.background.key, [&look = game.look](cairo_t* c, const Wanted&) { gambleBack(c, look); });
    // The flag is also the index: rollers[0] holds the clip that runs up, rollers[1] the one that
    // runs down.
    for (const bool downwards : {false, true})
        gallery.addClip(record::rollers[downwards].prefix, 6, [downwards](cairo_t* c, const Wanted& wanted) { roller(c, wanted, downwards); });
    gallery.add(record::gambleFoot.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        panel(c, {-10, 62, wanted.size.w + 20, wanted.size.h}, 10, look.panelHue(), look.rim(4));
    });
    // The result of multiplier() is used without a check, so this game's double-up must be one
    // that has multipliers. Each prize gives two clips, named after its factor and its icon.
    for (const auto& [factor, icon] : doubleUp.multiplier()->prizes) {
        gallery.addClip(std::string(record::multiplierSign.prefix) + std::to_string(factor), 2,
                        [game, factor = factor, icon = icon](cairo_t* c, const Wanted& wanted) {
            const auto [w, h] = wanted.size;
            // Picture 0 is the sign at rest and picture 1 the lit one, with amber ground and a
            // thicker gold rim.
            const bool lit = wanted.frame == 1;
            panel(c, {5, 5, w - 10, h - 14}, 18, lit ? hue::amber : game.look.panelHue(), {lit ? &metal::gold : &metal::oldBronze, lit ? 5. : 3});
            placed([&](cairo_t* c) { symbolAt(c, game.artOf({icon, {}}), 0, {70, 66}); }, {10, 26})(c);
            metalLabel(c, "x" + std::to_string(factor), {typeface::figures, 52}, {w * .72, h * .47}, {.line = 0x1c1008, .lineWidth = 3});
        });
        gallery.addClip(std::string(record::wonIcon.prefix).append(icon), winFrames, [game, icon = icon](cairo_t* c, const Wanted& wanted) {
            const auto [w, h] = wanted.size;
            const double phase = double(wanted.frame) / winFrames;
            // The rays turn by one fourteenth of a circle over the clip. There are fourteen of
            // them, so each ends where the next began and the loop doesn't show.
            painted(plate(0, 0, w, h, 10), around({w / 2, h / 2}, h * .6, {0xffe890, 0xe88818, 0x702808}),
                    painted(star({w / 2, h / 2}, 14, h, 34, phase * 2 * pi / 14), {0xffffff, .25}))(c);
            symbolAt(c, game.artOf({icon, {}}), phase, wanted.size);
        });
    }
    gallery.addClip(record::scroll.prefix, 3, [](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        Figure scroll(c, wanted.size);
        // A blind of bamboo, rolled up and tied with red cords. The panel begins at the blind's left edge, and lies in
        // its shadow.
        constexpr double shade = 12;
        // The shadow's 12 units are taken off before the canes are measured. A picture 112 wide
        // has a blind of 100 and five canes of 20.
        const double wide = w - shade, cane = wide / 5, middle = wide / 2;
        painted(plate(0, 0, w, h), along({wide, 0}, {w, 0}, {{0, {0x04060c, .7}}, {1, {0x04060c, 0}}}))(c);
        // From the outer canes to the middle one, so that each thicker cane overlaps its thinner
        // neighbour and the blind looks round. With a cane of 20 the widths are 20, 22.4 and 25.
        for (const int i : {0, 4, 1, 3, 2}) {
            const double x = cane * (i + .5), thick = cane * (i == 2 ? 1.25 : i % 4 ? 1.12 : 1);
            scroll.add(matter::lacquered, plate(x - thick / 2, -4, thick, h + 8), along({x - thick / 2, 0}, {x + thick / 2, 0}, {0xf0e080, 0xa8a840, 0x586820}),
                       [&](cairo_t* c) {
                // The joints lie 72 apart and move down 24 with each picture, so after three
                // pictures they are back in place. The 37 for each cane sets them at different
                // heights, and the start above the edge lets a joint slide into view.
                for (double y = std::fmod(i * 37. + wanted.frame * 24, 72) - 20; y < h; y += 72) {
                    drawn(curve({{x - thick, y}, {x, y + 2}, {x + thick, y}}), 0x4c4c14, 3)(c);
                    drawn(curve({{x - thick, y + 4}, {x, y + 6}, {x + thick, y + 4}}), {0xfffcc0, .8}, 2)(c);
                }
            });
        }
        for (const double y : {.16, .5, .84}) {
            scroll.add(matter::silk, together({wire({{4, h * y}, {middle, h * y + 5}, {wide, h * y}}, 7),
                    wire({{4, h * y + 10}, {middle, h * y + 15}, {wide, h * y + 10}}, 7)}), 0xe02430);
            scroll.add(matter::silk, disc({middle, h * y + 10}, 9), 0xf04038);
            // The tassels' last value is -.2, 0 and .2 in the three pictures, while the cords stay
            // where they are.
            silkTassel(scroll, {middle, h * y + 18}, 44, 0xe02430, .2 * (wanted.frame - 1));
        }
        place(c, scroll.canvas, 3);
    });
}

SlotFeatures describe() {
    // The first reward fills the place after "up to" in the storm's rule, so record::rewards must
    // keep its greatest value first.
    return {.rules = {{"S5", stormRule, record::rewards[0]}, {"A", feverRule, record::fever.spins}},
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addWeather(gallery, game);
                addDrummers(gallery);
                addRolls(gallery, game);
                addEffects(gallery, game);
                addGamble(gallery, game);
            },
            .doubleUp = gambleRule, .doubleUpPicture = pairInSmall};
}

}  // namespace art::features::slot_tavrenic
