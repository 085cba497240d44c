/*
 * Draws and explains a slot in which a gate opens on portholes, and three equal heroes bring free
 * games with a power of their own. The table `cast` ties each hero's record to his drawing, name
 * and rule, and the signs, tiles and rules loop over it. Most clips go through addShow, which
 * turns a frame number into a time `t` and scales the drawing to the wanted size. describe()
 * builds the rules and a callback that runs the add functions one after another. These store
 * closures, many of which refer to the game's look, so the game must live as long as they do.
 */
#include "records/slots/games/slot_galdrift.h"

#include "media/parts/Brandeval.h"
#include "media/parts/Buttons.h"
#include "media/parts/Ivrendal.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Lamplighters.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wool.h"
#include "media/slots/FreeBar.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/games/slot_galdrift/Symbols.h"
#include "media/slots/words.h"

#include <utility>

namespace art::features::slot_galdrift {

using namespace art::slot_galdrift;
namespace record = slots::galdrift;

// ---------------------------------------------------------------- words

constexpr Texts whoGuards{"WHO GUARDS THE HARBOUR?", "谁来守护海港？", "AI CANH GIỮ BẾN CẢNG?", "SIAPA PENJAGA PELABUHAN?", "ใครพิทักษ์ท่าเรือ?"};
constexpr Texts matchThree{"TURN TILES UNTIL THREE ARE ALIKE", "翻开舷窗，直到三个相同", "MỞ Ô CHO ĐẾN KHI CÓ BA Ô GIỐNG NHAU",
                           "BUKA UBIN SAMPAI TIGA SAMA", "เปิดช่องจนกว่าจะได้สามช่องเหมือนกัน"};
constexpr Texts heroPlays{"A hero plays free games. The fog thief ends them.", "英雄带来免费游戏，雾盗将其终结。",
                          "Anh hùng mang lượt miễn phí. Kẻ trộm sương mù kết thúc tất cả.",
                          "Pahlawan memberi game gratis. Pencuri kabut mengakhirinya.", "ฮีโร่นำเกมฟรีมาให้ จอมโจรหมอกจะยุติมัน"};
constexpr Texts notDone{"WE AREN'T DONE YET!", "战斗还没结束！", "CHƯA KẾT THÚC ĐÂU!", "KITA BELUM SELESAI!", "เรายังไม่จบแค่นี้!"};
constexpr Texts thiefComes{"BEWARE OF THE FOG THIEF!", "小心雾盗！", "COI CHỪNG KẺ TRỘM SƯƠNG MÙ!", "AWAS PENCURI KABUT!", "ระวังจอมโจรหมอก!"};
constexpr Texts thiefEnds{"THE FOG HAS SWALLOWED THEM ALL", "浓雾吞没了一切", "SƯƠNG MÙ ĐÃ NUỐT TẤT CẢ", "KABUT MENELAN SEMUANYA", "หมอกกลืนทุกคนไปแล้ว"};
constexpr Texts congratulations{"CONGRATULATIONS!", "恭喜！", "CHÚC MỪNG!", "SELAMAT!", "ยินดีด้วย!"};
constexpr Texts assembled{"HEROES ASSEMBLED!", "英雄集结！", "ANH HÙNG TỤ HỘI!", "PAHLAWAN BERKUMPUL!", "ฮีโร่รวมพล!"};
constexpr Texts wonSoFar{"FREE GAMES HAVE WON", "免费游戏已赢", "LƯỢT MIỄN PHÍ ĐÃ THẮNG", "GAME GRATIS MENANG", "เกมฟรีได้แล้ว"};

constexpr Texts shieldGames{"Every game draws a multiplier.", "每次游戏都会抽取一个倍数。", "Mỗi lượt rút một hệ số nhân.",
                            "Setiap game menarik pengali.", "ทุกเกมสุ่มตัวคูณ"};
constexpr Texts starGames{"He is wild in the middle, and his star raises the multiplier.", "他在正中充当百搭，他的星星提高倍数。",
                          "Anh là Wild ở giữa, và ngôi sao của anh nâng hệ số nhân.",
                          "Ia Wild di tengah, dan bintangnya menaikkan pengali.", "เขาเป็นไวลด์ตรงกลาง และดวงดาวของเขาเพิ่มตัวคูณ"};
constexpr Texts drumGames{"His lightning strikes wilds.", "他的闪电劈出百搭。", "Tia sét của ông tạo ra Wild.", "Petirnya menciptakan Wild.", "สายฟ้าของเขาสร้างไวลด์"};
constexpr Texts giantGames{"He fills the middle reel, all wild.", "他占满中间转轴，全部百搭。", "Chú lấp đầy cột giữa, tất cả là Wild.",
                           "Ia memenuhi gulungan tengah, semuanya Wild.", "เขาเต็มวงล้อกลาง เป็นไวลด์ทั้งหมด"};

constexpr Texts ruleKeys{"Three keys open the gate. Turn tiles there until three are alike: that hero plays # free games.",
                         "三把钥匙开启大门。翻开舷窗，直到三个相同：该英雄带来#次免费游戏。",
                         "Ba chìa khóa mở cổng. Mở các ô cho đến khi có ba ô giống nhau: anh hùng đó mang # lượt miễn phí.",
                         "Tiga kunci membuka gerbang. Buka ubin sampai tiga sama: pahlawan itu memberi # game gratis.",
                         "กุญแจสามดอกเปิดประตู เปิดช่องจนกว่าจะเหมือนกันสามช่อง ฮีโร่นั้นจะให้เกมฟรี # ครั้ง"};
constexpr Texts ruleAgain{"After them you turn tiles again, until you find the fog thief three times.", "之后再次翻开舷窗，直到三次找到雾盗。",
                          "Sau đó bạn lại mở ô, cho đến khi gặp kẻ trộm sương mù ba lần.",
                          "Setelah itu Anda membuka ubin lagi, sampai menemukan pencuri kabut tiga kali.",
                          "จากนั้นเปิดช่องอีกครั้ง จนกว่าจะพบจอมโจรหมอกสามครั้ง"};
constexpr Texts ruleAssembly{"The five dearest figures on one line, in any order, pay # times the line bet.", "赔率最高的五个人物以任意顺序出现在同一条线上，奖金为单线投注的#倍。",
                             "Năm nhân vật trả cao nhất cùng trên một dòng, theo thứ tự bất kỳ, trả # lần cược dòng.",
                             "Lima tokoh termahal pada satu garis, dalam urutan apa pun, membayar # kali taruhan garis.",
                             "ตัวละครที่จ่ายสูงสุดห้าตัวบนไลน์เดียวกันไม่ว่าลำดับใด จ่าย # เท่าของเดิมพันต่อไลน์"};
constexpr Texts ruleOwnGames{"In this hero's free games:", "在该英雄的免费游戏中：", "Trong lượt miễn phí của anh hùng này:",
                             "Dalam game gratis pahlawan ini:", "ในเกมฟรีของฮีโร่นี้:"};

// One row of the table that links a hero in the record to everything drawn or said about him. `of`
// and `games` are references, so a row may be built only from objects that live as long as the
// table, such as the records and the constants above.
struct CastMember {
    const record::Hero& of;
    Hero hero;
    const char* name;
    const char* code;  // code of the hero's symbol
    const Texts& games;
};
// Each row must pair a record with the same hero's drawing, since nothing checks it. The order
// counts too: it gives the places on the match sign, the sides from which the heroes arrive in the
// assembly clip, and the order of their rules.
const CastMember cast[] = {{record::heroes[0], Hero::solmere, "SOLMERE", "A", shieldGames}, {record::heroes[1], Hero::marrovex, "MARROVEX", "B", starGames},
                           {record::heroes[2], Hero::brandeval, "BRANDEVAL", "C", drumGames}, {record::heroes[3], Hero::ivrendal, "IVRENDAL", "D", giantGames}};

// ---------------------------------------------------------------- signs

void portrait(cairo_t* c, Hero hero, Point corner, double zoom, double phase = 0) {
    placed([&](cairo_t* c) { drawnSymbol(c, portraitOf(hero), phase).put(c); }, corner, zoom)(c);
}

void bigWords(cairo_t* c, const SlotLook& look, const std::string& text, Point middle, double size, double room, std::string_view language) {
    // The font is fitted first, and the line and the edge follow its final size, so a word that
    // had to shrink keeps its proportions. A size of 50 gives a line of 7 and an edge of 3.
    const Font font = fitted(text, look.face.at(size, 2, language), room);
    metalLabel(c, text, font, middle, {.line = look.base * .12, .lineWidth = font.size * .14, .edge = font.size * .06});
}

// The hero beside his name, and the special rule of his free games.
void heroTitle(cairo_t* c, const SlotLook& look, const CastMember& each, const Wanted& wanted) {
    // The title uses fixed coordinates and isn't scaled to the wanted size. The record's picture
    // must therefore have room for this panel, which reaches to x = 750 and y = 256.
    panel(c, {150, 60, 600, 196}, 30, {mix(lightOf(each.hero), white, .3), look.base, look.base * .35}, look.rim(6));
    portrait(c, each.hero, {2, 28}, 1.84);
    // The names are the same in every language, so the typeface is asked for in English and not in
    // the wanted language.
    bigWords(c, look, each.name, {508, 114}, 76, 440, "eng");
    valueName(c, look, in(words::freeGames, wanted.language), 30, {508, 172}, 420);
    const std::string text = in(each.games, wanted.language);
    const auto lines = wrapped(text, {typeface::text, 20}, 420);
    // Centres the lines on y = 212, 26 apart: one line stands at 212, two at 199 and 225. The
    // exchange hands over the present y and moves it on for the next line.
    for (double y = 212 - 13. * double(lines.size() - 1); const std::string& line : lines) valueName(c, look, line, 20, {508, std::exchange(y, y + 26)}, 430);
}

void emblem(cairo_t* c, const SlotLook& look, const CastMember& each, Size size) {
    // The hero's light fades to nothing at .8 of the width, so the strip has no hard edge on the
    // right.
    painted(plate(4, 4, size.w - 10, size.h - 12, 12),
            along({0, 0}, {size.w, 0}, {{0, alpha(lightOf(each.hero), .95)}, {.8, alpha(lightOf(each.hero), 0)}}))(c);
    // These two heroes are the ones whose rules speak of a multiplier. For the others the bar has
    // no number to show here, and so gets no box.
    if (each.of.power == record::Power::shield || each.of.power == record::Power::star) valueBox(c, look, record::timesOnBar.at, -3);
    portrait(c, each.hero, {10, 1}, .5);
    bigWords(c, look, each.name, {190, 33}, 32, 196, "eng");
}

void freeBar(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const SlotLook& look = game.look;
    const slots::FreeBar& bar = game.spec.free.bar;
    freeGamesBar(c, look, wanted.size.w, wanted.size.h - 4);
    // The fields take their places from the spec, so they follow the numbers if those move. The
    // two names below have fixed places and would have to be moved by hand.
    for (const ::Area& at : {bar.games.at, bar.win.at}) goldenField(c, look, {at.x - 6, at.y + 3, at.width + 12, at.height - 6});
    goldenName(c, look, in(words::freeGames, wanted.language), 24, {469, 31}, 134, wanted.language);
    goldenName(c, look, in(words::win, wanted.language), 24, {667, 31}, 62, wanted.language);
}

void announcement(cairo_t* c, const SlotLook& look, const Texts& text, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    // Low pictures get words of .42 of their height, for example 42 at a height of 100. From about
    // 143 upwards the size stays at 60.
    headline(c, look, in(text, wanted.language), {width / 2, height / 2}, std::min(60., height * .42), width - 110, wanted.language);
}

// The thief above his message.
void thiefSign(cairo_t* c, const SlotLook& look, const Texts& text, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    // Half of the thief's width of 150 is taken off the middle to centre him. He is drawn before
    // the headline, so that the words stay readable where the two overlap.
    placed([&](cairo_t* c) {
        Figure thief(c, Area{0, 0, 150, 224});
        gessomir(thief, 0);
        thief.canvas.put(c);
    }, {width / 2 - 75, 0})(c);
    headline(c, look, in(text, wanted.language), {width / 2, height - 44}, 48, width - 90, wanted.language);
}

using Part = std::function<void(Figure&, double t, std::string_view language)>;

// Adds a clip that `part` draws in the size in which the clip is shown. `t` grows with each picture, and is 1 for the
// last.
void addShow(Gallery& gallery, const record::ScaledClip& clip, int frames, const Part& part) {
    // [=] copies the function behind the reference `part`, which is needed because callers pass
    // temporaries that end with the call. `made` is the size in which the clip is shown, and
    // `part` can draw in those units whatever size is wanted, as fit() does the scaling.
    gallery.addClip(clip.prefix, frames, [=, made = Size{clip.shown().width, clip.shown().height}](cairo_t* c, const Wanted& wanted) {
        fit(c, made, wanted.size, [&](cairo_t* c) {
            Figure figure(c, made);
            // Adding 1 means that t starts at 1 / frames and not at 0: five frames give .2, .4,
            // .6, .8 and 1. Effects that start at t = 0 are therefore already under way in the
            // first picture.
            part(figure, (wanted.frame + 1.) / frames, wanted.language);
            figure.canvas.put(c);
        });
    });
}

void addSigns(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    // `text` is copied into the closure, since the list of pairs ends with the loop.
    for (const auto& [art, text] : {std::pair{record::notDone, notDone}, {record::congratulation, congratulations}})
        gallery.add(art.key, [&look, text](cairo_t* c, const Wanted& wanted) { announcement(c, look, text, wanted); });
    gallery.add(record::thiefComes.key, [&look](cairo_t* c, const Wanted& wanted) { thiefSign(c, look, thiefComes, wanted); });
    gallery.add(record::thiefEnds.key, [&look](cairo_t* c, const Wanted& wanted) { thiefSign(c, look, thiefEnds, wanted); });
    gallery.add(record::turnThree.key, [&look](cairo_t* c, const Wanted& wanted) {
        headline(c, look, in(matchThree, wanted.language), {wanted.size.w / 2, wanted.size.h / 2}, 27, wanted.size.w - 50, wanted.language);
    });
    gallery.add(record::featureWin.key, [&look](cairo_t* c, const Wanted& wanted) {
        valueName(c, look, in(wonSoFar, wanted.language), 23, {wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w - 10);
    });
    gallery.add(record::matchThree.key, [&look](cairo_t* c, const Wanted& wanted) {
        panel(c, {10, 46, wanted.size.w - 20, 248}, 30, look.panelHue(), look.rim(6), .94);
        headline(c, look, in(matchThree, wanted.language), {wanted.size.w / 2, 48}, 36, 620, wanted.language);
        double x = 32;
        // The heroes stand at 32, 171, 310 and 449. The loop leaves x at 588, from which the
        // thief's place at 600 follows, so another row in `cast` would push him to the right.
        for (const CastMember& each : cast) portrait(c, each.hero, {std::exchange(x, x + 139), 92}, .92);
        placed([&](cairo_t* c) {
            Figure thief(c, Area{0, 0, 150, 224});
            gessomir(thief, 0);
            thief.canvas.put(c);
        }, {x + 12, 84}, .64)(c);
        valueName(c, look, in(heroPlays, wanted.language), 24, {wanted.size.w / 2, 256}, 690);
    });
    addShow(gallery, record::bonusTitle, 6, [&look](Figure& figure, double t, std::string_view language) {
        const double zoom = .5 + .5 * smooth(0, .6, t);
        // The corner Point{360, 100} * (1 - zoom) keeps the words' middle at rest while they grow,
        // because 360 * zoom + 360 * (1 - zoom) is 360 at any zoom. They reach full size at t =
        // .6.
        placed([&](cairo_t* c) { headline(c, look, in(whoGuards, language), {360, 100}, 56, 620, language); }, Point{360, 100} * (1 - zoom),
               zoom)(figure.canvas);
    });
    addShow(gallery, record::assembleTitle, 5, [&look](Figure& figure, double t, std::string_view language) {
        for (int i = 0; i < 4; i++) {
            // The heroes set off .12 apart and take .3 each, so the last one moves from .36 to
            // .66. The first two slide in from 200 on the left and the others from the right, and
            // they come to rest at 87, 229, 371 and 513.
            const double arrived = smooth(i * .12, i * .12 + .3, t), side = i < 2 ? -1 : 1;
            // A hero who hasn't set off is left out, as he would otherwise wait in view at his
            // starting point.
            if (arrived > 0) portrait(figure.canvas, cast[i].hero, {300 + (i - 1.5) * 142 + side * 200 * (1 - arrived), 6}, .8);
        }
        // Of the five pictures, the third is the first with words, as the second has a t of
        // exactly .4.
        if (t > .4) headline(figure.canvas, look, in(assembled, language), {360, 142}, 46, 600, language);
    });
    addWordedButton(gallery, look, record::goOn.key, words::goOn, act::start);
}

// ---------------------------------------------------------------- the gate and the tiles

void addTiles(Gallery& gallery, const SlotGame& game) {
    const slots::RevealSpec& stage = record::bonusGame;
    gallery.add(record::doorLeft.key, [](cairo_t* c, const Wanted&) { gateDoor(c, true); });
    gallery.add(record::doorRight.key, [](cairo_t* c, const Wanted&) { gateDoor(c, false); });
    addShow(gallery, record::sealBreaks, 10, [](Figure& figure, double t, std::string_view) { sealBreaking(figure.canvas, t, {270, 0}); });
    gallery.add(stage.back.key, [](cairo_t* c, const Wanted&) { bonusScene(c); });
    // The stage's first cover gives the key, so the record must list at least one. The tile is
    // drawn on 150 x 150 units and scaled.
    gallery.add(stage.covers.front().look, [](cairo_t* c, const Wanted& wanted) {
        fit(c, {150, 150}, wanted.size, [](cairo_t* c) {
            Figure tile(c, Area{0, 0, 150, 150});
            closedPorthole(tile);
            tile.canvas.put(c);
        });
    });
    // Adds five entries for each hero. Closures may refer to `each` because it is an element of
    // the table `cast`, which outlives the loop, while the small values are copied.
    for (const CastMember& each : cast) {
        addShow(gallery, each.of.appears, 5, [hero = each.hero](Figure& figure, double t, std::string_view) { heroInPorthole(figure, hero, t); });
        addShow(gallery, each.of.shines, 3, [light = lightOf(each.hero)](Figure& figure, double t, std::string_view) {
            // The blurred ring has to be drawn first, so that the sharp rays lie on top of its
            // glow.
            figure.smudge(drawn(disc({87, 87}, 62), alpha(light, .9), 16), 7);
            // Over the clip the star turns by fullTurn / 18, the step from one of its 18 points to
            // the next. The last picture thus looks like the star at rest, and a repeated clip
            // seems to turn on without a jump.
            figure.mark(star({87, 87}, 18, 87, 62, t * fullTurn / 18),
                        around({87, 87}, 56, 87, {{0, alpha(mix(light, white, .7), .95)}, {1, alpha(light, 0)}}));
            // Empties the middle, so that the hero in the porthole beneath stays visible. It has
            // to come last, since CLEAR removes what has been painted inside the clip so far.
            clipped(disc({87, 87}, 55), [](cairo_t* c) { cairo_set_operator(c, CAIRO_OPERATOR_CLEAR), cairo_paint(c); })(figure.canvas);
        });
        gallery.add(each.of.title.key, [&look = game.look, &each](cairo_t* c, const Wanted& wanted) { heroTitle(c, look, each, wanted); });
        gallery.add(each.of.back.key, [game, hero = each.hero](cairo_t* c, const Wanted&) {
            // Each drawing works on its own copy of the spec, so that clearing the meters doesn't
            // reach the captured game.
            slots::SlotSpec heroGames = game.spec;
            heroGames.meters.clear();  // the meters' names would be visible below the bar
            cabinet(c, {heroGames, game.look}, [hero](cairo_t* c) { homeOf(c, hero); });
        });
        gallery.add(each.of.emblem.key, [&look = game.look, &each](cairo_t* c, const Wanted& wanted) { emblem(c, look, each, wanted.size); });
    }
    addShow(gallery, record::gessomir.appears, 7, [](Figure& figure, double t, std::string_view) { thiefInPorthole(figure, t); });
    // Goes on where `appears` ends: the first value stays at 1, with the thief fully there, and
    // the time goes into the second.
    addShow(gallery, record::gessomir.shines, 6, [](Figure& figure, double t, std::string_view) { thiefInPorthole(figure, 1, t); });
    addShow(gallery, record::vortex, 4, [](Figure& figure, double t, std::string_view) {
        // The swirls go from the widest to the narrowest, so that each stays visible on the one
        // before. The dark disc follows last and covers the point where they meet.
        for (const auto& [size, fog] : {std::pair{220., 0x9cb4c4u}, {160., 0xd0e0e8u}, {90., 0x5c7488u}})
            fogSwirls(figure, {230, 230}, size, fullTurn * t / 3, fog);
        figure.mark(disc({230, 230}, 60), fading({230, 230}, 60, 0x020810));
    });
}

// ---------------------------------------------------------------- free games

void addShields(Gallery& gallery) {
    addShow(gallery, record::shieldBreaks, 6, [](Figure& figure, double t, std::string_view) {
        const Shape outline = blob("20,22 | 62,30 105,10 148,30 190,22 | 184,84 105,146 26,84");
        figure.add(matter::forged(metal::gold, 7), outline);
        // The enamel is the same outline shrunk about the shield's middle, which leaves a rim of
        // gold around it.
        figure.add(matter::enamel, scaled(outline, {105, 74}, .84, .82), down(20, 130, {0xff6c50, 0xc01c28, 0x5c0818}));
        for (const double side : {-1., 1.}) figure.mark(crescent({105 + side * 62, 66}, 13, side > 0 ? 0 : pi, .4), {0xffe0a0, .8});
        // The hole starts to open at t = .35. In a clip of six pictures the first two, at .17 and
        // .33, still show the shield closed.
        const double open = smooth(.35, 1, t);
        if (open > 0) {
            // The gold disc is 4 wider than the dark one drawn over it, and so remains as a rim
            // around the hole. The test above keeps this rim of 4 from showing as a dot while the
            // hole is closed.
            figure.add(matter::cast(metal::gold), disc({105, 70}, 50 * open + 4));
            figure.mark(disc({105, 70}, 50 * open), around({95, 60}, 60, {0x7c1020, 0x2c040c}));
        }
        if (t > .2 && t < 1)
            for (int i = 0; i < 7; i++)
                drawn(curve({{105, 70}, polar({105, 70}, i * .9, 30), polar({105, 70}, i * .9 + .16, 74 * t)}), {0xfff0c0, .9 * (1 - open)},
                      2.4)(figure.canvas);
        figure.outline({0x1c0408, .95}, 1.6);
    });
    addShow(gallery, record::starLights, 6, [](Figure& figure, double t, std::string_view) {
        // The star is full grown at t = .5 and fades from .6, so the clip's last picture is fully
        // transparent. The + 1 in the radii below keeps them above zero however small `size` gets.
        const double size = 98 * smooth(0, .5, t), fades = 1 - smooth(.6, 1, t);
        // The two stars turn in opposite directions, by t and -t, which makes the light seem to
        // flicker.
        figure.mark(star({100, 100}, 12, size + 1, size * .3 + 1, t), fading({100, 100}, size + 1, {0x7cdcff, fades}));
        figure.mark(star({100, 100}, 5, size * .6 + 1, size * .26 + 1, -t), fading({100, 100}, size * .6 + 1, {0xffffff, fades}));
    });
    addShow(gallery, record::lamplighter, 6, [](Figure& figure, double t, std::string_view) { inFlight(figure, marrovex, {.flap = swing(t), .aims = 1}); });
    addShow(gallery, record::drummer, 6, [](Figure& figure, double t, std::string_view) { brandevalDrumming(figure, t); });
    addShow(gallery, record::bolt, 5, [](Figure& figure, double t, std::string_view) {
        // The five pictures have the seeds 2, 4, 6, 8 and 10. The bolt thus takes another path in
        // each, yet comes out the same whenever the clip is drawn again.
        SeededRandom random(int(t * 10));
        Line path{{60, -6, true}};
        // Bends lie at y = 50, 102 and so on to 414, up to 34 to either side. Both ends stay at x
        // = 60, so that the bolt leaves and strikes at the same place in each picture.
        for (double y = 50; y < 460; y += 52) path.push_back({60 + random.between(-34, 34), y, true});
        path.push_back({60, 476, true});
        // The fade ends at 1.05, beyond the last t of 1, so a faint trace of the bolt is left in
        // the last picture.
        const double fades = 1 - smooth(.7, 1.05, t);
        // The wide blurred stroke is the glow, and must lie beneath the thin white core.
        figure.smudge(drawn(curve(path), {0xfff04c, .7 * fades}, 26), 8);
        figure.mark(drawn(curve(path), {0xffffff, fades}, 9));
    });
}

// A lit background in the hero's colour, which hides the reel.
void wildGround(cairo_t* c, Size size, Colour light) {
    filled(around({size.w / 2, size.h / 2}, size.w * .75, {{0, mix(light, white, .45)}, {.5, light * .8}, {1, light * .22}}))(c);
    painted(star({size.w / 2, size.h / 2}, 14, size.w, size.w * .2), {0xffffff, .16})(c);
    // The frame has a layer of its own because illuminate() works on a whole layer. Applied to
    // `c`, it would turn the background into metal as well.
    Layer edge(c, {0, 0, size.w, size.h});
    drawn(plate(2, 2, size.w - 4, size.h - 4, 4), white, 4)(edge);
    illuminate(edge, matter::cast(metal::gold));
    edge.put(c);
}

void addWilds(Gallery& gallery) {
    // Draws a symbol with the wild's nameplate over it, in the symbol's own units, and fits the
    // result to the wanted size. The plate follows the art, which would cover it otherwise.
    const auto named = [](cairo_t* c, const SymbolArt& art, double phase, Size size) {
        fit(c, {symbolWidth, symbolHeight}, size, [&](cairo_t* c) {
            Figure figure(c, {0, 0, symbolWidth, symbolHeight});
            art(figure, phase);
            nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
            figure.canvas.put(c);
        });
    };
    gallery.addClip(record::flyingWild.clip, 8, [=](cairo_t* c, const Wanted& wanted) {
        wildGround(c, wanted.size, lightOf(Hero::marrovex) * .8);
        // The phase runs from 0 to 7/8, unlike the `t` of addShow, which runs from 1 / frames to
        // 1. The 8 here has to match the number of frames in the call above.
        named(c, portraitOf(Hero::marrovex), wanted.frame / 8., wanted.size);
    });
    gallery.add(record::struckWild.key, [](cairo_t* c, const Wanted& wanted) {
        wildGround(c, wanted.size, 0x2c58c0);
        symbolAt(c, fourFlames, 0, wanted.size);
    });
    gallery.add(record::giantBack.key, [](cairo_t* c, const Wanted& wanted) { wildGround(c, wanted.size, lightOf(Hero::ivrendal) * .8); });
    addShow(gallery, record::giantLight, 5, [](Figure& figure, double t, std::string_view) {
        std::vector<Shape> beams;
        for (int i = 0; i < 5; i++) {
            // Each beam sways by up to 60 around x = 105, and the term i * 2.1 sets them apart, so
            // that they don't move as one.
            const double x = 105 + 60 * std::sin(i * 2.1 + t * fullTurn / 5), wide = 9 + i * 3;
            // A beam is 3.8 times as wide at its foot as at its top. The first, for instance,
            // widens from 9 to 34.2.
            beams.push_back(facet({{x, -10}, {x + wide, -10}, {x + wide * 2.4, 470}, {x - wide * 1.4, 470}}));
        }
        // The beams are joined before they are painted. Painted singly, they would add up and be
        // brighter where they cross.
        figure.mark(clipped(plate(22, 24, 166, 436), painted(together(beams), down(0, 460, {{0, {0xffffff, .4}}, {1, {0xffffff, 0}}}))));
    });
    addShow(gallery, record::giant, 6, [](Figure& figure, double t, std::string_view) {
        figure.view({-18, -66}, 196);  // shows him within the reel, from his hat to the sign on which he stands
        ivrendalTowering(figure, t);
        figure.view();
        figure.outline({0x38100c, .95}, 1.4);
    });
    addShow(gallery, record::giantSign, 6, [](Figure& figure, double t, std::string_view) {
        figure.view({0, 0}, 150);
        // The sign lies a little to the right of the reel.
        nameplate(figure, "WILD", wildGreen, metal::gold, {66, 404});
        // Returns to the clip's own units, in which the shine below is measured.
        figure.view();
        // The shine crosses from x = 16.4 in the first of the six pictures to 198.4 in the last.
        figure.shine({168 * t * 1.3 - 20, 452}, 34, {0xffffff, .8});
    });
}

// ---------------------------------------------------------------- the giant breaks in

struct Board {
    Point middle;
    double turn;
};

// The gate's planks. With `apart` 0 they are whole; as it grows they fly off.
void boards(Figure& figure, double apart) {
    const Point centre{320, 290};
    for (int i = 0; i < 12; i++) {
        // Three rows of four. i / 4 must stay an integer division, as it gives the row. The steps
        // of 163 and 180 leave gaps of 3 and 2 between planks of 160 x 178.
        const Point home{76. + i % 4 * 163, 110. + i / 4 * 180};
        const Point away = home - centre;
        // The remainders scatter the planks without random numbers: speeds vary from 1 to 1.5 and
        // turns from -3 to 3 times .35. Plank 1 has 7 % 5 = 2 and so a speed of 1.25, and 5 % 7 -
        // 3 = 2 for its turn. A plank keeps its values from picture to picture, which makes its
        // flight smooth.
        const double gone = apart * (1 + .5 * (i * 7 % 5) / 4), turn = gone * ((i * 5 % 7) - 3) * .35;
        // Planks fly straight away from the centre, while the square of `gone` pulls them down
        // slowly at first and then faster, like a fall.
        const Point at = home + away * gone * 1.6 + Point{0, 240 * gone * gone};
        figure.add(matter::wood, turned(plate(at.x - 80, at.y - 89, 160, 178, 5), at, turn),
                   along(at - Point{80, 80}, at + Point{80, 80}, {0x24808c, 0x0c4854}), [&](cairo_t* c) {
            for (const double x : {-30., 30.})
                drawn(curve({polar(at, turn - pi / 2, 90) + Point{x, 0}, polar(at, turn + pi / 2, 90) + Point{x, 0}}), {0x042430, .7}, 3)(c);
        });
    }
}

// The giant's fist as it comes at the player, on 200 x 200 units.
void fistAhead(Figure& figure) {
    const Area whole{0, 0, 200, 200};
    const Drawing knit = stitches(whole, 9, {0x9c5034, .45});
    const Paint skin = down(44, 168, {0xffe0c0, 0xf8b080, 0xc06c44});
    figure.add(matter::knitted, disc({100, 100}, 82), down(20, 180, {0xff7a5c, 0xd03c34, 0x70141c}), stitches(whole, 12, 0x70141c));
    // The parts are stacked from back to front: the cuff, the back of the hand, four fingers, and
    // the thumb across them.
    figure.add(matter::knitted, plate(18, 56, 164, 104, 40), skin, knit);
    for (const auto& [x, y] : {std::pair{14., 54.}, {142., 56.}, {56., 44.}, {99., 46.}}) figure.add(matter::knitted, plate(x, y, 45, 84, 20), skin, knit);
    figure.add(matter::knitted, wire("44,146 88,152 126,138", 40), skin, knit);
    figure.outline({0x38100c, .95}, 3);
}

// Planks that splinter around a hole where the giant strikes, with cracks that run from there.
void splinters(Figure& figure, Point at, double force) {
    // The fixed seed gives the same cracks in each picture, so that they grow with `force` and
    // don't jump about. The number of draws doesn't depend on `force`. An added draw would change
    // the whole pattern after it.
    SeededRandom random(4);
    constexpr int cracks = 11, steps = 6;
    Line hole;
    for (int i = 0; i < cracks; i++) {
        // The angle strays by at most a quarter of the step between cracks. The hole's points
        // therefore keep their order around the centre, and its outline can't cross itself.
        const double angle = (i + random.between(-.25, .25)) * fullTurn / cracks, reach = force * random.between(200, 270);
        Line crack, back;
        for (int step = 0; step <= steps; step++) {
            const Point middle = polar(at, angle + random.between(-.13, .13), reach * step / steps);
            // The half width shrinks evenly from 15 * force at the centre to 0 at the last step,
            // so the crack ends in a point.
            const double half = 15 * force * (1 - double(step) / steps);
            crack.push_back(polar(middle, angle + pi / 2, half));
            // The other side is collected backwards, from the tip to the centre. Appended to
            // `crack`, it closes the outline without a crossing.
            back.insert(back.begin(), polar(middle, angle - pi / 2, half));
        }
        crack.insert(crack.end(), back.begin(), back.end());
        // The pale line comes before the dark fill, which then covers its inner half and leaves a
        // thin edge outside.
        figure.mark(drawn(facet(crack), {0x8cecf0, .55}, 3));  // the planks' broken edges
        figure.mark(facet(crack), 0x04141c);
        hole.push_back(polar(at, angle, force * random.between(118, 140)));
        // A nearer point halfway to the next crack follows each far one, which gives the hole its
        // jagged edge.
        hole.push_back(polar(at, angle + pi / cracks, force * random.between(84, 98)));
    }
    // The hole is painted after all the cracks, to cover their wide ends, which meet in the
    // centre.
    figure.mark(facet(hole), around(at, 130 * force, {{0, 0xffd890}, {.62, 0xe88c30}, {1, 0x2c1408}}));
    figure.mark(drawn(facet(hole), 0xb0f4f4, 4 * force));
}

// Adds the clips of the breaking wall, which fit their sounds: the wall holds during the drum roll, and its boards have
// flown off before the end of the crash.
void addBreakIn(Gallery& gallery) {
    addShow(gallery, record::wallCracks, 26, [](Figure& figure, double passed, std::string_view) {
        constexpr double blows = 5;
        // Rounding up turns the even passage of time into five blows. The first five pictures
        // share t = .2, the sixth jumps to .4, and so on, which gives forces of .44, .58, .72, .86
        // and 1.
        const double t = std::ceil(passed * blows) / blows;
        boards(figure, 0);
        const double force = lerp(.3, 1, t);
        constexpr Point struck{320, 290};
        splinters(figure, struck, force);
        // Taking 100 * force off the corner keeps the fist's middle on the struck point at any
        // size. At a force of .44 the corner lies at 276, 246.
        figure.stamp(placed([&](cairo_t* c) {
            Figure fist(c, Size{200, 200});
            fistAhead(fist);
            fist.canvas.put(c);
        }, struck - Point{100, 100} * force, force));
        // Fades the wall out towards the picture's edges, as if lamplight fell on its middle.
        fade(figure.canvas, filled(along({0, 0}, {640, 0}, {{0, {0, 0}}, {.16, black}, {.84, black}, {1, {0, 0}}})));
        // Works on what the fade from side to side has left, so the corners are dimmed by both.
        fade(figure.canvas, filled(down(0, 560, {{0, {0, 0}}, {.1, black}, {.9, black}, {1, {0, 0}}})));
    });
    addShow(gallery, record::wallBreaks, 20, [](Figure& figure, double passed, std::string_view) {
        // The time runs 1.8 times as fast and stops at 1.05, which the twelfth of the 20 pictures
        // reaches. From there on the flash and the planks have faded fully, and the clip stays
        // empty until its end.
        const double t = std::min(1.05, passed * 1.8);
        // The flash is drawn before the planks, so that it shines through between them as they
        // part.
        figure.mark(disc({320, 290}, 280), fading({320, 290}, 280, {0xfff4d0, 1 - smooth(.2, .9, t)}));
        boards(figure, t);
        // The planks that fly off fade out before the picture's edge would cut them.
        const double remaining = 1 - smooth(.7, 1.05, t), far = lerp(345, 310, smooth(0, .5, t));
        // Everything within .78 of `far` keeps the same strength, and the rest fades out towards
        // `far`, which shrinks from 345 to 310 as the planks spread.
        fade(figure.canvas, filled(around({320, 280}, far, {{0, {0, remaining}}, {.78, {0, remaining}}, {1, {0, 0}}})));
    });
    addShow(gallery, record::dustSettles, 5, [](Figure& figure, double t, std::string_view) {
        // The same seed in each picture keeps every cloud in its place, from where it rises by 60,
        // grows and fades with t. In the last picture the strength is 0.
        SeededRandom random(9);
        for (int i = 0; i < 16; i++) {
            // The braces fix the order of the two draws, x before y. As arguments of a function
            // call they could come in either order, and the picture would depend on the compiler.
            const Point at{random.between(50, 350), random.between(150, 250) - 60 * t};
            const double size = random.between(24, 52) * (.6 + .6 * t);
            figure.smudge(disc(at, size), alpha(mix(0xe8dcc8, 0x9cb0b0, i % 3 / 2.), .5 * (1 - t)), 8);
        }
    });
}

// The clips of this game's symbols have fewer pictures than usual, because its pack holds so much else.
void addSymbolClips(Gallery& gallery, const SlotGame& game) {
    constexpr int frames = 7;
    for (const slots::Symbol& symbol : game.spec.symbols) addCellClip(gallery, {symbol.clip, symbol.rate, {}}, game.artOf(symbol), frames);
}

SlotFeatures describe() {
    std::vector<SlotRule> rules{{slots::scatter, ruleKeys, record::heroGames}, {slots::scatter, ruleAgain},
                                {slots::scatter, words::ruleFreeAgain, record::moreGames},
                                {"E", ruleAssembly, record::assembledPays}};
    // Each hero gets two entries under his symbol's code, the common opening line and then his own
    // rule. They must stay next to each other, because the first ends in a colon.
    for (const CastMember& each : cast) rules.insert(rules.end(), {{each.code, ruleOwnGames}, {each.code, each.games}});
    return {.rules = rules, .pictures = [](Gallery& gallery, const SlotGame& game) {
                addSymbolClips(gallery, game);
                addSigns(gallery, game);
                addTiles(gallery, game);
                addShields(gallery);
                addWilds(gallery);
                addBreakIn(gallery);
                // This closure copies the whole game, as freeBar needs the spec for the places of
                // the numbers and not just the look.
                gallery.add(game.spec.free.bar.picture.key, [game](cairo_t* c, const Wanted& wanted) { freeBar(c, game, wanted); });
            }};
}

}  // namespace art::features::slot_galdrift
