// Draws the fever, the running light on the sea floor, and the double-up with clams. The fever is a bonus with further
// spins, in which each cell that shows a certain symbol keeps it.
#include "records/slots/games/slot_quillomar2.h"

#include "media/paint/Text.h"
#include "media/parts/Buttons.h"
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/JollyFace.h"
#include "media/parts/Motion.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/RunningLight.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"
#include "media/slots/words.h"

namespace art::features::slot_quillomar2 {

namespace record = slots::quillomar2;
namespace look = art::slot_quillomar2;

static Point middleOf(const Wanted& wanted) { return {wanted.size.w / 2, wanted.size.h / 2}; }

static void bubblesOver(Figure& water, Area area, int count, double largest, int seed) {
    // The fixed seed makes each redraw scatter the same bubbles, so they don't jump about when a
    // picture is drawn again. Their sizes lie between a fifth of largest and largest.
    SeededRandom random(seed);
    for (int i = 0; i < count; i++)
        bubble(water, {random.between(area.x, area.x + area.w), random.between(area.y, area.y + area.h)}, largest * random.between(.2, 1));
}

// ---- the fever

constexpr Size sharkSize{320, 180};

static void addSharks(Gallery& gallery) {
    constexpr int beats = 6;
    // turn is a fixed angle and trembles the width of the shaking around it. share is the part of
    // the longer side that the shark fills, and raised moves it up from the middle.
    const auto add = [&](const ClipArt& clip, double turn, double trembles, double share = 1, double raised = 0) {
        gallery.addClip(clip.prefix, beats, [=](cairo_t* c, const Wanted& wanted) {
            const double phase = double(wanted.frame) / beats;
            // The longer side counts, because a shark that is turned upright has its length along
            // the height. A cell of 180 by 320 gives 320 / 320 = 1, and a share of .64 makes that
            // .64.
            const double zoom = share * std::max(wanted.size.w, wanted.size.h) / sharkSize.w;
            placed([&](cairo_t* c) {
                cairo_rotate(c, turn + trembles * swing(phase, 2));
                // This inner shift puts the shark's middle on the origin, so that the rotation
                // turns it on the spot. The outer placed() then scales it and moves it to the
                // middle of the cell.
                placed([&](cairo_t* c) {
                    Figure shark(c, sharkSize);
                    look::grinningShark(shark, phase);
                    shark.canvas.put(c);
                }, {-sharkSize.w / 2, -sharkSize.h / 2})(c);
            }, middleOf(wanted) - Point{0, raised}, zoom)(c);
        });
    };
    add(record::sharkShakes, 0, .05, .64, 16);  // the sharks don't cover the number of the first line
    // In cairo the y axis points down, so a negative angle turns counterclockwise, here by a
    // quarter turn.
    add(record::sharkSwims, -pi / 2, 0);
    add(record::sharkMoves, 0, 0);
}

static void addFever(Gallery& gallery, const SlotLook& look) {
    constexpr Texts fever{"PEARL FEVER!", "珍珠狂热！", "CƠN SỐT NGỌC!", "DEMAM MUTIARA!", "ไข่มุกฟีเวอร์!"};
    constexpr int glints = 8, beats = 9;
    // The lambda runs after this function has returned, so it takes a copy of the local fever.
    // look is held by reference and must outlive the gallery.
    gallery.add(record::feverLogo.key, [&look, fever](cairo_t* c, const Wanted& wanted) {
        const Point middle = middleOf(wanted);
        glowSpot(c, middle, wanted.size.h * .5, {0x40c0ff, .7});
        Figure shells(c, wanted.size);
        // On each side the pearls stand 64, 126, 188 and 250 from the middle. They sink by 0, 3,
        // 12 and 27, and shrink from 24 to 12, which bends the row into a hanging chain.
        for (const double side : {-1., 1.})
            for (int i = 0; i < 4; i++) pearl(shells, middle + Point{side * (64 + i * 62), 66 + i * i * 3.}, 24 - 4 * i);
        // The shell follows the row of pearls and covers the inner ends; the large pearl is added
        // next, so that it lies in the shell.
        scallop(shells, middle + Point{0, 104}, 64, -pi / 2, 0xff9ec8);
        pearl(shells, middle + Point{0, 72}, 24);
        bubblesOver(shells, {30, 20, wanted.size.w - 60, 70}, 22, 12, 3);
        place(c, shells.canvas, 4);
        headline(c, look, in(fever, wanted.language), middle - Point{0, 16}, 64, wanted.size.w - 90, wanted.language);
    });
    gallery.addClip(record::feverShine.prefix, glints, [&look](cairo_t* c, const Wanted& wanted) {
        const double phase = double(wanted.frame) / glints;
        // The frame keeps 5 away from the picture's border, because half of a stroke's width falls
        // outside its path and the glow needs room as well.
        const Area edge = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-5);
        Figure frame(c, wanted.size);
        frame.smudge(drawn(plate(edge, 16), alpha(look.accent, .5 + .4 * pulse(phase)), 8), 4);
        frame.add(matter::cast(*look.metal), drawn(plate(edge, 16), white, 3.4));
        for (int i = 0; i < 4; i++) {
            // i % 2 chooses the right side and i / 2 the lower one, so 0 to 3 are top left, top
            // right, bottom left and bottom right.
            const Point at{i % 2 ? edge.x + edge.w - 6 : edge.x + 6, i / 2 ? edge.y + edge.h - 6 : edge.y + 6};
            // A quarter of the phase between corners makes the pearls swell one after another and
            // not together.
            pearl(frame, at, 6.5 + 1.5 * pulse(phase + i * .25));
        }
        frame.canvas.put(c);
    });
    // Each number has a clip of its own, from 1 to 15, and its key comes from the prefix with the
    // number filled in. The lambda copies number, since the loop goes on changing it.
    for (int number = 1; number <= 15; number++)
        gallery.addClip(numbered(record::feverNumber.prefix, number), beats, [number](cairo_t* c, const Wanted& wanted) {
            const Point middle = middleOf(wanted);
            // Dividing by beats - 1 lets the nine frames run from 0 / 8 to 8 / 8, so the clip
            // includes both ends of the pulse. The bubble and the digits share this factor and
            // grow together.
            const double grown = .82 + .18 * pulse(double(wanted.frame) / (beats - 1));
            Figure ball(c, wanted.size);
            bubble(ball, middle, 46 * grown, 0x50c8ff);
            ball.canvas.put(c);
            metalLabel(c, std::to_string(number), {typeface::figures, 54 * grown}, middle, {.line = 0x04204c, .lineWidth = 5, .edge = 3});
        });
}

