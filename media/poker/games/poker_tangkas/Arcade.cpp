// An amusement arcade of the eighties, with neon, chrome and a chequered floor.
#include "media/boards/Award.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Words.h"
#include "media/parts/Scenery.h"
#include "media/parts/Shades.h"
#include "media/poker/PokerArt.h"
#include "media/tables/Cards.h"

namespace art::poker_tangkas {

// Declared out here because jackpot(), inside the unnamed namespace, calls it before its
// definition near the end. Declared in there, it would be a different function.
TileLook tile();

namespace {

constexpr Colour mint = 0x3cf0c4, magenta = 0xff3cb4, darkViolet = 0x0c0424;
// The height at which sky and floor meet. The sun, the towers and the floor all measure from it,
// so they have to move together.
constexpr double horizon = 392;

// The callback gets the colour already mixed with white, for the tubes themselves, while the two
// shadows take the full colour. These have no offset and so surround the tubes evenly as a glow.
// The tubes wait on a layer of their own and are put down last, over their own light.
void neon(cairo_t* c, Colour colour, const std::function<Drawing(Colour)>& tubes) {
    Layer light(c);
    tubes(mix(colour, white, .75))(light);
    shadow(c, light, colour, {0, 0}, 7, 1.8);
    shadow(c, light, colour, {0, 0}, 1.6, 3);
    light.put(c);
}

// ---------------------------------------------------------------- the hall

void sunset(Layer& stage, const Tones& sky) {
    filled(down(70, horizon, sky))(stage);
    stars(stage, 90, horizon - 30);
    glowSpot(stage, {480, horizon}, 300, {0xff5090, .5});
    // Each pass paints the whole sun, clipped to one band, so its colours run on across the gaps.
    // The step uses the old band height before that shrinks: bands start at 296, 327.5, 351.2,
    // 369.2 and 383.1, with heights from 28 down to 7.5. The next would start at 394.2, below the
    // horizon, which ends the loop.
    for (double y = horizon - 96, band = 28; y < horizon; y += band + 3.5, band = std::max(3., band * .72))
        clipped(plate(0, y, 960, band), painted(disc({480, horizon + 4}, 100), down(horizon - 88, horizon, {0xfff070, 0xff5c8c})))(stage);
}

void chequers(Layer& stage) {
    // Perspective by division: a point twice as deep lies half as far from the middle line. Depth
    // 1 gives y 640, the lower edge of the floor, and y approaches 370 as depth grows.
    const auto at = [](double across, double depth) { return Point{480 + across * 150 / depth, horizon - 22 + 270 / depth}; };
    painted(plate(0, horizon, 960, 640 - horizon), 0x10062c)(stage);
    // The odd rows start one column further right, which makes the chequers; the squares between
    // are the dark ground painted before. The last row ends at depth 12, where y is 392.5, just
    // short of the horizon. One more row would climb above it. At that depth 44 columns still span
    // 550 units, more than half the picture's width.
    for (int row = 0; row < 22; row++)
        for (int column = -44 + row % 2; column < 44; column += 2) {
            const double near = 1 + row * .5, far = near + .5;
            painted(facet({at(column, near), at(column + 1, near), at(column + 1, far), at(column, far)}), 0x7444d8)(stage);
        }
    // This haze fades out 110 units below the horizon and softens the far rows, where the squares
    // become very thin.
    painted(plate(0, horizon, 960, 110), down(horizon, horizon + 110, {{0, {0xe03cb0, .85}}, {1, {0xe03cb0, 0}}}))(stage);
    neon(stage, mint, [](Colour tube) { return painted(plate(-10, horizon - 1, 980, 2.4), tube); });
}

// Towers with lit windows.
void skyline(Layer& stage) {
    // The fixed seed gives the same town at every drawing. All numbers come from this one
    // sequence, so an added or dropped call changes every tower and window after it.
    SeededRandom random(9);
    for (double x = -10; x < 960; x += 44) {
        // Towers start every 44 units but are 34 to 48 wide, so some leave a gap and others reach
        // under their right neighbour, which is painted later.
        const double top = horizon - random.between(40, 104), wide = random.between(34, 48);
        if (std::abs(x + wide / 2 - 480) < 106) continue;  // leaves out the end of the avenue, where the sun sets
        painted(plate(x, top, wide, horizon - top), down(top, horizon, {0x2c1470, 0x6c2490}))(stage);
        drawn(curve({{x, horizon}, {x, top, corner}, {x + wide, top}}), {0xff6ad0, .8}, 1.6)(stage);
        for (double y = top + 8; y < horizon - 6; y += 11)
            for (double across = 6; across < wide - 6; across += 9)
                if (random.between(0, 1) < .55) painted(plate(x + across, y, 5, 6), random.between(0, 1) < .5 ? Colour{0x7af8ff, .9} : Colour{0xffd070, .9})(stage);
    }
}

// The trunk bends as it rises: halfway up it has made only a fifth of its lean, 3.2 of 16 units,
// and the rest follows above. A negative lean tips it to the left.
void palm(Layer& stage, Point foot, double height, double lean) {
    const Point crown = foot + Point{lean, -height};
    painted(strand({foot, foot + Point{lean * .2, -height * .5}, crown}, 12, 7), along(foot - Point{8, 0}, foot + Point{8, 0}, {0xff5ac8, 0x1c0848}))(stage);
    for (int frond = -4; frond <= 4; ++frond) {
        const double angle = frond * .46;
        // Each point of the rib turns further than the one before, by 1, 1.2 and 1.3 times the
        // angle, and the last two also drop by 12 and 34 units. So the fronds spread outwards and
        // hang at their tips. The middle one has angle 0 and gets only the drop.
        const Line rib{crown, crown + dial(angle, height * .2), crown + dial(angle * 1.2, height * .36) + Point{0, 12},
            crown + dial(angle * 1.3, height * .44) + Point{0, 34}};
        painted(strand(rib, 13, 2), 0x140638)(stage);
        drawn(curve(rib), frond < 0 ? 0xff5ac8 : 0x3cf0c4, 2)(stage);
    }
}

// Painted from far to near. The floor has to follow the sunset, since the glow around the sun
// reaches below the horizon and the floor covers that half. The palms come last and lean towards
// the middle from both sides.
void avenue(Layer& stage, const Tones& sky) {
    sunset(stage, sky);
    skyline(stage);
    chequers(stage);
    for (const double x : {14., 946.}) palm(stage, {x, 470}, 190, x < 480 ? 16 : -16);
}

// Plinths of lit glass for the cards, with their reflections in the floor.
void plinths(Layer& stage, const poker::PokerSpec& spec) {
    for (std::size_t i = 0; i < spec.cards.size(); ++i) {
        // The foot lies 104 units below the card's own point, so the plinths follow when the spec
        // moves its cards.
        const Point foot{spec.cards[i].x, spec.cards[i].y + 104};
        const Colour colour = i % 2 ? magenta : mint;
        glowSpot(stage, foot, 84, alpha(colour, .6));
        painted(oval(foot + Point{0, 7}, 62, 12), down(foot.y - 6, foot.y + 20, {{0, mix(colour, white, .3)}, {1, mix(colour, darkViolet, .7)}}))(stage);
        neon(stage, colour, [&](Colour tube) { return drawn(oval(foot, 62, 11), tube, 2.6); });
        painted(plate(foot.x - 50, foot.y + 20, 100, 36), down(foot.y + 20, foot.y + 56, {{0, alpha(colour, .34)}, {1, alpha(colour, 0)}}))(stage);
    }
}

// The parts sit around the glass without touching: the chrome line, 8 wide and 3 units out, covers
// from 1 inside the edge to 7 outside, and the tube runs from 8.3 to 10.7. The frame comes after
// the glass and hides its rim. Whoever widens one of them must shift the other.
void monitor(Layer& stage, const Area& glass, Colour trim) {
    neon(stage, trim, [&](Colour tube) { return drawn(plate(glass.grown(9.5), 24), tube, 2.4); });
    painted(plate(glass, 16), around(glass.middle(), glass.w * .7, {0x4a2cb4, 0x1c0c5c}), [&](cairo_t* c) {
        for (double y = glass.y; y < glass.y + glass.h; y += 3) painted(plate(glass.x, y, glass.w, 1), {0x000000, .16})(c);
        painted(oval({glass.x + glass.w * .3, glass.y - 30}, glass.w * .6, 74), {0xffffff, .05})(c);
    })(stage);
    Figure frame(stage, glass.grown(12));
    frame.add(matter::cast(metal::chrome), drawn(plate(glass.grown(3), 18), white, 8));
    frame.canvas.put(stage);
}

// A lamp with a number. The number says how many stakes light the lamp.
void lamp(cairo_t* c, Point middle, int stakes) {
    // An empty area grown by 18 to each side leaves room for the ring's radius of 14.5. The ring
    // starts at 11.5, half a unit inside the glass disc, so no gap shows between them. The number
    // is written after the socket is put down, or the glass would cover it.
    Figure socket(c, Area{middle.x, middle.y, 0, 0}.grown(18));
    socket.add(matter::glass, disc(middle, 12), 0x5c1c54);
    socket.add(matter::cast(metal::chrome), ring(middle, 14.5, 11.5));
    socket.canvas.put(c);
    label(c, std::to_string(stakes), {typeface::heavy, 16}, middle, {});
}

// The arcade's cat with sunglasses. The drawing reaches from -1 to 1.
Drawing coolCat() {
    const auto both = [](const Shape& half) { return together({half, mirrored(half, 0)}); };
    const Shape head = together({both(facet("-.8,-.98 -.12,-.5 -.84,.02")), oval({0, .14}, .88, .72)});
    const Shape lens = both(blob("-.74,-.16 | -.06,-.16 | -.1,.14 -.36,.26 -.66,.12"));
    // The magenta line goes under the face, which covers its inner half. Of its width of .16 only
    // the outer .08 shows.
    return all({drawn(head, magenta, .16), painted(head, down(-1, .9, {0xffffff, 0x8affe4, 0x24c8a4})),
                painted(both(facet("-.7,-.74 -.36,-.46 -.7,-.26")), 0xff8cd4),
                painted(together({lens, plate(-.86, -.2, 1.72, .09)}), 0x240648), painted(lens, down(-.16, .26, {{0, 0x240648}, {1, 0xff3cb4}})),
                drawn(both(curve("-.58,-.04 -.44,.1")), {0xffffff, .9}, .07), painted(facet("-.1,.36 .1,.36 0,.48"), 0xff3c8c),
                drawn(curve("-.3,.5 -.16,.62 0,.48 .16,.62 .3,.5"), 0x240648, .07), drawn(both(curve("-.5,.44 -.94,.36")), 0x240648, .04),
                drawn(both(curve("-.5,.54 -.9,.6")), 0x240648, .04)});
}

constexpr Hue pinkSuit{0xff9ae0, 0xe83cac, 0x7a0c68}, goldSuit{0xffe890, 0xf0a020, 0x8a4408};

// The cats from the cards' backs dance behind the two outermost cards. After a win these cards move inwards and uncover
// the cats.
void dancer(Layer& stage, Point head, double side, const Hue& suit) {
    // Shapes are given relative to the head, with y downwards, and mirrored before they are moved.
    // With the head at 890, 354 and side -1, the point 34, -3 lands at 856, 351, so both cats
    // point inwards. The gradients are placed from the head without mirroring and run the same way
    // on both.
    const auto at = [=](const Shape& shape) { return moved(scaled(shape, {}, side, 1), head); };
    constexpr Hue fur{0xc8fff0, 0x3cd8b4, 0x0c7464};
    // The area is centred 46 units below the head and reaches from 46 above it to 138 below. The
    // shoes end at 125, so longer legs need a larger area.
    Figure cat(stage, Area{head.x, head.y + 46, 0, 0}.grown(92));
    cat.add(matter::fur, at(strand("-8,74 -28,88 -40,72 -34,52 -38,44", 8, 5)), fur.body);
    for (const char* leg : {"8,64 24,84 17,116", "-8,64 -15,90 -20,116"}) {
        // The shoe hangs on the last point of the leg, so a changed leg takes its shoe along. It
        // is added before the leg, whose hem then falls over it.
        const LinePoint foot = Line(leg).back();
        cat.add(matter::lacquered, at(blob({{foot.x - 11, foot.y, corner}, {foot.x + 8, foot.y - 2}, {foot.x + 17, foot.y + 9, corner}, {foot.x - 11, foot.y + 9, corner}})), white);
        cat.add(matter::silk, at(strand(leg, 19, 27)), across(head + Point{-24, 60}, head + Point{26, 116}, suit));
    }
    cat.add(matter::silk, at(strand("-17,38 -35,50 -20,66", 14, 11)), suit.body);
    cat.add(matter::fur, at(disc({-18, 66}, 6.4)), fur.light);
    cat.add(matter::fur, at(strand("1,18 0,36", 15, 17)), fur.body);
    // Added after the legs and the left arm, so that the jacket covers where they begin. The
    // chain, the belt and the right arm follow and lie on top of it.
    cat.add(matter::silk, at(blob("-19,30 | 19,30 | 20,44 14,56 17,72 | -16,72 | -13,56 -20,44")), across(head + Point{-20, 30}, head + Point{22, 70}, suit),
            all({painted(at(facet("-8,28 9,28 1,58")), fur.light), drawn(at(curve({{-9, 28}, {1, 58, corner}, {10, 28}})), white, 3.4)}));
    cat.add(matter::cast(metal::gold), at(together({wire("-5,30 1,46", 1.6), wire("7,30 1,46", 1.6), disc({1, 49}, 4.6)})));
    cat.add(matter::cast(metal::chrome), at(wire("-15,69 16,69", 4.6)));
    cat.add(matter::silk, at(strand("16,38 36,30 34,4", 14, 11)), suit.light);
    // The cat points to the stars.
    cat.add(matter::fur, at(together({disc({34, -3}, 7), wire("35,-6 39,-21", 5)})), fur.light);
    // Cairo applies the last of these calls first to what is drawn: the head is enlarged and
    // tilted around its own middle and only then moved into place. The tilt changes sign with the
    // side, as the mirrored body does.
    cat.stamp([&](cairo_t* c) {
        cairo_translate(c, head.x, head.y);
        cairo_rotate(c, -.14 * side);
        cairo_scale(c, 29, 29);
        coolCat()(c);
    });
    cat.outline({0x14042c, .95}, 1.4);
    cat.canvas.put(stage);
}

// Needs a spec with a bonus. Everything that lies behind must be drawn first: the avenue, then
// plinths, dancers and monitors, and at last the rows and lamps that lie on the glass.
void scene(cairo_t* c, const poker::PokerSpec& spec) {
    Layer stage(c);
    avenue(stage, {0x14063c, 0x3c1284, 0xc42c9c});
    plinths(stage, spec);
    for (const auto& [x, side, suit] : {std::tuple{70., 1., pinkSuit}, {890., -1., goldSuit}}) {
        glowSpot(stage, {x, 404}, 90, alpha(suit.body, .7));
        dancer(stage, {x, 354}, side, suit);
    }
    monitor(stage, {26, 90, 654, 196}, magenta);
    monitor(stage, {712, 90, 222, 196}, mint);
    for (const ::Area& row : spec.payTable.rows) painted(plate(areaOf(row).grown(-2), 7), alpha(mint, .07))(stage);
    // The count goes up before it is used, so the first light gets the number 1. The numbers
    // follow the order of the lights in the spec.
    for (int stakes = 0; const ::Area& light : spec.bonus->lights) {
        painted(plate(areaOf(light).grown(-1.5), 14), alpha(magenta, .1))(stage);
        lamp(stage, {light.x + poker::bonusLight.size.width / 2, areaOf(light).middle().y}, ++stakes);
    }
    stage.put(c);
}

// ---------------------------------------------------------------- big and small

// A fist with its thumb up, around 0, 0.
Shape fist() {
    // The four fingers are stacked plates, each 18 high. Joined into one shape they lose the lines
    // between them, so glowingHand() draws these again at y 0, 18 and 36.
    return together({blob("-38,-6 | -22,-22 -12,-44 -8,-62 6,-62 10,-44 4,-18 | 22,-18 | 22,54 | -14,54 -38,44 |"),
                     plate(12, -18, 46, 18, 9), plate(12, 0, 49, 18, 9), plate(12, 18, 45, 18, 9), plate(12, 36, 38, 18, 9),
                     plate(-62, -12, 19, 64, 4)});
}

void glowingHand(cairo_t* c, const Wanted& wanted, bool big) {
    const Colour colour = big ? magenta : mint;
    const Shape sign = plate(Area{0, 0, wanted.size.w, wanted.size.h}.grown(-12), 24);
    // A negative scale on both axes is a half turn, which points the thumb down. The two middles,
    // 88 and 80, make up for the thumb being longer than the rest of the fist: both hands then
    // fill about 31 to 138 in height, clear of the word below.
    const Shape hand = moved(scaled(fist(), {0, 0}, big ? .92 : -.92, big ? .92 : -.92), {120, big ? 88. : 80.});
    const Words words = wordsOf(big ? "big" : "small", wanted.language);
    const Font font = fitted(words.text, {words.heavy, 32}, Size{170, 34}), figures{typeface::heavy, 24};
    painted(sign, alpha(darkViolet, .88))(c);
    neon(c, colour, [&](Colour tube) {
        return all({drawn(sign, tube, 2.4), drawn(hand, tube, 7), painted(lettering(words.text, font, centred(words.text, font, {120, 168})), tube)});
    });
    // Filled after the neon, so the hand covers the glow and the inner half of the tube, and a
    // clean rim stays around it.
    painted(hand, mix(darkViolet, colour, .3))(c);
    for (const double y : {0., 18., 36.})
        drawn(moved(scaled(curve({{24, y}, {52, y}}), {0, 0}, big ? .92 : -.92, big ? .92 : -.92), {120, big ? 88. : 80.}), mix(colour, white, .75), 2.6)(c);
    label(c, big ? "8 – K" : "A – 6", figures, {120, 205}, {});
}

// The tile's picture: the cat holds all seven cards.
void hero(Figure& figure) {
    const Card cards[] = {{7, Suit::club}, {9, Suit::heart}, {10, Suit::spade}, {ace, Suit::spade}, {jack, Suit::diamond}, {queen, Suit::club}, {king, Suit::heart}};
    figure.stamp(placed(coolCat(), {90, 54}, 48));
    // From the outermost pair inwards, so each card overlaps its outer neighbour and the middle
    // one lies on top.
    for (const int i : {0, 6, 1, 5, 2, 4, 3}) {
        // Runs from -3 to 3. The outermost cards stand 63 units to the side, 12.6 lower and turned
        // by .33, which gives the arc of a held hand.
        const double side = i - 3;
        figure.stamp([&, i, side](cairo_t* c) { card(c, {90 + side * 21, 108 + side * side * 1.4}, i == 3 ? 40 : 35, cards[i], side * .11); });
    }
    figure.halo({90, 68}, 78, {{0, {0xd8fff4, .9}}, {.55, alpha(magenta, .5)}, {1, alpha(magenta, 0)}});
}

// ---------------------------------------------------------------- the jackpot

Drawing cheeringCat(const Hue& suit) {
    // The dancer wants a Layer, but a Drawing gets a plain cairo context, hence the layer in
    // between. The suit is copied into the drawing, which outlives this call.
    return placed([=](cairo_t* c) {
        Layer cat(c);
        dancer(cat, {62, 36}, 1, suit);
        cat.put(c);
    }, {0, 0}, 2.1);
}

void joystick(Figure& figure) {
    figure.add(matter::forged(metal::chrome, 4), plate(10, 66, 80, 32, 12), 0x8a5cf0);
    figure.add(matter::cast(metal::chrome), wire({{50, 72}, {56, 30}}, 9));
    figure.add(matter::lacquer(5), disc({57, 23}, 21), magenta);
    figure.add(matter::lacquer(3), together({disc({24, 80}, 7), disc({78, 80}, 7)}), 0xffe040);
}

Sketch found(Card which, double turn) {
    return [=](Figure& figure) { figure.stamp([=](cairo_t* c) { card(c, {50, 50}, 64, which, turn); }); };
}

// One of the seven cards that fly up behind the jackpot's amount.
void seven(Figure& fan, double length, int number) {
    // The number indexes this list directly, so it has to stay within 0 to 6; the fan in jackpot()
    // is made for seven.
    constexpr Card cards[] = {{10, Suit::spade}, {jack, Suit::heart}, {queen, Suit::club}, {ace, Suit::heart}, {ace, Suit::spade}, {ace, Suit::diamond}, {king, Suit::spade}};
    fan.stamp([=](cairo_t* c) { card(c, {0, 92 - length}, 132, cards[number]); });
}

// Reuses the avenue under a brighter sky, without plinths, monitors or cards, and the dancers as
// winner and companion in their two suits.
Award jackpot() {
    return {.tile = tile(), .jackpotOrnament = {ornament::fan(7, seven), signs::cut, "fulbonus"},
            .place = [](Layer& scene) { avenue(scene, {0x7a2ce8, 0xe048d0, 0xffa890}); },
            .winner = cheeringCat(pinkSuit), .companion = cheeringCat(goldSuit),
            .things = {[](Figure& figure) { figure.stamp(placed(coolCat(), {50, 52}, 48)); }, found({ace, Suit::heart}, -.2), joystick, found({ace, Suit::spade}, .2)}};
}

}  // namespace

TileLook tile() { return {"poker_tangkas", "Tangkas", 0x5b22b4, 0x3cf0c4, metal::gold, hero, typeface::speed, "七张扑克", {}, "Bola Tangkas"}; }

PokerLook look() {
    return {{0xa03ce0, 0x5b22b4, 0x200858}, {0xff6ccc, 0xd8148c, 0x7a0858}, mint, coolCat()};
}

void addOwn(Gallery& gallery, const poker::PokerSpec& spec) {
    addAward(gallery, jackpot());
    // Keeps a reference to the spec, not a copy: the spec has to live as long as the gallery may
    // draw this picture.
    addBelowHeader(gallery, spec.background.key, [&spec](cairo_t* c, std::string_view) { scene(c, spec); });
    gallery.add(poker::bonusLight.key, [](cairo_t* c, const Wanted&) {
        // The light is strongest at .56 of the radius, 13.4 units out, which falls on the lamp's
        // chrome ring between 11.5 and 14.5. The middle stays at a quarter of full strength, so
        // the number beneath can still be read.
        painted(disc({24, 24}, 24), around({24, 24}, 24,
                                           {{0, {0xffe040, .25}}, {.42, {0xffe040, .75}}, {.56, {0xfff8c0, 1}}, {.7, {0xffb020, .5}}, {1, {0xffb020, 0}}}))(c);
    });
    gallery.add(poker::resultFrame.key, [](cairo_t* c, const Wanted& wanted) {
        // The 5 units of margin hold the outer half of the chrome line, 3.5 wide. The tube runs 6
        // units further in, clear of the inner half.
        const Area area = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-5);
        // Opaque, since cards lie beneath the sign.
        painted(plate(area, 10), down(0, wanted.size.h, {{0, 0x3c1080}, {.5, darkViolet}, {1, 0x2c0858}}))(c);
        Figure chrome(c, wanted.size);
        chrome.add(matter::cast(metal::chrome), drawn(plate(area, 10), white, 7));
        chrome.canvas.put(c);
        neon(c, magenta, [&](Colour tube) { return drawn(plate(area.grown(-6), 6), tube, 2); });
    });
    // The flag is captured by value, since the loop's variable is gone by the time the gallery
    // draws.
    for (const bool big : {false, true})
        gallery.add((big ? poker::thumbUp : poker::thumbDown).key, [big](cairo_t* c, const Wanted& wanted) { glowingHand(c, wanted, big); });
}

}  // namespace art::poker_tangkas
