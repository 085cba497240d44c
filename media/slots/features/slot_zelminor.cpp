/*
 * Paints the special pictures of one slot game and lists its rules. describe() hands out
 * pictures(), which enters a painter in the gallery under each key or clip prefix that the game's
 * record names. A clip's painter turns its frame number into a time t from 0 to 1, and the drawing
 * depends on t alone, so frames can be painted in any order. The painters take copies of what they
 * need from the game, because they are called after pictures() has returned.
 */
#include "records/slots/games/slot_zelminor.h"

#include "media/parts/Coins.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/Celebration.h"
#include "media/slots/games/slot_zelminor/Symbols.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/words.h"

#include <map>

namespace art::features::slot_zelminor {

namespace zelminor = slots::zelminor;

// Each Texts lists English, Chinese, Vietnamese, Indonesian and Thai in this order, and a new text
// must keep it.
constexpr Texts burstRule{
    "Two golden signs in the top row burst: every one on the reels then turns the two lower cells of its reel wild.",
    "最上行出现两个金色發字时会爆开：转轴上每个金發都会把该列下方两格变为百搭。",
    "Hai chữ vàng ở hàng trên cùng sẽ nổ: mỗi chữ vàng biến hai ô dưới của cột đó thành Wild.",
    "Dua huruf emas di baris atas meledak: tiap huruf emas mengubah dua sel bawah gulungannya menjadi Wild.",
    "อักษรทองสองตัวในแถวบนจะระเบิด อักษรทองทุกตัวทำให้สองช่องล่างของวงล้อนั้นเป็นไวลด์"};
constexpr Texts freeRule{
    "In free games one is enough, and whole reels turn wild.", "免费游戏中只需一个，并且会有整列变为百搭。",
    "Trong lượt miễn phí chỉ cần một chữ, và cả cột có thể trở thành Wild.", "Dalam game gratis satu saja cukup, dan seluruh gulungan bisa menjadi Wild.",
    "ในเกมฟรีเพียงตัวเดียวก็พอ และวงล้อทั้งแถวอาจเป็นไวลด์"};
constexpr Texts silverRule{"It is as wild as the gold one, but never bursts.", "与金發同为百搭，但不会爆开。", "Cũng là Wild như chữ vàng nhưng không bao giờ nổ.",
                           "Sama-sama Wild seperti yang emas, tetapi tak pernah meledak.", "เป็นไวลด์เช่นเดียวกับตัวทอง แต่ไม่ระเบิด"};
constexpr Texts awardRule{
    "The same symbol in all fifteen cells pays five in a row on every line.", "十五格全部相同时，每条线均按五连派彩。",
    "Cùng một biểu tượng ở cả mười lăm ô trả giải năm liên tiếp trên mọi dòng.", "Simbol sama di kelima belas sel membayar lima berturut pada semua garis.",
    "สัญลักษณ์เดียวกันครบสิบห้าช่องจ่ายรางวัลห้าตัวเรียงทุกไลน์"};

constexpr Texts allAlike{"ALL ALIKE!", "满堂同彩", "ĐỒNG NHẤT!", "SERBA SAMA!", "เหมือนกันหมด!"};

// ---------------------------------------------------------------- over the cells

static void plateOf(cairo_t* c, Size size, const Tones& tones) {
    // The plate leaves 2 free at the picture's edge. The rim's path lies 1 further in, at 3, and
    // its stroke of 4 reaches 2 outwards, so 1 stays free and the gold isn't cut off.
    const Area cell = Area{0, 0, size.w, size.h}.grown(-2);
    painted(plate(cell, 9), around(cell.middle(), size.w * .72, tones), painted(star(cell.middle(), 14, size.w, 16), {0xffffff, .14}))(c);
    Figure rim(c, size);
    rim.add(matter::cast(metal::gold), drawn(plate(cell.grown(-1), 9), white, 4));
    rim.canvas.put(c);
}

// The sign swells and flies to pieces.
static void explosion(cairo_t* c, const Wanted& wanted, double t) {
    const auto [w, h] = wanted.size;
    const Point middle{w / 2, h / 2};
    // Stays 1 until t = .45 and then falls to 0 at t = 1. The glow, the shards' size and their
    // opacity all follow it, so they vanish together.
    const double fading = 1 - smooth(.45, 1, t);
    glowSpot(c, middle, w * (.3 + .4 * t), {0xffc040, fading});
    // The point 75, 62 of the symbol stays on the middle while the scale grows, because the offset
    // is multiplied by the same .8 + .5 * t. With eight pictures at t = .0625, .1875 and so on,
    // the sign is in the first four; the fifth, at .5625, has only its pieces.
    if (t < .55) placed([](cairo_t* c) { drawnSymbol(c, art::slot_zelminor::goldFa, 0).put(c); }, middle - Point{75, 62} * (.8 + .5 * t), .8 + .5 * t)(c);
    Figure shards(c, wanted.size);
    for (int i = 0; i < 16; i++) {
        // Steps of 2.4 radians, close to the golden angle, spread the shards all round without
        // visible spokes. The sine gives each its own reach, between .1 and 1 of the full
        // distance, so they don't form a ring. Until t = .2 they are all still in the middle.
        const double angle = i * 2.4, far = w * .5 * smooth(.2, 1, t) * (.55 + .45 * std::sin(i * 1.7));
        shards.add(matter::forged(metal::gold, 1.4), star(polar(middle, angle, far), 4, 8 * fading + 1, 3, angle + t * 5));
    }
    shards.canvas.put(c, t > .15 ? fading : 0);
    // The flash comes last and so lies over sign and shards. It is strongest at t = .5, just as
    // the sign disappears.
    glowSpot(c, middle, w * .5 * std::sin(pi * t), {0xffffe0, .9 * std::sin(pi * t)});
}

// The symbol slams down on its cell, and sparks fly from under it.
static void landing(cairo_t* c, const SymbolArt& symbol, Size cell, const Wanted& wanted, double t) {
    const auto [w, h] = wanted.size;
    // Three movements follow each other: the symbol comes down from 1.42 times its size until t =
    // .3, is squashed a little on impact, and the sparks start at .28, just before it has landed.
    const double high = .42 * (1 - smooth(0, .3, t)), squashed = moment(t, .4, .3), flown = smooth(.28, 1, t);
    // The picture is larger than the cell, which lies in its middle. The foot is 8 above the
    // cell's lower edge and is the point that zooming and squashing leave in place. When squashed
    // the symbol grows wider by .1 and lower by .14.
    const Point middle{w / 2, h / 2}, foot{w / 2, (h + cell.h) / 2 - 8}, zoom{1 + high + .1 * squashed, 1 + high - .14 * squashed};
    // The glow and the sparks are painted before the symbol, so they seem to come from under it.
    // Both have faded out at flown = 1, which leaves the last picture with the resting symbol
    // alone.
    if (flown > 0) {
        glowSpot(c, middle, w * .5, {0xffc040, 1 - flown});
        Figure sparks(c, wanted.size);
        for (int i = 0; i < 18; i++) {
            // The sparks start near the cell's edge, at .44 of its width, since nearer ones would
            // be hidden by the symbol. The root makes them fast at first and slow at the end.
            const double angle = i * fullTurn / 18 + .3 * std::sin(i * 2.3), far = cell.w * .44 + w * .13 * std::sqrt(flown) * (1 + .2 * std::sin(i * 1.7));
            sparks.add(matter::forged(metal::gold, 1.4), star(polar(middle, angle, far), 4, 11 * (1 - flown) + 1, 3, angle));
        }
        sparks.canvas.put(c, smooth(1, .6, flown));
    }
    const Point corner{middle.x - cell.w / 2, middle.y - cell.h / 2};
    Layer sheet(c);
    // Scales about the foot instead of the corner. In a cell 120 high the foot is 112 below the
    // top; at zoom 1.42 the top moves to 159 above the foot, while the foot stays where it is. At
    // zoom 1 the result is the plain corner.
    placed([&](cairo_t* c) { symbolAt(c, symbol, flown, cell); }, foot - Point{(foot.x - corner.x) * zoom.x, (foot.y - corner.y) * zoom.y},
           zoom.x, zoom.y)(sheet);
    // The fade begins at -.1, before the clip, so the symbol is already faintly visible in the
    // first picture at t = 0.
    sheet.put(c, smooth(-.1, .2, t));
}

// Coins spring up and fall, each once in a round of the clip.
static void goldRain(cairo_t* c, const SlotLook& look, const Wanted& wanted, double t) {
    const auto [w, h] = wanted.size;
    constexpr int pieces = 24;
    for (int i = 0; i < pieces; i++) {
        // The pieces are spread evenly over the round, and fmod starts each again when its age
        // reaches 1. Piece 18 at t = .5 has 1.25 and so an age of .25. As t = 1 gives the same
        // ages as t = 0, the clip repeats without a jump.
        const double age = std::fmod(t + i / double(pieces), 1), aside = std::sin(i * 2.6);
        // A throw in the shape of a parabola: from .55 of the height up to about .21 at age .4,
        // then down to .95 at age 1. All start in the middle and spread sideways.
        const Point at{w / 2 + aside * w * .44 * std::sqrt(age), h * (.55 - 1.7 * age + 2.1 * age * age)};
        // Pieces grow at the start and shrink at the end, to hide the leap from the bottom back to
        // the middle. A glow shrinks to nothing, a coin to size 5.
        const double seen = smooth(0, .12, age) * smooth(1, .8, age);
        // Every third piece is a glow, so there are 16 coins and 8 lights.
        if (i % 3) starCoin(c, at, 5 + 9 * seen, {age * 7 + i, aside, age * 4});
        else glowSpot(c, at, 26 * seen, alpha(mix(look.accent, white, .4), .9));
    }
}

static void columnLight(cairo_t* c, const Wanted& wanted, double t) {
    const auto [w, h] = wanted.size;
    const Shape edge = plate(8, 6, w - 16, h - 12, 12);
    const Drawing light = all({painted(edge, {0xffd860, .28}), drawn(edge, {0xffe890, 1}, 6), drawn(edge, white, 2)});
    // The clip opens from the top downwards and is fully open at t = .8. Only the clip changes, so
    // the frame of light keeps its shape while it is uncovered.
    clipped(plate(0, 0, w, h * smooth(-.1, .8, t)), light)(c);
    Figure bat(c, wanted.size);
    art::slot_zelminor::goldenBat(bat, {w / 2, h * (.1 + .8 * t)}, 48, swing(t, 3));
    // The bat flies ahead down the column and fades out between t = .8 and 1. The clip's last
    // picture, at t = 1, is therefore the lit column alone.
    bat.canvas.put(c, smooth(1, .8, t));
}

// ---------------------------------------------------------------- the award

static void awardStage(cairo_t* c, const SlotGame& game, const Wanted& wanted, const std::vector<Name>& symbols) {
    const double middle = wanted.size.w / 2;
    // Golden fireworks in the background.
    awardBoard(c, game.look, in(allAlike, wanted.language), wanted, clipped(plate(30, 40, wanted.size.w - 60, 250, 6), [&](cairo_t* c) {
        Layer sky(c);
        glowSpot(sky, {middle, 176}, 300, {0xff6838, .6});
        art::slot_zelminor::goldenCrown(sky, {middle, 176}, 330, 84, {{0, {0xffffe0, .9}}, {.4, 0xffd860}, {.8, 0xffb030}, {1, 0xffe080}});
        sky.put(c);
    }));
    // The middle symbol is the largest.
    const auto put = [&](Name symbol, double x, double zoom, double foot = 284) {
        const Size size{symbolWidth * zoom, symbolHeight * zoom};
        placed([&](cairo_t* c) { symbolAt(c, game.artOf({symbol, {}}), 0, size); }, {middle + x - size.w / 2, foot - size.h})(c);
    };
    // With two symbols the left one is the first and the right one the second; with one, front and
    // back are the same and it appears three times. The sides come before the middle, which may
    // then overlap them.
    for (const double side : {-1., 1.}) put(side < 0 ? symbols.front() : symbols.back(), side * 206, 1.2);
    put(symbols.front(), 0, 1.6);
    // In the gold below the stage stand the musician and the dancer or, when these two are on the stage, the gods.
    const bool couple = symbols.front() != "C";
    clipped(plate(30, 288, wanted.size.w - 60, 142, 3), [&](cairo_t* c) {
        glowSpot(c, {middle, 400}, 380, {0xff8030, .6});
        put(couple ? "C" : "A", -283, .68, 404);
        put(couple ? "D" : "B", 283, .68, 404);
        // The fixed seed keeps the heap the same each time the picture is painted.
        SeededRandom random(4);
        // The far row, at 406, comes first and the near one, at 428, last, so nearer coins cover
        // those behind. They also cover the feet of the two figures, which were painted before
        // them at 404.
        for (int row = 2; row >= 0; row--)
            for (double x = 26; x < wanted.size.w - 16; x += 18)
                starCoin(c, {x + random.between(-5, 5), 428 - row * 11 + random.between(-3, 3)}, 12,
                         {random.between(.2, 1.1), pi / 2 + random.between(-.5, .5), random.between(0, 3)});
    })(c);
    // Painted last, since it covers the seam where the stage, down to 290, and the gold, from 288,
    // overlap.
    Figure ledge(c, wanted.size);
    ledge.add(matter::cast(metal::gold), wire({{30, 288}, {wanted.size.w - 30, 288}}, 8));
    place(c, ledge.canvas, 3);
}

// The award's stage. It is small enough to hide neither the lines' numbers nor the bar.
static void awardPanel(cairo_t* c, const SlotGame& game, const Wanted& wanted, const std::vector<Name>& symbols) {
    constexpr double zoom = .9;
    // The reels around the stage lie in the dark.
    const auto [x, y, w, h] = game.reels();
    // The leading colons pick the global Area, with width and height, and not the one of this
    // namespace, with w and h. onPicture() turns the game's coordinates into those of a picture
    // centred on award.middle.
    const ::Area reels = onPicture({x, y, w, h}, zelminor::award.middle, wanted.size);
    painted(plate(reels.x, reels.y, reels.width, reels.height, 8), {0x1c040c, .94})(c);
    // Shrinks the stage about the middle: .05 of the width and of the height is left free on each
    // side.
    placed([&](cairo_t* c) { awardStage(c, game, wanted, symbols); }, Point{wanted.size.w, wanted.size.h} * ((1 - zoom) / 2), zoom)(c);
    // Stands outside the zoom, because its place comes from the game's record and must not shrink
    // with the stage.
    valueBox(c, game.look, onPicture(zelminor::award.amount.at, zelminor::award.middle, wanted.size), 0);
}

static void addAward(Gallery& gallery, const SlotGame& game) {
    // Turns the record's list round, from symbol to picture into picture to symbols, so that each
    // picture is added once and shows all its symbols. W2 is passed over: it neither adds a
    // picture nor appears in one.
    std::map<Name, std::vector<Name>> shown;  // two symbols may share a picture
    for (const auto& [symbol, picture] : zelminor::award.pictures)
        if (symbol != "W2") shown[picture].push_back(symbol);
    for (const auto& [picture, symbols] : shown)
        gallery.add(picture, [game, symbols](cairo_t* c, const Wanted& wanted) { awardPanel(c, game, wanted, symbols); });
    constexpr int frames = 6, rays = 20;
    gallery.addClip(zelminor::award.lights.front().clip.prefix, frames, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        // One round turns the star by a single ray, 360 / 20 = 18 degrees, in six steps of 3. A
        // star turned by one ray looks the same, so the clip runs on without a jump. Other values
        // of frames and rays keep this true.
        const double turn = wanted.frame * 2 * pi / rays / frames;
        // The smaller star turns the other way, and the rays cross.
        for (const double size : {1., .8})
            painted(star(middle, rays, wanted.size.h * .5 * size, wanted.size.h * .3, size < 1 ? -turn : turn),
                    around(middle, wanted.size.h * .5, {{.4, {0xfff0a0, .9}}, {1, {0xff9020, 0}}}))(c);
    });
}

