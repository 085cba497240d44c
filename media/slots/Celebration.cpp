/*
 * Paints the pictures that surround a win, from rays and cheering figures to jackpot boards and
 * titles, and registers them with a gallery. The two addCelebration functions are the way in: the
 * one for a whole game wraps its look in a pointer, calls the other, then adds a title for each
 * meter and the board for totals. What they register are small closures that run when a picture is
 * wanted and pass its size, frame or language to a painter. The painters share no changing state;
 * they read the same SlotLook. They work from back to front, often on a separate layer so that a
 * blur, mask or blend touches only their own paint.
 */
#include "media/slots/Celebration.h"

#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/paint/Words.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Scenery.h"
#include "media/slots/Logo.h"
#include "media/slots/WinSceneryParts.h"
#include "records/slots/celebration.h"

namespace art {

Typeface signFace(const SlotLook& look) { return look.face.spacing > 0 ? look.face : typeface::history; }

Colour brightestHue(const SlotLook& look) {
    const auto [least, most] = std::minmax({look.base.r, look.base.g, look.base.b});
    // With channels .8, .5, .4 the spread .4 is below .63 * .8 = .504, so the accent is used; with
    // .8, .3, .2 the spread .6 is enough and the base colour stays.
    const bool dull = most - least < .63 * most;  // the base colour is too grey
    Colour vivid = saturated(dull ? look.accent : look.base, 1.3);
    // Yellow is turned into amber, since it would look olive in the dark.
    if (vivid.r > vivid.g) vivid.g = std::min(vivid.g, .7 * vivid.r);
    // Scales the largest channel to exactly 1 and keeps the ratios, so the limit on green still
    // holds: .8, .56, .2 becomes 1, .7, .25.
    return vivid * (1 / std::max({vivid.r, vivid.g, vivid.b}));
}

// The scene counts its height from the top of the screen, so it is moved up by the header that
// this picture lacks.
void festiveScene(cairo_t* c, const SlotLook& look) { placed(look.winScenery.scene, {0, -headerHeight})(c); }

// Lays a soft elliptical glow first, then adds 26 beams over it. The beams are built as a circle
// of radius reach.w and get their elliptical outline only from the mask at the end.
void lightBurst(cairo_t* c, const SlotLook& look, Point middle, Size reach) {
    const Colour hue = brightestHue(look);
    placed(painted(disc({0, 0}, 1), around({0, 0}, 1, {{0, alpha(mix(hue, 0xfff0b0, .45), .95)}, {.45, alpha(hue, .75)}, {1, alpha(hue, 0)}})),
           middle, reach.w, reach.h)(c);
    Layer beams(c, Area{middle.x - reach.w, middle.y - reach.h, 2 * reach.w, 2 * reach.h});
    for (int beam = 0; beam < 26; beam++) {
        // Beams are pi / 13 = .242 apart. A wide one (.085 to each side) and its narrow neighbour
        // (.05) leave a gap of about .107, so the rays stay separate.
        const double angle = (beam + .5) * pi / 13, half = beam % 2 ? .05 : .085;
        painted(facet({middle, polar(middle, angle - half, reach.w), polar(middle, angle + half, reach.w)}),
                fading(middle, reach.w, alpha(mix(hue, 0xfff4c0, .6), .6)))(beams);
    }
    // The mask keeps the beams whole up to 60% of the reach and lets them run out to nothing at
    // its rim. It must come before the beams are added to the picture, or it would have nothing
    // left to soften.
    fade(beams, placed(painted(disc({0, 0}, 1), around({0, 0}, 1, {{0, white}, {.6, white}, {1, alpha(white, 0)}})), middle, reach.w, reach.h));
    beams.put(c, 1, CAIRO_OPERATOR_ADD);
}

// A glint with four points.
static void glint(cairo_t* c, Point at, double size) {
    glowSpot(c, at, size * .9, {0xfff0b0, .9});
    painted(star(at, 4, size, size * .09), white)(c);
}

// All distances are meant for an area 500 wide and shrink or grow with its width: at a width of
// 250 the light reaches 137.5 by 43. The area's height only helps to find the middle.
void totalInLight(cairo_t* c, const SlotLook& look, const ::Area& at) {
    const Point middle{at.x + at.width / 2, at.y + at.height / 2};
    const double unit = at.width / 500;
    lightBurst(c, look, middle, {275 * unit, 86 * unit});
    for (const double side : {-1., 1.})
        for (const auto& [out, down, radius, tilt] : {std::tuple{254., 20., 13., .9}, {234., -22., 18., .3}, {200., 14., 25., .6}}) {
            const Point coin = middle + Point{side * out, down} * unit;
            starCoin(c, coin, radius * unit, {tilt, side * .5, out});
            glint(c, coin - Point{radius * .5, radius * .5} * unit, radius * .8 * unit);
        }
}

namespace {

// Stretches a scene made for 960 x 640 to the picture, each axis by itself: 1280 x 720 gives
// factors 1.33 and 1.125. The scale stays set on `c` afterwards, so anything drawn later would be
// stretched too.
void backdrop(cairo_t* c, const SlotLook& look, Size size) {
    constexpr Size stage{960, 640};
    cairo_scale(c, size.w / stage.w, size.h / stage.h);
    look.winScenery.scene(c);
}

// The halo of the game's win scenery, which turns behind what is won.
void rays(cairo_t* c, const SlotLook& look, Size size) {
    Layer light(c);
    placed(look.winScenery.halo, {size.w / 2, size.h / 2}, size.w / 200)(light);
    blur(light, size.w / 120);
    light.put(c);
}

// Serves as both the clip's length and the divisor of its phase, so the two can't drift apart:
// frame 3 gives a phase of .25.
constexpr int showerFrames = 12;

void shower(cairo_t* c, const SlotLook& look, double phase, Size size) {
    Figure thing(c, size);
    thing.light = look.light;
    thing.view({0, 0}, 48);
    look.winScenery.shower(thing, phase);
    thing.view();
    place(c, thing.canvas);
}

// ---------------------------------------------------------------- cheering figures

constexpr double groundHeight = 90;

// Lights the edges of a cheering figure, as if the amount won were shining. The dark line around the figure stays dark.
void lightEdges(Layer& body, double side) {
    // Starts with a warm sheet and erases it where the blurred figure, shifted by `side` * 5 and 3
    // down, covers it. On the left figure the shift goes left, so light is left at its right and
    // upper edges, towards the middle. DEST_IN then cuts away whatever lies outside the figure.
    Layer light = body.blank();
    filled({0xfff4e4, .5})(light);
    shadow(light, body, black, {side * 5, 3}, 2.5, 1.15, CAIRO_OPERATOR_DEST_OUT);
    body.put(light, 1, CAIRO_OPERATOR_DEST_IN);
    light.put(body, 1, CAIRO_OPERATOR_COLOR_DODGE);
}

// One of the two figures that cheer beside a win. The ground of the win scenery hides its feet. `side`: -1 left, 1
// right.
void cheeringFigure(cairo_t* c, const SlotLook& look, Size size, double side, const Drawing& who) {
    // The ground is drawn for the left side and mirrored about the picture's middle for the right.
    const Drawing heap = placed(look.winScenery.ground, {0, size.h - groundHeight});
    Layer body(c), ground(c);
    who(body);
    (side < 0 ? heap : mirrored(heap, size.w / 2))(ground);
    lightEdges(body, side);
    // ATOP keeps the ground's shadow on the figure itself. It follows the edge light, so that the
    // feet are darkened along with their lit edges.
    shadow(body, ground, {0x06020e, .6}, {0, -3}, 7, 1.2, CAIRO_OPERATOR_ATOP);
    shadow(c, body, {0x02020c, .4}, {0, 3}, 8);
    place(c, body, 4);
    ground.put(c);
}

// ---------------------------------------------------------------- jackpots

// A hill of gold and gems, with the drawing `buried` half sunk into it. Its coins are larger towards the player, and
// light falls on its top.
void treasure(cairo_t* c, const Area& room, const Drawing& buried = {}) {
    // The fixed seed gives the same heap for the same room. One more or one fewer random call
    // changes everything that is drawn after it.
    SeededRandom random(23);
    const double middle = room.middle().x, foot = room.y + room.h, high = room.h * .86;
    // A bell curve: full height in the middle, and at the room's sides still exp(-1.25²), about
    // 21% of it.
    const auto crest = [&](double x) { return high * std::exp(-std::pow((x - middle) / (room.w * .4), 2)); };
    // One row for every 19 units of height: a room 80 high gives 68.8 and so 3 rows. The room must
    // be higher than about 22.1, since the loop divides by the number of rows.
    const int rows = int(high / 19);
    Layer heap(c, room.grown(30));
    std::vector<Point> glints;
    const auto shade = [&](const Drawing& light) {  // lights or shades everything that is already on the heap
        Layer shine = heap.blank();
        light(shine);
        heap.merge(shine, CAIRO_OPERATOR_ATOP);
    };
    // Goes from the top row down, so that nearer coins cover those behind. `near` runs from 0 to
    // 1, which takes the coins' size from 15 to 26.
    for (int row = rows; row >= 0; row--) {
        const double up = high * row / rows, near = 1 - double(row) / rows;
        // Halfway down, the rows already drawn lie behind the buried drawing and the later ones
        // cover its lower part. Without such a drawing the light is left out as well.
        if (row == rows / 2 && buried) {
            shade(painted(disc({middle, foot - high}, room.w * .5), fading({middle, foot - high}, room.w * .5, {0xfffbd8, .5})));
            buried(heap);
        }
        for (double x = room.x + 14; x < room.x + room.w - 8; x += 18 + 11 * near)
            if (const double there = x + random.between(-8, 8), rise = up + random.between(-5, 5); rise < crest(there) - 12) {
                starCoin(heap, {there, foot - 8 - rise}, 15 + 11 * near, {random.between(.3, 1.25), pi / 2 + random.between(-.6, .6), random.between(0, 3)});
                if (random.between(0, 1) < .09) glints.push_back({there - 5, foot - 14 - rise});
            }
        if (row % 2) continue;
        Figure stones(heap, room);
        const Colour colours[] = {0xff2048, 0x20c8ff, 0x30e070, 0xc050ff, 0xffffff};
        for (int i = 0; i < 3; i++) {
            const double x = middle + random.between(-.4, .4) * room.w, size = random.between(12, 17) * (.85 + .4 * near);
            // Skips stones that would stick out of the hill. The top row never gets any, as its
            // height already equals the crest's peak.
            if (up + 10 > crest(x)) continue;
            const Point at{x, foot - 12 - up};
            Line edge;
            // A hexagon with two opposite corners drawn in to .86. Adding `x` to the angle turns
            // each stone differently without another random number.
            for (int side = 0; side < 6; side++) edge.push_back(LinePoint(at + dial(side * pi / 3 + x, size * (side % 3 ? 1 : .86)), true));
            cutGem(stones, edge, colours[(row + i) % 5]);
            stones.lamp(at, size * 1.7, alpha(mix(colours[(row + i) % 5], white, .4), .5));
        }
        stones.outline({0x1c0806, .9}, 1);
        place(heap, stones.canvas, 2);
    }
    shade(painted(plate(room.grown(30)), down(foot - high * .5, foot, {{0, {0xb04c00, 0}}, {1, {0xa84400, .22}}})));
    place(c, heap, 4);
    // Glints are kept until the heap is in place, so that neither later rows nor the shading dims
    // them.
    for (const Point at : glints) glint(c, at, random.between(12, 24));
}

// Puts the game's last three symbols into the gold. Most of these are things, which suit a treasure: people and animals
// come first in the list.
void symbolsInGold(cairo_t* c, const SlotLook& look, const Area& room) {
    // The middle symbol comes first, so the outer two may overlap it. Of ten symbols, side 0 takes
    // index 8, -1 takes 9 and 1 takes 7; the list needs at least three.
    for (const int side : {0, -1, 1}) {
        const Point foot{room.middle().x + side * room.w * .235, room.y + room.h * (side ? .68 : .56)};
        glowSpot(c, foot - Point{0, 50}, 84, {0xfff0a0, .6});
        standing(look.symbols[look.symbols.size() - std::size_t(2 + side)].draw, foot, side ? .74 : .92)(c);
    }
}

// The game's first symbol, above the title.
void firstSymbol(cairo_t* c, const SlotLook& look, Point foot) {
    glowSpot(c, foot - Point{0, 44}, 42, {0xfff0b0, .75});
    standing(look.symbols.front().draw, foot, .64)(c);
}

// The picture behind a jackpot's title and amount: the game's ornament (`JackpotOrnament`), a board with a box for the
// amount, and a treasure.
void jackpotBoard(cairo_t* c, const SlotLook& look, Size size) {
    const ::Area& sum = slots::celebration.amount.at;
    const Spot corner = slots::celebration.plate.at;
    // Turns the amount's place on the screen into one within this picture by subtracting the
    // plate's corner, then narrows it by 22 at the left and right and 4 at the top and bottom.
    const Area place{sum.x - corner.x + 22, sum.y - corner.y + 4, sum.width - 44, sum.height - 8};
    const Point middle = place.middle();
    // Light and ornament get a layer of their own, because the fade towards the sides must not
    // touch the symbol, board and treasure that follow.
    Layer behind(c);
    // A light behind everything else.
    placed(added(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xffd860, .8}))), middle, size.w / 2, 280)(behind);
    look.winScenery.jackpotOrnament.thing(behind);
    // Light and shadows fade out towards the picture's sides.
    fade(behind, filled(along({0, 0}, {size.w, 0}, {{0, {0, 0}}, {.05, black}, {.95, black}, {1, {0, 0}}})));
    behind.put(c);
    firstSymbol(c, look, {size.w / 2, 86});
    look.winScenery.board(c, place);
    clipped(plate(place, 10), [&](cairo_t* c) { lightBurst(c, look, middle, {place.w * .56, place.h * .95}); })(c);
    const Area hill{150, 392, size.w - 300, size.h - 392};
    treasure(c, hill, [&](cairo_t* c) { symbolsInGold(c, look, hill); });
}

