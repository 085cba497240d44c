/*
 * Supplies the rules and pictures of a game whose pay lines have lamps beside the reels and whose
 * wilds can fill whole reels. `fiftyLineFeatures` hands out the rules and a function that calls
 * `addFiftyLines` once there is a gallery. That adds the line boxes, the meters' plates, the tall
 * wilds, the scatter's frame and clip, and the box for the final multiplier. The pictures refer to
 * the game and its record, so both must stay alive while pictures are drawn.
 */
#include "media/slots/FiftyLines.h"

#include "media/parts/Scenery.h"
#include "media/slots/EndAmount.h"
#include "media/slots/Meters.h"
#include "media/slots/TallWild.h"
#include "records/slots/lineBoxes.h"

namespace art {

namespace {

constexpr Texts ruleFillsMiddle{"On the middle reel it fills that whole reel; a scatter under it doesn't count.",
                                "出现在中间转轴时会占满整列；被盖住的分散符号不计。", "Ở cột giữa, Wild phủ kín cả cột; Scatter bị phủ không được tính.",
                                "Di gulungan tengah, Wild memenuhi seluruh gulungan; Scatter yang tertutup tidak dihitung.",
                                "เมื่ออยู่บนวงล้อกลาง ไวลด์จะขยายเต็มวงล้อ สแกตเตอร์ที่ถูกทับจะไม่นับ"};
constexpr Texts ruleSpreads{"In free games up to four other reels then turn wild, too.", "免费游戏中另有最多四列随之变为百搭。",
                            "Trong lượt miễn phí, thêm tối đa bốn cột cũng thành Wild.",
                            "Dalam game gratis, hingga empat gulungan lain ikut menjadi Wild.", "ในเกมฟรี อีกสูงสุดสี่วงล้อจะกลายเป็นไวลด์ด้วย"};
// The number for # is given in `fiftyLineFeatures`: the greatest of the possible multipliers.
constexpr Texts ruleEndAmount{"They may end with a bonus of up to # times the whole bet.", "免费游戏结束时可能另得最高#倍总投注的奖励。",
                              "Khi kết thúc có thể nhận thêm tới # lần tổng cược.", "Di akhir bisa ada bonus hingga # kali total taruhan.",
                              "เมื่อจบอาจได้โบนัสสูงสุด # เท่าของเดิมพันรวม"};

// The lamp of a pay line, on its piece of a slender rail. These lamps stand beside the reels, one for each line.
void lineLamp(cairo_t* c, const SlotLook& look, Colour hue, Point at, double high) {
    constexpr double half = 7;
    const Colour glass = look.base * .3, metal = toneAt(*look.metal, .5);
    // The tones run across the rail: metal at both borders and dark glass between them. The piece
    // has square ends and the full height of its box, so that pieces in touching boxes join into
    // one rail.
    const Tones rail{{0, metal * .5}, {.1, metal}, {.2, metal * .45}, {.24, glass * .4}, {.5, glass},
                     {.76, glass * .4}, {.8, metal * .45}, {.9, metal}, {1, metal * .4}};
    painted(plate(at.x - half, at.y - high / 2, 2 * half, high, 0), along({at.x - half, 0}, {at.x + half, 0}, rail))(c);
    const Shape lamp = oval(at, 3.4, 4.6);
    painted(lamp, around(at - Point{1, 1.5}, 6, {{0, mix(hue, white, .45)}, {.5, saturated(hue, .8) * .85}, {1, hue * .4}}),
            drawn(lamp, glass * .2, 1.2))(c);
}

// Where a line's lamp stands in its box, and on which side of the lamp the line's number appears.
struct LampPlace {
    double x;
    int outwards;
};

LampPlace lampPlace(const slots::LineSpec& lines, int line) {
    constexpr double fromReels = 10;
    // A line listed in the first group of boxes stands left of the reels, any other right. The
    // lamp is 10 from the side that faces the reels: in a box 40 wide at x = 30 on the left and at
    // x = 10 on the right.
    const bool left = std::ranges::count(lines.boxes.front(), line) > 0;
    return left ? LampPlace{lines.boxSize.width - fromReels, -1} : LampPlace{fromReels, 1};
}

// The box of a lit line: its number appears at the outer side of its lamp, so that the other lamps stay in sight.
void litLineBox(cairo_t* c, const SlotLook& look, int line, Point lamp, int outwards, double high) {
    constexpr double wide = 46, apart = 13;
    const Colour hue = lineHue(line);
    // The number's plate starts 13 from the lamp and is 46 wide, so its middle is 36 away and it
    // ends at 59. `outwards` turns this to the side away from the reels.
    const Point middle = lamp + Point{outwards * (apart + wide / 2), 0};
    lineLamp(c, look, hue, lamp, high);
    // The glow and the white lamp go over the lamp that `lineLamp` has just drawn, so they must
    // come after it.
    painted(disc(lamp, 13), fading(lamp, 13, alpha(mix(hue, white, .5), .95)))(c);
    painted(oval(lamp, 4.6, 5.6), white)(c);
    panel(c, {middle.x - wide / 2, 1.5, wide, high - 4}, 9, {mix(hue, white, .3), hue * .85, hue * .5}, look.rim(2.6));
    const std::string number = std::to_string(line);
    label(c, number, fitted(number, {typeface::heavy, high * .8}, wide - 9), middle - Point{0, .5},
          {.fill = {{0, white}, {1, 0xfff4d0}}, .line = hue * .2, .lineWidth = 2.2, .drop = 0});
}

// The plate of a jackpot's meter. The name stands above the amount or at its left, and the digits reach down to the
// plate's foot.
MeterPlate namedPlate(const slots::Meter& meter, Size size) {
    // The name goes above if the amount starts more than 10 below the plate's top. Otherwise it
    // takes the room left of the amount: if that starts 80 into a plate of 200 by 60, the field is
    // 115 by 48, and the name is centred at 41 with a room of 68.
    const bool above = meter.at.y - meter.plateAt.y > 10;
    const Point corner = above ? Point{5, 23} : Point{meter.at.x - meter.plateAt.x, 8};
    return {.whole = {1, above ? 1. : 4., size.w - 2, size.h - (above ? 1.5 : 4.5)},
            .field = {corner.x, corner.y, size.w - corner.x - 5, size.h - corner.y - 4},
            .name = above ? Point{size.w / 2, 13} : Point{corner.x / 2 + 1, size.h / 2 + 2},
            .nameRoom = (above ? size.w : corner.x) - 12};
}

void goldFrame(cairo_t* c, const Wanted& wanted) {
    Figure frame(c, wanted.size);
    frame.add(matter::cast(metal::gold), drawn(plate(4, 4, wanted.size.w - 8, wanted.size.h - 8, 12), white, 5));
    // A shadow without offset in a light colour works as a glow round the frame. It lies under the
    // frame and so is painted first.
    shadow(c, frame.canvas, 0xffd860, {0, 0}, 2, 1.3);
    frame.canvas.put(c);
}

void addFiftyLines(Gallery& gallery, const SlotGame& game, const slots::FiftySpec& wilds) {
    const SlotLook& look = game.look;
    for (int line = 1; line <= game.spec.lines.count; line++)
        gallery.addClip(numbered(game.spec.lines.box, line), 2, [&lines = game.spec.lines, &look, line](cairo_t* c, const Wanted& wanted) {
            const bool lit = wanted.frame == lines.frames.won;
            const auto [width, height] = lit ? slots::litLineBoxSize(lines) : lines.boxSize;  // the size on the stage
            // From here on the drawing uses the stage's units, whatever size of picture is wanted.
            cairo_scale(c, wanted.size.w / width, wanted.size.h / height);
            const auto [x, outwards] = lampPlace(lines, line);
            // A lit box has another width. Half the difference is added, so the lamp keeps its
            // distance from the box's middle: with 40 and 120, a lamp at 10 moves to 50, which is
            // 10 left of the middle both times.
            const Point lamp{x + (width - lines.boxSize.width) / 2, height / 2};
            lit ? litLineBox(c, look, line, lamp, outwards, height) : lineLamp(c, look, lineHue(line), lamp, height);
        });
    for (const slots::Meter& meter : game.spec.meters)
        gallery.add(meter.plate.key, [&look, &meter](cairo_t* c, const Wanted& wanted) { meterPlate(c, namedPlate(meter, wanted.size), meter.role, look); });
    // Paid and free games have their own clips, for the wild in its cell and for its opening. All
    // four get the same standing wild.
    for (const slots::WildReelsSpec* reels : {&wilds.paid, &wilds.free})
        for (const Name clip : {reels->cell.key, reels->opening}) addTallWild(gallery, look, clip, look.standingWild);
    gallery.add(wilds.scatter.frame.key, goldFrame);
    // The clip that follows reuses the drawing of the first symbol under another name. That symbol
    // must already be in the gallery, or this clip isn't added.
    if (const auto* scatter = gallery.find(game.spec.symbols.front().clip)) gallery.addClip(wilds.scatter.then, scatter->frames, scatter->draw);
    addEndAmount(gallery, game, wilds.end);
}

}  // namespace

SlotFeatures fiftyLineFeatures(const slots::FiftySpec& wilds) {
    return {.rules = {{slots::wild, ruleFillsMiddle}, {slots::wild, ruleSpreads}, {slots::scatter, ruleEndAmount, std::ranges::max(slots::endMultipliers)}},
            .pictures = [&wilds](Gallery& gallery, const SlotGame& game) { addFiftyLines(gallery, game, wilds); }};
}

}  // namespace art