// ---------------------------------------------------------------- the gate

static void addGate(Gallery& gallery) {
    for (const bool right : {false, true})
        gallery.add((right ? zelminor::doorRight : zelminor::doorLeft).key, [right](cairo_t* c, const Wanted& wanted) {
            const auto [w, h] = wanted.size;
            Figure figure(c, wanted.size);
            art::slot_zelminor::door(figure, {{0, 0}, {w, 0}, {w, h}, {0, h}}, 7, 0xc81434);
            // The edge at which the two leaves meet: the right edge of the left leaf, the left
            // edge of the right one. Discs and sign are centred on it, so each leaf shows one half
            // and the closed gate shows them whole. Both leaves must use the same measures.
            const Point seam{right ? 0 : w, h / 2};
            figure.add(matter::forged(metal::gold, 6), disc(seam, 124));
            figure.add(matter::enamel, disc(seam, 110), around(seam, 130, {0xf03848, 0x9c0820}), drawn(disc(seam, 98), 0xffc848, 3));
            art::slot_zelminor::luckSign(figure, seam - Point{0, 8}, 176, metal::gold, 0x6c0410);
            const Point knocker{right ? 196. : w - 196, h / 2 + 6};  // a lion holds the knocker's ring
            art::slot_zelminor::doorLion(figure, knocker - Point{0, 20}, 92);
            figure.canvas.put(c);
            // Golden light breaks through the gap, onto the edges of both leaves.
            const double in = right ? 1 : -1;
            added(filled(along({seam.x, 0}, {seam.x + in * 170, 0}, {{0, {0xffb040, .75}}, {.2, {0xff8020, .3}}, {1, {0xff6010, 0}}})))(c);
            painted(plate(right ? 0 : w - 3, 0, 3, h), {0x200408, .8})(c);
        });
    gallery.addClip(zelminor::bat.prefix, 6, [](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        const bool rests = wanted.frame == 5;  // the last picture is a small ornament on the bar's rim
        // The first five pictures are the flight. Their phase is divided by 5 and not by 6, so the
        // resting bat doesn't count as a step of the wing beat.
        art::slot_zelminor::goldenBat(figure, {wanted.size.w / 2, wanted.size.h * (rests ? .62 : .55)}, wanted.size.w * (rests ? .15 : .36),
                swing(wanted.frame / 5., 2));
        figure.outline({0x381004, .9});
        figure.canvas.put(c);
    });
    gallery.addClip(zelminor::star.prefix, 5, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        // The five pictures take t from 1/6 to 5/6, which leaves out the ends, where the star
        // would have no size. Its brightness runs .5, .87, 1, .87, .5.
        const double t = (wanted.frame + 1) / 6., bright = std::sin(pi * t);
        glowSpot(c, middle, wanted.size.w * .5 * bright, {0xffc040, .9 * bright});
        painted(star(middle, 8, wanted.size.w * .48 * bright, 9 * bright, t), {0xfffff0, .95})(c);
    });
}

