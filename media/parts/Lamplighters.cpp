/*
 * Paints a pilot from back to front out of one Lamplighter, which holds the looks, and one Flight,
 * which holds the pose. `head` picks the hair, the headgear and the gesture of the free hand.
 * `flap` moves more than the wings: it also swings the legs, the scarf, the braids and a waving
 * hand, so that everything keeps one rhythm. inFlight draws the whole pilot with a reduced head,
 * whereas bustOf derives the pose from a phase and enlarges the upper body. Hats, goggles and
 * scarf are placed in fractions of the face's size around its centre, so they follow the face when
 * it moves.
 */
#include "media/parts/Lamplighters.h"

#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/slots/Symbol.h"

namespace art {

// The values follow the order of the struct's members: coat, canvas, trim, hair, scarf, glow,
// head, face. `centre` stays empty in all four pilots because portrait sets it on a copy.
const Lamplighter marrovex{{0xe8a860, 0xa8602c, 0x54260e}, 0xffe8bc, 0xd8543c, 0xb04c1c, 0x38b8d8, 0xffd860, Lamplighter::flyingCap,
    {.centre = {}, .size = 23, .skin = 0xe8a078, .iris = 0x2c9cc8, .eyeSize = .8, .smile = 1, .man = true, .skull = Skull::square, .nose = Nose::hooked,
     .eyes = EyeCut::narrow, .jaw = 1.06, .chin = .2, .turn = -.3, .frown = .2}};
const Lamplighter brastel{{0xff8870, 0xdc2c34, 0x700a24}, 0xffd8c0, 0xe03038, 0x742010, 0xfff0d8, 0xff5838, Lamplighter::curls,
    {.centre = {}, .size = 23, .skin = 0xb87048, .blush = 0xd04838, .lips = 0xc01c3c, .iris = 0x2cb070, .lidColour = 0xe0a038, .eyeSize = .88,
     .smile = 1, .skull = Skull::slender, .nose = Nose::broad, .eyes = EyeCut::almond, .chin = .08, .brows = 1.3, .mouth = 1.16, .turn = -.36, .nod = -.08, .wry = .7, .wing = 1.3}};
const Lamplighter corrindane{{0x8c88a8, 0x34304c, 0x0c0a1c}, 0xc0bcd4, 0x403c5c, 0x181420, 0xe8c048, 0xd8b0ff, Lamplighter::tallHat,
    {.centre = {}, .size = 23, .skin = 0xe8bc94, .iris = 0x9c6c28, .eyeSize = .9, .smile = .35, .man = true, .jaw = .84, .chin = .14, .slant = .06,
     .brows = 1.7, .turn = .4, .nod = .06, .gaze = {.1, .1}, .frown = .55, .wry = -.9}};
const Lamplighter dessavell{{0x90d0ff, 0x2868e0, 0x0c2474}, 0xd4ecff, 0x2c70e8, 0xf8d868, 0xffa8c8, 0x58d0ff, Lamplighter::braids,
    {.centre = {}, .size = 23, .skin = 0xffdcc4, .blush = 0xff7c88, .lips = 0xe85878, .iris = 0x3878e8, .lidColour = 0x88a0e0, .eyeSize = .9,
     .smile = 1, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond, .chin = .14, .slant = .04, .brows = 1.3, .mouth = 1.05, .turn = -.1, .nod = -.1, .gaze = {-.3, -.2}, .frown = -.7, .wry = .5}};

namespace {

// The pilot's axis, half of flightWidth. Sides are written as `middle + side * distance`, with -1
// for the left and 1 for the right.
constexpr double middle = 150, shoulders = 98;

// A wing: canvas over four ribs, with a coloured hem.
void wing(Figure& figure, const Lamplighter& who, const Flight& how, double side) {
    const Point root{middle + side * 14, shoulders};
    // Finds the point at `far` along a rib. y grows downwards, so a smaller angle points higher: a
    // flap of 1 lifts a rib by .2 radians. Folding turns it up by as much as .75 and shortens it
    // to 36 %. Only x is multiplied by `side`, so both wings rise together. At rest, the tip of
    // the right wing's first rib lies near 265,20.
    const auto out = [&](double angle, double far) {
        const double turned = angle - .2 * how.flap - .75 * (1 - how.spread);
        return root + Point{side * std::cos(turned), std::sin(turned)} * (far * (.36 + .64 * how.spread));
    };
    // Angle and length of each rib, from the top down. The loop below joins neighbours, so keep
    // them sorted by angle.
    constexpr std::pair<double, double> ribs[] = {{-.66, 128}, {-.22, 134}, {.2, 118}, {.66, 94}};
    Line edge, hem;
    for (std::size_t i = 0; i < std::size(ribs); i++) {
        const auto [angle, length] = ribs[i];
        if (i > 0) {
            // Between two ribs the canvas sags towards the root: the bay lies at 86 % of their
            // mean length, so ribs of 128 and 134 give about 113. It is a smooth point, while the
            // tips are corners.
            const LinePoint bay{out((angle + ribs[i - 1].first) / 2, (length + ribs[i - 1].second) / 2 * .86)};
            edge.push_back(bay);
            hem.push_back(bay);
        }
        edge.push_back({out(angle, length), corner});
        hem.push_back({out(angle, length), corner});
    }
    // The last two points close the canvas along the body. `hem` leaves them out, so the coloured
    // border runs only along the outer edge.
    edge.push_back({{middle + side * 12, 152}, corner});
    edge.push_back({root, corner});
    // 134 is the longest rib. The extra 20 keeps the radius above zero when the wings are folded.
    const double reach = 134 * how.spread + 20;
    figure.add(matter::cloth, blob(edge), around(root, reach, {{0, who.canvas * .62}, {.4, who.canvas}, {1, mix(who.canvas, white, .4)}}),
               all({drawn(curve(hem), who.trim, 17), drawn(curve(hem), alpha(white, .5), 1.6)}));
    for (const auto& [angle, length] : ribs) {
        figure.add(matter::wood, strand({root, out(angle, length)}, 5, 3), 0xb87838);
        figure.add(matter::cast(metal::brass), disc(out(angle, length), 3.8));
    }
}

void legs(Figure& figure, const Lamplighter& who, double swing) {
    for (const double side : {-1., 1.}) {
        // The foot swings 7 units where the knee swings 2, so the leg bends as it trails. Both
        // legs swing the same way.
        const Point knee{middle + side * 13 + 2 * swing, 203}, foot{middle + side * 11 + 7 * swing, 228};
        figure.add(matter::cloth, strand({{middle + side * 11, 176}, knee, foot}, 19, 14), mix(who.coat.deep, 0x807060, .35));
        // The boot starts 35 % of the way from knee to foot and is a little wider than the trouser
        // leg there, so it covers the leg's end.
        figure.add(matter::hide, together({strand({between(knee, foot, .35), foot}, 17, 15), oval(foot + Point{side * 3, 4}, 10, 6.4, side * .3)}), 0x6c3818);
    }
}

void coat(Figure& figure, const Lamplighter& who) {
    const Shape body = blob("130,96 150,90 170,96 | 177,124 172,152 186,192 | 168,198 150,194 132,198 114,192 | 128,152 123,124");
    figure.add(matter::cloth, body, along({112, 0}, {188, 0}, {{0, who.coat.light}, {.4, who.coat.body}, {1, who.coat.deep}}),
               drawn(curve("150,150 150,200"), alpha(who.coat.deep, .8), 2.4));
    for (const double side : {-1., 1.}) {
        // The lapel is written for the left side and mirrored about the axis for the right, where
        // its corner at x = 134 lands on 166.
        const auto put = [&](const Shape& shape) { return side < 0 ? shape : mirrored(shape, middle); };
        figure.add(matter::cloth, put(facet("134,95 149,118 149,132 131,112")), mix(who.coat.body, who.coat.light, .45));
        for (const double y : {126., 140.}) figure.add(matter::cast(metal::brass), disc({middle + side * 11, y}, 3.3));
    }
    figure.add(matter::hide, plate(126, 151, 48, 9, 3), 0x5c2c10);
    // The buckle's centre, 155.5, is the middle of the belt, which reaches from 151 to 160. Move
    // both together.
    figure.add(matter::forged(metal::brass, 1.6), ring({150, 155.5}, 7, 4));
}

constexpr Colour glove = 0xfffaf0;

// A sleeve with folds at the elbow and a cuff. Draw the hand afterwards.
void flyingSleeve(Figure& figure, const Lamplighter& who, const Joints& joints) {
    // `Palm::none` leaves the arm without a hand, since the callers add a gloved one in the pose
    // they need.
    raisedArm(figure, {.joints = joints, .width = 12.5, .cloth = who.coat, .skin = glove, .cuff = who.trim, .palm = Palm::none, .sleeve = .88});
}

// Moves elbow and grip between two poses: `aims` takes the grip from 82,126 near the chest to
// 42,101 far out, and the lamp brightens from .7 to 1 on the way. The lamp is drawn first so that
// the fist closes over its handle. Wrist and fist lie 7 and 9 units back from the grip, measured
// along the forearm, so they stay in line with it at every stage.
void lampArm(Figure& figure, const Lamplighter& who, const Flight& how) {
    constexpr Point out{42, 101};
    const Point elbow = between({106, 134}, {92, 112}, how.aims), grip = between({82, 126}, out, how.aims);
    handLamp(figure, grip, 1, who.glow, .7 + .3 * how.aims);
    const double angle = angleOf(elbow, grip);
    flyingSleeve(figure, who, {{129, 104}, elbow, polar(grip, angle, -7)});
    figure.add(matter::skin, fist({polar(grip, angle, -9), angle, 18, glove}));
}

// The arm without the lamp. Each pilot makes another gesture: a fist on the hip, a salute, a twirled moustache, a wave.
void freeArm(Figure& figure, const Lamplighter& who, const Flight& how) {
    struct Gesture {
        Point elbow, wrist;
        double angle, length;
        Drawing (*hand)(const Hand&);
        double thumb;
    };
    // Only the last gesture uses this. It rocks the open hand by a quarter radian to either side
    // of nearly upright.
    const double waved = .25 * how.flap;
    const Gesture gestures[] = {{{190, 126}, {181, 146}, 2.3, 18, fist, 1},
                                {{202, 84}, {187, 52}, -2.5, 23, openHand, -1},
                                {{193, 126}, {177, 90}, -2.3, 20, pinch, -1},
                                {{204, 108}, {205, 78}, -1.5 + waved, 26, openHand, -1}};
    // `head` serves as the index, so the rows above must keep the order of the enum in
    // Lamplighter, and a new kind of head needs a row of its own. Without one, this reads past the
    // end.
    const Gesture& now = gestures[who.head];
    flyingSleeve(figure, who, {{171, 106}, now.elbow, now.wrist});
    figure.add(matter::skin, now.hand({now.wrist, now.angle, now.length, glove, now.thumb, .2}));
}

// `y` is the height in face units, negative above the centre: the goggles sit on the brow of a cap
// at -1.02 and on a tall hat at -1.24. The strap comes first, so the lenses cover its middle. The
// brass disc is .11 of the face's size wider all round than the glass and shows as the rim.
void goggles(Figure& figure, const Face& her, double y, Colour glass) {
    const double u = her.size;
    figure.add(matter::hide, wire({her.centre + Point{-1.05, y + .08} * u, her.centre + Point{0, y - .06} * u,
                                   her.centre + Point{1.05, y + .08} * u}, u * .2), 0x3c1c0c);
    for (const double side : {-1., 1.}) {
        const Point lens = her.centre + Point{side * .42, y} * u;
        figure.add(matter::cast(metal::brass), disc(lens, u * .37));
        figure.add(matter::glass, disc(lens, u * .26),
                   around(lens - Point{u * .1, u * .12}, u * .36, {{0, mix(glass, white, .6)}, {.45, glass}, {1, glass * .35}}));
    }
}

void scarf(Figure& figure, const Lamplighter& who, const Face& her, double breeze) {
    const double u = her.size;
    const auto at = [&](double x, double y) { return her.centre + Point{x, y} * u; };
    // The loose end is drawn before the wrap, which hides where it starts. A positive breeze
    // lowers its middle and lifts its tip, so it ripples instead of turning stiffly.
    figure.add(matter::silk, strand({at(.5, 1.5), at(1.3, 1.35 + .2 * breeze), at(2.1, 1.7 - .3 * breeze)}, u * .42, u * .62), who.scarf);
    figure.add(matter::silk, blob({at(-.75, 1.22), at(0, 1.5), at(.75, 1.22), at(.8, 1.6), at(0, 1.9), at(-.8, 1.6)}),
               down(at(0, 1.1).y, at(0, 1.9).y, {{0, mix(who.scarf, white, .4)}, {1, who.scarf * .75}}));
}

// The hair that lies behind the face.
void backHair(Figure& figure, const Lamplighter& who, const Face& her, double breeze) {
    const double u = her.size;
    const auto at = [&](double x, double y) { return her.centre + Point{x, y} * u; };
    if (who.head == Lamplighter::curls)
        for (int i = 0; i < 11; i++) {
            // Eleven curls run in an arch from one side of the head over the top to the other. The
            // angle goes from .02 pi to .98 pi, and the sixth curl sits exactly at the top.
            // Another number of curls needs another step, or the arch becomes lopsided.
            const double angle = pi * .02 + i * pi * .096;
            const Point curl = her.centre + Point{-std::cos(angle) * 1.32, .95 - std::sin(angle) * 1.5} * u;
            figure.add(matter::silk, disc(curl, u * .42),
                       around(curl - Point{u * .12, u * .15}, u * .5, {{0, mix(who.hair, white, .35)}, {.5, who.hair}, {1, who.hair * .5}}));
        }
    if (who.head == Lamplighter::braids)
        for (const double side : {-1., 1.}) {
            // The breeze is multiplied by `side` along with the rest, so both braids swing
            // outwards together.
            const Line path{at(side * .95, .2), at(side * 1.4, 1.1), at(side * (1.3 + .12 * breeze), 2.2)};
            figure.add(matter::silk, strand(path, u * .5, u * .3), who.hair, drawn(rungs(path, u * .8, u * .5, 7, .5), who.hair * .55, u * .07));
            figure.add(matter::silk, disc(path.back(), u * .2), who.trim);
        }
}

// Draws what lies on and in front of the face, so it must follow the face. The tall hat is a case
// of its own that returns early, with goggles on the hat, an eyeglass, a moustache and a beard.
// The other three share the cap: braids add parted hair beneath it, and the flying cap adds long
// ear flaps and a moustache.
void headgear(Figure& figure, const Lamplighter& who, const Face& her) {
    const double u = her.size;
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(her.centre + Point{x, y} * u, sharp); };
    const Paint leather = down(at(0, -1.6).y, at(0, .6).y, {{0, mix(who.coat.body, white, .25)}, {.5, who.coat.body}, {1, who.coat.deep}});
    if (who.head == Lamplighter::tallHat) {
        partedHair(figure, her, {who.hair * 2.4, who.hair, who.hair * .5}, .3);
        figure.add(matter::silk, blob({at(-.82, -.86, true), at(-.9, -2.5, true), at(0, -2.66), at(.9, -2.5, true), at(.82, -.86, true),
                                       at(0, -.74)}), along({at(-.9, 0).x, 0}, {at(.9, 0).x, 0}, {0x68648c, 0x242038, 0x0c0a18}));
        figure.add(matter::silk, blob({at(-1.5, -.98), at(0, -.66), at(1.5, -.98), at(1.2, -.72), at(0, -.42), at(-1.2, -.72)}), 0x2c2840);
        goggles(figure, her, -1.24, 0xd8b0ff);
        const Point eye = at(.47, -.01);
        figure.add(matter::cast(metal::gold), ring(eye, u * .36, u * .28));
        figure.mark(drawn(curve({eye + Point{u * .3, u * .1}, at(.95, .7), at(.9, 1.3)}), 0xd8a030, 1.4));
        for (const double side : {-1., 1.}) figure.add(matter::fur, strand({at(0, .6), at(side * .38, .62), at(side * .62, .46)}, u * .16, 1), who.hair);
        return figure.add(matter::fur, blob({at(-.2, 1.06), at(.2, 1.06), at(0, 1.62, true)}), who.hair);
    }
    if (who.head == Lamplighter::braids) partedHair(figure, her, {mix(who.hair, white, .5), who.hair, who.hair * .55}, -.2);
    const double low = who.head == Lamplighter::flyingCap ? .55 : -.1;  // how low the flying cap's ear flaps hang
    // One closed outline: the outer edge runs from the left flap over the crown to the right flap,
    // and the inner edge returns around the face. `low` moves the ends of both edges, so the flaps
    // keep their shape.
    const Shape cap = blob({at(-1.1, low, true), at(-1.16, -.5), at(-.8, -1.36), at(0, -1.64), at(.8, -1.36), at(1.16, -.5),
                            at(1.1, low, true), at(.86, low - .1), at(.84, -.4), at(.5, -.72), at(0, -.8), at(-.5, -.72), at(-.84, -.4), at(-.86, low - .1)});
    figure.add(matter::hide, cap, leather,
               drawn(together({curve({at(0, -1.7), at(0, -.7)}), curve({at(-1.2, -.66), at(0, -1.06), at(1.2, -.66)})}), alpha(who.coat.deep, .7), u * .06));
    goggles(figure, her, -1.02, 0x38a8e0);
    if (who.head != Lamplighter::flyingCap) return;
    for (const double side : {-1., 1.})
        figure.add(matter::fur, strand({at(-side * .03, .58), at(side * .42, .62), at(side * .82, .46), at(side * .96, .22)}, u * .22, 1.4),
                   along(at(0, 0), at(side, 0), {{0, who.hair}, {1, mix(who.hair, white, .4)}}));
}

void portrait(Figure& figure, const Lamplighter& who, const Flight& how) {
    // A copy, because the pilots are shared constants and only this drawing needs the position,
    // the lashes and the eyelids.
    Face face = who.face;
    face.centre = {middle, 58};
    face.lashes = who.hair * .4;
    face.closed = how.closed;
    backHair(figure, who, face, how.flap);
    neck(figure, face, face.centre.y + face.size * 1.6, face.size * .7);
    scarf(figure, who, face, how.flap);
    // The local variable `face` hides the function of the same name, hence the qualified call.
    art::face(figure, face);
    headgear(figure, who, face);
}

// Draws the head as small as it would be on a whole person. Symbols show a larger head.
void smallPortrait(Figure& figure, const Lamplighter& who, const Flight& how) {
    // Scales about a point near the collar, so the neck still meets the coat while a face of size
    // 23 shrinks to 18.4.
    zoomed(figure, {middle, 96}, {middle, 98}, .8, [&](Figure& figure) { portrait(figure, who, how); });
}

}  // namespace