// Builds the sign from one shape used twice, metal with lacquer set 8 units inside it, and then
// letters it. An empty `name` gives one large line, any other name a line above a smaller
// "JACKPOT".
void jackpotTitle(cairo_t* c, const SlotLook& look, const std::string& name, const Hue& hue, const Wanted& wanted) {
    const Size size = wanted.size;
    Sign& sign = *look.winScenery.jackpotOrnament.title;
    const Area whole{22, 8, size.w - 44, size.h - 22};
    Figure figure(c, size);
    figure.add(matter::forged(*look.metal, 6), sign(whole));
    const Area inner = whole.grown(-8);
    figure.add(matter::lacquer(4), sign(inner), down(inner.y, inner.y + inner.h, {{0, hue.light}, {.3, hue.body}, {.75, mix(hue.body, hue.deep, .6)}, {1, hue.body}}),
               painted(oval({size.w / 2, inner.y}, inner.w * .6, inner.h * .42), down(inner.y, inner.y + inner.h * .42, {{0, {0xffffff, .5}}, {1, {0xffffff, .1}}})));
    figure.outline({0x10040c, .9}, 2);
    place(c, figure.canvas, 5);
    const auto line = [&](const Words& words, double high, double y) {
        const Font font = fitted(words.text, words.in(signFace(look), high, 3), size.w - 110);
        metalLabel(c, words.text, font, words.place(font, {size.w / 2, y}), {.line = hue.deep * .3, .lineWidth = 4, .edge = high * .065});
    };
    const auto plain = [](const std::string& text) { return Words{text, typeface::heavy, false, "eng"}; };
    const char* own = look.winScenery.jackpotOrnament.named;
    // The game's own title counts only when no name is given, and it alone follows the wanted
    // language. `own` may be null.
    if (name.empty()) return line(own ? wordsOf(own, wanted.language) : plain("JACKPOT"), 84, size.h / 2 - 3);
    line(plain(name), 76, size.h * .38);
    line(plain("JACKPOT"), 35, size.h * .7);
}

}  // namespace