// ---- the running light

// The shell of a field: the higher its factor, the warmer its colour.
static void shellGround(Figure& ring, Point middle, double radius, int factor) {
    // The highest bound is tested first: 20 and more give gold, 8 to 19 pink, and less than 8
    // violet.
    const Colour lining = factor >= 20 ? 0xffc83c : factor >= 8 ? 0xff70a8 : 0x8c6cf0;
    Line lip;
    constexpr int flutes = 13;
    // The 26 points alternate between .88 and 1.02 of the radius, and the smooth outline through
    // them forms thirteen flutes. Their number must stay even, or two points of the same kind
    // would meet where the outline closes.
    for (int i = 0; i < 2 * flutes; i++) lip.push_back(middle + dial(i * pi / flutes, radius * (i % 2 ? .88 : 1.02)));
    ring.add(matter::porcelain, blob(lip), down(middle.y - radius, middle.y + radius, {{0, white}, {.5, mix(lining, white, .5)}, {1, lining * .8}}));
    // At .84 of the radius the lining stays inside the deepest notch of the lip, at .88, so the
    // pale edge shows all round.
    ring.add(matter::pearl, disc(middle, radius * .84),
             around(middle - Point{radius * .2, radius * .3}, radius * 1.3, {{0, mix(lining, white, .6)}, {.5, lining}, {1, lining * .45}}));
}

