/*
 * Paints three pilots who fly, shoot, turn cells wild and lead the free games, together with their
 * choice cards, backgrounds and gates, and the lamps and plates around the reels. A local table
 * holds each pilot's look and promise and is read in step with the record's table, which supplies
 * the picture keys. Small pose functions turn a frame number into a Flight, and one painter draws
 * any such pose. The registering function binds these painters to keys; the promises serve both
 * the cards and the rule list.
 */
#include "records/slots/games/slot_marrovex.h"

#include "media/paint/Noise.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Lamplighters.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_marrovex/Symbols.h"
#include "media/slots/SlotFeatures.h"

#include <algorithm>

namespace art::features::slot_marrovex {

namespace record = slots::marrovex;

// The pilots, in the record's order.
struct PilotArt {
    // Refers to a figure defined elsewhere, which must live as long as the table and the drawings
    // made from it.
    const Lamplighter& who;
    const char* name;
    Texts promise;
    // Replaces the # in the promise, on the card as well as in the rules.
    int number;
};
// Entry i is paired with record::pilots[i] when the pictures are registered, and the rule list
// picks entries 0 to 2 by index. A change of order here needs the same change in the record, or a
// pilot would appear under another one's keys.
static const PilotArt pilots[] = {
    {brastel, "BRASTEL", {"Brastel adds a wild in every free game. Each stays for # games.", "Brastel在每次免费游戏中新增一个百搭，各停留#局。",
                          "Brastel thêm một Wild trong mỗi lượt miễn phí, mỗi Wild ở lại # lượt.",
                          "Brastel menambah wild tiap game gratis, yang bertahan # game.",
                          "Brastel เพิ่มไวลด์หนึ่งตัวทุกเกมฟรี แต่ละตัวอยู่ # เกม"}, record::lockedGames},
    {corrindane, "CORRINDANE", {"Corrindane throws up to # wilds in every free game.", "Corrindane在每次免费游戏中投出最多#个百搭。",
                                "Corrindane ném tới # Wild trong mỗi lượt miễn phí.",
                                "Corrindane melempar hingga # wild tiap game gratis.", "Corrindane โยนไวลด์สูงสุด # ตัวทุกเกมฟรี"},
                                std::ranges::max(record::thrownWilds)},
    {dessavell, "DESSAVELL", {"Dessavell multiplies the wins of every free game, by up to #.", "Dessavell使每次免费游戏的奖金翻倍，最高#倍。",
                              "Dessavell nhân tiền thắng của mỗi lượt miễn phí, tối đa # lần.",
                              "Dessavell mengalikan kemenangan tiap game gratis, hingga #.",
                              "Dessavell คูณรางวัลของทุกเกมฟรี สูงสุด # เท่า"}, std::ranges::max(record::multipliers)}};

constexpr Texts respinName{"RESPIN", "重转", "QUAY LẠI", "RESPIN", "หมุนซ้ำ"};
constexpr Texts choose{"CHOOSE YOUR PILOT", "选择你的飞行员", "CHỌN PHI CÔNG", "PILIH PILOT ANDA", "เลือกนักบินของคุณ"};
constexpr Texts linesName{"LINES", "线", "DÒNG", "GARIS", "ไลน์"};
// This text and the next contain no #, so their rules are listed without a number.
constexpr Texts ruleRespin{"Two scatters win a respin, in which the pilots set three wilds.", "两个分散图案赢得一次重转，飞行员会点亮三个百搭。",
                           "Hai Scatter thưởng một lượt quay lại với ba Wild do các phi công thắp sáng.",
                           "Dua scatter memberi satu respin dengan tiga wild dari para pilot.",
                           "สแคตเตอร์สองตัวได้หมุนซ้ำหนึ่งครั้ง พร้อมไวลด์สามตัวจากนักบิน"};
constexpr Texts ruleChoice{"Three scatters: choose the pilot who leads your free games. All three pay alike.", "三个分散图案：选择带领免费游戏的飞行员。三位的回报相同。",
                           "Ba Scatter: chọn phi công dẫn dắt lượt miễn phí. Cả ba trả thưởng như nhau.",
                           "Tiga scatter: pilih pilot yang memimpin game gratis Anda. Ketiganya membayar sama.",
                           "สแคตเตอร์สามตัว: เลือกนักบินนำเกมฟรีของคุณ ทั้งสามจ่ายเท่ากัน"};

// A pilot who hovers. The wing beats repeat the same pictures, which a pack stores only once.
Flight hovering(int frame) { return {.flap = std::cos(pi * (frame - record::hoverFrom) / (record::comingFrames - 1 - record::hoverFrom))}; }

// A pilot dives with folded wings that flutter, throws them open to brake, and hovers.
Flight coming(int frame) {
    // The hover is a cosine around hoverFrom, so a frame that lies k before it has the same flap
    // as one k after it. The flap is 1 at hoverFrom and -1 at the last frame of the clip.
    if (frame > 10) return hovering(frame);
    // Up to frame 5 the wings stay folded and the flutter changes sign with each frame. From 5 to
    // 8 they open, and from 8 the braking pose eases towards the hover, which takes over at frame
    // 11, where `settles` would reach 1.
    const double opens = smooth(5, 8, frame), settles = smooth(8, 11, frame), flutter = frame % 2 ? .3 : -.3;
    // At frame 8 the pose is pure braking: flap -1.5, spread 1.12 and trail -2.6. The trail
    // changes sign on the way from 1.5, because the body swings forward when the dive is stopped.
    return {.flap = lerp(flutter, lerp(-1.5, -1, settles), opens), .spread = lerp(.34, lerp(1.12, 1, settles), opens),
            .trail = lerp(1.5, -2.6 * (1 - settles), opens)};
}

// A pilot winks and lifts his lamp for farewell. Strong wing beats carry him off.
Flight leaving(int frame) {
    constexpr int farewell = 5;
    constexpr Flight beat[] = {{.flap = -1.3, .spread = 1.1, .trail = 1.2}, {.flap = -.2, .spread = .78, .trail = 2},
                               {.flap = 1.3, .spread = .88, .trail = 2.4}, {.flap = .3, .spread = 1.12, .trail = 1.8}};
    // Four poses repeat: frames 5 and 9 both show the first one. The test before the remainder
    // also keeps the difference from being negative, which would wrap round against the unsigned
    // array size.
    if (frame >= farewell) return beat[(frame - farewell) % std::size(beat)];
    return {.flap = 1, .closed = moment(frame, 2, 4), .aims = moment(frame, 2.5, 5)};
}

// A pilot in flight to the right, where the reels are.
void flying(cairo_t* c, const Lamplighter& who, const Flight& how, const Wanted& wanted) {
    // The pose is drawn in its own flightWidth by flightHeight space and flipped about the middle
    // of that width, then fitted to the wanted size. Pose values therefore do not depend on the
    // size of the picture.
    fit(c, {flightWidth, flightHeight}, wanted.size, mirrored([&](cairo_t* c) {
            Figure pilot(c, {0, 0, flightWidth, flightHeight});
            inFlight(pilot, who, how);
            // The outline comes after the whole pilot has been added, so it runs round the figure
            // and not round its parts.
            pilot.outline(0x180c20, 1.6);
            place(c, pilot.canvas, 2);
        }, flightWidth / 2));
}

void wildCell(cairo_t* c, const Lamplighter& who, const Wanted& wanted) {
    const Point middle{wanted.size.w / 2, wanted.size.h / 2};
    const double phase = double(wanted.frame) / winFrames;
    filled(around(middle, wanted.size.w * .75, {{0, mix(who.glow, white, .6)}, {.4, who.coat.body}, {1, who.coat.deep}}))(c);
    // A star with twelve points looks the same after a turn of pi / 6. The clip turns it by just
    // that much, so the loop closes without a jump.
    painted(star(middle, 12, 120, 18, phase * pi / 6), {0xffffff, .2})(c);
    Figure rim(c, wanted.size);
    // The line is 4 wide and its middle lies 2.5 from the edge, so it covers .5 to 4.5 and is not
    // cut off by the picture.
    rim.add(matter::cast(metal::brass), drawn(plate(2.5, 2.5, wanted.size.w - 5, wanted.size.h - 5, 6), white, 4));
    place(c, rim.canvas);
    // The nameplate is added after the bust so that it lies in front, and one outline then
    // encloses both.
    symbolAt(c, [&who](Figure& figure, double phase) {
        bustOf(figure, who, phase);
        nameplate(figure, "WILD", wildGreen, metal::brass, {75, 119});
        figure.outline(0x180c20);
    }, phase, wanted.size);
}

void card(cairo_t* c, const SlotLook& look, const PilotArt& pilot, const Wanted& wanted, bool pressed) {
    const auto [width, height] = wanted.size;
    const Hue& coat = pilot.who.coat;
    // A pressed card keeps its layout; only its colours are dimmed to three quarters and its rim
    // gets thinner.
    const double bright = pressed ? .75 : 1;
    panel(c, {5, 12, width - 10, height - 22}, 26, {coat.light, coat.body * bright, coat.deep}, look.rim(pressed ? 4 : 6));
    // The picture area lies 8 units inside the panel on each side, so rays and wings cannot run
    // over the rim.
    clipped(plate(13, 20, width - 26, height - 38, 19), [&](cairo_t* c) {
        const Point sun{width / 2, 120};
        painted(disc(sun, 190), around(sun, 190, {{0, alpha(mix(pilot.who.glow, white, .5), .9 * bright)}, {1, alpha(coat.body, 0)}}))(c);
        painted(star(sun, 14, 330, 20), {0xffffff, .13})(c);
        // The flight is asked for at its design size, so the fitting inside leaves it unscaled and
        // the factor 1.46 alone sets how large the pilot is.
        placed([&](cairo_t* c) { flying(c, pilot.who, {.flap = .3, .aims = 0, .spread = .55}, {{flightWidth, flightHeight}}); },
               {width / 2 - 225, 16}, 1.46)(c);
        glowSpot(c, {width - 34, 232}, 64, alpha(pilot.who.glow, .7 * bright));
        // The dark ground is painted over the pilot's lower part to keep the promise readable. It
        // fades in between 266 and 290, and the clip cuts off what reaches below the card.
        painted(plate(0, 266, width, height), down(266, 290, {{0, alpha(coat.deep, 0)}, {1, alpha(coat.deep * .6, .95)}}))(c);
    })(c);
    headline(c, look, pilot.name, {width / 2, 262}, 25, width - 84);
    Font font{typeface::text, 18};
    // Reads `font` by reference, so each call wraps the text anew at the current size. The loop
    // takes off half a unit at a time until three lines are enough.
    const auto fitted = [&] { return wrapped(in(pilot.promise, wanted.language, pilot.number), font, width - 44); };
    while (fitted().size() > 3) font.size -= .5;  // a fourth line would lie on the card's rim
    const std::vector<std::string> lines = fitted();
    double y = 324 - 11 * double(lines.size() - 1);
    for (const std::string& line : lines) label(c, line, font, {width / 2, y}, {.line = coat.deep * .4, .lineWidth = 2}), y += 22;
}

// One of two doors of painted iron; `head` is the upper one. They are lit by the lamp between them, and light shines
// through the gap.
void gateLeaf(cairo_t* c, const Lamplighter& who, Size size, bool head) {
    const Colour iron = who.coat.body * .66, dark = who.coat.deep * .45, glow = mix(who.glow, 0xffc850, .6);
    // The seam is the lower edge of the upper leaf and the upper edge of the lower one. Light,
    // rays and bands are measured from it, so the two pictures match where they meet.
    const double seam = head ? size.h : 0;
    const Point lamp{size.w / 2, seam};
    filled(dark)(c);
    // Fixed seeds give the same wear every time a leaf is drawn, and a different one for each
    // leaf. Panels and scratches draw from one generator, so an added or moved call changes
    // everything after it.
    SeededRandom random(head ? 3 : 8);
    Figure panels(c, size);
    for (double x = 0; x < size.w; x += 120) {
        const double top = head ? -20 : 34, worn = random.between(.82, 1.08);
        // Panels stop 34 short of the seam, which leaves room for the brass band, and run 20 past
        // the opposite edge, so their rounded corners there fall outside the picture.
        const Area at{x + (x == 0 ? 0 : 11), top, x == 0 ? 48. : 98., size.h - 14};
        panels.add(matter::lacquer(9), plate(at, 12), around(lamp, size.w * .6, {{0, mix(iron * worn, 0xff9040, .4)}, {.35, iron * worn}, {.75, mix(iron, dark, .6)}, {1, dark}}), [&](cairo_t* c) {
            for (int i = 0; i < 16; i++) {  // scratches, and rust that has run down from them
                const Point from{random.between(at.x, at.x + at.w), random.between(0, size.h)};
                drawn(curve({from, from + Point{random.between(-16, 16), random.between(6, 34)}}), i % 3 ? alpha(dark, .4) : Colour(0xffd0a0, .3), random.between(.7, 2))(c);
            }
            painted(plate(at.x, head ? size.h - 70 : 34, at.w, 50), alpha(who.canvas, .1))(c);
        });
    }
    panels.canvas.put(c);
    // The rays get a layer of their own so that the blur leaves the iron sharp. Adding them to the
    // picture brightens what lies below without covering it.
    Layer rays(c);
    for (int i = 0; i < 16; i++) {
        // The upper leaf takes the half circle from -pi to 0, which points up, and the lower one
        // that from 0 to pi. The half step keeps the first and last rays off the seam. Wide and
        // narrow rays alternate.
        const double angle = (head ? -pi : 0) + pi * (i + .5) / 16, half = i % 2 ? .028 : .05;
        // The colour has faded out at 540, before the rays end at 560, so their far edges do not
        // show.
        painted(facet({lamp, polar(lamp, angle - half, 560), polar(lamp, angle + half, 560)}), around(lamp, 540, {{0, alpha(glow, .5)}, {.5, alpha(glow, .2)}, {1, alpha(glow, 0)}}))(rays);
    }
    blur(rays, 3);
    rays.put(c, 1, CAIRO_OPERATOR_ADD);
    Figure metalwork(c, size);
    const Matter brass = matter::forged(metal::brass, 4);
    for (double x = 60; x < size.w; x += 120) {
        metalwork.add(brass, plate(x - 7, -10, 14, size.h + 20));
        for (double y = 30; y < size.h; y += 48) metalwork.add(matter::cast(metal::brass), disc({x, y}, 5));
    }
    for (const double side : {0., 1.}) {  // hinges that spread over the iron like boughs
        // `in` points from the hinge's edge towards the middle, so one set of coordinates serves
        // both sides as mirror images.
        const double x = side * size.w, in = side ? -1 : 1, y = head ? 120 : 170;
        metalwork.add(brass, together({strand({{x, y}, {x + in * 110, y - 6}, {x + in * 190, y + 4}}, 26, 8), strand({{x + in * 50, y}, {x + in * 96, y - 40}, {x + in * 130, y - 44}}, 14, 4),
                                       strand({{x + in * 50, y}, {x + in * 96, y + 40}, {x + in * 130, y + 44}}, 14, 4), disc({x + in * 130, y - 44}, 9), disc({x + in * 130, y + 44}, 9),
                                       star({x + in * 198, y + 4}, 4, 20, 8)}));
        for (const double far : {24., 74., 126.}) metalwork.add(matter::cast(metal::gold), disc({x + in * far, y - 3}, 5));
    }
    // The band covers 2 to 26 units from the seam, and the gold studs sit on its middle line at
    // 14.
    metalwork.add(matter::forged(metal::brass, 6), plate(-10, head ? size.h - 26 : 2, size.w + 20, 24));
    for (double x = 30; x < size.w; x += 60) metalwork.add(matter::cast(metal::gold), disc({x, head ? size.h - 14 : 14}, 6.5));
    place(c, metalwork.canvas, 3);
    // Each leaf carries 7 units of the bright gap, which join to a line of 14 when the gate is
    // closed. It is painted last so that no metal covers it.
    painted(plate(0, head ? size.h - 7 : 0, size.w, 7), along({0, 0}, {size.w, 0}, {{0, alpha(glow, .3)}, {.5, white}, {1, alpha(glow, .3)}}))(c);
}

// A brass lantern with wings locks both leaves.
void gateBolt(cairo_t* c, const Lamplighter& who, Size size) {
    const double x = size.w / 2;
    glowSpot(c, {x, 300}, 170, alpha(who.glow, .7));
    Figure bolt(c, size);
    // The bar reaches past the top and bottom of the picture, so its rounded ends do not show.
    bolt.add(matter::forged(metal::brass, 8), plate(x - 22, -10, 44, size.h + 20, 6));
    // The order of drawing makes the layers: long feathers first, then the shorter row over them,
    // and within a row from the lowest to the highest. In the long row the tips lie from 112 out
    // to 166 units from the middle. The discs that follow cover the roots.
    for (const double side : {-1., 1.})
        for (int row = 0; row < 2; row++)
            for (int i = 6; i >= 0; i--)
                feather(bolt, {{x + side * 44, 316}, {x + side * ((row ? 118. : 166.) - i * (row ? 5 : 9)), 176. + i * 33 + row * 26}, row ? 13. : 16., 0x6c3c0c, row ? 0xffe8a0 : 0xe0a83c, side * -9});
    bolt.add(matter::forged(metal::gold, 9), disc({x, 300}, 100));
    bolt.add(matter::enamel, disc({x, 300}, 82), around({x, 306}, 90, {{0, mix(who.glow, 0x402048, .5)}, {.5, 0x301848}, {1, 0x0c0818}}));
    // Twelve studs, pi / 6 apart, close the circle. Their radius of 91 is midway between the
    // enamel at 82 and the gold edge at 100.
    for (int i = 0; i < 12; i++) bolt.add(matter::cast(metal::brass), disc(Point{x, 300} + dial(i * pi / 6, 91), 5));
    handLamp(bolt, {x, 216}, 3.1, mix(who.glow, 0xffc848, .6), .15);
    bolt.outline(0x180c20, 2);
    place(c, bolt.canvas, 5);
}

void sparks(cairo_t* c, const Wanted& wanted, double t) {
    // The generator starts afresh with the same seed in each frame, so spark i keeps its angle and
    // reach throughout the clip and only t moves it. Each spark must draw the same count of
    // numbers in every frame.
    SeededRandom random(5);
    const Point middle{wanted.size.w / 2, wanted.size.h / 2};
    for (int i = 0; i < 70; i++) {
        // The ramp begins at -.2, so the sparks have already left the centre in the first picture.
        const double angle = random.between(0, 2 * pi), far = random.between(.2, 1) * smooth(-.2, 1, t);
        // The term in t squared pulls the sparks down faster and faster, as falling embers do.
        const Point at = middle + Point{std::cos(angle) * far * wanted.size.w * .47, std::sin(angle) * far * wanted.size.h * .44 + 30 * t * t};
        glowSpot(c, at, 13 * (1 - t) + 3, {0xffb030, .9 * (1 - .8 * t)});
        painted(star(at, 4, 9 * (1 - .7 * t), 2.4, angle), alpha(0xfff4c0, 1 - .8 * t))(c);
    }
}

// A string of lamps. Every fourth lamp is brighter, or every second one after a win.
void lampString(cairo_t* c, const Wanted& wanted, bool won) {
    Figure string(c, wanted.size);
    for (int i = 0; i < 26; i++) {
        // Skipped places still count, so the pattern runs on evenly behind the name. Lamps 0 to 6
        // end at x = 308 and lamps 20 to 25 start at 728.
        if (i >= 7 && i < 20) continue;  // no lamps where the frame bears the game's name
        const Point at{128 + i * 30., wanted.size.h / 2};
        // Normally the light moves one lamp to the right with each frame, and frame 3 leads back
        // to 0. After a win odd and even lamps take turns. Both patterns need the clip's four
        // frames, or an even number of them after a win.
        const bool bright = won ? wanted.frame % 2 == i % 2 : i % 4 == wanted.frame;
        string.mark(disc(at, 4.6), around(at - Point{1, 1}, 6, {{0, white}, {.5, bright ? Colour(0xffe890) : Colour(0xd89030)}, {1, 0x8a4c10}}));
        if (bright) string.lamp(at, 10, {0xffe070, .85});
    }
    string.outline({0x2c1408, .9}, .8);
    string.canvas.put(c);
}

void pictures(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    // The record must have at least as many pilots as the local table, whose size sets the loop.
    for (std::size_t i = 0; i < std::size(pilots); i++) {
        const record::Pilot& named = record::pilots[i];
        const PilotArt& pilot = pilots[i];
        const Lamplighter& who = pilot.who;
        // `who` refers to the pilot himself and not to a variable of this loop, so the reference
        // stays valid after the loop has moved on.
        gallery.addClip(named.coming.prefix, record::comingFrames, [&who](cairo_t* c, const Wanted& wanted) { flying(c, who, coming(wanted.frame), wanted); });
        gallery.addClip(named.leaving.prefix, record::leavingFrames,
                        [&who](cairo_t* c, const Wanted& wanted) { flying(c, who, leaving(wanted.frame), wanted); });
        gallery.addClip(named.shooting.prefix, record::shootingFrames, [&who](cairo_t* c, const Wanted& wanted) {
            // The aim is complete two frames before the count runs out, so the last two pictures
            // hold the lamp still. The clip needs more than two frames for this ramp.
            flying(c, who, {.flap = .3, .aims = smooth(0, record::shootingFrames - 2, wanted.frame)}, wanted);
        });
        gallery.addClip(named.wild.prefix, winFrames, [&who](cairo_t* c, const Wanted& wanted) { wildCell(c, who, wanted); });
        // The look is bound by reference here and in the other painters that name it so, which
        // means that the game must outlive the gallery's drawings.
        gallery.addButton(named.card.key, [&look, &pilot](cairo_t* c, const Wanted& wanted, bool pressed) { card(c, look, pilot, wanted, pressed); });
        gallery.add(named.back.key, [game, &who](cairo_t* c, const Wanted&) {
            cabinet(c, game, [&who](cairo_t* c) { art::slot_marrovex::scene(c, who.coat); });
        });
        gallery.add(named.gateFoot.key, [&who](cairo_t* c, const Wanted& wanted) { gateLeaf(c, who, wanted.size, false); });
        gallery.add(named.gateHead.key, [&who](cairo_t* c, const Wanted& wanted) { gateLeaf(c, who, wanted.size, true); });
        gallery.add(named.gateBolt.key, [&who](cairo_t* c, const Wanted& wanted) { gateBolt(c, who, wanted.size); });
    }
    gallery.add(record::beam.key, [](cairo_t* c, const Wanted& wanted) {
        const double middle = wanted.size.h / 2;
        // A corner radius of half the height rounds the ends fully. The colours are symmetrical
        // about the white middle line.
        painted(plate(0, 0, wanted.size.w, wanted.size.h, middle),
                down(0, wanted.size.h, {{0, {0xffe070, 0}}, {.35, {0xffe070, .75}}, {.5, white}, {.65, {0xffe070, .75}}, {1, {0xffe070, 0}}}))(c);
    });
    constexpr int sparkFrames = 7;
    // The time ends at 6/7, so the last picture still has small, faint sparks.
    gallery.addClip(record::spark.prefix, sparkFrames, [](cairo_t* c, const Wanted& wanted) { sparks(c, wanted, double(wanted.frame) / sparkFrames); });
    gallery.add(record::glow.key, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        // The light forms a ring that is strongest at .52 of the radius. Its centre is almost
        // clear, so what lies beneath stays visible.
        painted(disc(middle, middle.x), around(middle, middle.x, {{0, {0xffe8a0, 0}}, {.3, {0xffe8a0, .05}}, {.52, {0xffe0a0, .4}}, {1, {0xffd060, 0}}}))(c);
    });
    gallery.addClip(record::lamps.prefix, 4, [](cairo_t* c, const Wanted& wanted) { lampString(c, wanted, false); });
    gallery.addClip(record::wonLamps.prefix, 4, [](cairo_t* c, const Wanted& wanted) { lampString(c, wanted, true); });
    gallery.add(record::choose.key, [&look](cairo_t* c, const Wanted& wanted) {
        headline(c, look, in(choose, wanted.language), {wanted.size.w / 2, wanted.size.h / 2}, 54, wanted.size.w - 70, wanted.language);
    });
    gallery.add(record::respinBanner.key, [game](cairo_t* c, const Wanted& wanted) {
        // The respin plate is laid out by the free games' counter and differs from it in name and
        // colour.
        counterPlate(c, game.look, game.spec.free.counter.games, respinName, hue::violet, wanted);
    });
    gallery.add("25lines", [game](cairo_t* c, const Wanted& wanted) {
        const auto [width, height] = wanted.size;
        panel(c, {1, 1, width - 2, height - 4}, 10, game.look.panelHue(), game.look.rim(2));
        // The number comes from the game's record, while the picture's key is fixed text and does
        // not follow it.
        label(c, std::to_string(game.spec.lines.count), {typeface::figures, 23}, {width / 2, height * .36}, {.fill = {{0, 0xfff6c8}, {1, 0xffc040}}});
        const std::string name = in(linesName, wanted.language);
        // The font is made to fit because the word's length differs between languages.
        label(c, name, fitted(name, {"Noto Sans ExtraCondensed Black", 18, .4}, width - 9), {width / 2, height * .7}, {});
    });
    gallery.add("line_select", [&look](cairo_t* c, const Wanted& wanted) {
        panel(c, {1, 1, wanted.size.w - 2, wanted.size.h - 4}, 10, look.panelHue(), look.rim(2));
        // The field lies 5 units inside the panel on each side. No number is painted on it.
        field(c, {6, 6, wanted.size.w - 12, wanted.size.h - 14}, 6, look.fieldHue());
    });
}

SlotFeatures describe() {
    // The promises are listed in the table's order with the numbers that the cards show. A fourth
    // pilot would need an entry here as well.
    return {.rules = {{slots::scatter, ruleRespin}, {slots::scatter, ruleChoice}, {slots::wild, pilots[0].promise, pilots[0].number},
                      {slots::wild, pilots[1].promise, pilots[1].number}, {slots::wild, pilots[2].promise, pilots[2].number}}, .pictures = pictures};
}

}  // namespace art::features::slot_marrovex