// Each closure holds its own copy of the pointer, so the look lives as long as any picture that
// may still be painted from it.
void addCelebration(Gallery& gallery, std::shared_ptr<const SlotLook> look) {
    using slots::celebration;
    gallery.add(celebration.backdrop.key, [look](cairo_t* c, const Wanted& wanted) { backdrop(c, *look, wanted.size); });
    gallery.add(celebration.rays.picture.key, [look](cairo_t* c, const Wanted& wanted) { rays(c, *look, wanted.size); });
    gallery.add(celebration.hero.picture.key, [look](cairo_t* c, const Wanted& wanted) { cheeringFigure(c, *look, wanted.size, -1, look->winner); });
    gallery.add(celebration.companion.picture.key, [look](cairo_t* c, const Wanted& wanted) {
        constexpr double sheet = 300;  // the width of the sheet on which a companion is drawn
        // Moves the sheet so that its right edge meets the picture's: in a picture 420 wide it
        // starts at 120.
        cheeringFigure(c, *look, wanted.size, 1, placed(look->companion, {wanted.size.w - sheet, 0}));
    });
    gallery.addClip(celebration.shower.prefix, showerFrames, [look](cairo_t* c, const Wanted& wanted) {
        shower(c, *look, double(wanted.frame) / showerFrames, wanted.size);
    });
    gallery.add(celebration.plate.picture.key, [look](cairo_t* c, const Wanted& wanted) { jackpotBoard(c, *look, wanted.size); });
    gallery.add(celebration.title.picture.key, [look](cairo_t* c, const Wanted& wanted) {
        jackpotTitle(c, *look, "", hue::violet, wanted);
    });
    addGoldenDigits(gallery, *look, celebration.amount.font, celebration.amount.size.points);
}

void addCelebration(Gallery& gallery, const SlotGame& game) {
    // The gallery doesn't own the look: the game outlives the gallery.
    addCelebration(gallery, std::shared_ptr<const SlotLook>(std::shared_ptr<void>(), &game.look));
    // The closure keeps its own copy of what meterLook returns but only a reference to the game's
    // look, so the game must still exist when the title is painted.
    for (const slots::Meter& meter : game.spec.meters)
        gallery.add(slots::titleOf(meter.role), [&look = game.look, named = meterLook(meter.role)](cairo_t* c, const Wanted& wanted) {
            jackpotTitle(c, look, named.name, named.hue, wanted);
        });
    gallery.add(slots::totalBoard.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        amountBoard(c, look, wanted.size);
        lightBurst(c, look, {wanted.size.w / 2, wanted.size.h / 2 + slots::totalBoardRises}, {wanted.size.w * .46, wanted.size.h * .3});
        // The treasure lies on the lower edge of the board's frame.
        treasure(c, {wanted.size.w / 2 - 230, wanted.size.h - 114, 460, 80});
    });
}

}  // namespace art
