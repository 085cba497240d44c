// An arcade of the eighties: neon, chrome and a chequered floor.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Words.h"
#include "media/parts/BeastHead.h"
#include "media/parts/Scenery.h"
#include "media/parts/Shades.h"
#include "media/poker/PokerArt.h"
#include "media/tables/Cards.h"

namespace art::poker_tangkas {

namespace {

constexpr Colour mint = 0x3cf0c4, magenta = 0xff3cb4, night = 0x0c0424;
constexpr double horizon = 392;

void neon(cairo_t* c, Colour colour, const std::function<Drawing(Colour)>& tubes) {
    Layer light(c);
    tubes(mix(colour, white, .75))(light);
    shadow(c, light, colour, {0, 0}, 7, 1.8);
    shadow(c, light, colour, {0, 0}, 1.6, 3);
    light.put(c);
}

// ---------------------------------------------------------------- the hall

void sunset(Layer& stage) {
    filled(down(70, horizon, {0x14063c, 0x3c1284, 0xc42c9c}))(stage);
    stars(stage, 90, horizon - 30);
    glowSpot(stage, {480, horizon}, 300, {0xff5090, .5});
    for (double y = horizon - 96, band = 28; y < horizon; y += band + 3.5, band = std::max(3., band * .72))
        clipped(plate(0, y, 960, band), painted(disc({480, horizon + 4}, 100), down(horizon - 88, horizon, {0xfff070, 0xff5c8c})))(stage);
}

void chequers(Layer& stage) {
    const auto at = [](double across, double depth) { return Point{480 + across * 150 / depth, horizon - 22 + 270 / depth}; };
    painted(plate(0, horizon, 960, 640 - horizon), 0x10062c)(stage);
    for (int row = 0; row < 22; row++)
        for (int column = -44 + row % 2; column < 44; column += 2) {
            const double near = 1 + row * .5, far = near + .5;
            painted(facet({at(column, near), at(column + 1, near), at(column + 1, far), at(column, far)}), 0x7444d8)(stage);
        }
    painted(plate(0, horizon, 960, 110), down(horizon, horizon + 110, {{0, {0xe03cb0, .85}}, {1, {0xe03cb0, 0}}}))(stage);
    neon(stage, mint, [](Colour tube) { return painted(plate(-10, horizon - 1, 980, 2.4), tube); });
}

// Towers with lit signs, and palms whose edges catch the neon.
void skyline(Layer& stage) {
    Dice dice(9);
    for (double x = -10; x < 960; x += 44) {
        const double top = horizon - dice.between(40, 104), wide = dice.between(34, 48);
        if (std::abs(x + wide / 2 - 480) < 106) continue;  // the sun goes down at the end of the avenue
        painted(plate(x, top, wide, horizon - top), down(top, horizon, {0x2c1470, 0x6c2490}))(stage);
        drawn(curve({{x, horizon}, {x, top, corner}, {x + wide, top}}), {0xff6ad0, .8}, 1.6)(stage);
        for (double y = top + 8; y < horizon - 6; y += 11)
            for (double across = 6; across < wide - 6; across += 9)
                if (dice.between(0, 1) < .55) painted(plate(x + across, y, 5, 6), dice.between(0, 1) < .5 ? Colour{0x7af8ff, .9} : Colour{0xffd070, .9})(stage);
    }
}

void palm(Layer& stage, Point foot, double height, double lean) {
    const Point crown = foot + Point{lean, -height};
    painted(strand({foot, foot + Point{lean * .2, -height * .5}, crown}, 12, 7), along(foot - Point{8, 0}, foot + Point{8, 0}, {0xff5ac8, 0x1c0848}))(stage);
    for (int frond = -4; frond <= 4; ++frond) {
        const double way = frond * .46;
        const Line rib{crown, crown + dial(way, height * .2), crown + dial(way * 1.2, height * .36) + Point{0, 12},
            crown + dial(way * 1.3, height * .44) + Point{0, 34}};
        painted(strand(rib, 13, 2), 0x140638)(stage);
        drawn(curve(rib), frond < 0 ? 0xff5ac8 : 0x3cf0c4, 2)(stage);
    }
}

// Each card stands on a plinth of lit glass, which the floor mirrors.
void plinths(Layer& stage, const poker::PokerSpec& spec) {
    for (std::size_t i = 0; i < spec.cards.size(); ++i) {
        const Point foot{spec.cards[i].x, spec.cards[i].y + 104};
        const Colour colour = i % 2 ? magenta : mint;
        glowSpot(stage, foot, 84, alpha(colour, .6));
        painted(oval(foot + Point{0, 7}, 62, 12), down(foot.y - 6, foot.y + 20, {{0, mix(colour, white, .3)}, {1, mix(colour, night, .7)}}))(stage);
        neon(stage, colour, [&](Colour tube) { return drawn(oval(foot, 62, 11), tube, 2.6); });
        painted(plate(foot.x - 50, foot.y + 20, 100, 36), down(foot.y + 20, foot.y + 56, {{0, alpha(colour, .34)}, {1, alpha(colour, 0)}}))(stage);
    }
}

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

// Its number tells how many stakes it asks for.
void lamp(cairo_t* c, Point middle, int stakes) {
    Figure socket(c, Area{middle.x, middle.y, 0, 0}.grown(18));
    socket.add(matter::glass, disc(middle, 12), 0x5c1c54);
    socket.add(matter::cast(metal::chrome), ring(middle, 14.5, 11.5));
    socket.canvas.put(c);
    label(c, std::to_string(stakes), {typeface::heavy, 16}, middle, {});
}

// The arcade's cat in her shades, reaching 1 from her middle.
Drawing coolCat() {
    const auto both = [](const Shape& half) { return together({half, mirrored(half, 0)}); };
    const Shape head = together({both(facet("-.8,-.98 -.12,-.5 -.84,.02")), oval({0, .14}, .88, .72)});
    const Shape lens = both(blob("-.74,-.16 | -.06,-.16 | -.1,.14 -.36,.26 -.66,.12"));
    return all({drawn(head, magenta, .16), painted(head, down(-1, .9, {0xffffff, 0x8affe4, 0x24c8a4})),
                painted(both(facet("-.7,-.74 -.36,-.46 -.7,-.26")), 0xff8cd4),
                painted(together({lens, plate(-.86, -.2, 1.72, .09)}), 0x240648), painted(lens, down(-.16, .26, {{0, 0x240648}, {1, 0xff3cb4}})),
                drawn(both(curve("-.58,-.04 -.44,.1")), {0xffffff, .9}, .07), painted(facet("-.1,.36 .1,.36 0,.48"), 0xff3c8c),
                drawn(curve("-.3,.5 -.16,.62 0,.48 .16,.62 .3,.5"), 0x240648, .07), drawn(both(curve("-.5,.44 -.94,.36")), 0x240648, .04),
                drawn(both(curve("-.5,.54 -.9,.6")), 0x240648, .04)});
}

// The cats from the cards' backs dance behind the outermost two, which give them free when they move in for a win.
void dancer(Layer& stage, Point head, double side, const Hue& suit) {
    const auto at = [side](double x, double y, double z) { return Vec{side * x, y, z}; };
    constexpr Colour fur = 0x2ce0b4;
    const Joint floor({head.x, head.y, 0});
    glowSpot(stage, head + Point{0, 50}, 90, alpha(suit.body, .7));
    Figure cat(stage, Area{head.x, head.y + 46, 0, 0}.grown(92));
    Sculpture dancer;
    Mass& coat = dancer.mass(finish::silk, 3).on(floor);
    dancer.mass(finish::silk, 2).on(floor).chain({{at(-8, 72, -10), 4}, {at(-30, 88, -8), 4}, {at(-41, 68, -6), 3.6}, {at(-36, 46, -4), 2.4}}, fur);
    for (const auto& [hip, knee, foot] : {std::tuple{at(7, 66, 0), at(23, 84, 8), at(17, 110, 4)}, {at(-7, 66, 0), at(-14, 90, 4), at(-20, 110, 2)}}) {
        coat.limb(hip, 9.6, knee, 8, suit.body).limb(knee, 7.6, foot, 12, suit.body);
        dancer.mass(finish::lacquer, 2).on(floor).ball(foot + at(4, 10, 6), {15, 5.4, 9}, white);
    }
    coat.ball(at(0, 44, 0), {20, 17, 13}, suit.body).ball(at(0, 62, 0), {15, 13, 12}, suit.body).dye(at(0, 38, 14), {8, 18, 10}, fur, .1);
    coat.chain({{at(-16, 38, 0), 7}, {at(-34, 50, 4), 6}, {at(-20, 64, 12), 5.4}}, suit.body).chain({{at(15, 38, 0), 7.4}, {at(35, 28, 4), 6.4}, {at(34, 6, 8), 6}}, suit.light);
    dancer.mass(finish::silk, 2).on(floor).ball(at(-17, 66, 15), 6.4, fur).ball(at(34, -2, 10), 7, fur).limb(at(35, -6, 10), 3, at(39, -21, 10), 2.6, fur);  // he points to the stars
    dancer.mass(finish::metal, 0).on(floor).chain({{at(-9, 30, 12), 1.4}, {at(0, 48, 17), 1.6}, {at(9, 30, 12), 1.4}}, 0xffb01c).ball(at(0, 50, 18), 4.4, 0xffb01c);
    const Joint face = floor.at({0, 0, 10}, {.turn = side * .2, .tilt = -.14 * side});
    beastHead(dancer, {.joint = face, .size = 27, .coat = fur, .mask = 0xd8fff0, .nose = 0xff3c8c, .muzzle = .16, .broad = .9, .cheeks = .3, .ears = Ears::pointed, .ear = .7, .within = 0xff8cd4, .laugh = .7, .fur = finish::silk});
    Mass& shades = dancer.mass(finish::lacquer, 1).on(face);
    for (const double lens : {-1., 1.}) shades.ball({lens * 10.5, -2, 25}, {10, 7.4, 3.4}, 0xff2c9c, lens * .12);
    shades.limb({-24, -7, 20}, 1.8, {0, -7, 28}, 1.8, 0x240648).limb({0, -7, 28}, 1.8, {24, -7, 20}, 1.8, 0x240648);
    dancer.put(cat);
    cat.outline({0x14042c, .95}, 1.4);
    cat.canvas.put(stage);
}

void scene(cairo_t* c, const poker::PokerSpec& spec) {
    Layer stage(c);
    sunset(stage);
    skyline(stage);
    chequers(stage);
    for (const double x : {14., 946.}) palm(stage, {x, 470}, 190, x < 480 ? 16 : -16);
    plinths(stage, spec);
    dancer(stage, {70, 354}, 1, {0xff9ae0, 0xe83cac, 0x7a0c68});
    dancer(stage, {890, 354}, -1, {0xffe890, 0xf0a020, 0x8a4408});
    monitor(stage, {26, 90, 654, 196}, magenta);
    monitor(stage, {712, 90, 222, 196}, mint);
    for (const ::Area& row : spec.payTable.rows) painted(plate(areaOf(row).grown(-2), 7), alpha(mint, .07))(stage);
    for (int stakes = 0; const ::Area& light : spec.bonus->lights) {
        painted(plate(areaOf(light).grown(-1.5), 14), alpha(magenta, .1))(stage);
        lamp(stage, {light.x + poker::bonusLight.size.width / 2, areaOf(light).middle().y}, ++stakes);
    }
    stage.put(c);
}

// ---------------------------------------------------------------- big and small

// A fist with its thumb up, around 0, 0.
Shape fist() {
    return together({blob("-38,-6 | -22,-22 -12,-44 -8,-62 6,-62 10,-44 4,-18 | 22,-18 | 22,54 | -14,54 -38,44 |"),
                     plate(12, -18, 46, 18, 9), plate(12, 0, 49, 18, 9), plate(12, 18, 45, 18, 9), plate(12, 36, 38, 18, 9),
                     plate(-62, -12, 19, 64, 4)});
}

void glowingHand(cairo_t* c, const Wanted& wanted, bool big) {
    const Colour colour = big ? magenta : mint;
    const Shape sign = plate(Area{0, 0, wanted.size.w, wanted.size.h}.grown(-12), 24);
    const Shape hand = moved(scaled(fist(), {0, 0}, big ? .92 : -.92, big ? .92 : -.92), {120, big ? 88. : 80.});
    const Words words = wordsOf(big ? "big" : "small", wanted.language);
    const Font font = fitted(words.text, {words.heavy, 32}, Size{170, 34}), figures{typeface::heavy, 24};
    painted(sign, alpha(night, .88))(c);
    neon(c, colour, [&](Colour tube) {
        return all({drawn(sign, tube, 2.4), drawn(hand, tube, 7), painted(lettering(words.text, font, centred(words.text, font, {120, 168})), tube)});
    });
    painted(hand, mix(night, colour, .3))(c);
    for (const double y : {0., 18., 36.})
        drawn(moved(scaled(curve({{24, y}, {52, y}}), {0, 0}, big ? .92 : -.92, big ? .92 : -.92), {120, big ? 88. : 80.}), mix(colour, white, .75), 2.6)(c);
    label(c, big ? "8 – K" : "A – 6", figures, {120, 205}, {});
}

void hero(Figure& tile) {
    constexpr double zoom = 1.8;
    tile.stamp(placed([](cairo_t* c) {
        Layer floor(c);
        dancer(floor, {0, 0}, 1, {0xff9ae0, 0xe83cac, 0x7a0c68});
        floor.put(c);
    }, {84, 60}, zoom));
}

}  // namespace

GameLook tile() { return {"poker_tangkas", "Tangkas", 0x5b22b4, 0x3cf0c4, metal::gold, hero, typeface::speed, "七张扑克", {}, "Bola Tangkas"}; }

PokerLook look() {
    return {{0xa03ce0, 0x5b22b4, 0x200858}, {0xff6ccc, 0xd8148c, 0x7a0858}, mint, coolCat()};
}

void addOwn(Gallery& gallery, const poker::PokerSpec& spec) {
    addBelowHeader(gallery, spec.background.key, [&spec](cairo_t* c, std::string_view) { scene(c, spec); });
    gallery.add(poker::bonusLight.key, [](cairo_t* c, const Wanted&) {
        painted(disc({24, 24}, 24), around({24, 24}, 24,
                                           {{0, {0xffe040, .25}}, {.42, {0xffe040, .75}}, {.56, {0xfff8c0, 1}}, {.7, {0xffb020, .5}}, {1, {0xffb020, 0}}}))(c);
    });
    gallery.add(poker::resultFrame.key, [](cairo_t* c, const Wanted& wanted) {
        const Area area = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-5);
        painted(plate(area, 10), down(0, wanted.size.h, {{0, 0x3c1080}, {.5, night}, {1, 0x2c0858}}))(c);  // cards lie beneath
        Figure chrome(c, wanted.size);
        chrome.add(matter::cast(metal::chrome), drawn(plate(area, 10), white, 7));
        chrome.canvas.put(c);
        neon(c, magenta, [&](Colour tube) { return drawn(plate(area.grown(-6), 6), tube, 2); });
    });
    for (const bool big : {false, true})
        gallery.add((big ? poker::bigHand : poker::smallHand).key, [big](cairo_t* c, const Wanted& wanted) { glowingHand(c, wanted, big); });
}

}  // namespace art::poker_tangkas