// A wreath of lights around a field. The lights are white gold, so that the field keeps its colours.
static void pearlLight(Figure& lamp, Point middle, double radius, double phase) {
    // Each ray is a narrow triangle with its foot at .98 of the radius and its tip at 1.28. Twelve
    // rays stand pi / 6 apart, so a phase of 1 brings each one to the place of the next, and the
    // turning has no seam.
    for (int i = 0; i < 12; i++)
        lamp.smudge(facet({middle + dial((i + phase) * pi / 6 - .1, radius * .98), middle + dial((i + phase) * pi / 6, radius * 1.28),
                           middle + dial((i + phase) * pi / 6 + .1, radius * .98)}), {0xffe890, .9}, 1.4);
    // The ring is added after the rays and hides their feet, which lie between its inner and outer
    // edge.
    lamp.add(matter::cast(metal::gold), ring(middle, radius * 1.04, radius * .9));
    constexpr int bulbs = 16;
    // Large pale bulbs with a glow take turns with smaller amber ones. An even count keeps two of
    // the same kind from meeting where the circle closes.
    for (int i = 0; i < bulbs; i++) {
        const Point at = middle + dial((i + phase) * fullTurn / bulbs, radius * .97);
        lamp.mark(disc(at, i % 2 ? 4.4 : 5.6), around(at - Point{1, 1}, 6, i % 2 ? Tones{0xfff0a0, 0xffa818} : Tones{0xffffff, 0xffe060}));
        if (i % 2 == 0) lamp.smudge(disc(at, 9), {0xffe890, .45}, 3);
    }
}

static void remainingPearl(Figure& figure, double) {
    // Without this golden disc, two pearls would look like eyes.
    figure.add(matter::forged(metal::gold, 9), disc({75, 67}, 62));
    // The pearl's radius of 45 leaves a golden rim 17 wide on the disc of 62.
    pearl(figure, {75, 67}, 45);
    figure.outline({0x0c1c44, .95}, 2);
}

// A huge pearl in its shell, in the middle of the running light's ring.
static void pearlOfTheBay(cairo_t* c) {
    // Rays, shell, pearl, face and sparkles are all placed relative to this point, so the whole
    // group moves with it.
    constexpr Point heart{480, 284};
    // Twenty rays at steps of pi / 10 make a full turn. Long and short ones alternate, and each
    // fades over its own length, so none ends in a hard edge.
    for (int i = 0; i < 20; i++)
        added(painted(leaf(heart, heart + dial(i * pi / 10, i % 2 ? 230 : 300), 24), fading(heart, i % 2 ? 230 : 300, {0xffd890, .5})))(c);
    glowSpot(c, heart, 270, {0xff90d0, .6});
    // The figure covers just the square within 230 of the heart, so the shell and what is added to
    // it have to fit in there.
    Figure shell(c, Area{heart.x, heart.y, 0, 0}.grown(230));
    // The clam is made for 200 by 170. Enlarged 2.3 times it becomes 460 wide, the full width of
    // the figure. It is drawn open and without its own pearl, because the larger one follows.
    pasted(shell, {200, 170}, heart + Point{0, 4}, 2.3, [](Figure& shell) { look::giantClam(shell, 1, false); });
    shell.add(matter::pearl, disc(heart, 72), around(heart - Point{27, 31}, 123, {0xffffff, 0xffe8c0, 0xff9cc0, 0x7c3cb0}));
    shell.smudge(oval(heart - Point{32, 38}, 16, 9, -.7), white, 2);
    shell.smudge(drawn(arc(heart, 60, .3, 1.5), {0xa0f0ff, .8}, 7), 4);
    // The face comes after the pearl and its highlights, which would otherwise lie over the
    // features.
    jollyFace(shell, {.middle = heart + Point{0, 10}, .size = 41, .laughs = .8});
    shell.outline({0x401858, .9}, 2);
    place(c, shell.canvas, 6);
    // The sparkles go straight onto the picture after the shell has been placed, so they stay in
    // front of it and get no outline.
    for (const auto& [at, size] : {std::pair{Point{-36, -44}, 44.}, {{110, -90}, 26.}, {{-130, -70}, 22.}})
        added(painted(star(heart + at, 4, size, size * .1), fading(heart + at, size, white)))(c);
}

