/*
 * Supplies the rules of a slot and draws its moving and still pictures: plates, flowers and frames
 * over the cells, a sign with running lamps, dancers under coloured beams, and the panels for free
 * games and the award. describe() hands over pictures(), which registers the drawings under keys
 * from the record and from the game's spec. A drawing gets the wanted size, language and frame,
 * and keeps no state between frames. Clips turn the frame number into a time t, so the number of
 * frames given at registration and the divisor in the drawing have to be changed together.
 */
#include "records/slots/games/slot_undravelplus.h"

#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/FreeBar.h"
#include "media/slots/Celebration.h"
#include "media/slots/Meters.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/words.h"

namespace art::features::slot_undravelplus {

namespace record = slots::undravelplus;
namespace stage = art::slot_undravelplus;

constexpr Texts blockRule{"At any spin golden plaques may fall over the three reels in the middle.", "任何一次旋转，金牌都可能落满中间三列。",
                          "Ở bất kỳ vòng quay nào, kim bài có thể phủ kín ba cột giữa.",
                          "Pada putaran mana pun, papan emas bisa menutupi tiga gulungan tengah.",
                          "การหมุนครั้งใดก็อาจมีป้ายทองตกลงคลุมวงล้อกลางทั้งสาม"};
// Fifteen cells and five in a row are part of the words, so the text doesn't follow a change of
// the reels by itself.
constexpr Texts awardRule{"The same symbol in all fifteen cells pays five in a row on every line.", "十五格全部相同时，每条线均按五连派彩。",
                          "Cùng một biểu tượng ở cả mười lăm ô trả giải năm liên tiếp trên mọi dòng.",
                          "Simbol sama di kelima belas sel membayar lima berturut pada semua garis.",
                          "สัญลักษณ์เดียวกันครบสิบห้าช่องจ่ายรางวัลห้าตัวเรียงทุกไลน์"};
constexpr Texts applause{"FULL HOUSE!", "满堂喝彩", "CẢ RẠP VỖ TAY!", "TEPUK TANGAN!", "ปรบมือทั้งโรง!"};

// ---------------------------------------------------------------- over the cells

static void cellPlate(cairo_t* c, Size size, const Tones& tones) {
    const Area cell = Area{0, 0, size.w, size.h}.grown(-2);
    // The coloured plate goes straight to the picture, while the gold parts are gathered in a
    // figure that is put on top at the end. The rim and the corner stars therefore cover the
    // plate's edge.
    painted(plate(cell, 5), around(cell.middle(), size.w * .74, tones))(c);
    Figure rim(c, size);
    rim.add(matter::cast(metal::gold), drawn(plate(cell.grown(-2), 4), white, 3.4));
    for (const Point corner : {Point{0, 0}, {size.w, 0}, {0, size.h}, {size.w, size.h}}) {
        // Each star sits 17% of the way from its corner to the middle, so it moves inward in
        // proportion when the cell is larger. In a cell of 200 by 100 the first one stands at 17,
        // 8.5.
        const Point inward = between(corner, cell.middle(), .17);
        rim.add(matter::cast(metal::gold), star(inward, 4, 9, 3.4));
    }
    rim.canvas.put(c);
}

// A peony opens, and its petals fly away.
static void flower(cairo_t* c, Size size, double t) {
    const Point heart{size.w / 2, size.h / 2};
    // The flower is fully open at .45 and starts to go at .5, so the two movements don't overlap.
    // With the clip's eight frames, frame 3 (t = .44) is almost open and frame 4 (t = .56) has
    // just begun to fade.
    const double grown = smooth(0, .45, t), gone = smooth(.5, 1, t);
    Figure figure(c, size);
    // The outer ring is drawn first so that the shorter petals of the inner rings lie over it.
    // Fully grown, the rings reach 54, 37 and 20.
    for (int ring = 2; ring >= 0; ring--)
        for (int i = 0; i < 8; i++) {
            // The .4 per ring staggers the petals so that they don't hide one another, and adding
            // t turns the whole flower slowly while it plays.
            const double angle = i * pi / 4 + ring * .4 + t, reach = (20 + ring * 17) * grown;
            // The petals fly by moving their roots up to 38 away from the heart while the figure
            // as a whole fades. The small additions of 2 and .5 below keep a petal from having no
            // length or width when grown is near 0.
            const Point root = polar(heart, angle, gone * 38);
            figure.add(matter::petal, leaf(root, polar(root, angle, reach + 2), (8 + ring * 3) * grown + .5),
                       along(root, polar(root, angle, reach + 2), {0xd81860, 0xff70a8, 0xffe0ec}));
        }
    figure.canvas.put(c, 1 - gone);
    glowSpot(c, heart, 60 * std::sin(pi * t), {0xffd080, .8 * std::sin(pi * t)});
}

static void columnFrame(cairo_t* c, Size size, double bright) {
    Figure figure(c, size);
    figure.add(matter::cast(metal::gold), drawn(plate(5, 5, size.w - 10, size.h - 10, 8), white, 7));
    figure.canvas.put(c);
    // The lamps keep a fixed distance of 32 from the top, whatever the height. A frame 480 high
    // gets 15 on each side, from y = 10 to y = 458. With bright going from 0 to 1 their radius
    // goes from 10 to 18 and their strength from .5 to 1.
    for (double y = 10; y < size.h; y += 32)
        for (const double x : {5., size.w - 5}) glowSpot(c, {x, y}, 10 + 8 * bright, {0xfff0a0, .5 + .5 * bright});
}

// ---------------------------------------------------------------- above the cells

constexpr int signFrames = 8;

// The board, the font and the place of the words are worked out in these three helpers because
// sign() and signLights() are separate pictures laid over each other. Both must use the same
// values, or the lamps leave the rim and the gleam misses the letters.
static Area signBoard(Size size) { return {1, 1, size.w - 2, size.h - 4}; }

static Font signFont(const SlotLook& look, Size size) { return fitted(look.title, look.face.at(36, 1), size.w - 34); }

static Point signWords(const SlotLook& look, Size size) { return centred(look.title, signFont(look, size), signBoard(size).middle()); }

static void sign(cairo_t* c, const SlotLook& look, Size size) {
    const Area board = signBoard(size);
    panel(c, board, 18, {0xf04858, 0x9c0c24, 0x4c0414}, look.rim(7));
    metalLabel(c, look.title, signFont(look, size), signWords(look, size), {.line = look.base * .1, .lineWidth = 2.2, .edge = 1.8});
}

// The lamps go round the sign, and now and then its letters gleam.
static void signLights(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    const Area board = signBoard(wanted.size), rim = board.grown(-3.5);
    const double r = 15;
    Line path;
    // Each entry is the centre of a rounded corner and the angle at which its arc starts. The
    // corners run clockwise from the top right, five points to a quarter circle, and the straight
    // sides arise where one arc's last point joins the next arc's first.
    for (const auto& [x, y, from] : {std::tuple{rim.x + rim.w - r, rim.y + r, -pi / 2}, {rim.x + rim.w - r, rim.y + rim.h - r, 0.},
                                     {rim.x + r, rim.y + rim.h - r, pi / 2}, {rim.x + r, rim.y + r, pi}})
        for (int i = 0; i <= 4; i++) path.push_back({polar({x, y}, from + i * pi / 8, r), corner});
    path.push_back(path.front());
    Line lamps = placesAlong(path, 12);
    // The path is closed, so its last place falls on its first. Without this the lamp there would
    // be painted twice and its added glow would be too bright.
    lamps.pop_back();
    for (std::size_t i = 0; i < lamps.size(); i++) {
        // Two lamps in four are lit, and the pair moves on by one lamp a frame: in frame 0 lamps 0
        // and 1 shine, in frame 1 lamps 1 and 2. The 4 keeps the unsigned difference above zero.
        // The pattern repeats after four frames, so it runs twice in the clip's eight and the loop
        // shows no jump.
        const bool lit = (i + 4 - std::size_t(wanted.frame % 4)) % 4 < 2;
        if (lit) added(painted(disc(lamps[i], 7), fading(lamps[i], 7, {0xffd060, .9})))(c);
        painted(disc(lamps[i], 2.6), lit ? Colour(0xfffbe0) : Colour(0xa85c18))(c);
    }
    // The gleam crosses the board in half of the clip: frame 0 puts it at the left edge, frame 2
    // in the middle and frame 4 at the right edge. The remaining frames are the pause before it
    // comes again.
    const double gleam = lerp(board.x, board.x + board.w, wanted.frame / 4.);
    added(painted(lettering(look.title, signFont(look, wanted.size), signWords(look, wanted.size)),
                  along({gleam - 46, 0}, {gleam + 46, 20}, {{0, {0xffffff, 0}}, {.5, {0xffffff, .75}}, {1, {0xffffff, 0}}})))(c);
}

static void beams(cairo_t* c, Size size, const std::vector<Colour>& colours, double t) {
    for (std::size_t i = 0; i < colours.size(); i++) {
        // The beams land 46 apart around the middle and swing by 14, each with its own shift in
        // time. The lamps themselves are spread wider, from 8% to 92% of the width, so the beams
        // lean inward. Dividing by the number of colours less one means that there must be at
        // least two.
        const double aim = size.w / 2 + (double(i) - double(colours.size() - 1) / 2) * 46 + 14 * swing(t + double(i) / 3);
        // The lamp hangs 30 above the picture, so its beam already has some breadth where it
        // enters at the top.
        const Point lamp{size.w * (.08 + .84 * double(i) / double(colours.size() - 1)), -30};
        added(painted(facet({lamp, {aim - 44, size.h}, {aim + 44, size.h}}), down(-30, size.h,
                {{0, alpha(colours[i], .6)}, {1, alpha(colours[i], .12)}})))(c);
    }
}

static void addDances(Gallery& gallery) {
    constexpr int idle = 8, feature = 9;
    const stage::Costume* costumes[] = {&stage::silkRose, &stage::silkJade};
    const std::vector<Colour> lamps[] = {{0xfff0c0, 0xffe090, 0xfff0c0}, {0xff70b0, 0x80ffb0, 0x70c0ff, 0xffe070}};
    // The costumes and the lamp colours are looked up with the index of the dance, so both arrays
    // need an entry for each dance in the record, in the same order.
    for (std::size_t look = 0; look < std::size(record::dances); look++) {
        const record::Dance& dance = record::dances[look];
        const auto draw = [costume = costumes[look]](int frames, double wild) {
            // The returned drawing holds its own copies of the costume's pointer, the frame count
            // and the wildness, so it doesn't depend on draw, which ends with this pass of the
            // loop.
            return [=](cairo_t* c, const Wanted& wanted) {
                Figure figure(c, wanted.size);
                stage::dancer(figure, *costume, double(wanted.frame) / frames, wild);
                place(c, figure.canvas, 2);
            };
        };
        gallery.addClip(dance.idle, idle, draw(idle, .2));
        gallery.addClip(dance.feature, feature, draw(feature, 1));
        gallery.addClip(dance.light.prefix, 4,
                        [colours = lamps[look]](cairo_t* c, const Wanted& wanted) { beams(c, wanted.size, colours, wanted.frame / 4.); });
    }
}

// ---------------------------------------------------------------- free games and the award

// The panel's two rows are so close that their windows almost fill it from top to foot.
static void freePanel(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const slots::FreeBar& bar = game.spec.free.bar;
    const SlotLook& look = game.look;
    // The line between the rows lies 1 below the middle of the gap between the two number areas.
    // If the games end at 34 and the win starts at 38, it is 37, and the windows run from 3 to
    // 35.5 and from 38.5 to 4 above the foot.
    const double rim = 2.6, left = bar.win.at.x + 9, foot = wanted.size.h - rim, between = (bar.games.at.y + bar.games.at.height + bar.win.at.y) / 2 + 1;
    const Hue glass = counterHue(look, hue::violet);
    // The panel fills the stage's corner.
    panel(c, {-20, -20, wanted.size.w + 17, foot + 20 + rim / 2}, 16, {glass.light, glass.body, glass.body * .7}, look.rim(rim));
    for (const auto& [at, name, top, end] : {std::tuple{bar.games.at, &words::freeGames, 3., between - 1.5}, {bar.win.at, &words::totalWin, between + 1.5, foot - 4}}) {
        // Both windows take their left edge and width from the win's area, so they line up even if
        // the area for the games is narrower. The names are fitted into the strip to the left of
        // them.
        litWindow(c, {left, top, bar.win.at.width - 12, end - top}, 10, look);
        goldenName(c, look, in(*name, wanted.language), 23, {left / 2 + 1, at.y + at.height / 2}, left - 26, wanted.language);
    }
}

static void titleBoard(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    // The room for the words before the number.
    const double room = record::titleNumber.at.x - (record::titleAt.x - wanted.size.w / 2);
    panel(c, {6, 10, wanted.size.w - 12, wanted.size.h - 22}, 40, game.look.panelHue(), game.look.rim(7));
    const std::string words = in(words::freeGames, wanted.language);
    // With a room of 350 the words are centred at 185 and may be 288 wide, so they stay between 41
    // and 329 and never touch the number's box, which starts at 350.
    metalLabel(c, words, fitted(words, game.look.face.at(76, 2, wanted.language), room - 62), {room / 2 + 10, wanted.size.h / 2 - 2},
               {.line = game.look.base * .1, .lineWidth = 5, .edge = 4});
    valueBox(c, game.look, {room, 42, record::titleNumber.at.width, record::titleNumber.at.height}, 0);
}

static void awardPanel(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    // The record gives the amount's place on the stage, and here it is turned into a place on this
    // picture. The scene, the gold ledge, the word and the box are laid out from it.
    const ::Area at = onPicture(record::award.amount.at, record::award.middle, wanted.size);
    // The phoenix of the backdrop spreads its wings behind the symbol, and roses fly.
    const double foot = at.y - 41, middle = wanted.size.w / 2;
    // The clip ends at foot, so the glow and the wings stop at the gold ledge that is drawn there
    // afterwards.
    awardBoard(c, game.look, in(applause, wanted.language), wanted, clipped(plate(30, 40, wanted.size.w - 60, foot - 40, 8), [&](cairo_t* c) {
        glowSpot(c, {middle, foot - 70}, 340, {0xff8838, .6});
        Figure wings(c, wanted.size);
        for (const double side : {-1., 1.}) stage::phoenixWing(wings, {middle + side * 40, foot - 14}, side, 212, 1.5);
        wings.outline({0x400810, .8}, 1.2);
        place(c, wings.canvas, 4);
    }));
    Figure boards(c, wanted.size);
    boards.add(matter::cast(metal::gold), wire({{34, foot}, {wanted.size.w - 34, foot}}, 7));
    // The roses' places are given for a board 690 wide. Only x is scaled: on a board 1035 wide,
    // 236 becomes 354, while y stays as it is.
    for (const Point rose : Line("236,120 262,190 428,104 452,176 214,232 470,236")) art::rose(boards, {rose.x / 690 * wanted.size.w, rose.y}, 12,
            int(rose.x) % 3 ? 0xf02848 : 0xff88a8, rose.y);
    place(c, boards.canvas, 3);
    coinHeaps(c, {40, 0, wanted.size.w - 80, wanted.size.h - 34});
    // The box comes after the coin heaps so that no coin covers the amount.
    valueBox(c, game.look, {at.x + 6, at.y, at.width - 12, at.height}, 0);
    const std::string win = in(words::win, wanted.language);
    metalLabel(c, win, fitted(win, game.look.face.at(62, 2, wanted.language), at.x - 66), {at.x / 2 + 14, at.y + at.height / 2},
               {.line = game.look.base * .1, .lineWidth = 4, .edge = 3.4});
}

static void firework(cairo_t* c, Size size, Colour colour, double t) {
    const Point heart{size.w / 2, size.h / 2};
    // The burst has its full reach at t = .8. The brightness runs the other way, full until .55
    // and gone only at 1.05, so the clip's last frame, t = .875, still shows a faint trace.
    const double reach = size.w * .46 * smooth(0, .8, t), bright = smooth(1.05, .55, t);
    glowSpot(c, heart, size.w * .45 * (1 - t), alpha(colour, .8));
    for (int i = 0; i < 30; i++) {
        // The 30 rays are 12 degrees apart, and odd ones reach only 70% as far, which gives two
        // rings of sparks.
        const double angle = i * pi / 15, far = reach * (i % 2 ? .7 : 1);
        // The sparks sink as time passes: one that has flown 100 hangs 8 lower at t = .5.
        const Point tip = polar(heart, angle, far) + Point{0, far * .16 * t};
        added(painted(strand({polar(heart, angle, far * .45), tip}, .3, 3.6), alpha(colour, bright)))(c);
        painted(disc(tip, 2.4), alpha(mix(colour, white, .7), bright))(c);
    }
}

static void pictures(Gallery& gallery, const SlotGame& game) {
    // These digits aren't enlarged, since two lines of them stand close together in the bar.
    addGoldenDigits(gallery, game.look, game.spec.total.total.font, 100);
    gallery.add(game.spec.winFrame.plate.key, [](cairo_t* c, const Wanted& wanted) { cellPlate(c, wanted.size, {0xfff8e0, 0xf8d890, 0xc07828}); });
    gallery.add(game.spec.winFrame.freePlate.key, [](cairo_t* c, const Wanted& wanted) { cellPlate(c, wanted.size, {0x60f0d0, 0x109890, 0x083c58}); });
    // Eight frames divided by nine give t from 1/9 to 8/9. This skips both ends, where the flower
    // would be closed or fully faded and a frame would be wasted.
    gallery.addClip(record::flower.prefix, 8, [](cairo_t* c, const Wanted& wanted) { flower(c, wanted.size, (wanted.frame + 1) / 9.); });
    gallery.addClip(record::columnFrame.prefix, 3, [](cairo_t* c, const Wanted& wanted) { columnFrame(c, wanted.size, pulse(wanted.frame / 3.)); });
    // This drawing refers to the caller's look, which therefore has to live as long as the gallery
    // may draw. The ones that capture game hold a copy instead.
    gallery.add(record::sign.key, [&look = game.look](cairo_t* c, const Wanted& wanted) { sign(c, look, wanted.size); });
    gallery.addClip(record::signLights.prefix, signFrames, [&look = game.look](cairo_t* c, const Wanted& wanted) { signLights(c, look, wanted); });
    addDances(gallery);
    for (const bool right : {false, true})
        gallery.add(record::curtains[right].key, [right](cairo_t* c, const Wanted& wanted) { stage::curtainHalf(c, wanted.size, right); });
    gallery.add(record::title.key, [game](cairo_t* c, const Wanted& wanted) { titleBoard(c, game, wanted); });
    // These digits aren't enlarged, since the panel's boxes are low.
    addGoldenDigits(gallery, game.look, game.spec.free.bar.games.font, 100);
    gallery.add(game.spec.free.bar.picture.key, [game](cairo_t* c, const Wanted& wanted) { freePanel(c, game, wanted); });
    gallery.add(record::award.pictures.front().second, [game](cairo_t* c, const Wanted& wanted) { awardPanel(c, game, wanted); });
    const Colour colours[] = {0xfff0b0, 0x70ff80, 0xff5060, 0x60a8ff, 0xffc030};
    // The record needs a light for each of these colours. As with the flower, the frames run from
    // 1/8 to 7/8 and leave out the empty end.
    for (std::size_t i = 0; i < std::size(colours); i++)
        gallery.addClip(record::award.lights[i].clip.prefix, 7,
                        [colour = colours[i]](cairo_t* c, const Wanted& wanted) { firework(c, wanted.size, colour, (wanted.frame + 1) / 8.); });
}

SlotFeatures describe() {
    return {.rules = {{slots::wild, words::ruleWildReel}, {slots::wild, blockRule}, {"A", awardRule}}, .pictures = pictures};
}

}  // namespace art::features::slot_undravelplus
