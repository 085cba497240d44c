#include "media/slots/Celebration.h"

#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Scenery.h"
#include "media/slots/Logo.h"
#include "media/slots/TriumphParts.h"
#include "records/slots/celebration.h"

namespace art {

Typeface signFace(const SlotLook& look) { return look.face.spacing > 0 ? look.face : typeface::history; }

Colour blaze(const SlotLook& look) {
    const auto [least, most] = std::minmax({look.base.r, look.base.g, look.base.b});
    const bool dull = most - least < .63 * most;  // such a ground has no hue worth the name
    Colour vivid = saturated(dull ? look.accent : look.base, 1.3);
    if (vivid.r > vivid.g) vivid.g = std::min(vivid.g, .7 * vivid.r);  // amber: yellow turns to olive in the dark
    return vivid * (1 / std::max({vivid.r, vivid.g, vivid.b}));
}

void festivePlace(cairo_t* c, const SlotLook& look) { placed(look.triumph.place, {0, -headerHeight})(c); }

namespace {

void night(cairo_t* c, const SlotLook& look, Size size) {
    constexpr Size stage{960, 640};
    cairo_scale(c, size.w / stage.w, size.h / stage.h);
    look.triumph.place(c);
}

// They turn before the night's own.
void rays(cairo_t* c, const SlotLook& look, Size size) {
    Layer light(c);
    placed(look.triumph.halo, {size.w / 2, size.h / 2}, size.w / 200)(light);
    blur(light, size.w / 120);
    light.put(c);
}

constexpr int showerFrames = 12;

void shower(cairo_t* c, const SlotLook& look, double phase, Size size) {
    Figure thing(c, size);
    thing.light = look.light;
    thing.view({0, 0}, 48);
    look.triumph.shower(thing, phase);
    thing.view();
    place(c, thing.canvas);
}

// ---------------------------------------------------------------- guests

constexpr double groundHeight = 90;

// The game's hero and a companion stand knee-deep in what their game has, in front of what is won.
void guest(cairo_t* c, const SlotLook& look, Size size, double side, const Drawing& who) {
    Layer body(c);
    who(body);
    Layer halo = body.blank();
    shadow(halo, body, {0xfffaf0, .35}, {0, 0}, 8, 1.4);  // each place has light of its own hue
    shadow(halo, body, {0xfff6d8, .95}, {-side * 2.6, -1.8}, 1.4);  // that from behind what is won falls on their edges
    fade(halo, filled(down(0, 22, {{0, alpha(white, 0)}, {1, white}})));  // before the picture's edge cuts it
    halo.put(c);
    place(c, body, 4);
    const Drawing ground = placed(look.triumph.ground, {0, size.h - groundHeight});
    (side < 0 ? ground : mirrored(ground, size.w / 2))(c);
}

// ---------------------------------------------------------------- jackpots

// Nothing else that is won wears it. Its cap has the game's own colour.
void crown(cairo_t* c, const SlotLook& look, Point foot, double half) {
    Figure figure(c, Area{foot.x - half * 1.3, foot.y - half * 1.1, half * 2.6, half * 1.3});
    const auto at = [&](double x, double y, bool sharp = true) { return Node(foot + Point{x, y} * half, sharp); };
    figure.add(matter::enamel, blob({at(-.78, 0), at(-.7, -.5, false), at(0, -.72, false), at(.7, -.5, false), at(.78, 0)}), mix(blaze(look), black, .12));
    figure.add(matter::forged(metal::gold, half * .07),
               blob({at(-.9, 0), at(-1.12, -.62), at(-.62, -.3), at(-.5, -.78), at(-.2, -.36), at(0, -.94), at(.2, -.36), at(.5, -.78),
                     at(.62, -.3),
                     at(1.12, -.62), at(.9, 0)}));
    figure.add(matter::cast(metal::gold), drawn(curve({at(-.92, .02), at(0, .1), at(.92, .02)}), white, half * .17));
    int number = 0;
    for (const auto& [x, y] : {std::pair{-1.12, -.64}, {-.5, -.8}, {0., -.97}, {.5, -.8}, {1.12, -.64}}) pearl(figure, at(x, y), half * .085);
    for (const double x : {-.6, -.3, 0., .3, .6})
        cabochon(figure, at(x, .02 + .07 * (1 - x * x)), half * .075, half * .06, number++ % 2 ? white : blaze(look), metal::gold);
    figure.outline({0x2a0c04, .95}, 1.6);
    figure.lamp(at(0, -.97), half * .5, {0xfff0b0, .8});
    place(c, figure.canvas, 4);
}

// A hill of gold with stones in it, and what is half buried there.
void treasure(cairo_t* c, const Area& room, const Drawing& buried = {}) {
    Dice dice(23);
    const double middle = room.middle().x, foot = room.y + room.h, high = room.h * .86;
    const auto crest = [&](double x) { return high * std::exp(-std::pow((x - middle) / (room.w * .4), 2)); };
    const int rows = int(high / 19);
    for (int row = rows; row >= 0; row--) {
        const double up = high * row / rows;
        if (row == rows / 2 && buried) buried(c);
        for (double x = room.x + 14; x < room.x + room.w - 8; x += 23)
            if (const double there = x + dice.between(-8, 8), rise = up + dice.between(-5, 5); rise < crest(there) - 12)
                starCoin(c, {there, foot - 8 - rise}, 19, {dice.between(.4, 1.25), pi / 2 + dice.between(-.6, .6), dice.between(0, 3)});
        if (row % 2) continue;
        Figure stones(c, room);
        const Colour colours[] = {0xff2048, 0x20c8ff, 0x30e070, 0xc050ff, 0xffffff};
        for (int i = 0; i < 3; i++) {
            const double x = middle + dice.between(-.4, .4) * room.w, size = dice.between(12, 17);
            if (up + 10 > crest(x)) continue;
            const Point at{x, foot - 12 - up};
            Line edge;
            for (int side = 0; side < 6; side++) edge.push_back(Node(at + dial(side * pi / 3 + x, size * (side % 3 ? 1 : .86)), true));
            cutGem(stones, edge, colours[(row + i) % 5]);
            stones.lamp(at, size * 1.7, alpha(mix(colours[(row + i) % 5], white, .4), .5));
        }
        stones.outline({0x1c0806, .9}, 1);
        place(c, stones.canvas, 2);
    }
}

// Three things from the reels stand in the gold. People and beasts come first among the symbols, and cheer beside it.
void findings(cairo_t* c, const SlotLook& look, const Area& room) {
    for (const int side : {0, -1, 1}) {
        const Point foot{room.middle().x + side * room.w * .235, room.y + room.h * (side ? .68 : .56)};
        glowSpot(c, foot - Point{0, 50}, 84, {0xfff0a0, .6});
        standing(look.symbols[look.symbols.size() - std::size_t(2 + side)].draw, foot, side ? .74 : .92)(c);
    }
}

// What its board has left around the amount: light that streams out from there, and lamps.
void splendour(cairo_t* c, const SlotLook& look, const Area& board, const Area& sum) {
    const Point middle = sum.middle();
    const Colour hue = blaze(look);
    clipped(plate(board, 6), [&](cairo_t* c) {
        for (int ray = 0; ray < 24; ray++) {
            const double way = (ray + .5) * pi / 12;
            painted(blob({Node(middle, true), Node(polar(middle, way - pi / 48, board.w * .6), true), Node(polar(middle, way + pi / 48, board.w * .6), true)}),
                    around(middle, board.w * .56, {{0, alpha(hue, .6)}, {.6, alpha(hue, .42)}, {1, alpha(hue, 0)}}))(c);
        }
    })(c);
    Figure lamps(c, board);
    const Line corners = edgeOf({sum.x - 17, sum.y - 17, sum.w + 34, sum.h + 34});
    for (std::size_t side = 0; side + 1 < corners.size(); side++) {
        Line row = placesAlong({corners[side], corners[side + 1]}, 34);
        row.pop_back();  // the next side begins there
        for (const Point at : row) {
            lamps.halo(at, 20, {{0, {0xfff0a0, .9}}, {1, {0xffb020, 0}}});
            bulb(lamps, at, 6.5, 0xffd850);
        }
    }
    place(c, lamps.canvas);
}

// Crowned, and over a treasure. Its field waits for the amount; above that lies the title.
void jackpotBoard(cairo_t* c, const SlotGame& game, Size size) {
    constexpr double high = 350, head = 78;  // of the board, and above it
    placed(added(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xffd860, .7}))), {size.w / 2, 62}, 210, 60)(c);  // flat: it ends within the picture
    placed([&](cairo_t* c) { amountBoard(c, game.look, {size.w, high}); }, {0, head})(c);
    crown(c, game.look, {size.w / 2, 66}, 58);
    const Area hill{160, head + high - 6, size.w - 320, size.h - head - high + 6};
    treasure(c, hill, [&](cairo_t* c) { findings(c, game.look, hill); });
    const ::Area& sum = slots::celebration.amount.at;
    const Spot corner = slots::celebration.plate.at;
    const Area place{sum.x - corner.x + 16, sum.y - corner.y - 2, sum.width - 32, sum.height};
    splendour(c, game.look, {24, head + 48, size.w - 48, high - 72}, place);
    field(c, place, 24, game.look.fieldGlass());
    drawn(plate(place, 24), alpha(toneAt(*game.look.metal, .8), .9), 3)(c);
}

