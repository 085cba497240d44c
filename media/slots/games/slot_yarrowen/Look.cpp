/*
 * Fills in the look of the slot and draws the frogs that the player picks from. `dress` mostly
 * stores functions, and their drawing happens when these are called later. `onStone` makes a pair
 * of them for each frog, one at rest and one for the pick, and both run through a single `draw`,
 * so the two states share all their shapes. The resting frogs come back at a small size as guests
 * beside the reels.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_yarrowen {

// The values serve as index into `skins` in `frog`, so the order here and the order of the colours
// there must change together.
enum class Frog { thin, fat, small };

// A frog whose chin lies at `at`. While `joy` goes from 0 to 1, his eyes, mouth and arms open.
static void frog(Figure& figure, Frog kind, Point at, double joy) {
    constexpr std::uint32_t skins[] = {0x70c828, 0x38b058, 0xa8c830};
    const Colour skin = skins[int(kind)];
    const double wide = kind == Frog::fat ? 1.25 : kind == Frog::thin ? .84 : .8, tall = kind == Frog::thin ? 1.25 : kind == Frog::small ? .7 : 1;
    // Offsets for body and limbs are stretched both ways. The head below uses `wide` only, so a
    // thin or small frog keeps a head of normal height.
    const auto on = [&](double x, double y) { return at + Point{x * wide, y * tall}; };
    const Paint coat = around(at + Point{-10, -18}, 62, {{0, mix(skin, 0xf8ffb0, .6)}, {.5, skin}, {1, skin * .4}});
    for (const double side : {-1., 1.}) {
        const Point hip = on(side * 21, 27);
        figure.add(matter::wax, oval(hip, 13 * wide, 9, side * .4), coat);
        figure.add(matter::wax, together({wire({hip, on(side * (kind == Frog::thin ? -6 : 30), 36)}, 7),
                oval(on(side * (kind == Frog::thin ? -14 : 34), 37), 9, 4.4)}), coat);
        // Shoulder, elbow and hand. The shoulder stays, while the hand goes from 30 below the chin
        // to 26 above it, both times `tall`.
        figure.add(matter::wax, strand({on(side * 17, 8), on(side * 29, lerp(18, -2, joy)), on(side * lerp(24, 37, joy), lerp(30, -26, joy))}, 9, 6), coat);
        // Fingers, wide eyes and the open mouth all switch on above .3, at once and not gradually.
        // `palm` repeats the last point of the arm, and the two must stay equal or the fingers
        // come off the hand.
        if (joy > .3)
            for (const double angle : {-.7, 0., .7}) {
                const Point palm = on(side * lerp(24, 37, joy), lerp(30, -26, joy));
                figure.add(matter::wax, together({wire({palm, palm + dial(angle, 7)}, 3), disc(palm + dial(angle, 8), 2.8)}), coat);
            }
    }
    figure.add(matter::wax, oval(on(0, 17), 23 * wide, 19 * tall), coat, painted(oval(on(0, 22), 15 * wide, 14 * tall), {0xfff8d0, .92}));
    figure.add(matter::wax, together({oval(at + Point{0, -5}, 27 * wide, 17), disc(at + Point{-14 * wide, -18}, 10), disc(at + Point{14 * wide, -18}, 10)}),
               coat);
    for (const double side : {-1., 1.}) {
        roundEye(figure, {.centre = at + Point{side * 14 * wide, -19}, .radius = 7.4, .bright = 0xffe860, .dark = 0xc87810, .lid = skin, .pupil = .55,
                          .closed = joy > .3 ? 0 : kind == Frog::fat ? .55 : .2});
        figure.smudge(oval(at + Point{side * 20 * wide, -1}, 5, 3.6), {0xff7060, .7}, 1.4);
    }
    if (joy > .3)
        figure.mark(painted(blob({{at + Point{-14 * wide, -3}, corner}, at + Point{0, 0}, {at + Point{14 * wide, -3}, corner}, at + Point{0, 15}}), 0x701420,
                            painted(oval(at + Point{0, 11}, 8, 5), 0xff8090)));
    else
        figure.mark(drawn(curve({at + Point{-16 * wide, -4}, at + Point{0, kind == Frog::small ? 0. : 4.}, at + Point{16 * wide, -4}}), skin * .3, 2.4));
}

// One of the frogs from which the player picks. It sits on a stone and holds an umbrella. When the frog is picked, the
// umbrella snaps shut, and the frog leaps into the rain.
static CoverArt onStone(Colour paper, Frog kind) {
    const auto draw = [=](Figure& figure, double fold, double sway) {
        // The leap is highest near fold = .45 and over near .91. Without the limit of 1, the sine
        // would turn negative at the end and push the frog about 8 below its place.
        const double joy = smooth(.2, .6, fold), up = 26 * std::sin(pi * std::min(1., fold * 1.1)) * (fold > 0 ? 1 : 0);
        figure.mark(oval({72, 126}, 62, 7), {0xd8f4f0, .35});  // the water around the stone
        figure.add(matter::stone, blob("18,114 | 20,124 44,131 72,132 100,131 124,124 126,114 |"), down(112, 132, {0x788884, 0x2c3c40}));
        figure.add(matter::stone, oval({72, 114}, 54, 12), down(102, 126, {0xd0dcd4, 0x8c9c98}), all({
            painted(oval({40, 118}, 26, 7), {0x78a848, .55}), painted(oval({112, 110}, 20, 5), {0x78a848, .45}),
            drawn(curve("62,104 70,112 64,118 76,126"), {0x3c4c50, .5}, 1.4)}));
        if (joy > 0)
            for (int i = -4; i <= 4; i++) drop(figure, Point{60, 108} + dial(i * .34, 30 + 26 * joy - std::abs(i) * 3), 11 + 5 * joy,
                    0x98e8ff);  // splashing water
        // The umbrella is fully shut at fold = .3, before it is left out at joy = .5. The hand on
        // its handle goes by the same condition.
        if (joy < .5) sideUmbrella(figure, paper, 1 - smooth(0, .3, fold), .14 + sway);
        // The chin rests at y = 82. The leap adds a rise that passes, and `joy` one that stays, so
        // the frog ends at about (72, 58), over the middle of the stone.
        frog(figure, kind, {joy < .5 ? 56. : lerp(56, 72, joy), 82 - up - 24 * joy}, joy);
        // The frog's hand on the umbrella's handle.
        if (joy < .5) figure.add(matter::wax, oval({77, 96}, 6, 4.4, -.4), 0x78d040);
        figure.outline({0x101c20, .95});
    };
    // At rest only the sway depends on the phase. The pick starts from a sway of 0, with the
    // umbrella at its plain lean of .14.
    return {[=](Figure& figure, double phase) { draw(figure, 0, .05 * swing(phase)); }, [=](Figure& figure, double t) { draw(figure, t, 0); }};
}

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::water;
    look.symbols = {{"S1", stoneLantern}, {"W1", heron}, {"B1", waterSpout}, {"A", carp}, {"B", paperDoor}, {"C", iris},
                    {"D", dwarfPine}, {"E", foldingFan}, {"F", sandals}, {"G", teaCup}, {"H", umbrella}};
    look.winner = cheering(heronCheers, 0x141830);
    look.companion = cheering(catCheers, 0x2c1008);
    look.winScenery = winScenery();
    look.reels = 0x12709c;
    // The covers made here are temporaries, so the captures keep the two drawing functions as
    // values of their own. They use the colours of the first two covers below.
    look.scene = [fat = onStone(0xe82c28, Frog::fat).closed, thin = onStone(0x7c48e0, Frog::thin).closed](cairo_t* c, bool clear) {
        scene(c, clear);
        // The guests get a layer of their own above the finished scene. Heron and cat are pictures
        // of 300 by 340, shrunk to 165 by 187 and placed evenly around x = 480.
        Layer pond(c, {0, 0, sceneWidth, sceneHeight});
        Figure guests(pond);  // animals that watch the reels
        for (const auto& [frog, at] : {std::pair{fat, Point{846, 226}}, {thin, {898, 268}}})
            guests.stamp(placed([&](cairo_t* c) { drawnSymbol(c, frog, .2).put(c); }, at, .4));
        pasted(guests, {300, 340}, {84, 398}, .55, heronCheers);
        pasted(guests, {300, 340}, {876, 398}, .55, catCheers);
        place(pond, guests.canvas, 4);
        pond.put(c);
    };
    // The bonus has the rainy scene without the guests.
    look.bonusScene = [](cairo_t* c) { scene(c, false); };
    look.covers = {onStone(0xe82c28, Frog::fat), onStone(0x7c48e0, Frog::thin), onStone(0xf8a818, Frog::small)};
    look.frame = {.metal = &metal::gold,
                  .enamel = {0xf05038, 0xb82018, 0x680c10},
                  .glow = 0xffd080,
                  .repeat = 22,
                  .relief = [](double length, int) { return moved(waveScroll(length, 10), {0, 5}); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { umbrellaTop(figure, place, 21, 0xe82c28); },
                  .crest = [](Figure& figure, Point centre) { umbrellaTop(figure, centre, 22, 0xe82c28); }};
    // Both rings are .08 of `size` thick, so the pattern keeps its proportions at any size.
    look.pattern = [](Point centre, double size) { return together({ring(centre, size * .8, size * .72), ring(centre, size * .42, size * .34)}); };
    look.lineBox = [](Point middle, double w, double h) { return oval(middle, w / 2, h / 2); };
}

}  // namespace art::slot_yarrowen
