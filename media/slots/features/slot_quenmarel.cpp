/*
 * Supplies the rule and the pictures of a slot in which a train unloads prizes before the free
 * games. describe() returns a callback that draws a crate for each freight in the record, then
 * adds the clips of the train and its smoke, the bar of free games and the frame for the total.
 * The usual bar must be in the gallery before the callback runs, because addFreeBar() wraps it.
 */
#include "records/slots/games/slot_quenmarel.h"

#include "media/parts/Coins.h"
#include "media/parts/Panels.h"
#include "media/slots/Celebration.h"
#include "media/slots/FreeBar.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"
#include "media/slots/words.h"

namespace art::features::slot_quenmarel {

namespace record = slots::quenmarel;

constexpr Texts trainRule{
    "First the cash train unloads up to # prizes: more games, a higher multiplier, and coins that pay so many times the bet at the end.",
    "运钞列车先卸下最多#份奖品：更多游戏、更高倍数，以及在结束时按总投注倍数派彩的金币。",
    "Trước đó, tàu chở vàng thả tới # phần thưởng: thêm lượt, tăng hệ số, và xu trả bấy nhiêu lần tiền cược khi kết thúc.",
    "Sebelumnya kereta harta menurunkan hingga # hadiah: game tambahan, pengali lebih tinggi, dan koin yang membayar sekian kali taruhan di akhir.",
    "ก่อนเริ่ม รถไฟสมบัติจะวางรางวัลสูงสุด # ชิ้น: เกมเพิ่ม ตัวคูณที่สูงขึ้น และเหรียญที่จ่ายเป็นจำนวนเท่าของเดิมพันเมื่อจบ"};

static void crate(cairo_t* c, const SlotLook& look, const record::Freight& freight, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    // A kind that is neither money nor games is treated as a multiplier: it gets the violet hue, a
    // plus sign and the multiplier's name.
    const bool money = freight.kind == slots::winsMoney, games = freight.kind == slots::winsGames;
    const Hue hue = money ? hue::amber : games ? hue::green : hue::violet;
    panel(c, {3, 3, width - 6, height - 8}, 16, {hue.light, hue.body * .8, hue.deep}, look.rim(4));
    if (money)
        for (const double side : {-1., 1.}) coin(c, {width / 2 + side * 32, 30}, 15);
    // Money is a factor of the bet and the other kinds are additions, so a value of 5 reads ×5 for
    // money and +5 otherwise.
    label(c, numbered(money ? "×#" : "+#", freight.value), {typeface::heavy, 50}, {width / 2, height * .44}, {.line = hue.deep * .4, .lineWidth = 3});
    valueName(c, look, in(money ? words::totalBet : games ? words::freeGames : words::multiplier, wanted.language), 17, {width / 2, height * .77}, width - 22);
}

// The platform's awning hangs from the bar of free games, over the lower ends of the meters. The bar has no room for
// the multiplier's name, only for its sign.
static void addFreeBar(Gallery& gallery, const SlotGame& game) {
    const slots::FreeBar& bar = game.spec.free.bar;
    // The usual drawing is captured before add() registers the new one under the same key, so the
    // bar doesn't call itself. bar is held by reference, so the spec that it belongs to must
    // outlive the gallery.
    gallery.add(bar.picture.key, [usual = gallery.find(bar.picture.key)->draw, &bar, game](cairo_t* c, const Wanted& wanted) {
        constexpr double low = 90, stripe = 40;
        Figure awning(c, wanted.size);
        // The strips begin at 60 and end 3 above the lower edge. The last one may run past the
        // right edge: a width of 100 gets strips at 0, 40 and 80.
        for (int i = 0; i * stripe < wanted.size.w; i++)
            awning.add(matter::cloth, plate(i * stripe, low - 30, stripe, wanted.size.h - low + 27, 13), i % 2 ? 0xf0e8d4 : 0x20785c);
        place(c, awning.canvas, 2);
        // The usual bar is laid out for a height of 90 and drawn after the awning, so it hides the
        // strips' tops between 60 and 90.
        usual(c, {.size = {wanted.size.w, low}, .language = wanted.language});
        // The leading :: picks the record's Area, with width and height, and not the drawing
        // code's Area, with w and h.
        const ::Area at = bar.multiplier.at;
        panel(c, {at.x - 66, 15, at.width + 77, 74}, 16, hue::violet, game.look.rim(2.4));
        valueName(c, game.look, in(words::multiplier, wanted.language), 16, {at.x + .5, 43}, at.width + 56);
        label(c, "×", {typeface::heavy, 36}, {at.x - 20, at.y + at.height / 2}, {.fill = {0xffea00, 0xffea00}});
    });
}

// The record's places for the amounts are far higher than the digits, so lower boxes are drawn here.
static void totalFrame(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    constexpr double board = 330;
    amountBoard(c, look, {wanted.size.w, board});
    headline(c, look, in(words::totalWin, wanted.language), {250, 29}, 33, 340, wanted.language);
    // The two boxes mirror each other around x = 250: 115 and 385 both lie 135 from it. The
    // headline and the total share that middle, so these places suit a picture 500 wide.
    for (const auto& [name, x] : {std::pair{words::gameWin, 115.}, {words::featureWin, 385.}}) {
        goldenField(c, look, {x - 82, 68, 164, 36});
        valueName(c, look, in(name, wanted.language), 18, {x, 127}, 170);
    }
    totalInLight(c, look, {50, 153, 400, 80});
}

SlotFeatures describe() {
    // The 15 fills the # in trainRule. It is written here and not read from the record.
    return {.rules = {{slots::scatter, trainRule, 15}}, .pictures = [](Gallery& gallery, const SlotGame& game) {
                // The lambda keeps a reference to the record's own entry, so freights must remain
                // a lasting object and not become a temporary list.
                for (const record::Freight& freight : record::freights)
                    gallery.add(freight.picture(), [game, &freight](cairo_t* c, const Wanted& wanted) { crate(c, game.look, freight, wanted); });
                gallery.addClip(record::cashTrain.prefix, 6, [](cairo_t* c, const Wanted& wanted) {
                    constexpr double zoom = .74;  // the train is small enough to leave the amount above it in sight
                    Figure figure(c, wanted.size);
                    // The view is 1 / .74 = 1.35 times as large as the picture. Half of the extra
                    // width goes to the left, which centres the train; all the extra height goes
                    // above, which keeps the train at the bottom.
                    figure.view({-wanted.size.w * (1 / zoom - 1) / 2, -wanted.size.h * (1 / zoom - 1)}, wanted.size.w / zoom);
                    art::slot_quenmarel::wholeTrain(figure, wanted.frame / 6.);
                    figure.view();
                    place(c, figure.canvas, 2);
                });
                gallery.addClip(record::trainSmoke.prefix, 5, [](cairo_t* c, const Wanted& wanted) {
                    Figure figure(c, wanted.size);
                    // Seven puffs at steps of .9 radians make 6.3, almost exactly a full turn.
                    // From frame 0 to 4 they drift from 26 to 66 outward, shrink from 32 to 12,
                    // and fade from 1 to .32.
                    for (int i = 0; i < 7; i++)
                        art::slot_quenmarel::steam(figure, polar({wanted.size.w / 2, wanted.size.h / 2}, i * .9, 26 + wanted.frame * 10),
                                                   32 - wanted.frame * 5);
                    figure.canvas.put(c, 1 - wanted.frame * .17);
                });
                // This is the step that needs an earlier picture in the gallery; the others in
                // this callback draw from scratch.
                addFreeBar(gallery, game);
                gallery.add(game.spec.total.frame.key, [game](cairo_t* c, const Wanted& wanted) { totalFrame(c, game.look, wanted); });
            }};
}

}  // namespace art::features::slot_quenmarel
