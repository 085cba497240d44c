/*
 * Fills in the look of one slot game and draws two of its extra pictures. The function dress
 * writes colours, symbols, reel material, scene and frame into a SlotLook and leaves a callback in
 * it, which registers further pictures once it is given a gallery. The two static functions each
 * draw one picture from a Wanted, which carries the size, the language and the frame number, and
 * they keep nothing between calls. Both work from back to front, so the order of the calls is the
 * order of depth.
 */
#include "media/parts/Bulbs.h"
#include "media/parts/Scenery.h"
#include "media/slots/Machine.h"
#include "media/slots/games/slot_palvorin/Symbols.h"
#include "media/slots/words.h"

namespace art::slot_palvorin {

// The counter of free games: its number stands in a camera's lens, above the words.
static void counterLens(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    const Point middle{wanted.size.w / 2, 57};
    Figure lens(c, wanted.size);
    // The corner radius of 41 is half the height of 82, so the rim has fully round ends. The glass
    // inside is 7 units smaller on each side and keeps the same form with radius 34. The rim ends
    // at y 98, just above the words at 108.
    lens.add(matter::forged(metal::silver, 4), plate(middle.x - 58, middle.y - 41, 116, 82, 41));
    lens.add(matter::gem, plate(middle.x - 51, middle.y - 34, 102, 68, 34), around(middle, 56, {0x080820, 0x282888, 0x4888e8}));
    place(c, lens.canvas, 3);
    headline(c, look, in(words::freeGames, wanted.language), {middle.x, 108}, 20, wanted.size.w - 50, wanted.language);
}

// Six toys that hang over the ballerina, each from a string of lights. For every toss that is won, one more string is
// lit.
static void toyStrings(cairo_t* c, const Wanted& wanted) {
    constexpr int strings = 6;
    const double middle = wanted.size.w / 2;
    constexpr Point foot{152, 528};
    // The frame number is the count of tosses won, so the glow grows with it: from radius 150 and
    // strength .25 at frame 0 to radius 210 and strength .67 at frame 6.
    glowSpot(c, foot - Point{0, 130}, 150 + 10 * wanted.frame, {0x7ff0d0, .25 + .07 * wanted.frame});
    Figure rig(c, wanted.size);
    // A piece of cloth like a night sky, which separates the toys from the things on the shelves.
    const Line hem{{middle + 141, 166, corner}, {middle + 94, 190}, {middle + 47, 170, corner}, {middle, 198}, {middle - 47, 170, corner},
                   {middle - 94, 190}, {middle - 141, 166, corner}};
    // The hem runs from right to left because it continues the top edge, which runs from left to
    // right; together they close the outline. The same line is then drawn in gold as a trim.
    rig.add(matter::silk, blob(joined({{{middle - 141, 36}, {middle + 141, 36}}, hem})), down(36, 196, {0x281c78, 0x6840c0}), [&](cairo_t* c) {
        drawn(curve(hem), 0xffd060, 9)(c);
        for (const Point at : Line("30,60 62,124 104,52 136,178 200,56 232,140 268,70 180,120 90,164"))
            painted(star(at + Point{middle - 152, 0}, 4, 6, 1.8), {0xfff4c0, .8})(c);
    });
    rig.add(matter::cast(metal::gold), wire({{middle - 144, 36}, {middle + 144, 36}}, 8));
    std::vector<Point> lamps;
    for (int i = 0; i < strings; i++) {
        // Spreads the strings over -1 to 1 and hangs them in an arc. String 0 has out = -1, so it
        // is 114 left of the middle at y 88, while string 2 has out = -.2 and hangs at about y
        // 130. The 2.5 is half of the last index, so it must change together with the number of
        // strings.
        const double out = (i - 2.5) / 2.5, x = middle + out * 114, y = 132 - 44 * out * out;
        const bool lit = i < wanted.frame;
        const Line cable{{middle + out * 90, 38}, {x - out * 6, y * .6}, {x, y + 18}};  // the cable ends behind the toy
        rig.mark(drawn(curve(cable), 0xa890e0, 2));
        constexpr std::uint32_t lights[] = {0xffd848, 0xff5890, 0x40e0ff};
        // Starts at the index of the string, so that neighbouring strings begin with different
        // colours.
        int number = i;
        for (const Point at : placesAlong(cable, 17)) {
            lit ? bulb(rig, at, 4.6, lights[number++ % 3]) : rig.mark(disc(at, 3.8), 0x9078c8);
            // The places are kept until the rig is on the canvas, because the glow has to lie over
            // the finished picture.
            if (lit) lamps.push_back(at);
        }
        // Kinds for toyOnShelf, one for each string; the list needs as many entries as there are
        // strings.
        constexpr int toys[] = {6, 1, 5, 3, 0, 7};
        // The toy has a layer of its own so that the tint for an unlit string colours the toy
        // alone and not the cloth behind it.
        Layer toy(c, {x - 40, y - 14, 80, 90});
        placed([&](cairo_t* c) {
            Figure figure(c, Area{-44, -84, 88, 92});
            toyOnShelf(figure, {0, 0}, toys[i]);
            figure.outline({0x281030, .9}, 1.4);
            figure.canvas.put(c);
        }, {x, y + 40}, .72)(toy);
        if (!lit) tint(toy, filled({0x7c68c0, .62}));
        rig.lay(toy);
    }
    place(c, rig.canvas, 3);
    for (const Point at : lamps) glowSpot(c, at, 16, {0xffe080, .7});
    Figure dais(c, wanted.size);
    dais.add(matter::lacquer(5), plate(foot.x - 112, foot.y, 224, 30, 8), down(foot.y, foot.y + 30, {0xff88b8, 0xb02868}));
    dais.add(matter::cast(metal::gold), oval(foot, 122, 17));
    dais.add(matter::cloth, oval(foot - Point{0, 3}, 110, 13), 0xfff0f8);
    place(c, dais.canvas, 3);
    // Frames 0 to 6 give phases from 0 to 6/7, so the seven pictures divide one round of her
    // movement evenly and the phase stays below 1.
    placed([&](cairo_t* c) { symbolAt(c, ballerina, wanted.frame / 7., {330, 295}); }, {foot.x - 165, foot.y - 290})(c);
}

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.base = 0x7c1c4c;
    look.symbols = {{"icon_scatter", flashingCamera}, {"icon_wild", windUpBallerina}, {"icon_condom", bonbon},
                    {"icon_toy2", teddy},             {"icon_toy", rockingHorse},     {"icon_photo", snapshot}};
    // The title's typeface has round letters, which would be hard to read with stripes.
    look.face.rankFace = typeface::sport.rankFace;
    look.reelMaterial = reelMaterial::canvas;
    look.ranks = letters::striped();
    look.scene = scene;
    look.frame = {.metal = &metal::silver,
                  .enamel = {0x483858, 0x282038, 0x201828},
                  .glow = 0x7ff0d0,
                  .repeat = 16,
                  // The relief looks like the holes of a film.
                  .relief = [](double length, int) { return plate(length / 2 - 4, -4.5, 8, 9, 2); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place,
                               Point inward) { block(figure, place - inward * 4, 30, inward.x > 0 ? 0x28a8f0 : 0xffa818, inward.x * -.2); },
                  .crest = [](Figure& figure, Point centre) { camera(figure, centre, .7); }};
    look.pattern = [](Point centre, double size) { return heart(centre, size * .5); };
    // The width follows from the height alone: a height of 20 gives a box 24.8 wide. The second
    // parameter is left unused.
    look.lineBox = [](Point middle, double, double h) { return plate(middle.x - h * .62, middle.y - h / 2, h * 1.24, h, 6); };
    look.more = [](Gallery& gallery, const SlotGame& game) {
        // The game is captured by copy, so the picture does not depend on the reference that was
        // passed to this callback.
        gallery.add("txt_freeSpinRemaining", [game](cairo_t* c, const Wanted& wanted) { counterLens(c, game.look, wanted); });
        addTossHero(gallery, game, ballerina);
        // The result is dereferenced directly, so this look needs a game whose double-up is played
        // with tosses.
        const slots::TossPanelSpec& table = *game.spec.doubleUp.toss();
        // One frame more than the highest number of wins, since no win at all is a picture too.
        gallery.addClip(table.progress.prefix, table.mostWins + 1, toyStrings);
    };
}

}  // namespace art::slot_palvorin