static void addBonus(Gallery& gallery, const SlotGame& game) {
    constexpr Texts light{"PEARL LIGHT", "珍珠之光", "ÁNH NGỌC TRAI", "CAHAYA MUTIARA", "แสงไข่มุก"};
    gallery.add(record::bonusLogo.key, [&look = game.look, light](cairo_t* c, const Wanted& wanted) {
        const Point middle = middleOf(wanted);
        glowSpot(c, middle, wanted.size.h * .5, {0xffd0e0, .6});
        Figure clam(c, wanted.size);
        constexpr double zoom = 1.9;
        // The clam's middle is at x = 100 in its own measure, and the view starts so that this
        // point falls on the picture's middle. For a width of 600 it starts at 100 - 300 / 1.9 =
        // -57.9, and (100 + 57.9) * 1.9 is 300 again.
        clam.view({100 - middle.x / zoom, 26}, wanted.size.w / zoom);
        look::giantClam(clam, 1, true);
        clam.view();
        place(c, clam.canvas, 5);
        headline(c, look, in(light, wanted.language), middle + Point{0, 104}, 62, wanted.size.w - 200, wanted.language);
    });
    gallery.add(record::bubbles.key, [](cairo_t* c, const Wanted& wanted) {
        Figure water(c, wanted.size);
        // The centres keep 40 away from the border and the largest radius is 34, so no bubble is
        // cut off.
        bubblesOver(water, {40, 40, wanted.size.w - 80, wanted.size.h - 80}, 120, 34, 8);
        water.canvas.put(c);
    });
    addTotal(gallery, game.look, record::bonusWinDisplay, words::bonus);
    addWordedButton(gallery, game.look, record::bonusWinDisplay.button.key, words::collect, act::collect);
    // The functions serve, in this order, for a field's ground, the light around it, the pearl
    // that stands for what remains, and the centre of the ring.
    addRunningLight(gallery, game, record::runningLight, {shellGround, pearlLight, remainingPearl, pearlOfTheBay});
}

// ---- the clams

constexpr Texts sides[] = {{"LEFT", "左", "TRÁI", "KIRI", "ซ้าย"}, {"RIGHT", "右", "PHẢI", "KANAN", "ขวา"}};

// open runs from 0, closed, to 1, wide open. made is the measure in which giantClam() is drawn,
// and fit() brings that to the wanted size.
static void clam(cairo_t* c, Size size, double open, bool pearl = false) {
    constexpr Size made{200, 170};
    fit(c, made, size, [&](cairo_t* c) {
        Figure figure(c, made);
        look::giantClam(figure, open, pearl);
        place(c, figure.canvas, 4);
    });
}

// What grows on one clam's rock, and on which side. clamRock() takes one of these, so both rocks
// share a single plan.
struct Overgrowth {
    Tones stone;
    Colour fan, sponge, coral, anemone;
    double outward;  // the side on which its sea fan stands: -1 left, 1 right
};

// The order matters: clamGarden() uses a bool as the index, so the left rock comes first, with
// outward -1, and the right one second, with 1.
const Overgrowth overgrown[] = {{{0x8cc0b8, 0x3c7888, 0x10304c}, 0xf06cd8, 0xffc83c, 0xff6a5c, 0x7cf0c0, -1},
                                {{0xd8b8a0, 0x88708c, 0x28305c}, 0xff8c3c, 0x9c7cff, 0xf858a0, 0xffe070, 1}};

