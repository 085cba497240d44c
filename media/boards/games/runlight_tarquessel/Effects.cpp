// The effects that fly through a battle. Each is drawn in the size in which the client shows it. `t` runs from 0 to 1
// during a clip.
#include "media/boards/games/runlight_tarquessel/Drawings.h"
#include "media/paint/Noise.h"
#include "media/parts/Gems.h"
#include "media/parts/Smoke.h"

namespace art::runlight_tarquessel {

namespace {

using Effect = std::function<void(cairo_t* c, double t)>;

// Adds a still picture when `frames` is 0, else a clip. The effect is drawn on a layer of its own
// first, because the glow is made from its finished outline.
void addGlowing(Gallery& gallery, std::string_view name, int frames, Colour glow, Effect effect) {
    const Gallery::Draw draw = [=](cairo_t* c, const Wanted& wanted) {
        // Effects work in coordinates twice as large as the finished picture, so all their numbers
        // are halved here.
        cairo_scale(c, .5, .5);
        Layer piece(c);
        // The last frame lands on 1 exactly: with 10 frames t goes 0, 1/9 and so on to 9/9. A clip
        // of one frame would divide by zero, so it gets 0.
        effect(piece, frames > 1 ? wanted.frame / (frames - 1.) : 0);
        shadow(c, piece, glow, {0, 0}, 7, 1.6);
        piece.put(c);
    };
    frames > 0 ? gallery.addClip(name, frames, draw) : gallery.add(name, draw);
}

void whirl(cairo_t* c, Point middle, double radius, int arms, const Tones& tones) {
    for (int arm = 0; arm < arms; ++arm) {
        Line line;
        // Each arm has seven points that move outwards from .08 to .92 of the radius while turning
        // 6 x .55 = 3.3 radians, a little over half a turn.
        for (int i = 0; i < 7; ++i) line.push_back(polar(middle, 2 * pi * arm / arms + i * .55, radius * (.08 + i * .14)));
        painted(strand(line, radius * .24, 1), around(middle, radius, tones))(c);
    }
}

// Lays `banks` puffs of smoke in a row, whose reach goes from `first` to `last`. A new seed gives
// the smoke new shapes, so callers pass a changing seed for billowing smoke and a fixed one for a
// steady cloud.
void fumes(cairo_t* c, Point from, Point to, double first, double last, int banks, Colour light, Colour dark, int seed) {
    Layer cloud(c);
    for (int i = 0; i < banks; ++i) {
        // Puffs sit in the middle of equal sections. A single one gets .5, so it lies halfway and
        // has the mean reach.
        const double share = (i + .5) / banks, reach = lerp(first, last, share);
        vapour(cloud, {.middle = between(from, to, share), .halfWidth = reach * 1.25, .halfHeight = reach * .9, .lit = light, .shaded = dark, .strength = 1, .seed = seed + i});
    }
    cloud.put(c);
}

void iceFall(cairo_t* c, double t) {
    // Starting again from the same seed in each frame gives every shard the same column, delay and
    // size, so that only t moves it.
    SeededRandom random(2);
    for (int i = 0; i < 11; ++i) {
        const double x = 342 + random.between(-150, 150), y = -40 + 900 * (t - random.between(0, .5)), size = random.between(.7, 1.2);
        // Shards are skipped only after their random numbers are drawn. Skipping earlier would
        // change the shards that follow.
        if (y > 470) continue;
        const Shape shard = moved(scaled(facet("0,60 -17,-30 0,-70 17,-30"), {}, size, size), {x, y});
        // The dark plate covers the right half from the middle line on, which gives the ice a lit
        // and a shaded face.
        painted(shard, down(y - 70, y + 60, {0x5ab8ff, 0xffffff}), painted(plate(x, y - 90, 30, 180), {0x1c58c8, .4}))(c);
    }
}

void lightning(cairo_t* c, double t) {
    // With ten frames, frames 3, 4, 5, 7 and 8 strike. Their seeds are 1, 0, 1, 1 and 0, and the
    // quiet frames share seed 2.
    const bool strikes = (t > .3 && t < .6) || (t > .7 && t < .95);
    // The flash has only three shapes in all, since a pack stores equal frames only once.
    SeededRandom random(strikes ? int(std::lround(t * 9)) % 2 : 2);
    // A strike has one thick and two thin bolts down to y = 392. Between strikes a single bolt
    // ends at 172.
    for (int bolt = 0; bolt < (strikes ? 3 : 1); ++bolt) {
        Line line;
        for (double y = 40; y < (strikes ? 400 : 190); y += 44) line.push_back({292 + random.between(-46, 46), y, corner});
        drawn(curve(line), white, bolt == 0 ? 9 : 4)(c);
    }
    // The cloud is drawn last to hide where the bolts begin. Its seed is fixed, or frames with
    // equal bolts would no longer be equal.
    fumes(c, {130, 50}, {454, 50}, 84, 84, 5, 0x7a80c0, 0x1c1c48, 3);
}

// A fist of dense smoke, with loose smoke trailing behind it.
void fist(cairo_t* c, double t) {
    // The fist leaves the foe's hands.
    const Point at{lerp(490, 720, t), lerp(70, 120, t * t)}, tail{lerp(330, 470, t), lerp(110, 90, t)};
    // The smoke lies under the hand and widens towards it. Its seed changes from frame to frame,
    // so it churns as it flies.
    fumes(c, tail, at - Point{56, 2}, 10, 42, 6, 0xd8a8ff, 0x5a1ca0, int(t * 9));
    for (int i = -1; i <= 1; ++i) {
        const Point from = tail + Point{0, 8. * i}, to = at + Point{-50, 22. * i};
        painted(leaf(from, to, 5, 8. * i), along(from, to, {{0, {0xffffff, 0}}, {1, {0xf0d8ff, .8}}}))(c);
    }
    // An empty area at the fist's centre, grown by 110 on all sides, so the canvas travels with
    // the fist.
    Figure hand(c, Area{at.x, at.y, 0, 0}.grown(110));
    const Hue smoke{0xe8c8ff, 0x9a58e0, 0x4a1490};
    // Outlines are given relative to the fist's centre. The line is taken by value because its
    // points are shifted in place, while `details` must already be in picture coordinates.
    const auto part = [&](Line outline, double top, double bottom, const Drawing& details = {}) {
        for (LinePoint& node : outline) node = LinePoint(at + Point{node.x, node.y}, node.corner);
        hand.add(matter::skin, blob(outline), glazed(at.y + top, at.y + bottom, smoke), details);
    };
    part("-104,-20 | -70,-27 -40,-36 -6,-46 22,-42 | 30,0 24,44 | -8,46 -40,34 -72,24 -104,18 |", -50, 56);
    // Four fingers, bent at the knuckles. The little finger lies farthest back.
    const double reach[] = {46, 50, 46, 37}, high[] = {26, 25, 23, 20};
    for (int finger = 3; finger >= 0; --finger) {
        // `high` holds full heights and h is half of one. The starts step back by 2 per finger, so
        // the tips end at 52, 54, 48 and 37.
        const double y = -35 + 23. * finger - (finger == 3 ? 1 : 0), h = high[finger] / 2, x = 6 - 2. * finger, far = x + reach[finger];
        part({{x - 4, y - h * .7}, {x + 14, y - h * 1.12}, {far - 7, y - h * .86}, {far, y - h * .1}, {far - 4, y + h * .8},
              {x + 16, y + h}, {x - 2, y + h * .8}},
             y - h * 1.2, y + h * 2,
             drawn(curve({at + Point{far - 17, y - h * .8}, at + Point{far - 13, y}, at + Point{far - 18, y + h * .8}}), {0x3a0c78, .5}, 2));
        hand.smudge(painted(oval(at + Point{x + 9, y - h * .35}, 10, h * .4), {0xffffff, .5}), 2.5);
    }
    // The thumb comes after the fingers because it is folded over them.
    part("-26,40 | -14,22 10,8 34,0 | 44,6 42,17 | 24,26 8,42 -10,50", 0, 56, painted(oval(at + Point{36, 7}, 7, 4.6, -.4), {0xf8e8ff, .9}));
    // The outline must be drawn before the fade, or a hard line would remain round the vanished
    // wrist.
    hand.outline({0x2a0a50, .95}, 2);
    // Opacity rises from 0 at 96 units behind the centre to full at 30, so the wrist melts into
    // the smoke below.
    fade(hand.canvas, filled(along(at - Point{96, 0}, at - Point{30, 0}, {{0, {0, 0}}, {1, black}})));
    hand.canvas.put(c);
}

void firebird(cairo_t* c, double t) {
    // The bird rises from y = 320 to 230 at half time and sinks back. Meanwhile `beat` swings from
    // 1 to -1 one and a half times.
    const Point at{lerp(300, 760, t), 320 - 90 * std::sin(t * pi)};
    const double beat = std::cos(t * 3 * pi);
    // One gradient round the body serves all the parts, so the heat falls off from the centre out
    // to the tips of the wings and tail.
    const Paint fire = around(at, 300, {0xffffff, 0xffe060, 0xff7a1c, 0xd01c0c});
    // The beat moves only the middle of each tail feather. The tips keep their places relative to
    // the body.
    for (int i = -2; i <= 2; ++i) painted(strand({at, at + Point{-130, i * 12 + 14 * beat}, at + Point{-280, i * 44.}}, 36, 2), fire)(c);
    // The factor runs from .6 to 1, so the longest feather reaches between 129 and 215 units
    // sideways. Both wings beat together.
    for (const double side : {-1., 1.})
        for (int i = 0; i < 7; ++i) painted(leaf(at, at + Point{20. - 30 * i, side * (215 - 17 * i) * (.8 + .2 * beat)}, 19, side * 12), fire)(c);
    painted(together({oval(at, 66, 30), strand({at, at + Point{70, -14}, at + Point{100, -22}}, 40, 30), leaf(at + Point{96, -22}, at + Point{150, -10}, 10),
                      leaf(at + Point{98, -30}, at + Point{60, -72}, 8)}), fire)(c);
    painted(disc(at + Point{102, -25}, 4.4), 0x8a1404)(c);
}

// A still picture, so the time is unused. The gold bands are wider than the shaft and drawn after
// it, so they stand out at its ends.
void giantStaff(cairo_t* c, double) {
    starburst(c, {240, 380}, 230, 16, 0xffd040, 3);
    Figure staff(c, Size{560, 640});
    staff.add(matter::lacquered, wire("450,80 250,380", 84), 0xe0201c);
    staff.add(matter::cast(metal::gold), together({wire("290,320 240,395", 100), wire("470,62 446,92", 96)}));
    staff.canvas.put(c);
}

// The number after each name is the count of frames. A 0 makes a still picture, while 1 makes a
// clip with a single frame.
void addPieces(Gallery& gallery) {
    const Colour poison = 0x6cf03c, gust = 0x7affc8;
    addGlowing(gallery, "wukong_stickBump", 0, 0xffa020, giantStaff);
    addGlowing(gallery, "icefall_", 10, 0x6ac8ff, iceFall);
    addGlowing(gallery, "thunder_", 10, 0x8a9cff, lightning);
    addGlowing(gallery, "hlw_ulti", 0, 0x3ab4ff, [](cairo_t* c, double) {
        // Five strands start behind the ball, spread out and draw together again at the left, like
        // a comet's tail. The ball covers their starts.
        for (int i = -2; i <= 2; ++i)
            painted(strand({{200, 100. + i * 22}, {110, 100. + i * 30}, {16, 100. + i * 12}}, 40, 2), along({200, 0}, {16, 0}, {0xb4f0ff, 0x1c68e0}))(c);
        painted(disc({206, 100}, 72), around({206, 100}, 72, {0xffffff, 0x8ae0ff, 0x1c68e0}))(c);
        whirl(c, {206, 100}, 70, 4, {0xffffff, 0xe0faff});
    });
    addGlowing(gallery, "tsgz_tornado", 0, gust, [](cairo_t* c, double) { whirl(c, {120, 120}, 108, 6, {0xffffff, 0xb4ffe0, 0x2cc890}); });
    addGlowing(gallery, "tsgz_wind_", 6, gust, [](cairo_t* c, double t) {
        for (int i = 0; i < 3; ++i) {
            // Three crescents, each 34 units lower in half height and fainter than the one before.
            // The gap between them grows from 50 to 64 during the clip.
            const double x = 250 - i * (50 + 14 * t), high = 165 - i * 34;
            painted(blob({{x - 110, 190 - high, corner}, {x, 190}, {x - 110, 190 + high, corner}, {x - 36, 190}}), {0xe0fff0, .95 - .25 * i})(c);
        }
    });
    addGlowing(gallery, "els_splash", 0, 0x6a9cff, [](cairo_t* c, double) { whirl(c, {110, 110}, 100, 3, {0xffffff, 0xffffff, 0x8ab8ff}); });
    addGlowing(gallery, "phoenix_", 12, 0xff7a1c, firebird);
    addGlowing(gallery, "shot_poison", 4, poison, [](cairo_t* c, double t) {
        // The front moves faster than the rear, so the cloud stretches from 130 to 210 units.
        fumes(c, {lerp(40, 220, t), 135}, {lerp(170, 430, t), 135}, 30, 84, 4, 0xe0ff90, 0x2c9a1c, int(t * 9));
    });
    addGlowing(gallery, "poison_4_", 6, 0x9a3cf0, [](cairo_t* c, double t) {
        // The rear stays at x = 40 while the front advances and swells. The green cloud is drawn
        // second, narrower and 20 units shorter, so violet remains round it. Fixed seeds let the
        // cloud grow without flickering.
        fumes(c, {40, 240}, {lerp(180, 510, t), 240}, 50, lerp(80, 190, t), 5, 0xd890ff, 0x4a148c, 4);
        fumes(c, {40, 240}, {lerp(160, 490, t), 240}, 30, lerp(50, 130, t), 3, 0xe0ff90, 0x2c9a1c, 5);
    });
    addGlowing(gallery, "fist", 5, 0xb070f0, fist);
    // Both ends are the same point and the reach is constant, so the two frames differ only in the
    // seed, 0 or 7.
    addGlowing(gallery, "zzjSmoke_", 2, 0x9a3cf0, [](cairo_t* c, double t) { fumes(c, {150, 150}, {150, 150}, 116, 116, 1, 0xf0d8ff, 0x6a2cb0, int(t * 7)); });
    addGlowing(gallery, "strikeEffect_", 1, 0xff4ab0, [](cairo_t* c, double) {
        for (int i = -1; i <= 1; ++i) painted(leaf({70. + i * 50, 50}, {330. + i * 50, 350}, 14, 16), white)(c);
    });
    addGlowing(gallery, "spiderFocus_4_", 4, poison, [](cairo_t* c, double t) {
        // The ring and the star share a radius that shrinks from 196 to 110, closing in on the
        // centre.
        const double radius = lerp(196, 110, t);
        drawn(together({disc({212, 212}, radius), star({212, 212}, 8, radius, radius * .55, t)}), 0xe0ffb0, 5)(c);
    });
}

void addSprays(Gallery& gallery) {
    using namespace particle;
    const Drawing stone = [](cairo_t* c) {
        Figure rock(c, Size{32, 32});
        // The whole rock is laid down first in the middle tone. The lit and the shaded side then
        // cover parts of it and share the edge from 24,5 to 18,14, so no gap shows between them.
        rock.mark(facet("4,13 12,3 24,5 29,17 22,29 8,27"), 0x8a6848);
        rock.mark(facet("4,13 12,3 24,5 18,14 9,17"), 0xf0d4ac);  // the rock's lit side
        rock.mark(facet("24,5 29,17 22,29 17,23 18,14"), 0x5c4030);
        rock.outline({0x2c1a10, .95}, 1.4);
        rock.canvas.put(c);
    };
    // Adds a short, additive spray whose particles shrink to size 6. `colours` is pasted into the
    // settings as it stands, so it must hold complete name='value' pairs.
    const auto burst = [&](std::string_view name, const char* colours, int speed, int size, const Drawing& one) {
        addSpray(gallery, name, "rate='170' life='.5' additive='1' endSize='6' speed='" + std::to_string(speed) + "' size='"
                 + std::to_string(size) + "' " + colours, one);
    };
    burst("wukongHit", "colour='fff0a0' endColour='ff6a14'", 340, 44, spark);
    burst("wukongWinAttack", "colour='ffffff' endColour='ff3c0c'", 620, 84, streak);
    burst("hlw_thunderLight", "colour='ffffff' endColour='4a6aff'", 480, 70, streak);
    burst("explore", "colour='ffe080' endColour='e0280c'", 380, 150, puff);
    burst("tsgz_att3", "colour='e0fff0' endColour='14c878'", 420, 56, streak);
    burst("tsgz_winStrike", "colour='b4ffe0' endColour='14a878'", 700, 70, streak);
    burst("els_splashEffect", "colour='e0f0ff' endColour='3a6aff'", 320, 44, spark);
    burst("els_strikeEffect1", "colour='ffffff' endColour='6a9cff'", 560, 80, streak);
    burst("els_strikeEffect2", "colour='ffe8a0' endColour='ff8a1c'", 220, 60, spark);
    burst("zzj_poisonEffect", "colour='d0ff80' endColour='1c9a14'", 300, 60, puff);
    // The remaining sprays give their own settings in full, since they need a source area, a
    // direction, gravity or particles that grow.
    addSpray(gallery, "zzj_poisonEffect1",
             "rate='40' life='1' width='130' height='110' speed='70' angle='-90' spread='60' size='16' endSize='40' colour='9aff4a' endColour='2c8a1c'", puff);
    addSpray(gallery, "zzj_poisonEffect2",
             "rate='16' life='1.2' width='90' height='90' speed='40' size='70' endSize='150' colour='8a3cd0' endColour='34145c'", puff);
    // Equal start and end sizes keep the flying rocks from shrinking.
    addSpray(gallery, "stoneAttack", "rate='34' life='1.4' height='230' speed='1500' angle='180' spread='8' spin='2' size='52' endSize='52'", stone);
    addSpray(gallery, "stoneSmoke", "rate='22' life='.9' width='700' height='170' speed='380' angle='180' spread='10' size='60' endSize='130' colour='e0c8a0' endColour='907860'", puff);
    addSpray(gallery, "ultiStoneAttack",
             "rate='50' life='1.1' width='120' height='60' speed='760' angle='-90' spread='90' gravity='1300' spin='2' size='66' endSize='44'", stone);
    addSpray(gallery, "ultiStoneSmoke", "rate='30' life='1' width='180' height='120' speed='130' size='90' endSize='190' colour='c8a880' endColour='584838'", puff);
    // This smoke shrinks from 90 to 30, unlike the dust and poison clouds above, which swell.
    addSpray(gallery, "hitSmoke", "rate='60' life='.6' speed='300' size='90' endSize='30' colour='ffb040' endColour='c0200c' additive='1'", puff);
}

}  // namespace

void addEffects(Gallery& gallery) {
    addPieces(gallery);
    addSprays(gallery);
}

}  // namespace art::runlight_tarquessel
