// A racehorse at full gallop, and its jockey.
#include "media/boards/games/race_horse/Parts.h"
#include "media/paint/Clay.h"
#include "media/parts/Fur.h"
#include "media/parts/Horses.h"
#include "media/parts/Smoke.h"
#include "media/parts/Wings.h"

namespace art::race_horse {

// The golden, joker and winged horses are the same for every racer. For the other gaits `racer` is
// an index from 1 and has to lie within 1 to 6; 0 would read in front of the list.
static Horse horseOf(int racer, Gait gait) {
    static constexpr Horse horses[] = {
        {{0xe89a54, 0xa85824, 0x54220c}, {0x5a3420, 0x2c1610, 0x140a08}, 0x4a2c24}, {{0xffffff, 0xd4dae8, 0x7c86a4}, {0xd8def0, 0x98a2bc, 0x5a6480}, 0x6c6478},
        {{0x8a84a8, 0x3c3650, 0x14101e}, {0x565070, 0x221e30, 0x0c0a12}, 0x241e2c},  {{0xffb468, 0xd4702c, 0x742c0c}, {0xfff0c8, 0xf0cc88, 0xa87438}, 0x8a5040},
        {{0xffecb8, 0xe4b868, 0x946020}, {0xffffff, 0xf4ead8, 0xb8a078}, 0x94705c},  {{0xb4806c, 0x6c3c30, 0x2c1410}, {0x4c2c24, 0x22100c, 0x100606},
            0x38201c}};
    if (gait == Gait::golden) return {{0xfffbd0, 0xffc828, 0xb0640a}, {0xffffff, 0xffeea0, 0xd08c1c}, 0xc07818};
    if (gait == Gait::joker) return {{0xe0b4ff, 0x8e4cdc, 0x3c1878}, {0xb8ff9c, 0x4ce080, 0x147840}, 0x5a2c88};
    if (gait == Gait::winged) return {{0xffffff, 0xf0f2ff, 0xa0aee0}, {0xfff4b8, 0xffd45c, 0xc0841c}, 0xb8a8c8};
    return horses[racer - 1];
}

// Returns the joint and the end of a leg that reaches for `foot`. The joint bends to the left of the line from root to
// foot, or to the right if `side` is below 0.
static std::pair<Point, Point> bent(Point root, Point foot, double upper, double lower, double side) {
    // Keeps the distance within what the two bones can span, since otherwise there is no triangle.
    // Front bones of 27 and 23 allow 5 to 49.8. A foot further away isn't reached: the leg stops
    // short in its direction.
    const double angle = angleOf(root, foot), far = std::clamp(distance(root, foot), std::abs(upper - lower) + 1, upper + lower - .2);
    // The law of cosines gives the angle at the root between the upper bone and the line to the
    // foot. At 49.8 the cosine is about .997, so even a stretched leg stays slightly bent.
    const double off = std::acos((upper * upper + far * far - lower * lower) / (2 * upper * far));
    return {polar(root, angle - side * off, upper), polar(root, angle, far)};
}

// Points run from the body down to the ground. The horse and its shadow both build their legs from
// this, so they keep the same step.
struct Leg {
    Point root, joint, fetlock, hoof;
    bool front;