void handLamp(Figure& figure, Point handle, double size, Colour glow, double lit) {
    // The lamp is built around its flame, 27 units below the handle. Offsets and widths are
    // multiplied by `size`, so a lamp of another size keeps its proportions.
    const Point heart = handle + Point{0, 27} * size;
    const auto box = [&](double x, double y, double w, double h,
                         double round) { return plate(heart.x + x * size, heart.y + y * size, w * size, h * size, round * size); };
    figure.add(matter::cast(metal::brass), drawn(arc(handle + Point{0, 11} * size, 8 * size, pi, 2 * pi), white, 2.4 * size));
    const Colour ember = mix(glow, 0xe04808, .55);
    figure.add(matter::glass, box(-9, -11, 18, 24, 4), around(heart, 15 * size, {{0, mix(glow, white, .6)}, {.5, glow}, {1, ember}}));
    // Three flames, one inside the other, from the ember outside to white in the middle. They
    // share a foot 11 units below the heart, and their tips reach 7 above it, 2 above it and 3
    // below it. The largest must come first, or it would hide the others.
    for (const auto& [wide, high, colour] : {std::tuple{5.4, 18., ember}, {3.8, 13., mix(glow, 0xffc020, .5)}, {2.2, 8., white}}) {
        const auto at = [&, wide = wide, high = high](double x, double y, bool sharp = false) { return LinePoint(heart + Point{x * wide, 11 - y * high} * size, sharp); };
        figure.mark(blob({at(0, 1, true), at(.75, .5), at(.9, .2), at(0, 0), at(-.9, .2), at(-.75, .5)}), colour);
    }
    for (const double x : {-10., 8.}) figure.add(matter::cast(metal::brass), box(x, -12, 2.4, 26, 1));
    figure.add(matter::forged(metal::brass, 2), box(-13, 12, 26, 6, 2));
    figure.add(matter::forged(metal::brass, 2), blob({heart + Point{-12, -11} * size, heart + Point{0, -20} * size, heart + Point{12, -11} * size}));
    // The halo comes last so that it also brightens the brass. `lit` changes only this halo, not
    // the glass or the flames.
    figure.lamp(heart, 30 * size, alpha(glow, .75 * lit));
}

