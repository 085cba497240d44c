/*
 * Paints houses and towers of an old town straight into a layer, from back to front, so what comes
 * later covers what came before. Light falls from the left throughout: walls that face right are
 * mixed with the dark town shade, and round walls are brightest left of the middle. Surfaces get
 * their age from the masonry drawings, windows from one shared helper. Sizes derive from a house's
 * gable or a tower's width. The seed fixes the choice of windows and the wear.
 */
#include "media/parts/OldTown.h"

#include "media/paint/Noise.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"

namespace art {

constexpr Colour beams = 0x4a2434, townShade = 0x2a1440;

// A lit or dark window; `chance` decides.
static void townWindow(Layer& scene, Point foot, double width, double chance) {
    const double height = width * 1.45;
    const Area hole{foot.x - width / 2, foot.y - height, width, height};
    // With chances spread evenly from 0 to 1 about 64% of the windows are lit. Callers pass 1
    // where a window must be lit.
    const bool lit = chance > .36;
    // The frame is a larger plate beneath the pane, of which only the rim stays visible.
    painted(plate(hole.grown(width * .16), width * .2), alpha(beams, .9))(scene);
    painted(plate(hole, width * .14), lit ? around({foot.x, foot.y - height * .35}, height, {0xfff6c8, 0xffc050, 0xd86a2c}) : down(hole.y, foot.y,
            {0x3c3470, 0x6a4c88}))(scene);
    drawn(together({curve({{foot.x, hole.y}, foot}), curve({{hole.x, foot.y - height * .55}, {hole.x + width, foot.y - height * .55}})}), alpha(beams, .8),
          width * .1)(scene);
    // The glow comes last and reaches past the frame, so it also warms the wall around the window.
    if (lit) glowSpot(scene, {foot.x, foot.y - height / 2}, width * 1.9, {0xff9a3c, .34});
}

void townHouse(Layer& scene, const TownHouse& h) {
    // A mirrored house extends to the left of its foot. The rest of the function counts x from the
    // foot towards the flank and leaves the direction to at.
    const double side = h.mirrored ? -1 : 1, top = h.walls + h.roof, out = h.gable * .09;
    // Heights count upwards here, while y on the canvas goes down.
    const auto at = [&](double x, double up) { return h.foot + Point{side * x, -up}; };
    // Mirroring swaps the two ends, so the smaller x is looked up and the width made positive. Low
    // must be below high, or the area would have a negative height.
    const auto spread = [&](double from, double to, double low, double high) {
        const Point a = at(from, high), b = at(to, low);
        return Area{std::min(a.x, b.x), a.y, std::abs(b.x - a.x), b.y - a.y};
    };
    // Windows of the flank, windows of the front and the chimney draw from this one sequence in
    // turn. An extra draw in between changes everything after it for the same seed.
    SeededRandom random(h.seed);

    const Area flank = spread(h.gable, h.gable + h.length, 0, h.walls);
    // The flank of a mirrored house faces the light, so there it is the front that gets the shade.
    const Colour shaded = h.mirrored ? h.plaster : mix(h.plaster, townShade, .42);
    painted(plate(flank), down(flank.y, h.foot.y, {{0, shaded * .55}, {.3, shaded * .9}, {1, shaded * .7}}), weathered(flank, h.gable * .13, h.seed))(scene);
    const double pane = h.gable * .17;
    // With gable 100, length 150 and walls 200 a pane is 17. That gives columns at 125.5, 173.1
    // and 220.7 and rows at 40, 91 and 142. A small flank may get no window at all, as the loops
    // then end at once.
    for (double x = h.gable + pane * 1.5; x < h.gable + h.length - pane; x += pane * 2.8)
        for (double up = h.walls * .2; up < h.walls - pane * 2; up += pane * 3) townWindow(scene, at(x, up), pane, random.between(0, 1));

    const Colour front = h.mirrored ? mix(h.plaster, townShade, .42) : mix(h.plaster, 0xfff0c8, .12);
    const Area face = spread(0, h.gable, 0, top);
    // The front's outline includes the gable's triangle, while its texture covers the whole
    // rectangle up to the ridge.
    painted(facet({at(0, 0), at(0, h.walls), at(h.gable / 2, top), at(h.gable, h.walls), at(h.gable, 0)}),
            down(face.y, h.foot.y, {{0, front * .62}, {.45, front}, {1, front * .78}}),
            all({weathered(face, h.gable * .13, h.seed + 1),
                 drawn(together({curve({at(0, h.walls), at(h.gable, h.walls)}), curve({at(h.gable * .5, h.walls), at(h.gable * .5, top)}),
                                 curve({at(h.gable * .24, h.walls), at(h.gable * .4, top - h.roof * .3)}),
                                 curve({at(h.gable * .76, h.walls), at(h.gable * .6, top - h.roof * .3)}),
                                 curve({at(0, 0), at(0, h.walls)}), curve({at(h.gable, 0), at(h.gable, h.walls)})}), alpha(beams, .8),
                       h.gable * .05)}))(scene);
    for (double up = h.walls * .16; up < h.walls - pane * 1.6; up += pane * 2.7)
        for (const double x : {.27, .73}) townWindow(scene, at(h.gable * x, up), pane, random.between(0, 1));
    // The attic window is lit by a fixed chance and takes no draw from the sequence.
    townWindow(scene, at(h.gable * .5, h.walls + h.roof * .12), pane * .9, 1);

    // The roof's ridge sags, and the overhang throws its shade on the wall.
    const double back = h.gable / 2 + h.length, low = h.walls - h.roof * .13;
    const Area slope = spread(h.gable / 2 - out, h.gable + h.length + out, low, top + 2);
    const Colour lightTiles = h.mirrored ? mix(h.tiles, 0xffe0b0, .2) : h.tiles;
    // This band of shade belongs on the wall, so it is painted before the roof that casts it.
    painted(facet({at(h.gable + out, low), at(h.gable + h.length + out, low), at(h.gable + h.length, low - h.gable * .1), at(h.gable, low - h.gable * .1)}),
            alpha(townShade, .35))(scene);
    // The ridge's middle point is not a corner and lies .05 of the roof's height lower, which
    // bends the line into the sag.
    painted(blob({{at(h.gable / 2 - out * .4, top), corner}, at(h.gable / 2 + h.length * .5, top - h.roof * .05), {at(back, top), corner},
                  {at(h.gable + h.length + out, low), corner}, {at(h.gable + out, low), corner}}),
            down(slope.y, slope.y + slope.h, {{0, mix(lightTiles, 0xffd8b0, .3)}, {.35, lightTiles}, {1, lightTiles * .66}}),
            tiling(slope, h.gable * .1, h.seed + 2))(scene);
    const Shape verge = curve({{at(-out, low)}, {at(h.gable / 2, top), corner}, {at(h.gable + out, low)}});
    // The verge is a broad dark line with a thinner light one a little above it, which gives the
    // board a lit upper edge. It also hides where the tiles meet the front.
    drawn(verge, mix(h.tiles, townShade, .55), h.gable * .085)(scene);
    drawn(moved(verge, {0, -h.gable * .025}), mix(h.tiles, 0xffe8c0, h.mirrored ? .25 : .55), h.gable * .03)(scene);

    // The chimney stands between .3 and .8 of the way along the ridge. It begins below the ridge
    // and is painted after the tiles, so it seems to grow out of the slope.
    const double stack = h.gable / 2 + h.length * random.between(.3, .8), thick = h.gable * .16;
    const Area chimney = spread(stack, stack + thick, top - h.roof * .22, top + h.roof * .26);
    painted(plate(chimney), along({chimney.x, 0}, {chimney.x + chimney.w, 0}, {0xe8a078, 0x8a4858}), weathered(chimney, thick * .5, h.seed + 3))(scene);
    painted(plate(chimney.x - thick * .14, chimney.y - thick * .2, chimney.w + thick * .28, thick * .26), 0x6a3c50)(scene);
}

// The gradient runs sideways only, with its brightest tone at .22 of the width. Half must be the
// half width of the part being painted, or the light on it slips out of place.
static Paint roundWall(const Tower& t, double half, Colour colour) {
    return along({t.foot.x - half, 0}, {t.foot.x + half, 0}, {{0, colour * .86}, {.22, mix(colour, 0xfff0c8, .35)}, {.55, colour * .86},
            {1, mix(colour, townShade, .66)}});
}

static void shaft(Layer& scene, const Tower& t, double top) {
    const Area wall{t.foot.x - t.width / 2, top, t.width, t.foot.y - top};
    // The shade at the top fades out over half a width, beneath whatever juts out above.
    painted(plate(wall), roundWall(t, t.width / 2, t.stone), all({plaster(wall, t.width * .12, t.seed),
            filled(down(top, top + t.width * .5, {{0, alpha(townShade, .55)}, {1, alpha(townShade, 0)}}))}))(scene);
    SeededRandom random(t.seed);
    // Windows stand 1 to 1.7 widths apart. The first has its foot 1.1 widths below the top and its
    // head at about .85, clear of a round tower's crown, which ends at .52.
    for (double y = top + t.width * 1.1; y < t.foot.y - t.width * .3; y += t.width * random.between(1, 1.7))
        townWindow(scene, {t.foot.x + t.width * random.between(-.2, .12), y}, t.width * .17, random.between(0, 1));
}

// The shaft goes first, as the crown and the roof overlap its upper end. The crown is .62 of a
// width to each side against the shaft's .5, and its lower corners taper back to the shaft.
void roundTower(Layer& scene, const Tower& t) {
    const double top = t.foot.y - t.height, half = t.width * .62, peak = top - t.width * 1.7;
    shaft(scene, t, top);
    const Area crown{t.foot.x - half, top - t.width * .1, 2 * half, t.width * .62};
    painted(blob({{{crown.x, crown.y}, corner}, {{crown.x + crown.w, crown.y}, corner}, {{crown.x + crown.w, crown.y + crown.h * .6}, corner},
                  {t.foot.x + t.width * .5, crown.y + crown.h}, {t.foot.x - t.width * .5, crown.y + crown.h}, {{crown.x, crown.y + crown.h * .6}, corner}}),
            roundWall(t, half, t.stone), plaster(crown, t.width * .1, t.seed + 1))(scene);
    for (const double x : {-.36, 0., .36}) townWindow(scene, {t.foot.x + t.width * x, top + t.width * .34}, t.width * .15, 1);
    // Roof points are in widths of the tower, from its axis and its top; a negative y is above the
    // top.
    const auto roof = [&](double x, double y) { return Point{t.foot.x + x * t.width, top + y * t.width}; };
    const Area cone{t.foot.x - t.width * .8, peak, t.width * 1.6, top - peak + t.width * .1};
    painted(blob({{roof(0, -1.7), corner}, roof(.32, -.7), {roof(.78, .02), corner}, roof(0, .14), {roof(-.78, .02), corner}, roof(-.32, -.7)}),
            roundWall(t, t.width * .7, t.tiles), tiling(cone, t.width * .11, t.seed + 2))(scene);
    // The pole starts at the roof's peak at -1.7 and ends at -2.1, where the pennant is fixed.
    drawn(curve({roof(0, -1.7), roof(0, -2.1)}), mix(t.tiles, townShade, .4), t.width * .05)(scene);
    painted(facet({roof(0, -2.1), roof(.42, -1.98), roof(0, -1.86)}), mix(0xff8a48, t.stone, .3))(scene);
}

void squareTower(Layer& scene, const Tower& t) {
    const double top = t.foot.y - t.height;
    const auto at = [&](double x, double y) { return Point{t.foot.x + x * t.width, top + y * t.width}; };
    shaft(scene, t, top);
    // The ledges at 0 and 1.12 enclose the clock, whose rim reaches from .28 to .96.
    for (const double y : {0., 1.12}) painted(plate(at(-.57, y).x, at(0, y).y, t.width * 1.14, t.width * .09),
            roundWall(t, t.width * .57, mix(t.stone, white, .2)))(scene);
    const Point clock = at(0, .62);
    painted(disc(clock, t.width * .34), mix(t.tiles, townShade, .4))(scene);
    painted(disc(clock, t.width * .28), around(clock, t.width * .3, {0xfffbe0, 0xffd880}))(scene);
    glowSpot(scene, clock, t.width * .8, {0xffb050, .4});
    // The hands follow the glow, which would otherwise tint them.
    drawn(curve({clock + Point{0, -t.width * .2}, clock, clock + Point{t.width * .13, t.width * .06}}), townShade, t.width * .05)(scene);
    painted(blob({{at(-.6, 0), corner}, at(-.4, -.36), {at(-.22, -.62), corner}, {at(.22, -.62), corner}, at(.4, -.36), {at(.6, 0), corner}}),
            roundWall(t, t.width * .6, t.tiles), tiling({at(-.6, 0).x, at(0, -.62).y, t.width * 1.2, t.width * .62}, t.width * .11, t.seed))(scene);
    // The lantern is one bright plate with three posts before it. The posts are .06 wide and leave
    // two openings of .1 between them.
    painted(plate(at(-.19, 0).x, at(0, -1.02).y, t.width * .38, t.width * .4), down(at(0, -1.02).y, at(0, -.62).y, {0xfff0b0, 0xff9a3c}))(scene);
    for (const double x : {-.19, -.03, .13}) painted(plate(at(x, 0).x, at(0, -1.02).y, t.width * .06, t.width * .4), mix(t.stone, townShade, .2))(scene);
    // The cap's lower edge at -1 lies just beneath the lantern's top at -1.02, so no gap shows
    // between the two.
    painted(blob({{at(-.28, -1), corner}, at(-.16, -1.3), {at(0, -1.9), corner}, at(.16, -1.3), {at(.28, -1), corner}}),
            roundWall(t, t.width * .3, t.tiles))(scene);
}

}  // namespace art
