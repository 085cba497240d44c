// A saloon's porch at sundown: the prairie behind, and a leather-railed table with teal cloth.
#include "media/multiplayer/MultiplayerLook.h"
#include "media/multiplayer/pokerWords.h"
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Horses.h"
#include "media/parts/Panels.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/Chips.h"
#include "media/tables/Felt.h"

namespace art::casino_texas_multiplayer {

// The tile and the blank chip both take this hue, so a change here alters the two together.
constexpr std::uint32_t teal = 0x45bcc8;

// `left` and `right` bound the flat top; the foot spreads past them by .35 of the height on each
// side. The mesa from 86 to 208 with its top at 84 and its foot at 150 has a slope of 23.1, so its
// base runs from about 63 to 231.
static void mesa(cairo_t* c, double left, double right, double top, double foot, Colour rock) {
    const double slope = (foot - top) * .35;
    painted(facet({{left - slope, foot}, {left, top + 10}, {left + 6, top}, {right - 9, top}, {right, top + 12}, {right + slope, foot}}),
            down(top, foot, {{0, mix(rock, 0xffb060, .35)}, {1, rock}}), [=](cairo_t* c) {
                // The cracks start between the top's two edges, 8 units below it, and the noise
                // bends their lower ends so that they don't fall as parallel rules.
                for (double x = left; x < right; x += 11) drawn(curve({{x, top + 8}, {x - 3 + noise(x, top) * 6, foot}}), {0x3a1024, .3}, 3)(c);
            })(c);
}

// All lengths and widths are shares of `height`, so a cactus keeps its form at any size. The left
// arm leaves the trunk lower than the right one and ends at .74 of the height, against .9, which
// keeps the outline from being symmetrical.
static void cactus(cairo_t* c, Point foot, double height) {
    const double arm = height * .26;
    const auto limb = [&](Line line, double width) { return wire(std::move(line), width); };
    painted(together({limb({foot, foot - Point{0, height}}, height * .17),
                      limb({foot - Point{0, height * .38}, {foot.x - arm, foot.y - height * .42, corner}, {foot.x - arm, foot.y - height * .74}}, height * .12),
                      limb({foot - Point{0, height * .5}, {foot.x + arm, foot.y - height * .54, corner}, {foot.x + arm, foot.y - height * .9}}, height * .12)}),
            0x2c1030)(c);
}

// Everything hangs from `hook`: 26 units of wire, the cap down to 42, the glass from 42 to 76 and
// the base down to 84. Whoever moves a lantern must move its glow in `saloon` too, as that is
// placed separately.
static void lantern(Figure& figure, Point hook) {
    figure.add(matter::cast(metal::iron), wire({hook, hook + Point{0, 26}}, 3));
    figure.add(matter::forged(metal::brass, 3),
               blob({{hook.x - 17, hook.y + 42, corner}, {hook.x - 8, hook.y + 26}, {hook.x + 8, hook.y + 26}, {hook.x + 17, hook.y + 42, corner}}));
    // The glass goes in before the flame, so the flame is drawn over it, and the base comes last
    // to cover the glass's lower edge, which it overlaps by one unit.
    figure.add(matter::glass, plate(hook.x - 13, hook.y + 42, 26, 34, 8), 0xffd890);
    flame(figure, hook + Point{0, 73}, 24);
    figure.add(matter::forged(metal::brass, 3), plate(hook.x - 17, hook.y + 75, 34, 9, 4));
}

// A woven rug on which the table stands, in warm colours and lit by the lamps.
static void prairieRug(cairo_t* c, const Area& area) {
    // The rug gets a layer of its own, so that the pattern, the border and the weave are finished
    // before the whole is placed with its shadow.
    Layer rug(c, area);
    filled(down(area.y, area.y + area.h, {0xc04428, 0x8a2420}))(rug);
    // Rows are counted from the bottom edge upwards. On the saloon's rug, 436 high, ten rows fit
    // the condition; the last is centred at 184, just above the top edge at 188, so its lower half
    // still fills the strip there.
    for (int row = 0; row * 46 < area.h; ++row)
        for (double x = area.x - 20; x < area.x + area.w + 40; x += 56) {
            // Odd rows are shifted by 28, half of the 56 between neighbours, so the diamonds
            // interlock.
            const Point at{x + row % 2 * 28, area.y + area.h - 26. - 46 * row};
            // The sizes must go from large to small, since each diamond is painted over the one
            // before it.
            for (const auto& [size, colour] : {std::pair{26., 0xe8b060u}, {18., 0x1c6470u}, {9., 0xf4e4c0u}})
                painted(facet({at + Point{-size, 0}, at + Point{0, -size * .72}, at + Point{size, 0}, at + Point{0, size * .72}}), {colour, .75})(rug);
        }
    drawn(plate(area.grown(-13)), 0x1c6470, 20)(rug);
    for (const double inset : {4., 23.}) drawn(plate(area.grown(-inset)), 0xf4d080, 3)(rug);
    // The same inset as the broad stroke's, which puts the little stars on its middle line.
    const Area band = area.grown(-13);
    for (const LinePoint& at : placesAlong(edgeOf(band), 20))
        painted(star(at, 4, 8, 4), 0xf4a850)(rug);
    weave(rug);
    // This second layer, empty and as large as the rug, takes the light and shade that go over the
    // rug at the end.
    Layer fringe = rug.blank();
    place(c, rug, 3);
    for (double y = area.y + 4; y < area.y + area.h; y += 6)
        for (const double side : {-1., 1.}) {
            // The threads are drawn straight on the picture because they reach 12 units beyond the
            // rug's area, for which the layers were made.
            const double x = side < 0 ? area.x : area.x + area.w;
            drawn(curve({{x, y}, {x + side * 12, y + 1.5}}), 0xe8d0a0, 2)(c);
        }
    filled(down(area.y, area.y + area.h, {{0, {0x180604, .5}}, {.5, {0x180604, .1}}, {1, {0x180604, .35}}}))(fringe);
    fringe.put(c);
}

// A rider who waves his hat, dark against the setting sun.
static void riderAtSundown(cairo_t* c, Point corner, double size) {
    constexpr Colour dusk = 0x34102c;
    // The margins leave room for the hat, which is held about 25 units above the horse's origin:
    // at a size of .72 that is 18, within the 24 kept above the corner.
    Figure both(c, Area{corner.x - 20, corner.y - 24, 150 * size + 40, 134 * size + 40});
    rearingHorse(both, {{0x5a2440, dusk, 0x1c0818}, {0x6a2c44, dusk, 0x1c0818}}, {corner, size});
    // Scaling comes before moving, so that the corner itself isn't scaled. The rider can thus be
    // drawn in the horse's own units and stays in the saddle at any size.
    const auto on = [=](const Shape& shape) { return moved(scaled(shape, {}, size, size), corner); };
    both.add(matter::cloth, on(strand("54,54 70,66 66,90", 15, 9)), dusk);
    both.add(matter::cloth, on(strand("54,54 48,38 45,22", 19, 22)), 0x5c2038);
    both.add(matter::cloth, on(strand("50,26 64,36 80,34", 8, 6)), 0x5c2038);
    // The raised arm ends at 20,-6, right under the hat's brim at 17,-12; move the two together.
    both.add(matter::cloth, on(strand("42,24 28,14 20,-6", 8, 6)), 0x5c2038);
    both.add(matter::skin, on(oval({46, 8}, 7, 8.6)), 0x7a3844);
    both.add(matter::hide, on(together({oval({17, -12}, 17, 5, -.5), oval({13, -17}, 9, 8, -.5)})), dusk);
    // Horse and rider share one figure, so the golden line runs round both as a single silhouette.
    both.outline({0xffd070, .9}, 1);
    both.canvas.put(c);
}

// The colours of the gold leaf on the cloth.
static Paint gilt(double top, double bottom) { return down(top, bottom, {0xfff0a8, 0xffc44c, 0xc88424}); }

// The skull is drawn about the origin and just its right horn and eye are given. `both` mirrors a
// shape at x = 0 before `at` shrinks it and moves it to `middle`, so the halves match wherever the
// head is put.
static void longhorn(cairo_t* c, Point middle) {
    const auto at = [=](const Shape& shape) { return moved(scaled(shape, {}, .86, .86), middle); };
    const auto both = [=](const Shape& shape) { return at(together({shape, mirrored(shape, 0)})); };
    const Shape skull = together({both(strand("10,-24 38,-34 58,-24 66,-50", 13, 2)), at(blob("-17,-30 0,-36 17,-30 20,-12 12,12 11,36 0,44 -11,36 -12,12 -20,-12"))});
    // The dark stroke comes first; the gold then covers its inner half and leaves a thin rim
    // outside.
    drawn(skull, {0x042a30, .7}, 5)(c);
    painted(skull, gilt(middle.y - 50, middle.y + 44))(c);
    painted(both(together({oval({10, -10}, 4.4, 6, .4), leaf({4, 34}, {6, 18}, 2.6)})), 0x06343c)(c);
}

// A star whose points are each half lit and half shaded.
static void loneStar(cairo_t* c, Point middle, double size) {
    // Each turn of the loop paints one point as two triangles that meet on the line from the
    // middle to the tip. The notches lie pi / 5 to either side, halfway to the next tip, at .4 of
    // the size. The outline below uses the same .4, without which it would leave the facets.
    for (int point = 0; point < 5; ++point) {
        const double angle = point * 2 * pi / 5;
        const Point tip = middle + dial(angle, size);
        painted(facet({middle, middle + dial(angle - pi / 5, size * .4), tip}), {0x4cf0dc, .3})(c);
        painted(facet({middle, middle + dial(angle + pi / 5, size * .4), tip}), {0x02383e, .5})(c);
    }
    drawn(star(middle, 5, size, size * .4), {0xffd870, .9}, 2.4)(c);
}

static void cloth(cairo_t* c, const Area& area) {
    Layer baize(c, area);
    felt(baize, area, 0x14a89c, 0x08504c);
    // The marks are gathered in a layer of their own, so that `weave` can be laid on them alone
    // before they join the felt.
    Layer print = baize.blank();
    const Point middle = area.middle();
    // The dark band is 15 wide, from 5.5 to 20.5 inside the edge, and the gold lines at 5 and 21
    // frame it. Their corner radii shrink with the inset, which keeps the curves parallel.
    drawn(plate(area.grown(-13), 150), 0x0a4a54, 15)(print);
    for (const double in : {5., 21.}) drawn(plate(area.grown(-in), 156 - in), 0xffc85a, 2.4)(print);
    loneStar(print, middle, 146);
    for (int place = 0; place < 5; ++place) {
        // Five places for the shared cards, with gaps of 5: the last ends at 280 + 324 + 76 = 680,
        // so the row is centred on x = 480. These are fixed picture units and don't follow `area`;
        // if the table moves, they must be moved as well.
        const Area card{280. + 81 * place, 248, 76, 108};
        painted(plate(card, 7), {0x04383c, .55})(print);
        drawn(plate(card, 7), 0xffc85a, 2.4)(print);
        painted(star(card.middle(), 5, 19, 8), {0xffc85a, .6})(print);
    }
    for (const double side : {-1., 1.}) longhorn(print, middle + Point{side * 268, 2});
    weave(print);
    print.put(baize);
    filled(around({480, 250}, 60, 420, {{0, {0xffe0a0, .3}}, {.5, {0, 0}}, {1, {0x021418, .3}}}))(baize);
    // The felt was laid as a rectangle. A radius of 156, half the baize's height of 312, trims it
    // to round ends, and this comes before the inner shadow so that the shadow is made from the
    // final outline.
    fade(baize, painted(plate(area, 156), white));
    innerShadow(baize, {0x021418, .7}, {0, 4}, 9);
    baize.put(c);
}

// The table. Its rail is of red leather, with silver discs that hold turquoises.
static void pokerTable(cairo_t* c) {
    // The plates are stacked from the largest to the smallest, and each leaves a ring of the one
    // beneath in view. Every radius is half its plate's height: 190 for the rail, 380 high, 200
    // and 193 for the two grown plates, and 162 for the gold edge round the baize. Keep that when
    // a size changes, or the ends are no longer half circles.
    const Area rail{84, 112, 792, 380}, baize = rail.grown(-34);
    Figure table(c);
    table.add(matter::wood, plate(rail.grown(10), 200), 0x7a3c18);
    table.add(matter::forged(metal::gold, 3), plate(rail.grown(3), 193));
    table.add(matter::hide, plate(rail, 190), down(112, 492, {0xb03428, 0x7a1c1c}));
    table.add(matter::forged(metal::gold, 4), plate(baize.grown(6), 162));
    const Area seam = rail.grown(-15);
    const double round = seam.h / 2;
    // The line starts at the left end of the upper straight, goes round the right end from top to
    // bottom, then round the left end back to its start. The straights need no points of their
    // own, as they join the two arcs.
    Line stitches{{seam.x + round, seam.y}};
    for (int i = 0; i <= 16; ++i) stitches.push_back(Point{seam.x + seam.w - round, seam.middle().y} + dial(i * pi / 16, round));
    for (int i = 0; i <= 16; ++i) stitches.push_back(Point{seam.x + round, seam.middle().y} + dial(pi + i * pi / 16, round));
    Line studs = placesAlong(stitches, 21.6);
    studs.pop_back();  // the last stud lies where the first does
    for (int i = 0; const LinePoint& stud : studs) {
        // The counter rises before the branch is taken, so `continue` can't skip it. Studs 0, 4, 8
        // and so on become silver discs, with three plain rivets after each.
        if (i++ % 4) {
            rivet(table, stud, 3.4, metal::gold);
            continue;
        }
        table.add(matter::forged(metal::steel, 3), disc(stud, 11.5));
        table.add(matter::gem, disc(stud, 6.5), 0x1cc8d8);
    }
    // The cloth goes on after the finished table, whose shadow must lie beneath both.
    place(c, table.canvas, 8);
    cloth(c, baize);
}

// Painted from back to front: sky and mesas, rider, porch, lamplight, mare, hitching rail, rug and
// table. Each step hides the loose ends of those before it, so the order matters.
static void saloon(cairo_t* c) {
    Layer prairie(c, Area{0, 0, 960, 190});
    sky(prairie, {0x5a2a6a, 0xd85a4a, 0xffa84c, 0xffd890}, {{350, 128}, 0xffe8a0}, {0xffb890, .35, 4, 120});
    mesa(prairie, 86, 208, 84, 150, 0x8a3444), mesa(prairie, 560, 640, 100, 150, 0x9a4448), mesa(prairie, 680, 880, 72, 150, 0x7a2c40);
    ridge(prairie, {.y = 146, .height = 10, .crest = 0x8a4030, .foot = 0x4a1c24});
    cactus(prairie, {594, 152}, 58), cactus(prairie, {408, 152}, 46);
    // The dark ground has to be filled first, as it covers the whole picture while the prairie is
    // just a strip 190 high. It shows again as the seams between the planks.
    filled(0x1c0c08)(c), prairie.put(c);
    riderAtSundown(c, {300, 36}, .72);
    Figure porch(c);
    Matter board = matter::wood;
    board.relief = Relief::bevelled, board.edge = 4;
    // Planks are 53 high at steps of 54, which leaves a seam one unit wide. The noise gives each
    // its own brightness.
    for (int plank = 0; plank < 9; ++plank)
        porch.add(board, plate(-10, 168 + plank * 54, 980, 53, 2), Colour(0x9a5c30) * (.75 + .35 * noise(plank * 5.3, 2)), [plank](cairo_t* c) {
            for (int grain = 0; grain < 5; ++grain) {
                Line line;
                // The lines of one plank differ by just .4 in the noise's second coordinate and so
                // run nearly alike, while a step of 7 gives the next plank another pattern. They
                // start and end beyond the plank's ends.
                for (double x = -20; x < 1060; x += 60) line.push_back({x, 176 + plank * 54 + grain * 9 + 9 * noise(x / 130, plank * 7 + grain * .4)});
                drawn(curve(line), {0x1c0806, .22}, 1.6)(c);
            }
        });
    for (const double x : {-6., 936.}) porch.add(matter::wood, plate(x, -10, 30, 200, 4), down(0, 190, {0x8a5228, 0x5a3018}));
    porch.add(matter::wood, plate(-10, -8, 980, 24, 4), 0x7a4622);
    for (const double x : {108., 628.}) lantern(porch, {x, 14});
    porch.canvas.put(c);
    // The glow goes over the finished porch, 60 below the hook at 14 and so within the lantern's
    // glass. The x values must match those of the lanterns.
    for (const double x : {108., 628.}) glowSpot(c, {x, 74}, 170, {0xffa040, .45});

    Figure mare(c, Area{780, 40, 190, 200});  // a mare who looks into the porch
    // Head and bridle take the same placement; give them different ones and the straps leave the
    // head.
    const Placement poll{{894, 92}, .76, .1, true};
    horseHead(mare, {{0xffc88c, 0xc87c40, 0x743c1c}, {0xfffbe8, 0xf4dca8, 0xa87840}, 0x8a5c50}, poll);
    bridle(mare, poll, 0x8a2c1c, metal::gold);
    // The part kept ends at 40 + 129 = 169, just under the first plank's upper edge at 168. The
    // mare needs a figure of her own for this, since the cut would otherwise take the porch with
    // it.
    fade(mare.canvas, painted(plate(780, 40, 190, 129), white));  // hides what the porch's floor covers
    mare.outline({0x200c08, .9}, 1.4);
    place(c, mare.canvas, 4);
    Figure hitch(c, Area{790, 130, 170, 90});  // the rail to which the mare is tied
    for (const double x : {812., 934.}) hitch.add(matter::wood, plate(x - 8, 146, 16, 62, 4), 0x7a4422);
    hitch.add(matter::wood, wire({{796, 160}, {970, 160}}, 14), down(152, 168, {0xb87840, 0x5c3018}));
    // The rail's wood runs from 153 to 167; the two loops go from 152 to 169 and so seem to pass
    // round it, and the third strap hangs loose from them.
    hitch.add(matter::hide, together({wire({{868, 152}, {872, 169}}, 4), wire({{876, 152}, {880, 169}}, 4), wire({{874, 168}, {866, 190}}, 3.4)}), 0x8a2c1c);
    place(c, hitch.canvas, 3);
    // The rug comes after the hitching posts and hides their feet, which reach down to 208.
    prairieRug(c, {20, 188, 920, 436});

    pokerTable(c);
}

// A hat on a pair of aces, on 184 x 184 units.
static void hatOnAces(Figure& figure) {
    // The chips come first, then the cards, then the hat, so each covers what it overlaps. The
    // stack that stands lowest is drawn last, in front of the other two. The first entry spells
    // out the tuple and the others take its type.
    for (const auto& [x, y, colour, count] : {std::tuple{44., 156., ChipColour::teal, 5}, {136., 158., ChipColour::red, 4}, {90., 166., ChipColour::amber, 3}})
        figure.stamp([=](cairo_t* c) { chipStack(c, {x, y}, 27, "", colour, count); });
    figure.stamp([](cairo_t* c) { card(c, {62, 100}, 66, {ace, Suit::spade}, -.22); });
    figure.stamp([](cairo_t* c) { card(c, {114, 100}, 66, {ace, Suit::heart}, .2); });
    figure.add(matter::hide, blob("2,58 | 22,74 56,84 92,86 128,84 160,74 180,56 | 160,66 130,66 92,70 54,66 22,66"), down(50, 90, {0xd88a48, 0x8a4a20}));
    figure.add(matter::hide, blob("46,72 | 50,40 58,14 76,10 90,20 106,9 124,14 132,40 138,72 | 92,80"), down(8, 80, {0xe09a54, 0x9a5626}));
    figure.mark(drawn(curve("76,14 88,30 92,44"), {0x5a2a10, .6}, 4));
    // The band crosses the place where the crown's lower edge meets the brim and hides that join,
    // so it must follow both.
    figure.add(matter::silk, blob("47,60 | 92,70 137,60 | 139,73 | 92,83 45,73 |"), 0x1c7484);
    figure.add(matter::forged(metal::gold, 2), star({92, 72}, 5, 10, 4.6));
}

// The translated names stand in the same order as in the tables of `dress`: Chinese, Vietnamese,
// Indonesian, Thai, after the English name further up.
TileLook tile() { return {"casino_texas_multiplayer", "Texas Hold'em", 0xa8582a, teal, metal::gold, hatOnAces, typeface::saloon, "德州扑克",
                          "Poker Texas", "Poker Texas", "โป๊กเกอร์ เท็กซัส"}; }

static void sheriffStar(cairo_t* c, const Wanted& wanted) {
    Figure badge(c, wanted.size);
    const Point middle{20, 20};
    std::vector<Shape> parts{star(middle, 5, 17, 8)};
    // The balls are centred at 16 with a radius of 3, so they cover the star's sharp tips at 17
    // and reach 19, one unit short of the edge of a picture 40 wide.
    for (int tip = 0; tip < 5; ++tip) parts.push_back(disc(middle + dial(tip * 2 * pi / 5, 16), 3));
    badge.add(matter::forged(metal::gold, 3), together(parts));
    badge.mark(lettering("D", {typeface::card, 14}, middle), 0x4a2408);
    badge.outline({0x2a1004, .9});
    place(c, badge.canvas, 1);
}

// The coin sits one unit above the centre of its 34 x 34 picture: it spans 2 to 30, and the 4
// units below leave room for the shadow.
static void dollar(cairo_t* c, const Tones& metal, const char* sign) {
    Figure coin(c, Size{34, 34});
    coin.add(matter::forged(metal, 2.5), disc({17, 16}, 14));
    coin.add(matter::chased(metal, 1.2), ring({17, 16}, 11.5, 10.2));
    coin.mark(lettering(sign, {typeface::card, 17}, {17, 16}), {0x1c0c08, .9});
    coin.outline({0x1c0c08, .8});
    place(c, coin.canvas, 1);
}

// Sets the scene, the further pictures and the words on a look that the caller has begun.
// `panelHue` must have its final value by now, because it is copied into the painter.
void dress(MultiplayerLook& look) {
    look.scene = saloon;
    look.more = [panelHue = look.panelHue](Gallery& gallery) {
        gallery.add("dealer", sheriffStar);
        gallery.add("blind/1", [](cairo_t* c, const Wanted&) { dollar(c, metal::copper, "1"); });
        gallery.add("blind/2", [](cairo_t* c, const Wanted&) { dollar(c, metal::silver, "2"); });
        gallery.add("chip", [](cairo_t* c, const Wanted&) { blankChip(c, {24, 22}, 20, teal, .14); });
        gallery.add("track", [panelHue](cairo_t* c, const Wanted& wanted) { field(c, {0, 0, wanted.size.w, wanted.size.h}, 7, panelHue); });
    };
    // This assignment replaces the whole table, so the game's own entries have to come after it.
    look.words = pokerWords();
    look.words["stake"] = {"Blinds", "盲注", "Tiền mù", "Blind", "บลายด์"};
    // One text per language, in the order of the entry above. Neighbouring literals join into one
    // string, so a comma may stand just at the end of a language: one too many shifts all later
    // languages, one too few merges two.
    look.words["rules"] = {
        "Everyone gets two cards of his own; five more are laid open for all: three, one, one. Before each you bet, and after the last.\n"
        "The two players after the dealer's star post the blinds, one and two stakes. Then check, call, raise or fold. "
        "A raise is at least as much as the last one. Who is all in can win from each only what he has bet himself.\n"
        "The best five of your seven cards count. From the top: straight flush, four of a kind, full house, flush, straight, three of a kind, two pairs, pair, high card. "
        "Equal hands share the pot.",
        "每人两张底牌，另有五张公共牌分三次翻开：三张、一张、一张。每次翻牌前及最后一张之后各投注一轮。\n"
        "庄家星徽之后的两位玩家先下盲注，分别为一倍和两倍底注。随后可过牌、跟注、加注或弃牌。加注额不得小于上一次加注。全下者从每家最多赢得自己所下的数额。\n"
        "从七张牌中取最好的五张。由大到小：同花顺、四条、葫芦、同花、顺子、三条、两对、一对、高牌。牌型相同则平分底池。",
        "Mỗi người nhận hai lá riêng; năm lá chung được mở dần: ba, một, một. Mọi người cược trước mỗi lần mở và sau lá cuối.\n"
        "Hai người ngồi sau ngôi sao nhà cái đặt tiền mù, một và hai mức cược. Sau đó xem, theo, tố hoặc úp. "
        "Mỗi lần tố ít nhất bằng lần tố trước. Ai tất tay chỉ thắng mỗi người bằng số mình đã cược.\n"
        "Tính năm lá tốt nhất trong bảy lá. Từ cao xuống: thùng phá sảnh, tứ quý, cù lũ, thùng, sảnh, bộ ba, hai đôi, một đôi, bài cao. Bài bằng nhau thì chia pot.",
        "Setiap pemain mendapat dua kartu sendiri; lima kartu bersama dibuka bertahap: tiga, satu, satu. Anda bertaruh sebelum tiap pembukaan dan setelah yang terakhir.\n"
        "Dua pemain setelah bintang bandar memasang blind, satu dan dua taruhan. Lalu cek, ikut, naikkan, atau tutup. "
        "Kenaikan paling sedikit sebesar kenaikan terakhir. Yang all-in hanya menang sebesar taruhannya dari tiap lawan.\n"
        "Lima kartu terbaik dari tujuh yang dihitung. Dari tertinggi: straight flush, four of a kind, full house, flush, straight, three of a kind, dua pasang, satu pasang, kartu tinggi. "
        "Kartu yang sama kuat membagi pot.",
        "ผู้เล่นได้ไพ่ของตัวเองคนละสองใบ ไพ่กลางห้าใบเปิดทีละขั้น สาม หนึ่ง หนึ่ง เดิมพันก่อนเปิดแต่ละขั้นและหลังใบสุดท้าย\n"
        "สองคนถัดจากดาวเจ้ามือวางบลายด์หนึ่งและสองเท่าของเดิมพัน จากนั้นเลือกผ่าน ตาม เกทับ หรือหมอบ การเกทับต้องไม่น้อยกว่าครั้งก่อน ผู้เทหมดหน้าตักชนะจากแต่ละคนได้เท่าที่ตนลง\n"
        "นับห้าใบที่ดีที่สุดจากเจ็ดใบ จากสูงสุด ได้แก่ สเตรทฟลัช โฟร์การ์ด ฟูลเฮาส์ สี เรียง ตอง สองคู่ หนึ่งคู่ ไพ่สูง ไพ่เท่ากันแบ่งกองกลาง"};
}

}  // namespace art::casino_texas_multiplayer
