// Draws the bonus in which the player picks a ball and shoots a penalty: titles, targets, plates with numbers, and the
// result.
#include "records/slots/games/slot_ulvarine.h"

#include "media/slots/RevealStage.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"
#include "media/slots/words.h"

namespace art::features::slot_ulvarine {

namespace record = slots::ulvarine;
namespace drawing = art::slot_ulvarine;

// The strings stand in a fixed order, English, Chinese, Vietnamese, Indonesian, Thai, and in()
// picks one by the wanted language, so a new text has to keep that order.
constexpr Texts pickBall{"PICK A BALL FOR FREE GAMES", "选一个球，赢免费游戏", "CHỌN BÓNG NHẬN LƯỢT MIỄN PHÍ", "PILIH BOLA UNTUK GAME GRATIS", "เลือกลูกบอลรับเกมฟรี"};
constexpr Texts shoot{"SHOOT FOR THE MULTIPLIER", "射门赢取倍数", "SÚT ĐỂ NHẬN HỆ SỐ NHÂN", "TENDANG UNTUK PENGALI", "ยิงประตูรับตัวคูณ"};
constexpr Texts goal{"GOAL!", "进球！", "VÀO!", "GOL!", "ประตู!"};
// The ranges 5 to 15 and 2 to 5 are written out in the words, so they have to be edited in five
// languages whenever the prize values in the record change.
constexpr Texts rulePenalty{
    "Three scatters award a penalty: the ball gives 5 to 15 free games, and the shot multiplies their wins by 2 to 5.",
    "三个分散图案获得点球：选球赢得5至15次免费游戏，射门使其奖金乘以2至5倍。",
    "Ba Scatter cho một quả phạt đền: quả bóng thưởng 5 đến 15 lượt miễn phí, cú sút nhân tiền thắng từ 2 đến 5.",
    "Tiga Scatter memberi penalti: bola memberi 5 sampai 15 game gratis, tendangan mengalikan kemenangannya 2 sampai 5 kali.",
    "สแคตเตอร์สามตัวได้ยิงจุดโทษ ลูกบอลให้เกมฟรี 5 ถึง 15 ครั้ง และการยิงให้ตัวคูณ 2 ถึง 5"};

// The target that hangs in the goal's net.
static void targetRings(cairo_t* c, Size size) {
    const Point middle{size.w / 2, size.h / 2};
    // The sizes below are shares of the height. At a height of 100 the white disc has a radius of
    // 44, and the red, white and red discs on it have 34, 23 and 12. They are listed from large to
    // small because a later one covers an earlier one.
    const double radius = size.h * .44;
    Figure figure(c, size);
    figure.add(matter::lacquer(3), disc(middle, radius), 0xffffff,
               all({painted(disc(middle, radius * .78), 0xe82030), painted(disc(middle, radius * .52), 0xffffff),
                    painted(disc(middle, radius * .27), 0xe82030)}));
    figure.add(matter::cast(metal::gold), ring(middle, radius, radius * .86));
    figure.outline(0x301000, 1.4);
    figure.halo(middle, size.h * .52, {{0, {0xffe060, .9}}, {1, {0xffc020, 0}}});
    place(c, figure.canvas, 2);
}

static void numberPlate(cairo_t* c, const SlotLook& look, int number, bool won, Size size) {
    // A missed plate is inset by 12 instead of 4, and its figures shrink with it, since their size
    // is taken from the area that is left. That makes the won number stand out by size as well as
    // by its red and gold.
    const Area area = Area{0, 0, size.w, size.h}.grown(won ? -4 : -12);
    panel(c, area, area.h * .4, won ? hue::red : hue::steel, {won ? &metal::gold : look.metal, won ? 4. : 2.4});
    metalLabel(c, std::to_string(number), {typeface::figures, area.h * .8}, area.middle(),
               {.metal = won ? &metal::gold : &metal::silver, .line = 0x140818, .lineWidth = 2.6, .edge = 2.6});
}

static void resultBox(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    titledBoard(c, look, in(words::bonus, wanted.language), wanted);
    // The board above is drawn in the picture's own coordinates. From here on the origin is moved
    // so that the positions from the record, and the literal ones below, can be given in stage
    // coordinates.
    cairo_translate(c, -record::resultAt.x, -record::resultAt.y);
    // The boxes follow the number areas in the record, but the names, the × and the ball below
    // have fixed positions and must be moved by hand if those areas move.
    for (const ::Area& at : {record::wonGames.at, record::wonMultiplier.at}) valueBox(c, look, {at.x + 56, at.y + 15, 48, 40}, 0);
    valueName(c, look, in(words::freeGames, wanted.language), 26, {366, 283}, 186);
    valueName(c, look, "×", 34, {414, 330}, 40);
    valueName(c, look, in(words::multiplier, wanted.language), 26, {602, 330}, 186);
    placed([](cairo_t* c) { symbolAt(c, drawing::goldenBallAlone, 0, {84, 75}); }, {438, 186})(c);
}

static void addPenalty(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    addRevealStage(gallery, game, record::balls, {});
    for (int target = 0; target < 6; target++)
        gallery.add(record::targets.covers[std::size_t(target)].look, [](cairo_t* c, const Wanted& wanted) { targetRings(c, wanted.size); });
    // The list holds copies of the prizes that end with the loop, so the drawings capture value
    // and won themselves and not prize. Each value gets two pictures, one under the won key and
    // one under the missed key.
    for (const slots::PrizeKind& prize : {record::balls.prizes[0], record::targets.prizes[0]})
        for (const int value : prize.values)
            for (const bool won : {true, false})
                gallery.add(numbered((won ? prize.picture : prize.missed).key, value),
                            [&look, value, won](cairo_t* c, const Wanted& wanted) { numberPlate(c, look, value, won, wanted.size); });
    // The pairs also end with the loop, hence the copy of the text in the capture.
    for (const auto& [title, text] : {std::pair{record::ballTitle, pickBall}, {record::shotTitle, shoot}})
        gallery.add(title.key, [&look, text = text](cairo_t* c, const Wanted& wanted) {
            headline(c, look, in(text, wanted.language), {wanted.size.w / 2, wanted.size.h / 2}, 38, wanted.size.w - 76, wanted.language);
        });
    gallery.add(record::goalCry.key, [&look](cairo_t* c, const Wanted& wanted) {
        const std::string cry = in(goal, wanted.language);
        const auto [w, h] = wanted.size;
        const Point middle{w / 2, h / 2};
        for (int i = 0; i < 28; i++) {  // rays around the word "GOAL!"
            // The 28 steps of pi / 14 make a full circle, and i % 3 shifts the rays a little so
            // that they look uneven. Odd rays are longer and thinner, and every third one is
            // green. Ray 0 points right with its tip .4 of the width from the middle; it starts at
            // 55% of that way, .22 of the width out, which keeps the centre free for the word.
            const double angle = i * pi / 14 + .1 * (i % 3), out = (i % 2 ? .47 : .4) * w;
            const Point tip = middle + Point{std::cos(angle) * out, std::sin(angle) * h * .48};
            painted(leaf(between(middle, tip, .55), tip, i % 2 ? 5 : 9), i % 3 ? Colour(0xffffff, .9) : Colour(0x58f060, .95))(c);
        }
        cairo_translate(c, middle.x, middle.y + 15);  // the word stands below the plates on the upper targets
        // The origin already lies in the middle of the word, so the tilt of about 1.7 degrees
        // turns it on the spot. The rays were painted earlier and stay level.
        cairo_rotate(c, -.03);
        metalLabel(c, cry, fitted(cry, look.face.at(h, 2, wanted.language), Size{w * .7, h * .5}), {0, 0}, {.line = 0x084018, .lineWidth = 9, .edge = 7});
    });
    gallery.add(record::resultBox.key, [&look](cairo_t* c, const Wanted& wanted) { resultBox(c, look, wanted); });
    gallery.add(record::kickBall.key, [](cairo_t* c, const Wanted& wanted) { symbolAt(c, drawing::matchBall, 0, wanted.size); });
    gallery.addClip(record::keeper.key, drawing::diveFrames, [](cairo_t* c, const Wanted& wanted) {
        fit(c, {300, 190}, wanted.size, [&](cairo_t* c) { drawing::keeperDives(c, wanted.frame); });
    });
    gallery.addClip(record::light.key, 2, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        // The light flickers between two frames: the glow reaches 48 in the first and 48 * .4 =
        // 19.2 in the second, and the star shrinks along with it.
        const double reach = wanted.frame == 0 ? 1 : .4;
        painted(disc(middle, 48), fading(middle, 48 * reach, white))(c);
        painted(scaled(star(middle, 4, 48 * reach, 4), middle, 1.35, 1), white)(c);
    });
}

SlotFeatures describe() {
    return {.rules = {{slots::scatter, rulePenalty}, {slots::scatter, words::ruleFreeAgain, record::moreGames}}, .pictures = addPenalty};
}

}  // namespace art::features::slot_ulvarine