// The broken rock under a clam, to which the button with the choice is fixed.
static void clamRock(Figure& reef, double x, const Overgrowth& grown) {
    const double side = grown.outward;
    // Distances are measured from the rock's middle towards its outer side. at(108, 372) lies at x
    // - 108 on the left rock and at x + 108 on the right one, so the same numbers draw both as
    // mirror images.
    const auto at = [&](double out, double y) { return LinePoint(x + out * side, y, true); };
    // The seed comes from the rock's place, so rocks at different places differ in detail while
    // each stays the same when it is drawn again.
    const int seed = int(x);
    // The fan and the sponge come before the rock, which then covers their feet. The corals, the
    // anemone and the scallop are added after it and stand in front.
    seaFan(reef, at(108, 372), 104, grown.fan, seed);
    tubeSponge(reef, at(-116, 372), 74, grown.sponge);
    // The rock gets a layer of its own, so that carve() cuts into the stone and not into the
    // plants that are already in the figure. lay() then puts it over them.
    Layer rock = reef.canvas.blank();
    painted(facet({at(-176, 440), at(-158, 380), at(-128, 352), at(-116, 306), at(-84, 280), at(-20, 272), at(46, 270), at(92, 286), at(104, 322),
                   at(140, 346), at(152, 396), at(180, 440)}), down(268, 430, grown.stone))(rock);
    carve(rock, {.width = 46, .ledge = 34, .light = mix(toneAt(grown.stone, 0), white, .4), .shade = toneAt(grown.stone, 1), .seed = seed});
    reef.lay(rock);
    coral(reef, at(132, 410), 78, grown.coral, seed + 1);
    coral(reef, at(-146, 420), 46, grown.fan, seed + 2);
    anemone(reef, at(-124, 396), 30, grown.anemone);
    scallop(reef, at(106, 334), 17, -1.2, 0xffb0c8);
}

static void clamGarden(cairo_t* c, const SlotLook& look, std::string_view language) {
    constexpr Texts find{"FIND THE PEARL", "找出珍珠", "TÌM VIÊN NGỌC", "CARI MUTIARANYA", "หาไข่มุก"};
    look::shellStage(c);
    // A clam's place is its left edge, so half its width is added to find the middle. The rocks
    // below are set on the same middle.
    for (const Spot& at : record::clamsAt) glowSpot(c, {at.x + record::clam.size.width / 2, 220}, 170, {0xffd0e8, .5});
    Figure reef(c, Size{sceneWidth, sceneHeight});
    // false and true serve as the indices 0 and 1, which pair each clam's place with its own
    // growth.
    for (const bool right : {false, true}) clamRock(reef, record::clamsAt[right].x + record::clam.size.width / 2, overgrown[right]);
    bubblesOver(reef, {420, 130, 110, 240}, 12, 9, 5);
    place(c, reef.canvas, 4);
    // A manta and her two young look on.
    for (const auto& [at, size] : {std::pair{Point{395, 172}, Size{170, 152}}, {{42, 96}, {116, 104}}, {{802, 96}, {116, 104}}})
        placed([size](cairo_t* c) { symbolAt(c, look::starryManta, 0, size); }, at)(c);
    // The headline shares its middle with the large manta, which starts at 395 and is 170 wide:
    // 395 + 85 = 480.
    headline(c, look, in(find, language), {480, 124}, 32, 330, language);
}

// The reef goes on in the bar, between the amounts and the button, with sand along its foot.
static void reefInBar(cairo_t* c, Size size) {
    Figure reef(c, size);
    seaFan(reef, {640, 140}, 92, 0xe868d8, 4);
    coral(reef, {600, 142}, 66, 0xff6a5c, 7);
    tubeSponge(reef, {686, 144}, 54, 0xffc83c);
    // The sand is added after the fan, the coral and the sponge and buries their feet; the anemone
    // and the shells follow and lie on top of it. It begins at -20, so its left end stays out of
    // sight.
    reef.add(matter::stone, blob("-20,146 | 120,134 330,140 560,128 650,122 740,130 850,140 980,134 | 980,190 | -20,190 |"), down(122, size.h, {0xffe6b4, 0xc89860}));
    anemone(reef, {642, 132}, 24, 0x7cf0c0);
    scallop(reef, {578, 146}, 15, -1.2, 0xffb0c8);
    scallop(reef, {30, 148}, 13, -1.9, 0xb0d8ff);
    place(c, reef.canvas, 3);
}