void jackpotTitle(cairo_t* c, const SlotLook& look, const std::string& name, const Hue& hue, Size size) {
    panel(c, {6, 6, size.w - 12, size.h - 16}, 40, {hue.light, hue.body, hue.deep}, look.rim(7));
    const auto line = [&](const std::string& text, double high, double y) {
        castLabel(c, text, fitted(text, signFace(look).at(high, 3), size.w - 70), {size.w / 2, y},
                  {.line = hue.deep * .3, .lineWidth = 4, .edge = high * .065});
    };
    if (name.empty()) return line("JACKPOT", 90, size.h / 2 - 2);
    line(name, 82, size.h * .37);
    line("JACKPOT", 38, size.h * .72);
}

}  // namespace

void addCelebration(Gallery& gallery, const SlotGame& game) {
    using slots::celebration;
    gallery.add(celebration.night.key, [&look = game.look](cairo_t* c, const Wanted& wanted) { night(c, look, wanted.size); });
    gallery.add(celebration.rays.picture.key, [&look = game.look](cairo_t* c, const Wanted& wanted) { rays(c, look, wanted.size); });
    gallery.add(celebration.hero.picture.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        guest(c, look, wanted.size, -1, look.winner);
    });
    gallery.add(celebration.companion.picture.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        constexpr double sheet = 300;  // wide
        guest(c, look, wanted.size, 1, placed(look.companion, {wanted.size.w - sheet, 0}));
    });
    gallery.addClip(celebration.shower.prefix, showerFrames, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        shower(c, look, double(wanted.frame) / showerFrames, wanted.size);
    });
    gallery.add(celebration.plate.picture.key, [game](cairo_t* c, const Wanted& wanted) { jackpotBoard(c, game, wanted.size); });
    gallery.add(celebration.title.picture.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        jackpotTitle(c, look, "", hue::violet, wanted.size);
    });
    for (const slots::Meter& meter : game.spec.meters)
        gallery.add(slots::titleOf(meter.role), [&look = game.look, named = meterLook(meter.role)](cairo_t* c, const Wanted& wanted) {
            jackpotTitle(c, look, named.name, named.hue, wanted.size);
        });
    gallery.add(slots::totalBoard.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        amountBoard(c, look, wanted.size);
        treasure(c, {wanted.size.w / 2 - 230, wanted.size.h - 114, 460, 80});  // on the lower edge of its frame
    });
}

}  // namespace art