// The order decides what covers what. The coat hides the tops of the legs, and the wings stay
// behind everything. The free arm follows the head because a salute or a hand at the moustache
// passes in front of the face, whereas the lamp is held clear of it.
void inFlight(Figure& figure, const Lamplighter& who, const Flight& how) {
    for (const double side : {-1., 1.}) wing(figure, who, how, side);
    legs(figure, who, how.flap + how.trail);
    coat(figure, who);
    lampArm(figure, who, how);
    smallPortrait(figure, who, how);
    freeArm(figure, who, how);
}

void bustOf(Figure& cell, const Lamplighter& who, double phase) {
    const Flight how{.flap = swing(phase, 2), .closed = moment(phase, .5, .2), .spread = .12};
    const Point handle = Point{109, 56} + dial(.2 * swing(phase), 2);
    constexpr Point from{91, 10};
    // The cell shows 118 units of the pilot's drawing. From x = 91 they reach to 209, which puts
    // the axis at 150 in the centre.
    constexpr double zoom = symbolWidth / 118;
    bust(cell, [&](Figure& whole) {
        whole.view(from, symbolWidth / zoom);
        for (const double side : {-1., 1.}) wing(whole, who, how, side);
        coat(whole, who);
        portrait(whole, who, how);
        handLamp(whole, handle, .95, who.glow);
    });
    // The halo is drawn on the cell rather than within the enlarged picture, so its place must be
    // converted: subtract the view's corner, then multiply by the zoom. 26 units below the handle
    // is about where the heart of a lamp of size .95 lies.
    cell.lamp((handle + Point{0, 26} - from) * zoom, 26, alpha(who.glow, .6 + .3 * pulse(phase, 2)));
}

}  // namespace art