    Shape shape() const {
        const double thick = front ? 18 : 29;
        return together({disc(root, thick / 2), strand({root, between(root, joint, .5), joint}, thick, 8.4), disc(joint, 4.7), strand({joint, fetlock}, 8, 5.6),
                         disc(fetlock, 3.7), wire({fetlock, hoof}, 5.6)});
    }
};

// A leg at one moment of the gallop. The hoof moves in a loop: back along the ground, then folded forward through the
// air.
static Leg legAt(bool front, double beat, double reach) {
    // From 0 to pi, `swing` goes from 1 to -1 with no lift: the foot moves back along the ground.
    // From pi to 2 pi it returns through the air, highest at 3/2 pi, where `swing` is 0.
    const double swing = std::cos(beat), lift = std::max(0., -std::sin(beat)), ground = 128;
    const Point root = front ? Point{124 + 4 * swing, 80} : Point{60 + 9 * swing, 79};
    // This is the aim for the fetlock, not for the hoof, which is added 7 beyond it.
    const Point aim{(front ? 130 : 52) + reach * swing, ground - (front ? 30 : 22) * lift - 6 * std::abs(swing)};
    // The sides differ because a front leg's joint points forward and a hind leg's joint points
    // back.
    const auto [joint, fetlock] = bent(root, aim, front ? 27 : 28, front ? 23 : 27, front ? 1 : -1);
    // Straight down is pi / 2. The hoof tips forward when the leg reaches ahead and folds back by
    // up to 1.1 while it is lifted.
    const double trail = pi / 2 - .5 * swing + 1.1 * lift;
    return {root, joint, fetlock, polar(fetlock, trail, 7), front};
}

void longShadow(cairo_t* c, double phase) {
    const double beat = 2 * pi * phase;
    Layer shade(c);
    // Projects the shadow onto the ground. The shadow of the hooves lies at the picture's upper edge, and the shadow of
    // the body below, further to the right.
    const cairo_matrix_t onGround{1, 0, -.62, -.34, 34 + .62 * 134, 8 + .34 * 134};
    // A point at height 134 lands at 8, moved right by 34. One at 20, near the rider's shoulder,
    // lands at about 47 and moves right by about 105.
    cairo_transform(shade, &onGround);
    // Rough outlines of the horse and the crouching rider. They keep still, and the legs alone
    // carry the movement.
    std::vector<Shape> dark{blob("35,62 78,52 104,48 128,36 150,18 164,22 190,54 182,64 150,54 134,84 98,96 60,90"),
                            blob("80,30 112,12 140,4 146,20 124,40 108,64 92,52")};
    // These delays match those of the far legs in `gallop`, and 33 is the reach of the running
    // gait. If one side changes, the shadow falls out of step.
    for (const double behind : {0., .75}) dark.push_back(legAt(false, beat - behind, 33).shape());
    for (const double behind : {0., .6}) dark.push_back(legAt(true, beat + 3.1 - behind, 33).shape());
    // Joined into one shape before painting, so that the half-clear colour doesn't get darker
    // where legs and body overlap.
    painted(together(dark), {0x06281c, .5})(shade);
    blur(shade, 1.6);
    shade.put(c);
}

static void hoof(Figure& figure, const Leg& leg) {
    const double angle = angleOf(leg.fetlock, leg.hoof);
    // Measures along the line from fetlock to hoof and across it, so the hoof turns with the leg.
    // It begins 1.5 before the leg's end and leaves no gap.
    const auto at = [&](double out, double aside) { return polar(polar(leg.hoof, angle, out), angle + pi / 2, aside); };
    figure.add(matter::horn, blob({{at(-1.5, -3.2), corner}, {at(-1.5, 3.2), corner}, {at(4.6, 4.2), corner}, {at(4.6, -5), corner}}), 0x3a2c30);
}

// Seven feathers share one root and get lower towards the back. The factor runs from 1 to -.3: the
// first tip rises 96 above the root and sinks about 29 below it. `gallop` calls this once behind
// the body and once in front.
static void wing(Figure& figure, double beat, Colour shade) {
    const Point root{108, 62};
    for (int i = 0; i < 7; ++i) {
        const Point tip = root + Point{-14. - 13 * i, -(96. - 9 * i) * (.35 + .65 * std::cos(beat))};
        feather(figure, {root, tip, 10, shade, 0xffffff});
    }
}

// The features in which the six jockeys differ.
struct Rider {
    Colour skin, hair;
    bool woman = false, beard = false;
};
// In the order of the racers, so racer 1 is the first entry.
constexpr Rider riders[] = {{0xe8b088, 0x3a1c10}, {0xf4c4a0, 0xd8902c, true}, {0xb87848, 0x181014}, {0xe0a070, 0xd8d4d0, false, true},
    {0xa86a44, 0x20100c, true},
                            {0xf0b890, 0xb04818, false, true}};

// Coordinates count from `head`. Hair comes first, then face, helmet and goggles, each over the
// edge of what lies beneath.
static void jockeysHead(Figure& figure, const Hue& silks, const Rider& who, Point head, bool joker) {
    const auto at = [head](double x, double y) { return head + Point{x, y}; };
    const auto on = [head](const Shape& shape) { return moved(shape, head); };
    figure.add(matter::fur, who.woman ? strand({at(-7, 2), at(-17, 2), at(-27, 8)}, 7, 2) : on(blob("-9.6,0 | -9,7 -5,8.4 | -2,0 |")), who.hair);
    figure.add(matter::skin, on(blob("-6,0 -4,-8 6,-7 9,-2 | 13.6,4.4 10.2,5.8 11,8.8 | 10.2,13.4 5.4,15 -1,12.4 -5.6,8")), who.skin);
    if (who.beard) figure.add(matter::fur, on(blob("-4,5 | 0,8.6 5,8 | 10.6,8.8 | 10.4,14 5.6,17 -2.6,13")), who.hair);
    figure.mark(drawn(curve({at(5, 10.2), at(8, 11.2), at(10.4, 9.6)}), who.woman ? 0xc8283c : 0x7a2c24, who.woman ? 2.2 : 1.6));
    figure.add(matter::skin, oval(at(-3.6, 4), 2.3, 3.3), who.skin * .92);
    figure.mark(drawn(curve({at(-3, 7.4), at(-.6, 12), at(3.6, 14.6)}), 0x241c2c, 1.3));  // the strap beneath the chin
    figure.add(matter::lacquered, on(blob("-11,1 | -11,-8 -3,-14 7,-11 11,-4 | 17,-1.6 | 11,-1 -2,-1")),
               along(at(-8, -14), at(8, 2), {{0, silks.light}, {.5, silks.body}, {1, silks.deep}}));
    figure.mark(drawn(curve({at(-10.4, -.4), at(-3, .4), at(4.4, 1)}), mix(silks.deep, 0x18141c, .5), 2.4));
    figure.add(matter::lacquer(1), on(blob("3,-2 | 13,-2.2 | 12.8,4.2 5.6,5.2 |")), 0xf4f0ec);
    figure.add(matter::glass, on(blob("4.6,-1 | 12,-1.2 | 11.8,3 6.4,3.8 |")), along(at(4, -2), at(12, 4), {0xc8ecff, 0x2c4c80}));
    // The joker's three cap tips. For other riders the line is empty and nothing is drawn. The
    // middle tip is found by its x of -7, so moving that point means changing the comparison too.
    for (const Point tip : joker ? Line{"-20,-6 -7,-17 13,-15"} : Line{}) {
        figure.add(matter::silk, leaf(head + Point{-1, -6}, head + tip, 4), tip.x == -7 ? 0x3cd860 : 0xe8282c);
        figure.add(matter::cast(metal::gold), disc(head + tip, 2.6));
    }
}

// The jockey crouches over the withers with a level back, his hands far up the neck.
static void jockey(Figure& figure, const Hue& silks, const Rider& who, bool joker, double low) {
    // `low` is how far the horse's neck has sunk. Hands follow it most and hips least, while knee
    // and ankle stay at the saddle, so the rider's back gives with the movement.
    const Point hip{90, 31 + low * .3}, knee{113, 48}, ankle{99, 65}, shoulder{120, 24 + low * .5}, elbow{122, 41 + low * .4}, hand{139, 41 + low * .6};
    figure.add(matter::cloth, together({strand({hip, between(hip, knee, .5), knee}, 18, 11), strand({knee, between(knee, ankle, .4)}, 10, 8.6)}), 0xfffaf0);
    figure.add(matter::lacquered, together({strand({between(knee, ankle, .3), ankle}, 9, 7), wire({ankle + Point{-2, 2}, ankle + Point{8, 3.4}}, 5.4)}),
        0x2c2028);
    figure.add(matter::silk, blob({hip + Point{-9, 2}, hip + Point{-4, -8}, between(hip, shoulder, .5) + Point{-1, -11}, shoulder + Point{3, -8},
        shoulder + Point{9, 2},
                                   shoulder + Point{1, 10}, between(hip, shoulder, .5) + Point{0, 8}, hip + Point{0, 9}}),
               down(12, 44, {{0, mix(silks.light, white, .15)}, {.5, silks.body}, {1, mix(silks.body, silks.deep, .7)}}),
               painted(strand({{103, 8}, {106, 28}, {104, 48}}, 9, 9), {0xffffff, .95}));
    jockeysHead(figure, silks, who, shoulder + Point{13, -8}, joker);
    // The arm comes after the body and head, as it is the part nearest to the viewer.
    figure.add(matter::silk, together({strand({shoulder + Point{-1, 1}, elbow}, 11, 8.4), strand({elbow, hand}, 8.4, 6)}), mix(silks.body, silks.light, .35),
               painted(disc(elbow, 6), {0xffffff, .95}));
    figure.add(matter::skin, disc(hand, 3.8), who.skin);
}

static void saddle(Figure& figure, int racer, const Hue& silks) {
    const Shape cloth = blob("66,50 | 104,49 | 106,80 | 86,84 68,80 |");
    figure.add(matter::cloth, cloth, down(50, 84, {{0, mix(silks.light, silks.body, .6)}, {1, mix(silks.body, silks.deep, .35)}}), drawn(cloth, white, 4.4));
    // Horses without a racer's number get a star on the cloth.
    figure.mark(racer > 0 ? lettering(std::to_string(racer), {typeface::heavy, 27}, {86, 67}) : star({86, 67}, 5, 12, 5), white);
}

// Paints from the far side to the near one: far wing and legs, tail, body, mane and head, then
// saddle and rider. The order decides what covers what.
static void gallop(Figure& figure, int racer, Gait gait, double phase) {
    const Horse horse = horseOf(racer, gait);
    const auto& [light, body, deep] = horse.coat;
    const bool fallen = gait == Gait::fallen;
    // `low` swings between -1 and 5 and moves neck, head, reins and rider together. Every gait but
    // the running one stretches its legs further.
    const double beat = 2 * pi * phase, nod = std::sin(beat + .6), low = 2 + 3 * nod, reach = gait == Gait::running ? 33 : 40;
    if (gait == Gait::winged) wing(figure, beat + .5, 0x8a98d0);

    const Colour far = mix(body, deep, .72);
    // A fallen horse has fixed beats, so its legs keep still whatever the phase. Otherwise the far
    // legs trail the near ones slightly.
    const Leg farHind = legAt(false, fallen ? .5 : beat - .75, reach), farFront = legAt(true, fallen ? 4.2 : beat + 2.5, reach);
    for (const Leg& leg : {farHind, farFront}) {
        figure.add(matter::hide, leg.shape(), far);
        hoof(figure, leg);
    }
    for (int i = 0; i < 7; ++i) {  // the tail
        const double spread = i - 3.;
        lock(figure, {{39, 60 + spread * .8}, {12 + 2.4 * std::abs(spread), 62 + 5.4 * spread + 4 * std::sin(beat + 1)}, 4.6, -5 + 2 * nod,
            i % 2 ? horse.mane.deep : horse.mane.body,
                      i % 2 ? horse.mane.body : horse.mane.light});
    }
    // Lowers points by their place along the body: not at all up to x = 108, by half of `low` at
    // 131 and fully from 154. So the neck bends while the back stays level.
    const auto nodding = [&](Line line) {
        for (LinePoint& node : line) node.y += std::clamp((node.x - 108) / 46, 0., 1.) * low;
        return line;
    };
    const Leg hind = legAt(false, fallen ? .9 : beat, reach), front = legAt(true, fallen ? 4.6 : beat + 3.1, reach);
    const Shape trunk = blob(nodding("40,58 52,51 78,55 104,49 126,37 148,19 160,18 166,28 158,42 148,54 141,70 134,84 122,93 98,96 76,89 58,90 42,84 35,70"));
    const Shape socks = together({wire({between(hind.joint, hind.fetlock, .55), hind.fetlock, hind.hoof}, 12),
        wire({between(front.joint, front.fetlock, .55), front.fetlock,
                                                                                                                  front.hoof}, 12)});
    // Body and near legs are modelled as one mass, so that no outline parts them. Swellings and
    // creases have to be set before `finish` colours the whole.
    Clay(figure).mass(trunk, .62).mass(hind.shape(), .8).mass(front.shape(), .8).swell(oval({56, 70}, 20, 17), 5).swell(oval({126, 66}, 13, 18, .3), 4.4)
        .crease(drawn(together({curve("72,62 76,76 70,90"), curve("112,56 116,72 108,90"), curve(nodding("146,26 136,44 132,58")),
            curve("80,86 96,90 110,88")}), white, 2.6), 2.6, 1.5)
        .finish(matter::hide, all({filled(down(32, 116, {{0, mix(light, white, .1)}, {.3, mix(light, body, .45)}, {.55, body}, {1, mix(body, deep, .65)}})),
                                   painted(socks, {0xfff8f0, racer == 3 ? 0. : .95})}));
    // The hooves follow the finished hide, since they are of another material and lie over the
    // ends of the legs.
    hoof(figure, hind), hoof(figure, front);
    // Goes through `nodding` like the trunk, which keeps the mane on the neck as it moves.
    const Line crest = nodding("120,40 127,35 134,29 141,24 148,19");
    for (int i = 0; i < 5; ++i)
        for (int strand = 0; strand < 2; ++strand) {
            // The second lock starts halfway to the next point. The last point has no next one, so
            // the index stops at 4 and both locks grow from the same place.
            const Point root = between(crest[std::size_t(i)], crest[std::size_t(std::min(4, i + 1))], .5 * strand);
            lock(figure, {root + Point{3, 3}, root + Point{-21. - 3 * std::sin(i * 2.1 + beat), -3. - 3 * strand + 4 * std::sin(i * 1.7 + beat)}, 3.8, -3,
                          strand ? horse.mane.deep : horse.mane.body, strand ? horse.mane.body : horse.mane.light});
        }
    // The head hangs from a single point at x = 156, which gets the whole of `low`. Face, bridle
    // and reins share this placement and so stay together.
    const Placement poll{nodding({{156, 22}}).front(), .42, -.12};
    horsesFace(figure, horse, poll);
    bridle(figure, poll, 0x3a1c14, metal::gold);
    // The winged horse carries neither saddle nor rider, so the near wing ends the picture.
    if (gait == Gait::winged) return wing(figure, beat, 0xc8d0f4);

    const Hue& silks = racer > 0 ? silksOf(racer) : gait == Gait::joker ? hue::amber : hue::red;
    saddle(figure, racer, silks);
    // The reins begin at the same point as `hand` in `jockey`, which has to be kept equal. The
    // hand is painted later and covers their end.
    figure.mark(drawn(curve({{139, 41 + low * .6}, {156, 47 + low}, poll(44, 76)}), 0x2a140c, 1.5));
    // Golden and joker horses may come with racer 0, and then the first rider is taken.
    jockey(figure, silks, riders[std::max(0, racer - 1)], gait == Gait::joker, low);
    if (gait == Gait::golden) goldenSparks(figure, phase);
}

// Draws the horse in a figure of its own, in moved and scaled coordinates, and then lays it into
// the caller's.
void racehorse(Figure& figure, int racer, Gait gait, double phase) {
    const bool fallen = gait == Gait::fallen, winged = gait == Gait::winged;
    cairo_t* c = figure.canvas;
    cairo_save(c);
    cairo_translate(c, winged ? 62 : -7, (winged ? 48 : fallen ? 2 : -4) + 1.4 * std::cos(2 * pi * phase));
    if (fallen) cairo_translate(c, 14, -12), cairo_rotate(c, .17);  // the horse falls onto its knees
    if (!winged) cairo_translate(c, 4, 5), cairo_scale(c, .96, .96);
    // The margin of 60 holds what reaches beyond the body, such as a raised wing, whose tip stands
    // at y = -34.
    Figure horse(c, Area{0, 0, 190, 140}.grown(60));
    gallop(horse, racer, gait, phase);
    figure.lay(horse);
    cairo_restore(c);
    // The canvas is restored by now, so the dust and stars of a fall stay upright and don't bob
    // with the horse.
    if (!fallen) return;
    for (const auto& [x, y, wide] : {std::tuple{30., 118., 36.}, {96., 122., 56.}, {156., 112., 38.}})
        vapour(figure.canvas, {.middle = {x, y}, .halfWidth = wide, .halfHeight = wide * .36, .lit = 0xfff0cc, .shaded = 0xa88a54, .strength = .95,
            .seed = int(x)});
    for (const Point at : Line{"140,20 157,24 171,36"}) figure.add(matter::lacquer(1), star(at, 5, 7, 3), 0xffe040);
}

}  // namespace art::race_horse