static void addClams(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    // guess() is dereferenced without a test, so the record must describe this slot's double-up as
    // a guess panel. Some pictures below keep the reference, which means that the spec must
    // outlive the gallery.
    const slots::GuessPanelSpec& table = *game.spec.doubleUp.guess();
    gallery.add(game.spec.doubleUp.background.key, [&look](cairo_t* c, const Wanted& wanted) { clamGarden(c, look, wanted.language); });
    gallery.add(game.spec.total.titles[0].art.key, [&look](cairo_t* c, const Wanted& wanted) { numberPlate(c, look, wanted); });
    constexpr int moves = 4;
    // The four frames open the clam by 0, 1/3, 2/3 and 1. It is drawn empty here, since the pearl
    // is a picture of its own.
    gallery.addClip(record::clam.prefix, moves, [](cairo_t* c, const Wanted& wanted) { clam(c, wanted.size, double(wanted.frame) / (moves - 1)); });
    gallery.add(record::pearl.key, [](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        // A radius of .42 of the width leaves .08 free on each side for the outline.
        pearl(figure, middleOf(wanted), wanted.size.w * .42);
        figure.outline({0x0c1c44, .95});
        figure.canvas.put(c);
    });
    gallery.add(record::shine.key, [](cairo_t* c, const Wanted& wanted) {
        const Point middle = middleOf(wanted);
        added(all({painted(star(middle, 14, wanted.size.h * .5, wanted.size.h * .16), fading(middle, wanted.size.h * .5, {0xfff0b0, .8})),
                   painted(disc(middle, wanted.size.h * .5), fading(middle, wanted.size.h * .5, {0xffd0e0, .7}))}))(c);
    });
    // The index also picks the word from sides and the direction of the arrow, so the record must
    // list the left choice first and have no more than two.
    for (std::size_t side = 0; side < table.choices.size(); side++) {
        const slots::GuessPanelSpec::Choice& choice = table.choices[side];
        // The word and the factor are copied into the lambda, so it depends neither on the loop's
        // variable nor on the choice.
        gallery.add(choice.button.up.key, [&look, words = sides[side], factor = choice.factor](cairo_t* c, const Wanted& wanted) {
            const Area area{4, 4, wanted.size.w - 8, wanted.size.h - 13};
            panel(c, area, 30, hue::amber, look.rim(4));
            const std::string name = in(words, wanted.language);
            // fitted() chooses the lettering so that the longest translation stays within the
            // button, with 20 free on each side.
            label(c, name, fitted(name, look.face.at(28, 1, wanted.language), area.w - 40), {area.middle().x, area.y + area.h * .3},
                  {.line = 0x4c2404, .lineWidth = 2.4});
            metalLabel(c, numbered("×#", factor), {typeface::figures, 40}, {area.middle().x, area.y + area.h * .7},
                       {.line = 0x4c2404, .lineWidth = 3, .edge = 2});
        });
        gallery.add(choice.past, [side](cairo_t* c, const Wanted& wanted) {
            const Point middle = middleOf(wanted);
            // The arrow points left, with its tip 17 before the middle and its shaft ending 17
            // behind it. Being centred, it can be mirrored around middle.x for the other side.
            const Shape arrow = facet({middle + Point{-17, 0}, middle + Point{3, -17}, middle + Point{3, -7}, middle + Point{17, -7},
                                       middle + Point{17, 7}, middle + Point{3, 7}, middle + Point{3, 17}});
            Figure medal(c, wanted.size);
            pearl(medal, middle, wanted.size.w * .46, side == 0 ? 0x8ce0ff : 0xffb0cc);
            medal.add(matter::lacquered, side == 0 ? arrow : mirrored(arrow, middle.x), side == 0 ? 0x0c4c9c : 0xb01c5c);
            place(c, medal.canvas, 2);
        });
    }
    // The first sign is the strip with the history, and the second is the bar with the amounts.
    const auto [above, below] = std::pair{table.labels.signs[0].place.picture.key, table.labels.signs[1].place.picture.key};
    gallery.add(above, [&look, &table](cairo_t* c, const Wanted& wanted) {
        // The panel starts 30 above the picture, as far as its corners are round, so they are cut
        // off and it seems to hang from the upper edge. Its lower edge ends 10 above the
        // picture's.
        panel(c, {6, -30, wanted.size.w - 12, wanted.size.h + 20}, 30, look.panelHue(), look.rim(4), .9);
        panel(c, {50, 16, wanted.size.w - 100, 74}, 24, look.fieldHue(), look.rim(2), .8);
        const slots::GuessPanelSpec::History& history = table.history;
        for (int i = 0; i < history.length; i++) {  // a hollow for each pearl to come
            // The history's place is given in the scene's measure, so the sign's own x is
            // subtracted. With first.x 300, a sign at 250, a width of 40 and a pitch of 50, the
            // second hollow is at 300 - 250 + 20 + 50 = 120.
            const Point middle{history.first.x - table.labels.signs[0].place.at.x + history.first.width / 2 + i * history.pitch,
                               history.first.y + history.first.height / 2};
            painted(disc(middle, 23), around(middle, 23, {{0, alpha(look.base * .1, .9)}, {.8, alpha(look.base * .3, .8)}, {1, alpha(look.base * .1, .9)}}))(c);
            drawn(disc(middle, 23), alpha(look.panelHue().light, .4), 1.4)(c);
        }
    });
    gallery.add(below, [&look, &table](cairo_t* c, const Wanted& wanted) {
        // The amounts are placed in the scene, while this picture starts at the sign's upper edge;
        // subtracting top turns one into the other.
        const double top = table.labels.signs[1].place.at.y;
        // The left, right and lower edges lie outside the picture, so that just the upper edge of
        // the panel shows.
        panel(c, {-20, 8, wanted.size.w + 40, wanted.size.h + 30}, 20, look.panelHue(), look.rim(4), .9);
        // The reef comes between the panel and the boxes, so the sand can't cover the amounts.
        reefInBar(c, wanted.size);
        for (const bool won : {false, true}) {
            ::Area at = table.amounts[won].text.at;
            // at is a copy, so the shift leaves the record's place as it is. Index 0 is the stake
            // and index 1 the win.
            at.y -= top;
            valueBox(c, look, at, 0);
            valueName(c, look, in(won ? words::win : words::totalBet, wanted.language), 22, {at.x + at.width / 2, at.y - 20}, at.width);
        }
    });
}