// The god of the gate looks over the board, a bat of luck on each side.
static void totalBack(cairo_t* c, const Wanted& wanted) {
    const Point middle{wanted.size.w / 2, 166};
    glowSpot(c, middle, 290, {0xffb030, .8});
    Figure bats(c, wanted.size);
    for (const double side : {-1., 1.}) art::slot_zelminor::goldenBat(bats, middle + Point{side * 214, -72}, 88, side * .3);
    bats.outline({0x381004, .9});
    place(c, bats.canvas, 3);
    constexpr double zoom = 1.3;
    // The symbol's x of 75 falls on the middle at this zoom. The god is painted after the bats and
    // the glow, and so stands in front of them.
    placed([](cairo_t* c) { drawnSymbol(c, art::slot_zelminor::redGod).put(c); }, {middle.x - 75 * zoom, -5}, zoom)(c);
}

static void pictures(Gallery& gallery, const SlotGame& game) {
    constexpr int frames = 8, landingFrames = 14;
    // The division by 13 lets the 14 pictures run from t = 0 to exactly 1, so the clip ends on the
    // symbol at rest.
    for (const zelminor::LandingClip& lands : zelminor::landingClips)
        gallery.addClip(lands.clip.prefix, landingFrames,
                        [symbol = game.artOf({lands.symbol, {}}), cell = game.spec.reel.cell](cairo_t* c,
                            const Wanted& wanted) { landing(c, symbol, {cell.width, cell.height}, wanted, double(wanted.frame) / (landingFrames - 1)); });
    gallery.add(zelminor::totalBack.key, totalBack);
    gallery.add(game.spec.winFrame.plate.key, [](cairo_t* c, const Wanted& wanted) { plateOf(c, wanted.size, {0xfff4d8, 0xf8c058, 0xa84c10}); });
    gallery.add(game.spec.winFrame.freePlate.key, [](cairo_t* c, const Wanted& wanted) { plateOf(c, wanted.size, {0xff7048, 0xc81038, 0x5c0430}); });
    // The half step takes the middle of each eighth, from .0625 to .9375. At 0 or 1 the flash
    // would have no size.
    gallery.addClip(zelminor::explosion.prefix, frames, [](cairo_t* c, const Wanted& wanted) { explosion(c, wanted, (wanted.frame + .5) / frames); });
    // Divided by the number of pictures, as this clip goes round: a picture at t = 1 would repeat
    // the first one.
    gallery.addClip(zelminor::goldRain.prefix, 12, [game](cairo_t* c, const Wanted& wanted) { goldRain(c, game.look, wanted, wanted.frame / 12.); });
    // Here the last picture reaches t = 1, because the clip has to end on the fully lit column.
    gallery.addClip(zelminor::light.prefix, frames, [](cairo_t* c, const Wanted& wanted) { columnLight(c, wanted, (wanted.frame + 1.) / frames); });
    addAward(gallery, game);
    addGate(gallery);
}

SlotFeatures describe() {
    // The wild has two entries, one for the paid games and one for the free games, and they keep
    // this order. The award's rule is listed under A, though it speaks of any symbol.
    return {.rules = {{slots::wild, burstRule}, {slots::wild, freeRule}, {"W2", silverRule}, {"A", awardRule}}, .pictures = pictures};
}

}  // namespace art::features::slot_zelminor