// The doubling is written out in the words, while the buttons take their factors from the record,
// so the two have to be changed together.
constexpr Texts clamRule{"After a win you may stake it on one of two clams. One holds a pearl, which doubles the win; the empty one loses it.",
                         "赢奖后可投注两只贝壳之一：找到珍珠奖金翻倍，空贝则失去奖金。",
                         "Sau khi thắng, bạn có thể đặt tiền thắng vào một trong hai con trai. Con có ngọc nhân đôi tiền, con rỗng thì mất.",
                         "Setelah menang, kemenangan bisa dipertaruhkan pada salah satu dari dua kerang. Yang berisi mutiara menggandakannya, yang kosong menghanguskannya.",
                         "หลังชนะ นำรางวัลไปเดิมพันหอยหนึ่งในสองตัวได้ ตัวที่มีไข่มุกเพิ่มรางวัลเป็นสองเท่า ตัวเปล่าเสียรางวัล"};

// Shows both outcomes side by side, each in half of the width: the left clam closed and the right
// one open with the pearl.
static void clamsInSmall(cairo_t* c, Size size) {
    for (const bool right : {false, true})
        placed([&](cairo_t* c) { clam(c, {size.w / 2, size.h}, right ? 1 : 0, right); }, {right ? size.w / 2 : 0, 0})(c);
}

SlotFeatures describe() {
    // The least number of cells is read from the record, so that rule follows a change there. The
    // named members below must stay in the order in which SlotFeatures declares them, as C++
    // requires.
    return {.rules = {{"A", words::ruleFever, record::fever.leastCells}, {slots::scatter, words::ruleLight, 30}},
            .pictures = [](Gallery& gallery, const SlotGame& game) {
        gallery.add(record::plate.key, [](cairo_t* c, const Wanted& wanted) {
            filled(around(middleOf(wanted), wanted.size.w * .7, {0x40b0e8, 0x146cb8, 0x083c80}))(c);
        });
        addSharks(gallery);
        addFever(gallery, game.look);
        addBonus(gallery, game);
        addClams(gallery, game);
    }, .doubleUp = clamRule, .doubleUpPicture = clamsInSmall};
}

}  // namespace art::features::slot_quillomar2
